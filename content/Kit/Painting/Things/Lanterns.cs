using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Lanterns to carry from room to room.</summary>
public static class Lanterns
{
    /// <summary>The hatch for the battery in the foot of the lantern.</summary>
    public static readonly SKRect Hatch = new(-24, -52, 24, -12);

    /// <summary>A storm lantern that runs on a battery.</summary>
    /// <param name="isOpen">Its hatch stands open, and its battery is gone.</param>
    public static Figure Storm(Material metal, bool isLit, bool isOpen = false) => new(new SKRect(-66, -262, 66, 0), p =>
    {
        using (var bail = Paths.Parse("M-52 -190C-62 -278 62 -278 52 -190"))
        {
            p.Line(bail, Material.Iron.Color.Lit(-0.5f), 8);
            p.Line(bail, Material.Iron.Color.Lit(0.25f), 4);
        }
        p.Globe(isLit);
        foreach (var side in new[] { -1, 1 })
            using (var tube = Paths.Parse("M44 -60C70 -80 66 -170 40 -204", scaleX: side, scaleY: 1))
            {
                p.Line(tube, metal.Color.Lit(-0.7f), 12);
                p.Line(tube, metal.Color.Lit(side < 0 ? 0.16f : -0.2f), 8);
                using (p.At(-2, 0))
                    p.Line(tube, metal.Color.Lit(0.6f).Fade(0.7f), 2);
            }
        using (var cap = Paths.Mirrored("M0 -236L14 -236L16 -222L30 -216L44 -198L44 -190L0 -186Z"))
            p.Form(cap, metal, 2, 3, upright: true);
        p.Fill(new SKRect(-12, -230, 12, -226), Tone.Shade.Fade(0.8f));
        using (var gallery = Paths.Mirrored("M0 -92L34 -92L40 -84L38 -74L0 -72Z"))
            p.Form(gallery, metal.Lit(-0.1f), 1.6f, 2, upright: true);
        for (var x = -30; x <= 30; x += 10)
            using (var vent = Paths.Circle(x, -82, 2.2f))
                p.Fill(vent, Tone.Shade);
        using (var tank = Paths.Mirrored("M0 -76L38 -74C54 -70 58 -62 58 -50L58 -12C58 -4 50 0 42 0L0 0Z"))
            p.Form(tank, metal, 2.4f, 2, upright: true);
        foreach (var y in new[] { -64f, -7 })
            p.Line(-55, y, 55, y, Tone.Shade.Fade(0.45f), 2);
        p.Door(metal, isShut: !isOpen);
    });

    private static void Globe(this Painter p, bool isLit)
    {
        using var globe = Paths.Mirrored("M0 -192L24 -192C46 -170 46 -110 28 -90L0 -90Z");
        if (isLit)
            p.Blend(globe, new SKPoint(0, -192), new SKPoint(0, -90), new(255, 214, 130), new(255, 250, 220), new(255, 206, 110));
        else
            p.Blend(globe, new SKPoint(-40, -192), new SKPoint(40, -90), new(120, 140, 150, 170), new(40, 52, 66, 210), new(86, 106, 116, 190));
        using (var bulb = Paths.Mirrored("M0 -158C16 -158 20 -138 12 -126L8 -112L0 -112Z"))
        {
            p.Fill(bulb, isLit ? new SKColor(255, 255, 246) : new SKColor(186, 200, 200, 130));
            p.Line(bulb, new SKColor(255, 246, 220, 150), 1.4f);
        }
        p.Shape(Paths.Rect(-9, -112, 18, 22), Material.Brass.Lit(-0.2f), 2, upright: true);
        using (var shine = Paths.Parse("M-28 -176C-38 -150 -36 -120 -26 -104"))
            p.SoftLine(shine, SKColors.White.Fade(0.6f), 5, 1.6f);
        foreach (var y in new[] { -160f, -122 })
            using (var guard = Paths.Parse($"M-42 {y}C-20 {y + 9} 20 {y + 9} 42 {y}"))
            {
                p.Line(guard, Tone.Shade.Fade(0.6f), 3.6f);
                p.Line(guard, Material.Steel.Color.Lit(0.1f), 2);
            }
    }

    private static void Door(this Painter p, Material metal, bool isShut)
    {
        if (isShut)
        {
            p.Shape(Hatch, metal.Lit(0.08f), 4, upright: true);
            p.Raise(Hatch, 2, 4);
            p.Knob(18, -32, 3, Material.Steel);
            return;
        }
        p.Fill(Hatch, Tone.Shade.Lit(0.05f), 4);
        p.Hollow(Hatch, 7, 4);
        p.Sink(Hatch, 2, 4);
        foreach (var x in new[] { -14f, 14 })      // the springs that wait for a battery
            using (var spring = Paths.Parse("M-5 0L5 -3L-5 -6L5 -9L-5 -12L5 -15", x, -16))
                p.Line(spring, Material.Copper.Color.Lit(0.2f), 1.8f);
        p.Form("M24 -52L46 -58L46 -8L24 -12Z", metal.Lit(-0.16f), 1.6f, 3, upright: true);
    }
}
