/*
 * Models the garden's objects from simple solids: turned profiles, balls, blocks, rods and bends.
 * Up is negative y, and objects stand on y = 0. Order matters within a model, because a shape
 * marked as a cut carves what is already there, so anything that must stay whole is added
 * afterwards. Fixed objects are properties created once, while the ladder and the small birds are
 * methods that build a new sculpture for each choice of pegs, colour or singing. Peg sets the rung
 * positions for both the ladder and the rotten pegs, so the two fit together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What stands and lies in the garden at the bottom of the tower.</summary>
internal static class TowerThings
{
    private static readonly Material Stone = TowerClay.Stone.Lit(0.14f), Water = Makings.Glass(new(112, 196, 196));

    /// <summary>Three stone herons hold it up. Its water lies 74 above the ground.</summary>
    public static Sculpture BirdBath { get; } = new(c =>
    {
        c.Turned(Stone, "M0 0L30 0L26 -8L13 -14L10 -34L14 -52L30 -62L0 -62Z", 2);
        c.Turned(Stone.Lit(0.06f), "M0 -56L30 -60L50 -72L54 -84L0 -84Z", 2);
        // Hollows the bowl. The cutter reaches up to 100, past the rim at 84, so no lid of stone
        // is left over the opening.
        c.Turned(Stone, "M0 -66L30 -68L45 -78L47 -100L0 -100Z", 1, cut: true);
        // Comes after the cut, which would otherwise carve it away. At 72 up the bowl is about 36
        // in radius, so a disc of 46 runs into the stone all round and leaves no gap at the edge.
        c.Turned(Water, "M0 -72L46 -72L46 -77L0 -77Z", 0.5f);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            c.Ball(Stone.Lit(0.1f), new(sin * 51, -80, cos * 51), new Vector3(7, 6, 7));
        }
        c.Cushion(new(24, -2, 18), new(14, 7, 10), 1);
        c.Cushion(new(-40, -84, 22), new(12, 5, 9), 2);
    });

    /// <summary>The last drum of a broken column, as flat as a table, with a hollow in the middle, and the shells of many breakfasts.</summary>
    public static Sculpture FlatStone { get; } = new(c =>
    {
        var stone = Stone with { Scale = 0.6f, Strength = 0.5f };
        c.Turned(stone.Lit(-0.06f), "M0 0L62 0L62 -5L0 -5Z", 1.2f);
        c.Turned(stone.Lit(-0.04f), "M0 -4L55 -4L55 -20L0 -20Z", 1.2f);
        // Cuts the flutes, one every 15 degrees. Each ball reaches in to radius 52, so it bites 3
        // deep into the drum of 55. The top slab is added after this loop and keeps an unfluted
        // edge.
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            c.Ball(stone, new(sin * 57, -10, cos * 57), new Vector3(5, 12, 5), cut: true);
        }
        c.Turned(stone, "M0 -18L55.4 -18L55.4 -23L0 -23Z", 2.8f);
        for (var i = 0; i < 7; i++)        // chips
        {
            var (sin, cos) = MathF.SinCos(i * 2.1f + 0.4f);
            c.Ball(stone, new(sin * 60, -26, cos * 60), new Vector3(4 + i % 3 * 2, 4, 4 + i % 2 * 3), cut: true);
        }
        using (c.At(54, -26, 26, 50, 0, 24))                // it fell once
            c.Block(stone, default, new(40, 16, 30), 3, cut: true);
        // The hollow: the ball's centre is 32 up and its half height 15, so it reaches down to 17,
        // which is 6 below the top at 23.
        c.Ball(stone, new(0, -32, 4), new Vector3(24, 15, 20), cut: true);
        // Turning 2.4 radians a time, close to the golden angle, scatters the shells without
        // visible rows. The test below skips those over the broken corner: number 3 would land
        // near x 37, z 15, so it is left out.
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var at = new Vector3(sin * (32 + i % 4 * 5), -26 + i % 4 * 0.4f, cos * (25 + i % 3 * 6));
            if (at is not { X: > 26, Z: > 8 })
                Shell(c, at, 4.4f, i);
        }
        for (var i = 0; i < 14; i++)
            c.Ball(TowerClay.Moss.Lit(i % 3 * 0.07f - 0.1f), new(-25 - i * 1.9f + i % 2 * 5, -25, 43 - i * 3.6f), new Vector3(5 + i * 5 % 4, 4 + i % 3, 4.4f + i * 3 % 4), i == 0 ? 0 : 2);
    });

    /// <summary>Half a nutshell, open or not.</summary>
    public static void Shell(this Clay c, Vector3 at, float size, int number)
    {
        // Moves and turns the working frame until the method returns, so the caller's frame is
        // untouched. Every third number stays hollow side down; the others tip over by 150 or 180
        // degrees and show the inside. Number 4 gets a turn of 268, a tip of 150 and a roll of
        // -16.
        using var place = c.At(at.X, at.Y, at.Z, number * 67, number % 3 == 0 ? 0 : 150 + number % 2 * 30, number * 31 % 40 - 20);
        Material nut = new(new(168, 112, 66), Grain.Wood, 0.4f, 0.8f);
        c.Ball(nut.Lit(number % 3 * 0.08f), default, new Vector3(size, size * 0.8f, size));
        c.Ball(nut.Lit(0.3f), new(0, size * 0.5f, 0), new Vector3(size * 0.8f, size * 0.7f, size * 0.8f), cut: true);
        // Removes everything below the middle, leaving the upper half as a shell. It must follow
        // both balls.
        c.Block(nut, new(0, size, 0), new(size * 3, size * 2, size * 3), 0.1f, cut: true);
    }

    /// <summary>A leaf like a blanket; something long lies under it. Its stalk points to the left.</summary>
    public static Sculpture GiantLeaf { get; } = new(c =>
    {
        var green = TowerClay.Fern.Lit(0.12f);
        c.Ball(green, new(0, -12, 0), new Vector3(92, 12, 56));
        c.Ball(green, new(84, -6, 2), new Vector3(26, 7, 22), join: 14);
        // Remembers the leaf's surface before the veins are added, since Last would then no longer
        // be the leaf. The veins are found by looking up from inside onto this surface, so they
        // follow its curve.
        var skin = c.Last;
        c.Bend(green.Lit(0.3f), 2.6f, 1, 0, [.. Enumerable.Range(0, 9).Select(i => c.Skin(new(i * 25 - 94, -4, 0), new(0, -1, 0), skin))]);
        // Seven pairs of side veins. The first point looks straight up at the midrib, and each
        // later one moves 7 along and leans further outwards, so the vein sweeps to the edge.
        for (var i = 0; i < 7; i++)
            foreach (var side in AnimalParts.Sides)
                c.Bend(green.Lit(0.22f), 1.3f, 0.6f, 0, [.. Enumerable.Range(0, 4).Select(at => c.Skin(new(i * 24 - 80 + at * 7, -4, 0), new(0, -1, side * at * 1.2f), skin))]);
        c.Bend(green.Lit(-0.1f), 3.4f, 4, 0, new(-88, -8, 0), new(-108, -14, 4), new(-124, -2, 10));
    });

    /// <summary>A board for hens to climb, with pegs across it. It stands on the origin, 206 high.</summary>
    /// <param name="pegs">What is in the two holes: nothing, or bamboo.</param>
    /// <param name="count">How many of them.</param>
    public static Sculpture HensLadder(Material? pegs = null, int count = 2) => new(c =>
    {
        c.Block(Material.Oak.Lit(0.16f), new(0, -103, 0), new(25, 206, 6), 1.4f);
        // Eight rungs, 24 apart, from 22 to 190 up. Numbers 3 and 4 are the missing ones: given
        // pegs fill them from the lower upwards, so a count of 1 fills only number 3, and an
        // unfilled place shows two dark holes.
        for (var i = 0; i < 8; i++)
        {
            if (i is not (3 or 4))
                Peg(c, i, TowerClay.Bark.Lit(0.14f));
            else if (pegs is not null && i - 3 < count)
                Peg(c, i, pegs);
            else
                foreach (var side in AnimalParts.Sides)
                    c.Ball(TowerClay.Bark.Lit(-0.75f), new(side * 7, -22 - i * 24, 0), new Vector3(2.4f, 2.4f, 3.5f));
        }
    });

    /// <summary>Soft with age, and a home for toadstools.</summary>
    public static Sculpture RottenPegs { get; } = new(c =>
    {
        // The same places as the ladder's two gaps, 94 and 118 up, so these fit when both are
        // drawn at one origin.
        for (var i = 3; i < 5; i++)
        {
            Peg(c, i, new(new(104, 96, 84), Grain.Wood, 1, 1));
            // Two toadstools on each peg, on the right half for number 3 and on the left for
            // number 4.
            foreach (var at in new[] { 15f, 22 })
                using (c.At((i % 2 * 2 - 1) * at, -26 - i * 24, 3, 0, i * 20 - 60))
                    c.Turned(TowerClay.Pink, "M0 0L0.8 0L0.8 -3L3 -3L2 -5L0 -5.6Z", 0.3f);
        }
    });

    private static void Peg(Clay c, int number, Material wood)
    {
        // Number 3 gives a height of 94. The side flips between odd and even rungs, so each slopes
        // by 2 the opposite way to its neighbour, with the thinner end higher.
        var (y, side) = (-22 - number * 24f, number % 2 * 2 - 1);
        c.Rod(wood, 4.8f, 4.4f, 0, new(side * -21, y + 1, 0), new(side * 21, y - 1, 0));
    }

    /// <summary>The small ones, who sing as soon as somebody begins. They sit on the origin.</summary>
    public static Sculpture SmallBird(SKColor colour, bool isSinging = false) => new(c =>
    {
        Material felt = new(colour, Grain.Cloth, 0.7f, 0.7f);
        c.Feather(felt.Lit(-0.2f), new(0, -5, -5), new(0, -2, -15), new(0, -1, 0), 2.4f);
        c.Ball(felt, new(0, -7, 0), new Vector3(6.4f, 6.6f, 7));
        c.Ball(felt, new(0, -14, 3), new Vector3(5.4f, 5.2f, 5.2f), join: 3);
        // The pale breast shows only in front: it reaches z 7.6 where the body ends at 7, and is
        // buried elsewhere.
        c.Ball(felt.Lit(0.5f), new(0, -7, 2.4f), new Vector3(4.6f, 5, 5.2f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Feather(felt.Lit(-0.12f), new(side * 5.4f, -10, 2), new(side * 6, -4, -8), new(side, 0, 0), 2.8f);
            c.Ball(AnimalParts.Black, new(side * 2.6f, -15, 7), new Vector3(1.1f, 1.3f, 0.8f));
            c.Ball(AnimalParts.White, new(side * 2.3f, -15.5f, 7.7f), 0.4f);
            c.Rod(Makings.Dark, 0.5f, 0.5f, 0, new(side * 2, -1, 1), new(side * 2, 0.4f, 2));
        }
        // The upper beak tips up by 34 degrees to sing. The lower half is added only then, so a
        // silent bird has a single closed beak.
        using (c.At(0, -13, 7, 0, isSinging ? -34 : 0))
            c.Bend(TowerClay.Yellow, 1.2f, 0.3f, 0, new(0, 0, 0), new(0, 0.2f, 3.4f));
        if (isSinging)
            c.Bend(TowerClay.Yellow.Lit(-0.2f), 0.9f, 0.3f, 0, new(0, -12.2f, 7), new(0, -10.8f, 9.6f));
    });

    /// <summary>Bamboo, with its rings.</summary>
    public static Material Bamboo { get; } = new(new(168, 182, 90), Grain.Wood, 0.5f, 0.4f, 0.2f);
}
