/*
 * Models kitchen and parlour objects as small solids put together from turned profiles, cut
 * outlines, balls, rods and blocks. Each property holds one Sculpture, made once from a delegate
 * that adds parts to the Clay it is given. Height runs towards negative y, with the ground near 0,
 * so a part at -12 stands above one at -4. Steps that ask Skin for a surface point or cut material
 * away come after the shapes they depend on. At and Along open a local frame that lasts until its
 * using ends, and frames nest.
 */
using System.Numerics;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Kit;

/// <summary>Things to search for from kitchen and parlour.</summary>
public static partial class Finds
{
    public static Sculpture Candlestick { get; } = new(c =>
    {
        // Turned spins a profile round the upright axis: x is the distance from the axis and y the
        // height, so a path that starts and ends at x 0 gives a solid body.
        c.Turned(Brass, "M0 0L6 0L8.6 -2.4L7.8 -2.4L5.6 -1L0 -1Z", 0.25f);
        c.Turned(Brass, "M0 -1L3 -1L1.5 -2.6L2.5 -5L0 -5Z", 0.25f);
        c.Ring(Brass, new(10.4f, -2.8f, 0), 2, 0.5f);
        c.Bend(White, 1.7f, 1.6f, 0, new(0, -4, 0), new(0.1f, -9, 0), new(1, -15, 0));
        // Each wax run starts near the candle's top, at x * 0.4 + 0.9, because the candle leans to
        // x 1 up there, and ends at height -low. For x -1.3 that is from x 0.38 down to -11. The
        // second tuple is all floats, which gives the array its element type; the tuples holding
        // ints convert to it.
        foreach (var (x, z, low) in new[] { (-1.3f, 1, 11), (0.4f, 1.7f, 8.4f), (2.4f, 0.8f, 10), (1, -1.4f, 9f) })
            c.Bend(White, 0.5f, 0.75f, 0.5f, new(x * 0.4f + 0.9f, -16.2f, z * 0.5f), new(x + 0.5f, -14.6f, z), new(x, -low, z));
        c.Bend(Dark, 0.28f, 0.2f, 0, new(1, -16, 0), new(1.2f, -18, 0), new(2.3f, -18.8f, 0));
    });

