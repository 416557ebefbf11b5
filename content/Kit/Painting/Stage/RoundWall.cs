using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The inside of a tower, seen from its middle: a wall that bends towards the viewer on both sides, and a round floor. Its
/// coordinates are the turn in degrees from the point opposite, and the height of the back wall.
/// </summary>
/// <param name="Middle">The x opposite the viewer.</param>
public sealed record RoundWall(Stage Stage, float Middle, float Radius)
{
    /// <summary>A point of the wall in the picture.</summary>
    public SKPoint At(float degrees, float y) => On(degrees, y, 1);

    /// <summary>A point of the floor, from its middle (0) to the wall (1).</summary>
    public SKPoint OnFloor(float degrees, float reach) => On(degrees, Stage.Floor, reach);

    private SKPoint On(float degrees, float y, float reach)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return Stage.InPicture(Middle + Radius * reach * sin, y, MathF.Min(Radius * (1 - reach * cos), Stage.Distance * 0.9f));
    }

    /// <summary>The outline of a part of the wall.</summary>
    public SKPath Field(float from, float to, float top, float bottom)
    {
        var steps = Math.Max(1, (int)((to - from) / 5));
        return Paths.Polygon([
            .. Enumerable.Range(0, steps + 1).Select(i => At(from + (to - from) * i / steps, top)),
            .. Enumerable.Range(0, steps + 1).Select(i => At(to + (from - to) * i / steps, bottom))]);
    }

    /// <summary>The outline of a part of a ring of the floor.</summary>
    public SKPath Ring(float from, float to, float inner, float outer)
    {
        var steps = Math.Max(1, (int)((to - from) / 6));
        return Paths.Polygon([
            .. Enumerable.Range(0, steps + 1).Select(i => OnFloor(from + (to - from) * i / steps, outer)),
            .. Enumerable.Range(0, steps + 1).Select(i => OnFloor(to + (from - to) * i / steps, inner))]);
    }
}
