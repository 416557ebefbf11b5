using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>What stands about in the house and is looked at again from near.</summary>
internal static class Furnishings
{
    /// <summary>Glass and brass: three little doors for what it wants, and a lid.</summary>
    public static Figure CoffeeMachine { get; } = new(new SKRect(-100, -230, 100, 0), p =>
    {
        p.Form(new SKRect(-96, -18, 96, 0), Material.Brass, 6);
        p.Form("M-84 -18L-84 -150C-84 -176 84 -176 84 -150L84 -18Z", Material.Brass.Lit(-0.08f), 5, 6);
        p.Form("M-66 -166C-66 -222 66 -222 66 -166Z", new(new(190, 224, 232), Grain.None, Gloss: 0.8f), 4, 4);
        p.Ball(0, -216, 12, new(new(196, 56, 50), Grain.None, Gloss: 0.5f));
        for (var i = 0; i < 3; i++)
        {
            p.Plate(Paths.Rect(-72 + i * 50, -146, 44, 52), Material.Copper, 6, 3);
            p.Ball(-50 + i * 50, -104, 5, Material.Brass);
        }
        p.Fill(Paths.Rect(-54, -84, 108, 64), new(54, 34, 44), 12);
        p.Hollow(Paths.Rect(-54, -84, 108, 64), 14, 12);
        p.Form("M-10 -84L10 -84L6 -68L-6 -68Z", Material.Steel, 2);
    });

    /// <summary>What is behind the little doors of the coffee machine.</summary>
    public static void Openings(Painter p)
    {
        for (var i = 0; i < 3; i++)
        {
            p.Fill(Paths.Rect(-72 + i * 50, -146, 44, 52), new(44, 32, 50), 6);
            p.Hollow(Paths.Rect(-72 + i * 50, -146, 44, 52), 9, 6);
        }
    }

    /// <summary>An old set with keys instead of a dial.</summary>
    public static Figure Telephone { get; } = new(new SKRect(-70, -84, 70, 0), p =>
    {
        var shell = new Material(new(196, 208, 190), Grain.None, Gloss: 0.4f);
        p.Form("M-52 -58L52 -58L68 -6C68 0 -68 0 -68 -6Z", shell, 4, 5);
        for (var i = 0; i < 12; i++)
            p.Fill(Paths.Rect(-25 + i % 3 * 18, -46 + i / 3 * 10, 13, 7), new(72, 60, 84), 2);
        p.Form("M-66 -58C-72 -76 -60 -84 -44 -82L44 -82C60 -84 72 -76 66 -58C62 -52 46 -52 42 -60C40 -66 -40 -66 -42 -60"
            + "C-46 -52 -62 -52 -66 -58Z",
            shell.Lit(-0.1f), 4, 5);
    });

    /// <summary>Pleated like a rose.</summary>
    public static void RoseLamp(Painter p, float x, float foot, float height)
    {
        using var place = p.At(x, foot, 0, height / 200);
        p.Form("M-30 0C-28 -12 28 -12 30 0Z", Material.Brass, 3);
        p.Form(new SKRect(-5, -80, 5, -6), Material.Brass, 3, upright: true);
        using var shade = Paths.Parse("M-36 -190C-20 -200 20 -200 36 -190C60 -160 84 -120 88 -84C80 -72 66 -70 56 -78"
            + "C44 -68 28 -68 18 -77C8 -68 -8 -68 -18 -77C-28 -68 -44 -68 -56 -78C-66 -70 -80 -72 -88 -84"
            + "C-84 -120 -60 -160 -36 -190Z");
        p.Blend(shade, new SKPoint(0, -196), new SKPoint(0, -70), new(236, 104, 116), new(255, 176, 158), new(255, 214, 184));
        foreach (var fold in new[] { "M-22 -194C-40 -150 -50 -110 -56 -80", "M-8 -196C-14 -150 -17 -110 -18 -78",
            "M8 -196C14 -150 17 -110 18 -78", "M22 -194C40 -150 50 -110 56 -80" })
            p.SoftLine(Paths.Parse(fold), new(190, 52, 84, 170), 5, 2);
        p.Shining(shade, 0.95f);
        p.Later(q => q.Glow(0, -110, 260, new(255, 150, 130), 0.55f));
    }

