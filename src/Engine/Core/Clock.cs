namespace BrindleCove.Engine;

/// <summary>The two clocks of a running game, in seconds. Only the host steps them.</summary>
public sealed class Clock(Func<DateTime>? deviceTime = null)
{
    private static readonly DateTime TestStart = new(2030, 3, 1, 10, 0, 0);

    /// <summary>The longest frame that game and real time count, so that a stall swallows no animation.</summary>
    public const float LongestFrame = 0.1f;

    private const double BreathsASecond = 20;

    private float waiting;

    /// <summary>Game time: scaled, and still at scale 0.</summary>
    public double Seconds { get; private set; }

    /// <summary>Real time since the game began.</summary>
    public double RealSeconds { get; private set; }

    /// <summary>The date and time of the device, which players can change.</summary>
    public DateTime DeviceTime => deviceTime?.Invoke() ?? TestStart.AddSeconds(RealSeconds);

    /// <summary>Game seconds of this frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Real seconds of this frame.</summary>
    public float RealDelta { get; private set; }

    /// <summary>
    /// What only breathes moves on in this frame: flames, rain, a sleeping dog. All of it does so together and a few times a second,
    /// since each new picture costs.
    /// </summary>
    public bool Breathes { get; private set; }

    /// <summary>Game seconds since the last breath; 0 in the frames between.</summary>
    public float BreathDelta { get; private set; }

    /// <summary>How fast game time passes; 0 pauses it.</summary>
    public float Scale { get; set; } = 1;

    public long Frame { get; private set; }

    internal void Step(double seconds)
    {
        var breath = (long)(RealSeconds * BreathsASecond);
        RealDelta = (float)Math.Clamp(seconds, 0, LongestFrame);
        Delta = RealDelta * Scale;
        RealSeconds += RealDelta;
        Seconds += Delta;
        Frame++;
        waiting += Delta;
        Breathes = breath != (long)(RealSeconds * BreathsASecond);
        BreathDelta = Breathes ? waiting : 0;
        waiting -= BreathDelta;
    }
}
