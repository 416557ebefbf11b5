/*
 * Builds clothes and belongings around a pose. Hoops, Round and Broad describe a body as rings of
 * cloth from neck to hem; Coat and Layer stretch cloth over such rings and have Thighs cover the
 * upper legs, while Apron and Bib trim a Layer and pass it to Narrow. The shapes go into the Clay,
 * and Seam, Patch and the straps probe its surface with Skin, so the cloth they lie on must be
 * there first. y grows downwards, but the heights given to Back grow upwards.
 */
using System.Numerics;
using Hoop = (System.Numerics.Vector3 Middle, float Wide, float Deep);
using static BrindleCove.Content.Kit.PuppetClothes;

namespace BrindleCove.Content.Kit;

/// <summary>What their clothes are sewn from.</summary>
public static partial class Puppets
{
    /// <summary>For a coat to a hem so far below the hips, which goes round both legs, wherever they are.</summary>
    private static Hoop[] Hoops(Pose j, float hem, float wide, float chest = 14.6f, float waist = 12.8f)
    {
        // y grows downwards, so Min keeps the hem from sinking below -7, however long the coat is.
        var low = MathF.Min(-7, j.Hips.Y + hem);
        // With both legs at 0 and no wind, front is 11 and back is -12, so the last hoop has its
        // middle at -0.5 and is 11.5 deep. A stride stretches it around both legs; wind moves only
        // the back.
        var (front, back) = (MathF.Max(j.Leg(-1, low), j.Leg(1, low)) + 11,
            MathF.Min(j.Leg(-1, low), j.Leg(1, low)) - 12 - j.Wind * 0.6f);
        var hips = MathF.Max(16, waist + 2);
        // The order counts: Apron takes number 3 as the waist, and Thighs takes the last hoop as
        // the hem.
        Hoop[] upper = [(j.Back(54), 6.4f, 6), (j.Back(45), chest, 9.4f), (j.Back(32), chest + 0.4f, chest - 3),
            (j.Back(15), waist, waist - 2), (j.Hips, hips, hips - 2.6f)];
        // For somebody who sits the cloth ends 9 below the hips; Coat lays the rest over the knees
        // if it has a lap.
        if (IsSeated(j))
            return [.. upper, (j.Hips + new Vector3(0, 9, 3), hips, hips - 1)];
        var knee = (j.Knee(-1) + j.Knee(1)) / 2;
        // A long coat gets one more hoop at the knees, unless they are drawn up. With hips of 16
        // and a hem of 26 it is 22 wide, and knees 10 apart from front to back make it 16 deep.
        return hem > 50 && knee.Y > j.Hips.Y + 30
            ? [.. upper, (knee with { X = 0, Z = knee.Z - 1 }, hips + (wide - hips) * 0.6f,
            MathF.Abs(j.Knee(-1).Z - j.Knee(1).Z) / 2 + 11), (new(0, low, (front + back) / 2), wide, (front - back) / 2)]
            : [.. upper, (new(0, low, (front + back) / 2), wide, (front - back) / 2)];
    }

    /// <summary>
    /// Max takes the lower knee, so both have to be raised: a runner who lifts one still counts as
    /// standing.
    /// </summary>
    private static bool IsSeated(Pose j) => MathF.Max(j.Knee(-1).Y, j.Knee(1).Y) < j.Hips.Y + 20;

    /// <summary>
    /// The widest hoop is number 3, where the string of an apron goes. The last one is drawn up
    /// from 36 to 13 below the hips when the legs point forward.
    /// </summary>
    private static Hoop[] Round(Pose j) =>
        [(j.Back(54), 7, 6.6f), (j.Back(45), 17, 11.6f), (j.Back(28), 21, 20), (j.Back(10) + new Vector3(0, 0, 3), 24.6f, 26),
        (j.Back(-8), 23, 22), (j.Back(IsSeated(j) ? -13 : -36), 22, 18)];

    /// <summary>
    /// These hang on the back alone, so neither legs nor wind change them.
    /// </summary>
    private static Hoop[] Broad(Pose j) =>
        [(j.Back(54), 8, 7), (j.Back(46), 20, 12), (j.Back(30), 23, 18), (j.Back(10), 22, 20), (j.Back(-10), 22, 18)];

