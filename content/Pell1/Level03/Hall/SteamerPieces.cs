using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The model steamer, taken apart for the journey.</summary>
internal static class SteamerPieces
{
    private static readonly Material Brass = Material.Brass, Red = new(new(176, 54, 46), Grain.None, Gloss: 0.4f);

    public static Prop Hull { get; } = new Figure(new SKRect(0, 0, 300, 76), p =>
    {
        p.Form("M2 6C60 18 240 18 298 0C290 30 276 54 262 70L46 70C26 54 10 30 2 6Z", Brass, 4, 5);
        p.Line(Paths.Parse("M18 34C90 44 220 44 286 30"), Red.Color, 6);
    });

    public static Prop Funnel { get; } = new Figure(new SKRect(0, 0, 60, 110), p =>
    {
        p.Form("M12 4L48 4L54 106L6 106Z", Brass, 4, 4, upright: true);
        p.Form("M10 24L50 24L51 44L9 44Z", Red, 1);
        p.Fill(Paths.Oval(new SKRect(12, 0, 48, 10)), Tone.Shade);
    });

    public static Prop Mast { get; } = new Figure(new SKRect(0, 0, 90, 170), p =>
    {
        p.Form(Paths.Rect(41, 4, 8, 160), Brass, 3, upright: true);
        foreach (var (y, half) in new[] { (44f, 38f), (90, 28) })
            p.Form(Paths.Rect(45 - half, y, half * 2, 7), Brass.Lit(0.06f), 3);
        p.Line(Paths.Parse("M45 6L8 46M45 6L82 46M45 52L18 92M45 52L72 92"), Brass.Color.Lit(-0.3f), 2);
        p.Ball(45, 6, 7, Brass);
    });

    public static Prop Anchor { get; } = new Figure(new SKRect(0, 0, 100, 120), p =>
    {
        p.MetalRing(50, 14, 13, 7, Brass);
        p.Form(Paths.Rect(45, 24, 10, 84), Brass, 3, upright: true);
        p.Form(Paths.Rect(26, 36, 48, 9), Brass, 4);
        p.Form("M6 70L20 62L24 80C28 96 40 102 50 102C60 102 72 96 76 80L80 62L94 70L88 92C80 112 64 118 50 118"
            + "C36 118 20 112 12 92Z",
            Brass, 3, 4);
    });

    public static Prop Wheelhouse { get; } = new Figure(new SKRect(0, 0, 140, 84), p =>
    {
        p.Form("M12 16L128 16L136 80L4 80Z", Brass.Lit(0.06f), 4, 4);
        p.Form(Paths.Rect(2, 4, 136, 14), Red, 4);
        for (var i = 0; i < 3; i++)
            p.Fill(Paths.Rect(24 + i * 34, 30, 24, 22), new(64, 90, 128), 3);
    });

    public static Prop Propeller { get; } = new Figure(new SKRect(-60, -60, 60, 60), p =>
    {
        for (var i = 0; i < 3; i++)
            using (p.At(0, 0, i * 120))
                p.Form("M-7 -8C-34 -26 -26 -58 4 -56C26 -52 24 -24 8 -6Z", Brass.Lit(i * 0.05f), 3, 4);
        p.Ball(0, 0, 13, Brass.Lit(0.1f));
    });

    public static Prop Lifebuoy { get; } = new Figure(new SKRect(-60, -60, 60, 60), p =>
    {
        p.MetalRing(0, 0, 54, 29, new(new(236, 226, 204), Grain.Cloth));
        for (var i = 0; i < 4; i++)
            using (p.At(0, 0, i * 90 + 45))
                p.Form(Paths.Rect(-11, -55, 22, 27), Red, 3);
    });

    public static Prop Flag { get; } = new(new Figure(new SKRect(0, 0, 110, 130), p =>
    {
        p.Form(Paths.Rect(6, 2, 7, 126), Brass, 3, upright: true);
        p.Form("M13 10C40 0 70 26 106 12L104 72C70 84 40 58 13 70Z", new(new(44, 80, 152), Grain.Cloth), 2, 3);
        p.Swallow(58, 42, 40, new(240, 234, 220), 0);
    })) { Relief = 0.4f };

    public static IReadOnlyList<(string Name, Prop Thing)> All { get; } =
        [("hull", Hull), ("funnel", Funnel), ("mast", Mast), ("anchor", Anchor), ("wheelhouse", Wheelhouse),
            ("propeller", Propeller), ("lifebuoy", Lifebuoy), ("flag", Flag)];
}
