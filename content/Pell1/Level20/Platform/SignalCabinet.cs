using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_20;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Solving trains = null!;

    /// <summary>Three engines want to go home. When the small ones are there, so is the large one in the tunnel.</summary>
    private void AtSignalCabinet()
    {
        var engine = platform.Part(PlatformRoom.Toad);
        platform.Area("engine in the tunnel", 640, 400, 340, 320).Says("Pell_L20_Engine").Refuses("Pell_L20_Engine");
        Thing[] leaves = [.. PlatformRoom.ToadLeaves.Select(look => platform.Part(look).Hidden())];
        StepsOn(34, platform.Group("the engine goes home")).Automatic().Sounds(PlatformSounds.TrainLeaves).Plays(5, clip =>
        {
            clip.Hide(engine, 0.6f).Show(leaves[0], 0.6f);        // it opens its eyes
            for (var i = 1; i < leaves.Length; i++)
                clip.Hide(leaves[i - 1], 1.5f + i * 0.4f).Show(leaves[i], 1.5f + i * 0.4f);
            clip.Hide(leaves[^1], 4.8f);
        }).Completed.Says("Pell_L20_GoesHome");

        var cabinet = ZoomShot(29, platform.Area(PlatformRoom.Cabinet), SignalCabinet.Ground);
        var slot = cabinet.Framed("below the slot", SignalCabinet.Outlet);
        var roster = slot.Collectable(Roster, SignalCabinet.Roster).Hidden();
        var home = cabinet.Part(SignalCabinet.AllHome).Hidden();
        StepsIn(14, cabinet).Automatic().Sounds(PlatformSounds.Prints).Plays(1.8f, clip => clip.Show(home).Show(roster, 0.1f).Shift(roster, 0, 330, 0, 0).Shift(roster, 0, 330, 0, 0.2f).Shift(roster, 0, 0, 0.2f, 1.6f));
        roster.Taken.Calls(script.EngineGoesHome);
        trains = Riddle(3, cabinet, new TrainsBoard(), tips: 4);
        trains.Manager.CanShowSolvingCanvas = true;
        trains.Solved.Calls(script.OnKeySolvingCompleted);
        script.TrackDiagram = trains.Object;
    }
}

/// <summary>Three engines on one line, and the one that stands last has the farthest way home. One siding, for one of them.</summary>
public sealed class TrainsBoard : SolvingDesign
{
    /// <summary>Snail, hare and toad, and the station of each.</summary>
    internal static readonly WayMap Line = new(new(150, 380), across: 160, down: 190, """
        s - h - t - o - H - T - S
                    |
                    o
        """);

    /// <summary>Each engine by its sign, and which of <see cref="Engines"/> it is.</summary>
    internal static readonly (char Sign, string Name, int Engine)[] Waiting = [('s', "snail", 5), ('h', "rabbit", 0), ('t', "frog", 1)];

    protected override void Arrange()
    {
        Put(SignalCabinet.Ground);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_20.TrainsBoardSolved, Audio(PlatformSounds.SmallTrain), Use(HouseSounds.ShipBell));
        (board.FindsItsWay, board.MoveSeconds) = (true, 0.15f);
        Nodes(Line, light: Knobs.Halo("trains-open", 60, new(255, 226, 150)));
        foreach (var (sign, name, engine) in Waiting)
        {
            var walker = Put(name, Engine(name, engine), Line.PlaceOf(sign), takesHits: true).Object.Add<Walker>();
            (walker.Home, walker.Answer) = (Line.Find(sign), Line.Find(char.ToUpperInvariant(sign)));
            Glows(walker, Knobs.Halo("trains-picked", 110, new(255, 204, 112)));
        }
    }

    private static Painting Engine(string name, int number) =>
        Cutout.Of($"small-engine-{name}", 150, 340, p => p.PutAt(Engines.Front(number).Seen(0, 4), 75, 213, SignalCabinet.EngineSize, Footing.Lying), brightness: 0.95f);
}

/// <summary>The whole line under glass: a platform, a siding, and three houses with a light on.</summary>
internal sealed class SignalCabinet() : PlatformNear(1090, 560, centimetre: Scale, above: 0, far: 900)
{
    /// <summary>Pixels of a centimetre, and of one of an engine.</summary>
    public const float Scale = 12, EngineSize = 6.2f;

    private static readonly SignalCabinet View = new();
    public static Painting Ground { get; } = View.Background("signal-cabinet-near");
    public static Painting AllHome { get; } = View.Part("all-engines-are-home");
    public static Painting Roster { get; } = View.Part("roster-in-the-slot");

    /// <summary>Where paper comes out.</summary>
    public static readonly SKRectI Outlet = new(120, 553, 480, 860);

    private static Vector3 At(SKPoint place, float z = 0) => new((place.X - Width / 2f) / Scale, (place.Y - Height / 2f) / Scale, z);

