/*
 * Lays oval rugs on a room's floor. BraidedRug draws a shadow, then rings from the outside in, and
 * Strands marks the braid along the middle of each ring.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Grandmother braided them of old coats.</summary>
internal static class BraidedRugs
{
    private const float Braid = 17;

    /// <summary>An oval on the floor around x and z.</summary>
    public static void BraidedRug(this Scenery s, float x, float z, float wide, float deep, params SKColor[] wools)
    {
        var whole = new SKRect(x - wide, z - deep, x + wide, z + deep);
        s.On(s.Stage.FloorPlane, whole.Shrink(-24), p =>
        {
            using (var edge = Paths.Oval(whole))
                p.Shadow(edge, 7, 0.9f);
            // Each smaller oval covers the inside of the one before, leaving a band of 17. A deep
            // of 100 gives six rings, the last shrunk by 85. Wools repeat in turn, and at least
            // one is needed, or the remainder divides by zero.
            for (var i = 0; i * Braid < deep; i++)
            {
                var wool = new Material(wools[i % wools.Length].Lit(-0.12f), Grain.Cloth, 1, 0.8f);
                using var ring = Paths.Oval(whole.Shrink(i * Braid));
                p.Shape(ring, wool, depth: 0);
                p.Raise(ring, 3);
                Strands(p, whole.Shrink((i + 0.5f) * Braid), wool.Color);
            }
        });
    }

    private static void Strands(Painter p, SKRect r, SKColor wool)
    {
        // Width plus height times 1.5 comes near the length around the oval, so strands lie about
        // 15 apart.
        var count = (int)((r.Width + r.Height) * 1.5f / 15);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            var (x, y) = (r.MidX + cos * r.Width / 2, r.MidY + sin * r.Height / 2);
            p.Line(x - cos * 6 - sin * 4, y - sin * 6 + cos * 4, x + cos * 6 + sin * 4, y + sin * 6 - cos * 4, wool.Lit(-0.36f).Fade(0.7f), 2);
        }
    }
}
