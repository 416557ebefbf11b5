/*
 * Builds the darkroom's furniture from blocks, balls, rods and turned profiles, each piece
 * measured in its own units. A piece is a Sculpture around a lambda that shapes the Clay handed to
 * it. Fixed pieces are static properties, made once; those with arguments, such as Projector and
 * BookLift, are methods and make a new Sculpture at each call. Bigger pieces take in smaller ones
 * with c.Put, while c.At sets a place, turn and scale that hold until its using ends. Numbers for
 * y fall on the way up, so standing pieces rise from about 0 into the negative, and z grows
 * towards the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in red light, in clay. The same pieces are in the room and in its close-ups.</summary>
internal static class DarkroomFurniture
{
    /// <summary>
    /// The with makes a changed copy, so LibraryLight.Copper, which the room itself paints with,
    /// keeps its own gloss.
    /// </summary>
    private static readonly Material Copper = LibraryLight.Copper with { Gloss = 0.8f }, Enamel = new(new(214, 206, 190), Grain.None, 1, 0, 0.7f),
        Iron = Material.Iron.Lit(0.06f) with { Gloss = 0.5f }, Leather = new(new(122, 44, 66), Grain.Leather, 1, 0.6f, 0.25f),
        Wool = new(new(106, 150, 204), Grain.Cloth, 1.5f), Slate = new(new(48, 36, 44), Grain.Stone, 1, 0.4f, 0.2f);

    /// <summary>Painted, so that it can be found in red light.</summary>
    public static readonly Material Wood = new(new(108, 160, 164), Grain.Wood, 1, 0.35f);

    /// <summary>Three baths in which pictures wake up, and what they are woken with.</summary>
    public static Sculpture Baths { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.16f), new(0, -34, 0), new(180, 66, 50), 2);
        c.Block(Slate, new(0, -69, 0), new(190, 5, 58), 1.4f);
        // Three bays, 60 apart, at x = -60, 0 and 60. The doors are 54 wide, which leaves 6
        // between neighbours.
        for (var i = 0; i < 3; i++)
        {
            var x = i * 60 - 60;
            c.Block(Wood.Lit(0.04f), new(x, -34, 25.4f), new(54, 56, 2.6f), 1.2f);
            c.Block(Wood.Lit(-0.2f), new(x, -34, 26.6f), new(44, 46, 1.4f), 0.6f);
            c.Ball(Copper, new(x + 20, -36, 28.6f), 2.2f);
            c.Put(Bath(x, i));
        }
        // The slab's top is at -69 - 2.5 = -71.5, and the bottles start at -71.4, sunk by a hair
        // so that no gap shows. At z = -20 they stand behind the baths.
        foreach (var (x, high, color) in new[] { (-88f, 20f, new SKColor(92, 48, 26)), (-30, 17, new(52, 86, 66)), (30, 22, new(92, 48, 26)) })
        {
            c.Flask(new(color, Grain.None, 1, 0, 0.8f), x, -71.4f, -20, high);
        }
    });

    /// <summary>
    /// The hollow reaches from -82 to -72: it breaks through the rim at -78 and leaves a floor 2
    /// thick. The liquid goes in after the cut and comes up to -75.9, just under the rim.
    /// </summary>
    private static Sculpture Bath(float x, int number) => new(c =>
    {
        c.Block(Enamel, new(x, -74, 3), new(48, 8, 36), 2);
        c.Block(Enamel.Lit(-0.16f), new(x, -77, 3), new(43, 10, 31), 1, cut: true);
        c.Block(new(number == 1 ? new SKColor(120, 96, 92) : new(96, 70, 72), Grain.None, 1, 0, 1), new(x, -74.4f, 3), new(43, 3, 31), 0.5f);
        // From bath to bath the print shifts by 3 and turns by 20 degrees: -14, 6, 26. The place
        // holds for both sheets below.
        using var print = c.At(x - 2 + number * 3, -76.4f, 3, number * 20 - 14);
        c.Block(new(new(232, 220, 206), Grain.Paper, 1, 0.4f, 0.5f), default, new(20, 0.6f, 15), 0.2f);
        // The picture's top lies 0.25 above the paper's, so it isn't buried in it. Its width goes
        // 16, 13, 10.
        c.Block(new(new(112, 96, 98), Grain.Paper, 1, 0.4f, 0.5f), new(0, -0.3f, 0), new(16 - number * 3, 0.5f, 11), 0.2f);
    });

    /// <summary>
    /// The outline is 20 high with its stopper, so scaling by high / 20 makes high the finished
    /// height: 17 gives 0.85. Such a profile is half an outline, with x as the distance from the
    /// axis around which Turned spins it.
    /// </summary>
    private static void Flask(this Clay c, Material glass, float x, float y, float z, float high)
    {
        using var there = c.At(x, y, z, scale: high / 20);
        c.Turned(glass, "M0 0L4.6 0L4.6 -12C4.4 -14 2 -14 1.8 -16L1.8 -18L0 -18Z", 0.5f);
        c.Turned(Dark, "M0 -17L2.4 -17L2.4 -20L0 -20Z", 0.4f);
        c.Block(Paper, new(0, -6, 4.4f), new(5, 5.4f, 0.9f), 0.3f);
    }

    /// <summary>A projector with the neck of a goose, on its bench.</summary>
    /// <param name="isLit">The glass on which photos are laid shines.</param>
    public static Sculpture Projector(bool hasLens, bool isLit) => new(c =>
    {
        c.Block(Wood, new(0, -22, 0), new(108, 40, 48), 1.6f);
        c.Block(Wood.Lit(0.14f), new(0, -43, 0), new(114, 4, 54), 1.2f);
        for (var i = 0; i < 3; i++)
        {
            c.Block(Wood.Lit(0.08f), new(i * 34 - 34, -22, 24.4f), new(30, 28, 2.4f), 1);
            c.Ball(Copper, new(i * 34 - 34, -22, 26.6f), 2);
        }
        foreach (var x in new[] { -48f, 48 })
            c.Block(Wood.Lit(-0.2f), new(x, -2, 0), new(10, 4, 46), 1);
        c.Block(Iron, new(-4, -50, 2), new(74, 12, 40), 2.4f);
        // Lit, the pane shines by itself through Glow; unlit, it is only glossy. Size and place
        // are the same in both states.
        c.Block(isLit ? new(new(255, 240, 208), Grain.None) { Glow = 0.7f } : new(new(196, 174, 166), Grain.None, 1, 0, 0.9f), new(-4, -55.6f, 2), new(64, 2, 30), 0.4f);
        // The pane begins at x = -36 and is 64 wide. Five bars at 64 / 6, about 10.7, split it
        // into six.
        for (var i = 1; i < 6; i++)
            c.Block(Iron.Lit(0.1f), new(-36 + i * 10.7f, -56.4f, 2), new(1, 1.4f, 30), 0.3f);
        // The neck ends at (10, -126), just under the head placed at (8, -134). If one is moved,
        // the other has to follow.
        c.Bend(Copper, 4.6f, 3.8f, 0, new(40, -46, -8), new(48, -70, -8), new(44, -94, -6), new(26, -106, -4), new(12, -116, 0), new(10, -126, 0));
        for (var i = 0; i < 5; i++)
            c.Ball(Copper.Lit(0.12f), new(47.6f - i * 0.4f, -66 - i * 7, -7.8f), new Vector3(5.6f, 1.4f, 5.6f));
        // A lamp house with its chimney, bellows, and a lens.
        using var head = c.At(8, -134, 0, 8, 0, 6);
        // From here on, numbers count from the head's own middle, as its place holds to the end of
        // the lambda. Whatever belongs to the bench has to come before it.
        c.Block(Slate.Lit(0.16f), new(16, 0, 0), new(30, 34, 30), 2.4f);
        c.Block(Copper, new(16, -17.6f, 0), new(33, 3, 33), 1);
        c.Block(Copper, new(16, 17, 0), new(33, 3, 33), 1);
        c.Turned(Iron, "M0 -18L8 -18L8 -27L0 -27Z", 0.8f);
        c.Turned(Copper, "M0 -27L11 -27L7 -32L0 -32Z", 0.8f);
        for (var i = 0; i < 4; i++)
            c.Block(new(new(255, 150, 90), Grain.None) { Glow = 0.5f }, new(7 + i * 6, 2, 15), new(2.6f, 16, 1.4f), 0.6f);
        // Folds of the bellows, running left to the lens. Each loses 1.4 and the odd ones 3 more,
        // so the sizes go 27, 22.6, 24.2, 19.8 and show as pleats.
        for (var i = 0; i < 7; i++)
            c.Block(Leather.Lit(i % 2 * 0.2f - 0.1f), new(-1 - i * 3, 0, 0), new(3.4f, 27 - i * 1.4f - i % 2 * 3, 27 - i * 1.4f - i % 2 * 3), 0.7f);
        c.Block(Wood.Lit(0.2f), new(-22, 0, 0), new(4, 23, 23), 1);
        // A quarter turn lays the axis on its side, so that what goes up in a profile points left.
        // It is nested in the head's place and tilts with it.
        using var lens = c.At(-24, 0, 0, 0, 0, -90);
        c.Turned(Brass, "M0 0L8 0L8 -7L9.4 -9L9.4 -12L0 -12Z", 0.6f);
        // The glass domes out to -14, past the brass at -12. Without a lens, a flat dark disc at
        // -12.4 looks like a hole.
        c.Turned(hasLens ? new(new(150, 190, 220), Grain.None, 1, 0, 1) : Dark, hasLens ? "M0 -11L7 -11L5 -13.4L0 -14Z" : "M0 -11L7 -11L7 -12.4L0 -12.4Z", 0.4f);
    });

    /// <summary>Drawers for plates. One has wheels.</summary>
    public static Sculpture PlateCabinet { get; } = new(c => Drawers(c, isOpen: false));

    public static Sculpture PlateCabinetOpen { get; } = new(c => Drawers(c, isOpen: true));

    /// <summary>
    /// BookLift puts the bag in for whatever is neither Shut nor Empty, so a value added here would
    /// show it hauled up.
    /// </summary>
    public enum Lift { Shut, BagTooLow, BagHauledUp, Empty }

    /// <summary>The other end of the book lift.</summary>
    public static Sculpture BookLift(Lift state) => new(c =>
    {
        // The shaft is there in each state; only its filling changes. Up is negative, so -20 hangs
        // the bag 18 higher than -2. Its board, 58 wide, shrinks to about 50 and clears the walls.
        c.Put(LiftShaft);
        if (state == Lift.Shut)
            c.Put(Hatch);
        else if (state == Lift.Empty)
            return;
        else
            using (c.At(0, state == Lift.BagTooLow ? -2 : -20, -4, scale: 0.86f))
                c.Put(Bag);
    });

    public static Sculpture LiftShaft { get; } = new(c =>
    {
        // Walls of 8 leave an opening of 84 - 2 * 8 = 68 across and 72 up, which is what Hatch has
        // to fill.
        c.Case(Wood.Lit(0.14f), new(0, -44, 0), new(84, 88, 30), wall: 8);
        foreach (var x in new[] { -16f, 16 })
            c.Bend(new(new(190, 150, 100), Grain.Cloth, 2), 1.1f, 1.1f, 0, new(x, -82, 0), new(x * 1.02f, -40, 0), new(x, -6, 0));
        c.Block(Copper.Lit(-0.1f), new(57, -50, 4), new(27, 58, 12), 1.6f);        // its works, and the axle for a crank
        c.Block(Brass, new(57, -60, 10), new(22, 27, 2), 1);
        foreach (var (x, y, size) in new[] { (53f, -64f, 5f), (61.4f, -55, 3.8f) })
            using (c.At(x, y, 11.2f))
                c.Cut(Brass.Lit(-0.36f), Cog(9, size * 0.8f, size), 1, 0.2f);
        c.Ball(Brass.Lit(0.1f), new(57, -33, 10), new Vector3(6, 6, 1.6f));
        c.Block(Material.Steel, new(57, -33, 12), new(3.4f, 3.4f, 3), 0.3f);
    });

    public static Sculpture Hatch { get; } = new(c =>
    {
        // Boards 8.8 high at steps of 9.1 leave seams of 0.3. Together they run from -80 to -7.5,
        // over the whole opening, and lie behind the case's front edge at z = 15.
        for (var i = 0; i < 8; i++)
            c.Block(Wood.Lit(0.1f + i % 2 * 0.08f), new(0, -75.6f + i * 9.1f, 9), new(68, 8.8f, 3), 1);
        c.Block(Copper, new(0, -12.6f, 11), new(20, 5, 2), 0.9f);
        c.Bend(Copper, 1.3f, 1.3f, 0, new(-7, -13, 12), new(-6, -11, 15), new(6, -11, 15), new(7, -13, 12));
        c.Sign(Copper.Lit(0.1f), "open-book", new(0, -52, 11), 24, 1.6f);
    });

    /// <summary>Velmira's, with her red scarf tied to it. It stands on its board.</summary>
    public static Sculpture Bag { get; } = new(c =>
    {
        var hide = new Material(new(146, 84, 48), Grain.Leather, 1, 0.7f, 0.2f);
        c.Block(Wood.Lit(0.2f), new(0, 1.2f, 0), new(58, 2.6f, 24), 0.7f);
        c.Bend(hide.Lit(-0.2f), 1.5f, 1.5f, 0, new(-11, -23, 0), new(-10, -34, 0), new(0, -38, 0), new(10, -34, 0), new(11, -23, 0));
        c.Block(hide, new(0, -12.4f, 0), new(42, 25, 17), 5);
        c.Block(hide.Lit(0.08f), new(0, -18, 3), new(43, 15, 15), 4);
        foreach (var x in new[] { -13f, 13 })
        {
            c.Block(hide.Lit(-0.24f), new(x, -13, 10), new(3.4f, 22, 1.6f), 0.6f);
            c.Block(Brass, new(x, -11, 11), new(4.6f, 4, 1.2f), 0.5f);
        }
        var scarf = new Material(new(196, 44, 48), Grain.Cloth, 1.4f);
        c.Ball(scarf, new(16, -28, 6), new Vector3(4.4f, 3.4f, 3.6f));
        // Here y counts downwards from the knot, so high is the length of an end. Stripes and
        // fringe are reckoned from its lower edge: at 18 the stripes lie at 12.6 and 15.4, and the
        // threads reach 20.6. The test on x darkens the first end, to set it off from the second.
        foreach (var (x, high, roll) in new[] { (14f, 18f, 7f), (19.6f, 22, -5) })          // two flat ends, with stripes and a fringe
            using (c.At(x, -28, 12, 0, 0, roll))
            {
                c.Block(scarf.Lit(x < 16 ? -0.08f : 0), new(0, high / 2, 0), new(6.4f, high, 1.5f), 0.7f);
                foreach (var y in new[] { high - 5.4f, high - 2.6f })
                    c.Block(scarf.Of(new(238, 214, 170)), new(0, y, 0.1f), new(6.5f, 1.2f, 1.6f), 0.3f);
                for (var i = 0; i < 5; i++)
                    c.Rod(scarf, 0.45f, 0.35f, 0, new(i * 1.3f - 2.6f, high - 0.4f, 0), new(i * 1.4f - 2.8f, high + 2.6f, 0.2f));
            }
    });

    /// <summary>Six bars and nine screws before a small door.</summary>
    public static Sculpture BarredCupboard { get; } = new(c =>
    {
        // Both properties are initialised further down and are still null while this one is being
        // set, hence the exclamation marks. The lambda relies on being run after that.
        c.Put(SmallCupboard!);
        c.Put(Bars!);
    });

    public static Sculpture SmallCupboard { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.04f), new(0, -42, 0), new(76, 84, 22), 1.6f);
        // Each layer stands further forward than the one before: the body ends at z = 11, then
        // come 11.3, 12.6 and 13.4, and the keyhole at 14.8. None is swallowed by the layer behind
        // it.
        c.Block(Wood.Lit(-0.3f), new(0, -42, 10.6f), new(64, 72, 1.4f), 0.6f);
        c.Block(Wood.Lit(0.16f), new(0, -42, 11.4f), new(61, 69, 2.4f), 1.1f);
        c.Block(Wood.Lit(0.06f), new(0, -42, 12.6f), new(46, 54, 1.6f), 0.8f);
        c.Block(Copper, new(20, -41, 13.6f), new(7, 12, 1.4f), 0.7f);
        c.Block(Dark, new(20, -41, 14.4f), new(1.2f, 6, 0.8f), 0.3f);
        foreach (var y in new[] { -64f, -20 })
            c.Rod(Copper, 1.4f, 1.4f, 0, new(-31, y - 4, 12.6f), new(-31, y + 4, 12.6f));
    });

    /// <summary>
    /// At z = 16.4 the bars lie in front of the lock, which comes out to 14.8.
    /// </summary>
    public static Sculpture Bars { get; } = new(c => BarsBoard.Relief(c, new(0, -42, 16.4f), 58, 66));

    /// <summary>All that is loud lies in wool. This is only a key.</summary>
    public static Sculpture SmallCupboardOpen { get; } = new(c =>
    {
        // The outer size is that of SmallCupboard, so the box measures the same open and shut.
        c.Case(Wood.Lit(0.04f), new(0, -42, 0), new(76, 84, 22), wall: 7);
        c.Put(Nest!);
    });

    /// <summary>As it is seen from the room, with its door.</summary>
    public static Sculpture SmallCupboardAjar { get; } = new(c =>
    {
        c.Put(SmallCupboardOpen);
        // The leaf is 61 by 69, as on the shut cupboard, and hangs at x = -31, where that one has
        // its copper hinges.
        c.Door(Wood.Lit(0.16f), new(-31, -8, 12), -1, 61, 69, open: 1.08f);
    });

    public static Sculpture Nest { get; } = new(c =>
    {
        // A blanket, folded twice, with a fringe.
        var (stripe, fringe) = (new Material(new(236, 220, 190), Grain.Cloth), new Material(new(214, 226, 240), Grain.Cloth));
        // The lower fold comes first. The upper one is 3 narrower, shifted by 0.8 and a little
        // lighter, so that the two don't melt into one.
        foreach (var (i, y) in new[] { -9.4f, -14 }.Index())
        {
            c.Block(Wool.Lit(i * 0.06f), new(i * 0.8f, y, 1), new(50 - i * 3, 5, 17), 2.3f);
            // A stripe is 0.2 higher and deeper than the blanket, and so comes through its surface
            // by 0.1 on each side.
            foreach (var x in new[] { -17f, -13.6f, 13.6f, 17 })
                c.Block(stripe, new(i * 0.8f + x, y, 1), new(1.8f, 5.2f, 17.2f), 2.3f);
        }
        for (var i = 0; i < 15; i++)
            c.Rod(fringe, 0.6f, 0.5f, 0, new(i * 3 - 21, -12.4f, 9.6f), new(i * 3.1f - 21.8f, -8, 10.4f));
    });

    /// <summary>Padded like a sofa, so that nothing is heard.</summary>
    public static Sculpture PaddedCupboard { get; } = new(c =>
    {
        c.Block(Wood, new(0, -113, 0), new(66, 226, 40), 2);
        // The cushions reach z = 20 + 0.6 + 3 = 23.6. Notice and lock are set at 25 to lie on top
        // of them.
        c.Put(Padding(56, 214, -113, 20));
        c.Put(Notice(0, -150, 25, 0.9f));
        c.Put(FeltLock(20, -100, 25, 0.8f));
    });

    /// <summary>Cushions with buttons, around a place.</summary>
    public static Sculpture Padding(float wide, float high, float y, float z) => new(c =>
    {
        // Rows lie half a step apart and are offset, four cushions in the even ones and five in
        // the odd. With wide = 56 the step is 14: even rows stand at x = -21, -7, 7, 21, odd ones
        // at -28, -14, 0, 14, 28.
        var step = wide / 4;
        c.Block(Leather.Lit(-0.3f), new(0, y, z), new(wide, high, 3), 1.4f);
        // Rows run from the top down and go on past the cushions, for the sake of the buttons. At
        // 214 high there are rows 0 to 30; 1 to 29 get cushions, and the even ones, 0 and 30 among
        // them, get buttons.
        for (var row = 0; row * step / 2 < high + 1; row++)
            for (var i = 0; i < 4 + row % 2; i++)
            {
                var (x, at) = ((i - (3 + row % 2) / 2f) * step, y - high / 2 + row * step / 2);
                // The outer cushions of an odd row would sit right on the panel's edge. They get
                // 0.52 of the area, hence the square root for the side, and move in by 0.24 of a
                // step, from 28 to 24.64.
                var edge = row % 2 == 1 && i is 0 or 4 ? 0.52f : 1;
                if (edge < 1)
                    x -= MathF.Sign(x) * step * 0.24f;
                // On its corner, a square of 0.7 step is about 0.99 step across, so neighbours
                // just meet. The first and last rows are left out, as theirs would stand out over
                // the panel's top or bottom.
                if (row > 0 && (row + 1) * step / 2 < high)
                    using (c.At(x, at, z + 0.6f, 0, 0, 45))
                        c.Block(Leather.Lit(row % 2 * 0.03f), default, new(step * 0.7f * MathF.Sqrt(edge), step * 0.7f * MathF.Sqrt(edge), 6), 2.6f);
                // Halfway between two cushions of an even row, where four corners meet. Starting
                // at 1 gives three buttons for four cushions.
                if (i > 0 && row % 2 == 0)
                    c.Ball(Brass, new(x - step / 2, at, z + 2.2f), step * 0.075f);
            }
    });

    /// <summary>"Noise": a trumpet, crossed out, in enamel.</summary>
    public static Sculpture Notice(float x, float y, float z, float size) => new(c =>
    {
        using var there = c.At(x, y, z, scale: size);
        c.Block(Enamel, default, new(36, 26, 1.8f), 0.9f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Makings.Glaze(new(176, 40, 46)), new(0, side * 11, 0.9f), new(33, 0.9f, 0.6f), 0.2f);
            c.Block(Makings.Glaze(new(176, 40, 46)), new(side * 16, 0, 0.9f), new(0.9f, 22.6f, 0.6f), 0.2f);
            foreach (var end in new[] { -1, 1 })
                c.Ball(Iron, new(side * 16.4f, end * 11.4f, 1.2f), 0.8f);
        }
        c.Sign(Makings.Glaze(new(62, 42, 50)), "trumpet", new(0, 0, 1.2f), 21);
        // The stroke runs from upper left to lower right, and at z = 2.4 it passes in front of the
        // trumpet at 1.2.
        c.Rod(Makings.Glaze(new(200, 40, 44)), 0.8f, 0.8f, 0, new(-13, -9, 2.4f), new(13, 9, 2.4f));
    });

    /// <summary>Even the keyhole is lined with felt.</summary>
    public static Sculpture FeltLock(float x, float y, float z, float size) => new(c =>
    {
        using var there = c.At(x, y, z, scale: size);
        var felt = new Material(new(160, 98, 206), Grain.Cloth, 1.4f, 0.8f);
        c.Ball(felt, default, new Vector3(8, 10, 2.6f));
        c.Ball(Dark, new(0, -2, 2), new Vector3(2, 2, 1.2f));
        c.Block(Dark, new(0, 2, 2.2f), new(1.7f, 6, 1.4f), 0.5f);
        for (var i = 0; i < 14; i++)
        {
            // Stitches at equal angles, each from an oval of 6 by 7.6 out to one of 7 by 8.8. They
            // sink from 1.9 to 1.3 because the felt curves away towards its rim.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.Rod(new(new(248, 220, 156), Grain.Cloth), 0.35f, 0.35f, 0, new(sin * 6, cos * 7.6f, 1.9f), new(sin * 7, cos * 8.8f, 1.3f));
        }
    });

    /// <summary>Two shelves full of wool, and all that is loud.</summary>
    public static Sculpture PaddedCupboardOpen { get; } = new(c =>
    {
        c.Case(Wood, new(0, -113, 0), new(66, 226, 40), wall: 4);
        c.Block(Wood.Lit(0.14f), new(0, -112, 0), new(60, 3, 36), 0.8f);
        // One row stands on the floor, 4 up for the wall's thickness, the other on the shelf,
        // whose top is at -113.5. A ball's lowest point is its own y = 0, so its radius needn't be
        // added.
        foreach (var y in new[] { -4f, -113.6f })
            for (var i = 0; i < 9; i++)
                using (c.At(i * 6.4f - 25.6f, y, 9 + i % 2 * 4))
                    c.Put(WoolBall(i));
        using (c.At(-10, -124, 0, scale: 1.2f))
            c.Put(Finds.Drum);
        using (c.At(12, -124, 2, 20, scale: 0.9f))
            c.Put(Finds.PostHorn);
        using (c.At(-6, -14, 2, 0, 0, -72))
            c.Put(Finds.Trumpet);
        using (c.At(11, -14, 0))
            c.Put(OpenTin!);
        // The open leaf swings about the left front edge: its wood begins at 31 - 62 / 2 = 0,
        // right on the hinge. This place holds to the end of the lambda, so further contents
        // belong above it.
        using var leaf = c.At(-32, 0, 21, -124);
        c.Block(Wood, new(31, -113, 0), new(62, 222, 4), 1);
        c.Block(Leather, new(31, -113, 3), new(56, 214, 4), 2);
    });

    /// <summary>A ball of wool, one of many.</summary>
    public static Sculpture WoolBall(int number) => new(c =>
    {
        // Colours come round again after four, so 0 and 4 share one, but the thread is turned by
        // 20 degrees for each number and they still differ. A negative number can give a negative
        // index, which throws.
        SKColor[] colors = [new(206, 84, 68), new(232, 210, 172), new(172, 106, 150), new(104, 136, 166)];
        var wool = new Material(colors[number % 4], Grain.Cloth, 1.4f);
        c.Ball(wool, new(0, -5, 0), 5);
        for (var i = 0; i < 7; i++)
            using (c.At(0, -5, 0, i * 51 + number * 20, i * 40, i * 23))
                c.Ring(wool.Lit(i % 3 * 0.07f - 0.07f), default, 4.9f, 0.42f);
    });

    public static Sculpture TinLid { get; } = new(c =>
    {
        var tin = Makings.Glaze(new(62, 122, 160));
        // Made at the height where it sits on OpenTin: its skirt starts at -11, one below that rim
        // at -12, and is 11.8 in radius against 11. In the same place, the two fit.
        c.Turned(tin, "M0 -11L11.8 -11L11.8 -14.6L10.6 -15.6L0 -15.6Z", 0.5f);
        c.Hoop(Brass, -11.6f, 11.8f, 0.45f);
        c.Turned(new(new(222, 170, 104), Grain.Stone, 0.5f), "M0 -15L5.6 -15L5.2 -17L0 -17Z", 0.7f);
        foreach (var (x, z) in new[] { (-2.4f, 1.6f), (1.6f, 2.6f), (2.8f, -1.2f), (-0.8f, -2.4f), (0, 0.2f) })
            c.Ball(Dark, new(x, -17, z), 0.75f);
    });

    /// <summary>For biscuits, once.</summary>
    public static Sculpture OpenTin { get; } = new(c =>
    {
        var tin = Makings.Glaze(new(52, 108, 146));
        c.Turned(tin, "M0 0L11 0L11 -12L0 -12Z", 0.6f);
        // The hollow leaves a bottom of 1.4 and goes on to -14, past the rim at -12, so that the
        // tin is open.
        c.Turned(tin.Lit(-0.4f), "M0 -1.4L10 -1.4L10 -14L0 -14Z", 0.3f, cut: true);
        // Six balls around a seventh. They reach 5 + 4.6 = 9.6 from the axis and stay inside the
        // wall at 10.
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 0, i * 60))
                c.Ball(Wool.Lit(i % 2 * -0.1f), new(0, -6, 5), 4.6f);
        c.Ball(Wool, new(0, -6.4f, 0), 5);
    });

    /// <summary>The loudest thing in here.</summary>
    public static Sculpture Crisps { get; } = new(c =>
    {
        var foil = Makings.Glaze(new(222, 156, 46));
        c.Block(foil, new(0, -13, 0), new(18, 22, 6), 2.8f);
        foreach (var y in new[] { -25f, -1.6f })
        {
            c.Block(foil.Lit(-0.1f), new(0, y, 0), new(19, 3.4f, 1.2f), 0.4f);
            for (var i = 0; i < 9; i++)
                c.Rod(foil.Lit(0.14f), 0.3f, 0.3f, 0, new(i * 2 - 8, y - 1.4f, 0.7f), new(i * 2 - 8, y + 1.4f, 0.7f));
        }
        foreach (var (x, y, turn) in new[] { (-3f, -14f, 20f), (3, -11, -30), (0.6f, -17, 60) })
            using (c.At(x, y, 3.4f, 0, 0, turn))
                c.Ball(new(new(244, 210, 120), Grain.Stone, 0.5f), default, new Vector3(3.6f, 2.4f, 1));
        c.Block(Makings.Glaze(new(180, 48, 42)), new(0, -6.4f, 3), new(13, 3.4f, 0.9f), 0.4f);
    });

    /// <summary>A camera on three legs, with its black cloth. It has seen the whole town hold still.</summary>
    public static Sculpture OldCamera { get; } = new(c =>
    {
        // One leg, made three times with the place turned by 120 degrees. Its foot stands 30 from
        // the axis, its top 3.
        foreach (var turn in new[] { 40f, 160, 280 })
            using (c.At(0, 0, 0, turn))
                c.Rod(Wood, 2, 1.4f, 0, new(0, -84, 3), new(0, -1, 30));
        c.Block(Wood.Lit(0.1f), new(0, -87, 0), new(34, 4, 44), 1);
        // The bellows widen to the back, from 25 at z = 10 to 31.5 at z = -10.
        for (var i = 0; i < 6; i++)
            c.Block(Slate.Lit(i % 2 * 0.1f), new(0, -102, 10 - i * 4), new(25 + i * 1.3f, 25 + i * 1.3f, 3), 0.7f);
        c.Block(Wood.Lit(0.16f), new(0, -102, 14), new(27, 27, 4), 1);
        // Tipped forwards by 90 degrees, so that a profile's top points at the viewer. The brass
        // is hollow from -4 on, and the glass, 6.4 in radius, sits in its opening of 6.6.
        using (c.At(0, -102, 16, 0, 90))
        {
            c.Turned(Brass, "M0 0L8 0L8 -8L9.4 -10L6.6 -10L6.6 -4L0 -4Z", 0.5f);
            c.Turned(new(new(84, 110, 140), Grain.None, 1, 0, 1), "M0 -3L6.4 -3L5 -6L0 -7Z", 0.4f);
        }
        // The cloth is given as rings from top to bottom. Their centres move from z = -14 back to
        // -20, so it falls behind the camera and leaves the lens free.
        c.Garment(new(new(44, 34, 46), Grain.Cloth, 1, 0.8f), 2.6f, 0, (new(0, -119, -14), 13, 13), (new(0, -116, -16), 19, 17), (new(0, -100, -18), 21, 19), (new(0, -74, -20), 24, 21), (new(0, -56, -20), 27, 24));
    });

    /// <summary>Three plates of glass, each with a page on it, and a fourth slot.</summary>
    public static Sculpture PlateRack { get; } = new(c =>
    {
        var metal = Copper.Lit(-0.12f);
        c.Block(metal, new(0, -18, 0), new(104, 84, 32), 2);
        // The hollow runs from z = -12 out through the front at 16, and leaves a back 4 thick.
        c.Block(new(new(58, 30, 40), Grain.Cloth), new(0, -18, 8), new(72, 37, 40), 1, cut: true);
        foreach (var y in new[] { -49f, 15 })
        {
            c.Block(Copper.Lit(0.02f), new(0, y, 16), new(92, 22, 3), 1.4f);
            c.Bend(Brass, 1.3f, 1.3f, 0, new(-9, y + 3, 17), new(-8, y + 5, 21), new(8, y + 5, 21), new(9, y + 3, 17));
            c.Block(Enamel, new(0, y - 4, 17.6f), new(20, 6, 1), 0.4f);
        }
        c.Block(Copper.Lit(0.16f), new(0, -2, 8), new(72, 6, 16), 1);
        for (var i = 0; i < 4; i++)
        {
            var x = i * 16.6f - 25;
            // Slot i carries i + 1 dots, spread about its middle: for i = 2 at -2.4, 0 and 2.4.
            // The fourth gets its dots and its slot, but no glass.
            for (var dot = 0; dot <= i; dot++)
                c.Ball(Enamel, new(x + (dot - i / 2f) * 2.4f, -2, 16.2f), 0.9f);
            c.Block(Dark, new(x, -4.8f, 9), new(13, 1, 3), 0.3f);
            if (i == 3)
                continue;
            c.Block(new(new(176, 196, 206), Grain.None, 1, 0, 1), new(x, -18, 6), new(12.4f, 27, 1.2f), 0.4f);
            // The remainder shortens a line by 0, 1.8 or 3.6. Adding i shifts the pattern, so no
            // two pages look the same: the first begins 0, 3.6, 1.8.
            for (var line = 0; line < 7; line++)
                c.Rod(Dark, 0.34f, 0.34f, 0, new(x - 4.4f, -28 + line * 3.2f, 6.8f), new(x + 4.4f - (line * 5 + i) % 3 * 1.8f, -28 + line * 3.2f, 6.8f));
        }
    });

    /// <summary>
    /// Both cabinets come from here, so the body, the top and the other drawers are the same open
    /// and shut.
    /// </summary>
    private static void Drawers(Clay c, bool isOpen)
    {
        var metal = Copper.Lit(-0.16f);
        c.Block(metal, new(0, -70, 0), new(76, 138, 44), 2);
        if (isOpen)
            c.Block(Dark, new(0, -86, 12), new(64, 30, 26), 0.8f, cut: true);
        c.Block(Copper.Lit(0.06f), new(0, -141, 0), new(82, 5, 50), 1.4f);
        c.Block(Copper.Lit(-0.3f), new(0, -1.4f, 0), new(72, 3, 42), 0.8f);
        for (var i = 0; i < 7; i++)
        {
            // Places 2 and 3, at -90.2 and -71.8, are kept free for one broad drawer, whose brass
            // front is centred between them at -81.
            if (i is 2 or 3)
                continue;
            var y = -127 + i * 18.4f;
            c.Block(Copper.Lit(-0.02f), new(0, y, 22.4f), new(68, 16.4f, 2.6f), 1.2f);
            c.Block(Enamel, new(0, y - 3.4f, 24), new(15, 5, 0.8f), 0.3f);
            c.Bend(Brass, 0.9f, 0.9f, 0, new(-6, y + 3.4f, 24), new(-5, y + 4.6f, 26.4f), new(5, y + 4.6f, 26.4f), new(6, y + 3.4f, 24));
        }
        // Glass plates stand in the hollow behind a low rail. The return keeps the brass front and
        // its wheels from closing it again.
        if (isOpen)
        {
            for (var i = 0; i < 3; i++)
                c.Block(new(new(180, 200, 214), Grain.None, 1, 0, 0.9f), new(i * 15 - 23, -86, 14), new(12, 25, 1.4f), 0.4f);
            c.Block(Copper.Lit(0.1f), new(0, -73, 21), new(66, 5, 6), 0.8f);
            return;
        }
        c.Block(Brass, new(0, -81, 23), new(69, 34, 3), 1.4f);
        // Four wheels, 15.6 apart and centred on 0: -23.4, -7.8, 7.8, 23.4. The index also tells
        // ThreeFriends.Worn what to put above each.
        for (var i = 0; i < 4; i++)
        {
            c.Block(Dark, new(i * 15.6f - 23.4f, -75, 24.4f), new(12, 14, 1), 0.5f);
            c.Block(Enamel, new(i * 15.6f - 23.4f, -75, 25), new(10, 12, 1.6f), 0.9f);
            ThreeFriends.Worn(c, i, new(i * 15.6f - 23.4f, -91, 24.8f), 11, new(new(84, 42, 40), Grain.None, 1, 0, 0.5f));
        }
    }
}
