/*
 * Shapes the larger pieces of furniture and old belongings, from a cupboard to a bookcase. A
 * Sculpture takes one lambda; the Fitted cupboard takes two, the first for its body and contents
 * and the second for the parts that depend on how far it is open. Sizes are centred on their point
 * and up is negative y, so a block of height h that stands on the ground has its middle at -h / 2.
 * Loops place repeated parts by arithmetic on the index, without chance, so the same code gives
 * the same arrangement. Finished Sculptures from elsewhere are set in with Put, inside a frame
 * that moves and scales them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

internal static partial class HouseFurniture
{
    private static readonly Material Dusty = Material.Oak.Of(new(146, 98, 62)) with { Carved = 2.7f },
        Hide = new(new(164, 92, 62), Grain.Leather, 1, 0.7f, 0.15f);

    /// <summary>
    /// The bookcase picks from these with a remainder of 6, so that number has to change along with
    /// the list.
    /// </summary>
    private static readonly SKColor[] Bindings =
        [new(132, 60, 62), new(70, 96, 130), new(92, 116, 84), new(176, 134, 72), new(110, 80, 122), new(60, 104, 106)];

    /// <summary>Behind its doors is what nobody needs and nobody can part with.</summary>
    public static Fitted JunkCupboard { get; } = new(c =>
    {
        c.Block(Dusty.Lit(-0.16f), new(0, -4, 0), new(114, 8, 36), 1.4f);
        c.Case(Dusty, new(0, -118, 0), new(114, 222, 35), 4, 1.8f);
        c.Block(Dusty.Lit(0.16f), new(0, -232, 1), new(128, 7, 46), 2.8f);
        foreach (var y in new[] { -80f, -154 })
            c.Block(Dusty.Lit(-0.1f), new(0, y, 0), new(106, 3.4f, 28), 0.8f);
        // Things fill the boards from the top, three to a row: i / 3 gives feet at -156, -82 and
        // -8, and i % 3 gives x of -33, 0 and 33. Dividing 28 by the seen width brings broad and
        // narrow things to a like size that fits the 33 between columns. The turn repeats as -15,
        // 5 and -5.
        foreach (var (i, thing) in new[] { Finds.Urn, Finds.WavingCat, Finds.Globe, Finds.Accordion, Finds.TopHat, Finds.MantelClock, Finds.Drum,
            Finds.Basket, Finds.Football }.Index())
            using (c.At(i % 3 * 33 - 33, -8 - (2 - i / 3) * 74, 0, i * 50 % 30 - 15, scale: 28 / thing.Seen().Bounds.Width))
                c.Put(thing);
    }, (c, open) =>
    {
        // The hinges stand at -54 and 54 and a door is 54 wide, so the shut pair meets in the
        // middle.
        foreach (var side in new[] { -1, 1 })
            c.Door(Dusty.Lit(0.08f), new(side * 54, -9, 18), side, 54, 218, open, 2);
        // The lock spans both doors and cannot follow either, so it is left out as soon as they
        // begin to move.
        if (open > 0)
            return;
        c.Block(Material.Iron.Lit(0.3f), new(0, -122, 22), new(22, 18, 5), 1.4f);        // joins both doors
        c.Ball(Brass, new(0, -122, 24.4f), new Vector3(4.4f, 4.4f, 1));
        c.Ball(new(new(24, 20, 28), Grain.None), new(0, -122, 25.2f), new Vector3(1.4f, 2, 0.8f));
    });

    /// <summary>With a board below for what is heavy.</summary>
    public static Sculpture Workbench { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Block(Dusty.Lit(-0.06f), new(x * 51, -43, z * 17), new(9, 86, 9), 1.2f);
        for (var i = 0; i < 3; i++)
            c.Block(Dusty.Lit(i % 2 * 0.06f), new(0, -22, i * 12.4f - 12.4f), new(104, 3.4f, 12), 0.8f);
        c.Block(Dusty, new(0, -81, 17), new(96, 9, 4), 1);
        // The planks rest on the legs, which end at -86. Each is one shorter than the last and
        // shifted by one, so their ends do not line up; the gaps between them are 0.4.
        for (var i = 0; i < 3; i++)
            c.Block(Dusty.Lit(0.12f + i % 2 * 0.05f), new(i - 1, -89, i * 16 - 16), new(122 - i, 6, 15.6f), 1.6f);
        foreach (var (x, glass) in new[] { (-53f, new SKColor(190, 184, 170)), (-41, new(150, 96, 62)) })
            using (c.At(x, -92, -9))
                c.Put(HouseFinds.Jar(glass, 0.5f));
        // The feet are at -23.8 because the upper face of the lower boards is at -23.7. A change
        // to those boards must be carried over here.
        foreach (var (x, thing, size, turn) in new[] { (-27f, Finds.Toolbox, 1.1f, 12f), (6, HouseFinds.Jar(new(150, 120, 80), 0.5f), 1.2f, 0),
            (32, Finds.Firewood, 1, -14) })
            using (c.At(x, -23.8f, 2, turn, scale: size))
                c.Put(thing);
    });

    /// <summary>It has been to sea, and came back.</summary>
    public static Sculpture Trunk { get; } = new(c =>
    {
        c.Block(Hide, new(0, -19, 0), new(104, 38, 50), 2.4f);
        // Cut gives an outline its thickness along z. The quarter turn lays that along the trunk,
        // so 106 is the length of the lid and the outline is its end.
        using (c.At(0, -38, 0, 90))
            c.Cut(Hide.Lit(0.06f), "M-25.6 0L-25.6 -6C-20 -17 20 -17 25.6 -6L25.6 0Z", 106, 1.6f);
        c.Block(Hide.Lit(-0.4f), new(0, -38, 0), new(105, 1.2f, 51), 0.3f);
        foreach (var x in new[] { -36f, 36 })
        {
            c.Block(Material.Iron.Lit(0.2f), new(x, -19, 25), new(8, 38, 2), 0.7f);
            // The same arch as the lid but one unit larger all round, so that the iron lies on the
            // hide and does not sink into it.
            using (c.At(x, -38, 0, 90))
                c.Cut(Material.Iron.Lit(0.2f), "M-26.6 0L-26.6 -6.4C-21 -18 21 -18 26.6 -6.4L26.6 0Z", 8, 0.8f);
            foreach (var y in new[] { -6, -32 })
                c.Ball(Material.Steel, new(x, y, 26), 1.3f);
        }
        c.Block(Brass, new(0, -35, 26), new(14, 16, 2.6f), 1.2f);
        c.Ball(new(new(30, 24, 28), Grain.None), new(0, -33, 27), new Vector3(1.7f, 2.4f, 1));
        foreach (var (x, y) in new[] { (-1, -38), (1, -38), (-1, -2.4f), (1, -2.4f) })
            c.Ball(Brass, new(x * 51, y, 24), 3.4f);
    });

    /// <summary>It has carried everybody of the house, and looks ready for one more.</summary>
    public static Sculpture RockingHorse { get; } = new(c =>
    {
        Material coat = Makings.Glaze(new(206, 204, 200)), dapple = Makings.Glaze(new(150, 160, 176)), red = Makings.Glaze(new(196, 62, 52)),
            wool = Makings.Cloth(new(222, 168, 84)), saddle = Makings.Cloth(new(52, 112, 140));
        foreach (var side in new[] { -1, 1 })
        {
            // The lowest point is 2.6 above the ground and the runner is 2.6 thick from its
            // middle, so it just touches. Legs splay from z 8 to 14 to meet the runners at 15.
            c.Bend(red, 2.6f, 2.6f, 0, new(-62, -17, side * 15), new(-36, -6, side * 15), new(0, -2.6f, side * 15), new(36, -6, side * 15), new(62, -17, side * 15));
            foreach (var (top, foot) in new[] { (-20f, -38f), (21, 38) })
            {
                c.Rod(coat, 6, 3.6f, 0, new(top, -46, side * 8), new(foot, -10, side * 14));
                c.Rod(Makings.Dark, 4.2f, 4.6f, 0, new(foot - 0.4f, -13, side * 14), new(foot, -8, side * 14));
            }
        }
        // The runners rise towards their ends, so the outer rungs sit at -10.4 and the middle one
        // at -4.4.
        foreach (var x in new[] { -46f, 0, 46 })
            c.Block(red.Lit(-0.14f), new(x, x == 0 ? -4.4f : -10.4f, 0), new(7, 2.6f, 34), 0.8f);
        c.Ball(coat, new(0, -53, 0), new Vector3(32, 14.4f, 13.4f));
        c.Rod(coat, 12, 7.6f, 6, new(-22, -58, 0), new(-37, -84, 0));
        c.Rod(coat, 8, 5.6f, 3, new(-37, -86, 0), new(-54, -75, 0));
        // Read directly after the head and handed to Skin for the dapples below. Shapes added
        // above this line would change what Last stands for.
        var skin = c.Last;
        // The search goes along +z from the middle plane, so the dapples come only on the side
        // that faces the viewer.
        foreach (var (x, y, size) in new[] { (12f, -56f, 3.4f), (20, -50, 2.4f), (22, -59, 2), (14, -47, 1.8f), (-24, -56, 2.6f), (-20, -48, 1.9f) })
            c.Blush(coat, dapple.Color.Fade(0.8f), c.Skin(new(x, y, 0), Vector3.UnitZ, skin), size);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(coat, 2.8f, 0.8f, 1, new(-33, -92, side * 4.4f), new(-31, -101, side * 5.4f));
            c.Ball(Makings.Dark, new(-42, -85, side * 6.8f), 1.7f);
            c.Ball(Makings.Dark, new(-57, -76, side * 3.6f), 0.9f);
        }
        c.Bend(red, 1.1f, 1.1f, 0, new(-48, -87, 0), new(-48.6f, -80, 7), new(-47, -72.6f, 0));
        c.Bend(red, 0.9f, 0.9f, 0, new(-48, -79, 7.4f), new(-34, -68, 13), new(-12, -66, 12));
        // The mane runs down the neck from (-37, -97) to (-13.8, -61.8), with tufts swinging
        // between z -1 and 1. Only the first has no tuft before it to join.
        for (var i = 0; i < 9; i++)
            c.Ball(wool.Lit(i % 2 * 0.1f), new(-37 + i * 2.9f, -97 + i * 4.4f, i % 2 * 2 - 1), 4.6f, join: i == 0 ? 0 : 1);
        c.Bend(wool, 4, 2.6f, 0, new(30, -59, 0), new(43, -63, 0), new(50, -46, 0), new(48, -32, 0));
        // The saddle is 14.4 deep against the body's 13.4, and that one unit keeps it visible on
        // the flanks.
        c.Ball(saddle, new(2, -59, 0), new Vector3(15, 9.6f, 14.4f));
        c.Ball(saddle.Lit(0.14f), new(14, -68, 0), new Vector3(4, 4, 9), join: 3);
    });

    /// <summary>Two that have been everywhere together.</summary>
    public static Sculpture Suitcases { get; } = new(c =>
    {
        // The upper case starts at -27, the height of the lower one, and x * 3 also turns it by
        // -9. Fittings are fractions of wide and high, so straps sit at 21 on the large case and
        // 17 on the small.
        foreach (var (x, y, wide, high, colour) in new[] { (0f, 0f, 62f, 27f, new SKColor(190, 108, 70)), (-3, -27, 50, 23, new(112, 156, 130)) })
            using (c.At(x, y, 0, x * 3))
            {
                var hide = Hide.Of(colour);
                c.Block(hide, new(0, -high / 2, 0), new(wide, high - 0.6f, 20), 3);
                c.Block(hide.Lit(-0.5f), new(0, -high * 0.64f, 0), new(wide + 0.4f, 0.9f, 20.6f), 0.2f);
                foreach (var side in new[] { -1, 1 })
                {
                    c.Block(hide.Lit(-0.24f), new(side * wide * 0.34f, -high / 2, 0), new(4, high, 21), 0.8f);
                    c.Block(Brass, new(side * wide * 0.34f, -high * 0.62f, 10.6f), new(5, 6, 1.4f), 0.5f);
                }
                c.Bend(hide.Lit(-0.3f), 1.3f, 1.3f, 0, new(-8, -high * 0.5f, 10), new(-7, -high * 0.36f, 13), new(7, -high * 0.36f, 13), new(8, -high * 0.5f, 10));
            }
    });

    /// <summary>Grandmother's. It still stands very straight.</summary>
    public static Sculpture Dummy { get; } = new(c =>
    {
        var linen = new Material(new(206, 188, 156), Grain.Cloth, 1, 0.8f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 30))
                c.Bend(Old, 2, 1.6f, 0, new(0, -10, 0), new(0, -8, 9), new(0, -1.6f, 18));
        c.Rod(Old, 2, 2, 0, new(0, -8, 0), new(0, -62, 0));
        // The cross-sections go from the neck down, as a middle and two half-widths. The waist at
        // -82 is the narrow one between shoulders and hips.
        c.Garment(linen, 0, 0, (new(0, -122, 0), 6, 6), (new(0, -114, 0), 18, 10), (new(0, -98, 1), 18, 13), (new(0, -82, 0), 12.4f, 9),
            (new(0, -66, 0), 18, 13), (new(0, -58, 0), 18, 13));
        c.Ball(Old, new(0, -127, 0), new Vector3(3.4f, 4, 3.4f));
        c.Stitches(Hide, 12, new(0, -112, 12.4f), new(0, -60, 14), 0.3f);
    });

    /// <summary>Three boards full, and none has been dusted.</summary>
    public static Sculpture Bookcase { get; } = new(c =>
    {
        c.Block(Dusty.Lit(-0.16f), new(0, -4, 0), new(112, 8, 30), 1.4f);
        c.Case(Dusty, new(0, -84, 0), new(112, 154, 29), 4, 1.8f);
        c.Block(Dusty.Lit(0.16f), new(0, -164, 1), new(120, 6, 36), 2.4f);
        for (var row = 0; row < 3; row++)
        {
            var board = -11 - row * 50f;
            c.Block(Dusty.Lit(0.06f), new(0, board + 2, 1), new(104, 3.6f, 25), 0.8f);
            // Books are added until x passes 44, since their thickness varies. In the lowest row
            // eleven fit, and the last ends at 45.8.
            for (var (i, x) = (0, -49f); x < 44; i++)
            {
                // The remainders stand in for chance: thickness takes 6, 7.4, 8.8 or 10.2. Heights
                // come to 32, 36 and 40 for the three rows, which stays under the 50 between
                // boards.
                var (thick, high) = (6f + (i * 7 + row * 3) % 4 * 1.4f, 32f + (i * 5 + row * 2) % 5 * 2);
                var binding = new Material(Bindings[(i * 5 + row) % 6], Grain.Leather, 1, 0.6f);
                // The sixth book of a run leans by 7 about its foot, and x later gains 5 more to
                // leave it room.
                using (c.At(x + thick / 2, board, 3, roll: i % 6 == 5 ? -7 : 0))
                {
                    c.Block(binding, new(0, -high / 2, 0), new(thick - 0.6f, high, 18), 1);
                    c.Block(Brass, new(0, -high * 0.76f, 8.6f), new(thick - 1.4f, 1.4f, 1.2f), 0.3f);
                }
                x += thick + (i % 6 == 5 ? 5 : 0);
            }
        }
    });
}
