/*
 * Models the furniture of the gate hall in code, from the portcullis and its windlass to the
 * washing line and the stand with the orange suit. A sculpture is described by a lambda that sets
 * blocks, rods, lathe profiles and cut outlines into a Clay. Lengths are centimetres, the floor is
 * y 0 and heights are negative, and a larger z is nearer the viewer. Bigger things reuse smaller
 * ones, either through Put or through helpers that take the Clay, as the line does with its
 * clothes. The palette and the anchor pattern also serve the hall's finds, its close views and the
 * soap puzzle.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>What stands in the gate hall: iron, chalk, and everything that guards wash.</summary>
internal static class HallClay
{
    /// <summary>Of the gate, in centimetres.</summary>
    public const float Wide = 150, High = 236;

    /// <summary>
    /// Static initialisers run from top to bottom, so the palette stands above the sculptures whose
    /// lambdas use it. Variants are derived from it on the spot with Lit and Of, so a change here
    /// also reaches the finds and the close views.
    /// </summary>
    public static readonly Material
        Chalk = new(new(214, 216, 212), Grain.Stone, 1, 0.7f), Iron = new(new(92, 108, 132), Grain.Metal, 1, 0.5f, 0.35f), Tile = Glaze(new(150, 184, 204)), Clean = Glaze(new(216, 218, 212)),
        Soot = new(new(58, 54, 66), Grain.Stone, 1, 0.8f), Wood = new(new(176, 132, 92), Grain.Wood), Pink = Glaze(new(234, 142, 164)), Zinc = new(new(152, 172, 188), Grain.Metal, 1, 0.5f, 0.5f),
        Grey = Cloth(new(142, 148, 162)), Linen = Cloth(new(228, 226, 216)), Blue = Cloth(new(112, 152, 196)), Rose = Cloth(new(232, 166, 178)), Tunic = Cloth(new(226, 110, 42)), Peg = new(new(206, 168, 112), Grain.Wood);

    /// <summary>White where the wall of tiles shows an anchor.</summary>
    public static readonly string[] Anchor = ["..#..", "..#..", "#####", "..#..", "#.#.#", "#####", ".###."];

    /// <summary>It comes down in front of whoever is in a hurry.</summary>
    public static Sculpture Portcullis { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
        {
            // Centres lie Wide / 7, about 21.4, apart: i = 0 gives -64.3 and i = 3 gives 0. The
            // rivets below and the points in Tips repeat this spacing and must change with it.
            var x = (i - 3) * Wide / 7;
            // A bar reaches from y -236 down to -12. Its point starts at -16, so the two overlap
            // by 4 and leave no gap, and the tip ends on the floor.
            c.Block(Iron, new(x, -High / 2 - 6, 0), new(6.4f, High - 12, 6.4f), 1.4f);
            using (c.At(x, 0, 0))
                c.Cut(Iron.Lit(0.1f), "M-4.4 -16L4.4 -16L0 0Z", 6.4f, 0.8f);
        }
        for (var i = 0; i < 6; i++)
        {
            // Bands climb from -30 to -220 in steps of 38, which keeps the top one under the
            // gate's upper edge at -236.
            var y = -30 - i * 38f;
            c.Block(Iron.Lit(0.08f), new(0, y, 3.4f), new(Wide - 2, 6, 4), 1.2f);
            // One rivet for each crossing: x counts the same seven columns as the bars, and z 5.8
            // lifts it just out of the band, whose front is at 5.4.
            for (var x = -3; x <= 3; x++)
                c.Ball(Iron.Lit(0.3f), new(x * Wide / 7, y, 5.8f), new Vector3(2.4f, 2.4f, 1.5f));
        }
    });

    /// <summary>What is still seen of it when it is up.</summary>
    public static Sculpture Tips { get; } = new(c =>
    {
        // The points end at y -219, so 17 hang below the top of the opening. Their outline is 6
        // longer than in Portcullis and reaches up to -241, past that edge, so no cut end shows.
        for (var i = 0; i < 7; i++)
            using (c.At((i - 3) * Wide / 7, -High + 17, 0))
                c.Cut(Iron.Lit(0.1f), "M-4.4 -22L4.4 -22L4.4 -16L0 0L-4.4 -16Z", 6.4f, 0.8f);
    });

    /// <summary>Stones around the gate, and the step before it.</summary>
    public static Sculpture Frame { get; } = new(c =>
    {
        // Seven courses share the gate's height, each about 33.7 less a joint of 1. Odd courses
        // are 6 wider but also sit 3 further out, so the inner edge stays at Wide / 2 while the
        // outer one is toothed. Adding 7 keeps the shade's remainder from going negative when side
        // is -1.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 7; i++)
                c.Block(Chalk.Lit((i * 3 + side + 7) % 5 * 0.03f - 0.08f), new(side * (Wide / 2 + 13 + i % 2 * 3), -High / 14 - i * High / 7, 0), new(26 + i % 2 * 6, High / 7 - 1, 44), 2.6f);
        // The stones turn about a point 14 below the floor, at a radius of 272. A step of 5.4
        // degrees is an arc of about 25.6 there, just over the 25.4 of a stone, so radius, step
        // and width must change together.
        for (var i = 0; i < 7; i++)        // the stones of its lintel lean on each other
            using (c.At(0, -High + 250, 0, roll: (i - 3) * 5.4f))
                c.Block(Chalk.Lit(i % 3 * 0.04f - 0.05f), new(0, -272, 0), new(25.4f, 40, 48), 2.4f);
        // Reaches from z -16 to 44, so most of the step lies before the gate, and it stands 7
        // above the floor.
        c.Block(Chalk.Lit(-0.04f), new(0, -3, 14), new(Wide + 30, 8, 60), 2.2f);
    });

    /// <summary>Grandfather's spring gun, as the guards copy it: even the dent.</summary>
    public static Sculpture Tickler { get; } = new(c =>
    {
        c.Bend(Wood.Lit(-0.2f), 2.4f, 2.8f, 0, new(-7, -11, 0), new(-9, -5, 0), new(-11, 1, 0));
        // Turned spins a profile round the upright axis, so the barrel is drawn standing and then
        // rolled a quarter to lie along x.
        using (c.At(0, -12, 0, roll: 90))
            c.Turned(Brass, "M0 -10L2.8 -10L2.8 9L4.4 13L0 13Z", 0.4f);
        c.Ball(Brass.Lit(-0.3f), new(1, -13.6f, 2.4f), 1);
        // The colours and the two lists of tips are read with the same i, so a fourth feather
        // needs an entry in each of them. The shift of i - 1 in z keeps the feathers from lying in
        // one plane.
        for (var i = 0; i < 3; i++)
            c.Feather(Cloth(new SKColor[] { new(96, 168, 226), new(250, 206, 96), new(236, 110, 146) }[i]), new(-12, -13, i - 1), new(new[] { -35f, -31, -17 }[i], new[] { -13f, -30, -38 }[i], i - 1), Vector3.UnitZ, 3.2f);
    });

    /// <summary>Behind the gate: breast-high, and with something to hold in each hand.</summary>
    public static Sculpture Wicket { get; } = new(c =>
    {
        foreach (var x in new[] { -71f, 71 })
            c.Rod(Zinc.Lit(-0.2f), 3.6f, 3.6f, 0, new(x, 0, 0), new(x, -112, 0));
        // The rails are 142 long and so end in the middle of the posts at -71 and 71.
        foreach (var y in new[] { -14f, -62, -106 })
            c.Block(Zinc, new(0, y, 0), new(142, 7, 5), 1.4f);
        // Nine bars from x -60 to 60. They start and end at the heights of the lowest and highest
        // rail, which hide their ends.
        for (var i = 0; i < 9; i++)
            c.Rod(Zinc.Lit(0.06f), 1.8f, 1.8f, 0, new(-60 + i * 15, -12, 0), new(-60 + i * 15, -106, 0));
        c.Block(Wood, new(0, -84, 5), new(104, 12, 5), 1.4f);
        // Places at -33, 0 and 33, at z 10 before the board. The sculpture is put in whole, so a
        // change to Tickler shows here as well.
        for (var i = 0; i < 3; i++)
            using (c.At(-33 + i * 33, -72, 10, 0, 0, -14, 1.1f))
                c.Put(Tickler);
    });

    /// <summary>A drum with two cranks' worth of chain. Its gears live in the case on its front.</summary>
    public static Sculpture Windlass { get; } = new(c =>
    {
        foreach (var x in new[] { -40f, 40 })
        {
            // The two legs of a side stand 48 apart on the floor and meet at y -128, above the
            // axle at -114.
            c.Rod(Wood.Lit(-0.1f), 5, 4.6f, 0, new(x, 0, 24), new(x, -128, 0));
            c.Rod(Wood.Lit(-0.16f), 5, 4.6f, 0, new(x, 0, -24), new(x, -128, 0));
            c.Block(Iron, new(x, -114, 0), new(12, 20, 16), 2);
        }
        // Within this scope the upright axis lies along x, so the profile's y values from -34 to
        // 34 become the length of the drum between its trestles.
        using (c.At(0, -114, 0, roll: 90))
        {
            c.Turned(Wood, "M0 -34L15 -34L15 34L0 34Z", 1);
            // Two flanges 4 thick, flush with the drum's ends. The outline is text that gets
            // parsed, so the numbers are written invariantly: the first becomes "M0 -34L22 -34L22
            // -30L0 -30Z" whatever the culture of the machine.
            foreach (var y in new[] { -34f, 30 })
                c.Turned(Iron, FormattableString.Invariant($"M0 {y}L22 {y}L22 {y + 4}L0 {y + 4}Z"), 0.8f);
        }
        // Eight separate rings pass for one wound chain. Turned by 84 degrees instead of 90 they
        // lean a little, and with a radius of 16.4 they lie on the drum of 15 but under the
        // flanges of 22.
        for (var i = 0; i < 8; i++)
            using (c.At(-22 + i * 6.2f, -114, 0, 84))
                c.Ring(Iron.Lit(i % 2 * 0.12f), default, 16.4f, 2.1f);
        c.Block(Brass.Lit(-0.12f), new(0, -54, 23), new(74, 62, 12), 3);
        // Its front is at z 30, 1 ahead of the brass case, and it is 5 smaller on each side, so
        // the case shows as a frame round it.
        c.Block(Soot, new(0, -54, 28), new(64, 52, 4), 2);
        foreach (var (x, y) in new[] { (-20f, -42f), (0, -60), (21, -48) })
        {
            c.Ball(Brass, new(x, y, 31), new Vector3(3.4f, 3.4f, 2));
            c.Ring(Brass.Lit(-0.2f), new(x, y, 30), 6, 0.8f);
        }
        // The crank leaves the axle at the drum's height, drops 32 and ends in a handle along x.
        // The arm's top and the handle's start lie inside the rods they meet.
        c.Rod(Iron, 2.6f, 2.6f, 0, new(40, -114, 0), new(56, -114, 0));
        c.Rod(Iron, 2.8f, 2.4f, 0, new(55, -114, 0), new(55, -82, 10));
        c.Rod(Pink.Of(new(206, 76, 66)), 3, 3, 0, new(54, -81, 10), new(70, -81, 10));
    });

    /// <summary>From the drum to the gate.</summary>
    public static Sculpture LiftingChain { get; } = new(c =>
    {
        // The chain comes up from the drum, passes the brass ring and goes on towards the gate.
        // These are positions in the Windlass's own measure, so moving the drum there means moving
        // the first point here.
        c.Chain(Iron, 3.4f, new(10, -128, 8), new(12, -286, -12));
        using (c.At(18, -290, -12, 90))
            c.Ring(Brass, default, 9, 3);
        c.Chain(Iron, 3.4f, new(24, -296, -14), new(96, -282, -16));
    });

    /// <summary>Nineteen tiles that were an anchor before somebody smoked fish below them.</summary>
    /// <param name="isBlack">Before soap has come to them.</param>
    /// <param name="isOpen">In the middle a hatch with a swallow.</param>
    public static Sculpture Tiles(bool isBlack, bool isOpen = false) => new(c =>
    {
        const int columns = 7, rows = 9;
        const float size = 15;
        // The bed is 8 larger than the 105 by 135 of tiles, which leaves a border of 4 all round.
        c.Block(Chalk.Lit(-0.1f), new(0, -rows * size / 2, -2), new(columns * size + 8, rows * size + 8, 5), 2);
        // The anchor is 5 by 7 and sits one tile in from the edge. The range tests come first and
        // stop the lookup outside it: column 3, row 1 reads Anchor[0][2], a '#', while column 0
        // never reaches the array.
        c.Tiles(columns, rows, new(0, -rows * size / 2, 2), new(size, size, 3), (column, row) => column is > 0 and < 6 && row is > 0 and < 8 && Anchor[row - 1][column - 1] == '#'
            ? isBlack ? Soot.Lit((row * 3 + column) % 4 * 0.05f) : Clean : Tile.Lit((row * 5 + column * 3) % 4 * 0.04f - 0.08f), 0.9f, 0.8f);
        if (isBlack)
            for (var i = 0; i < 9; i++)        // soot that climbed
                c.Blush(Tile, new(60, 56, 70, 200), new((i * 0.618f % 1 - 0.5f) * 70, -20 - i * 13, 3), 13);
        // The centre is three and a half tiles from the top, so the hatch covers rows 2 to 4 and
        // columns 2 to 4, and its front stands 1 ahead of the tiles.
        if (isOpen)
            c.Block(Iron.Lit(-0.4f), new(0, -rows * size + 3.5f * size, 3), new(3 * size, 3 * size, 3), 0.8f);
    });

    /// <summary>Zinc, on two stones. Its sieve hangs over the left end, its tap has lost its wheel.</summary>
    public static Sculpture Trough { get; } = new(c =>
    {
        foreach (var x in new[] { -42f, 42 })
            c.Block(Chalk.Lit(-0.12f), new(x, -9, 0), new(18, 18, 40), 2.4f);
        c.Block(Zinc, new(0, -35, 0), new(118, 36, 48), 5);
        // The hollow reaches y -59, above the tub's top at -53, so it opens the tub upwards and
        // leaves walls of 5 and a floor of 8. Water and foam follow it, because a cut takes away
        // what already stands there.
        c.Block(Zinc.Lit(-0.2f), new(0, -42, 0), new(108, 34, 38), 4, cut: true);
        c.Block(Zinc.Lit(0.14f), new(0, -52, 24), new(121, 4, 4), 1.6f);
        foreach (var x in new[] { -59f, 59 })
            c.Block(Zinc.Lit(0.14f), new(x, -52, 0), new(4, 4, 50), 1.6f);
        // A slab 1 narrower than the hollow each way, with its surface at -45.5, some way below
        // the rim.
        c.Block(Glaze(new(128, 190, 212)), new(0, -44, 0), new(107, 3, 37), 0.6f);
        // With this size the bubbles spread about 24 to either side of x -14, which leaves the
        // water under the spout clear.
        Foam(c, new(-14, -46, 2), 5.4f, 16);
        c.Rod(Brass.Lit(0.12f), 2.2f, 2.2f, 0, new(50, -50, -23), new(50, -72, -23), new(20, -72, -18), new(20, -64, -18));
        c.Rod(Brass, 1.4f, 1.4f, 0, new(34, -72, -22), new(34, -88, -22));
    });

    /// <summary>Bubbles in a heap.</summary>
    public static void Foam(Clay c, Vector3 at, float size, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Multiples of 0.618 and 0.367, taken modulo 1, scatter the bubbles without a random
            // source, so the heap looks the same each time. For i = 1 the offsets are 0.118 * 9
            // and -0.133 * 4 times the size.
            var (x, z) = ((i * 0.618f % 1 - 0.5f) * size * 9, (i * 0.367f % 1 - 0.5f) * size * 4);
            // The remainder runs 0, 1, 2, 3, so radii go from 0.5 to 0.98 of the size: 2.7 to 5.3
            // for the trough.
            c.Ball(Clean.Lit(0.04f).Of(new(232, 234, 232)), at + new Vector3(x, -size * 0.2f, z), size * (0.5f + i * 5 % 4 * 0.16f));
        }
    }

    /// <summary>It has been laid for eight since breakfast.</summary>
    public static Sculpture SoupTable { get; } = new(c =>
    {
        c.Block(Wood.Lit(0.08f), new(0, -70, 0), new(104, 5, 56), 1.8f);
        // The feet stand 4 percent further out than the tops, 45.8 against 44, and the tops end
        // inside the board.
        foreach (var (x, z) in new[] { (-44f, 21f), (44, 21), (-44, -21), (44, -21) })
            c.Rod(Wood.Lit(-0.1f), 3.6f, 2.8f, 0, new(x, -68, z), new(x * 1.04f, 0, z));
        c.Block(Rose, new(0, -73.4f, 0), new(44, 1.4f, 58), 0.5f);
        // The cloth lies 1 over the table's edge, and this piece hangs from there down to y -58.5.
        c.Block(Rose, new(0, -66, 28.6f), new(44, 15, 1.6f), 0.6f);
        // Two stacks of four make the eight places. A bowl sits 5 above the one below, and only
        // the top one, i = 3, holds soup.
        for (var i = 0; i < 4; i++)
        {
            CellFurniture.SoupBowl(c, new(-40, -72.4f - i * 5, 6), 1, isFull: i == 3);
            CellFurniture.SoupBowl(c, new(41, -72.4f - i * 5, 8), 1, isFull: i == 3);
        }
    });

    /// <summary>It can be pushed aside.</summary>
    public static Sculpture PotOnTheTable(float aside) => new(c =>
    {
        // The height is that of the cloth on SoupTable, so the two must change together. Only x
        // moves, and 0 is the middle, between the stacks of bowls.
        using (c.At(aside, -74, 0))
            c.Put(HallFinds.SoupPot);
    });

    /// <summary>Whatever the weather, it points at soup.</summary>
    public static Sculpture Barometer { get; } = new(c =>
    {
        c.Cut(Wood.Lit(-0.18f), "M-8 0C-9 -10 -6 -16 -7 -24C-24 -28 -28 -48 -18 -62C-10 -72 10 -72 18 -62C28 -48 24 -28 7 -24C6 -16 9 -10 8 0C4 6 -4 6 -8 0Z", 6, 1.6f);
        // A turned disc lies flat, so it is nodded by 90 degrees to face the viewer.
        using (c.At(0, -47, 2, 0, 90))
            c.Turned(Clean, "M0 -2L17 -2L17 3L0 3Z", 0.4f);
        c.Ring(Brass, new(0, -47, 4), 17.4f, 1.8f);
        for (var i = 0; i < 8; i++)
        {
            // With -cos for y the first mark is at the top and the others follow clockwise. Mark
            // 1, large and in the colour of soup, lands at the upper right, about (9.2, -56.2).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Ball(i == 1 ? CellFurniture.Soup : Dark, new(sin * 13, -47 - cos * 13, 4.4f), i == 1 ? 2.6f : 0.9f);
        }
        c.Ball(Brass, new(0, -9, 3), 3);
    });

    /// <summary>A line between two chains, and what hangs on it. Flags of a small country that loves soup.</summary>
    /// <param name="half">Of its length, in centimetres.</param>
    /// <param name="first">Which of the clothes hangs at its left end.</param>
    public static Sculpture Line(float half, int first, float sag = 12) => new(c =>
    {
        // A parabola: 0 at both ends and the full sag in the middle, where a larger y is lower. It
        // divides by half squared, so half must not be zero.
        float Low(float x) => sag * (1 - x * x / (half * half));
        c.Bend(Linen, 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(half * (i / 4f - 1), Low(half * (i / 4f - 1)), 0))]);
        // x is the left edge of the next piece and moves on by its width and a gap of 5, so a sock
        // of 14 puts its neighbour 19 further. The clothes repeat after seven.
        for (var (i, x) = (first, -half + 16f); x < half - 18; i++)
        {
            var wide = Washed(i % 7).Wide;
            // The piece hangs at the line's height under its own middle. The remainders give a
            // turn from -4 to 4 and a roll from -3 to 3, different from piece to piece but fixed.
            using (c.At(x + wide / 2, Low(x + wide / 2), 0, i * 37 % 9 - 4, 0, i * 53 % 7 - 3))
                Hang(c, i % 7);
            x += wide + 5;
        }
    });

    /// <summary>
    /// Wide sets the spacing and the pegs and is not the exact extent: outline 2 reaches 22 to each
    /// side but counts as 38. Outlines start at y 0, the height of the line. Other numbers than 0
    /// to 5 get the last piece.
    /// </summary>
    private static (float Wide, string Outline, Material Cloth) Washed(int i) => i switch
    {
        0 or 3 => (14, "M-6 0L6 0L6 24C8 30 16 30 17 36C16 42 4 42 -1 40C-6 38 -6 32 -6 26Z", Grey),
        1 => (36, "M-18 0L18 0L19 44C10 46 6 42 0 45C-8 47 -12 42 -19 44Z", Linen),
        2 => (38, "M-10 0L10 0L22 10L17 22L11 18L12 46C4 48 -4 44 -12 46L-11 18L-17 22L-22 10Z", Blue),
        4 => (28, "M-13 0L13 0L15 52L4 53L1 20L-2 53L-14 52Z", Rose),
        5 => (34, "M-17 0L17 0L18 30C8 33 2 28 -4 31C-10 33 -14 29 -18 31Z", Blue.Of(new(166, 194, 214))),
        _ => (30, "M-10 0L10 0L19 9L15 18L11 15L12 40C4 43 -4 39 -12 41L-11 15L-15 18L-19 9Z", Linen.Of(new(240, 212, 212))),
    };

    /// <summary>Also from near.</summary>
    public static void Hang(Clay c, int i)
    {
        var (wide, outline, cloth) = Washed(i);
        c.Cut(cloth, outline, 2.2f, 0.9f);
        if (i == 1)
            using (c.At(0, 26, 1.4f))
                c.Cut(Blue.Of(new(70, 108, 168)), "M-10 -5L10 -5C9 5 4 9 0 9C-4 9 -9 5 -10 -5Z", 1, 0.3f);
        // Pegs sit at 26 percent of the width from the middle, 3.6 for a sock and 9.9 for piece 2,
        // and reach both above and below the line.
        foreach (var side in AnimalParts.Sides)
            c.Block(Peg, new(side * wide * 0.26f, 0, 0.8f), new(2, 7, 3.4f), 0.6f);
    }

    /// <summary>What is still to be hung up. 66 wide.</summary>
    public static Sculpture WashingBasket { get; } = new(c =>
    {
        Material wicker = new(new(206, 156, 96), Grain.Wood, 1, 0.6f);
        c.Turned(wicker.Lit(-0.2f), "M0 0L24 0L30 -30L0 -30Z", 1);
        // Radii grow from 25 to 30 as the hoops rise, following the flare of the wall about 0.4
        // outside it.
        for (var i = 0; i < 6; i++)
            c.Hoop(wicker.Lit(i % 2 * 0.1f), -3 - i * 5, 25 + i, 2.4f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(wicker, 2, 2, 0, new(side * 31, -26, -7), new(side * 36, -38, -4), new(side * 36, -38, 4), new(side * 31, -26, 7));
        // Remainders spread the bundles in depth: z is -6, 0, 6, -3 and 3, while x steps evenly
        // from -20 to 20.
        foreach (var (i, colour) in new SKColor[] { new(92, 142, 206), new(232, 228, 218), new(222, 120, 142), new(232, 228, 218), new(92, 142, 206) }.Index())
            c.Ball(Cloth(colour), new(i * 10 - 20, -33 - i % 2 * 5, i * 7 % 5 * 3 - 6), new Vector3(12, 7, 13));
        c.Garment(Cloth(new(222, 120, 142)), 1.4f, 0, (new(12, -36, 22), 9, 5), (new(13, -28, 30), 9, 2), (new(13, -12, 30), 10, 2));        // a sleeve looks out
    });

    /// <summary>Somebody's Sunday suit, with somebody else's patience.</summary>
    public static Sculpture Dummy(bool isDressed = true) => new(c =>
    {
        c.Turned(Wood.Lit(-0.2f), "M0 0L19 0L17 -5L5 -8L0 -8Z", 0.8f);
        c.Rod(Wood.Lit(-0.2f), 2.8f, 2.8f, 0, new(0, -5, 0), new(0, -90, 0));
        // The sections run from neck to hip, each a centre with its reach to the side and to the
        // front. Those of Suit are larger at matching heights, so the body stays hidden under it.
        c.Garment(Linen.Lit(-0.1f), 0, 0, (new(0, -148, 0), 8, 7), (new(0, -140, 0), 18, 11), (new(0, -118, 1), 19, 14), (new(0, -98, 0), 16, 12), (new(0, -84, 0), 19, 14));
        c.Turned(Linen.Lit(-0.1f), "M0 -144L9 -144L8.4 -150L0 -150Z", 0.8f);
        c.Rod(Wood, 2.4f, 2.4f, 0, new(0, -148, 0), new(0, -170, 0));        // a coat stand: two pegs, and the pot on its pole
        foreach (var side in AnimalParts.Sides)
            c.Bend(Wood, 1.9f, 2.3f, 0, new(0, -154, 0), new(side * 10, -155, 1), new(side * 15, -163, 2));
        using (c.At(1, -168, 0, -38, 4, -9))
            c.Put(Level22.CentreDoorView.Helmet);
        // Undressed, the stand keeps its body, pegs and helmet but has no suit, collar or boots.
        if (!isDressed)
            return;
        Suit(c);
        c.Hoop(Linen.Lit(0.2f), -150.6f, 9.6f, 2.6f);        // a clean collar
        foreach (var (x, z, turn) in new[] { (13f, 25f, 14f), (29, 21, 30) })        // its boots wait before it, side by side and empty
        {
            // The scope ends with each round of the loop, so the second boot is placed from the
            // stand and not from the first boot.
            using var boot = c.At(x, 0, z, turn);
            c.Rod(Dark, 7, 5.6f, 0, new(0, -34, 0), new(0, -8, 0));
            c.Ball(Dark, new(0, -5, 6), new Vector3(6, 5.2f, 12), join: 3);
            // The block's underside is at y -36 and takes off the rounded top of the shaft. The
            // brass hoop and the dark opening are then set on that flat edge.
            c.Block(Dark, new(0, -46, 0), new(20, 20, 20), 0, 0, cut: true);
            c.Hoop(Brass, -36, 7, 0.9f);
            c.Ball(Dark.Lit(-0.4f), new(0, -36, 0), new Vector3(6.2f, 0.6f, 6.2f));
        }
    });

    /// <summary>Orange, with eight buttons. Three sizes too large.</summary>
    public static void Suit(Clay c, bool sleeves = true)
    {
        // Five sections from collar to hem. The later parts are measured against them: the belt is
        // about 1 wider than the tunic at its height, and the buttons ask for its surface.
        c.Garment(Tunic, 1.4f, 0, (new(0, -149, 0), 10, 9), (new(0, -142, 0), 22, 14), (new(0, -118, 1), 23, 18), (new(0, -96, 0), 21, 16), (new(0, -62, 0), 27, 20));
        foreach (var side in sleeves ? AnimalParts.Sides : [])
        {
            c.Rod(Tunic, 8, 7.4f, 0, new(side * 20, -138, 0), new(side * 29, -112, 3), new(side * 27, -82, 8));
            using (c.At(side * 27, -86, 8, nod: -34))        // nobody's hand looks out
            {
                // The cut starts at y 0 of the tilted scope, so the sleeve ends square to its own
                // direction, and the brass cuff sits right on that edge.
                c.Block(Dark, new(0, 12, 0), new(30, 24, 40), 0.2f, 0, cut: true);
                c.Hoop(Brass, 0, 7.6f, 0.9f);
            }
        }
        c.Garment(Dark, 0, 0, (new(0, -100, 0), 22.4f, 17.4f), (new(0, -93, 0), 22.8f, 17.8f));
        c.Block(Brass, new(0, -96.5f, 17.6f), new(8, 7, 2), 0.7f);
        // i / 2 gives four rows from y -133 to -104.8, above the belt, and i % 2 picks the left or
        // right column. Skin finds the place on the surface in the given direction, so the tunic
        // has to exist before this loop.
        for (var i = 0; i < 8; i++)
            c.Ball(Brass, c.Skin(new(0, -133 + i / 2 * 9.4f, 0), new(i % 2 == 0 ? -0.4f : 0.4f, 0, 1)), new Vector3(2.1f, 2.1f, 1.2f));
    }
}
