using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>What Oriska kept of her old waiting room.</summary>
internal static class WaitingThings
{
    /// <summary>A machine that gives out numbers; it hangs on a wall, its slot at (0, 30).</summary>
    public static void TicketMachine(Painter p)
    {
        using (var body = Paths.Mirrored("M0 -116C40 -116 56 -90 56 -56L56 40C56 66 40 80 0 80Z"))
            p.Form(body, SurgeryMaterials.PinkEnamel, 4, 12, upright: true);
        using (var drum = Paths.Circle(0, -54, 40))
        {
            p.Form(drum, SurgeryMaterials.Chrome, 3, 2);
            using var window = Paths.Circle(0, -54, 29);
            p.Blend(window, new SKPoint(-20, -80), new SKPoint(20, -30), new(70, 78, 106), new(40, 42, 70));
            p.Hollow(window, 6);
        }
        p.Plate(new SKRect(-36, 10, 36, 34), SurgeryMaterials.Chrome, 6, 2);
        p.Fill(new SKRect(-26, 19, 26, 25), Tone.Shade, 2);
        using (var button = Paths.Circle(0, 55, 13))
            p.Form(button, SurgeryMaterials.MintEnamel, 3, 2);
        p.Engrave("game-icons:ticket", 0, -100, 20, SurgeryMaterials.Cream.Color, depth: 0);
    }

    /// <summary>A kitchen radio of cream and mint.</summary>
    public static Figure Radio() => new(new SKRect(-96, -138, 96, 0), p =>
    {
        using (var handle = Paths.Parse("M-56 -110C-56 -140 56 -140 56 -110"))
        {
            p.Line(handle, Tone.Shade.Fade(0.7f), 12);
            p.Line(handle, SurgeryMaterials.Chrome.Color, 8);
        }
        p.Form(new SKRect(-96, -112, 96, 0), SurgeryMaterials.MintEnamel, 20);
        var cloth = new SKRect(-80, -96, 18, -16);
        p.Shape(cloth, SurgeryMaterials.Cream with { Grain = Grain.Cloth }, 12);
        for (var y = cloth.Top + 9; y < cloth.Bottom - 4; y += 9)
            p.Line(cloth.Left + 8, y, cloth.Right - 8, y, Tone.Shade.Fade(0.4f), 2.4f);
        p.Sink(cloth, 3, 12);
        p.Gauge(56, -68, 27, 0.4f, SurgeryMaterials.Chrome);
        foreach (var x in new[] { 38f, 72 })
            p.Knob(x, -22, 9, SurgeryMaterials.Chrome);
    });

    /// <summary>A box of tin with a number lock.</summary>
    public static Figure Toolbox() => new(new SKRect(-112, -134, 112, 0), p =>
    {
        using (var handle = Paths.Parse("M-50 -96C-50 -136 50 -136 50 -96"))
        {
            p.Line(handle, Tone.Shade, 13);
            p.Line(handle, SurgeryMaterials.Chrome.Color, 9);
        }
        p.Form(new SKRect(-112, -102, 112, 0), SurgeryMaterials.PinkEnamel, 10);
        p.Form(new SKRect(-112, -102, 112, -66), SurgeryMaterials.PinkEnamel.Lit(0.12f), 10);
        p.Line(-110, -65, 110, -65, Tone.Shade.Fade(0.7f), 3);
        p.Plate(new SKRect(-46, -78, 46, -42), Material.Brass, 5, 2);
        for (var i = 0; i < 4; i++)
            p.Fill(Paths.Rect(-38 + i * 20, -72, 16, 24), SurgeryMaterials.Cream.Color, 2);
        foreach (var x in new[] { -84f, 84 })
            p.Plate(Paths.Rect(x - 9, -76, 18, 24), SurgeryMaterials.Chrome, 3, 2);
    });

