using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found by the water.</summary>
internal static class WaterfallThings
{
    public static readonly SKColor Bamboo = new(142, 176, 88), Crust = new(250, 214, 120), Dough = new(255, 236, 168);

    /// <summary>Hours at which a rib of the basket stands.</summary>
    public static readonly int[] Notches = [12, 2, 3, 6, 9, 10];

    /// <summary>The leaves of the cabinet. The first four lie pressed in clay.</summary>
    public static readonly (string Name, SKColor Colour)[] Leaves =
    [
        ("ivy", new(58, 110, 196)), ("oak", new(206, 58, 52)), ("lily", new(246, 244, 236)), ("ginkgo", new(246, 200, 66)),
        ("maple", new(238, 132, 52)), ("fern", new(82, 158, 88)), ("clover", new(146, 92, 184)), ("holly", new(54, 52, 66)),
    ];

    private static readonly string[] Outlines =
    [
        "M-3 48L-4 30C-14 36 -28 34 -40 40C-34 24 -46 10 -48 -8C-34 -4 -24 -10 -20 -16C-16 -30 -8 -38 0 -48"
        + "C8 -38 16 -30 20 -16C24 -10 34 -4 48 -8C46 10 34 24 40 40C28 34 14 36 4 30L3 48Z",
        "M-4 48L-4 34C-20 38 -24 24 -16 18C-38 20 -36 0 -20 -2C-40 -10 -28 -28 -14 -22C-22 -40 -8 -50 0 -46"
        + "C8 -50 22 -40 14 -22C28 -28 40 -10 20 -2C36 0 38 20 16 18C24 24 20 38 4 34L4 48Z",
        "M0 46C-40 20 -30 -20 0 -48C30 -20 40 20 0 46Z",
        "M-3 48L-3 14C-24 18 -46 4 -48 -16C-38 -36 -14 -38 -3 -26L0 -6L3 -26C14 -38 38 -36 48 -16C46 4 24 18 3 14L3 48Z",
        "M-3 48L-4 26L-30 36L-24 20L-48 6L-34 2L-40 -22L-20 -12L-14 -34L-8 -28L0 -48L8 -28L14 -34L20 -12L40 -22L34 2"
        + "L48 6L24 20L30 36L4 26L3 48Z",
        "M-3 48L-3 38L-30 32L-4 26L-38 14L-4 12L-40 -4L-4 -2L-34 -20L-4 -14L-24 -34L-2 -26L0 -48L2 -26L24 -34L4 -14"
        + "L34 -20L4 -2L40 -4L4 12L38 14L4 26L30 32L3 38L3 48Z",
        "M-3 48L-2 10C-12 30 -44 26 -40 4C-38 -8 -20 -8 -8 0C-28 -14 -20 -44 0 -34C20 -44 28 -14 8 0C20 -8 38 -8 40 4"
        + "C44 26 12 30 2 10L3 48Z",
        "M0 48C-6 36 -14 38 -26 36C-20 26 -22 18 -36 10C-24 6 -22 -4 -30 -16C-18 -16 -12 -24 -14 -36C-6 -34 -2 -40 0 -48"
        + "C2 -40 6 -34 14 -36C12 -24 18 -16 30 -16C22 -4 24 6 36 10C22 18 20 26 26 36C14 38 6 36 0 48Z",
    ];

    public static SKPath Outline(int leaf, float x, float y, float size) => Paths.Parse(Outlines[leaf], x, y, size / 100);

    /// <summary>One leaf in enamel.</summary>
    public static void EnamelLeaf(Painter p, int leaf, float x, float y, float size)
    {
        using (var rim = Outline(leaf, x, y, size * 1.12f))
            p.Form(rim, Material.Brass, size * 0.03f, size * 0.04f);
        using var blade = Outline(leaf, x, y, size);
        p.Form(blade, Enamel(Leaves[leaf].Colour), size * 0.02f);
        p.Line(x, y - size * 0.3f, x, y + size * 0.34f, Leaves[leaf].Colour.Lit(-0.4f).Fade(0.7f), size * 0.025f);
    }

    /// <summary>Round, in a white cloth.</summary>
    public static Figure Cheese { get; } = new(new SKRect(-120, -122, 120, 6), p =>
    {
        Wheel(p);
        p.Drape("M-116 -34C-84 -56 -44 -24 0 -26C44 -24 84 -56 116 -34C118 -10 100 4 60 2C20 6 -20 6 -60 2"
            + "C-100 4 -118 -10 -116 -34Z",
            Material.Linen.Of(new(240, 240, 234)), 9, "M-70 -26C-60 -14 -66 -6 -72 0",
            "M-8 -20C0 -10 -2 -4 -4 2", "M62 -28C58 -16 66 -8 70 0");
    });

