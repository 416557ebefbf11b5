/*
 * Paints the yard at midnight as one background and a set of named parts for what can change in
 * it. The static View is the one room they are taken from, so they share its stage, lamps and
 * finish. Furnish sets the lights, paints from the sky forwards, and calls a helper for each
 * larger thing; a helper draws the usual state and puts the other states into s.Apart. Places are
 * often given as seen in the picture and turned by FromPicture into places at a depth z, measured
 * outwards from the back wall.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The back yard at midnight. The moon stands behind the clock in the gable, and lays its hours on the
/// cobbles.</summary>
internal sealed class YardRoom : Room
{
    /// <summary>
    /// The height where wall turns into roof. Bricks, gutter, the shadow beneath it and the feet of
    /// the glass teeth hang on it; the gable's path has its own numbers.
    /// </summary>
    private const float Eaves = 306;

    /// <summary>The moon looks through the clock from the side, so its shadow lies askew.</summary>
    private const float Slant = 52;

    /// <summary>
    /// Its x must stay at the peak of the gable path in Roof, which is written out as 430.
    /// </summary>
    public static readonly SKPoint Clock = new(430, 178);

    /// <summary>
    /// SKRect takes edges, not sizes: the door is 160 wide and 450 high, and its foot is on the
    /// floor line.
    /// </summary>
    private static readonly SKRect Door = new(1300, 340, 1460, 790);

    /// <summary>The switch box, as its close-up is seen from afar.</summary>
    internal static readonly SKRect Switches = Paths.Rect(1494, 446, 138, 94);

    internal static readonly Material Brick = Material.Brick.Of(new(184, 116, 104));
    internal static readonly Material Tarpaulin = new(new(70, 104, 88), Grain.Cloth, 1.6f);
    private static readonly SKColor Moonlight = new(196, 216, 255), Lantern = new(255, 176, 84), Hose = new(190, 52, 50);

    /// <summary>
    /// It stands below the constants and colours because static initialisers run in the order of
    /// the text, and the paintings below need it.
    /// </summary>
    private static readonly YardRoom View = new();
    /// <summary>
    /// The names given to View.Part must be the same, letter for letter, as those given to s.Apart
    /// in Furnish and its helpers.
    /// </summary>
    public static Painting Ground { get; } = View.Background("yard");
    /// <summary>The back door, open.</summary>
    public static Painting DoorOpen { get; } = View.Part("door-open");
    /// <summary>It is unlocked.</summary>
    public static Painting DoorAjar { get; } = View.Part("door-ajar");
    /// <summary>It hangs before the switch box.</summary>
    public static Painting WatchmansCoat { get; } = View.Part("watchmans-coat");
    /// <summary>
    /// Shows the van again as a whole, with battery and open bonnet. The lamps are a part of their
    /// own, to go over it.
    /// </summary>
    public static Painting VanBonnetOpen { get; } = View.Part("van-bonnet-open");
    public static Painting VanLampsOn { get; } = View.Part("van-lamps-on");
    public static Painting NetOverTheSkip { get; } = View.Part("net-over-the-skip");
    public static Painting NetOverTheEdge { get; } = View.Part("net-over-the-edge");
    /// <summary>It keeps the moon company.</summary>
    public static Painting MirrorOnTheSkip { get; } = View.Part("mirror-on-the-skip");
    public static Painting FountainFull { get; } = View.Part("fountain-full");
    /// <summary>What the water brings up.</summary>
    public static Painting KeyOnACork { get; } = View.Part("key-on-a-cork");
    /// <summary>
    /// The open sweeper with its battery in place; the next part is the same machine with the hole
    /// empty.
    /// </summary>
    public static Painting HoodLifted { get; } = View.Part("hood-lifted");
    public static Painting BatteryTaken { get; } = View.Part("battery-taken");
    /// <summary>Its flap is off.</summary>
    public static Painting OpenSwitchBox { get; } = View.Part("open-switch-box");
    public static Painting SoupOnTheSweeper { get; } = View.Part("soup-on-the-sweeper");
    public static Painting ChestOpen { get; } = View.Part("chest-open");
    public static Painting ShearsInTheTub { get; } = View.Part("shears-in-the-tub");
    public static Painting WatchmanAsleep { get; } = View.Part("watchman-asleep");
    public static Painting ChairOnItsSide { get; } = View.Part("chair-on-its-side");
    /// <summary>Three steps of a run.</summary>
    internal static IReadOnlyList<Painting> WatchmanRuns { get; } =
        [.. Enumerable.Range(1, 3).Select(step => View.Part($"watchman-runs-{step}"))];
    public static Painting WatchmanWithAChair { get; } = View.Part("watchman-with-a-chair");
    /// <summary>He keeps watch.</summary>
    public static Painting ButtonOnTheVan { get; } = View.Part("button-on-the-van");
    public static Painting VelmiraOnTiptoe { get; } = View.Part("velmira-on-tiptoe");
    public static Painting ToyCarInTheYard { get; } = View.Part("toy-car-in-the-yard");

    /// <summary>
    /// The stage reaches 900 beyond a picture 1920 wide on both sides, with the eye in the middle
    /// at 960. The floor at 790 is written out again for the door, the wall and the tap's pipe, so
    /// it cannot be changed here alone.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -600, Right: 2820, Floor: 790) { Eye = new SKPoint(960, 470) };

    protected override Finish Finish { get; } = new(new SKColor(22, 32, 92), Contrast: 0.14f, Bloom: 0.5f, Corners: 0.3f);

    /// <summary>
    /// The order on the back wall is the order of painting: sky, wall, roof, then the fittings that
    /// hang on the bricks. What goes through s.Apart belongs to a named part and not to the plain
    /// yard.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(144, 164, 226), new(146, 160, 226));
        // This lamp lights the solid things. The lantern one sees is painted in Fittings, higher
        // up and against the wall.
        s.Lamp(1350, 500, 336, Lantern, 3.3f, reach: 330, size: 40);        // so far out that it also reaches below a cap
        s.Lamp(430, 140, 860, Moonlight, 0.75f, reach: 700, size: 120);
        s.Lamp(1240, 420, 1050, Moonlight, 0.6f, reach: 360, size: 80);        // on what stands in front

        s.OnBack(Sky);
        // On the floor plane the second coordinate is the distance from the wall, so this covers
        // the ground from the wall to 1000 in front of it.
        s.On(s.Stage.FloorPlane, new SKRect(-900, 0, 2820, 1000), Cobbles);
        Wall(s);
        Roof(s);
        s.OnBack(Fittings);
        s.Apart("watchmans-coat",
            () => s.OnBack(p =>
                p.Put(new Prop(Coats.Of(new(64, 78, 128))), 1560, 612, 232, Footing.Hanging)));
        // The close-up is shrunk by its width alone to fit the box, 138 wide. The rounded outline
        // clips whatever would stand out over the edge.
        s.Apart("open-switch-box", () => s.OnBack(p =>
        {
            using var box = Paths.Box(Switches, 6);
            using (p.Inside(box))
                p.Copy(SwitchBox.Ground, Switches.Left, Switches.Top, Switches.Width / CloseUp.Width);
        }));
        // The number is the share of the doorway that the leaf still covers, so the smaller one is
        // the wider open.
        s.Apart("door-ajar", () => s.OnBack(p => OpenDoor(p, 0.74f)));
        s.Apart("door-open", () => s.OnBack(p => OpenDoor(p, 0.3f)));
        Van(s);
        Skip(s);
        Fountain(s);
        Sweeper(s);
        Chest(s);
        s.Apart("shears-in-the-tub", p => p.Put(new Prop(MuseumThings.Shears) { Turn = 200 }, 1254, 560, 112, Footing.Free));
        // The watchman's heights come from one shared scale, so lying down, or holding his chair,
        // he stays the same man in size.
        s.Apart("watchman-asleep", () => s.Stand(Watchman.Asleep, 1352, 90, Watchman.Asleep.High(Watchman.Centimetre)));
        s.Apart("chair-on-its-side", () => s.Stand(Watchman.FallenChair, 1350, 230,
            Watchman.FallenChair.High(Watchman.Centimetre)));
        s.Apart("watchman-with-a-chair", () => s.Stand(Watchman.WithChair, 1380, 150,
            Watchman.WithChair.High(Watchman.Centimetre)));
        // The sitter needs a height and not the floor. FromPicture turns the picture's y 352 into
        // the height at depth 130; just the Top is read, so the zeros in the rectangle do not
        // matter.
        s.Apart("button-on-the-van",
            () => s.Stand(ButtonTheMonkey.Lounging().Seen(14), 424, 130, 70,
                s.Stage.FromPicture(new SKRect(0, 352, 0, 0), 130).Top));
        // The same conversion for x: Left is where the picture's 742 falls at depth 350.
        s.Apart("velmira-on-tiptoe", () => s.Stand(Puppets.Velmira.In(Pose.Walking with { Look = 16, Face = Mouth.SmallSmile }).Seen(52),
            s.Stage.FromPicture(new SKRect(742, 0, 0, 0), 350).Left, 350, 312));
        // Running counts its steps from 0, while the part names count from 1, as WatchmanRuns
        // expects.
        for (var step = 0; step < 3; step++)
            s.Apart($"watchman-runs-{step + 1}", () => s.Stand(Watchman.Running(step), 1330, 150, 312));
        s.Apart("toy-car-in-the-yard", () => s.Stand(new Prop(MuseumThings.ToyCar) { Flip = true }, 1262, 280, 48));
        s.Furnish(Furniture.TeaChest, s.Stage.FromPicture(new SKRect(1420, 0, 0, 0), 640).Left, 640, 24, centimetre: 1.3f);
        // The barrel is painted flat on the back plane. Its foot at 1290, 500 below the floor
        // line, and its large scale make it look close to the viewer. The tint holds until the
        // block ends, so it colours the barrel and the clock in it.
        s.OnBack(p =>
        {
            using var dusk = p.Tinted(new(150, 160, 206));
            p.PutAt(TimeInABarrel, 66, 1290, 5.2f, Footing.Free);
        });
        s.Motes(new SKRect(300, 160, 1800, 900), 30, new(200, 216, 255));
    }

    /// <summary>Nobody has thrown it away, and nobody has wound it up.</summary>
    private static Sculpture TimeInABarrel { get; } = new Sculpture(c =>
    {
        c.Put(Furniture.Barrel);
        using (c.At(2, -72, 2, -16, 0, 7))
            c.Put(Finds.MantelClock);
    }).Seen(14, 8);

    /// <summary>
    /// The sky goes down to 420, well below the eaves at 306, so nothing is left bare where roof
    /// and wall meet. Stars and clouds are laid over the blend, and the shine goes over the
    /// finished sky.
    /// </summary>
    private static void Sky(Painter p)
    {
        var sky = new SKRect(0, 0, 1920, 420);
        var dice = p.Dice(sky);
        p.Blend(sky, new(16, 24, 70), new(34, 50, 112), new(74, 94, 156));
        p.Stars(new SKRect(0, 0, 1920, 420), 170, dice);
        p.Clouds(new SKRect(600, 60, 1920, 240), 6, new(120, 138, 190, 60), 420, dice);
        using var all = Paths.Box(sky);
        p.Shining(all, 0.95f);
    }

    /// <summary>Glass teeth that catch the moon, and a gable with a clock.</summary>
    private static void Roof(Scenery s)
    {
        // Six teeth, 212 apart from 690, so the last ends at 1962, beyond the picture. The points
        // go left foot, tip, right foot, and both the blend below and YardClay.Roof take the
        // second as the tip. One array serves the glass and its bars, which keeps them in step.
        SKPath[] teeth = [.. Enumerable.Range(0, 6).Select(i => 690 + i * 212f).Select(x => Paths.Polygon(new(x, Eaves), new(x + 10, 164), new(x + 212, Eaves)))];
        s.OnBack(p =>
        {
            foreach (var (i, pane) in teeth.Index())
            {
                // The light falls from the tip to the lower right foot. The panes darken to the
                // right, away from the moon: the last has its first colour lowered by 0.35.
                p.Blend(pane, pane[1], new SKPoint(pane.Bounds.Right, Eaves), new SKColor(158, 186, 236).Lit(-i * 0.07f), new SKColor(76, 100, 160).Lit(-i * 0.05f), new(44, 58, 112));
                p.Shining(pane, 0.6f);
            }
        });
        // The path cuts the gable's slopes out of a plain rectangle of bricks. The rectangle must
        // stay larger than the path, here by 8 at the sides, or the cut would have bare corners.
        using (var gable = Paths.Parse("M168 320L168 186L430 22L692 186L692 320Z"))
            s.Through(s.Stage.BackWall, gable, () => s.Lay(YardClay.Gable(new(160, 10, 700, 330))));
        // The clock comes after the gable, or the bricks would cover it, and before the roof,
        // whose lead ring frames it. The 116 here and in the next line is one radius and must
        // change in both.
        s.OnBack(p => ClockWindow(p, Clock, 116));
        s.Lay(YardClay.Roof(Clock, 116, Eaves, teeth));
    }

    /// <summary>A clock of glass with the full moon behind it. It says midnight.</summary>
    internal static void ClockWindow(Painter p, SKPoint at, float radius)
    {
        // A disc of iron wider than the glass, 131 against 116 here, of which the outer band is
        // left as a rim. The measures below are shares of the radius, so that the clock can be
        // drawn at other sizes.
        p.Ball(at.X, at.Y, radius * 1.13f, Material.Iron.Of(new(84, 94, 134)));
        using var glass = Paths.Circle(at.X, at.Y, radius);
        p.Blend(glass, new(at.X, at.Y - radius), new(at.X, at.Y + radius), new(110, 142, 206), new(70, 96, 166));
        using (p.Inside(glass))
        {
            using var moon = Paths.Circle(at.X + radius * 0.1f, at.Y + radius * 0.04f, radius * 0.72f);
            p.Blend(moon, new(at.X - radius, at.Y - radius), new(at.X + radius, at.Y + radius),
                new(216, 212, 190), new(176, 190, 222));
            // The spots on the moon are given by centre and size in shares of the clock's radius,
            // measured from the clock's middle and not the moon's.
            foreach (var (x, y, size) in new[] { (-0.2f, -0.1f, 0.16f), (0.32f, 0.24f, 0.2f),
                (0.02f, 0.42f, 0.11f), (0.34f, -0.26f, 0.1f) })
                p.SoftFill(Paths.Circle(at.X + x * radius, at.Y + y * radius, size * radius), new SKColor(150, 164, 204).Fade(0.6f), 2);
        }
        p.Shining(glass);
        // The hours are one upright mark turned by 30 degrees a time. Every third is thicker and
        // reaches further in: with a radius of 116, from 104 to 81 instead of to 90.
        for (var i = 0; i < 12; i++)
            using (p.At(at.X, at.Y, i * 30))
                p.Line(0, -radius * 0.9f, 0, -radius * (i % 3 == 0 ? 0.7f : 0.78f), new(28, 36, 78),
                    radius * (i % 3 == 0 ? 0.07f : 0.045f));
        // At midnight both hands point straight up, so the short one is wider and stays visible on
        // both sides of the long one. Both have a tail of 0.12 below the middle.
        foreach (var (length, width) in new[] { (0.5f, 0.08f), (0.68f, 0.05f) })
            p.Line(at.X, at.Y + radius * 0.12f, at.X, at.Y - radius * length, new(28, 36, 78), radius * width);
        p.Ball(at.X, at.Y, radius * 0.08f, Material.Brass);
        // The glow is put off with p.Later. It reaches about 302 from the middle, far beyond the
        // glass and over the bricks and roof around it.
        p.Later(q => q.Glow(at.X, at.Y, radius * 2.6f, Moonlight, 0.22f));
    }

    /// <summary>Wet stones, and on them the clock once more, made of moonlight.</summary>
    private static void Cobbles(Painter p)
    {
        p.Lay(YardClay.Cobbles(new(-700, 0, 2620, 820)));
        // The lantern's pool of light is centred close below it. It starts at -60, behind the
        // wall, so that the wall cuts it off and it does not end in a curve.
        using (var pool = Paths.Oval(new SKRect(1180, -60, 1640, 330)))
            p.SoftFill(pool, Lantern.Fade(0.5f), 40);
        // The middle lies 440 in front of the wall, in the measures of the floor plane. The
        // perspective of the floor then flattens the circle.
        var (middle, radius, night) = (new SKPoint(920, 440), 200f, new SKColor(40, 52, 104).Fade(0.85f));
        using (var face = Paths.Circle(middle.X, middle.Y, radius))
        {
            p.SoftFill(face, new SKColor(190, 210, 255).Fade(0.4f), 6);
            p.Shining(face, 0.4f);
        }
        using (var moon = Paths.Circle(middle.X + radius * 0.1f, middle.Y, radius * 0.68f))
            p.SoftFill(moon, new SKColor(226, 236, 255).Fade(0.34f), 10);
        // The same marks as on the real clock, 0.9 to 0.7 or 0.78 of the radius, but turned by
        // Slant, so twelve o'clock points 52 degrees to the right. Blurred lines make them
        // shadows.
        for (var i = 0; i < 12; i++)
            using (p.At(middle.X, middle.Y, Slant + i * 30))
                p.SoftLine(Paths.Parse($"M0 {-radius * 0.9f}L0 {-radius * (i % 3 == 0 ? 0.7f : 0.78f)}"), night, i % 3 == 0 ? 12 : 7, 2);
        // The hands turn by the same Slant as the marks, or the shadow would tell another hour.
        // They are 124 and 88 long, a little shorter in proportion than those in the gable.
        using (p.At(middle.X, middle.Y, Slant))
        {
            p.SoftLine(Paths.Parse($"M0 24L0 {-radius * 0.62f}"), night, 8, 2);
            p.SoftLine(Paths.Parse($"M0 0L0 {-radius * 0.44f}"), night, 13, 2);
        }
    }

    private static void Wall(Scenery s)
    {
        // The wall gets the same eaves as the roof, and 790 is the stage's floor. The two windows
        // leave a gap from 1060 to 1126, where YardClay.Wall runs its drainpipe.
        s.Lay(YardClay.Wall(Eaves, 790, Door, new SKRect(930, 372, 1060, 560), new SKRect(1126, 350, 1254, 548)));
        s.OnBack(p =>
        {
            // The shadow of the gutter, fading to nothing within 60. It is painted after the wall
            // is laid, so that it falls on the bricks.
            p.Blend(new SKRect(-40, Eaves, 1960, Eaves + 60), Tone.Shade.Fade(0.55f), Tone.Shade.Fade(0));
            p.Swallow(Door.Right - 17, 548, 15, Material.Brass.Color.Lit(0.1f), 1);
            p.Form(Paths.Rect(Door.MidX - 34, 430, 68, 44), Material.Parchment, 2);       // key lost
            foreach (var y in new[] { 444f, 458 })
                p.Line(Door.MidX - 24, y, Door.MidX + 20, y, new(90, 70, 90), 3);
        });
    }

    /// <summary>
    /// A window in flat paint, where YardClay models its own in relief. The plate is larger than r
    /// by 9 and shows through the gaps of 7 between the six panes, which makes frame and bars in
    /// one piece.
    /// </summary>
    internal static void Window(Painter p, SKRect r)
    {
        p.Plate(r.Shrink(-9), Material.Painted.Of(new(86, 98, 142)), 3, 4);
        for (var i = 0; i < 6; i++)
        {
            var pane = r.Cell(i, 2, 3, 7);
            p.Blend(pane, new(66, 90, 148), new(30, 42, 88));
            p.Hollow(pane, 6);
        }
    }

    /// <summary>
    /// These things are painted straight onto the back and need the wall and roof there first. The
    /// lantern hangs at x 1380, the middle of the door.
    /// </summary>
    private static void Fittings(Painter p)
    {
        // The lantern.
        p.Line(Paths.Parse("M1380 318C1380 290 1380 286 1380 280"), Material.Iron.Color, 7);
        p.Form("M1352 262L1408 262L1396 246L1364 246Z", Material.Iron, 3);
        using (var flame = Paths.Parse("M1356 262L1404 262L1396 304L1364 304Z"))
        {
            p.Fill(flame, new(255, 236, 176));
            p.Shining(flame);
        }
        // Drawn after the flame, so that the bar stands dark before the light.
        p.Line(1380, 262, 1380, 304, Material.Iron.Color, 4);
        p.Form(Paths.Rect(1360, 302, 40, 9), Material.Iron, 3);
        // Two glows for one lamp: a small strong one at the flame, and a wide weak one lower down
        // that washes over the door.
        p.Later(q =>
        {
            q.Glow(1380, 284, 150, Lantern, 0.6f);
            q.Glow(1380, 520, 400, Lantern, 0.24f);
        });
        ChalkBoard(p, new SKRect(716, 352, 866, 548));
        // Flowers at a window.
        p.Form(new SKRect(1124, 560, 1256, 612), Material.Brick.Of(new(196, 104, 76)), 6);
        // The flowers stand at 1148, 1190 and 1232, inside the box, which runs from 1124 to 1256
        // under the right window.
        for (var i = 0; i < 3; i++)
            p.PutAt(MuseumClay.Geranium(i), 1148 + i * 42, 572, 3.5f, Footing.Free);
        p.Plate(Switches, Material.Steel.Of(new(134, 144, 170)), 6, 4);
        p.Panel(Switches.Shrink(10), Material.Steel.Of(new(150, 160, 186)), 4);
        p.Engrave("game-icons:power-lightning", Switches.MidX, Switches.MidY, 56, new(236, 190, 84), 0, 1);
        // The pipe ends at the floor at x 1236. The hose in Fountain ends at the same x, so the
        // two move together.
        p.Pipe(1236, 640, 1236, 790, 13, Material.Copper.Lit(-0.1f));
        p.Wheel(1236, 646, 17, new(new(196, 58, 52), Grain.None, Gloss: 0.4f), 4);
    }

    /// <summary>A lid from above, and beside each corner a row of arrows.</summary>
    internal static void ChalkBoard(Painter p, SKRect r)
    {
        // One unit is a 130th of the board's width, about 1.15 here. The drawing is measured in it
        // and keeps its proportions on a board of another size.
        var u = r.Width / 130;
        var slate = p.Frame(r, Material.Oak, 9 * u);
        p.Shape(slate, new(new(62, 74, 78), Grain.Stone, 1, 0.5f), depth: 0.3f);
        var chalk = new SKColor(238, 238, 226);
        var lid = new SKRect(r.MidX - 24 * u, r.MidY - 34 * u, r.MidX + 24 * u, r.MidY + 34 * u);
        using (var outline = Paths.Box(lid, 4 * u))
            p.Line(outline, chalk, 2.6f * u);
        (int Turns, bool IsUp)[] turns = [(3, true), (4, false), (2, false), (3, true)];
        // The entries go top left, top right, bottom left, bottom right: odd ones are on the
        // right, and the first two at the top. The second, for example, gives four arrows pointing
        // down at the top right.
        for (var i = 0; i < turns.Length; i++)
        {
            var (x, y) = (i % 2 == 0 ? lid.Left : lid.Right, i < 2 ? lid.Top : lid.Bottom);
            // The sign flips from side to side so that the nut lies 9 units inside its corner.
            using (var nut = Paths.Circle(x + (i % 2 == 0 ? 9 : -9) * u, y + (i < 2 ? 9 : -9) * u, 5 * u))
                p.Line(nut, chalk, 2.4f * u);
            // The row starts 12 units outside the lid and runs towards its middle, 14 a step. Four
            // arrows at the top end 30 units down and three at the bottom end 16 units up, so on a
            // lid 68 high they do not meet. The frame is already scaled by u, which is why the
            // path and the line width inside it are not multiplied again.
            for (var k = 0; k < turns[i].Turns; k++)
                using (p.At(x + (i % 2 == 0 ? -16 : 16) * u,
                    y + (i < 2 ? -12 + k * 14 : 12 - k * 14) * u, turns[i].IsUp ? 0 : 180, u))
                    p.Line(Paths.Parse("M0 5L0 -5M-4 -1L0 -5L4 -1"), chalk, 2.4f);
        }
        p.Form(Paths.Rect(r.MidX - 14 * u, r.Bottom - 12 * u, 20 * u, 5 * u), new(chalk, Grain.None), 2);
    }

    /// <summary>
    /// The leaf hangs on the left and covers its share of the doorway: 0.74 leaves a gap of about
    /// 42, and 0.3 one of 112.
    /// </summary>
    private static void OpenDoor(Painter p, float leaf)
    {
        // The workshop's own picture, at half size, is seen through the doorway. It fills the
        // whole opening, and the leaf painted later hides its left part.
        using (var gap = Paths.Box(Door))
        {
            using (p.Inside(gap))
                p.Copy(WorkshopRoom.Ground, Door.MidX - 520, Door.Bottom - 450, 0.5f, gain: 1);
            p.Shining(gap, 0.8f);
        }
        p.Hollow(Door, 20);
        // The free edge is set 14 lower at the top and 16 lower at the foot than the hinged one,
        // so that the leaf looks swung out of the wall and not just narrower.
        using var edge = Paths.Polygon(new(Door.Left, Door.Top), new(Door.Left + Door.Width * leaf, Door.Top + 14),
            new(Door.Left + Door.Width * leaf, Door.Bottom + 16), new(Door.Left, Door.Bottom));
        p.Shape(edge, Material.Painted.Of(new(58, 92, 158)), upright: true);
        p.Raise(edge, 4);
        p.Knob(Door.Left + Door.Width * (leaf - 0.1f), 574, 9);
        // The glow sits in the middle of what is open: at x 1404 for a leaf of 0.3, and at about
        // 1439 for 0.74.
        p.Later(q => q.Glow(Door.Left + Door.Width * (leaf + 1) / 2, 640, 190, new(186, 226, 130), 0.35f));
    }

    /// <summary>Cream, with round lamps. It says what it thinks of others.</summary>
    private static void Van(Scenery s)
    {
        // At 1.94 to the unit the van's length of 176 comes to about 341, so with its front at z
        // 340 the tail just reaches the wall. Change the depth or the scale, and the other has to
        // follow.
        const float z = 340, turned = -2, centimetre = 1.94f;
        var x = s.Stage.FromPicture(new SKRect(352, 0, 0, 0), z).Left;
        // The three versions use the same place, scale and turn, so the parts cover the van
        // exactly. Mind the order: Furnish takes the turn before the scale, and PutIn the scale
        // before the turn.
        s.Furnish(YardMachines.Van(isAwake: false), x, z, turned, centimetre);
        s.Apart("van-bonnet-open", () => s.PutIn(YardMachines.Van(isAwake: true), x, s.Stage.Floor, z, centimetre, turned));
        s.Apart("van-lamps-on", () => s.PutIn(YardMachines.VanLamps, x, s.Stage.Floor, z, centimetre, turned));
    }

    /// <summary>A sweeper with a moustache of brushes. Its exhaust keeps a soup warm.</summary>
    private static void Sweeper(Scenery s)
    {
        const float z = 110;
        // The rectangle is read from the picture, but its bottom is then set to the floor, so that
        // the wheels stand on the ground at this depth.
        var r = s.Stage.FromPicture(new SKRect(566, 584, 786, 796), z) with { Bottom = s.Stage.Floor };
        // The painted area is 40 larger all round, which leaves room for the shadow and for what
        // sticks out. The shadow comes first, to lie beneath the machine.
        s.On(s.Stage.Facing(z), r.Shrink(-40), p =>
        {
            using (var ground = Paths.Oval(new SKRect(r.Left - 10, r.Bottom - 12, r.Right + 20, r.Bottom + 14)))
                p.SoftFill(ground, Tone.Shade.Fade(0.7f), 9);
            p.PutAt(YardMachines.Sweeper, r.MidX, r.Bottom - 4, r.Width / YardMachines.SweeperWide, Footing.Free);
        });
        // Both parts redraw the whole machine at the same spot and scale, one step nearer than the
        // closed one, so that they hide it.
        foreach (var (name, hasBattery) in new[] { ("hood-lifted", true), ("battery-taken", false) })
            s.Apart(name, () => s.On(s.Stage.Facing(z + 1), r.Shrink(-40), p =>
                p.PutAt(YardMachines.SweeperOpen(hasBattery), r.MidX, r.Bottom - 4, r.Width / YardMachines.SweeperWide, Footing.Free)));
        // The soup goes on the exhaust. The pipe is 28 right of the middle on a machine 95 wide,
        // which is about a fifth of the width from the right edge. At z + 2 it also stands before
        // the opened machine.
        s.Apart("soup-on-the-sweeper",
            () =>
                s.On(s.Stage.Facing(z + 2), r.Shrink(-40), p => p.PutAt(MuseumThings.Soup, r.Right - r.Width * 0.2f,
                    r.Top + r.Height * 0.24f, 2.3f, Footing.Free)));
    }

    private static void Chest(Scenery s)
    {
        var (x, z) = (s.Stage.FromPicture(new SKRect(886, 0, 0, 0), 190).Left, 190);
        s.Furnish(YardMachines.Chest(isOpen: false), x, z, 14, 1.9f);
        // Must repeat the place, scale and turn of the closed chest, so that the open one takes
        // its spot. Scale and turn change places between the two calls here too.
        s.Apart("chest-open", () => s.PutIn(YardMachines.Chest(isOpen: true), x, s.Stage.Floor, z, 1.9f, 14));
    }

    /// <summary>Dry. A hose runs from it to the tap, and a chair stands on the hose.</summary>
    private static void Fountain(Scenery s)
    {
        const float z = 120;
        var r = s.Stage.FromPicture(new SKRect(1012, 690, 1228, 816), z) with { Bottom = s.Stage.Floor };
        // The hose lies on the floor plane, so the second number of its points is the distance
        // from the wall. It begins beside the fountain at 130 and ends 14 from the wall, beneath
        // the tap.
        s.On(s.Stage.FloorPlane, new SKRect(r.Left - 60, 0, 1560, 420), p =>
        {
            using var hose = Paths.Parse($"M{r.Right - 30} 130C{r.Right + 40} 260 1330 270 1390 170C1430 110 1340 40 1236 14");
            p.Line(hose, Tone.Shade.Fade(0.6f), 17);
            p.Line(hose, Hose, 12);
        });
        // The scale that makes 110 units of the model as wide as the place in the picture. The
        // full fountain takes it too, so the bowls coincide.
        var wide = r.Width / 110;
        s.Furnish(YardMachines.Fountain(isFull: false), r.MidX, z, centimetre: wide);
        s.Apart("fountain-full", () => s.PutIn(YardMachines.Fountain(isFull: true), r.MidX, s.Stage.Floor, z, wide));
        // Drawn 4 nearer than the fountain's middle, so the key floats in front of the water.
        s.Apart("key-on-a-cork",
            () => s.On(s.Stage.Facing(z + 4), r.Shrink(-60),
                p => p.Put(new Prop(MuseumThings.KeyOnCork) { Turn = -6 }, r.MidX + 4, r.Top + 26, 44, Footing.Free)));
    }

    /// <summary>Second choice, under a net.</summary>
    private static void Skip(Scenery s)
    {
        const float z = 130;
        var r = s.Stage.FromPicture(new SKRect(1526, 730, 1776, 862), z) with { Bottom = s.Stage.Floor };
        // The area reaches 130 above the skip, which leaves room for its load. The rectangle
        // around, further down, has the same edges for the parts.
        s.On(s.Stage.Facing(z), new SKRect(r.Left - 60, r.Top - 130, r.Right + 80, r.Bottom + 30), p =>
        {
            using (var ground = Paths.Oval(new SKRect(r.Left - 10, r.Bottom - 14, r.Right + 20, r.Bottom + 16)))
                p.SoftFill(ground, Tone.Shade.Fade(0.7f), 10);
            p.PutAt(MuseumClay.FullSkip.Seen(-10, 9), r.MidX, r.Bottom, r.Width / 134, Footing.Free);
        });
        var around = new SKRect(r.Left - 60, r.Top - 130, r.Right + 80, r.Bottom + 30);
        // The net has the skip's view angles, foot and scale, so it fits over the load. If the
        // skip is turned or resized, the net must go with it.
        s.Apart("net-over-the-skip", () => s.On(s.Stage.Facing(z + 2), around, p => p.PutAt(MuseumClay.Net.Seen(-10, 9), r.MidX, r.Bottom, r.Width / 134, Footing.Free)));
        s.Apart("net-over-the-edge", () => s.On(s.Stage.Facing(z + 2), around, p =>
        {
            // The pulled-back net hangs over the left corner as a sheet of its own. The last two
            // paths are its folds and, like the outline, are measured from r.
            p.Drape($"M{r.Left - 10} {r.Top + 6}"
                + $"C{r.Left + 10} {r.Top - 14} {r.Left + 60} {r.Top - 10} {r.Left + 74} {r.Top + 10}"
                + $"L{r.Left + 50} {r.Top + 76}L{r.Left + 6} {r.Top + 92}Z",
                Tarpaulin, 8, $"M{r.Left + 20} {r.Top}L{r.Left + 20} {r.Top + 84}",
                $"M{r.Left + 46} {r.Top}L{r.Left + 38} {r.Top + 76}");
        }));
        // One step nearer than both nets, so the mirror stays in front whichever is shown.
        s.Apart("mirror-on-the-skip", () => s.On(s.Stage.Facing(z + 3), around, p =>
        {
            var (at, silver) = (new SKPoint(r.Right - 42, r.Top - 27), Material.Steel.Of(new(214, 220, 234)));
            using (var lid = Paths.Oval(new SKRect(at.X - 23, at.Y + 14, at.X + 23, at.Y + 31)))
                p.Form(lid, silver.Lit(-0.1f), 2, 3);
            // A silver disc of 22 under a glass of 17 leaves a rim of 5. The small pale ball above
            // the middle is the moon in the mirror, and has to come after the glass.
            p.Ball(at.X, at.Y, 22, silver);
            using var glass = Paths.Circle(at.X, at.Y, 17);
            p.Blend(glass, new(at.X, at.Y - 17), new(at.X, at.Y + 17), new(70, 100, 176), new(34, 46, 102));
            p.Ball(at.X + 5, at.Y - 4, 7, new(new(252, 248, 230), Grain.None));
            p.Line(at.X - 11, at.Y + 3, at.X - 4, at.Y - 11, SKColors.White.Fade(0.5f), 3);
            p.Shining(glass);
            p.Later(q => q.Glow(at.X, at.Y, 60, Moonlight, 0.5f));
        }));
    }
}
