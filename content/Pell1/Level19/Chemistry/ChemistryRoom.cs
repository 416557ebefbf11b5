/*
 * Paints the chemistry room once as a background and, beside it, the pieces that come and go
 * during play. One private View does the work: Furnish sets up light, walls and furniture, and
 * whatever it wraps in Apart or ApartBehind is fetched as its own painting through View.Part. The
 * two sides meet by name alone, so a name changed in one place must change in the other.
 * ChemistryNear, at the end, gives close views of the room a blurred piece of that same background
 * to stand before.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A street lamp looks in through eight glasses, and lays their colours on the floor. An elephant sleeps, a goose drives.</summary>
internal sealed class ChemistryRoom : Room
{
    /// <summary>
    /// BenchTop is not worked out from the bench: it must be matched by hand when the bench's scale
    /// or depth changes, or the rack, the sink and the X-ray will float or sink. The goose's two
    /// numbers are shared with the wheels in her wings.
    /// </summary>
    private const float BenchTop = 549, DoorAt = 1640, GooseAt = 560, GooseNear = 270;

    /// <summary>
    /// Window also places the glasses, the beams and the bars on the floor, so they move with it.
    /// WayOut ends at x 262, left of the stage's Left of 300, and so belongs to the side wall.
    /// </summary>
    private static readonly SKRect Window = new(398, 142, 664, 420), WayOut = new(56, 252, 262, 738);

    /// <summary>
    /// Must stay above the paintings: static initialisers run in order, and View would still be
    /// null for those placed before it.
    /// </summary>
    private static readonly ChemistryRoom View = new();
    public static Painting Ground { get; } = View.Background("chemistry");
    public static Painting Pole { get; } = View.Part("window-pole");
    public static Painting Paper { get; } = View.Part("paper-over-the-tubes");
    public static Painting Sponge { get; } = View.Part("sponge-in-the-sink");
    public static Painting Wrench { get; } = View.Part("wrench-on-its-nail");
    public static Painting IronWheel { get; } = View.Part("goose-steers-iron");
    public static Painting ToyWheel { get; } = View.Part("goose-steers-a-toy");
    public static Painting Peeps { get; } = View.Part("elephant-peeps");
    public static Painting DoorOpen { get; } = View.Part("pressure-door-open");

    /// <summary>
    /// Shared by ChemistryNear and by the dial plate of the feeding board, so the close views keep
    /// one light.
    /// </summary>
    public static readonly Mood Near = new(new(184, 172, 206), new(156, 146, 188), new(255, 226, 178), new(50, 34, 92), 0.92f);

    protected override Stage Stage { get; } = new(Left: 300, Ceiling: 24, Right: 1776, Floor: 738) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(40, 22, 86), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.46f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(132, 122, 170), new(128, 118, 166));
        s.Lamp(540, 300, 170, new(255, 206, 130), 1.6f, reach: 600, size: 90);
        s.Lamp(1080, 150, 860, new(214, 196, 255), 0.95f, reach: 760, size: 150);
        s.Lamp(420, 420, 620, new(255, 226, 180), 0.5f, reach: 330, size: 70);
        s.Lamp(940, 330, 520, new(255, 222, 170), 1.1f, reach: 420, size: 60);        // the street lamp, on whoever sleeps
        s.Lamp(1560, 250, 170, new(140, 236, 206), 0.6f, reach: 320, size: 50);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(128, 118, 156)), 92, 92, 4, shift: 0));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(66, 52, 96)), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(122, 104, 152)), depth: 0.4f);
            // Tiles begin at 440 and the moulding covers 424 to 444, so it hides the seam between
            // plaster and tiles. It has to be painted after both.
            p.Blocks(new SKRect(r.Left, 440, r.Right, r.Bottom), Material.Tile.Of(new(206, 200, 210)), 58, 40, 4);
            p.Moulding(new SKRect(r.Left, 424, r.Right, 444), Material.Steel.Lit(-0.1f));
        });
        s.Window(Window, Material.Painted.Of(new(92, 78, 122)), Street, 2, 2);
        BackDoor(s);
        s.PutIn(ChemistryClay.Blackboard, 772, 268, 10, 1.75f, hangs: true);
        s.PutIn(ChemistryClay.PressureDoor, DoorAt, s.Stage.Floor, 6, 2.3f, hangs: true);
        // Holds the lit opening and the swung leaf under one name. The scene keeps it hidden until
        // the handwheel has turned.
        s.ApartBehind("pressure-door-open", () => OpenDoor(s));
        s.PutIn(ChemistryClay.FeedingClock, 1412, 262, 14, 2.1f, hangs: true);
        s.PutIn(ChemistryClay.GloveBox, 1350, 534, 30, 2.2f, hangs: true);
        s.Apart("wrench-on-its-nail", () => s.PutIn(Finds.Spanner, 1446, 560, 14, 3, hangs: true));
        s.PutIn(ChemistryClay.LitGlasses, Window.MidX, Window.Bottom, 20, 2.3f);
        s.PutIn(ChemistryClay.Bench, 588, s.Stage.Floor, 62, 2.25f);
        s.PutIn(TubeRack.InTheRoom, 442, BenchTop, 84, 2.5f);
        // Same place, depth and scale as the bare rack, so that the covered one lies exactly over
        // it. The sponge is matched to the sink in the same way.
        s.Apart("paper-over-the-tubes", () => s.PutIn(TubeRack.Covered, 442, BenchTop, 84, 2.5f));
        s.PutIn(ChemistryClay.Sink, 610, BenchTop, 84, 2.5f);
        s.Apart("sponge-in-the-sink", () => s.PutIn(ChemistryClay.SpongeInTheSink, 610, BenchTop, 84, 2.5f));
        s.PutIn(ChemistryClay.XRay, 764, BenchTop, 74, 2.1f, -8);
        // The wrapping sculpture leans the pole about its foot. Four degrees carry the top of 190
        // units some 13 units aside, while the foot stays put.
        s.Apart("window-pole", () => s.PutIn(new(c =>
        {
            using (c.At(0, 0, 0, roll: 4))
                c.Put(ChemistryFinds.Pole);
        }), 346, s.Stage.Floor - 4, 46, 2.3f));
        s.Furnish(ChemistryClay.Hood, 1094, 110, 0, 2.4f);
        s.Apart("elephant-peeps", () => s.PutIn(ChemistryClay.HoodPeeps, 1094, s.Stage.Floor, 110, 2.4f));
        s.Furnish(ChemistryClay.Goose, GooseAt, GooseNear, 38, 2.7f);
        // Both wheels stand at the goose's own place, or they would miss her wings. Mind the order
        // of the numbers: Furnish takes 270, 38, 2.7 where PutIn takes 270, 2.7, 38.
        s.Apart("goose-steers-iron", () => s.PutIn(ChemistryClay.InHerWings(ChemistryFinds.Handwheel), GooseAt, s.Stage.Floor, GooseNear, 2.7f, 38));
        s.Apart("goose-steers-a-toy", () => s.PutIn(ChemistryClay.InHerWings(GooseAtTheWheel.Toy), GooseAt, s.Stage.Floor, GooseNear, 2.7f, 38));
        // Bars draws in the floor plane's own coordinates, not in those of the picture; there y
        // runs over the floor from 0 to 900.
        s.On(s.Stage.FloorPlane, new SKRect(s.Stage.Left, 0, s.Stage.Right, 900), Bars);
        s.InAir(p =>
        {
            for (var i = 0; i < 8; i++)
            {
                var x = Window.Left + 18 + i * 32;
                // A beam is 18 wide at the window and 160 at the bottom. The first starts round x
                // 416 and lands between 275 and 435, the last starts round 640 and lands between
                // 768 and 928, so neighbours overlap.
                using var beam = Paths.Polygon(new(x - 9, 380), new(x + 9, 380), new(x * 2.2f - 480, 1000), new(x * 2.2f - 640, 1000));
                // Whole-number division makes the second four start one colour further on: the
                // eight indices are 0, 3, 2, 1, 1, 0, 3, 2. Bars repeats this formula, and both
                // must change together or a beam will land on a bar of another colour.
                p.SoftFill(beam, ChemistryClay.Clear[(i * 3 % 4 + i / 4) % 4].Fade(0.1f), 12);
            }
        });
        s.Motes(new SKRect(340, 120, 1300, 900), 60, new(255, 226, 190));
    }

    /// <summary>Each glass lays its colour on the floor.</summary>
    private static void Bars(Painter p) => p.Later(q =>
    {
        for (var i = 0; i < 8; i++)
        {
            // Starts lie 32 apart and ends 124, so the bars fan out. Bar 0 runs from 448-472 to
            // 496-588, bar 7 from 672-696 to 1364-1456; each ends 92 wide, which leaves 32 of bare
            // floor between them before softening.
            var (from, to) = (Window.Left + 20 + i * 32, Window.Left - 60 + i * 124);
            using var bar = Paths.Polygon(new(from + 30, 130), new(from + 54, 130), new(to + 250, 900), new(to + 158, 900));
            q.SoftFill(bar, ChemistryClay.Clear[(i * 3 % 4 + i / 4) % 4].Lit(0.1f).Fade(0.2f), 9);
        }
    });

    /// <summary>Half past eleven. It has rained, and the lamp stands right before the window.</summary>
    private static void Street(Painter p, SKRect r)
    {
        // The sky fills whatever rectangle is given, but roofs, lit windows and lamp stand at
        // fixed picture coordinates. Moving Window means moving them too.
        p.Blend(r, new(36, 34, 86), new(74, 58, 122), new(150, 100, 130));
        using var houses = Paths.Parse($"M{r.Left} {r.Bottom}L{r.Left} 270L440 244L470 272L470 236L500 214L530 236L530 290L590 290L590 250L626 224L{r.Right} 250L{r.Right} {r.Bottom}Z");
        p.Fill(houses, new(42, 34, 84));
        foreach (var (x, y) in new[] { (420f, 300f), (490, 262), (612, 282) })
            p.Fill(SKRect.Create(x, y, 13, 18), new(255, 204, 120));
        p.Fill(SKRect.Create(545, 214, 9, 210), new(28, 24, 60));
        p.Later(q => q.Glow(549, 206, 150, new(255, 214, 130), 0.9f));
        using var lamp = Paths.Circle(549, 204, 22);
        p.Fill(lamp, new(255, 246, 208));
    }

    /// <summary>The store, green and mustard.</summary>
    private static void BackDoor(Scenery s) => s.LeftWall((p, _) =>
    {
        // Shrinking by a negative amount grows the rectangle, which leaves a steel frame 18 wide
        // round the opening.
        p.Plate(WayOut.Shrink(-18), Material.Steel.Lit(-0.1f), 10, 5);
        using var opening = Paths.Box(WayOut, 6);
        p.Blend(opening, new(0, WayOut.Top), new(0, WayOut.Bottom), new(64, 106, 82), new(120, 110, 70), new(74, 60, 52));
        // Shelves and jars are kept inside the rounded opening, so they cannot spill over the
        // frame.
        using (p.Inside(opening))
            for (var shelf = 0; shelf < 5; shelf++)
            {
                var y = 340 + shelf * 84f;
                p.Fill(new SKRect(WayOut.Left, y, WayOut.Right, y + 9), new(58, 40, 40));
                // The remainder gives heights of 34, 41, 48 or 55, and the same term is taken from
                // the top, so every jar stands on its shelf. Seven jars at steps of 29 end at 203
                // of the opening's 206.
                for (var i = 0; i < 7; i++)
                    p.Fill(SKRect.Create(WayOut.Left + 6 + i * 29, y - 34 - (i * 5 + shelf * 3) % 4 * 7, 23, 34 + (i * 5 + shelf * 3) % 4 * 7), (i + shelf) % 3 == 0 ? new(196, 150, 62) : new(88, 60, 48), 2);
            }
        p.Shining(opening, 0.75f);
        p.Later(q => q.Glow(WayOut.MidX, WayOut.MidY, 220, new(150, 230, 150), 0.16f));
    });

    /// <summary>Behind it mint tiles, and steam.</summary>
    private static void OpenDoor(Scenery s)
    {
        s.OnBack(p =>
        {
            using var opening = Paths.Box(new SKRect(DoorAt - 98, 304, DoorAt + 98, 734), 60);
            p.Blend(opening, new(0, 304), new(0, 734), new(196, 244, 222), new(140, 214, 188), new(92, 160, 150));
            using (p.Inside(opening))
            {
                // The tile joints are drawn by hand, 28 apart both ways. The rows stop at 640,
                // where the darker floor begins.
                for (var x = DoorAt - 98; x < DoorAt + 98; x += 28)
                    p.Fill(SKRect.Create(x, 300, 2, 440), new SKColor(255, 255, 255).Fade(0.3f));
                for (var y = 304f; y < 640; y += 28)
                    p.Fill(SKRect.Create(DoorAt - 98, y, 200, 2), new SKColor(255, 255, 255).Fade(0.3f));
                p.Fill(new SKRect(DoorAt - 98, 640, DoorAt + 98, 740), new SKColor(70, 120, 120).Fade(0.7f));
            }
            p.Shining(opening, 0.85f);
            p.Later(q => q.Glow(DoorAt, 500, 210, new(180, 255, 226), 0.4f));
        });
        s.PutIn(new(c =>
        {
            // Read from the inside out: the leaf is first moved 44 aside so that its edge lies on
            // the origin, then turned by -106 there and carried back to the hinge. Without the
            // inner step it would spin about its middle.
            using (c.At(-44, 0, 4, -106))
            using (c.At(44, 0, 0))
                ChemistryClay.Leaf(c, isFramed: false);
        }), DoorAt, s.Stage.Floor, 6, 2.3f, hangs: true);
    }
}

/// <summary>A place of the chemistry room, seen from near.</summary>
/// <param name="x">With <paramref name="y"/>: which place lies behind its middle.</param>
internal abstract class ChemistryNear(float x, float y, float centimetre, float above, float far) : SmallSet(ChemistryRoom.Near, centimetre, above, far)
{
    /// <summary>
    /// Derived sets build just their foreground. The point they pass is in room coordinates, as
    /// 1640, 500 for the pressure door, and the tint over the blur sets the room back behind them.
    /// </summary>
    protected override void Behind(Painter p)
    {
        p.BlurredAround(ChemistryRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(50, 30, 100), 0.16f);
    }
}
