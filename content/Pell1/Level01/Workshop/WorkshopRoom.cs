/*
 * Paints the workshop and the parts that change in it. Furnish sets the light first, then builds
 * the shell, the back wall with door and cable, the openings and the furniture. Whatever a scene
 * shows, hides or moves goes through Apart under a name that a painting above asks for with
 * View.Part, so both spellings have to agree. The steel door, its keypad and the strong room come
 * from their own classes, scaled to the wall here.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The workshop of Aldous, a clockmaker: brass and clocks in electric light.</summary>
internal sealed class WorkshopRoom : Room
{
    private static readonly Material Wood = HouseMaterials.WorkshopWood, Steel = Material.Steel.Lit(-0.06f);
    /// <summary>
    /// Places on the back wall, in pixels. Inside this class the name SteelDoor means this
    /// rectangle, which is why the class of that name is written Level01.SteelDoor.
    /// </summary>
    private static readonly SKRect SteelDoor = new(1210, 282, 1422, 800), KeyCabinet = new(1012, 306, 1138, 470),
        WallBox = new(1020, 586, 1092, 684);
    private static readonly SKColor LampLight = new(255, 222, 164), Rubber = new(58, 54, 66);

    /// <summary>A clock on a stool, near the viewer.</summary>
    private static readonly Sculpture NextPatient = new(c =>
    {
        c.Put(Furniture.Stool);
        // Lifted by 44, since up is negative, to rest on the stool.
        using var clock = c.At(0, -44, 0, scale: 1.7f);
        c.Put(Finds.AlarmClock);
    });

    /// <summary>
    /// Stands below the fields it may need and above the paintings that call it, as static
    /// initialisers run in written order.
    /// </summary>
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

    /// <summary>
    /// The back wall spans 366 to 1600 and meets the floor at 800, which is also the lower edge of
    /// SteelDoor, so the door stands on the floor.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: 366, Ceiling: 60, Right: 1600, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(84, 82, 112), new(74, 66, 90));
        // The third number is the distance from the back wall: the lamps come forward from 140 to
        // 1000, where the blurred clock is.
        s.Lamp(860, 240, 260, LampLight, 1.6f, reach: 460, size: 30);
        s.Lamp(560, 560, 140, new(255, 190, 110), 0.9f, reach: 170, size: 20);
        s.Lamp(950, 540, 640, LampLight, 2.4f, reach: 260, size: 80);       // and below it, on the rug
        s.Lamp(590, 620, 1000, LampLight, 3f, reach: 260, size: 50);       // on the clock that waits at the front

        Shell(s);
        s.OnBack(p =>
        {
            p.StarChart(new SKRect(428, 176, 642, 352),
                [new(0.2f, 0.2f), new(0.5f, 0.5f), new(0.2f, 0.8f), new(0.5f, 0.8f), new(0.8f, 0.8f),
                    new(0.8f, 0.5f), new(0.5f, 0.2f)]);
            ClocksOnTheWall(p);
            // At 0.13 the keypad's plate, 930 to 1200 in its own picture, lands at about 1451 to
            // 1486 here. SteelDoor.KeypadInTheRoom is the touch area around it and has to follow
            // any change of these numbers.
            using (p.At(1330, 440, 0, 0.13f))
                Level01.SteelDoor.Keypad(p);
        });
        // The widened rectangle makes room for the frame. It is 264 pixels wide and the model
        // 52.8, so one unit is 5 pixels, and the leaf of 42.4 fills the 212 of SteelDoor.
        s.HangIn(new(SteelDoor.Left - 26, SteelDoor.Top - 24, SteelDoor.Right + 26, SteelDoor.Bottom), Level01.SteelDoor.InTheRoom, 0);
        Cable(s);
        Openings(s);
        Things(s);
        s.Apart("workshop-hanging-lamp", () => s.Pendant(860, 260, 206, LampLight));
        s.InAir(p =>        // its light on clocks, desk and rug
        {
            p.Glow(850, 330, 460, LampLight, 0.26f);
            p.Glow(940, 900, 460, LampLight, 0.24f);
        });
        s.Motes(new SKRect(600, 260, 1300, 760), 10, new(255, 226, 170));
    }

    private static void Shell(Scenery s)
    {
        s.Floor((p, r) => p.Boarded(r, Material.Oak.Lit(-0.16f)));
        s.Walls((p, r) =>
        {
            // The paper goes down to 600 and the panels begin at 596, so they overlap by 4 and
            // leave no bare line.
            p.Papered(new SKRect(r.Left, r.Top, r.Right, 600), HouseMaterials.WorkshopPaper, 80);
            p.Panelled(new SKRect(r.Left, 596, r.Right, r.Bottom), Wood, 160);
        });
        s.BeamedCeiling(Wood, 5);
        s.On(s.Stage.LeftWall, new SKRect(0, 200, 420, 800), p => p.Lay(new Sculpture(c => c.LiftGate(new SKRect(56, 336, 300, 800), Wood with { Carved = 6 }))));
    }

    private static void ClocksOnTheWall(Painter p)
    {
        // Hour and minute are shares of a turn: 9.75 of 12 and three quarters, a quarter to ten.
        // The clocks in StrongRoomNook are set with the same values, so change them together.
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
        // What stays the same in every state: pipe, box, plug and the small plate at the far end.
        // The torn and the mended cable both start at (1092, 640) on the box's edge and end at
        // (1166, 646).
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
            // Three bare strands fan out from each torn end, 5 pixels to either side and 10 down.
            foreach (var (x, y) in new[] { (1122f, 690f), (1140, 700) })
                foreach (var way in new[] { -5f, 0, 5 })
                    p.Line(x, y, x + way, y + 10, Material.Copper.Color.Lit(0.2f), 2);
        }));
        s.Apart("workshop-sparks", () => s.OnBack(p =>
        {
            p.Later(q => q.Glow(1131, 704, 54, new(150, 196, 255), 0.9f));
            // Each spark runs from three tenths of its offset to the whole of it, which leaves the
            // middle to the glow. The first goes from (1125.6, 699.8) to (1113, 690).
            foreach (var (dx, dy) in new[] { (-18f, -14f), (16, -18), (-24, 6), (22, 8), (-8, 22), (12, 24), (2, -26) })
                p.Later(q => q.Line(1131 + dx * 0.3f, 704 + dy * 0.3f, 1131 + dx, 704 + dy, new(236, 246, 255), 2));
        }));
        s.Apart("workshop-cable-mended", () => s.OnBack(p =>
        {
            p.Cable(Rubber, 9, new(1092, 640), new(1166, 646));
            // The tape lies over the middle of the cable, where the gap was.
            p.Form(Paths.Rect(1116, 658, 28, 15), Material.Linen.Of(new(176, 178, 184)), 3, upright: true);
        }));
    }

    /// <summary>
    /// Across, the plug follows the box; the heights and the cable's end are written out and don't.
    /// </summary>
    private static void PlugInItsSocket(Painter p)
    {
        p.Cable(Rubber, 9, new(WallBox.MidX, 652), new(1092, 640));
        p.Plate(Paths.Rect(WallBox.MidX - 17, 606, 34, 40), new(new(220, 212, 192), Grain.Plaster, 1, 0.3f, 0.15f), 6, 2);
        p.Form(Paths.Rect(WallBox.MidX - 10, 616, 20, 36), new(new(78, 72, 88), Grain.Plaster, 0.6f, 0.3f, 0.4f), 8, upright: true);
    }

    private static void Openings(Scenery s)
    {
        var nook = new StrongRoomNook(SteelDoor);
        // Both parts come from one nook and are cut to the same outline, so grandfather fits
        // exactly over the open room when the two are shown together.
        foreach (var (name, look) in new[] { ("workshop-steel-door-open", nook.Open), ("workshop-grandfather", nook.Grandfather) })
            s.Apart(name, () =>
            {
                // Made and disposed inside the action, so each painting has an outline of its own.
                using var seen = nook.Seen(s.Stage);
                s.Through(s.Stage.BackWall, seen, () => s.Lay(look));
            });
        s.HangIn(KeyCabinet, HouseFurniture.KeyHouse.Whole());
        // Hung in the same rectangle as the closed cabinet, which belongs to the ground, so that
        // it covers it.
        s.Apart("workshop-key-cabinet-open", () => s.HangIn(KeyCabinet, HouseFurniture.KeyHouse.Whole(0.9f)));
    }

    private static void Things(Scenery s)
    {
        const float desk = 622;
        s.Furnish(HouseFurniture.LongClock, 1524, 56, -34, centimetre: 2.5f, solid: 0.7f);
        s.Furnish(HouseFurniture.ClockmakersDesk, 566, 70, 8, centimetre: 2.4f, solid: 0.55f);
        // Apart from the desk, because it can be moved alone.
        s.Apart("workshop-mantel-clock", () => s.Stand(Finds.MantelClock, 500, 56, 84, desk));
        s.Furnish(HouseFurniture.ClockShelf, 856, 44, 6, centimetre: 2.25f);
        s.BookPile(920, 40, 72, 3, 524);
        s.BraidedRug(960, 330, 320, 130, new(64, 92, 76), new(200, 160, 96), new(126, 56, 48));
        s.Furnish(HouseFurniture.UnderRepair, 1030, 410, -12, centimetre: 2f);
        // Near the viewer and therefore blurred. Its rectangle begins at 800, where the back wall
        // ends.
        s.OutOfFocus(1.2f, () => s.StandIn(new SKRect(50, 800, 310, 1250), NextPatient, turned: 24));
    }
}
