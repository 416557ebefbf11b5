using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Sways its object softly, and rests in between: there is something to have.</summary>
public sealed class Sway : Component
{
    private const float SwingSeconds = 1.6f, RestSeconds = 10;
    private const int Swings = 3;

    private float seconds;

    /// <summary>To either side.</summary>
    public float Degrees { get; set; } = 8;

    // Things side by side don't sway in step.
    protected override void Created() => seconds = Host.Random.NextSingle() * SwingSeconds;

    protected override void Frame()
    {
        if (!Clock.Breathes || Pace.IsCalm(Host))
            return;
        seconds += Clock.BreathDelta;
        Object.LocalAngle = Degrees * At(seconds, SwingSeconds);
    }

    /// <summary>Where a thing is after some seconds that swings a few times and then rests, from -1 to 1.</summary>
    /// <remarks>Each turned picture is painted anew: who sways without end keeps a processor busy.</remarks>
    public static float At(float seconds, float swingSeconds)
    {
        var time = seconds % (Swings * swingSeconds + RestSeconds);
        return time < Swings * swingSeconds ? MathF.Sin(time / swingSeconds * MathF.Tau) : 0;
    }

    protected override void Disabled() => Object.LocalAngle = 0;
}
