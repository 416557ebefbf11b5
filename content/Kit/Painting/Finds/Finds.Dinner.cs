/*
 * Models food and tableware, with a crab among them, as static Sculpture properties whose lambdas
 * build each piece on a builder c. Clusters such as florets, foam and seeds come from loops that
 * turn an index into an angle, a height and a size. Hollows are carved by shapes passed with cut:
 * true, so the solid must come first and whatever lies in the hollow afterwards. Marks on curved
 * surfaces are placed through c.Skin, which needs the body already built. The sculptures share no
 * state.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from table and vegetable patch.</summary>
public static partial class Finds
{
    public static Sculpture Chili { get; } = new(c =>
    {
        using var leaning = c.At(0, -1, 0, 0, 0, 22);
        // The radius grows along the bend from 0.3 at the tip to 2.9 under the stalk, so the order
        // of the points decides which end is thick.
        c.Bend(Glass(new(222, 72, 48)), 0.3f, 2.9f, 0, new(-4.4f, 0, 0), new(-2, -2.4f, 0), new(0, -7, 0), new(0, -13, 0));
        c.Ball(Green, new(0, -14.6f, 0), new Vector3(2.8f, 1.5f, 2.8f));
        c.Bend(Green, 0.9f, 0.7f, 0.5f, new(0, -15, 0), new(0.2f, -18, 0), new(2, -20, 0));
        foreach (var x in new[] { -5.6f, -3, -0.4f })                    // it is hot
            c.Bend(Glaze(Apricot), 0.7f, 0.15f, 0, new(x - 2, -1.6f, 2), new(x - 3, -3, 2.4f), new(x - 2, -4.6f, 2));
    });

    public static Sculpture Broccoli { get; } = new(c =>
    {
        var (stem, head) = (Glaze(new(150, 186, 102)), Glaze(new(82, 138, 74)));
        c.Rod(stem, 2.6f, 2.4f, 0, new(0, -2.4f, 0), new(0, -8, 0));
        foreach (var x in new[] { -1, 1 })
            c.Rod(stem, 1.6f, 1.3f, 1, new(x, -6, 0), new(x * 5, -11, 0));
        // The first tuple is written with floats throughout because an array's element type must
        // be the type of one of its elements. The others mix int and float in different places,
        // and neither of their types converts to the other, so without the suffixes on the zeros
        // this would not compile.
        foreach (var (x, y, z, size) in new[] { (0f, -15.4f, 0f, 4.4f), (-5.4f, -12.6f, 0, 3.6f), (5.4f, -12.6f, 0, 3.6f),
            (0, -12.6f, 3.6f, 3.4f) })
            for (var i = 0; i < 18; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // Walks down a ball from its top: up is 1 at i = 0, 0 at i = 13 and about -0.31 at
                // i = 17, and across is the matching radius of a unit sphere. For size 4.4 the
                // floret at i = 13 sits 3.52 from the centre with a radius of 1.85. 13f avoids
                // integer division, and Max keeps the root from turning into NaN should up ever
                // exceed 1.
                var up = 1 - i / 13f;
                var across = MathF.Sqrt(MathF.Max(0, 1 - up * up));
                c.Ball(head.Lit(i % 3 * 0.08f), new(x + sin * across * size * 0.8f, y - up * size * 0.7f,
                    z + cos * across * size * 0.8f), size * 0.42f, i == 0 ? 0 : 0.2f);
            }
    });

    public static Sculpture Peanut { get; } = new(c =>
    {
        var shell = Glaze(new(222, 174, 106));
        using var lying = c.At(0, -3.8f, 0, -12, 0, 66);
        c.Rod(shell, 3.4f, 2.5f, 0, new(0, 4, 0), new(0, 0, 0));
        c.Rod(shell, 2.5f, 3.8f, 1, new(0, 0, 0), new(0, -5, 0));
        // Carves the shell after both halves exist. The nuts are added further down because they
        // reach into the carved space and would be cut away if they were there already.
        foreach (var (y, size) in new[] { (4f, 2.5f), (-4.6f, 2.8f) })                  // cracked: two nuts sit in it
            c.Ball(shell.Lit(0.2f), new(0, y, 3.6f), new Vector3(size, size * 1.1f, 2.4f), cut: true);
        // Creases along the shell, traced point by point with Skin. turn is in degrees, and
        // dividing by 57.3 makes radians. Rays start on the core between y -5 and 4; for points
        // past that the surplus tilts the ray, so y = 6 starts at 4 with 0.8 of tilt and wraps
        // round the end. The angles leave the front free for the crack.
        foreach (var turn in new[] { -80, -52, 52, 80 })
            c.Bend(shell.Lit(-0.25f), 0.25f, 0.25f, 0, [.. new[] { 6f, 3, 0, -3, -6, -8 }
                .Select(y => c.Skin(new(0, Math.Clamp(y, -5, 4), 0), new(MathF.Sin(turn / 57.3f),
                    (y - Math.Clamp(y, -5, 4)) * 0.4f, MathF.Cos(turn / 57.3f))))]);
        foreach (var (y, size) in new[] { (4f, 1.7f), (-4.6f, 2) })
            c.Ball(Glaze(new(176, 84, 56)), new(0, y, 1.7f), new Vector3(size, size * 1.2f, size * 0.9f));
    });

    public static Sculpture Salt { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 12);
        c.Turned(Glass(new(206, 222, 226)), "M0 0L4 0C4.8 -1 4 -8 3.4 -11L0 -11Z", 0.3f);
        c.Turned(White, "M0 -1L4.3 -1L4.3 -5.4L0 -5.8Z", 0.25f);
        c.Turned(Steel.Lit(0.2f), "M0 -11L3.9 -11L3.6 -13C3 -14.6 1.4 -15 0 -15Z", 0.3f);
        // Six holes found by looking from inside the cap outwards and steeply up. The direction
        // has a length of about 2.94, so Skin is given a heading here and not a unit vector.
        foreach (var at in Circle(6, 1.7f, 0))
            c.Ball(Dark, c.Skin(new(0, -12, 0), at + new Vector3(0, -2.4f, 0)), new Vector3(0.42f, 0.3f, 0.42f));
        foreach (var y in new[] { -9.2f, -7.6f })
            c.Hoop(Glaze(Teal), y, y < -8 ? 3.9f : 4.1f, 0.3f);
        // i * 5 % 4 is taken from left to right and cycles through 0, 1, 2, 3, so z steps from 2
        // to 5 and the grains lie scattered, not in a row.
        for (var i = 0; i < 9; i++)
            c.Block(White, new(5.4f + i * 0.8f, -0.9f + i * 0.12f, 2 + i * 5 % 4), new(0.8f, 0.7f, 0.8f), 0.2f);
    });

    public static Sculpture Butter { get; } = new(c =>
    {
        c.Block(Glaze(Sky), new(0, -0.9f, 0), new(20, 1.8f, 12), 0.8f);
        c.Block(Glaze(new(250, 222, 116)), new(-1, -4.6f, 0), new(13, 5.6f, 7.4f), 0.8f);
        c.Block(Glaze(new(250, 222, 116)), new(6.8f, -2.2f, 0), new(1.5f, 5.6f, 7.2f), 0.5f);
        c.Blossom(Glaze(new(254, 236, 150)), Glaze(new(246, 206, 90)), new(-2, -4.6f, 3.8f), 2);
        using (c.At(10, -10.6f, 1.6f, 0, 0, 242))
        {
            c.Cut(Steel.Lit(0.15f), "M-1.2 0L1 0L1.4 -8C1 -9.6 -0.4 -10 -1.2 -9.6Z", 0.6f, 0.2f);
            c.Rod(Oak, 1.1f, 1.3f, 0, new(0, 0.4f, 0), new(0, 6, 0));
        }
    });

    public static Sculpture Ham { get; } = new(c =>
    {
        using var leaning = c.At(0, -5.4f, 0, -16, 0, 58);
        c.Rod(Glaze(new(190, 92, 66)), 5.2f, 2, 0, new(0, 1, 0), new(0, -9, 0));
        // Fat, meat and bone are stacked at the cut end, each narrower and reaching further out
        // than the last: to y 6.2, 6.7 and 7. That leaves a visible rim of the layer beneath.
        c.Ball(Glaze(new(246, 214, 190)), new(0, 3.6f, 0.6f), new Vector3(4.4f, 2.6f, 4.4f));
        c.Ball(Glaze(new(214, 110, 96)), new(0, 4.2f, 0.8f), new Vector3(3.8f, 2.5f, 3.8f));
        c.Ball(Glaze(Cream), new(0, 6, 1.2f), new Vector3(1.3f, 1, 1.3f));
        c.Rod(Glaze(Cream), 1.1f, 1.1f, 0, new(0, -9, 0), new(0, -15, 0));
        foreach (var x in new[] { -1.2f, 1.2f })
            c.Ball(Glaze(Cream), new(x, -15.4f, 0), 1.6f, join: 0.4f);
        c.Bow(Glaze(Teal), new(0, -10.4f, 1.8f), 3.6f);
    });

    public static Sculpture Kiwi { get; } = new(c =>
    {
        var peel = new Material(new(150, 110, 66), Grain.Stone, 1, 0.9f);
        using (c.At(-4, -4.2f, -2, 20, 0, 80))
            c.Ball(peel, default, new Vector3(4.2f, 5.4f, 4.2f));
        using var half = c.At(4, -5, 3.4f, 12, -8);
        // Turned spins around y, so this inner frame tips the half peel by 90 degrees to open
        // towards the viewer. It closes before the flesh, which is flat in z already.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(peel, "M0 4C4 3 5 1 5 0L0 0Z", 0.2f);
        c.Ball(Glaze(new(146, 186, 74)), default, new Vector3(4.8f, 4.8f, 0.6f));
        c.Ball(Glaze(new(232, 234, 184)), new(0, 0, 0.4f), new Vector3(1.5f, 1.9f, 0.5f));
        // Circle lays its points out in x and z, while the cut face lies in x and y, so the ring's
        // z is passed as y.
        foreach (var at in Circle(16, 2.7f, 0))
            c.Ball(Dark, new(at.X, at.Z, 0.55f), new Vector3(0.28f, 0.28f, 0.2f));
        for (var i = 0; i < 12; i++)
            using (c.At(0, 0, 0.5f, 0, 0, i * 30 + 11))
                c.Rod(Glaze(new(196, 216, 130)), 0.14f, 0.08f, 0, new(0, -1.8f, 0), new(0, -4, 0));
    });

    public static Sculpture Champagne { get; } = new(c =>
    {
        using var leaning = c.At(0, -0.4f, 0, 0, 0, 14);
        c.Turned(Glass(new(66, 112, 84)), "M0 0L4.2 0C4.8 -1 4.8 -10 4.4 -13C3 -17 1.9 -18 1.7 -23L0 -23Z", 0.3f);
        c.Turned(Brass, "M0 -19L2.2 -19L2.1 -24L0 -24Z", 0.25f);
        c.Turned(Glaze(Cream), "M0 -4L4.85 -4L4.85 -10L0 -10Z", 0.2f);
        using (c.At(0, -7, 5))
            c.Cut(Glaze(Mustard), Cog(5, 1, 2.4f, 0.05f), 0.7f, 0.15f);
        // Foam that thins as it rises: from i = 0 to 12 the radius falls from 1.6 to 0.76, the
        // sideways reach grows from 0.6 to 3.24 and y climbs from -24.4 to -29.44. The depth stays
        // within 1.4, which keeps the plume flat.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(Glaze(new(248, 240, 220)), new(sin * (0.6f + i * 0.22f), -24.4f - i * 0.42f, cos * 1.4f), 1.6f - i * 0.07f,
                i == 0 ? 0 : 0.2f);
        }
        using (c.At(4.4f, -33, 0, 0, 0, 30))
            c.Turned(Cork, "M0 2L1.3 2L1.5 -0.4L2.3 -1.4L2 -3L0 -3.4Z", 0.25f);
    });

    public static Sculpture Crab { get; } = new(c =>
    {
        var shell = Glaze(new(230, 118, 70));
        c.Ball(shell, new(0, -5.4f, 0), new Vector3(7.6f, 4.2f, 5));
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 3; i++)
                c.Bend(shell.Lit(-0.1f), 0.9f, 0.4f, 0, new(side * 5, -4, 2 - i * 2),
                    new(side * (9 - i * 0.4f), -5.4f, 3 - i * 3), new(side * (11.4f - i * 0.6f), -0.5f, 4 - i * 3.4f));
            c.Bend(shell, 1.1f, 1.2f, 0, new(side * 6, -6.4f, 2), new(side * 10, -8, 3), new(side * 10, -12, 3));
            using (c.At(side * 10, -14, 3, 0, 0, side * -12))
            {
                c.Ball(shell, default, new Vector3(3, 3.6f, 1.9f));
                // Opens the pincer by carving a wedge from the claw's middle past its top. It must
                // follow the ball, and its thickness of 9 goes right through the claw's 3.8.
                c.Cut(shell, "M-0.9 0L0.9 0L0.5 -6L-0.5 -6Z", 9, 0.1f, cut: true);
            }
            c.Rod(shell, 0.5f, 0.5f, 0, new(side * 1.8f, -8.4f, 2.6f), new(side * 2.2f, -11.4f, 3));
            c.Ball(White, new(side * 2.2f, -12, 3), 1.3f);
            c.Ball(Dark, new(side * 2, -12, 4.1f), 0.65f);
        }
        // A smile laid on the shell: the height is -4.4 at x 0 and -4.4 - 4 * 0.25 = -5.4 at x 2
        // or -2, so the corners turn up.
        c.Bend(Dark, 0.35f, 0.35f, 0,
            [.. new[] { -2f, -1, 0, 1, 2 }.Select(x => c.Skin(new(x, -4.4f - x * x * 0.25f, 0), Vector3.UnitZ))]);
    });
}
