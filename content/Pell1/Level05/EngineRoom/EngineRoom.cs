/*
 * Paints the engine room as it is seen from the door to the front, and the parts of it that can
 * change. The static properties ask for these parts by name, and Furnish paints them with the help
 * of the methods below: light, floor, ceiling and walls, then the back wall, then what stands at a
 * depth in the room. The background shows things closed, dark or in their first state, and a part
 * is painted over the same place to show the next one. Shared rectangles such as Wall, Switches
 * and CableBoxPlace keep the two in line.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The inside of a copper whale: ribs up to a keel beam, and a round brass door at the far end.</summary>
internal sealed class EngineRoom : Room
{
    /// <summary>
    /// The middle of the round door. The door itself, the open way, its glow and both forms of the
    /// shutter are placed by it.
    /// </summary>
    public static readonly SKPoint Door = new(982, 520);

    private static readonly Material Copper = ShipLight.Copper, Canvas = ShipLight.Canvas,
        Deck = Material.Walnut.Of(new(92, 76, 74)), Steel = Material.Steel.Of(new(122, 134, 148));
    /// <summary>
    /// Wall is the canvas for the shadows, 188 wide and 298 high. The creases and cords in Behind
    /// are written for just this size, so it can be moved but not simply stretched.
    /// </summary>
    private static readonly SKRect Wall = new(1150, 330, 1338, 628), Switches = new(1352, 236, 1470, 414);
    private static readonly SKColor Sun = new(255, 176, 116);

    /// <summary>
    /// It has to come before the paintings below, which are taken from it while the static members
    /// are set in order.
    /// </summary>
    private static readonly EngineRoom View = new();
    /// <summary>
    /// The name given to Part must be spelled as in Furnish. The property's own name plays no role,
    /// as the cabin door shows.
    /// </summary>
    public static Painting Ground { get; } = View.Background("engine-room");
    /// <summary>Turns about its middle.</summary>
    public static Painting Flywheel { get; } = View.Part("flywheel");
    /// <summary>The engine runs.</summary>
    public static Painting EngineRunning { get; } = View.Part("engine-running");
    /// <summary>Its green lamp.</summary>
    public static Painting GreenLamp { get; } = View.Part("green-lamp");
    /// <summary>For emergencies.</summary>
    public static Painting FireAxe { get; } = View.Part("fire-axe");
    /// <summary>The signal lamp under the roof.</summary>
    public static Painting LampFolded { get; } = View.Part("lamp-folded");
    /// <summary>The lamp, halfway down.</summary>
    public static Painting LampUnfolded { get; } = View.Part("lamp-unfolded");
    /// <summary>The same, lit.</summary>
    public static Painting LampLit { get; } = View.Part("lamp-lit");
    /// <summary>
    /// It stands at depth 30 and the signal lamp at 60, so the lamp hangs in front of it.
    /// </summary>
    public static Painting LadderUnderTheLamp { get; } = View.Part("ladder-under-the-lamp");
    public static Painting CrankOnTheWinch { get; } = View.Part("crank-on-the-winch");
    public static Painting CardInThePost { get; } = View.Part("card-in-the-post");
    /// <summary>Four shadows on the canvas wall.</summary>
    public static Painting ShadowTheatre { get; } = View.Part("shadow-theatre");
    /// <summary>Light through the open roof.</summary>
    public static Painting Sunshaft { get; } = View.Part("sunshaft");
    /// <summary>The way to the cockpit.</summary>
    public static Painting CentreDoorGone { get; } = View.Part("centre-door-gone");
    /// <summary>A shutter with an ear.</summary>
    public static Painting Shutter { get; } = View.Part("shutter");
    /// <summary>The window that somebody has wiped.</summary>
    public static Painting GaugesWiped { get; } = View.Part("gauges-wiped");
    /// <summary>The funnel without its sand.</summary>
    public static Painting BallastOut { get; } = View.Part("ballast-out");
    public static Painting CabinDoorAjar { get; } = View.Part("cabin-door-stands-ajar");
    public static Painting CableBoxOpen { get; } = View.Part("cable-box-open");
    /// <summary>The switchboard without its flap.</summary>
    public static Painting SwitchboardOpen { get; } = View.Part("switchboard-open");
    /// <summary>Light, propellers and doors have current.</summary>
    public static Painting SwitchboardOn { get; } = View.Part("switchboard-on");

    /// <summary>
    /// The back wall in picture units, and the point to which everything recedes. The eye's 985 is
    /// also the middle of ribs and keel beam, so that they stay centred at each depth.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 190, Ceiling: 20, Right: 1740, Floor: 790) { Eye = new SKPoint(985, 440), Distance = 1200, Detail = 1.5f };

    protected override Finish Finish { get; } = new(new SKColor(14, 44, 76), Contrast: 0.12f, Bloom: 0.5f, Corners: 0.42f);

    /// <summary>
    /// What hangs flat on the picture is given to Apart as a painter. What belongs on the back wall
    /// or at a depth is given as an action on the scene, which then calls OnBack or On itself.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(88, 110, 150), new(82, 98, 134));
        // This is the light of the round window, which Behind paints at 240, 330 with a glow in
        // the same colour. They have to move together.
        s.Lamp(230, 300, 120, Sun, 0.7f, reach: 420, size: 60);
        s.Lamp(640, 430, 300, new(255, 186, 106), 2.2f, reach: 300, size: 50);          // all the warmth is the engine's
        s.Lamp(940, 400, 240, new(255, 196, 124), 0.9f, reach: 190, size: 40);          // and what its lamp leaves for the round door
        s.Lamp(1600, 560, 260, new(140, 220, 170), 0.4f, reach: 260, size: 40);
        s.Lamp(1220, 640, 560, new(255, 176, 100), 1, reach: 200, size: 30);            // the lantern on the deck

        s.Floor((p, r) => p.Planks(r, Deck, 92, upright: true));
        s.Ceiling((p, r) => p.Shape(r, Canvas.Lit(-0.3f)));
        s.Walls((p, r) => Skin(p, r));
        s.OnBack(Behind);
        // One drawing on three planes. The nearer plane shows it larger, and that alone makes the
        // row of ribs recede.
        foreach (var z in new[] { 20f, 230, 430 })
            s.On(s.Stage.Facing(z), new SKRect(-100, -200, 2020, 900), Rib);
        // From depth 700 back to the wall. Its middle is (930 + 1040) / 2 = 985, and its height
        // from 20 to 66 fits the crown of the ribs.
        s.Add(new Box(new SKRect(930, 20, 1040, 66), 700, 700, Copper.Lit(-0.2f)));
        s.Stand(ShipFittings.Engine, 560, 90, 330);
        // One unit in front of the engine, which stands at 90, so that the wheel isn't lost in it.
        // The rectangle leaves at least 21 around the radius of 87.
        s.Apart("flywheel",
            () => s.On(s.Stage.Facing(91), new SKRect(380, 550, 600, 770),
                p => ShipFittings.Flywheel(p, new(490, 662), 87)));
        // Only the glow of the lamps and the fire. The engine stays in the background, and the
        // wheel that turns is added by the scene.
        s.Apart("engine-running", () => s.On(s.Stage.Facing(96), new SKRect(380, 400, 760, 800), p =>
        {
            foreach (var (x, y) in new[] { (588f, 630f), (640, 630) })
                p.Later(q => q.Glow(x, y, 60, new(255, 190, 90), 0.8f));
            p.Later(q => q.Glow(470, 660, 130, new(255, 190, 100), 0.35f));
        }));
        s.Apart("green-lamp", () => s.On(s.Stage.Facing(91), new SKRect(500, 440, 660, 600), p =>
        {
            p.Ball(580, 524, 10, new(new(120, 240, 140), Grain.None));
            p.Later(q => q.Glow(580, 524, 50, new(110, 240, 130), 0.8f));
        }));
        s.Stand(ShipFittings.ChargingPost, 1408, 70, 240);
        // Place, depth and height are those of the charging post above, so that the card meets its
        // slot. Change both or neither.
        s.Apart("card-in-the-post",
            () => s.On(s.Stage.Facing(70), new SKRect(1300, 500, 1500, 800),
                p => p.Put(ShipFittings.CardInThePost, 1408, s.Stage.Floor, 240, Footing.Free)));
        s.PutIn(ShipFittings.Pipework(s.Stage.Eye), s.Stage.Eye.X, s.Stage.Eye.Y, 6, 1, hangs: true);
        Hopper(s);
        // The cord is made in one piece with the lamp and goes from 90 to 200 above its origin, as
        // y counts downwards.
        s.PutIn(new(c =>
        {
            c.Put(Furniture.HangingLamp);
            c.Rod(Makings.Dark, 0.9f, 0.9f, 0, new(0, -90, 0), new(0, -200, 0));
        }), 690, 404, 70, 2, hangs: true);
        s.InAir(p => p.Glow(690, 400, 190, new(255, 196, 120), 0.4f));
        Front(s);
        s.Apart("crank-on-the-winch", p => p.Put(ShipThings.Crank, 805, 265, 52, Footing.Free));
        s.Apart("ladder-under-the-lamp",
            () => s.On(s.Stage.Facing(30), new SKRect(1100, 200, 1320, 820),
                p => p.Ladder(new SKRect(1196, 262, 1268, 786), Material.Oak.Lit(0.06f))));
        Lamp(s, "lamp-folded", isFolded: true);
        Lamp(s, "lamp-unfolded");
        Lamp(s, "lamp-lit", isLit: true);
        s.Apart("shadow-theatre", () => s.OnBack(p =>
        {
            using var wall = Paths.Box(Wall);
            p.Blend(wall, new SKPoint(0, Wall.Top), new SKPoint(0, Wall.Bottom), new(255, 240, 196), new(250, 204, 140));
            // Two rows of two: i % 2 picks the column and i / 2, without remainder, the row.
            // Figure 0 stands 42 to the left and 62 above the middle, figure 3 as far to the right
            // and below.
            for (var i = 0; i < 4; i++)
                ShipThings.Shadow(p, i, Wall.MidX + (i % 2 - 0.5f) * 84, Wall.MidY + (i / 2 - 0.5f) * 124, 72);
            p.Shining(wall, 0.85f);
            p.Hollow(wall, 18);
        }));
        s.Apart("centre-door-gone", () => s.OnBack(p =>
        {
            // Ten less than the 128 of the door in Behind, so that its rim remains around the
            // opening.
            using var way = Paths.Circle(Door.X, Door.Y, 118);
            p.Blend(way, new SKPoint(0, Door.Y - 118), new SKPoint(0, Door.Y + 118), new(120, 170, 226),
                new(250, 222, 176), new(226, 180, 180));
            p.Shining(way, 0.9f);
            p.Hollow(way, 16);
            p.Later(q => q.Glow(Door.X, Door.Y, 190, new(255, 230, 180), 0.4f));
        }));
        s.Apart("shutter", () => s.OnBack(p =>
        {
            // It has to hide the whole door: 982 and 128 give 854 to 1110 across and 392 to 648
            // down, and the curtain goes beyond that on all sides.
            var curtain = new SKRect(838, 346, 1126, 668);
            p.Slats(curtain, Steel, 26);
            p.Form(curtain with { Top = curtain.Bottom - 16 }, Material.Iron, 4);
            p.Form(Paths.Rect(834, 322, 296, 38), Steel.Lit(-0.2f), 16);
            p.Ball(Door.X - 26, Door.Y, 52, Material.Brass);
            p.Sign(Sign.Ear, Door.X - 26, Door.Y, 66, Copper);
        }));
        s.Apart("gauges-wiped", p =>
        {
            // The close-up's own background, shrunk to a width of 146, so the room shows the same
            // gauges. It starts two units inside the window that SootyWindow fills.
            p.Copy(GaugeCabinet.Ground, 398, 208, 146f / CloseUp.Width);
            p.Form(Paths.Box(new SKRect(396, 306, 546, 336)), Copper.Lit(-0.12f), 3);
        });
        s.Apart("cabin-door-stands-ajar", () => s.OnBack(p =>
        {
            // The right part of the cabin door, from 1618 to its edge at 1694. The cabin is copied
            // only inside this outline, and the strip at 1608 is the edge of the open door.
            using var gap = Paths.Parse("M1618 352C1660 360 1690 372 1694 390L1694 790L1618 790Z");
            using (p.Inside(gap))
                p.Copy(CabinRoom.Ground, 1180, 150, 0.8f, gain: 1);
            p.Shining(gap, 0.6f);
            p.Hollow(gap, 12);
            p.Form(Paths.Rect(1608, 346, 14, 444), Green.Lit(0.14f), 3, upright: true);
        }));
        s.Apart("cable-box-open", () => s.OnBack(p =>
        {
            // Shifted so that the point 154, 94 of the close-up falls on the corner of the box. At
            // a scale of 0.122 the opening of 116 by 82 shows about 951 by 672 of it.
            using (p.Inside(CableBoxPlace))
                p.Copy(CableBox.Ground, CableBoxPlace.Left - 154 * 0.122f, CableBoxPlace.Top - 94 * 0.122f, 0.122f);
        }));
        s.Apart("switchboard-open", p => ShipFittings.Switchboard(p, Switches, isOpen: true));
        s.Apart("switchboard-on", p => ShipFittings.Switchboard(p, Switches, isOpen: true, isOn: true));
        s.Apart("sunshaft", () => s.OnBack(p => p.Later(q =>
        {
            using var shaft = Paths.Polygon(new(1080, 20), new(1300, 20), new(1400, 640), new(1120, 640));
            q.SoftFill(shaft, new SKColor(255, 214, 150).Fade(0.4f), 34);
        })));
        s.Motes(new SKRect(300, 160, 1600, 900), 60, new(255, 214, 170));
    }

    /// <summary>
    /// All three states use the same frame and depth, so one can take the other's place. Folded,
    /// the lamp is set at 150, and otherwise 50 lower. With neither flag it is down and dark.
    /// </summary>
    private static void Lamp(Scenery s, string name, bool isFolded = false, bool isLit = false) =>
        s.Apart(name,
            () => s.On(s.Stage.Facing(60), new SKRect(1040, 60, 1420, 460),
                p => ShipFittings.SignalLamp(p, 1220, isFolded ? 150 : 200, 92, isFolded, isLit)));

    /// <summary>Canvas between the ribs, laced with cord.</summary>
    private static void Skin(Painter p, SKRect r)
    {
        p.Shape(r, Canvas);
        for (var x = r.Left + 60; x < r.Right; x += 150)
        {
            p.Line(x, r.Top, x, r.Bottom, Canvas.Color.Lit(-0.4f).Fade(0.7f), 5);
            for (var y = r.Top + 20; y < r.Bottom; y += 34)
                p.Line(x - 9, y, x + 9, y + 12, new SKColor(116, 78, 60).Fade(0.8f), 3);
        }
        // Painted after the seams, so it covers their lower ends. The moulding overlaps it by 4
        // and hides the joint.
        p.Wainscot(new SKRect(r.Left, 640, r.Right, r.Bottom), ShipLight.Petrol, 190);
        p.Moulding(new SKRect(r.Left, 626, r.Right, 644), Material.Brass);
    }

    /// <summary>One rib, from the deck up to the keel beam and down again.</summary>
    private static void Rib(Painter p)
    {
        // The outline goes over the outside and back along the inside. Each point has its mirror
        // about 985, such as 150 and 1820 at the feet, so a change on one side needs its twin on
        // the other.
        using var rib = Paths.Make(b =>
        {
            b.AddPath(Paths.Parse("M150 800C110 420 330 60 985 18C1640 60 1860 420 1820 800L1770 800"
                + "C1806 440 1600 108 985 66C370 108 164 440 200 800Z"));
        });
        p.Form(rib, Copper, 6, 12);
        for (var i = 0; i < 13; i++)
        {
            // The half step keeps the first and last rivet off the feet. For i = 6 t is a right
            // angle, which gives 985, 55 in the crown. The squared sine lifts the shoulders by up
            // to 40, where the rib is wider than an ellipse.
            var t = (i + 0.5f) / 13 * MathF.PI;
            p.Rivet(985 - MathF.Cos(t) * 802, 800 - MathF.Sin(t) * 745 - MathF.Sin(2 * t) * MathF.Sin(2 * t) * 40,
                7, Copper.Lit(0.1f));
        }
    }

    /// <summary>
    /// The back wall in its first state. Later pieces cover earlier ones, so the canvas needs its
    /// frame first, and the shutter has to follow the door over which it hangs.
    /// </summary>
    private static void Behind(Painter p)
    {
        p.RoundWindow(240, 330, 66, Material.Brass.Lit(-0.1f), (q, r) =>
        {
            q.Blend(r, new(110, 130, 178), new(240, 170, 130), new(255, 206, 142));
            q.Fill(Paths.Circle(r.MidX + 8, r.Bottom - 46, 22), new(255, 240, 200));
            q.Clouds(new SKRect(r.Left, r.MidY, r.Right, r.Bottom), 5, new(255, 226, 214, 220), 70, q.Dice(r));
        });
        p.Later(q => q.Glow(244, 350, 230, Sun, 0.55f));
        ShipFittings.CentreDoor(p, Door.X, Door.Y, 128);
        RolledShutter(p);
        p.Plate(Wall.Shrink(-10), Copper.Lit(-0.2f), 3, 4);
        p.Shape(Wall, Material.Linen.Of(new(168, 148, 128)));
        // Start and end of each crease, counted from the upper left corner of the canvas: 188, 0
        // is the upper right one, from which a fold runs inwards to 120, 88. The last two are the
        // long folds down and across.
        using (p.Inside(Wall))
            foreach (var (x, y, x2, y2) in new[] { (0f, 0f, 74f, 96f), (188, 0, 120, 88), (0, 298, 62, 204), (188, 298, 132, 226), (94, 0, 88, 298), (0, 150, 188, 142) })
            {                                    // it was folded for a long time, and is pulled at all its corners
                p.SoftLine(Paths.Parse($"M{Wall.Left + x} {Wall.Top + y}L{Wall.Left + x2} {Wall.Top + y2}"), new SKColor(84, 60, 62).Fade(0.4f), 5, 2.4f);
                p.SoftLine(Paths.Parse($"M{Wall.Left + x + 4} {Wall.Top + y + 2}L{Wall.Left + x2 + 4} {Wall.Top + y2 + 2}"), new SKColor(255, 236, 204).Fade(0.4f), 4, 1.6f);
            }
        p.Hollow(Wall, 14, 0.4f);
        // Nine cords on each side, pointing inwards: the right and lower ones therefore have a
        // minus. Down the sides the last is at 18 + 8 * 32.6 = 278.8 of 298, along the top at 174
        // of 188.
        for (var i = 0; i < 9; i++)          // stretched with cord, as a screen is
            foreach (var (x, y, across, down) in new[] { (Wall.Left, Wall.Top + 18 + i * 32.6f, 13f, 7f), (Wall.Right, Wall.Top + 18 + i * 32.6f, -13, 7),
                (Wall.Left + 14 + i * 20, Wall.Top, 7, 13), (Wall.Left + 14 + i * 20, Wall.Bottom, 7, -13) })
            {
                p.Line(x, y, x + across, y + down, new(116, 78, 60), 3);
                p.Ball(x + across, y + down, 3.4f, Material.Brass);
            }
        // The strip of light ends 60 below the canvas on the left, so it is cut off at the edge.
        using (p.Inside(Wall))
            p.SoftFill(Paths.Parse($"M{Wall.Left} {Wall.Bottom - 40}L{Wall.Right} {Wall.Top + 30}L{Wall.Right} {Wall.Top + 120}L{Wall.Left} {Wall.Bottom + 60}Z"),
                new SKColor(255, 222, 178).Fade(0.22f), 16);
        SootyWindow(p, new SKRect(396, 206, 546, 336));
        using (p.Tinted(new(186, 178, 172)))            // they step back behind the engine
        {
            p.Put(ShipFittings.Loudspeaker, 632, 262, 118, Footing.Hanging);
            p.Put(ShipFittings.Winch, 774, 386, 186, Footing.Hanging);
        }
        ShipFittings.Switchboard(p, Switches, isOpen: false);
        p.Plate(CableBoxPlace, ShipLight.Petrol.Lit(0.16f), 6, 4);
        p.Badge(Sign.Bolt, CableBoxPlace.MidX, CableBoxPlace.MidY, 60, Makings.Glaze(new(206, 138, 44)), Makings.Glaze(new(60, 52, 66)));
        p.Door(new SKRect(1512, 336, 1694, 790), Green, rise: 40, panels: 2);
        using (var rim = Paths.Circle(1582, 566, 24))
        {
            p.Line(rim, Material.Brass.Color.Lit(-0.5f), 8);
            p.Line(rim, Material.Brass.Color, 5);
        }
        // Three bars through the middle, 60 degrees apart, give the hand wheel six spokes. They
        // end at 22, under the rim of 24.
        for (var i = 0; i < 3; i++)
            using (p.At(1582, 566, i * 60 + 12))
                p.Line(0, -22, 0, 22, Material.Brass.Color, 3.4f);
        p.Ball(1582, 566, 6, Material.Brass);
    }

    /// <summary>
    /// These two are set after View, so nothing that its constructor does may rely on them. They
    /// are read only when the room is painted.
    /// </summary>
    private static readonly Material Green = Material.Painted.Of(new(82, 128, 92));
    private static readonly SKRect CableBoxPlace = Paths.Rect(736, 596, 116, 82);

    /// <summary>It hangs over the centre door, ready to fall. An ear is on it.</summary>
    private static void RolledShutter(Painter p)
    {
        p.Form(Paths.Rect(834, 318, 296, 46), Steel, 20);
        for (var y = 328; y < 360; y += 10)
            p.Line(850, y, 1114, y, Tone.Shade.Fade(0.35f), 2);
        // The brackets reach 6 beyond the roll at either end, 828 against 834 and 1136 against
        // 1130, and hide where it stops.
        foreach (var x in new[] { 828f, 1118 })
            p.Plate(Paths.Rect(x, 310, 18, 62), Copper, 5, 3);
        p.Ball(Door.X, 341, 21, Material.Brass);
        p.Sign(Sign.Ear, Door.X, 341, 28, Copper);
    }

    /// <summary>What the round window throws on the deck, with the cross of its bars.</summary>
    private static void Sunrise(Painter p)
    {
        using (var beam = Paths.Parse("M196 296L290 378L1120 900L856 950Z"))
            p.SoftFill(beam, Sun.Fade(0.1f), 14);
        var patch = new SKRect(850, 876, 1130, 972);
        using var round = Paths.Oval(patch);
        // The same oval four times, each time cut to one quarter of the patch. The gap of 9
        // between the quarters stays unlit, and that is the cross.
        for (var i = 0; i < 4; i++)
            using (p.Inside(patch.Cell(i, 2, 2, 9)))
                p.SoftFill(round, new SKColor(255, 184, 108).Fade(0.46f), 2);
    }

    private static void SootyWindow(Painter p, SKRect r)
    {
        p.Plate(r, Copper.Lit(-0.12f), 8, 5);
        var glass = r.Shrink(14);
        p.Fill(glass, new(44, 42, 50), 4);
        p.Dust(glass, 0.6f);
        p.Hollow(glass, 12);
        // The two beams rise 130, more than the 102 of the glass, so they have to be cut to it.
        using (p.Inside(glass))          // the lamp in it
            foreach (var (x, wide) in new[] { (0.3f, 22f), (0.56f, 8) })
                p.SoftFill(Paths.Parse($"M{r.Left + r.Width * x} {r.Bottom}l{wide} 0l50 -130l{-wide} 0Z"), new SKColor(255, 214, 160).Fade(0.3f), 2);
        foreach (var (x, y) in new[] { (r.Left + 8, r.Top + 8), (r.Right - 8, r.Top + 8), (r.Left + 8, r.Bottom - 8), (r.Right - 8, r.Bottom - 8) })
            p.Screw(x, y, 5, Material.Brass, x);
    }

    /// <summary>It stands where the sun comes in.</summary>
    private static void Hopper(Scenery s)
    {
        // Full and empty hopper get the same place and turn, so that only the sand seems to go.
        // Move them together.
        s.Furnish(ShipFittings.Hopper(isFull: true), 432, 230, 14, 2);
        s.ApartBehind("ballast-out", () => s.Furnish(ShipFittings.Hopper(isFull: false), 432, 230, 14, 2));
    }

    private static void Front(Scenery s)
    {
        const float z = 330;
        // The rectangle is given as seen in the picture and turned into one at depth z. Its bottom
        // of 0 is thrown away and replaced by the floor, so the chest can't float.
        var chest = s.Stage.FromPicture(new SKRect(430, 846, 640, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(chest, z, 70,
            new(new(150, 66, 48), Grain.Metal, 1, 0.4f, 0.3f)) { OnFront = p =>
                p.Line(chest.Left, chest.Top + 18, chest.Right, chest.Top + 18, Tone.Shade.Fade(0.5f), 2) });
        // The handle sticks out above the chest, so its frame is 50 larger on each side. It lies
        // 30 behind the front, on a lid that is 70 deep.
        s.On(s.Stage.Facing(z - 30), chest.Shrink(-50), p => p.Handle(chest.MidX, chest.Top - 6, 80, Material.Steel));
        var stool = s.Stage.FromPicture(new SKRect(700, 872, 830, 0), z) with { Bottom = s.Stage.Floor };
        s.Add(new Box(stool, z, 80, Material.Oak));
        // On top of the stool and 40 behind its front, which is the middle of its depth of 80.
        s.PutIn(ToyBox.InRoom, stool.MidX, stool.Top, z - 40, 1.75f);
        s.Furnish(Furniture.Crate.Whole(0.2f), 1150, 400, -16, 1.5f);
        s.Furnish(Furniture.Keg, 1262, 340, 12, 1.5f);
        s.Furnish(Furniture.StormLantern, 1206, 500, 0, 1.7f);
        s.InAir(p => p.Glow(1365, 950, 150, new(255, 190, 110), 0.25f));
        s.Lamp(600, 470, 860, new(255, 196, 150), 0.4f, reach: 360, size: 60);
        s.OutOfFocus(1.6f, () => s.Furnish(Furniture.Barrel, 600, 640, 8, 1.7f));
        s.InAir(Sunrise);
        s.Furnish(ShipFittings.Rope, 706, 560, 30, 1.2f);
        s.On(s.Stage.Facing(20), new SKRect(820, 600, 1000, 770), p =>
        {
            p.Put(Finds.Teapot, 906, 724, 72);
        });
        // The case belongs to the background and the axe is a part of its own, so the case stays
        // on the wall when the axe is hidden.
        s.OnBack(p => p.PutAt(ShipFittings.AxeCase, 1200, 713, 4.5f, Footing.Hanging));
        s.Apart("fire-axe", () => s.OnBack(p => p.Put(ShipThings.FireAxe, 1200, 780, 132, Footing.Hanging)));
    }
}
