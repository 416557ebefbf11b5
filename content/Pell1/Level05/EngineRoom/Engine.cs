/*
 * Sets up the engine puzzle of the level and paints the close-up in which it is played. AtEngine
 * builds two sets of steps on the same parts. The first goes in order: soot, chain, scarf. Its
 * last step opens the places for what the engine lacks. The second ends with a click on the
 * starter, and that brings in the turning wheel made by Running. Engine holds the paintings: its
 * static properties ask for parts by name, and Arrange paints them under those names. The click
 * areas repeat the painted positions as plain numbers, so both have to be moved together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>
    /// It reads engineRoom, script, asleep and cup while it builds, so they must be set before it
    /// is called. It leaves engineFree and engineStarts behind for the rest of the class, and these
    /// are unset until it has run.
    /// </summary>
    private void AtEngine()
    {
        var still = engineRoom.Part(EngineRoom.Flywheel);
        var running = Running();
        var ready = engineRoom.Part(EngineRoom.GreenLamp).Hidden();
        var engine = ZoomShot(7, engineRoom.Area("engine", 332, 426, 336, 350), Engine.Ground);
        engine.Trigger.SaysAfterwards(Line(144));
        var cog = engine.Part(Engine.CogWheel);
        var scarf = engine.Part(Engine.Scarf).Says(Line(102)).Refuses("Pell_L5_ScarfStays", LetterOpener, BoltCutter);
        var wheel = engine.Part(Engine.Flywheel);
        // Two separate sets, because only the first has a fixed order. Screw and tape in the
        // second may come either way round, and the covers over the starter do the waiting
        // instead.
        var free = StepsIn(7, engine, inOrder: true);
        var mend = StepsIn(13, engine);
        var (red, green) = (engine.Part(Engine.Red), engine.Part(Engine.Green).Hidden());
        var (screw, tape) = (engine.Part(Engine.Screw).Hidden(), engine.Part(Engine.Tape).Hidden());

        var stuck = engine.Area("stuck flywheel", 142, 60, 510, 540).Says(Line(77)).Hidden();
        var pull = engine.Area("end of the scarf", 660, 160, 454, 354).Hidden();
        var soot = engine.Part(Engine.Soot);
        var chain = engine.Part(Engine.Chain);
        engineRoom.FromAfar(310, 573, width: 409, scarf, soot, chain);
        // The soot's refusal of the bolt cutter and the chain's SaysFirst below use the same line,
        // so whoever comes too early with the cutter hears the same answer at either target.
        free.Drop(Brush, Engine.Soot).Says(Line(6)).Refuses(Line(132), Rag).Refuses("Pell_L5_SootFirst", BoltCutter).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Vanish(soot)).Started.Calls(script.brushclt);
        free.Drop(BoltCutter, Engine.Chain).Says(Line(7)).SaysFirst("Pell_L5_SootFirst").Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Vanish(chain)).Shows(pull, stuck).Started.Calls(script.chaincut);

        // The rectangle runs from 130 to 320 and from 640 to 840, around the empty bearing, where
        // Arrange paints the screw at 220, 764. The hose below is done in the same way around its
        // tape.
        var bearing = mend.Drop(Screw, SKRectI.Create(130, 640, 190, 200)).Later().Says(Line(11)).SaysFirst(Line(138))
            .Sounds(HouseSounds.GearTurns)
            .Plays(0.7f, clip => clip.Appear(screw));
        var hose = mend.Drop(Tape, SKRectI.Create(540, 670, 210, 180)).Later().Says(Line(12)).SaysFirst(Line(138))
            .Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(tape));
        // Both targets stay hidden until the scarf is out. Without this, screw and tape could be
        // used while the wheel is still stuck.
        bearing.Thing.Hidden();
        hose.Thing.Hidden();

        // Two areas on one spot of the room with a line each. The first goes when the scarf is
        // pulled out, and the second comes with the fuse.
        var (sleeping, mended) = (CableBoxSays(129), CableBoxSays(78).Hidden());
        var box = AtCableBox(out var fuse);
        var gone = free.Click(pull).Sounds(ShipSounds.ScarfPulled).Plays(2.6f, clip =>
        {
            // Four tugs, one each half second, with a rest of 0.2 between them. Tug 1 lasts from
            // 0.1 to 0.4 and tug 4 from 1.6 to 1.9. The fading then ends at 2.5, just inside the
            // 2.6 of the whole clip.
            for (var tug = 1; tug <= 4; tug++)
            {
                // Measured from the scarf's own offset and not from the tug before, so the
                // distances don't add up: the fourth ends at 216, 88 from the start.
                var place = scarf.Object.Box!.Offset + new Vector2(54 * tug, 22 * tug);
                clip.Move(scarf, place, 0.5f * tug - 0.4f, 0.5f * tug - 0.1f, Ease.OutQuad);
            }
            clip.Vanish(scarf, 2.1f, 2.5f);
        })
            .Hides(scarf, pull, stuck, sleeping).Shows(box, bearing, hose).ThenCloses();
        gone.Started.Calls(script.engineclear).Calls(script.indicatelightprocesses).Calls(script.RepairEngineHint);
        gone.Completed.Says(Line(8));
        engineFree = gone;

        var starter = engine.Area("starter", 940, 460, 260, 330);
        // Wheel and cog turn against each other, the smaller one 2.2 times as far, and both speed
        // up from rest. The running group appears in the room at 1.4, while the close-up is still
        // open.
        engineStarts = mend.Click(starter).Says(Line(141)).Sounds(ShipSounds.EngineStarts)
            .Plays(2.4f, clip => clip.Spin(wheel, -500, 0.6f, 2.4f, Ease.InQuad)
                .Spin(cog, 1100, 0.6f, 2.4f, Ease.InQuad).Appear(running, 1.4f))
            .Hides(starter, asleep, still).Shows(cup).ThenCloses();
        engineStarts.Started.Calls(script.EngineRuns);
        engineStarts.Completed.Calls(script.ShakeTheRoom);
        Confirms(engineStarts, 1);
        // Three repairs, and each takes away its own cover. The covers fill the same rectangle as
        // the starter, so as long as one is left it answers in the starter's place, in whatever
        // order the repairs are made.
        fuse.Hides(Cover("no fuse", 66)).Shows(mended);
        bearing.Hides(Cover("no screw", 11).Refuses(Line(138), Screw));
        hose.Hides(Cover("no air", 12).Refuses(Line(138), Tape));

        // The lamps are handed to the script, which has to switch them. Red is visible from the
        // start, and both green ones, here and in the room, were hidden above.
        script.display = red;
        (script.greenlight, script.greenlightindicate) = (green.Object, ready.Object);

        // What can be seen of it from outside, before and after its time.
        Thing CableBoxSays(int line) => engineRoom.Area($"cable box, line {line}", 742, 566, 104, 140).Says(Line(line));

        // One of three that lie over the starter.
        Thing Cover(string name, int line) => engine.Area(name, 940, 460, 260, 330).Says(Line(line));
    }

    /// <summary>Amber lamps, a wheel that turns, and steam.</summary>
    private Thing Running()
    {
        // It has a flywheel of its own from the same painting as the still one. The start hides
        // that one, or two wheels would lie on top of each other.
        var running = engineRoom.Group("engine runs");
        running.Part(EngineRoom.EngineRunning);
        var wheel = running.Part(EngineRoom.Flywheel).Object;
        var turns = wheel.Add<Animator>();
        turns.Entry = "turns";
        // One full turn in three seconds. A loop of exactly 360 degrees ends where it begins, so
        // no jump is seen.
        turns.Clip("turns", 3).Looping().Spin(wheel, -360);
        Steam(running, 522, 486, 50, 10);
        return ((Thing)running).Hidden();
    }
}

/// <summary>The engine from near. First it is too dirty, then it is chained, and then somebody's scarf is in it.</summary>
internal sealed class Engine() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly SKPoint Wheel = new(430, 330), Cog = new(800, 330);
    private static readonly Material Blue = new(new(58, 104, 178), Grain.Cloth), Yellow = new(new(244, 198, 78), Grain.Cloth);

    /// <summary>Somebody knits. It comes out of the flywheel, goes round the cog and back in, and one end hangs down.</summary>
    private static readonly Sculpture PulledIn = new Sculpture(c =>
    {
        // The loop starts and ends at x = -19, behind the flywheel's side, and passes round the
        // cog on the right. The hanging end below lies at a greater z and so in front of it.
        Knit(c, new(-19, -8, 0), new(-10, -10.4f, 0.6f), new(0, -10.8f, 1), new(9, -9.6f, 1), new(13.4f, -2.6f, 1), new(9, 4.4f, 1), new(0, 5.8f, 1),
            new(-10, 5, 0.6f), new(-19, 2.4f, 0));
        var end = Knit(c, new(0.4f, -14.8f, 1), new(0.6f, -13.6f, 3.6f), new(1.4f, -9, 4), new(2.6f, -3, 4), new(2.8f, 4, 4), new(4, 11, 3.6f));
        // Nine threads of fringe over the width of the band: the outer ones start at 4 * 0.8 = 3.2
        // from the middle, which is half a row in Knit.
        for (var i = -4; i <= 4; i++)
            c.Rod(Blue, 0.36f, 0.34f, 0, end + new Vector3(i * 0.8f, -i * 0.1f, 0), end + new Vector3(i * 0.84f + 0.4f, 3.6f - i * 0.1f, 0));
    }).Seen(0, 0);

    /// <summary>A flat band, row by row, in broad stripes.</summary>
    /// <returns>The middle of its last row.</returns>
    private static Vector3 Knit(Clay c, params Vector3[] way)
    {
        // Both the thickness of a row and the least distance between two, so that the rows touch
        // without piling up.
        const float thick = 0.8f;
        var places = AnimalParts.Flow(way);
        var (last, row) = (places[0], 0);
        for (var i = 0; i + 1 < places.Length; i++)
            for (var part = 0f; part < 1; part += 0.1f)
            {
                var place = Vector3.Lerp(places[i], places[i + 1], part);
                // Ten places are tried on each stretch, and those too near the last row are passed
                // over. The very first place has distance 0, so the first row lies a little way
                // in.
                if ((place - last).Length() < thick)
                    continue;
                var on = places[i + 1] - places[i];
                // At right angles to the way, seen from the front. The stretch must therefore move
                // in x or y, as one that runs only in z has no such direction.
                var across = Vector3.Normalize(new(-on.Y, on.X, 0)) * 3.2f;
                // Five rows to a stripe: 0 to 4 are blue, 5 to 9 yellow, 10 to 14 blue again. Only
                // rows that are really laid are counted, so the stripes keep their width in bends.
                c.Rod(row++ / 5 % 2 == 0 ? Blue : Yellow, thick, thick, 0, place - across, place + across);
                last = place;
            }
        return last;
    }

    private static readonly Sculpture Chained = new Sculpture(c =>
        c.Chain(Material.Steel, 1.5f, new(-12, -7, 0), new(-4, -1, 1), new(4, 1, 1), new(13, 8, 0))).Seen(0, 0);

    private static readonly Sculpture Starter = new Sculpture(c =>
    {
        using var front = c.At(0, 0, 0, 0, 90);
        c.Turned(Material.Brass, "M0 0L6 0L5.4 -1.6L0 -1.6Z", 0.3f);
        c.Turned(Makings.Glaze(new(186, 56, 48)), "M0 -1L4.2 -1C4.2 -3.4 2 -4 0 -4Z", 0.4f);
    }).Seen(0, 0);

    /// <summary>Its belly, and what is bolted to it: a bearing without its screw, a hose with a hole, and the seat of the
    /// starter.</summary>
    private static readonly Sculpture Boiler = new Sculpture(c =>
    {
        var (copper, iron) = (ShipLight.Copper, Material.Iron.Lit(0.16f));
        c.Rod(copper, 33, 33, 0, new(-70, -5, -38), new(70, -5, -38));
        foreach (var x in new[] { -40f, -5, 32 })
        {
            using (c.At(x, -5, -38, 0, 0, 90))
                c.Turned(copper.Lit(0.12f), "M32 -2.4L34.6 -2.4L34.6 2.4L32 2.4Z", 0.8f);
            // Nine rivets on the front half of the band, from -1.32 to 1.32 radians. At radius 35
            // they sit on its outer edge, which is at 34.6.
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 4) * 0.33f);
                c.Ball(Material.Brass, new(x, -5 + sin * 35, -38 + cos * 35), 1);
            }
        }
        c.Pipe(copper.Lit(0.1f), 2, new(-52, -27, -8), new(18, -27, -8), new(18, -40, -8));
        c.Block(iron, new(0, 27, -6), new(130, 18, 18), 2);
        c.Block(iron.Lit(0.1f), new(-29.3f, 24, 3), new(19, 11.4f, 3), 1.2f);
        c.Screws(-29.3f, 24, 4.6f, 15, 7.6f, 0.7f);
        using (c.At(-29.3f, 24, 4.4f, 0, 90))
        {
            c.Turned(Material.Brass, "M2.6 0L4 0L3.8 -1L2.6 -1Z", 0.2f);
            c.Turned(Makings.Dark, "M0 0L2.7 0L2.7 -0.4L0 -0.4Z", 0.05f);
        }
        var hose = Makings.Glaze(new(62, 66, 84));
        c.Bend(hose, 1.8f, 1.8f, 0, new(-13, 23, 4), new(-6, 20.6f, 7), new(1, 25, 7), new(7, 26, 7), new(14, 22, 4));
        // The brass ends of the hose: i = 0 gives -13, 23 and i = 1 gives 14, 22, the first and
        // last points of the bend above.
        for (var i = 0; i < 2; i++)
            using (c.At(i * 27 - 13, 23 - i, 4.4f, 0, 90))
                c.Turned(Material.Brass, "M0 2L3.4 2L3.4 -2L2.2 -2.6L0 -2.6Z", 0.4f);
        c.Rod(Makings.Dark, 0.42f, 0.3f, 0, new(0, 22.6f, 8.8f), new(2, 25.4f, 8.9f));
        c.Block(iron.Lit(0.12f), new(29.3f, 18.6f, 2), new(20, 19, 6), 2);
        c.Screws(29.3f, 18.6f, 5, 15.6f, 14.6f, 0.8f);
    }).Seen(0, 0);

    /// <summary>
    /// Static members are set from top to bottom, so this has to stand above the paintings that are
    /// taken from it.
    /// </summary>
    private static readonly Engine View = new();
    public static Painting Ground { get; } = View.Background("engine");
    public static Painting Flywheel { get; } = View.Part("engine-flywheel");
    public static Painting CogWheel { get; } = View.Part("engine-cog");
    public static Painting Red { get; } = View.Part("engine-red");
    public static Painting Green { get; } = View.Part("engine-green");
    public static Painting Screw { get; } = View.Part("engine-screw");
    public static Painting Tape { get; } = View.Part("engine-tape");
    public static Painting Scarf { get; } = View.Part("engine-scarf");
    public static Painting Chain { get; } = View.Part("engine-chain");
    public static Painting Soot { get; } = View.Part("engine-soot");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol.Lit(-0.2f));
            // At 14 to the unit, the bearing at -29.3, 24 comes to 630 - 410 = 220 and 430 + 336 =
            // 766, where the screw is painted. Whoever moves the boiler must move screw, tape,
            // starter and the areas in AtEngine too.
            p.PutAt(Boiler, 630, 430, 14, Footing.Free);
            // The shadows belong to the background, so they stay where they are while wheel and
            // cog turn above them.
            foreach (var (middle, radius) in new[] { (Wheel, 290f), (Cog, 124) })
                using (var round = Paths.Circle(middle.X, middle.Y, radius))
                    p.Shadow(round, 30, 0.35f);
            p.Put(CogOf(11), 960, 290, 160, Footing.Lying);
            p.Put(Starter, 1040, 790, 180, Footing.Lying);
            p.Ball(1110, 110, 26, new(new(90, 60, 60), Grain.None, Gloss: 0.4f));
        });
        s.Apart("engine-flywheel", p => ShipFittings.Flywheel(p, Wheel, 290));
        // Put counts from the foot, so half the height of 260 is added to bring the cog's middle
        // to Cog, about which it spins.
        s.Apart("engine-cog", p => p.Put(CogOf(16), Cog.X, Cog.Y + 130, 260, Footing.Free));
        s.Apart("engine-red", p => Lamp(p, new(255, 84, 66)));
        s.Apart("engine-green", p => Lamp(p, new(110, 240, 130)));
        s.Apart("engine-screw", p => p.Screw(220, 764, 46, Material.Steel.Lit(0.1f)));
        s.Apart("engine-tape", p =>
        {
            for (var i = 0; i < 3; i++)
                using (p.At(626 + i * 22, 766, 12 - i * 8))
                    p.Form(Paths.Rect(-16, -36, 32, 72), new(new(190, 198, 208), Grain.None, Gloss: 0.4f), 6, upright: true);
        });
        s.Apart("engine-scarf", p => p.Put(PulledIn, 870, 530, 380, Footing.Free));
        s.Apart("engine-chain", p =>
        {
            p.PutAt(Chained, 440, 330, 22, Footing.Lying);
            p.Put(Finds.Padlock, 450, 520, 200, Footing.Hanging);
        });
        s.Apart("engine-soot", Sooted);
    }

    /// <summary>Years of soot: a thin black coat on rim, spokes and hub, and in it the marks of every brush that gave up.</summary>
    private static void Sooted(Painter p)
    {
        // The coat is 74 wide around radius 252, so it reaches from 215 to 289 and ends just
        // inside the wheel's 290.
        const float rim = 252, spoke = 200;
        SKColor black = new(52, 47, 55), worn = new(150, 138, 136);
        using (var round = Paths.Circle(Wheel.X, Wheel.Y, rim))
            p.SoftLine(round, black.Fade(0.88f), 74, 5);
        // Three lines straight through the hub, 60 degrees apart, make six spokes.
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            using var across = Paths.Polygon(new(Wheel.X - sin * spoke, Wheel.Y - cos * spoke), new(Wheel.X + sin * spoke, Wheel.Y + cos * spoke));
            p.SoftLine(across, black.Fade(0.85f), 50, 5);
        }
        var dice = p.Dice(Paths.Rect(Wheel.X, Wheel.Y, 10, 10));
        using (var hub = Paths.Circle(Wheel.X, Wheel.Y, 74))
            p.SoftFill(hub, black.Lit(0.08f).Fade(0.92f), 4);
        for (var i = 0; i < 26; i++)        // a brush is as wide as five of its hairs
        {
            var (from, sweep, far) = (dice.Between(0, 360), dice.Between(12, 44), rim + dice.Between(-26, 14));
            for (var hair = 0; hair < 5; hair++)
            {
                // The outermost hair lies at most at 252 + 14 + 14.4 = 280.4 and the innermost at
                // 226, so the marks stay within the black rim.
                var reach = far + hair * 3.6f;
                using var stroke = Paths.Make(path => path.AddArc(new(Wheel.X - reach, Wheel.Y - reach, Wheel.X + reach, Wheel.Y + reach), from + hair * 0.7f, sweep));
                p.SoftLine(stroke, worn.Fade(dice.Between(0.1f, 0.42f)), 1.8f, 0.7f);
            }
        }
        foreach (var (x, y) in new[] { (-250f, -210f), (236, -232), (-286, 96), (262, 190), (60, 300) })        // what has fallen on the boiler
            using (var cloud = Paths.Circle(Wheel.X + x, Wheel.Y + y, 44))
                p.SoftFill(cloud, black.Fade(0.3f), 22);
    }

    /// <summary>
    /// The radii are the same for any number of teeth. How big a cog looks is decided by the height
    /// given to Put, 160 for the one with 11 and 260 for the one with 16.
    /// </summary>
    private static Sculpture CogOf(int teeth) => new Sculpture(c =>
    {
        c.Cut(Material.Brass, Makings.Cog(teeth, 5.4f, 6.6f), 1.8f, 0.25f);
        c.Ring(Material.Brass.Lit(0.12f), new(0, 0, 0.9f), 4, 0.4f);
        c.Ball(Material.Iron.Lit(0.2f), new(0, 0, 0.8f), new Vector3(1.5f, 1.5f, 1));
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0.9f, 0, 0, i * 72))
                c.Ball(Material.Brass.Lit(-0.4f), new(0, -2.6f, 0), new Vector3(0.7f, 0.7f, 0.3f));
    }).Seen(0, 0);

    /// <summary>
    /// Place and size are those of the unlit ball in Arrange, which it covers. Red and green lie on
    /// the same spot, so only one of them should be shown at a time.
    /// </summary>
    private static void Lamp(Painter p, SKColor color)
    {
        p.Ball(1110, 110, 26, new(color, Grain.None, Gloss: 0.4f));
        p.Later(q => q.Glow(1110, 110, 110, color, 0.8f));
    }
}
