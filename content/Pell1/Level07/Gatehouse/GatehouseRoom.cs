/*
 * Paints the porter's lodge as one ground picture and a set of loose parts that lie over it and
 * show its other states, such as a shut or open door. Furnish is the root: it sets the light, then
 * floor, walls and ceiling, and then calls a helper for each group of things. The helpers paint
 * straight into the ground, or hand a loose part to Apart or ApartBehind under a name. The static
 * paintings ask View for those same names, so a name has to change in both places.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A low porter's lodge at twenty to twelve. One lamp burns behind frosted glass, and the moon lies on the
/// river.</summary>
internal sealed class GatehouseRoom : Room
{
    /// <summary>
    /// Height at which the planks of the walls end and the tiles begin; the moulding is centred on
    /// it.
    /// </summary>
    private const float Rail = 470;

    /// <summary>
    /// Picture coordinates, which the scene repeats as left, top, width and height for its click
    /// areas. Door is 1392, 330, 226, 526 there, since 1618 - 1392 = 226 and 856 - 330 = 526.
    /// Whoever moves a rectangle here must move its area too. Door.Bottom equals the stage's floor,
    /// so the door stands on the ground.
    /// </summary>
    public static readonly SKRect Opening = new(214, 196, 388, 454), Door = new(1392, 330, 1618, 856),
        EarBox = new(1264, 420, 1368, 606), Reader = new(1646, 440, 1746, 622);

    /// <summary>
    /// The nightcap in CoatStand is placed from this point as well, and so stays on the clock when
    /// the clock is moved.
    /// </summary>
    private static readonly SKPoint Clock = new(624, 296);

    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and each painting
    /// below calls View, which would still be null. Kettle, Pillow and KnittingBasket are set
    /// further down still, so furnishing the room while these lines run would find them null.
    /// </summary>
    private static readonly GatehouseRoom View = new();
    public static Painting Ground { get; } = View.Background("gatehouse");
    public static Painting SlippersFar { get; } = View.Part("slippers");
    public static Painting WindowLeaf { get; } = View.Part("window-leaf");
    public static Painting GatehouseDoorOpen { get; } = View.Part("gatehouse-door-open");
    public static Painting GatehouseDoorLeaf { get; } = View.Part("gatehouse-door-leaf");
    /// <summary>
    /// The place in the list is the number of the ear, counted from the left, as in the loop in
    /// SteelDoor that paints them. The other three lists keep the same order.
    /// </summary>
    public static IReadOnlyList<Painting> EarUp { get; } =
    [
        View.Part("ear-up-0"),
        View.Part("ear-up-1"),
        View.Part("ear-up-2"),
        View.Part("ear-up-3"),
    ];
    public static IReadOnlyList<Painting> EarDown { get; } =
    [
        View.Part("ear-down-0"),
        View.Part("ear-down-1"),
        View.Part("ear-down-2"),
        View.Part("ear-down-3"),
    ];
    public static IReadOnlyList<Painting> SmallEarUp { get; } =
    [
        View.Part("small-ear-up-0"),
        View.Part("small-ear-up-1"),
        View.Part("small-ear-up-2"),
        View.Part("small-ear-up-3"),
    ];
    public static IReadOnlyList<Painting> SmallEarDown { get; } =
    [
        View.Part("small-ear-down-0"),
        View.Part("small-ear-down-1"),
        View.Part("small-ear-down-2"),
        View.Part("small-ear-down-3"),
    ];
    public static Painting SmallShutter { get; } = View.Part("small-shutter");
    public static Painting EarBoxOpen { get; } = View.Part("ear-box-open");
    public static Painting ReaderReady { get; } = View.Part("reader-ready");
    public static Painting DropFar { get; } = View.Part("drop");
    public static Painting WoolOnTheTap { get; } = View.Part("wool-on-the-tap");
    public static Painting NightcapOnTheClock { get; } = View.Part("nightcap-on-the-clock");
    public static Painting NightcapOnTheStand { get; } = View.Part("nightcap-on-the-stand");
    public static Painting KettleFar { get; } = View.Part("kettle");
    public static Painting FeatherInThePillow { get; } = View.Part("feather-in-the-pillow");
    public static Painting PorterQuiet { get; } = View.Part("porter-quiet");
    public static Painting WoolInTheBasket { get; } = View.Part("wool-in-the-basket");

    protected override Stage Stage { get; } =
        new(Left: 130, Ceiling: 132, Right: 1796, Floor: 856) { Eye = new SKPoint(960, 500), Distance = 1300 };

    protected override Finish Finish { get; } = new(new SKColor(8, 36, 58), Contrast: 0.24f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 138, 162), new(106, 128, 154));
        s.Lamp(872, 420, 230, new(255, 178, 88), 2, reach: 380, size: 80);          // the porter's lamp: all else is moonlight
        s.Lamp(330, 330, 170, new(130, 176, 255), 0.6f, reach: 380, size: 60);
        s.Lamp(380, 700, 900, new(255, 206, 150), 0.8f, reach: 460, size: 60);        // on the shelf of slippers
        s.Lamp(1500, 240, 420, new(196, 236, 214), 0.42f, reach: 460, size: 80);

        s.Lamp(1020, 420, 900, new(196, 216, 222), 0.2f, reach: 620, size: 120);      // what the tiles throw back

        s.Floor((p, r) => p.Blocks(r, ClinicLight.Slab, 132, 132, 4, shift: 0, vary: 0.12f));
        s.Walls((p, r) =>
        {
            // Planks stop at Rail and tiles start there, so the two meet without a gap whatever
            // the size of the wall r.
            p.Planks(new SKRect(r.Left, r.Top, r.Right, Rail), ClinicLight.Bottle, 74, upright: true, length: 2000);
            p.Blocks(new SKRect(r.Left, Rail, r.Right, r.Bottom), ClinicLight.Tile, 62, 46, 3, vary: 0.08f);
            // Reaches 12 above and 12 below Rail, and comes after planks and tiles because it has
            // to cover their seam.
            p.Moulding(new SKRect(r.Left, Rail - 12, r.Right, Rail + 12), ClinicLight.Bottle.Lit(-0.2f));
            p.Moulding(new SKRect(r.Left, r.Bottom - 26, r.Right, r.Bottom), ClinicLight.Bottle.Lit(-0.2f));
        });
        s.Ceiling((p, r) => p.Planks(r, Material.Walnut.Lit(-0.24f), 90));
        s.Joists(Material.Walnut.Lit(0.02f), 8, 46, 44);
        s.InAir(OnTheFloor);
        Window(s);
        OnTheWall(s);
        OnTheEarBox(s);
        SteelDoor(s);
        Sink(s);
        CoatStand(s);
        Radiator(s);
        Booth(s);
        Bench(s);
        s.Apart("slippers", () => s.Furnish(GateFurniture.Slippers, 1196, 270, centimetre: 2.9f));
        s.OnBack(p => p.PutAt(GateFurniture.SlipperShelf, 176, 1150, 5, Footing.Free));
        s.Motes(new SKRect(420, 240, 1380, 900), 46, new(250, 240, 190));
    }

    /// <summary>The porter's lamp throws his window on the floor, with the rods of its frame.</summary>
    private static void OnTheFloor(Painter p)
    {
        // The patch widens towards the viewer: 440 across at the top (650 to 1090) and 750 at the
        // bottom (500 to 1250). The strips below use these same four numbers, so they must change
        // together.
        using var pane = Paths.Polygon(new(650, 872), new(1090, 872), new(1250, 1110), new(500, 1110));
        p.SoftFill(pane, new SKColor(255, 186, 92).Fade(0.2f), 44);
        // Left and right edges of three bright strips, as fractions of the patch. The gaps of 0.03
        // between them are the shadows of the rods. The first strip runs from 650 + 440 * 0.02 =
        // 658.8 to 790.8 at the top, and from 515 to 740 at the bottom.
        foreach (var (left, right) in new[] { (0.02f, 0.32f), (0.35f, 0.65f), (0.68f, 0.98f) })
            using (var light = Paths.Polygon(new(650 + 440 * left, 876), new(650 + 440 * right, 876), new(500 + 750 * right, 1110), new(500 + 750 * left, 1110)))
                p.SoftFill(light, new SKColor(255, 186, 92).Fade(0.46f), 6);
    }

    /// <summary>The river, and a moon that lies on it.</summary>
    internal static void River(Painter p, SKRect r)
    {
        // Everything is measured from r, so the same river fits a small window or a large view.
        // Sky fills the upper 56 percent and water the rest; the tree crowns come between the two
        // blends, so that the water cuts off their feet.
        var horizon = r.Top + r.Height * 0.56f;
        p.Blend(new SKRect(r.Left, r.Top, r.Right, horizon), new(18, 30, 78), new(66, 96, 156));
        // One star for each 5 of width, rounded down: an r 234 wide gets 46.
        p.Stars(r, (int)(r.Width / 5), p.Dice(r));
        p.Moon(r.Left + r.Width * 0.62f, r.Top + r.Height * 0.22f, r.Width * 0.1f, new(176, 200, 255));
        p.Crowns(r.Left - 10, r.Right + 10, horizon + 4, r.Height * 0.13f, new(18, 30, 62), p.Dice(r, 2));
        p.Blend(new SKRect(r.Left, horizon, r.Right, r.Bottom), new(78, 112, 170), new(20, 36, 84));
        var dice = p.Dice(r, 4);
        for (var i = 0; i < 26; i++)
        {
            // Glints on the water. The square of i sets them close together at the horizon and
            // wider apart near the viewer, and each may be broader than the last. The final one (i
            // = 25) lies 0.375 of the height below the horizon, at 0.935 of r plus 4, which stays
            // inside r as long as r is more than about 62 high.
            var (y, half) = (horizon + 4 + i * i * r.Height * 0.0006f, r.Width * (0.02f + i * 0.006f) * dice.Between(0.5f, 1.2f));
            // Centred on 0.62 of the width, as the moon is, with a little sway. Move the moon and
            // this must follow.
            var x = r.Left + r.Width * (0.62f + dice.Between(-0.03f, 0.03f));
            p.Line(x - half, y, x + half, y, new SKColor(236, 242, 255).Fade(0.75f), r.Height * 0.007f);
        }
    }

    private static void Window(Scenery s)
    {
        var frame = ClinicLight.Enamel.Lit(-0.06f);
        s.On(s.Stage.BackWall, Opening.Shrink(-60), p => p.Plate(Opening.Shrink(-18), frame, 3, 4));
        // The river is painted on a plane 40 behind the wall and reaches past the opening, so that
        // no bare edge shows at the sides of the recess.
        s.Recess(Opening, 0, 40, frame, () => s.On(s.Stage.Facing(-40), Opening.Shrink(-40), p =>
        {
            River(p, Opening.Shrink(-30));
            p.Shining(Paths.Box(Opening.Shrink(-40)));
        }));
        s.Sill(new SKRect(Opening.Left - 32, Opening.Bottom, Opening.Right + 32, Opening.Bottom + 18), 36, frame);
        // Kept apart from the ground because the scene swings it. It stands 2 in front of the wall
        // and fills Opening exactly, while the area given to it is larger, which leaves room for
        // the soft edges.
        s.Apart("window-leaf", () => s.On(s.Stage.Facing(2), Opening.Shrink(-20), p => Leaf(p, Opening)));
    }

    /// <summary>One leaf with six panes.</summary>
    internal static void Leaf(Painter p, SKRect r)
    {
        var wood = ClinicLight.Enamel;
        var bar = r.Width * 0.05f;
        // Glass first, since the bars have to lie over its edges.
        using (var glass = Paths.Box(r.Shrink(bar)))
            p.Blend(glass, new SKPoint(r.Left, r.Top), new SKPoint(r.Right, r.Bottom), new(214, 232, 255, 90),
                new(150, 186, 236, 24), new(214, 232, 255, 70));
        // Three uprights and four crossbars make two columns of three panes.
        foreach (var x in new[] { r.Left, r.MidX - bar / 2, r.Right - bar })
            p.Form(Paths.Rect(x, r.Top, bar, r.Height), wood, 2, upright: true);
        // Taking bar off the height before dividing lets the last crossbar end exactly at
        // r.Bottom. For Opening, 174 by 258, bar is 8.7 and the tops lie at 196, 279.1, 362.2 and
        // 445.3; the last one ends at 454.
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(r.Left, r.Top + (r.Height - bar) * i / 3, r.Width, bar), wood, 2);
        // The knob sits on the right upright because the scene turns the leaf about its left edge.
        p.Knob(r.Right - bar / 2, r.MidY + r.Height * 0.08f, bar * 0.8f);
    }

    private static void OnTheWall(Scenery s) => s.OnBack(p =>
    {
        // The hour is given as a fraction: 11 + 40 / 60 is twenty to twelve.
        using (p.At(Clock.X, Clock.Y, 0, 0.6f))
            p.CuckooClock(11 + 40 / 60f, isOpen: false);
        using (p.At(1052, 214, 0, 186 / ClinicFittings.EmbroideryWidth))
            ClinicFittings.Embroidery(p, withSheep: true);
        p.Plate(EarBox, Material.Brass.Lit(-0.08f), 10, 5);
        // The ground shows three noughts. The part "ear-box-open" later paints other digits over
        // the same place.
        Wheels(p, [0, 0, 0]);
        ClinicFittings.CardReader(p, Reader, new(232, 190, 96), isOpen: false);
    });

    /// <summary>Four small ears and a shutter, as on the box from near.</summary>
    private static void OnTheEarBox(Scenery s)
    {
        for (var i = 0; i < 4; i++)
        {
            // A fresh x for each pass, so that every lambda keeps its own: 1283, 1305, 1327 and
            // 1349. Used inside the lambdas, i would be one variable shared by all four, and a
            // lambda run after the loop would see 4.
            var x = EarBox.Left + 19 + i * 22;
            s.Apart($"small-ear-up-{i}", p => ClinicFittings.Ear(p, x, EarBox.Top + 48, 26, isUpright: true));
            s.Apart($"small-ear-down-{i}", p => ClinicFittings.Ear(p, x - 8, EarBox.Top + 48, 20, isUpright: false));
        }
        s.Apart("small-shutter", p => p.Slats(Inside, ClinicLight.Steel, 15));
    }

    /// <summary>What the shutter of the ear box covers.</summary>
    private static SKRect Inside => new(EarBox.Left + 14, EarBox.Top + 58, EarBox.Right - 14, EarBox.Bottom - 14);

    private static void Wheels(Painter p, int[] digits)
    {
        // Covers whatever was painted here before, which lets a second call replace the digits of
        // the first.
        p.Fill(Inside, new(34, 42, 50), 6);
        // Wheels are 21 wide and start 25 apart, at 1281, 1306 and 1331; the third ends at 1352,
        // just inside 1354. A fourth digit would start at 1356, outside the box.
        foreach (var (i, digit) in digits.Index())
            p.NumberWheel(Paths.Rect(EarBox.Left + 17 + i * 25, EarBox.MidY - 10, 21, 44), digit);
    }

    private static void SteelDoor(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(Door.Left - 26, Door.Top - 26, Door.Right + 26, Door.Bottom), ClinicLight.Steel.Lit(-0.2f), 4, 5);
            p.Plate(new SKRect(Door.Left - 40, 236, Door.Right + 40, 312), ClinicLight.Steel.Lit(-0.06f), 10, 5);
            p.Rivets(new SKRect(Door.Left - 40, 236, Door.Right + 40, 312), 12, 5, Material.Brass);
        });
        // The same door is hung twice with equal arguments: here in the ground, and below as the
        // loose leaf that the scene swings. If the two calls differed, the door would jump as the
        // leaf takes its place.
        s.HangIn(Door, ClinicClay.PaddedDoor, 6);
        s.Apart("gatehouse-door-leaf", () => s.HangIn(Door, ClinicClay.PaddedDoor, 6));
        // The lit way behind the door. It fills Door exactly, and so covers the shut door in the
        // ground while the leaf swings over it.
        s.Apart("gatehouse-door-open", p =>
        {
            using var way = Paths.Box(Door);
            p.Blend(way, new SKPoint(0, Door.Top), new SKPoint(0, Door.Bottom), new(30, 84, 98),
                new(96, 190, 178), new(30, 86, 100));
            using (p.Inside(way))
            {
                // Three bent lines that flatten as they rise: the ends go up by 34 each time, the
                // peak by 16. The first runs from y 846 to a peak at 760, the third from 778 to
                // 728.
                for (var i = 0; i < 3; i++)
                    p.Line(Paths.Parse($"M{Door.Left} {Door.Bottom - 10 - i * 34}L{Door.MidX} {Door.Bottom - 96 - i * 16}"
                        + $"L{Door.Right} {Door.Bottom - 10 - i * 34}"),
                        new SKColor(190, 250, 230).Fade(0.5f), 3);
                // These are picture coordinates and do not follow Door when it is moved.
                foreach (var (x, y) in new[] { (1460f, 470f), (1510, 456), (1560, 470) })
                    p.Fill(Paths.Circle(x, y, 17), new(206, 255, 238));
            }
            p.Shining(way, 0.8f);
            p.Hollow(way, 16);
            p.Form(new SKRect(Door.Left, Door.Top, Door.Left + 34, Door.Bottom), Material.Leather.Of(new(88, 138, 122)),
                4, upright: true);
            p.Later(q => q.Glow(Door.MidX, Door.MidY, 250, new(120, 230, 210), 0.3f));
        });
        for (var i = 0; i < 4; i++)
        {
            // Ears stand at 1420, 1478, 1536 and 1594 over the door. The folded ear is smaller and
            // sits 18 further left. As with the small ears, x belongs to one pass of the loop.
            var x = Door.Left + 28 + i * 58;
            s.Apart($"ear-up-{i}", p => ClinicFittings.Ear(p, x, 300, 72, isUpright: true));
            s.Apart($"ear-down-{i}", p => ClinicFittings.Ear(p, x - 18, 300, 56, isUpright: false));
        }
        s.Apart("ear-box-open", p =>
        {
            // Paints over the noughts in the ground. The green light below sits at y 491, between
            // the top of the dark field (478) and the top of the wheels (503).
            Wheels(p, [3, 5, 2]);
            p.Ball(EarBox.MidX, EarBox.Top + 71, 8, new(new(110, 240, 150), Grain.None, Gloss: 0.5f));
            p.Later(q => q.Glow(EarBox.MidX, EarBox.Top + 71, 50, new(110, 240, 150), 0.7f));
        });
        s.Apart("reader-ready", p => ClinicFittings.CardReader(p, Reader, new(110, 240, 150), isOpen: true));
    }

    private static void Sink(Scenery s)
    {
        const float z = 90;
        // Turns a rectangle measured in the picture into stage measures at depth z, so that the
        // sink lands where the picture wants it.
        var r = s.Stage.FromPicture(new SKRect(214, 652, 420, 742), z);
        s.Furnish(ClinicClay.Sink, r.MidX, 60, centimetre: (s.Stage.Floor - r.Top) / 101);
        s.OnBack(p => Tap(p, 308, 560, 0.62f));
        // Size of one unit of the sink, such that 101 units reach from the floor to r.Top. It
        // repeats the formula passed to Furnish above; change both, or mug, soap and towel no
        // longer fit the sink. If floor and r.Top were 202 apart, a unit would be 2 and the ledge
        // would lie 26 above r.Top.
        var centimetre = (s.Stage.Floor - r.Top) / 101;
        var ledge = r.Top - 13 * centimetre;
        s.PutIn(Finds.Mug, r.MidX - 26 * centimetre, ledge, 40, 0.9f * centimetre, 150);
        s.PutIn(Finds.Soap, r.MidX + 26 * centimetre, ledge, 40, centimetre, -14);
        s.PutIn(GateFurniture.Towel, r.MidX + 32 * centimetre, ledge - 10 * centimetre, 34, centimetre);
        // Drop and wool are placed by hand under the tap's mouth: 308 + 72 * 0.62 is about 352.6.
        // If the tap moves or changes size, these numbers have to follow.
        s.Apart("drop", p => Drop(p, 352, 632, 15));
        s.Apart("wool-on-the-tap", p =>
        {
            p.Strand("M352 606C348 620 355 632 351 645", new(208, 216, 228), 6);
            p.Strand("M342 604C346 612 358 612 362 604", new(208, 216, 228), 7);
            foreach (var way in new[] { "M351 608C347 621 354 632 350 643", "M343 605C347 610 356 611 361 605" })
                p.Line(Paths.Parse(way), new(206, 212, 224), 4.4f);
        });
    }

    /// <summary>A brass tap that comes out of the wall. Its mouth is 70 to the right of it.</summary>
    internal static void Tap(Painter p, float x, float y, float scale)
    {
        // Holds until the method ends, so all parts below are drawn in the tap's own measures,
        // with the wall joint at the origin.
        using var place = p.At(x, y, 0, scale);
        p.Ball(0, 0, 30, Material.Brass.Lit(-0.1f));
        using (var pipe = Paths.Parse("M0 0L44 0C70 0 72 20 72 52"))
        {
            // One path drawn three times makes a round pipe: a wide dark line for the edge, a
            // narrower one for the brass, and a thin light one moved up and left for the shine.
            p.Line(pipe, Material.Brass.Color.Lit(-0.6f), 34);
            p.Line(pipe, Material.Brass.Color.Lit(-0.1f), 27);
            using (p.At(-3, -5))
                p.Line(pipe, Material.Brass.Color.Lit(0.5f).Fade(0.8f), 7);
        }
        p.Form(Paths.Rect(54, 46, 36, 20), Material.Brass.Lit(0.1f), 5);
        p.Form(Paths.Rect(28, -46, 14, 34), Material.Brass, 4, upright: true);
        p.Form(Paths.Rect(0, -62, 70, 20), ClinicLight.Enamel, 10);
    }

    internal static void Drop(Painter p, float x, float y, float height)
    {
        // The path runs from -60 to 38, which is 98 high, so height / 98 makes height the true
        // size. The point x, y is not the middle: a drop 15 high reaches about 9.2 above y and 5.8
        // below.
        using var drop = Paths.Parse("M0 -60C16 -30 30 -14 30 8C30 26 16 38 0 38C-16 38 -30 26 -30 8C-30 -14 -16 -30 0 -60Z",
            x, y, height / 98);
        p.Fill(drop, new(196, 226, 250));
        p.Line(drop, new SKColor(90, 130, 180).Fade(0.6f), height * 0.05f);
        p.Shining(drop, 0.7f);
    }

    private static void CoatStand(Scenery s)
    {
        const float x = 486, z = 60;
        // On the floor plane the second coordinate is depth, hence z where other rectangles have
        // y. The shadow is an oval round the foot of the stand.
        s.On(s.Stage.FloorPlane, new SKRect(x - 110, 0, x + 110, z + 90), p =>
            p.SoftFill(Paths.Oval(new SKRect(x - 66, z - 34, x + 66, z + 38)), Tone.Shade.Fade(0.6f), 14));
        // The scale lets 190 units reach from the floor to 212: (856 - 212) / 190 is about 3.39.
        s.PutIn(GateFurniture.CoatStand, x, s.Stage.Floor, z, (s.Stage.Floor - 212) / 190);        // too thin to keep the moon out
        s.Apart("nightcap-on-the-clock", p => p.Put(ClinicItems.Nightcap, Clock.X + 12, Clock.Y + 26, 158, Footing.Hanging));
        // Hung 8 nearer than the stand, so that the cap lies in front of the wood.
        s.Apart("nightcap-on-the-stand",
            () => s.On(s.Stage.Facing(z + 8), new SKRect(x - 40, 200, x + 140, 460),
                p => p.Put(ClinicItems.Nightcap, x + 46, 376, 134, Footing.Hanging)));
    }

    private static void Radiator(Scenery s)
    {
        const float z = 60;
        // Left, top and right come from the picture. The 0 for the bottom never reaches r, because
        // the line replaces it with a height near the floor.
        var r = s.Stage.FromPicture(new SKRect(1062, 610, 1240, 0), z) with { Bottom = s.Stage.Floor - 16 };
        s.Furnish(GateFurniture.Radiator, r.MidX, z - 20, centimetre: (s.Stage.Floor - r.Top) / 76);
        s.Add(new Box(new SKRect(r.Left - 10, r.Top - 14, r.Right + 10, r.Top), z + 8, 60, Material.Oak)
        {
            Support = Support.Brackets,
        });
        // The shelf is 14 thick and its underside is at r.Top, so the kettle stands on r.Top - 14.
        // A thicker shelf needs the same change here.
        s.Apart("kettle", () => s.Stand(new Prop(Kettle), r.MidX, z - 14, 92, r.Top - 14));
    }

    /// <summary>Even the kettle wears something warm.</summary>
    private static Figure Kettle { get; } = new(new SKRect(0, 0, 180, 150), p =>
    {
        // Handle and spout come before the cosy, which then covers their ends.
        using (var handle = Paths.Parse("M50 44C52 2 118 2 120 44"))
        {
            p.Line(handle, Tone.Shade, 13);
            p.Line(handle, ClinicLight.Steel.Color, 9);
        }
        p.Form("M128 92C156 84 150 54 176 46L178 58C162 70 168 100 134 116Z", ClinicLight.Steel, 3, 4);
        var wool = new SKColor(96, 142, 176);
        using var cosy = Paths.Parse("M16 146C8 100 22 50 84 46C146 50 158 100 148 146Z");
        p.Drape(cosy, new(wool, Grain.Cloth), 10);
        // The stitches start from x 10 to 153, each 10 wide, and some pass the edge of the cosy;
        // the clip cuts them off.
        using (p.Inside(cosy))
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 14; i++)
                    p.Line(Paths.Parse($"M{10 + i * 11} {64 + row * 18}l5 9l5 -9"),
                        (row % 2 == 0 ? new SKColor(236, 236, 220) : wool.Lit(0.3f)).Fade(0.85f), 3.4f);
        p.Ball(84, 40, 12, new(new(236, 236, 220), Grain.Cloth));
    });

    /// <summary>Frosted glass, and behind it a lamp with a green shade and a man who leans on the pane.</summary>
    private static void Booth(Scenery s)
    {
        const float z = 110;
        var r = s.Stage.FromPicture(new SKRect(716, 258, 1022, 0), z) with { Bottom = s.Stage.Floor };
        // Uses the same z as the booth, so that the pane lies flat on its front.
        var pane = s.Stage.FromPicture(new SKRect(746, 310, 992, 556), z);
        s.Add(new Box(r, z, 110, ClinicLight.Bottle.Lit(0.1f))
        {
            OnFront = p =>
            {
                p.Moulding(new SKRect(r.Left - 8, r.Top, r.Right + 8, r.Top + 24), ClinicLight.Bottle.Lit(0.2f));
                p.Plate(pane.Shrink(-12), ClinicLight.Bottle.Lit(0.26f), 4, 4);
                Sleeper(p, pane, isTurned: false);
                for (var i = 0; i < 2; i++)
                    p.Panel(new SKRect(r.Left + 14, pane.Bottom + 40, r.Right - 14, r.Bottom - 12).Cell(i, 2, 1, 12),
                        ClinicLight.Bottle.Lit(0.12f), 6);
            },
        });
        // The turned porter fills the same pane, 1 nearer than the one painted on the booth, and
        // hides him completely when shown. The clay booth follows at z + 8, nearer still.
        s.ApartBehind("porter-quiet", () => s.On(s.Stage.Facing(z + 1), pane, p => Sleeper(p, pane, isTurned: true)));
        s.PutIn(ClinicClay.Booth, r.MidX, s.Stage.Floor, z + 8, r.Width / 140);
    }

    private static void Sleeper(Painter p, SKRect pane, bool isTurned)
    {
        using var glass = Paths.Box(pane, 3);
        p.Blend(glass, new SKPoint(pane.Left, pane.Top), new SKPoint(pane.Right, pane.Bottom), new(230, 190, 110),
            new(255, 236, 170), new(222, 176, 96));
        // Clips to the pane before moving the origin, because glass is in outer measures. The
        // origin becomes the centre of the hole, and Porter draws as if the pane were 720 wide: on
        // a pane of 246 the scale is about 0.34 and the hole's radius of 94 becomes about 32.
        using (p.Inside(glass))
        using (p.At(pane.MidX - pane.Width * 0.09f, pane.Top + pane.Height * 0.53f, 0, pane.Width / 720))
        {
            Porter.Booth(p);
            if (isTurned)
                Porter.Turned(p);
            else
                Porter.Asleep(p);
            // Last, since the cut edge of the glass lies over the porter's nose as well as over
            // the lid.
            Porter.Ring(p);
        }
        p.Shining(glass, 0.86f);
        p.Hollow(glass, 14, 0.7f);
    }

    private static void Bench(Scenery s)
    {
        const float z = 250;
        var r = s.Stage.FromPicture(new SKRect(690, 790, 890, 0), z) with { Bottom = s.Stage.Floor };
        // The bench is 50 units high and reaches 12 above r.Top, which is where the pillow rests.
        // The two 12s belong together.
        s.Furnish(GateFurniture.Bench, r.MidX, z - 33, centimetre: (s.Stage.Floor - r.Top + 12) / 50);
        s.Stand(new Prop(Pillow), r.MidX - 4, z - 26, 60, r.Top - 12);
        // The copy made by "with" turns this feather alone and leaves ClinicItems.Feather as it
        // is. It lies 6 nearer than the pillow.
        s.Apart("feather-in-the-pillow",
            () => s.On(s.Stage.Facing(z - 20), r.Shrink(-160),
                p => p.Put(ClinicItems.Feather with { Turn = 68 }, r.MidX + 56, r.Top - 22, 84, Footing.Free)));
        // A rectangle without width, used to turn the single picture position 990 into a stage
        // position at depth z.
        var basket = s.Stage.FromPicture(new SKRect(990, 0, 990, 0), z).Left;
        // The wool stands 4 farther back than the basket, whose front therefore hides its lower
        // part.
        s.ApartBehind("wool-in-the-basket",
            () => s.On(s.Stage.Facing(z - 4), r.Shrink(-240),
                p => p.Put(ClinicItems.Wool, basket - 34, s.Stage.Floor - 52, 50, Footing.Free)));
        s.Stand(new Prop(KnittingBasket), basket, z, 112);
    }

    internal static Figure Pillow { get; } = new(new SKRect(0, 0, 220, 110), p =>
    {
        // Four corners that stick out, and a seam all round.
        using var cover = Paths.Parse("M2 8C8 4 16 8 24 12C80 2 140 2 196 12C204 8 212 4 218 8C220 16 214 22 210 30C216 50 216 64 210 82"
            + "C214 90 220 98 216 106C208 110 200 106 194 102C140 111 80 111 26 102C20 106 12 110 4 106C0 98 6 90 10 82C4 64 4 50 10 30C6 22 0 16 2 8Z");
        p.Form(cover, Material.Linen.Of(new(232, 234, 226)), 18);
        // Stripes bow outwards, as on something stuffed: the first bends from 26 to 20, the middle
        // one stays at 110, and the last bends from 194 to 200. They run past the cover at the
        // bottom, so they are clipped, and the seam is drawn after them.
        using (p.Inside(cover))
            for (var i = 0; i < 7; i++)
                p.Line(Paths.Parse($"M{26 + i * 28} 0C{20 + i * 30} 40 {20 + i * 30} 70 {26 + i * 28} 116"), new SKColor(74, 112, 168).Fade(0.7f), i % 2 == 0 ? 7 : 3);
        p.Line(cover, new SKColor(74, 112, 168).Fade(0.8f), 3);
        using var tear = Paths.Parse("M132 30C144 44 150 52 166 56C152 60 136 52 132 30Z");
        p.Fill(tear, new(96, 104, 124));
        foreach (var (x, y) in new[] { (146f, 44f), (154, 52), (160, 50) })
            p.Ball(x, y, 8, new(new(246, 248, 246), Grain.Cloth));
    });

    internal static Figure KnittingBasket { get; } = new(new SKRect(0, 0, 210, 170), p =>
    {
        // Drawn from back to front: needles, yarn, basket, rim. Each covers the foot of the one
        // before, so that needles and yarn seem to stick in the basket.
        foreach (var (x0, y0, x1, y1) in new[] { (60f, 90f, 26f, 6f), (96, 90, 122, 2) })
        {
            p.Line(x0, y0, x1, y1, Material.Steel.Color.Lit(0.2f), 5);
            p.Ball(x1, y1 + 4, 7, new(new(88, 170, 130), Grain.None));
        }
        p.Put(ClinicItems.Yarn(new(96, 150, 190)), 118, 92, 66, Footing.Free);
        p.Put(ClinicItems.Yarn(new(226, 222, 200)), 160, 100, 68, Footing.Free);
        using var body = Paths.Parse("M6 76L204 76C202 120 192 150 180 166L30 166C18 150 8 120 6 76Z");
        p.Form(body, Material.Oak.Lit(0.04f), 5, 6);
        // Odd rows shift 9 to the left, about half of the 19 between strands, which gives the look
        // of weaving. The clip trims what passes the slanted sides.
        using (p.Inside(body))
            for (var row = 0; row < 6; row++)
                for (var i = 0; i < 12; i++)
                    p.Line(Paths.Parse($"M{i * 19 - row % 2 * 9} {84 + row * 16}q9 -9 18 0"),
                        Material.Oak.Color.Lit(i % 2 == 0 ? 0.35f : -0.35f).Fade(0.8f), 6);
        p.Form(Paths.Rect(0, 66, 210, 20), Material.Oak.Lit(0.16f), 9);
    });
}
