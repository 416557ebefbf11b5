/*
 * Models small props, each a Sculpture that holds a lambda for shaping it out of clay. Nettle and
 * Mushroom differ: they shape one plant into clay the caller passes in, and Nettles and Mushrooms
 * call them with several numbers to make a group. Up is negative y, so a stalk 30 high ends at y
 * -30. Variety comes from loop indices and plant numbers, not from dice. Parcel puts Tied into
 * itself, so those two must keep the same measurements.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level23.CliffClay;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What is found at the foot of the mountain.</summary>
internal static class CliffFinds
{
    private static readonly Material Wrapping = new(new(214, 176, 122), Grain.Paper, 1, 0.8f), RedTwine = new(new(206, 46, 54), Grain.Cloth), NettleGreen = new(new(126, 176, 88), Grain.None, 1, 0, 0.1f), Chanterelle = new(new(244, 172, 62), Grain.None, 1, 0, 0.2f);

    /// <summary>
    /// One leaf, 12 long and 6 across at its widest, with its root at the origin so that it can be
    /// tilted there. The right side mirrors the left point for point, so a changed tooth has to be
    /// changed twice.
    /// </summary>
    private const string Toothed = "M0 0L-2 -1.6L-1.7 -2.6L-2.9 -3.4L-2.3 -4.6L-3 -5.6L-2 -7L-2.2 -8L-1 -9.4L0 -12L1 -9.4L2.2 -8L2 -7L3 -5.6L2.3 -4.6L2.9 -3.4L1.7 -2.6L2 -1.6Z";

    /// <summary>A crescent for a blade, and a brush at its end for whatever isn't mushroom.</summary>
    public static Sculpture Knife { get; } = new(c =>
    {
        // The parts run into one another to hide the joints: the wood ends at -12 inside the
        // brass, which begins at -11.6, and the blade starts at -13, before the brass ends at
        // -13.4.
        c.Turned(Walnut.Lit(0.24f), "M0 0L2 0C2.9 -3 2.6 -8 2.2 -12L0 -12Z", 0.4f);
        c.Turned(Brass, "M0 -11.6L2.5 -11.6L2.4 -13.4L0 -13.4Z", 0.3f);
        c.Cut(Steel.Lit(0.26f), "M-1.9 -13C-4 -19 -1.6 -27 7.6 -30C4.4 -26 3.6 -19 2.1 -13Z", 0.9f, 0.3f);
        // The eleven hairs span 3 at the handle and 4.2 at the tips, so the brush spreads; the
        // remainders of i deal them into three rows and two lengths.
        for (var i = 0; i < 11; i++)
            c.Rod(Glaze(Cream), 0.5f, 0.3f, 0, new(i * 0.3f - 1.5f, 0, i % 3 * 0.6f - 0.6f), new(i * 0.42f - 2.1f, 4.2f + i % 2 * 0.4f, i % 3 * 0.8f - 0.8f));
        c.Hoop(Brass, -0.2f, 2.2f, 0.5f);
    });

    /// <summary>Like a question mark.</summary>
    public static Sculpture Hook { get; } = new(c =>
    {
        c.Bend(Iron.Lit(0.1f), 1.9f, 1.1f, 0, new(0, 0, 0), new(0, -8, 0), new(6, -15, 0), new(6, -23, 0), new(-1, -27, 0), new(-7, -22, 0));
        for (var turn = 0; turn < 4; turn++)
            c.Hoop(Iron.Lit(0.3f), 1 - turn * 1.6f, 1.9f, 0.5f);
        c.Rod(Iron, 1.7f, 0.6f, 0, new(0, 0, 0), new(0, 5, 0));
        c.Blush(Iron.Lit(0.1f), new(190, 96, 54, 200), new(6, -18, 1), 5);
    });

    /// <summary>A square eye, an arm, and a grip that many hands have made round.</summary>
    public static Sculpture Crank { get; } = new(c =>
    {
        c.Bend(Iron.Lit(0.08f), 2, 1.8f, 0, new(0, 0, 0), new(0, -10, 0), new(0, -21, 0));
        c.Block(Iron.Lit(0.2f), new(0, 0, 0), new(7.4f, 7.4f, 5), 1);
        c.Block(Iron.Lit(0.1f), new(0, 0, -6), new(4.4f, 4.4f, 10), 0.4f);         // it goes into a square hole
        using (c.At(0, -21, 1, 0, 90))
            c.Turned(Glaze(new(206, 56, 46)), "M0 2L1.4 2C2.4 -2 2.6 -10 2 -15L0 -16Z", 0.5f);
        c.Ball(Brass, new(0, -21, -1.6f), new Vector3(2, 2, 1));
    });

    /// <summary>Brown paper, red twine, nine knots.</summary>
    public static Sculpture Parcel { get; } = new(c =>
    {
        c.Block(Wrapping, new(0, -8, 0), new(34, 16, 24), 1.6f);
        // Tied is initialised after Parcel, so it is still null while Parcel's own initialiser
        // runs. It is read only when the lambda is called, and that has to be later.
        c.Put(Tied!);
    });

    /// <summary>Only the twine, as it holds the parcel.</summary>
    public static Sculpture Tied { get; } = new(c =>
    {
        // The paper's faces lie at x ±17, y -16 and z ±12, and the twine runs 0.6 outside them. A
        // parcel of another size needs these numbers changed too.
        foreach (var x in new[] { -9f, 0, 9 })
            c.Rod(RedTwine, 0.8f, 0.8f, 0, new(x, 0, 12.6f), new(x, -16.6f, 12.6f), new(x, -16.6f, -12.6f));
        // These cross at -16.8, a little higher than the others at -16.6, and so lie on top of
        // them.
        foreach (var z in new[] { -7f, 0, 7 })
            c.Rod(RedTwine, 0.8f, 0.8f, 0, new(-17.6f, 0, z), new(-17.6f, -16.8f, z), new(17.6f, -16.8f, z), new(17.6f, 0, z));
        for (var i = 0; i < 9; i++)
        {
            // Finds the crossings of the strands above: i = 5 is column 2, row 1, so x 9 and z 0.
            // The bow belongs to i = 4, the middle one.
            var at = new Vector3(i % 3 * 9 - 9, -17.4f, i / 3 * 7 - 7);
            c.Ball(RedTwine.Lit(0.08f), at, 1.7f);
            if (i == 4)
                c.Bow(RedTwine, at + new Vector3(0, -1.4f, 1), 6);
        }
    });

    /// <summary>A hank of it.</summary>
    public static Sculpture Twine { get; } = new(c =>
    {
        // Steps 0 and 24 are the same point of the oval, which closes each loop. Later loops are
        // wider, less high and further forward, so they lie side by side.
        for (var i = 0; i < 7; i++)
            c.Rod(RedTwine.Lit(i % 3 * 0.07f - 0.07f), 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 25).Select(step =>
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / 24);
                return new Vector3(cos * (4.6f + i * 0.34f), -10 + sin * (9.4f - i * 0.3f), i * 0.7f - 2 + sin * 0.4f);
            })]);
        for (var i = 0; i < 4; i++)
            using (c.At(0, -9 - i * 1.3f, 0, 0, 90))
                c.Ring(RedTwine.Lit(0.1f), default, 6.6f, 0.8f);
        c.Bend(RedTwine, 0.8f, 0.7f, 0, new(5, -8, 3), new(10, -4, 4), new(8, 0, 5), new(13, 1, 5));
    });

    /// <summary>It keeps the form of the tree: a gutter of bark, 46 long.</summary>
    public static Sculpture Bark { get; } = new(c =>
    {
        // The frame stays open until the lambda ends, so both layers are turned by the same 90
        // degrees and their length runs along x.
        using var along = c.At(0, 0, 0, 90);
        c.Cut(Lime, "M-14 -12C-13 2 13 2 14 -12L11.4 -12C10.4 -1.6 -10.4 -1.6 -11.4 -12Z", 46, 0.5f);
        // It is 0.6 longer than the bark, so 0.3 stands out at each end and the end faces don't
        // coincide.
        c.Cut(Sap, "M-11.8 -12C-10.6 -0.8 10.6 -0.8 11.8 -12L10 -12C9 -3 -9 -3 -10 -12Z", 46.6f, 0.4f);
    });

    public static Sculpture Bast { get; } = new(c =>
    {
        for (var i = 0; i < 13; i++)
        {
            var (x, z) = (i * 1.1f - 6.6f, i % 3 * 1.4f - 1.4f);
            // x runs from -6.6 to 6.6 over the strips, but at y -19 only 0.4 of it is used. That
            // gathers them to ±2.64, where the hoops go round, and they spread again on both
            // sides.
            c.Bend(Sap.Lit(i % 4 * 0.05f - 0.1f), 1, 0.7f, 0, new(x * 1.5f, 2 + i % 3, z), new(x * 1.2f, -10, z * 1.6f), new(x * 0.4f, -19, z), new(x * 1.3f, -28, z * 1.6f), new(x * 1.7f + 2, -38 + i % 3 * 2, z));
        }
        for (var i = 0; i < 3; i++)
            c.Hoop(Sap.Lit(0.06f), -18 - i * 1.5f, 4, 0.9f);
    });

    /// <summary>A bundle, held by one of its own.</summary>
    public static Sculpture Rods { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root, with a steady turn of 2.4 radians, scatters the canes evenly over a round
            // bundle. Cane 0 stands straight in the middle; cane 6 is about 3.7 out.
            var far = MathF.Sqrt(i) * 1.5f;
            Vector3 low = new(sin * far * 1.4f, 0, cos * far), neck = new(sin * far * 0.9f, -22, cos * far * 0.8f), top = new(sin * far * 2.4f, -62 - i % 4 * 3, cos * far);
            // Ends at the very point where the tip begins, and at the same thickness of 1.6, so
            // the change of material makes no step.
            c.Bend(Cane.Lit(i % 4 * 0.06f - 0.24f), 2, 1.6f, 0, low, neck, Vector3.Lerp(neck, top, 0.5f));
            c.Bend(CaneTip.Lit(i % 3 * 0.05f - 0.1f), 1.6f, 0.7f, 0, Vector3.Lerp(neck, top, 0.5f), top);
            for (var bud = 0; bud < 3; bud++)                                                                                                     // they had just begun to blossom
                c.Ball(White, Vector3.Lerp(neck, top, 0.45f + bud * 0.22f) + new Vector3(bud % 2 * 4 - 2, 0, 2), new Vector3(1.7f, 2.6f, 1.7f));
        }
        for (var i = 0; i < 3; i++)
            c.Hoop(RedTwine, -20 - i * 1.6f, 5, 0.9f);
    });

    /// <summary>One stalk with its teeth. They greet first.</summary>
    public static void Nettle(Clay c, Vector3 at, float high, int number, float young = 0)
    {
        var lean = number % 5 - 2f;
        c.Bend(Frond.Lit(-0.2f), 0.8f, 0.5f, 0, at, at + new Vector3(lean * 0.4f, -high / 2, 0), at + new Vector3(lean, -high, 0));
        // Each tier is turned 45 degrees against the one below, and the fifth sits at the very
        // top. Going up, the tilt falls from 59 to 31 degrees and the scale from 0.79 to 0.51 for
        // a stalk 34 high. The outer frame finds the place on the stalk and the inner one tilts
        // and shrinks the leaf, so their order matters.
        for (var tier = 1; tier <= 5; tier++)
            for (var side = 0; side < 4; side++)
                using (c.At(at.X + lean * tier / 5f, at.Y - high * tier / 5, at.Z, side * 90 + tier * 45 + number * 20))
                using (c.At(0, 0, 0.5f, 0, 66 - tier * 7, 0, high / 34 * (0.86f - tier * 0.07f)))
                    c.Cut(NettleGreen.Lit((tier + side) % 3 * 0.07f + tier * 0.02f - 0.1f + young), Toothed, 0.4f, 0.1f);
    }

    public static Sculpture Nettles { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.5f))
            Nettle(c, default, 30, 2, 0.14f);
        using (c.At(9, 0, -3, 0, 0, 16))
            Nettle(c, default, 30, 3, 0.06f);
    });

    /// <summary>
    /// The number alone decides turn, shade and tilt; five in a row tilt by -10, -5, 0, 5 and 10
    /// degrees. The frame stays open to the end, so the gills tip with the cap. They follow its
    /// outline by hand-set points, and a new outline needs new ones.
    /// </summary>
    public static void Mushroom(Clay c, Vector3 at, float size, int number)
    {
        using var place = c.At(at.X, at.Y, at.Z, number * 50, 0, number % 5 * 5 - 10, size);
        c.Turned(Chanterelle.Lit(number % 3 * 0.05f), "M0 0L1.3 0C1.6 -3 1.8 -5 5 -8.4C5.8 -9.4 5 -10.2 3.8 -9.6C2 -8.4 1 -7.6 0 -7.4Z", 0.4f);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Rod(Chanterelle.Lit(-0.14f), 0.3f, 0.4f, 0, new(sin * 1.7f, -3, cos * 1.7f), new(sin * 2.5f, -5.6f, cos * 2.5f), new(sin * 4.7f, -8.2f, cos * 4.7f));
        }
    }

    public static Sculpture Mushrooms { get; } = new(c =>
    {
        foreach (var (i, (x, z, size)) in new[] { (-5f, 0f, 1.1f), (4, -2, 1.3f), (0, 4, 0.9f), (8, 3, 0.8f), (-9, 4, 0.8f) }.Index())
            Mushroom(c, new(x, 0, z), size, i);
    });
}
