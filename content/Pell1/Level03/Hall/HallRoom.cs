/*
 * Paints the hall and the separate pictures that the scene shows or hides over it. Furnish is the
 * way in: it sets the lamps, then builds the room from the shell and the harbour wall forward to
 * desk, stand and crate. Whatever changes in play is drawn under a name of its own, and the static
 * paintings ask View for it by that name. Sea draws the chart for any rectangle, so the close view
 * of the bridge uses it too. Positions on the back wall are picture coordinates, while nearer
 * things are first carried to their depth by Stage.FromPicture.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The hall, solemn like a ship's bridge. Its wall is a harbour: a sea chart as large as a house front.</summary>
internal sealed class HallRoom : Room
{
    /// <summary>
    /// Arch, the sea's frame and the scale of the drawing on it follow this rectangle. The sea
    /// marks, the chart steamer and the gap in the wall have fixed numbers and must be moved by
    /// hand.
    /// </summary>
    public static readonly SKRect Chart = new(638, 206, 1342, 568);       // clear of the panel above it

    private static readonly Material Navy = Material.Painted.Of(new(46, 60, 98)), Cream = Material.Plaster.Of(new(222, 196, 150));
    private static readonly SKColor SeaMark = new(255, 214, 130);

    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are made from it, or they would ask null.
    /// </summary>
    private static readonly HallRoom View = new();
    public static Painting Ground { get; } = View.Background("hall");
    public static Painting SeaMarksLit { get; } = View.Part("sea-marks");
    public static Painting ChartSteamer { get; } = View.Part("chart-steamer");
    public static Painting BridgeWheel { get; } = View.Part("bridge-wheel");
    public static Painting TelegraphHandle { get; } = View.Part("telegraph-handle");
    public static Painting ChartParted { get; } = View.Part("chart-parted");

    /// <summary>
    /// What is fetched with Detail is drawn through Named in Furnish, and what is fetched with Part
    /// through Apart or ApartBehind. The names must agree letter for letter.
    /// </summary>
    public static Painting Globe { get; } = View.Detail("hall-globe");
    public static Painting Lighthouse { get; } = View.Detail("hall-lighthouse");
    public static Painting Chest { get; } = View.Detail("hall-chest");

    /// <summary>
    /// Floor, 790, is the foot of the back wall. The door and the gap in the wall end at the same
    /// height, so a change here has to reach them too.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 350, Ceiling: 20, Right: 1590, Floor: 790) { Eye = new SKPoint(985, 420) };

    protected override Finish Finish { get; } = new(new SKColor(28, 34, 96));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 118, 152), new(96, 98, 130));
        s.Lamp(985, 330, 220, new(196, 206, 255), 0.75f, reach: 420, size: 160);
        // This lamp has the colour of the sign outside and hangs close to the round window at
        // 1484, 170. It should move with the window.
        s.Lamp(1500, 160, 120, QuayMaterials.Neon, 0.75f, reach: 300, size: 60);
        s.Lamp(400, 500, 320, new(255, 206, 140), 0.9f, reach: 360, size: 30);
        s.Lamp(1470, 460, 420, new(255, 190, 130), 0.8f, reach: 260, size: 40);
        s.Lamp(720, 420, 800, new(255, 214, 164), 0.85f, reach: 330, size: 60);

        Shell(s);
        s.OnBack(p =>
        {
            // The ribs are solid shapes without a hole, so the sea has to be painted after them,
            // over their middle.
            Arch(p);
            Sea(p, Chart);
            p.RoundWindow(1484, 170, 62, Material.Brass.Lit(-0.1f), (q, r) =>
            {
                q.Blend(r, new(255, 150, 70), new(196, 84, 60), new(60, 42, 92));
                q.Later(late => late.Glow(r.MidX, r.MidY, 190, QuayMaterials.Neon, 0.5f));
            });
        });
        s.Apart("sea-marks", () => s.OnBack(SeaMarks));
        s.Apart("chart-steamer", () => s.OnBack(p => p.Put(SteamerPieces.Steamer, 715, 365, 59, Footing.Free)));
        SignOnTheFloor(s);
        s.Furnish(HelmRail, 1068, 78);
        // The opened wall comes after the rail, which it has to cover, and before the stand with
        // post and telegraph, which remain in front of it.
        s.ApartBehind("chart-parted", () => s.OnBack(Parted));
        s.Rug(new SKRect(700, 190, 1260, 420), new(58, 66, 112), new(214, 176, 104), Prints.Fish);
        s.Named("hall-globe", () => s.Furnish(Finds.Globe, 716, 70, 14, centimetre: 8));
        s.Named("hall-lighthouse", () => s.Furnish(Machines.Lighthouse, 1462, 40, 10, centimetre: 2.2f));
        Desk(s);
        s.Furnish(HelmStand, 1068, 130);
        Bridge(s);
        s.Furnish(QuayThings.WoolCrate, 1490, 170, -16);
        s.Named("hall-chest", () => s.Furnish(Furniture.SeaChest.Body, 770, 560, 24));
        s.Motes(new SKRect(400, 160, 1600, 900), 46, new(210, 216, 255));
    }

    /// <summary>The 9 outside burns through the round window, down to the tiles.</summary>
    private static void SignOnTheFloor(Scenery s)
    {
        // The light is four quarter discs, one for each pane, set 12 apart across and 14 in depth,
        // so the window's bars stay dark between them.
        s.LightOnFloor(new(255, 132, 56), 0.5f, 6, [.. new[] { (0, 0), (1, 0), (0, 1), (1, 1) }.Select(pane =>
        {
            // A quarter of the disc: its middle, and five places on its rim.
            var (x, z) = (1330 + pane.Item1 * 12 - pane.Item2 * 6, 400 + pane.Item2 * 14);
            // Picks the quarter turn at which the pane's rim begins. Pane (1, 0) starts at 0 and
            // covers the right side towards the wall, and the others follow round the circle.
            var first = (pane.Item1, pane.Item2) switch { (1, 0) => 0, (0, 0) => 1, (0, 1) => 2, _ => 3 };
            return (SKPoint[])[new(x, z), .. Enumerable.Range(0, 7).Select(i =>
            {
                // Seven rim points, 15 degrees apart, include both ends of the quarter. For pane
                // (1, 0) they run from x 1460, z 400 to x 1372, z 270. The sin * 30 makes the disc
                // lean, as slanting light does.
                var (sin, cos) = MathF.SinCos((first + i / 6f) * MathF.PI / 2);
                return new SKPoint(x + cos * 118 + sin * 30, z - sin * 130);
            })];
        })]);
        s.InAir(p =>
        {
            using var shaft = Paths.Polygon(new(1430, 140), new(1530, 200), new(1650, 930), new(1330, 900));
            p.SoftFill(shaft, QuayMaterials.Neon.Fade(0.12f), 16);
        });
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) =>
        {
            // Slabs of 98 on a step of 100 leave a joint of 2. An even sum of column and row is
            // light, an odd one dark.
            for (var x = 0; x < 13; x++)
                for (var z = 0; z < 9; z++)
                    p.Shape(Paths.Rect(r.Left + x * 100, z * 100, 98, 98),
                        Material.Granite.Of((x + z) % 2 == 0 ? new(168, 160, 148) : new(62, 70, 100)), 1, depth: 0.5f);
        });
        s.Ceiling((p, r) => p.Planks(r, Navy.Lit(-0.3f), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Cream.Lit(-0.1f));
            p.Wainscot(new SKRect(r.Left, 560, r.Right, r.Bottom), Navy, 170);
            // The brass runs from 548 to 566 and hides the edge at 560 where plaster meets
            // wainscot, so it is painted last.
            p.Moulding(new SKRect(r.Left, 548, r.Right, 566), Material.Brass);
        });
        s.On(s.Stage.LeftWall, new SKRect(60, 200, 400, 790),
            p => p.Door(new SKRect(96, 330, 270, 790), Navy.Lit(0.1f), rise: 50, panels: 3));
    }

    /// <summary>Ribs as in a ship, around the chart.</summary>
    private static void Arch(Painter p)
    {
        // The widest rib comes first, and each later one covers all but a rim of it: 66 - 34
        // leaves 32 of navy, 34 - 22 leaves 12 of brass. The widest ends at 1342 + 66 = 1408, just
        // short of the round window, which begins at 1422.
        foreach (var (grow, m) in new[] { (66f, Navy.Lit(-0.1f)), (34, Material.Brass), (22, Navy) })
        {
            using var rib =
                Paths.Arch(new SKRect(Chart.Left - grow, Chart.Top - grow * 0.6f, Chart.Right + grow, 600), 70 + grow * 0.4f);
            p.Shadow(rib, 7, 0.7f);
            p.Shape(rib, m);
            p.Raise(rib, 3);
        }
    }

    /// <summary>Blue enamel with coasts of brass.</summary>
    internal static void Sea(Painter p, SKRect r)
    {
        // Shrinking by -8 makes the plate 8 larger on each side, and that margin stays visible as
        // the brass frame.
        p.Plate(r.Shrink(-8), Material.Brass, 6, 4);
        p.Blend(r, new(44, 82, 150), new(34, 62, 128), new(22, 42, 98));
        using (p.Inside(r))
        {
            var dice = p.Dice(r);
            for (var i = 0; i < 60; i++)
            {
                var (x, y) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom));
                p.Line(Paths.Parse("M-16 0C-8 -6 0 -6 0 0C0 -6 8 -6 16 0", x, y), new SKColor(150, 190, 240).Fade(0.22f), 1.8f);
            }
            // The lanes are drawn on a sheet 740 wide and scaled to r. In the hall the scale is
            // 704 / 740 = 0.95. On the bridge it is 1.35, where 380 becomes 514 and the clip cuts
            // off what lies below 480.
            using (p.At(r.Left, r.Top, 0, r.Width / 740))
                SeaLanes(p);
            // With the even-odd rule the two rectangles leave only a ring 200 wide around r.
            // Joined to the land, it keeps the frame from counting as a shore, so the heights run
            // on to the edge instead of sloping down to it.
            using var beyond = Paths.Make(b =>
            {
                b.AddRect(r.Shrink(-200));
                b.AddRect(r);
            }, SKPathFillType.EvenOdd);
            foreach (var coast in new[]
            {
                "M0 0L260 0C240 40 180 36 160 70C120 96 90 60 60 92C30 110 20 80 0 100Z",
                "M740 0L740 380L560 380C576 330 640 330 630 280C610 240 660 220 650 170C640 120 690 90 670 50"
                    + "C664 20 690 10 700 0Z",
                "M250 380C262 340 310 330 340 344C380 356 400 330 430 350C446 360 450 372 452 380Z",
                "M300 152C312 126 346 140 358 126C382 116 408 136 404 164C400 190 384 196 374 184C364 170 346 172 344 188C340 206 312 206 304 190C316 176 292 172 300 152Z",
                "M80 232C92 214 108 232 122 220C142 214 156 236 142 250C126 256 138 272 120 280C100 286 98 264 82 268C66 260 70 242 80 232Z",
            })
                using (var land = Paths.Parse(coast, r.Left, r.Top, r.Width / 740))
                {
                    p.Shadow(land, 4, 0.6f);
                    p.Shape(land, Material.Brass.Lit(-0.12f));
                    p.Raise(land, 2.4f);
                    // Carved in steps, as heights are on maps. The land goes on beyond the frame.
                    using var ground = land.Op(beyond, SKPathOp.Union);
                    var step = 0;
                    // Small islands get fewer steps. In the hall the second coast is 361 high, and
                    // 361 * 0.36 = 130 lets all three widths through. The last is 68 high, and its
                    // 25 lets none through. The clip keeps the steps from spilling into the ring.
                    using (p.Inside(land))
                        foreach (var inland in new[] { 26f, 56, 92 }.Where(far => far < land.Bounds.Height * 0.36f))
                        {
                            using var pen = new SKPaint
                            {
                                Style = SKPaintStyle.Stroke, StrokeWidth = inland, StrokeJoin = SKStrokeJoin.Round,
                            };
                            // A stroke lies half on either side of the outline, so a width of 26
                            // takes away a strip of 13 inside the shore, 56 takes 28 and 92 takes
                            // 46. What remains is the next height.
                            using var shore = pen.GetFillPath(ground)!;
                            using var height = ground.Op(shore, SKPathOp.Difference);
                            p.Shadow(height, 4, 0.7f);
                            // The land lies at -0.12, and the steps climb through -0.06 and 0 to
                            // 0.06, so higher ground is brighter.
                            p.Shape(height, Material.Brass.Lit(++step * 0.06f - 0.12f));
                            p.Raise(height, 2.4f);
                        }
                }
        }
        using var whole = Paths.Box(r);
        // Shine and inner shadow come after the clip has ended and lie over sea and land alike, as
        // on one sheet of enamel.
        p.Shining(whole, 0.35f);
        p.Hollow(r, 14, 4);
    }

    /// <summary>Where ships go, how deep it is there, and a rose of the winds. The chart is 740 wide here.</summary>
    private static void SeaLanes(Painter p)
    {
        var (gold, chalk) = (new SKColor(246, 206, 124), new SKColor(214, 230, 250));
        // The grid divides the sheet evenly: 740 / 8 = 92.5 across and 380 / 4 = 95 down, without
        // lines on the edges.
        for (var i = 1; i < 8; i++)
            p.Line(i * 92.5f, 0, i * 92.5f, 380, chalk.Fade(0.12f), 1.2f);
        for (var i = 1; i < 4; i++)
            p.Line(0, i * 95, 740, i * 95, chalk.Fade(0.12f), 1.2f);
        // Dashes of 8 on a step of 15 leave gaps of 7. The var patterns match whatever they get
        // and only name the two points. Min ends the last dash at the end of the lane: at a length
        // of 95 it runs from 90 to 95.
        foreach (var lane in new[] { "M70 156C170 130 210 250 300 262C420 280 470 210 612 262", "M612 262C560 150 470 60 290 52",
            "M180 380C190 320 240 290 300 262" })
            using (var way = Paths.Parse(lane))
            using (var measure = new SKPathMeasure(way))
                for (var d = 0f; d < measure.Length; d += 15)
                    if (measure.GetPosition(d) is var from && measure.GetPosition(MathF.Min(d + 8, measure.Length)) is var to)
                        p.Line(from.X, from.Y, to.X, to.Y, gold.Fade(0.85f), 2.6f);
        foreach (var (x, y, fathoms) in new[] { (34f, 262f, "12"), (250, 214, "31"), (240, 110, "9"), (388, 96, "24"), (520, 96, "17"),
            (500, 316, "8"), (516, 170, "5"), (430, 236, "40"), (160, 350, "14") })
            p.Text(fathoms, x, y, 15, chalk.Fade(0.75f));
        foreach (var (x, y, turn, size) in new[] { (196f, 176f, 12f, 1f), (470, 100, -14, 0.9f), (540, 236, 4, 0.8f) })
            using (p.At(x, y, turn, size))
            {
                p.Form("M-24 4L24 4L16 16L-17 16Z", Material.Mahogany.Lit(0.2f), 1.4f, 2);
                p.Line(0, 4, 0, -26, gold, 2);
                p.Form("M2 -25C16 -18 20 -8 19 0L2 0Z", Material.Parchment, 1, 2);
                p.Form("M-3 -20C-13 -14 -17 -7 -17 0L-3 0Z", Material.Parchment.Lit(-0.1f), 1, 2);
            }
        p.Engrave("game-icons:sea-serpent", 324, 100, 48, gold, depth: 0);
        p.Engrave("game-icons:sperm-whale", 452, 178, 74, gold, depth: 0);
        using var rose = p.At(86, 320, 0, 0.9f);
        p.Line(Paths.Circle(0, 0, 34), gold.Fade(0.9f), 2);
        p.Line(Paths.Circle(0, 0, 28), gold.Fade(0.5f), 1.2f);
        // Odd i gives the long rays at 90, 180, 270 and 360 degrees. Even i gives the short ones
        // between them, and 46 * 0.62 = 28.5 ends these at the inner circle. A gold half and a
        // brown half make a ray look folded.
        for (var i = 0; i < 8; i++)
            using (p.At(0, 0, i * 45 + 45, i % 2 == 0 ? 0.62f : 1))
            {
                p.Fill(Paths.Parse("M0 -46L0 0L-7 -9Z"), gold);
                p.Fill(Paths.Parse("M0 -46L0 0L7 -9Z"), new SKColor(150, 92, 48));
            }
    }

    private static void SeaMarks(Painter p)
    {
        // These are picture coordinates inside Chart, not places on the 740-wide sheet.
        foreach (var (x, y) in new[] { (700f, 328f), (800, 448), (900, 278), (990, 428), (1060, 328), (1140, 468), (1180, 278),
            (1230, 388), (860, 528), (760, 238) })
        {
            p.Ball(x, y, 4, new Material(SeaMark.Lit(0.5f), Grain.None));
            // The glow is drawn later, but x and y are new in each round of the loop, so it keeps
            // its own place.
            p.Later(q => q.Glow(x, y, 44, SeaMark, 0.85f));
        }
    }

    /// <summary>The wall has opened like a sluice.</summary>
    private static void Parted(Painter p)
    {
        // The gap has its middle at 990, like the chart, and reaches from just above it down to
        // the floor at 790.
        var gap = new SKRect(862, 194, 1118, 790);
        p.Blend(gap, new(20, 44, 66), new(38, 78, 100), new(18, 30, 52));
        using var dark = Paths.Box(gap);
        p.Shining(dark, 0.5f);
        p.Hollow(dark, 36);
        // Both posts are 16 wide and stand 4 into the gap: 850 to 866 on the left, 1114 to 1130 on
        // the right.
        foreach (var x in new[] { gap.Left - 12, gap.Right - 4 })
        {
            p.Shape(Paths.Rect(x, gap.Top, 16, gap.Height), Material.Brass, upright: true);
            for (var y = gap.Top + 12; y < gap.Bottom; y += 26)
                p.Shape(Paths.Rect(x + (x < gap.MidX ? 14 : -9), y, 11, 14), Material.Brass.Lit(-0.2f), 2);
        }
        p.Later(q => q.Glow(gap.MidX, 460, 240, new(110, 220, 240), 0.3f));
    }

    private static void Desk(Scenery s)
    {
        const float z = 190;
        // The 0 for the bottom is only a filler. FromPicture carries the other edges to depth z,
        // and the floor then replaces the bottom, so the desk stands on the ground.
        var r = s.Stage.FromPicture(new SKRect(226, 640, 556, 0), z) with { Bottom = s.Stage.Floor };
        new OfficeCounter(r, z, 120, Navy.Lit(0.08f), Material.Mahogany).Stand(s, 1, c =>
        {
            using var anchor = c.At(0, -8, 26, scale: 1.1f);
            c.Put(Finds.Anchor);
        }, new SKRect(r.Left + 40, r.Top + 14, r.Right - 40, r.Top + 60));
        s.Stand(Finds.DeskBell, r.Left + 60, z - 40, 40, r.Top - 14);
        // The lamp stands on a plane 50 behind the desk's front. Its foot is at r.Top - 14, the
        // height of the bell.
        s.On(s.Stage.Facing(z - 50), new SKRect(r.Left, r.Top - 150, r.Right + 20, r.Top), p =>
        {
            var (x, foot) = (r.Right - 60, r.Top - 14);
            p.Form(Paths.Rect(x - 20, foot - 6, 40, 6), Material.Brass, 3);
            p.Line(x, foot - 6, x, foot - 66, Material.Brass.Color, 5);
            // The shade reaches from 88 to 62 above the foot and is painted after the rod, whose
            // top at 66 it hides.
            using var shade = Paths.Parse("M-14 -18L14 -18L36 8L-36 8Z", x, foot - 70);
            p.Form(shade, new Material(new(214, 150, 84), Grain.Paper), 2, 4);
            p.Shining(shade, 0.7f);
            p.Later(q => q.Glow(x, foot - 66, 110, new(255, 200, 130), 0.55f));
        });
    }

    /// <summary>A piece of a ship's bridge below the chart: its planks carry post and telegraph.</summary>
    private static Sculpture HelmStand { get; } = new(c =>
    {
        // Up is negative here, and the base fills 0 to -5.2. The planks begin at -4.8, a little
        // sunk into it, and their step of 10.4 leaves gaps of 0.4.
        c.Block(Material.Mahogany, new(0, -2.6f, 0), new(184, 5.2f, 56), 1.4f);
        for (var i = 0; i < 5; i++)
            c.Block(Material.Oak.Lit(i % 2 * 0.1f - 0.1f), new(0, -5.6f, i * 10.4f - 20.8f), new(179, 1.6f, 10), 0.5f);
        c.Block(Material.Brass, new(0, -3, 28), new(178, 1.6f, 1.4f), 0.5f);
    });

    /// <summary>It runs behind them, and gives way when the wall opens.</summary>
    private static Sculpture HelmRail { get; } = new(c =>
    {
        // Five posts, from -86 to 86 in steps of 43, so the outer two meet the ends of both rails.
        for (var x = -86; x <= 86; x += 43)
        {
            c.Rod(Material.Brass, 1.5f, 1.5f, 0, new(x, 0, 0), new(x, -62, 0));
            c.Ball(Material.Brass, new(x, -62, 0), 2.8f);
        }
        c.Rod(Material.Brass, 1.9f, 1.9f, 0, new(-86, -62, 0), new(86, -62, 0));
        c.Rod(Material.Brass, 1.1f, 1.1f, 0, new(-86, -36, 0), new(86, -36, 0));
    });

    /// <summary>A post without a wheel, and a telegraph without a handle.</summary>
    private static void Bridge(Scenery s)
    {
        // The same depth at which Furnish places HelmStand. Post and telegraph would leave its
        // planks if only one of them changed.
        const float z = 130;
        var post = s.Stage.FromPicture(new SKRect(930, 672, 1050, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(post.Shrink(22, 0), z, 40,
            Material.Mahogany) { OnFront = p => p.Panel(post.Shrink(30, 14), Material.Mahogany.Lit(0.1f), 4) });
        // One unit nearer than the front of the post, so that ball and foot lie over it. Shrinking
        // by -80 widens the surface, which leaves them room beyond the post's edges.
        s.On(s.Stage.Facing(z + 1), post.Shrink(-80), p =>
        {
            p.Ball(post.MidX, post.Top + 4, 13, Material.Brass);
            p.Form(Paths.Rect(post.Left + 12, s.Stage.Floor - 14, post.Width - 24, 14), Material.Brass.Lit(-0.1f), 3);
        });
        s.Apart("bridge-wheel",
            () => s.On(s.Stage.Facing(z + 6), post.Shrink(-130),
                p => p.Put(QuayThings.ShipsWheel, post.MidX, post.Top + 92, 176, Footing.Free)));

        var foot = s.Stage.FromPicture(new SKRect(1160, 612, 1252, 0), z) with { Bottom = s.Stage.Floor };
        const float size = 3.5f;
        // The height is given in the telegraph's own units: for a foot 324 high, (324 - 44) / 3.5
        // = 80, which the scale of 3.5 turns back into 280, just enough to reach the floor.
        s.On(s.Stage.Facing(z), foot.Shrink(-60),
            p => p.PutAt(OfficeMachines.Telegraph((foot.Height - 44) / size).Seen(0, 5), foot.MidX, foot.Top + 44,
                size, Footing.Free));
        // The lever takes the same point, size and tilt as the telegraph, so it fits when it is
        // shown. Its plane is 2 nearer, which puts it in front.
        s.Apart("telegraph-handle",
            () => s.On(s.Stage.Facing(z + 2), foot.Shrink(-60),
                p => p.PutAt(OfficeMachines.TelegraphLever.Seen(0, 5), foot.MidX, foot.Top + 44, size, Footing.Free)));
    }
}
