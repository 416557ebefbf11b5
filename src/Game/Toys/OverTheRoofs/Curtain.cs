/*
 * Slides its object between offset 0, where it hangs down, and its own box height, where it is up;
 * Fall and Rise share one slide, and it rises once when started.
 */
using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Toys;

/// <summary>Covers the stage between two plays.</summary>
public sealed class Curtain : Component
{
    private const float FallSeconds = 0.45f, RiseSeconds = 0.6f;

    /// <summary>The player first sees what has happened.</summary>
    private const float LookSeconds = 0.25f;

    private float Height => Object.Box!.Size.Y;

    public void Fall() => SlideTo(0, FallSeconds, Ease.InQuad).After(LookSeconds).Then(() => Object.PunchScale(0.015f, 0.2f, 1));

    public void Rise() => SlideTo(Height, RiseSeconds, Ease.InOutSine);

    protected override void Started() => Rise();

    private ValueTween SlideTo(float up, float seconds, Ease ease)
    {
        // A rise can be asked for while a fall still waits or runs; ending that first keeps two
        // tweens from pulling at one position.
        Object.KillTweens();
        return Object.SlideTo(new Vector2(0, up), seconds).With(ease);
    }
}
