namespace BrindleCove.Engine;

/// <summary>
/// Plays one clip, and short ones over it. Hidden or switched off it is silent; a click that hid its own button is still heard.
/// </summary>
[RunOrder(RunOrder.Engine)]
public sealed class AudioSource : Component
{
    private Voice? voice;

    /// <summary>What <see cref="Play"/> plays. Another clip, or none, ends the one that runs.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field != value)
                Stop();
            field = value;
        }
    }

    public bool Loops { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Starts the clip each time the source is switched on or shown.</summary>
    public bool PlaysWhenEnabled { get; set; }

    /// <summary><see cref="AudioMixer.Music"/> or <see cref="AudioMixer.Effects"/>.</summary>
    public string Group { get; set; } = AudioMixer.Effects;

    /// <summary>For speech and fanfares: while they can be heard, the music makes room.</summary>
    public bool LowersMusic { get; set; }

    /// <summary>How long the clip takes to come and to go.</summary>
    public float FadeSeconds { get; set; }

    /// <summary>True until the clip's length has passed on the game's clock.</summary>
    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>Plays the clip from its start, instead of what runs. A source that is off stays silent.</summary>
    public void Play()
    {
        Stop();
        if (Clip is not null && IsOnAndShown)
            voice = Host.Audio.Play(Clip, Group, HeardVolume, Loops, LowersMusic, FadeSeconds);
    }

    /// <summary>Plays a clip once over whatever runs.</summary>
    public void PlayOneShot(SoundClip clip)
    {
        if (IsOnAndShown)
            Host.Audio.Play(clip, Group, HeardVolume, lowersMusic: LowersMusic);
    }

    protected override void Enabled()
    {
        if (PlaysWhenEnabled)
            Play();
    }

    protected override void Frame()
    {
        voice?.Volume = HeardVolume;
        voice?.Loops = Loops;
    }

    protected override void Disabled()
    {
        if (voice is { Clip.IsShort: true, Loops: false })
            voice = null;
        Stop();
    }

    private float HeardVolume => Object.Scene is { IsResting: true } ? 0 : Volume;

    private void Stop()
    {
        voice?.Stop();
        voice = null;
    }
}