    /// <summary>Velmira's suitcase: many stamps, and a red ribbon that hangs out.</summary>
    public static Figure Suitcase { get; } = new(new SKRect(-130, -150, 130, 12), p =>
    {
        using (var grip = Paths.Parse("M-36 -116C-36 -154 36 -154 36 -116"))
            p.Line(grip, new(84, 44, 34), 12);
        p.Form(new SKRect(-126, -122, 126, 0), Material.Leather.Of(new(186, 120, 70)), 14);
        p.Line(-124, -84, 124, -84, Tone.Shade.Fade(0.7f), 4);
        foreach (var x in new[] { -80f, 64 })
            p.Form(new SKRect(x, -122, x + 16, 0), Material.Leather.Of(new(110, 60, 40)), 2, upright: true);
        foreach (var (x, y, turn, color) in new[] { (-28f, -46f, -8f, new SKColor(96, 150, 184)), (8, -38, 6, new(214, 96, 78)),
            (36, -52, -3, new(232, 190, 88)), (-104, -40, 10, new(110, 166, 112)), (104, -36, -12, new(178, 116, 180)),
            (-44, -18, 3, new(240, 226, 200)) })
            Stamp(p, x, y, turn, color);
        p.Form("M-14 -86L8 -86L14 -24L4 -34L-8 -22Z", Material.Velvet.Of(new(222, 48, 54)), 2, 3);
    });

    private static void Stamp(Painter p, float x, float y, float turn, SKColor color)
    {
        using var place = p.At(x, y, turn);
        p.Form(new SKRect(-13, -15, 13, 15), new(new(246, 238, 220), Grain.Paper), 1);
        p.Fill(new SKRect(-9, -11, 9, 11), color);
    }

    /// <summary>The burglar's suitcase: a bowler painted on it, and a red ribbon caught in the lid.</summary>
    public static Figure StrangeSuitcase { get; } = new(new SKRect(-130, -146, 130, 6), p =>
    {
        using (var grip = Paths.Parse("M-34 -112C-34 -150 34 -150 34 -112"))
            p.Line(grip, new(54, 38, 44), 12);
        p.Form(new SKRect(-126, -118, 126, 0), Material.Leather.Of(new(142, 78, 54)), 12);
        p.Line(-124, -84, 124, -84, Tone.Shade.Fade(0.8f), 4);
        foreach (var x in new[] { -86f, 70 })
            p.Form(new SKRect(x, -118, x + 16, 0), Material.Leather.Of(new(84, 44, 40)), 2, upright: true);
        p.Ball(0, -38, 34, PensionLight.Linen);
        Bowlers.Sign(p, 0, -26, 0.7f);
        p.Form("M40 -86L56 -86L62 -44L54 -52L44 -42Z", Material.Velvet.Of(new(222, 48, 54)), 2, 3);
    });

    /// <summary>A small black camera from behind. It has its eye on whatever is before it.</summary>
    public static Figure Camera { get; } = new(new SKRect(-48, -64, 48, 36), p =>
    {
        p.Form(new SKRect(-22, -64, 22, -54), Material.Iron, 3);
        p.Line(0, -56, 0, -20, Material.Iron.Color.Lit(0.1f), 11);
        p.Ball(0, 4, 34, Material.Steel.Lit(-0.2f));
        p.Form(new SKRect(-42, -24, 42, 32), new(new(48, 48, 62), Grain.None, Gloss: 0.5f), 9);
        p.Line(Paths.Box(new SKRect(-30, -8, 14, 24), 4), Tone.Shade, 3);
        p.Fill(Paths.Circle(28, -12, 5), new(255, 70, 60));
        p.Later(q => q.Glow(28, -12, 18, new(255, 70, 60), 0.7f));
    });

