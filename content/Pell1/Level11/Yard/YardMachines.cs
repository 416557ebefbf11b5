/*
 * Models the van, the sweeper, the tool chest and the fountain, with the ground at y 0, heights
 * negative and z growing towards the viewer. The machines are built in layers, because the yard
 * shows them in several states: Van puts VanWithoutBonnet, perhaps a battery, and then Bonnet,
 * while Sweeper and SweeperOpen both start from SweeperWithoutHood. VanLamps repeats the lamps'
 * places so that it can be laid over a van. Parts that meet share literal measures, so a change to
 * one has to be made in its partner too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Two who work for the museum by day, and have opinions.</summary>
internal static class YardMachines
{
    /// <summary>How wide the sweeper is.</summary>
    public const float SweeperWide = 95;

    /// <summary>
    /// Multiplying x by these mirrors a piece to the left and right.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    internal static readonly Material Orange = Makings.Glaze(new(212, 112, 48)), Cord = Makings.Cloth(new(226, 212, 178));

    /// <summary>
    /// Static initialisers run from top to bottom, so the materials have their values before the
    /// sculptures further down are made.
    /// </summary>
    private static readonly Material Steel = Material.Steel.Lit(0.1f), Cream = Makings.Glaze(new(226, 212, 180)),
        Rubber = Makings.Dark, Glass = Makings.Glass(new(96, 124, 184)),
        Bristles = new(new(206, 172, 112), Grain.Wood, 1, 0.9f);

    /// <summary>It waits for a battery, and has only a horn.</summary>
    public static Sculpture VanWithoutBonnet { get; } = new(c =>
    {
        // The roll lays the wheel's axis level. Its radius of 21 equals the height of its centre,
        // so the tyre just touches the ground.
        foreach (var side in Sides)
            using (c.At(side * 53, -21, -20, roll: 90))
            {
                c.Turned(Rubber, "M0 -12L19 -12L21 -9L21 9L19 12L0 12Z", 3);
                for (var i = -1; i < 2; i++)
                    c.Hoop(Rubber.Lit(-0.3f), i * 5, 21.4f, 0.8f);
            }
        // Only the front 60 of the body, from z 0 back to -60. Van adds the rest with the same
        // outline, so the two outlines must stay alike.
        using (c.At(0, 0, -30))
            c.Cut(Cream, "M-77 -21L-77 -184C-77 -204 -66 -210 -50 -210L50 -210C66 -210 77 -204 77 -184L77 -21Z", 60, 6);
        // The hole for the engine, from y -109 to -47. It is made before the tray, horn and cables
        // are set into it.
        c.Block(Rubber.Lit(0.1f), new(0, -78, 4), new(66, 62, 70), 5, cut: true);
        c.Block(Cream, new(0, -71.5f, -1), new(147, 101, 4), 1.6f);
        // The front plate was laid across the hole, so the same opening of 66 by 62 is cut again,
        // this time just deep enough to pierce the plate.
        c.Block(Cream, new(0, -78, 0), new(66, 62, 20), 4, cut: true);
        c.Block(Steel.Lit(-0.2f), new(0, -48, -19), new(62, 3, 34), 1);
        c.Block(Steel.Lit(-0.3f), new(-14, -50, -13), new(34, 3, 22), 1);                // the tray, empty
        using (c.At(17, -66, -8, turn: -24, nod: -84))
            c.Turned(Material.Brass, "M0 0L12 0L4 -12L3 -24L0 -24Z", 1);                  // the horn
        // The same frame as the horn, with a narrower dark shape that makes its mouth look hollow.
        using (c.At(17, -66, -8, turn: -24, nod: -84))
            c.Turned(Rubber, "M0 1L8.6 1L2 -8L0 -8Z", 0.5f);
        c.Bend(Makings.Glaze(new(186, 56, 50)), 1.3f, 1.3f, 0, new(14, -78, -20), new(2, -88, -12), new(-12, -84, -6), new(-20, -70, 0), new(-24, -56, -2));
        c.Bend(Rubber.Lit(0.3f), 2, 2, 0, new(-30, -96, -16), new(-10, -100, -10), new(12, -94, -12), new(30, -98, -18));
        c.Block(Cream, new(0, -152, 0), new(125, 50, 18), 6, cut: true);
        // The pane is 1 larger than the opening both ways, so its edges sink into the body, and it
        // lies at the back of the recess.
        c.Block(Glass, new(0, -152, -8), new(126, 51, 2), 0.5f);
        c.Rod(Cream.Lit(-0.2f), 2.4f, 2.4f, 0, new(0, -180, -1), new(0, -129, -1));
        c.Rod(Steel.Lit(0.1f), 2.2f, 2.2f, 0, new(-62, -125, 1), new(62, -125, 1));           // the sill of the windscreen
        foreach (var side in Sides)
        {
            c.Rod(Rubber, 1, 0.8f, 0, new(side * 30, -128, 1), new(side * 12, -146, 1));
            c.Rod(Steel, 1.4f, 1.4f, 0, new(side * 76, -146, -6), new(side * 88, -152, 0));
            c.Ball(Steel, new(side * 89, -156, 1), new Vector3(6, 9, 3));
            using (c.At(side * 54.5f, -71, 0, 0, 90))
                c.Turned(Steel, "M0 -5L14 -5L17 -2L17 2L0 2Z", 1);
            c.Ring(Steel.Lit(0.1f), new(side * 54.5f, -71, 3), 14.6f, 2);
            // VanLamps copies this centre and these radii.
            c.Ball(Makings.Glass(new(190, 204, 222)), new(side * 54.5f, -71, 3), new Vector3(13, 13, 6));
            c.Rod(Cream.Lit(-0.14f), 4.4f, 3.4f, 0, new(side * 40, -90, 2), new(side * 56, -95, 4), new(side * 71, -90, 2));
        }
        c.Block(Makings.Glaze(new(58, 84, 140)), new(0, -195, 1), new(128, 17, 5), 2);
        c.Dial(new(0, -195, 4), 7.4f, Material.Brass, 0, 0.98f);
        c.Rod(Steel, 5, 5, 0, new(-84, -27, 5), new(84, -27, 5));
        c.Block(Cord, new(0, -27, 10), new(38, 13, 2), 1);
        // Brownish stains, partly clear at an alpha of 150 and laid after the bodywork is
        // finished.
        foreach (var (x, y, size) in new[] { (-66f, -34f, 17f), (60, -36, 14), (-30, -36, 9), (70, -112, 8) })
            c.Blush(Cream, new(118, 98, 88, 150), new(x, y, 0), size);
    });

    /// <summary>It hangs down from its hinge.</summary>
    public static Sculpture Bonnet { get; } = new(c =>
    {
        // The origin is the hinge, and the panel hangs from y -4.5 to 68.5. Hung at -110 it covers
        // the engine hole with about 5 to spare on all four sides.
        c.Block(Cream.Lit(0.06f), new(0, 32, 0), new(76, 73, 7), 5);
        // The ball reaches back to z 2 and the panel's front is at 3.5, so the dent is 1.5 deep.
        c.Ball(Cream.Lit(0.06f), new(24, 10, 11), new Vector3(9, 6, 9), cut: true);      // somebody has tried it with a knee
        for (var i = 0; i < 5; i++)
            c.Block(Steel.Lit(-0.3f), new(0, 26 + i * 7.6f, 3.8f), new(52, 3.4f, 2), 1);
        c.Block(Steel, new(0, 3, 4), new(18, 5, 3), 1.4f);
    });

    /// <summary>The whole of it: cream, with round lamps and heavy brows. By day it brings school classes.</summary>
    /// <param name="isAwake">It has its battery, and its bonnet hangs open.</param>
    public static Sculpture Van(bool isAwake) => new(c =>
    {
        // The depth of the van's tail. The lengths of the rear body and the side stripes are
        // worked out from it, but the windows, rear wheels and roof rack have depths of their own.
        const float back = -176;
        foreach (var side in Sides)
            using (c.At(side * 76, -23, -136, turn: 90))
            {
                // Radius 16 and thickness 7 add up to 23, the height of the centre, so this wheel
                // stands on the ground as well.
                c.Ring(Rubber, default, 16, 7);
                using (c.At(0, 0, 0, nod: 90))
                    c.Turned(Steel, "M0 -5L12 -5L12 5L0 5Z", 1);
            }
        // The rear body is 120 long about z -116, so it runs from -56 to -176 and overlaps the
        // front piece by 4. Without the overlap a seam could open between them.
        using (c.At(0, 0, back / 2 - 28))
            c.Cut(Cream, "M-77 -21L-77 -184C-77 -204 -66 -210 -50 -210L50 -210C66 -210 77 -204 77 -184L77 -21Z", -back - 56, 6);
        foreach (var side in Sides)
        {
            // Also worked out from back: 116 long about z -118, so the stripe runs from -60 to the
            // tail.
            c.Block(Makings.Glaze(new(58, 84, 140)), new(side * 83.4f, -92, back / 2 - 30), new(1.6f, 9, -back - 60), 0.5f);
            foreach (var z in new[] { -74f, -110, -146 })
            {
                c.Block(Steel.Lit(-0.2f), new(side * 83, -142, z), new(2.4f, 50, 31), 1.4f);
                c.Block(Glass.Lit(0.1f), new(side * 83.8f, -142, z), new(2, 44, 26), 1);
            }
        }
        for (var i = 0; i < 3; i++)        // a rack on the roof
            c.Rod(Steel, 1.6f, 1.6f, 0, new(-54, -217, -40 - i * 50), new(54, -217, -40 - i * 50));
        foreach (var side in Sides)
            c.Rod(Steel, 1.8f, 1.8f, 0, new(side * 54, -217, -34), new(side * 54, -217, -150));
        // The front comes whole, with its hole and empty tray. Battery and bonnet are then put in
        // by its measures.
        c.Put(VanWithoutBonnet);
        // The battery goes where the empty tray lies, at x -14 and y -50.
        if (isAwake)
            using (c.At(-14, -50, -11, scale: 1.3f))
                c.Put(MuseumThings.BigBattery);
        // Bonnet has its hinge at the origin, so a nod alone swings it. At 0 it hangs shut over
        // the engine.
        using (c.At(0, -110, 2, nod: isAwake ? -104 : 0))
            c.Put(Bonnet);
    });

    /// <summary>Only its lamps, which shine.</summary>
    public static Sculpture VanLamps { get; } = new(c =>
    {
        // Same place and size as the glass lamps but 1 further forward, so that the shine covers
        // the glass when both are drawn with the same frame.
        foreach (var side in Sides)
            c.Ball(new(new(255, 240, 196), Grain.None) { Glow = 1 }, new(side * 54.5f, -71, 4), new Vector3(13, 13, 6));
    });

    // ---- what stands beside them

    /// <summary>Green, with bands of iron: the watchman's tools.</summary>
    public static Sculpture Chest(bool isOpen) => new(c =>
    {
        Material green = new(new(58, 128, 92), Grain.Wood, 1, 0.5f), iron = Material.Iron.Lit(0.05f);
        c.Case(green, new(0, -17, 0), new(76, 34, 40), 3);
        c.Block(green, new(0, -17, 18), new(76, 34, 4), 1.4f);
        c.Block(green.Lit(-0.2f), new(0, -36, 0), new(70, 12, 33), 0.4f, cut: true);
        // The hinge is the top back edge of the chest, which is why the lid's pieces lie 20 in
        // front of it. Turning this frame opens lid and bands together.
        using (c.At(0, -34, -20, nod: isOpen ? -104 : 0))
        {
            c.Block(green.Lit(0.12f), new(0, -4, 20), new(79, 9, 43), 3);
            foreach (var x in new[] { -28f, 28 })
                c.Block(iron, new(x, -4, 20), new(7, 10, 44), 1.4f);
        }
        // At the same x as the bands on the lid, so that they meet when it is shut.
        foreach (var x in new[] { -28f, 28 })
            c.Block(iron, new(x, -17, 19), new(7, 34, 4), 1);
        c.Block(Material.Brass, new(0, -25, 21), new(22, 13, 2.4f), 1.4f);
        // Four wheels at -6.9, -2.3, 2.3 and 6.9, centred on the brass plate.
        for (var i = 0; i < 4; i++)
            c.Block(Steel, new(i * 4.6f - 6.9f, -25, 22.4f), new(3.4f, 6, 1.6f), 0.7f);
        foreach (var side in Sides)
            c.Bend(iron, 1.6f, 1.6f, 0, new(side * 38, -22, -8), new(side * 43, -17, -5), new(side * 43, -17, 5), new(side * 38, -22, 8));
        // A shut chest needs no lining or tools, so it ends here.
        if (!isOpen)
            return;
        c.Block(new(new(176, 44, 52), Grain.Cloth), new(0, -26, 0), new(68, 3, 32), 1);
        using (c.At(-14, -28, 4, roll: 80))
            c.Put(Finds.Hammer);
        using (c.At(14, -28, 2, turn: 30))
            c.Put(Finds.TapeMeasure);
    });

    /// <summary>Of stone, with a bowl on a stalk. Its jets are water, or nothing.</summary>
    public static Sculpture Fountain(bool isFull) => new(c =>
    {
        var stone = (Material.Granite with { Strength = 0.5f }).Of(new(176, 184, 210));
        // The outline climbs the outside of the bowl to the rim near radius 57, then comes back
        // down the inside to the middle. Turned about the axis, that leaves a hollow.
        c.Turned(stone, "M0 0L36 0L37 -4L33 -7C40 -12 49 -22 52 -38L56 -39L57 -44L49 -45L47 -40C44 -26 34 -14 0 -13Z", 0.8f);
        for (var i = 0; i < 12; i++)
        {
            // The half step puts the first rib at 15 degrees, so the side facing the viewer shows
            // a gap between two ribs.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
            c.Bend(stone.Lit(0.12f), 1.4f, 2, 0, new(sin * 34, -8, cos * 34), new(sin * 45, -20, cos * 45), new(sin * 52, -37, cos * 52));
        }
        // The water is 47.4 wide from the middle, enough to sink its edge into the stone, and its
        // surface lies at -38.
        if (isFull)
            c.Turned(new(new(92, 146, 214), Grain.None, 1, 0, 0.8f) { Glow = 0.12f }, "M0 -36L47.4 -37L47 -38L0 -38Z", 0.3f);
        c.Turned(stone.Lit(0.04f), "M0 -12L8 -13L5 -18L4 -44L6 -56L18 -63L20 -67L17 -68L0 -64Z", 0.6f);
        c.Ball(Material.Brass, new(0, -69, 0), 4);
        if (!isFull)
            return;
        // Nine jets spring from the brass ball, rise to steering points at -88 and come down at
        // radius 35 and y -38, right on the water. A new water level means a new end for them.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.2f);
            c.Bend(new(new(206, 228, 250), Grain.None, 1, 0, 1) { Clear = 0.35f, Glow = 0.1f }, 0.9f, 1.4f, 0, new(0, -72, 0), new(sin * 13, -88, cos * 13), new(sin * 27, -72, cos * 27),
                new(sin * 35, -38, cos * 35));
        }
    });

    /// <summary>With grilles, like a smile that is shut.</summary>
    public static Sculpture Hood { get; } = new(c =>
    {
        // Built about its own centre. Sweeper puts it before the battery box, where its 46 by 48
        // covers the opening of 40 by 42 with 3 to spare all round.
        c.Block(Orange.Lit(0.05f), default, new(46, 48, 5), 3);
        for (var i = 0; i < 5; i++)
            c.Block(Orange.Lit(-0.45f), new(0, -17 + i * 4.4f, 2.4f), new(30, 2, 1.4f), 0.6f);
        foreach (var side in Sides)
            c.Ball(Steel, new(side * 20, 19, 2.6f), new Vector3(1.3f, 1.3f, 0.8f));
    });

    /// <summary>What is behind it: a box for the battery, and cables.</summary>
    public static Action<Clay> SweeperWithoutHood(float left, float foot) => c =>
    {
        // The shift lasts until the action ends, so the whole sweeper moves with left and foot. As
        // an Action it draws into the caller's Clay, and the callers add their own front.
        using var place = c.At(left, foot, 0);
        foreach (var x in new[] { -28f, 30 })
            c.Ball(Rubber, new(x, -10, -6), new Vector3(10, 10, 20));
        c.Block(Orange, new(-15, -42, 0), new(50, 54, 44), 5);
        // The recess is 12 deep, from the front of the box at 22 back to 10.
        c.Block(Rubber.Lit(0.1f), new(-15, -42, 20), new(40, 42, 20), 2, cut: true);
        c.Bend(Makings.Glaze(new(186, 56, 50)), 1, 1, 0, new(-34, -62, 8), new(-28, -53, 14), new(-14, -56.4f, 15), new(-2, -53, 14), new(4, -62, 8));
        c.Bend(Steel.Lit(-0.2f), 1.2f, 1.2f, 0, new(-35, -32, 8), new(-30, -24, 13), new(-15, -22.6f, 14), new(0, -24, 13), new(5, -32, 8));
        c.Block(Orange, new(24, -32, 0), new(40, 34, 42), 4);
        var copper = Material.Copper.Lit(0.1f);
        c.Rod(copper, 4, 4, 0, new(28, -46, -12), new(28, -70, -12));
        c.Blush(copper, new(52, 40, 50, 210), new(28, -71, -9), 7);
        // The origin moves to the pipe's upper end; the ring at 14 therefore sits below it, and
        // the cap on it.
        using (c.At(28, -70, -12))
        {
            c.Hoop(Material.Brass, 14, 4.2f, 0.9f);
            c.Turned(copper, "M0 2L4.6 2L9 -2L9 -3L0 -3Z", 0.5f);
        }
        foreach (var side in Sides)
            using (c.At(side * 23, 0, 25))
            {
                c.Turned(Bristles, "M0 -13L5 -13L16 -1L15 0L0 0Z", 0.6f);
                for (var i = 0; i < 14; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                    // The shade alternates between -0.14 and 0.06, so that the single bristles
                    // stand out. They spread from radius 5 to 16 and end just above the ground.
                    c.Rod(Bristles.Lit(i % 2 * 0.2f - 0.14f), 0.8f, 1, 0, new(sin * 5, -12, cos * 5),
                        new(sin * 16, -0.6f, cos * 16));
                }
                c.Turned(Steel, "M0 -12L6 -12L5 -16L0 -16Z", 0.5f);
            }
    };

    /// <summary>A sweeper with a moustache of brushes. Its exhaust keeps a soup warm.</summary>
    public static Sculpture Sweeper { get; } = new Sculpture(c =>
    {
        SweeperWithoutHood(0, 0)(c);
        using (c.At(-15, -42, 22))
            c.Put(Hood);
        // The cord starts at one side of the box, passes before the hood at z 26.6, clear of its
        // front at 24.5, and ends at the other side. The bow sits in front of it.
        c.Rod(Cord, 1, 1, 0, new(-40.6f, -38, 22), new(-38, -38, 26.6f), new(8, -38, 26.6f), new(10.6f, -38, 22));
        c.Bow(Cord, new(-15, -38, 28), 11);
    }).Seen(8, 10);

    /// <summary>Its battery can be seen, or the hole where it was.</summary>
    public static Sculpture SweeperOpen(bool hasBattery) => new Sculpture(c =>
    {
        SweeperWithoutHood(0, 0)(c);
        // Battery and empty hole are one block in two materials, set in the recess. The view
        // angles equal those of Sweeper, so the open machine can cover the closed one.
        c.Block(hasBattery ? Steel : Rubber.Lit(-0.2f), new(-15, -42, 13), new(25, 21, 2), 1);
    }).Seen(8, 10);
}
