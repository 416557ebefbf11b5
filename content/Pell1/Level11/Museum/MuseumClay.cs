/*
 * Shapes the things of the yard, workshop, cloakroom and clock hall out of rods, balls, blocks and
 * cut outlines. What exists in one form is a property, built once; what varies is a method that
 * makes a new sculpture at each call. Web is different: it draws straight into the clay of its
 * caller. Most shapes stand or hang at their origin, with y growing downwards and z towards the
 * viewer, and At moves the origin for as long as its using lasts. Net is fitted by hand to Skip
 * and to the things that SecondChoice puts into it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What stands and hangs about in the museum where one looks closely.</summary>
internal static class MuseumClay
{
    /// <summary>
    /// Left and right, as a factor for x that mirrors a part. Snail, who is seen from the side,
    /// uses it for z instead.
    /// </summary>
    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Ink = Makings.Glaze(new(62, 50, 76)), Brass = Material.Brass, Steel = Material.Steel;

    // ---- the yard

    /// <summary>It is in flower at midnight, too.</summary>
    /// <param name="kind">No two are alike.</param>
    public static Sculpture Geranium(int kind) => new(c =>
    {
        Material leaf = Makings.Glaze(new(70, 122, 78)) with { Gloss = 0.2f }, red = new(new(204, 50, 56), Grain.None, 1, 0, 0.2f);
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + kind);
            // Leaves climb from y = -3 to -14.4, turning 2.4 radians from one to the next, close
            // to the golden angle, so that they don't stand in rows. The distance from the middle
            // runs in a cycle of four for x and of three for z, and so repeats only after twelve
            // leaves.
            var (x, y, z) = (sin * (4 + i % 4 * 1.7f), -3 - i * 0.95f, cos * (4 + i % 3 * 1.6f));
            c.Bend(leaf.Lit(-0.2f), 0.35f, 0.3f, 0, new(sin, 0, cos), new(x * 0.5f, y * 0.8f, z * 0.5f), new(x, y, z));
            // A leaf turns to the side it grows on. At the front, where the cosine is 1, it isn't
            // tipped at all; at the back it is tipped by 52 degrees.
            using (c.At(x, y - 0.4f, z + 1, sin * 40, 26 - cos * 26, i * 47))
            {
                c.Cut(leaf.Lit(i % 4 * 0.07f - 0.1f), Makings.Cog(9, 2.9f, 3.7f, 0.16f), 0.7f, 0.3f);
                c.Ring(leaf.Lit(-0.34f), new(0, 0, 0.24f), 1.9f, 0.24f);
            }
        }
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.9f + kind * 1.3f);
            // The remainder gives the stalks different heights between -19 and -26: for kind 0
            // they end at -19, -24, -21 and -26.
            var at = new Vector3(sin * 6, -19 - (i * 5 + kind * 3) % 8, cos * 3 + 3);
            c.Bend(leaf.Lit(-0.1f), 0.4f, 0.35f, 0, new(sin * 2, -4, 1), new(sin * 4, -13, 2), at);
            for (var k = 0; k < 17; k++)
            {
                // Seventeen petals wind around a ball from its top, where high is 1, to -0.78, so
                // the underside stays open for the stalk. The radius at a height is the root of 1
                // - high², and the 0.1 below keeps the first petal from sitting exactly on the
                // axis.
                var (turn, high) = (k * 2.4f, 1 - k / 9f);
                var wide = MathF.Sqrt(MathF.Max(0.1f, 1 - high * high));
                c.Ball(red.Lit(k % 3 * 0.11f - 0.06f), at + new Vector3(MathF.Sin(turn) * wide, -high * 0.8f, MathF.Cos(turn) * wide) * 2.7f,
                    1.25f, k == 0 ? 0 : 0.25f);
            }
        }
    });

    /// <summary>With its bolt. It faces the viewer.</summary>
    public static Sculpture Nut { get; } = new(c =>
    {
        // Turned spins its outline about an upright axis. Tipping that by 90 degrees makes the
        // washer face the viewer.
        using (c.At(0, 0, 0.3f, 0, 90))
            c.Turned(Steel.Lit(0.1f), "M0 -0.5L3.1 -0.5L3.1 0.3L0 0.3Z", 0.2f);
        using (c.At(0, 0, 1.4f, roll: 30))
            c.Cut(ClayPlates.Gold, Makings.Hexagon, 2, 0.35f);
        c.Ball(Steel, new(0, 0, 2.2f), new Vector3(1, 1, 0.9f));
    });

    /// <summary>How many soups of each kind, in fives, with what was in them.</summary>
    public static Sculpture SoupCard { get; } = new(c =>
    {
        c.Block(Material.Parchment.Of(new(222, 208, 176)), default, new(33, 30, 0.7f), 0.3f);
        foreach (var (x, y, size) in new[] { (9f, 9f, 4.4f), (-4, -11, 2.4f) })
            c.Ring(new(new(178, 176, 104), Grain.Paper), new(x, y, 0.1f), size, 0.4f);
        foreach (var x in Sides)
            c.Ball(Makings.Glaze(Makings.Red), new(x * 14.6f, -13.4f, 0.8f), 0.9f);
        for (var i = 0; i < Sweeper.Counted.Length; i++)
        {
            // Rows are 4.7 apart and begin at -11.7, so six fill the card evenly, down to 11.8. A
            // seventh would be at 16.5, below the edge at 15.
            var y = i * 4.7f - 11.7f;
            var (soup, count) = Sweeper.Counted[i];
            // The longer side of a soup becomes 4.5: one that is 30 wide and 18 high is scaled by
            // 0.15. As its origin needn't be its middle, the scaled middle is subtracted below to
            // centre it in the row. Its bounds must not be empty, for they are the divisor.
            var size = 4.5f / MathF.Max(soup.Bounds.Width, soup.Bounds.Height);
            using (c.At(-11.8f - soup.Bounds.MidX * size, y - soup.Bounds.MidY * size, 1.6f, scale: size))
                c.Put(soup);
            for (var k = 0; k < count; k++)
            {
                // A gap of 2 follows the fifth stroke. It is the only one, and the card has room
                // for eight strokes: the eighth is at 14.5, and the edge at 16.5.
                var x = -6.4f + k * 2.7f + (k > 4 ? 2 : 0);
                c.Rod(Ink, 0.42f, 0.34f, 0, new(x + 0.3f, y - 1.6f, 0.4f), new(x - 0.2f, y + 1.7f, 0.4f));
            }
        }
    });

    /// <summary>It guards what nobody wants.</summary>
    public static Sculpture Spider { get; } = new(c =>
    {
        var black = new Material(new(58, 50, 66), Grain.Cloth, 1, 1, 0.2f);
        c.Ball(black, new(0, 0, 1), new Vector3(1.5f, 1.8f, 1.3f));
        // The head lies at positive y, below the body, so the spider hangs head down, and its
        // first pair of legs reaches past the head.
        c.Ball(black, new(0, 1.9f, 1.2f), 0.9f);
        foreach (var side in Sides)
        {
            c.Ball(Makings.White, new(side * 0.36f, 2.3f, 1.9f), 0.34f);
            for (var i = 0; i < 4; i++)
                c.Bend(black, 0.2f, 0.12f, 0, new(side, 0.6f - i * 0.4f, 1), new(side * 2.6f, 1.6f - i * 1.3f, 1.9f), new(side * 3.9f, 3.2f - i * 2.1f, 0.1f));
        }
    });

    /// <summary>From corner to corner.</summary>
    public static void Web(this Clay c, Vector3 corner, float size, int right, int down)
    {
        // The web fills a quarter of a circle around its corner. With right and down, each 1 or
        // -1, the caller says which way it opens; a 1 for down lets it hang from an upper corner.
        var thread = new Material(new(186, 192, 206), Grain.None);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            c.Rod(thread, 0.07f, 0.07f, 0, corner, corner + new Vector3(right * cos, down * sin, 0) * size);
        }
        // Nine points a ring, twice as fine as the five threads, so even points lie on a thread
        // and odd ones halfway between. Those are nearer to the corner, 0.25 instead of 0.28,
        // which makes the ring sag. The third ring ends at 0.84 of the size, and the threads run
        // on beyond it.
        for (var ring = 1; ring < 4; ring++)
            c.Rod(thread, 0.06f, 0.06f, 0, [.. Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * MathF.PI / 16)).Index()
                .Select(at => corner + new Vector3(right * at.Item.Cos, down * at.Item.Sin, 0) * size * ring * (at.Index % 2 == 0 ? 0.28f : 0.25f))]);
    }

    /// <summary>Yellow stripes, so that nobody walks into it at night.</summary>
    public static Sculpture Skip { get; } = new(c =>
    {
        Material iron = new(new(62, 98, 104), Grain.Metal, 1, 0.5f, 0.2f), warning = Makings.Glaze(new(206, 150, 62));
        c.Cut(iron, "M-66 -58L66 -58L57 0L-57 0Z", 64, 2);
        // Hollows out the block above. The cut begins at -70, higher than the rim at -58, so that
        // the top is open, and ends at -6, which leaves a floor 6 thick.
        c.Cut(iron.Lit(-0.4f), "M-61 -70L61 -70L53 -6L-53 -6Z", 57, 1, cut: true);
        foreach (var z in new[] { -32f, 32 })
            c.Block(iron.Lit(0.1f), new(0, -58, z), new(138, 6, 6), 1.6f);
        foreach (var side in Sides)
        {
            c.Block(iron.Lit(0.1f), new(side * 67, -58, 0), new(6, 6, 68), 1.6f);
            c.Rod(Steel, 2.4f, 2.4f, 0, new(side * 62, -34, 0), new(side * 74, -34, 0));
        }
        // The ribs are 20 apart at the top and 17.6 at the bottom, so that they lean with the
        // slanting sides.
        for (var i = 0; i < 7; i++)
            c.Rod(iron.Lit(-0.12f), 2.2f, 2.2f, 0, new(i * 20 - 60, -56, 32), new(i * 17.6f - 52.8f, -2, 32));
        for (var i = 0; i < 9; i++)
            using (c.At(i * 15 - 60, -58, 35))
                c.Cut(warning, "M-5 2.4L-1 -2.4L5 -2.4L1 2.4Z", 0.8f, 0.2f);
        foreach (var (x, y, size) in new[] { (-44f, -4f, 15f), (36, -6, 12), (4, -50, 7) })        // rust comes in scabs, the large ones in the middle
            for (var i = 0; i < 15; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // The root spreads the spots evenly over the area; without it they would crowd in
                // the middle. They shrink outwards from 0.3 of the size to about 0.11: for size
                // 15, from 4.5 to 1.6.
                var far = MathF.Sqrt(i / 15f);
                c.Blush(iron, new SKColor(158, 88, 54, 235).Lit(i % 3 * -0.14f), new(x + sin * far * size, y + cos * far * size * 0.7f, 32), size * (0.3f - far * 0.2f));
            }
    });

    /// <summary>What the museum has second thoughts about.</summary>
    private static void SecondChoice(Clay c)
    {
        // Whoever moves one of these must move its hump in Net too, which has its own numbers. The
        // clock at x = -14, z = -2, for one, lies under the ball at x = -10, z = -2.
        foreach (var (thing, x, y, z, turn, roll, size) in new[] { (Finds.Harp, -40f, -26f, -10f, 14f, -12f, 1.9f),
            (Finds.MantelClock, -14, -42, -2, 10, 6, 1.4f), (Finds.Violin, 12, -24, -8, -10, 22, 1.3f), (Finds.PostHorn, 40, -46, 4, 0, -20, 1.5f),
            (Finds.Globe, 22, -44, 12, 0, 8, 1.2f), (Finds.Accordion, -30, -46, 16, 20, 8, 1.2f), (Finds.Vase, 50, -40, -14, 0, 14, 1.5f) })
            using (c.At(x, y, z, turn, 0, roll, size))
                c.Put(thing);
    }

    public static Sculpture FullSkip { get; } = new(c =>
    {
        SecondChoice(c);
        c.Put(Skip);
    });

    /// <summary>A tarpaulin over all of that and over the edge, with a rope across.</summary>
    public static Sculpture Net { get; } = new(c =>
    {
        Material tarpaulin = new(new(92, 134, 106), Grain.Cloth, 1, 0.5f), rope = new(new(206, 172, 116), Grain.Cloth, 0.5f);
        // The sheet is 144 by 76, a little more than the rim of the skip, so that it covers the
        // edge.
        c.Block(tarpaulin, new(0, -55, 0), new(144, 13, 76), 5);
        // Who knows what lies below sees harp, accordion, clock, violin, globe, horn and vase.
        c.Rod(tarpaulin, 17, 16, 11, new(-71, -77, -9), new(-32, -75, -10));
        c.Rod(tarpaulin, 16, 15, 9, new(-47, -61, 16), new(-18, -61, 15));
        c.Ball(tarpaulin, new(-10, -61, -2), new Vector3(16, 21, 15), 9);
        c.Rod(tarpaulin, 15, 12, 11, new(33, -60, -5), new(39, -86, -4));
        c.Ball(tarpaulin, new(26, -60, 12), new Vector3(18, 17, 17), 9);
        c.Ball(tarpaulin, new(57, -63, -10), new Vector3(19, 21, 17), 10);
        c.Ball(tarpaulin, new(55, -58, 8), new Vector3(17, 14, 16), 9);
        // Folds and rope are measured on the bare humps and gathered first. Skin goes by the clay
        // as it is at that moment, so a fold that was already laid would push out those measured
        // after it.
        var folds = new List<Vector3[]>();
        // Three folds for a hump, with six points each. Their direction begins almost straight up
        // and ends towards the viewer, so a fold runs from the top down the front, and the growing
        // factor on way spreads the folds as they fall.
        foreach (var (x, z, ways) in new[] { (-58f, -8f, new[] { -0.5f, -0.1f, 0.3f }), (-32, 12, [-0.4f, 0.1f, 0.5f]), (26, 10, [-0.5f, 0, 0.5f]), (56, 4, [-0.3f, 0.2f, 0.6f]) })
            foreach (var way in ways)
                folds.Add([.. Enumerable.Range(0, 6).Select(i => c.Skin(new(x, -60, z), new(way * (0.5f + i * 0.12f), 0.2f * i - 0.9f, 0.3f + i * 0.2f)))]);
        // Half a circle of directions, from the back over the top to the front: i = 0 looks back,
        // 4 up and 8 forward. Lifting the points by 1.4 keeps the rope on top of the cloth.
        Vector3[] across = [.. Enumerable.Range(0, 9).Select(i => c.Skin(new(7, -56, 0), new(0, -MathF.Sin(i * MathF.PI / 8) - 0.05f, -MathF.Cos(i * MathF.PI / 8))) - new Vector3(0, 1.4f, 0))];
        foreach (var fold in folds)
            c.Rod(tarpaulin, 1.2f, 2.4f, 4, fold);
        // What hangs over the edge.
        c.Block(tarpaulin, new(0, -46, 37), new(146, 20, 2.6f), 1, 2);
        for (var i = 0; i < 17; i++)
        {
            var x = i * 8.8f - 70.4f;
            // Remainders make the hem uneven without chance, so it looks the same each time.
            // Strips end between -38 and -35: i = 3 gives 15 % 4 = 3, and so -35. They also sway
            // by up to 1 to either side.
            c.Rod(tarpaulin.Lit(i % 2 * -0.04f), 2.6f, 3.8f + i % 3 * 0.6f, 4, new(x, -56, 36), new(x + i % 3 - 1, -38 + i * 5 % 4, 37.4f + i % 2));
        }
        foreach (var side in Sides)
            for (var i = 0; i < 8; i++)
                c.Rod(tarpaulin, 2.6f, 3.8f, 4, new(side * 70, -56, i * 9 - 32), new(side * 71.4f, -38 + i * 5 % 4, i * 9 - 32));
        // After the last point on top, three more lead the rope over the edge and down in front of
        // the hem, to the knot and ring that follow.
        c.Rod(rope, 1.2f, 1.2f, 0, [.. across, new(7, -58, 41.6f), new(7.4f, -44, 44), new(7, -28, 40)]);
        c.Ball(rope, new(7, -27, 38), new Vector3(2.6f, 3, 2.6f));
        c.Ring(Steel, new(7, -22.6f, 35), 2.2f, 0.8f);
        for (var i = 0; i < 8; i++)
            c.Ring(Brass, new(i * 17.6f - 61.6f, -40, 42.4f), 1.7f, 0.6f);
    });

    // ---- the workshop

    /// <summary>Flat, and wound up like a snail.</summary>
    public static Sculpture Coil(Material metal, int turns = 4) => new(c =>
    {
        // Fourteen points make a turn, and the radius grows evenly from 0 to 9.6. The last point
        // has made whole turns and is at the top, which the shift by 9.6 brings to the origin,
        // where the nail is. At least one turn is needed, as the number is a divisor.
        c.Rod(metal, 0.6f, 0.6f, 0, [.. Enumerable.Range(0, turns * 14 + 1).Select(i => MathF.SinCos(i * MathF.Tau / 14)).Index()
            .Select(at => new Vector3(at.Item.Sin, -at.Item.Cos, 0) * at.Index * 9.6f / (turns * 14) + new Vector3(0, 9.6f, 0))]);
        c.Ball(metal.Lit(0.2f), new(0, 9.6f, 0), 1.1f);
        c.Ball(Brass, new(0, 0, 0.8f), 0.8f);
    });

    /// <summary>It hangs from a nail.</summary>
    public static Sculpture Spiral(Material metal, int turns) => new(c =>
    {
        // Ten points a turn, and each is 0.15 lower, so a turn takes 1.5: four turns reach from
        // 2.4 to 8.4. The first point is (0, 2.4, 2), where the hook below begins.
        c.Rod(metal, 0.4f, 0.4f, 0, [.. Enumerable.Range(0, turns * 10 + 1).Select(i => MathF.SinCos(i * MathF.Tau / 10)).Index()
            .Select(at => new Vector3(at.Item.Sin * 2, 2.4f + at.Index * 0.15f, at.Item.Cos * 2))]);
        c.Bend(metal, 0.4f, 0.4f, 0, new(0, 2.4f, 2), new(0, 0.8f, 1), new(0, -0.6f, 0));
        c.Ball(Brass, default, 0.7f);
    });

    /// <summary>Father's locks have no keyhole, and a swallow.</summary>
    /// <param name="kind">Square, round, like a heart, or narrow.</param>
    public static Sculpture SwallowLock(int kind) => new(c =>
    {
        // Kind picks from these three arrays, so it must be 0 to 3. The widths are halves, while
        // the heights are full and measured up from the origin.
        var metal = new[] { Brass, new(new(112, 134, 156), Grain.Metal, 1, 0.4f, 0.8f), Material.Copper, Material.Iron.Lit(0.2f) }[kind];
        var (wide, high) = (new[] { 4.6f, 4.8f, 4.4f, 3.2f }[kind], new[] { 9.4f, 9.6f, 9.6f, 13 }[kind]);
        // The shackle begins and ends 2 below the top of the lock, so that no gap shows, and rises
        // by 1 more with each kind.
        c.Bend(Steel.Lit(0.1f), 1, 1, 0, new(-wide * 0.62f, -high + 2, 0), new(-wide * 0.64f, -high - 3, 0), new(0, -high - 5.6f - kind, 0),
            new(wide * 0.64f, -high - 3, 0), new(wide * 0.62f, -high + 2, 0));
        if (kind == 1)
            using (c.At(0, -5, 0, 0, 90))
                c.Turned(metal, "M0 -2.2L5 -2.2L5 2.2L0 2.2Z", 0.8f);
        else if (kind == 2)
            using (c.At(0, -4.6f, 0))
                c.Cut(metal, "M0 5C-3.4 2 -6.4 0 -6.2 -3C-6 -5.6 -2 -6.6 0 -3.8C2 -6.6 6 -5.6 6.2 -3C6.4 0 3.4 2 0 5Z", 4, 0.9f);
        else
            c.Block(metal, new(0, -high / 2, 0), new(wide * 2, high, 4.4f), kind == 0 ? 1.2f : 2.2f);
        // The scale counts for the depth as well, so the 9 below becomes about 0.56, or 0.43 on
        // the narrow lock, which needs a smaller swallow.
        using (c.At(0, -5.2f, kind == 1 ? 3 : 2.3f, roll: 38, scale: kind == 3 ? 0.048f : 0.062f))
            c.Cut(Makings.Dark, Engraving.SwallowOutline, 9, 1);
    });

    /// <summary>Who looks out of a window at night: only the head.</summary>
    /// <param name="who">As <see cref="ThingPanel.Night"/> calls them, or the chicken, who sleeps.</param>
    public static Sculpture Head(string who) => new(c =>
    {
        // The last colour is for the mouse, but any other name gets it too, and then a head
        // without ears.
        var coat = Makings.Cloth(who switch
        {
            "owl" => new(150, 102, 66), "cat" => new(62, 58, 78), "bat" => new(112, 80, 132), "chicken" => new(224, 214, 194), _ => new(150, 152, 168),
        });
        c.Ball(coat, new(0, -6, 0), new Vector3(6.4f, 5.8f, 4.6f));
        foreach (var side in Sides)
        {
            if (who == "seated-mouse")
            {
                c.Ball(coat, new(side * 5.4f, -11.4f, 0), new Vector3(3.4f, 3.4f, 1));
                c.Ball(Makings.Cloth(new(222, 150, 156)), new(side * 5.4f, -11.4f, 0.8f), new Vector3(2.2f, 2.2f, 0.6f));
            }
            else if (who is "cat" or "bat" or "owl")
                using (c.At(side * 4, -10, 0, roll: side * (who == "owl" ? 34 : 16), scale: who == "bat" ? 1.5f : 1))
                    c.Cut(coat.Lit(0.08f), "M-2.4 1L0 -4.6L2.4 1Z", 1.8f, 0.6f);
            if (who == "chicken")
            {
                // The middle of the line is lower than its ends, which makes a closed lid. The
                // continue then skips the open eyes and what comes after them for this side.
                c.Bend(Makings.Dark, 0.34f, 0.34f, 0, new(side * 3.6f, -7.4f, 3.9f), new(side * 2.6f, -6.8f, 4.5f), new(side * 1.7f, -7.4f, 4.6f));
                continue;
            }
            c.Ball(Makings.Glaze(who == "cat" ? new(176, 206, 96) : who == "owl" ? new(240, 190, 80) : Makings.Cream), new(side * 2.5f, -7, 3.8f),
                new Vector3(1, 1, 0.5f) * (who == "owl" ? 2.2f : 1.5f));
            c.Ball(Makings.Dark, new(side * 2.3f, -7, 4.7f), who == "owl" ? 0.9f : 0.7f);
            if (who is "cat" or "seated-mouse")
                foreach (var y in new[] { -4.6f, -3.6f })
                    c.Rod(Makings.White, 0.14f, 0.1f, 0, new(side * 1.6f, -4.2f, 4.6f), new(side * 7.4f, y, 4));
            if (who == "bat")
                c.Cut(coat.Lit(-0.2f), side < 0 ? "M-5 -8L-13 -11L-12 -3L-9.4 -4.6L-7.6 -1.4L-5 -3Z" : "M5 -8L13 -11L12 -3L9.4 -4.6L7.6 -1.4L5 -3Z", 0.9f, 0.4f);
        }
        if (who is "owl" or "chicken")
            using (c.At(0, -5, 4.6f))
                c.Cut(Makings.Glaze(new(226, 142, 54)), "M-1.4 -0.8L1.4 -0.8L0 2.2Z", 1.4f, 0.4f);
        else
            c.Ball(Makings.Glaze(new(226, 130, 136)), new(0, -4.6f, 4.7f), new Vector3(0.9f, 0.7f, 0.6f));
        if (who == "chicken")
            for (var i = -1; i < 2; i++)
                c.Ball(Makings.Glaze(Makings.Red), new(i * 1.8f, -12 + i * i * 0.6f, 0), 1.5f);
    });

    // ---- the cloakroom

    /// <summary>Tied with a ribbon; it stands on its tip.</summary>
    public static Sculpture Umbrella(SKColor colour) => new(c =>
    {
        var cloth = Makings.Cloth(colour);
        c.Rod(Steel, 0.6f, 0.8f, 0, default, new(0, -6, 0));
        c.Turned(cloth, "M0 -3C1.6 -8 4.6 -26 4.4 -40L1.4 -43L0 -43Z", 0.6f);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            // The folds follow the outline of the cloth above, with radius 3.1 at -20 and 4.3 at
            // -39. If that outline changes, they must change with it, or they sink in or float.
            c.Bend(cloth.Lit(i % 2 * 0.16f - 0.08f), 0.5f, 1.1f, 0, new(sin * 0.8f, -5, cos * 0.8f), new(sin * 3.1f, -20, cos * 3.1f), new(sin * 4.3f, -39, cos * 4.3f));
        }
        c.Hoop(cloth.Lit(-0.25f), -27, 4.2f, 0.6f);
        c.Ball(Brass, new(0, -27, 4.6f), 0.8f);
        c.Bend(Material.Oak.Lit(0.1f), 1.1f, 1.2f, 0, new(0, -42, 0), new(0, -54, 0), new(1.6f, -58.4f, 0), new(5, -59, 0), new(7, -56, 0), new(6.8f, -52.6f, 0));
    });

    // ---- the clock hall

    /// <summary>Sun, moon, star, drop.</summary>
    public static readonly string[] Signs = [Makings.Cog(9, 1.5f, 2.7f, 0.08f), "M1.2 -2.6C-0.9 -3.2 -2.9 -1.6 -2.7 0.7C-2.5 3 0 3.5 1.8 2.3C-0.7 1.8 -1.6 -1 1.2 -2.6Z",
        Makings.Cog(5, 1.1f, 2.9f, 0.02f), "M0 -3C1.9 -0.4 2 0.4 2 1.1C2 3.3 -2 3.3 -2 1.1C-2 0.4 -1.9 -0.4 0 -3Z"];

    /// <summary>She carries her sign on her shell, and looks to the left.</summary>
    /// <param name="number">0 to 3: sun, moon, star, drop.</param>
    public static Sculpture Snail(int number) => new(c =>
    {
        // One number picks both the shell's colour from the board and the sign below, so Signs and
        // SnailsBoard.Snails must keep the same order.
        var (skin, shell) = (Makings.Glaze(new(214, 184, 142)) with { Gloss = 0.3f }, Makings.Glaze(SnailsBoard.Snails[number].Shell));
        c.Ball(skin, new(1, -1.5f, 0), new Vector3(8.4f, 1.7f, 2.6f));
        c.Bend(skin, 1.9f, 1.7f, 1.4f, new(-5, -1.8f, 0), new(-8, -4, 0), new(-8.6f, -6.6f, 0));
        foreach (var side in Sides)
        {
            c.Rod(skin, 0.4f, 0.3f, 0, new(-8.8f, -7.4f, side * 0.8f), new(-10.4f + side * 0.5f, -11, side * 1.6f));
            c.Ball(Makings.Dark, new(-10.4f + side * 0.5f, -11.4f, side * 1.6f), 0.7f);
        }
        c.Ball(shell, new(1.6f, -7.4f, 0), new Vector3(6.2f, 6.2f, 3.6f));
        // Nearly two turns, drawn inwards from radius 6 to 3.4 while z rises from 0.6 to about
        // 2.7, so that the line climbs the bulging shell. It thins on the way and leaves the
        // middle free for the sign.
        c.Rod(shell.Lit(-0.25f), 0.9f, 0.3f, 0, [.. Enumerable.Range(0, 27).Select(i => MathF.SinCos(i * MathF.Tau / 14 + 2.4f)).Index()
            .Select(at => new Vector3(1.6f + at.Item.Sin * (6 - at.Index * 0.1f), -7.4f - at.Item.Cos * (6 - at.Index * 0.1f), 0.6f + at.Index * 0.08f))]);
        using (c.At(1.6f, -7.4f, 3.5f))
            c.Cut(Makings.Glaze(new(252, 240, 206)), Signs[number], 1.2f, 0.2f);
    });

    /// <param name="kind">Raspberry, apricot, plum.</param>
    public static Sculpture Jam(int kind) => new(c =>
    {
        var (colour, cloth) = (WorkshopRoom.JamColours[kind], new Material(new(240, 226, 198), Grain.Cloth, 0.5f, 0.4f));
        c.Turned(Makings.Glass(colour), "M0 0L5 0C5.8 -1 5.8 -8.6 5 -10L0 -10Z", 0.5f);
        c.Turned(cloth, "M0 -9.6L5.9 -8.6L5.4 -11L4.9 -13L0 -13.4Z", 0.5f);
        c.Hoop(Makings.Cloth(colour.Lit(-0.2f)), -10.8f, 5.3f, 0.4f);
        c.Block(cloth, new(0, -4.8f, 5.3f), new(6.6f, 5.6f, 2.2f), 0.5f);
        var fruit = Makings.Glaze(colour.Lit(0.06f));
        if (kind == 0)
            for (var i = 0; i < 7; i++)
                c.Ball(fruit.Lit(i % 2 * 0.1f), new(i % 3 * 1 - 1, -5.4f + i / 3 * 0.9f, 6.6f), 0.66f);
        else
            c.Ball(fruit, new(0, -4.6f, 6.3f), new Vector3(kind == 1 ? 1.7f : 1.4f, 1.7f, 0.9f));
        c.Leaf(Makings.Green, new(0.3f, -6.2f, 6.8f), 1.6f, roll: 60);
    });
}