    /// <summary>Four chairs of very different heights, as their sitters are: armchair, high chair, rocking chair,
    /// stool.</summary>
    public static IReadOnlyList<Figure> Chairs { get; } =
    [
        new(new SKRect(-78, -170, 78, 0), p =>
        {
            var cover = Material.Velvet.Of(new(70, 96, 164));
            foreach (var x in new[] { -56f, 44 })
                p.Form(new SKRect(x, -24, x + 12, 0), PensionLight.DarkWood, 2);
            p.Form("M-56 -24L-60 -132C-56 -176 56 -176 60 -132L56 -24Z", cover, 6, 5);
            p.Form(new SKRect(-52, -72, 52, -22), cover.Lit(0.16f), 14);
            foreach (var x in new[] { -78f, 48 })
                p.Form(new SKRect(x, -100, x + 30, -18), cover.Lit(0.06f), 14, upright: true);
        }),
        new(new SKRect(-52, -290, 52, 0), p =>
        {
            var wood = PensionLight.Wood.Lit(0.16f);
            p.Form("M-34 -160L-22 -160L-36 0L-50 0Z", wood, 3);
            p.Form("M34 -160L22 -160L36 0L50 0Z", wood, 3);
            p.Form(new SKRect(-42, -64, 42, -54), wood, 3);
            p.Form("M-32 -164L-36 -278C-30 -294 30 -294 36 -278L32 -164Z", wood.Lit(-0.1f), 5);
            for (var x = -16; x <= 16; x += 16)
                p.Fill(Paths.Rect(x - 4, -264, 8, 84), Tone.Shade.Fade(0.7f), 3);
            p.Form(new SKRect(-44, -178, 44, -158), wood, 5);
            p.Form(new SKRect(-50, -212, 50, -200), wood.Lit(0.1f), 5);
        }),
        new(new SKRect(-86, -238, 86, 4), p =>
        {
            var wood = PensionLight.DarkWood.Lit(0.2f);
            using (var rail = Paths.Parse("M-82 -14C-40 6 40 6 82 -14"))
            {
                p.Line(rail, Tone.Shade, 14);
                p.Line(rail, wood.Color, 10);
            }
            foreach (var x in new[] { -46f, 36 })
                p.Form(new SKRect(x, -90, x + 11, -4), wood, 3, upright: true);
            foreach (var x in new[] { -50f, -26, -4, 18, 40 })
                p.Form(new SKRect(x, -222, x + 9, -90), wood, 3, upright: true);
            p.Form("M-58 -212C-40 -244 40 -244 58 -212L56 -196C36 -212 -36 -212 -56 -196Z", wood.Lit(0.1f), 4);
            p.Form(new SKRect(-58, -102, 58, -84), wood.Lit(0.08f), 6);
        }),
        new(new SKRect(-46, -84, 46, 0), p =>
        {
            foreach (var x in new[] { -38f, -5, 28 })
                p.Form(new SKRect(x, -72, x + 10, 0), PensionLight.Wood, 3, upright: true);
            p.Form(new SKRect(-46, -84, 46, -66), PensionLight.Enamel, 8);
        }),
    ];

    /// <summary>A tap on a nail, an egg in a knitted hat: stripes, dots, checks, stars, waves, plain.</summary>
    public static void EggHat(Painter p, int pattern, float x, float y, float size)
    {
        using var place = p.At(x, y, 0, size / 100);
        var (wool, ink) = new[] { (new SKColor(206, 62, 56), new SKColor(250, 236, 214)), (new(62, 112, 190), new(250, 222, 110)),
            (new(96, 156, 96), new(246, 236, 206)), (new(72, 62, 128), new(250, 214, 110)),
            (new(72, 172, 178), new(250, 246, 230)), (new(232, 160, 62), new(232, 160, 62)) }[pattern];
        using var hat = Paths.Parse("M-46 40C-48 -4 -26 -34 0 -38C26 -34 48 -4 46 40Z");
        p.Form(hat, new(wool, Grain.Cloth, 0.5f, 0.5f), 3, 3);
        using (p.Inside(hat))
            switch (pattern)
            {
                case 0:
                    for (var i = 0; i < 4; i++)
                        p.Fill(Paths.Rect(-60, -30 + i * 19, 120, 9), ink);
                    break;
                case 1:
                    foreach (var (dx, dy) in new[] { (0f, -20f), (-20, 0), (20, 0), (0, 12), (-34, 22), (34, 22) })
                        p.Fill(Paths.Circle(dx, dy, 7), ink);
                    break;
                case 2:
                    for (var i = 0; i < 40; i++)
                        if ((i % 8 + i / 8) % 2 == 0)
                            p.Fill(Paths.Rect(-52 + i % 8 * 13, -36 + i / 8 * 13, 13, 13), ink);
                    break;
                case 3:
                    foreach (var (dx, dy) in new[] { (0f, -16f), (-22, 10), (22, 10), (0, 20) })
                        p.Star(dx, dy, 12, ink);
                    break;
                case 4:
                    for (var i = 0; i < 4; i++)
                        p.Line(Paths.Parse($"M-56 {-18 + i * 18}C-44 {-32 + i * 18} -34 {-4 + i * 18} -22 {-18 + i * 18}"
                            + $"C-10 {-32 + i * 18} 0 {-4 + i * 18} 12 {-18 + i * 18}"
                            + $"C24 {-32 + i * 18} 34 {-4 + i * 18} 56 {-18 + i * 18}"),
                            ink, 5);
                    break;
            }
        p.Form(new SKRect(-50, 28, 50, 46), new(wool.Lit(0.2f), Grain.Cloth, 0.5f), 8);
        p.Ball(0, -42, 12, new(ink == wool ? wool.Lit(0.3f) : ink, Grain.Cloth));
    }

