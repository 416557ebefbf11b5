/*
 * Paints the light of the sea straight onto a Painter's canvas, and keeps the colours and the mood
 * that go with it. Rays lays a fan of blurred triangles below a point, and Ripples lays a net of
 * curves over a strip of ground. Both add their light to what is painted already, so they belong
 * after whatever the light is to fall on. The unevenness comes from the loop counters and not from
 * chance, so equal arguments give an equal picture.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A rocket above the sea, as it is seen from below: white gold, then turquoise, then ink.</summary>
internal static class ReefLight
{
    public static readonly SKColor Gold = new(255, 240, 196), Shallow = new(70, 190, 190), Ink = new(12, 26, 62);

    public static readonly Mood Water = new(new(176, 218, 216), new(104, 158, 176), new(255, 242, 206), new(10, 40, 86), 0.95f);

    /// <summary>Shafts from a light above, which fall apart on their way down.</summary>
    public static void Rays(Painter p, SKPoint from, float length, int count, float strength, float spread = 1.5f)
    {
        for (var i = 0; i < count; i++)
        {
            // The rays share out spread radians evenly, with a small sway, and an angle of 0
            // points straight down. With 17 rays and a spread of 2.5, ray 0 gets -0.47 * 2.5 =
            // -1.18, about 67 degrees to the left.
            var turn = (i + 0.5f) / count - 0.5f + MathF.Sin(i * 5.1f) * 0.03f;
            var (sin, cos) = MathF.SinCos(turn * spread);
            var wide = 0.018f + 0.03f * (i * 0.618f % 1);
            var end = new SKPoint(from.X + sin * length, from.Y + cos * length);
            using var ray = Paths.Make(b => b.AddPoly([from, new(end.X - length * wide, end.Y), new(end.X + length * wide, end.Y)], true));
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7), IsAntialias = true };
            paint.Shader = SKShader.CreateLinearGradient(from, end, [Gold.Fade(strength), new SKColor(120, 226, 214).Fade(strength * 0.55f), new SKColor(60, 180, 190).Fade(0)],
                [0, 0.45f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(ray, paint);
        }
    }

    /// <summary>A net of light on the ground, as a moving surface throws it.</summary>
    public static void Ripples(Painter p, SKRect ground, float size, float strength)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, Style = SKPaintStyle.Stroke, IsAntialias = true };
        using var inside = p.Inside(ground);
        const int rows = 13;
        for (var row = 0; row < rows; row++)
        {
            var near = (row + 0.6f) / rows;
            var step = size * (0.35f + 0.8f * near);
            // Row 0 has near = 0.05 and gets no light; full strength comes with row 7, where near
            // is 0.58.
            var comes = strength * Math.Clamp((near - 0.1f) * 2.4f, 0, 1);          // no edge where it begins
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f + 2.5f * near);
            (paint.MaskFilter, paint.StrokeWidth) = (soft, 2 + 4.5f * near);
            for (var column = 0; column < ground.Width / step + 2; column++)
            {
                // Cells with six corners: each draws its roof and its left wall.
                paint.Color = new SKColor(196, 255, 236).Fade(comes * (0.3f + 0.7f * MathF.Abs(MathF.Sin(column * 1.7f + row * 2.9f))));
                using var edge = Paths.Make(b =>
                {
                    var (left, roof, right, foot) = (Corner(row, column, false), Corner(row, column, true), Corner(row, column + 1, false), Corner(row + 1, column, true));
                    b.MoveTo(foot);
                    // The corners are only control points: the line bends towards them and runs
                    // through the middle between two.
                    b.QuadTo(left, Middle(left, roof));
                    b.QuadTo(roof, Middle(roof, right));
                });
                p.Canvas.DrawPath(edge, paint);
            }
        }

        SKPoint Corner(int row, int column, bool isRoof)
        {
            var near = (row + 0.6f) / rows;
            var step = size * (0.35f + 0.8f * near);
            // Squaring near crowds the far rows together, and odd rows shift by half a step, like
            // bricks. The sways depend on nothing but the arguments, so two cells that ask for the
            // same corner get the same point and the net holds together.
            var (x, y) = (ground.Left + (column + row % 2 * 0.5f - 0.5f + (isRoof ? 0.5f : 0)) * step, ground.Top + ground.Height * near * near * 1.1f - (isRoof ? step * 0.16f : 0));
            return new(x + step * 0.26f * MathF.Sin(row * 5.3f + column * 3.7f + (isRoof ? 1 : 0)), y + step * 0.12f * MathF.Sin(row * 2.1f + column * 4.9f));
        }

        static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
    }
}
