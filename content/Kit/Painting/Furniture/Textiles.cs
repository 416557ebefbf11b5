using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Rugs.</summary>
public static class Textiles
{
    private const string Star = "M0 -40L9 -9L40 0L9 9L0 40L-9 9L-40 0L-9 -9ZM0 -62L5 -52L0 -42L-5 -52ZM0 62L5 52L0 42L-5 52Z";

    /// <summary>A woven rug on the floor; r is in the coordinates (x, z).</summary>
    public static void Rug(this Scenery s, SKRect r, SKColor field, SKColor pattern) =>
        s.On(s.Stage.FloorPlane, r.Shrink(-24), p =>
        {
            var wool = new Material(field, Grain.Cloth);
            for (var z = r.Top + 3; z < r.Bottom; z += 6)
            {
                p.Line(r.Left - 13, z, r.Left, z, pattern.Lit(-0.1f), 2.4f);
                p.Line(r.Right, z, r.Right + 13, z, pattern.Lit(-0.1f), 2.4f);
            }
            p.Shadow(r, 4, 0.8f);
            p.Shape(r, wool, depth: 0);
            Band(p, r.Shrink(9), pattern, 4);
            Band(p, r.Shrink(26), field.Mix(Tone.Shade, 0.55f), 20);
            Band(p, r.Shrink(26), pattern.Fade(0.7f), 2.5f);
            Band(p, r.Shrink(42), pattern, 4);
            var inner = r.Shrink(60);
            using var star = Paths.Parse(Star);
            using var stars = Paths.Make(b =>
            {
                var (columns, rows) = ((int)(inner.Width / 104), Math.Max(1, (int)(inner.Height / 96)));
                for (var i = 0; i < columns * rows; i++)
                    b.AddPath(star, inner.Cell(i, columns, rows).MidX, inner.Cell(i, columns, rows).MidY);
            });
            p.Fill(stars, pattern.Fade(0.62f));
            using var whole = Paths.Box(r);
            p.Texture(whole, wool);
        });

    private static void Band(Painter p, SKRect r, SKColor color, float width)
    {
        using var line = Paths.Box(r);
        p.Line(line, color, width);
    }
}