    /// <summary>The sign on each door of the corridor, and the shoes before it.</summary>
    public static readonly IReadOnlyList<(string Sign, int Shoes, SKColor Paint)> Doors = [("sun", 2, new(222, 162, 62)),
        ("moon", 1, new(74, 98, 158)), ("beveled-star", 6, new(106, 152, 110)), (BoardSigns.Cloud, 3, new(178, 92, 104))];

    /// <summary>A shoe seen from the side: boots, slippers, clogs, ballet shoes, rubber boots, roller boots.</summary>
    public static Figure Shoe(int kind) => new(new SKRect(-56, kind is 0 or 4 or 5 ? -96 : -48, 62, 4), p =>
    {
        var (color, outline) = kind switch
        {
            0 => (new SKColor(122, 70, 46), "M-50 -92L-8 -92L-6 -46C24 -42 56 -34 58 -8L-50 -8Z"),
            1 => (new(206, 84, 108), "M-52 -12C-50 -30 -34 -28 -20 -24C0 -46 34 -40 52 -22C58 -16 58 -10 56 -6L-52 -6Z"),
            2 => (new(228, 176, 84),
                "M-50 -30L-34 -14L-14 -16C6 -44 36 -44 60 -20C58 -8 50 0 30 0L-34 0C-46 -4 -50 -16 -50 -30Z"),
            3 => (new(246, 184, 190), "M-50 -22C-30 -8 -10 -10 6 -24C28 -30 52 -22 58 -8C50 0 -40 0 -48 -4Z"),
            4 => (new(74, 150, 96), "M-48 -94L2 -94L2 -42C30 -40 56 -32 58 -4L-48 -4Z"),
            _ => (new(232, 230, 236), "M-48 -92L-6 -92L-4 -50C26 -48 54 -40 56 -18L-48 -18Z"),
        };
        p.Form(outline, new(color, kind == 4 ? Grain.None : Grain.Leather, 0.6f, 0.5f, kind == 4 ? 0.5f : 0.1f), 4, 4);
        switch (kind)
        {
            case 0:
                p.Form(new SKRect(-52, -12, 60, 2), new(new(64, 40, 40), Grain.None), 4);
                for (var i = 0; i < 4; i++)
                    p.Line(-20 + i, -80 + i * 12, -6 + i * 2, -78 + i * 12, new(240, 214, 160), 4);
                break;
            case 1:
                p.Ball(18, -38, 11, new(new(250, 236, 226), Grain.Cloth));
                break;
            case 3:
                p.Line(Paths.Parse("M-46 -20C-50 -52 -18 -50 -6 -16"), new(246, 160, 174), 5);
                break;
            case 4:
                p.Fill(Paths.Rect(-48, -84, 50, 10), new(246, 222, 120), 2);
                break;
            case 5:
                p.Fill(Paths.Rect(-46, -72, 40, 8), new(210, 62, 62), 2);
                foreach (var x in new[] { -32f, 0, 34 })
                    p.Ball(x, -6, 10, new(new(236, 150, 58), Grain.None, Gloss: 0.4f));
                break;
            default:
                break;
        }
    });
}
