/*
 * Builds the plants, stones, wood and tools of the garden in clay, some as finished sculptures and
 * some as methods that add to clay the caller is shaping. The ground is y = 0, up is negative and
 * a larger z is nearer. Larger things are put together from smaller ones: Tree, Barrow and Bush
 * from Crown, Firewood from Log, Nettles from Bed and Nettle. Where chance is wanted, dice are
 * made from the size, place or kind of the thing, and the order of the rolls matters: one more
 * roll in a loop changes what comes after it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What grows and lies about in the garden, of clay: the same in the rooms and from near.</summary>
internal static class GardenClay
{
    /// <summary>
    /// Both leaves start at (0, 0), where they are held, and point upwards. The blade is 8 long,
    /// which is why Crown divides its size by 8; the heart is 9 long.
    /// </summary>
    private const string Blade = "M0 0C-2.6 -1.4 -3 -4.4 0 -8C3 -4.4 2.6 -1.4 0 0Z",
        Heart = "M0 0C-1 1.4 -3.2 1.5 -4.4 0.2L-4.2 -0.5L-5.1 -1.2L-4.6 -2L-5 -3L-4.2 -3.5L-4.2 -4.6L-3.3 -4.9L-3 -6L-2.1 -6.3L-1.5 -7.6L0 -9"
            + "L1.5 -7.6L2.1 -6.3L3 -6L3.3 -4.9L4.2 -4.6L4.2 -3.5L5 -3L4.6 -2L5.1 -1.2L4.2 -0.5L4.4 0.2C3.2 1.5 1 1.4 0 0Z";

    private static readonly Material Bark = new(new(124, 92, 66), Grain.Wood, 1, 0.9f, 0.08f),
        Cut = new(new(222, 182, 124), Grain.Wood, 0.7f, 0.6f, 0.1f), Earth = new(new(92, 66, 46), Grain.Stone, 1, 1, 0.05f);

    public static readonly Material Moss = new(new(82, 106, 62), Grain.Cloth, 1, 1.2f, 0.03f);

    /// <summary>
    /// A copy of Moss, so it must stay below it: static fields are set in the order they are
    /// written.
    /// </summary>
    private static readonly Material MossOnFloor = Moss with { IsMatt = true };

    private static Material Leafy(SKColor colour) => new(colour, Grain.Paper, 1, 0.6f, 0.16f);

    /// <summary>A cloud of leaves; only those that look at the viewer are made.</summary>
    public static void Crown(this Clay c, Vector3 at, Vector3 radii, SKColor colour, int leaves, float size)
    {
        // The dice come from the crown's place and size, so crowns that differ in these get
        // different leaves. Colour, number and size of the leaves are not part of it.
        var dice = new Dice(new SKRect(at.X, at.Y, at.X + radii.X, at.Y + radii.Y));
        // A dark core, a little smaller than the crown, so that gaps between the leaves show shade
        // and not the background.
        c.Ball(Leafy(colour.Lit(-0.5f)), at, radii * 0.9f);
        for (var i = 0; i < leaves; i++)
        {
            // Each leaf turns on by the golden angle, about 137.5 degrees, so no rows appear. Its
            // depth falls evenly from almost 1 in front to about -0.15, just behind the rim: of 80
            // leaves the first is at 0.99 and the last at -0.14.
            var (turn, near) = (i * 2.39996f, 1 - 1.15f * (i + 0.5f) / leaves);
            var (sin, cos) = MathF.SinCos(turn);
            var flat = MathF.Sqrt(1 - near * near);
            var place = at + new Vector3(cos * flat * radii.X, sin * flat * radii.Y, near * radii.Z) * dice.Between(0.9f, 1.08f);
            // Leaves turn outwards with their place on the ball, and 180 degrees of roll makes the
            // upright blade hang. Size 6 gives leaves 4.5 to 7.5 long. The lower ones are darker,
            // since sin is positive below the middle.
            using (c.At(place.X, place.Y, place.Z, cos * flat * 50 + dice.Between(-26, 26),
                dice.Between(-44, 8) - sin * flat * 30,
                180 + dice.Between(-70, 70), size * dice.Between(0.75f, 1.25f) / 8))
                c.Cut(Leafy(colour.Lit(dice.Between(-0.16f, 0.2f) - sin * flat * 0.14f)), Blade, 0.7f, 0.25f);
        }
    }

    /// <summary>An old peach tree: roots that hold on to the ground, two arms, and a crown in three depths.</summary>
    public static Sculpture Tree { get; } = new(c =>
    {
        // The farthest crowns, at z = -26 behind the trunk, are the darkest. Those further down
        // are lighter the nearer they come, which keeps the three depths apart.
        foreach (var (x, y, wide, high) in new[] { (-58f, -150f, 34f, 20f), (-14, -168, 44, 22),
            (40, -170, 40, 20), (80, -150, 32, 20) })
            c.Crown(new(x, y, -26), new(wide, high, 18), new(92, 136, 78), 110, 9);
        c.Bend(Bark, 22, 14, 0, new(0, -22, 0), new(1, -34, 0), new(-2, -56, 0), new(0, -84, -3));
        // Each root starts inside the trunk at a fifth of its reach and ends at y = 5, below the
        // ground, so its tip is buried. The one for x = -38 runs from -7.6 to -49.4.
        foreach (var (x, z, thick) in new[] { (-38f, 12f, 8f), (-24, 26, 9), (2, 30, 8), (27, 24, 9), (42, 8, 8),
            (-40, -12, 7), (38, -14, 7) })
            c.Bend(Bark, thick * 1.5f, thick * 0.35f, 9, new(x * 0.2f, -24, z * 0.2f), new(x * 0.62f, -6, z * 0.6f),
                new(x, 1, z), new(x * 1.3f, 5, z * 1.2f));
        c.Bend(Bark, 13, 5, 8, new(-2, -56, 2), new(-18, -78, 8), new(-36, -92, 10), new(-48, -104, 8));
        c.Bend(Bark, 13, 6, 8, new(0, -58, 2), new(16, -80, 8), new(34, -98, 10), new(44, -112, 8));
        c.Bend(Bark, 12, 6, 8, new(0, -78, 0), new(2, -110, -4), new(-4, -140, -8));
        foreach (var (x, y, toX, toY) in new[] { (-46f, -102f, -64f, -122f), (-40, -96, -36, -124),
            (42, -110, 60, -126), (36, -100, 26, -128) })
            c.Bend(Bark, 4, 1.6f, 3, new(x, y, 8), new((x + toX) / 2, (y + toY) / 2 + 2, 9), new(toX, toY, 8));
        // Bark runs upwards in ropes that part where the arms begin.
        for (var i = 0; i < 17; i++)
        {
            // Seventeen ropes go from about -96 to 96 degrees: the front and a little round each
            // side. The back has none.
            var (sin, cos) = MathF.SinCos((i - 8) * 0.21f);
            // The remainder gives seven steps from -3 to 3 in a mixed order, so a rope is pushed
            // by up to 2.1. It is added at one height and taken away at the next, which makes the
            // rope wind.
            var (side, wave) = (sin, (i * 37 % 7 - 3) * 0.7f);
            c.Bend(Bark.Lit(i % 3 * 0.09f - 0.14f), 2.9f, 1.2f, 0.9f, new(side * 26, -8, cos * 26),
                new(side * 21.4f + wave, -26, cos * 21),
                new(side * 17.4f - wave, -48, cos * 17.4f), new(side * 20, -72, cos * 15));
        }
        c.Ball(Bark.Lit(-0.5f), new(9, -40, 20), new Vector3(4.6f, 6.4f, 6), 2, cut: true);
        foreach (var (x, y, z, wide, high) in new[] { (-82f, -130f, 2f, 26f, 15f), (-50, -142, 6, 30, 17), (-6, -148, 4, 34, 18),
            (36, -150, 6, 32, 18), (76, -140, 4, 30, 17), (100, -126, 0, 20, 13) })
            c.Crown(new(x, y, z), new(wide, high, 15), new(126, 166, 80), 120, 9);
        foreach (var (x, y, z, wide, high) in new[] { (-66f, -124f, 20f, 20f, 10f), (-28, -132, 24, 24, 12),
            (26, -134, 24, 22, 11), (62, -126, 22, 22, 11), (-4, -158, 22, 26, 12) })
            c.Crown(new(x, y, z), new(wide, high, 11), new(160, 190, 90), 80, 9.4f);
    });

    /// <summary>A log that points at the viewer: bark, a pale cut, its years.</summary>
    public static void Log(this Clay c, float x, float y, float z, float radius, float length, int kind)
    {
        using var there = c.At(x, y, z, kind % 3 * 5 - 5, 0, kind * 67);
        // The profile turns about an upright axis, so it is tipped by 90 degrees and pushed back
        // by half its length: the cut end then lies at z = 0, facing the viewer. Invariant text is
        // needed because a decimal comma would split a number of the path in two.
        using (c.At(0, 0, -length / 2, 0, 90))
            c.Turned(Bark.Lit(kind % 4 * 0.06f - 0.14f),
                FormattableString.Invariant($"M0 {-length / 2}L{radius} {-length / 2}L{radius} {length / 2}L0 {length / 2}Z"),
                0.5f);
        // Seven steps of 0.9 make 6.3, almost exactly one full turn, so the strips of bark go
        // round the log once. Adding kind turns the pattern from log to log.
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f + kind);
            c.Rod(Bark.Lit(-0.2f + i % 2 * 0.14f), radius * 0.16f, radius * 0.12f, 0.3f, new(sin * radius, cos * radius, -1),
                new(sin * radius * 0.98f, cos * radius * 1.02f, -length));
        }
        var wood = Cut.Lit(kind * 5 % 4 * 0.05f - 0.12f);
        c.Ball(wood, new(0, 0, -0.1f), new Vector3(radius * 0.9f, radius * 0.88f, 0.9f));
        // The cut bulges a little, to z = 0.8 in its middle, so each wider ring lies further back:
        // 0.63, 0.54, 0.45.
        for (var ring = 1; ring < 4; ring++)
            c.Ring(wood.Lit(-0.24f), new(radius * 0.06f, 0, 0.72f - ring * 0.09f),
                radius * ring * 0.23f, 0.11f + radius * 0.012f);
        c.Rod(wood.Lit(-0.45f), 0.16f, 0.05f, 0, new(0, 0, 0.8f), new(radius * 0.8f, radius * 0.1f, 0.2f));
    }

    /// <summary>A stack between two posts; nobody sorted it.</summary>
    public static Sculpture Firewood { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
            c.Rod(Ash.Lit(-0.35f), 1.5f, 1.3f, 0, new(side * 27, 1, -8), new(side * 28.4f, -27, -8));
        // In the lowest row y is minus the radius, so those logs rest on the ground; the others
        // are placed by hand into the hollows. If a radius changes, its neighbours have to be
        // moved. The index gives each log its kind and lets it stick out by 0, 1.3, 2.6 or 3.9.
        foreach (var (i, (x, y, radius)) in new[] { (-21.4f, -5.2f, 5.2f), (-12.2f, -4.2f, 4.2f), (-2.4f, -5.6f, 5.6f),
            (7, -4, 4), (15.2f, -4.6f, 4.6f), (23, -3.4f, 3.4f),
            (-16.4f, -13, 4.4f), (-7.4f, -13.2f, 4.2f), (2.6f, -12.8f, 4.4f), (11.2f, -12, 4.2f), (19.6f, -11.6f, 4),
            (-12, -21, 3.8f), (-2.4f, -20.8f, 4.2f), (6.8f, -19.8f, 3.6f), (-6.6f, -27.6f, 3) }.Index())
            c.Log(x, y, i * 5 % 4 * 1.3f, radius, 22, i);
    });

    /// <summary>Its leaves are hearts that hang, two and two, and white flowers sit where they begin.</summary>
    public static Sculpture Nettle(float high, int kind, float light = 0) => new(c =>
    {
        // Height and kind feed the dice, so two nettles of one height need different kinds to look
        // different.
        var dice = new Dice(new SKRect(kind, high, kind + 10, high + 10));
        var green = new SKColor(96, 140, 74).Lit(light + dice.Between(-0.1f, 0.1f));
        var lean = dice.Between(-9, 9);
        c.Bend(Leafy(green.Lit(-0.24f)), 0.8f, 0.4f, 0, new(0, 0, 0), new(lean * 0.3f, -high * 0.5f, 0), new(lean, -high, 1));
        // About one pair of leaves for each 8 of height, but never fewer than three: 42 gives five
        // tiers, 25 gives three, and so does 10.
        var tiers = Math.Max(3, (int)(high / 8));
        for (var i = 1; i <= tiers; i++)
        {
            var share = i / (float)tiers;
            // The square follows the bend of the stem, which leans mostly near its top. A quarter
            // turn for each tier sets every pair across the one below.
            using var tier = c.At(lean * share * share, -high * share, 0, i * 90 + kind * 25 + 40);
            foreach (var side in new[] { 0, 180 })
                using (c.At(0, 0, 0, side))
                using (c.At(0, 0, 0.4f, 0, 156 - share * 40 + dice.Between(-12, 12), dice.Between(-10, 10),
                    (1.7f - share * 0.75f) * high / 42))
                    c.Cut(new(green.Lit(dice.Between(-0.2f, 0.1f) + share * 0.14f), Grain.None, 1, 0, 0.1f) { IsMatt = true }, Heart, 0.34f, 0.1f);
            // Flowers sit on the upper tiers but not on the top one, where share is exactly 1. Of
            // five tiers the third and fourth bear them; of three, the second.
            for (var flower = 0; flower < 8 && share is > 0.4f and < 1; flower++)
            {
                var (sin, cos) = MathF.SinCos(flower * MathF.Tau / 8);
                c.Rod(new(new(228, 226, 208), Grain.Paper), high * 0.009f, high * 0.02f, 0, new(sin * high * 0.02f, -high * 0.01f, cos * high * 0.02f),
                    new(sin * high * 0.062f, -high * (0.05f + flower % 2 * 0.02f), cos * high * 0.062f));
            }
        }
    });

    /// <summary>Fronds that rise and bow.</summary>
    public static Sculpture FernBush(float size, int kind = 0, int fronds = 9, SKColor? colour = null) => new(c =>
    {
        var dice = new Dice(new SKRect(kind, size, kind + 5, size + 5));
        for (var i = 0; i < fronds; i++)
        {
            var green = Leafy((colour ?? Fern).Lit(dice.Between(-0.22f, 0.18f)));
            var (reach, rise) = (size * dice.Between(0.7f, 1), size * dice.Between(0.6f, 0.9f));
            using var way = c.At(0, 0, 0, i * 360f / fronds + dice.Between(-14, 14));
            // A frond climbs until t is about 0.75 and then bows, so its tip ends at some 86
            // percent of the full rise.
            Vector3 At(float t) => new(0, -rise * MathF.Sin(t * 2.1f), reach * t);
            c.Bend(green.Lit(-0.2f), size * 0.016f, size * 0.008f, 0, At(0), At(0.35f), At(0.7f), At(1));
            for (var k = 2; k < 15; k++)
            {
                // Leaflets begin a little above the root, are longest at about k = 6 and shrink to
                // a quarter of that at the tip. Each ends 0.05 further along the frond, so it
                // slants forward; the last still ends before t = 1.
                var (t, long_) = (k / 15f, size * 0.2f * MathF.Sin(MathF.PI * (0.16f + k / 18f)));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(green.Lit(k % 2 * 0.06f), size * 0.02f, size * 0.006f, 0, At(t),
                        At(t + 0.05f) + new Vector3(side * long_, long_ * 0.16f, 0));
            }
        }
    });

    /// <summary>Ground with tufts of grass, most of them in front: its middle is at (0, 0).</summary>
    public static Sculpture Turf(float wide, float deep, int tufts, SKColor green, float high = 5) => new(c =>
    {
        var dice = new Dice(new SKRect(0, 0, wide, deep));
        // The block is 12 high with its middle at 6, so its upper side is the ground at y = 0.
        c.Block(new(green.Lit(-0.1f), Grain.Cloth, 1, 0.9f, 0.04f) { IsMatt = true }, new(0, 6, 0), new(wide, 12, deep), 2);
        for (var i = 0; i < tufts; i++)
        {
            // Steps of 0.618 spread the tufts from left to right without rows, within 45 percent
            // of the width to each side. The root crowds them forward: half of them stand in the
            // front 29 percent of the depth.
            var (x, z) = (wide * ((i * 0.618f + 0.3f) % 1 - 0.5f) * 0.9f, deep * (MathF.Sqrt((i + 0.5f) / tufts) - 0.5f));
            var blade = Leafy(green.Lit(dice.Between(-0.06f, 0.24f))) with { IsMatt = true };
            for (var k = 0; k < 6; k++)
            {
                var (lean, tall) = ((k - 2.5f) * high * 0.22f + dice.Between(-0.6f, 0.6f), high * dice.Between(0.7f, 1.3f));
                c.Rod(blade, high * 0.09f, high * 0.02f, k == 0 ? 0 : 0.05f, new(x + lean * 0.2f, 0.4f, z),
                    new(x + lean * 0.5f, -tall * 0.6f, z + 0.3f), new(x + lean, -tall, z + 0.8f));
            }
        }
    });

    /// <summary>A wall of field stones, laid without mortar. The middle of its foot is at (0, 0).</summary>
    public static Sculpture StoneWall(float wide, float high, SKColor colour, float layer = 9, int salt = 0) => new(c =>
    {
        // The salt lets two walls of the same size have different stones.
        var dice = new Dice(new SKRect(salt, 1, wide, high));
        c.Block(Slate.Of(colour.Lit(-0.6f)), new(0, -high / 2, -5), new(wide, high, 4), 0.5f);
        // Rows are laid until the height is reached, so the last one may stand above it and the
        // top is uneven. The layer must be greater than zero, or y never grows and the loop does
        // not end.
        for (var y = 0f; y < high;)
        {
            var thick = layer * dice.Between(0.7f, 1.3f);
            // Each row begins up to one layer left of the edge, so that the joints do not line up.
            // Its end stones may stick out on both sides.
            for (var x = -wide / 2 - dice.Between(0, layer); x < wide / 2;)
            {
                var length = layer * dice.Between(1.4f, 3.2f);
                using (c.At(x + length / 2, -y - thick / 2, dice.Between(-1, 0.6f), dice.Between(-4, 4),
                    dice.Between(-3, 3), dice.Between(-2, 2)))
                    c.Block(Slate.Of(colour.Lit(dice.Between(-0.16f, 0.14f))), default,
                        new(length - 0.6f, thick - 0.5f, 8), 1.4f);
                x += length;
            }
            y += thick;
        }
    });

    /// <summary>Flags as they came, with earth between them, and moss on some of it.</summary>
    /// <param name="at">The middle of its upper side.</param>
    /// <param name="isTrimmed">No flag reaches over its left and right end.</param>
    public static void Paving(this Clay c, SKColor colour, Vector3 at, float wide, float deep, float size, bool isTrimmed = false)
    {
        using var place = c.At(at.X, at.Y, at.Z);
        var dice = new Dice(new SKRect(0, 0, wide, deep));
        // The ground between the flags lies 0.2 and a fiftieth of the size below their upper side,
        // which is at y = 0. With flags of 10 that makes joints 0.4 deep.
        c.Block(Slate.Of(colour.Lit(-0.6f)) with { IsMatt = true }, new(0, 2.2f + size * 0.02f, 0), new(wide, 4, deep), 0.1f);
        // Size must be greater than zero for both loops to end. The last row may reach past the
        // front edge, whether the paving is trimmed or not.
        for (var z = -deep / 2; z < deep / 2;)
        {
            var long_ = size * dice.Between(0.75f, 1.2f);
            for (var x = -wide / 2 - dice.Between(0, size); x < wide / 2;)
            {
                var across = size * dice.Between(1, 2);
                // The flag is shortened but x still moves on by the full width, so the joints stay
                // where they would be untrimmed. With a width of 100, a flag from -55 to -42
                // becomes one from -50 to -42.
                var (from, to) = isTrimmed ? (MathF.Max(x, -wide / 2), MathF.Min(x + across, wide / 2)) : (x, x + across);
                using (c.At((from + to) / 2, 2 + dice.Between(-0.01f, 0.01f) * size, z + long_ / 2, dice.Between(-0.8f, 0.8f)))
                    c.Block(new(colour.Lit(dice.Between(-0.08f, 0.16f)), Grain.Stone, 0.8f, 0.9f) { IsMatt = true }, default,
                        new(to - from - size * 0.02f, 4, long_ - size * 0.02f), MathF.Min(1.9f, size * 0.036f));
                // About three flags in ten get moss, four flat cushions along the back joint from
                // the left corner. On trimmed paving it is left out near the right end, where it
                // could hang over.
                if (dice.Between(0, 1) < 0.3f && !(isTrimmed && x + size > wide / 2))
                    for (var i = 0; i < 4; i++)
                        c.Ball(MossOnFloor.Lit(dice.Between(-0.1f, 0.1f)), new(x + i * size * 0.1f, 0.2f, z + dice.Between(-0.02f, 0.02f) * size),
                            new Vector3(0.09f, 0.03f, 0.045f) * size, i == 0 ? 0 : 1);
                x += across;
            }
            z += long_;
        }
    }

    /// <summary>Stones around an opening. The middle of its foot is at (0, 0).</summary>
    public static void Arch(this Clay c, SKColor colour, float wide, float high, float stone)
    {
        // The radius runs to the middle of the stones, and rise is the straight part below the
        // curve. An opening 40 wide and 60 high with stones of 8 has a radius of 24, a rise of 40,
        // three stones up each side and nine in the curve.
        var (radius, rise) = (wide / 2 + stone / 2, high - wide / 2);
        var rows = (int)MathF.Round(rise / stone / 1.5f);
        for (var i = 0; i < rows; i++)
            foreach (var side in new[] { -1, 1 })
                c.Block(Slate.Of(colour.Lit((i + side) % 3 * 0.05f)), new(side * radius, -(i + 0.5f) * rise / rows, 1.6f + i % 2 * 0.5f),
                    new(stone + i % 2 * 1.6f, rise / rows - 0.5f, 8), 1.1f);
        // The last bit is set to make the count odd, so that one stone sits exactly at the top as
        // the keystone.
        var count = (int)MathF.Round(MathF.PI * radius / stone / 1.1f) | 1;
        for (var i = 0; i < count; i++)
        {
            var turn = (i + 0.5f) * 180 / count - 90;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // The keystone is 1.6 taller and moved out by half of that, so its lower edge stays
            // level with its neighbours and the extra shows above.
            var key = i == count / 2 ? 1.6f : 0;
            using (c.At(sin * radius, -rise - cos * (radius + key / 2), 1.8f + key / 2, 0, 0, turn))
                c.Block(Slate.Of(colour.Lit(0.02f + i * 5 % 3 * 0.05f)), default, new(MathF.PI * radius / count * 1.02f - 0.4f, stone + key, 8), 1.1f);
        }
    }

    /// <summary>Dug earth, a little higher in its middle.</summary>
    public static Sculpture Bed(float wide, float deep) => new(c =>
    {
        var dice = new Dice(new SKRect(0, 0, wide, deep));
        c.Ball(Earth, new(0, 2, 0), new Vector3(wide / 2, 5, deep / 2));
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root spreads the crumbs evenly over the oval and 0.94 keeps them off its rim.
            // Their height follows the mound, from about -3 in the middle to 0 at the edge.
            var far = MathF.Sqrt((i + 0.5f) / 46) * 0.94f;
            c.Ball(Earth.Lit(dice.Between(-0.16f, 0.16f)),
                new(sin * far * wide / 2, 1.6f - 4.6f * MathF.Sqrt(1 - far * far), cos * far * deep / 2),
                dice.Between(0.8f, 2.4f), 0.6f);
        }
    });

    /// <summary>A green cane with its joints and a few leaves.</summary>
    public static Sculpture Cane(float high, float thick, SKColor green, int leaves = 4, int kind = 0) => new(c =>
    {
        var dice = new Dice(new SKRect(kind, thick, kind + 9, high));
        var cane = Glaze(green);
        var (joint, lean) = (thick * 7, dice.Between(-1, 1) * high * 0.02f);
        c.Rod(cane, thick, thick * 0.94f, 0, new(0, 0, 0), new(lean, -high, 0));
        // Joints are seven thicknesses apart, and the kind shifts the first one: a cane 2 thick
        // has them every 14, starting at 5.6, 9.1 or 12.6. A thickness of zero would keep the loop
        // from ending.
        for (var y = joint * (0.4f + kind % 3 * 0.25f); y < high; y += joint)
        {
            // A light ring with a dark one just below it reads as a swollen joint. Both move
            // sideways with the lean, or they would leave the cane near its top.
            c.Hoop(cane.Lit(0.16f), -y, thick * 0.98f, thick * 0.16f, lean * y / high);
            c.Hoop(cane.Lit(-0.3f), -y + thick * 0.24f, thick * 0.98f, thick * 0.1f, lean * y / high);
        }
        for (var i = 0; i < leaves; i++)
        {
            var (y, side) = (high * dice.Between(0.3f, 0.98f), i % 2 * 2 - 1);
            using (c.At(lean * y / high + side * thick, -y, dice.Between(0, thick), dice.Between(-30, 30), dice.Between(-30, 10),
                side * dice.Between(70, 140), 0.6f + thick * dice.Between(0.3f, 0.5f)))
                c.Cut(Leafy(green.Lit(dice.Between(-0.16f, 0.12f))), "M0 0C-1.2 -2 -1.1 -6 0 -10C1.1 -6 1.2 -2 0 0Z", 0.3f, 0.1f);
        }
    });

    /// <summary>What stings: a bed of it, with room for a ladder.</summary>
    public static Sculpture Nettles { get; } = new(c =>
    {
        c.Put(Bed(96, 34));
        // The plants stand at y = -3, the top of the mound. The index is their kind, so they
        // differ in more than height.
        foreach (var (i, (x, z, high)) in new[] { (-38f, -4f, 34f), (-27, 6, 27), (-19, -7, 42), (-8, 3, 30), (3, -6, 38),
            (12, 7, 25), (21, -3, 40), (31, 6, 29), (40, -5, 33) }.Index())
            using (c.At(x, -3, z))
                c.Put(Nettle(high, i));
    });

    public static Sculpture Daisy(SKColor petals, int kind) => new(c =>
    {
        // Kind 0 leans left, 1 stands straight, 2 leans right, and so on in turn. The blossom must
        // use the same lean as the end of the stem to sit on it.
        var lean = kind % 3 - 1;
        c.Bend(Leafy(new(96, 136, 66)), 0.3f, 0.26f, 0, new(0, 0, 0), new(lean * 0.6f, -4, 0), new(lean * 1.4f, -8, 0));
        c.Blossom(new(petals, Grain.Paper, 1, 0.4f, 0.16f), Glaze(Honey), new(lean * 1.4f, -8, 0.4f), 3.2f,
            9 + kind % 2, lean * 14, -34);
    });

    /// <summary>Left where its owner had breakfast.</summary>
    public static Sculpture Barrow { get; } = new(c =>
    {
        var (old, iron) = (Ash.Of(new(120, 104, 88)), Material.Iron.Lit(0.05f));
        c.Crown(new(2, -27, 0), new(21, 8, 12), new(150, 152, 78), 130, 7);
        c.Cut(old, "M-24 -27L26 -30L17 -11L-13 -11Z", 25, 0.8f);
        // The tub is 25 deep, so its front is at 12.5, and the iron bands at 12.8 lie just on it.
        foreach (var x in new[] { -16f, -6, 4, 14 })
            c.Rod(iron, 0.5f, 0.5f, 0, new(x * 1.1f, -27.4f, 12.8f), new(x * 0.8f, -11, 12.8f));
        foreach (var z in new[] { -10f, 10 })
        {
            // The shafts start close together at the wheel, at z = 4 and -4, and spread to 12 at
            // the handles. The axle below reaches from -5 to 5 and so passes through both.
            c.Bend(old.Lit(0.1f), 1.5f, 1.2f, 0, new(32, -9, z * 0.4f), new(8, -11, z),
                new(-30, -20, z * 1.15f), new(-44, -24, z * 1.2f));
            c.Rod(old, 1.4f, 1.2f, 0, new(-14, -14, z), new(-17, 0, z));
        }
        // The rim comes down to about y = 0, level with the feet of the two legs, so the barrow
        // stands on all three.
        c.Ring(iron, new(32, -9, 0), 8.4f, 1);
        for (var i = 0; i < 6; i++)
            using (c.At(32, -9, 0, 0, 0, i * 60))
                c.Rod(old, 0.9f, 0.7f, 0, new(0, 0, 0), new(0, -8, 0));
        c.Rod(iron, 1.4f, 1.4f, 0, new(32, -9, -5), new(32, -9, 5));
    });

    public static Sculpture Bush { get; } = new(c =>
    {
        // Both crowns reach 2 or 3 below y = 0, so the bush grows out of the ground with no gap
        // under it.
        c.Crown(new(-8, -9, -4), new(15, 12, 10), new(104, 146, 76), 80, 6);
        c.Crown(new(9, -7, 0), new(13, 9, 9), new(134, 170, 82), 70, 6);
    });
}
