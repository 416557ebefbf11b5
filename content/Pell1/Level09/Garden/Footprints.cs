using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Who has walked to the door: boot, bare foot, goose and paw. Toes point up.</summary>
internal static class Footprints
{
    /// <summary>From the gate to the door.</summary>
    public static readonly int[] Way = [0, 1, 2, 1, 0, 3, 2, 3];

    /// <summary>Each about 110 high.</summary>
    private static readonly string[] Outlines =
    [
        "M0 -58C22 -58 30 -36 26 -14C23 0 19 8 17 16L-17 16C-19 8 -23 0 -26 -14C-30 -36 -22 -58 0 -58ZM-17 25L17 25"
        + "C19 44 12 57 0 57C-12 57 -19 44 -17 25Z",
        "M-4 -24C16 -28 24 -10 18 10C14 26 17 36 14 46C10 58 -10 58 -14 46C-18 28 -10 20 -16 2C-20 -12 -16 -22 -4 -24Z"
        + "M-22 -38A8 9 0 1 0 -6 -38A8 9 0 1 0 -22 -38ZM-5 -43A6 7 0 1 0 7 -43A6 7 0 1 0 -5 -43ZM8 -41"
        + "A5 6 0 1 0 18 -41A5 6 0 1 0 8 -41ZM17 -34A4.5 5 0 1 0 26 -34A4.5 5 0 1 0 17 -34ZM22 -24A4 5 0 1 0 30 -24"
        + "A4 5 0 1 0 22 -24Z",
        "M0 54C-7 42 -7 30 -11 20L-50 -30C-42 -34 -34 -26 -22 -22L-5 -52C-2 -58 2 -58 5 -52L22 -22C34 -26 42 -34 50 -30"
        + "L11 20C7 30 7 42 0 54Z",
        "M0 -4C24 -2 36 20 28 38C20 52 8 42 0 44C-8 42 -20 52 -28 38C-36 20 -24 -2 0 -4ZM-46 -12A11 15 0 1 0 -24 -12"
        + "A11 15 0 1 0 -46 -12ZM-24 -36A11 16 0 1 0 -2 -36A11 16 0 1 0 -24 -36ZM2 -36A11 16 0 1 0 24 -36"
        + "A11 16 0 1 0 2 -36ZM24 -12A11 15 0 1 0 46 -12A11 15 0 1 0 24 -12Z",
    ];

    public static void Footprint(this Painter p, int who, float x, float y, float height, SKColor colour, float turn = 0)
    {
        using var print = Paths.Parse(Outlines[who]);
        p.Engrave(print, x, y, height / 114, colour, turn, 2.5f);
    }

    public static readonly SKColor[] Colours = [new(182, 62, 56), new(238, 142, 120), new(240, 148, 46), new(106, 82, 150)];

    /// <summary>The same in clay, raised, each in its colour.</summary>
    public static void Footprint(this Clay c, int who, Vector3 at, float height)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: height / 114);
        using var print = Paths.Parse(Outlines[who]);
        c.Cut(VillaThings.Enamel(Colours[who]), Letters.Outline(print), 12, 3);
    }
}
