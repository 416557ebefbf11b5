using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Dolls and masks.</summary>
public static class Playthings
{
    /// <summary>Where the doll would come apart.</summary>
    private const float Seam = -88;

    private const string Face = "M0 -226C42 -228 72 -206 77 -168C82 -130 74 -84 54 -46C40 -20 20 -2 0 0Z";

    private const string Doll = "M0 -176C27 -176 41 -156 39 -130C38 -116 54 -100 58 -72C62 -38 50 -6 40 0L0 0Z";

    private static readonly SKColor Lacquer = new(176, 44, 46), Cream = new(244, 224, 186);

    /// <summary>A nesting doll of painted wood.</summary>
    public static Figure NestingDoll() => new(new SKRect(-60, -176, 60, 0), p => PaintDoll(p));

    private static void PaintDoll(Painter p)
    {
        using var body = Paths.Mirrored(Doll);
        p.Shape(body, new Material(Lacquer, Grain.Wood, 0.5f, 0.25f, 0.28f), upright: true);
        using (p.Inside(body))
        {
            using (var apron = Paths.Mirrored("M0 -104C26 -100 42 -70 36 -34C30 -8 14 0 0 0Z"))
            {
                p.Fill(apron, Cream);
                p.Line(apron, new(222, 170, 70), 3);
            }
            p.Blossoms();
            using (var shawl = Paths.Mirrored("M0 -176L44 -176L46 -124C34 -104 16 -100 0 -92Z"))
                p.Fill(shawl, new(52, 92, 96));
            using (var edge = Paths.Mirrored("M0 -98C16 -104 32 -108 44 -124L50 -116C36 -98 18 -94 0 -86Z"))
                p.Fill(edge, new(222, 170, 70));
            p.Features();
            p.Roundness(body.Bounds);
        }
        using (var shine = Paths.Parse("M-28 -158C-36 -140 -30 -120 -44 -96C-52 -76 -50 -50 -46 -30"))
            p.SoftLine(shine, SKColors.White.Fade(0.5f), 4, 1.6f);
        p.Raise(body, 2);
        p.Line(-57, Seam, 57, Seam, Tone.Shade.Fade(0.75f), 2.2f);
        p.Line(-57, Seam + 2, 57, Seam + 2, SKColors.White.Fade(0.3f), 1);
    }

    private static void Blossoms(this Painter p)
    {
        foreach (var (x, y, turn) in new[] { (-16f, -30f, 200f), (17, -30, -20), (0, -18, 90), (-14, -60, 150), (16, -62, 30) })
            p.Leaf(x * 0.5f, -48 + (y + 48) * 0.4f, 20, turn, new(74, 118, 70));
        p.Blossom(0, -50, 15, new(206, 66, 60));
        p.Blossom(-17, -30, 8, new(90, 130, 160));
        p.Blossom(17, -30, 8, new(90, 130, 160));
    }

    private static void Features(this Painter p)
    {
        using (var face = Paths.Oval(new SKRect(-25, -162, 25, -112)))
        {
            p.Fill(face, new(246, 218, 184));
            p.Line(face, new(222, 170, 70), 2.4f);
            using (p.Inside(face))
                using (var hair = Paths.Mirrored("M0 -166L30 -166L27 -136C20 -148 8 -154 0 -155Z"))
                    p.Fill(hair, new(92, 56, 40));
        }
        foreach (var side in new[] { -1, 1 })
        {
            using (var cheek = Paths.Circle(side * 14, -128, 5))
                p.SoftFill(cheek, new SKColor(216, 96, 80).Fade(0.6f), 2);
            using (var eye = Paths.Oval(new SKRect(side * 9 - 2.2f, -142, side * 9 + 2.2f, -135)))
                p.Fill(eye, new(44, 32, 40));
            using var brow = Paths.Parse("M4 -146C8 -149 12 -149 15 -146", scaleX: side, scaleY: 1);
            p.Line(brow, new(92, 56, 40), 1.6f);
        }
        using var mouth = Paths.Parse("M-5 -123C-2 -120 2 -120 5 -123");
        p.Line(mouth, new(176, 50, 48), 2);
    }

    /// <summary>A carved wooden mask.</summary>
    public static Figure Mask(Material wood) => new(new SKRect(-78, -226, 78, 0), p =>
    {
        using var head = Paths.Mirrored(Face);
        p.Form(head, wood, 4, upright: true);
        using (p.Inside(head))
        {
            foreach (var side in new[] { -1, 1 })
                foreach (var (y, color) in new[] { (-92f, new SKColor(170, 58, 44)), (-78, new(228, 200, 150)), (-64, new(170, 58, 44)) })
                    using (var stripe = Paths.Parse($"M26 {y}C44 {y - 4} 62 {y - 12} 80 {y - 24}L80 {y - 15}C62 {y - 3} 44 {y + 5} 28 {y + 9}Z", scaleX: side, scaleY: 1))
                        p.Fill(stripe, color.Fade(0.85f));
            using var crown = Paths.Mirrored("M0 -222L60 -214L64 -186C40 -198 20 -200 0 -200Z");
            p.Fill(crown, new SKColor(170, 58, 44).Fade(0.85f));
            for (var x = -45; x <= 45; x += 15)
                using (var dot = Paths.Circle(x, -207 + x * x * 0.004f, 3.2f))
                    p.Fill(dot, new(228, 200, 150));
            p.Roundness(head.Bounds);
        }
        foreach (var side in new[] { -1, 1 })
        {
            using (var eye = Paths.Parse("M14 -132C24 -148 46 -150 58 -134C48 -122 26 -120 14 -132Z", scaleX: side, scaleY: 1))
            {
                p.Fill(eye, Tone.Shade.Lit(0.04f));
                p.Sink(eye, 3);
            }
            using var brow = Paths.Parse("M8 -146C22 -172 52 -174 68 -150C50 -160 28 -158 12 -138Z", scaleX: side, scaleY: 1);
            p.Form(brow, wood.Lit(0.1f), 2.4f, 3);
        }
        using (var mouth = Paths.Mirrored("M0 -56C16 -62 30 -58 38 -50C28 -30 14 -26 0 -26Z"))
        {
            p.Fill(mouth, Tone.Shade.Lit(0.04f));
            p.Sink(mouth, 3);
        }
        using var nose = Paths.Mirrored("M0 -146L9 -142L20 -80C14 -70 6 -70 0 -70Z");
        p.Form(nose, wood.Lit(0.12f), 3, 4, upright: true);
    });
}
