using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Rugs.</summary>
public static class Textiles
{
    /// <summary>A woven rug on the floor; r is in the coordinates (x, z).</summary>
    /// <param name="print">What it repeats: one of <see cref="Prints"/>.</param>
    public static void Rug(this Scenery s, SKRect r, SKColor field, SKColor pattern, string print = Prints.Star) =>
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
            using var star = Paths.Parse(print);
            using var stars = Paths.Make(b =>
            {
                var (columns, rows) = ((int)(inner.Width / 104), Math.Max(1, (int)(inner.Height / 96)));
                for (var i = 0; i < columns * rows; i++)
                    b.AddPath(star, inner.Cell(i, columns, rows).MidX, inner.Cell(i, columns, rows).MidY);
            }, SKPathFillType.EvenOdd);
            p.Fill(stars, pattern.Fade(0.62f));
            using var whole = Paths.Box(r);
            p.Texture(whole, wool);
        });

    /// <summary>Woven from old shirts and curtains: stripes of uneven width across it; r is in the coordinates (x, z).</summary>
    public static void RagRug(this Scenery s, SKRect r, params SKColor[] rags) => s.On(s.Stage.FloorPlane, r.Shrink(-24), p =>
    {
        var dice = p.Dice(r);
        p.Shadow(r, 4, 0.8f);
        for (var (x, i) = (r.Left, 0); x < r.Right; i++)
        {
            var stripe = new SKRect(x, r.Top, MathF.Min(r.Right, x + dice.Between(14, 46)), r.Bottom);
            var rag = rags[(i + dice.Below(2)) % rags.Length].Lit(dice.Between(-0.14f, 0.1f));
            p.Shape(stripe, new Material(rag, Grain.Cloth, 0.5f), depth: 0);
            for (var z = r.Top; z < r.Bottom; z += 7)
                p.Line(stripe.Left, z, stripe.Right, z + dice.Between(-2, 2), rag.Lit(-0.4f).Fade(0.5f), 1.6f);
            x = stripe.Right;
        }
        for (var z = r.Top + 4; z < r.Bottom; z += 11)
            foreach (var (edge, way) in new[] { (r.Left, -1), (r.Right, 1) })
                p.Line(edge, z, edge + way * dice.Between(12, 20), z + dice.Between(-3, 3), rags[0].Lit(0.2f), 3);
    });

    private static void Band(Painter p, SKRect r, SKColor color, float width)
    {
        using var line = Paths.Box(r);
        p.Line(line, color, width);
    }
}
