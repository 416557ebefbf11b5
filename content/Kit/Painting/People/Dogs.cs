using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Biscuit, the brown terrier of Harrow House.</summary>
public static class Dogs
{
    private static readonly SKColor Coat = new(206, 142, 84), Pale = new(240, 212, 166), Ear = new(142, 84, 52),
        Collar = new(166, 44, 42);

    /// <summary>He lies there and looks at you.</summary>
    public static Figure Waiting() => Lying(isAwake: true);

    private static Figure Lying(bool isAwake) => new(new SKRect(-100, -68, 102, 2), p =>
    {
        p.Fur("M70 -6C96 -12 104 -34 92 -46C88 -50 82 -48 84 -42C88 -34 80 -24 62 -24Z", Coat, -60);
        p.Fur("M-56 -4C-70 -30 -40 -64 6 -64C54 -66 86 -44 84 -20C82 -4 66 0 40 0L-30 0Z", Coat, 24);
        p.Fur("M30 -2C18 -26 36 -44 58 -40C78 -36 84 -18 74 -6C66 0 44 2 30 -2Z", Coat.Lit(0.06f), 60);
        p.Fur("M14 -3C8 -12 16 -16 30 -14L52 -10C58 -4 54 0 46 0L22 0Z", Pale, 175);
        p.Fur("M-96 0C-98 -8 -88 -12 -74 -12L-26 -10C-18 -8 -18 0 -26 0Z", Pale, 172);
        p.Strand("M-38 -46C-24 -40 -18 -26 -24 -8", Collar, 6);
        p.Fur("M-84 -8C-98 -14 -96 -28 -82 -30C-72 -50 -46 -56 -30 -44C-14 -34 -16 -12 -32 -8C-50 -2 -70 -2 -84 -8Z",
            Coat.Lit(0.08f), 34);
        p.Fur("M-84 -6C-98 -12 -97 -28 -84 -29C-70 -30 -60 -20 -64 -9C-70 -3 -78 -2 -84 -6Z", Pale, 140);
        p.Fur("M-44 -50C-30 -58 -12 -48 -12 -32C-12 -20 -24 -16 -32 -24C-38 -32 -36 -42 -44 -50Z", Ear, 66);
        p.Nose(-92, -24);
        p.Eye(-62, -33, isAwake);
    });

    private static void Nose(this Painter p, float x, float y)
    {
        using var nose = Paths.Oval(SKRect.Create(x - 6, y - 5, 12, 9));
        p.Fill(nose, Tone.Shade.Lit(0.06f));
        using var shine = Paths.Oval(SKRect.Create(x - 3, y - 4, 4, 2.4f));
        p.Fill(shine, SKColors.White.Fade(0.6f));
    }

    private static void Eye(this Painter p, float x, float y, bool isOpen)
    {
        if (!isOpen)
        {
            using var lid = Paths.Parse("M-6 -1C-3 3 3 3 6 -1", x, y);
            p.Line(lid, Tone.Shade.Lit(0.05f), 2.2f);
            return;
        }
        using (var ball = Paths.Parse("M-4.6 -1.4C-2 -3.4 3 -3.2 4.8 -0.6C4.4 4 -3.6 5 -4.6 -1.4Z", x, y))
            p.Fill(ball, new(40, 24, 24));
        using (var shine = Paths.Circle(x - 1.2f, y - 0.4f, 1))
            p.Fill(shine, SKColors.White);
        using (var lid = Paths.Parse("M-5.6 -1C-2 -4.4 3.4 -4 5.8 -0.4", x, y))
            p.Line(lid, Ear.Lit(-0.4f), 1.6f);
        using var brow = Paths.Parse("M-8 -7C-3 -12 4 -11 8 -6", x, y);
        p.SoftLine(brow, Pale.Fade(0.8f), 2.6f, 0.8f);
    }
}
