/*
 * Paints the night bell flat, for a view from afar, with its foot at (0, 0) and up as negative y.
 * Pillar works from back to front: body, bands, window, plates, button, lid, and the lamp at the
 * end. Lamp can also be called alone, to lay a lit lamp over a dark pillar at the same origin.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The night bell, a pillar of chrome and mint like an old petrol pump; its foot is at (0, 0).</summary>
internal static class NightBells
{
    public static void Pillar(Painter p, bool isLit)
    {
        // Half an outline, from the axis outwards; Mirrored supplies the left side.
        using (var body = Paths.Mirrored("M0 -262C34 -262 48 -246 48 -220L48 -6L54 0L0 0Z"))
            p.Form(body, SurgeryMaterials.MintEnamel, 3, 8, upright: true);
        foreach (var y in new[] { -84f, -12 })
            p.Form(new SKRect(-50, y, 50, y + 7), SurgeryMaterials.Chrome, 2);
        var window = new SKRect(-32, -232, 32, -150);
        // A negative shrink widens the plate by 7 all round, which makes the frame. It has to be
        // painted before the glass, or it would cover it.
        p.Plate(window.Shrink(-7), SurgeryMaterials.Chrome, 14, 2.4f);
        p.Blend(window, new(30, 34, 62), new(60, 62, 98));
        p.Hollow(window, 6, 8);
        using (var shine = Paths.Polygon(new(-26, -230), new(-4, -230), new(-26, -170)))
            p.Fill(shine, SKColors.White.Fade(0.2f));
        p.Plate(new SKRect(-34, -136, 34, -96), SurgeryMaterials.Cream, 6, 2);
        p.Fill(new SKRect(-24, -126, 6, -120), Tone.Shade, 2);
        using (var button = Paths.Circle(20, -115, 9))
            p.Form(button, SurgeryMaterials.PinkEnamel, 2, 1);
        var lid = new SKRect(-30, -70, 30, -24);
        p.Plate(lid, SurgeryMaterials.Chrome, 4, 2);
        p.Screw(0, lid.MidY, 5, Material.Steel);
        Lamp(p, isLit);
    }

    public static void Lamp(Painter p, bool isLit)
    {
        using (var dome = Paths.Mirrored("M0 -286C14 -286 19 -278 19 -264L0 -264Z"))
        {
            p.Form(dome, new Material(isLit ? new(130, 250, 150) : new(70, 96, 88), Grain.None, Gloss: 0.3f), 1.6f);
            if (isLit)
                p.Shining(dome);
        }
        p.Form(new SKRect(-24, -266, 24, -258), SurgeryMaterials.Chrome, 3);
        // The glow is put off with Later, so that it falls over what is painted after the lamp
        // too.
        if (isLit)
            p.Later(q => q.Glow(0, -274, 60, new(120, 255, 150), 0.7f));
    }
}
