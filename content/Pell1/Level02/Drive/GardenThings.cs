using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What lies about in Oriska's garden, and what can be made of it.</summary>
internal static class GardenThings
{
    private static readonly SKColor Bamboo = new(206, 168, 98);

    /// <summary>A foot pump with a gauge, its hose laid round it.</summary>
    public static Figure FootPump(Material enamel) => new(new SKRect(-118, -124, 124, 0), p =>
    {
        p.Strand("M84 -22C128 -30 126 -76 90 -72C40 -66 -40 -60 -96 -30C-118 -18 -112 -4 -92 -8", new(58, 54, 66), 12);
        p.Form(new SKRect(-104, -14, 106, 0), Material.Steel, 5);
        foreach (var bar in new[] { "M-86 -14L64 -100", "M84 -14L-52 -92" })
            p.Strand(bar, Material.Steel.Color.Lit(0.1f), 13);
        using (p.At(0, -48, -29))
        {
            p.Form(new SKRect(-62, -19, 44, 19), enamel, 8);
            p.Form(new SKRect(40, -11, 66, 11), Material.Steel.Lit(0.3f) with { Gloss = 0.9f }, 3);
            p.Form(new SKRect(-70, -22, -54, 22), Material.Steel.Lit(0.2f), 5);
        }
        using (p.At(-52, -100, -6))
        {
            p.Form(new SKRect(-46, -12, 50, 10), new Material(new(58, 54, 66), Grain.Leather), 6);
            for (var x = -36; x < 46; x += 13)
                p.Line(x, -9, x, 7, Tone.Shade.Fade(0.7f), 4);
        }
        p.Gauge(70, -96, 25, 0.2f, Material.Steel.Lit(0.3f));
    });

    /// <summary>Garden scissors, lying with their blades to the left.</summary>
    public static Figure Secateurs(Material grip) => new(new SKRect(-112, -52, 112, 52), p =>
    {
        var steel = Material.Steel.Lit(0.1f) with { Gloss = 0.8f };
        p.Form("M-8 4C-30 26 -64 34 -104 16C-84 8 -56 4 -26 -14Z", steel.Lit(-0.16f), 2, 2);
        p.Form("M-12 2C-34 -26 -70 -40 -112 -26C-96 -8 -56 14 -18 16Z", steel, 2, 3);
        foreach (var side in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(1, side)))
                p.Form("M-14 -6C10 -16 40 -40 72 -44C98 -46 112 -36 112 -28C110 -20 94 -24 78 -22C50 -18 30 6 2 14Z", grip, 3, 4);
        p.Strand("M34 -14C42 -6 42 6 34 14", Material.Steel.Color, 5);
        p.Knob(-10, 2, 9, Material.Steel);
    });

    /// <summary>A loop of stiff garden wire, one end bent.</summary>
    public static Figure WireLoop() => new(new SKRect(-84, -78, 100, 78), p =>
    {
        for (var i = 0; i < 3; i++)
            p.Strand($"M{-70 + i * 5} {i * 6}C{-70 + i * 4} {-78 + i * 6} {64 + i * 3} {-76 + i * 5} {66 + i * 2} {i * 5}"
                + $"C{66 + i} {70 + i * 2} {-70 + i * 5} {72 + i} {-70 + i * 5} {i * 6}",
                Material.Steel.Color.Lit(0.1f - i * 0.08f), 9);
        p.Strand("M64 10C76 38 92 30 94 12", Material.Steel.Color.Lit(0.15f), 9);
    });

    /// <summary>A long bamboo cane, lying.</summary>
    public static Figure Cane() => new(new SKRect(-150, -9, 150, 9), Bar);

    /// <summary>The cane with a hook of wire at its end.</summary>
    public static Figure LongHook() => new(new SKRect(-150, -9, 196, 46), p =>
    {
        p.Strand("M112 0L160 0C194 2 196 42 170 42C156 42 152 30 158 24", Material.Steel.Color.Lit(0.1f), 7);
        Bar(p);
        for (var x = 112; x < 146; x += 6)
            p.Strand($"M{x} -10L{x + 4} 10", Material.Steel.Color.Lit(0.1f), 4);
    });

    private static void Bar(Painter p)
    {
        for (var i = 0; i < 5; i++)
        {
            p.Shape(Paths.Rect(-150 + i * 60, -7, 60, 14),
                new Material(Bamboo.Lit(i % 2 * -0.08f), Grain.Wood, 0.5f, 0.4f, 0.3f), 3);
            if (i > 0)
                p.Form(Paths.Rect(-153 + i * 60, -9, 6, 18), new Material(Bamboo.Lit(-0.2f), Grain.None), 3);
        }
    }

    /// <summary>A long wooden pole for windows that are too high: its brass end has a tip to push and a hook to pull.</summary>
    public static Figure WindowPole() => new(new SKRect(-210, -10, 210, 36), p =>
    {
        var pole = new SKRect(-208, -5, 126, 5);
        p.Shape(pole, Material.Oak.Lit(0.12f) with { Gloss = 0.25f }, 5);
        p.Raise(pole, 1.4f, 5);
        p.Form(new SKRect(-210, -7, -190, 7), SurgeryMaterials.PinkEnamel, 4);
        p.Strand("M146 2C152 34 184 38 190 14", Material.Brass.Color, 7);
        p.Form("M112 -8L150 -8L168 -4L208 -3C212 0 212 2 208 4L168 5L150 8L112 8Z", Material.Brass, 2.4f, 2);
    });
}
