using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Motion by hand: at most a step towards a target.</summary>
public static class Motion
{
    public static float Towards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector2 Towards(Vector2 from, Vector2 to, float step)
    {
        var way = to - from;
        var length = way.Length();
        return length <= step || length == 0 ? to : from + way / length * step;
    }
}
