/*
 * Models the things in the yard once as sculptures, so that the wide picture and the close views
 * can show the same object at different scales. A callback adds solids to a Clay; where a shape is
 * hollow, it cuts first and then adds what belongs inside. The foot is at y 0, heights are
 * negative and a larger z is nearer the viewer. Crow and Bus are shared builders for objects that
 * come in several forms, and Sag shapes the awning, which Lunch takes over whole.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What stands in the yard, the same from afar and from near.</summary>
internal static class YardThings
{
    /// <summary>
    /// Static initializers run in textual order, so these materials and the Rings must stay above
    /// the sculptures that use them.
    /// </summary>
    private static readonly Material Cloth = new(new(186, 76, 62), Grain.Cloth, 1.4f),
        Hide = new(new(180, 70, 58), Grain.Leather, 1, 0.6f, 0.2f), Sand = new(new(214, 166, 122), Grain.Stone),
        Enamelled = Glaze(214, 210, 200), Ochre = Glaze(222, 158, 54), Blue = Glaze(84, 134, 180),
        Pipe = Steel.Of(new(164, 146, 142)), Rust = new(new(120, 72, 58), Grain.Stone),
        Sack = new(new(232, 196, 146), Grain.Cloth, 1.8f);

    private static readonly SKColor[] Rings =
        [new(206, 96, 84), new(90, 146, 176), new(226, 182, 90), new(120, 160, 130), new(186, 120, 160), DesertCars.Turquoise];

    /// <summary>Hubcaps like plates in a sink.</summary>
    public static Sculpture Bathtub { get; } = new Sculpture(c =>
    {
        foreach (var x in new[] { -34f, 34 })
            foreach (var side in Sides)
            {
                c.Ball(Brass, new(x, -4, side * 12), new Vector3(4, 4, 4));
                c.Rod(Brass, 2.2f, 3, 0.6f, new(x, -5, side * 12), new(x * 0.94f, -11, side * 12));
            }
        c.Ball(Enamelled, new(0, -46, 0), new Vector3(54, 38, 27));
        // This block spans y from -146 to -46 and takes off the upper half of the ball; the
        // smaller ball then hollows the rest and leaves a wall of 5. Rim and hubcaps must follow
        // these two cuts, or they would be cut as well.
        c.Block(Enamelled, new(0, -96, 0), new(300, 100, 100), 0.4f, cut: true);
        c.Ball(Enamelled, new(0, -46, 0), new Vector3(49, 33, 22), cut: true);
        // There are 21 points for 20 steps: the last angle is a full turn, so the rim closes on
        // its start.
        c.Bend(Enamelled, 2.6f, 2.6f, 0, [.. Enumerable.Range(0, 21)
            .Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 20) * 53, -46, MathF.Sin(i * MathF.Tau / 20) * 26.4f))]);
        foreach (var (i, (x, y, size, roll)) in new[] { (-34f, -50f, 15f, -20f), (-12, -56, 17, 12), (14, -54, 16, -8),
            (36, -50, 14, 24), (-24, -44, 12, 30), (2, -44, 14, 0), (26, -43, 12, -16) }.Index())
            DesertThings.Hubcap(c, new(x, y, i > 3 ? 10 : -4), size, Rings[i % 6], roll, -20);
    }).Seen(-8, 16);

    /// <summary>What stands nearest, in the shade of something that isn't in the picture.</summary>
    public static Sculpture Tyres { get; } = new Sculpture(c =>
    {
        // A tyre is 6 thick, which at scale 1.5 makes 9, so the left stack rises by 9 each time:
        // -5, -14, -23.
        foreach (var (i, (x, y, z, size)) in new[] { (-24f, -5f, 0f, 1.5f), (-22, -14, 1, 1.5f), (-26, -23, -1, 1.45f),
            (14, -5, 4, 1.6f), (12, -14, 2, 1.5f) }.Index())
            using (c.At(x, y, z, i * 30, i * 2 - 3, i * 3 - 6, size))
            {
                c.Turned(Rubber.Lit(i % 2 * 0.06f), "M0 -3L8.4 -3C11.4 -2.6 11.4 2.6 8.4 3L0 3Z", 0.4f);
                c.Turned(Rubber.Lit(-0.5f), "M0 -9L5.6 -9L5.6 9L0 9Z", 0.3f, cut: true);
                c.Hoop(Rubber.Lit(0.14f), -3, 8.6f, 0.3f);
            }
        using (c.At(44, -11, 8, 16, -16))
            DesertThings.Hubcap(c, default, 11, new(150, 96, 96));
        c.Rod(Rust, 1.6f, 1.6f, 0, new(-60, -2, 10), new(-10, -3, 16));
    }).Seen(0, 20);

    public static Sculpture LooseWheel { get; } = new(c => DesertCars.Tyre(c, new(120, 130, 140)));

    /// <summary>Somebody has stretched a cloth between four sticks.</summary>
    public static Sculpture Awning { get; } = new Sculpture(c =>
    {
        foreach (var x in new[] { -36f, 36 })
            foreach (var z in new[] { -16f, 16 })
            {
                c.Rod(Oak, 1.5f, 1.7f, 0, new(x, -62, z), new(x * 1.04f, 0, z));
                c.Ball(Sand, new(x * 1.04f, 0, z), new Vector3(6, 2.4f, 4));
            }
        // Eleven stripes of radius 4 lie 8 apart, so they just touch. Only the two middle points
        // take the sag; the front and back edges stay straight.
        for (var i = 0; i < 11; i++)
            c.Bend(i % 2 == 0 ? Cloth : Linen, 4, 4, i == 0 ? 0 : 1, new(-40 + i * 8, -58, 21), new(-40 + i * 8, -60 + Sag(i), 8),
                new(-40 + i * 8, -61 + Sag(i), -8), new(-40 + i * 8, -62, -20));
    }).Seen(-6, 12);

    /// <summary>Somebody's lunch, in the shade.</summary>
    public static Sculpture Lunch { get; } = new Sculpture(c =>
    {
        c.Put(Awning);
        foreach (var (thing, x, z, turn, size) in new[] { (Finds.Lemonade, 22f, -10f, -20f, 0.86f),
            (Finds.Watermelon, -24, -8, 30, 0.8f), (Finds.Bowler, 25, 10, 20, 0.64f) })
            using (c.At(x, 0, z, turn, scale: size))
                c.Put(thing);
    }).Seen(-6, 12);

    /// <summary>
    /// Gives how far a stripe hangs down, as a parabola round the middle one: 5 for stripe 5, 4.8
    /// for stripe 4, and 0 for stripes 0 and 10. Outside that range it turns negative and would
    /// lift the cloth.
    /// </summary>
    private static float Sag(int stripe) => 5 - (stripe - 5) * (stripe - 5) * 0.2f;

    /// <summary>A wet cloth over something square.</summary>
    public static Sculpture WetCloth { get; } = new Sculpture(c =>
    {
        var wet = new Material(new(98, 146, 172), Grain.Cloth, 0.5f, 0.4f);
        // The block and the flat ball in this callback only give the form that the cloth is laid
        // over.
        c.Cover(new(below =>
        {
            below.Block(wet, new(0, -12, 0), new(23, 23, 15), 1);
            below.Ball(wet, new(0, -22.4f, 0), new Vector3(11, 3, 7), join: 2);
        }), wet, Linen, folds: 2.6f, thick: 0.6f);
    }).Seen(-10, 14);

    /// <summary>A car seat with a view.</summary>
    public static Sculpture CarSeat { get; } = new(c =>
    {
        foreach (var side in Sides)
            c.Block(Material.Brick, new(side * 24, -2.6f, 6), new(12, 5.2f, 30), 1);
        c.Block(Hide, new(0, -12, 6), new(70, 15, 44), 5.6f);
        c.Block(Hide.Lit(-0.06f), new(0, -38, -13), new(64, 42, 13), 5.6f);
        for (var i = 0; i < 6; i++)
        {
            // The seams are sunk into the leather. The back's front face is at -13 + 6.5 = -6.5
            // and the rods of radius 0.6 lie at -6.6, so only a thin ridge stands out.
            c.Rod(Hide.Lit(-0.35f), 0.6f, 0.6f, 0, new(-25 + i * 10, -56, -6.6f), new(-25 + i * 10, -20, -6.6f));
            c.Ball(Brass, new(-20 + i * 8, -38, -6.2f), new Vector3(1, 1, 0.6f));
            c.Rod(Hide.Lit(-0.35f), 0.6f, 0.6f, 0, new(-28 + i * 11, -19.4f, -4), new(-28 + i * 11, -19.4f, 24));
        }
        c.Patch(new(new(84, 134, 150), Grain.Cloth), Linen, new(22, -12, 28), 7);
    });

    /// <summary>A blue car door, hung up as a shelf. Things stand on its arm rest.</summary>
    public static Sculpture CarDoor { get; } = new(c =>
    {
        c.Cut(Blue, "M-39 0L-41 -27L-24 -56L22 -56C34 -56 38 -42 40 -27L39 0C20 2 -20 2 -39 0Z", 5, 1.6f);
        // The cut is 90 deep against a door of 5, so the window opens right through it.
        c.Cut(Blue, "M-33 -29L-20 -51L21 -51C30 -51 33 -39 34 -29Z", 90, 1, cut: true);
        c.Block(Blue.Lit(0.1f), new(0, -26.4f, 2.4f), new(77, 2.4f, 2), 0.8f);
        // ScrapyardRoom stands its tins and oil on this arm rest by fixed pixel numbers, so a
        // change of its height has to be followed there.
        c.Block(new(new(122, 72, 48), Grain.Leather), new(0, -16.4f, 6), new(70, 4, 11), 1.6f);
        c.Ring(Steel, new(-21, -7.4f, 3.6f), 3.4f, 1);
        c.Rod(Steel, 1, 1, 0, new(-21, -7.4f, 4), new(-15, -4, 5.4f));
        c.Ball(Brass, new(-15, -4, 6), 1.7f);
        c.Bend(Steel, 1.1f, 1.1f, 0, new(16, -8, 2.6f), new(18, -6.4f, 5), new(28, -6.4f, 5), new(30, -8, 2.6f));
        c.Blush(Blue, new(150, 88, 58, 190), new(34, -3, 2), 8);
    });

    /// <summary>It has a worn seat, two levers and a window on three sides.</summary>
    public static Sculpture CraneCab { get; } = new Sculpture(c =>
    {
        c.Block(Ochre, new(0, -41, 0), new(74, 80, 46), 5);
        // The cut reaches from z -13 to 37, so it opens the front and leaves 10 of the back wall.
        // The pane at -12.4 lies against that wall; seat and levers come later so that they aren't
        // cut away.
        c.Block(Ochre, new(0, -54, 12), new(58, 38, 50), 3, cut: true);
        c.Block(new(new(92, 104, 122), Grain.Metal), new(0, -54, -12.4f), new(57, 37, 1), 0.4f);
        c.Block(Hide.Lit(-0.3f), new(4, -40, 2), new(26, 14, 16), 4);
        c.Block(Hide.Lit(-0.3f), new(4, -52, -7), new(26, 24, 6), 3);
        foreach (var (x, knob) in new[] { (-22f, Glaze(206, 62, 50)), (-15, Glaze(60, 62, 84)) })
        {
            c.Rod(Steel, 1.1f, 1, 0, new(x + 3, -34, 8), new(x, -50, 12));
            c.Ball(knob, new(x, -51.6f, 12.4f), 2.8f);
        }
        c.Block(Ochre.Lit(-0.18f), new(0, -82, 1), new(80, 5, 52), 2.2f);
        c.Block(Ochre.Lit(-0.1f), new(0, -18, 23), new(56, 22, 2), 1);
        for (var i = 0; i < 5; i++)
            using (c.At(-20 + i * 10, -18, 24, 0, 0, 24))
                c.Block(Rubber, default, new(4, 20, 1), 0.4f);
        c.Blush(Ochre, new(146, 84, 56, 190), new(30, -6, 22), 12);
    }).Seen(-10, 4);

    /// <summary>Exhaust pipes in a good hat.</summary>
    public static Sculpture Scarecrow { get; } = new(Crow);

    /// <summary>From near, down to its chest.</summary>
    public static Sculpture ScarecrowFromNear { get; } = new(c =>
    {
        Crow(c);
        // CutBelow works on what is there already, so it follows Crow. At -92 it cuts along the
        // hem of the coat.
        c.CutBelow(-92);
    });

    /// <summary>Its head and neck, to be put before what hangs round them.</summary>
    public static Sculpture ScarecrowsHead { get; } = new(c =>
    {
        Crow(c);
        // The coat begins at -137 and the sack's lowest point is at -139.6, so this cut drops the
        // coat and keeps the head, the hat and a bit of neck.
        c.CutBelow(-137.6f);
    });

    /// <summary>
    /// Builds the whole figure for the three sculptures above. They must share it: the close view
    /// puts the head over the body at the same place, and a difference between them would show as a
    /// double edge.
    /// </summary>
    private static void Crow(Clay c)
    {
        c.Rod(Pipe, 3, 3, 0, new(0, 0, 0), new(0, -142, 0));
        c.Ball(Sand, new(0, 0, 0), new Vector3(14, 4, 12));
        c.Bend(Pipe, 2.3f, 2.3f, 0, new(-38, -127, 2), new(0, -131, 0), new(38, -129, 2));
        foreach (var side in Sides)          // sleeves, stuffed with straw
        {
            c.Bend(Cloth.Lit(-0.06f), 5, 5.6f, 0, new(side * 11, -130, 0), new(side * 21, -130.4f, 1), new(side * 31, -129.4f, 2));
            // The thirteen straws start in five rows 1.5 apart and end in rows 3 apart, so they
            // fan out. Their tips lie between 39 and 44 from the middle, as i * 7 % 6 is taken
            // before the sum.
            for (var i = 0; i < 13; i++)
                c.Rod(Straw.Lit(i % 3 * 0.08f - 0.08f), 0.6f, 0.4f, 0, new(side * 30, -129 + (i % 5 - 2) * 1.5f, i % 3 * 2),
                    new(side * (39 + i * 7 % 6), -129 + (i % 5 - 2) * 3, i % 3 * 3));
        }
        c.Garment(Cloth, 1.6f, 0, (new(0, -137, 0), 8, 6), (new(0, -133, 0), 17, 9), (new(0, -114, 0), 17, 11),
            (new(0, -92, 0), 20, 13));
        // Skin finds the point on the coat's surface in the given direction, so the buttons follow
        // its swell. The garment has to be there first.
        for (var i = 0; i < 4; i++)
            c.Ball(Brass, c.Skin(new(0, -126 + i * 9, 0), new(0.05f, 0, 1)), new Vector3(1.4f, 1.4f, 0.8f));
        c.Ball(Sack, new(0, -152, 0), new Vector3(12, 12.4f, 11.4f));
        foreach (var side in Sides)
        {
            using (c.At(side * 4.4f, -151, 10.4f, side * 22))          // blue buttons
            {
                c.Ball(Blue.Lit(-0.4f), default, new Vector3(2.3f, 2.3f, 0.8f));
                foreach (var x in Sides)
                    c.Ball(Linen, new(x * 0.7f, 0, 0.8f), 0.35f);
            }
            c.Blush(Sack, new(222, 104, 84, 170), new(side * 7.6f, -147, 8), 2.6f);
        }
        c.Ball(Ochre, new(0, -148, 11), new Vector3(1.5f, 1.3f, 1.2f));
        c.Bend(Rubber, 0.5f, 0.5f, 0, new(-4.8f, -146, 9), new(-2.6f, -144.2f, 9), new(0, -143.5f, 8.8f), new(2.6f, -144.2f, 9), new(4.8f, -146, 9));
        // Inside this block the coordinates belong to the hat, so the brim, band and feather tilt
        // together by the same -5.
        using (c.At(0, -160, 0, 0, 0, -5))
        {
            c.Turned(Straw, "M0 2L30 1.4C31 0.4 30.4 -0.6 28 -0.8L16 -1.6C16 -9 14.4 -15 9 -15.4L0 -13.6Z", 0.6f);
            c.Turned(Glaze(84, 60, 74) with { Grain = Grain.Cloth, Gloss = 0 }, "M0 -1.4L16.6 -1.4L16.2 -5.6L0 -5.6Z", 0.4f);
            using (c.At(15, -8, 6, 20, 0, -52))
                c.Put(DesertThings.Feather);
        }
    }

    /// <summary>A coach that was late everywhere. Sand has come up to its wheels.</summary>
    public static Sculpture Coach { get; } = Bus(isOpen: false);

    /// <summary>The hold of that coach stands open.</summary>
    public static Sculpture CoachOpen { get; } = Bus(isOpen: true);

    /// <summary>
    /// Builds the coach with its hold shut or open. One method for both keeps the outlines alike,
    /// so the open picture can cover the shut one without a jump.
    /// </summary>
    private static Sculpture Bus(bool isOpen) => new Sculpture(c =>
    {
        Material cream = Glaze(190, 172, 138), teal = Glaze(98, 146, 154), glass = Glaze(108, 138, 154);
        c.Cut(cream, "M-93 -8L-93 -118C-93 -128 -88 -132 -80 -132L80 -132C90 -132 93 -124 93 -116L93 -8Z", 56, 5);
        for (var i = 0; i < 5; i++)
            c.Block(cream, new(-70 + i * 35, -101, 28), new(30, 38, 9), 3, cut: true);
        // The hold goes from z 0 to 40 and from y -46 to -18. It stops at the middle of the body,
        // and its floor at -18 is the height at which the luggage is put below.
        if (isOpen)
            c.Block(cream, new(4, -32, 20), new(108, 28, 40), 2, cut: true);
        // The panes use the same x steps as the cuts, and their faces at z 23.5 lie on the bottom
        // of each recess.
        for (var i = 0; i < 5; i++)
            c.Block(glass, new(-70 + i * 35, -101, 23), new(30, 38, 1), 0.4f);
        c.Cut(teal, "M-93.6 -52L-93.6 -74L93.6 -74L93.6 -52Z", 57.4f, 1);
        c.Rod(Linen, 2.6f, 2, 0, new(-74, -118, 24.6f), new(-80, -86, 25));               // somebody's curtain
        if (isOpen)
        {
            // The origin moves to the hold's upper edge, so the flap turns about its hinge. It is
            // 28 long, as the hold is high.
            using (c.At(4, -46, 29, 0, -74))
                c.Block(cream.Lit(0.1f), new(0, 14, 0), new(108, 28, 2.4f), 1);
            foreach (var (thing, x, turn) in new[] { (Finds.Suitcase, -30f, -8f), (Finds.Drum, 2, 0), (Finds.Backpack, 30, 12) })
                using (c.At(x, -18, 14, turn, 0, 0, 0.62f))
                    c.Put(thing);
        }
        else
        {
            c.Block(cream.Lit(0.1f), new(4, -32, 28.4f), new(110, 29, 2), 1);
            c.Bend(Steel, 1.1f, 1.1f, 0, new(-8, -24, 29), new(-6, -24, 32), new(14, -24, 32), new(16, -24, 29));
        }
        // Turned shapes spin round an upright axis, so the 90 degrees tip each wheel over and
        // point its hub outward.
        foreach (var x in new[] { -70f, 78 })
            using (c.At(x, -10, 25, 0, 90, 0, 1.5f))
            {
                c.Turned(Rubber, "M0 -3L7.6 -3C10.2 -2.6 10.2 2.6 7.6 3L0 3Z", 0.3f);
                c.Turned(Steel, "M0 -4L4.6 -3.6L4.6 0L0 0Z", 0.3f);
            }
        c.Bend(Steel, 2, 2, 0, new(-95, -14, 22), new(-97, -14, 0));
        c.Ball(Gold with { Glow = 0 }, new(-94, -34, 20), new Vector3(2, 5, 5));
        foreach (var z in new[] { -14f, 14 })
            c.Rod(Brass, 1, 1, 0, new(-40, -136, z), new(44, -136, z));
        foreach (var (x, turn, size) in new[] { (-22f, 10f, 0.9f), (20, -14, 0.74f) })
            using (c.At(x, -135, 0, turn, 0, 0, size))
                c.Put(Finds.Suitcase);
        foreach (var x in new[] { -60f, 30, 84 })
            c.Blush(cream, new(160, 96, 62, 170), new(x, -14, 28), 13);
    }).Seen(-6, 5);
}