    private static void Wheel(Painter p)
    {
        p.Form("M-92 -86L-92 -24C-92 10 92 10 92 -24L92 -86Z", Enamel(Crust), 4, 3);
        using var top = Paths.Oval(new SKRect(-92, -118, 92, -56));
        p.Form(top, Enamel(Crust.Lit(0.25f)), 4);
    }

    /// <summary>The cheese by itself, a piece of it cut out.</summary>
    public static Figure CutCheese { get; } = new(new SKRect(-96, -122, 96, 4), p =>
    {
        Wheel(p);
        p.Form("M0 -88L88 -76L88 -12L0 -26Z", Enamel(Dough), 2);
        p.Form("M0 -88L-18 -56L-18 8L0 -26Z", Enamel(Dough.Lit(-0.12f)), 2);
        p.Fill(Paths.Parse("M0 -26L88 -12L94 8L-18 8Z"), Tone.Shade.Fade(0.5f));
        Holes(p, (26, -62, 8), (56, -42, 11), (24, -36, 6));
    });

    public static Figure Slice { get; } = new(new SKRect(-104, -94, 104, 4), p =>
    {
        p.Form("M-98 -48L70 -90C92 -84 102 -70 100 -54L100 -2L-98 0Z", Enamel(Crust), 3, 3);
        p.Form("M-98 -48L100 -54L100 -2L-98 0Z", Enamel(Dough), 3);
        Holes(p, (-58, -22, 10), (-14, -34, 8), (18, -16, 13), (66, -36, 11), (70, -10, 5));
    });

    private static void Holes(Painter p, params (float X, float Y, float Radius)[] holes)
    {
        foreach (var (x, y, radius) in holes)
            using (var hole = Paths.Circle(x, y, radius))
            {
                p.Fill(hole, Crust.Lit(-0.25f));
                p.Sink(hole, radius * 0.3f);
            }
    }

    /// <summary>It has two points.</summary>
    public static Figure CheeseKnife { get; } = new(new SKRect(-28, -244, 34, 0), p =>
    {
        p.Form("M-18 -104L-22 -190C-22 -222 -8 -238 16 -244L14 -228L4 -216L30 -226C22 -204 18 -190 18 -170L14 -104Z",
            Material.Steel.Lit(0.2f) with { Gloss = 0.9f }, 2.5f, 4, upright: true);
        foreach (var y in new[] { -170f, -144 })
            p.Fill(Paths.Oval(Paths.Rect(-9, y, 15, 18)), Tone.Shade.Fade(0.7f));
        p.Form(Paths.Rect(-17, -110, 32, 14), Material.Brass, 4, upright: true);
        p.Form("M-15 -98L13 -98C22 -70 16 -40 18 -22C18 -6 10 0 -1 0C-12 0 -20 -6 -20 -22C-18 -40 -24 -70 -15 -98Z",
            Material.Mahogany, 3, 3, upright: true);
    });

    /// <summary>A ring with six lines. Folded in the middle, both halves are alike; one corner is bitten off.</summary>
    public static Figure Pattern { get; } = new(new SKRect(-122, -122, 122, 122), p => PaintPattern(p, 120));

    public static void PaintPattern(Painter p, float half)
    {
        using var place = p.At(0, 0, 0, half / 120);
        using (var paper = Paths.Parse("M-40 -120L120 -120L120 120L-120 120L-120 -36C-110 -50 -100 -40 -96 -56"
            + "C-82 -54 -78 -70 -70 -78C-60 -78 -62 -92 -50 -96Z"))
            p.Form(paper, Material.Parchment.Lit(0.1f), 2, 5);
        p.SoftLine(Paths.Parse("M0 -118L0 118"), Tone.Shade.Fade(0.4f), 4, 1.5f);
        foreach (var hour in Notches)
            if (hour != 10)
                Spoke(p, hour);
        using (var ring = Paths.Parse("M-34 -77A84 84 0 1 1 -78 -31"))
            p.Line(ring, new(96, 66, 58), 7);
        for (var hour = 1; hour <= 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            if (hour is not (10 or 11))
                p.Line(sin * 79, -cos * 79, sin * 92, -cos * 92, new(96, 66, 58), 5);
        }
    }

