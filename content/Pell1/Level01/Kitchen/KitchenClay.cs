/*
 * Builds the unmoving clay of the kitchen out of boards, blocks, rods and turned shapes.
 * KitchenRoom lays Wall, SideWall, Flags and Bottles as the room itself, and sets OpenDesk,
 * StairsDown, CellarLeaf and PictureLamp apart as parts of their own. A few shared rectangles tie
 * it together: plaster and mortar are cut by them, tiles are trimmed to them, and frames and
 * niches are built around them. On the back wall y grows downwards and z towards the viewer, with
 * the face of the wall near 0 and the niches at negative z.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// What is built into the kitchen: soft tiles, thick frames, cupboards that no carpenter's rule has seen. It is laid out by the
/// pixels of the back wall, so one of its centimetres is one of them, and whatever can be touched stays where it is.
/// </summary>
internal static partial class KitchenClay
{
    /// <summary>How far the panelled cupboards stand out from the wall.</summary>
    public const float Panelling = 40;

    /// <summary>
    /// Floor repeats the 850 of the Stage in KitchenRoom, just as 290, 1680 and 56 in Wall repeat
    /// its left, right and ceiling, so they have to change together. Dado is the height where
    /// plaster gives way to tiles.
    /// </summary>
    private const float Floor = 850, Dado = 486;

    public static readonly SKRect Window = new(1006, 176, 1176, 470), Alcove = new(848, 552, 1184, Floor),
        Lift = new(1232, 330, 1398, Floor), CellarDoor = new(1468, 402, 1624, Floor), Harbour = new(1470, 182, 1620, 332);

    /// <summary>
    /// This has to stay below the rectangles, because static fields are set in the order of the
    /// text and would still be empty further up. Harbour is not among them: a picture hangs there,
    /// on a whole wall.
    /// </summary>
    private static readonly SKRect[] Openings = [Window, Alcove, Lift, CellarDoor];

    /// <summary>
    /// Each "with" makes a changed copy, so the shared house materials stay as they are for other
    /// rooms. Mortar is derived from the tiles, so a new tile colour carries over to the joints.
    /// </summary>
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.08f) with { Carved = 6 },
        Paint = new(new(132, 146, 116), Grain.Wood) { Carved = 6 },
        Iron = Material.Iron.Lit(0.16f), Plaster = HouseMaterials.KitchenWall with { IsMatt = true, Strength = 0.35f },
        Tile = HouseMaterials.KitchenTiles with { Gloss = 0.3f }, Mortar = HouseMaterials.KitchenTiles.Lit(-0.5f) with { IsMatt = true, Gloss = 0 },
        Shaft = new(new(48, 40, 56), Grain.Plaster, 1, 0.4f) { IsMatt = true }, Flag = HouseMaterials.KitchenFloor with { IsMatt = true, Strength = 0.6f };

    /// <summary>The back wall with all that never moves.</summary>
    public static Sculpture Wall(Cupboards places) => new(c =>
    {
        c.Reach = 70;
        Plastered(c, 290, 1680, 56, Openings);
        Tiled(c, 290, 1680, Openings);
        // The gaps between these four pieces leave room for the coat cupboard, the lift and the
        // cellar door. The window ends at 470 and the alcove begins at 552, so neither breaks a
        // rail that runs from 486 to 510. The numbers do not follow the rectangles by themselves.
        Skirt(c, 286, 412);
        Skirt(c, 560, 1212);
        Skirt(c, 1416, 1454);
        Skirt(c, 1640, 1684);
        c.Board(Wood, new(286, 54, 1684, 82), -4, 16, 7);
        WindowFrame(c);
        StoveNiche(c);
        c.LiftGate(Lift, Wood);
        CellarDoorway(c);
        OnTheWall(c);
        // The cupboards stand out by Panelling, so KitchenRoom converts their places with
        // Stage.FromPicture at that depth before it hands them in.
        BuiltIn(c, places);
    });

    /// <summary>A wall at a side, as it lies in its plane, from the corner towards the viewer.</summary>
    public static Sculpture SideWall(Action<Clay>? door = null, params SKRect[] openings) => new(c =>
    {
        c.Reach = 60;
        Plastered(c, 0, 470, 56, openings);
        Tiled(c, 0, 470, openings);
        // Only the first opening parts the rail. The front door, from 60 to 270, gives pieces from
        // -4 to 40 and from 290 to 480; the door posts are 22 wide and so cover the ends by 2.
        // Without an opening the pattern fails and one piece runs through.
        foreach (var (from, to) in openings is [var hole, ..] ? [(-4f, hole.Left - 20), (hole.Right + 20, 480)] : new[] { (-4f, 480f) })
            Skirt(c, from, to);
        c.Board(Wood, new(-4, 54, 480, 82), -4, 16, 7);
        door?.Invoke(c);
    });

    /// <summary>Flags on the floor, as they lie in its plane.</summary>
    public static Sculpture Flags { get; } = new(c =>
    {
        const float size = 116;
        c.Reach = 24;
        // The dark bed below the flags. Its centre is at -14 and it is 16 thick, so its top lies
        // at -6, under the faces of the flags at 3 to 7, and shows in the joints.
        c.Block(Flag.Lit(-0.55f), new(985, 260, -14), new(1420, 560, 16), 1);
        for (var row = 0; row < 5; row++)
            for (var column = -1; column < 13; column++)
            {
                // Even rows are shifted by about 10 and odd ones by about 58, so that joints do
                // not run on from row to row. Column -1 fills the left edge that this shift would
                // lay bare.
                var r = Paths.Rect(290 + column * size + (row % 2 + 0.2f) * size * 0.42f, row * size - 10, size - 5, size - 5);
                var dice = new Dice(r);
                c.Board(Flag.Lit(dice.Between(-0.09f, 0.07f)), r, -14, dice.Between(3, 7), 9, lean: 0.7f);
            }
    });

    /// <summary>The front door from inside, in its plane. The night stands in its upper panels.</summary>
    public static void FrontDoor(Clay c)
    {
        var paint = Material.Painted.Of(new(78, 118, 116)) with { Carved = 6 };
        c.Board(paint.Lit(-0.08f), FrontDoorLeaf, -22, -10, 3, lean: 0);
        var each = FrontDoorLeaf.Shrink(15);
        for (var i = 0; i < 6; i++)
        {
            // FrontDoorPanes repeats this shrinking, grid and inset. If one changes without the
            // other, the night no longer fits its frames.
            var cell = each.Cell(i, 2, 3, 14);
            c.Framed(paint.Lit(0.06f), cell.Shrink(5), 8, -12, -5, 4);
            // Cells 0 and 1 are the upper row and stay without a wooden panel, since KitchenRoom
            // paints the glass there.
            if (i > 1)
                c.Board(paint.Lit(0.03f), cell.Shrink(14), -12, -3, 6);
        }
        // The posts stand wholly outside the leaf and begin 6 above it, so that they run up behind
        // the lintel, which comes out to 19 against their 14.
        foreach (var x in new[] { FrontDoorLeaf.Left - 22, FrontDoorLeaf.Right })
            c.Board(paint.Lit(0.12f), Paths.Rect(x, FrontDoorLeaf.Top - 6, 22, FrontDoorLeaf.Height + 6), -4, 14, 8, lean: 0.2f);
        c.Board(paint.Lit(0.16f), new(FrontDoorLeaf.Left - 28, FrontDoorLeaf.Top - 26, FrontDoorLeaf.Right + 28, FrontDoorLeaf.Top), -4, 19, 9, lean: 0.3f);
        c.Board(Material.Brass.Lit(-0.2f), Paths.Rect(FrontDoorLeaf.Left + 3, 608, 13, 54), -10, -5, 4, lean: 0);
        c.Ball(Material.Brass, new(FrontDoorLeaf.Left + 10, 622, 4), 11);
    }

    /// <summary>
    /// Measured in the plane of the side wall. KitchenRoom also gives it to SideWall as the
    /// opening, so the hole and the door agree.
    /// </summary>
    public static readonly SKRect FrontDoorLeaf = new(60, 330, 270, Floor);

    public static IEnumerable<SKRect> FrontDoorPanes => Enumerable.Range(0, 2).Select(i => FrontDoorLeaf.Shrink(15).Cell(i, 2, 3, 14).Shrink(5));

    /// <summary>Puts a thing on its ground, as high as it is to be seen.</summary>
    private static void Put(Clay c, Sculpture thing, float x, float y, float z, float high, float turn = 0)
    {
        // The thing is measured unturned, then scaled and shifted so that the middle of its lower
        // edge comes to x and y. If its bounds are 40 high with MidX 20 and Bottom 5, a height of
        // 80 gives scale 2 and an origin at x - 40, y - 10. It must have some height, as that is
        // the divisor.
        var bounds = thing.Seen(0, 0).Bounds;
        var scale = high / bounds.Height;
        using (c.At(x - bounds.MidX * scale, y - bounds.Bottom * scale, z, turn, scale: scale))
            c.Put(thing);
    }

    /// <summary>Plaster above, mortar below, and a hand that has gone over both.</summary>
    private static void Plastered(Clay c, float left, float right, float top, SKRect[] openings)
    {
        c.Board(Plaster, new(left, top, right, Dado + 14), -110, -2, 1, lean: 0);
        // The lumps are 116 by 108 but set only 96 by 88 apart, so they overlap by 20 and leave no
        // gaps when tilted. Their faces come to between -2 and 1, just at or before the flat board
        // behind.
        for (var x = left; x < right; x += 96)
            for (var y = top; y < Dado; y += 88)
            {
                // Not a place on the wall, only four numbers to make the dice from.
                var dice = new Dice(new SKRect(x, y, right, 1));
                using (c.At(x + 48, y + 44, dice.Between(-10, -7), dice.Between(-2.4f, 2.4f), dice.Between(-2.4f, 2.4f), dice.Between(-14, 14)))
                    c.Block(Plaster, default, new(116, 108, 16), 7, 14);
            }
        // The window is cut right through the board, which is 110 deep, so that the night
        // KitchenRoom paints at -60 can be seen. The other holes stop at -96 and keep a back of
        // 14, on which the tiles of the stove niche sit.
        foreach (var hole in openings)
            c.Board(Plaster.Lit(-0.1f), hole, hole == Window ? -200 : -96, 50, 2, cut: true);
        c.Board(Mortar, new(left, Dado, right, Floor), -110, -2, 1, lean: 0);
        // The mortar is laid after the plaster was cut, so it needs cuts of its own. They go 40
        // below the floor, so that no rim is left at the foot of a door.
        foreach (var hole in openings)
            c.Board(Mortar.Lit(0.2f), hole with { Bottom = Floor + 40 }, -96, 50, 2, cut: true);
    }

    /// <summary>Pillows of glazed clay. One in a while somebody has painted with a flower.</summary>
    private static void Tiled(Clay c, float left, float right, SKRect[] openings)
    {
        const float size = 52;
        for (var row = 0; row < 7; row++)
            for (var column = 0; left + column * size < right; column++)
            {
                // The seventh row begins at 820 and would end below the floor, so it is cut off at
                // 850.
                var r = new SKRect(left + column * size + 1.6f, 508 + row * size, left + column * size + size - 1.6f, MathF.Min(Floor, 508 + row * size + size - 3.2f));
                var whole = r.Width;
                // A hole that begins more than 12 below the top of a tile shortens it; otherwise
                // the tile gives way sideways. Beside the alcove, a tile from 811.6 to 860.4 ends
                // at 848. One wholly inside gets its left edge set to its right one, and with no
                // width left it is dropped below.
                foreach (var hole in openings)
                    if (r.IntersectsWith(hole))
                        r = hole.Top > r.Top + 12 ? r with { Bottom = hole.Top } : r.Left < hole.Left ? r with { Right = hole.Left } : r with { Left = MathF.Min(r.Right, hole.Right) };
                if (r.Width < 8 || r.Height < 8)
                    continue;
                var dice = new Dice(r);
                var glaze = Tile.Lit(dice.Between(-0.13f, 0.1f));
                var front = dice.Between(4, 7);
                c.Board(glaze, r, -6, front, 7, lean: 1.1f);
                // Only tiles of uncut width may carry a flower. The sum picks column 5 in row 0, 7
                // in row 1 and 9 in row 2, and then each eleventh along the row, so the flowers
                // run in slants.
                if (r.Width == whole && (row * 5 + column * 3) % 11 == 4)
                    c.TileFlower(r.MidX, r.MidY, front, 1);
            }
    }

    /// <summary>The rail between plaster and tiles.</summary>
    private static void Skirt(Clay c, float from, float to) => c.Board(Wood.Lit(0.04f), new(from, Dado, to, Dado + 24), -4, 15, 7, lean: 0);

    private static void WindowFrame(Clay c)
    {
        // These strips line the cut in the wall back to -60, where the painted night stands, and
        // hide the raw plaster.
        foreach (var x in new[] { Window.Left - 2, Window.Right - 4 })
            c.Board(Wood.Lit(-0.16f), Paths.Rect(x, Window.Top, 6, Window.Height), -60, 2, 2, lean: 0);
        foreach (var y in new[] { Window.Top - 2, Window.Bottom - 4 })
            c.Board(Wood.Lit(-0.1f), Paths.Rect(Window.Left, y, Window.Width, 6), -60, 2, 2, lean: 0);
        var bars = Wood.Lit(-0.1f);
        c.Board(bars, Paths.Rect(Window.MidX - 6, Window.Top, 12, Window.Height), -50, -38, 5, lean: 0.3f);
        // Two crossbars, at a third and two thirds of the height. They lie 1 further forward than
        // the upright, so that the faces do not coincide where they cross.
        for (var i = 1; i < 3; i++)
            c.Board(bars, Paths.Rect(Window.Left, Window.Top + Window.Height * i / 3 - 5, Window.Width, 11), -49, -37, 5, lean: 0.5f);
        foreach (var x in new[] { Window.Left, Window.Right - 9 })
            c.Board(bars, Paths.Rect(x, Window.Top, 9, Window.Height), -50, -37, 4, lean: 0);
        foreach (var y in new[] { Window.Top, Window.Bottom - 9 })
            c.Board(bars, Paths.Rect(Window.Left, y, Window.Width, 9), -50, -37, 4, lean: 0);
        c.Board(Wood, new(Window.Left - 25, Window.Top - 8, Window.Left, Window.Bottom + 4), -2, 15, 7);
        c.Board(Wood.Lit(0.03f), new(Window.Right, Window.Top - 8, Window.Right + 25, Window.Bottom + 4), -2, 15, 7);
        c.Board(Wood.Lit(0.07f), new(Window.Left - 34, Window.Top - 32, Window.Right + 34, Window.Top), -2, 20, 9);
        // The sill reaches from the bars at -50 out to 36, which gives the bottles at z 16
        // something to stand on.
        c.Board(Wood.Lit(0.12f), new(Window.Left - 36, Window.Bottom, Window.Right + 36, Window.Bottom + 22), -50, 36, 9);
    }

    /// <summary>What Grandmother's cordials left behind. The moon lights them from behind.</summary>
    /// <param name="glow">How much of it comes through.</param>
    public static Sculpture Bottles(float glow) => new(c =>
    {
        // KitchenNight.Beam has its own list of coloured spots, so a bottle that is moved or
        // recoloured here does not take its light on the floor along.
        foreach (var (x, size, color, isRound) in new (float, float, SKColor, bool)[]
        {
            (1000, 0.9f, new(214, 66, 58), true), (1030, 1.18f, new(66, 160, 112), false), (1062, 0.82f, new(232, 158, 54), true),
            (1134, 1.02f, new(96, 120, 214), false), (1164, 0.86f, new(206, 84, 140), true),
        })
            using (c.At(x, Window.Bottom, 16, scale: size))
            {
                var glass = new Material(color, Grain.None, 1, 0, 0.7f) { Clear = 0.4f, Glow = glow };
                // Half an outline, turned about its axis. The foot is at y 0, so a bottle of any
                // size still stands on the sill. Each cork begins 1 below the rim of the neck, so
                // that no gap shows.
                c.Turned(glass, isRound ? "M0 0L9 0C17 -6 17 -22 7 -28L5 -31L5 -41L0 -41Z" : "M0 0L11 0L12 -3L12 -30C12 -36 5 -36 5 -42L5 -53L0 -53Z", 1.4f);
                c.Turned(Makings.Cork, isRound ? "M0 -40L4.4 -40L5 -47L0 -47Z" : "M0 -52L4.4 -52L5 -59L0 -59Z", 1);
            }
    });

    /// <summary>Stove and writing desk, before tiles that were cheaper.</summary>
    private static void StoveNiche(Clay c)
    {
        for (var row = 0; row < 7; row++)
            for (var column = 0; column < 8; column++)
            {
                // Eight columns of 42 fill the alcove's width of 336, and seven rows of 42.6 its
                // height of 298. Another size of alcove needs other steps.
                var r = Paths.Rect(Alcove.Left + column * 42 + 1, Alcove.Top + row * 42.6f + 1, 40, 40.6f);
                c.Board(Tile.Lit(new Dice(r).Between(-0.3f, -0.14f)), r, -98, -88 + new Dice(r).Between(-1.5f, 1.5f), 6, lean: 1.2f);
            }
        c.Board(Flag.Lit(-0.14f), new(Alcove.Left, Floor - 1, Alcove.Right, Floor + 2), -96, -2, 1, lean: 0);
        c.Bend(Material.Copper, 5.6f, 5.6f, 0, new(878, 540, -60), new(878, 588, -60), new(878, 654, -60));
        // The thinner pipe starts at the middle point of the thicker one, so its open end is
        // hidden inside; the brass ball closes the other end.
        c.Bend(Material.Copper, 4.6f, 4.6f, 0, new(878, 588, -60), new(944, 587, -56), new(953, 590, -56), new(953, 604, -56));
        c.Ball(Material.Brass, new(953, 603, -56), new Vector3(6.4f, 5, 6.4f));
        c.Ball(Material.Brass, new(878, 616, -53), 8);
        using (c.At(937, Floor - 1, -42, scale: 2.3f))
            c.Put(HouseFurniture.Range);
        // OpenDesk repeats this place, turn and scale. They must stay alike, or the desk jumps
        // when its roof goes up.
        using (c.At(1108, Floor - 1, -42, -4, scale: 2.25f))
            c.Put(HouseFurniture.LetterDesk.Whole());
        foreach (var x in new[] { Alcove.Left - 20, Alcove.Right - 2 })
            c.Board(Wood.Lit(-0.02f), Paths.Rect(x, Alcove.Top, 22, Alcove.Height), -4, 16, 8, lean: 0.2f);
        c.Board(Wood.Lit(0.08f), new(Alcove.Left - 26, Alcove.Top - 24, Alcove.Right + 26, Alcove.Top + 12), -4, 36, 12, lean: 0.25f);
    }

    /// <summary>The writing desk in its niche, its roof up.</summary>
    public static Sculpture OpenDesk { get; } = new(c =>
    {
        using (c.At(1108, Floor - 1, -42, -4, scale: 2.25f))
            c.Put(HouseFurniture.LetterDesk.Whole(1));
    });

    /// <summary>The shut door, below the box that takes its iron shutter in.</summary>
    private static void CellarDoorway(Clay c)
    {
        c.PlankDoor(CellarDoor, Material.Oak, Wood.Lit(0.02f), Iron);
        foreach (var x in new[] { CellarDoor.Left - 6, CellarDoor.Right - 2 })
            c.Board(Iron.Lit(-0.06f), Paths.Rect(x, CellarDoor.Top, 8, CellarDoor.Height), 6, 17, 3, lean: 0);
        c.Board(Iron.Lit(0.06f), new(CellarDoor.Left - 18, CellarDoor.Top - 24, CellarDoor.Right + 18, CellarDoor.Top + 10), -4, 34, 11, lean: 0.5f);
    }

    /// <summary>What lies behind the cellar door, to be seen through its opening: bricks, steps, and a rail that goes down.</summary>
    public static Sculpture StairsDown { get; } = new(c =>
    {
        const float deep = 330;
        var (left, right) = (CellarDoor.Left, CellarDoor.Right);
        c.Reach = 60;
        c.Block(Shaft, new(left + 78, 700, -deep), new(200, 700, 10), 1);
        c.Block(Wood.Lit(-0.3f), new(left + 78, CellarDoor.Top - 2, -deep / 2), new(170, 8, deep), 2);
        for (var row = 0; row < 17; row++)
            for (var i = -1; i < 6; i++)
            {
                // Bricks of 31 by 59 at steps of 34 and 62 leave joints of 3. Odd rows go half a
                // brick further back: centres at -31 and -93 in one row, -62 and -124 in the next.
                var (y, z) = (CellarDoor.Top + 17 + row * 34, -i * 62f - 31 - row % 2 * 31);
                if (z > -4)
                    continue;
                var dice = new Dice(new SKRect(y, z, y + 1, z + 1));
                // The part with z darkens the bricks with depth, by about 0.37 at -310; steps and
                // posts darken in the same way.
                c.Block(HouseMaterials.CellarBrick.Lit(dice.Between(-0.14f, 0.06f) + z * 0.0012f) with { IsMatt = true, Strength = 0.5f },
                    new(right + 8 + dice.Between(-1.6f, 1.6f), y, z), new(14, 31, 59), 6);
            }
        // Each step is 13 lower and 50 further back than the last, but 20 thick and 54 deep, so
        // they overlap and no light falls between them.
        for (var i = 0; i < 6; i++)
            c.Block(Wood.Lit(-0.06f - i * 0.09f), new(left + 78, Floor + 12 + i * 13, -24 - i * 50), new(164, 20, 54), 5);
        // The tops of the posts sink by 0.7 for each unit of depth, as the handrail below does
        // over its whole length. Change both slopes together, or the posts come away from the
        // rail.
        for (var z = -16f; z > -deep; z -= 40)
            c.Rod(Wood.Lit(0.02f + z * 0.0012f), 4, 4, 0, new(right - 10, Floor - 208 - z * 0.7f, z), new(right - 10, Floor + 20, z));
        c.Rod(Wood.Lit(0.1f), 8, 8, 0, new(right - 10, Floor - 212, 4), new(right - 10, Floor - 212 + deep * 0.7f, -deep));
    });

    /// <summary>The cellar door, wide open: one looks at its inside.</summary>
    public static Sculpture CellarLeaf { get; } = new(c =>
    {
        c.Reach = 40;
        // The leaf stands at right angles to the wall, so its four planks follow each other along
        // z. The remainder gives 0, 3, 2, 1, and so shades of -0.14, -0.02, -0.06 and -0.10, which
        // sets the planks apart without dice.
        for (var i = 0; i < 4; i++)
            c.Block(Material.Oak.Lit(i * 7 % 4 * 0.04f - 0.14f) with { Carved = 6 }, new(CellarDoor.Right + 6, CellarDoor.MidY, 16 + i * 31), new(11, CellarDoor.Height, 29.6f), 4);
        foreach (var y in new[] { CellarDoor.Top + 66, CellarDoor.Top + 342 })
        {
            c.Block(Iron, new(CellarDoor.Right, y, 60), new(5, 14, 112), 2);
            for (var i = 0; i < 4; i++)
                c.Ball(Iron.Lit(0.2f), new(CellarDoor.Right - 3, y, 16 + i * 30), new Vector3(2, 3.6f, 3.6f));
        }
    });

    /// <summary>A clock, a switch, the rail for the pans, and the frame of the harbour.</summary>
    private static void OnTheWall(Clay c)
    {
        c.Dial(new(342, 320, 6), 31, Makings.Brass, 9.7f / 12, 0.7f);
        c.Board(Iron, Paths.Rect(1645, 512, 28, 58), 5, 11, 5, lean: 1);
        c.Ball(Material.Brass, new(1659, 538, 14), 7);
        // KitchenRoom hangs the pans at 1250, 1318 and 1384, so the rail has to span these.
        c.Rod(Iron with { Gloss = 0.4f }, 5, 5, 0, new(1216, 153, 14), new(1316, 150, 14), new(1416, 152, 14));
        foreach (var x in new[] { 1226f, 1406 })
            c.Rod(Iron, 4, 4, 0, new(x, 152, -4), new(x, 152, 14));
        c.Framed(Material.Gilt.Lit(0.04f), Harbour.Shrink(13), 17, -2, 11, 6);
        // The picture is 150 square, so 69 from its middle puts a knob 6 inside each corner.
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Ball(Material.Gilt.Lit(0.16f), new(Harbour.MidX + x * 69, Harbour.MidY + y * 69, 11), new Vector3(10, 10, 6));
        PictureLamp(c);
    }

    /// <summary>
    /// Used twice: once for the wall, and again by KitchenRoom, which lays the same lamp with a
    /// glow as a part of its own. Both take their place from Harbour and so coincide.
    /// </summary>
    public static void PictureLamp(Clay c)
    {
        c.Bend(Material.Brass.Lit(-0.2f), 3, 3, 0, new(Harbour.MidX, Harbour.Top + 4, 10), new(Harbour.MidX, Harbour.Top - 14, 16), new(Harbour.MidX, Harbour.Top - 15, 28));
        c.Rod(Material.Brass, 7, 7, 0, new(Harbour.MidX - 34, Harbour.Top - 12, 30), new(Harbour.MidX + 34, Harbour.Top - 12, 30));
    }
}
