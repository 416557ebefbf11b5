using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Earned_Coins.P11;

/// <summary>The capsule in the tubes.</summary>
public sealed class Ball : Component
{
    /// <summary>Cells in a second.</summary>
    private const float Speed = 3.4f;

    private const float KnockSeconds = 2.6f;

    private Vector2 home, way;
    private bool isWaiting;

    /// <summary>Lies in the start and wants out.</summary>
    internal void Wait(Vector2 place, Ends end, float size)
    {
        Object.KillTweens();
        (home, isWaiting) = (place, true);
        way = end switch { Ends.Up => Vector2.UnitY, Ends.Right => Vector2.UnitX, Ends.Down => -Vector2.UnitY, _ => -Vector2.UnitX };
        (Object.LocalPosition, Object.LocalScale) = (place, new(size));
        Face(way);
    }

    /// <returns>Seconds until it is there.</returns>
    internal float RollTo(Vector2 place, float cell)
    {
        isWaiting = false;
        var (from, seconds) = (Object.LocalPosition, Vector2.Distance(place, Object.LocalPosition) / cell / Speed);
        Face(place - from);
        Object.MoveLocalTo(place, seconds).With(Ease.Linear);
        return seconds;
    }

    protected override void Frame()
    {
        if (!isWaiting || !Clock.Breathes)
            return;
        var time = (float)(Clock.Seconds % KnockSeconds);
        Object.LocalPosition = home + way * (time < 0.5f ? 9 * MathF.Abs(MathF.Sin(time * MathF.Tau * 2)) : 0);
    }

    private void Face(Vector2 towards) => Object.LocalAngle = MathF.Atan2(towards.Y, towards.X) * 180 / MathF.PI;
}
