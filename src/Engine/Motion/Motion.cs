using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Motion by hand: at most a step towards a target, and blends that stay between their ends.</summary>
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

    public static float Blend(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static Vector2 Blend(Vector2 from, Vector2 to, float t) => Vector2.Lerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>A place within a ball of radius 1, as seen from the front: for hands that tremble and cameras that shake.</summary>
    public static Vector2 InBall(this Random random)
    {
        while (true)
        {
            var place = new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 2 - Vector3.One;
            if (place.LengthSquared() <= 1)
                return new(place.X, place.Y);
        }
    }
}
