using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>The door of the villa: a knocker like a fish, no handle, and a lock that looks at feet.</summary>
internal static class FrontDoor
{
    public static readonly Material Blue = Material.Painted.Of(new(78, 98, 168));

    /// <summary>The whole leaf, as it is seen from the garden.</summary>
    public static void Leaf(Painter p, SKRect r)
    {
        using var arch = Paths.Arch(r, 40);
        p.Shape(arch, Blue, upright: true);
        p.Raise(arch, 5);
        var (left, right) = (new SKRect(r.Left + 18, r.Top + 56, r.MidX - 8, r.MidY - 4),
            new SKRect(r.MidX + 8, r.Top + 56, r.Right - 18, r.MidY - 4));
        foreach (var field in new[] { left, right, left with { Top = r.MidY + 66, Bottom = r.Bottom - 16 },
            right with { Top = r.MidY + 66, Bottom = r.Bottom - 16 } })
            p.SunkField(field, Blue, Blue.Lit(-0.1f));
        using (p.At(r.MidX, r.Top + 90, 0, 0.24f))
            Fish(p);
        using (p.At(r.MidX + 20, r.MidY + 30, 0, 0.2f))
            Plate(p);
        p.Fill(Paths.Rect(r.Left + 20, r.MidY + 22, 13, 13), Tone.Shade);
    }

    /// <summary>It bites a ring; about 200 high, and hangs below the place.</summary>
    public static void Fish(Painter p)
    {
        var brass = Material.Brass;
        p.Ball(0, 0, 34, brass.Lit(-0.2f));
        p.Form("M0 -10C56 20 66 90 22 142L56 196L0 176L-56 196L-22 142C-66 90 -56 20 0 -10Z", brass, 7, 9);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 3; i++)
                p.Line(Paths.Parse($"M{-34 + i * 23} {56 + row * 19}q11 14 22 0"), brass.Color.Lit(-0.45f), 4);
        foreach (var side in new[] { -1, 1 })
            p.Ball(side * 20, 30, 7, new(Tone.Shade, Grain.None));
    }

    /// <summary>Brass with a glass cylinder and four buttons, 420 wide and 330 high about the place.</summary>
    public static void Plate(Painter p)
    {
        var plate = Paths.Rect(-210, -165, 420, 330);
        p.Shadow(plate, 10, 0.6f, 26);
        p.Plate(plate, ClayPlates.Gold, 26, 8);
        var glass = Paths.Rect(-176, -130, 352, 84);
        p.Fill(glass, new(38, 52, 78), 42);
        p.Hollow(glass, 14, 42);
        p.SoftLine(Paths.Parse("M-140 -112L130 -112"), SKColors.White.Fade(0.5f), 10, 3);
        for (var i = 0; i < 4; i++)
        {
            p.Ball(-132 + i * 88, 34, 34, Material.Steel.Lit(0.2f));
            p.Ball(-132 + i * 88, 34, 26, Material.Parchment.Lit(0.1f));
            p.Footprint(i, -132 + i * 88, 34, 42, Footprints.Colours[i]);
        }
        p.Swallow(170, 128, 40, Material.Brass.Color.Lit(0.25f), 2);
    }
}
