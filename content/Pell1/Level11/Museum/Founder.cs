using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The museum's founder, as he was at seven in the morning, and what others might wear.</summary>
internal static class Founder
{
    private static readonly Material Linen = Material.Linen.Of(new(244, 238, 226)), Red = Material.Velvet.Of(new(196, 52, 58));

    private static Figure Nightcap { get; } = new(new SKRect(-60, -112, 84, 0), p =>
    {
        p.Drape("M-50 -10C-46 -70 -10 -112 40 -106C70 -102 82 -80 76 -54C66 -70 54 -74 46 -66C54 -44 54 -26 50 -10Z",
            Linen.Of(new(120, 158, 214)), 9, "M-30 -16C-20 -60 6 -88 40 -94", "M16 -14C24 -40 30 -60 44 -70");
        p.Form(Paths.Rect(-58, -20, 116, 20), Linen, 9);
        p.Ball(72, -48, 13, Linen);
    });

    private static Figure Ruff { get; } = new(new SKRect(-84, -34, 84, 34), p =>
    {
        using (var collar = Paths.Oval(new SKRect(-82, -32, 82, 32)))
            p.Form(collar, Linen, 4, 4);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            p.Line(Paths.Parse($"M{sin * 34} {cos * 13}Q{sin * 62 + cos * 9} {cos * 24} {sin * 78} {cos * 30}"),
                Linen.Color.Lit(-0.35f), 4);
        }
        using var neck = Paths.Oval(new SKRect(-30, -12, 30, 12));
        p.Fill(neck, new(70, 50, 66));
    });

    private static Figure Slippers { get; } = new(new SKRect(-90, -50, 90, 0), p =>
    {
        foreach (var x in new[] { -46f, 42 })
            using (p.At(x, 0))
            {
                p.Form("M-40 0C-46 -18 -34 -30 -12 -32C16 -34 40 -20 42 -4L42 0Z", Red, 4, 3);
                p.Form("M-42 -3L44 -3L44 3L-42 3Z", Material.Leather, 1);
                p.Ball(-8, -31, 11, Linen);
            }
    });

    private static Figure Pearls { get; } = new(new SKRect(-70, -50, 70, 40), p =>
    {
        for (var i = 0; i <= 12; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 6) * 0.34f);
            p.Ball(sin * 60, cos * 34 - 10, 9, new(new(244, 236, 240), Grain.None, Gloss: 0.7f));
        }
    });

    private static Figure Bowler { get; } = new(new SKRect(-70, -66, 70, 4), p =>
    {
        var felt = Material.Velvet.Of(new(62, 58, 74));
        p.Form("M-42 -8C-48 -72 48 -72 42 -8Z", felt, 4, 3);
        p.Fill(Paths.Rect(-43, -22, 86, 12), new(30, 26, 40));
        p.Form("M-68 -10C-50 6 50 6 68 -10C60 -4 40 -6 0 -6C-40 -6 -60 -4 -68 -10Z", felt.Lit(0.1f), 2);
    });

    /// <summary>For head, neck, hand and feet: six things each, in the order of the wheels.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<Prop>> Choices =
    [
        [Bowler, "top-hat", Surgeries.SunHat(new(196, 62, 70)), Nightcap, "military-helmet", "crown"],
        ["scarf", "necktie", Ruff, "military-medal", "ribbon", Pearls],
        ["closed-umbrella", "watch", "folding-hand-fan", "violin", "teapot", "shovel"],
        ["hiking-boot", Slippers, "ice-skate", "mans-shoe", "roller-skate", "ballet-shoes"],
    ];

    /// <summary>What he wears, as places on the wheels.</summary>
    public static readonly int[] Wears = [3, 2, 4, 1];

    /// <summary>From the bobble of his cap to his slippers.</summary>
    public static void Portrait(Painter p, SKRect r, float frame)
    {
        var canvas = p.Frame(r, Material.Gilt, frame);
        p.Blend(canvas, new(98, 62, 84), new(150, 96, 88), new(84, 52, 70));
        using (p.Inside(canvas))
        {
            var u = canvas.Height / 420;
            using var place = p.At(canvas.MidX, canvas.Bottom - 22 * u, 0, u);
            p.Fill(Paths.Rect(-300, -30, 600, 90), new(92, 58, 56));
            p.Drape("M-58 -250C-84 -200 -84 -90 -78 -34L78 -34C84 -90 84 -200 58 -250Z", Linen.Of(new(112, 126, 176)), 14,
                "M-34 -220C-44 -140 -40 -80 -42 -36", "M8 -220C14 -140 4 -80 10 -36", "M40 -210C50 -130 44 -80 46 -36");
            p.Line(Paths.Parse("M48 -222C84 -196 92 -176 84 -156"), Linen.Color.Lit(-0.3f).Mix(new(112, 126, 176), 0.7f), 28);
            p.Put(Choices[3][Wears[3]], 0, 2, 44);
            p.Form("M-34 -274C-38 -330 38 -330 34 -274C28 -246 -28 -246 -34 -274Z", new(new(232, 186, 152), Grain.None), 3);
            p.Line(Paths.Parse("M-24 -268C-10 -256 -4 -264 0 -270C4 -264 10 -256 24 -268"), new(236, 232, 226), 9);
            foreach (var x in new[] { -13f, 13 })
                p.Line(x - 7, -290, x + 7, -290, new(84, 52, 56), 4);       // asleep on his feet
            p.Put(Choices[1][Wears[1]], 0, -222, 52, Footing.Free);
            p.Put(Choices[0][Wears[0]], 4, -298, 84, Footing.Free);
            p.Put(Choices[2][Wears[2]], 100, -110, 76, Footing.Free);
        }
        p.Hollow(canvas, frame * 0.8f, 0, 0.5f);
    }
}
