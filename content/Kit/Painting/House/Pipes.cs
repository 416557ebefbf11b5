using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Pipes, cables and beams.</summary>
public static class Pipes
{
    /// <summary>A straight pipe with collars, level or upright.</summary>
    public static void Pipe(this Painter p, float x0, float y0, float x1, float y1, float width, Material m)
    {
        var isUpright = MathF.Abs(y1 - y0) > MathF.Abs(x1 - x0);
        var r = isUpright
            ? new SKRect(x0 - width / 2, MathF.Min(y0, y1), x0 + width / 2, MathF.Max(y0, y1))
            : new SKRect(MathF.Min(x0, x1), y0 - width / 2, MathF.Max(x0, x1), y0 + width / 2);
        var metal = m with { Gloss = MathF.Max(m.Gloss, 0.4f) };
        p.Shadow(r, width * 0.35f);
        p.Shape(r, metal, upright: isUpright);
        var length = isUpright ? r.Height : r.Width;
        for (var at = 14f; at < length - 10; at += MathF.Max(130, length / 3))
        {
            var (thick, out0) = (width * 0.28f, width * 0.12f);
            var collar = isUpright
                ? Paths.Rect(r.Left - out0, r.Top + at, width + out0 * 2, thick)
                : Paths.Rect(r.Left + at, r.Top - out0, thick, width + out0 * 2);
            p.Shadow(collar, 2);
            p.Shape(collar, metal.Lit(0.08f), 3, isUpright);
        }
    }

    /// <summary>A cable that sags through its points.</summary>
    public static void Cable(this Painter p, SKColor color, float width, params SKPoint[] points)
    {
        using var path = Paths.Make(b =>
        {
            b.MoveTo(points[0]);
            for (var i = 1; i < points.Length; i++)
            {
                var (from, to) = (points[i - 1], points[i]);
                var sag = MathF.Abs(to.X - from.X) * 0.25f + 6;
                b.CubicTo(from.X + (to.X - from.X) * 0.2f, from.Y + sag, to.X - (to.X - from.X) * 0.2f, to.Y + sag, to.X, to.Y);
            }
        });
        p.Line(path, Tone.Shade.Fade(0.4f), width * 1.7f);
        p.Line(path, color, width);
        using (p.At(-width * 0.15f, -width * 0.2f))
            p.Line(path, color.Lit(0.45f).Fade(0.7f), width * 0.25f);
    }
}