    /// <param name="lap">How far it hangs down over the knees when somebody sits.</param>
    private static void Coat(Clay c, Pose j, Material m, Hoop[] hoops, float folds = 2.6f, float girth = 1, float lap = 0)
    {
        c.Garment(m, folds, 0, hoops);
        // A girth of 1 adds nothing to the thighs, and 1.2 makes them 1.8 thicker.
        Thighs(c, j, m, hoops, 9 * girth - 9);
        if (!IsSeated(j) || lap == 0)
            return;
        var knee = (j.Knee(-1) + j.Knee(1)) / 2;
        // Half the distance between the knees, and 11 more for the legs themselves: knees at -6
        // and 6 give 17 with a girth of 1. The hem stops at -9, however large lap is.
        var (wide, low) = (j.Knee(1).X - knee.X + 11 * girth, MathF.Min(knee.Y + lap, -9));
        c.Garment(m, folds, 4, (knee - new Vector3(0, 7, 3), wide - 2, 8), (knee + new Vector3(0, 4, 1), wide, 11),
            (knee with { Y = low, Z = (j.Leg(-1, low) + j.Leg(1, low)) / 2 }, wide + 2, 12));
        // Fills the gap between the two thighs, so that the lap is closed.
        c.Rod(m, 9, 9, 6, j.Hips, knee - new Vector3(0, 0, 4));
    }

    /// <summary>The cloth lies over the legs, also when somebody sits or runs.</summary>
    private static void Thighs(Clay c, Pose j, Material m, Hoop[] hoops, float more)
    {
        foreach (var side in Sides)
        {
            var (hip, knee) = (j.Hip(side), j.Knee(side));
            // Standing, this cloth ends 8 above the hem, or it would show below the coat. With the
            // hip at -60, the knee at -32 and the hem at -40 it covers 12 / 28 of the thigh, or
            // 0.43. Max keeps the divisor positive when a knee is lifted as high as the hip.
            c.Rod(m, 8.8f + more, 7.4f + more, 4, hip, IsSeated(j) ? knee
                : Vector3.Lerp(hip, knee, Math.Clamp((hoops[^1].Middle.Y - 8 - hip.Y) / MathF.Max(1, knee.Y - hip.Y), 0.1f,
                1.04f)));
        }
    }

    /// <summary>More cloth over the same body, between two heights: a belt, a stripe, an apron.</summary>
    private static void Layer(Clay c, Pose j, Material m, Hoop[] hoops, float folds, float more, float top, float bottom)
    {
        c.Garment(m, folds, 0, [.. hoops.Select(hoop => (hoop.Middle, hoop.Wide + more, hoop.Deep + more))]);
        Thighs(c, j, m, hoops, more);
        // The whole layer is laid first and then trimmed: one block ends at top, the other begins
        // at bottom, so top must be the smaller y. Each reaches 120 far, and cloth beyond that
        // would stay.
        c.Block(m, new(0, top - 60, 0), new(200, 120, 200), 0.4f, 0.6f, cut: true);
        c.Block(m, new(0, bottom + 60, 0), new(200, 120, 200), 0.4f, 0.6f, cut: true);
    }

    private static void Apron(Clay c, Pose j, Material m, Hoop[] hoops, float high, float low, float folds = 2)
    {
        Layer(c, j, m, hoops, folds, 1, j.Back(high).Y, j.Hips.Y + low);
        // The block is 200 deep around -98, so it removes what lies further back than 2 in front
        // of the hips, and only the front is left.
        c.Block(m, j.Hips + new Vector3(0, 0, -98), new(200, 300, 200), 1, 1, cut: true);
        Narrow(c, j, m, high, 14);
        var waist = hoops[3];
        // The string comes after the cuts and so goes all the way round. It is 1.4 wider than the
        // hoop, and therefore lies over the apron, which is 1 wider.
        c.Garment(m.Lit(-0.1f), 0, 0, (waist.Middle - new Vector3(0, 1.6f, 0), waist.Wide + 1.4f, waist.Deep + 1.4f),
            (waist.Middle + new Vector3(0, 1.8f, 0), waist.Wide + 1.5f, waist.Deep + 1.5f));
    }

