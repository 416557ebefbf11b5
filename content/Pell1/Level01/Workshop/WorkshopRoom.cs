using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The workshop of Aldous, a clockmaker: brass and clocks in electric light.</summary>
internal sealed class WorkshopRoom : Room
{
    private static readonly Material Wood = HouseMaterials.WorkshopWood, Steel = Material.Steel.Lit(-0.06f);
    private static readonly SKRect SteelDoor = new(1210, 282, 1422, 800), KeyCabinet = new(1012, 306, 1138, 470),
        WallBox = new(1020, 586, 1092, 684);
    private static readonly SKColor LampLight = new(255, 222, 164), Rubber = new(58, 54, 66);

    private static readonly WorkshopRoom View = new();
    public static Painting Ground { get; } = View.Background("workshop");
    /// <summary>The cable to the steel door, torn.</summary>
    public static Painting CableTorn { get; } = View.Part("workshop-cable-torn");
    /// <summary>The sparks at its end.</summary>
    public static Painting Sparks { get; } = View.Part("workshop-sparks");
    /// <summary>The same cable with tape around it.</summary>
    public static Painting CableMended { get; } = View.Part("workshop-cable-mended");
    public static Painting SteelDoorOpen { get; } = View.Part("workshop-steel-door-open");
    /// <summary>Grandfather in his chair behind it.</summary>
    public static Painting Grandfather { get; } = View.Part("workshop-grandfather");
    /// <summary>The key cabinet open, with one key less.</summary>
    public static Painting KeyCabinetOpen { get; } = View.Part("workshop-key-cabinet-open");
    /// <summary>The clock on the desk. It can be nudged.</summary>
    public static Painting MantelClock { get; } = View.Part("workshop-mantel-clock");
    /// <summary>The hanging lamp. It swings about the middle of its upper edge.</summary>
    public static Painting HangingLamp { get; } = View.Part("workshop-hanging-lamp");

    private static Prop BrassGear => Finds.Gear;

    protected override Stage Stage { get; } =
        new(Left: 366, Ceiling: 60, Right: 1600, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(130, 122, 138), new(112, 98, 114));
        s.Lamp(860, 240, 260, LampLight, 1.2f, reach: 500, size: 30);
        s.Lamp(560, 560, 140, new(255, 190, 110), 0.5f, reach: 170, size: 20);

