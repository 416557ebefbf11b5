/*
 * Paints the wrapped parcels, each on a canvas of the same size as the cupboard's toys. The list
 * holds the data of each parcel, namely a name, an outline, a stamp frame and the strings, and one
 * shared routine turns that into a painting. The routine lays down shadow, paper, creases, twine
 * and stamp frame in that order, later strokes over earlier ones. The parcel named "ticking" also
 * gets a torn hole.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>Toys that are still on their way: brown paper, string, and a place where the stamp is missing.</summary>
internal static class CupboardParcels
{
    private const int Width = CupboardToys.Width, Height = CupboardToys.Height;

    private static readonly Material paper = new(new(178, 130, 82), Grain.Paper, 1, 0.9f);
    private static readonly SKColor twine = new(226, 200, 150);

    /// <summary>
    /// The outlines rest on y 318, the line the toys stand on. The tube's path names 324, but a
    /// curve from 300 with both handles at 324 only dips to 0.25 × 300 + 0.75 × 324 = 318.
    /// </summary>
    public static IReadOnlyList<Painting> All { get; } =
    [
        Parcel("box", "M66 92L314 92L314 318L66 318Z", new(228, 112, 288, 182), "M190 92L190 318", "M66 205L314 205"),
        Parcel("tube", "M128 50C128 20 252 20 252 50L252 300C252 324 128 324 128 300Z", new(196, 84, 240, 136), "M128 160C160 176 220 176 252 160", "M128 250C160 266 220 266 252 250"),
        Parcel("flat", "M26 176L354 176L354 318L26 318Z", new(286, 192, 338, 250), "M130 176L130 318", "M250 176L250 318", "M26 250L354 250"),
        Parcel("ball", "M190 78C262 78 314 134 314 202C314 270 262 318 190 318C118 318 66 270 66 202C66 134 118 78 190 78Z", new(216, 124, 262, 178),
            "M190 78C160 150 160 240 190 318", "M66 202C130 226 250 226 314 202"),
        Parcel("bottle", "M164 30L216 30L220 120C268 146 276 170 276 210L276 318L104 318L104 210C104 170 112 146 160 120Z", new(206, 200, 256, 258),
            "M162 76L218 76", "M104 240C150 254 230 254 276 240", "M190 132L190 318"),
        Parcel("ticking", "M82 62L298 62L298 318L82 318Z", new(214, 82, 274, 148), "M190 62L190 318", "M82 170L298 170"),
    ];

    private static Painting Parcel(string name, string outline, SKRect stamp, params string[] strings) => Cutout.Of($"parcel {name}", Width, Height, p =>
    {
        using var body = Paths.Parse(outline);
        p.Shadow(body, 9, 0.7f);
        p.Form(body, paper, 5);
        using (p.Inside(body))
        {
            var box = body.Bounds;
            // Creases start at the corners of the bounding box and end at fractions of its size.
            // On the box parcel, 248 by 226, the first runs from 66, 92 to about 120.6, 137.2.
            foreach (var (x, y, toX, toY) in new[] { (0f, 0f, 0.22f, 0.2f), (1, 0, 0.8f, 0.24f), (0, 1, 0.16f, 0.78f), (1, 1, 0.86f, 0.72f) })
                p.Line(box.Left + box.Width * x, box.Top + box.Height * y, box.Left + box.Width * toX, box.Top + box.Height * toY, Tone.Shade.Fade(0.28f), 5);
            foreach (var line in strings)
                p.Strand(line, twine, 9);
            // Chosen by the name given in the list, so renaming that parcel loses the hole. Here
            // it spans 104 to 172 across and 214 to 276 down, clear of the strings at x 190 and y
            // 170.
            if (name == "ticking")
                Hole(p, 136, 244);
        }
        using var gap = SKPathEffect.CreateDash([6, 5], 0);
        using var pencil = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Color = new(92, 56, 34), PathEffect = gap };
        p.Canvas.DrawRect(stamp, pencil);
        // The first string decides where the loop hangs, so a parcel needs at least one string or
        // this index fails.
        var knot = Paths.Parse(strings[0]).Bounds;
        p.Strand($"M{knot.MidX} {stamp.MidY + 44}C{knot.MidX - 40} {stamp.MidY} {knot.MidX - 52} {stamp.MidY + 50} {knot.MidX} {stamp.MidY + 50}", twine, 7);
    }, brightness: 1);

    /// <summary>Something behind it ticks.</summary>
    private static void Hole(Painter p, float x, float y)
    {
        using var hole = Paths.Parse("M-32 4L-20 -22L-2 -14L14 -30L22 -8L36 2L20 14L18 32L-4 22L-24 28Z", x, y);
        p.Fill(hole, new(24, 16, 26));
        using (p.Inside(hole))
        {
            p.Ball(x + 6, y + 8, 26, Material.Brass.Lit(-0.35f));
            p.Line(x + 6, y + 8, x - 4, y - 10, new(255, 236, 190), 4);
        }
        p.Hollow(hole, 6);
    }
}