    /// <summary>The upper half of dungarees.</summary>
    private static void Bib(Clay c, Pose j, Material m, Hoop[] hoops, float high, float waist)
    {
        Layer(c, j, m, hoops, 0.8f, 1, j.Back(high).Y, j.Back(-14).Y);
        // This takes the back away only from the waist upwards; below it the cloth still goes
        // round the body.
        c.Block(m, j.Back(waist + 40) + new Vector3(0, 0, -100), new(200, 80, 200), 1, 1, cut: true);
        Narrow(c, j, m, high, waist);
    }

    /// <summary>Cuts a bib out of what covers the whole chest, and hangs it up by two straps.</summary>
    private static void Narrow(Clay c, Pose j, Material m, float high, float waist)
    {
        // A block 100 wide with its middle at 61 has its inner edge at 11, so the bib is 22 wide
        // at the waist. The roll slants its sides.
        foreach (var side in Sides)
            using (c.At(0, j.Back(waist).Y, 0, roll: side * 8))
                c.Block(m, new(side * 61, -50, 0), new(100, 100, 200), 2, 1, cut: true);
        // The straps begin 1.4 below the upper edge to overlap the bib, then follow the surface
        // outwards and up to the neck.
        foreach (var side in Sides)
            c.Bend(m, 1.3f, 1.3f, 0, [.. new[] { (high - 1.4f, 0.5f), (high + 5, 0.56f), (high + 10, 0.64f) }
                .Select(place => c.Skin(j.Back(place.Item1), new(side * place.Item2, 0, 1))),
                j.Neck + new Vector3(side * 7.6f, 3.4f, 0)]);
    }

    /// <summary>Where the coat is shut, from one height to another.</summary>
    private static void Seam(Clay c, Material m, Pose j, float from, float to)
    {
        // When somebody sits, the seam ends 10 above the hips at the lowest, before the lap
        // begins.
        to = IsSeated(j) ? MathF.Max(to, 10) : to;
        // Seventeen points from 50 to -30 lie 5 apart. Above 0 they follow the back, which may
        // lean; from 0 on they go straight down from the hips.
        var points = Enumerable.Range(0, 17).Select(i => from + (to - from) * i / 16)
            .Select(height => c.Skin(height > 0 ? j.Back(height) : j.Hips + new Vector3(0, -height, 0), new(-0.06f, 0, 1)));
        c.Rod(m, 0.6f, 0.6f, 0, [.. points]);
    }

    /// <summary>So far below the hips; on the knee when somebody sits.</summary>
    private static void Patch(Clay c, Pose j, float low, float aside, Material m)
    {
        // For somebody who sits, low has no effect and aside only chooses the knee by its sign.
        var (inside, way) = IsSeated(j) ? (j.Knee(aside < 0 ? -1 : 1), Vector3.UnitZ)
            : (j.Hips + new Vector3(0, low, 0), new Vector3(aside, 0, 1));
        var place = c.Skin(inside, way);
        // Two probes to the left and right show how the cloth turns away, so that the patch lies
        // flat on it. A difference of 4 in x and -1 in z gives about 14 degrees; 57 roughly turns
        // radians into degrees.
        var slope = c.Skin(inside, way + new Vector3(0.24f, 0, 0)) - c.Skin(inside, way - new Vector3(0.24f, 0, 0));
        c.Patch(m, Linen, place, 9, MathF.Atan2(-slope.Z, slope.X) * 57, 0, 9);
    }

    private static void Pocket(Clay c, Material m, Material thread, Vector3 at, float wide, float high)
    {
        // The block is 4 thick around its middle, so thread 2 further forward lies on its face.
        c.Block(m, at, new(wide, high, 4), 1.4f);
        Stitches(c, thread, at + new Vector3(0, 0, 2), wide - 2.4f, high - 2.4f);
    }

