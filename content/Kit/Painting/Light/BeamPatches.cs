using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The bright patches that beams through the openings of the back wall throw on a plane, less what furniture keeps off.</summary>
internal sealed class BeamPatches(IReadOnlyList<Beam> beams, IReadOnlyList<Solid> solids, Plane plane)
{
    /// <summary>Adds the patches to the light that is already on the canvas.</summary>
    public void Draw(SKCanvas canvas, SKRect area)
    {
        using var adding = new SKPaint { BlendMode = SKBlendMode.Plus };
        foreach (var beam in beams.Where(beam => Vector3.Dot(beam.Way, plane.Normal) < -0.1f))
        {
            canvas.SaveLayer(area, adding);
            DrawPanes(canvas, beam);
            DrawShadows(canvas, beam);
            canvas.Restore();
        }
    }

    private void DrawPanes(SKCanvas canvas, Beam beam)
    {
        using var glass = Soft(beam.Color.Fade(beam.Strength), 2.2f);
        foreach (var pane in beam.Panes)
            if (Thrown(beam, [new(pane.Left, pane.Top, 0), new(pane.Right, pane.Top, 0), new(pane.Right, pane.Bottom, 0), new(pane.Left, pane.Bottom, 0)]) is { } corners)
                using (var path = Paths.Polygon(corners))
                    canvas.DrawPath(path, glass);
    }

    private void DrawShadows(SKCanvas canvas, Beam beam)
    {
        using var shade = Soft(SKColors.Black, 3);
        shade.BlendMode = SKBlendMode.DstOut;
        foreach (var corners in solids.Select(solid => solid.Corners().ToArray()).Where(corners => corners.Any(corner => plane.HeightOf(corner) > 1)))
            if (Thrown(beam, corners) is { } outline)
                using (var path = Paths.Polygon(Hull(outline)))
                    canvas.DrawPath(path, shade);
    }

    private static SKPaint Soft(SKColor color, float blur) =>
        new() { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };

    /// <summary>Where points land on the plane when the beam carries them along; null when the plane lies behind all of them.</summary>
    private SKPoint[]? Thrown(Beam beam, Vector3[] points)
    {
        var speed = -Vector3.Dot(beam.Way, plane.Normal);
        return points.Any(point => plane.HeightOf(point) > 0)
            ? [.. points.Select(point => plane.Below(point + beam.Way * (MathF.Max(0, plane.HeightOf(point)) / speed)))]
            : null;
    }

    /// <summary>The outline around points, as a rubber band would lie.</summary>
    private static SKPoint[] Hull(SKPoint[] points)
    {
        var sorted = points.OrderBy(p => p.X).ThenBy(p => p.Y).ToArray();
        return [.. HalfHull(sorted), .. HalfHull([.. sorted.Reverse()])];
    }

    private static IEnumerable<SKPoint> HalfHull(SKPoint[] sorted)
    {
        var hull = new List<SKPoint>();
        foreach (var point in sorted)
        {
            while (hull.Count > 1 && Turn(hull[^2], hull[^1], point) <= 0)
                hull.RemoveAt(hull.Count - 1);
            hull.Add(point);
        }
        return hull.SkipLast(1);
    }

    private static float Turn(SKPoint a, SKPoint b, SKPoint c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
