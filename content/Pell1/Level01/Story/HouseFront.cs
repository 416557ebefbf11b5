/*
 * Models a house front in clay as separate sculptures: the wall with its window, a porch and a
 * shut door, and beside them a row of firs. Front is the one recipe for House and HouseAwake,
 * which differ in what fills the window. The parts fit together because they take their places
 * from the rectangles Door and Window and their depths from Wall, so moving one of these moves
 * what hangs on it, while posts, roof and name plate have fixed places. Irregular boards, stones
 * and trees come from Dice, drawn in a fixed order: an added draw shifts those that follow.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The front of Harrow House in clay, laid out by the pixels of its wall: boards, a window, a porch, and a door with too many locks.</summary>
internal static class HouseFront
{
    /// <summary>How far the wall stands from the back of the picture.</summary>
    public const float Wall = 60;

    /// <summary>
    /// Board is the height of one row of clapboards; Foot is where the wood ends and the bricks
    /// take over.
    /// </summary>
    private const float Left = 700, Right = 2000, Foot = 722, Board = 46;

    /// <summary>
    /// Static fields are set in textual order, so these and the materials stand above the
    /// sculptures whose recipes read them.
    /// </summary>
    public static readonly SKRect Door = new(1080, 270, 1280, 720), Window = new(1560, 250, 1770, 520);

    private static readonly Material Boards = new(new(108, 122, 142), Grain.Wood, 0.3f) { IsMatt = true }, Trim = new(new(186, 190, 196), Grain.Wood) { Carved = 7 },
        Paint = new(new(74, 116, 116), Grain.Wood) { Carved = 6 }, Stone = new(new(126, 130, 150), Grain.Stone, 1, 0.35f) { IsMatt = true },
        Slate = new(new(78, 86, 128), Grain.Stone, 1, 0.3f) { IsMatt = true }, Pane = new(new(44, 58, 112), Grain.None, 1, 0, 0.7f), Brass = Material.Brass, Curtain = new(new(150, 88, 104), Grain.Cloth);

    /// <summary>His shadow from the side: a bald head, a large nose and a beard. The other one is the arm with which he holds up a magnifier.</summary>
    private const string Grandfather = "M-74 122C-76 96 -66 76 -40 70C-44 68 -50 62 -50 54C-55 46 -53 36 -48 29C-56 29 -60 23 -54 18C-50 15 -47 14 -46 11C-58 13 -64 4 -57 -4"
        + "C-53 -9 -47 -11 -43 -15C-47 -19 -46 -23 -42 -27C-40 -50 -20 -63 3 -63C27 -63 42 -46 42 -25C51 -23 55 -12 50 -5C56 2 54 14 46 18C48 27 41 33 33 33C31 42 33 48 38 54C62 60 80 80 82 122Z",
        Arm = "M-44 122C-66 112 -86 90 -93 66C-99 62 -101 52 -95 46C-88 40 -76 43 -74 52C-73 58 -75 62 -78 65C-72 78 -62 84 -46 84Z";

    /// <summary>
    /// The window glows by itself, so that the matt figures cut out before it read as shadows.
    /// </summary>
    private static readonly Material Lamplight = new(new(255, 186, 104), Grain.None) { Glow = 0.7f }, Shadow = new(new(62, 34, 56), Grain.None) { IsMatt = true };

    public static Sculpture House { get; } = Front(isAwake: false);

    /// <summary>With somebody behind the window.</summary>
    public static Sculpture HouseAwake { get; } = Front(isAwake: true);

    private static Sculpture Front(bool isAwake) => new(c =>
    {
        c.Reach = 60;
        Clapboards(c);
        using (c.At(0, 0, Wall + 6))
            c.Bricked(Stone.Lit(-0.12f), new(Left - 8, Foot + 4, Right, 802), 92, 40, odd: 60);
        // Covers two joints: it spans 700 to 728, while the lowest clapboards end near 702 and the
        // bricks begin at 726. It also stands 10 farther out than the bricks.
        c.Board(Trim.Lit(-0.08f), new(Left - 12, Foot - 22, Right, Foot + 6), Wall - 20, Wall + 16, 8, lean: 0);
        c.Board(Trim, new(Left - 6, -60, Left + 28, Foot - 18), Wall - 20, Wall + 10, 8);
        // The frame is drawn out to 782, so that its bottom bar falls behind the porch's top step
        // (720 to 800, coming forward to 110) and does not cross the threshold.
        c.Framed(Trim.Lit(0.04f), Door with { Bottom = Foot + 60 }, 30, Wall - 10, Wall + 12, 9);
        c.Board(isAwake ? Lamplight : Pane, Window, Wall - 12, Wall + 3, 2, lean: 0);
        if (isAwake)
            using (c.At(Window.MidX + 22, 412, Wall + 3, scale: 0.92f))
            {
                c.Cut(Shadow, Grandfather, 3, 1);
                c.Cut(Shadow, Arm, 3, 1);
                c.Ring(Shadow, new(-47, -13, 0), 8, 1.6f);
                // The handle ends at y = 18, where the rim of the ring around (-89, 0) with its
                // radius of 17 begins; move the two together.
                c.Rod(Shadow, 2.6f, 2.6f, 0, new(-86, 48, 0), new(-88, 18, 0));
                c.Ring(Shadow, new(-89, 0, 0), 17, 2.8f);
            }
        // Four folds on each side. With a side of 1 their tops lie 102, 89, 76 and 63 from the
        // middle and their feet 104, 98, 92 and 86, so the cloth is spread above and drawn aside
        // below.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Rod(Curtain.Lit(i % 2 * 0.1f), 8 - i * 0.6f, 8 - i, 3, new(Window.MidX + side * (102 - i * 13), Window.Top + 4, Wall + 2), new(Window.MidX + side * (104 - i * 6), Window.Bottom - 4, Wall + 2));
        Bars(c);
        c.Framed(Trim, Window, 24, Wall - 10, Wall + 20, 8);
        c.Board(Trim.Lit(0.1f), new(Window.Left - 42, Window.Bottom + 18, Window.Right + 42, Window.Bottom + 38), Wall - 10, Wall + 40, 8);
        c.Board(Brass.Lit(-0.08f), new(1332, 418, 1396, 464), Wall - 4, Wall + 7, 5);
        // 1364 and 441 are the middle of the plate above, (1332 + 1396) / 2 and (418 + 464) / 2.
        // Starting 1 behind its front leaves no gap beneath the bird.
        using (c.At(1364, 441, Wall + 6, scale: 0.34f))
            c.Cut(Makings.Dark, Engraving.SwallowOutline, 8, 1);
    });

    /// <summary>Three steps, four posts' worth of patience, and a small roof of slates.</summary>
    public static Sculpture Porch { get; } = new(c =>
    {
        // The depth from which posts, caps and roof are measured, so the porch can be made deeper
        // here; the steps have depths of their own.
        const float front = 312;
        c.Reach = 60;
        // Each lower step is 34 wider on both sides, 27 lower and 46 farther out, with one stone
        // more. The top one has 3 stones from 1020 to 1340 and starts at 720, the bottom of the
        // door; the lowest has 5 from 952 to 1408.
        for (var i = 2; i >= 0; i--)
            Step(c, new(Door.Left - 60 - i * 34, 720 + i * 27, Door.Right + 60 + i * 34, 800), 110 + i * 46, 3 + i);
        foreach (var x in new[] { 926f, 1396 })
        {
            c.Board(Trim, new(x, 150, x + 32, 800), front - 34, front - 4, 10, lean: 0.2f);
            c.Board(Trim.Lit(0.06f), new(x - 8, 152, x + 40, 178), front - 42, front + 4, 8);
            c.Board(Trim.Lit(-0.04f), new(x - 8, 770, x + 40, 800), front - 42, front + 4, 8);
        }
        c.Board(Trim.Lit(0.02f), new(876, 106, 1480, 152), Wall, front + 8, 12, lean: 0.1f);
        // Rows are 32 apart but slates 42 high, so neighbours overlap by 10, and each higher row
        // lies 34 farther back. The odd row is shifted by 22, about half a slate, so that the
        // joints do not line up.
        for (var row = 2; row >= 0; row--)
            for (var i = 0; i < 15; i++)
            {
                var tile = Paths.Rect(852 + (row & 1) * 22 + i * 43, 74 - row * 32, 41, 42);
                // The dice are made from the slate's own rectangle, so its shade belongs to its
                // place and not to the order of the loop.
                c.Board(Slate.Lit(new Dice(tile).Between(-0.12f, 0.1f)), tile, front - 20 - row * 34, front + 18 - row * 34, 9, lean: 2);
            }
    });

    /// <summary>The door of a man who puts a lock on everything.</summary>
    public static Sculpture ShutDoor { get; } = new(c =>
    {
        c.Reach = 30;
        c.Board(Paint, Door.Shrink(2), Wall - 26, Wall - 8, 4, lean: 0);
        // Three rows of two panels. The columns run from 1102 to 1171 and from 1189 to 1258, which
        // leaves 22 at both edges of the door and 18 between them. The row number lightens the
        // lower panels a little.
        foreach (var (row, top, bottom) in new[] { (0, 296f, 420f), (1, 446, 560), (2, 586, 700) })
            foreach (var x in new[] { Door.Left + 22, Door.MidX + 9 })
            {
                var panel = new SKRect(x, top, x + 69, bottom);
                c.Framed(Paint.Lit(0.1f), panel.Shrink(4), 6, Wall - 10, Wall - 3, 3);
                c.Board(Paint.Lit(row * 0.03f - 0.05f), panel.Shrink(9), Wall - 12, Wall - 4, 5);
            }
        foreach (var (y, size) in new[] { (360f, 11f), (410, 8), (628, 10) })
            Keyhole(c, Door.Right - 14, y, size);
        c.Board(Material.Steel, new(Door.Right - 76, 446, Door.Right - 6, 462), Wall - 8, Wall, 4);
        // The knob sits at 454, the middle of the bar from 446 to 462.
        c.Ball(Material.Steel.Lit(0.2f), new(Door.Right - 62, 454, Wall + 2), new Vector3(9, 9, 7));
        // Dividing by the padlock's own height makes it 44 high here, whatever size it was
        // modelled in.
        using (c.At(Door.Right - 22, 320, Wall - 2, scale: 44 / Finds.Padlock.Bounds.Height))
            c.Put(Finds.Padlock);
        c.Ball(Brass, new(Door.MidX, 384, Wall), new Vector3(9, 9, 7));
        // With a radius of 20 around 404 the ring's top is at 384, the middle of the ball above,
        // so it seems to hang from it.
        c.Ring(Brass.Lit(0.06f), new(Door.MidX, 404, Wall + 2), 20, 4);
        c.Ball(Brass.Lit(0.1f), new(Door.Right - 16, 520, Wall + 2), new Vector3(10, 10, 9));
    });

    /// <summary>Stones side by side, worn by whoever came to this door.</summary>
    private static void Step(Clay c, SKRect r, float front, int stones)
    {
        // A dark block behind the stones shows through the joints. It must stay behind the most
        // sunken stone: its top is 5 lower where stones drop by up to 2, and its front 7 back
        // where they recede by up to 4.
        c.Board(Stone.Lit(-0.5f), r with { Top = r.Top + 5 }, Wall - 4, front - 7, 4, lean: 0);
        var (dice, left) = (new Dice(r), r.Left);
        for (var i = 1; i <= stones; i++)
        {
            // Inner joints stray up to 16 from an even division, while the last stone ends exactly
            // at the edge. The narrowest share, 456 / 5 = 91 on the lowest step, still leaves at
            // least 59 for a stone.
            var right = i == stones ? r.Right : r.Left + r.Width * i / stones + dice.Between(-16, 16);
            c.Board(Stone.Lit(dice.Between(-0.1f, 0.1f)), new(left + 1.6f, r.Top + dice.Between(0, 2), right - 1.6f, r.Bottom), Wall - 4, front + dice.Between(-4, 2), 8, lean: 0.3f);
            left = right;
        }
    }

    private static void Clapboards(Clay c)
    {
        c.Board(Boards.Lit(-0.5f), new(Left, -60, Right, Foot), Wall - 30, Wall - 12, 1, lean: 0);
        // Rows are counted from the bottom up. The last is row 16, as 16 * 46 = 736 is below 762;
        // its top at -80 lies above the backing's edge at -60.
        for (var row = 0; row * Board < Foot + 40; row++)
        {
            var (y, dice) = (Foot - 20 - (row + 1) * Board, new Dice(new SKRect(row, 0, 1, 1)));
            // The first board starts up to 300 outside the wall and is cut off at Left, so the
            // joints differ from row to row.
            for (var x = Left - dice.Between(0, 300); x < Right;)
            {
                var to = x + dice.Between(520, 900);
                var r = new SKRect(MathF.Max(x, Left) + 0.8f, y + 0.8f, MathF.Min(to, Right) - 0.8f, y + Board - 0.8f);
                // Must come before the check below: skipping a sliver without moving on would
                // repeat the same x without end.
                x = to;
                // Slivers under 12 wide are left out, and the dark backing shows there.
                if (r.Width < 12)
                    continue;
                c.Board(Boards.Lit(dice.Between(-0.1f, 0.08f)), r, Wall - 18, Wall + dice.Between(-2, 1), 7, lean: 0.12f);
            }
        }
    }

    private static void Bars(Clay c)
    {
        const float transom = 68;
        // The uprights stand 36 to either side of the middle and so part the strip above the
        // crossbar into 69, 72 and 69.
        foreach (var x in new[] { -36f, 36 })
            c.Board(Trim.Lit(0.06f), Paths.Rect(Window.MidX + x - 4, Window.Top, 8, transom), Wall + 1, Wall + 16, 4, lean: 0.3f);
        c.Board(Trim.Lit(0.03f), Paths.Rect(Window.Left, Window.Top + transom - 5, Window.Width, 10), Wall + 1, Wall + 15, 4, lean: 0.3f);
    }

    private static void Keyhole(Clay c, float x, float y, float size)
    {
        c.Ball(Brass, new(x, y, Wall - 3), new Vector3(size, size * 1.3f, 4));
        c.Ball(Makings.Dark, new(x, y - size * 0.2f, Wall + 1), new Vector3(size * 0.3f, size * 0.3f, 1.4f));
        // For a size of 10 the slot runs from y - 1 to y + 7: it starts inside the round hole and
        // ends well within the plate, which reaches 13 down.
        c.Board(Makings.Dark, Paths.Rect(x - size * 0.14f, y - size * 0.1f, size * 0.28f, size * 0.8f), Wall - 1, Wall + 2, 0.6f, lean: 0);
    }
}

/// <summary>Firs behind the garden, darker the farther they stand.</summary>
internal static class GardenFirs
{
    public static Sculpture Row { get; } = new(c =>
    {
        c.Reach = 60;
        var dice = new Dice(new SKRect(3, 1, 4, 1));
        // Steps of 62 to 104 give 8 to 13 trees between -60 and 720, where the house wall has
        // already begun. Every second one stands 90 farther back, 12 higher and a tenth smaller,
        // in a bluer green.
        for (var (i, x) = (0, -60f); x < 720; i++, x += dice.Between(62, 104))
        {
            var far = i % 2;
            using (c.At(x, 806 - far * 12, -40 - far * 90 + dice.Between(0, 30), roll: dice.Between(-2, 2), scale: dice.Between(0.85f, 1.25f) * (1 - far * 0.1f)))
                Fir(c, new Material(far == 1 ? new(44, 58, 112) : new(40, 66, 92), Grain.Cloth) { IsMatt = true });
        }
    });

    private static void Fir(Clay c, Material green)
    {
        c.Rod(Material.Oak.Lit(-0.4f), 9, 8, 0, new(0, 0, 0), new(0, -60, 0));
        // Four cones, 52 apart and scaled 1, 0.81, 0.62 and 0.43. The lowest reaches up to -138
        // while the next begins at -86, so each covers the tip below. Turn and alternating tilt
        // keep them from looking stacked.
        for (var i = 0; i < 4; i++)
            using (c.At(0, -34 - i * 52, 0, turn: i * 40, roll: i % 2 * 3 - 1.5f, scale: 1 - i * 0.19f))
                c.Turned(green.Lit(i * 0.03f), "M0 0L58 0C64 -4 62 -10 56 -16L12 -92L0 -104Z", 6);
    }
}
