/*
 * Describes the mixing room as one scene and offers the picture and its changeable pieces as
 * static Paintings. Furnish sets lights, walls and furniture through a Scenery; what it wraps in
 * Apart gets a name, and View.Part asks for it by that name, so the two spellings must agree.
 * Pieces that change a thing repeat its place and scale, which is why Clock, DoorAt, BenchTop and
 * the still's 730 and 250 recur. Lights and walls come first, then the bench and what stands on
 * it, then the floor.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>The blue hour, and against it one raspberry lamp: a copper still that looks like a tree, a bench full of glass, and somebody asleep.</summary>
internal sealed class MixingRoom : Room
{
    /// <summary>
    /// BenchTop follows from the bench: 90 units at a scale of 2.25 make 202.5, and the floor at
    /// 744 less that is 541.5. If Bench or the floor changes height, this must follow.
    /// </summary>
    private const float BenchTop = 541, BenchDepth = 92, DoorAt = 1690;

    private static readonly SKPoint Clock = new(1316, 306);

    public static readonly SKRect Window = new(368, 132, 520, 430);

    private static readonly SKColor Evening = new(96, 146, 255), Raspberry = new(255, 92, 132);

    /// <summary>
    /// Static members are set from top to bottom, so View must stand above the paintings that call
    /// it. Clock, Window and the colours stand above View because its drawing reads them.
    /// </summary>
    private static readonly MixingRoom View = new();
    public static Painting Ground { get; } = View.Background("mixing-room");
    public static Painting IronDoorOpen { get; } = View.Part("iron-door-open");
    public static Painting ClockAtSix { get; } = View.Part("clock-says-six");
    public static Painting ClockMuddled { get; } = View.Part("clock-muddled");
    public static Painting Cosy { get; } = View.Part("cosy");
    public static Painting LampGlass { get; } = View.Part("lamp-glass");
    public static Painting Inspector { get; } = View.Part("inspector-in-the-cradle");
    public static Painting LidOnPans { get; } = View.Part("lid-on-pans");
    public static Painting TeaLightBurns { get; } = View.Part("tea-light-burns");
    public static Painting BowTieOnBear { get; } = View.Part("bow-tie-on-bear");
    public static Painting SodaInBucket { get; } = View.Part("soda-in-bucket");
    public static Painting SmallCup { get; } = View.Part("small-cup");
    public static Painting EmptyCradle { get; } = View.Part("empty-cradle");
    public static Painting SpiritInTheStill { get; } = View.Part("spirit-in-the-still");
    public static Painting PodsInTheStill { get; } = View.Part("pods-in-the-still");
    public static Painting FlaskAtTheStill { get; } = View.Part("flask-at-the-still");
    public static Painting StillBurns { get; } = View.Part("still-burns");
    public static Painting PopperInRing { get; } = View.Part("popper-in-its-ring");
    public static Painting Kettle { get; } = View.Part("kettle");
    public static Painting[] Fruits { get; } = [.. Enumerable.Range(0, MixingFurniture.Fruits).Select(i => View.Part($"glass-fruit-{i}"))];
    /// <summary>
    /// Detail asks for what was drawn under Named, while pieces drawn under Apart are asked for
    /// with Part.
    /// </summary>
    public static Painting SevenBottles { get; } = View.Detail("seven-bottles");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.6f) =>
        p.BlurredAround(Ground, x, y, scale);

    protected override Stage Stage { get; } = new(Left: 318, Ceiling: 44, Right: 1812, Floor: 744) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(12, 26, 80), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.42f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(146, 166, 204), new(160, 154, 188));
        // This light stands where the raspberry lamp hangs, at 1500 and 330, but at depth 190
        // against the lamp's 150. Move one and the other must go along.
        s.Lamp(1500, 330, 190, Raspberry, 1.7f, reach: 520, size: 46);
        s.Lamp(470, 300, 130, Evening, 1.1f, reach: 480, size: 110);
        s.Lamp(1180, 120, 860, new(255, 206, 196), 1.4f, reach: 760, size: 120);

        s.Floor((p, r) => p.Blocks(r, Material.Tile.Of(new(104, 138, 148)), 96, 96, 4, shift: 0));
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(28, 62, 74)), 110));
        s.On(s.Stage.FloorPlane, new SKRect(s.Stage.Left, 0, s.Stage.Right, 800), OnTiles);
        s.Walls((p, r) =>
        {
            // The order matters: plaster covers the whole wall, tiles cover it again from 440
            // down, and the brass moulding from 426 to 444 hides the joint.
            p.Shape(r, Material.Plaster.Of(new(44, 98, 110)), depth: 0.4f);
            p.Blocks(new SKRect(r.Left, 440, r.Right, r.Bottom), Material.Tile.Of(new(186, 200, 204)), 62, 40, 4);
            p.Moulding(new SKRect(r.Left, 426, r.Right, 444), Material.Brass.Lit(-0.2f));
        });
        s.Window(Window, Material.Painted.Of(new(70, 120, 130)), Outside, 1, 3);
        Bottles(s);
        WayBack(s);
        s.PutIn(MixingFurniture.IronDoor, DoorAt, s.Stage.Floor, 4, hangs: true);
        s.ApartBehind("iron-door-open", () => DoorOpen(s));
        s.PutIn(MixingFurniture.Organ, 1070, 496, 14, 2.1f, hangs: true);
        s.PutIn(MixingFurniture.ClockCase, Clock.X, Clock.Y, 12, 1.9f, hangs: true);
        // This and the next state take the place, depth and scale of the clock case, so they fall
        // exactly on it.
        s.Apart("clock-says-six", () => s.PutIn(MixingFurniture.ClockAtSix, Clock.X, Clock.Y, 12, 1.9f, hangs: true));
        s.Apart("clock-muddled", () => s.PutIn(MixingFurniture.ClockMuddled, Clock.X, Clock.Y, 12, 1.9f, hangs: true));
        s.Apart("cosy", () => s.PutIn(MixingFurniture.Cosy, Clock.X, Clock.Y - 24, 30, 1.9f, hangs: true));
        s.PutIn(MixingFurniture.Bench, 890, s.Stage.Floor, 70);
        OnBench(s);
        s.PutIn(LabThings.BerryLamp(Furniture.RaspberryLamp), 1500, 330, 150, 2.3f, hangs: true);
        s.OnBack(p => p.Later(q =>
        {
            var at = s.Stage.InPicture(1500, 306, 150);
            q.Glow(at.X, at.Y - 30, 110, new(255, 110, 140), 0.7f);
            q.Glow(at.X, at.Y + 30, 380, Raspberry, 0.3f);
        }));
        s.Furnish(MixingFurniture.PlantTable, 1474, 150, 10);
        // The table is 60 units high and stands at a scale of 2.25, so the plant's foot goes 135
        // above the floor, at 609.
        s.PutIn(MixingFurniture.ChilliPlant(), 1474, s.Stage.Floor - 60 * 2.25f, 150, 2.6f);
        s.Furnish(MixingFurniture.Pot, 730, 250);
        foreach (var (name, look) in new[] { ("spirit-in-the-still", MixingFurniture.FullBurner), ("pods-in-the-still", MixingFurniture.FullBasket), ("flask-at-the-still", MixingFurniture.FlaskOnTheHook) })
            s.Apart(name, () => s.PutIn(look, 730, s.Stage.Floor, 250));
        s.Apart("still-burns", () =>
        {
            // FourFlames has no lamp of its own, so the full burner is drawn again here and this
            // piece shows the spirit by itself.
            s.PutIn(MixingFurniture.FullBurner, 730, s.Stage.Floor, 250);
            s.PutIn(MixingFurniture.FourFlames, 730, s.Stage.Floor, 250);
            s.On(s.Stage.FloorPlane, new SKRect(600, 320, 860, 430), p => p.Later(q => q.SoftFill(Paths.Oval(new SKRect(640, 346, 820, 396)), new SKColor(255, 170, 84).Fade(0.6f), 11)));
        });
        s.PutIn(MixingFurniture.Tree, 730, s.Stage.Floor, 250);
        // A for loop keeps one i for all its lambdas, so this relies on Apart running the drawing
        // before the loop moves on. Run later, each would ask for fruit 9.
        for (var i = 0; i < MixingFurniture.Fruits; i++)
            s.Apart($"glass-fruit-{i}", () => s.PutIn(MixingFurniture.Fruit(i), 730, s.Stage.Floor, 250, hangs: true));
        OnFloor(s);
        s.OutOfFocus(1.2f, () => s.Furnish(Furniture.BottleCrate, 620, 760, 18, 2.6f));
        s.Motes(new SKRect(340, 120, 1700, 900), 46, new(255, 170, 190));
    }

    private static void OnBench(Scenery s)
    {
        s.PutIn(MixingFurniture.RodVase(7), 406, BenchTop, BenchDepth, 3.3f);
        s.Apart("lamp-glass", () => s.PutIn(LabThings.LampGlass, 506, BenchTop, BenchDepth, 3.6f));
        s.PutIn(MixingFurniture.Warmer, 1020, BenchTop, BenchDepth, 3);
        // The wick ends 7 above the warmer's foot, which at scale 3 is 21, so the flame starts at
        // 520. Change the warmer's scale and the 21 must change.
        s.Apart("tea-light-burns", () => s.PutIn(MixingFurniture.Flame(0.9f), 1020, BenchTop - 21, BenchDepth, 3));
        s.PutIn(MixingFurniture.CupShelf, 1316, 404, 20, 2.6f, hangs: true);
        s.PutIn(LabThings.Cup, 1284, 402, 24, 3.6f);
        s.Apart("small-cup", () => s.PutIn(LabThings.Cup, 1352, 402, 24, 2.5f));
        s.Apart("empty-cradle", () => s.PutIn(LabThings.Cradle, 1310, BenchTop, BenchDepth, 3.2f));
        s.Apart("inspector-in-the-cradle", () => s.PutIn(InspectorsBed.Asleep, 1310, BenchTop, BenchDepth, 3.2f));
    }

    private static void OnFloor(Scenery s)
    {
        s.Furnish(MixingFurniture.Bear, 420, 230, 24, 2.9f);
        // The tie repeats the bear's pose, but the order of the numbers differs: Furnish takes
        // depth, turn, scale, while PutIn takes height, depth, scale, turn.
        s.Apart("bow-tie-on-bear", () => s.PutIn(MixingFurniture.BearsTie, 420, s.Stage.Floor, 230, 2.9f, 24));
        s.Furnish(MixingFurniture.PanTower, 560, 330, 0, 2.5f);
        // PanTop is in the tower's own units, so it has to be multiplied by the same 2.5 the tower
        // is drawn at.
        s.Apart("lid-on-pans", () => s.PutIn(LabThings.Lid, 560, s.Stage.Floor + MixingFurniture.PanTop * 2.5f, 330, 2.5f));
        s.Furnish(MixingFurniture.PopcornStand, 1146, 240);
        // The popper's foot goes 6 below the ring: (-47 + 6) * 2.25 = -92.25, which puts it at
        // 651.75. The 2.25 must match the scale of the stand.
        s.Apart("popper-in-its-ring", () => s.PutIn(LabThings.Popper, 1146, s.Stage.Floor + (MixingFurniture.Ring.Y + 6) * 2.25f, 240));
        s.Apart("kettle", () => s.Furnish(MixingFurniture.Kettle, 960, 330, -10, 2.6f));
        s.Furnish(MixingFurniture.IceBucket, 1360, 300, 0, 2.6f);
        s.Apart("soda-in-bucket", () => s.PutIn(LabThings.SodaWater, 1358, s.Stage.Floor - 40, 300, 3));
    }

    /// <summary>The last sun of the store, in patches of raspberry, green and gold.</summary>
    private static void WayBack(Scenery s) => s.LeftWall((p, _) =>
    {
        var r = new SKRect(66, 250, 296, s.Stage.Floor);
        // Shrinking by a negative amount grows the box, so the frame stands out 20 around the
        // opening that is painted over its middle next.
        p.Plate(r.Shrink(-20), Material.Painted.Of(new(70, 120, 130)), 60, 5);
        using var opening = Paths.Box(r, 56);
        p.Blend(opening, new(0, r.Top), new(0, r.Bottom), new(255, 190, 120), new(236, 130, 130), new(120, 80, 130));
        using (p.Inside(opening))
        {
            foreach (var (x, y, color) in new[] { (110f, 420f, new SKColor(255, 92, 140)), (190, 500, new(130, 220, 120)), (250, 380, new(255, 216, 100)), (150, 620, new(255, 150, 90)) })
                p.SoftFill(Paths.Circle(x, y, 34), color.Fade(0.6f), 12);
            var dark = new SKColor(96, 44, 92).Fade(0.8f);
            for (var shelf = 0; shelf < 4; shelf++)
            {
                p.Fill(new SKRect(r.Left, 372 + shelf * 92, r.Right, 380 + shelf * 92), dark);
                for (var i = 0; i < 8; i++)
                {
                    // Remainders give four heights, 30, 39, 48 and 57; bottle 1 on the top shelf
                    // gets 30 + 5 % 4 * 9 = 39. The eighth bottle ends at 288, inside the
                    // opening's edge at 296.
                    var (x, high) = (r.Left + 8 + i * 28, 30 + (i * 5 + shelf * 3) % 4 * 9);
                    p.Fill(new SKRect(x, 374 + shelf * 92 - high, x + 18, 374 + shelf * 92), dark, 4);
                    p.Fill(new SKRect(x + 5, 366 + shelf * 92 - high, x + 13, 376 + shelf * 92 - high), dark, 2);
                }
            }
        }
        p.Shining(opening, 0.8f);
        p.Later(q => q.Glow(r.MidX, r.MidY, 300, new(255, 150, 120), 0.3f));
    });

    private static void DoorOpen(Scenery s)
    {
        s.OnBack(p =>
        {
            // Measured from the iron frame: its hole of 84 by 202 units is 189 by 454.5 at a scale
            // of 2.25. This box is slightly larger, so the frame, put in afterwards, covers its
            // edges.
            using var opening = Paths.Box(new SKRect(DoorAt - 95, 288, DoorAt + 95, 744));
            p.Blend(opening, new(0, 288), new(0, 744), new(24, 44, 92), new(60, 56, 112), new(120, 66, 120));
            p.Shining(opening, 0.8f);
            p.Later(q => q.Glow(DoorAt + 20, 470, 120, Raspberry, 0.7f));
        });
        s.PutIn(MixingFurniture.IronDoorOpen, DoorAt, s.Stage.Floor, 4, hangs: true);
    }

    /// <summary>Blue from the window, rose from the lamp, what two explosions left, and who was not impressed.</summary>
    private static void OnTiles(Painter p)
    {
        // One burst lies at the popcorn stand and one at the still, whose x of 1146 and 730 are
        // repeated here. Move either piece and its soot stays behind unless this moves too.
        foreach (var (x, z, size) in new[] { (1146f, 270f, 1.1f), (730, 300, 1.3f) })
        {
            p.SoftFill(Paths.Oval(new SKRect(x - 120 * size, z - 70 * size, x + 120 * size, z + 70 * size)), new SKColor(22, 26, 50).Fade(0.42f), 26);
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                // The rays reach 150 to 199 before scaling, by remainder and not by chance: ray 1
                // of the first burst reaches 187 * 1.1 = 205.7.
                var far = (150 + i * 37 % 50) * size;
                p.SoftLine(Paths.Parse(FormattableString.Invariant($"M{x + sin * 80 * size} {z + cos * 50 * size}L{x + sin * far} {z + cos * far * 0.66f}")), new SKColor(22, 26, 50).Fade(0.4f), 12 * size, 4);
            }
        }
        // The prints run left from 1300 to 575. The sine lets the path wander, the odd prints step
        // 12 aside, and the cosine turns each print along the curve.
        for (var i = 0; i < 26; i++)
            using (p.At(1300 - i * 29, 392 + MathF.Sin(i * 0.5f) * 60 + i % 2 * 12, -80 + MathF.Cos(i * 0.5f) * 30, 0.8f))
            {
                p.Fill(Paths.Oval(new SKRect(-5, -4, 5, 7)), new SKColor(246, 236, 226).Fade(0.75f));
                for (var toe = -1; toe <= 1; toe++)
                    p.Fill(Paths.Circle(toe * 6, -10 + MathF.Abs(toe) * 3, 2.6f), new SKColor(246, 236, 226).Fade(0.75f));
            }
        p.Later(q =>
        {
            for (var row = 0; row < 3; row++)                 // the window, and below the lamp a raspberry
            {
                // Each point slides right by half its depth, so the light falls aslant. Rows are
                // 104 apart and panes 92 deep, which leaves 12 for the bar between them, and the
                // light fades from 0.44 to 0.28.
                SKPoint At(float x, float z) => new(850 + x + z * 0.5f, 400 + z);
                var z = row * 104f;
                using var pane = Paths.Polygon(At(0, z), At(170, z), At(176, z + 92), At(-6, z + 92));
                q.SoftFill(pane, new SKColor(126, 176, 255).Fade(0.44f - row * 0.08f), 4);
            }
            using var pink = Paths.Oval(new SKRect(1290, 210, 1700, 420));
            q.SoftFill(pink, Raspberry.Fade(0.3f), 40);
        });
    }

    private static void Outside(Painter p, SKRect r)
    {
        p.Blend(r, new(40, 70, 170), new(88, 132, 226), new(170, 186, 240));
        p.Stars(r, 22, p.Dice(r));
        // Only the ends of the roofs follow r. The points between are fixed numbers that suit a
        // window from 368 to 520, so moving Window means redrawing them, and the lit pane below as
        // well.
        using var roofs = Paths.Parse($"M{r.Left} {r.Bottom}L{r.Left} 350L400 326L432 352L432 338L446 338L446 360L480 342L{r.Right} 366L{r.Right} {r.Bottom}Z");
        p.Fill(roofs, new(34, 48, 112));
        p.Fill(new SKRect(402, 372, 416, 390), new(255, 206, 120));
    }

    private static void Bottles(Scenery s) => s.Named("seven-bottles", () =>
    {
        // The bottles stand 24 apart from 372 to 516, between the window's sides at 368 and 520,
        // with their feet on its lower edge.
        for (var i = 0; i < 7; i++)
            s.PutIn(MixingFurniture.SpringBottle(i), Window.Left + 4 + i * 24, Window.Bottom, 20, 2.4f);
    });
}
