/*
 * Paints the round surgery as one wide picture, together with the pieces of it that can change.
 * Two rooms are built, one with the skylight shut and one with it open; the same methods furnish
 * both and ask isAired for colours, strengths of light and the shape of the window. Furnish starts
 * with the wall and what hangs on it, goes on to what stands on the floor and ends with the shaft
 * of light. What can change is put in under a name, by which a static property fetches it from one
 * of the two rooms.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The hidden surgery, round and tall like a chimney. One shaft of light falls on the chair, and twelve clocks look
/// on.</summary>
/// <param name="isAired">Whether the skylight stands open: warm light comes in.</param>
internal sealed class SurgeryRoom(bool isAired) : Room
{
    /// <summary>
    /// Both are y in the picture: Floor is where the wall meets the floor, Rail where the plaster
    /// gives way to tiles.
    /// </summary>
    private const float Floor = 690, Rail = 452;

    private static readonly SKColor Sun = new(255, 222, 160), Cool = new(190, 214, 240), LampLight = new(255, 200, 136);

    /// <summary>The small clocks; the cuckoo and the one at noon hang among them.</summary>
    public static readonly SKPoint[] Clocks = [new(490, 206), new(598, 216), new(828, 208), new(932, 204), new(1044, 208),
        new(476, 330), new(586, 330), new(826, 322), new(930, 314), new(1150, 322)];

    /// <summary>
    /// These two fill the gaps left in Clocks, between 598 and 828 in the upper row and between 930
    /// and 1150 in the lower. With the ten small ones they make twelve.
    /// </summary>
    public static readonly SKPoint Cuckoo = new(712, 210), Noon = new(1038, 324);

    /// <summary>
    /// Makes a new wall at each use, but from the same numbers, so tiles, window, floor and shaft
    /// agree on where an angle lies. Angles are in degrees from the middle of the wall.
    /// </summary>
    private RoundWall Tower => new(Stage, 960, 760);

    /// <summary>
    /// A piece carries the light of the room it is taken from. The open house, the open clock and
    /// the cuckoo come from the aired room and match the warm background; the other pieces come
    /// from the cool one.
    /// </summary>
    private static readonly SurgeryRoom View = new(isAired: false), AiredView = new(isAired: true);
    public static Painting Ground { get; } = View.Background("surgery");
    public static Painting Aired { get; } = AiredView.Background("surgery-aired");
    public static Painting Tablet { get; } = View.Part("surgery-tablet");
    public static Painting Pole { get; } = View.Part("surgery-pole");
    public static Painting KettleBoils { get; } = View.Part("kettle-boils");
    public static Painting Cup { get; } = View.Part("surgery-cup");
    public static Painting Note { get; } = View.Part("surgery-note");
    public static Painting AldousFlat { get; } = View.Part("aldous-flat");
    public static Painting AldousUpright { get; } = View.Part("aldous-upright");
    public static Painting Biscuit { get; } = View.Part("surgery-biscuit");
    public static Painting Pedal { get; } = View.Part("surgery-pedal");
    public static Painting TinLid { get; } = View.Part("surgery-tin-lid");
    /// <summary>Father's cupboard when his game is won.</summary>
    public static Painting HouseOpen { get; } = AiredView.Part("surgery-house-open");
    /// <summary>The clock at noon, with its face ajar.</summary>
    public static Painting NoonOpen { get; } = AiredView.Part("surgery-noon-open");
    public static Painting CuckooOut { get; } = AiredView.Part("surgery-cuckoo");
    public static Painting Tray { get; } = View.Part("surgery-tray");
    public static Painting Cotton { get; } = View.Part("surgery-cotton");
    public static Painting Needle { get; } = View.Part("surgery-needle");
    /// <summary>Grandfather's hat on a chair, near the viewer.</summary>
    public static Painting Hat { get; } = View.Detail("surgery-hat");

    /// <summary>A reel of thread hung here. Only its place on the board is left.</summary>
    public static Painting BareNail { get; } = Cutout.Of("nail-without-thread", 72, 100, p =>
    {
        p.Form(new SKRect(5, 5, 67, 95), Material.Oak.Lit(0.1f), 4);
        using (var reel = Paths.Parse("M16 40L56 40L56 47L50 49L50 77L56 79L56 86L16 86L16 79L22 77L22 49L16 47Z"))
        {
            p.Fill(reel, new SKColor(92, 50, 58));
            p.Hollow(reel, 4);
        }
        p.Ball(36, 22, 5, Material.Steel);
    }, brightness: 1);

    /// <summary>
    /// The stage goes 200 beyond the 1920 of the picture on both sides. The eye is at x = 960, as
    /// is the tower, so the wall bends evenly to the left and right.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -200, Ceiling: -300, Right: 2120, Floor: Floor) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } =
        new(new SKColor(20, 42, 66), Contrast: 0.34f, Bloom: 0.28f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        // isAired changes the colour and strength of the lamps, not their place or reach. When
        // warm daylight comes in, the lamp on the wall falls from 0.46 to 0.24 and so no longer
        // outshines it.
        s.Ambient = isAired ? (new(112, 98, 126), new(108, 92, 114)) : (new(100, 112, 168), new(92, 96, 142));
        s.Lamp(1340, -160, 760, isAired ? Sun : Cool, isAired ? 0.4f : 0.3f, reach: 900, size: 90);
        // what the shaft throws back from the chair
        s.Lamp(900, 240, 560, isAired ? Sun : Cool, isAired ? 0.1f : 0.06f, reach: 420, size: 90);
        // the lamp beside the chair: on the wall, on Grandfather and his dog, on the toys
        s.Lamp(1064, 400, 30, LampLight, isAired ? 0.24f : 0.46f, reach: 190, size: 40);
        s.Lamp(980, 520, 600, LampLight, isAired ? 1.1f : 1.05f, reach: 240, size: 50);
        s.Lamp(1180, 420, 860, LampLight, isAired ? 0.5f : 0.6f, reach: 330, size: 90);
        // on the chair near the viewer
        s.Lamp(860, 420, 1230, LampLight, 0.9f, reach: 260, size: 60);
        // on the floor
        s.Lamp(960, 1020, 420, isAired ? Sun : new(226, 206, 200), 0.34f, reach: 820, size: 160);
        s.Lamp(560, 360, 1000, isAired ? Sun : new(206, 190, 226), 0.45f, reach: 420, size: 120);

        // Wall fills the full 1920 by 1080, so it has to be first on the back; window, clocks and
        // shelves are painted over it.
        s.OnBack(Wall);
        WayBack(s);
        Skylight(s);
        WallOfClocks(s);
        Shelf(s);
        ShelfThings(s);
        Kettle(s);
        Screen(s);
        s.Furnish(Furniture.FringeLamp, 1064, 110, 0, 1.8f);
        s.InAir(p =>
        {
            p.Glow(1082, 440, 230, LampLight, isAired ? 0.12f : 0.2f);
            p.Glow(1082, 430, 70, new(255, 214, 190), isAired ? 0.24f : 0.44f);
        });
        s.Furnish(SurgeryFurniture.SideTable, 1086, 282, 0, 1.95f);
        Chair(s);
        Trolley(s);
        House(s);
        s.Furnish(SurgeryFurniture.RugForPatients, 1236, 590, 0, 1.95f);
        // View.Detail asks for the hat by this name, so the two have to agree. At z = 1060 the
        // chair stands far in front of the rest of the furniture.
        s.Named("surgery-hat", () => s.Furnish(SurgeryFurniture.HatOnChair, 792, 1060, -14, 1.95f));
        Shaft(s);
    }

    private void Wall(Painter p)
    {
        var tower = Tower;
        p.Fill(SKRect.Create(1920, 1080), SurgeryMaterials.Cream.Color.Lit(-0.3f));
        // Flat strips of 6 degrees make the bend, each in the shade of its own middle: Shade gives
        // 0 in the centre, about -0.14 at 36 degrees and -0.5 at 72. A strip is 6.2 wide so that
        // the next one covers the seam.
        for (var turn = -72; turn < 72; turn += 6)
            using (var plaster = tower.Field(turn, turn + 6.2f, -300, Rail))
                p.Shape(plaster, SurgeryMaterials.Cream.Lit(Shade(turn + 3)), depth: 0.2f);
        for (var row = 0; row < 6; row++)
            for (var turn = -72; turn < 72; turn += 4)
            {
                var top = Rail + 12 + row * 38;
                // A tile takes 3.72 of its 4 degrees and 35.2 of its 38 in height; the rest is
                // joint. In the last row top is 464 + 190 = 654 and the tile would end at 690.6,
                // so Min stops it at the floor, 690.
                using var tile = tower.Field(turn + 0.14f, turn + 3.86f, top + 1.4f, MathF.Min(top + 36.6f, Floor));
                p.Shape(tile,
                    SurgeryMaterials.Mint.Lit(Shade(turn + 2) + p.Dice(tile.Bounds).Between(-0.05f, 0.04f)), depth: 0.4f);
                p.Raise(tile, 1.4f, 0.6f);
            }
        // The band at 448 hides the edge where the plaster ends, at 452, and the chrome one from
        // 674 to 690 covers the foot of the tiles. Both therefore have to come after them.
        foreach (var (y, height, m) in new[] { (Rail - 4, 14f, SurgeryMaterials.PinkEnamel),
            (16f, 12f, SurgeryMaterials.PinkEnamel), (Floor - 16, 16f, SurgeryMaterials.Chrome) })
            using (var band = tower.Field(-72, 72, y, y + height))
            {
                p.Shadow(band, 5, 0.5f);
                p.Blend(band, new SKPoint(0, band.Bounds.Top), new SKPoint(0, band.Bounds.Bottom), m.Color.Lit(0.3f),
                    m.Color, m.Color.Lit(-0.3f));
            }
        p.Fill(new SKRect(0, 1070, 1920, 1080), SurgeryMaterials.Mint.Color);
        // Fractions of the floor's radius, from the middle outwards: a plain disc up to 0.22, then
        // four rings of slabs, each between one entry and the next.
        float[] rings = [0, 0.22f, 0.44f, 0.66f, 0.84f, 1];
        using (var middle = tower.Ring(-180, 180, 0, rings[1]))
            p.Shape(middle, SurgeryMaterials.Mint.Lit(-0.14f), depth: 0.2f);
        // Sixteen points, 22.5 degrees apart. The odd ones fall back to 0.05, while the even ones
        // go out to 0.2 and 0.13 in turn, which makes a star of four long and four short rays. It
        // stays inside the disc of 0.22.
        using (var rose = Paths.Polygon([.. Enumerable.Range(0, 16)
            .Select(i => tower.OnFloor(i * 22.5f, i % 2 == 0 ? i % 4 == 0 ? 0.2f : 0.13f : 0.05f))]))
            p.Shape(rose, SurgeryMaterials.Cream.Lit(-0.1f), depth: 0.2f);
        for (var ring = 1; ring < 5; ring++)
            for (var turn = -180; turn < 180; turn += 15)
                using (var slab = tower.Ring(turn, turn + 15, rings[ring], rings[ring + 1]))
                {
                    // A ring has 24 slabs, an even number, so the colours still alternate where
                    // the last slab meets the first. At -180 degrees ring 1 gives 1 + 0, which is
                    // odd and so cream; ring 2 gives 2 and is pink.
                    var isPink = (ring + (turn + 180) / 15) % 2 == 0;
                    p.Shape(slab,
                        (isPink ? SurgeryMaterials.Pink.Lit(-0.1f) : SurgeryMaterials.Cream.Lit(-0.06f)).Lit(Shade(turn) * 0.4f),
                        depth: 0.2f);
                    p.Line(slab, Tone.Shade.Fade(0.3f), 2);
                }
    }

    /// <summary>The wall that has turned, and behind it the pink light of the waiting room.</summary>
    private static void WayBack(Scenery s)
    {
        s.PutIn(SurgeryFurniture.WayBack, 1570, Floor, 330, 1.95f, -14);
        s.InAir(p => p.Glow(1760, 520, 280, new(255, 110, 160), 0.07f));
    }

    /// <summary>The bend of the wall: its sides turn away from the light.</summary>
    private static float Shade(float turn) => -0.5f * MathF.Pow(MathF.Abs(turn) / 72, 1.8f);

    /// <summary>Once it is open, its pane leans out: below it one sees the sky itself.</summary>
    private void Skylight(Scenery s) => s.OnBack(p =>
    {
        var (frame, sill) = (SurgeryMaterials.MintEnamel.Lit(-0.1f), SurgeryMaterials.CreamEnamel.Lit(-0.1f));
        using (var around = Tower.Field(16.6f, 38.4f, 46, 198))
        {
            p.Shadow(around, 10, 0.6f);
            p.Form(around, frame, 5);
        }
        // Shaft starts its light from two corners of this opening, 18 degrees at 58 and 37 degrees
        // at 186, written there as plain numbers. Move them together, or the light no longer comes
        // from the window.
        using var opening = Tower.Field(18, 37, 58, 186);
        var b = opening.Bounds;
        p.Blend(opening, new SKPoint(b.Left, b.Top), new SKPoint(b.Left, b.Bottom), isAired ? [new(150, 196, 226), new(240, 214, 178)] : [new(116, 150, 196), new(176, 200, 220)]);
        p.Shining(opening, 0.86f);
        using (p.Inside(opening))
        {
            // The first two numbers are shares of the window's width and height, so the clouds
            // keep their places in it when the opening changes.
            foreach (var (x, y, size) in new[] { (0.26f, 0.62f, 30f), (0.4f, 0.7f, 24), (0.78f, 0.34f, 26), (0.9f, 0.42f, 20) })
                using (var cloud = Paths.Oval(Paths.Rect(b.Left + b.Width * x - size * 1.5f, b.Top + b.Height * y - size / 2, size * 3, size)))
                    p.SoftFill(cloud, new SKColor(255, 246, 236).Fade(0.6f), 4);
            // The open pane ends at 146 instead of 186 and leaves a strip of 40 without glass.
            // Bars and rail use the same foot, so they end where the glass ends.
            var foot = isAired ? 146 : 186f;
            using (var pane = Tower.Field(18, 37, 58, foot))
                p.Fill(pane, new SKColor(216, 240, 236).Fade(0.2f));
            foreach (var turn in new[] { 18.4f, 24.5f, 30.5f, 36.6f })
                using (var bar = Tower.Field(turn - 0.5f, turn + 0.5f, 50, foot))
                    p.Form(bar, frame.Lit(0.06f), 3, upright: true);
            using (var rail = Tower.Field(18, 37, foot - 12, foot))
            {
                p.Shadow(rail, 5, 0.6f);
                p.Form(rail, frame.Lit(0.1f), 3);
            }
        }
        p.Hollow(opening, 10, 0.5f);
        using (var ledge = Tower.Field(15.6f, 39.4f, 192, 208))
        {
            p.Shadow(ledge, 8, 0.6f);
            p.Form(ledge, sill, 4);
        }
        // The glow is painted later, when opening may already be disposed of. It needs b alone,
        // and that is a struct with its own copy of the numbers.
        if (isAired)
            p.Later(q => q.Glow(b.MidX, b.MidY, 240, Sun, 0.12f));
    });

    private static void WallOfClocks(Scenery s)
    {
        // The background holds all twelve clocks, shut and silent. The cuckoo that calls and the
        // open clock are set apart at the very points of the ones they replace, so they cover them
        // when shown.
        s.OnBack(p => TwelveClocks(p, hasCalled: false));
        s.Apart("surgery-cuckoo", () => s.OnBack(p => CuckooClock(p, hasCalled: true)));
        s.Apart("surgery-noon-open", () => s.OnBack(p => p.PutAt(NoonClock.InRoom, Noon.X, Noon.Y, 1.74f, Footing.Hanging)));
    }

    /// <param name="hasCalled">The cuckoo clock stands at six, and its bird looks out.</param>
    internal static void TwelveClocks(Painter p, bool hasCalled)
    {
        // One index serves both lists, so WallClocks.Small needs at least as many clocks as there
        // are points here.
        for (var i = 0; i < Clocks.Length; i++)
            p.PutAt(WallClocks.Small[i], Clocks[i].X, Clocks[i].Y, 3.9f, Footing.Hanging);
        p.PutAt(WallClocks.Noon, Noon.X, Noon.Y, 4, Footing.Hanging);
        CuckooClock(p, hasCalled);
    }

    private static void CuckooClock(Painter p, bool hasCalled) =>
        p.PutAt(hasCalled ? WallClocks.CuckooOut : WallClocks.Cuckoo, Cuckoo.X, Cuckoo.Y, 2.7f, Footing.Hanging);

    private void Shelf(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var y in new[] { 596f })
                p.Form(new SKRect(262, y, 470, y + 14), SurgeryMaterials.CreamEnamel, 4);
            // The x values are whole numbers, so no decimal sign gets into the path, whatever the
            // machine's language.
            foreach (var x in new[] { 284f, 440 })
                p.Form($"M{x} 610L{x + 10} 610L{x + 10} 640Z", SurgeryMaterials.Chrome, 2);
        });
        s.OnBack(p =>       // another one beside the chair
        {
            p.Form(new SKRect(1172, 412, 1336, 422), SurgeryMaterials.PinkEnamel, 3);
            foreach (var (i, thing) in new[] { Finds.Tooth, Finds.Cactus, Finds.Capsules, Finds.Soap }.Index())
                p.Put(thing, 1196 + i * 38, 412, i < 2 ? 36 : 18);
        });
        float[] widths = [26, 20, 30, 24, 18, 28];
        var left = 280f;
        s.OnBack(p =>
        {
            for (var i = 0; i < widths.Length; i++)
            {
                var color = new[] { new SKColor(206, 88, 104), new(92, 168, 142), new(232, 208, 160), new(92, 108, 160),
                    new(226, 150, 120), new(120, 84, 120) }[i];
                // The books stand on 596 and are 74 high or up to 21 more: i * 13 % 22 gives 0,
                // 13, 4, 17, 8 and 21.
                var book = new SKRect(left, 596 - 74 - i * 13 % 22, left + widths[i], 596);
                p.Shape(book, new Material(color, Grain.Leather, 0.6f, 0.5f), 3, upright: true);
                p.Raise(book, 2, 3);
                p.Form(new SKRect(book.Left + 3, book.Top + 12, book.Right - 3, book.Top + 17), Material.Gilt, 1);
                // After the third book 22 stay free instead of 2. That is the gap from 360 to 382,
                // and ShelfThings stands the tablet in it, at 372.
                left += widths[i] + (i == 2 ? 22 : 2);
            }
        });
    }

    private void ShelfThings(Scenery s)
    {
        s.Apart("surgery-pole", () => s.OnBack(p => p.Put(Items.Pole with { Turn = -76 }, 264, 612, 46, Footing.Hanging)));
        s.Apart("surgery-tablet", () => s.OnBack(p => p.Put(Items.Tablet, 372, 596, 52)));
    }

    private static void Kettle(Scenery s)
    {
        var stove = new SKRect(446, 600, 640, Floor);
        s.Add(new Box(stove, 190, 90, SurgeryMaterials.PinkEnamel)
        {
            OnFront = p =>
            {
                p.Panel(new SKRect(stove.Left + 16, stove.Top + 26, stove.Right - 16, stove.Bottom - 12),
                    SurgeryMaterials.PinkEnamel, 5);
                foreach (var x in new[] { 474f, 500 })
                    p.Knob(x, stove.Top + 13, 6, SurgeryMaterials.Chrome);
            },
        });
        s.Stand(new Prop(Kettles.Whistling(isBoiling: false)), 502, 160, 84, stove.Top);
        // The boiling kettle stands where the quiet one of the background stands, so it covers it
        // when shown. Both take their height from stove.Top, as does the cup.
        s.Apart("kettle-boils", () => s.Stand(new Prop(Kettles.Whistling(isBoiling: true)), 502, 160, 126, stove.Top));
        s.Apart("surgery-cup", () => s.Stand(Items.Cup, 596, 170, 56, stove.Top));
    }

    private static void Screen(Scenery s)
    {
        s.Stand(new Prop(Kit.Surgeries.FoldingScreen(SurgeryMaterials.Pink with { Grain = Grain.Cloth })), 748, 110, 312);
        // The note hangs on a plane at 112, just in front of the screen, which stands at 110. Push
        // the screen forward and the note must come along, or it ends up behind the cloth.
        s.Apart("surgery-note",
            () => s.On(s.Stage.Facing(112), new SKRect(640, 340, 860, 560),
                p => p.Put(Items.Note with { Turn = 4 }, 746, 488, 80, Footing.Hanging)));
    }

    /// <summary>Grandfather in the treatment chair. First it lies flat, then it sits up.</summary>
    private static void Chair(Scenery s)
    {
        const float x = 940, z = 330;
        // Both positions are set apart, so the background has no chair and one of the two has to
        // be shown with it. isUpright is a new variable in each round, so a lambda that runs later
        // still sees its own value.
        foreach (var isUpright in new[] { false, true })
            s.Apart(isUpright ? "aldous-upright" : "aldous-flat",
                () => s.Furnish(isUpright ? TreatmentChairs.Upright : TreatmentChairs.Flat, x, z, 66, 2.08f));
        // Dog and pedal are placed from the chair's x and z and move with it; both lie nearer to
        // the viewer than the chair.
        s.Apart("surgery-biscuit", () => s.Furnish(Dog.Biscuit.Asleep, x - 160, z + 60, -20, 1.95f));
        s.Apart("surgery-pedal", () => s.On(s.Stage.Facing(z + 70), new SKRect(x - 20, Floor - 70, x + 180, Floor + 24), p =>
        {
            p.Form(new SKRect(x + 40, Floor - 16, x + 106, Floor - 4), SurgeryMaterials.Chrome, 5);
            p.Form($"M{x + 44} {Floor - 18}L{x + 100} {Floor - 36}L{x + 106} {Floor - 26}L{x + 54} {Floor - 8}Z",
                SurgeryMaterials.Rubber, 2, 3);
        }));
    }

    private static void Trolley(Scenery s)
    {
        // top is the upper board as y in the picture: 690 - 91 * 1.95 = 512.55. Tray, cotton wool
        // and needle stand on it. The lid needs no height, because its sculpture already holds its
        // place on the lower board; it must only get the trolley's own x, z and size.
        const float x = 1216, z = 240, size = 1.95f, top = Floor - SurgeryFurniture.Top * size;
        s.Furnish(SurgeryFurniture.Trolley, x, z, 0, size);
        s.Apart("surgery-tin-lid", () => s.Furnish(SurgeryFurniture.TinLid, x, z, 0, size));
        s.Apart("surgery-tray", () => s.Stand(Items.Tray, x - 84, z + 4, 54, top));
        s.Apart("surgery-cotton", () => s.Stand(Items.Cotton, x + 8, z + 4, 50, top));
        s.Apart("surgery-needle", () => s.Stand(Items.Needle, x + 90, z + 4, 14, top));
    }

    private static void House(Scenery s)
    {
        s.Furnish(DollsHouse.InRoom(isOpen: false), 1466, 220, 0, 2.05f);
        // The shut house is part of the background; the open one has the same place and size and
        // so covers it.
        s.Apart("surgery-house-open", () => s.Furnish(DollsHouse.InRoom(isOpen: true), 1466, 220, 0, 2.05f));
    }

    /// <summary>The light of the skylight on the chair.</summary>
    private void Shaft(Scenery s)
    {
        var light = isAired ? Sun : Cool;
        s.InAir(p =>
        {
            // The shaft runs from the window's upper left and lower right corners down to 700 and
            // 1200 at y = 900. Plus adds its light to the colours beneath instead of covering
            // them, and the gradient fades to nothing before the shaft's lower edge can show.
            using var shaft = Paths.Polygon(Tower.At(18, 58), Tower.At(37, 186), new(1200, 900), new(700, 900));
            using var paint =
                new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 30) };
            paint.Shader = SKShader.CreateLinearGradient(new SKPoint(1320, 110), new SKPoint(920, 900),
                [light.Fade(isAired ? 0.06f : 0.06f), light.Fade(isAired ? 0.11f : 0.1f), light.Fade(0)], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(shaft, paint);
            using (var panes = Paths.Make(b =>          // the window lies on the floor, with its bars
            {
                // The panes are 216 wide at the top, in steps of 232, and 244 at the bottom, in
                // steps of 262. The gaps of 16 and 18 are the shadows of the bars; all grows
                // towards the viewer.
                for (var pane = 0; pane < 3; pane++)
                    b.AddPoly([new(560 + pane * 232, 800), new(776 + pane * 232, 800),
                        new(700 + pane * 262, 980), new(456 + pane * 262, 980)],
                        true);
            }))
            using (var sun = new SKPaint { BlendMode = SKBlendMode.Plus, IsAntialias = true,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) })
            {
                sun.Shader = SKShader.CreateLinearGradient(new(960, 790), new(900, 990),
                    [light.Fade(isAired ? 0.28f : 0.1f), light.Fade(isAired ? 0.14f : 0.04f)], SKShaderTileMode.Clamp);
                p.Canvas.DrawPath(panes, sun);
            }
            using var pool = Paths.Oval(new(440, 676, 1360, 844));
            // The shaft's paint is used again with a wider blur and one plain colour, so the shaft
            // must be drawn before this. While the window is shut the pool takes the lamp's
            // colour, as the cool daylight would not warm the floor.
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 36);
            paint.Shader = SKShader.CreateColor(isAired ? light.Fade(0.1f) : LampLight.Fade(0.24f));
            p.Canvas.DrawPath(pool, paint);
        });
        if (isAired)
            s.Motes(new SKRect(820, 150, 1330, 860), 90, Sun);
    }
}
