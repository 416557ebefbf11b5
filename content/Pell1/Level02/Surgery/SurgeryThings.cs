/*
 * Draws a kettle in layers from back to front, and adds steam over the spout when it boils.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>A kettle of mint enamel; 0 is its foot.</summary>
internal static class Kettles
{
    /// <summary>
    /// The handle peaks at -128 and its dark line adds 7, so -136 is enough for a cold kettle;
    /// steam climbs to -198 and needs the taller box.
    /// </summary>
    public static Figure Whistling(bool isBoiling) => new(new SKRect(-84, isBoiling ? -204 : -136, 96, 0), p =>
    {
        using (var handle = Paths.Parse("M-46 -86C-50 -142 50 -142 46 -86"))
        {
            p.Line(handle, Tone.Shade, 14);
            p.Line(handle, SurgeryMaterials.Chrome.Color, 9);
        }
        // The spout starts at x 52, inside the body's edge, so the body has to be painted after it
        // to cover the joint.
        p.Form("M52 -50C76 -56 76 -84 92 -92L96 -84C88 -70 86 -40 56 -26Z", SurgeryMaterials.MintEnamel.Lit(-0.08f), 2, 2);
        using (var body = Paths.Mirrored("M0 -94C40 -94 64 -66 66 -30C66 -8 56 0 40 0L0 0Z"))
            p.Form(body, SurgeryMaterials.MintEnamel, 3, 3, upright: true);
        p.Form("M-40 -90C-30 -102 30 -102 40 -90C30 -84 -30 -84 -40 -90Z", SurgeryMaterials.MintEnamel.Lit(0.14f), 2, 1);
        p.Knob(0, -104, 8, SurgeryMaterials.PinkEnamel);
        if (!isBoiling)
            return;
        foreach (var line in new[] { "M94 -96C78 -124 112 -136 92 -176", "M98 -100C108 -124 124 -130 112 -160",
            "M88 -98C62 -130 90 -150 70 -198" })
            using (var steam = Paths.Parse(line))
                p.SoftLine(steam, SKColors.White.Fade(0.7f), 12, 5);
    });
}
