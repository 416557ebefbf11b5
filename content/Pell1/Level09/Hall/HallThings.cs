using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>What stands about in the hall.</summary>
internal static class HallThings
{
    private static readonly Material Copper = Material.Copper with { Gloss = 1 }, Canvas = new(new(176, 158, 132), Grain.Cloth);
    public static readonly Material White = Material.Painted.Of(new(232, 224, 216)), Sheet = new(new(250, 240, 226), Grain.Cloth);

    /// <summary>It stands there like a butler, a napkin over its arm.</summary>
    /// <param name="hasWindow">Nobody has unscrewed it yet.</param>
    public static Figure DivingSuit(bool hasWindow = true) => new(new SKRect(-100, -430, 110, 0), p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using (var leg =
                Paths.Parse("M4 -190C40 -196 66 -180 64 -140C62 -100 58 -60 56 -34L12 -34C10 -80 6 -130 4 -190Z", 0, 0, side, 1))
                p.Drape(leg, Canvas, 9, side < 0 ? ["M-30 -160C-34 -110 -32 -70 -34 -40"] : ["M34 -160C38 -110 34 -70 36 -40"]);
            using var boot = Paths.Parse("M8 -40L60 -40L74 -12L74 0L6 0Z", 0, 0, side, 1);
            p.Form(boot, Material.Iron.Lit(0.2f), 4, 5);
            p.Form(Paths.Rect(side < 0 ? -66 : 10, -46, 56, 12), Material.Brass, 4);
        }
        p.Drape("M-66 -290C-40 -312 40 -312 66 -290C72 -240 74 -200 66 -172C40 -160 -40 -160 -66 -172"
            + "C-74 -200 -72 -240 -66 -290Z",
            Canvas, 10, "M-40 -280C-46 -240 -40 -200 -44 -176", "M44 -280C40 -240 46 -200 40 -176");
        p.Form(Paths.Rect(-70, -196, 140, 20), Material.Leather, 5);
        p.Drape("M-64 -288C-96 -270 -100 -210 -90 -150L-62 -152C-60 -200 -56 -240 -50 -270Z", Canvas.Lit(0.06f), 8,
            "M-78 -250C-82 -210 -76 -180 -78 -156");
        p.Ball(-77, -140, 17, Material.Leather);
        p.Drape("M62 -288C96 -280 104 -244 96 -214C70 -200 40 -206 14 -212L16 -238C40 -236 60 -240 62 -288Z", Canvas.Lit(0.06f),
            8, "M78 -266C84 -240 60 -226 40 -224");
        p.Drape("M26 -240L82 -238L84 -150C66 -142 44 -148 28 -144Z", new(new(244, 240, 232), Grain.Cloth), 6,
            "M44 -230L44 -150", "M66 -230L68 -150");
        p.Form("M-70 -296C-60 -330 60 -330 70 -296C60 -276 -60 -276 -70 -296Z", Copper, 4, 5);
        for (var i = 0; i < 5; i++)
            p.Rivet(-50 + i * 25, -292, 5, Material.Brass);
        p.Ball(0, -364, 64, Copper);
        p.Form(Paths.Rect(-12, -434, 24, 16), Material.Brass, 5);
        foreach (var side in new[] { -1, 1 })
            p.Ball(side * 58, -366, 14, Material.Brass);
        HelmetWindow(p, 0, -362, 36, hasWindow);
    });

    public static void HelmetWindow(Painter p, float x, float y, float radius, bool hasWindow)
    {
        using (var rim = Paths.Circle(x, y, radius))
            p.Form(rim, Material.Brass with { Gloss = 1 }, radius * 0.1f, radius * 0.1f);
        using var hole = Paths.Circle(x, y, radius * 0.7f);
        p.Fill(hole, hasWindow ? new(58, 78, 98) : new(20, 16, 28));
        p.Hollow(hole, radius * 0.2f);
        if (!hasWindow)
            return;
        p.SoftLine(Paths.Parse("M-40 -16C-34 -36 -18 -44 0 -46", x, y, radius / 100), SKColors.White.Fade(0.8f),
            radius * 0.12f, radius * 0.04f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            p.Ball(x + sin * radius * 0.85f, y - cos * radius * 0.85f, radius * 0.11f, Material.Steel);
        }
    }

    /// <summary>Something small under a sheet, on rockers.</summary>
    public static Figure RockingSheet { get; } = new(new SKRect(-120, -190, 124, 4), p =>
    {
        foreach (var shift in new[] { 0, -12 })
            p.Line(Paths.Parse($"M-118 {shift - 34}C-80 {shift + 2} 80 {shift + 2} 120 {shift - 36}"),
                new SKColor(178, 62, 52).Lit(shift / 40f), 11);
        p.Drape("M-92 -30C-98 -70 -100 -104 -84 -116C-60 -126 -20 -108 10 -116C26 -130 28 -168 48 -184"
            + "C66 -194 80 -180 82 -164C98 -156 108 -146 104 -134C92 -128 80 -134 74 -124C84 -92 92 -60 92 -26"
            + "C70 -16 50 -30 30 -20C6 -12 -10 -28 -34 -18C-56 -12 -76 -22 -92 -30Z",
            Sheet, 9,
            "M-60 -108C-70 -80 -64 -50 -68 -28", "M-20 -108C-28 -80 -14 -50 -26 -24", "M24 -118C14 -80 30 -50 18 -22",
            "M58 -128C52 -90 66 -60 58 -28");
    });

    /// <summary>A wing chair that nobody sits in.</summary>
    public static Figure SheetedChair { get; } = new(new SKRect(-120, -250, 120, 4), p => p.Drape(
        "M-84 -236C-60 -256 60 -256 84 -236C96 -200 94 -160 96 -132C112 -128 120 -116 118 -100C112 -60 114 -30 120 0"
        + "C96 -8 84 4 60 -4C30 -12 10 4 -16 -4C-44 -12 -60 4 -84 -4C-100 -10 -108 -2 -120 0"
        + "C-114 -30 -112 -60 -118 -100C-120 -116 -112 -128 -96 -132C-94 -160 -96 -200 -84 -236Z",
        Sheet, 12, "M-70 -230C-60 -190 -70 -150 -64 -122C-58 -80 -74 -40 -70 -4",
        "M-20 -240C-10 -190 -26 -140 -14 -104C-8 -60 -20 -30 -14 -4", "M40 -240C30 -190 48 -150 38 -110C34 -60 52 -40 44 -4",
        "M-112 -104C-70 -92 60 -92 112 -106", "M84 -112C78 -70 92 -40 88 -4"));

    /// <summary>A door of a child's height; its picture begins at the upper left corner.</summary>
    public static void CupboardDoor(Painter p, SKRect r, bool isTurned)
    {
        p.Form(r, White, 6, upright: true);
        p.Panel(r.Shrink(r.Width * 0.08f), White.Lit(0.04f), r.Width * 0.03f);
        p.Ball(r.Right - r.Width * 0.09f, r.MidY + r.Height * 0.1f, r.Width * 0.05f, Material.Brass);
        using var place = p.At(r.MidX, r.Top + r.Height * 0.3f, 0, r.Width / 760);
        Slate(p, isTurned);
    }

    /// <summary>A child's slate on a string, 420 wide and 320 high about the place. On its front stands a lighthouse, on its back
    /// a lock.</summary>
    public static void Slate(Painter p, bool isTurned)
    {
        p.Line(Paths.Parse("M-130 -150L0 -236L130 -150"), new(196, 156, 104), 7);
        p.Ball(0, -238, 11, Material.Brass);
        var frame = Paths.Rect(-216, -166, 432, 332);
        p.Form(frame, Material.Oak.Of(new(206, 154, 100)), 16);
        var field = frame.Shrink(26);
        p.Shape(field, Material.Granite.Of(new(62, 66, 82)), 6);
        p.Sink(field, 5, 6);
        if (isTurned)
            return;
        var chalk = new SKColor(244, 240, 232).Fade(0.9f);
        foreach (var line in new[]
        {
            "M-26 112L-16 -66L18 -66L28 112Z", "M-24 74L24 74M-20 30L20 30M-18 -14L18 -14",
            "M-24 -66L24 -66L14 -96L-14 -96ZM0 -96L0 -116", "M-44 -82L-150 -110M-44 -76L-160 -70M44 -82L150 -110M44 -76L160 -70",
            "M-170 116C-150 100 -130 130 -110 114C-90 100 -70 128 -50 114M60 114C80 100 100 130 120 114"
                + "C140 100 156 124 172 112",
            "M96 20C110 4 122 12 124 26C130 10 146 8 152 22",
        })
            p.Line(Paths.Parse(line), chalk, 6);
        foreach (var y in new[] { 52f, 8 })
            p.SoftLine(Paths.Parse($"M-16 {y}L18 {y}"), new SKColor(226, 96, 88).Fade(0.9f), 22, 3);
    }

    /// <summary>A ring of brass with twelve bulbs on three chains, about 300 wide; it hangs from the place.</summary>
    public static void Chandelier(Painter p, bool isLit)
    {
        foreach (var x in new[] { -130f, 0, 130 })
            p.Line(0, 0, x, 118, Material.Brass.Color.Lit(-0.3f), 5);
        p.Ball(0, 4, 12, Material.Brass);
        Bulbs(0, 6);
        using (var ring = Paths.Make(b =>
        {
            b.AddOval(new SKRect(-150, 92, 150, 158));
            b.AddOval(new SKRect(-134, 100, 134, 148));
        }, SKPathFillType.EvenOdd))
            p.Form(ring, Material.Brass, 4, 5);
        p.Form("M-150 125C-150 168 150 168 150 125L150 138C150 182 -150 182 -150 138Z", Material.Brass, 3, 4);
        Bulbs(6, 12);
        p.Line(0, 170, 0, 204, Material.Brass.Color, 4);
        using (var pull = Paths.Circle(0, 218, 15))
            p.Line(pull, Material.Brass.Color.Lit(0.2f), 6);

        void Bulbs(int from, int to)
        {
            for (var i = from; i < to; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) / 12 * MathF.Tau);
                using (p.At(cos * 143, 125 - sin * 30, 0, 0.3f))
                    VillaThings.Bulb(p, isLit);
            }
        }
    }

    /// <summary>Nailed boards with the stamps of ships.</summary>
    public static void Crate(Painter p, SKRect r)
    {
        var wood = Material.Oak.Of(new(190, 138, 90));
        p.Planks(r, wood, r.Height / 4);
        foreach (var x in new[] { r.Left, r.Right - r.Width * 0.1f })
            p.Form(Paths.Rect(x, r.Top, r.Width * 0.1f, r.Height), wood.Lit(0.1f), 3, upright: true);
        p.Print("game-icons:anchor", r.Left + r.Width * 0.33f, r.MidY, r.Height * 0.42f, new(150, 48, 46));
        p.Print("game-icons:sailboat", r.Left + r.Width * 0.66f, r.MidY, r.Height * 0.42f, new(52, 74, 116));
        p.Raise(r, 3);
    }

    /// <summary>Six tubes of glass on slate, and a porcelain switch.</summary>
    public static void Tubes(Painter p, SKRect r, bool isLit)
    {
        p.Form(r, Material.Granite.Of(new(74, 78, 96)), 8);
        p.Rivets(r, r.Width * 0.1f, r.Width * 0.03f, Material.Brass);
        for (var i = 0; i < 6; i++)
        {
            var tube = r.Shrink(r.Width * 0.16f, r.Height * 0.1f).Cell(i, 2, 3, r.Width * 0.12f);
            var round = tube.Width / 2;
            p.Form(tube, Material.Glass.Of(isLit ? new(255, 214, 130) : new(128, 146, 160)), round);
            p.SoftLine(Paths.Parse($"M{tube.Left + round * 0.7f} {tube.Top + round}"
                + $"L{tube.Left + round * 0.7f} {tube.Bottom - round}"),
                SKColors.White.Fade(0.7f), round * 0.3f, round * 0.1f);
            if (!isLit)
                continue;
            using var glass = Paths.Box(tube, round);
            p.Shining(glass);
            p.Later(q => q.Glow(tube.MidX, tube.MidY, tube.Height * 0.9f, new(255, 196, 96), 0.4f));
        }
    }
}
