/*
 * Draws four loose things as figures: pencil case, pencil, torch and charging cable. Each method
 * pairs a bounding rectangle around the origin with a painting routine, and takes the colour or
 * material that may vary. Within a routine later strokes cover earlier ones, so the order of the
 * lines decides what lies on top.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What lies on the bench of the garage.</summary>
internal static class DeskThings
{
    public static Figure PencilCase(Material leather) => new(new SKRect(-120, -50, 124, 50), p =>
    {
        p.Form("M-118 -20C-116 -44 -96 -50 -70 -50L74 -50C102 -50 118 -40 120 -18L120 20C116 44 100 50 74 50L-70 50"
            + "C-100 50 -116 40 -118 20Z",
            leather, 4, 4);
        p.Line(-104, -8, 106, -8, Tone.Shade.Fade(0.7f), 9);
        // Gives 26 teeth, from x -100 to 100, slanting across the zip line at y -8. The brass pull
        // comes afterwards and hides the last of them.
        for (var x = -100; x < 104; x += 8)
            p.Line(x, -11, x + 3, -5, Material.Brass.Color.Lit(0.2f), 3);
        p.Form(new SKRect(86, -16, 112, 0), Material.Brass, 4);
        p.Strand("M108 -8L122 4", Material.Brass.Color, 5);
        using var shine = Paths.Parse("M-92 -34C-40 -40 40 -40 92 -34");
        p.SoftLine(shine, SKColors.White.Fade(0.35f), 6, 3);
    });

    /// <summary>A pencil, its point at the left.</summary>
    public static Figure Pencil(SKColor paint) => new(new SKRect(-128, -13, 128, 13), p =>
    {
        p.Form("M-128 0L-90 -12L-90 12Z", new Material(new(226, 186, 136), Grain.Wood, 0.4f, 0.5f), 1.4f);
        // The lead follows the wooden cone: 14 behind the tip the cone is about 4.4 high on either
        // side, and the lead takes 4.6 so that no wood shows beside it.
        p.Fill(Paths.Polygon(new(-128, 0), new(-114, -4.6f), new(-114, 4.6f)), new SKColor(46, 42, 52));
        // Three shades make the flat faces of the shaft. The bands are 8.4 high but only 8 apart,
        // and the overlap keeps gaps from showing between them.
        foreach (var (y, shade) in new[] { (-12f, 0.2f), (-4, 0), (4, -0.26f) })
            p.Shape(Paths.Rect(-92, y, 180, 8.4f), new Material(paint.Lit(shade), Grain.None, Gloss: 0.12f));
        p.Form(new SKRect(84, -13, 106, 13), Material.Brass, 2);
        p.Form(new SKRect(104, -12, 128, 12), SurgeryMaterials.PinkEnamel, 6);
    });

    public static Figure Torch(Material enamel) => new(new SKRect(-120, -44, 120, 44), p =>
    {
        p.Form("M44 -24L84 -42L112 -42C120 -42 120 42 112 42L84 42L44 24Z", Material.Steel.Lit(0.25f) with { Gloss = 0.9f },
            3, 3);
        using (var glass = Paths.Oval(new SKRect(102, -38, 120, 38)))
            p.Blend(glass, new SKPoint(0, -38), new SKPoint(0, 38), new(255, 250, 220), new(255, 226, 150));
        p.Form(new SKRect(-112, -25, 50, 25), enamel, 9);
        for (var x = -96; x < -30; x += 12)
            p.Line(x, -22, x, 22, Tone.Shade.Fade(0.3f), 4);
        // The switch starts at y -32, above the top of the body at -25, so it stands out from the
        // outline.
        p.Form(new SKRect(-6, -32, 30, -18), Material.Steel, 5);
        p.Form(new SKRect(-120, -21, -106, 21), Material.Steel.Lit(0.1f), 4);
    });

    /// <summary>A coiled cable with a thick plug for a car.</summary>
    public static Figure ChargingCable(Material enamel) => new(new SKRect(-84, -92, 96, 92), p =>
    {
        // Each loop moves by 4 or 3 sideways and 5 down, so the rings lie loosely on one another;
        // the odd ones are a little lighter to keep them apart.
        for (var i = 0; i < 4; i++)
            using (var coil = Paths.Oval(new SKRect(-76 + i * 4, -84 + i * 5, 60 + i * 3, 50 + i * 5)))
            {
                // Three strokes make a round cable: a dark one of 14 leaves an edge of 2 beside
                // the coloured one of 10, and a thin light one sits up and to the left.
                p.Line(coil, Tone.Shade.Fade(0.8f), 14);
                p.Line(coil, new SKColor(72, 76, 90).Lit(i % 2 * 0.1f), 10);
                using (p.At(-1.5f, -2))
                    p.Line(coil, SKColors.White.Fade(0.3f), 2.4f);
            }
        // Drawn before the plug, whose body then covers the loose end at (40, 62).
        p.Strand("M56 30C74 44 62 60 40 62", new(72, 76, 90), 11);
        using (p.At(14, 62, 6))
        {
            p.Form("M-70 -24L20 -24C40 -22 44 22 20 24L-70 24Z", enamel, 4, 5);
            p.Form(new SKRect(-92, -18, -66, 18), Material.Steel.Lit(0.2f), 5);
            foreach (var y in new[] { -8f, 8 })
                p.Fill(SKRect.Create(-96, y - 3, 14, 6), Tone.Shade.Lit(0.2f), 2);
            p.Engrave("game-icons:power-lightning", -20, 0, 30, new(255, 244, 210), 90, 0);
        }
    });
}
