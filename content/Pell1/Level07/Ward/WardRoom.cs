/*
 * Paints the wide picture of the ward and the pieces of it that change during play. Furnish sets
 * the lamps and the moonlight, then floor, ceiling, walls, windows and drawings, and leaves the
 * curtains, gate, hatch, bed and pantry to helpers. Whatever the scene shows or hides is drawn
 * through Apart under a name, and the static properties fetch it through View.Part by the same
 * name, so the two must agree. On the side walls the first coordinate runs along the depth of the
 * room, not across the picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Long and high, with stripes of moonlight on white tiles. At its end stand one short bed and one red lamp.</summary>
internal sealed class WardRoom : Room
{
    /// <summary>Crayon on tiles, above the bed.</summary>
    public static readonly SKRect Drawings = new(806, 284, 1116, 474);

    /// <summary>
    /// The windows begin at 742, 896 and 1050 and leave 28 of wall between them. The moonbeam in
    /// Furnish is cut from the same rectangles, so light and glass move together.
    /// </summary>
    private static readonly SKRect[] Windows = [.. Enumerable.Range(0, 3).Select(i => Paths.Rect(742 + i * 154, 74, 126, 172))];

    private static readonly Material Tile = ClinicLight.Tile.Of(new(158, 182, 206)),
        White = ClinicLight.Enamelled(new(226, 234, 240)), Curtain = Material.Linen.Of(new(150, 196, 186));

    private static readonly WardRoom View = new();
    public static Painting Ground { get; } = View.Background("ward");
    public static Painting DrawingsInRedLight { get; } = View.Part("drawings-in-red-light");
    public static Painting GateBars { get; } = View.Part("gate-bars");
    public static Painting GateOpen { get; } = View.Part("gate-open");
    public static Painting Pim { get; } = View.Part("pim");
    public static Painting PimAfterTheMeal { get; } = View.Part("pim-after-the-meal");
    public static Painting IronedPillow { get; } = View.Part("ironed-pillow");
    public static Painting PantryOpen { get; } = View.Part("pantry-open");

    /// <summary>
    /// The back wall runs from 572 to 1348, and the eye stands over its middle, at 960. Furniture
    /// follows these numbers, but the click areas in Level07Scene are written as plain picture
    /// coordinates and have to be moved by hand.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 572, Ceiling: 10, Right: 1348, Floor: 706) { Eye = new SKPoint(960, 430), Detail = 3 };

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 84), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(66, 78, 122), new(62, 74, 118));
        s.Lamp(960, 160, 240, new(190, 216, 255), 0.6f, reach: 520, size: 160);
        s.Lamp(1090, 470, 150, new(255, 96, 74), 0.85f, reach: 130, size: 14);
        s.Lamp(1290, 400, 600, new(255, 190, 104), 1.2f, reach: 420, size: 60);           // all that is warm comes out of the kitchen
        s.Lamp(1120, 420, 760, new(255, 184, 100), 0.6f, reach: 460, size: 90);
        s.Lamp(1190, 380, 1060, new(255, 208, 140), 0.9f, reach: 360, size: 60);          // on the trolley
        // Each window gives a left and a right half, six openings in all, so the bar between the
        // panes stays dark in the beam. The same beam is used again for the shafts in the air.
        var moon = new Beam([.. Windows.SelectMany(window => new[] { window.Cell(0, 2, 1, 12), window.Cell(1, 2, 1, 12) })],
            new Vector3(-0.14f, 1.1f, 1.2f), new(196, 224, 255), 3.4f);
        s.Beam(moon);

        s.Floor((p, r) => p.Blocks(r, ClinicLight.Slab.Of(new(126, 150, 176)), 92, 92, 3, shift: 0, vary: 0.1f));
        s.Ceiling((p, r) => p.Planks(r, ClinicLight.Bottle.Of(new(70, 98, 122)), 80));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(168, 190, 206)), depth: 0.2f);
            p.Blocks(new SKRect(r.Left, 250, r.Right, r.Bottom), Tile, 44, 36, 2.4f, vary: 0.07f);
            p.Moulding(new SKRect(r.Left, 240, r.Right, 256), ClinicLight.Bottle.Lit(0.1f));
            p.Moulding(new SKRect(r.Left, r.Bottom - 22, r.Right, r.Bottom), ClinicLight.Bottle.Lit(-0.1f));
        });
        // Only the third window, with its left edge at 742 + 2 * 154 = 1050, passes the test for
        // 1000 and gets 0.3; the other two get 3.
        foreach (var window in Windows)
            s.Window(window, White, (p, r) => p.Night(r, new(window.Left > 1000 ? 0.3f : 3, 0.3f)), columns: 2, rows: 3);
        s.Shafts(moon, 0.2f);
        s.InAir(OutOfTheKitchen);
        s.OnBack(p =>
        {
            using var faint = new SKPaint { Color = SKColors.White.Fade(0.62f) };
            // The layer gathers the whole drawing and fades it once, at Restore. Fading each line
            // by itself would leave darker spots wherever two of them cross.
            p.Canvas.SaveLayer(faint);
            Drawing(p, Drawings, isRed: false);
            p.Canvas.Restore();
        });
        // Uses the same rectangle as the faint drawing behind it, so the red version covers it
        // line for line once the lamp is lit.
        s.Apart("drawings-in-red-light", p =>
        {
            Drawing(p, Drawings, isRed: true);
            p.Later(q =>          // out of the small lighthouse
            {
                using var beam = Paths.Polygon(new(1104, 524), new(1114, 524), new(1116, 420), new(880, 440));
                q.SoftFill(beam, new SKColor(255, 150, 124).Fade(0.34f), 10);
            });
        });
        s.RagRug(new SKRect(800, 400, 1120, 600), new(176, 92, 84), new(214, 206, 186), new(92, 122, 158), new(150, 188, 184));
        Curtains(s);
        Gate(s);
        Hatch(s);
        Bed(s);
        Pantry(s);
        s.Furnish(Finds.Sailboat, 776, 860, 24, 2.5f);          // it waits for a child
        s.Furnish(WardThings.Trolley, 1272, 830, turned: -58, centimetre: 2);
        s.InAir(p =>      // and its steam and dust are seen on the way
        {
            // The corners 1010, 800 and 900, 960 are also those of the light in OutOfTheKitchen,
            // so the shaft comes down where the floor is bright.
            using var shaft = Paths.Polygon(new(1490, 240), new(1490, 520), new(1010, 800), new(900, 960), new(1500, 960));
            p.SoftFill(shaft, new SKColor(255, 190, 110).Fade(0.13f), 24);
        });
        s.Motes(new SKRect(500, 200, 1500, 900), 50, new(206, 226, 255));
    }

    /// <summary>The light of the hatch lies on the floor, as far as the small bed.</summary>
    private static void OutOfTheKitchen(Painter p)
    {
        using var light = Paths.Polygon(new(1440, 800), new(1620, 960), new(900, 960), new(1010, 800));
        p.SoftFill(light, new SKColor(255, 176, 88).Fade(0.56f), 8);
    }

    /// <summary>A tangle of red and green lines. In red light only the green ones are left.</summary>
    private static void Drawing(Painter p, SKRect r, bool isRed)
    {
        // The drawing is made in a space of 1200 by 760 and squeezed into r. For Drawings, 310 by
        // 190, the scales are about 0.258 and 0.25, and the middle at 600, 380 lands on 961, 379.
        using var place = p.In(SKMatrix.CreateScaleTranslation(r.Width / 1200, r.Height / 760, r.Left, r.Top));
        if (!isRed)
        {
            Crayon.Tangle(p);
            return;
        }
        // Each half of the tangle is drawn by itself and is handed a way to lay the tiles again.
        // Shrinking by -200 makes those tiles reach 200 beyond the drawing on all sides.
        foreach (var isUpper in new[] { true, false })
            Crayon.InRed(p, isUpper,
                () => p.Blocks(Crayon.Whole.Shrink(-200), ClinicLight.Tile.Of(new(255, 222, 206)), Crayon.TileWide, Crayon.TileHigh, 7, shift: 0, vary: 0.07f));
        p.Shining(Paths.Box(Crayon.Whole.Shrink(-200)), 0.5f);
        p.Later(q => q.Glow(600, 380, 900, new(255, 140, 116), 0.24f));
    }

    /// <summary>Curtains, and nobody sleeps behind them.</summary>
    private static void Curtains(Scenery s)
    {
        const float width = 112;
        s.On(s.Stage.LeftWall, new SKRect(20, 240, 536, 706), p =>
        {
            p.Form(new SKRect(30, 300, 526, 308), Material.Brass, 3);
            for (var i = 0; i < 4; i++)
            {
                // The four curtains start at 40, 162, 284 and 406, and the last ends at 518,
                // inside the rail's 526. All the numbers are whole, so the path text holds no
                // decimal sign that could change with the culture.
                var left = 40 + i * (width + 10);
                p.Drape($"M{left} 306L{left + width} 306L{left + width - 6} 620L{left + 6} 620Z", Curtain, 13,
                    [.. Enumerable.Range(1, 5).Select(fold => $"M{left + fold * 17} 310L{left + fold * 17 + fold % 2 * 5} 618")]);
            }
        });
        // Each bed stands at 572 - 40 = 532, beyond the line of the left wall.
        foreach (var z in new[] { 92f, 262, 432 })          // only their ends look out
            s.Furnish(WardThings.EmptyBed, s.Stage.Left - 40, z, turned: 90, centimetre: 1.9f);
    }

    /// <summary>Four steel bars like teeth, a swallow, and no keyhole.</summary>
    private static void Gate(Scenery s)
    {
        // Measured along the left wall, so the gate begins at depth 556, past the curtain rail.
        // The frame, the bars and the open way are all built on this one rectangle, which keeps
        // them in register when one takes the place of another.
        var r = new SKRect(556, 300, 770, 706);
        s.On(s.Stage.LeftWall, r.Shrink(-30), p =>
        {
            p.Plate(new SKRect(r.Left - 18, r.Top - 20, r.Right + 14, r.Bottom), ClinicLight.Steel.Lit(-0.2f), 6, 4);
            p.Blend(r, new(10, 18, 40), new(34, 46, 70), new(14, 22, 44));
            p.Hollow(r, 24);
        });
        s.Apart("gate-bars", () => s.On(s.Stage.LeftWall, r.Shrink(-30), p => Teeth(p, r)));
        s.Apart("gate-open", () => s.On(s.Stage.LeftWall, r.Shrink(-30), p =>
        {
            using var way = Paths.Box(r.Shrink(2));
            p.Blend(way, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(70, 64, 62), new(214, 168, 98), new(96, 80, 70));
            // The clip is needed for the last bar: it starts at 556 + 6 * 34 = 760 and would end
            // at 780, but the way stops at 768.
            using (p.Inside(way))
                for (var i = 0; i < 7; i++)
                    p.Form(Paths.Rect(r.Left + i * 34, r.Top, 20, r.Height), ClinicLight.Steel.Lit(-0.3f), 2, upright: true);
            p.Shining(way, 0.6f);
            p.Hollow(way, 22);
            p.Later(q => q.Glow(r.MidX, r.MidY, 150, new(255, 210, 130), 0.3f));
        }));
    }

    private static void Teeth(Painter p, SKRect r)
    {
        p.Sculpt(0, 0, (c, plan) =>
        {
            // Four rows, 98 apart. In the first the steel runs from 314 to 378 and the teeth from
            // 360 to 402, so their roots sit 18 deep in the steel. The last teeth end at 696, just
            // above the floor at 706.
            for (var i = 0; i < 4; i++)
            {
                for (var tooth = 0; tooth < 4; tooth++)
                    plan.Slab(c, Makings.Glaze(new(206, 204, 184)), Paths.Rect(r.Left + 14 + tooth * 49, r.Top + 60 + i * 98, 40, 42), 0, 2, 0.9f);
                plan.Slab(c, Makings.Glaze(new(92, 118, 132)), Paths.Rect(r.Left + 4, r.Top + 14 + i * 98, r.Width - 8, 64), 0, 3.4f, 1.4f);
                foreach (var x in new[] { r.Left + 18, r.Right - 18 })
                    plan.Disc(c, Material.Brass, x, r.Top + 46 + i * 98, 6, 3, 4);
            }
        });
        p.Ball(r.Left + 46, r.MidY - 4, 34, Material.Brass);
        p.Swallow(r.Left + 46, r.MidY - 4, 44, new(74, 50, 40), 1);
    }

    /// <summary>The kitchen: warm light, and a small boy who only stirs.</summary>
    private static void Hatch(Scenery s)
    {
        var r = new SKRect(400, 282, 790, 470);
        s.On(s.Stage.RightWall, r.Shrink(-50), p =>
        {
            p.Plate(r.Shrink(-16), Material.Oak, 4, 4);
            using var light = Paths.Box(r);
            // The clip comes first, while the coordinates are still those of the wall. Then the
            // kitchen, 1260 by 710, is pressed into 390 by 188, with separate scales for width and
            // height. Shine and hollow follow after both are undone, so they lie over the finished
            // picture.
            using (p.Inside(light))
            using (p.In(SKMatrix.CreateScaleTranslation(r.Width / 1260, r.Height / 710, r.Left, r.Top)))
                Feeding.Kitchen(p, 2);
            p.Shining(light, 0.55f);
            p.Hollow(light, 12, 0.6f);
            p.Later(q => q.Glow(r.MidX, r.MidY, 300, new(255, 196, 104), 0.12f));
        });
        // Two pictures of one boy in one place, differing only in whether he is hungry. The scene
        // starts with the hungry one and swaps them when the script says he is fed.
        foreach (var (name, isHungry) in new[] { ("pim", true), ("pim-after-the-meal", false) })
            s.Apart(name, () => s.On(s.Stage.RightWall, r, p =>
            {
                // The origin is moved to the sill of the hatch. Pim is put 130 below it, and the
                // clip ends at 0, so the sill cuts him off and he seems to stand behind it.
                using (p.In(SKMatrix.CreateScaleTranslation(1.02f, 0.6f, r.Left + 206, r.Bottom)))
                using (p.Inside(new SKRect(-206, -400, 400, 0)))
                    ClinicFittings.PutPim(p, ClinicFittings.Pim(isHungry), 0, 130, 2.3f, flip: true);
            }));
        s.On(s.Stage.RightWall, new SKRect(r.Left - 40, r.Bottom - 2, r.Right + 40, r.Bottom + 40),
            p => p.Form(new SKRect(r.Left - 26, r.Bottom + 2, r.Right + 26, r.Bottom + 18), Material.Oak.Lit(0.2f), 4));
    }

    /// <summary>Short and made. Somebody has ironed the pillow.</summary>
    private static void Bed(Scenery s)
    {
        var floor = s.Stage.Floor;
        s.Furnish(WardThings.SmallBed, 950, 30);
        // Heights above the floor are counted at 2.25 each: 706 - 48 * 2.25 puts the teddy at 598,
        // on top of the bed.
        s.PutIn(Finds.Teddy, 1000, floor - 48 * 2.25f, 62, 1.7f, -24);
        // Kept apart so that Bed in the scene can take it out of the ward once the pillow has been
        // moved in the close view.
        s.Apart("ironed-pillow", () => s.PutIn(WardThings.Pillow, 940, floor - 47 * 2.25f, 66));
        var table = new SKRect(1060, 600, 1154, floor);
        s.Add(new Box(table, 130, 60, White)
        {
            OnFront = p => p.Drawer(new SKRect(table.Left + 8, table.Top + 12, table.Right - 8, table.Top + 46), White),
        });
        // Lamp, cup and books take their height from the table and follow it when it moves.
        // LampView repeats the arrangement, with the cup to the left of the lamp and the books to
        // the right.
        s.PutIn(WardThings.Lighthouse(isLit: false), 1101, table.Top, 100, 3.2f);
        s.PutIn(Finds.EggCup, 1074, table.Top, 104, 2.4f, 20);
        s.PutIn(Finds.Books, 1136, table.Top, 92, 1.5f, -18);
        s.Furnish(Finds.Crayons, 800, 330, 30, 2.4f);          // whoever drew on the wall has left them
    }

    private static void Pantry(Scenery s)
    {
        const float z = 250;
        // Left, top and right are the edges of the scene's pantry click area, carried from the
        // picture to depth 250. The 0 is only a filler, since the bottom is replaced by the floor
        // at once.
        var r = s.Stage.FromPicture(new SKRect(1208, 306, 1396, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(r, z, 150, Material.Oak.Of(new(156, 126, 92)))
        {
            OnFront = p =>
            {
                // Only the first door has its hinges on the left, so the two open away from each
                // other.
                for (var i = 0; i < 2; i++)
                    p.CupboardDoor(r.Shrink(10).Cell(i, 2, 1, 4), Material.Oak.Of(new(176, 142, 100)), hingesLeft: i == 0);
                p.Plate(Paths.Rect(r.MidX - 38, 452, 76, 40), Material.Brass, 6, 3);
                p.Plate(Paths.Rect(r.MidX - 26, r.MidY - 9, 52, 18), Material.Brass.Lit(-0.1f), 4, 3);          // a latch over both leaves
                p.Swallow(r.MidX, 424, 34, Material.Brass.Color.Lit(0.2f), 2);
            },
        });
        // Drawn one step in front of the cupboard's face, so the open shelves cover the closed
        // doors.
        s.Apart("pantry-open", () => s.On(s.Stage.Facing(z + 1), r.Shrink(-30), p =>
        {
            var inside = r.Shrink(12);
            p.Fill(inside, new(60, 46, 52), 3);
            // Each board begins 4 above a quarter line of the inside, which centres its thickness
            // of 9 there. The list is fixed as an array because the goods read it by number and
            // the loop below walks it again.
            var shelves = Enumerable.Range(1, 4).Select(i => inside.Top + inside.Height * i / 4 - 4).ToArray();
            // The colours are those of the four jars on the lower board in the close view, so both
            // pictures show the same pantry. The method Pantry hides the class of that name here,
            // hence the longer Level07.Pantry.
            foreach (var (k, colour) in new SKColor[] { new(206, 134, 56), new(132, 156, 72), new(216, 190, 120), new(160, 76, 60) }.Index())
                p.Put(Level07.Pantry.Jar(colour, 0.8f), inside.Left + 18 + k * 25, shelves[0], 58);
            p.Put(SoupTins.Tower, inside.Right - 28, shelves[0], 66);
            p.Put(SoupTins.Pyramid, inside.Left + 38, shelves[1], 50);
            p.Put(Finds.Loaf, inside.MidX + 8, shelves[1], 26);
            p.Put(Finds.Teapot, inside.Right - 32, shelves[1], 42);
            p.Put(Finds.Pot, inside.Left + 40, shelves[2], 50);
            p.Put(Finds.Cabbage, inside.Right - 40, shelves[2], 46);
            p.Put(Finds.Basket, inside.MidX, shelves[3], 64);
            // The boards come after the goods and cover their feet; the edges of the open doors
            // come last, over everything.
            foreach (var y in shelves)
                p.Form(Paths.Rect(inside.Left, y, inside.Width, 9), Material.Oak, 2);
            p.Hollow(inside, 14, 3);
            foreach (var x in new[] { r.Left - 6, r.Right - 12 })
                p.Form(Paths.Rect(x, r.Top + 6, 18, r.Height - 12), Material.Oak.Of(new(176, 142, 100)), 3, upright: true);
        }));
    }
}
