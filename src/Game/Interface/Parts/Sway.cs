using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Sways its object softly: there is something to have.</summary>
public sealed class Sway : Component
{
    private const float SwingSeconds = 1.6f;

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
        Object.LocalAngle = Degrees * MathF.Sin(seconds / SwingSeconds * MathF.Tau);
    }

    protected override void Disabled() => Object.LocalAngle = 0;
}
