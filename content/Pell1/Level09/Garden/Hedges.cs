using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Three animals, clipped from box.</summary>
internal static class Hedges
{
    public const string Octopus =
        "M-96 -200C-104 -262 -62 -300 -8 -300C48 -300 88 -262 80 -200C78 -172 66 -152 60 -132C92 -118 120 -138 124 -170"
            + "C126 -200 108 -214 118 -232C130 -250 156 -234 160 -200C164 -142 128 -92 74 -92C90 -70 118 -66 136 -78"
            + "C148 -88 166 -74 158 -56C136 -28 84 -34 58 -58C58 -32 72 -14 92 -8C96 0 92 6 84 8L30 8C18 -8 14 -26 14 -46" +
        "C4 -30 0 -10 -4 8L-56 8C-62 -8 -54 -26 -44 -46C-62 -16 -96 -2 -136 -8C-152 -12 -150 -34 -134 -36"
            + "C-106 -38 -90 -56 -80 -78C-118 -60 -162 -82 -170 -128C-174 -156 -148 -168 -140 -146"
            + "C-134 -122 -112 -112 -84 -126C-80 -150 -92 -172 -96 -200Z";

    public const string Gorilla =
        "M-38 -254C-42 -304 42 -304 38 -254C44 -246 48 -236 48 -228C96 -230 132 -192 134 -142C136 -92 128 -44 138 0L82 0"
            + "C78 -36 84 -70 66 -108C62 -84 58 -74 58 -52C62 -30 58 -14 60 0L18 0C14 -18 8 -30 0 -32" +
        "C-8 -30 -14 -18 -18 0L-60 0C-58 -14 -62 -30 -58 -52C-58 -74 -62 -84 -66 -108C-84 -70 -78 -36 -82 0L-138 0"
            + "C-128 -44 -136 -92 -134 -142C-132 -192 -96 -230 -48 -228C-48 -236 -44 -246 -38 -254Z";

    public const string Bird =
        "M-22 -214C-18 -250 28 -252 32 -218L60 -200L30 -194C28 -180 26 -172 28 -164C66 -168 104 -196 132 -236"
            + "C140 -196 138 -172 124 -150C126 -136 114 -118 100 -112C92 -96 70 -84 46 -82C38 -58 30 -40 30 -14L-30 -14"
            + "C-30 -40 -38 -58 -46 -82" +
        "C-70 -84 -92 -96 -100 -112C-114 -118 -126 -136 -124 -150C-138 -172 -140 -196 -132 -236"
            + "C-104 -196 -66 -168 -28 -164C-24 -176 -24 -196 -22 -214Z";

    private static readonly SKColor Box = new(104, 164, 118);

    /// <param name="outline">One of the three, about 300 high; its foot stands at the place.</param>
    public static void Hedge(this Painter p, string outline, float x, float y, float scale, float leaf = 10)
    {
        using var mass = Paths.Parse(outline, x, y, scale);
        var b = mass.Bounds;
        using (var ground = Paths.Oval(new SKRect(b.Left - 6, y - b.Height * 0.04f, b.Right + 6, y + b.Height * 0.07f)))
            p.SoftFill(ground, Tone.Shade.Fade(0.6f), 7);
        p.Shadow(mass, 8, 0.5f);
        p.Foliage(mass, Box, leaf);
        // Clipped edges catch what is left of the sky.
        using (p.Inside(mass))
        {
            using var rim = Paths.Parse(outline, x, y, scale);
            p.SoftLine(rim, new SKColor(186, 170, 226).Fade(0.36f), leaf * 1.1f, leaf * 0.5f);
        }
    }

    /// <summary>Two eyes, cut deep.</summary>
    public static void HedgeEyes(this Painter p, float x, float y, float apart, float radius)
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var eye = Paths.Oval(Paths.Rect(x + side * apart - radius, y - radius * 1.2f, radius * 2, radius * 2.4f));
            p.Fill(eye, new(14, 26, 34));
            p.Hollow(eye, radius * 0.4f);
        }
    }
}
