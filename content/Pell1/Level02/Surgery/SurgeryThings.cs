using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>A kettle of mint enamel; 0 is its foot.</summary>
internal static class Kettles
{
    public static Figure Whistling(bool isBoiling) => new(new SKRect(-84, isBoiling ? -204 : -136, 96, 0), p =>
    {
        using (var handle = Paths.Parse("M-46 -86C-50 -142 50 -142 46 -86"))
        {
            p.Line(handle, Tone.Shade, 14);
            p.Line(handle, SurgeryMaterials.Chrome.Color, 9);
        }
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

/// <summary>The tin that no patient leaves without.</summary>
internal static class Tins
{
    public static Figure Biscuits(bool isOpen) => new(new SKRect(-72, -108, 72, 0), p =>
    {
        p.Drum(new SKRect(-70, -92, 70, 0), 14, SurgeryMaterials.PinkEnamel, SurgeryMaterials.PinkEnamel.Lit(0.14f));
        if (!isOpen)
        {
            p.Drum(new SKRect(-72, -94, 72, -72), 14, SurgeryMaterials.CreamEnamel, SurgeryMaterials.CreamEnamel.Lit(0.1f));
            p.Knob(0, -98, 7, SurgeryMaterials.Chrome);
        }
        p.Engrave("game-icons:hearts", 0, -34, 48, SurgeryMaterials.Cream.Color, depth: 0);
    });
}

/// <summary>A chrome box in which instruments are boiled.</summary>
internal static class Sterilisers
{
    public static Figure Box(bool isBoiling) => new(new SKRect(-80, isBoiling ? -170 : -112, 80, 0), p =>
    {
        if (isBoiling)
            foreach (var line in new[] { "M-30 -100C-50 -120 -10 -132 -30 -162", "M20 -100C0 -122 40 -130 20 -166" })
                using (var steam = Paths.Parse(line))
                    p.SoftLine(steam, SKColors.White.Fade(0.7f), 12, 5);
        foreach (var x in new[] { -66f, 54 })
            p.Form(new SKRect(x, -10, x + 12, 0), SurgeryMaterials.Rubber, 3);
        p.Form(new SKRect(-78, -78, 78, -8), SurgeryMaterials.Chrome, 10);
        p.Form("M-80 -78C-76 -106 -50 -110 0 -110C50 -110 76 -106 80 -78Z", SurgeryMaterials.Chrome.Lit(0.1f), 3, 2);
        p.Knob(0, -104, 8, SurgeryMaterials.PinkEnamel);
        p.Gauge(-44, -42, 18, 0.7f, SurgeryMaterials.Chrome);
        using var lamp = Paths.Circle(40, -42, 8);
        p.Fill(lamp, new(255, 120, 110));
    });
}

/// <summary>A cupboard like a doll's house. Father made its lock for children who wait.</summary>
internal static class DollsHouses
{
    public static Figure Cupboard() => new(new SKRect(-110, -300, 110, 0), p =>
    {
        foreach (var x in new[] { -84f, 70 })
            p.Form(new SKRect(x, -16, x + 14, 0), SurgeryMaterials.Chrome, 2);
        p.Form(new SKRect(-94, -206, 94, -12), SurgeryMaterials.CreamEnamel, 3, upright: true);
        using (var roof = Paths.Polygon(new(-110, -202), new(0, -300), new(110, -202)))
        {
            p.Shadow(roof, 6);
            p.Shape(roof, SurgeryMaterials.PinkEnamel);
            using (p.Inside(roof))
                for (var y = -286; y < -200; y += 15)
                    p.Line(-110, y, 110, y, Tone.Shade.Fade(0.3f), 2.4f);
            p.Raise(roof, 4);
        }
        p.Swallow(0, -228, 38, Material.Brass.Color, 2);
        p.Line(0, -204, 0, -14, Tone.Shade.Fade(0.7f), 3);
        foreach (var x in new[] { -88f, 6 })
            p.Sink(new SKRect(x, -198, x + 82, -22), 2, 3);
        p.Plate(new SKRect(-48, -162, 48, -66), Material.Oak, 6, 3);
        for (var i = 0; i < 9; i++)
        {
            var room = Paths.Rect(-41 + i % 3 * 28, -155 + i / 3 * 28, 26, 26);
            p.Shape(room, (i % 2 == 0 ? SurgeryMaterials.Mint : SurgeryMaterials.Pink).Lit(-0.1f), 2);
            if (i < 6)
                continue;
            using var hole = Paths.Circle(room.MidX, room.MidY, 8);
            p.Fill(hole, Tone.Shade.Lit(0.1f));
            p.Line(hole, Patients.Rings[i - 6], 3);
        }
        foreach (var x in new[] { -12f, 12 })
            p.Knob(x, -46, 6, Material.Brass);
    });
}
