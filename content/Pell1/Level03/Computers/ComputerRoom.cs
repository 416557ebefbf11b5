/*
 * Paints the computer room as one wide ground, together with the pieces that the scene shows or
 * hides over it, such as open doors, the lit monitor and disks in their bays. Furnish sets the
 * lamps, paints floor, ceiling, walls and back wall, and then puts in the furniture and the named
 * parts. The static paintings are taken from a single View by those same names. The rectangles at
 * the top tie things together: the shut and the open state of a door are drawn from the same one,
 * so that they fit over each other.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Behind the harbour: black racks, small cyan lights, and one orange lamp that somebody forgot.</summary>
internal sealed class ComputerRoom : Room
{
    private static readonly Material Metal = new(new(58, 66, 84), Grain.Metal, 1, 0.4f, 0.2f),
        Steel = Material.Steel.Of(new(96, 112, 130)), Painted = new(new(62, 84, 128), Grain.Plaster, 1, 0.3f);
    private static readonly SKColor Cyan = new(96, 232, 226), LampLight = new(255, 156, 72), Screen = new(150, 244, 236);
    /// <summary>
    /// Measured in the picture; those that stand on the floor end at 780, the Floor of Stage.
    /// Inside this class Rack and CompassDoor mean these rectangles and not the types of the same
    /// names. The scene writes its touch areas out as numbers, for example 866, 196, 348, 585 for
    /// the rack, so moving a rectangle here means moving its area there too.
    /// </summary>
    private static readonly SKRect Rack = new(866, 196, 1214, 780), CompassDoor = new(246, 234, 486, 780),
        Way = new(1300, 300, 1450, 780), Records = new(1570, 262, 1770, 780), Monitor = new(894, 226, 1186, 430);

    private static readonly Material Reel = Makings.Glaze(new(206, 198, 178));
    /// <summary>
    /// Cabinet picks from these by remainder, so colours can be added or removed as long as one is
    /// left. Cyan stands twice and therefore turns up more often.
    /// </summary>
    private static readonly SKColor[] Lamps = [Cyan, LampLight, new(140, 236, 130), Cyan, new(255, 224, 110), new(255, 106, 150)];

    /// <summary>
    /// Furnish reads sculptures such as CableDrum and Table, which are set further down, after View
    /// and the paintings. Static members are set from top to bottom, so Furnish must not run while
    /// these paintings are still being made.
    /// </summary>
    private static readonly ComputerRoom View = new();
    public static Painting Ground { get; } = View.Background("computers");
    public static Painting MugDisk { get; } = View.Part("mug-disk");
    public static Painting MugAlone { get; } = View.Part("mug");
    public static Painting CompassDoorAjar { get; } = View.Part("compass-door-ajar");
    /// <summary>The round plate over its compasses.</summary>
    public static Painting CompassCover { get; } = View.Part("compass-cover");
    public static Painting MonitorAwake { get; } = View.Part("monitor-on");
    public static Painting RecordsDoorOpen { get; } = View.Part("records-door-open");
    public static Painting OriskaInTheDoor { get; } = View.Part("oriska-in-the-door");
    /// <summary>
    /// Index i holds disk-in-bay-(i + 1), which is the order AtRack counts on when it shows a disk
    /// in the room for the bay that was just filled.
    /// </summary>
    public static Painting[] DisksInBays { get; } =
    [
        View.Part("disk-in-bay-1"),
        View.Part("disk-in-bay-2"),
        View.Part("disk-in-bay-3"),
    ];

    /// <summary>
    /// This initialiser and the one for Finish run before the constructor of Room, so both values
    /// are there if the base class reads them while it is being built.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 130, Ceiling: 70, Right: 1850, Floor: 780) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(10, 34, 78), Contrast: 0.2f, Bloom: 0.5f);

    /// <summary>
    /// The names given to Apart and ApartBehind here must match the ones asked for with View.Part
    /// above.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(194, 204, 226), new(184, 190, 212));
        s.Lamp(1040, 420, 220, new(150, 222, 236), 1.3f, reach: 330, size: 90);
        s.Lamp(760, 500, 220, LampLight, 1.5f, reach: 360, size: 20);
        s.Lamp(830, 610, 430, LampLight, 2.4f, reach: 360, size: 60);
        s.Lamp(CompassDoor.MidX, 250, 130, new(196, 240, 236), 2.1f, reach: 330, size: 30);          // over the steel door
        s.Lamp(700, 560, 900, new(255, 200, 150), 0.9f, reach: 260, size: 60);
        s.Lamp(Records.MidX, 400, 200, new(196, 226, 240), 1f, reach: 300, size: 60);
        s.Lamp(1375, 560, 170, new(255, 196, 146), 0.9f, reach: 330, size: 60);

        // Tiles lie on a grid of 130 but measure 124 and start 3 in, which leaves a joint of 6
        // between neighbours.
        s.Floor((p, r) =>
        {
            for (var x = r.Left; x < r.Right; x += 130)
                for (var z = 0f; z < r.Bottom; z += 130)
                    p.Plate(Paths.Rect(x + 3, z + 3, 124, 124), Painted.Of(new(92, 100, 128)), 3, 2);
        });
        s.Ceiling((p, r) => p.Planks(r, Metal.Lit(-0.06f), 120));
        s.Walls((p, r) => p.Planks(r, Painted, 110, upright: true, length: 1400));
        s.OnBack(p =>
        {
            Compasses(p);
            Gap(p);
            RecordsDoor(p, isOpen: false);
            BigRack(p);
            p.Strand("M130 150C300 190 420 110 560 160C700 200 820 120 960 166C1120 200 1300 116 1480 160"
                + "C1640 190 1760 130 1860 156",
                new(34, 40, 58), 12);
            p.Strand("M130 166C320 130 460 190 640 140C820 120 900 190 1080 150C1300 120 1420 190 1600 150"
                + "C1700 130 1800 170 1860 140",
                new(150, 74, 60), 7);
        });
        // The hall reaches in through the open door.
        s.LightOnFloor(new(255, 150, 66), 0.62f, 9, [[new(Way.Left, 0), new(Way.Right, 0), new(1240, 640), new(800, 640)]]);
        s.Furnish(Cabinet(0), 562, 18);
        s.Furnish(Cabinet(1), 678, 18);
        s.Furnish(Cabinet(2), 794, 18);
        s.PutIn(RackFrame, Rack.MidX, s.Stage.Floor, 6);
        // Paints the whole door again in its open state, over the shut one that belongs to the
        // ground.
        s.Apart("records-door-open", () => s.OnBack(p => RecordsDoor(p, isOpen: true)));
        s.Apart("compass-cover", () => s.OnBack(CoverPlate));
        // The opening takes the left 150 of the doorway, from 246 to 396, and shows the print
        // room. The rest, from 396 to 486, is filled with the steel of the door, which is the same
        // material as in the puzzle.
        s.ApartBehind("compass-door-ajar", () => s.OnBack(p =>
        {
            var gap = CompassDoor with { Right = CompassDoor.Left + 150 };
            Beyond(p, gap, PrintRoom.Ground, 960);
            p.Plate(CompassDoor with { Left = gap.Right }, CompassBoard.Door.Lit(-0.1f), 3, 6);
        }));
        s.Apart("monitor-on", () => s.OnBack(MonitorOn));
        for (var i = 0; i < 3; i++)
        {
            var bay = Bay(i);
            s.Apart($"disk-in-bay-{i + 1}", p => p.Put(QuayThings.HardDisk, bay.MidX, bay.Bottom - 3, 42, Footing.Lying));
        }
        // The lamp is set inside the same part as the figure, so that her light belongs to her
        // picture and not to the empty doorway.
        s.ApartBehind("oriska-in-the-door", () =>
        {
            s.Lamp(Way.MidX - 220, 400, 520, new(255, 220, 190), 0.7f, reach: 420, size: 40);
            s.Furnish(Entering, Way.MidX - 90, 230, -14);
        });
        Desk(s);
        s.StandIn(new SKRect(540, 788, 740, 884), Toolbox, 12);
        s.Furnish(Furniture.SwivelChair, 930, 400, 34);
        s.Furnish(CableDrum, 486, 600, 74, centimetre: 2f);
        s.Motes(new SKRect(300, 200, 1700, 900), 40, new(180, 240, 250));
    }

    /// <summary>A step into the room, and one hand says that there is an explanation.</summary>
    private static readonly Sculpture Entering = Puppets.Oriska.In(Puppets.Oriska.Own with
    {
        RightHand = new(29, -116, 20), RightGrip = 0, Look = -16, Face = Feeling.Glad,
    });

    /// <summary>
    /// Bays start at y 452, 514 and 576 and are 48 high, so 14 lies between them and the last one
    /// ends at 624, above the printer at 650. BigRack and the disks both use this, which keeps a
    /// disk inside its bay.
    /// </summary>
    private static SKRect Bay(int number) => Paths.Rect(896, 452 + number * 62, 290, 48);

    /// <summary>As high as the room and round at its edges: two reels of tape, drawers with lamps, and a grating.</summary>
    private static Sculpture Cabinet(int number) => new(c =>
    {
        // The number picks the paint from three colours, so it has to be 0, 1 or 2; another one
        // throws. It also shifts the reels and the lamps, so that the three cabinets do not look
        // alike.
        var paint = Makings.Glaze(new[] { new SKColor(128, 92, 146), new(62, 134, 146), new(148, 84, 76) }[number]);
        c.Block(paint, new(0, -128, 0), new(49, 248, 14), 3);
        c.Block(paint.Lit(-0.5f), new(0, -216, 8), new(42, 58, 7), 2, cut: true);
        for (var i = 0; i < 7; i++)
            c.Block(paint.Lit(-0.6f), new(0, -48 + i * 6, 8), new(36, 2.4f, 6), 0.8f, cut: true);
        // Heights are negative going up. With -1 the reel sits at -229.4, above and to the left;
        // with 1 it sits at -202.6, below and to the right.
        foreach (var up in new[] { -1, 1 })
            using (c.At(up * 6, -216 + up * 13.4f, 4.6f, 0, 90))
            {
                c.Turned(Reel, "M0 0L12.6 0L12.6 -1.6L0 -1.6Z", 0.4f);
                c.Turned(Makings.Dark, "M0 -1L9.6 -1L9.6 -2.2L0 -2.2Z", 0.3f);
                c.Turned(Reel, "M0 -1.4L4 -1.4L3.4 -3.6L0 -3.8Z", 0.4f);
                // Three spokes 120 degrees apart. Cabinet and reel add their own angle: the upper
                // reel of cabinet 0 starts at -25 degrees, the lower one of cabinet 1 at 65.
                for (var spoke = 0; spoke < 3; spoke++)
                    using (c.At(0, -2.4f, 0, spoke * 120 + number * 40 + up * 25))
                        c.Rod(Reel, 1, 1, 0, default, new(11, 0, 0));
            }
        for (var i = 0; i < 6; i++)
        {
            var y = -174 + i * 20f;
            c.Block(paint.Lit(i % 2 == 0 ? 0.12f : -0.12f), new(0, y, 7), new(42, 17, 4), 1.6f);
            c.Rod(Material.Brass, 0.9f, 0.9f, 0, new(-16, y + 4, 10), new(-4, y + 4, 10));
            // Mixes cabinet, drawer and lamp into an index, and the remainder keeps it inside
            // Lamps. Cabinet 1, drawer 2, lamp 2 gives 5 + 6 + 4 = 15, and with six colours that
            // is number 3. Squaring the lamp makes the steps within a drawer uneven.
            for (var lamp = 0; lamp < 3; lamp++)
                c.Ball(new(Lamps[(number * 5 + i * 3 + lamp * lamp) % Lamps.Length], Grain.None, 1, 0, 0.5f) { Glow = 0.6f },
                    new(4 + lamp * 6, y - 2, 9), 1.7f);
        }
    });

    /// <summary>Two discs of wood with cable between them, for a much larger computer. Its end lies on the floor.</summary>
    private static Sculpture CableDrum { get; } = new(c =>
    {
        var (oak, cable) = (Material.Oak.Lit(0.12f), Makings.Glaze(new(232, 122, 62)));
        // The drum is modelled standing and then tipped by 90 degrees. Its centre is raised by 42,
        // the radius of the wooden discs, so the rim just touches the floor.
        using (c.At(0, -42, 0, nod: 90))
        {
            foreach (var y in new[] { 24f, -20 })
            {
                // The numbers become path data, so they are written in the invariant culture; a
                // local minus sign or decimal comma could spoil the path.
                c.Turned(oak, FormattableString.Invariant($"M0 {y}L42 {y}L42 {y - 5}L0 {y - 5}Z"), 0.8f);
                // Joints between the boards, cut as chords of a circle with a radius of about
                // 41.2, just inside the rim of 42. At x 0 the chord reaches 41.2 to either side,
                // at x 27 about 31.2. The root needs x to stay below 41.2, and the loop ends at
                // 27.
                for (var x = -27f; x < 30; x += 13.5f)
                    c.Groove(oak.Lit(-0.5f), 0.7f, new(x, y - 5, -MathF.Sqrt(1700 - x * x)), new(x, y - 5, MathF.Sqrt(1700 - x * x)));
            }
            c.Turned(Makings.Dark, "M0 -24L5 -24L5 -25.6L0 -25.6Z", 0.3f);
            c.Turned(cable, "M0 20L29 20L29 -21L0 -21Z", 0.6f);
            for (var i = 0; i < 8; i++)
                c.Hoop(cable.Lit(i % 2 * 0.1f), 17 - i * 5, 29, 2.6f);
        }
        // Drawn after the tipping has ended, so these points are upright again. The free end runs
        // at a height of 2.4, which is the thickness given to the cable, and so it lies on the
        // floor.
        c.Bend(cable, 2.4f, 2.4f, 0, new(24, -30, 4), new(38, -12, 8), new(52, -2.4f, 14), new(74, -2.4f, 6), new(96, -2.4f, 22));
    });

    /// <summary>Posts and rails around the screen, the bays and the printer.</summary>
    private static Sculpture RackFrame { get; } = new(c =>
    {
        var paint = Makings.Glaze(new(104, 126, 156));
        foreach (var side in new[] { -1, 1 })
            c.Block(paint, new(side * 74.4f, -129, 5), new(8, 256, 12), 2.4f);
        c.Block(paint.Lit(0.1f), new(0, -258, 6), new(160, 9, 15), 3);
        // With the 2.25 that Desk uses as its scale, the upper four rails come to about y 441,
        // 507, 569 and 637 above a floor at 780. Those are the gaps between monitor, bays and
        // printer, so the rails must move when Monitor or Bay does.
        foreach (var y in new[] { -150.6f, -121.3f, -93.8f, -63.4f, -5 })
            c.Block(paint.Lit(-0.1f), new(0, y, 3), new(142, 4, 7), 1.4f);
    });

    /// <summary>A steel door with five compasses: the way to the print room.</summary>
    private static void Compasses(Painter p)
    {
        var r = CompassDoor;
        // A negative Shrink makes the rectangle larger: the frame is painted first, 14 wider on
        // each side, and the door is laid over its middle.
        p.Plate(r.Shrink(-14), Metal.Lit(0.15f), 4, 5);
        p.Plate(r, CompassBoard.Door, 4, 5);
        p.Rivets(r, 14, 5, ClayPlates.Gold);
        p.Form(Paths.Rect(r.MidX - 40, r.Top - 52, 80, 12), Metal.Lit(0.3f), 3);
        var tube = Paths.Rect(r.MidX - 34, r.Top - 41, 68, 10);
        p.Fill(tube, new(226, 255, 250), 5);
        using (var glass = Paths.Box(tube, 5))
            p.Shining(glass);
        p.Later(q => q.Glow(r.MidX, r.Top - 34, 120, new(170, 240, 232), 0.5f));
        for (var i = 0; i < 5; i++)
            p.Gauge(r.Left + 32 + i * 44, 430, 19, i * 0.23f, Material.Brass);
        p.Form(Paths.Rect(r.Right - 40, 560, 16, 110), Material.Brass, 6, upright: true);
    }

    /// <summary>
    /// Centred on the third of the five small compasses, at x 366 and y 430. It is a part of its
    /// own because the scene hides it once the plate is taken off in the close-up.
    /// </summary>
    private static void CoverPlate(Painter p)
    {
        using var plate = Paths.Circle(CompassDoor.MidX, 430, 68);
        p.Shadow(plate, 6, 0.7f);
        p.Shape(plate, ClayPlates.Gold);
        p.Raise(plate, 4);
        p.Swallow(CompassDoor.MidX, 430, 60, new(84, 54, 30), 1);
    }

    /// <summary>The back of the sea chart, as it stands open: there is the hall with its lighthouse.</summary>
    private static void Gap(Painter p)
    {
        p.Plate(Way.Shrink(-12), Material.Brass.Lit(-0.2f), 3, 4);
        Beyond(p, Way, HallRoom.Ground, 1430);
    }

    /// <summary>The next room behind a threshold of steel, a little darker than this one. The wall is as thick as a hand.</summary>
    /// <param name="x">Which place of it is seen in the middle.</param>
    private static void Beyond(Painter p, SKRect gap, Painting room, float x)
    {
        // The other room is copied at 0.52 of its size and shifted so that its point (x, 960)
        // lands in the middle of the threshold. For the way to the hall, x 1430 puts the copy's
        // corner at 1375 - 743.6 = 631.4 and 780 - 499.2 = 280.8.
        const float size = 0.52f, foot = 960, wall = 15;
        using var hole = Paths.Box(gap);
        // Room, shade and jamb are clipped to the opening. The clip ends before the threshold is
        // drawn, which reaches 8 beyond the opening on either side.
        using (p.Inside(hole))
        {
            p.Copy(room, gap.MidX - x * size, gap.Bottom - foot * size, size, gain: 0.9f);
            using var shade = Paths.Box(new SKRect(gap.Left, gap.Top, gap.Left + 70, gap.Bottom));
            p.Blend(shade, new SKPoint(gap.Left, 0), new SKPoint(gap.Left + 70, 0), new(12, 14, 40, 190), new(12, 14, 40, 0));
            using var jamb = Paths.Polygon(new(gap.Left, gap.Top), new(gap.Left + wall, gap.Top + wall), new(gap.Left + wall, gap.Bottom - wall / 2), new(gap.Left, gap.Bottom));
            p.Blend(jamb, new SKPoint(gap.Left, 0), new SKPoint(gap.Left + wall, 0), new(70, 84, 116), new(38, 46, 76));
        }
        p.Shining(hole, 0.85f);
        p.Hollow(gap, 10);
        p.Form(Paths.Rect(gap.Left - 8, gap.Bottom - 8, gap.Width + 16, 11), Metal.Lit(0.5f), 3);
    }

    private static void RecordsDoor(Painter p, bool isOpen)
    {
        var r = Records;
        p.Plate(r.Shrink(-14), Metal.Lit(0.15f), 4, 5);
        // The view goes down before the leaf. The open leaf starts 96 further right and covers the
        // rest, so just that strip of the records room can be seen; panel and handle follow the
        // leaf.
        if (isOpen)
            Beyond(p, r, RecordsRoom.Ground, 1000);
        var leaf = isOpen ? r with { Left = r.Left + 96 } : r;
        p.Plate(leaf, Steel.Lit(-0.16f), 3, 5);
        p.Panel(leaf.Shrink(leaf.Width * 0.14f, 40), Steel.Lit(-0.08f), 5);
        p.Form(Paths.Rect(leaf.Left + 12, 500, 14, 100), Material.Steel.Lit(0.1f), 6, upright: true);
        var dot = isOpen ? new SKColor(110, 240, 130) : new SKColor(255, 70, 60);
        p.Plate(Paths.Rect(1520, 470, 34, 60), Metal.Lit(0.2f), 4, 2);
        p.Ball(1537, 490, 8, new Material(dot, Grain.None));
        p.Later(q => q.Glow(1537, 490, 46, dot, 0.8f));
    }

    /// <summary>Three empty bays, a monitor and a slip printer behind glass.</summary>
    private static void BigRack(Painter p)
    {
        p.Plate(Rack, Metal.Lit(0.5f), 6, 6);
        p.Plate(Monitor, Metal.Lit(-0.3f), 12, 4);
        var screen = Monitor.Shrink(18);
        using (var glass = Paths.Box(screen, 12))
        {
            p.Blend(glass, new SKPoint(0, screen.Top), new SKPoint(0, screen.Bottom), new(26, 40, 54), new(14, 22, 36));
            p.Hollow(glass, 10, 0.5f);
        }
        for (var i = 0; i < 3; i++)
        {
            var bay = Bay(i);
            p.Fill(bay, new SKColor(14, 16, 28), 4);
            p.Hollow(bay, 8);
            p.Fill(Paths.Rect(bay.Left + 14, bay.MidY - 3, 60, 6), Material.Brass.Color.Lit(-0.3f), 2);
        }
        var printer = new SKRect(900, 650, 1180, 752);
        p.Plate(printer, Steel, 8, 4);
        p.Fill(Paths.Rect(940, 672, 200, 10), Tone.Shade, 4);
        p.Ball(1154, 724, 7, new Material(Cyan, Grain.None));
        // The glass comes last, since its faint sheen has to lie over screen, bays and printer.
        using var door = Paths.Box(Rack.Shrink(12));
        p.Blend(door, new SKPoint(Rack.Left, Rack.Top), new SKPoint(Rack.Right, Rack.Bottom), new(210, 236, 255, 60),
            new(210, 236, 255, 6), new(210, 236, 255, 30));
    }

    private static void MonitorOn(Painter p)
    {
        // The same shrunken rectangle as in BigRack, so that the lit screen covers the dark one
        // exactly.
        var screen = Monitor.Shrink(18);
        using var glass = Paths.Box(screen, 12);
        p.Blend(glass, new SKPoint(0, screen.Top), new SKPoint(0, screen.Bottom), new(30, 96, 104), new(18, 62, 76));
        p.Shining(glass);
        using (p.Inside(glass))
            for (var i = 0; i < 8; i++)
                p.Line(screen.Left + 24, screen.Top + 22 + i * 18, screen.Left + 90 + i * 37 % 130,
                    screen.Top + 22 + i * 18, Screen.Fade(0.85f), 5);
        p.Hollow(glass, 10, 0.5f);
        p.Later(q => q.Glow(Monitor.MidX, Monitor.MidY, 250, new(90, 220, 226), 0.35f));
    }

    private static void Desk(Scenery s)
    {
        const float z = 130, x = 690;
        s.Furnish(Table, x, z, 8);
        // The table top is 74 high, its board being centred at 72 and 4 thick. At 2.25 to the unit
        // that is 166.5, so things on the desk stand at y 613.5.
        var top = s.Stage.Floor - 74 * 2.25f;
        s.PutIn(Furniture.JointedLamp, x + 86, top, z, turned: 8);
        s.PutIn(Finds.OpenBook, x - 10, top, z + 26, 1.8f, -14);
        s.InAir(p =>
        {
            // The lamp is placed in depth but its light is painted flat, so the bulb's place is
            // first turned into a point of the picture, and cone and glow start from there.
            var bulb = s.Stage.InPicture(x + 112, top - 96, z);
            using var cone = Paths.Polygon(new(bulb.X - 22, bulb.Y), new(bulb.X + 22, bulb.Y), new(bulb.X + 130, bulb.Y + 118),
                new(bulb.X - 250, bulb.Y + 118));
            p.SoftFill(cone, LampLight.Fade(0.16f), 14);
            p.Glow(bulb.X, bulb.Y, 170, LampLight, 0.5f);
        });
        // This part and the next stand on the same spot. When the disk is collected the scene
        // shows the mug alone, and it seems to have stayed where it was.
        s.Apart("mug-disk",
            () => s.On(s.Stage.Facing(z), new SKRect(x - 150, top - 130, x + 150, top + 20),
                p => p.Put(Mug, x - 82, top + 6, 84)));
        s.Apart("mug",
            () => s.On(s.Stage.Facing(z), new SKRect(x - 150, top - 130, x + 150, top + 20),
                p => p.Put(QuayThings.Mug, x - 82, top + 6, 62)));
    }

    /// <summary>Shut, and as red as from near.</summary>
    private static Sculpture Toolbox { get; } = new(c =>
    {
        var red = Makings.Glaze(new(186, 66, 54));
        c.Block(red, new(0, -9, 0), new(56, 18, 26), 1.4f);
        c.Block(red.Lit(0.1f), new(0, -20, 0), new(58, 5, 28), 1.6f);
        foreach (var x in new[] { -17f, 17 })
            c.Block(Material.Steel, new(x, -17, 14), new(5, 8, 2), 0.7f);
        c.Bend(Material.Steel, 1.2f, 1.2f, 0, new(-11, -22, 0), new(-10, -29, 0), new(10, -29, 0), new(11, -22, 0));
        using (c.At(2, -11, 14, 0, 0, 8))
            c.Put(QuayThings.Tag);
    });

    private static Sculpture Table { get; } = new(c =>
    {
        var (wood, steel) = (new Material(new(192, 128, 82), Grain.Wood), Makings.Glaze(new(74, 98, 118)));
        c.Block(wood, new(0, -72, 0), new(138, 4, 62), 1.4f);
        // Feet stand a little wider than the tops of the legs: 62 becomes 64.5 across and 24
        // becomes 25.9 in depth.
        foreach (var (lx, lz) in new[] { (-62f, 24f), (62, 24), (-62, -24), (62, -24) })
            c.Rod(steel, 2.4f, 1.8f, 0, new(lx, -70, lz), new(lx * 1.04f, 0, lz * 1.08f));
        c.Block(steel, new(40, -58, 0), new(40, 24, 54), 1.4f);
        foreach (var y in new[] { -64f, -53 })
        {
            c.Block(steel.Lit(0.12f), new(40, y, 27), new(36, 9.6f, 2), 0.8f);
            c.Ball(Material.Brass, new(40, y, 29), 1.6f);
        }
    });

    /// <summary>A mug on a hard disk.</summary>
    private static Figure Mug { get; } = new(new SKRect(0, 0, 120, 100), p =>
    {
        p.Put(QuayThings.HardDisk, 60, 100, 30);
        p.Put(QuayThings.Mug, 56, 74, 70);
    });
}
