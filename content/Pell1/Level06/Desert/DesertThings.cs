/*
 * Models the objects of the desert road from simple solids: rods, balls, blocks, outlines with a
 * thickness and profiles spun round an axis. A sculpture is given a function that works on a Clay;
 * heights are negative, zero is the ground, and c.At moves, turns and scales what follows until it
 * is disposed. Single things are static properties, while OilTin, Canister, JackOf and Fan build a
 * new sculpture at each call for the state asked for. Static initialisers run from top to bottom,
 * so the shared materials and the marbles stay above the sculptures that read them. Roller is the
 * exception, painted flat with a Painter.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What can be carried on the road to the gorge. Each is made once, for room, close-up and bar.</summary>
internal static class DesertThings
{
    /// <summary>How high the middle of a fan or a propeller is when it stands on its blades.</summary>
    public const float Axle = 10.4f;

    /// <summary>
    /// Multiplying a coordinate by these gives a mirrored pair from one line of code.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    /// <summary>
    /// "with" changes a copy, so the extra gloss of Chrome does not reach the shared steel.
    /// </summary>
    private static readonly Material Chrome = Material.Steel.Lit(0.3f) with { Gloss = 1 }, Iron = Material.Iron.Lit(0.2f),
        Yellow = Glaze(new(228, 174, 52)), Blue = Glaze(new(56, 112, 182)), Bottle = Glaze(new(70, 140, 82)),
        Scarlet = Glaze(new(194, 52, 44)), Felt = Cloth(new(190, 44, 50)), String = Cloth(new(214, 190, 150)),
        Tweed = new(new(150, 122, 92), Grain.Cloth, 1.4f);

    /// <summary>Of her tool roll.</summary>
    public static Material Canvas { get; } = Cloth(new(150, 156, 108));

    /// <summary>
    /// Smooth paint: no grain, and a little gloss.
    /// </summary>
    public static Material Enamel(SKColor color) => new(color, Grain.None, Gloss: 0.35f);

    /// <summary>The gate key, on something that no pocket takes.</summary>
    public static Sculpture GateKey { get; } = new(c =>
    {
        // The middle is 16 up and the radius is 11, so the hubcap floats from 5 to 27 above the
        // ground and leaves room for the key below it.
        Hubcap(c, new(0, -16, 0), 11, DesertCars.Turquoise);
        // The cord starts in front of the hubcap's middle and ends at -9, just where the bow of
        // the key begins. Move one and the other must follow.
        c.Bend(Scarlet, 0.4f, 0.4f, 0, new(0, -16, 3), new(3.4f, -13.6f, 4), new(6, -11, 3.4f), new(6.4f, -9, 3.2f));
        using (c.At(6.4f, -8.6f, 3.2f, 0, 0, -12))
            Key(c);
    });

    /// <summary>It hangs by its bow.</summary>
    private static void Key(Clay c)
    {
        // The origin lies just inside the top of the bow, so a caller places the key by the point
        // it hangs from, and a roll swings it about that point. GateKey and ShedKey both rely on
        // this.
        c.Ring(Brass, new(0, 1.2f, 0), 1.5f, 0.5f);
        c.Rod(Brass, 0.6f, 0.55f, 0.4f, new(0, 2.8f, 0), new(0, 8.4f, 0));
        c.Block(Brass, new(1.1f, 7.6f, 0), new(2.2f, 1, 0.8f), 0.2f);
        c.Block(Brass, new(0.9f, 5.8f, 0), new(1.7f, 0.9f, 0.8f), 0.2f);
    }

    /// <summary>One that looks at the viewer.</summary>
    public static void Hubcap(Clay c, Vector3 at, float radius, SKColor ring, float turn = 0, float nod = 0)
    {
        // The parts below are drawn lying flat with a radius of 10. The 90 degrees tip them up to
        // face the viewer, so a more negative height comes out nearer to the viewer, and radius /
        // 10 brings them to size: 11 gives a scale of 1.1.
        using var place = c.At(at.X, at.Y, at.Z, turn, 90 + nod, 0, radius / 10);
        c.Turned(Chrome, "M0 -0.8L7.4 -0.8L8.6 -1.6C9.6 -1.6 10 -0.8 10 0L0 0Z", 0.2f);
        c.Turned(Dark, "M0 -1L7 -1L7 -0.4L0 -0.4Z", 0.1f);
        c.Hoop(Enamel(ring), -1.4f, 7.8f, 0.7f);
        // Five spokes, 72 degrees apart, each with a dark nut at its inner end. The nuts sit at
        // -2.2, a little proud of the middle cap that ends at -2, or the cap would swallow them.
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.Rod(Chrome, 1.2f, 0.9f, 0, new(sin * 1.6f, -1.3f, cos * 1.6f), new(sin * 7.2f, -1.3f, cos * 7.2f));
            c.Ball(Dark, new(sin * 2.4f, -2.2f, cos * 2.4f), new Vector3(0.55f, 0.4f, 0.55f));
        }
        c.Turned(Chrome.Lit(-0.1f), "M0 -2L3.2 -2L3.2 -1L0 -1Z", 0.2f);
    }

    /// <summary>
    /// The same hubcap for a flat picture, built anew at each call. It stands on its rim with a
    /// radius of 10, so it is put down at y + radius to bring its middle to y: for y = 100 and a
    /// radius of 30 the foot is at 130 and the width 60.
    /// </summary>
    public static void Hubcap(Painter p, float x, float y, float radius, SKColor ring) =>
        p.Put(new Sculpture(c => Hubcap(c, new(0, -10, 0), 10, ring)).Seen(0, 0), x, y + radius, radius * 2, Footing.Free);

    public static Sculpture Brush { get; } = new(c =>
    {
        var wood = Oak.Lit(0.12f);
        c.Rod(wood, 1.2f, 1.5f, 0, new(-12.5f, -8.8f, 0), new(-7, -8.2f, 0), new(-3, -7.2f, 0));
        c.Block(wood, new(4.8f, -6.4f, 0), new(17, 2.6f, 5.4f), 1.1f, join: 1.2f);
        c.Ring(Dark, new(-12, -8.8f, 1.1f), 0.5f, 0.2f);
        // 42 bristles make three rows of 14. For i = 15, x is 1 and z is 0, the second bristle of
        // the middle row. The tips are set wider than the roots (1.26 against 1.12, 2.2 against
        // 1.6), so the brush flares, and the remainders vary shade and length without chance: for
        // i = 1 the shade is 0.14 and the tip ends 0.75 higher.
        for (var i = 0; i < 42; i++)
        {
            var (x, z) = (i % 14, i / 14 - 1);
            c.Rod(Blue.Lit(i * 5 % 3 * 0.12f - 0.1f), 0.6f, 0.7f, 0, new(-2.6f + x * 1.12f, -5.4f, z * 1.6f),
                new(-3.4f + x * 1.26f, -0.6f - i * 7 % 4 * 0.25f, z * 2.2f));
        }
    });

    public static Sculpture Pliers { get; } = new(c =>
    {
        // One pass for each half, handle and jaw.
        foreach (var side in Sides)
        {
            c.Bend(Scarlet, 1.3f, 1.35f, 0, new(side * 0.9f, -14.6f, 0), new(side * 3.4f, -11, 0), new(side * 3.9f, -6, 0),
                new(side * 2.9f, -1.4f, 0));
            // An outline is text and cannot be multiplied by side, so the jaw is written twice,
            // with the sign of each x turned round. A change to one needs the same change in the
            // other.
            c.Cut(Steel.Lit(0.1f), side > 0 ? "M-0.6 -14.6C2 -15 3.4 -17 3 -20C2.6 -23 1 -25 0.1 -26L0.1 -19Z"
                : "M0.6 -14.6C-2 -15 -3.4 -17 -3 -20C-2.6 -23 -1 -25 -0.1 -26L-0.1 -19Z", 2.2f, 0.5f);
        }
        // The rivet is turned to face the viewer and covers the place where the two halves meet.
        using (c.At(0, -16.4f, 1, 0, 90))
            c.Turned(Chrome, "M0 -0.9L1.3 -0.9L1.7 0L0 0Z", 0.2f);
        // Grooves across the jaws. The jaws are 2.2 thick, so 1.1 puts the grooves right on the
        // front.
        for (var i = 0; i < 4; i++)
            c.Rod(Dark, 0.14f, 0.14f, 0, new(-1, -20 - i * 1.1f, 1.1f), new(1, -20 - i * 1.1f, 1.1f));
    });

    /// <summary>Cloth with pockets, half rolled up, and somebody's whole workshop in it.</summary>
    public static Sculpture ToolRoll { get; } = new Sculpture(c =>
    {
        var thread = Cloth(new(226, 190, 130));
        // The tools stand in front of this cloth and behind the pockets made further down.
        c.Block(Canvas.Lit(-0.1f), new(0, -9, -1), new(32, 17, 1.6f), 0.7f);
        using (c.At(-11, -6, 1))                         // a spanner
        {
            c.Rod(Chrome, 1.1f, 1.1f, 0, default, new(0, -12, 0));
            c.Cut(Chrome, "M-1.4 -11C-4 -13 -4.4 -16 -3 -19L-1.4 -16L1.4 -16L3 -19C4.4 -16 4 -13 1.4 -11Z", 1.6f, 0.3f);
        }
        // Only the handle is modelled. Its lower end is at -10, just under the pocket's edge at
        // -10.6, so no blade is ever seen.
        using (c.At(-4, -12, 1))                         // a screwdriver
            c.Turned(Makings.Glaze(new(214, 58, 46)), "M0 2L1 2L1.4 -1L2.1 -3L2.1 -9L1.2 -10.4L0 -10.4Z", 0.3f);
        foreach (var side in Sides)                      // pliers
            c.Bend(Makings.Glaze(new(62, 118, 190)), 1, 1.1f, 0, new(3.4f + side * 0.6f, -10, 1), new(3.4f + side * 2.4f, -16, 1), new(3.4f + side * 1.8f, -22, 1));
        // The pockets are 7.3 apart, at -11.2, -3.9 and 3.4, to meet the spanner at -11, the
        // screwdriver at -4 and the pliers at 3.4. A tool that moves needs its pocket to move too.
        for (var i = 0; i < 3; i++)
        {
            c.Block(Canvas.Lit(i % 2 * 0.1f + 0.06f), new(-11.2f + i * 7.3f, -5.6f, 1.4f), new(7, 10, 2.6f), 0.9f);
            c.Stitches(thread, 4, new(-14 + i * 7.3f, -9.6f, 2.8f), new(-8.4f + i * 7.3f, -9.6f, 2.8f), 0.24f);
        }
        // The origin is moved to the axis of the roll, so the hoops of wire, at 4.3, lie just over
        // the cloth at 4.2.
        using (c.At(12, 0, 1.4f))                        // the rest is still rolled up
        {
            c.Rod(Canvas.Lit(0.04f), 4.2f, 4.2f, 0, new(0, -3.6f, 0), new(0, -14.4f, 0));
            for (var i = 0; i < 5; i++)                  // wire, and its twisted ends
                c.Hoop(Chrome, -6.4f - i * 1.3f, 4.3f, 0.4f);
            // Both ends start at the middle hoop, at -9. Their x changes sign on the way up, so
            // the two cross each other twice and look twisted.
            foreach (var side in Sides)
                c.Bend(Chrome, 0.4f, 0.3f, 0, new(0, -9, 4.4f), new(side * 0.8f, -10.4f, 5.6f), new(side * -0.7f, -12, 6.2f), new(side * 1.4f, -13.6f, 6.6f));
        }
    }).Seen(0, 12);

    /// <summary>Yellow, with a drop of oil on it.</summary>
    public static Sculpture OilTin(bool isOpen) => new Sculpture(c =>
    {
        // The front face is at 4.5, half of the depth, and that is where the sign goes.
        c.Block(Yellow, new(0, -8.6f, 0), new(15, 17, 9), 1.1f);
        c.Block(Yellow, new(0, -18, 0), new(7, 4, 5), 1.4f, join: 2.6f);
        foreach (var y in new[] { -1, -16.4f })
            c.Block(Yellow.Lit(-0.2f), new(0, y, 0), new(15.6f, 1, 9.6f), 0.5f);
        Sign(c, new(0, -8.8f, 4.5f), new(12, 12), Enamel(new(74, 50, 44)), Yellow.Lit(0.2f));
        // The neck carries either a spout, bent to the right and up to -26, or a flat cap. Nothing
        // else depends on isOpen.
        if (isOpen)
            c.Bend(Chrome, 1.4f, 0.5f, 0, new(0, -19, 0), new(0.6f, -22, 0), new(4, -24.6f, 0), new(8, -26, 0));
        else
            using (c.At(0, -19.4f, 0))
                c.Turned(Iron, "M0 0L2.4 0L2.4 -3.4L0 -3.4Z", 0.4f);
        c.Blush(Yellow, new(120, 66, 40, 170), new(6, -3, 5), 4);
    }).Seen(-16, 12);

    /// <summary>Blue, with a drop of water on it.</summary>
    public static Sculpture Canister(bool isOpen) => new Sculpture(c =>
    {
        // The top right corner is sliced off at about 45 degrees, and the filler opening further
        // down is rolled by 45 to stand square on that slope.
        c.Cut(Blue, "M-9.6 0L-9.6 -17.4L-6 -20L5 -20L9.6 -15.6L9.6 0Z", 8, 1.4f);
        foreach (var x in new[] { -5.6f, -1 })
            c.Rod(Blue.Lit(-0.1f), 0.8f, 0.8f, 0, new(x, -19, 0), new(x, -23.4f, 0));
        c.Rod(Blue.Lit(0.1f), 1.1f, 1.1f, 0, new(-7.4f, -23.8f, 0), new(1.4f, -23.8f, 0));
        // Two ribs that cross at a height of 9, just behind the middle of the sign.
        foreach (var side in Sides)
            c.Rod(Blue.Lit(-0.16f), 0.7f, 0.7f, 0, new(-7.4f, side * 7.4f - 9, 4), new(7.4f, -side * 7.4f - 9, 4));
        Sign(c, new(0, -9, 4.2f), new(9.4f, 9.4f), Blue.Lit(0.45f), Blue.Lit(-0.3f));
        // Open shows a short neck with a dark, flattened ball as its hole; closed shows a brass
        // cap, wider and taller than that neck.
        using (c.At(7, -18, 0, 0, 0, 45))
            if (isOpen)
            {
                c.Turned(Blue, "M0 1L2.3 1L2.3 -1.6L0 -1.6Z", 0.3f);
                c.Ball(Dark, new(0, -1.7f, 0), new Vector3(1.7f, 0.4f, 1.7f));
            }
            else
                c.Turned(Brass, "M0 1L2.7 1L2.7 -2.6L0 -2.6Z", 0.5f);
    }).Seen(-16, 12);

    /// <summary>A plate with a drop on it.</summary>
    private static void Sign(Clay c, Vector3 at, Vector2 size, Material plate, Material drop)
    {
        // OilTin and Canister share this, so their signs differ only in size and colour. The
        // origin is the middle of the plate.
        using var place = c.At(at.X, at.Y, at.Z);
        c.Block(plate, default, new(size.X, size.Y, 0.9f), 0.4f);
        // The drop is 6.6 high as drawn and grows with the plate: a plate of 12 gives a scale of
        // 1.33 and a drop of 8.8, a plate of 9.4 a drop of about 6.9.
        using (c.At(0, 0.6f, 0.5f, scale: size.Y / 9))
            c.Cut(drop,
                "M0 -3.6C1 -1.8 2.2 -0.6 2.2 0.8C2.2 2.2 1.2 3 0 3C-1.2 3 -2.2 2.2 -2.2 0.8C-2.2 -0.6 -1 -1.8 0 -3.6Z", 0.9f,
                0.3f);
    }

    /// <summary>On a string, as the scarecrow wears it.</summary>
    public static Sculpture ShedKey { get; } = new(c =>
    {
        // The loop begins and ends at the same point, or the string would show a gap at the top.
        // Its lowest point, at -10, meets the bow of the key.
        c.Bend(String, 0.4f, 0.4f, 0, new(0, -23, 0), new(-3, -21.4f, 0.3f), new(-2.9f, -16, 0.4f),
            new(0, -10, 0.6f), new(2.9f, -16, 0.4f), new(3, -21.4f, 0.3f), new(0, -23, 0));
        using (c.At(0, -9.4f, 0.6f, 0, 0, 4, 1.1f))
            Key(c);
    });

    public static Sculpture Wheel { get; } = new(c => DesertCars.Tyre(c, DesertCars.Pink));

    /// <summary>
    /// The order decides the place of each marble round the lid. MarbleBox asks for five places and
    /// looks up one entry for each, so a shorter list would make it throw.
    /// </summary>
    public static readonly (string Name, string Sign, SKColor Glass)[] Marbles =
        [("red", "sun", new(220, 62, 48)), ("green", "oak-leaf", new(58, 158, 84)), ("blue", "drop", new(52, 106, 214)),
            ("pink", "spiral-shell", new(232, 122, 172)), ("yellow", "polar-star", new(238, 184, 46))];

    /// <summary>Five marbles rattle in it.</summary>
    public static Sculpture MarbleBox { get; } = new Sculpture(c =>
    {
        c.Turned(Oak, "M0 0L11 0L11.4 -8L0 -8Z", 0.6f);
        c.Hoop(Brass, -1.4f, 11.3f, 0.4f);
        c.Turned(Walnut, "M0 -7.6L12.2 -7.6L12.2 -10L0 -10Z", 0.6f);
        c.Hoop(Brass, -10, 10, 0.35f);
        // The lid ends at -10 and the marbles have their middles at -10.2, so about half of each
        // stands out. The flat dark ball under each one makes the hollow it sits in. All this is
        // on top, hence the steep view of 56 degrees.
        foreach (var (i, at) in Circle(5, 6.8f, -10.2f).Index())
        {
            c.Ball(Dark, at, new Vector3(2.9f, 0.3f, 2.9f));
            c.Ball(Glass(Marbles[i].Glass), at, 2.1f);
        }
        c.Ball(Brass, new(0, -10.4f, 0), 1.3f);
    }).Seen(0, 56);

    /// <summary>An iron cross for nuts of four sizes.</summary>
    public static Sculpture Wrench { get; } = new(c =>
    {
        var iron = Steel.Of(new(150, 160, 176));
        // The cross is built round its middle. An arm of 8 and a socket of 3 make 11, so at this
        // height the lowest socket just touches the ground.
        using var middle = c.At(0, -11, 0);
        // The arm with no roll points straight up, and it alone gets a scarlet socket.
        foreach (var (i, roll) in new[] { 0, 90, 180, 270 }.Index())
            using (c.At(0, 0, 0, 0, 0, roll))
            {
                c.Rod(iron, 1, 1, i == 0 ? 0 : 0.5f, new(0, 0, 0), new(0, -8, 0));
                using (c.At(0, -8, 0))
                {
                    c.Turned(i == 0 ? Scarlet : iron.Lit(0.2f), "M0 0L1.7 0L1.7 -3L0 -3Z", 0.3f);
                    c.Ball(Dark, new(0, -3, 0), new Vector3(1.1f, 0.5f, 1.1f));
                }
            }
        c.Ball(iron.Lit(0.1f), default, new Vector3(1.9f, 1.9f, 1.6f));
    });

    /// <param name="high">How far it is wound up, in centimetres from the ground to its head.</param>
    public static Sculpture JackOf(float high) => new(c =>
    {
        // An arm is taken as 10 long, so half the height and the reach to the side are the two
        // short sides of a right triangle: high = 12 gives a reach of 8, high = 16 one of 6. The
        // floor of 9 keeps the reach at 3 from about 19 upwards, and past 20 it also spares the
        // root a negative number.
        var (middle, reach) = (-high / 2, MathF.Sqrt(MathF.Max(9, 100 - high * high / 4)));
        c.Block(Bottle.Lit(-0.2f), new(0, -0.8f, 0), new(12.4f, 1.6f, 7), 0.5f);
        // Each side is a pair of bent arms, front and back, with the elbow at half height, where
        // the ball joins them.
        foreach (var side in Sides)
        {
            foreach (var z in new[] { -1.7f, 1.7f })
                c.Rod(Bottle, 0.95f, 0.95f, 0, new(side * 1.4f, -1.6f, z), new(side * reach, middle, z),
                    new(side * 1.4f, -high + 1.6f, z));
            c.Ball(Steel, new(side * reach, middle, 0), new Vector3(1.5f, 1.5f, 3));
        }
        // The screw passes through both elbows and sticks out 1.4 on either side, so it grows
        // longer as the jack is wound down.
        c.Rod(Chrome, 0.6f, 0.6f, 0, new(-reach - 1.4f, middle, 0), new(reach + 1.4f, middle, 0));
        // Centred 0.9 below the top and 1.8 thick, so the upper face is exactly at the height
        // asked for.
        c.Block(Bottle.Lit(0.1f), new(0, -high + 0.9f, 0), new(7.2f, 1.8f, 5.6f), 0.6f);
    });

    public static Sculpture Nozzle { get; } = new(c =>
    {
        // OldNozzle repeats the grip, the guard and the start of this spout, so that the two look
        // alike. Change the shape in both.
        c.Bend(Chrome, 1.5f, 1.2f, 0, new(9, -15.6f, 0), new(17, -15.8f, 0), new(22.6f, -13, 0), new(25, -6.6f, 0));
        c.Rod(Brass, 2.7f, 2.3f, 0, new(9, -14.4f, 0), new(6.4f, -8, 0), new(4.4f, -1.6f, 0));
        c.Ball(Brass, new(9.6f, -15, 0), new Vector3(4, 2.9f, 2.9f), join: 1);
        // Two quarter turns lay the ring's axis along the spout, so that it sits round it like a
        // collar.
        using (c.At(13.4f, -15.7f, 0, 90, 90))
            c.Turned(Scarlet, "M0 -0.8L2.2 -0.8L2.2 0.8L0 0.8Z", 0.3f);
        // The guard runs from the body back to the foot of the grip. The trigger in the next line
        // hangs inside it, with its lower end free.
        c.Bend(Brass, 0.6f, 0.6f, 0, new(12, -12.6f, 0), new(14.4f, -8, 0), new(12, -3.4f, 0), new(6.4f, -2.4f, 0));
        c.Bend(Scarlet, 0.6f, 0.5f, 0, new(10.8f, -12.4f, 0), new(11.4f, -8, 0), new(9.4f, -5.4f, 0));
    });

    /// <summary>Bent like a step. Its socket is where it is put.</summary>
    public static Sculpture JackHandle { get; } = new Sculpture(c =>
    {
        // The socket is at the origin and the rest runs to the right and downwards, so the handle
        // hangs lower than the point where it is put.
        c.Bend(Steel.Lit(0.1f), 0.8f, 0.8f, 0, new(0, 0, 0), new(13, 0, 0), new(15.4f, 1.6f, 0), new(15.4f, 6.4f, 0),
            new(17.8f, 8.2f, 0), new(26, 8.2f, 0));
        c.Rod(Bottle, 1.3f, 1.2f, 0, new(20, 8.2f, 0), new(27.4f, 8.2f, 0));
        c.Block(Chrome, default, new(2.4f, 2.6f, 2.6f), 0.3f);
    }).Seen(0, 0);

    /// <summary>
    /// Both the number of places round the hub and the count that makes Fan draw a new one.
    /// </summary>
    public const int Blades = 6;

    /// <param name="blades">The old one has kept one.</param>
    public static Sculpture Fan(int blades = Blades) => new Sculpture(c =>
    {
        // From here the origin is the axle, so a roll carries a blade round it.
        using var middle = c.At(0, -Axle, 0);
        // A full set of blades gets clean steel and an enamelled ring; any other count gets rusty
        // paint throughout.
        var paint = blades == Blades ? Steel.Lit(0.1f) : new Material(new(150, 108, 84), Grain.Stone, 1, 0.6f);
        c.Ring(blades == Blades ? Enamel(DesertCars.Turquoise) : paint.Lit(-0.1f), default, 9.8f, 0.75f);
        // Goes through all the places, 60 degrees apart, and fills those past the count with a
        // broken stump: Fan(1) has one blade and five stumps. The else belongs to the if, not to
        // the using between them.
        for (var i = 0; i < Blades; i++)
            using (c.At(0, 0, 0, 0, 0, i * 360f / Blades + 20))
                if (i < blades)
                    using (c.At(-0.4f, -5.8f, 0, 34))
                        c.Ball(paint, default, new Vector3(1.9f, 4.2f, 0.6f));
                else
                    c.Cut(paint, "M-1.2 -1.8L-1.9 -4.2L-0.4 -3.4L0.7 -4.8L1.4 -1.8Z", 0.9f, 0.2f);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Chrome, "M0 -2L2 -2L3 -1L3 1L0 1Z", 0.4f);
        using (c.At(0, 0, 2.2f, scale: 0.6f))
            c.Cut(Steel, Hexagon, 1.4f, 0.2f);
    }).Seen(0, 0);

    public static Sculpture Coin { get; } = new(c =>
    {
        // Drawn four times too large, with a radius of 6.8. The scale of 0.25 makes that 1.7,
        // which is also the height of the middle, so the coin stands on its edge.
        using var small = c.At(0, -1.7f, 0, scale: 0.25f);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass.Lit(0.1f), "M0 -0.6L5.6 -0.6L6 -1.2L6.8 -1.2L6.8 1L0 1Z", 0.2f);
        // Circle lays its points out flat, in x and z. The coin is upright, so z is used as the
        // height.
        foreach (var at in Makings.Circle(30, 6.7f, 0))
            c.Ball(Brass.Lit(-0.1f), new(at.X, at.Z, 0.2f), new Vector3(0.4f, 0.4f, 1));
        // Some queen, with a high bun.
        c.Cut(Brass.Lit(-0.3f), "M-2.6 4.2C-1 3.4 -1 2.6 -1.2 1.6C-3 0.6 -3 -2 -1.4 -3C-0.2 -3.7 1.8 -3.2 2.1 -1.4L3 0.1L2.3 0.4L2.2 1.5C1.8 2.1 1.2 1.9 0.9 1.9C0.9 3 1.4 3.6 2.6 4.2Z", 2.4f, 0.3f);
        c.Ball(Brass.Lit(-0.3f), new(-2.3f, -3.4f, 0.6f), new Vector3(1.5f, 1.4f, 0.8f));
    });

    /// <summary>Cooking fat, with the dent of a thumb in it.</summary>
    public static Sculpture Fat { get; } = new Sculpture(c =>
    {
        c.Turned(Enamel(new(216, 212, 200)), "M0 0L8.4 0L8.8 -12L0 -12Z", 0.6f);
        c.Turned(Enamel(new(90, 146, 170)), "M0 -3L8.9 -3L8.9 -8.4L0 -8.4Z", 0.4f);
        c.Hoop(Chrome, -12, 8.7f, 0.45f);
        var fat = new Material(new(232, 214, 164), Grain.None, 1, 0, 0.3f);
        c.Ball(fat, new(0, -11.6f, 0), new Vector3(8.2f, 1.8f, 8.2f));
        // A ball that takes away instead of adding, so it must come after the fat. It reaches down
        // to -12, the rim of the tin, and leaves a dent a little over 1 deep.
        c.Ball(fat.Lit(-0.12f), new(1.6f, -14, 1.6f), new Vector3(2.6f, 2, 2), cut: true);
        c.Heart(Enamel(new(226, 220, 204)), new(0, -5.6f, 9.4f), 1.8f);
    }).Seen(0, 24);

    /// <summary>A frying pan that somebody has turned over.</summary>
    public static Sculpture Pan { get; } = new(c =>
    {
        var iron = Material.Iron.Of(new(96, 90, 112));
        // The bowl is pushed to the right so that it and its handle balance about the origin. The
        // wide rim is on the ground and the bottom of the pan on top.
        using (c.At(8, 0, 0))
        {
            c.Turned(iron, "M0 0L12.4 0L12.4 -1.4L10.6 -12.6L7 -14L0 -14.2Z", 0.9f);
        }
        c.Rod(Oak.Lit(0.1f), 1.3f, 1.1f, 0, new(-3, -2, 0), new(-16, -1.4f, 0));
        c.Ring(Brass, new(-17.4f, -1.4f, 0), 1, 0.3f);
    });

    /// <summary>A round of stones, the fire in it, and a kettle on three legs.</summary>
    public static Sculpture Hearth { get; } = new Sculpture(c =>
    {
        // Thirteen stones on an oval, 34 wide and 30 deep from its middle. The remainders give
        // them uneven shades and sizes that are the same at every build.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            c.Ball(Material.Sandstone.Of(new SKColor(172, 130, 124).Lit(i * 5 % 4 * 0.08f - 0.16f)), new(sin * 34, -4, cos * 30),
                new Vector3(8.6f + i * 3 % 4, 6.4f + i * 7 % 3, 7.4f));
        }
        // Three logs across each other, 60 degrees apart, each with one end higher than the other.
        foreach (var turn in new[] { 20, 80, 140 })
            using (c.At(0, -5, 0, turn))
                c.Rod(Oak.Lit(-0.4f), 3.4f, 3, 0, new(-20, 2, 0), new(20, -2, 0));
        (float X, float Z, float High)[] tongues =
            [(-15, 2, 19), (-9, -6, 27), (-4, 8, 18), (1, -2, 34), (7, 7, 20), (11, -5, 26), (17, 1, 16)];
        // The lean is -2.5 or 2.5 in turn, so neighbouring flames sway opposite ways: the first
        // goes through x = 2.5, then -2.5, and ends at 0.75. Colours go round in threes, red,
        // yellow, orange, and the glow keeps them bright without outside light.
        foreach (var (i, (x, z, high)) in tongues.Index())
            using (c.At(x, -6, z, i * 23 - 60))
            {
                var lean = i % 2 * 5 - 2.5f;
                c.Bend(new(i % 3 == 1 ? new(255, 190, 76) : i % 3 == 0 ? new(238, 92, 40) : new(250, 138, 48),
                    Grain.None) { Glow = 0.55f },
                    4.4f, 0.4f, 0,
                    new(0, 0, 0), new(-lean, -high * 0.36f, 0), new(lean, -high * 0.7f, 0), new(-lean * 0.3f, -high, 0));
            }
        // The three legs meet at a height of 86; the chain starts just below that and ends above
        // the kettle.
        foreach (var (x, z) in new[] { (-36f, 8f), (34, 14), (28, -34) })
            c.Rod(Iron, 1.3f, 1.3f, 0, new(x, 0, z), new(0, -86, 0));
        c.Chain(Iron, 1.5f, new(0, -84, 0), new(0, -62, 0));
        using (c.At(0, -39, 0, scale: 1.15f))
            c.Put(Finds.Teapot);
    }).Seen(0, 16);

    /// <summary>It lies between two rails and is seen from its end.</summary>
    public static void Roller(Painter p, float x, float y, float radius)
    {
        // Painted from back to front, as later strokes cover earlier ones: the far end, darker and
        // moved up to the right, then the near end, its lighter face, the raised rim and the nut.
        var steel = Material.Steel.Of(new(168, 140, 144));
        using (p.At(radius * 0.34f, -radius * 0.3f))
            p.Ball(x, y, radius, steel.Lit(-0.35f));
        p.Ball(x, y, radius, steel);
        using (var end = Paths.Circle(x, y, radius * 0.86f))
            p.Fill(end, steel.Color.Lit(0.08f));
        using (var rim = Paths.Circle(x, y, radius * 0.86f))
            p.Raise(rim, radius * 0.1f);
        p.Nut(x, y, radius * 0.36f, Material.Iron.Lit(0.15f));
    }

    /// <summary>The square that sits on the winch is where it is put.</summary>
    public static Sculpture Crank { get; } = new Sculpture(c =>
    {
        c.Block(Iron, default, new(4.4f, 4.4f, 3), 0.5f);
        // The arm leaves the origin and runs down to the right, to about 14.4 across and 12.2
        // down. The grip is placed there.
        c.Cut(Steel, "M1.5 -1.8L15.8 10.6L13 13.8L-1.5 1.8Z", 1.6f, 0.3f);
        c.Ring(Steel.Lit(-0.2f), new(0, 0, 1.6f), 1.7f, 0.5f);
        // The roll matches the slope of the arm, about 40 degrees, so the long side of the grip
        // stands square across it.
        using (c.At(14.4f, 12.2f, 2.2f, roll: 40.5f))          // a bar for two hands
        {
            c.Block(Scarlet, default, new(4, 15, 4), 0.8f);
            // The bands are 4.2 wide on a grip of 4, so they show on its surface.
            for (var i = 0; i < 5; i++)
                c.Block(Scarlet.Lit(-0.45f), new(0, i * 2.2f - 4.4f, 0), new(4.2f, 0.5f, 4.2f), 0.2f);
            foreach (var side in Sides)
                c.Block(Brass, new(0, side * 7.8f, 0), new(5, 1.5f, 5), 0.3f);
        }
    }).Seen(0, 0);

    /// <summary>Pads like plates, a thorn for everybody, and two flowers that nobody expected.</summary>
    public static Sculpture PricklyPear { get; } = new(c =>
    {
        // Each entry is the foot of a pad, its roll and its size. The ball is centred 11 above the
        // foot and is 12 high from its middle, so a pad dips slightly below its foot and grows
        // into the one beneath.
        foreach (var (i, (x, y, z, roll, size)) in new[] { (0f, 0f, 0f, 4f, 1.2f), (-6, -20, -2, -38, 0.94f), (6, -21, 2, 30, 1), (-17, -34, 1, -70, 0.72f),
            (-13, -36, -4, 2, 0.8f), (16, -37, 3, 58, 0.74f), (12, -39, -2, -2, 0.84f), (8, -8, 5, 66, 0.8f) }.Index())
            using (c.At(x, y, z, i * 37 % 50 - 25, 0, roll, size))
            {
                var pad = Makings.Glaze(new(92, 148, 106)).Lit(i % 3 * 0.07f - 0.06f);
                c.Ball(pad, new(0, -11, 0), new Vector3(9.4f, 12, 2.8f));
                for (var k = 0; k < 11; k++)
                {
                    // Spots in rows of three, with every other row moved 2 to the right. For k = 4
                    // that gives x = 2 and a height of 13.4. The fourth row has only two, as k
                    // stops at 10.
                    var spot = new Vector3(k % 3 * 4.6f - 4.6f + k / 3 % 2 * 2, -18 + k / 3 * 4.6f, 2.4f);
                    foreach (var way in new[] { -0.8f, 0.8f })
                        c.Rod(Material.Linen, 0.22f, 0.06f, 0, spot, spot + new Vector3(way, -1.2f, 2));
                }
                // Chosen by place in the list above, so reordering the pads moves the blossoms.
                // The petals stand at -24.4, just past the pad's upper edge at -23.
                if (i is 3 or 5 or 6)
                    for (var k = 0; k < 7; k++)
                    {
                        var (sin, cos) = MathF.SinCos(k * MathF.Tau / 7);
                        c.Ball(Makings.Glaze(k % 2 == 0 ? new(232, 96, 128) : new(240, 128, 146)), new(cos * 2.4f, -24.4f, sin * 2.4f + 0.6f), new Vector3(1.7f, 2.2f, 1.7f));
                    }
            }
    });

    public static Sculpture Propeller { get; } = new Sculpture(c =>
    {
        using var middle = c.At(0, -Axle, 0);
        // The outer place turns a blade round the hub by 120 degrees; the inner one then moves it
        // outwards and twists it. Swapped, the blades would no longer be spread evenly.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, 0, 0, i * 120))
            using (c.At(-1.2f, -5.6f, 0, 26, 0, -14))
                c.Ball(Brass.Lit(i * 0.05f), default, new Vector3(4, 5, 0.9f));
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass.Lit(0.12f), "M0 -2.4L1.8 -2.4L2.6 -1.2L2.6 1.4L0 1.4Z", 0.4f);
        c.Ball(Dark, new(0, 0, 2.2f), new Vector3(1, 1, 0.5f));
    }).Seen(0, 0);

    public static Sculpture BreadKnife { get; } = new(c =>
    {
        // The outline goes along the back to the tip and returns along the edge, so the teeth run
        // from right to left. They go from 13.6 down to -5.4, close to the heel at -5.6, with 2
        // from one to the next.
        var teeth = string.Concat(Enumerable.Range(0, 10).Select(i => $"L{13.6f - i * 2:0.0} -1.4L{12.6f - i * 2:0.0} -0.5"));
        c.Cut(Chrome, $"M-5.6 -4.6L13 -5C15.6 -4.6 15.8 -3 15 -1.6{teeth}L-5.6 -1Z", 0.5f, 0.12f);
        c.Rod(Oak.Lit(0.06f), 1.5f, 1.7f, 0, new(-6, -3, 0), new(-15, -2.4f, 0));
        foreach (var x in new[] { -7.4f, -10.4f, -13.4f })
            c.Ball(Brass, new(x, -2.8f, 1.5f), 0.45f);
    });

    /// <summary>The Driver's. Lost at Easter.</summary>
    public static Sculpture Purse { get; } = new(c =>
    {
        c.Ball(Felt, new(0, -6.4f, 0), new Vector3(10.2f, 6.4f, 4.4f));
        c.Block(Felt, new(0, -11, 0), new(14.4f, 4, 4), 1.4f, join: 3);
        foreach (var side in Sides)
        {
            // Two rods side by side make the mouth, and each has a bead leaning over towards its
            // own side.
            c.Rod(Brass, 0.7f, 0.7f, 0, new(-8, -12.8f, side * 1.1f), new(8, -12.8f, side * 1.1f));
            c.Ball(Brass.Lit(0.15f), new(side * 1.1f, -14.6f, side * 0.5f), 1.3f);
            // Skin finds the surface of what has been built so far, so the creases have to come
            // after the body.
            c.Bend(Felt.Lit(-0.2f), 0.3f, 0.3f, 0, c.Skin(new(side * 4, -10, 0), Vector3.UnitZ),
                c.Skin(new(side * 5.4f, -6, 0), Vector3.UnitZ), c.Skin(new(side * 4.6f, -2.4f, 0), Vector3.UnitZ));
        }
    });

    public static Sculpture Cap { get; } = new Sculpture(c =>
    {
        c.Ball(Tweed, new(0, -4.4f, 0), new Vector3(10.6f, 4.4f, 10));
        // The peak: flattened, pushed to the front and blended into the crown.
        c.Ball(Tweed.Lit(-0.18f), new(1, -1.6f, 8), new Vector3(8, 1.2f, 6.4f), join: 0.6f);
        c.Ball(Tweed.Lit(0.1f), new(0, -8.8f, 0), new Vector3(1.1f, 0.7f, 1.1f));
        // Six seams run from the button down to the brim. The offset of 0.5, about 29 degrees,
        // puts the front midway between two of them. Their points follow the crown by hand and
        // need changing with it.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.5f);
            c.Bend(Tweed.Lit(-0.25f), 0.2f, 0.2f, 0, new(sin * 1.4f, -8.7f, cos * 1.4f), new(sin * 6.6f, -7.9f, cos * 6.2f),
                new(sin * 10.4f, -4.8f, cos * 9.8f));
        }
    }).Seen(40, 14);

    /// <summary>A grey one. Somebody has flown on.</summary>
    public static Sculpture Feather { get; } = new(c =>
    {
        c.Cut(new(new(150, 160, 190), Grain.Cloth), "M-9 -1C-6 -4.4 4 -5 10 -3C6 0 -4 1 -9 -1Z", 0.6f, 0.2f);
        // The quill lies just in front of the vane and sticks out beyond it on the left.
        c.Bend(White, 0.3f, 0.2f, 0, new(-14, 0.6f, 0.4f), new(-8, -1, 0.5f), new(0, -2.2f, 0.5f), new(9, -2.8f, 0.4f));
    });

    /// <summary>It was here first.</summary>
    public static Sculpture Lizard { get; } = new Sculpture(c =>
    {
        Material skin = new(new(104, 170, 84), Grain.Leather, 1, 0.6f, 0.15f), spots = Enamel(new(230, 200, 90));
        // One tapering piece makes the back and the curled tail. The trunk and the head are then
        // blended into it, so it comes first.
        c.Bend(skin, 2.8f, 0.5f, 0, new(-6, -3.4f, 0), new(1, -3.4f, -1), new(8, -2, 1), new(14, -1, 0), new(17.4f, -1, -5),
            new(14.4f, -1, -8));
        c.Ball(skin, new(-3, -3.6f, 0), new Vector3(6.6f, 2.9f, 3.8f), join: 2);
        c.Ball(skin, new(-12.4f, -4.6f, 0), new Vector3(4.6f, 2.6f, 3.4f), join: 2.4f);
        foreach (var side in Sides)
        {
            foreach (var x in new[] { -7f, 1.6f })
            {
                c.Bend(skin, 1.2f, 0.9f, 0, new(x, -3, side * 2.4f), new(x - 2, -3.6f, side * 6), new(x - 3.4f, -0.8f, side * 7));
                // The middle toe reaches to x - 5.2, the outer two only to x - 4.8.
                for (var toe = -1; toe <= 1; toe++)
                    c.Rod(skin, 0.5f, 0.6f, 0.4f, new(x - 3.4f, -0.7f, side * 7),
                        new(x - 5.2f + MathF.Abs(toe) * 0.4f, -0.6f, side * 7.4f + toe * 1.4f));
            }
            c.Ball(spots, new(-13.4f, -6.6f, side * 2), 1.3f);
            c.Ball(Dark, new(-14, -7, side * 2.4f), 0.8f);
        }
        // The sideways part of the direction is -0.5 or 0.5 in turn, so the spots alternate across
        // the spine. Skin needs the finished body to find them a place.
        for (var i = 0; i < 6; i++)
            c.Ball(spots, c.Skin(new(-6.6f + i * 2.5f, -3, 0), new(0, -1, i % 2 - 0.5f)), new Vector3(0.9f, 0.5f, 0.9f));
        c.Bend(Dark, 0.2f, 0.2f, 0, new(-16.6f, -4.2f, 1.6f), new(-14, -3.6f, 3.2f), new(-11, -4.4f, 3.4f));
    }).Seen(10, 34);

    /// <summary>Grey, and no good to anybody.</summary>
    public static Sculpture OldNozzle { get; } = new(c =>
    {
        // Follows the points of Nozzle, in dull iron, without collar or trigger.
        var iron = Material.Iron.Of(new(150, 124, 112));
        c.Bend(iron, 1.5f, 1.2f, 0, new(9, -15.6f, 0), new(17, -15.8f, 0), new(22, -13, 0), new(24, -7, 0));
        c.Rod(iron.Lit(0.1f), 2.7f, 2.3f, 0, new(9, -14.4f, 0), new(6.4f, -8, 0), new(4.4f, -1.6f, 0));
        c.Bend(iron.Lit(-0.2f), 0.6f, 0.6f, 0, new(12, -12.6f, 0), new(14.4f, -8, 0), new(12, -3.4f, 0), new(6.4f, -2.4f, 0));
        c.Bend(new Material(new(52, 48, 62), Grain.Leather), 1.3f, 1.3f, 0, new(4.6f, -2.4f, 0), new(3, 3, 0), new(5, 9, 0), new(11, 10, 0), new(14, 5, 1), new(10, 1.6f, 2), new(6, 5, 2.6f), new(6, 11, 2), new(8, 18, 1));          // what is left of its hose
    });

    /// <summary>Folded three times, with its stripes outside.</summary>
    public static Sculpture Blanket { get; } = new(c =>
    {
        Material cloth = new(new(186, 92, 70), Grain.Cloth, 1.4f), stripe = new(new(232, 202, 146), Grain.Cloth, 1.4f);
        // Folds are 4 apart but 4.4 thick, so they press into each other and leave no gaps; the
        // lowest rests on the ground. Each is smaller than the one below and turned 3 degrees
        // further. The lowest passes 0 as its last value, as nothing lies under it.
        for (var fold = 0; fold < 3; fold++)
            using (c.At(fold * 1.4f - 2, -2.2f - fold * 4, -fold, fold * 3 - 2))
            {
                c.Block(cloth.Lit(fold * 0.04f), default, new(56 - fold * 2, 4.4f, 32 - fold), 2, fold == 0 ? 0 : 0.4f);
                // The stripes are slightly taller and deeper than the cloth, 4.8 against 4.4, so
                // they show on its surface.
                foreach (var x in new[] { -19f, -14, 15, 20 })
                    c.Block(stripe, new(x, 0, 0), new(2.6f, 4.8f, 32.6f - fold), 2);
            }
        // The fringe hangs from the front edge of the lowest fold only, at half of its depth of
        // 32.
        for (var i = 0; i < 16; i++)
            c.Rod(stripe, 0.4f, 0.3f, 0, new(-27 + i * 3.5f, -2, 16), new(-27.4f + i * 3.5f, -0.6f, 19.6f));
    });
}
