using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Stairs that lead away through a wall.</summary>
public static class Stairs
{
    /// <summary>Stone steps going up, seen through an arch of the back wall; r is the opening.</summary>
    public static void StairsUp(this Scenery s, SKRect r, Material stone, int steps = 7)
    {
        s.OnBack(p =>
        {
            using var frame = Paths.Arch(r.Shrink(-22, -22), r.Width * 0.3f + 22);
            p.Shadow(frame, 8);
            p.Shape(frame, stone.Lit(0.1f));
            p.Raise(frame, 5);
        });
        using var hole = Paths.Arch(r, r.Width * 0.3f);
        var (rise, tread) = (r.Height * 0.62f / steps, 46f);
        s.Recess(s.Stage.BackWall, hole, new Solid(new(r.Left, r.Top, -steps * tread), new(r.Right, r.Bottom, 0)), stone.Lit(-0.3f), () =>
        {
            for (var i = steps - 1; i >= 0; i--)
                s.Add(new Box(new SKRect(r.Left, r.Bottom - rise * (i + 1), r.Right, r.Bottom), -i * tread, tread, stone.Lit(-0.05f * i)));
        });
    }
}
