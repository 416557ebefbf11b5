/*
 * Builds the props of the test room: each property or method hands a builder to a Sculpture, and
 * the builder lays rods, balls, blocks and turned profiles on the Clay it is given. What stands
 * has its floor at y = 0; up is negative, and the front faces +z. An At call opens a frame, and
 * the shapes after it are placed in that frame until its using scope ends, so nesting decides
 * where things land. Some props come in two states, or as a second piece with the same origin, so
 * that TestRoom can lay one exactly over the other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What stands in the test room, in clay: large things for Dorric, small ones for Inspector.</summary>
internal static class TestFurniture
{
    /// <summary>
    /// The builders read these fields when they run, so a change here reaches the props that use
    /// the name, and no others: the fields are private to this class.
    /// </summary>
    private static readonly Material Teal = LabLight.Teal, Raspberry = Glaze(new(206, 52, 98)), Ivory = Glaze(new(226, 214, 186)), Silver = Steel.Lit(0.2f),
        Gold = Brass.Lit(0.1f), Soot = Glaze(new(44, 36, 52));

    // ---- a sun as big as a drum

    /// <summary>Where its axis is, above the floor.</summary>
    public const float Sun = -126;

    public static Sculpture SunLamp { get; } = new(c =>
    {
        // The frame lies 66 above the floor, so a foot at local y 64 comes to -66 + 64 = -2. Its
        // ball is 2 high from the middle and so just touches the floor at 0.
        foreach (var turn in new[] { 0, 120, 240 })
            using (c.At(0, -66, 0, turn))
            {
                c.Rod(Teal, 3, 2.2f, 0, new(0, 0, 4), new(0, 64, 34));
                c.Ball(Soot, new(0, 64, 34), new Vector3(3, 2, 3.6f));
            }
        c.Turned(Gold, "M0 0L6 0L5 -6L0 -7Z", 0.8f);
        using (c.At(0, -66, 0))
            c.Turned(Gold, "M0 0L6.4 0L5 -8L4 -20L0 -20Z", 0.8f);
        // Each arm ends at z -4, and that number depends on the frame of the drum below.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Teal, 2.6f, 2.6f, 0, new(0, -84, -10), new(side * 26, -86, -8), new(side * 42, -104, -6), new(side * 43, Sun, -4));
        // Tipped by 90, the drum's own up, -y, points to the front, +z. The two balls at local y
        // -2 therefore lie at z -6 + 2 = -4, where the arms end. The frame stays open to the end
        // of the builder, so whatever is added below is placed in the drum and not on the floor.
        using var drum = c.At(0, Sun, -6, 0, 90);
        c.Turned(Raspberry, "M0 12L16 12C30 10 40 2 42 -16L39 -16C37 0 28 6 15 8L0 8Z", 0.8f);
        c.Turned(new(new(206, 214, 214), Grain.Metal, 1, 0.2f, 1), "M0 7.6L15 7.4C27 5 36 -2 38.6 -15L36.6 -15C34 -4 26 2 14 4.4L0 4.4Z", 0.3f);
        c.Turned(Gold, "M38 -14L43.6 -14L43.6 -18L38 -18Z", 0.9f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Gold, new(side * 43.4f, -2, 0), 3.6f);
        // Twelve mirrors in a ring, and in their middle a square socket.
        for (var i = 0; i < 12; i++)
            using (c.At(0, 3.4f, 0, i * 30))
                using (c.At(0, 0, 7, 0, 61))
                    c.Cut(new Material(i % 2 == 0 ? new SKColor(112, 184, 226) : new(52, 112, 170), Grain.None, 1, 0, 0.1f), "M-1.9 0L1.9 0L9.5 -33.4L-9.5 -33.4Z", 0.9f, 0.2f);
        // The face of the block is at 2 - 2.5 = -0.5 in the drum's frame, and the four balls at
        // -0.8 stand out of it.
        c.Block(Soot, new(0, 2, 0), new(13, 5, 13), 0.8f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Ball(Gold, new(x * 4.8f, -0.8f, z * 4.8f), 1);
    });

    // ---- a computer that asks how he liked it

    /// <summary>On a chest with its paper. It has a face as long as nobody asks it anything.</summary>
    public static Sculpture Computer { get; } = new(c =>
    {
        c.Case(Teal, new(0, -38, 0), new(62, 70, 44), 2.4f);
        // The middles are at -60, -39 and -18. With fronts 18 high and steps of 21, a gap of 3 is
        // left between two drawers.
        for (var i = 0; i < 3; i++)
        {
            c.Block(Teal.Lit(0.12f), new(0, -60 + i * 21, 22), new(53, 18, 3), 1.4f);
            c.Ball(Gold, new(0, -60 + i * 21, 25), 1.8f);
        }
        // ComputerAlone is declared further down, and static initialisers run in textual order, so
        // it is still null while Computer is being set. That is why it is read inside the builder,
        // which must not run before the initialisers are through; the exclamation mark only quiets
        // the compiler.
        using var desk = c.At(0, -74, 0);
        c.Put(ComputerAlone!);
    });

    public static Sculpture ComputerAlone { get; } = new(c =>
    {
        c.Block(Ivory, new(0, -5, 4), new(54, 10, 40), 2.6f);
        // A negative tip leans the top backwards, away from the front. Screen, face, slot and
        // button share this frame, so they lean together, while the foot below stays level.
        using (c.At(0, -9, 0, 0, -6))
        {
            c.Block(Ivory, new(0, -23, -4), new(50, 44, 30), 5);
            c.Block(Ivory.Lit(-0.2f), new(0, -25, 10), new(42, 31, 3), 3);
            // The bulge decides how deep the face sits. At an eye, 6 to the side and 3 above the
            // middle, its surface is at about 8 + 5 * 0.92 = 12.6, which is the z of the eyes:
            // half of each is sunk in the glass. Flatten or move the ball, and the face has to
            // follow.
            c.Ball(new(new(84, 214, 190), Grain.None, 1, 0, 0.8f) { Glow = 0.5f }, new(0, -25, 8), new Vector3(18.6f, 13, 5));
            foreach (var side in new[] { -1, 1 })
                c.Ball(Soot, new(side * 6, -28, 12.6f), new Vector3(1.7f, 2.4f, 1));
            // The middle point is at -18.6 and the ends are at -21.4; lower means a larger y, so
            // the mouth smiles.
            c.Bend(Soot, 0.9f, 0.9f, 0, new(-6, -21.4f, 12.6f), new(0, -18.6f, 13), new(6, -21.4f, 12.6f));
            c.Block(Soot, new(-6, -4.4f, 11.4f), new(24, 1.6f, 1), 0.3f);
            c.Ball(Raspberry, new(16, -4.6f, 11.4f), 1.6f);
        }
        // With x from 0 to 8 and y from 0 to 2, the sum is 0 or 7 at (0, 0), (7, 0), (6, 1) and
        // (5, 2), so four keys are raspberry.
        c.Tiles(9, 3, new(0, -10.6f, 17), new(4.6f, 1.8f, 3), (x, y) => (x + y) % 7 == 0 ? Raspberry : Ivory.Lit(0.04f));
        c.Rod(Soot, 0.8f, 0.6f, 0, new(14, -52, -4), new(22, -74, -4));
        c.Rod(Soot, 0.8f, 0.6f, 0, new(14, -52, -4), new(4, -72, -4));
        // These are the end points of the two rods above, written out again: move a rod and its
        // ball must be moved with it.
        foreach (var at in new[] { new Vector3(22, -74, -4), new(4, -72, -4) })
            c.Ball(Raspberry, at, 1.9f);
    });

    // ---- a phonograph like a flower

    public static Sculpture Phonograph { get; } = new(c =>
    {
        // The three boards overlap a little: 0 to -4, then -3 to -13, then -12.5 to -15.5. No gap
        // can show between them.
        c.Block(Walnut, new(0, -2, 0), new(44, 4, 32), 1.2f);
        c.Block(Walnut.Lit(0.1f), new(0, -8, 0), new(38, 10, 26), 1.4f);
        c.Block(Walnut, new(0, -14, 0), new(42, 3, 30), 1.2f);
        foreach (var x in new[] { -14f, 14 })
            c.Rod(Gold, 1.5f, 1.2f, 0, new(x, -14, 8), new(x, -20, 8));
        c.Rod(Silver, 1.6f, 1.6f, 0, new(-14, -20, 8), new(14, -20, 8));
        c.Rod(Gold, 0.9f, 0.9f, 0, new(19, -9, 4), new(27, -9, 4), new(27, -3, 8));
        c.Ball(Raspberry, new(27, -2, 8), 2);
        c.Bend(Gold, 1.6f, 2.4f, 0, new(0, -17, 10), new(0, -24, -4), new(0, -34, -12), new(0, -44, -8));
        // From here on everything is in the frame of the horn, which starts close to the end of
        // the bent pipe and tips its opening 62 degrees to the front.
        using var horn = c.At(0, -42, -8, 0, 62);
        c.Turned(Gold, "M0 0L2.6 0C4 -10 9 -22 16 -28L14.6 -28.6C8 -24 2.6 -12 1 -2Z", 0.3f);
        // Nine petals, 40 degrees apart, close the circle. As nine is odd, the two shades can't
        // alternate all the way round: petals 8 and 0 are neighbours of the same shade.
        for (var i = 0; i < 9; i++)
            using (c.At(0, -25, 0, i * 40))
                using (c.At(0, 0, 11, 0, 52))
                {
                    c.Ball(i % 2 == 0 ? Raspberry : Raspberry.Lit(0.1f), new(0, -8, 0), new Vector3(8.4f, 11.6f, 1.5f));
                    c.Ball(Gold, new(0, -5, 1), new Vector3(1, 7, 0.8f));
                }
    });

    // ---- a screen, and what stands behind it

    public const float PanelWide = 52, PanelFoot = -26, PanelTop = -186;

    /// <summary>Three leaves of linen, lit from behind.</summary>
    public static Sculpture Screen { get; } = new(c =>
    {
        var lit = new Material(new(222, 168, 146), Grain.Cloth, 0.4f) { Glow = 0.2f };
        // Half the width of the folded screen: a leaf turned by 13 degrees covers 52 * 0.974 =
        // 50.7, three cover 152, and 52 * 1.46 is 75.9. So the screen stands centred on its
        // origin. Other angles or another number of leaves need another factor.
        var x = -PanelWide * 1.46f;
        foreach (var (i, turn) in new[] { -13f, 13, -13 }.Index())
        {
            using var leaf = c.At(x, 0, i == 1 ? 6 : i == 0 ? 6 : -6, turn);
            // 160 with the present constants. The cloth is 4 smaller each way, and its edges end
            // behind the rods of the frame.
            var high = PanelFoot - PanelTop;
            c.Block(lit, new(PanelWide / 2, PanelFoot - high / 2, 0), new(PanelWide - 4, high - 4, 0.8f), 0.3f);
            // The middle of a fold swings 2 to the right when its number is odd and 2 to the left
            // when it is even, and the lower ends stop at -68, -80, -56 and -68, so no two
            // neighbours are alike.
            for (var fold = 1; fold < 5; fold++)        // it hangs a little loose
                c.Bend(lit.Lit(-0.1f), 1.3f, 0.5f, 1.4f, new(fold * 10, PanelTop + 4, 0.2f), new(fold * 10 + fold % 2 * 4 - 2, PanelTop + high * 0.4f, 0.3f), new(fold * 10, PanelFoot - 30 - fold % 3 * 12, 0));
            foreach (var side in new[] { 1.4f, PanelWide - 1.4f })
            {
                c.Rod(Ivory, 1.9f, 1.9f, 0, new(side, PanelTop, 0), new(side, -2, 0));
                c.Ball(Gold, new(side, PanelTop - 2, 0), 2.3f);
                c.Ball(Gold, new(side, -1.6f, 0), 2.2f);
            }
            foreach (var y in new[] { PanelTop + 2, PanelFoot })
                c.Rod(Ivory, 1.7f, 1.7f, 0, new(0, y, 0), new(PanelWide, y, 0));
            // The next leaf starts where this one ends as seen from the front, hence the cosine:
            // 50.7 and not 52. The sign of the turn makes no difference to it.
            x += PanelWide * MathF.Cos(turn * MathF.PI / 180);
        }
    });

    /// <summary>In them stands somebody who is sorry.</summary>
    public static Sculpture Boots { get; } = new(c =>
    {
        var leather = new Material(new(196, 122, 58), Grain.Leather, 1, 0.4f, 0.3f);
        // The two turns differ in size as well as in sign, so the boots are no mirror image of
        // each other.
        foreach (var (side, turn) in new[] { (-1, -14f), (1, 20) })
            using (c.At(side * 12, 0, 0, turn))
            {
                c.Turned(leather, "M0 -5L6 -5L5.6 -24L0 -24Z", 0.9f);
                // As high above the floor as its own half height, 5.4, so the toe rests on 0.
                c.Ball(leather, new(0, -5.4f, 7), new Vector3(6.4f, 5.4f, 10), join: 3);
                c.Block(Soot, new(0, -1, 5), new(13, 2.4f, 24), 1.1f);
                c.Hoop(leather.Lit(0.12f), -23.6f, 5.7f, 1.1f);
                // The laces climb in steps of 4 from -8 to -20 and draw back by 1 with each step,
                // because the toe is deeper than the shaft above it.
                for (var i = 0; i < 4; i++)
                    c.Bend(Ivory, 0.6f, 0.6f, 0, new(-3, -8 - i * 4, 9.4f - i), new(0, -8.6f - i * 4, 10.4f - i * 1.2f), new(3, -9.4f - i * 4, 9.4f - i));
            }
    });

    /// <summary>It was pushed up to him on a tray with legs: an egg, tea, and a toast rack full of test tubes.</summary>
    public static Sculpture Breakfast { get; } = new(c =>
    {
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Rod(Teal, 1.4f, 1.2f, 0, new(x * 27, -20, z * 14), new(x * 29, 0, z * 15));
        // The top of the tray is at -21 - 1.2 = -22.2, the height at which the egg cup and the mug
        // are put down. Change the tray and change them too.
        c.Block(Teal.Lit(0.1f), new(0, -21, 0), new(62, 2.4f, 36), 1);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Gold, 1, 1, 0, new(-30, -23.6f, side * 17), new(30, -23.6f, side * 17));
            c.Bend(Gold, 0.9f, 0.9f, 0, new(side * 30, -23, -8), new(side * 33, -27, 0), new(side * 30, -23, 8));
        }
        using (c.At(19, -22.2f, 5))
            c.Put(Finds.EggCup);
        using (c.At(-20, -22.2f, 7, 30, scale: 0.9f))
            c.Put(Finds.Mug);
        foreach (var side in new[] { -1, 1 })
            c.Rod(Silver, 0.6f, 0.6f, 0, new(-15, -23.4f, -4 + side * 4), new(15, -23.4f, -4 + side * 4));
        foreach (var (i, colour) in new SKColor[] { new(104, 176, 104), new(240, 196, 72), new(92, 150, 214), new(206, 122, 196) }.Index())
        {
            // Gives -12, -6.6, 6.8 and 12.2. The wide gap in the middle is kept for the jam tube,
            // which JamInTheRack puts at 1.6.
            var x = i < 2 ? -12 + i * 5.4f : i * 5.4f - 4;
            c.Bend(Silver, 0.5f, 0.5f, 0, new(x + 2.7f, -23, -8), new(x + 2.7f, -31, -4), new(x + 2.7f, -23, 0));
            c.Rod(Glass(colour), 1.8f, 1.8f, 0, new(x, -25, -4), new(x, -36 - i % 2 * 2, -4));
            using (c.At(x, -37.4f - i % 2 * 2, -4))
                c.Turned(Cork, "M0 0L1.4 0L1.7 -2.8L0 -2.8Z", 0.3f);
        }
    });

    /// <summary>The tube with the jam, where it stands in the rack.</summary>
    public static Sculpture JamInTheRack { get; } = new(c =>
    {
        // These numbers are measured from the origin of Breakfast: the height is that of the
        // rack's rails and the depth that of its tubes. The tube only fits if both sculptures are
        // placed with the same position, turn and scale, as DorricsCorner does.
        using var rack = c.At(1.6f, -23.4f, -4, 10, scale: 1.1f);
        c.Put(LabGlass.JamTube);
    });

    /// <summary>Dark and pale flags in turns, for what stands on them in a close-up.</summary>
    public static Action<Clay> Floor(float y, float z) => c =>
    {
        // The flags are 4 thick with their middle at y + 2, so y is the surface on which things
        // stand. Half a unit of each size is left open as a joint. The colour test compares with
        // 0, since an odd negative sum leaves -1 and not 1.
        const float size = 34;
        for (var row = -2; row <= 2; row++)
            for (var column = -3; column <= 3; column++)
                c.Block(Material.Tile.Of((row + column) % 2 == 0 ? new(126, 140, 140) : new(38, 84, 94)), new(column * size + size / 3, y + 2, z + row * size), new(size - 0.5f, 4, size - 0.5f), 0.6f);
    };

    /// <summary>Straw, and spare suns.</summary>
    public static Sculpture BoxOfLight { get; } = new(c =>
    {
        Crate(c, Oak.Lit(0.12f), 46, 30, 20);
        var straw = new Material(new(226, 184, 96), Grain.Cloth, 1, 1.4f);
        // Fills the crate up to -18.5, so that the loose stalks need only cover the top of it.
        c.Block(straw.Lit(-0.3f), new(0, -14, 0), new(44, 9, 28), 1);
        var dice = new Dice(new SKRect(4, 2, 8, 3));
        for (var i = 0; i < 270; i++)
        {
            // The fraction of i * 0.618 scatters the stalks evenly without clumps or rows: i = 1
            // gives x = 0.618 * 39 - 19.5 = 4.6, and i = 2 gives 0.236 * 39 - 19.5 = -10.3. A
            // second factor for z keeps them off one line.
            var (x, z) = (i * 0.618f % 1 * 39 - 19.5f, i * 0.387f % 1 * 24 - 11.6f);
            // Seven layers from -18.8 to -22.4. The crate's boards end at -19.5, so the upper
            // layers look over the edge.
            var middle = new Vector3(x, -18.8f - i % 7 * 0.6f, z);
            // Half a stalk, as the rod runs from middle - half to middle + half. The small range
            // for y keeps it lying nearly flat.
            var half = new Vector3(dice.Between(-4, 4), dice.Between(-0.6f, 0.6f), dice.Between(-3.4f, 3.4f));
            c.Rod(straw.Lit(dice.Between(-0.16f, 0.16f)), 0.34f, 0.24f, 0, middle - half, middle + half);
        }
        // The front boards end at z 15 + 0.9 = 15.9; the sign is put at 16.4 to stand clear of the
        // wood.
        c.Ring(Gold, new(0, -9, 16.4f), 5, 0.9f);
        c.Ball(Gold, new(0, -9, 16), new Vector3(3, 3, 1));
        for (var i = 0; i < 8; i++)
            using (c.At(0, -9, 16.4f, roll: i * 45))
                c.Rod(Gold, 0.7f, 0.4f, 0, new(0, -6.4f, 0), new(0, -8.4f, 0));
    });

    /// <summary>Songs on wax, a picture on each.</summary>
    public static Sculpture BoxOfCylinders(bool hasCockerel) => new(c =>
    {
        Crate(c, Raspberry.Lit(-0.2f), 56, 22, 10);
        foreach (var (cylinder, x, turn) in Cylinders.Others)
            using (c.At(x, -2.6f, 0, turn))
                c.Put(cylinder);
        // With or without this one the rest of the box is the same, so TestRoom can lay the full
        // box over the other in the same rectangle. The height -2.6 is the top of the crate's
        // bottom board.
        if (hasCockerel)
            using (c.At(6.6f, -2.6f, 1.4f, 3))
                c.Put(LabThings.Cylinder);
    });

    /// <summary>An open box of boards.</summary>
    private static void Crate(Clay c, Material wood, float wide, float deep, float high)
    {
        c.Block(wood.Lit(-0.2f), new(0, -1.4f, 0), new(wide, 2.4f, deep), 0.6f);
        // Two boards lie one above the other on each side, with middles at 0.27 and 0.75 of the
        // height and each 0.45 high. At a height of 20 they cover 0.9 to 9.9 and 10.5 to 19.5, so
        // a slit of 0.6 stays open. One pass of side makes a long wall and a short one.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
            {
                c.Block(wood.Lit(i * 0.06f), new(0, -high * (0.27f + i * 0.48f), side * deep / 2), new(wide, high * 0.45f, 1.8f), 0.7f);
                c.Block(wood.Lit(i * 0.06f - 0.06f), new(side * wide / 2, -high * (0.27f + i * 0.48f), 0), new(1.8f, high * 0.45f, deep), 0.7f);
            }
    }

    /// <summary>It shines, and doesn't let go.</summary>
    public static Sculpture Puddle { get; } = new(c =>
    {
        var glue = new Material(new(116, 206, 168), Grain.None, 1, 0, 1) { Glow = 0.08f };
        // Only the pools at -30, 28 and 6 get a join. The first has 0, and so has the drop at 50,
        // which lies apart.
        foreach (var (x, z, wide, deep) in new[] { (0f, 4f, 38f, 20f), (-30, 12, 16, 10), (28, 14, 20, 11), (6, 20, 18, 9), (50, 8, 7, 4) })
            c.Ball(glue, new(x, 0.3f, z), new Vector3(wide, 1.7f, deep), join: x == 0 ? 0 : x == 50 ? 0 : 3);
        using var tin = c.At(66, -8, 6, 16, 0, -84);                             // where it comes from
        c.Turned(Ivory, "M0 0L8 0L8 -20L0 -20Z", 0.6f);
        // Ends at -20.6 where the tin ends at -20, so the glue swells out of the mouth.
        c.Turned(glue, "M0 -18L7 -18L7 -20.6L0 -20.6Z", 0.4f);
        c.Turned(Raspberry, "M0 -5L8.3 -5L8.3 -14L0 -14Z", 0.3f);
        c.Rod(Gold, 1, 1, 0, new(-4, -16, 2), new(-7, -30, 3));
    });

    /// <summary>For guests who watch a rat at dinner.</summary>
    public static Sculpture FoldedChair(int number) => new(c =>
    {
        // The colours go in turns by the remainder: 0, 3 and 6 share the first, 1 and 4 the
        // second, 2 and 5 the third.
        var wood = number % 3 == 0 ? Glaze(new(56, 108, 108)) : number % 3 == 1 ? Glaze(new(122, 110, 98)) : Glaze(new(46, 94, 98));
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(wood, 1.5f, 1.5f, 0, new(side * 17, -88, 2), new(side * 17, 0, 2));
            c.Rod(wood.Lit(-0.1f), 1.5f, 1.5f, 0, new(side * 13.4f, -72, -1.4f), new(side * 13.4f, 0, -1.4f));
        }
        for (var i = 0; i < 3; i++)
            c.Block(wood.Lit(0.06f), new(0, -86 + i * 8, 2.4f), new(34, 5.4f, 1.6f), 0.7f);
        for (var i = 0; i < 4; i++)
            c.Block(wood, new(0, -50 + i * 8, 3), new(32, 6.6f, 1.6f), 0.7f);
        c.Rod(wood.Lit(-0.1f), 1.2f, 1.2f, 0, new(-17, -10, 1), new(17, -10, 1));
    });

    // ---- for Inspector: three times his size, as he is

    /// <summary>His door, with a bell, a lantern and a mat.</summary>
    public static Sculpture SmallDoor { get; } = new(c =>
    {
        c.Cut(Ivory, "M-17 0L-17 -34C-17 -54 17 -54 17 -34L17 0Z", 3, 0.9f);
        c.Cut(Raspberry, "M-13 0L-13 -34C-13 -48.6 13 -48.6 13 -34L13 0Z", 4.4f, 0.7f);
        foreach (var x in new[] { -6.4f, 0, 6.4f })
            c.Rod(Raspberry.Lit(-0.24f), 0.4f, 0.4f, 0, new(x, -43, 2.4f), new(x, -1, 2.4f));
        c.Ring(Gold, new(0, -34, 2.6f), 5, 1);
        c.Ball(new(new(255, 220, 140), Grain.None, 1, 0, 0.8f) { Glow = 0.9f }, new(0, -34, 1.6f), new Vector3(4.6f, 4.6f, 1.4f));
        c.Ball(Gold, new(9, -20, 3.6f), 1.7f);
        c.Block(Gold, new(0, -13, 2.6f), new(12, 4, 1.2f), 0.8f);
        c.Block(Soot, new(0, -13, 3.2f), new(9, 1.5f, 0.6f), 0.3f);
        c.Block(new(new(150, 112, 70), Grain.Cloth, 1, 1.4f), new(0, -0.8f, 12), new(28, 1.6f, 14), 0.6f);
    });

    /// <summary>A matchbox on its end, with shelves: the larder of somebody who tastes for a living.</summary>
    public static Sculpture Larder { get; } = new(c =>
    {
        var card = new Material(new(222, 186, 124), Grain.Paper);
        c.Block(card, new(0, -25, -6.6f), new(34, 50, 1.6f), 0.4f);
        foreach (var side in new[] { -1, 1 })
            c.Block(card.Lit(-0.06f), new(side * 17, -25, 0), new(1.6f, 50, 15), 0.4f);
        // The boards are 1.6 thick, so those at -17 and -33 have their tops at -17.8 and -33.8,
        // where the food is put. The comparison with -49 picks out only the top board, which is
        // lighter.
        foreach (var y in new[] { -0.8f, -17, -33, -50 })
            c.Block(card.Lit(y < -49 ? 0.04f : -0.1f), new(0, y, 0), new(34, 1.6f, 15), 0.4f);
        c.Block(Glaze(new(110, 58, 60)), new(18, -25, 0), new(0.6f, 44, 9), 0.2f);
        using (c.At(-8, -1.8f, 1, 20, scale: 0.42f))
            c.Put(Finds.Cheese);
        using (c.At(7, -17.8f, 1, scale: 0.36f))
            c.Put(Finds.Peanut);
        using (c.At(-7, -17.8f, 1, scale: 0.4f))
            c.Put(Finds.Acorn);
        using (c.At(-6, -33.8f, 1, -16, scale: 0.34f))
            c.Put(Finds.Honey);
        using (c.At(7, -33.8f, 1, 12, scale: 0.5f))
            c.Put(Finds.EggCup);
    });

    /// <summary>A glass shelf on two brackets. A thimble is for a guest.</summary>
    /// <param name="hasGlass">It is still waiting for its guest.</param>
    public static Sculpture SmallBar(bool hasGlass) => new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Gold, new(side * 22, -11.4f, 0), new(2, 1.6f, 20), 0.5f);
            c.Bend(Gold, 0.9f, 0.9f, 0, new(side * 22, 0, -9), new(side * 22, -4, -4), new(side * 22, -11, 6));
        }
        c.Block(new(new(178, 226, 222), Grain.None, 1, 0, 1) { Clear = 0.5f }, new(0, -13.2f, 0), new(62, 2.2f, 22), 0.7f);
        // Bottles stand at -26, -18, -10 and -2, which leaves the right of the shelf free for the
        // glass at 12. The shelf's top is at -13.2 - 1.1 = -14.3.
        foreach (var (i, colour) in new SKColor[] { new(112, 176, 110), new(236, 190, 84), new(98, 150, 206), new(176, 110, 176) }.Index())
            using (c.At(-26 + i * 8, -14.4f, -3))
            {
                c.Turned(Glass(colour), "M0 0L3 0L3 -8L1.2 -11L1.2 -15L0 -15Z", 0.4f);
                c.Turned(Cork, "M0 -14.4L1.2 -14.4L1.5 -17L0 -17Z", 0.3f);
            }
        if (hasGlass)
            using (c.At(12, -14.4f, 2))
                c.Put(Thimble(isFull: false, isOpen: true));
    });

    /// <summary>His glass: upside down the bar is closed.</summary>
    public static Sculpture Thimble(bool isFull, bool isOpen = false) => new(c =>
    {
        // A full glass stands upright whatever isOpen says; an empty one does so only when the bar
        // is open. Turned by 180 the cup would hang 10 below its origin, so the frame is lifted by
        // 10 and the rim comes down to 0.
        if (!isFull && !isOpen)
            using (c.At(0, -10, 0, 0, 180))
                Cup();
        else
        {
            Cup();
            // The drink ends at -9, one below the rim at -10.
            if (isFull)
                c.Turned(new(new(242, 110, 150), Grain.None, 1, 0, 1) { Glow = 0.2f }, "M0 -8L4.8 -8L4.8 -8.8L0 -9Z", 0.2f);
        }

        // Draws in whatever frame is open when it is called, so one shape serves both ways up.
        void Cup()
        {
            c.Turned(Silver, "M0 0L3.4 0C4.2 -0.6 4.6 -4 5.4 -10L4.6 -10L3.6 -2L0 -2Z", 0.3f);
            c.Hoop(Silver.Lit(0.1f), -9.8f, 5.2f, 0.6f);
        }
    });
}
