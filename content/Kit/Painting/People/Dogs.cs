using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Biscuit, the brown terrier of Harrow House.</summary>
public static class Dogs
{
    private static readonly SKColor Coat = new(206, 142, 84), Pale = new(240, 212, 166), Ear = new(142, 84, 52),
        Collar = new(166, 44, 42);

    /// <summary>Curled up, his nose on his paws.</summary>
    public static Figure Asleep() => Lying(isAwake: false);

    /// <summary>The same, but he looks at you.</summary>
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

    /// <summary>On his feet, his nose low at the left, as over a bowl.</summary>
    public static Figure Eating() => new(new SKRect(-102, -130, 92, 2), p =>
    {
        foreach (var leg in new[] { "M-12 -52L4 -50L2 -6C2 0 -14 0 -13 -5Z",
            "M34 -56L52 -54L48 -28L53 -5C53 0 38 0 38 -4L34 -26Z" })
            p.Fur(leg, Coat.Lit(-0.3f), 92);
        p.Fur("M60 -82C76 -98 84 -112 78 -128C88 -122 92 -100 70 -74Z", Coat, -70);
        p.Fur("M-34 -70C-30 -98 20 -102 52 -96C76 -90 78 -60 66 -48C40 -36 -6 -38 -26 -46C-36 -52 -38 -60 -34 -70Z", Coat, 28);
        p.Fur("M44 -72C62 -78 78 -66 72 -48L64 -28L70 -5C70 1 52 1 52 -4L48 -26C38 -40 36 -60 44 -72Z", Coat.Lit(0.04f), 84);
        p.Fur("M-30 -56L-8 -52L-13 -5C-13 1 -31 1 -30 -5Z", Coat.Lit(0.04f), 90);
        p.Fur("M-18 -90C-44 -84 -66 -66 -74 -44C-64 -28 -44 -32 -32 -44C-16 -52 -10 -72 -18 -90Z", Coat.Lit(0.02f), 130);
        p.Strand("M-56 -70C-44 -60 -40 -48 -44 -36", Collar, 7);
        p.Fur("M-54 -60C-78 -62 -98 -40 -97 -22C-92 -10 -78 -8 -66 -14C-48 -20 -40 -38 -44 -52Z", Coat.Lit(0.08f), 116);
        p.Fur("M-99 -24C-106 -10 -98 1 -88 1C-77 1 -70 -8 -74 -18C-80 -28 -92 -32 -99 -24Z", Pale, 108);
        p.Fur("M-60 -62C-46 -64 -38 -48 -44 -32C-52 -24 -62 -32 -64 -46Z", Ear, 100);
        p.Nose(-98, -6);
        p.Eye(-78, -38, isOpen: false);
    });

    /// <summary>Head and neck out of a window, to the left, an ear in the wind.</summary>
    public static Figure InTheWind() => new(new SKRect(-98, -64, 22, 30), p =>
    {
        p.Fur("M-54 -14C-44 4 -36 18 -30 30L20 30C18 0 4 -30 -18 -42Z", Coat, 60);
        p.Strand("M-42 4C-26 4 -6 -4 8 -16", Collar, 7);
        p.Fur("M-38 -48C-20 -66 6 -64 18 -52C6 -44 -12 -34 -28 -34Z", Ear, 4);
        p.Fur("M-84 -8C-98 -14 -96 -28 -82 -30C-72 -50 -46 -56 -30 -44C-14 -34 -16 -12 -32 -8C-50 -2 -70 -2 -84 -8Z",
            Coat.Lit(0.08f), 20);
        p.Fur("M-84 -6C-98 -12 -97 -28 -84 -29C-70 -30 -60 -20 -64 -9C-70 -3 -78 -2 -84 -6Z", Pale, 30);
        using (var tongue = Paths.Parse("M-78 -8C-74 2 -62 6 -56 2C-56 -4 -62 -8 -68 -9Z"))
            p.Form(tongue, new Material(new(214, 104, 110), Grain.None), 1);
        p.Nose(-92, -24);
        p.Eye(-62, -33, isOpen: true);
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
