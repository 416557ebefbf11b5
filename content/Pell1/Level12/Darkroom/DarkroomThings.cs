using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in red light. Each is drawn from its upper left corner, large enough to be looked at from near.</summary>
internal static class DarkroomThings
{
    private static readonly Material Brass = Material.Brass, Copper = LibraryLight.Copper, Enamel = LibraryLight.Enamel,
        Iron = Material.Iron.Lit(0.18f), Walnut = Material.Walnut;

    /// <summary>Four wheels under two hats, a pair of boots and a cap.</summary>
    public static void PlateLock(Painter p, SKRect r, string digits = "0000")
    {
        p.Plate(r, Brass, 12, 6);
        for (var i = 0; i < 4; i++)
        {
            var cell = new SKRect(r.Left + r.Width * 0.06f, r.Top, r.Right - r.Width * 0.06f, r.Bottom)
                .Cell(i, 4, 1, r.Width * 0.03f);
            ThreeFriends.Wearer(p, i, cell.MidX, r.Top + r.Height * 0.26f, cell.Width * 0.82f, new(66, 34, 40));
            p.NumberWheel(new SKRect(cell.Left, r.Top + r.Height * 0.5f, cell.Right, r.Bottom - r.Height * 0.1f),
                digits[i] - '0');
        }
        p.Swallow(r.MidX, r.Bottom - r.Height * 0.045f, r.Height * 0.12f, new(90, 50, 40), 1);
    }

    /// <summary>A red lamp that lets paper sleep; 220 wide and high.</summary>
    public static void RedLamp(Painter p)
    {
        p.Form(Paths.Rect(90, 0, 40, 54), Iron, 6, upright: true);
        p.Form("M60 48L160 48L186 92L34 92Z", Iron, 5, 5);
        using var bulb = Paths.Oval(new SKRect(44, 74, 176, 196));
        p.Blend(bulb, new(80, 76), new(150, 190), new(255, 150, 120), new(240, 46, 40), new(170, 16, 30));
        p.Shining(bulb);
        p.Later(q => q.Glow(110, 136, 330, new(255, 50, 40), 0.6f));
        for (var i = 0; i < 4; i++)
            p.Line(Paths.Parse($"M{56 + i * 36} 88C{50 + i * 38} 130 {66 + i * 30} 176 110 204"), Iron.Color, 6);
    }
}
