/*
 * Models the wall and furniture of the clock hall out of simple solids. Each Sculpture holds a
 * lambda that adds its parts to a Clay: fixed pieces are properties, made once, while
 * BreakfastClock and Cabinet are methods that make a new one for the state they are given. Rotunda
 * is the only piece with helpers: Round sets the place on the circle, then Within fills the arch
 * and Gallery adds the balcony above it. The floor lies at y 0 and up is negative; z grows towards
 * the viewer, and blocks are given by their middle and full size.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What stands about in the clock hall.</summary>
internal static class HallPieces
{
    /// <summary>
    /// Multiplied into x, so that one loop makes a left part and its mirrored right one.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    /// <summary>
    /// Stays above the sculptures, as Sides does: static initializers run from top to bottom, and
    /// the lambdas read these fields whenever they are run.
    /// </summary>
    private static readonly Material Marble = MuseumLight.Marble.Lit(0.04f) with { Strength = 0.4f }, Brass = Material.Brass.Lit(-0.08f);

    /// <summary>It leads up to the gallery.</summary>
    public static Sculpture Stair { get; } = new(c =>
    {
        // Fifteen runs of 7.3 make 109.5, which takes the flight from x -54.7 to 54.8, where the
        // closing part of the outline goes on. A change to steps, run or left must be carried over
        // to that outline by hand.
        const int steps = 15;
        const float run = 7.3f, rise = 10.7f, left = -54.7f;
        // Two points for each step: straight up, then along. Step 1 goes to (-54.7, -10.7) and
        // then to (-47.4, -10.7). The invariant culture is needed because a decimal comma would
        // spoil the path.
        var flight = string.Concat(Enumerable.Range(1, steps).Select(i =>
            string.Create(CultureInfo.InvariantCulture, $"L{left + (i - 1) * run} {-i * rise}L{left + i * run} {-i * rise}")));
        c.Cut(Marble, $"M{left.ToString(CultureInfo.InvariantCulture)} 0{flight}L54.8 -142C34 -112 6 -52 -20 0Z", 30, 0.6f);
        c.Bend(Marble.Lit(-0.24f), 2, 2, 0, new(-24, -5, 15), new(2, -56, 15), new(28, -106, 15), new(48, -136, 15));       // a string along its side, and stones below it
        // The lower end moves 12.6 to the right for each stone and the other only 11.4, so the
        // stones shorten from 13 to 5.8 wide as the side of the stair narrows.
        for (var i = 0; i < 7; i++)
            c.Rod(Marble.Lit(-0.3f), 0.6f, 0.6f, 0, new(-40 + i * 12.6f, -12 - i * 19, 15), new(-27 + i * 11.4f, -8 - i * 19, 15));
        // The middle of a step, raised by up: step 1 gives x -51.05 and y -10.7, step 15 gives x
        // 51.15 and y -160.5. Treads, balusters and rail share it, so they stay together if the
        // stair is changed.
        Vector3 On(int step, float z, float up) => new(left + (step - 0.5f) * run, -step * rise - up, z);
        for (var i = 1; i <= steps; i++)
        {
            // Longer than the run of 7.3 and moved 0.6 to the front, so the tread juts out about
            // 1.25 there and still meets the next riser.
            c.Block(Marble.Of(new(214, 222, 240)), On(i, 0, 0) - new Vector3(0.6f, 0, 0), new(8.6f, 2, 34), 0.6f);
            foreach (var z in new[] { -14f, 14 })
                c.Rod(Brass, 0.7f, 0.7f, 0, On(i, z, 0), On(i, z, 28));
        }
        foreach (var z in new[] { -14f, 14 })
        {
            // One straight rod is enough, as the steps rise evenly: it passes through the top of
            // each baluster, 28 above its step.
            c.Rod(Brass.Lit(0.1f), 1.6f, 1.6f, 0, On(1, z, 28), On(steps, z, 28));
            c.Rod(Brass, 1.8f, 1.8f, 0, On(1, z, 0), On(1, z, 30));
            c.Ball(Brass.Lit(0.14f), On(1, z, 32), 3.2f);
        }
    });

    // ---- the round wall

    /// <summary>From the middle of the hall to its wall, and how far one arch is from the next, in degrees.</summary>
    private const float Radius = 420, Bay = 10.25f;

    /// <summary>
    /// 54 wide and 132 high, standing on the floor. It serves both as the frame, at 1.1 times its
    /// size, and as the opening, so the frame shows as a band around the hole.
    /// </summary>
    private const string Arch = "M-27 0L-27 -104C-27 -121 -15 -132 0 -132C15 -132 27 -121 27 -104L27 0Z";

    /// <summary>Arches with what once told the time, and a gallery that goes all the way round. Its middle is the farthest place of the hall.</summary>
    public static Sculpture Rotunda { get; } = new(c =>
    {
        // Eleven bays, 51.25 degrees to either side of the middle one. At a radius of 420 a bay is
        // about 75 wide, so wall blocks of 76 overlap a little and leave no slit.
        for (var i = -5; i <= 5; i++)
            using (c.Round(i * Bay))
            {
                c.Block(Marble.Lit(-0.08f), new(0, -80, -17), new(76, 160, 34), 0.6f);
                using (c.At(0, 0, 0, scale: 1.1f))
                    c.Cut(Marble.Lit(0.04f), Arch, 3, 0.8f, join: 0.3f);
                // The order matters: wall and frame must be there to be cut, and Within must come
                // later, because its back wall at z -36 lies inside the reach of this cut, which
                // is 90 deep.
                c.Cut(Marble.Lit(-0.16f), Arch, 90, 0.4f, cut: true);
                Within(c, i);
                Gallery(c, hasGap: i == 2);
            }
        // Columns stand between the bays, half a bay off, so there is one more of them than of
        // arches: twelve, from -5.5 to 5.5 bays. They cover the joints of the wall.
        for (var i = -5; i <= 6; i++)
            using (c.Round((i - 0.5f) * Bay))
            {
                c.Turned(Marble.Lit(0.1f), "M0 0L9.4 0L9.4 -6L7.4 -9L6.2 -12L5.4 -138L7 -142L9 -147L9 -152L0 -152Z", 0.7f);
                c.Hoop(Brass, -13, 6.4f, 0.9f);
                c.Hoop(Brass, -137, 5.8f, 0.9f);
            }
    });

    /// <summary>At a place of the wall, which faces the middle of the hall.</summary>
    private static Clay.Restore Round(this Clay c, float degrees)
    {
        // Angle 0 is the farthest point of the wall and lies at the origin; the middle of the hall
        // is at z 420. Bay 2, at 20.5 degrees, comes to about x 147 and z 27. The turn against the
        // angle makes its front face the middle.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return c.At(sin * Radius, 0, Radius - cos * Radius, turn: -degrees);
    }

    private static void Within(Clay c, int bay)
    {
        Material night = new(new(46, 62, 122), Grain.Plaster, 1, 0.5f), lit = new(new(176, 112, 84), Grain.Plaster, 1, 0.5f) { Glow = 0.12f }, plum = new(new(126, 62, 108), Grain.Plaster, 1, 0.4f) { Glow = 0.16f };
        // Bays -5, 0, 4 and 5 get the night behind them, -4 the plum of the cloakroom, and the six
        // that show something a warm light.
        c.Block(bay switch { -4 => plum, -5 or 0 or > 3 => night, _ => lit }, new(0, -70, -36), new(70, 140, 4), 0.4f);
        c.Block(Marble.Lit(-0.2f), new(0, -0.6f, -14), new(62, 1.6f, 40), 0.4f);
        if (bay == 4)        // the front door
        {
            // Each leaf is hinged at its edge of the arch and is 27 wide, half the opening, so the
            // two meet at x 0. The arch cuts nothing off them, as they are added after it.
            foreach (var side in Sides)
                c.Door(Makings.Glaze(new(62, 92, 156)) with { Gloss = 0.2f }, new(side * 27, 0, -20), side, 27, 132, 0, panels: 3);
            return;
        }
        if (bay == -4)        // to the coats
        {
            // Three folds on each side, the later ones nearer to the middle. From top to bottom
            // they draw outwards, the innermost from x 15 to 20.2, which leaves the coats in view.
            foreach (var side in Sides)
                for (var i = 0; i < 3; i++)
                    c.Bend(Makings.Cloth(new(150, 60, 98)).Lit(i % 2 * 0.14f), 3, 3.4f, i == 0 ? 0 : 0.8f, new(side * (25 - i * 5), -136, -20), new(side * (26 - i * 4), -62, -20),
                        new(side * (27 - i * 3), -46, -19), new(side * (27 - i * 3.4f), 0, -19));
            foreach (var (x, colour) in new[] { (-8f, Makings.Mustard), (8, Makings.Teal) })
                c.Garment(Makings.Cloth(colour), 1.2f, 0, (new(x, -104, -31), 2, 1.6f), (new(x, -100, -31), 7, 2.4f), (new(x, -70, -31), 7.4f, 3), (new(x, -36, -31), 9.6f, 3));
            c.Rod(Brass, 1, 1, 0, new(-24, -108, -31), new(24, -108, -31));
        }
        // Bays 0, -5 and 5 stay empty but for their back wall and floor, and -4 has its coats by
        // now. What follows is for -3 to -1 and 1 to 3.
        if (bay is -4 or 0 or -5 or 5)
            return;
        c.Ball(new(new(255, 196, 112), Grain.None) { Glow = 0.8f }, new(0, -127, -20), new Vector3(6, 2, 2.4f));       // a lamp for what is shown
        c.Dial(new(0, -112, -31), 11, Brass, 0.25f, 0);
        // Only bay 3 can reach the last case. A new bay with something to show needs its own case
        // here, and must not be caught by the returns above.
        var (thing, size, cloth) = bay switch
        {
            -3 => (Finds.Globe, 1.5f, Makings.Teal),
            -2 => (Finds.Trophy, 1.5f, Makings.Plum),
            -1 => (Finds.Hourglass, 1.8f, Makings.Red),
            1 => (Finds.AlarmClock, 1.5f, Makings.Plum),
            2 => (Finds.MantelClock, 1.4f, Makings.Teal),
            _ => (Finds.PocketWatch, 1.5f, Makings.Red),
        };
        // The parts of the stand sink slightly into each other, so no gap shows: the cloth ends at
        // -57.6 and the thing is set at -57.4.
        c.Block(Marble, new(0, -3, -12), new(40, 6, 26), 1);
        c.Block(Marble.Lit(-0.08f), new(0, -28, -12), new(33, 48, 20), 1);
        c.Block(Marble.Lit(0.06f), new(0, -53, -12), new(38, 5, 25), 1);
        c.Block(Brass, new(0, -40, -1.6f), new(16, 7, 1), 0.4f);
        c.Block(Makings.Cloth(cloth), new(0, -56.4f, -12), new(31, 2.4f, 21), 1);
        using (c.At(0, -57.4f, -12, scale: size))
            c.Put(thing);
    }

    /// <summary>One arch wide. It stands out from the wall, on brackets.</summary>
    private static void Gallery(Clay c, bool hasGap)
    {
        // The railing stands 26 nearer to the middle of the hall than the wall, at radius 394,
        // where a bay is only about 70.5 wide. Spacing the balusters by the 75 of the wall would
        // make neighbouring bays run into each other.
        const float front = 26, wide = 70.6f;
        c.Block(Marble.Lit(0.1f), new(0, -156, 4), new(77, 7, 44), 0.8f);
        c.Block(Marble.Lit(0.02f), new(0, -163, 5), new(77, 7, 50), 1);
        c.Block(Brass.Lit(-0.05f), new(0, -160, front + 3), new(72, 1.6f, 3), 0.5f);
        foreach (var x in new[] { -24f, 0, 24 })
            using (c.At(x, -152.4f, 8, turn: 90))
                c.Cut(Marble.Lit(0.12f), "M-16 0L10 0C8 8 0 8 -4 14C-8 20 -12 18 -16 18Z", 6, 0.8f);
        for (var i = 0; i < 8; i++)
        {
            var x = (i - 3.5f) * wide / 8;
            // Leaves five of the eight balusters. The fifth stands at x 4.4, and the sixth, at
            // 13.2, would be in the gap, which runs from 9 to 37.
            if (hasGap && i > 4)
                continue;
            using (c.At(x, -166, front))
                c.Turned(Brass, "M0 0L2 0L2 -2L1 -4C2.2 -9 2.2 -13 1 -22L1.4 -33L0 -33Z", 0.3f);
        }
        // A whole rail is 72 long, a little more than its bay, so it joins the next one. With a
        // gap it stops at 9, at the first of the two end posts.
        foreach (var (from, to) in hasGap ? new[] { (-36f, 9f) } : [(-36, 36)])
            c.Rod(Brass.Lit(0.1f), 2.2f, 2.2f, 0, new(from, -200, front), new(to, -200, front));
        if (hasGap)
            foreach (var x in new[] { 9f, 37 })
            {
                c.Rod(Brass, 1.8f, 1.8f, 0, new(x, -166, front), new(x, -202, front));
                c.Ball(Brass.Lit(0.14f), new(x, -205, front), 3.4f);
            }
    }

    // ---- what stands before it

    /// <summary>As tall as a house; only its end is seen.</summary>
    public static Sculpture Pendulum { get; } = new(c =>
    {
        c.Rod(Brass, 2, 2, 0, new(0, -210, 0), new(0, -20, 0));
        // Turned spins an outline around an upright axis; the quarter turn lays the disc on its
        // edge, so that its face, with ring and swallow, looks at the viewer.
        using (c.At(0, -20, 0, 0, 90))
            c.Turned(Brass.Lit(0.06f), "M0 -5L10 -4.4L19 -1.6L20 0L19 1.6L0 4Z", 0.8f);
        c.Ring(Brass.Lit(-0.3f), new(0, -20, 4), 12.4f, 0.8f);
        using (c.At(0, -20, 5.2f, scale: 0.2f))
            c.Cut(Makings.Glaze(new(44, 62, 124)), Engraving.SwallowOutline, 5, 1);
    });

    /// <summary>With the book of the visitors, and a card: ask the watchman.</summary>
    public static Sculpture VisitorsDesk { get; } = new(c =>
    {
        Material wood = Material.Mahogany.Of(new(136, 76, 74)), paper = Material.Parchment.Of(new(226, 214, 188));
        c.Block(wood.Lit(-0.1f), new(0, -3, 0), new(78, 6, 40), 1.4f);
        c.Block(wood, new(0, -24, 0), new(70, 40, 34), 1.4f);
        foreach (var side in Sides)
        {
            c.Block(wood.Lit(-0.2f), new(side * 17, -24, 16.6f), new(29, 30, 1.6f), 0.8f);
            c.Block(wood.Lit(0.1f), new(side * 17, -24, 17), new(24, 25, 2.4f), 1.2f);
        }
        c.Block(wood.Lit(0.14f), new(0, -45.6f, 0), new(80, 4, 42), 1.6f);
        using (c.At(-8, -51, 2, nod: 32))
        {
            c.Block(wood.Lit(0.05f), new(0, 2.6f, 0), new(50, 2.4f, 30), 0.8f);
            c.Block(Material.Leather.Of(new(150, 52, 58)), new(0, 0.6f, 0), new(47, 1.6f, 27), 0.6f);
            // The two pages are rolled 4 degrees in opposite directions, so the book lies open
            // with a fold in the middle.
            foreach (var side in Sides)
                using (c.At(side * 0.4f, -1.4f, 0, roll: side * 4))
                {
                    c.Block(paper, new(side * 11, 0, 0), new(21.6f, 2.6f, 25), 0.9f);
                    // Lines begin at the left edge of either page and are 16, 13.6 and 11.2 long
                    // in turn, which looks like handwriting.
                    for (var i = 0; i < 6; i++)
                        c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(side * 11 - 8, -1.4f, i * 3.4f - 9), new(side * 11 + 8 - i % 3 * 2.4f, -1.4f, i * 3.4f - 9));
                }
        }
        // Set at -47.6, the upper face of the desk top: its middle at -45.6 and half of its 4.
        using (c.At(29, -47.6f, 2, turn: -8))
        {
            c.Block(Brass, new(0, -1, 0), new(17, 2, 8), 0.6f);
            c.Block(Brass, new(0, -14, 0), new(18, 24, 1.6f), 0.8f);
            c.Block(paper.Lit(0.1f), new(0, -14, 0.8f), new(15.4f, 21, 1), 0.4f);
            foreach (var (y, wide) in new[] { (-19f, 11f), (-14, 9), (-9, 10) })
                c.Rod(Makings.Dark, 0.6f, 0.6f, 0, new(-wide / 2, y, 1.4f), new(wide / 2, y, 1.4f));
        }
    });

    /// <summary>It makes breakfast at seven, eight and nine, and looks like a small cathedral.</summary>
    /// <param name="hasServed">Its drawer is gone.</param>
    public static Sculpture BreakfastClock(bool hasServed, params int[] jars) => new(c =>
    {
        Material brass = new(new(204, 156, 82), Grain.Metal, 1, 0.4f, 0.3f), copper = Material.Copper, wood = Material.Mahogany;
        c.Block(wood.Lit(0.1f), new(0, -3, 0), new(92, 6, 42), 1.4f);
        c.Cut(brass, "M-31 -4L-31 -106L0 -136L31 -106L31 -4Z", 34, 1.2f);
        // Goes right through the body, which is 34 deep. The dark plate added next closes it again
        // from behind and is slightly larger than the opening, 50 wide against 48.
        c.Cut(brass.Lit(-0.5f), "M-24 -36L-24 -58C-22 -72 22 -72 24 -58L24 -36Z", 50, 0.8f, cut: true);
        c.Block(brass.Lit(-0.6f), new(0, -50, -12), new(50, 40, 2), 0.4f);
        c.Block(brass.Lit(0.12f), new(0, -35, 17), new(54, 2.4f, 5), 0.8f);
        foreach (var side in Sides)
        {
            c.Rod(copper, 2, 2, 0, new(side * 34, -104, 16), new(0, -138, 16));
            using (c.At(side * 37, -5, 4))
            {
                c.Turned(brass.Lit(-0.06f), "M0 0L9.6 0L9.6 -4L8 -7L8 -98L9.8 -101L9.8 -105L0 -105Z", 0.7f);
                c.Turned(copper, "M0 -105L10 -105C7 -112 2.4 -124 0.8 -133L0 -133Z", 0.5f);
                c.Ball(brass.Lit(0.2f), new(0, -134, 0), 2.4f);
                foreach (var y in new[] { -34f, -62, -88 })
                    c.Ball(new(new(255, 206, 130), Grain.None) { Glow = 0.4f }, new(0, y, 7.2f), new Vector3(2.2f, 4.6f, 1.2f));
            }
        }
        c.Dial(new(0, -110, 18), 12, copper, 0.25f, 0);
        // The number of teeth grows with the size, so both cogs have teeth about 4.2 apart at the
        // rim. The x of each also serves as its roll, which tilts them in opposite directions.
        foreach (var (x, y, size, teeth) in new[] { (-20f, -88f, 8f, 12), (20, -86, 9.4f, 14) })
            using (c.At(x, y, 18.4f, roll: x))
            {
                c.Cut(copper, Makings.Cog(teeth, size * 0.8f, size), 2.4f, 0.4f);
                c.Ball(Material.Steel, new(0, 0, 1.4f), size * 0.24f);
            }
        using (c.At(0, -76, 20, scale: 0.9f))        // a toaster is in it, too
            c.Put(Finds.Loaf);
        c.Block(Material.Steel, new(0, -77, 21), new(22, 7, 9), 1.4f);
        // The dark hole has the same 46 by 20 front as the drawer it replaces, so the two states
        // match in place.
        if (hasServed)
        {
            c.Block(Makings.Dark, new(0, -19, 17), new(46, 20, 2), 0.6f);
            c.Block(Makings.Cloth(new(66, 88, 140)), new(0, -10.6f, 19), new(45, 3, 4), 0.4f);
        }
        else
            c.Drawer(wood.Lit(0.1f), new(0, -19, 16), 46, 20, 10);
        // The place in the list sets where a jar stands: -14.6, 0, 14.6 from left to right. The
        // value sets its kind. Three fill the opening; a fourth would come to x 29.2, beyond its
        // edge at 24. With no jars the shelf stays bare.
        foreach (var (i, kind) in jars.Index())
            using (c.At(i * 14.6f - 14.6f, -36.4f, 8, scale: 1.22f))
                c.Put(MuseumClay.Jam(kind));
    });

    /// <summary>What the iron cabinet shows: it is shut, the bed of the snails hangs in it, or only its hook is left.</summary>
    public enum CabinetState { Shut, Open, Empty }

    /// <summary>Four wheels, and a picture of stars over each.</summary>
    public static Sculpture Cabinet(CabinetState state) => new(c =>
    {
        Material iron = new(new(122, 134, 176), Grain.Metal, 1, 0.5f, 0.25f);
        c.Feet(Brass, 62, 36, 4);
        c.Case(iron, new(0, -76, 0), new(66, 138, 40), 4, 2.4f);
        c.Block(iron.Lit(0.14f), new(0, -146, 0), new(70, 4, 44), 1.4f);
        // A shut door hides the inside, so this case adds only the door with its lock and leaves.
        if (state == CabinetState.Shut)
        {
            c.Door(iron.Lit(0.08f), new(31, -9, 19), 1, 62, 134, 0, panels: 2);
            c.Block(Brass, new(0, -104, 22), new(50, 32, 3), 1.6f);
            for (var i = 0; i < 4; i++)
            {
                using (c.At(i * 11.6f - 17.4f, -113, 24))
                    c.Cut(Makings.Dark, Makings.Cog(5, 1.4f, 4, 0.02f), 1, 0.2f);
                // Rolled on its side, so the wheel turns up and down under its star. With a radius
                // of 7 it stands about 5 out of the plate.
                using (c.At(i * 11.6f - 17.4f, -99, 21.6f, roll: 90))
                    c.Turned(Material.Steel.Lit(0.3f), "M0 -4L7 -4L7 4L0 4Z", 0.8f);
            }
            return;
        }
        c.Door(iron.Lit(0.08f), new(32, -9, 20), 1, 62, 134, 0.8f, panels: 2);
        if (state == CabinetState.Empty)
        {
            c.Bend(Brass, 1.2f, 1, 0, new(0, -126, -14), new(0, -124, -6), new(0, -116, -3), new(4, -113, -3), new(7, -117, -3));
            return;
        }
        c.Block(Material.Oak, new(0, -72, -8), new(52, 104, 5), 1.4f);
        c.Block(new(new(96, 72, 58), Grain.Stone), new(0, -72, -5.6f), new(45, 97, 2), 0.8f);
        // The first number picks the snail, the others its place on the bed. The leaf goes to the
        // mirrored x and leans by four times x, so snail 0 at -9 has its leaf at 9, rolled by -36.
        foreach (var (i, x, y) in new[] { (0, -9f, -96f), (1, 10, -84), (2, -7, -56), (3, 10, -36) })
        {
            c.Leaf(Makings.Green, new(-x, y + 4, -3), 8, roll: x * 4);
            using (c.At(x, y + 6, -2, scale: 1.15f))
                c.Put(MuseumClay.Snail(i));
        }
    });

    /// <summary>Of marble, with a white plate and a scale of gold on top.</summary>
    public static Sculpture Pedestal { get; } = new(c =>
    {
        var gold = Material.Brass.Of(new(236, 188, 88));
        var stone = Marble.Of(new(192, 200, 222));
        c.Turned(stone, "M0 0L37 0L37 -5L34 -7L33 -11L28 -14L26 -17L25 -56L27 -60L33 -63L35 -66L35 -71L0 -71Z", 0.8f);
        c.Hoop(gold, -15.6f, 27.4f, 1.3f);
        c.Hoop(gold, -60.6f, 28.2f, 1.3f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 14);
            // Leaves out the four ribs nearest to the viewer, whose cosines are about 0.98 and
            // 0.78, to make room for the plates. The other ten sit half sunk in the shaft.
            if (cos < 0.7f)
                c.Rod(stone.Lit(0.1f), 1.8f, 1.8f, 0, new(sin * 25, -19, cos * 25), new(sin * 25, -56, cos * 25));
        }
        c.Block(gold, new(2, -48, 25), new(34, 17, 4), 1);
        c.Block(new(new(224, 222, 226), Grain.None), new(2, -48, 26.4f), new(30.6f, 13.6f, 2.4f), 0.6f);
        c.Block(gold, new(6, -28.4f, 25), new(25, 17, 4), 1);
        c.Block(Makings.Cloth(new(84, 58, 52)), new(6, -28.4f, 26.4f), new(21.6f, 13.6f, 2.4f), 0.6f);
        c.Block(Material.Steel, new(-14, -28.4f, 23), new(10, 12, 3), 1);
        c.Ball(Makings.Dark, new(-14, -28.4f, 24.6f), new Vector3(2.6f, 2.6f, 0.8f));
        // Begins at -71, the top of the stone. The outline climbs to -102 near the rim and falls
        // back to -99 in the middle, which makes a shallow dish.
        c.Turned(gold, "M0 -71L14 -71C13 -74 5 -75 3 -77L2 -82L3.4 -85L2 -88L2 -95L12 -97L19 -101L18 -102L0 -99Z", 0.5f);
    });

    /// <summary>What it says is written on it later: a board on a post.</summary>
    public static Sculpture LoanSign { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L15 0L15 -2L9 -4L2 -5L2 -70L0 -70Z", 0.6f);
        // Its lower edge is at -68.5, so it covers the top of the post at -70.
        c.Block(Brass.Lit(0.1f), new(0, -84, 0), new(62, 31, 3), 1.4f);
        c.Block(new(new(226, 214, 186), Grain.Paper, 0.4f) { Glow = 0.12f }, new(0, -84, 1), new(56, 25, 3), 0.8f);
    });

    /// <summary>The frame of the glass over the lens.</summary>
    public static Sculpture GlassFrame { get; } = new(c =>
    {
        const float half = 27, high = 72;
        // Four posts and the rods from left to right; the loop after it adds those from front to
        // back, which makes the twelve edges of a box 54 square and 72 high.
        foreach (var z in new[] { -half, half })
        {
            foreach (var x in new[] { -half, half })
            {
                c.Rod(Brass, 1.4f, 1.4f, 0, new(x, 0, z), new(x, -high, z));
                c.Ball(Brass.Lit(0.14f), new(x, -high - 1, z), 2.4f);
            }
            foreach (var y in new[] { -1, -high })
                c.Rod(Brass.Lit(0.05f), 1.6f, 1.6f, 0, new(-half, y, z), new(half, y, z));
        }
        foreach (var x in new[] { -half, half })
            foreach (var y in new[] { -1, -high })
                c.Rod(Brass.Lit(0.05f), 1.6f, 1.6f, 0, new(x, y, -half), new(x, y, half));
    });
}
