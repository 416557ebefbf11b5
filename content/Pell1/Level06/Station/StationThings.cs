/*
 * Models the smaller things of the station: the pump, the air cabinet, three toy-like vehicles,
 * the sleeper in her chair, the signpost and the tumbleweed. Each is a static sculpture built
 * around its own origin, with the ground near y 0 and heights negative, so whoever places it gives
 * the foot and a scale. Colours and helpers such as Red, Steel and Wheel come from the static
 * import of MachineParts. Details are stacked in z, each a little in front of the surface that
 * carries it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What stands at the filling station, and who sleeps there.</summary>
internal static class StationThings
{
    /// <summary>A petrol pump with a round head; an empty hook waits for its nozzle.</summary>
    public static Sculpture Pump { get; } = new Sculpture(c =>
    {
        c.Block(Material.Granite, new(0, -3, 0), new(54, 7, 36), 2);
        c.Cut(Red, "M-21 -5L-19 -104C-18 -114 18 -114 19 -104L21 -5Z", 28, 4);
        c.Block(Cream, new(0, -87, 13.6f), new(29, 28, 3), 1.4f);
        // Three dark windows in a row on the cream plate, at x -8.4, 0 and 8.4.
        for (var i = 0; i < 3; i++)
            c.Block(Rubber, new(-8.4f + i * 8.4f, -89, 15), new(7, 11, 1.4f), 0.5f);
        c.Block(Brass, new(0, -58, 14), new(17, 11, 2), 0.8f);
        c.Block(Red.Lit(-0.14f), new(0, -29, 13.6f), new(29, 32, 2), 1.2f);
        // The neck rises to -116 and the globe's lowest point is -138 + 25 = -113, so they overlap
        // and no gap shows.
        c.Turned(Steel, "M0 -110L9 -110L12 -116L0 -116Z", 0.5f);
        c.Ball(Makings.White, new(0, -138, 0), new Vector3(25, 25, 14));
        c.Ring(Steel, new(0, -138, 0), 24.6f, 2);
        // The drop lies just inside the globe's front, which is at z 14 in the middle, and its own
        // thickness lets it stand out.
        using (c.At(0, -136, 13.4f, scale: 4.2f))
            c.Cut(Rubber,
                "M0 -3.6C1 -1.8 2.2 -0.6 2.2 0.8C2.2 2.2 1.2 3 0 3C-1.2 3 -2.2 2.2 -2.2 0.8C-2.2 -0.6 -1 -1.8 0 -3.6Z", 0.6f,
                0.2f);
        c.Bend(Steel, 1.3f, 1.3f, 0, new(-18, -88, 4), new(-26, -88, 5), new(-30, -87, 6), new(-31, -92, 6));
    }).Seen(-10, 6);

    /// <summary>The red cabinet that gives air, if it likes somebody: an enamel table, a lock of four wheels, a gauge.</summary>
    public static Sculpture AirCabinet { get; } = new Sculpture(c =>
    {
        c.Block(Material.Granite, new(0, -2, 0), new(30, 5, 24), 1.4f);
        c.Rod(Steel, 3.4f, 3.4f, 0, new(0, -3, 0), new(0, -70, 0));
        c.Block(Red, new(0, -112, 0), new(50, 92, 26), 5);
        c.Block(Red.Lit(0.1f), new(0, -112, 13), new(41, 82, 2), 1.4f);
        c.Block(Cream, new(-8, -131, 14.4f), new(20, 33, 1.4f), 0.6f);
        // Two columns by i % 2 and three rows by i / 2: stud 3 sits at x -3.2, y -131.
        for (var i = 0; i < 6; i++)
            c.Ball(Steel, new(-12.6f + i % 2 * 9.4f, -141 + i / 2 * 10, 15.2f), new Vector3(3.2f, 3.2f, 0.8f));
        c.Block(Brass, new(11, -134, 14.4f), new(15, 13, 1.4f), 0.6f);
        // Four wheels at a step of 3.4, each 2.6 wide, side by side on the brass plate.
        for (var i = 0; i < 4; i++)
            c.Block(Cream, new(6 + i * 3.4f, -134, 15.2f), new(2.6f, 7, 0.8f), 0.3f);
        // The tilt of 90 turns these round shapes to face forward: a steel rim of radius 11 and a
        // cream dial of 9.4 that stands out before it.
        using (c.At(0, -90, 14, 0, 90))
        {
            c.Turned(Steel, "M0 -1.4L11 -1.4L11 1L0 1Z", 0.4f);
            c.Turned(Cream, "M0 -2L9.4 -2L9.4 0L0 0Z", 0.3f);
        }
        // The needle is about 8.6 long, so its tip stays within the dial, and at z 16.4 it runs
        // clear of the dial's face.
        c.Rod(Red, 0.7f, 0.5f, 0, new(0, -90, 16.4f), new(5, -97, 16.4f));
    }).Seen(8, 6);

    public static Sculpture Scooter { get; } = new(c =>
    {
        var mint = Glaze(92, 176, 150);
        foreach (var x in new[] { -9f, 10 })
            Wheel(c, x, 0, 4, Cream);
        // The fork starts above the front wheel at x 10 and leans back to the handlebar, whose
        // height at -19.4 follows from its end.
        c.Bend(mint, 1.4f, 1.2f, 0, new(10, -4, 0), new(8.6f, -12, 0), new(7.4f, -19, 0));
        c.Bend(mint, 2.4f, 2.6f, 0, new(7.6f, -10, 0), new(4, -5, 0), new(-4, -5, 0));
        c.Ball(mint, new(-8, -8.4f, 0), new Vector3(7, 4.6f, 3.6f), join: 2);
        c.Block(Rubber, new(-7, -13.4f, 0), new(11, 2.4f, 5), 1);
        c.Rod(Rubber, 0.8f, 0.8f, 0, new(7.4f, -19.4f, -5), new(7.4f, -19.4f, 5));
        c.Ball(Gold, new(9.6f, -16.4f, 0), new Vector3(1.8f, 2.2f, 2.2f));
    });

    public static Sculpture Tractor { get; } = new(c =>
    {
        var green = Glaze(86, 148, 70);
        c.Block(green, new(6, -13, 0), new(18, 8, 9), 1.6f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(10, -17, 0), new(10, -25, 0));
        // The two posts stop at -27, the underside of the red roof.
        foreach (var x in new[] { -11f, 1 })
            c.Rod(green, 0.8f, 0.8f, 0, new(x, -14, 4), new(x, -27, 4));
        c.Block(Red, new(-5, -28, 0), new(16, 2, 12), 0.8f);
        c.Block(Rubber, new(-7, -15, 0), new(7, 6, 6), 1.2f);
        // The with expression makes a copy without glow and leaves the shared Gold as it is. The
        // wheel at the back is the larger one.
        Wheel(c, -7, 5, 9, Gold with { Glow = 0 });
        Wheel(c, 12, 5, 5, Gold with { Glow = 0 });
    });

    public static Sculpture Lorry { get; } = new(c =>
    {
        c.Block(Cream, new(-8, -17, 0), new(34, 20, 14), 1.4f);
        // Its centre lies on the box's front face at z 7, so half of its thickness shows as a
        // raised stripe.
        c.Block(Glaze(66, 116, 176), new(-8, -17, 7), new(26, 5, 0.8f), 0.3f);
        c.Block(Glaze(66, 116, 176), new(17, -13.6f, 0), new(13, 15, 13), 2.4f);
        c.Block(Glass.Lit(-0.2f), new(19.4f, -16.6f, 6.4f), new(6, 5, 0.8f), 0.4f);
        foreach (var x in new[] { -18f, -9, 17 })
            Wheel(c, x, 5.4f, 4, Cream);
    });

    /// <summary>A cap down to her nose. Don't wake her.</summary>
    public static Sculpture Sleeper { get; } = Puppets.Driver.In(new Pose
    {
        Hips = new(0, -36, 4), Lean = -32, LeftFoot = (new(-10, -8, 72), 0), RightFoot = (new(9, -10, 80), -24),
        LeftHand = new(-8, -62, 4), RightHand = new(9, -60, 6), LeftElbow = new(-1, 0, 0), RightElbow = new(1, 0, 0), Grip = 0.3f,
        Nod = 24, Look = 8, Tilt = 6, Face = Expression.Of(Feeling.Glad) with { Lids = 1, Gape = 0, Nod = 0, Tilt = 0 },
    }, (c, _) => c.Put(Furniture.DeckChair)).Seen(-52, 9);

    /// <summary>
    /// Must keep the angles of Sleeper above, because the station shows one in place of the other.
    /// </summary>
    public static Sculpture DeckChair { get; } = Furniture.DeckChair.Seen(-52, 9);

    /// <summary>All ways lead away from here.</summary>
    public static Sculpture Signpost { get; } = new Sculpture(c =>
    {
        Material post = Material.Oak.Lit(0.1f);
        c.Rod(post, 3, 2.6f, 0, new(0, 0, 0), new(1, -150, 0));
        // Side is 1 or -1 and does three things: it picks the arrow's direction, turns the board
        // by 14 that way and mirrors the strokes.
        foreach (var (y, roll, side, colour) in new[] { (-136f, -5f, 1, new SKColor(206, 70, 56)), (-114, 4, -1, new(236, 214, 170)),
            (-94, -9, 1, new(86, 156, 166)) })
            using (c.At(0, y, 3, side * 14, 0, roll))
            {
                c.Cut(new Material(colour, Grain.Wood, 1, 0.5f), side > 0 ? "M-14 -8L38 -8L50 0L38 8L-14 8Z" : "M14 -8L-38 -8L-50 0L-38 8L14 8Z", 3.4f, 0.8f);
                // Slanted strokes stand in for writing. Even ones are 5.2 high and odd ones 3.2,
                // and they run from -4 to 32, clear of the arrow's point.
                for (var i = 0; i < 4; i++)
                    c.Rod(Makings.Dark, 0.9f, 0.9f, 0, new(side * (i * 9 - 4), -2.6f + i % 2, 2), new(side * (i * 9 + 1), 2.6f - i % 2, 2));
            }
        c.Ball(post, new(1, -152, 0), 4);
    });

    /// <summary>It is on its way to somewhere else.</summary>
    public static Sculpture Tumbleweed { get; } = new(c =>
    {
        Material twig = new(new(166, 112, 66), Grain.Wood);
        // Twenty-two rings round one centre, turned by multiples of unequal angles so that they
        // cross in a tangle, without any chance in it. Radii go through 13, 11.3 and 9.6; the
        // centre at height 15 keeps the widest just above the ground.
        for (var i = 0; i < 22; i++)
            using (c.At(0, -15, 0, i * 67, i * 41, i * 23))
                c.Ring(twig.Lit(i % 5 * 0.08f - 0.1f), new(0, 0, i % 4 - 1.5f), 13 - i % 3 * 1.7f, 0.5f);
    });
}