    /// <summary>An ambulance of tin. Its key belongs into its roof, behind the doors.</summary>
    public static Figure Ambulance(bool isOpen) => new(new SKRect(-138, -142, 138, 0), p =>
    {
        var tin = SurgeryMaterials.CreamEnamel;
        p.Form("M-132 -36L-132 -62C-130 -76 -116 -82 -96 -84L-70 -118C-64 -126 -56 -128 -46 -128L112 -128"
            + "C124 -128 130 -122 130 -110L130 -22L-126 -22C-132 -24 -132 -30 -132 -36Z",
            tin, 4, 3);
        p.Form(new SKRect(-130, -56, 130, -44), new Material(new(206, 56, 66), Grain.None, Gloss: 0.3f), 1);
        using (var pane = Paths.Parse("M-86 -84L-62 -114L-30 -114L-30 -80L-84 -80Z"))
        {
            p.Blend(pane, new SKPoint(-80, -110), new SKPoint(-30, -80), new(176, 206, 214), new(74, 96, 122));
            p.Line(pane, SurgeryMaterials.Chrome.Color, 3);
        }
        using (var field = Paths.Circle(46, -86, 24))
            p.Form(field, new Material(new(206, 56, 66), Grain.None, Gloss: 0.2f), 2);
        p.Engrave("game-icons:hospital-cross", 46, -86, 34, new(250, 244, 230), depth: 0);
        p.Form(new SKRect(-12, -142, 16, -126), new Material(new(84, 140, 226), Grain.None, Gloss: 0.5f), 5);
        foreach (var x in new[] { -78f, 74 })
        {
            using var tyre = Paths.Circle(x, -22, 22);
            p.Form(tyre, SurgeryMaterials.Rubber, 3, 2);
            p.Knob(x, -22, 9, SurgeryMaterials.Chrome);
        }
        if (isOpen)
        {
            p.Fill(new SKRect(118, -118, 131, -30), Tone.Shade.Lit(0.1f));
            p.Form("M130 -120L138 -126L138 -20L130 -28Z", tin.Lit(-0.1f), 2);
        }
        else
            p.Fill(new SKRect(124, -84, 129, -64), Tone.Shade.Fade(0.7f), 2);
    });

    /// <summary>Something square under a sheet.</summary>
    public static void Sheet(Painter p, SKRect r)
    {
        using var cloth = Paths.Parse("M4 6C30 -2 70 -2 96 6C102 40 98 70 104 100C92 96 84 102 72 98C60 94 50 103 38 98"
            + "C26 94 14 102 -4 100C2 70 -2 40 4 6Z",
            r.Left, r.Top, r.Width / 100, r.Height / 100);
        p.Shadow(cloth, 14, 0.8f);
        p.Shape(cloth, SurgeryMaterials.Cream with { Grain = Grain.Cloth });
        using (p.Inside(cloth))
            for (var i = 0; i < 8; i++)
            {
                var x = r.Left + r.Width * (0.06f + i * 0.126f);
                using var fold = Paths.Parse($"M{x} {r.Top + 16 + i % 3 * 14}"
                    + $"C{x - 5} {r.MidY - 30} {x + 7} {r.MidY + 40} {x - 3} {r.Bottom}");
                p.SoftLine(fold, new SKColor(96, 72, 104).Fade(0.5f), 10, 4);
                using (p.At(-9, 0))
                    p.SoftLine(fold, SKColors.White.Fade(0.45f), 6, 3);
            }
        p.Raise(cloth, 3);
    }

    /// <summary>The counter of a reception, its board for numbers above it.</summary>
    public static void Counter(Painter p, SKRect r)
    {
        p.Plate(new SKRect(r.Left + 34, r.Top + 6, r.Right - 14, r.Top + 62), SurgeryMaterials.Chrome, 8, 2);
        p.Fill(new SKRect(r.Left + 42, r.Top + 14, r.Right - 22, r.Top + 54), new(34, 34, 62), 4);
        foreach (var x in new[] { r.MidX - 16, r.MidX + 30 })
            p.Text("0", x, r.Top + 47, 38, new(150, 136, 170));
        p.Form(new SKRect(r.Left, r.MidY + 12, r.Right, r.Bottom), SurgeryMaterials.MintEnamel.Lit(-0.14f), 4);
        p.Form(new SKRect(r.Left - 6, r.MidY, r.Right + 6, r.MidY + 16), SurgeryMaterials.CreamEnamel, 5);
        p.Form(new SKRect(r.Left + 22, r.MidY - 28, r.Left + 64, r.MidY + 2), SurgeryMaterials.Chrome, 4);
        p.Put(Finds.DeskBell, r.MidX + 26, r.MidY + 2, 30);
    }

    /// <summary>The wall has turned on its middle: behind it, warm light and a way.</summary>
    public static void TurnedWall(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-10), SurgeryMaterials.Chrome, 5, 3);
        p.Blend(r, new(255, 240, 206), new(255, 214, 158), new(206, 166, 138));
        using var mouth = Paths.Box(r);
        p.Shining(mouth, 0.9f);
        using (p.Inside(mouth))
        {
            using var floor =
                Paths.Parse("M0 100L0 84C30 78 70 78 100 84L100 100Z", r.Left, r.Top, r.Width / 100, r.Height / 100);
            p.Shape(floor, SurgeryMaterials.Mint.Lit(-0.05f));
        }
        using (var leaf = Paths.Polygon(new(r.MidX - 12, r.Top), new(r.MidX + 22, r.Top - 12),
            new(r.MidX + 22, r.Bottom + 14), new(r.MidX - 12, r.Bottom)))
            p.Form(leaf, new Material(new(206, 132, 156), Grain.Paper), 3, 10, upright: true);
        p.Later(q => q.Glow(r.MidX, r.MidY, 260, new(255, 214, 150), 0.4f));
    }
}
