using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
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

    /// <summary>An ambulance of tin. Its key belongs into its side, behind the doors.</summary>
    public static Sculpture Ambulance(bool isOpen) => new Sculpture(c =>
    {
        var (tin, red) = (SurgeryMaterials.CreamEnamel, Makings.Glaze(new(206, 56, 66)));
        c.Cut(tin,
            "M-13 -3L-13 -6.4C-12.8 -8 -11.4 -8.4 -9.6 -8.6L-7 -12C-6.4 -12.8 -5.6 -13 -4.6 -13L12 -13"
                + "C12.8 -13 13 -12.6 13 -11.6"
            + "L13 -3Z", 11, 0.8f);
        c.Block(red, new(0.2f, -4.9f, 0), new(26.6f, 1.3f, 11.5f), 0.3f);
        c.Cut(Makings.Glass(new(120, 164, 186)), "M-8.6 -8.6L-6.2 -11.8L-3.2 -11.8L-3.2 -8.2L-8.4 -8.2Z", 11.6f, 0.2f);
        c.Block(tin.Lit(-0.4f), new(-2.4f, -8, 0), new(0.25f, 9, 11.4f), 0.1f);
        using (c.At(4.8f, -8.8f, 5.6f, 0, 90))
            c.Turned(red, "M0 -0.4L2.5 -0.4L2.5 0.4L0 0.4Z", 0.15f);
        foreach (var (wide, high) in new[] { (3.4f, 1.2f), (1.2f, 3.4f) })
            c.Block(Makings.White, new(4.8f, -8.8f, 6), new(wide, high, 0.5f), 0.15f);
        c.Turned(Makings.Glaze(new(84, 140, 226)) with { Glow = 0.3f }, "M0 -12.6L1.5 -12.6C1.5 -14 1 -14.4 0 -14.4Z", 0.2f);
        foreach (var x in new[] { -7.8f, 7.4f })
            foreach (var side in new[] { -1, 1 })
                MachineParts.Wheel(c, x, side * 5.4f, 2.4f, SurgeryMaterials.CreamEnamel);
        c.Ball(Makings.Brass, new(-13.2f, -6.2f, 3.6f), new Vector3(0.7f, 1.1f, 1.1f));
        c.Rod(SurgeryMaterials.Chrome, 0.6f, 0.6f, 0, new(-13.6f, -3, -5), new(-13.6f, -3, 5));
        if (!isOpen)
            return;
        c.Block(Makings.Dark, new(13, -7.8f, 0), new(1.4f, 8.6f, 9), 0.2f);
        using (c.At(13, -7.8f, 5.4f, 62))
            c.Block(tin.Lit(-0.05f), new(2.2f, 0, 0), new(4.6f, 9.4f, 0.7f), 0.3f);
    }).Seen(4, 6);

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
