/*
 * Draws the doctor's tools and the things kept with them as flat figures, from back to front
 * within fixed bounds. Syringe and TrayWithSyringe share Barrel, which works out liquid and
 * plunger from one fill value, so a full and an empty syringe keep the same outline.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What a doctor works with. All of it looks kinder than it feels.</summary>
internal static class Instruments
{
    private static readonly Material Steel = Material.Steel.Lit(0.3f) with { Gloss = 0.9f };

    public static Figure Tweezers() => new(new SKRect(-120, -26, 110, 26), p =>
    {
        // One outline serves for both arms, mirrored by a scale of -1 in height. The brightness
        // comes to 0 for the first arm and -0.12 for the second, so they can be told apart.
        foreach (var side in new[] { 1, -1 })
            using (p.In(SKMatrix.CreateScale(1, side)))
                p.Form("M110 -2C96 -10 60 -22 10 -20C-50 -18 -90 -8 -120 -1L-120 3C-84 -2 -50 -6 10 -8C50 -10 84 -2 110 4Z",
                    Steel.Lit(side * 0.06f - 0.06f), 2, 2);
        for (var x = -8; x < 30; x += 7)
            p.Line(x, -18, x, -10, Tone.Shade.Fade(0.45f), 2.4f);
    });

    /// <summary>A thin hollow needle with a small coloured cone that fits a syringe. Boiled, it steams.</summary>
    public static Figure Needle(bool isBoiled) => new(new SKRect(-112, isBoiled ? -62 : -24, 112, 24), p =>
    {
        var cone = SurgeryMaterials.PinkEnamel.Lit(isBoiled ? 0.12f : -0.1f);
        p.Form("M-112 3L-92 -2.4L58 -2.4L58 3Z", Steel, 0.8f, 2);
        p.Form("M54 -5L88 -12L88 12L54 5Z", cone, 2, 2);
        p.Form(new SKRect(85, -18, 93, 18), cone.Lit(0.1f), 3);
        p.Form(new SKRect(92, -10, 110, 10), cone, 2);
        if (!isBoiled)
            return;
        foreach (var line in new[] { "M-66 -10C-82 -24 -54 -34 -68 -56", "M-20 -10C-36 -26 -6 -36 -22 -60",
            "M30 -16C16 -30 44 -40 30 -60" })
            using (var steam = Paths.Parse(line))
                p.SoftLine(steam, SKColors.White.Fade(0.75f), 7, 2.6f);
    });

    /// <summary>A syringe, ready; its needle at the left.</summary>
    /// <param name="fill">0 is empty.</param>
    public static Figure Syringe(float fill = 0.66f) => new(new SKRect(-150, -34, 150, 34), p =>
    {
        // The needle runs under the pink cone, which in turn runs under the barrel: they overlap
        // from -90 to -84 and from -66 to -64, so no gaps show.
        p.Form("M-150 0L-138 -2.6L-84 -2.6L-84 2.6L-138 2.6Z", Steel, 0.8f, 2);
        p.Form(new SKRect(-90, -9, -64, 9), SurgeryMaterials.PinkEnamel, 3);
        Barrel(p, fill);
    });

    /// <summary>Glass barrel, liquid and plunger, from the front end at -66 to the ring at 150.</summary>
    /// <inheritdoc cref="Syringe"/>
    public static void Barrel(Painter p, float fill)
    {
        var glass = new SKRect(-66, -20, 70, 20);
        p.Shadow(glass, 4, 0.5f, 6);
        p.Fill(glass, new SKColor(214, 234, 240, 130), 6);
        // An empty barrel has no liquid to paint, and its rectangle would have no width.
        if (fill > 0)
            p.Fill(new SKRect(-62, -16, -62 + 124 * fill, 16), new SKColor(86, 140, 226, 210), 4);
        // The stopper starts where the liquid ends: at -62 for 0, about 20 for 0.66 and 62 for 1.
        // Fill must stay between 0 and 1. The ring at the end doesn't move with it; only the
        // visible length of the rod changes.
        var rod = -62 + 124 * fill;
        p.Form(new SKRect(rod, -15, rod + 12, 15), new Material(new(66, 60, 76), Grain.None), 2);
        p.Form(new SKRect(rod + 12, -5, 140, 5), Steel, 2);
        p.Form(new SKRect(136, -24, 150, 24), Steel, 5);
        p.Form(new SKRect(66, -32, 80, 32), Steel, 5);
        for (var x = -48; x < 60; x += 13)
            p.Line(x, -19, x, -8, new SKColor(60, 70, 100), 1.8f);
        // Glint and edge come last so that they lie over the liquid and the stopper.
        p.Line(-58, -13, 60, -13, SKColors.White.Fade(0.8f), 3);
        using var edge = Paths.Box(glass, 6);
        p.Line(edge, new SKColor(240, 250, 255, 170), 1.8f);
    }

    /// <summary>A chrome tray with an empty syringe.</summary>
    public static Figure TrayWithSyringe() => new(new SKRect(-130, -62, 130, 62), p =>
    {
        p.Form(new SKRect(-130, -62, 130, 62), Steel, 22);
        var bed = new SKRect(-114, -46, 114, 46);
        p.Shape(bed, Steel.Lit(-0.12f) with { Gloss = 0.3f }, 14);
        p.Sink(bed, 4, 14);
        // Barrel alone is used, so the syringe in the tray has no needle. At 0.72 of its size and
        // tilted, it fits inside the bed.
        using (p.At(-8, 4, -14, 0.72f))
            Barrel(p, fill: 0);
    });

    /// <summary>A small chest of mint enamel with a red cross.</summary>
    public static Figure MedicineChest() => new(new SKRect(-104, -134, 104, 0), p =>
    {
        using (var handle = Paths.Parse("M-34 -112C-34 -140 34 -140 34 -112"))
        {
            // A wide dark line under a narrower steel one leaves an outline of 2 on both sides.
            // The box is painted after it and covers the ends of the handle.
            p.Line(handle, Tone.Shade, 13);
            p.Line(handle, Steel.Color, 9);
        }
        p.Form(new SKRect(-104, -116, 104, 0), SurgeryMaterials.MintEnamel, 12);
        p.Line(-102, -84, 102, -84, Tone.Shade.Fade(0.6f), 3);
        p.Line(-102, -81, 102, -81, SKColors.White.Fade(0.4f), 1.6f);
        using (var field = Paths.Circle(0, -44, 30))
            p.Form(field, SurgeryMaterials.Cream, 2, 1);
        p.Engrave("game-icons:hospital-cross", 0, -44, 40, new(206, 56, 66), depth: 0);
        foreach (var x in new[] { -70f, 70 })
            p.Plate(Paths.Rect(x - 11, -94, 22, 26), Steel, 4, 2);
    });

    public static Figure CottonWool() => new(new SKRect(-88, -74, 88, 60), p =>
    {
        // Three puffs from the same circles, dark to light. The first is moved down by 6 and shows
        // as shade below; the last is moved up and shrunk to 0.76, so the light falls near the
        // top. A radius of 44 becomes about 33 there.
        foreach (var (lift, size, color) in new[] { (6f, 1f, new SKColor(176, 176, 200)), (0, 0.95f, new(232, 230, 236)),
            (-6, 0.76f, new(255, 254, 250)) })
            using (var puff = Paths.Make(b =>
            {
                foreach (var (x, y, radius) in new[] { (-48f, 14f, 36f), (-14, -20, 44), (30, -12, 42),
                    (54, 20, 30), (6, 22, 38) })
                    b.AddCircle(x * size, (y + lift) * size, radius * size);
            }))
                p.SoftFill(puff, color, 5);
        foreach (var line in new[] { "M-56 6C-40 -16 -20 -10 -12 6", "M4 -30C22 -44 46 -30 42 -10", "M-6 26C10 10 34 14 40 30" })
            using (var fibre = Paths.Parse(line))
                p.SoftLine(fibre, new SKColor(150, 152, 186).Fade(0.5f), 4, 2);
    });
}
