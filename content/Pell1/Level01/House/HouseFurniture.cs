/*
 * Builds pieces of furniture from blocks, rods, balls, turned shapes and cut outlines, each piece
 * as one shared object made when the class is initialised. The recipe handed to the constructor
 * receives the clay c and lays the parts on it. Y grows downwards and a piece stands on y = 0, so
 * heights are negative; x = 0 is its middle, and larger z is nearer its front. A block is given by
 * its centre and its size, so its edges lie half a size away. Each c.At holds a shift, turn or
 * scale until its using ends, and what is laid meanwhile follows it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Grandfather's own furniture, in its true size. What it holds, he has mended.</summary>
internal static partial class HouseFurniture
{
    /// <summary>
    /// These stand before the sculptures because static initialisers run from top to bottom, so
    /// both are set before the recipes below are handed over.
    /// </summary>
    private static readonly Material Felt = new(new(56, 96, 76), Grain.Cloth), Cream = new(new(230, 216, 186), Grain.None, 1, 0, 0.3f);

    /// <summary>
    /// Worked out anew on each read from the wood of the workshop, so a change there reaches the
    /// furniture too. The pieces shade it further with Lit to set their parts apart.
    /// </summary>
    private static Material Red => HouseMaterials.WorkshopWood.Lit(0.14f) with { Carved = 2.7f };

    private static Material Brass => Material.Brass;

    /// <summary>Taller than he is. It shows a quarter to ten, like all clocks of his that go.</summary>
    public static Sculpture LongClock { get; } = new(c =>
    {
        c.Block(Red.Lit(-0.1f), new(0, -4, 0), new(50, 8, 32), 1.6f);
        c.Block(Red, new(0, -24, 0), new(44, 34, 27), 2);
        c.Block(Red.Lit(0.12f), new(0, -24, 13), new(30, 21, 2.4f), 1.2f);
        // The case reaches from -136 to -40. The mouldings at -42 and -137 cover its joints with
        // the foot and the head, so a new height here means moving them as well.
        c.Case(Red, new(0, -88, 0), new(34, 96, 22), 4, 1.6f);
        foreach (var y in new[] { -42f, -137 })
            c.Block(Red.Lit(0.1f), new(0, y, 1), new(48, 4.4f, 31), 1.8f);
        c.Block(Red, new(0, -160, 0), new(44, 44, 27), 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Brass, 1.5f, 1.5f, 0, new(side * 20, -140, 14), new(side * 20, -179, 14));
            c.Bend(Red.Lit(0.12f), 3.4f, 2, 0, new(side * 22, -184, 8), new(side * 13, -187, 8), new(side * 8, -196, 8), new(side * 3.4f, -197, 8));
            c.Ball(Brass, new(side * 20, -188, 8), 2.6f);
        }
        c.Block(Red.Lit(0.1f), new(0, -183, 1), new(50, 4.4f, 32), 1.8f);
        c.Ball(Brass, new(0, -194, 8), new Vector3(3, 4.4f, 3));
        // The hands are shares of a full turn: 9.75 hours of 12 give 0.8125 for the short one, and
        // 45 minutes of 60 give 0.75 for the long one. Change both together, or they contradict
        // each other. The head's front lies at z = 13.5, so at 14 the dial is just clear of it.
        c.Dial(new(0, -160, 14), 17, Brass, 9.75f / 12, 0.75f);
        // The pendulum leans from x = 1 to x = 4, as if caught in mid-swing, and its bob continues
        // that line. At z = 3 it hangs inside the case, whose front is at 11.
        c.Rod(Brass, 0.7f, 0.7f, 0, new(1, -132, 3), new(4, -66, 3));
        c.Ball(Brass.Lit(0.1f), new(4.4f, -62, 3), new Vector3(7, 7, 2));
        // The weights hang at unequal heights; y is the upper end of each, and the thick rod runs
        // 13 down from there.
        foreach (var (x, y) in new[] { (-9f, -84f), (11, -100) })
        {
            c.Rod(Brass, 0.4f, 0.4f, 0, new(x, -132, 0), new(x, y, 0));
            c.Rod(Brass, 2.6f, 2.6f, 0, new(x, y, 0), new(x, y + 13, 0));
        }
    });

    /// <summary>With his lamp, his loupe and a clock that waits for its wheel.</summary>
    public static Sculpture ClockmakersDesk { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Red.Lit(-0.12f), new(side * 34, -3, 0), new(32, 6, 48), 1.2f);
            c.Block(Red, new(side * 34, -36, 0), new(30, 62, 46), 1.8f);
            // Drawers sit 19.4 apart and are 17.6 high, which leaves a gap of 1.8: their places
            // are -55, -35.6 and -16.2.
            for (var i = 0; i < 3; i++)
                c.Drawer(Red.Lit(0.12f), new(side * 34, -55 + i * 19.4f, 23), 26, 17.6f, 0);
        }
        // Two wider than the recess of 38 between the pedestals on either side, so no slit shows
        // at its edges.
        c.Block(Red.Lit(-0.4f), new(0, -40, -20), new(42, 54, 3), 0.6f);
        c.Drawer(Red.Lit(0.12f), new(0, -62, 23), 36, 10, 0);
        c.Block(Red.Lit(0.16f), new(0, -70, 0), new(108, 5, 54), 2);
        c.Block(Felt, new(2, -72.8f, 3), new(56, 1, 38), 0.4f);
        using (c.At(37, -72.4f, -8, -14, scale: 0.96f))
            c.Put(Furniture.JointedLamp);
        // Tilted by -80 rather than -90, the wheels lie almost flat on the felt but still show
        // their teeth to somebody in front.
        using (c.At(4, -73.4f, 6, 0, -80))
            c.Cut(Brass, Makings.Cog(14, 6, 7.4f), 1.2f, 0.2f);
        using (c.At(-12, -73.4f, 10, 0, -80))
            c.Cut(Brass.Lit(-0.1f), Makings.Cog(10, 3.4f, 4.6f), 1.2f, 0.2f);
        c.Rod(Material.Steel, 0.6f, 0.4f, 0, new(14, -74, 14), new(24, -74, 6));
    });

    /// <summary>All of it mended, and nobody came to fetch it.</summary>
    public static Sculpture ClockShelf { get; } = new(c =>
    {
        c.Block(Red.Lit(-0.12f), new(0, -3, 0), new(94, 6, 30), 1.2f);
        c.Case(Red, new(0, -62, 0), new(94, 114, 29), 4, 1.8f);
        c.Block(Red.Lit(0.16f), new(0, -120, 1), new(102, 5, 35), 2);
        c.Block(Red.Lit(0.1f), new(0, -62, 1), new(88, 4, 25), 1);
        // The y of each thing is where it stands: -64 is the top of the middle board, and -9 lies
        // 4 above the lower edge of the case. The scale applies about the thing's own origin, so
        // it can grow without leaving its board.
        foreach (var (x, y, thing, size, turn) in new (float, float, Sculpture, float, float)[]
        {
            (-28, -64, Finds.AlarmClock, 1.9f, 16), (0, -64, Finds.MantelClock, 1.5f, -8), (29, -64, Finds.Hourglass, 1.7f, 0),
            (-28, -9, Finds.Gear, 1.9f, 14), (1, -9, Finds.Timer, 1.9f, -14), (29, -9, Finds.Bell, 1.7f, 8),
        })
            using (c.At(x, y, 1, turn, scale: size))
                c.Put(thing);
    });

    /// <summary>A little house for one key. Its sign is drawn in one stroke.</summary>
    public static Fitted KeyHouse { get; } = new(c =>
    {
        c.Cut(Red.Lit(-0.1f), "M-21 0L21 0L21 -31L0 -50L-21 -31Z", 9, 1);
        c.Cut(Felt, "M-17.6 -4L17.6 -4L17.6 -29L0 -45L-17.6 -29Z", 9.6f, 0.6f);
        for (var i = 0; i < 5; i++)
        {
            // Three hooks above and two below, set in the gaps: x is -11, 0, 11 in the upper row
            // and -5.5, 5.5 in the lower.
            var (x, y) = (i < 3 ? i * 11f - 11 : i * 11 - 38.5f, i < 3 ? -26f : -15);
            c.Ball(Brass, new(x, y, 6), 1.2f);
            c.Block(Cream, new(x, y - 4.4f, 5), new(6, 3, 0.8f), 0.3f);
        }
        c.Block(Red.Lit(0.14f), new(0, 0, 2), new(48, 3.6f, 17), 1.4f);
        // The roll of 42 follows the gable, which rises 19 over 21. Whoever changes the outline
        // must change this angle too.
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 12.4f, -41.6f, 2, roll: side * 42))
                c.Block(Material.Mahogany.Lit(0.24f) with { Carved = 2.7f }, default, new(37, 3.4f, 16), 1.4f);
        c.Ball(Brass, new(0, -53, 4), 2.2f);
    }, (c, open) =>
    {
        // The door turns about its left edge: the origin moves to x = -18, turns, and the next
        // line moves it back, so the door is drawn in the coordinates of the house. With open at 0
        // it is shut, at 0.5 it has turned by 52 degrees, at 1 by 104.
        using var hinged = c.At(-18, 0, 6, -104 * open);
        using var door = c.At(18, 0, 0);
        c.Cut(Red.Lit(0.08f), "M-17.6 -3L17.6 -3L17.6 -29L0 -45L-17.6 -29Z", 2.6f, 0.8f);
        // The pairs of HousePath are indices into this array, so its order matters: lower left,
        // lower right, right eaves, left eaves, ridge. An index beyond 4 would throw.
        Vector3[] corners = [new(-11, -8, 1.6f), new(11, -8, 1.6f), new(11, -24, 1.6f), new(-11, -24, 1.6f), new(0, -35, 1.6f)];
        foreach (var (from, to) in HousePath.House.Concat(HousePath.Others))
            c.Rod(Red.Lit(-0.45f), 0.6f, 0.6f, 0, corners[from], corners[to]);
        foreach (var corner in corners)
            c.Ball(Brass, corner, 1.5f);
    });

    /// <summary>For a candle and a cup of tea.</summary>
    public static Sculpture SmallTable { get; } = new(c =>
    {
        c.Turned(Red, "M0 -48L21 -48L21 -51L18 -52.4L0 -52.4Z", 0.8f);
        c.Turned(Red.Lit(-0.1f), "M0 -8L4.6 -8L5.6 -14L3 -20L5 -34L3 -44L7 -48L0 -48Z", 0.6f);
        // Three legs, 120 degrees apart and starting at 20. Each thins to 1.8 and ends at y =
        // -1.8, so it just touches the floor.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 20))
                c.Bend(Red, 2.6f, 1.8f, 0, new(0, -12, 2), new(0, -12, 10), new(0, -4, 15), new(0, -1.8f, 20));
    });

    /// <summary>On the rug, where there is light: a clock without its back, and what was in it.</summary>
    public static Sculpture UnderRepair { get; } = new(c =>
    {
        using (c.At(-24, 0, 0, 24, scale: 1.4f))
            c.Put(Finds.Toolbox);
        using (c.At(22, 0, 4, -20, scale: 1.5f))
            c.Put(Finds.MantelClock);
        foreach (var (x, z, teeth, radius) in new[] { (-2f, 15f, 12, 6f), (8, 23, 9, 4), (46, 12, 14, 7) })
            using (c.At(x, -0.8f, z, 0, -90))
                c.Cut(Brass, Makings.Cog(teeth, radius * 0.8f, radius), 1.4f, 0.2f);
        // A spring unwound into a spiral: 11 points make a turn, so 40 make about 3.6. The radius
        // grows by 0.16 a point to 6.4, which puts the turns 1.76 apart, wider than the wire's
        // 1.2, so they don't merge.
        c.Rod(Material.Steel, 0.6f, 0.6f, 0, [.. Enumerable.Range(1, 40).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            return new Vector3(-8 + cos * i * 0.16f, -1 - i * 0.05f, 27 + sin * i * 0.16f);
        })]);
    });

    /// <summary>At the garden path. Nobody has emptied it since Sunday.</summary>
    public static Sculpture LetterBox { get; } = new(c =>
    {
        var blue = new Material(new(86, 128, 150), Grain.Wood, 1, 0.4f);
        c.Block(Material.Oak, new(0, -48, -2), new(9, 96, 9), 1.2f);
        c.Block(blue, new(0, -102, 0), new(36, 22, 26), 2);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 10, -118, 0, roll: side * 36))
                c.Block(Material.Mahogany.Lit(0.3f), default, new(28, 3, 33), 1.2f);
        c.Cut(blue, "M-17 -112L17 -112L0 -125Z", 24, 0.8f);
        c.Block(new(new(28, 26, 40), Grain.None), new(0, -106, 13), new(26, 4, 1), 0.4f);
        // The letters lie across the slot's front at z = 13, from 11 to 23, so most of each sticks
        // out. Their height depends on x, from -1.8 on the left to -0.3 on the right, which
        // staggers them.
        foreach (var (x, roll, colour) in new[] { (-8f, -7f, Cream), (0, 4, Cream.Of(new(214, 170, 120))), (7, 9, Cream.Of(new(196, 206, 214))) })
            using (c.At(x, -105, 13, roll: roll))
                c.Block(colour, new(0, -1 + x * 0.1f, 4), new(13, 1, 12), 0.3f);
        using (c.At(0, -96, 13.4f, scale: 0.8f))
            c.Swallow(Brass);
    });
}
