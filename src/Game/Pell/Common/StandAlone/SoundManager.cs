using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>One sound that lies ready, for a button or a clip to play.</summary>
public sealed class SoundManager : Component
{
    public SoundClip? crincleAudioClip;

    [Runtime] public AudioSource? crincle { get; private set; }

    public AudioSource AddAudio(SoundClip? clip)
    {
        var source = Object.Add<AudioSource>();
        source.Clip = clip;
        return source;
    }

    public void PlayCrincle() => crincle?.Play();

    protected override void Created() => crincle = AddAudio(crincleAudioClip);
}