    public static Sculpture MantelClock { get; } = new(c =>
    {
        c.Cut(Walnut, "M-9 -1L9 -1L9 -12C9 -25 -9 -25 -9 -12Z", 7, 0.5f);
        c.Block(Walnut.Lit(-0.2f), new(0, -1.6f, 0), new(23, 2, 9), 0.5f);
        // Builds the left and right side in turn. Coordinates mirror by multiplying x by side, but
        // an outline is text and cannot be negated, so each side has its own path and the two must
        // be edited together.
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Brass, new(side * 9, -0.4f, 2), 1);
            c.Cut(Walnut.Lit(0.1f), side < 0 ? "M-9 -2.6L-11.4 -2.6C-10.4 -4 -11.6 -8 -9 -12Z"
                : "M9 -2.6L11.4 -2.6C10.4 -4 11.6 -8 9 -12Z", 5, 0.4f);
        }
        c.Dial(new(0, -12.4f, 3.8f), 6, Brass, 0.86f, 0.25f);
        c.Ball(Steel, new(-1, -23.6f, 0), new Vector3(2.4f, 1.5f, 1.5f));       // the clock struck one
        c.Ball(Steel, new(1.5f, -24, 0), new Vector3(1.3f, 1, 1), join: 0.8f);
        c.Ball(Steel, new(0.8f, -25, 0.8f), 0.7f);
        c.Ball(Steel, new(0.8f, -25, -0.8f), 0.7f);
        // The tail starts at the body on top and comes forward as it falls, reaching z 2.6 at
        // height -17, so that it hangs over the front edge of the case.
        c.Bend(Steel, 0.3f, 0.15f, 0, new(-3, -23.2f, 0), new(-6, -22.4f, 1), new(-8, -19, 2), new(-7, -17, 2.6f));
    });

    /// <summary>
    /// The shell has to be in the clay before the face, since eyes, cheeks and mouth get their
    /// positions from OnEgg. The cap begins at -10.4, above the face points, which lie between -6.6
    /// and -7.9.
    /// </summary>
    public static Sculpture EggCup { get; } = new(c =>
    {
        var shell = new Material(new(236, 192, 146), Grain.None, 1, 0, 0.25f);
        c.Turned(Glaze(Sky), "M0 0L2.9 0L1 -1.3L1 -2.4C3 -2.8 3.7 -4 3.8 -5.4L0 -5.4Z", 0.25f);
        c.Hoop(White, -5.3f, 3.6f, 0.3f);
        c.Turned(shell, "M0 -3L3 -4C4 -7 3.2 -12 0 -13Z", 0.2f);
        foreach (var side in new[] { -1, 1 })          // it is still asleep
        {
            c.Bend(Dark, 0.14f, 0.14f, 0, OnEgg(c, side * 0.6f, -7.9f), OnEgg(c, side * 1.1f, -7.5f),
                OnEgg(c, side * 1.7f, -7.8f));
            c.Blush(shell, new(226, 96, 84, 160), OnEgg(c, side * 2, -6.8f), 0.9f);
        }
        c.Bend(Dark, 0.14f, 0.14f, 0, OnEgg(c, -0.4f, -6.8f), OnEgg(c, 0, -6.6f), OnEgg(c, 0.4f, -6.8f));
        c.Turned(Cloth(Red), "M0 -10.4L3.3 -10.4C3 -12.4 1.8 -14 0 -14.4Z", 0.4f);
        // The circle is taken at height 0 so that one point serves both rod ends, -10.5 and -9.4.
        // At radius 3.4 the 26 ribs stand about 0.82 apart and are 1.1 thick, so they overlap into
        // a closed knitted band.
        foreach (var at in Circle(26, 3.4f, 0))
            c.Rod(Cloth(Cream), 0.55f, 0.55f, 0.5f, at + new Vector3(0, -10.5f, 0), at + new Vector3(0, -9.4f, 0));
        foreach (var at in Circle(9, 0.8f, -15.2f))
            c.Ball(Cloth(Cream), at, 0.8f);
        c.Ball(Cloth(Cream), new(0, -15.8f, 0), 1.1f);
    });

    /// <summary>
    /// Starts inside the egg at the given x and y and goes forward along z to the surface, so face
    /// parts follow the curve without a worked-out depth. The x and y must lie within the egg's
    /// outline.
    /// </summary>
    private static Vector3 OnEgg(Clay c, float x, float y) => c.Skin(new(x, y, 0), Vector3.UnitZ);

    public static Sculpture Colander { get; } = new(c =>
    {
        c.Turned(Glaze(Mustard), "M0 -2L5 -2C9.4 -3 11.4 -7 12 -11L11.2 -11C10.4 -7.6 8.4 -4 5 -3L0 -3Z", 0.25f);
        // Fifteen holes stand 24 degrees apart, and each row turns 12 degrees further, so the
        // middle row falls between the holes of the first and the third lines up with it again.
        // Each radius follows the wall at that height; a changed bowl profile needs new pairs
        // here.
        foreach (var (row, (y, wide)) in new[] { (-4.4f, 9.2f), (-6.5f, 10.7f), (-8.7f, 11.6f) }.Index())
            using (c.At(0, 0, 0, row * 12))
                foreach (var at in Circle(15, wide, y))
                    using (c.Along(at, new(at.X, 3.4f, at.Z), Vector3.UnitY))
                        c.Ball(Dark, default, new Vector3(0.75f, 0.55f, 0.75f));
        c.Hoop(White, -11.2f, 11.8f, 0.5f);
        c.Turned(Glaze(Mustard).Lit(-0.2f), "M4.4 0L5.4 0L5 -2.4L4 -2.4Z", 0.2f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(White, 0.6f, 0.6f, 0, new(side * 11.4f, -10, -2.6f), new(side * 14.6f, -10.4f, -1.8f),
                new(side * 14.6f, -10.4f, 1.8f), new(side * 11.4f, -10, 2.6f));
        // One noodle flees.
        c.Bend(Cloth(new(240, 206, 130)), 0.4f, 0.4f, 0, new(-2, -6, 6), new(-4, -11, 9.6f), new(-4.4f, -12.4f, 11.8f),
            new(-4, -8, 12.6f), new(-5, -5, 12));
    });

    public static Sculpture Ladle { get; } = new(c =>
    {
        var red = Glaze(Red);
        c.Turned(red, "M0 0C4 0 5.4 -3 5.6 -5L4.9 -5C4.6 -3 3.4 -1 0 -0.8Z", 0.2f);
        c.Hoop(Dark, -5.2f, 5.3f, 0.35f);
        // The handle starts inside the bowl's wall at x 5.2 and curls back over at the top. Its
        // last point, at x 2.4, is where the dark end ball sits, so the two move together.
        c.Bend(red, 0.9f, 0.7f, 0, new(5.2f, -4.4f, 0), new(6.6f, -9, 0), new(6.8f, -20, 0), new(6.6f, -29, 0),
            new(4.4f, -32, 0), new(2.4f, -30, 0));
        c.Ball(Dark, new(2.4f, -29.8f, 0), 0.75f);
        c.Ball(new(new(206, 96, 40), Grain.None, 1, 0, 0.8f), new(0, -3.8f, 0), new Vector3(4.6f, 0.7f, 4.6f));
        c.Ball(Glaze(new(96, 148, 74)), new(-1, -4.5f, 1), new Vector3(1, 0.4f, 0.7f));
    });

    public static Sculpture RollingPin { get; } = new(c =>
    {
        // The pin is modelled upright and then rolled onto its side. Lifting it by 3.4 keeps its
        // thickest radius, 3.2, just clear of the ground.
        using (c.At(0, -3.4f, 0, roll: 90))
        {
            c.Turned(Oak.Lit(0.2f), "M0 -12L3 -12L3.2 0L3 12L0 12Z", 0.3f);
            foreach (var side in new[] { -1, 1 })
                using (c.At(0, side * 12, 0, roll: side < 0 ? 0 : 180))
                    c.Turned(Glaze(Red), "M0 0L0.8 0L0.8 -0.8L1.5 -2.4L1.2 -6L0 -6.8Z", 0.3f);
        }
        // The frame of the pin is closed by now, so the flour and the dough are placed in the
        // sculpture's own coordinates, where the pin lies along x.
        c.Blush(Oak.Lit(0.2f), new(250, 244, 232, 240), new(-4, -5, 3), 6);
        c.Ball(Cloth(new(240, 218, 168)), new(5, -5.6f, 1.8f), new Vector3(2.4f, 0.8f, 1.6f));
    });

    public static Sculpture Iron { get; } = new(c =>
    {
        // A nod of 90 lays the upright outline flat, so its depth becomes height. The sole, 2.4
        // thick round -1.4, reaches up to -2.6, and the body, 3.4 thick round -4, comes down to
        // -2.3, so the two overlap and leave no gap.
        using (c.At(0, -1.4f, 0, 0, 90))
            c.Cut(Steel, "M-9 -5L2 -5C7 -4.6 10.6 -2 12 0C10.6 2 7 4.6 2 5L-9 5Z", 2.4f, 0.4f);
        using (c.At(0, -4, 0, 0, 90))
            c.Cut(Glaze(Teal), "M-8 -3.6L1.6 -3.6C5.6 -3.4 8.4 -1.4 9.6 0C8.4 1.4 5.6 3.4 1.6 3.6L-8 3.6Z", 3.4f, 0.8f);
        c.Bend(Brass, 0.8f, 0.8f, 0, new(-7, -5, 0), new(-7.6f, -9, 0), new(-6, -11, 0), new(4, -11, 0), new(6, -9, 0),
            new(5.4f, -5, 0));
        // The grip is turned upright, then rolled level at y -11, the height of the straight
        // stretch of the brass handle that runs through it.
        using (c.At(-1, -11, 0, roll: 90))
            c.Turned(Walnut, "M0 -5L1.2 -5L1.7 0L1.2 5L0 5Z", 0.4f);
        c.Ball(Brass, new(8.4f, -6, 0), 1);
    });

    public static Sculpture SugarBowl { get; } = new(c =>
    {
        c.Turned(White, "M0 0L3.4 0L3 -1C6.6 -2 7 -6 5.8 -8.4L5 -8.4L5 -6L0 -6Z", 0.25f);
        c.Hoop(Glaze(Navy), -8.3f, 5.5f, 0.35f);
        // Halving the point halves its height too, so -2.3 is added back: -4.6 * 0.5 - 2.3 = -4.6.
        // The search thus starts inside the bowl at half the radius and runs level outwards, which
        // puts each dot on the wall whatever its curve.
        foreach (var at in Circle(7, 6.5f, -4.6f))
            c.Ball(Glaze(Navy), c.Skin(at * 0.5f + new Vector3(0, -2.3f, 0), at * new Vector3(1, 0, 1)), 0.7f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(White, 0.6f, 0.6f, 0, new(side * 6, -7, 0), new(side * 9.4f, -7.6f, 0), new(side * 9, -4, 0),
                new(side * 6.2f, -3.4f, 0));
        // Four lumps are heaped in the bowl. The fifth, at x 10 and z 6, lies outside it and
        // belongs to the ants below, so it must be moved with them.
        foreach (var (x, y, z, turn, lean) in new[] { (-2f, -8f, 1.4f, 20f, 10f), (1.4f, -8.2f, 2, -30, -14),
            (0.6f, -8.4f, -1.8f, 40, 8), (-0.4f, -10.4f, 0.4f, -10, 20), (10f, -2.8f, 6f, 30f, 8f) })
            using (c.At(x, y, z, turn, 6, lean))
                c.Block(new(new(250, 246, 236), Grain.Stone, 1, 0.7f), default, new(2.5f, 2.4f, 2.5f), 0.3f);
        // The ants stand at x 8.4, 9.9 and 11.4, centred under the loose lump. Its underside is at
        // about -1.6, level with their backs at -1.55, so it seems to ride on them.
        for (var i = 0; i < 3; i++)             // who carries it?
        {
            c.Ball(Dark, new(8.4f + i * 1.5f, -0.9f, 6 + i * 0.3f), new Vector3(0.85f, 0.65f, 0.65f));
            c.Rod(Dark, 0.16f, 0.16f, 0, new(8.2f + i * 1.5f, 0, 7.6f), new(8.4f + i * 1.5f, -1.1f, 7),
                new(8.4f + i * 1.5f, -0.9f, 6));
        }
    });

    /// <summary>
    /// Built from the foot upwards, with the slice cut out after sponge, cream and icing are in
    /// place, so that it goes through all the layers. The cherries come after the cut.
    /// </summary>
    public static Sculpture CakeStand { get; } = new(c =>
    {
        c.Turned(Glaze(Sky), "M0 0L5.4 0C3 -1.4 1.2 -2.6 1.2 -6L0 -6Z", 0.3f);
        using (c.At(0, -6.6f, 0, 0, 90))
            c.Cut(Glaze(Sky), Cog(18, 11.4f, 12.6f, 0.16f), 1, 0.4f);
        var (sponge, icing) = (new SkiaSharp.SKColor(206, 148, 84), Glaze(new(240, 176, 178)));
        c.Turned(new(sponge, Grain.Stone, 1, 0.8f), "M0 -7.4L8 -7.4L8 -13L0 -13Z", 0.4f);
        // The cream reaches 8.2 where the sponge ends at 8, so it shows as a thin line round the
        // side.
        c.Turned(White, "M0 -9.9L8.2 -9.9L8.2 -10.5L0 -10.5Z", 0.25f, join: 0.01f);
        c.Turned(icing, "M0 -12.8L8 -12.8L7.6 -13.9L0 -13.9Z", 0.5f, join: 0.01f);
        // Multiplication and remainder run from left to right, so i * 5 % 4 goes 0, 1, 2, 3 and
        // repeats. The icing therefore runs down to -12.4, -11.9, -11.4 and -10.9 in turn.
        foreach (var (i, at) in Circle(14, 8.3f, 0).Index())
            c.Rod(icing, 0.9f, 0.9f, 0.3f, at + new Vector3(0, -13, 0), at + new Vector3(0, -12.4f + i * 5 % 4 * 0.5f, 0));
        // The wedge has its point on the cake's axis. Laid flat by the nod of 90, its negative y
        // faces forwards, so the gap opens at the front right.
        using (c.At(0, -12, 0, 0, 90))
            c.Cut(icing, "M0 0L3 -14L11 -14Z", 20, 0.05f, cut: true);
        // Leaves out cherries at the front right, where z is 2 or more and x is not negative,
        // because they would hang over the gap. Turning the wedge means changing this test as
        // well.
        foreach (var at in Circle(7, 5.6f, -15).Where(at => at.Z < 2 || at.X < 0))
            c.Ball(Glass(Red), at, 1.2f);
    });

    public static Sculpture CoffeeMill { get; } = new(c =>
    {
        // Base, body and top overlap a little: the base ends at -1.6 and the body starts at -1.5,
        // the body ends at -10.5 and the top starts at -10.2. A change of one height has to keep
        // these overlaps.
        c.Block(Walnut, new(0, -0.8f, 0), new(13, 1.6f, 13), 0.5f);
        c.Block(Oak, new(0, -6, 0), new(11, 9, 11), 0.4f);
        c.Block(Walnut, new(0, -10.8f, 0), new(12.4f, 1.2f, 12.4f), 0.5f);
        c.Block(Walnut.Lit(0.1f), new(0, -5, 5.5f), new(7.6f, 4.4f, 0.9f), 0.3f);
        c.Ball(Brass, new(0, -5, 6.6f), 1);
        c.Turned(Brass, "M0 -11.4L5 -11.4C5 -15.4 2.4 -17 0 -17Z", 0.3f);
        c.Rod(Steel, 0.6f, 0.6f, 0, new(0, -16, 0), new(0, -20, 0));
        // The crank ends at (10, -19, 2), the same point at which the red knob's frame opens. The
        // upright rod reaches -20, just past the crank's start, so the joint is closed.
        c.Bend(Steel, 0.7f, 0.6f, 0, new(0, -19.8f, 0), new(4, -20.4f, 1), new(10, -19, 2));
        using (c.At(10, -19, 2))
            c.Turned(Glaze(Red), "M0 0L0.8 0C2 -2 1.8 -4 0 -4.4Z", 0.3f);
        foreach (var (x, z) in new[] { (8.4f, 8), (10.6f, 6.4f), (-9, 7.6f) })
            c.Ball(Walnut.Lit(-0.35f), new(x, -0.6f, z), new Vector3(1.1f, 0.6f, 0.8f));
    });

    public static Sculpture DeskBell { get; } = new(c =>
    {
        c.Turned(Walnut, "M0 0L6.4 0L6 -1.4L0 -1.4Z", 0.3f);
        c.Turned(Brass, "M0 -2L5.6 -2L5 -2.8C5 -6 2.4 -7.4 0 -7.4Z", 0.25f);
        c.Rod(Brass, 0.5f, 0.5f, 0, new(0, -7, 0), new(0, -9, 0));
        c.Ball(Glaze(Red), new(0, -9.2f, 0), new Vector3(1.3f, 0.8f, 1.3f));
        // The outer frame places and tilts the plaster on the dome; the inner ones roll its two
        // strips by -45 and 45 degrees about the same middle, which makes a cross.
        using (c.At(-2.8f, -5.6f, 3.6f, -38, -34, -10))           // it may rest on Sundays
            foreach (var lean in new[] { -45, 45 })
                using (c.At(0, 0, 0, 0, 0, lean))
                    c.Block(new(new(240, 196, 160), Grain.None), default, new(0.9f, 3.2f, 0.5f), 0.2f);
    });

    /// <summary>Two long handles, a butterfly that one turns, and the lid that it has just cut out.</summary>
    public static Sculpture TinOpener { get; } = new(c =>
    {
        // The lid's frame sits at x -9.4 with teeth out to 10.2, so its edge reaches the cutting
        // head near x 0. The small cog turns in front of it, at z 2.8 against -1.
        Material steel = Steel.Of(new(188, 198, 210)), grip = Glaze(new(206, 54, 46));
        using (c.At(-9.4f, -27, -1, 0, 0, 0))
        {
            c.Cut(steel.Lit(0.2f), Cog(30, 9.4f, 10.2f), 0.8f, 0.2f);
            foreach (var radius in new[] { 7.6f, 5 })
                c.Ring(steel, new(0, 0, 0.4f), radius, 0.5f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(steel, 1.5f, 1.5f, 0, new(side * 1.7f, -24, 1), new(side * 2, -14, 1));
            // The two grips differ slightly in shade, by 0.04 either way, so they stay distinct
            // where they run close together.
            c.Rod(grip.Lit(side * 0.04f), 1.8f, 2, 0, new(side * 2, -15, 1), new(side * 2.6f, 0, 1));
        }
        c.Block(steel, new(0, -25, 1), new(7, 8, 2.4f), 1.2f);
        using (c.At(-1.4f, -27, 2.8f))
            c.Cut(steel.Lit(-0.2f), Cog(12, 2.6f, 3.4f, 0.2f), 1.2f, 0.2f);
        c.Rod(steel, 1.3f, 1.3f, 0, new(2, -25, 1), new(9, -25, 0));
        c.Cut(steel.Lit(0.16f), "M7 -26.4C8 -30 9 -34 12 -34C15.6 -34 15 -28 12 -25C15 -22 15.6 -16 12 -16C9 -16 8 -20 7 -23.6Z", 1.8f, 0.6f);
    });

    /// <summary>For writing on cakes.</summary>
    public static Sculpture IcingSyringe { get; } = new(c =>
    {
        c.Turned(Steel.Lit(0.1f), "M0 0L1 0L3.8 -6L3.8 -22L0 -22Z", 0.5f);
        c.Turned(Glaze(Pink), "M0 -21L4.4 -21L4.4 -23L0 -23Z", 0.4f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(0, -22, 0), new(0, -30, 0));
        c.Ring(Glaze(Pink), new(0, -32.6f, 0), 2.8f, 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Ring(Glaze(Pink), new(side * 6, -22, 0), 2, 0.7f);
        // Squeezed-out icing: with a height radius of 2 round y 1 it reaches from -1, inside the
        // nozzle, to 3, below the tip at 0.
        c.Ball(White, new(0, 1, 0), new Vector3(1.4f, 2, 1.4f));
    });
}
