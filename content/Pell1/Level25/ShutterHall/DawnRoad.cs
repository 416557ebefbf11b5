/*
 * Paints the view behind the shutter into whatever rectangle the caller gives. Paint works from
 * far to near, with sky, sun, ridges, road, firs, poles and mist, and each layer covers the ones
 * before it, so the order of the calls is the depth of the scene. Outlines and positions are
 * written in hundredths of the opening and stretched by Scaled or by the same sums in place.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Behind the shutter a road runs down the mountain, bend after bend, into a grey morning with a pink rim.</summary>
internal static class DawnRoad
{
    /// <summary>
    /// From the farthest to the nearest. Each runs down to y 100 and closes there, so a hill fills
    /// everything below its crest and hides what was painted earlier.
    /// </summary>
    private static readonly string[] Ridges = ["M0 46C10 38 16 42 24 34C32 28 38 38 48 36C60 33 64 24 74 28C84 32 92 28 100 33L100 100L0 100Z", "M0 60C12 52 22 58 34 52C48 46 58 54 70 47C82 42 92 50 100 46L100 100L0 100Z", "M0 78C14 66 30 70 46 66C62 62 78 68 100 58L100 100L0 100Z"];

    /// <summary>In shares of the opening.</summary>
    public static readonly SKPoint LastBend = new(0.69f, 0.605f);

    public static void Paint(Painter p, SKRect r)
    {
        using var all = Paths.Box(r);
        p.Blend(r, new(92, 112, 178), new(180, 150, 196), new(255, 176, 136), new(255, 206, 140), new(236, 180, 170));
        using (p.Inside(r))
        {
            var sun = new SKPoint(r.Left + r.Width * 0.3f, r.Top + r.Height * 0.36f);          // behind the first ridge
            // One polygon that returns to the sun after each pair of points, which makes eight
            // wedges of 9 degrees with 15 between them.
            using (var rays = Paths.Polygon([.. Enumerable.Range(0, 8).SelectMany(i => new[] { Ray(i * 24), Ray(i * 24 + 9), sun })]))
                p.SoftFill(rays, new SKColor(255, 232, 180).Fade(0.22f), r.Height * 0.012f);
            p.Fill(Paths.Circle(sun.X, sun.Y, r.Height * 0.075f), new(255, 246, 210));

            SKPoint Ray(float angle)
            {
                // Angle 0 points left, 90 up and 180 right, so the wedges fan over the upper half.
                // They are as long as the opening is wide, and the clip trims them.
                var (sin, cos) = MathF.SinCos((angle - 90) * MathF.PI / 180);
                return new(sun.X + sin * r.Width, sun.Y - cos * r.Width);
            }

            foreach (var (i, ridge) in Ridges.Index())
            {
                using var hill = Scaled(ridge, r);
                p.Form(hill, new(new(150, 140, 176), Grain.Plaster, 2), r.Height * 0.008f);
                // Each ridge begins its blend 0.16 of the height lower than the last and is
                // darker. The fade to 0.72 lets the modelled form beneath show through.
                p.Blend(hill, new(0, r.Top + r.Height * (0.3f + i * 0.16f)), new(0, r.Top + r.Height * (0.62f + i * 0.2f)), (i == 0 ? new SKColor(140, 142, 182) : i == 1 ? new(110, 112, 156) : new(92, 88, 128)).Fade(0.72f), (i < 2 ? new SKColor(212, 200, 214) : new(74, 70, 108)).Fade(0.72f));
            }
            // The road narrows to its far tip at x 69 to 70.4, y 60.4. LastBend names the same
            // spot in shares, so the two have to move together.
            using var road = Scaled("M14 100C26 90 62 86 74 79C82 74 66 71 52 70C40 69 40 66.4 52 65C62 64 70 62.6 69 60.4L70.4 60.4C73 63.4 64 65.6 56 66.6C50 67.4 52 68.4 60 69C80 70.4 94 74 88 82C80 90 84 94 92 100Z", r);
            p.Blend(road, new(0, r.Top + r.Height * 0.6f), new(0, r.Bottom), new(255, 214, 186), new(156, 130, 164));
            p.Line(road, new SKColor(255, 232, 200).Fade(0.75f), r.Height * 0.005f);
            // y is the foot of the tree and high its height in hundredths. The fir is 60 units
            // tall, hence 6000: a high of 15 gives 60 * 15 / 6000 = 0.15 of the opening.
            foreach (var (x, y, high) in new[] { (78f, 51f, 6f), (83, 50, 7), (88, 49.6f, 5.4f), (94, 48.6f, 7), (22, 71, 8), (27, 70.4f, 6), (3, 82, 17), (9, 80, 14), (15, 79, 11), (6, 91, 21), (95, 71, 15), (99, 76, 21) })
                p.PutAt(Fir.Seen(0, 6), r.Left + r.Width * x / 100, r.Top + r.Height * y / 100, r.Height * high / 6000, Footing.Free);
            foreach (var (x, y, high) in new[] { (9f, 99f, 13f), (47, 87, 8), (79, 76.5f, 5.6f), (93, 84, 8.4f), (38, 69, 3.2f), (75, 64, 2.6f) })          // snow poles
            {
                // Width grows with height, so near poles are also thicker. The red band below
                // covers 16 to 36 percent of the pole from its top.
                var pole = Paths.Rect(r.Left + r.Width * x / 100, r.Top + r.Height * (y - high) / 100, r.Width * high * 0.0011f, r.Height * high / 100);
                p.Fill(pole, new(240, 232, 236));
                p.Fill(Paths.Rect(pole.Left, pole.Top + pole.Height * 0.16f, pole.Width, pole.Height * 0.2f), new(206, 62, 66));
            }
            // Runs from -10 to 112, past both sides, so its soft ends fall outside the clip.
            using var mist = Scaled("M-10 58C20 50 40 60 60 55C80 50 100 56 112 54L112 64C80 66 40 68 -10 66Z", r);
            p.SoftFill(mist, new SKColor(246, 226, 232).Fade(0.5f), r.Height * 0.024f);
        }
        // Comes after the clip has ended and lies over the whole opening.
        p.Shining(all, 0.86f);
    }

    /// <summary>60 high, and violet so early in the morning.</summary>
    private static Sculpture Fir { get; } = new(c =>
    {
        c.Rod(Makings.Glaze(new(96, 70, 96)), 2.4f, 2, 0, new(0, 1, 0), new(0, -12, 0));
        // Four cones, each higher, narrower and lighter. The first is 16 in radius at y -7 with
        // its tip at -26; the last is 6.4 at -43 with its tip at -60.2.
        for (var i = 0; i < 4; i++)
            c.Turned(Makings.Glaze(new SKColor(72, 84, 124).Lit(i * 0.07f)) with { Gloss = 0.1f }, FormattableString.Invariant($"M0 {-8 - i * 12}L{16 - i * 3.2f} {-7 - i * 12}L0 {-26 - i * 11.4f}Z"), 0.8f);
    });

    private static SKPath Scaled(string outline, SKRect r)
    {
        // Width and height are scaled separately, so the view stretches with the opening. In one
        // 400 wide that starts at 20, x 50 lands at 220. The caller owns the path and disposes of
        // it.
        var path = Paths.Parse(outline);
        path.Transform(SKMatrix.CreateScaleTranslation(r.Width / 100, r.Height / 100, r.Left, r.Top));
        return path;
    }
}