    protected override void Build(Set set)
    {
        Material field = Cloth(new(64, 84, 128)), gravel = new(new(128, 126, 160), Grain.Stone, 1, 1);
        set.Shape(c =>
        {
            c.Block(PlatformClay.Tin, new(0, 0, -8), new(108, 76, 8), 3);
            c.Block(PlatformClay.Black, new(0, -8, -5), new(100, 50, 6), 2);
            c.Block(field, new(0, -8, -4), new(97, 47, 6), 1.4f);
            foreach (var (x, y) in new[] { (-51f, -35f), (51, -35), (-51, 35), (51, 35) })
                c.Screw(new(x, y, -3.6f), 1.1f);
            foreach (var (from, to) in TrainsBoard.Line.Ways.Where(way => way.From < way.To))
                Track(c, gravel, At(TrainsBoard.Line.Places[from]), At(TrainsBoard.Line.Places[to]));
            foreach (var place in TrainsBoard.Line.Places)
                c.Ball(gravel.Lit(0.16f), At(place, -1), new Vector3(3.9f, 3.9f, 1));
            Platform(c);
            foreach (var (sign, _, engine) in TrainsBoard.Waiting)
            {
                var station = At(TrainsBoard.Line.PlaceOf(char.ToUpperInvariant(sign)));
                c.Ball(Glaze(Engines.All[engine].Colour), station + new Vector3(0, 0, -0.8f), new Vector3(4.6f, 4.6f, 1));
                using (c.At(station.X, station.Y - 10.4f, -0.6f, scale: 0.9f))
                    Home(c, engine);
            }
            Trees(c);
            c.Block(PlatformClay.Tin.Lit(0.1f), new(-27.6f, 8.6f, -1), new(33, 5, 4), 1.6f);
            c.Block(PlatformClay.Black, new(-27.6f, 9.8f, 0.4f), new(27, 1.4f, 3), 0.6f);
        });
        set.Shape(c =>
        {
            using var label = c.At(31, 27, -3);
            c.Block(PlatformClay.Chalk, default, new(36, 9, 1.4f), 1.4f);
            c.Raise(PlatformClay.Black, "LAST TRAINS HOME", new(0, 0.2f, 0.8f), 3.4f, 0.3f);
        });
        set.Shape(c =>        // how late it is, in years
        {
            c.Gauge(Brass, PlatformClay.Chalk, new(4, 26.6f, -3), 6.6f);
            c.Rod(PlatformClay.Coral, 0.6f, 0.3f, 0, new(4, 26.6f, 0), new(8, 30, 0));
            c.Ball(Brass, new(4, 26.6f, 0), 1);
        });
        set.Apart("all-engines-are-home", new(c =>
        {
            foreach (var (sign, _, engine) in TrainsBoard.Waiting)
            {
                var station = At(TrainsBoard.Line.PlaceOf(char.ToUpperInvariant(sign)));
                using (c.At(station.X, station.Y + 3.6f, 2, scale: EngineSize / Scale))
                    c.Put(Engines.Front(engine));
            }
        }), 0, 0, 0);
        set.Apart("roster-in-the-slot", PlatformFinds.Roster, -27.6f, 34, 0.6f, scale: 0.92f);
    }

    /// <summary>Two rails on sleepers.</summary>
    private static void Track(Clay c, Material gravel, Vector3 from, Vector3 to)
    {
        var (way, length) = (Vector3.Normalize(to - from), (to - from).Length());
        var side = new Vector3(-way.Y, way.X, 0);
        c.Rod(gravel, 2.8f, 2.8f, 0, new Vector3(from.X, from.Y, -2.4f), new Vector3(to.X, to.Y, -2.4f));
        for (var at = 1f; at < length; at += 2.2f)
            c.Rod(Walnut, 0.55f, 0.55f, 0, from + way * at - side * 2.3f + new Vector3(0, 0, 0.1f), from + way * at + side * 2.3f + new Vector3(0, 0, 0.1f));
        foreach (var rail in AnimalParts.Sides)
            c.Rod(Brass.Lit(0.16f), 0.4f, 0.4f, 0, from + side * rail * 1.4f + new Vector3(0, 0, 0.8f), to + side * rail * 1.4f + new Vector3(0, 0, 0.8f));
    }

    /// <summary>Where they have waited for forty years. A toad of a lamp burns.</summary>
    private static void Platform(Clay c)
    {
        c.Block(PlatformClay.Chalk, new(-26.6f, -11.6f, -1), new(40, 3, 4), 1);
        c.Block(PlatformClay.Coral, new(-26.6f, -20.4f, 0), new(38, 2.4f, 6), 1);
        for (var i = 0; i < 4; i++)
            c.Rod(PlatformClay.Chalk, 0.5f, 0.5f, 0, new(-43 + i * 11, -12, 0), new(-43 + i * 11, -20, 0));
        using var clock = c.At(-26.6f, -25.4f, 0);
        c.Dial(default, 3.6f, Brass, 0, 0);
    }

    /// <summary>A house in the colour of who lives there, with his face over the door.</summary>
    private static void Home(Clay c, int engine)
    {
        var paint = Glaze(Engines.All[engine].Colour);
        c.Block(paint.Lit(0.1f), new(0, -5.4f, 0), new(11, 11, 5), 1.2f);
        c.Cut(paint.Lit(-0.2f), "M-7.4 -10L0 -17L7.4 -10Z", 6.4f, 0.9f);
        c.Ball(new(new(255, 220, 140), Grain.None) { Glow = 0.7f }, new(0, -3, 2.4f), new Vector3(2, 2.6f, 0.8f));
        using (c.At(0, -6.6f, 3.4f, scale: 0.36f))
            c.Put(Engines.Front(engine));
    }

    private static void Trees(Clay c)
    {
        foreach (var (i, (x, y)) in new[] { (-2f, -25f), (4, -19), (30, 10), (42, 6), (18, 8), (-47, 3) }.Index())
        {
            c.Rod(Walnut, 0.7f, 0.6f, 0, new(x, y + 4, 0), new(x, y, 0));
            c.Ball(Cloth(new(96, 150, 130)).Lit(i % 3 * 0.08f - 0.06f), new(x, y - 2, 0.4f), new Vector3(3 + i % 2, 3.6f, 2.2f));
        }
    }
}
