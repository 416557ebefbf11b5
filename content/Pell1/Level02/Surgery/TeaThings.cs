/*
 * Draws the tea things as flat figures: a cup on its saucer, with or without tea, and a biscuit.
 * Both are painted from back to front, so the order of the calls decides what covers what. The
 * cup's foot is at 0 and it rises into negative y, while the biscuit is centred on 0.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The third of Oriska's three things, and what belongs to it.</summary>
internal static class TeaThings
{
    /// <summary>A cup on its saucer.</summary>
    public static Figure Cup(SKColor glaze, bool hasTea) => new(new SKRect(-92, hasTea ? -150 : -96, 92, 0), p =>
    {
        var china = new Material(glaze, Grain.Plaster, 0.5f, 0.12f, 0.3f);
        p.Form("M-92 -14C-60 0 60 0 92 -14C70 6 -70 6 -92 -14Z", china.Lit(-0.2f), 1.4f, 3);
        using (var saucer = Paths.Oval(new SKRect(-92, -28, 92, 0)))
            p.Form(saucer, china.Lit(0.1f), 2.4f);
        // The ear reaches in to x 36 and the cup out to 56, so the cup, painted later, hides the
        // ear's inner side. The wider dark line leaves a rim of 2 on both sides of the lighter
        // one.
        using (var ear = Paths.Oval(new SKRect(36, -78, 80, -30)))
        {
            p.Line(ear, glaze.Lit(-0.6f), 13);
            p.Line(ear, glaze.Lit(0.04f), 9);
        }
        var opening = p.Vessel(new SKRect(-56, -84, 56, -8), 12, china, new(238, 240, 230), 0.5f);
        if (!hasTea)
            return;
        using (var tea = Paths.Oval(opening.Shrink(3, 2)))
            p.Blend(tea, new SKPoint(-50, 0), new SKPoint(50, 0), new(158, 88, 40), new(214, 138, 70), new(156, 86, 38));
        foreach (var line in new[] { "M-18 -92C-34 -110 -2 -120 -18 -146", "M18 -92C2 -112 34 -122 16 -148" })
            using (var steam = Paths.Parse(line))
                p.SoftLine(steam, SKColors.White.Fade(0.65f), 8, 3.2f);
    });

    /// <summary>A round biscuit with a toothed rim.</summary>
    public static Figure Biscuit() => new(new SKRect(-80, -80, 80, 80), p =>
    {
        using (var rim = Paths.Make(b =>
        {
            b.AddCircle(0, 0, 70);
            for (var i = 0; i < 18; i++)
            {
                // Eighteen teeth stand 20 degrees apart; 18f keeps the division from rounding down
                // to 0. Their centres lie at 70 and their radius is 10, so they just reach the
                // figure's edge at 80.
                var (sin, cos) = MathF.SinCos(i / 18f * MathF.Tau);
                b.AddCircle(cos * 70, sin * 70, 10);
            }
        }))
            p.Form(rim, new Material(new(224, 164, 92), Grain.Stone, 0.5f, 0.6f), 6, 4);
        using (var field = Paths.Circle(0, 0, 54))
            p.Sink(field, 3);
        p.Engrave("game-icons:hearts", 0, 0, 58, new(176, 110, 56), depth: 3);
        // The farthest hole is about 43 from the middle, which with its radius of 4 stays inside
        // the sunken field of 54.
        foreach (var (x, y) in new[] { (-34f, -26f), (34, -26), (-38, 18), (38, 18), (0, 42), (0, -42) })
            using (var hole = Paths.Circle(x, y, 4))
                p.Fill(hole, new(150, 90, 46));
    });
}
