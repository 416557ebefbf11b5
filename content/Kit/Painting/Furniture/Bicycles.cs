using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Bicycles, from the side, looking to the left.</summary>
public static class Bicycles
{
    private const float Wheel = 62;

    /// <summary>A bicycle with a low bar and a basket.</summary>
    /// <param name="isFlat">The tyre at the back has no air.</param>
    public static Figure Basket(SKColor paint, bool isFlat) => new(new SKRect(-172, -216, 150, 0), p =>
    {
        Rim(p, -108, isFlat: false);
        Rim(p, 88, isFlat);
        var chrome = Material.Steel.Color.Lit(0.4f);
        p.Strand("M88 -62L2 -54L-6 -58", chrome, 6);
        foreach (var tube in new[] { "M88 -62L46 -138", "M88 -62L2 -56", "M2 -56L52 -158", "M2 -56C-30 -66 -64 -108 -80 -150", "M-108 -62L-74 -172" })
            p.Strand(tube, paint, 9);
        p.Strand("M-76 -170L-70 -196C-60 -204 -44 -200 -30 -194", chrome, 7);
        p.Strand("M-36 -196L-14 -190", new(96, 62, 52), 11);
        p.Form("M26 -172C44 -182 76 -180 90 -172C92 -164 84 -160 72 -162C58 -160 44 -156 34 -160C28 -162 22 -168 26 -172Z", Material.Leather, 2, 2);
        foreach (var (x, reach) in new[] { (-108f, 166f), (88, 196) })
            using (var guard = Paths.Make(b => b.AddArc(new SKRect(x - Wheel - 9, -71 - Wheel, x + Wheel + 9, -53 + Wheel), reach, 118)))
                p.Line(guard, paint.Lit(0.12f), 6);
        p.Cog(2, -56, 20, 14, Material.Steel.Lit(0.2f));
        p.Strand("M2 -56L14 -26L4 -24", chrome, 5);
        Wicker(p);
    });

    private static void Rim(Painter p, float x, bool isFlat)
    {
        using (var tyre = Paths.Circle(x, -Wheel, Wheel - 4))
        {
            p.Line(tyre, new(44, 40, 52), 9);
            p.Line(tyre, new(206, 200, 196), 2.5f);
        }
        if (isFlat)
            p.Form($"M{x - 42} -8C{x - 36} -16 {x + 36} -16 {x + 42} -8C{x + 46} -2 {x + 36} 0 {x + 30} 0L{x - 30} 0C{x - 36} 0 {x - 46} -2 {x - 42} -8Z", new Material(new(52, 48, 60), Grain.Leather), 2);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 14f * MathF.Tau);
            p.Line(x, -Wheel, x + cos * (Wheel - 9), -Wheel + sin * (Wheel - 9), new SKColor(214, 220, 226).Fade(0.7f), 1.1f);
        }
        p.Knob(x, -Wheel, 6, Material.Steel);
    }

    /// <summary>Hangs on the handlebars, and stands on two stays from the hub.</summary>
    private static void Wicker(Painter p)
    {
        var wicker = Material.Oak.Lit(0.14f);
        p.Strand("M-112 -142L-106 -64", Material.Steel.Color.Lit(0.3f), 4);
        using var there = p.At(18, 4);
        p.Form("M-170 -196L-92 -196L-100 -140L-160 -140Z", wicker, 2.4f, 3);
        for (var i = 1; i < 5; i++)
            p.Line(-170 + i * 2.4f, -196 + i * 11, -92 - i * 1.8f, -196 + i * 11, wicker.Color.Lit(-0.45f).Fade(0.8f), 2);
        for (var i = 1; i < 8; i++)
            p.Line(-170 + i * 10, -194, -160 + i * 7.6f, -142, wicker.Color.Lit(-0.35f).Fade(0.6f), 1.6f);
        p.Form(new SKRect(-174, -202, -88, -192), wicker.Lit(0.12f), 4);
    }
}
