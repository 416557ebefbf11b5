/*
 * Paints the stages of a wild rose as separate drawings around the origin, with y pointing down,
 * so a caller must first move the painter to the middle of its picture. HerbPaintings passes these
 * methods on as drawing actions, which is why they all take just a Painter. What is painted later
 * covers what came before, so shade and stems come first, and later parts hide the joints. Petal
 * and Shade are the shared steps, and the colours at the top keep the stages alike.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.HerbDrawer;

/// <summary>A wild rose from its seed to its hip, as it lies on linen. Each is painted around the middle, about 110 high.</summary>
internal static class DogRose
{
    private static readonly SKColor green = new(98, 132, 70), young = new(146, 176, 88), stem = new(112, 126, 62), pink = new(226, 128, 150), red = new(192, 50, 38);

    public static void Kernel(Painter p)
    {
        using var seed = Paths.Parse("M2 -38C24 -30 36 -8 30 14C25 33 8 40 -8 36C-28 31 -36 10 -28 -10C-21 -27 -10 -37 2 -38Z");
        p.Form(seed, new Material(new(150, 100, 58), Grain.Wood, 0.6f, 0.4f, 0.25f), 5, 5, upright: true);
        using (p.Inside(seed))
        {
            p.Strand("M4 -36C-8 -14 -10 12 -4 36", new(104, 62, 36), 3);
            using var shine = Paths.Parse("M16 -18C22 -8 22 4 18 14");
            p.SoftLine(shine, new(255, 232, 190, 190), 6, 3);
        }
    }

    public static void Shoot(Painter p)
    {
        Shade(p, 0, 40, 34, 10);
        p.Strand("M-2 46C-6 22 4 8 0 -14", young.Lit(-0.05f), 7);
        p.Leaf(0, -10, 54, -152, young);
        p.Leaf(0, -10, 54, -28, young.Lit(0.08f));
        p.Leaf(0, -12, 30, -92, young.Lit(0.25f));
        // Painted last, so that it hides the lower end of the stalk, which then seems to grow out
        // of the husk.
        using var husk = Paths.Parse("M-20 36C-16 26 14 26 18 36C20 48 8 54 -2 54C-12 54 -22 48 -20 36Z");
        p.Form(husk, new Material(new(150, 100, 58), Grain.Wood, 0.6f, 0.4f, 0.2f), 4);
    }

    /// <summary>Five leaflets on a stalk.</summary>
    public static void Leaf(Painter p)
    {
        Shade(p, 0, 6, 50, 44);
        p.Strand("M4 56C0 30 2 10 0 -12", stem, 4.5f);
        // Angles are in degrees and -90 points up, so these are two pairs and one leaflet at the
        // tip. The tip is found by its exact angle of -92: if that changes in the list alone, the
        // leaflet falls to the darkest shade, because it is not above -90 either. Those on the
        // right get 0.05 and those on the left -0.08.
        foreach (var (y, turn, size) in new[] { (30f, 168f, 44f), (30, 12, 44), (4, -160, 48), (4, -20, 48), (-10, -92, 52) })
            p.Leaf(1, y, size, turn, green.Lit(turn == -92 ? 0.12f : turn is > -90 and < 90 ? 0.05f : -0.08f));
    }

    public static void Bud(Painter p)
    {
        Shade(p, 2, 10, 26, 46);
        p.Strand("M2 58C-4 42 2 34 0 22", stem, 6);
        p.Leaf(-1, 44, 40, -160, green);
        // The rear petal comes first and the two front ones overlap it. The sepals and the ball
        // below then cover the point where all three meet.
        Petal(p, "M0 26C-30 14 -32 -18 0 -56C32 -18 30 14 0 26Z", pink.Lit(-0.1f));
        Petal(p, "M-2 26C-32 16 -28 -14 -8 -42C8 -18 12 8 -2 26Z", pink.Lit(0.12f));
        Petal(p, "M4 26C28 14 26 -10 12 -34C0 -12 -4 8 4 26Z", pink);
        foreach (var (turn, length) in new[] { (-128f, 36f), (-90, 30), (-52, 36) })
            p.Leaf(0, 30, length, turn, green.Lit(0.05f));
        p.Ball(0, 30, 10, new Material(green, Grain.None, Gloss: 0.3f));
    }

    public static void Blossom(Painter p)
    {
        Shade(p, 0, 4, 50, 50);
        // Sepals start at 36 and petals at 0, both 72 apart, so the green tips show in the gaps
        // between petals.
        foreach (var turn in new[] { 36f, 108, 180, 252, 324 })
            using (p.At(0, 0, turn))
                p.Leaf(0, 0, 56, -90, green);
        // Petals 1 and 3 are a little lighter. As five is odd, petals 4 and 0 are neighbours of
        // the same shade.
        for (var i = 0; i < 5; i++)
            using (p.At(0, 0, i * 72))
                Petal(p, "M0 2C-16 -6 -38 -26 -30 -46C-24 -60 -8 -58 0 -49C8 -58 24 -60 30 -46C38 -26 16 -6 0 2Z", pink.Lit(i % 2 * 0.08f), pale: 0.55f);
        using (var heart = Paths.Circle(0, 0, 15))
            p.SoftFill(heart, new(240, 226, 150), 5);
        for (var i = 0; i < 22; i++)
        {
            // The angle is in radians, about 137.5 degrees from one stamen to the next, so they
            // scatter around the heart and do not line up in spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Takes 9, 13.5, 18 and 22.5 in turn, which gives four rings of stamens.
            var far = 9 + i % 4 * 4.5f;
            p.Line(0, 0, sin * far, cos * far, new(206, 160, 62), 1.2f);
            p.Ball(sin * far, cos * far, 2.6f, new Material(new(226, 166, 40), Grain.None));
        }
        // Covers the spot where the 22 stamen lines start.
        p.Ball(0, 0, 6, new Material(new(170, 178, 84), Grain.None));
    }

    public static void Hip(Painter p)
    {
        Shade(p, 2, 14, 36, 40);
        p.Strand("M0 -30C4 -42 0 -50 8 -58", stem, 6);
        p.Leaf(4, -42, 44, 8, green);
        using var fruit = Paths.Parse("M0 -34C26 -34 36 -10 32 12C28 32 14 42 0 42C-14 42 -28 32 -32 12C-36 -10 -26 -34 0 -34Z");
        p.Form(fruit, new Material(red, Grain.None, Gloss: 0.5f), 7, 4);
        using (p.Inside(fruit))
        using (var shine = Paths.Parse("M-18 -14C-23 -2 -22 10 -17 20"))
            p.SoftLine(shine, new(255, 222, 190, 210), 7, 3);
        // The angles lie around 90, which is straight down, so the dried sepals hang from the foot
        // of the fruit. They are painted over it.
        foreach (var turn in new[] { 40f, 66, 90, 114, 140 })
            p.Leaf(0, 38, 22, turn, new(122, 92, 50));
    }

    private static void Petal(Painter p, string outline, SKColor colour, float pale = 0.2f)
    {
        using var petal = Paths.Parse(outline);
        // The gradient is fixed from y 20 to y -56, so an outline must have its foot near 0 and
        // its tip upwards to be shaded rightly. A larger pale lightens the foot, as Blossom does
        // with 0.55.
        p.Blend(petal, new SKPoint(0, 20), new SKPoint(0, -56), colour.Lit(pale), colour, colour.Lit(-0.12f));
        using (p.Inside(petal))
            for (var i = -3; i <= 3; i++)
                p.Line(0, 16, i * 12, -60, colour.Lit(-0.25f).Fade(0.3f), 1.1f);
        p.Line(petal, colour.Lit(-0.45f).Fade(0.65f), 1.6f);
    }

    /// <summary>What it throws on the linen.</summary>
    private static void Shade(Painter p, float x, float y, float across, float down)
    {
        // Moved 5 right and 8 down, as if the light came from the upper left.
        using var shade = Paths.Oval(new SKRect(x - across + 5, y - down + 8, x + across + 5, y + down + 8));
        p.SoftFill(shade, new(60, 40, 30, 80), 10);
    }
}
