namespace BrindleCove.Engine;

/// <summary>
/// One playing of a clip. Its time goes by the game's clock, with or without a sound device; what is heard follows on the
/// device's thread.
/// </summary>
public sealed class Voice
{
    private const float ShortestFade = 0.01f;       // a faster change of volume clicks
    private const float Audible = 0.01f;
    private const float Afterlife = 1;

    private float elapsed;
    private float ended;
    private bool isStopped;

    private int position;
    private float? level;

    internal Voice(SoundClip clip, string group) => (Clip, Group) = (clip, group);

    public SoundClip Clip { get; }

    public float Volume { get; set; } = 1;

    public bool Loops { get; set; }

    /// <summary>Until the clip's length has passed, or the voice is stopped.</summary>
    public bool IsPlaying => !isStopped && (Loops || elapsed < Clip.Seconds);

    internal string Group { get; }

    /// <summary>Opened by the device's thread, so without a device never.</summary>
    internal ISamples? Sound { get; set; }

    /// <summary>Speech: while it can be heard, the music makes room.</summary>
    internal bool LowersMusic { get; init; }

    /// <summary>Only counts its time, see <see cref="AudioMixer.Play"/>, or has been heard to its end.</summary>
    internal bool IsMute { get; set; }

    internal float FadeSeconds { get; init; }

    /// <summary>Something could be heard of it lately.</summary>
    internal bool IsHeard { get; private set; }

    /// <summary>Over for so long that the device, which lags behind the clock, must have played it to the end.</summary>
    internal bool IsForgotten => ended > Afterlife + FadeSeconds;

    public void Stop() => isStopped = true;

    internal bool BeganWithin(float seconds) => !isStopped && !IsMute && elapsed < seconds;

    internal void Advance(float seconds)
    {
        if (!IsPlaying)
            ended += seconds;
        else
            elapsed = Loops ? (elapsed + seconds) % Clip.Seconds : elapsed + seconds;
    }

    /// <summary>Adds what comes next. False when nothing more will come.</summary>
    internal bool AddTo(Span<float> stereo, float gain, bool isHeld)
    {
        IsHeard = false;
        var rests = isHeld || isStopped;
        if (Sound is null || rests && (level ?? 0) == 0)
            return !isStopped;

        var goal = rests ? 0 : gain * Volume;
        var ramp = 1 / (Math.Max(FadeSeconds, ShortestFade) * OpusFile.Rate);
        var now = level ?? (FadeSeconds > 0 ? 0 : goal);
        ReadOnlySpan<float> samples = [];
        for (var (i, at) = (0, 0); i < stereo.Length; i += 2, at += 2, position += 2)
        {
            if (at == samples.Length)
            {
                if (position > 0 && position == Sound.Count)
                {
                    if (!Loops)
                        return false;
                    position = 0;
                }
                samples = Sound.From(position);
                at = 0;
                if (samples.IsEmpty)
                    break;              // the decoder will have caught up next time
            }
            now += Math.Clamp(goal - now, -ramp, ramp);
            stereo[i] += samples[at] * now;
            stereo[i + 1] += samples[at + 1] * now;
            IsHeard |= Math.Abs(samples[at] * now) > Audible;
        }
        level = now;
        return !isStopped || now > 0;
    }
}
