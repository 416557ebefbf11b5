/*
 * Models the large things of the shore in code: fort, hatch, boat, sand castle, weed, stones and
 * the laughing guard. Each sculpture is a function that puts blocks, balls and rods on a Clay,
 * with y 0 near the ground and negative y going up. At moves the place where the next pieces go,
 * and its using puts it back, so the scope of a using decides what it affects. Irregular looks
 * come from remainders of the loop counter and not from chance, so a sculpture comes out the same
 * each time. Colours are shared with ShoreFinds in both directions.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What stands on the shore, in true centimetres.</summary>
internal static class ShoreClay
{
    public static readonly Material
        Sand = new(new(226, 196, 150), Grain.Stone, 1.4f, 0.5f) { IsMatt = true }, Wet = new(new(184, 154, 124), Grain.Stone, 1.4f, 0.4f, 0.2f), Stone = new(new(196, 174, 158), Grain.Stone, 1.2f),
        Weed = Glaze(new(84, 128, 84)), Flag = Cloth(new(214, 74, 58)), Chalk = Glaze(new(240, 234, 220));

    /// <summary>The back of the fort: it grows out of the rock, and has a soup bowl on its flag.</summary>
    public static Sculpture Fort { get; } = new(c =>
    {
        // Each course starts 2 further in, so the left edge leans. Odd courses begin with a stone
        // of 34 in place of 62, which shifts the joints: row 1 starts at -124 and its first stone
        // has its middle at -107. The tuple holds x beside i because x moves on by the width of
        // the stone and not by a fixed step.
        for (var row = 0; row < 15; row++)
            for (var (i, x) = (0, -126 + row * 2f); i < 6; i++)
            {
                var wide = i == 0 && row % 2 == 1 ? 34 : 62f;
                // The depth varies from 120 to 126, so the wall isn't flat.
                c.Block(Stone.Lit((row * 3 + i * 5) % 7 * 0.03f - 0.1f), new(x + wide / 2, -17 - row * 32, 0), new(wide - 1.6f, 31, 120 + i * 7 % 4 * 2), 4);
                x += wide;
            }
        for (var i = 0; i < 4; i++)
            c.Block(Stone.Lit(0.08f), new(-52 + i * 66, -508, 4), new(40, 40, 128), 4);
        c.Rubble(new(176, 158, 152), new(-60, 0, 80), 70, 14);
    });

    /// <summary>Where the hatch sits in its rock, from the foot of the fort.</summary>
    public const float Hatch = -84;

    /// <summary>Iron that the sea has looked at for a long time.</summary>
    /// <param name="open">In degrees.</param>
    public static Sculpture IronHatch(float open = 0) => new(c =>
    {
        foreach (var edge in new[] { -1, 1 })
        {
            c.Block(Stone.Lit(0.14f), new(edge * 55, -54, 0), new(18, 124, 16), 3);
            c.Block(Stone.Lit(0.14f), new(0, -54 + edge * 62, 0), new(126, 18, 16), 3);
        }
        // The dark behind the leaf, which shows once it swings open.
        c.Block(new(new(26, 26, 48), Grain.None), new(0, -54, 1), new(94, 108, 3), 0.4f);
        // Two moves make the hinge: go to x 46 and turn, then go back by 46. So the leaf is
        // modelled around x 0 as if shut, yet turns about its edge. With open at 0 the two moves
        // cancel out in x. Swapped, the leaf would turn about the wrong edge.
        using var hinge = c.At(46, 0, 5, open);
        using var leaf = c.At(-46, 0, 0);
        c.Block(ShoreFinds.Iron, new(0, -54, 2), new(90, 104, 6), 3);
        foreach (var y in new[] { -22f, -86 })
            c.Block(ShoreFinds.Rust, new(0, y, 5), new(92, 12, 3), 1.2f);
        // Six rivets on each band: number 7 sits at x -22.8 on the upper one, y -86. Both heights
        // repeat those of the bands above.
        for (var i = 0; i < 12; i++)
            c.Ball(ShoreFinds.Rust.Lit(0.12f), new(-38 + i % 6 * 15.2f, i < 6 ? -22 : -86, 6.8f), new Vector3(2.2f, 2.2f, 1.4f));
        c.Bend(ShoreFinds.Rust.Lit(0.1f), 1.6f, 1.6f, 0, new(-30, -64, 5), new(-30, -64, 12), new(-30, -44, 12), new(-30, -44, 5));
        foreach (var y in new[] { -67f, -41 })              // a plate at each of its ends
        {
            c.Block(ShoreFinds.Rust, new(-30, y, 5.4f), new(9, 11, 1.6f), 0.8f);
            // -54 is the middle of the handle, so Sign pushes each screw away from it: the plate
            // at -67 gets its screw at -69.6, the one at -41 at -38.4.
            c.Screw(new(-30, y + MathF.Sign(y + 54) * 2.6f, 6.4f), 1.1f);
        }
        using (c.At(8, -54, 5.6f))
            c.Sign(Chalk, "anchor", default, 30, 0.8f);
        foreach (var (x, y, size) in new[] { (-38f, -8f, 12f), (34, -12, 15), (36, -98, 12), (-10, -100, 9) })
            c.Blush(ShoreFinds.Iron, ShoreFinds.Rust.Color.Fade(0.9f), new(x, y, 5), size);
    });

    /// <summary>It will not float again. Somebody has planted flowers in it.</summary>
    public static Sculpture Boat { get; } = new(c =>
    {
        // Holds to the end of the sculpture, so the numbers below are before scaling: the bench at
        // -24 ends up at -45.6.
        using var larger = c.At(0, 0, 0, scale: 1.9f);
        MachineParts.Hull(c, new(new(120, 158, 176), Grain.Wood, 1.4f), Chalk, new(58, 24, 22), 0.88f);
        foreach (var x in new[] { -24f, 14 })
            c.Block(ShoreFinds.Driftwood, new(x, -17, 0), new(8, 2, 36), 0.8f);
        c.Ball(Dark, new(18, -9, 20.4f), new Vector3(7, 5, 2));
        // The blossom repeats the sums for the tip of the stalk and sits 1 above it, so both lines
        // change together. Flower 1 at x -2 has its tip at y -31 and its blossom at -32.
        foreach (var (i, x) in new[] { -8f, -2, 5, 34, 39 }.Index())
        {
            c.Rod(Weed, 0.5f, 0.4f, 0, new(x, -10, 4), new(x + i % 3 - 1, -27 - i % 2 * 4, 5));
            c.Blossom(i % 2 == 0 ? Glaze(new(240, 148, 160)) : Glaze(new(250, 214, 120)), Brass, new(x + i % 3 - 1, -28 - i % 2 * 4, 6), 4.6f);
        }
    });

    /// <summary>The fort in small, with a flag and a car park.</summary>
    public static Sculpture Castle { get; } = new(c =>
    {
        c.Ball(Wet.Lit(0.12f), new(0, 2, 0), new Vector3(58, 9, 32));
        foreach (var (x, z, high) in new[] { (-36f, -8f, 26f), (0, -14, 36), (34, -8, 26), (-16, 8, 15), (16, 8, 15) })
            Tower(c, x, z, high);
        foreach (var x in new[] { -18f, 18 })
            c.Block(Wet.Lit(0.06f), new(x, -11, -9), new(30, 16, 9), 2);
        using (c.At(0, -6, 12))
            c.Cut(Wet.Lit(-0.36f), "M-5 4L-5 -4C-5 -8 5 -8 5 -4L5 4Z", 3, 0.4f);
        c.Rod(ShoreFinds.Driftwood, 0.7f, 0.5f, 0, new(0, -40, -14), new(0, -72, -14));
        using (c.At(0, -72, -14))
            c.Cut(Flag, "M0 0C7 -3 12 3 20 0L20 12C12 15 7 9 0 12Z", 1.2f, 0.4f);
        using (c.At(10, -66.6f, -13, scale: 0.5f))
            c.Cut(Chalk, "M-8 -4L8 -4C7 4 3 7 0 7C-3 7 -7 4 -8 -4Z", 1.6f, 0.4f);
        // The lines start 14 apart and end 16 apart, so they spread: the first runs from -28 to
        // -32, the middle one straight ahead.
        for (var i = 0; i < 5; i++)        // drawn with a finger
            c.Rod(Wet.Lit(-0.26f), 0.8f, 0.8f, 0, new(-28 + i * 14, -5.8f, 24), new(-32 + i * 16, -1, 38));
    });

    /// <summary>
    /// The tower is drawn for a height of 26 and scaled as a whole, so a higher one is also wider:
    /// at 36 the foot grows from 11 to about 15.2, at 15 it shrinks to about 6.3.
    /// </summary>
    private static void Tower(Clay c, float x, float z, float high)
    {
        using var place = c.At(x, -2, z, scale: high / 26);
        c.Turned(Wet.Lit(0.16f), "M0 0L11 0L8.4 -20L0 -20Z", 0.8f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            c.Block(Wet.Lit(0.2f), new(sin * 7, -22, cos * 7), new(5, 5, 5), 0.8f);
        }
        c.Ball(Shells, new(0, -9, 9.4f), new Vector3(1.8f, 2.4f, 1));
    }

    /// <summary>
    /// Tower reads this while the castle is being built. It is initialised after Castle, so the
    /// building must not start before the class is ready.
    /// </summary>
    private static readonly Material Shells = Glaze(new(240, 214, 200));

    /// <summary>Weed, a cork, a bottle, and something long.</summary>
    /// <param name="strands">22 hide whatever lies below them.</param>
    public static Sculpture Weeds(int strands) => new(c =>
    {
        // The remainders spread the strands over 90 by 34 without a pattern that shows: strand 1
        // lies at x 10.6, z -4.5. A strand depends on its own number only, so Weeds(8) is made of
        // the first eight strands of Weeds(22).
        for (var i = 0; i < strands; i++)
        {
            var (x, z) = ((i * 0.618f % 1 - 0.5f) * 90, (i * 0.367f % 1 - 0.5f) * 34);
            c.Bend(Weed.Lit(i % 4 * 0.07f - 0.12f), 2.6f, 1.2f, 0, new(x - 16, -1, z), new(x - 5, -7 - i % 3 * 2, z + 3), new(x + 6, -4, z - 3), new(x + 20, -1, z + i % 5 * 2 - 4));
        }
        // One ball for every four strands, rounded down, and four at the most: 22 strands get 4, 8
        // get 2, fewer than 4 get none.
        foreach (var (x, z) in new[] { (-20f, 10f), (12, 14), (30, 6), (-2, -8) }.Take(strands / 4))
            c.Ball(Weed.Lit(0.2f), new(x, -7, z), 2.4f);
    });

    /// <param name="crossed">There is a cross beside them on the map, not here.</param>
    public static Sculpture ThreeStones { get; } = new(c =>
    {
        // Stone and chalk line are both given as shares of size, so the line follows when a stone
        // grows.
        foreach (var (x, size, turn) in new[] { (-34f, 13f, 10f), (0, 17, -20), (36, 12, 34) })
            using (c.At(x, -size * 0.4f, 0, turn, 0, turn * 0.2f))
            {
                c.Ball(Glaze(new(214, 208, 204)) with { Grain = Grain.Stone, Gloss = 0.15f }, default, new Vector3(size, size * 0.72f, size * 0.8f));
                c.Rod(Chalk, 0.8f, 0.8f, 0, new(-size * 0.86f, -size * 0.34f, size * 0.2f), new(0, -size * 0.66f, size * 0.3f), new(size * 0.86f, -size * 0.3f, size * 0.2f));
            }
    });

    /// <summary>He only wanted to get some air. Now he can't stop.</summary>
    public static Sculpture Giggler { get; } = Laughing(isBent: false);

    /// <summary>The same when it has got hold of him altogether.</summary>
    public static Sculpture GigglerBent { get; } = Laughing(isBent: true);

    /// <summary>
    /// Only Lean, Nod and Tilt differ between the two. Hips and hands stay put, so one picture can
    /// take the place of the other without a jump.
    /// </summary>
    private static Sculpture Laughing(bool isBent) => new(c =>
    {
        // The feather hangs on pose.Neck, so it goes along when he leans.
        c.Put(Puppets.Guard.In(Pose.Sitting with
        {
            Hips = new(0, -50, -6), Lean = isBent ? 22 : -6, Nod = isBent ? 16 : -14, Face = Expression.Of(Feeling.Glad) with { Lids = 0.9f }, Tilt = isBent ? -6 : 12, Look = -16, IsLeaning = false,
            LeftHand = new(-9, -86, 19), RightHand = new(10, -80, 20), LeftGrip = 0.5f, RightGrip = 0.5f,
        }, (hat, pose) => hat.Bend(Glaze(new(248, 236, 220)), 1.2f, 2.6f, 0, pose.Neck + new Vector3(14, -52, 8), pose.Neck + new Vector3(20, -68, 6), pose.Neck + new Vector3(28, -78, 8))));        // a feather
        // Three steps of stone towards the viewer. Their tops lie at -44, -23 and -2, so each is
        // 21 lower than the one behind.
        for (var i = 0; i < 3; i++)
            c.Block(Stone.Lit(0.1f - i * 0.04f), new(0, -22 + i * 14, 2 + i * 20), new(112, 44 - i * 14, 44), 3);
    });
}