    /// <summary>Around a rectangle that faces the viewer.</summary>
    private static void Stitches(Clay c, Material thread, Vector3 at, float wide, float high)
    {
        void Row(Vector3 from, Vector3 way, float length)
        {
            // A length of 10 gives 5 steps of 2, each with a stitch from 0.5 to 1.5. Below 2 the
            // count is 0 and nothing is sewn, so the division is not reached.
            var count = (int)(length / 2);
            for (var i = 0; i < count; i++)
                c.Rod(thread, 0.3f, 0.3f, 0, from + way * (length * (i + 0.25f) / count),
                    from + way * (length * (i + 0.75f) / count));
        }
        var corner = at - new Vector3(wide, high, 0) / 2;
        Row(corner, Vector3.UnitX, wide);
        Row(corner, Vector3.UnitY, high);
        Row(corner + new Vector3(0, high, 0), Vector3.UnitX, wide);
        Row(corner + new Vector3(wide, 0, 0), Vector3.UnitY, high);
    }

    private static void Scarf(Clay c, Pose j, Material m)
    {
        // A ring faces the viewer by itself; 78 degrees lay it almost level around the neck.
        using (c.At(j.Neck.X, j.Neck.Y - 1, j.Neck.Z + 1, 0, 78))
            c.Ring(m, default, 7.6f, 3.4f);
        c.Ball(m, j.Neck + new Vector3(2, 5, 11), new Vector3(3, 2.8f, 2.4f));
        // Both ends start inside the knot, which hides their upper edges.
        foreach (var side in Sides)
            using (c.At(j.Neck.X + 2 + side, j.Neck.Y + 5, j.Neck.Z + 11, side * 12, -12, side * -24))
                c.Cut(m.Lit(0.06f), "M-1.6 0L1.6 0L4.4 11L0 14.4L-4.4 11Z", 2.2f, 0.9f);
    }

    /// <summary>Turned up around the neck, open at the front.</summary>
    private static void Collar(Clay c, Pose j, Material m)
    {
        // The funnel has to come first: the cuts below open its front and hollow it out for neck
        // and head.
        c.Garment(m, 0, 0, (j.Back(65), 19.6f, 17.6f), (j.Back(56), 13, 11.4f), (j.Back(43), 13.4f, 9));
        using (c.At(j.Back(50).X, j.Back(50).Y, j.Back(50).Z + 12))
            c.Cut(m, "M-15 -26L15 -26L1.4 8L-1.4 8Z", 24, 1, 1, cut: true);
        using (c.At(j.Back(52).X, j.Back(52).Y, j.Back(52).Z))
            c.Turned(m, "M0 0L10 0L12 -5L18.6 -14L18.6 -26L0 -26Z", 0.3f, 0.6f, cut: true);
    }

    private static void BareFeet(Clay c, Pose j, Material skin)
    {
        foreach (var side in Sides)
        {
            var (place, tip) = j.Foot(side);
            using var foot = c.At(place.X, place.Y, place.Z, side * 8, tip);
            c.Ball(skin, new(0, 5.8f, 6.2f), new Vector3(6.2f, 2.4f, 13));
            c.Ball(skin, new(0, 3.6f, 11.6f), new Vector3(6, 4.6f, 6.2f), 1);
            for (var toe = 0; toe < 5; toe++)
            {
                // The toes stand on an arc of radius 6, from -4 for the big one on the inner side
                // to 5.2. x must stay within 6, or the root has no value.
                var x = toe * 2.3f - 4;
                c.Ball(skin, new(side * x, 5.4f, 12.4f + MathF.Sqrt(36 - x * x)), toe == 0 ? 2 : 1.6f - toe * 0.08f, 0.4f);
            }
            c.Rod(Rose, 6.2f, 6.2f, 0, new(0, -6.8f, -0.5f), new(0, -5.4f, -0.5f));
        }
    }

    // What they have with them

    /// <summary>The curly cord of a telephone.</summary>
    private static void Cord(Clay c, Material m, Vector3 from, Vector3 by, Vector3 to)
    {
        const int steps = 108;
        c.Rod(m, 0.55f, 0.55f, 0, [.. Enumerable.Range(0, steps + 1).Select(i =>
        {
            // Six points make one turn, so 108 steps give 18 coils. Two nested Lerps bend the cord
            // towards by without touching it, and the coils lie level whichever way it runs.
            var (t, (sin, cos)) = (i / (float)steps, MathF.SinCos(i * MathF.Tau / 6));
            return Vector3.Lerp(Vector3.Lerp(from, by, t), Vector3.Lerp(by, to, t), t) + new Vector3(sin, 0, cos) * 1.8f;
        })]);
    }

