using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Men with caps, seen against the light.</summary>
internal static class Workmen
{
    private static readonly SKColor Night = new(24, 26, 54);

    /// <summary>Walking to the right, with both hands under a load.</summary>
    public static void Carrying(Painter p, float x, float foot, float height, SKColor rim) =>
        Draw(p, x, foot, height, rim,
            "M-8 -74C4 -80 16 -76 18 -66L44 -60L44 -50L16 -52L14 -36L26 -18L22 0L34 0L34 4L12 4"
                + "L14 -16L2 -32L-8 -16L-18 0L-12 4L-34 4L-30 -2L-18 -20L-14 -44C-18 -58 -16 -70 -8 -74Z");

    /// <summary>Standing, and looking up.</summary>
    public static void Wondering(Painter p, float x, float foot, float height, SKColor rim) =>
        Draw(p, x, foot, height, rim,
            "M-6 -76C8 -80 18 -74 18 -62L16 -40L14 -2L20 4L4 4L2 -36L-4 -36L-6 4L-20 4L-14 -2"
                + "L-14 -40C-20 -46 -24 -60 -14 -72L-18 -86L-10 -90Z");

    private static void Draw(Painter p, float x, float foot, float height, SKColor rim, string body)
    {
        using var place = p.At(x, foot, 0, height / 100);
        using var figure = Paths.Parse(body);
        using var head = Paths.Parse("M-4 -94C6 -98 16 -94 16 -86L19 -82L15 -80C14 -74 8 -72 2 -74C-6 -76 -8 -90 -4 -94Z");
        using var cap = Paths.Parse("M-6 -92C-4 -101 14 -102 17 -93L25 -90L24 -88L-6 -88Z");
        foreach (var part in new[] { figure, head, cap })
        {
            using (p.At(1, -0.8f))
                p.Fill(part, rim);
            p.Fill(part, Night);
        }
    }
}
