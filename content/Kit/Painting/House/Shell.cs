using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The six sides of a room, less the one that the viewer looks through.</summary>
public static class Shell
{
    /// <summary>Walls run this far towards the viewer, past the edge of the picture.</summary>
    private const float Near = 900;

    public static void Floor(this Scenery s, Action<Painter, SKRect> draw) => s.Side(s.Stage.FloorPlane, new SKRect(s.Stage.Left, 0, s.Stage.Right, Near), draw);

    public static void Ceiling(this Scenery s, Action<Painter, SKRect> draw) => s.Side(s.Stage.CeilingPlane, new SKRect(s.Stage.Left, 0, s.Stage.Right, Near), draw);

    public static void BackWall(this Scenery s, Action<Painter, SKRect> draw) =>
        s.Side(s.Stage.BackWall, new SKRect(s.Stage.Left, s.Stage.Ceiling, s.Stage.Right, s.Stage.Floor), draw);

    public static void LeftWall(this Scenery s, Action<Painter, SKRect> draw) => s.Side(s.Stage.LeftWall, new SKRect(0, s.Stage.Ceiling, Near, s.Stage.Floor), draw);

    public static void RightWall(this Scenery s, Action<Painter, SKRect> draw) => s.Side(s.Stage.RightWall, new SKRect(0, s.Stage.Ceiling, Near, s.Stage.Floor), draw);

    /// <summary>The same covering on all three walls.</summary>
    public static void Walls(this Scenery s, Action<Painter, SKRect> draw)
    {
        s.LeftWall(draw);
        s.RightWall(draw);
        s.BackWall(draw);
    }

    private static void Side(this Scenery s, Plane plane, SKRect area, Action<Painter, SKRect> draw) => s.On(plane, area, p => draw(p, area));
}
