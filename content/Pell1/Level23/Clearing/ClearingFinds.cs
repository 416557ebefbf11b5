/*
 * Builds the small things found in the clearing, each as a recipe of balls, rods, turned profiles
 * and cut outlines that is handed to a Sculpture. Negative y is up and y 0 is where a thing
 * stands, except for the bunches, whose string is at 0 and whose stalks grow downwards. Recipes
 * share pieces: the wooden bowl goes into two fillings, and the bunch in the hand is the hanging
 * one lifted. Colours common to the whole place come from ClearingClay, so a change there shows
 * here too. Scatter comes from loop counters and remainders rather than chance, so a recipe gives
 * the same shape each time.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What Velmira borrows from Ilo, once she has asked.</summary>
internal static class ClearingFinds
{
    /// <summary>
    /// Stays above the recipes that put it into their own clay: static properties are filled from
    /// top to bottom, so it is already set whenever one of those recipes runs.
    /// </summary>
    public static Sculpture WoodenBowl { get; } = ClearingClay.Bowl();

    /// <summary>In the same bowl, dusted.</summary>
    public static Sculpture BowlOfFlour { get; } = new(c =>
    {
        // The bowl goes in at its own origin, and the heights in Heap are measured from that same
        // origin.
        c.Put(WoodenBowl);
        Heap(c);
    });

    /// <summary>
    /// Adds only the flour, so the caller must have a bowl of WoodenBowl's size standing at the
    /// current origin. A wide flat layer comes first, then two smaller balls joined softly into a
    /// hill above it.
    /// </summary>
    public static void Heap(Clay c)
    {
        var flour = new Material(new(236, 230, 218), Grain.Stone, 1, 0.7f) { IsMatt = true };
        c.Ball(flour, new(0, -8.2f, 0), new Vector3(12.2f, 2, 12.2f));
        c.Ball(flour, new(-0.6f, -9, 0), new Vector3(8.6f, 5.4f, 8), join: 4);
        c.Ball(flour, new(1.4f, -12.4f, -0.6f), new Vector3(3.6f, 3, 3.4f), join: 3);
        // Steps of 2.4 radians, close to the golden angle, keep the crumbs from lining up. The
        // remainder by 4 sets distance and height together: 5.6 out at -11.4 for the innermost,
        // 9.5 out at -9.3 for the outermost, so they follow the slope.
        for (var i = 0; i < 16; i++)                    // it rolls down in crumbs
            c.Ball(flour, new(MathF.Sin(i * 2.4f) * (5.6f + i % 4 * 1.3f), -11.4f + i % 4 * 0.7f, MathF.Cos(i * 2.4f) * (5.6f + i % 4 * 1.3f)), 0.7f + i % 3 * 0.3f, join: 0.5f);
    }

    public static Sculpture Dumplings { get; } = new(c =>
    {
        c.Put(WoodenBowl);
        var dough = new Material(new(240, 218, 170), Grain.Stone, 1, 0.3f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The first dumpling lies in the middle and the rest wind outwards, from 3.62 for
            // number 1 to 7.96 for number 8. Height follows distance: -13.4 in the middle, about
            // -10.7 at the edge, which makes a mound.
            var out_ = i == 0 ? 0 : 3 + i * 0.62f;
            c.Ball(dough.Lit(i % 3 * 0.05f - 0.04f), new(sin * out_, -13.4f + out_ * 0.34f, cos * out_), new Vector3(4.3f, 3.7f, 4.2f));
        }
    });

    /// <summary>A small bag of its own, tied with the same twine as everything here.</summary>
    public static Sculpture Flour { get; } = new(c =>
    {
        c.Ball(ClearingClay.Sack, new(0, -8, 0), new Vector3(9.4f, 8.4f, 7.6f));
        c.Rod(ClearingClay.Sack, 7, 6.4f, 2, new(0, -11, 0), new(0, -15, 0));
        // Twelve lumps, 30 degrees apart, on a slightly flattened ring around the neck. Every
        // other one is lighter, so the roll reads as folds.
        for (var fold = 0; fold < 12; fold++)          // rolled down
        {
            var (sin, cos) = MathF.SinCos(fold * MathF.Tau / 12);
            c.Ball(ClearingClay.Sack.Lit(fold % 2 * 0.06f), new(sin * 6.6f, -17.4f, cos * 6.2f), new Vector3(2.3f, 1.7f, 2.2f), fold == 0 ? 0 : 0.5f);
        }
        var flour = new Material(new(232, 230, 224), Grain.Plaster, 0.6f, 1);
        c.Ball(flour, new(0, -18, 0), new Vector3(5.8f, 4, 5.4f));
        c.Ball(flour, new(5, -1, 6), new Vector3(4, 1, 3));
        var ear = Glaze(new(196, 118, 36));
        c.Rod(ear, 0.4f, 0.4f, 0, new(0, -3, 7.4f), new(0, -11, 7.4f));
        // Whole-number division sets the grains in pairs: 0 and 1 at -7.6, 2 and 3 at -9.6, 4 and
        // 5 at -11.6, each pair 1.5 to either side and tilted 30 degrees apart from the stem.
        // Grain 6 has no partner, so it stands upright in the middle at -13.6.
        for (var grain = 0; grain < 7; grain++)
            using (c.At(grain == 6 ? 0 : grain % 2 * 3 - 1.5f, -7.6f - grain / 2 * 2, 7.6f, 0, 0, grain == 6 ? 0 : grain % 2 * 60 - 30))
                c.Ball(ear, default, new Vector3(0.9f, 1.6f, 0.8f));
    });

    /// <summary>Herbs that hang head down from their string, which is at 0: dill, sage, thyme, something that smells.</summary>
    public static Sculpture Bunch(int kind) => new(c =>
    {
        // The kind wraps round after 3, so 4 is dill again. It has to be zero or more: -1 % 4 is
        // -1 in C#, which is no index. The same remainder picks the leaves and flowers below, so a
        // new herb needs a colour here and a new divisor everywhere.
        var green = new[] { new Material(new(150, 178, 84), Grain.None, 1, 0, 0.1f), new(new(150, 172, 146), Grain.None, 1, 0, 0.1f), new(new(108, 148, 88), Grain.None, 1, 0, 0.1f), new(new(128, 166, 96), Grain.None, 1, 0, 0.1f) }[kind % 4];
        c.Bend(ClearingClay.Twine, 0.5f, 0.5f, 0, new(0, -1, 0), new(1.2f, 2, 1), new(0, 5, 0));
        for (var stalk = 0; stalk < 9; stalk++)
        {
            var (sin, cos) = MathF.SinCos(stalk * 2.4f);
            // The remainder by 7 staggers the tips between 24 and 30 below the string, so the
            // bunch does not end in a straight line.
            var end = new Vector3(sin * (3 + stalk * 0.6f), 24 + stalk * 5 % 7, cos * 4);
            c.Bend(green.Lit(-0.2f), 0.5f, 0.3f, 0, new(sin * 0.8f, 2, cos * 0.8f), new(sin * 1.2f, 8, cos), end);
            for (var i = 0; i < 7; i++)
            {
                // Seven places from just below the tie (i = 0) to the very tip (i = 6). Dividing
                // by 6 and not by 7 is what brings the last leaf to the end of the stalk.
                var at = Vector3.Lerp(new(sin * 1.2f, 9, cos), end, i / 6f);
                if (kind % 4 == 0)              // dill is made of hairs
                    for (var hair = 0; hair < 4; hair++)
                        c.Rod(green.Lit(hair * 0.07f - 0.1f), 0.42f, 0.2f, 0, at, at + new Vector3(hair * 1.6f - 2.4f, 2.6f + (i + hair) % 2, 1.4f));
                else
                    c.Leaf(green.Lit((i + stalk) % 4 * 0.06f - 0.09f), at, kind % 4 == 1 ? 5.4f : kind % 4 == 2 ? 2.8f : 4, (i * 50 + stalk * 30) % 100 - 50, 0, 140 + i % 2 * 80);
            }
            if (kind % 4 == 2)
                c.Ball(Glaze(Lilac), end, 1.5f);
        }
        c.Hoop(ClearingClay.Twine, 5, 2, 0.7f);
    });

    /// <summary>The same bunch in the hand: it stands on its heads.</summary>
    public static Sculpture Herbs { get; } = new(c =>
    {
        // The longest stalks end 30 below the string. Lifting by 34 brings the whole bunch above
        // 0, so it can be placed by its foot like the other finds.
        using var up = c.At(0, -34, 0);
        c.Put(Bunch(1));
    });

    /// <summary>A can with a lid, kept cold. 30 high.</summary>
    public static Sculpture Milk { get; } = new(c =>
    {
        var tin = Steel.Of(new(176, 188, 194));
        // The outline is half a can: x is the distance from the axis, and the path starts and ends
        // at x 0 so that the turned body is closed. The lid's outline begins at -25.4, a little
        // inside the can's top at -25.6, and leaves no gap.
        c.Turned(tin, "M0 0L9 0L9.6 -1.4L9.6 -17C9.4 -20 6 -21 5.6 -23L6.6 -25.6L0 -25.6Z", 0.5f);
        c.Hoop(tin.Lit(0.1f), -4, 9.7f, 0.5f);
        c.Hoop(tin.Lit(0.1f), -15, 9.7f, 0.5f);
        c.Turned(tin.Lit(0.12f), "M0 -25.4L7.4 -25.4L7 -27.4L2 -28.4L0 -28.4Z", 0.4f);
        c.Ball(tin, new(0, -29.6f, 0), 1.6f);
        // The handle hangs forward from both shoulders. Its lowest point, at y -8 and z 11.6, is
        // where the wooden grip is threaded on, so the two must move together.
        c.Bend(Steel, 0.7f, 0.7f, 0, new(-8.6f, -20, 0), new(-11, -12, 6), new(0, -8, 11.6f), new(11, -12, 6), new(8.6f, -20, 0));
        c.Rod(ClearingClay.Wood, 1.3f, 1.3f, 0, new(-3, -8, 11.7f), new(3, -8, 11.7f));
    });

    /// <summary>Of one piece of limewood, 38 long.</summary>
    public static Sculpture Ladle { get; } = new(c =>
    {
        // The outline goes up the outside and comes back down the inside about 1 further in, which
        // leaves a hollow bowl instead of a solid one.
        c.Turned(ClearingClay.Pale, "M0 0C4 0 6 -2.6 6.2 -5.6L5.2 -5.6C5 -3 3.4 -1.2 0 -1Z", 0.3f);
        c.Bend(ClearingClay.Pale.Lit(-0.06f), 1.3f, 0.9f, 0, new(5.4f, -4.6f, 0), new(7.4f, -12, 0), new(7, -28, 0), new(8, -36, 0), new(5, -38.4f, 0));
    });

    /// <summary>The wheel of the hoist, with a groove for a rope and a hook to hang by. 34 high.</summary>
    public static Sculpture Wheel { get; } = new(c =>
    {
        var red = Glaze(new(206, 74, 62));
        // Everything after this is measured from the hub, 13 above the foot. The rims reach 11
        // out, plus their own thickness, so the wheel stands near 0.
        using var up = c.At(0, -13, 0);
        foreach (var side in AnimalParts.Sides)
        {
            using (c.At(0, 0, side * 2.4f))
                c.Ring(red, default, 11, 1.9f);
            c.Block(Steel, new(0, -5, side * 5), new(4.4f, 22, 1.4f), 0.6f);
        }
        // Smaller than the two rims beside it, 9 against 11, and so it forms the bottom of the
        // groove.
        c.Ring(red.Lit(-0.3f), default, 9, 2.4f);
        for (var spoke = 0; spoke < 5; spoke++)
        {
            var (sin, cos) = MathF.SinCos(spoke * MathF.Tau / 5);
            c.Rod(red, 1.5f, 1.5f, 0, default, new(sin * 9, cos * 9, 0));
        }
        c.Ball(Brass, new(0, 0, 0), new Vector3(3, 3, 6.6f));
        c.Ring(Steel, new(0, -18.6f, 0), 3.4f, 1.2f);
    });

    /// <summary>A thick slice, still with the print of a knife.</summary>
    public static Sculpture Wax { get; } = new(c =>
    {
        Material amber = new(new(236, 170, 58), Grain.None, 1, 0, 0.5f);
        c.Cut(amber, "M-9 0L-9 -9L-7.4 -11L7.4 -11L9 -9L9 0Z", 8, 1);
        c.Sign(amber.Lit(-0.34f), "honeycomb", new(0, -5.4f, 4.1f), 9, 0.5f);
        c.Ball(amber.Lit(0.08f), new(10, -1.4f, 2), new Vector3(2.4f, 1.4f, 2));
    });

    /// <summary>Three strands of bast that will never part, coiled. 12 high.</summary>
    public static Sculpture Rope { get; } = new(c =>
    {
        for (var turn = 0; turn < 4; turn++)
            for (var strand = 0; strand < 2; strand++)
                c.Rod(ClearingClay.Bast.Lit(strand * 0.1f - 0.08f), 1.5f, 1.5f, 0, [.. Enumerable.Range(0, 49).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 48);
                    var (twist, lift) = MathF.SinCos(i * MathF.Tau / 6 + strand * MathF.PI);
                    return new Vector3(sin * (13 - turn * 0.5f + twist * 0.8f), -2 - turn * 2.7f + lift * 0.8f, cos * (13 - turn * 0.5f + twist * 0.8f));
                })]);
        c.Bend(ClearingClay.Bast, 1.9f, 1.9f, 0, new(12, -10, 5), new(17, -7, 10), new(18, -2, 18), new(12, -1.6f, 22));
        // Two red bindings. The outer placement turns about the coil and the inner one then moves
        // 12.6 out along the turned direction; swapped, both would land in the same spot. Height
        // -6 is the middle of the four turns, which lie from -2 to -10.1.
        foreach (var turn in new[] { -50f, 60 })
            using (c.At(0, -6, 0, turn))
            using (c.At(0, 0, 12.6f, 90))
                c.Ring(Glaze(Red), default, 6, 0.9f);
    });

    /// <summary>His second best. As long as a person, and one hand too short for a bear.</summary>
    public static Sculpture Staff { get; } = new(c =>
    {
        var bamboo = new Material(new(214, 190, 106), Grain.Wood, 1, 0.4f, 0.2f);
        for (var part = 0; part < 6; part++)
        {
            // Each joint is 20 long but they follow every 21; the hoop at 20.4 covers the gap.
            c.Rod(bamboo.Lit(part % 2 * 0.06f), 2.5f, 2.4f, 0, new(0, -part * 21, 0), new(0, -part * 21 - 20, 0));
            c.Hoop(bamboo.Lit(-0.2f), -part * 21 - 20.4f, 2.7f, 0.6f);
        }
        // Both leaves spring from -104, the top of the fifth joint (4 * 21 + 20). Change the joint
        // length and this has to change too.
        c.Leaf(ClearingClay.Leafy, new(2, -104, 1), 10, 0, 0, 60);
        c.Leaf(ClearingClay.Leafy, new(2, -104, 1), 8, 0, 0, 110);
    });
}
