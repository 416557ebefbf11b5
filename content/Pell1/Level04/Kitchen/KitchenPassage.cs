/*
 * Paints the hotel's kitchen passage as a Room: a ground picture and named pieces that can be
 * shown or hidden over it. Furnish is the way through it. It sets the lamps, covers the room with
 * Shell, fits out the back wall with Wall, then adds the furniture and ends with Steam in the air.
 * What changes during play, such as the puddle or the open pantry, is wrapped in Apart under the
 * name that a Painting asks View for. Hatch, Pantry, Waiter and Floor are shared measures that
 * make the pieces fall on what they cover.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Behind the gold: a long low passage of tiles gone cream, the glow of a kitchen, and a mother who lets nobody
/// through.</summary>
internal sealed class KitchenPassage : Room
{
    /// <summary>
    /// The height at which the back wall meets the floor. The stage, the pantry, the sink and the
    /// ladders end here.
    /// </summary>
    private const float Floor = 780;

    /// <summary>
    /// Measured on the back wall. The click areas in Level04Scene.AtDumbWaiter repeat the place of
    /// Waiter in numbers of their own, so a change here has to be carried over there.
    /// </summary>
    private static readonly SKRect Hatch = new(1010, 330, 1168, 484), Pantry = new(1196, 322, 1400, Floor),
        Waiter = new(1496, 336, 1676, 660);
    private static readonly SKColor Soup = new(255, 158, 74), Cold = new(206, 228, 250);

    /// <summary>
    /// The initialisers below call View, so it has to stand above them. A name given to Part has to
    /// match an Apart in Furnish or in a method that Furnish calls.
    /// </summary>
    private static readonly KitchenPassage View = new();
    public static Painting Ground { get; } = View.Background("kitchen-passage");
    public static Painting Apron { get; } = View.Part("kitchen-passage-apron");
    public static Painting Foam { get; } = View.Part("kitchen-passage-foam");
    public static Painting Orders { get; } = View.Part("kitchen-passage-orders");
    public static Painting LadderAtWall { get; } = View.Part("kitchen-passage-ladder");
    public static Painting Noodles { get; } = View.Part("kitchen-passage-noodles");
    public static Painting PantryOpen { get; } = View.Part("kitchen-passage-pantry-open");
    public static Painting LadderUnderPipe { get; } = View.Part("kitchen-passage-ladder-placed");
    public static Painting Mother { get; } = View.Part("kitchen-passage-mother");
    public static Painting Wool { get; } = View.Part("kitchen-passage-wool");
    public static Painting Puddle { get; } = View.Part("kitchen-passage-puddle");
    /// <summary>The dumb waiter with its shutter up.</summary>
    public static Painting CarIsHere { get; } = View.Part("kitchen-passage-car");
    public static Painting Power { get; } = View.Part("kitchen-passage-power");

    /// <summary>One of very many.</summary>
    public static Painting Drop { get; } = Cutout.Of("kitchen-passage-drop", 22, 34, p =>
        p.Form("M11 2C14 10 19 16 19 22C19 28 15 31 11 31C7 31 3 28 3 22C3 16 8 10 11 2Z",
            new(new(176, 214, 232), Grain.None, Gloss: 0.7f), 2),
            brightness: 1);

    protected override Stage Stage { get; } =
        new(Left: 350, Ceiling: 170, Right: 1722, Floor: Floor) { Eye = new SKPoint(960, 470), Detail = 1.4f };

    /// <summary>
    /// The ladder's place, converted from the picture to the plane 40 in front of the back wall.
    /// Bottom is then set to Floor, so the feet stand on the ground whatever the conversion gives.
    /// The noodles measure from it too and so stay on the rungs.
    /// </summary>
    private SKRect AtWall => Stage.FromPicture(new SKRect(384, 268, 490, 806), 40) with { Bottom = Floor };

    protected override Finish Finish { get; } =
        new(new SKColor(60, 36, 62), Contrast: 0.28f, Bloom: 0.5f, Corners: 0.32f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(84, 114, 156), new(90, 100, 130));
        // The first lamp stands before the hatch, whose middle is at x 1089. The second gives the
        // cold light that belongs to the bulb painted further down.
        s.Lamp(1089, 410, 110, Soup, 1.6f, reach: 400, size: 60);
        s.Lamp(560, 250, 330, new(166, 206, 255), 0.7f, reach: 420, size: 18);
        s.Lamp(900, 480, 760, Soup, 0.4f, reach: 400, size: 70);
        s.Lamp(760, 260, 1130, new(255, 206, 150), 2.2f, reach: 330, size: 80);

        // Covers whole surfaces, so it has to come before the gate and the fittings of the back
        // wall.
        Shell(s);
        s.On(s.Stage.LeftWall, new SKRect(20, 230, 460, Floor), p =>
        {
            var gate = new SKRect(90, 330, 330, Floor);
            p.Form(gate.Shrink(-18, -18), HotelMaterials.Gold.Lit(-0.3f), 5);
            p.Blend(gate, new(178, 128, 76), new(86, 52, 44));
            LiftHall.FoldingGates(p, gate);
        });
        s.OnBack(Wall);
        // On the floor plane the second number is depth. The pool begins at 70, almost as wide as
        // Hatch, and spreads from 1012 to 1166 into 888 to 1290 at 520, where its last tone has
        // faded to nothing.
        s.On(Stage.FloorPlane, new SKRect(700, 0, 1420, 620), p => p.Later(q =>       // the light of the hatch
        {
            using var pool = Paths.Polygon(new(1012, 70), new(1166, 70), new(1290, 520), new(888, 520));
            q.Blend(pool, new SKPoint(0, 60), new SKPoint(0, 520), Soup.Fade(0.5f), Soup.Fade(0.34f), Soup.Fade(0));
        }));
        Sink(s);
        // An Apart piece can be hidden, so what lies behind it has to be complete on the ground:
        // here the knobs that Wall painted.
        s.Apart("kitchen-passage-apron", () => s.OnBack(HangingApron));
        s.PutIn(Cooking.Rail, 762, 556, 6, hangs: true);
        // The top of this shelf is 604, the number on which the four things below are stood. Raise
        // them together.
        s.Add(new Box(new SKRect(806, 604, 1000, 616), 46, 46, Material.Oak.Lit(-0.1f)) { Support = Support.Brackets });
        foreach (var (thing, x, height) in new[] { (Finds.Pot, 846f, 62f), (Finds.SugarBowl, 908, 44), (Finds.Salt, 944, 44), (Finds.Honey, 976, 50) })
            s.Stand(thing, x, 24, height, 604);
        s.Apart("kitchen-passage-orders", () => s.OnBack(p => OrderSpike(p, 1130, 470, 0.5f)));
        s.Apart("kitchen-passage-ladder",
            () => s.On(Stage.Facing(40), new SKRect(360, 200, 560, Floor + 20), p => p.Ladder(AtWall, Material.Oak)));
        s.Apart("kitchen-passage-noodles", () => s.On(Stage.Facing(40), new SKRect(360, 200, 560, Floor + 20), p =>
        {
            // The strands hang from 0.225, 0.39, 0.555 and 0.72 of the ladder's height. They are
            // at most 0.12 * 1.1, so 0.132, long and end before the next row, 0.165 further down.
            // The inset of 0.14 keeps them between the uprights.
            for (var rung = 1; rung < 5; rung++)
                HungNoodles(p, AtWall.Left + AtWall.Width * 0.14f, AtWall.Right - AtWall.Width * 0.14f,
                    AtWall.Top + AtWall.Height * (0.06f + rung * 0.165f), AtWall.Height * 0.12f);
        }));
        // Fills the same Waiter rectangle as the closed shutter and so hides it, without a change
        // to the ground. The ropes come last and run in front of the car.
        s.Apart("kitchen-passage-car", () => s.OnBack(p =>
        {
            p.Fill(Waiter, Tone.Shade.Lit(0.05f));
            var car = Waiter.Shrink(14, 20);
            p.Planks(car, Material.Oak.Lit(-0.14f), 38, upright: true);
            p.Hollow(car, 40);
            foreach (var x in new[] { Waiter.Left + 44, Waiter.Right - 44 })
                p.Line(x, Waiter.Top, x, Waiter.Bottom, new(150, 128, 92), 5);
        }));
        // Covers the whole of Pantry, and with it the closed doors and the padlock that Wall
        // painted.
        s.Apart("kitchen-passage-pantry-open", () => s.OnBack(Preserves));
        PipeAndPuddle(s);
        // Uses the pipe's own depth of 150, and 838 to 950 sets the ladder under the gap between
        // the pipes at 876 to 906.
        s.Apart("kitchen-passage-ladder-placed",
            () => s.On(Stage.Facing(150), new SKRect(780, 200, 1010, Floor + 20),
                p => p.Ladder(new SKRect(838, 256, 950, Floor), Material.Oak)));
        s.Apart("kitchen-passage-mother", () => s.Stand(CooksMothers.Knitting, 1268, 250, 384));
        s.Apart("kitchen-passage-wool", () => s.Stand(Finds.Yarn, 1236, 250, 52));
        s.On(Stage.Facing(240), new SKRect(420, Stage.Ceiling - 60, 740, 420), p =>
        {
            // Zero is now the point on the ceiling, and sizes shrink to 0.62. The wooden plate and
            // the brass socket are painted after the bulb, so they cover its upper end.
            using var place = p.At(586, Stage.Ceiling, 0, 0.62f);
            p.Bulb(0, 0, 96, Cold);
            p.Form(Paths.Oval(new SKRect(-40, -13, 40, 9)), Material.Oak.Lit(-0.2f), 4);          // screwed to the ceiling
            p.Form(Paths.Rect(-10, -6, 20, 18), Material.Brass.Lit(-0.1f), 5);
        });
        s.Furnish(Cooking.Stove, 1790, 330, turned: -62, centimetre: 2.5f);
        s.PutIn(Cooking.Table, 800, 640, 990);
        s.OutOfFocus(1.4f, () => s.OnBack(p => p.Put(Cooking.Strings, 318, 246, 330, Footing.Hanging)));
        // Comes last so that the steam lies over the stove and the hatch.
        Steam(s);
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            p.Blocks(r, new(new(136, 78, 66), Grain.Stone), 84, 84, 4, 0, 0.12f, 3);
            // A dark strip over the first 26 of depth, where the floor meets the back wall.
            p.Fill(new SKRect(r.Left, 0, r.Right, 26), new SKColor(60, 36, 40).Fade(0.5f));
        });
        s.Ceiling((p, r) =>
        {
            p.Shape(r, HotelMaterials.CreamTile.Lit(-0.3f));
            foreach (var (z, width, m) in new[] { (60f, 24f, Material.Copper), (104, 16, Material.Iron.Lit(0.2f)),
                (300, 30, Material.Copper.Lit(-0.2f)), (420, 20, Material.Iron) })
                p.Form(new SKRect(r.Left, z, r.Right, z + width), m, width / 2);
        });
        s.Walls((p, r) =>
        {
            p.Shape(r, HotelMaterials.CreamTile.Lit(-0.1f), depth: 0.4f);
            p.Blocks(new SKRect(r.Left, 400, r.Right, r.Bottom), HotelMaterials.CreamTile.Lit(-0.04f), 62, 38, 1.4f, 0.5f, 0.05f, 1.4f);
            // Painted after the tiles, which start at 400, so that the border from 388 to 404
            // covers their upper edge.
            p.Form(new SKRect(r.Left, 388, r.Right, 404), new(new(138, 62, 58), Grain.Plaster, 1, 0.3f, 0.3f), 3);
        });
    }

    private static void Wall(Painter p)
    {
        // The order counts: the cable from WetSwitch passes behind the slate at 292 and ends at
        // 384, and DumbWaiter then paints the slate and the small box, whose top is at 380, over
        // it.
        HatchToTheKitchen(p);
        WetSwitch(p);
        p.Form(Pantry.Shrink(-16, -16) with { Bottom = Floor }, Material.Painted.Of(new(74, 112, 104)), 4);
        // Either door stops 1 short of the middle, which leaves a gap of 2 where the padlock
        // hangs.
        p.CupboardDoor(Pantry with { Right = Pantry.MidX - 1 }, Material.Painted.Of(new(96, 140, 124)), hingesLeft: true);
        p.CupboardDoor(Pantry with { Left = Pantry.MidX + 1 }, Material.Painted.Of(new(96, 140, 124)), hingesLeft: false);
        p.Put(Padlocks.Heavy(Material.Brass), Pantry.MidX, 590, 66, Footing.Hanging);
        DumbWaiter(p);
        // The apron hangs from the middle knob: HangingApron draws its band around x 612 as well.
        foreach (var x in new[] { 560f, 612, 664 })
            p.Knob(x, 306, 7);
        p.Form(Paths.Rect(540, 296, 146, 10), Material.Oak.Lit(-0.2f), 3);
    }

    /// <summary>What the padlock kept.</summary>
    private static void Preserves(Painter p)
    {
        p.Fill(Pantry, new SKColor(58, 62, 66));
        for (var row = 0; row < 4; row++)
        {
            // Gives 430, 542, 654 and 766. The lowest board is 11 thick and ends at 777, just
            // above Floor, so a fifth row would not fit.
            var foot = Pantry.Top + 108 + row * 112;
            p.Form(new SKRect(Pantry.Left, foot, Pantry.Right, foot + 11), Material.Oak, 2);
            // Level04 is spelled out because the bare name Preserves means this method here. i +
            // row * 4 starts a row with the number that ended the one above: 0 to 4, then 4 to 8,
            // up to 16.
            for (var i = 0; i < 5; i++)
                p.Put(Level04.Preserves.Jar(i + row * 4), Pantry.Left + 22 + i * 40, foot, (i + row) % 3 == 1 ? 70 : 54);
        }
        p.Hollow(Pantry, 16, strength: 0.7f);
    }

    private static void HatchToTheKitchen(Painter p)
    {
        p.Form(Hatch.Shrink(-14), Material.Steel, 5);
        p.Blend(Hatch, new(255, 214, 130), new(250, 142, 58), new(176, 70, 40));
        using (var hole = Paths.Box(Hatch))
            p.Shining(hole);
        // Keeps the kitchen inside the opening. The pans hang from 10 above it, and their upper
        // parts are cut off.
        using (p.Inside(Hatch))
        {
            foreach (var (x, width) in new[] { (1040f, 44f), (1098, 56), (1146, 36) })
                p.Pan(x, Hatch.Top - 10, width, Material.Copper.Lit(-0.4f));
            foreach (var (x, width, height) in new[] { (1044f, 52f, 42f), (1110, 40, 58) })
                p.Fill(Paths.Rect(x - width / 2, Hatch.Bottom - height, width, height), new SKColor(86, 34, 34), 5);
        }
        // Follows the pans and pots so that the shade at the rim falls on them too. The ledge then
        // covers the lower edge.
        p.Hollow(Hatch, 12, 0.6f);
        p.Form(new SKRect(Hatch.Left - 24, Hatch.Bottom, Hatch.Right + 24, Hatch.Bottom + 18), Material.Steel.Lit(0.1f), 4);
        p.Later(q => q.Glow(Hatch.MidX, Hatch.MidY, 330, Soup, 0.5f));
    }

    /// <summary>The pipe drips on it. Its cable leads to the dumb waiter.</summary>
    private static void WetSwitch(Painter p)
    {
        // Leaves the switch at its right edge, 862 + 62, and runs above the hatch and the pantry
        // to the box beside the dumb waiter. The wide dark line goes first, so that the narrow one
        // on top of it gets an outline.
        using var cable = Paths.Parse("M924 330C940 330 940 292 960 292L1684 292C1698 292 1701 300 1701 316L1701 384");
        p.Line(cable, Tone.Shade.Fade(0.8f), 9);
        p.Line(cable, new(96, 78, 76), 5);
        p.Plate(Paths.Rect(862, 300, 62, 70), Material.Iron.Lit(0.3f), 7, 4);
        p.Engrave("game-icons:power-lightning", 893, 335, 44, new(250, 196, 60), 0, 1);
    }

    /// <summary>It stands still: its switch is wet.</summary>
    private static void DumbWaiter(Painter p)
    {
        p.Plate(Waiter.Shrink(-14), Material.Steel.Lit(-0.12f), 6, 4);
        p.Fill(Waiter, Tone.Shade.Lit(0.05f));
        // Stops 20 above the lower edge and leaves a dark slit under the shutter.
        p.Slats(Waiter with { Bottom = Waiter.Bottom - 20 }, Material.Steel, 26);
        p.Plate(Paths.Rect(1688, 380, 26, 62), Material.Iron.Lit(0.2f), 5);
        var slate = new SKRect(1540, 236, 1632, 312);
        p.Form(slate.Shrink(-7), Material.Oak, 4);
        p.Fill(slate, new SKColor(44, 54, 58));
        p.Text("48", slate.MidX - 12, slate.MidY + 18, 48, new(232, 236, 226));
        p.Line(slate.Right - 20, slate.Top + 16, slate.Right - 20, slate.Bottom - 18, new(232, 236, 226), 4);
        // The tip lies 4 below the end of the stroke and makes an arrow pointing down. The
        // close-up in the class DumbWaiter shows the same 48 and arrow, so the two slates have to
        // change together.
        p.Line(Paths.Parse("M-8 -8L0 4L8 -8", slate.Right - 20, slate.Bottom - 18), new SKColor(232, 236, 226), 4);
    }

    private void Sink(Scenery s)
    {
        // The left, top and right edges are converted to a depth of 110. Bottom is replaced by
        // Floor, so the 0 given for it doesn't decide where the sink ends.
        var r = Stage.FromPicture(new SKRect(496, 640, 744, 0), 110) with { Bottom = Floor };
        s.Furnish(Cooking.Sink, r.MidX, 62);
        s.PutIn(Cooking.Tap, r.MidX, Floor, 62, hangs: true);
        s.Apart("kitchen-passage-foam",
            () => s.On(Stage.Facing(70), new SKRect(r.Left - 10, r.Top - 130, r.Right + 10, r.Top + 8), p =>
        {
            // The outline is written around zero and moved to the middle of the sink's upper edge.
            // It reaches 6 below that edge, within the 8 that the painted region allows.
            using var foam = Paths.Parse("M-104 6C-112 -20 -90 -34 -70 -28C-60 -48 -30 -46 -20 -34C-4 -54 26 -48 34 -32"
                + "C56 -46 80 -36 82 -22C104 -24 112 -8 104 6Z",
                r.MidX, r.Top);
            p.Foam(foam, 13);
        }));
    }

    private static void HangingApron(Painter p)
    {
        p.Drape("M590 308C604 318 620 318 634 308L642 352C660 360 668 400 670 492C640 502 586 502 556 492"
            + "C558 400 566 360 584 352Z",
            Material.Linen.Lit(0.34f), 8, "M588 360C580 410 580 450 582 494", "M612 350C616 410 612 450 614 496",
            "M640 360C646 410 644 450 646 494");
        p.Line(Paths.Parse("M592 310C596 296 628 296 632 310"), Material.Linen.Color.Lit(0.2f), 4);
        p.Engrave("game-icons:cook", 612, 424, 44, new(178, 58, 56), 0, 0);
    }

    /// <summary>Six orders that nobody takes.</summary>
    internal static void OrderSpike(Painter p, float x, float foot, float scale)
    {
        using var place = p.At(x, foot, 0, scale);
        p.Form(Paths.Rect(-34, -12, 68, 14), Material.Brass, 5);
        p.Line(0, -10, 0, -150, Material.Steel.Color, 5);
        // Sheets lie 17 apart, from -26 up to -111, below the spike's tip at -150. i * 23 % 17 - 8
        // gives tilts of -8, -2, 4, -7, -1 and 5: uneven, yet the same in each painting.
        for (var i = 0; i < 6; i++)
            using (p.At(0, -26 - i * 17, i * 23 % 17 - 8))
            {
                p.Form("M-48 -8L46 -12L50 8L-44 12Z",
                    Material.Parchment.Of(i % 2 == 0 ? new(250, 244, 226) : new(250, 214, 168)), 1.4f, 3);
                p.Line(-30, 0, 26, -2, Tone.Shade.Fade(0.5f), 3);
            }
    }

    /// <summary>Hung up to dry.</summary>
    internal static void HungNoodles(Painter p, float left, float right, float y, float length)
    {
        // right has to lie beyond left, because the step between strands is a thirteenth of the
        // distance and the loop moves on by it. length is a guide: a strand gets between 0.75 and
        // 1.1 of it.
        var dice = p.Dice(new SKRect(left, y, right, y + length));
        var step = (right - left) / 13;
        for (var x = left; x <= right; x += step)
        {
            var (long1, sway) = (length * dice.Between(0.75f, 1.1f), dice.Between(-0.3f, 0.3f) * step);
            // Paints a strand twice, dark and wide, then light and narrow, which leaves a dark
            // edge. It starts a little above y, so that it seems to come over the rung.
            foreach (var (color, width) in new[] { (new SKColor(176, 124, 52), 0.62f), (new(250, 222, 138), 0.4f) })
                p.Line(Paths.Parse($"M{x} {y - step * 0.3f}"
                    + $"C{x + sway} {y + long1 * 0.4f} {x - sway} {y + long1 * 0.7f} {x + sway} {y + long1}"),
                    color, step * width);
        }
    }

    private void PipeAndPuddle(Scenery s)
    {
        s.On(Stage.Facing(150), new SKRect(600, Stage.Ceiling - 20, 1240, 320), p =>
        {
            // The two lengths leave a gap from 876 to 906. The brass collars cover their ends, and
            // the thinner piece painted last, from 880 to 902, joins the collars. This stays on
            // the ground; the puddle is a piece of its own.
            p.Pipe(640, 232, 876, 232, 25, Material.Copper);
            p.Pipe(906, 232, 1220, 232, 25, Material.Copper);
            foreach (var x in new[] { 656f, 1204 })
                p.Pipe(x, Stage.Ceiling, x, 232, 22, Material.Copper);
            p.Form(Paths.Rect(862, 212, 18, 40), Material.Brass, 4, upright: true);
            p.Form(Paths.Rect(902, 212, 18, 40), Material.Brass, 4, upright: true);
            p.Pipe(880, 232, 902, 232, 14, Material.Copper.Lit(-0.2f));
        });
        s.Apart("kitchen-passage-puddle", () => s.On(Stage.FloorPlane, new SKRect(760, 60, 1040, 270), p =>
        {
            using var water = Paths.Parse("M790 150C796 112 834 128 852 106C874 84 900 112 926 100C966 84 968 124 990 130"
                + "C1020 140 1022 176 986 180C960 184 976 214 940 222C910 232 902 204 872 214C842 232 836 196 816 194C794 190 786 170 790 150Z");
            // Painted before the water, so that the dark soft edge shows around it and not on it.
            p.SoftFill(water, new SKColor(50, 26, 28).Fade(0.75f), 7);       // the stone around it is wet
            p.Blend(water, new SKPoint(0, 90), new SKPoint(0, 230), new(74, 92, 112, 190), new(150, 178, 186, 200), new(64, 74, 96, 190));
            // The ring's middle is x 891 at a depth of 160, under the gap in the pipe, where drops
            // would land.
            using var ring = Paths.Oval(Paths.Rect(861, 140, 60, 40));
            p.Line(ring, new SKColor(240, 246, 250).Fade(0.5f), 2.4f);
        }));
        s.Apart("kitchen-passage-power", () => s.OnBack(p =>
        {
            // Lies on the small box beside the dumb waiter, which Wall painted, and lights it up
            // when this piece is shown.
            p.Ball(1701, 396, 8, new(new(130, 240, 140), Grain.None, Gloss: 0.5f));
            p.Later(q => q.Glow(1701, 396, 60, new(120, 255, 140), 0.8f));
        }));
    }

    /// <summary>
    /// Two plumes in one loop: white over the stove, and over the hatch one that turns from the
    /// colour of Soup towards white.
    /// </summary>
    private static void Steam(Scenery s) => s.InAir(p =>
    {
        var dice = p.Dice(Hatch);
        for (var i = 0; i < 46; i++)
        {
            // One rise for both puffs of a pass. From 0 to 1 the stove's puff climbs 260, drifts
            // 60 to the left and grows from 30 to 110, so the steam widens as it goes up. The
            // faint 0.06 and 0.03 add up where puffs overlap.
            var rise = dice.Between(0, 1);
            p.Glow(1846 - rise * 60 + dice.Between(-30, 30), 560 - rise * 260, 30 + rise * 80, SKColors.White, 0.06f);
            p.Glow(1090 - rise * 50 + dice.Between(-50, 50), 340 - rise * 130, 36 + rise * 50, Soup.Mix(SKColors.White, rise * 0.8f), 0.03f);
        }
    });
}
