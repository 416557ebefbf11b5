/*
 * Models the station's fences, kiosk, roof and shed as sculptures measured in pixels of the
 * finished picture. Built shifts picture point (960, 620) to the origin and shrinks by Pixel, and
 * Build puts the sculpture back on that point at 1 / Pixel, so the two cancel out. Sheet makes the
 * corrugated tin shared by the fences, the gate leaves and the shed door. Leaf and ShedDoor are
 * modelled once and hung at different angles, which gives the open and the closed state. In these
 * measures y grows downwards and z grows towards the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>
/// What somebody built here once, and has mended since: fences and sheds of old tin, a kiosk, and one long roof. Places are the pixels
/// of the room's picture, as far away as the front of the kiosk.
/// </summary>
internal static class StationBuildings
{
    /// <summary>
    /// Pixel turns picture pixels into sculpture units: x 1400 becomes (1400 - 960) / 2.3 = 191.3,
    /// and Build brings it back to 1400. Built and Build must use the same Pixel and Horizon, or
    /// the buildings slide away from their places. Kiosk and roof posts stand on Soil.
    /// </summary>
    private const float Pixel = 1 / 2.3f, Horizon = 620, Soil = 790;

    /// <summary>
    /// Static initialisers run from top to bottom, so these stay above the sculptures whose lambdas
    /// read them.
    /// </summary>
    private static readonly Material Red = Tinny(new(196, 58, 48)), Cream = Tinny(new(226, 210, 176)), Teal = Tinny(new(92, 152, 164)),
        Iron = Material.Iron.Lit(0.2f), Rust = new(new(150, 82, 52), Grain.Stone);

    /// <summary>
    /// Laid from the inside out: a mortar block, a recess cut into it, loose bricks over its face,
    /// then tin, shelf, awning and thermometer.
    /// </summary>
    public static Sculpture Kiosk { get; } = Built(c =>
    {
        Material brick = new(new(226, 208, 172), Grain.Plaster, 1.4f), joint = new(new(168, 144, 118), Grain.Plaster);
        SKRect house = new(1352, 326, 1712, Soil), window = new(1400, 384, 1630, 570);
        // The mortar's front lies at z -84 + 80 = -4, a little behind the brick faces, so it shows
        // in the 4 pixel gaps between them.
        c.Block(joint, new(house.MidX, house.MidY, -84), new(house.Width - 8, house.Height, 160), 2);
        // The cut reaches back to z -75, and the blue board at -72 closes the recess there.
        c.Block(joint, new(window.MidX, window.MidY, 0), new(window.Width, window.Height, 150), 2, cut: true);
        var dice = new Dice(house);
        // Rows run from y 338 to 624, twelve of them; the red tin begins at 642 and takes over
        // below.
        for (var (row, y) = (0, house.Top + 12); y < 640; row++, y += 26)
        {
            // Odd rows start half a brick to the left, so the joints are staggered. Clamping to
            // the house then leaves a 30 pixel half brick at both ends of such a row.
            for (var x = house.Left - row % 2 * 30; x < house.Right; x += 60)
            {
                var (left, right) = (MathF.Max(x, house.Left), MathF.Min(x + 60, house.Right));
                if (y > window.Top - 12 && y < window.Bottom + 12)         // none before the window
                {
                    // A brick that crosses a window edge is shortened to that edge, and one wholly
                    // inside is skipped. In the row at y 390 the brick from 1352 to 1412 ends at
                    // 1400, and the one from 1592 to 1652 starts at 1630. One brick can't cross
                    // both edges, since the window is 230 wide and a brick 60.
                    if (left < window.Right && right > window.Right)
                        left = window.Right;
                    else if (right > window.Left && left < window.Left)
                        right = window.Left;
                    else if (left >= window.Left && right <= window.Right)
                        continue;
                }
                // 4 pixels go to the joint, so a remnant of 6 or less would leave a sliver or a
                // negative width.
                if (right - left > 6)
                    using (c.At((left + right) / 2, y, dice.Between(-5, -2), dice.Between(-2, 2), 0, dice.Between(-1, 1)))
                        c.Block(brick.Lit(dice.Between(-0.12f, 0.06f)), default, new(right - left - 4, 22, 12), 4);
            }
            // The left flank gets its own bricks, set back by 24 in odd rows so that the bond runs
            // on round the corner.
            for (var z = -20f - row % 2 * 24; z > -160; z -= 50)
                c.Block(brick.Lit(dice.Between(-0.12f, 0.06f)), new(house.Left + 2, y, z), new(10, 22, 46), 4);
        }
        c.Block(Material.Granite.Of(new(196, 176, 154)), new(1480, Soil + 3, 60), new(830, 12, 320), 5);
        // Twenty hooks, and one hubcap.
        c.Block(Material.Painted.Of(new(74, 104, 116)), new(window.MidX, window.MidY, -72), new(window.Width + 4, window.Height + 4, 8), 1);
        c.Block(Material.Oak.Lit(-0.1f), new(window.MidX, 427, -66), new(220, 62, 6), 3);
        // Two rows of ten: i % 10 gives the column and i / 10 the row, so hook 13 hangs at x 1487,
        // y 442.
        for (var i = 0; i < 20; i++)
            c.Ball(Material.Brass, new(1424 + i % 10 * 21, 412 + i / 10 * 30, -61), 4);
        // Its front comes to z 12, the depth at which the grooves and the rust below are set; move
        // them together.
        c.Block(Red, new(house.MidX, 716, -76), new(house.Width + 14, 148, 176), 9);
        for (var x = house.Left + 30; x < house.Right; x += 50)
            c.Groove(Red.Lit(-0.3f), 2.4f, new(x, 664, 12), new(x, 772, 12));
        c.Rod(Material.Steel.Lit(0.1f), 5, 5, 0, new(house.Left - 8, 650, 14), new(house.Right + 8, 650, 14));
        // Remainders scatter the rust the same way on each build. For i = 3 the patch is at x
        // 1481, y 788 - 21 % 12 = 779, with size 9 + 15 % 9 = 15.
        for (var i = 0; i < 9; i++)
            c.Blush(Red, Rust.Color, new(house.Left + i * 43, 788 - i * 7 % 12, 12), 9 + i * 5 % 9);
        c.Block(Cream, new(house.MidX, house.Top - 4, -70), new(house.Width + 36, 26, 200), 7);
        c.Block(Material.Oak.Lit(0.16f), new(1515, 578, 16), new(268, 18, 66), 5);
        for (var i = 0; i < 7; i++)
            using (c.At(1396 + i * 40, 356, 4, nod: -36))
            {
                // Seven strips that begin with red also end with red.
                var cloth = new Material(i % 2 == 0 ? new(198, 56, 50) : new(230, 216, 186), Grain.Cloth, 1.2f);
                c.Block(cloth, new(0, 30, 4), new(38.6f, 68, 7), 3);
                c.Ball(cloth, new(0, 64, 4), new Vector3(19, 15, 4), join: 2);
            }
        // How hot it is, and how hot it can be.
        c.Block(Teal, new(1677, 520, 6), new(40, 200, 12), 7);
        c.Block(Cream, new(1677, 508, 12), new(20, 148, 6), 4);
        // The red column ends at y 446, just above the topmost mark at 448.
        c.Rod(Red, 3, 3, 0, new(1677, 446, 17), new(1677, 586, 17));
        c.Ball(Red, new(1677, 592, 15), 9);
        for (var i = 0; i < 7; i++)
            c.Block(Makings.Dark, new(1683, 448 + i * 18, 15.4f), new(6, 2, 2), 0.4f);
    });

    /// <summary>One long line against the sky, on two thin posts, and a sign that creaks.</summary>
    public static Sculpture Roof { get; } = Built(c =>
    {
        foreach (var x in new[] { 1088f, 1737 })
        {
            c.Rod(Cream, 8, 8, 0, new(x, 290, 200), new(x, Soil, 200));
            c.Block(Material.Granite, new(x, Soil - 6, 200), new(42, 16, 42), 4);
            c.Ring(Red, new(x, 420, 200), 8, 3);
        }
        // The slab covers x 994 to 1854 and y 240 to 302, so the posts, which start at 290, run up
        // into it.
        c.Block(Cream, new(1424, 271, 54), new(860, 62, 350), 20);
        // Slightly larger than the slab, so the red stands out as a band round its edge.
        c.Block(Red, new(1424, 271, 58), new(866, 24, 352), 9);
        foreach (var (x, size) in new[] { (1004f, 12f), (1022, 8), (1303, 7), (1316, 10), (1620, 9) })
            c.Blush(Cream, Rust.Color, new(x, 302, 226), size);
        foreach (var x in new[] { 1240f, 1404, 1568 })
            c.Ball(new Material(new(250, 232, 190), Grain.None) { Glow = 0.25f }, new(x, 302, 90), new Vector3(26, 8, 26));
        c.Rod(Iron, 6, 6, 0, new(1560, 250, 60), new(1560, 150, 60));
        // Turned shapes are round about their upright axis; the tilt of 90 lays that axis towards
        // the viewer and makes a disc of them.
        using (c.At(1560, 124, 60, -14, 90))
        {
            c.Turned(Red, "M0 -10L66 -10L66 10L0 10Z", 5);
            c.Turned(Cream, "M0 -13L52 -13L52 0L0 0Z", 3);
        }
        // The drop has the same turn of -14 as the disc and lies further forward, so it sits flat
        // on the sign's face.
        using (c.At(1560, 128, 76, -14, scale: 11))
            c.Cut(Makings.Dark, "M0 -3.6C1 -1.8 2.2 -0.6 2.2 0.8C2.2 2.2 1.2 3 0 3C-1.2 3 -2.2 2.2 -2.2 0.8C-2.2 -0.6 -1 -1.8 0 -3.6Z", 0.5f, 0.2f);
    });

    /// <summary>Old tin, each sheet from another roof, and a gate that is chained.</summary>
    public static Sculpture Fence { get; } = Built(c =>
    {
        SKColor[] colours = [new(178, 148, 132), new(152, 146, 148), new(190, 156, 122)];
        // The step equals the sheet width of 82, so edges meet at 58 and 140. Depth, roll and
        // height differ from sheet to sheet; the heights are 336, 343 and 350.
        for (var sheet = 0; sheet < 3; sheet++)
            using (c.At(-24 + sheet * 82, 668, sheet % 2 * 8 - 6, roll: sheet - 0.8f))
                Sheet(c, Tinny(colours[sheet]), 82, 336 + sheet * 7 % 16, sheet);
        Posts(c);
        // Hinges lie 97 to either side of 310. A leaf on side -1 starts at 213 and reaches right
        // to 305, the other runs from 407 to 315, and the chain bridges the 10 pixels between
        // them.
        foreach (var side in MachineParts.Sides)
            using (c.At(310 + side * 97, 662, 0))
                Leaf(c, -side);
        c.Bend(Material.Steel, 4, 4, 0, new(292, 494, 12), new(300, 512, 16), new(320, 512, 16), new(328, 494, 12));
    });

    /// <summary>The same with the gate open; what is behind it is painted.</summary>
    public static Sculpture OpenGate { get; } = Built(c =>
    {
        // Same hinges as in Fence, with each leaf swung by 68 about its own, so the posts fit both
        // pictures.
        foreach (var side in MachineParts.Sides)
            using (c.At(310 + side * 97, 662, 8, side * 68))
                Leaf(c, -side);
        Posts(c);
    });

    /// <summary>The other side of the fence, where one looks back at the pump.</summary>
    public static Sculpture YardFence { get; } = Built(c =>
    {
        foreach (var (i, x) in new[] { -30f, 54, 138 }.Index())
            using (c.At(x, 810, i % 2 * 8 - 6, roll: 0.7f - i))
                Sheet(c, Tinny(new SKColor(176, 144, 132).Lit(i % 2 * 0.08f - 0.04f)), 84, 392 + i * 7 % 16, i);
        Post(c, 214, 812, 430);
        Post(c, 360, 812, 430);
        c.Block(Material.Oak.Lit(0.04f), new(287, 436, 8), new(182, 18, 22), 5);
    });

    /// <summary>Half a barrel of tin, and a door that is locked.</summary>
    public static Sculpture Shed { get; } = Built(c =>
    {
        SKColor[] colours = [new(176, 152, 142), new(158, 148, 150), new(184, 150, 128)];
        // Seven ribs make one sheet of 93.8 pixels. A rib is 13.6 thick at a step of 13.4, so
        // neighbours overlap and leave no slit.
        for (var (i, x) = (0, 1426f); x < 1950; i++, x += 13.4f)
        {
            var tin = Tinny(colours[i / 7 % 3]);
            c.Rod(tin, 6.8f, 6.8f, i % 7 == 0 ? 0 : 0.6f, new(x, Eaves(x), 0), new(x, 832, 0));
            // Four patches a sheet, sized by the remainder of y: 828 gives 12 - 3 = 9.
            if (i % 7 == 0)
                foreach (var (off, y) in new[] { (6f, 828f), (40, 832), (70, 824), (20, 812) })
                    c.Blush(tin, Rust.Color, new(x + off, y, 6), 12 - y % 5);
        }
        for (var z = -14f; z > -50; z -= 14)
            c.Rod(Tinny(colours[1]).Lit(-0.14f), 7, 7, z > -20 ? 0 : 0.6f, new(1420, 362, z), new(1420, 832, z));
        // Nine points from x 1418 to 1946 trace Eaves, so the iron edge follows the tops of the
        // ribs.
        c.Bend(Iron, 9, 9, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(1418 + i * 66, Eaves(1418 + i * 66), 6))]);
        // The inner faces of the door posts are at 1481 and 1679, exactly the 198 pixels of
        // ShedDoor, which is hung from 1481 below.
        foreach (var x in new[] { 1472f, 1688 })
            c.Block(Material.Oak, new(x, 602, 8), new(18, 424, 18), 4);
        c.Block(Material.Oak.Lit(0.05f), new(1580, 392, 9), new(250, 20, 22), 5);
        using (c.At(1481, 802, 6))
            ShedDoor(c);

        // The roof's curve: 356 at x 1418, 278 at 1598 and 252 from 1778 on. Without the Min the
        // square would grow again past 1778 and the roof would sink.
        static float Eaves(float x) => 252 + 104 * MathF.Pow(1 - MathF.Min(1, (x - 1418) / 360), 2);
    });

    /// <summary>It swings towards the viewer.</summary>
    public static Sculpture ShedDoorOpen { get; } = Built(c =>
    {
        // ShedDoor grows to the right from its lower left corner. The inner shift of -198 lays its
        // right edge on the hinge, so the turn of 99 swings it about that edge and brings its back
        // round.
        using (c.At(1681, 802, 14, 99))
        using (c.At(-198, 0, 0))
            ShedDoor(c);
    });

    private static void ShedDoor(Clay c)
    {
        Sheet(c, Tinny(new(112, 150, 152)), 198, 398, 4);
        foreach (var y in new[] { -322f, -86 })
            c.Block(Material.Oak.Lit(0.06f), new(99, y, 12), new(196, 22, 10), 4);
        c.Block(Iron, new(99, -222, 12), new(108, 14, 9), 3);
        // The slanting board is longer because at 56 degrees its 360 pixels cover about 201 across
        // and 298 in height.
        foreach (var (y, roll) in new[] { (-368f, 0f), (-200, 56), (-30, 0) })          // what holds it together from inside
            using (c.At(99, y, -12, roll: roll))
                c.Block(Material.Oak, default, new(roll > 0 ? 360 : 190, 26, 10), 4);
    }

    private static void Posts(Clay c)
    {
        foreach (var x in new[] { 206f, 414 })
            Post(c, x, 676, 306);
    }

    private static void Post(Clay c, float x, float foot, float top)
    {
        c.Rod(Material.Oak.Lit(-0.1f), 11, 10, 0, new(x, foot, 4), new(x, top, 4));
        c.Ball(Material.Oak.Lit(-0.1f), new(x, top - 2, 4), 11);
    }

    /// <summary>One half of the gate. Its hinge is the place.</summary>
    /// <param name="to">Which way it reaches.</param>
    private static void Leaf(Clay c, int to)
    {
        // Sheet grows to the right, so a leaf that reaches left is first moved by its own width.
        // The number passed is 1 or 3, which gives the two leaves different rust and keeps it
        // positive.
        using (c.At(to < 0 ? -92 : 0, 0, 0))
            Sheet(c, Teal, 92, 328, to + 2);
        foreach (var y in new[] { -258f, -54 })
        {
            c.Block(Iron, new(to * 46, y, 12), new(88, 15, 7), 3);
            foreach (var x in new[] { 12f, 46, 80 })
                c.Ball(Material.Steel, new(to * x, y, 16), 3.6f);
        }
        c.Block(Iron, new(to * 86, -164, 10), new(13, 326, 10), 3);
    }

    /// <summary>Its lower left corner is the place.</summary>
    private static void Sheet(Clay c, Material tin, float wide, float high, int number)
    {
        // A dark backing plate. Ribs are 12 thick at a step of 13.4, and the plate shows through
        // as the furrow between them.
        c.Block(tin.Lit(-0.2f), new(wide / 2, -high / 2, -4), new(wide, high, 6), 1);
        for (var x = 7f; x < wide; x += 13.4f)
            c.Rod(tin, 6, 6, 0.6f, new(x, 2 - high, 0), new(x, -2, 0));
        // Seven patches creep up from the foot, three sit near the top. For sheet 1, 82 wide, i =
        // 3 gives x 134 % 82 = 52, y -15 and size 8. The number must not be negative, since a
        // negative remainder would put rust beside the sheet.
        for (var i = 0; i < 10; i++)           // from below, and where the nails are
            c.Blush(tin, Rust.Color, new((i * 37 + number * 23) % wide, i < 7 ? -2 - i * 9 % 14 : 8 - high, 6), 6 + (i * 7 + number * 5) % 8);
    }

    private static Material Tinny(SKColor colour) => new(colour, Grain.Metal, 1, 0.4f, 0.16f);

    /// <summary>
    /// Gives a shape written in picture pixels its scale and its viewpoint. The scale covers depth
    /// too, so z is in the same pixels as x and y.
    /// </summary>
    private static Sculpture Built(Action<Clay> shape) => new Sculpture(c =>
    {
        c.Reach = 30;
        using (c.At(-960 * Pixel, -Horizon * Pixel, 0, scale: Pixel))
            shape(c);
    }).SeenFrom(new(0, 0, 700), 0);

    public static void Build(this Painter p, Sculpture building) => p.PutAt(building, 960, Horizon, 1 / Pixel, Footing.Free);
}