        Shell(s);
        s.OnBack(p =>
        {
            p.StarChart(new SKRect(428, 176, 642, 352),
                [new(0.2f, 0.2f), new(0.5f, 0.5f), new(0.2f, 0.8f), new(0.5f, 0.8f), new(0.8f, 0.8f),
                    new(0.8f, 0.5f), new(0.5f, 0.2f)]);
            ClocksOnTheWall(p);
            p.SteelDoor(SteelDoor, Steel);
            p.Wheel(SteelDoor.MidX, 520, 56, Material.Brass);
            p.Swallow(SteelDoor.MidX, 420, 40, Material.Brass.Color);
            using (p.At(1330, 440, 0, 0.13f))
                Level01.SteelDoor.Keypad(p);
            p.KeyCabinet(KeyCabinet, Wood);
            p.Copy(HousePath.Plate, KeyCabinet.MidX - 630 * 0.13f, KeyCabinet.Top + 50, 0.13f);
        });
        Cable(s);
        Openings(s);
        Things(s);
        s.Apart("workshop-hanging-lamp", () => s.Pendant(860, 260, 206, LampLight));
        s.Motes(new SKRect(600, 260, 1300, 760), 30, new(255, 226, 170));
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Planks(r, Material.Oak.Lit(-0.1f), 74, upright: true));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.4f), 90));
        s.Walls((p, r) =>
        {
            p.Papered(new SKRect(r.Left, r.Top, r.Right, 600), HouseMaterials.WorkshopPaper, 80);
            p.Wainscot(new SKRect(r.Left, 596, r.Right, r.Bottom), Wood, 160);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 24), Wood);
        });
        s.Joists(Wood.Lit(-0.2f), 5);
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 800), p => p.LiftGate(new SKRect(56, 336, 300, 800), Wood));
    }

    private static void ClocksOnTheWall(Painter p)
    {
        var clocks = WallClocks.Showing(hour: 9.75f / 12, minute: 0.75f);
        foreach (var (i, x, y, size) in new[]
        {
            (1, 718f, 226f, 3.2f), (2, 722, 320, 3.3f), (4, 722, 418, 3), (0, 806, 264, 2.8f), (3, 908, 326, 3.2f), (9, 912, 424, 2.8f),
            (8, 972, 238, 3),
        })
            p.PutAt(clocks[i], x, y, size, Footing.Hanging);
        p.PutAt(WallClocks.Noon, 816, 378, 4.2f, Footing.Hanging);
    }

    /// <summary>The cable that feeds the lock of the steel door, from its box on the wall.</summary>
    private static void Cable(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Pipe(1056, 480, 1056, 590, 14, Material.Steel);
            p.Plate(WallBox, Material.Iron.Lit(0.1f), 6, 4);
            p.Rivets(WallBox, 9, 3, Material.Steel);
            PlugInItsSocket(p);
            p.Plate(Paths.Rect(1162, 628, 28, 34), Material.Iron.Lit(0.1f), 4, 3);
        });
        s.Apart("workshop-cable-torn", () => s.OnBack(p =>
        {
            p.Cable(Rubber, 9, new(1092, 640), new(1122, 690));
            p.Cable(Rubber, 9, new(1166, 646), new(1140, 700));
            foreach (var (x, y) in new[] { (1122f, 690f), (1140, 700) })
                foreach (var way in new[] { -5f, 0, 5 })
                    p.Line(x, y, x + way, y + 10, Material.Copper.Color.Lit(0.2f), 2);
        }));
        s.Apart("workshop-sparks", () => s.OnBack(p =>
        {
            p.Later(q => q.Glow(1131, 704, 54, new(150, 196, 255), 0.9f));
            foreach (var (dx, dy) in new[] { (-18f, -14f), (16, -18), (-24, 6), (22, 8), (-8, 22), (12, 24), (2, -26) })
                p.Later(q => q.Line(1131 + dx * 0.3f, 704 + dy * 0.3f, 1131 + dx, 704 + dy, new(236, 246, 255), 2));
        }));
        s.Apart("workshop-cable-mended", () => s.OnBack(p =>
        {
            p.Cable(Rubber, 9, new(1092, 640), new(1166, 646));
            p.Form(Paths.Rect(1116, 658, 28, 15), Material.Linen.Of(new(176, 178, 184)), 3, upright: true);
        }));
    }

    private static void PlugInItsSocket(Painter p)
    {
        p.Cable(Rubber, 9, new(WallBox.MidX, 652), new(1092, 640));
        p.Plate(Paths.Rect(WallBox.MidX - 17, 606, 34, 40), new(new(220, 212, 192), Grain.Plaster, 1, 0.3f, 0.15f), 6, 2);
        p.Form(Paths.Rect(WallBox.MidX - 10, 616, 20, 36), new(new(104, 62, 50), Grain.Plaster, 0.6f, 0.3f, 0.4f), 8, upright: true);
    }

    private static void Openings(Scenery s)
    {
        s.Apart("workshop-steel-door-open", () =>
        {
            s.Recess(SteelDoor, 0, 200, Steel.Lit(-0.1f), () =>
            {
                s.Lamp(1320, 420, -60, new(255, 206, 130), 1.1f, reach: 260);
                s.On(s.Stage.Facing(-196), SteelDoor, p =>
                {
                    foreach (var (x, y, radius, hour) in new[] { (1264f, 380f, 24f, 9.75f), (1330, 360, 30, 9.74f),
                        (1386, 400, 22, 9.76f), (1290, 446, 26, 9.75f), (1356, 460, 24, 9.75f) })
                        p.ClockFace(x, y, radius, hour);
                });
                s.PutIn(WingChair.Empty, 1320, 800, -70, centimetre: 2.05f, turned: -10);
            });
            var leaf = new SKRect(0, SteelDoor.Top, 170, SteelDoor.Bottom);
            s.On(s.Stage.Side(SteelDoor.Left), leaf, p =>
            {
                p.Shape(leaf, Steel.Lit(0.06f), upright: true);
                p.Raise(leaf, 6);
                p.Rivets(leaf, 16, 5, Steel);
            });
        });
        s.Apart("workshop-grandfather", () => s.PutIn(WingChair.Taken, 1320, 800, -70, centimetre: 2.05f, turned: -10));
        s.Apart("workshop-key-cabinet-open", () => s.OnBack(p =>
        {
            var inside = new SKRect(KeyCabinet.Left + 14, KeyCabinet.Top + 66, KeyCabinet.Right - 14, KeyCabinet.Bottom - 12);
            p.Shape(inside, Material.Velvet.Of(new(52, 78, 62)));
            p.Hollow(inside, 12);
            foreach (var x in new[] { 0.2f, 0.5f, 0.8f })
                p.Knob(inside.Left + inside.Width * x, inside.Top + 18, 4);
            p.Sink(inside, 3);
        }));
    }

    private static void Things(Scenery s)
    {
        s.LongCaseClock(new SKRect(1500, 262, 1586, 800), 50, 46, Wood, 9.75f);
        var desk = s.Stage.FromPicture(new SKRect(438, 636, 682, 0), 56) with { Bottom = s.Stage.Floor };
        s.Desk(desk, 56, 56, Wood);
        s.Apart("workshop-mantel-clock", () => s.Stand(Finds.MantelClock, 500, 36, 84, desk.Top - 16));
        s.On(s.Stage.Facing(34), new SKRect(530, 500, 700, 640), p => DeskLamp(p, 632, desk.Top - 16));

        var cabinet = new SKRect(740, 520, 966, 800);
        s.OpenCupboard(cabinet, 50, 50, Wood, 2, (_, boards) =>
        {
            s.Lamp(853, 560, 40, new(255, 206, 130), 0.5f, reach: 120);
            s.Stand(Finds.AlarmClock, 790, 26, 66, boards[0]);
            s.Stand(Finds.Hourglass, 852, 26, 80, boards[0]);
            s.Stand(Finds.MantelClock, 914, 26, 72, boards[0]);
            s.Stand(BrassGear, 800, 26, 72, boards[1]);
            s.Stand(Finds.Timer, 866, 26, 58, boards[1]);
            s.Stand(Finds.Bell, 922, 26, 62, boards[1]);
        });
        s.BookPile(920, 40, 72, 3, cabinet.Top - 16);
        s.Rug(new SKRect(690, 170, 1190, 400), new(58, 74, 62), new(206, 164, 96));
    }

    private static void DeskLamp(Painter p, float x, float foot)
    {
        p.Form(Paths.Rect(x - 22, foot - 7, 44, 7), Material.Brass, 3);
        p.Strand($"M{x} {foot - 6}L{x + 12} {foot - 52}L{x - 22} {foot - 84}", Material.Brass.Color, 5);
        using (var shade = Paths.Parse("M-8 -16L8 -16L24 8L-24 8Z", x - 30, foot - 78))
            p.Form(shade, new Material(new(62, 110, 88), Grain.None, Gloss: 0.5f), 2, 4, upright: true);
        p.Later(q => q.Glow(x - 30, foot - 62, 90, new(255, 206, 130), 0.6f));
    }
}
