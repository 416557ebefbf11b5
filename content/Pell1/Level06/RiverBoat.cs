/*
 * Draws the boat from the side, once bare and once under canvas; the covered one paints the bare
 * one first and lays cloth, ropes and knots over it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The Driver's boat, long and turquoise. Its bow looks to the right.</summary>
internal static class RiverBoat
{
    /// <summary>
    /// Has to stand above Bare: static members are set from top to bottom, and Bare would otherwise
    /// get an empty rectangle.
    /// </summary>
    private static readonly SKRect Size = new(0, 0, 440, 130);

    public static Figure Bare { get; } = new(Size, p =>
    {
        using (var inside = Paths.Parse("M14 34C120 44 320 40 424 8L410 30C320 58 120 60 18 48Z"))
            p.Fill(inside, new(92, 66, 62));
        foreach (var x in new[] { 90f, 200, 306 })
            p.Form(Paths.Rect(x, 34, 46, 12), Material.Oak.Lit(0.2f), 3);
        // Painted after the seats, so that the hull hides the foot of the seat by the bow: near x
        // 310 its edge is at about 38, while the seat reaches 46.
        using (var hull = Paths.Parse("M8 32C110 62 320 56 432 2C426 60 380 108 320 122L72 124C36 114 12 80 8 32Z"))
        {
            p.Blend(hull, new SKPoint(0, 20), new SKPoint(0, 124), DesertCars.Turquoise.Lit(0.3f), DesertCars.Turquoise, DesertCars.Turquoise.Lit(-0.45f));
            p.Raise(hull, 4);
            // The seams run from x 4 to 440, past the hull's 8 to 432, and are clipped to it. For
            // i = 1 the ends are at 56 and 30.
            using (p.Inside(hull))
                for (var i = 1; i < 4; i++)
                    p.Line(Paths.Parse($"M4 {34 + i * 22}C110 {62 + i * 20} 320 {56 + i * 18} 440 {4 + i * 26}"), DesertCars.Turquoise.Lit(-0.5f).Fade(0.6f), 2.6f);
        }
        p.Line(Paths.Parse("M8 32C110 62 320 56 432 2"), DesertCars.Cream, 8);
        p.Line(Paths.Parse("M8 37C110 67 320 61 430 8"), Tone.Shade.Fade(0.35f), 2);
    });

    /// <summary>Under canvas, with knots like fists.</summary>
    public static Figure Covered { get; } = new(new SKRect(0, -34, 440, 130), p =>
    {
        p.Put(new Prop(Bare), 220, 130, 130, Footing.Free);
        p.Drape("M2 40C40 -6 120 -30 220 -30C310 -28 390 -18 438 2C424 40 400 54 380 60C330 40 300 74 250 62C200 52 160 82 110 66C70 56 30 70 2 40Z", new(new(226, 214, 186), Grain.Cloth), 9,
            "M60 0C70 20 72 40 68 56", "M170 -26C180 10 176 40 170 58", "M280 -24C290 10 290 36 284 56");
        foreach (var x in new[] { 110f, 232, 346 })
        {
            p.Strand($"M{x} -26C{x + 16} 20 {x + 12} 70 {x - 6} 118", new(196, 146, 84), 8);
            p.Ball(x + 12, 52, 14, new(new(206, 156, 92), Grain.Cloth));
        }
    });
}
