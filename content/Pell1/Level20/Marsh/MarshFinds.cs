/*
 * Registers what can be carried in the marsh and shapes those things. The pole comes in three
 * states built up from the same helpers: Driftwood is bark with shells, BarePole is bleached wood
 * with painted marks, and SoundingPole adds the stone and its lashing. Long sets the heights on
 * the pole and Bent gives the sideways sway at a height, so whatever sits on the pole must ask
 * Bent for its x or it will float beside the wood. Up is negative y. Rope, Knife and Stone also
 * lie in the bow locker's close-up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void MarshItems()
    {
        Item(Rope, MarshFinds.Rope.Seen(0, 28));
        Item(Driftwood, MarshFinds.Driftwood, turn: 50);
        Item(Cord, MarshFinds.Cord.Seen(0, 40));
        Item(Knife, MarshFinds.Knife, turn: 32);
        Item(BarePole, MarshFinds.BarePole, turn: 50);
        // Turned 170 further than the bare pole, so its stone end points almost the opposite way.
        Item(SoundingPole, MarshFinds.SoundingPole, turn: 220);
        Item(Stone, MarshFinds.Stone);
    }
}

/// <summary>What the sea leaves on the mud, and what Velmira makes of it.</summary>
internal static class MarshFinds
{
    /// <summary>How long the pole is.</summary>
    public const float Long = 116;

    /// <summary>
    /// Hemp colours coil, cord and lashing alike, so the string on the finished pole matches the
    /// cord in the hand.
    /// </summary>
    private static readonly Material Flint = new(new(150, 160, 176), Grain.Stone, 1, 0.8f), Hemp = new(new(222, 188, 128), Grain.Wood, 1, 0.6f), Bleached = new(new(218, 202, 180), Grain.Wood),
        Bark = new(new(158, 150, 144), Grain.Wood, 1, 1), Blade = Material.Steel.Of(new(196, 206, 214)), Cork = new(new(196, 142, 92), Grain.Stone, 1, 0.8f), Weed = Glaze(new(82, 112, 60));

    /// <summary>The sea has drilled for a thousand years. 16 high.</summary>
    public static Sculpture Stone { get; } = new(c => LuckyStone(c, new(0, -8.4f, 0)));

    /// <summary>A grey coil, and one fat knot.</summary>
    public static Sculpture Rope { get; } = new(c =>
    {
        // Coil and FatKnot stand further down and are still null while Rope is being initialised,
        // hence the marks. The recipe reads them only when it runs, which has to be after the
        // whole class is initialised.
        c.Put(Coil!);
        using (c.At(0, -7, 14, 0, -30, scale: 0.9f))
            c.Put(FatKnot!);
    });

    /// <summary>About its middle.</summary>
    public static Sculpture FatKnot { get; } = new(c =>
    {
        using var there = c.At(0, 8, 0, scale: 0.72f);
        c.Put(Finds.Knot);
    });

    /// <summary>Thin, long, and glad to be free.</summary>
    public static Sculpture Cord { get; } = new(c =>
    {
        // A nod of about 90 lays each ring flat; 87, 90 and 93 in turn keep the loops from looking
        // stacked by machine.
        for (var i = 0; i < 7; i++)
            using (c.At(MathF.Sin(i * 2) * 0.9f, -1.2f - i * 0.9f, MathF.Cos(i * 3) * 0.9f, 0, 90 + i % 3 * 3 - 3, 0))
                c.Ring(Hemp.Lit(i % 3 * 0.07f), default, 11.4f - i % 2 * 1.4f, 0.9f);
        c.Bend(Hemp.Lit(0.1f), 0.9f, 0.9f, 0, new(11, -6, 0), new(14, -4, 7), new(8, -1, 13), new(17, -1, 16));
        // Four small rings turned across the coil at x -11 bind it on one side.
        for (var i = 0; i < 4; i++)
            using (c.At(-11, -4.6f, i * 1.8f - 2.7f, 0, 0, 90))
                c.Ring(Hemp.Lit(0.16f), default, 4.4f, 0.9f);
    });

    /// <summary>For whoever won't open up.</summary>
    public static Sculpture Knife { get; } = new(c =>
    {
        c.Cut(Blade, "M-2.6 -15L2.6 -15L3 -25C2.4 -31 0 -34 0 -34C0 -34 -2.4 -31 -3 -25Z", 1, 0.5f);
        // Deeper than the blade, 1.5 against 1, so the bright streak shows on both faces.
        c.Cut(Blade.Lit(0.2f), "M-0.4 -16L0.4 -16L0.2 -31L-0.2 -31Z", 1.5f, 0.2f);
        // The guard spans -13.6 to -15.8 and so hides the joint between the handle, which ends at
        // -13.8, and the blade, which starts at -15.
        c.Turned(Brass, "M0 -13.6L5.4 -13.8L5.6 -15.4L0 -15.8Z", 0.4f);
        c.Turned(Cork, "M0 0L3.2 0L4.2 -4L3.2 -9L3.6 -13.8L0 -13.8Z", 0.9f);
        c.Hoop(Glaze(new(222, 58, 54)), -11.4f, 3.4f, 0.5f);
        c.Ring(Brass, new(0, 1.6f, 0), 1.9f, 0.5f);
    });

    /// <summary>Somebody lives on it, or did.</summary>
    public static Sculpture Driftwood { get; } = new(c =>
    {
        Pole(c, Bark);
        Shells(c);
    });

    /// <summary>Below the shells it turns out that somebody has measured with it before.</summary>
    public static Sculpture BarePole { get; } = new(c =>
    {
        Pole(c, Bleached);
        Marks(c);
    });

    /// <summary>A long arm with a stone for a hand.</summary>
    public static Sculpture SoundingPole { get; } = new(c =>
    {
        Pole(c, Bleached);
        Marks(c);
        StoneHead(c);
        Lashing(c);
    });

    /// <summary>Barnacles and weed, all over the pole.</summary>
    public static void Shells(Clay c)
    {
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Whole-number division makes two clusters of six: 0.2 to 0.35 of the length, and 0.56
            // to 0.71. The absolute cosine below keeps them on the front.
            var high = -Long * (0.2f + i / 6 * 0.36f + i % 6 * 0.03f);
            using (c.At(Bent(high) + sin * 6, high, MathF.Abs(cos) * 6, sin * 60, 90, scale: 1.3f))
                c.Turned(Glaze(new(206, 204, 196)).Lit(i % 4 * 0.05f - 0.1f), "M0 1.4L2.4 1.4L1.2 -1.6L0 -1Z", 0.3f);
        }
        // At 0.52 it sits in the bare stretch between the two clusters.
        using (c.At(Bent(-Long * 0.52f), -Long * 0.52f, 6.4f, roll: 20))                 // a starfish
            c.Cut(Glaze(new(236, 112, 58)), Cog(5, 4.4f, 12, 0.06f), 3, 1.2f);
        foreach (var (high, side) in new[] { (-Long * 0.3f, 1), (-Long * 0.34f, -1), (-Long * 0.8f, 1) })          // and weed
            c.Bend(Weed, 1.8f, 0.8f, 0, new(Bent(high), high, 5), new(Bent(high) + side * 7, high + 3, 5), new(Bent(high) + side * 9, high + 12, 3), new(Bent(high) + side * 14, high + 18, 3));
    }

    /// <summary>Red and white, a foot each: so deep is the mud.</summary>
    private static void Marks(Clay c)
    {
        // An eighth of the pole, 14.5. Seven bands are painted, so the top eighth, from 101.5 to
        // 116, stays bare wood.
        const float foot = Long / 8;
        // Each band has four points along the bend, and its last is the first of the next, so no
        // wood shows between. The radius shrinks by 0.18 a band to follow the taper, staying just
        // outside the pole.
        for (var i = 0; i < 7; i++)
            c.Rod(Glaze(i % 2 == 0 ? new(214, 48, 42) : new(240, 234, 220)), 5.9f - i * 0.18f, 5.7f - i * 0.18f, 0,
                [.. Enumerable.Range(0, 4).Select(part => -foot * (i + part / 3f)).Select(y => new Vector3(Bent(y), y, 0))]);
    }

    /// <summary>The stone sits on the pole's upper end.</summary>
    public static void StoneHead(Clay c)
    {
        // At the upper end Bent gives about 2.8, so the stone follows the sway there. Place and
        // size come from this frame, which is why LuckyStone gets a default position.
        using var heavy = c.At(Bent(-Long), -Long - 4, 0, scale: 1.6f);
        LuckyStone(c, default);
    }

    /// <summary>Twelve turns, and a knot that holds.</summary>
    public static void Lashing(Clay c)
    {
        // The rings lean 84 and 96 by turns and roll -4 and 4, so neighbours cross like real
        // string.
        for (var i = 0; i < 6; i++)
            using (c.At(Bent(-Long + 10), -Long + 9 + i * 2, 0, 0, 84 + i % 2 * 12, i % 2 * 8 - 4))
                c.Ring(Hemp.Lit(i % 2 * 0.1f), default, 4, 1.1f);
        // One strap from each side goes up over the stone and ends on the other side, so the two
        // cross.
        foreach (var side in AnimalParts.Sides)
            c.Bend(Hemp, 1.1f, 1.1f, 0, new(Bent(-Long + 8) + side * 3, -Long + 10, 2), new(Bent(-Long) + side * 5, -Long, 5), new(Bent(-Long) + side * 2, -Long - 8, 5), new(Bent(-Long) - side * 4, -Long - 4, 4));
        c.Bend(Hemp.Lit(0.1f), 1, 0.8f, 0, new(Bent(-Long + 20) + 3, -Long + 19, 3), new(9, -Long + 25, 4), new(8, -Long + 34, 4));
    }

    /// <summary>
    /// Shapes the stone about its middle, at the given point. The ring reaches 5.4 + 3.1 = 8.5 out,
    /// which is why Stone lifts it by 8.4 to lie on the ground.
    /// </summary>
    private static void LuckyStone(Clay c, Vector3 at)
    {
        using var there = c.At(at.X, at.Y, at.Z, 12, 0, 14);
        c.Ring(Flint, default, 5.4f, 3.1f);
        c.Ball(Flint.Lit(0.05f), new(-3.6f, 4, 0), new Vector3(4.4f, 3.6f, 3.4f), join: 2.4f);
        c.Ball(Flint, new(5, -3, 0), new Vector3(3.6f, 4, 3.2f), join: 2.4f);
        c.Bend(Flint.Lit(0.34f), 0.5f, 0.5f, 0, new(-8, -1, 1.6f), new(-5.6f, -4.6f, 2.9f), new(-1, -6.6f, 2.9f));
    }

    public static Sculpture Coil { get; } = new(c =>
    {
        // Three layers of three rings: i / 3 picks the layer, 2.9 higher each time, and i % 3 the
        // ring within it, 3.3 narrower each time. The lowest layer is centred at -1.7, its own
        // thickness, so it rests on 0.
        for (var i = 0; i < 9; i++)
            using (c.At(MathF.Sin(i * 2.2f) * 0.7f, -1.7f - i / 3 * 2.9f, MathF.Cos(i * 2.2f) * 0.7f, 0, 90 + i % 2 * 5 - 2.5f, 0))
                c.Ring(Hemp.Lit(i % 4 * 0.06f - 0.08f), default, 15.4f - i % 3 * 3.3f + i / 3 * 0.6f, 1.7f);
        c.Bend(Hemp, 1.7f, 1.6f, 0, new(14, -8, 3), new(19, -5, 6), new(22, -1.7f, 11), new(29, -1.7f, 12));
    });

    /// <summary>
    /// Runs a curve through nine points from 0 up to -Long, thinning from 5.4 to 4. The pole is the
    /// same in each state; only the wood differs.
    /// </summary>
    private static void Pole(Clay c, Material wood)
    {
        c.Bend(wood, 5.4f, 4, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(Bent(-Long * i / 8), -Long * i / 8, 0))]);
        // High is a share of the length, x and y the way the stump points. The two upper ones
        // rise, and the two near the foot, with positive y, spread downwards as roots.
        foreach (var (high, x, y) in new[] { (0.44f, 13, -9), (0.64f, -11, -10), (0.03f, 9, 5), (0.04f, -10, 4) })          // where it had branches, and roots
            c.Rod(wood.Lit(-0.06f), 3.6f, 1.6f, 2, new(Bent(-Long * high), -Long * high, 0), new(Bent(-Long * high) + x, -Long * high + y, 2));
        c.Ball(wood.Lit(-0.3f), new(Bent(-Long * 0.7f), -Long * 0.7f, 3.8f), new Vector3(1.8f, 2.6f, 1.2f));
    }

    /// <summary>No sea makes anything straight.</summary>
    private static float Bent(float y) => 6 * MathF.Sin(y * 0.05f);
}
