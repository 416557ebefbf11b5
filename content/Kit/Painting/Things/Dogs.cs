using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Biscuit, the brown terrier of Harrow House.</summary>
public static class Dogs
{
    private static readonly SKColor Coat = new(196, 134, 82), Pale = new(236, 204, 160), Ear = new(134, 82, 54);

    /// <summary>Curled up, his nose on his paws.</summary>
    public static Figure Asleep() => new(new SKRect(-98, -66, 100, 0), p =>
    {
        p.Fur("M70 -6C96 -12 104 -34 92 -46C88 -50 82 -48 84 -42C88 -34 80 -24 62 -24Z", Coat);            // tail
        p.Fur("M-56 -4C-70 -30 -40 -64 6 -64C54 -66 86 -44 84 -20C82 -4 66 0 40 0L-30 0Z", Coat);             // back
        p.Fur("M30 -2C18 -26 36 -44 58 -40C78 -36 84 -18 74 -6C66 0 44 2 30 -2Z", Coat.Lit(0.06f));            // haunch
        p.Fur("M-96 0C-98 -8 -88 -12 -74 -12L-26 -10C-18 -8 -18 0 -26 0Z", Pale);                              // paws
        p.Fur("M-84 -8C-98 -14 -96 -28 -82 -30C-72 -50 -46 -56 -30 -44C-14 -34 -16 -12 -32 -8C-50 -2 -70 -2 -84 -8Z", Coat.Lit(0.1f));
        p.Fur("M-84 -8C-98 -14 -96 -28 -82 -28C-70 -28 -62 -18 -66 -10C-70 -4 -78 -4 -84 -8Z", Pale);          // muzzle
        p.Fur("M-44 -50C-30 -58 -12 -48 -12 -32C-12 -20 -24 -16 -32 -24C-38 -32 -36 -42 -44 -50Z", Ear);
        using (var nose = Paths.Oval(new SKRect(-97, -26, -87, -18)))
            p.Fill(nose, Tone.Shade.Lit(0.08f));
        using var eye = Paths.Parse("M-66 -32C-62 -28 -56 -28 -52 -32");
        p.Line(eye, Tone.Shade.Lit(0.05f), 2.4f);
    });

    private static void Fur(this Painter p, string outline, SKColor color)
    {
        using var path = Paths.Parse(outline);
        p.Shadow(path, 3, 0.4f);
        p.Shape(path, new Material(color, Grain.Cloth, 0.6f), depth: 1.2f);
        var (b, dice) = (path.Bounds, p.Dice(path.Bounds));
        using (p.Inside(path))
            for (var i = 0; i < b.Width * b.Height / 34; i++)
            {
                var (x, y) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom));
                p.Line(x, y, x + dice.Between(-5, 1), y + dice.Between(2, 6), color.Lit(dice.Between(-0.3f, 0.3f)).Fade(0.5f), 0.9f);
            }
        p.Raise(path, 1.6f, 0.7f);
    }
}