    /// <summary>An old telephone, carried by its cradle.</summary>
    private static void Telephone(Clay c)
    {
        c.Block(Enamel, new(0, 3, 0), new(7, 5, 6), 1.6f);
        foreach (var side in Sides)
            c.Rod(Enamel, 1.6f, 1.6f, 0.6f, new(side * 5, 2, 0), new(side * 7, -1, 0));
        c.Garment(Enamel, 0, 1.4f, (new(0, 4, 0), 8, 6), (new(0, 9, 1), 10, 9), (new(0, 16, 2), 13, 12));
        using (c.At(0, 10, 10.4f, 0, -24))
        {
            c.Ball(Linen, default, new Vector3(6, 6, 1.4f));
            c.Ring(Brass, new(0, 0, 1), 5, 0.8f);
            // Ten holes on twelve places leave a gap at the lower left of the dial.
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                c.Ball(Enamel, new(sin * 3.6f, cos * 3.6f, 1.4f), new Vector3(0.8f, 0.8f, 0.4f));
            }
        }
    }

    /// <summary>A small cup; its handle is at 0.</summary>
    private static void Cup(Clay c)
    {
        // The handle reaches out to -7.6, so moving the cup by 6.6 brings it to the hand at about
        // 0.
        using var place = c.At(6.6f, 3, 0);
        c.Turned(Linen with { Grain = Grain.None, Gloss = 0.5f }, "M0 0L3 0L5 -8L0 -8Z", 0.5f);
        // The cup is solid, and the drink is a thin disc on its top, narrower than the cup so that
        // a rim shows.
        c.Turned(Cocoa.Lit(-0.3f), "M0 -8L4.2 -8L4.2 -8.7L0 -8.7Z", 0.1f);
        c.Turned(Wine, "M0 -5L4.9 -5L5.2 -6.4L0 -6.4Z", 0.3f);
        c.Bend(Linen, 0.8f, 0.8f, 0, new(-4, -7, 0), new(-7.6f, -6, 0), new(-7, -2.6f, 0), new(-3.4f, -2, 0));
    }

    /// <summary>Inspector, in his pocket.</summary>
    private static void Rat(Clay c, Vector3 at)
    {
        var fur = Dust.Of(new(196, 186, 180));
        using var pocket = c.At(at.X, at.Y, at.Z, -20);
        Pocket(c, Turquoise.Lit(-0.14f), Linen, new(0, 6.4f, 0.8f), 13, 11);
        using var place = c.At(0, -2, 1, 12, 0, -6, 0.5f);
        Animals.RatHead(c);
        // At half size these land at about y 2.5 and z 4, just in front of the pocket and below
        // its upper edge, so they hang over it.
        foreach (var side in Sides)
            c.Ball(fur, new(side * 6, 9, 6), new Vector3(2.6f, 3.6f, 2.8f));
    }

    /// <summary>A butterfly net; the hand is at 0.</summary>
    private static void Net(Clay c)
    {
        c.Rod(Wood, 1.4f, 1.4f, 0, new(0, 22, 0), new(0, -44, 0));
        // The lowest point of the ring is -58 + 14 = -44, where the stick ends.
        c.Ring(Steel, new(0, -58, 0), 14, 0.9f);
        Vector3 At(float turn, float deep)
        {
            // deep runs from 0 at the ring to 1 at the tip of the bag, and the root has no value
            // beyond that. At 0.6 the bag is 11.2 wide, 14.4 behind the ring and has sunk by 9.4.
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector3(0, -58 + deep * deep * 26, -deep * 24) + new Vector3(sin, cos, 0) * 14
                * MathF.Sqrt(1 - deep * deep);
        }
        for (var i = 0; i < 12; i++)
            c.Rod(Linen, 0.4f, 0.4f, 0, [.. new[] { 0f, 0.3f, 0.6f, 0.85f, 0.99f }.Select(deep => At(i / 12f, deep))]);
        // The thirteenth point repeats the first, which closes the loop.
        foreach (var deep in new[] { 0.3f, 0.55f, 0.8f })
            c.Rod(Linen, 0.4f, 0.4f, 0, [.. Enumerable.Range(0, 13).Select(i => At(i / 12f, deep))]);
    }
}
