/*
 * Builds small 3D toys out of simple solids, each held in a static property whose initialiser
 * hands a Sculpture a lambda that shapes the clay c it receives. Height runs along negative y with
 * the floor near y = 0, so a ball of radius 6 that rests on the ground is centred at y = -6. Order
 * matters inside a lambda: a carving ball follows the shapes it bites into, and Skin is asked for
 * surface points after the body they lie on has been added. A using around At or Along limits a
 * moved, turned or scaled frame to the calls inside it. Nested and Cube hold the shapes that one
 * model repeats at several sizes.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from playground, gym and toy shop.</summary>
public static partial class Finds
{
    public static Sculpture RollerSkate { get; } = new(c =>
    {
        var (boot, trim) = (Glaze(Sky), Glaze(Mustard));
        c.Rod(boot, 5.2f, 4.2f, 0, new(-4.4f, -20, 0), new(-4.4f, -10, 0));
        c.Ball(boot, new(1, -8.4f, 0), new Vector3(9.4f, 4.4f, 4.3f), join: 3);
        c.Ball(boot, new(7.6f, -7.6f, 0), new Vector3(5, 3.6f, 4.4f), join: 2);
        // Carves the ankle opening instead of adding to the boot, so it must follow the shapes
        // above. The hollow reaches down to -26 + 8 = -18, and the Dark disc at -20.4 then covers
        // it.
        c.Ball(boot, new(-4.4f, -26, 0), new Vector3(4.4f, 8, 4.4f), join: 0.5f, cut: true);
        c.Hoop(trim, -21.4f, 4.9f, 0.9f, -4.4f);
        c.Ball(Dark, new(-4.4f, -20.4f, 0), new Vector3(4.4f, 1, 4.4f));
        c.Sole(Dark, -5, 1.8f, 1);
        foreach (var x in new[] { -6.4f, 8 })
        {
            c.Block(Steel, new(x, -3.6f, 0), new(3, 2.4f, 4), 0.4f);
            foreach (var side in new[] { -1, 1 })
                using (c.At(x, -2.4f, side * 3.8f, 0, 90))
                {
                    c.Turned(Glaze(Apricot), "M0 -1.3L2.2 -1.3L2.2 1.3L0 1.3Z", 0.5f);
                    // The hub bead sits 1.8 out along the axle, past the wheel's half width of
                    // 1.3. Multiplying by side puts it on opposite faces of the left and right
                    // wheels.
                    c.Ball(Steel, new(0, side * -1.8f, 0), new Vector3(0.9f, 0.5f, 0.9f));
                }
        }
        c.Ball(Glaze(Apricot), new(13.6f, -4, 0), new Vector3(1.9f, 1.7f, 2));
        // The laces follow the slope of the boot and then climb the shaft. The offsets run 3, 1.8,
        // 0.6 and 0, and Max stops the last one from going behind the shaft's centre at x = -4.4.
        for (var i = 0; i < 4; i++)
            c.Lace(White, new(-4.4f + MathF.Max(0, 3 - i * 1.2f), -10.4f - i * 2.4f, 0), new(1, -0.4f, 0));
        using (c.At(-5, -14.4f, 4.4f))
            c.Cut(trim, Cog(5, 1.1f, 2.7f, 0.05f), 1.2f, 0.2f);
    });

    public static Sculpture Sled { get; } = new(c =>
    {
        foreach (var z in new[] { -5.4f, 5.4f })
        {
            // The lower stretch lies at y = -1.2 with a thickness radius of 1.2, so the runner
            // just touches the floor before it curls up at the front.
            c.Bend(Walnut, 1.2f, 1.2f, 0, new(-13, -1.2f, z), new(-4, -1.2f, z), new(6, -1.2f, z), new(12, -3.4f, z),
                new(15, -9, z), new(12.6f, -14, z), new(9.4f, -13.4f, z));
            foreach (var x in new[] { -10, -1, 7 })
                c.Rod(Walnut, 1, 1, 0, new(x, -1.6f, z), new(x, -8.4f, z));
        }
        // Planks 2.9 wide are set 3.2 apart, from z = -4.8 to 4.8, which leaves a gap of 0.3
        // between neighbours.
        for (var i = 0; i < 4; i++)
            c.Block(i % 2 == 0 ? Glaze(Mustard) : Oak.Lit(0.15f), new(-2, -9.4f, -4.8f + i * 3.2f), new(24, 1.8f, 2.9f), 0.7f);
        c.Rod(Walnut, 1.2f, 1.2f, 0, new(13, -13.4f, -6.4f), new(13, -13.4f, 6.4f));
        c.Block(Glaze(Teal), new(-4.6f, -12.2f, 0), new(12, 4, 9.4f), 1.8f);
        // The straps are 0.3 taller and deeper than the cushion, so they stand 0.15 proud on each
        // side. At equal sizes the surfaces would coincide.
        foreach (var x in new[] { -7.6f, -1.6f })
            c.Block(Glaze(Cream), new(x, -12.2f, 0), new(1.3f, 4.3f, 9.7f), 0.6f);
        c.Bend(Glaze(Cream), 0.6f, 0.6f, 0, new(13, -13, 6), new(18, -8, 7), new(19, -1, 8), new(14, -0.7f, 10),
            new(9, -0.7f, 9), new(4, -0.7f, 11));
    });

    public static Sculpture Baseball { get; } = new(c =>
    {
        var ball = new Material(new(242, 234, 214), Grain.None, 1, 0, 0.2f);
        c.Ball(ball, new(0, -6, 0), 6);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 11; i++)
            {
                // Eleven steps of 0.26 sweep from -1.3 to 1.3 radians. The sideways part is 0.43
                // in the middle and about 0.88 at the ends, so the two seams bow towards each
                // other at the front of the ball.
                var (sin, cos) = MathF.SinCos(-1.3f + i * 0.26f);
                var seam = c.Skin(new(0, -6, 0), new(side * (1.05f - cos * 0.62f), sin, cos * 0.9f + 0.1f));
                c.Rod(Glaze(new(206, 84, 62)), 0.24f, 0.24f, 0, seam + new Vector3(-0.8f, -0.5f, 0), seam,
                    seam + new Vector3(0.8f, -0.5f, 0));
            }
        // Sorry about the window.
        foreach (var (x, z, turn, lean, size) in new[] { (8f, 3f, 20f, 18f, 1f), (10.4f, 1, -30, -24, 0.7f),
            (-8.4f, 3.4f, 40, -14, 0.75f) })
            using (c.At(x, -0.3f, z, turn, -10, lean, size))
                c.Cut(Glass(new(158, 208, 222)), "M-2.4 0L2 0L0.6 -6.4Z", 0.5f, 0.1f);
    });

    public static Sculpture BoxingGlove { get; } = new(c =>
    {
        var leather = new Material(new(164, 58, 84), Grain.None, 1, 0, 0.6f);
        // This has no block of its own, so the tilt of 8 holds until the lambda ends and
        // everything below leans together. The lift of 0.6 roughly makes up for the edge of the
        // cuff that the tilt lowers, 4.8 * sin 8° = 0.67.
        using var leaning = c.At(0, -0.6f, 0, 0, 0, 8);
        c.Rod(leather, 4.4f, 4.8f, 0, new(0, -6, 0), new(0, -10, 0));
        c.Ball(leather, new(0.6f, -15.6f, 0), new Vector3(6.8f, 6.4f, 5.6f), join: 2.6f);
        c.Bend(leather, 2.4f, 2.2f, 0.5f, new(-4, -9.4f, 2.4f), new(-7.4f, -12.4f, 2.6f), new(-6.4f, -17, 3));
        // The finger crease is traced by five Skin lookups on the front of the glove, so it has to
        // come after the leather shapes and will follow them if they are resized.
        c.Bend(leather.Lit(-0.3f), 0.25f, 0.25f, 0, [.. new[] { -5f, -2.6f, 0, 2.6f, 5 }
            .Select(x => c.Skin(new(x + 0.6f, -14, 0), new(0, 0.1f, 1)))]);
        c.Turned(White, "M0 0L4.8 0L4.5 -6.4L0 -6.4Z", 0.5f);
        // Each pass lays one cross, 1.7 above the last. The top one ends at y = -6, just under the
        // bow at -6.6, and z = 5 keeps the laces outside the cuff, whose radius is at most 4.8.
        for (var i = 0; i < 3; i++)
        {
            c.Rod(Dark, 0.35f, 0.35f, 0, new(-1.4f, -1.4f - i * 1.7f, 5), new(1.4f, -2.6f - i * 1.7f, 5));
            c.Rod(Dark, 0.35f, 0.35f, 0, new(1.4f, -1.4f - i * 1.7f, 5), new(-1.4f, -2.6f - i * 1.7f, 5));
        }
        c.Bow(Glaze(Mustard), new(0, -6.6f, 5.4f), 2.6f);
    });

    public static Sculpture RunningShoe { get; } = new(c =>
    {
        var (body, trim) = (Glaze(Mint), Glaze(Navy));
        c.Rod(body, 4.4f, 4, 0, new(-5.6f, -6.4f, 0), new(-6.2f, -10, 0));
        c.Ball(body, new(0, -6.4f, 0), new Vector3(7, 4.6f, 4.1f), join: 3);
        c.Ball(body, new(6.4f, -5.2f, 0), new Vector3(6, 3.5f, 4.5f), join: 2.4f);
        c.Ball(body, new(-6.4f, -15.6f, 0), new Vector3(3.6f, 5, 2.9f), join: 0.3f, cut: true);
        c.Hoop(trim, -12, 3.7f, 0.8f, -6.2f);
        c.Ball(Dark, new(-6.2f, -11.8f, 0), new Vector3(3.4f, 0.7f, 3.4f));
        c.Rod(White, 1.8f, 1.6f, 0, new(-0.4f, -10, 0), new(-2, -14.4f, 0));
        c.Sole(White, -2.2f, 2.8f, 0.96f);
        c.Sole(Glaze(Apricot), -0.7f, 1.4f, 0.98f);
        // Both ends of a stripe are looked up on the shoe's +z side, so the stripes keep to its
        // surface and appear on that side alone.
        for (var i = 0; i < 3; i++)
            c.Rod(trim, 0.8f, 0.8f, 0, c.Skin(new(-3.4f + i * 2.6f, -5, 0), Vector3.UnitZ),
                c.Skin(new(-1.4f + i * 2.4f, -8.4f + i * 0.6f, 0), new(0, -0.2f, 1)));
        for (var i = 0; i < 3; i++)
            c.Lace(White, new(1.4f + i * 1.8f, -6, 0), new(0.1f, -1, 0));
        foreach (var side in new[] { -1, 1 })          // very fast
            for (var i = 0; i < 3; i++)
                using (c.At(-9, -7.4f, side * 3.4f, side * 20, side * 8, -62 + i * 24))
                    c.Ball(White, new(0, -4.6f + i * 0.7f, 0), new Vector3(1.5f, 4.9f - i * 0.7f, 0.7f));
    });

    public static Sculpture Trophy { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L5.6 0L5 -4L0 -4Z", 0.4f);
        c.Block(Brass, new(0, -2.2f, 5.2f), new(5, 2, 0.8f), 0.3f);
        c.Turned(Brass, "M0 -4L3.8 -4L1.2 -6L1 -9C5.6 -10.4 7 -15 7.2 -20L0 -20Z", 0.35f);
        c.Hoop(Brass.Lit(0.12f), -20.2f, 7.2f, 0.6f);
        // The cup is a solid turned shape, so this flat mound of soil at the rim is what makes it
        // look filled. Its radius of 6.8 stays inside the rim's 7.2.
        c.Ball(new(new(88, 60, 46), Grain.Stone, 1, 1), new(0, -20.4f, 0), new Vector3(6.8f, 0.8f, 6.8f));
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 0.9f, 0.7f, 0, new(side * 7.2f, -18.4f, 0), new(side * 11.6f, -19, 0), new(side * 11.4f, -13.4f, 0),
                new(side * 5.6f, -12, 0));
        using (c.At(0, -15.4f, 7.1f, 0, 8))
            c.Cut(Glaze(Teal), Cog(5, 1.1f, 2.9f, 0.05f), 0.9f, 0.2f);
        // First prize, second use.
        foreach (var (x, top, tint) in new[] { (-3, -26.4f, Cream), (3.4f, -27.4f, Pink), (0.2f, -24.4f, Lilac) })
        {
            // Stems start at 0.4 of their flower's x, so they rise close together from the soil
            // and fan out. The one at x = -3 starts at -1.2.
            c.Rod(Green, 0.45f, 0.45f, 0, new(x * 0.4f, -20, 0), new(x, top, 0));
            c.Blossom(Glaze(tint), Glaze(Mustard), new(x, top, 0.6f), 3.3f);
        }
    });

    /// <summary>One of them, shut.</summary>
    internal static void Nested(Clay c, float x, float z, float scale, SkiaSharp.SKColor shawl, SkiaSharp.SKColor dress)
    {
        // Scaling happens about the doll's foot at y = 0, so a doll of any size still stands on
        // the floor.
        using var there = c.At(x, 0, z, 0, 0, 0, scale);
        var (cloth, face) = (Glaze(shawl), Glaze(new(246, 212, 176)));
        c.Turned(Glaze(dress), "M0 0L4 0C6.4 -2 6 -8 4.6 -9.4L0 -9.4Z", 0.3f);
        // The shawl starts at -8.6 while the dress runs up to -9.4. The hoop at -8.8 covers that
        // overlap, so move the three together.
        c.Turned(cloth, "M0 -8.6L5.2 -8.6C5 -10.4 3.6 -11 3.6 -12.4C4.6 -15 2.6 -18 0 -18Z", 0.3f);
        c.Hoop(Glaze(Mustard), -8.8f, 5.3f, 0.35f);
        c.Ball(face, new(0, -13.8f, 1.9f), new Vector3(3.3f, 3.4f, 2.9f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Glaze(Cocoa), 0.6f, 0.5f, 0.3f, new(0, -16.5f, 3.7f), new(side * 1.7f, -15.9f, 3.6f), new(side * 2.9f, -14.2f, 3.3f));
            c.Ball(Dark, new(side * 1.1f, -13.9f, 4.7f), new Vector3(0.35f, 0.45f, 0.25f));
            c.Blush(face, new(226, 110, 96, 190), new(side * 1.9f, -12.8f, 4.1f), 0.9f);
        }
        c.Bend(Glaze(new(190, 76, 70)), 0.17f, 0.17f, 0, new(-0.8f, -12.5f, 4.6f), new(0, -12.2f, 4.6f), new(0.8f, -12.5f, 4.6f));
        c.Blossom(Glaze(Cream), Glaze(Mustard), new(0, -4.8f, 5.6f), 2.7f);
    }

    public static Sculpture NestingDolls { get; } = new(c =>
    {
        // A doll is 18 high at scale 1, so these stand 18, about 13 and about 8.3 high.
        Nested(c, -7, 0, 1, Teal, Mustard);
        Nested(c, 3.4f, 2, 0.72f, Plum, Sky);
        Nested(c, 10.4f, 4, 0.46f, Apricot, Teal);
    });

    public static Sculpture Skittles { get; } = new(c =>
    {
        foreach (var (x, z, roll) in new[] { (-5f, -2f, -5f), (3.4f, -2.6f, 22f) })
            using (c.At(x, -0.4f, z, 0, 0, roll))
            {
                c.Turned(White, "M0 0L2.2 0C4.6 -4 4 -8 2 -12C1.4 -14 2.8 -15.6 2.2 -17.6C1.8 -19 0.8 -19.4 0 -19.4Z", 0.3f);
                c.Hoop(Glaze(Teal), -12, 2.2f, 0.45f);
                c.Hoop(Glaze(Teal), -13.6f, 2, 0.4f);
            }
        var ball = new Material(Navy, Grain.None, 1, 0, 0.9f);
        c.Ball(ball, new(1.4f, -4.8f, 6), 4.8f);
        // Directions from the ball's centre, not positions: Skin turns them into points on its
        // surface. They give two finger holes side by side and a third below, each a dark ball
        // half sunk into the surface.
        foreach (var (x, y) in new[] { (0.1f, -0.5f), (0.5f, -0.5f), (0.32f, -0.14f) })
            c.Ball(Dark.Lit(-0.5f), c.Skin(new(1.4f, -4.8f, 6), new(x, y, 1)), 0.7f);
    });

    private static void Cube(Clay c, Material m, Material pip, float size)
    {
        c.Block(m, default, new(size), size * 0.16f);
        // Pips are centred just under the face, at 0.49 of the size against 0.5, and are 0.04
        // deep, so they show as low domes. For size 8 the centre is at 3.92, the face at 4 and the
        // dome's top at 4.24.
        var (at, half) = (size * 0.26f, size * 0.49f);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1) })
            c.Ball(pip, new(x * at, y * at, half), new Vector3(size * 0.09f, size * 0.09f, size * 0.04f));
        // The diagonal puts three pips on top. The sides skip the middle step, which leaves two
        // each, and the extra side factor mirrors their diagonal.
        foreach (var i in new[] { -1, 0, 1 })
        {
            c.Ball(pip, new(i * at, -half, i * at), new Vector3(size * 0.09f, size * 0.04f, size * 0.09f));
            foreach (var side in new[] { -1, 1 })
                if (i != 0)
                    c.Ball(pip, new(side * half, i * at, side * i * at), new Vector3(size * 0.04f, size * 0.09f, size * 0.09f));
        }
    }

    public static Sculpture Dice { get; } = new(c =>
    {
        using (c.At(-4, -4, 0, 24))
            Cube(c, White, Dark, 8);
        // Rolled by 22, a cube of 6.4 reaches 3.2 * (cos 22° + sin 22°) = 4.17 below its centre,
        // hence the height of 4.2. The unrolled one needs only half its size, 4.
        using (c.At(5.4f, -4.2f, 2, -18, 0, 22))
            Cube(c, Glaze(Teal), White, 6.4f);
    });

    public static Sculpture EightBall { get; } = new(c =>
    {
        var black = new Material(new(50, 46, 60), Grain.None, 1, 0, 0.9f);
        c.Ball(black, new(0, -6, 0), 6);
        using (c.At(0.4f, -6.8f, 0, 4, -8))
        {
            c.Ball(White, new(0, 0, 3.2f), new Vector3(3.3f, 3.3f, 3.1f));
            // The two rings make the figure 8. The upper one comes down to -0.95 + 0.75 = -0.2 and
            // the lower one up to 0, close enough for their strokes to merge.
            c.Ring(Dark, new(0, -0.95f, 6.1f), 0.75f, 0.28f);
            c.Ring(Dark, new(0, 0.95f, 6), 0.95f, 0.3f);
        }
        using (c.At(7, -0.9f, 4.4f, -30))
        {
            c.Block(Glaze(Sky), default, new(2.4f, 2, 2.4f), 0.3f);
            c.Ball(Glaze(Sky).Lit(0.3f), new(0, -1, 0), new Vector3(0.9f, 0.4f, 0.9f));
        }
    });

    /// <summary>
    /// A 10 by 10 piece centred on the origin, with tabs at the top and right and sockets at the
    /// bottom and left. Each socket is the opposite tab moved by 10, for example -8.6 + 10 = 1.4,
    /// so change them in pairs.
    /// </summary>
    private const string Jigsaw =
        "M-5 -5L-1.3 -5C-3.2 -8.6 3.2 -8.6 1.3 -5L5 -5L5 -1.3C8.6 -3.2 8.6 3.2 5 1.3L5 5L1.3 5C3.2 1.4 -3.2 1.4 -1.3 5L-5 5L-5 " +
        "1.3C-1.4 3.2 -1.4 -3.2 -5 -1.3Z";

    public static Sculpture Puzzle { get; } = new(c =>
    {
        using var leaning = c.At(0, -5.6f, 0, 0, -12, -9);
        c.Cut(Oak.Lit(0.15f), Jigsaw, 1.8f, 0.3f);
        // The same outline at 0.95, moved forward, leaves a border of bare oak around the picture.
        using (c.At(0, 0, 0.7f, scale: 0.95f))
            c.Cut(Glaze(Sky), Jigsaw, 1.2f, 0.3f);
        // The dip in this hill's lower edge rises to y = 1.6, clear of the socket, which reaches
        // up to 2.3. Without it the hill would fill the socket.
        c.Cut(Glaze(Moss), "M-4.6 4.6L-1.5 4.6C-2.4 2.4 -1 1.6 0 1.6C1 1.6 2.4 2.4 1.5 4.6L4.6 4.6L4.6 1.6C2 0 -1 0.4 -4.6 2Z",
            3, 0.15f);
        c.Ball(Glaze(Mustard), new(2.4f, -2, 1.4f), new Vector3(1.5f, 1.5f, 0.5f));
        c.Ball(White, new(-2, -3.2f, 1.4f), new Vector3(1.7f, 0.7f, 0.4f));
    });

    public static Sculpture Racket { get; } = new(c =>
    {
        using (c.At(0, -0.6f, 0, 0, 0, 20))
        {
            Vector3 Rim(float turn) => new(MathF.Sin(turn) * 6.2f, -24 - MathF.Cos(turn) * 7.8f, 0);
            for (var i = 0; i < 7; i++)
            {
                // Strings end on the rim's ellipse, with 38.4 and 60.8 standing for 6.2² and 7.8².
                // At i = 0, across is -4.8 and the half length is 7.8 * √0.4 = 4.93. Keep across
                // below 6.2 and up below 7.8, or the square root gives NaN.
                var (across, up) = ((i - 3) * 1.6f, (i - 3) * 2);
                c.Rod(White, 0.2f, 0.2f, 0, new(across, -24 - 7.8f * MathF.Sqrt(1 - across * across / 38.4f), 0),
                    new(across, -24 + 7.8f * MathF.Sqrt(1 - across * across / 38.4f), 0));
                c.Rod(White, 0.2f, 0.2f, 0, new(-6.2f * MathF.Sqrt(1 - up * up / 60.8f), -24 + up, 0.1f),
                    new(6.2f * MathF.Sqrt(1 - up * up / 60.8f), -24 + up, 0.1f));
            }
            // Seventeen points for sixteen steps: the last repeats the first and closes the loop.
            c.Bend(Oak.Lit(0.1f), 0.95f, 0.95f, 0, [.. Enumerable.Range(0, 17).Select(i => Rim(i * MathF.Tau / 16))]);
            // The throat starts on the rim, whose lower edge at x = 3.4 is at about y = -17.5, and
            // both arms meet at the top of the handle.
            foreach (var side in new[] { -1, 1 })
                c.Bend(Oak.Lit(0.1f), 0.8f, 0.9f, 0, new(side * 3.4f, -17.4f, 0), new(side * 1.2f, -14, 0), new(0, -10, 0));
            c.Rod(Glaze(Teal), 1.4f, 1.2f, 0, new(0, -0.8f, 0), new(0, -10.6f, 0));
            for (var i = 0; i < 5; i++)
                using (c.At(0, -1.8f - i * 1.9f, 0, 0, 78))
                    c.Ring(Glaze(Teal).Lit(-0.2f), default, 1.35f, 0.25f);
        }
        c.Ball(new(new(206, 216, 88), Grain.Stone, 1, 0.8f), new(-5.6f, -3, 3), 3);
        c.Bend(White, 0.3f, 0.3f, 0, [.. new[] { -1.2f, -0.6f, 0, 0.6f, 1.2f }
            .Select(x => c.Skin(new(-5.6f, -3, 3), new(x, x * x * 0.6f - 0.5f, 1)))]);
    });

    public static Sculpture Rocket { get; } = new(c =>
    {
        var tin = Glaze(new(232, 226, 212));
        // The fins stand 120 degrees apart. Their straight edges lie on the axis inside the body,
        // and their tips reach y = 0, lower than the nozzle at -0.6, so the rocket stands on them.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, 30 + i * 120))
                c.Cut(Glaze(Teal), "M0 -12L0 -3L8 0C8 -5 5.6 -9 0 -13Z", 1.6f, 0.4f);
        c.Turned(tin, "M0 -3L3 -3C6 -9 5 -18 0 -24Z", 0.3f);
        c.Turned(Glaze(Apricot), "M0 -18.4L3.9 -18.4C3 -21 1.4 -23 0 -24.6Z", 0.35f);
        c.Turned(Steel, "M0 -0.6L3.2 -0.6L2.4 -3.4L0 -3.4Z", 0.3f);
        c.Hoop(Brass, -7, 4.7f, 0.35f);
        c.Ball(Glass(new(96, 150, 184)), new(0, -13.4f, 4), new Vector3(2, 2, 1.1f));
        c.Ring(Brass, new(0, -13.4f, 4.6f), 2.1f, 0.5f);
        c.Ball(Brass, new(0, -25, 0), 0.8f);
    });

    public static Sculpture Football { get; } = new(c =>
    {
        c.Ball(new(new(240, 234, 220), Grain.None, 1, 0, 0.3f), new(0, -7, 0), 7);
        for (var i = 0; i < 12; i++)
        {
            // The patches sit where an icosahedron has its corners: two rings of five, the second
            // turned by half a step of 36 degrees, and then the two poles. 0.894 and 0.447 make
            // each ring direction about one unit long.
            var (sin, cos) = MathF.SinCos(i % 5 * MathF.Tau / 5 + (i < 5 ? 0 : MathF.PI / 5) + 0.3f);
            var way = i == 10 ? -Vector3.UnitY : i == 11 ? Vector3.UnitY
                : new Vector3(sin * 0.894f, i < 5 ? -0.447f : 0.447f, cos * 0.894f);
            // The last vector is tilted a little off vertical so that it is not parallel to way at
            // the poles, where it could not settle the patch's turn. Sinking the centre to 6.8 of
            // the ball's 7 beds the flat patch into the curve.
            using (c.Along(new Vector3(0, -7, 0) + way * 6.8f, way, Vector3.Normalize(new(0.13f, 1, 0.21f))))
            using (c.At(0, 0, 0, 0, 90))
                c.Cut(Dark, "M0 -2.3L2.2 -0.7L1.35 1.9L-1.35 1.9L-2.2 -0.7Z", 0.8f, 0.25f);
        }
        c.Leaf(Green, new(5.6f, -12, 2), 3, 20, 0, 40);
    });

    public static Sculpture FishOnWheels { get; } = new(c =>
    {
        var wood = Glaze(Apricot);
        c.Block(Oak, new(0, -3.4f, 0), new(17, 1.6f, 7), 0.5f);
        foreach (var x in new[] { -5.6f, 5.6f })
            foreach (var side in new[] { -1, 1 })
                using (c.At(x, -2.4f, side * 4, 0, 90))
                {
                    c.Turned(Glaze(Teal), "M0 -0.8L2 -0.8L2 0.8L0 0.8Z", 0.4f);
                    c.Ball(Brass, new(0, side * -1.2f, 0), new Vector3(0.7f, 0.4f, 0.7f));
                }
        c.Rod(Oak, 0.8f, 0.8f, 0, new(0, -4, 0), new(0, -7, 0));
        c.Cut(wood, "M9.6 -11C6 -17 -3 -17 -7 -11.6L-13 -16.4C-12 -12.6 -12 -9.4 -13 -5.6L-7 -10.4C-3 -5 6 -5 9.6 -11Z", 3.6f,
            1.2f);
        c.Cut(Glaze(Teal), "M-3.4 -14.8C-1 -20 3 -19.4 4.4 -15.2Z", 2, 0.4f);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 3 - row % 2; i++)
                c.Ball(White, new(-4 + row * 2.2f, -13 + i * 2.2f + row % 2 * 1.1f, 2.1f), new Vector3(1.1f, 1, 0.5f));
        c.Ball(White, new(5.4f, -12.4f, 2), new Vector3(1.7f, 1.7f, 0.7f));
        c.Ball(Dark, new(5.8f, -12.3f, 2.6f), new Vector3(0.8f, 0.8f, 0.4f));
        c.Bend(Glaze(Cream), 0.4f, 0.4f, 0, new(8.4f, -3.4f, 0), new(11, -1, 2), new(14, -0.5f, 3), new(17, -0.5f, 1),
            new(20, -0.5f, 3));
        c.Ball(Glaze(Mustard), new(20.4f, -1, 3), 1.2f);
    });
}
