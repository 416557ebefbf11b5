/*
 * Paints five close-ups of the ward: bed, lighthouse lamp, crayon wall, barred gate and pantry.
 * Arrange paints the fixed parts of a view into its background and registers the loose ones by
 * name; the gate has no loose ones. Lamp and wall paint the same thing twice, once plain and once
 * lit, and go through shared helpers so that both states match in place. The two halves of the
 * crayon wall are a riddle: the upper gives a number to each animal, the lower puts the animals in
 * order.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>The only bed. Somebody ironed the pillow.</summary>
internal sealed class SmallBed() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Linen.Of(new(220, 230, 236)));
            using (var crease = Paths.Parse("M120 120C400 160 800 140 1160 200M90 420C420 460 760 430 1180 480"))
                p.SoftLine(crease, new SKColor(120, 140, 170).Fade(0.3f), 20, 9);
            p.Form(new SKRect(-20, -60, 1280, 70), ClinicLight.Enamelled(new(226, 234, 240)), 26);
            p.Drape("M-20 610C300 590 900 590 1280 620L1280 880L-20 880Z", Material.Linen.Of(new(128, 178, 190)), 26, "M240 620C250 700 230 800 240 870", "M760 620C740 700 770 800 750 870");
            // Three stripes at 690, 754 and 818, all below the blanket's upper hem, which lies
            // near 600.
            for (var i = 0; i < 3; i++)
                p.Line(0, 690 + i * 64, 1260, 694 + i * 64, new SKColor(226, 238, 240).Fade(0.7f), 18);
        });
        s.Apart("bed-key", p => p.Put(ClinicItems.WindingKey with { Turn = 64 }, 630, 480, 190, Footing.Lying));
        s.Apart("bed-pillow", p =>
        {
            // The pillow covers about 200 to 1060 across and 130 to 570 down, so the key at 630,
            // 480 is hidden while the pillow lies over it. Whoever moves one should check the
            // other.
            p.Drape("M230 150C420 120 840 120 1030 150C1060 260 1060 420 1030 540C840 580 420 580 230 540C200 420 200 260 230 150Z", Material.Linen.Of(new(250, 250, 246)), 34, "M290 190C330 260 330 420 290 500", "M970 190C930 260 930 420 970 500");
            p.Swallow(630, 350, 110, new(130, 160, 190), 2);
        });
    }
}

/// <summary>A lighthouse, like ours. It is clockwork.</summary>
internal sealed class LampView() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile.Of(new(196, 214, 226)), 260, 190, 10, vary: 0.07f);
            p.Form(new SKRect(160, 770, 1100, 900), ClinicLight.Enamelled(new(226, 234, 240)), 20);
            Lamp(p, isLit: false);
            p.Keyhole(630, 712, 40, Material.Brass);
        });
        s.Apart("lamp-key", p => p.Put(ClinicItems.WindingKey, 630, 862, 190, Footing.Free));
        s.Apart("lamp-lit", p =>
        {
            // Painted over the dark lamp at the same place and scale, so only the light seems to
            // change.
            Lamp(p, isLit: true);
            p.Later(q =>
            {
                // Two mirrored beams around x = 630. They end far outside the picture, so no tip
                // of a beam is seen.
                foreach (var outline in new[] { "M600 96L-200 -150L-200 340Z", "M660 96L1460 -150L1460 340Z" })
                    using (var beam = Paths.Parse(outline))
                        q.SoftFill(beam, ClinicLight.Red.Fade(0.3f), 22);
            });
        });
    }

    /// <summary>
    /// No key is drawn for either state, because the key is a piece of its own and would otherwise
    /// show twice.
    /// </summary>
    private static void Lamp(Painter p, bool isLit)
    {
        using (p.At(630, 770, 0, 3.9f))
            ClinicFittings.LighthouseLamp(p, isLit, hasKey: false);
    }
}

/// <summary>Red and green crayon on tiles. Where the red light falls, only green is left.</summary>
internal sealed class CrayonWall() : CloseUp(ClinicLight.Ward)
{
    /// <summary>
    /// The upper half holds the numbers and the lower half the queue. Tangle and red light are both
    /// laid out from these rects.
    /// </summary>
    public static readonly SKRect Upper = new(60, 50, 1200, 410), Lower = new(60, 450, 1200, 810);

    private static readonly SKColor Green = new(34, 126, 80), InRedLight = new(24, 44, 46);

    /// <summary>
    /// The index is what counts: Numbers paints the animals in this order, and Queue refers to them
    /// by it.
    /// </summary>
    private static readonly (string Sign, string Number)[] Animals = [("sailboat", "6"), ("snail", "1"), ("clownfish", "8"), ("seagull", "3")];

    /// <summary>Bird, boat, snail and fish, behind a swallow.</summary>
    private static readonly int[] Queue = [3, 0, 1, 2];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Tiles(p);
            Numbers(p, Green);
            Line(p, Green);
            // The tangle comes last, over numbers and queue. The salts differ, so that the two
            // halves do not get the same scribble.
            Tangle(p, Upper, 3);
            Tangle(p, Lower, 8);
        });
        s.Apart("upper-in-red", p => InRed(p, Upper, Numbers));
        s.Apart("lower-in-red", p => InRed(p, Lower, Line));
    }

    private static void Tiles(Painter p) => p.Blocks(Whole, ClinicLight.Tile.Of(new(206, 220, 228)), 260, 190, 8, vary: 0.05f);

    /// <summary>
    /// Takes its ink from outside, so that the same signs can be painted green on the wall and dark
    /// in the red light, at the very same spots.
    /// </summary>
    internal static void Numbers(Painter p, SKColor ink)
    {
        for (var i = 0; i < 4; i++)
        {
            var x = 200 + i * 286;
            p.Print($"game-icons:{Animals[i].Sign}", x, 210, 230, ink);
            // A pale disc between sign and number, since both have the same ink and would run into
            // one another.
            p.Fill(Paths.Circle(x, 240, 46), new SKColor(236, 240, 232));
            p.Text(Animals[i].Number, x, 270, 88, ink);
        }
    }

    internal static void Line(Painter p, SKColor ink)
    {
        p.Swallow(150, 630, 130, ink, 0);
        for (var i = 0; i < 4; i++)
            p.Print($"game-icons:{Animals[Queue[i]].Sign}", 370 + i * 232, 634, 170, ink);
        p.Line(90, 750, 1170, 750, ink, 12);
    }

    /// <summary>Nobody can read through that.</summary>
    private static void Tangle(Painter p, SKRect r, int salt)
    {
        var dice = p.Dice(r, salt);
        // The strokes may start or swing outside the half, and the clip cuts them off 20 beyond
        // its edge.
        using var clip = p.Inside(r.Shrink(-20));
        for (var i = 0; i < 76; i++)
        {
            var (x, y) = (dice.Between(r.Left - 40, r.Right - 60), dice.Between(r.Top, r.Bottom));
            // A curve of two parts: q bends to a random end, and t goes on smoothly from there.
            // The offsets lean to the right, which is why the starts are spread further out on the
            // left than on the right.
            using var line = Paths.Parse($"M{x} {y}q{dice.Between(-90, 160)} {dice.Between(-160, 160)} {dice.Between(-40, 240)} {dice.Between(-90, 90)}t{dice.Between(-150, 150)} {dice.Between(-110, 110)}");
            p.Line(line, new SKColor(212, 62, 54).Fade(0.9f), dice.Between(9, 17));
        }
    }

    private static void InRed(Painter p, SKRect r, Action<Painter, SKColor> drawing)
    {
        // Grown by 24 where the tangle is clipped at 20, so the straight sides of the light reach
        // past the red strokes.
        using var light = Paths.Box(r.Shrink(-24), 150);
        using (p.Inside(light))
        {
            // The red crayon disappears because it is not painted again: fresh tiles, a red wash,
            // then only the drawing, in dark ink. The wash has to come before the drawing, or it
            // would tint the ink as well.
            Tiles(p);
            p.Fill(Whole, new SKColor(236, 84, 66).Fade(0.72f));
            drawing(p, InRedLight);
        }
        p.Hollow(light, 40, 0.5f);
        p.Later(q => q.Glow(r.MidX, r.MidY, 560, ClinicLight.Red, 0.22f));
    }
}

/// <summary>Four bars like teeth. A swallow sits at their left.</summary>
internal sealed class GateTeeth() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(16, 26, 50), new(40, 52, 78), new(16, 26, 50));
        for (var i = 0; i < 4; i++)
        {
            p.Form(new SKRect(-20, 20 + i * 218, 1280, 150 + i * 218), ClinicLight.Steel, 26);
            // Teeth start 20 above the lower edge of their bar, so that no gap shows, and end 46
            // above the next bar. Six of them, 208 apart, reach from 70 to 1220.
            for (var tooth = 0; tooth < 6; tooth++)
                p.Form(Paths.Rect(70 + tooth * 208, 130 + i * 218, 110, 62), ClinicLight.Steel.Lit(0.14f), 12, upright: true);
        }
    });
}

/// <summary>Shelves full of jars. A syringe stands in an egg cup.</summary>
internal sealed class Pantry() : CloseUp(ClinicLight.Ward)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Oak.Of(new(166, 132, 94)), 2);
            // Asks for the same two shelves as ShelfGround paints. The numbers must agree, or jars
            // and tins hang in the air.
            var boards = Grounds.BoardsOf(Whole, 2);
            // Heights and colours vary by remainders, not by dice: the jars are 190, 227, 204,
            // 241, 218 and 195 high, and three colours take turns.
            for (var i = 0; i < 6; i++)
                p.Jar(150 + i * 190, boards[0] - 18, 190 + i * 37 % 60, new SKColor[] { new(214, 150, 70), new(160, 186, 90), new(226, 206, 140) }[i % 3]);
            p.Put("canned-food", 190, boards[1] - 18, 170);
            p.Put("canned-food", 330, boards[1] - 14, 170);
            p.Put("teapot", 1060, boards[1] - 14, 210);
            p.Form($"M560 {boards[1] - 120}L720 {boards[1] - 120}C716 {boards[1] - 60} 690 {boards[1] - 44} 656 {boards[1] - 42}L664 {boards[1] - 16}L616 {boards[1] - 16}L624 {boards[1] - 42}C590 {boards[1] - 44} 564 {boards[1] - 60} 560 {boards[1] - 120}Z", ClinicLight.Enamel, 6, 8);
        });
        s.Apart("pantry-syringe", p =>
        {
            // Cuts the syringe off at 692, so that it seems to stand in the egg cup. The cup
            // follows boards[1] but this edge does not: if the shelf moves, syringe and clip must
            // be moved by hand.
            using var above = Paths.Box(new SKRect(400, 300, 900, 692));
            using (p.Inside(above))
                p.Put(ClinicItems.Syringe with { Turn = 90 }, 640, 602, 92, Footing.Free);
        });
        s.Apart("pantry-doors", p =>
        {
            // The dark strip lies under both leaves and shows only in the slit between them, from
            // 626 to 634.
            p.Fill(new SKRect(600, -20, 660, 900), Material.Oak.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(30, -20, 626, 900), new SKRect(634, -20, 1230, 900) })
            {
                p.Form(leaf, Material.Oak.Of(new(176, 142, 100)), 6, upright: true);
                p.Panel(leaf.Shrink(64, 80), Material.Oak.Of(new(186, 152, 110)), 18, upright: true);
            }
            p.Copy(PantryKeypad.Front, 312, 214, 0.5f);
        });
    }
}
