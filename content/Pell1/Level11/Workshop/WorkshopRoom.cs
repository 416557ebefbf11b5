/*
 * Paints the whole workshop as one room. Furnish lays down the lights, the shell, the back wall
 * and the furniture, and sets what can come or go aside with Apart, under a name by which one of
 * the static paintings asks View for it. Places on the bench are given as pixels of the picture,
 * which Stage.FromPicture turns into places at a chosen depth; a greater depth is nearer to the
 * viewer. Springs, LightPanel, Cushion, Dome and JamColours are internal, so other scenes can use
 * them too.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A forest of pendulums, and below it one green lamp over a dragonfly.</summary>
internal sealed class WorkshopRoom : Room
{
    /// <summary>
    /// Bench is the depth of the bench's front edge, and what lies on its top is set 30 to 50
    /// behind that. Small scales the dragonfly's body and its wings alike, so that they fit.
    /// </summary>
    private const float Bench = 150, Small = 3;

    private static readonly Material Green = MuseumLight.Green, Wood = Material.Walnut.Of(new(128, 88, 54)),
        Black = Material.Painted.Of(new(26, 34, 36));
    private static readonly SKColor LampLight = new(255, 234, 164), Night = new(130, 170, 230);

    private static readonly WorkshopRoom View = new();
    public static Painting Ground { get; } = View.Background("workshop");
    public static Painting IronShutter { get; } = View.Part("iron-shutter");
    public static Painting DrawingOnTheShelf { get; } = View.Part("drawing-on-the-shelf");
    public static Painting Mainspring { get; } = View.Part("mainspring");
    public static Painting PlanOnTheWall { get; } = View.Part("plan-on-the-wall");
    public static Painting PlanUnrolled { get; } = View.Part("plan-unrolled");
    public static Painting LightPanelLit { get; } = View.Part("light-panel-lit");
    public static Painting DrawerPulledOut { get; } = View.Part("drawer-pulled-out");
    public static Painting WaxInTheTray { get; } = View.Part("wax-in-the-tray");
    public static Painting BurnerOnTheBench { get; } = View.Part("burner-on-the-bench");
    public static Painting DragonflyOnVelvet { get; } = View.Part("dragonfly-on-velvet");
    /// <summary>
    /// Wing i of the dragonfly has index i here but i + 1 in its name, as BenchWithAll writes it.
    /// The list is written out by hand and has to keep step with Dragonfly.Wings.
    /// </summary>
    internal static IReadOnlyList<Painting> WingsOnVelvet { get; } =
    [
        View.Part("wing-on-velvet-1"),
        View.Part("wing-on-velvet-2"),
        View.Part("wing-on-velvet-3"),
        View.Part("wing-on-velvet-4"),
    ];
    public static Painting GlassDome { get; } = View.Part("glass-dome");

    protected override Stage Stage { get; } =
        new(Left: 350, Ceiling: 40, Right: 1590, Floor: 770) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(10, 50, 54), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(70, 94, 108), new(82, 100, 110));
        // The strongest light sits by the green lamp and the pale blue one by the round window.
        // They are placed apart from those things, so whoever moves a lamp or window has to move
        // its light as well.
        s.Lamp(1072, 410, 250, LampLight, 4.6f, reach: 380, size: 34);
        s.Lamp(830, 290, 260, Night, 0.7f, reach: 300, size: 120);
        s.Lamp(450, 500, 260, new(214, 226, 255), 1.5f, reach: 260, size: 60);           // the way out
        s.Lamp(1060, 480, 900, LampLight, 0.8f, reach: 460, size: 60);          // what it throws back from the rug

        s.Floor((p, r) => p.Boarded(r, Wood.Lit(-0.05f), 96));
        s.Ceiling((p, r) => p.Planks(r, Black, 120));
        s.Walls((p, r) =>
        {
            // The boards go down to 590 and the panelling starts at 574, so it covers their lower
            // ends and leaves no gap.
            p.Boarded(new(r.Left, r.Top, r.Right, 590), Green, 78, length: 1600);
            p.Panelled(new(r.Left, 574, r.Right, r.Bottom), Green.Lit(-0.1f), 155);
        });
        s.On(s.Stage.LeftWall, new SKRect(10, 240, 345, 790), p =>
        {
            var door = new SKRect(76, 346, 272, 766);
            p.Shadow(door.Shrink(-30), 14);
            p.Lay(WorkshopClay.BlueDoor(door));
            p.Hollow(door, 12, strength: 0.6f);
        });
        Shutter(s);
        Window(s, new(830, 286), 158);
        s.OnBack(OnTheWall);
        s.Apart("drawing-on-the-shelf",
            p => p.Put(new Prop(MuseumThings.FoldedDrawing) { Turn = -8 }, 1330, 438, 40, Footing.Free));
        // Lies on the board that Springs paints from OnTheWall, 392 to 556 across and 284 to 478
        // down, so the two have to move together.
        s.Apart("mainspring", p => MuseumThings.Coil(p, 512, 400, 30, 4));
        // The string comes to its point at 1304, 490, on the brass nail that OnTheWall paints at
        // 1304, 492.
        s.Apart("plan-on-the-wall", p =>
        {
            p.Line(Paths.Parse("M1294 552L1304 490L1314 552"), new(214, 176, 112), 4);
            p.Put(new Prop(Papers.Scroll(new(66, 106, 190))) { Turn = 90 }, 1304, 618, 38, Footing.Hanging);
        });
        s.Apart("plan-unrolled", p =>
        {
            p.Form(Paths.Rect(1250, 490, 110, 144), Material.Parchment, 4);
            for (var i = 0; i < 3; i++)
                p.Ball(1276 + i * 29, 590, 11, new(JamColours[i], Grain.None));
            p.Line(Paths.Parse("M1266 566Q1304 496 1342 566"), new(222, 160, 60), 4);
        });
        // The glow has the same middle, 1485, 510, as the LightPanel in OnTheWall and has to
        // follow it.
        s.Apart("light-panel-lit", p => p.Later(q => q.Glow(1485, 510, 110, new(255, 214, 130), 0.6f)));
        ClockRug(s);
        BenchWithAll(s);
        TallClock(s);
        Wheels(s);
        Lamp(s);
        s.Furnish(CrateOfCogs, x: 1330, z: 430, turned: -24);
        s.Motes(new SKRect(400, 160, 1600, 900), 60, new(226, 240, 170));
    }

    /// <summary>Raspberry, apricot, plum.</summary>
    internal static readonly SKColor[] JamColours = [new(206, 44, 66), new(240, 158, 56), new(122, 72, 160)];

    private static void OnTheWall(Painter p)
    {
        Springs(p, new SKRect(392, 284, 556, 478));
        var shelf = new SKRect(1224, 288, 1396, 446);
        p.Put(WorkshopClay.Shelves(Wood, shelf, shelf.Top + 74, shelf.Bottom), shelf.MidX, shelf.Bottom + 26, 112, Footing.Hanging);
        // The boards are at 362 and 446. The lower one starts two locks further on, so they run 0,
        // 1, 2, 3 above and 2, 3, 0, 1 below. The 400 tells the boards apart only while it lies
        // between them.
        foreach (var y in new[] { shelf.Top + 74, shelf.Bottom })
            for (var i = 0; i < 4; i++)
                p.PutAt(MuseumClay.SwallowLock((i + (y < 400 ? 0 : 2)) % 4), shelf.Left + 24 + i * 41, y - 10, 2.9f, Footing.Free);
        p.Ball(1304, 492, 7, Material.Brass);
        LightPanel(p, new(1485, 510), 168);
        // An hour of 0.96 puts the minute hand at 57.6 minutes and 1.04 at 2.4, so these clocks
        // stand within three minutes of one. Adding the radius to y turns the middle of a clock
        // into its foot.
        foreach (var (x, y, radius, hour) in new[] { (1080f, 210f, 44f, 0.98f), (1164, 280, 34, 1.02f), (628, 400, 38, 0.96f),
            (628, 268, 50, 1.04f), (1150, 150, 26, 1), (1450, 260, 56, 0.99f), (1540, 330, 30, 1.03f) })
            p.Put(WorkshopClay.Clock(hour), x, y + radius, radius * 2, Footing.Hanging);
    }

    /// <summary>A clock face without hands: through it comes the night.</summary>
    private static void Window(Scenery s, SKPoint at, float radius)
    {
        s.OnBack(p =>
        {
            using var glass = Paths.Circle(at.X, at.Y, radius);
            p.Blend(glass, new(at.X, at.Y - radius), new(at.X, at.Y + radius), new(26, 42, 104), new(58, 88, 156), new(112, 140, 188));
            using (p.Inside(glass))
            {
                p.Stars(SKRect.Create(at.X - radius, at.Y - radius, radius * 2, radius * 1.3f), 40, p.Dice(glass.Bounds));
                p.Ball(at.X - radius * 0.34f, at.Y - radius * 0.36f, radius * 0.17f, new(new(232, 228, 206), Grain.None));
                // Left side, top and width of each house are parts of the radius: with 158 the
                // second starts at 830 - 0.6 * 158 = 735 and is 63 wide. The houses are a full
                // radius tall and run out below the glass, where Inside cuts them off.
                foreach (var (x, top, wide) in new[] { (-1f, 0.5f, 0.46f), (-0.6f, 0.3f, 0.4f), (-0.22f, 0.56f, 0.5f), (0.26f, 0.26f, 0.36f), (0.6f, 0.5f, 0.5f) })
                {
                    var house = SKRect.Create(at.X + x * radius, at.Y + top * radius, wide * radius, radius);
                    p.Fill(Paths.Polygon(new(house.Left, house.Bottom), new(house.Left, house.Top), new(house.MidX, house.Top - 26), new(house.Right, house.Top), new(house.Right, house.Bottom)), new SKColor(38, 50, 98).Lit(x * 0.06f));
                    p.Fill(Paths.Rect(house.Left + 16, house.Top + 14, 11, 15), new(252, 196, 112));
                }
            }
            p.Shining(glass, 0.72f);
            p.Hollow(glass, 16);
        });
        s.PutIn(WorkshopClay.Window(radius), at.X, at.Y, 0, centimetre: 1, hangs: true);
    }

    /// <summary>From pea to plate, like curled snails.</summary>
    internal static void Springs(Painter p, SKRect r)
    {
        // At a width of 164, which OnTheWall gives, u is 1. Coils, shadow and board thickness grow
        // with u, so a larger panel keeps its look.
        var u = r.Width / 164;
        p.Shadow(r, 7 * u);
        p.Lay(new(c =>
        {
            for (var i = 0; i < 3; i++)
                c.Board(Wood.Lit(0.1f - i % 2 * 0.08f), r.Cell(i, 3, 1, 1.5f * u), 0, 12 * u, 6 * u);
        }));
        foreach (var (x, y, radius) in new[] { (0.26f, 0.24f, 34f), (0.72f, 0.2f, 25), (0.2f, 0.56f, 19),
            (0.32f, 0.82f, 25), (0.78f, 0.8f, 20), (0.56f, 0.76f, 9), (0.48f, 0.1f, 7) })
            MuseumThings.Coil(p, r.Left + r.Width * x, r.Top + r.Height * y, radius * u, 4,
                Material.Steel.Of(new(150, 166, 168)));
    }

    /// <summary>The house of <see cref="WindowsBoard"/>, small, with a light in each window.</summary>
    internal static void LightPanel(Painter p, SKPoint middle, float wide)
    {
        var u = wide / CloseUp.Width;
        using var place = p.At(middle.X - CloseUp.Width / 2f * u, middle.Y - CloseUp.Height / 2f * u, 0, u);
        p.Sculpt(WindowsBoard.Front);
        // These use the pixels of the large board, which the scaling above shrinks. 158 + 176 / 2
        // = 246 and 436 + 188 / 2 = 530 is the middle of the first window in WindowsBoard.Place.
        // The light comes after Front, or the house would cover it.
        for (var i = 0; i < 4; i++)
            p.Fill(Paths.Rect(158 + i * 256, 436, 176, 188), new(255, 206, 112), 10);
    }

    /// <summary>Iron slats before the way to the cloakroom.</summary>
    private static void Shutter(Scenery s)
    {
        var gate = new SKRect(60, 330, 330, 770);
        // Larger than the gate by 60 at the sides and 90 above and below, because the frame stands
        // out by 34 and the box for the slats by 66.
        s.On(s.Stage.RightWall, gate.Shrink(-60, -90), p =>
        {
            p.Shadow(gate.Shrink(-24), 14);
            p.Lay(WorkshopClay.ShutterFrame(gate));
            p.Blend(gate, new(74, 34, 72), new(120, 60, 106), new(54, 26, 60));
            using var opening = Paths.Box(gate);
            using (p.Inside(opening))
                for (var i = 0; i < 4; i++)
                    p.Put(new Prop(Coats.Of(new(84, 50, 92))), gate.Left + 44 + i * 62, 690,
                        300, Footing.Free);
            p.Shining(opening, 0.5f);
            p.Hollow(gate, 30);
        });
        // The slats lie over the same gate as a part of their own, so the coats behind are there
        // when they are gone.
        s.Apart("iron-shutter", () => s.On(s.Stage.RightWall, gate.Shrink(-40), p =>
        {
            p.Lay(WorkshopClay.Shutter(gate));
            p.Hollow(gate, 22);
            p.Engrave("game-icons:power-lightning", gate.MidX, gate.MidY - 30, 90, new(236, 190, 84), 0, 2);
        }));
    }

    private static void BenchWithAll(Scenery s)
    {
        // The 0 for the bottom is a filler that the floor replaces at once; the bench is as tall
        // as the way from there to its top.
        var top = s.Stage.FromPicture(new SKRect(548, 642, 1222, 0), Bench) with { Bottom = s.Stage.Floor };
        const float centimetre = 2.25f;
        // Dividing by centimetre and scaling by it again gives a bench as wide as top. Its boards
        // reach 27.4 units from the middle, and 27.4 * 2.25 is about 62, so with the middle at
        // Bench - 62 the front edge lies at Bench.
        s.Furnish(WorkshopPieces.Bench(top.Width / centimetre, top.Height / centimetre), top.MidX, Bench - 62, centimetre: centimetre);
        var drawer = s.Stage.FromPicture(new SKRect(566, 694, 768, 778), Bench);
        s.PutIn(WorkshopPieces.Drawer(isOpen: false), drawer.MidX, drawer.Bottom, Bench, drawer.Width / 84, hangs: true);
        // Has the place and scale of the closed drawer, which stays in the background and has to
        // be covered by this one.
        s.Apart("drawer-pulled-out", () => s.PutIn(WorkshopPieces.Drawer(isOpen: true), drawer.MidX, drawer.Bottom, Bench, drawer.Width / 84, hangs: true));
        var y = top.Top;
        s.On(s.Stage.Facing(Bench - 50), new SKRect(top.Left, y - 160, top.Right, y + 16), p =>
        {
            var (tray, kettle) = (X(s, 664), X(s, 838));
            foreach (var (off, turn) in new[] { (-22f, -12f), (2, 4), (20, 14) })
                p.Put(new Prop(Finds.Envelope) { Turn = turn }, tray + off, y - 20,
                    40, Footing.Free);
            p.Form(Paths.Rect(tray - 56, y - 30, 112, 30), Wood.Lit(0.14f), 4);
            p.Put(MuseumThings.Kettle, kettle - 14, y, 86);
        });
        s.Apart("wax-in-the-tray",
            () => s.On(s.Stage.Facing(Bench - 46), new SKRect(top.Left, y - 160, top.Right, y + 16),
                p => p.Put(new Prop(MuseumThings.Wax) { Turn = -24 }, X(s, 664) + 8, y - 24, 15, Footing.Free)));
        s.Apart("burner-on-the-bench",
            () => s.On(s.Stage.Facing(Bench - 30), new SKRect(top.Left, y - 160, top.Right, y + 26),
                p => p.Put(new Prop(MuseumThings.Burner), X(s, 908), y + 4, 58)));
        // Cushion, dragonfly and dome stand at Bench - 40, - 38 and - 30, each nearer to the
        // viewer than the last, so the glass comes over the insect and the insect over the velvet.
        s.On(s.Stage.Facing(Bench - 40), new SKRect(top.Left, y - 240, top.Right + 20, y + 20), p => Cushion(p, X(s, 1074), y));
        s.Apart("dragonfly-on-velvet",
            () => s.On(s.Stage.Facing(Bench - 38), new SKRect(top.Left, y - 240, top.Right + 20, y + 20), p =>
        {
            var x = X(s, 1074);
            p.PutAt(Dragonfly.Body, x, y - 84, Small, Footing.Free);
        }));
        // Even wings go to the left and odd ones to the right, and 0 and 1 sit 20 higher than 2
        // and 3. Wing 2 is thus at x - 13, y - 86.
        foreach (var i in Enumerable.Range(0, Dragonfly.Wings))
            s.Apart($"wing-on-velvet-{i + 1}",
                () => s.On(s.Stage.Facing(Bench - 38), new SKRect(top.Left, y - 240, top.Right + 20, y + 20), p =>
                p.PutAt(Dragonfly.Wing(i), X(s, 1074) + (i % 2 == 0 ? -13 : 13), y - (i < 2 ? 106 : 86), Small, Footing.Free)));
        s.Apart("glass-dome",
            () => s.On(s.Stage.Facing(Bench - 30), new SKRect(top.Left, y - 260, top.Right + 40, y + 20),
                p => Dome(p, X(s, 1074), y + 2, 196)));
    }

    /// <summary>
    /// Only Left is read, so the other sides of the rect can be 0. The one depth, Bench - 40,
    /// serves all that is placed with it, so 1074 gives the same x for cushion, wings and dome.
    /// </summary>
    private static float X(Scenery s, float inPicture) => s.Stage.FromPicture(new SKRect(inPicture, 0, 0, 0), Bench - 40).Left;

    /// <summary>
    /// Here x is the middle and y the top of the bench. The oval board has its middle at y - 84,
    /// where BenchWithAll sets the dragonfly's body.
    /// </summary>
    internal static void Cushion(Painter p, float x, float y)
    {
        p.SoftFill(Paths.Oval(new SKRect(x - 138, y - 8, x + 138, y + 18)), Tone.Shade.Fade(0.75f), 7);
        using var velvet = Paths.Parse("M-112 6C-120 -8 -108 -18 -88 -18L88 -18C108 -18 120 -8 112 6C60 14 -60 14 -112 6Z", x, y);
        p.Form(velvet, Material.Velvet.Of(new(96, 34, 66)), 4, 5);
        p.Line(Paths.Parse("M-112 4C-60 14 60 14 112 4", x, y), new(226, 180, 96), 4);
        using var board = Paths.Oval(new SKRect(x - 102, y - 156, x + 102, y - 12));        // what lies on it leans towards the viewer
        p.Form(board, Material.Velvet.Of(new(112, 42, 78)), 4, 5);
        p.Line(board, new(226, 180, 96), 4);
    }

    /// <summary>Heavy, and without a handle.</summary>
    internal static void Dome(Painter p, float x, float foot, float height)
    {
        // The glass is drawn about 200 high from an origin at its foot, so a height of 196 scales
        // it by 0.98.
        using var place = p.At(x, foot, 0, height / 200);
        using var glass =
            Paths.Parse("M-116 0L-116 -92C-116 -164 -60 -198 0 -198C60 -198 116 -164 116 -92L116 0C60 12 -60 12 -116 0Z");
        p.Fill(glass, new SKColor(206, 238, 226).Fade(0.13f));
        using (p.Inside(glass))
        {
            p.SoftLine(Paths.Parse("M-96 -20L-96 -96C-94 -140 -66 -170 -36 -180"), SKColors.White.Fade(0.85f), 12, 5);
            p.SoftLine(Paths.Parse("M100 -30L100 -90C98 -120 88 -140 74 -154"), new SKColor(255, 236, 176).Fade(0.7f), 7, 4);
        }
        p.Line(glass, new SKColor(226, 246, 240).Fade(0.7f), 3);
        p.Line(Paths.Parse("M-118 2C-60 15 60 15 118 2"), Material.Brass.Color, 6);
    }

    private static void TallClock(Scenery s) => s.StandIn(new SKRect(384, 478, 534, 830), WorkshopPieces.TallClock, 12);

    /// <summary>It is always ten past ten on the floor.</summary>
    private static void ClockRug(Scenery s)
    {
        var middle = new SKPoint(930, 500);
        const float radius = 216;
        s.On(s.Stage.FloorPlane, SKRect.Create(middle.X - 270, middle.Y - 270, 540, 540), p =>
        {
            Material red = Makings.Cloth(new(158, 60, 62)), cream = Makings.Cloth(new(186, 164, 122)), ink = Makings.Cloth(new(44, 62, 84));
            // Goes from the largest round to the smallest, each covering the middle of the one
            // before, so that rings are left; the other way round the ink would cover them all.
            // The shadow belongs to the first alone, whose size is radius itself.
            foreach (var (size, wool) in new[] { (radius, ink), (radius * 0.95f, red), (radius * 0.84f, ink), (radius * 0.81f, cream), (radius * 0.36f, red), (radius * 0.32f, cream) })
            {
                using var round = Paths.Circle(middle.X, middle.Y, size);
                if (size == radius)
                    p.SoftFill(round, Tone.Shade.Fade(0.6f), 8);
                p.Fill(round, wool.Color);
                p.Texture(round, wool);
            }
            // Sixty marks, 6 degrees apart. Every fifth is an hour, 14 wide, and reaches from 0.76
            // of the radius in to 0.52; the others stop at 0.69.
            for (var i = 0; i < 60; i++)
                using (p.At(middle.X, middle.Y, i * 6))
                    p.Fill(Paths.Rect(i % 5 == 0 ? -7 : -2, -radius * 0.76f, i % 5 == 0 ? 14 : 4, radius * (i % 5 == 0 ? 0.24f : 0.07f)), ink.Color);
            // The hour hand is at 10 * 30 + 10 / 2 = 305 degrees and the minute hand at 10 * 6 =
            // 60.
            foreach (var (turn, length, wide) in new[] { (305f, 0.5f, 18f), (60, 0.72f, 12) })
                using (p.At(middle.X, middle.Y, turn))
                    p.Fill(Paths.Polygon(new(-wide * 0.4f, 24), new(-wide, -radius * length * 0.7f), new(0, -radius * length), new(wide, -radius * length * 0.7f), new(wide * 0.4f, 24)), red.Color.Lit(-0.25f));
        });
    }

    /// <summary>Nobody knows any more which clock they are missing from.</summary>
    private static Sculpture CrateOfCogs { get; } = new(c =>
    {
        c.Block(Material.Oak, new(0, -14, 0), new(66, 28, 46), 1.4f);
        // Hollows out the block before it: 3 remains at each side and 4 at the bottom, and the cut
        // goes 8 above the rim, so the top is open.
        c.Block(Material.Oak.Lit(-0.4f), new(0, -20, 0), new(60, 32, 40), 0.8f, cut: true);
        foreach (var y in new[] { -7, -21 })
            c.Block(Material.Oak.Lit(0.08f), new(0, y, 23.4f), new(65, 12.4f, 2), 0.8f);
        foreach (var x in new[] { -28, 28 })
            c.Block(Material.Oak.Lit(0.2f), new(x, -14, 24.6f), new(8, 28, 2), 0.8f);
        foreach (var (x, y, z, turn, nod, size) in new[] { (-17f, -12f, -6f, 14f, -24f, 1.9f), (14, -10, -10, -18, -14, 2.3f), (-2, -14, 6, 30, -58, 1.5f),
            (20, -14, 10, -12, -66, 1.4f), (-20, -15, 12, 8, -70, 1.3f) })
            using (c.At(x, y, z, turn, nod, 0, size))
                c.Put(Finds.Gear);
        using (c.At(46, 0, 20, 40, -84, 0, 1.4f))
            c.Put(Finds.Gear);
    });

    /// <summary>Parts of a clock for a tower.</summary>
    private static void Wheels(Scenery s)
    {
        // WorkshopClay.Wheel lifts itself by its radius, so it stands on its lowest tooth. The
        // smaller wheel, at depth 60, is before the larger at 46 and overlaps it a little: 1340 +
        // 58 = 1398 against 1470 - 82 = 1388.
        s.Furnish(WorkshopClay.Wheel(Material.Copper.Lit(-0.1f), 82, 22, 6), 1470, 46, centimetre: 1);
        s.Furnish(WorkshopClay.Wheel(Material.Brass.Lit(-0.1f), 58, 16, 5), 1340, 60, centimetre: 1);
    }

    /// <summary>Green glass, low over the bench.</summary>
    private static void Lamp(Scenery s)
    {
        // Depth 110 is Bench - 40 and 1074 the picture x of the cushion, so the lamp hangs right
        // over the dragonfly. The point is the lower edge of the shade, and the cord goes up from
        // there.
        var at = s.Stage.FromPicture(new SKRect(1074, 356, 0, 0), 110);
        s.PutIn(WorkshopClay.Lamp, at.Left, at.Top, 110, centimetre: 1, hangs: true);
        s.On(s.Stage.Facing(110), new SKRect(900, 0, 1240, 460), p => p.Later(q =>
        {
            q.Glow(at.Left, at.Top + 14, 230, LampLight, 0.4f);
            using var cone = Paths.Polygon(new(at.Left - 84, at.Top + 10), new(at.Left + 84, at.Top + 10), new(at.Left + 200, at.Top + 290), new(at.Left - 200, at.Top + 290));
            q.SoftFill(cone, LampLight.Fade(0.13f), 20);
        }));
    }
}