    private static void Spoke(Painter p, int hour)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        p.Line(sin * 12, -cos * 12, sin * 88, -cos * 88, new(74, 140, 72), 11);
        p.Ball(sin * 90, -cos * 90, 9, Enamel(new(74, 140, 72)));
    }

    /// <summary>Green grips.</summary>
    public static Figure Shears { get; } = new(new SKRect(-64, -240, 64, 4), p =>
    {
        var green = Enamel(new(70, 148, 86));
        p.Form("M-6 -116C-34 -140 -40 -190 -14 -238C-2 -208 6 -170 12 -120Z", Material.Steel.Lit(0.25f) with { Gloss = 0.9f },
            3, 4);
        p.Form("M8 -118C34 -128 42 -160 30 -196C20 -170 2 -150 -8 -128Z", Material.Steel.Lit(0.05f), 3, 4);
        foreach (var side in new[] { -1, 1 })
            using (var grip =
                Paths.Parse("M-4 -122C16 -112 48 -80 56 -34C60 -8 52 4 42 2C32 0 32 -16 30 -32C26 -62 6 -86 -12 -100Z",
                0, 0, side, 1))
                p.Form(grip, green, 4, 5);
        p.Strand("M-16 -64C-6 -74 6 -74 16 -64", Material.Steel.Color.Lit(0.2f), 6);
        p.Ball(0, -114, 13, Chrome);
    });

    /// <summary>A gardener's saw with a bent blade.</summary>
    public static Figure Saw { get; } = new(new SKRect(-150, -62, 156, 62), p =>
    {
        using (var blade = Paths.Make(b =>
        {
            b.MoveTo(-40, -20);
            b.CubicTo(40, -34, 110, -18, 154, 36);
            for (var i = 0; i <= 24; i++)
            {
                var t = i / 24f;
                var (x, y) = (150 - t * 190, 36 - MathF.Sin(t * 1.5f) * 22 + t * 6);
                b.LineTo(x - 3, y + 10);
                b.LineTo(x - 8, y);
            }
            b.Close();
        }))
            p.Form(blade, Material.Steel.Lit(0.25f) with { Gloss = 0.8f }, 2.5f, 4);
        p.Form("M-30 -26C-62 -40 -112 -34 -136 -8C-152 10 -148 40 -130 44C-116 46 -112 30 -100 22C-76 10 -48 22 -30 26Z",
            Ash.Of(new(196, 118, 66)), 4, 5);
        foreach (var x in new[] { -52f, -84 })
            p.Rivet(x, -6, 7, Material.Brass);
    });

    /// <summary>Six sticks in a bundle.</summary>
    public static Figure Sticks { get; } = new(new SKRect(-66, -240, 66, 0), p =>
    {
        for (var i = 0; i < 6; i++)
            using (p.At((i - 2.5f) * 13, 0, (i - 2.5f) * 3.4f))
                Stick(p, 17, 226 - i % 3 * 12);
        foreach (var y in new[] { -124f, -114, -104 })
            p.Strand($"M-46 {y}C-20 {y + 14} 20 {y + 14} 46 {y}", Hemp.Color, 8);
    });

    /// <summary>A piece of cane that stands on (0, 0).</summary>
    public static void Stick(Painter p, float width, float length, SKColor? colour = null)
    {
        var cane = new Material(colour ?? Bamboo, Grain.None, Gloss: 0.35f);
        p.Form(Paths.Rect(-width / 2, -length, width, length), cane, width * 0.3f, upright: true);
        for (var y = length * 0.28f; y < length; y += length * 0.33f)
        {
            p.Line(-width / 2, -y, width / 2, -y, cane.Color.Lit(-0.5f), width * 0.16f);
            p.Line(-width / 2, -y + width * 0.2f, width / 2, -y + width * 0.2f, cane.Color.Lit(0.4f), width * 0.1f);
        }
    }

    /// <summary>Woven of cane, with a rim of vine and two handles.</summary>
    /// <param name="inside">What lies in it, seen over its rim.</param>
    /// <param name="high">How far it reaches up with what is in it.</param>
    public static Figure Basket(Action<Painter>? inside = null, float high = 250) =>
        new(new SKRect(-134, inside is null ? -166 : -high, 134, 4), p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Strand($"M{side * 84} -122C{side * 92} -178 {side * 150} -156 {side * 112} -96", new(134, 108, 66), 13);
        using (var mouth = Paths.Oval(new SKRect(-108, -142, 108, -84)))
            p.Fill(mouth, new(74, 56, 44));
        inside?.Invoke(p);
        using (var body = Paths.Parse("M-110 -112C-90 -82 90 -82 110 -112L84 -12C60 4 -60 4 -84 -12Z"))
        {
            p.Form(body, new(new(178, 186, 104), Grain.Cloth), 3, 4);
            using (p.Inside(body))
                for (var row = 0; row < 8; row++)
                    for (var column = -8; column < 9; column++)
                    {
                        var (x, y, spread) = (column * 14f + (row % 2 * 7), -96 + row * 13f, 1 - row * 0.03f);
                        p.Form(Paths.Rect(x * spread - 6.4f, y + 8 - column * column * 0.28f, 13, 10),
                            new(new SKColor(196, 190, 110).Lit((row + column) % 2 == 0 ? 0.14f : -0.16f), Grain.None), 4);
                    }
        }
        using (var rim = Paths.Parse("M-110 -112C-90 -82 90 -82 110 -112"))
        {
            p.Line(rim, new(82, 62, 44), 17);
            p.Line(rim, new(142, 114, 70), 12);
        }
        for (var i = 0; i < 7; i++)
            p.Leaf(-96 + i * 32, -106 + 18 * MathF.Sin(i / 6f * MathF.PI), 20, i % 2 * 60 + 20, Fern);
    });
}
