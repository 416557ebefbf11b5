using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Plays the sounds of one object; clip 0 is its click.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class AudioManager : Component
{
    private const float Low = 0.5f;

    private float? authoredVolume;

    public List<SoundClip> AudioClips = [];

    /// <summary>Without one, the source of the same object.</summary>
    public AudioSource? audioSource;

    /// <summary>Background music: it follows the player's volume of music and makes room for close-ups.</summary>
    public bool IsMusic;

    /// <summary>Speech, which the player can turn off.</summary>
    public bool IsVoiceOver;

    private AudioSource Source => audioSource ??= Object.GetOrAdd<AudioSource>();

    /// <summary>Plays a clip from its start, instead of what runs. A number without a clip does nothing.</summary>
    public void StartPlayingAudio(int index)
    {
        if (index >= 0 && index < AudioClips.Count)
            StartPlayingAudio(AudioClips[index]);
    }

    public void StartPlayingAudio(SoundClip clip)
    {
        Source.Clip = clip;
        Source.Play();
    }

    public void StopPlayingAudio() => Source.Clip = null;

    /// <summary>Halves the music, or gives it back the volume that it has in the scene.</summary>
    public void ChangeBGMusicVolume(bool decrease)
    {
        if (!IsMusic)
            return;
        authoredVolume ??= Source.Volume;
        Source.Volume = authoredVolume.Value * (decrease ? Low : 1);
    }

    protected override void Created()
    {
        Source.Group = IsMusic ? AudioMixer.Music : AudioMixer.Effects;
        Source.LowersMusic |= IsVoiceOver;
    }

    protected override void Enabled()
    {
        if (IsVoiceOver)
            Source.IsOn = BaseDataManager.Instance?.GetIsVoiceOverOn() ?? true;
    }
}
