using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>Covers the stage between two plays.</summary>
public sealed class Curtain : Component
{
    private const float FallSeconds = 0.5f, RiseSeconds = 0.6f;

    private float Height => Object.Box!.Size.Y;

    public void Fall() => Object.SlideTo(default, FallSeconds).With(Ease.InQuad).Then(() => Object.PunchScale(0.015f, 0.2f, 1));

    public void Rise() => Object.SlideTo(new Vector2(0, Height), RiseSeconds).With(Ease.InOutSine);

    protected override void Started() => Rise();
}
