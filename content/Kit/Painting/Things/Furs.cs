using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The coats of animals. They stand on y = 0.</summary>
internal static class Furs
{
    /// <summary>A shaggy part of the body. Its hair reaches a little over the outline.</summary>
    /// <param name="turn">Where the hair points, in degrees: 0 is right, 90 down.</param>
    public static void Fur(this Painter p, SKPath path, SKColor color, float turn, float length = 8)
    {
        p.Shadow(path, 3, 0.45f);
        p.Fill(path, color.Lit(-0.3f));
        var (b, dice) = (path.Bounds, p.Dice(path.Bounds));
        using var ground = p.Inside(new SKRect(-200, -300, 200, 1));
        var count = (int)(b.Width * b.Height * 0.34f);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom));
            if (!path.Contains(x, y))
                continue;
            var (late, high) = (i / (float)count, 1 - (y - b.Top) / b.Height);
            var (sin, cos) = MathF.SinCos((turn + dice.Between(-26, 26)) * MathF.PI / 180);
            var reach = length * dice.Between(0.5f, 1.1f);
            using var hair = Paths.Make(h =>
            {
                h.MoveTo(x, y);
                h.QuadTo(x + cos * reach * 0.5f, y + sin * reach * 0.5f - 1, x + cos * reach, y + sin * reach);
            });
            (paint.Color, paint.StrokeWidth) = (color.Lit(-0.36f + 0.24f * late + 0.36f * high + dice.Between(-0.08f, 0.08f)), 1.1f - 0.6f * late);
            p.Canvas.DrawPath(hair, paint);
        }
    }

    /// <inheritdoc cref="Fur(Painter, SKPath, SKColor, float, float)"/>
    public static void Fur(this Painter p, string outline, SKColor color, float turn, float length = 8)
    {
        using var path = Paths.Parse(outline);
        p.Fur(path, color, turn, length);
    }
}
