/*
 * Draws six close-up views, one class to a view. Each class overrides Arrange, which first hands
 * s.OnBack a lambda for what lies at the back, and then hands s.Apart a name and a lambda for each
 * piece that is kept separate, such as a shutter, a card or a drop. Inside a lambda later strokes
 * cover earlier ones, so the order of the calls is part of the picture. Static rectangles such as
 * Opening, Slot and Pane line the separate pieces up with the back.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>From above: wool in four colours, and a warmer for somebody's ears.</summary>
internal sealed class Basket() : CloseUp(ClinicLight.Gatehouse)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Slab, 420, 420, 10, shift: 0, vary: 0.1f);
            using var rim = Paths.Oval(new SKRect(130, 40, 1130, 830));
            p.Form(rim, Material.Oak.Lit(0.04f), 12, 26);
            using (p.Inside(rim))
                for (var ring = 0; ring < 3; ring++)
                    for (var i = 0; i < 54; i++)
                    {
                        // Each ring has 54 stitches, 6.67 degrees apart, and ring * 0.5f turns
                        // ring 1 by half a stitch, so that the rows interlock. With i and ring at
                        // 0 the stitch runs from (630, 815) to (630, 797), just inside the rim,
                        // whose half axes are 500 and 395.
                        var (sin, cos) = MathF.SinCos((i + ring * 0.5f) * MathF.Tau / 54);
                        p.Line(630 + sin * (484 - ring * 26), 435 + cos * (380 - ring * 26), 630 + sin * (466 - ring * 26), 435 + cos * (362 - ring * 26), Material.Oak.Color.Lit(i % 2 == 0 ? 0.4f : -0.4f), 19);
                    }
            // Must come after the stitches: the third ring reaches in to a half height of 310,
            // this oval has 317, and its fill covers the ends that stick out.
            using var inside = Paths.Oval(new SKRect(222, 118, 1038, 752));
            p.Fill(inside, new(78, 60, 58));
            p.Hollow(inside, 60);
            p.Put(ClinicItems.Yarn(new(96, 150, 190)), 420, 380, 250, Footing.Lying);
            p.Put(ClinicItems.Yarn(new(226, 222, 200)), 880, 420, 270, Footing.Lying);
            p.Put(ClinicItems.Yarn(new(98, 168, 132)), 470, 690, 240, Footing.Lying);
            Warmer(p);
        });
        s.Apart("basket-wool", p => p.Put(ClinicItems.Wool, 650, 560, 270, Footing.Lying));
    }

    private static void Warmer(Painter p)
    {
        var wool = new SKColor(150, 160, 176);
        p.Drape("M740 560C800 520 960 540 1000 600C980 680 800 700 730 660C720 620 724 590 740 560Z", new(wool, Grain.Cloth), 16);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 14; i++)
                p.Line(Paths.Parse($"M{750 + i * 17} {574 + row * 24}l8 13l8 -13"), wool.Lit(0.4f).Fade(0.9f), 6);
        // Each tuple holds the two ends of a needle, and the knob goes on the second. The shade is
        // drawn first and the steel 4 higher, so a dark edge is left below the steel.
        foreach (var (x0, y0, x1, y1) in new[] { (700f, 690f, 1050f, 520f), (730, 540, 1040, 700) })
        {
            p.Line(x0, y0, x1, y1, Tone.Shade.Fade(0.5f), 18);
            p.Line(x0, y0 - 4, x1, y1 - 4, Material.Steel.Color.Lit(0.3f), 11);
            p.Ball(x1, y1 - 4, 15, ClinicLight.Mint);
        }
    }
}

/// <summary>Four ears over a shutter, each with a sign of what it hears. Behind it are wheels and three sheep.</summary>
internal sealed class EarBox() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>The opening behind the shutter.</summary>
    public static readonly SKRect Opening = new(292, 388, 968, 772);

    /// <summary>The foot of an ear.</summary>
    public static SKPoint Ear(int number) => new(330 + number * 200, 236);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Plate(new SKRect(190, 24, 1070, 828), Material.Brass.Lit(-0.1f), 40, 12);
            p.Rivets(new SKRect(190, 24, 1070, 828), 34, 12, Material.Brass);
            // The index ties each sign to its ear: Ear(i).X gives 330, 530, 730 and 930, and
            // Noises is read from 0 to 3, so it needs four names.
            for (var i = 0; i < 4; i++)
            {
                p.Ball(Ear(i).X, 308, 46, Material.Brass.Lit(0.16f));
                p.Engrave($"game-icons:{ClinicFittings.Noises[i]}", Ear(i).X, 308, 58, new(80, 50, 38), 0, 2);
            }
            p.Fill(Opening, Tone.Shade, 10);
            p.Copy(EarKeypad.Front, Opening.Left + 22, Opening.Top - 12, 0.48f);
            p.Hollow(Opening, 24, 10);
        });
        for (var i = 0; i < 4; i++)
        {
            // Both poses of an ear are separate pieces with the index in their names. The lowered
            // one is shifted and smaller: ear 0 stands at (330, 250) with size 158 and lies at
            // (284, 244) with size 124.
            var place = Ear(i);
            s.Apart($"box-ear-up-{i}", p => ClinicFittings.Ear(p, place.X, place.Y + 14, 158, isUpright: true));
            s.Apart($"box-ear-down-{i}", p => ClinicFittings.Ear(p, place.X - 46, place.Y + 8, 124, isUpright: false));
        }
        s.Apart("ear-shutter", p =>
        {
            // The slats fill the same rectangle that was darkened on the back, so shutter and
            // opening stay in step when Opening changes. The handle follows too, here at (630,
            // 728).
            p.Slats(Opening, ClinicLight.Steel, 38);
            p.Handle(Opening.MidX, Opening.Bottom - 44, 150, Material.Brass);
        });
    }
}

/// <summary>A slot, as thin as a card.</summary>
internal sealed class Reader() : CloseUp(ClinicLight.Gatehouse)
{
    public static readonly SKRect Slot = new(400, 470, 860, 520);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Plate(new SKRect(240, 30, 1020, 830), ClinicLight.Steel, 50, 14);
            p.Rivets(new SKRect(240, 30, 1020, 830), 44, 14, Material.Brass);
            p.Panel(new SKRect(330, 110, 930, 350), ClinicLight.Mint, 14);
            p.Ball(630, 230, 58, new(new(120, 240, 150), Grain.None, Gloss: 0.5f));
            p.Later(q => q.Glow(630, 230, 220, new(120, 250, 160), 0.5f));
            p.Plate(Slot.Shrink(-26), Material.Brass, 16, 7);
            p.Fill(Slot, Tone.Shade, 10);
            p.Swallow(630, 680, 150, Material.Brass.Color, 4);
        });
        s.Apart("reader-card", p =>
        {
            // The clip ends at y 495, the middle of the slot. The card is placed lower, at y 590,
            // so its lower part is cut away and it seems to stick in the slot.
            using var above = Paths.Box(new SKRect(300, 150, 960, Slot.MidY));
            using (p.Inside(above))
                p.Put(ClinicItems.PorterCard, 630, 590, 262, Footing.Lying);
        });
        s.Apart("reader-flap", p =>
        {
            // The flap overhangs the slot on all sides, from (360, 426) to (900, 574). The hinges
            // begin 10 above it and are drawn last, so that they lie across its upper edge.
            p.Form(new SKRect(Slot.Left - 40, Slot.Top - 44, Slot.Right + 40, Slot.Bottom + 54), ClinicLight.Steel.Lit(0.2f), 18);
            p.Hinge(Paths.Rect(Slot.Left, Slot.Top - 54, 90, 26), Material.Brass);
            p.Hinge(Paths.Rect(Slot.Right - 90, Slot.Top - 54, 90, 26), Material.Brass);
        });
    }
}

/// <summary>One drop a second, all night.</summary>
internal sealed class DrippingTap() : CloseUp(ClinicLight.Gatehouse)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Form(new SKRect(120, 640, 1140, 900), Material.Granite.Of(new(176, 188, 186)), 40);
            using (var basin = Paths.Oval(new SKRect(220, 650, 1040, 830)))
            {
                p.Fill(basin, new(58, 76, 88));
                p.Hollow(basin, 40);
            }
            // The drop and the wool below are placed by hand around x 686 and take nothing from
            // this call. If the tap moves from (470, 250), they have to be moved as well.
            GatehouseRoom.Tap(p, 470, 250, 3);
            p.Put(GatehouseRoom.Soap, 1010, 700, 110);
        });
        s.Apart("tap-drop", p => GatehouseRoom.Drop(p, 686, 460, 60));
        s.Apart("tap-wool", p =>
        {
            var wool = new SKColor(150, 160, 176);
            p.Strand("M686 440C668 520 704 600 680 730", wool, 20);
            // Two strands, 20 apart and 20 thick, so they close up. The control points lie 22
            // lower than the ends, which makes the middle sag by three quarters of that, 16.5.
            foreach (var y in new[] { 404f, 424 })
                p.Strand($"M630 {y}C660 {y + 22} 710 {y + 22} 744 {y}", wool, 20);
            p.Strand("M640 430C600 470 590 520 616 560", wool, 15);
        });
    }
}

/// <summary>Frosted glass with a round hole to speak through. A nose fills it.</summary>
internal sealed class PorterWindow() : CloseUp(ClinicLight.Gatehouse)
{
    public static readonly SKRect Pane = new(130, 60, 1130, 600);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle.Lit(0.1f), 210, upright: true, length: 3000);
            p.Plate(Pane.Shrink(-36), ClinicLight.Bottle.Lit(0.26f), 12, 10);
            using var glass = Paths.Box(Pane, 8);
            p.Blend(glass, new SKPoint(Pane.Left, Pane.Top), new SKPoint(Pane.Right, Pane.Bottom), new(206, 214, 134), new(255, 246, 178), new(190, 206, 130));
            p.Shining(glass, 0.86f);
            p.Hollow(glass, 40, 0.7f);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Oak.Lit(0.1f), 10);
            p.Fill(new SKRect(760, 640, 1060, 676), Tone.Shade, 8);
        });
        s.Apart("porter-asleep", p => Face(p, isTurned: false));
        s.Apart("porter-turned", p => Face(p, isTurned: true));
        s.Apart("porter-breath", p =>
        {
            foreach (var (x, y, radius) in new[] { (770f, 210f, 20f), (820, 160, 30), (890, 110, 42) })
                using (var puff = Paths.Circle(x, y, radius))
                    p.Line(puff, new SKColor(60, 96, 78).Fade(0.5f), 7);
        });
        // The with expression makes a turned copy, so the shared PorterCard, which Reader also
        // draws, keeps its own turn.
        s.Apart("porters-card", p => p.Put(ClinicItems.PorterCard with { Turn = -5 }, 906, 800, 150, Footing.Lying));
        s.Apart("tickling-feather", p => p.Put(ClinicItems.Feather with { Turn = -116 }, 830, 420, 250, Footing.Free));
    }

    /// <summary>
    /// Paints one of two poses behind the glass. Each list runs from back to front: body, head, and
    /// what covers the head. The clip to Pane cuts the body, whose outline goes down to y 620, at
    /// the lower edge of the glass, y 600.
    /// </summary>
    private static void Face(Painter p, bool isTurned)
    {
        using var glass = p.Inside(Pane);
        var shade = new SKColor(44, 80, 66);
        string[] shapes = isTurned
            ? ["M240 620C250 470 340 420 450 420C570 420 640 480 650 620Z", "M330 440C300 300 360 220 450 220C540 220 600 300 570 440Z", "M316 300C330 180 570 180 584 300L600 330L300 330Z"]
            :
            [
                "M110 620C130 500 240 450 360 456C470 460 520 520 540 620Z",
                "M250 470C210 400 220 290 300 240C380 196 480 214 516 270L540 300C590 300 650 330 656 366C656 404 600 410 560 396C566 420 556 438 540 446C548 470 500 486 460 484C380 486 290 500 250 470Z",
                "M226 330C196 230 280 150 390 150C470 152 520 200 528 262L500 276C420 250 320 260 250 340Z",
            ];
        foreach (var outline in shapes)
            using (var shape = Paths.Parse(outline))
                p.SoftFill(shape, shade.Fade(0.82f), 12);
        // A turned face has no nose at the glass. The clip is a using variable, so this early
        // return releases it as well.
        if (isTurned)
            return;
        using var nose = Paths.Circle(630, 362, 54);      // where it touches the glass it is sharp
        p.Ball(630, 362, 54, new(new(222, 164, 132), Grain.None));
        p.Hollow(nose, 10, 0.4f);
        foreach (var x in new[] { 614f, 648 })
            p.Fill(Paths.Oval(new SKRect(x - 8, 388, x + 8, 400)), new SKColor(110, 62, 60));
    }
}

/// <summary>A meadow of wool. Pull the cord, and the sheep jump.</summary>
internal sealed class SheepPicture() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>What is seen of the meadow.</summary>
    public static readonly SKRectI Meadow = SKRectI.Create(130, 90, 800, 660);

    /// <summary>Where a sheep stands before it runs, and how it jumps.</summary>
    public const float Foot = 640, Leap = 210;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle, 210, upright: true, length: 3000);
            // Frame returns the area inside the wood, and the meadow is clipped to it. That is why
            // the hill may be drawn from x 60 to 1000, wider than the frame itself.
            var cloth = p.Frame(new SKRect(70, 30, 990, 810), Material.Oak, 56);
            p.Blend(cloth, new(126, 166, 206), new(198, 220, 214));
            using (p.Inside(cloth))
            {
                for (var i = 0; i < 3; i++)
                    using (var cloud = Paths.Make(b =>
                    {
                        // Four circles of radius 34 stand 36 apart and overlap into one cloud,
                        // every second one 18 higher. The middle cloud hangs 60 lower: its first
                        // circle is at (500, 240), its second at (536, 222).
                        for (var k = 0; k < 4; k++)
                            b.AddCircle(250 + i * 250 + k * 36, 180 + i % 2 * 60 - k % 2 * 18, 34);
                    }))
                        p.Form(cloud, new(new(246, 246, 240), Grain.Cloth), 4, 4);
                using (var hill = Paths.Parse("M60 600C260 540 360 600 530 570C700 540 860 560 1000 540L1000 820L60 820Z"))
                    p.Shape(hill, new(new(104, 160, 98), Grain.Cloth, 0.6f));
                var dice = p.Dice(cloth);
                for (var i = 0; i < 90; i++)
                {
                    var (x, y) = (dice.Between(110, 950), dice.Between(610, 740));
                    p.Line(x, y, x + 4, y - 18, new SKColor(150, 200, 120), 5);
                }
                ClinicFittings.Fence(p, 530, 660, 3.6f);
            }
            p.Ball(1110, 60, 22, Material.Brass);
        });
        for (var kind = 0; kind < 3; kind++)
        {
            // Lambdas made in a for loop share its one variable, which stands at 3 once the loop
            // is over. This copy is new in each turn, so each sheep keeps its own kind however
            // late it is drawn.
            var number = kind;
            s.Apart($"felt-sheep-{kind}", p => ClinicFittings.Sheep(p, 240, Foot, 170, number));
        }
        s.Apart("sheep-cord", p =>
        {
            // The cord starts at the brass ball on the back, (1110, 60), and ends at y 470. The
            // last ball, radius 38 around y 476, hides the place where cord and tassel meet, so it
            // must come after both.
            p.Strand("M1110 60L1110 470", new(214, 178, 110), 16);
            p.Drape("M1076 480C1070 560 1060 620 1056 660L1164 660C1160 620 1150 560 1144 480Z", new(new(206, 160, 84), Grain.Cloth), 12, "M1090 500L1082 656", "M1112 500L1112 656", "M1134 500L1140 656");
            p.Ball(1110, 476, 38, new(new(224, 186, 110), Grain.Cloth));
        });
    }
}
