using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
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
        var waits = platform.Area("engine in the tunnel", 640, 400, 340, 320).Says("Pell_L20_Engine", "Pell_L20_Engine_1").Refuses("Pell_L20_ForConductors", Whistle);
        var gone = platform.Area("tunnel without an engine", 640, 400, 340, 320).Says("Pell_L20_GoesHome").Hidden();
        Thing[] leaves = [.. PlatformRoom.ToadLeaves.Select(look => platform.Part(look).Hidden())];
        StepsOn(34, platform.Group("the engine goes home")).Automatic().Sounds(PlatformSounds.TrainLeaves).Plays(5, clip =>
        {
            clip.Hide(engine, 0.6f).Show(leaves[0], 0.6f);        // it opens its eyes
            for (var i = 1; i < leaves.Length; i++)
                clip.Hide(leaves[i - 1], 1.5f + i * 0.4f).Show(leaves[i], 1.5f + i * 0.4f);
            clip.Hide(leaves[^1], 4.8f);
        }).Hides(waits).Shows(gone).Completed.Says("Pell_L20_GoesHome");

        var cabinet = ZoomShot(29, platform.Area(PlatformRoom.Cabinet), SignalCabinet.Ground);
        trains = Lock(3, cabinet, new TrainsBoard(), script.OnKeySolvingCompleted, tips: 4).Refuses("Pell_L20_UnderGlass");
        var slot = cabinet.Framed("below the slot", SignalCabinet.Outlet);
        var roster = slot.Collectable(Roster, SignalCabinet.Roster).Hidden();
        StepsIn(14, cabinet).Automatic().Sounds(PlatformSounds.Prints).Plays(1.8f, clip => clip.Show(roster, 0.1f).Shift(roster, 0, 330, 0, 0).Shift(roster, 0, 330, 0, 0.2f).Shift(roster, 0, 0, 0.2f, 1.6f));
        roster.Taken.Calls(script.EngineGoesHome);
        var glass = platform.Group("under the glass of the cabinet");
        glass.Object.LocalScale = new(1, 0.66f);        // it lies aslant, and so does what has turned
        glass.FromAfar(1001, 655, width: 193, trains);
    }
}

/// <summary>Three engines, three houses, and one set of rails. Whoever is home leaves them to the next.</summary>
public sealed class TrainsBoard : SolvingDesign
{
    /// <summary>Of a piece of track. Engines wait at the left of the first row but one, and of those below it.</summary>
    internal const int Pitch = 120, Columns = 5, Rows = 4;

    /// <summary>Engine and house of each: which of <see cref="Engines"/> it is, and their rows.</summary>
    internal static readonly (string Name, int Engine, int From, int To)[] Waiting = [("frog", 1, 1, 1), ("hare", 0, 2, 0), ("snail", 5, 3, 2)];

    /// <summary>As they lie at first.</summary>
    private const string Start = "└┌♣└│ ─│─│─ │┌┘┘└ ┌┘┐─┐";

    /// <summary>The snail's, which has the farthest way. All others may lie as they like.</summary>
    private const string Snails = "┌┐♣·· ││··· │└┐·┌ ┘·└─┘";

    /// <summary>Each sign is the one before it, turned clockwise.</summary>
    private const string Bends = "└┌┐┘", Straights = "─│";

    private static readonly Painting Straight = Track("track-straight", isBend: false), Bend = Track("track-bend", isBend: true), Tree = Cutout.Piece("tree-on-the-track", Pitch, Pitch * 2, p =>
        p.PutAt(new Sculpture(c => SignalCabinet.Tree(c, 1.2f)).Seen(0, 4), Pitch / 2f, Pitch + 50, SignalCabinet.Scale, Footing.Lying), brightness: 0.95f);

    internal static SKPoint PlaceOf(int column, int row) => new(390 + column * Pitch, 116 + row * Pitch);

    /// <summary>Where an engine waits, and where it is at home.</summary>
    internal static SKPoint Platform(int row) => new(270, PlaceOf(0, row).Y);

    /// <inheritdoc cref="Platform"/>
    internal static SKPoint House(int row) => new(1032, PlaceOf(0, row).Y);

    protected override void Arrange()
    {
        Put(SignalCabinet.Ground);
        var board = Field.Add<TurningChannels>();
        (board.Marker, board.Delay, board.Columns) = (LevelManager_20.TrainsBoardSolved, 1, Columns);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.ShipBell));
        Drawable[] windows = [.. Waiting.Select(one => Lit(one.Name, one.To))];
        foreach (var (i, (start, snails)) in Start.Replace(" ", "").Zip(Snails.Replace(" ", "")).Index())
            Rail(i, start, snails);
        foreach (var (i, (name, engine, from, to)) in Waiting.Index())
        {
            var traveller = Put(name, Engine(name, engine), Platform(from)).Object.Add<Traveller>();
            (traveller.First, traveller.Last, traveller.Light) = (from * Columns, to * Columns + Columns - 1, windows[i]);
            (traveller.Start, traveller.Goal) = (Local(Platform(from)), Local(House(to)));
            traveller.Sounds = Audio(traveller.Object, PlatformSounds.SmallTrain, InterfaceSounds.Hint);
        }
    }

    private void Rail(int number, char start, char snails)
    {
        var turns = start == '♣' ? "♣" : Bends.Contains(start) ? Bends : Straights;
        var rail = Put($"rail {number}", start == '♣' ? Tree : turns == Bends ? Bend : Straight, PlaceOf(number % Columns, number / Columns), takesHits: true).Object.Add<Channel>();
        rail.Ends = start == '♣' ? [] : turns == Bends ? [Compass.North, Compass.East] : [Compass.West, Compass.East];
        rail.Home = turns.IndexOf(start);
        rail.Object.LocalAngle = -90 * rail.Home;        // so it is seen from afar
        rail.StandsAnywhere = !turns.Contains(snails);
        rail.Answer = rail.StandsAnywhere ? rail.Home : turns.IndexOf(snails);
        rail.Seconds = 0.3f;
        rail.Object.Require<Image>().IsRound = start != '♣';
    }

    /// <summary>A light in the house, for whoever has come.</summary>
    private Image Lit(string name, int row)
    {
        var light = Put($"light of the {name}", HouseLit, House(row));
        light.Opacity = 0;
        return light;
    }

    private static readonly Painting HouseLit = Cutout.Piece("small-house-lit", 340, 130, p =>
        p.PutAt(new Sculpture(SignalCabinet.Windows).Seen(0, 0), 170, 65, SignalCabinet.Scale, Footing.Free), brightness: 1);

    private static Painting Track(string name, bool isBend) => Cutout.Piece(name, Pitch, Pitch, p =>
        p.PutAt(new Sculpture(c => SignalCabinet.Turntable(c, isBend)).Seen(0, 0), Pitch / 2f, Pitch / 2f, SignalCabinet.Scale, Footing.Free), brightness: 0.95f);

    private static Painting Engine(string name, int number) =>
        Cutout.Piece($"small-engine-{name}", 104, 236, p => p.PutAt(Engines.Front(number).Seen(0, 4), 52, 150, SignalCabinet.EngineSize, Footing.Lying), brightness: 0.95f);
}

/// <summary>The whole line under glass: three platforms, nineteen turntables, and three houses that are dark.</summary>
internal sealed class SignalCabinet() : PlatformNear(1090, 560, centimetre: Scale, above: 0, far: 900, Mood.Board)
{
    /// <summary>Pixels of a centimetre, and of one of an engine.</summary>
    public const float Scale = 12, EngineSize = 4.1f;

    /// <summary>Half a piece of track.</summary>
    private const float Half = 5;

    private static readonly Material Gravel = new(new(224, 194, 150), Grain.Stone, 1, 0.5f), Warm = new(new(255, 214, 120), Grain.None) { Glow = 0.75f };

    private static readonly SignalCabinet View = new();
    public static Painting Ground { get; } = View.Background("signal-cabinet-near");
    public static Painting Roster { get; } = View.Part("roster-in-the-slot");

    /// <summary>Where paper comes out.</summary>
    public static readonly SKRectI Outlet = new(120, 603, 480, 860);

    private static Vector3 At(SKPoint place, float z = 0) => new((place.X - Width / 2f) / Scale, (place.Y - Height / 2f) / Scale, z);

    protected override void Build(Set set)
    {
        Material field = Cloth(new(128, 178, 124)) with { Strength = 0.4f }, tin = Glaze(new(112, 150, 214)) with { Gloss = 0.2f };
        set.Shape(c =>
        {
            c.Block(tin, new(0, 0, -8), new(108, 76, 8), 3);
            c.Block(PlatformClay.Black, new(0, -8, -5), new(100, 50, 6), 2);
            c.Block(field, new(0, -8, -4), new(97, 47, 6), 1.4f);
            foreach (var (x, y) in new[] { (-51f, -35f), (51, -35), (-51, 35), (51, 35) })
                c.Screw(new(x, y, -3.6f), 1.1f);
            for (var place = 0; place < TrainsBoard.Columns * TrainsBoard.Rows; place++)
                c.Ball(field.Lit(-0.4f), At(TrainsBoard.PlaceOf(place % TrainsBoard.Columns, place / TrainsBoard.Columns), -1.2f), new Vector3(5, 5, 0.4f));
            foreach (var (_, engine, from, to) in TrainsBoard.Waiting)
            {
                Siding(c, At(TrainsBoard.Platform(from)), -4, Half);
                Siding(c, At(TrainsBoard.House(to)), -8.6f, -2.6f);
                var (platform, house) = (At(TrainsBoard.Platform(from)), At(TrainsBoard.House(to)));
                using (c.At(platform.X, platform.Y, 0))
                    Platform(c, engine);
                using (c.At(house.X, house.Y, 0))
                    House(c, engine);
            }
            Station(c);
            foreach (var (x, y, size) in new[] { (46f, 6f, 1f), (40, 5, 1.25f), (34, 6.4f, 0.9f), (26, 9.6f, 0.8f) })
                using (c.At(x, y + 4, 0))
                    Tree(c, size);
            c.Block(tin.Lit(0.1f), new(-27.6f, 12.8f, -1), new(33, 5, 4), 1.6f);
            c.Block(PlatformClay.Black, new(-27.6f, 14, 0.4f), new(27, 1.4f, 3), 0.6f);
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
        set.Apart("roster-in-the-slot", PlatformFinds.Roster, -27.6f, 38, 0.6f, scale: 0.92f);
    }

    /// <summary>Two rails that lead straight across, or round a corner from above to the right.</summary>
    public static void Turntable(Clay c, bool isBend)
    {
        c.Ball(ClayPlates.Gold.Lit(-0.2f), new(0, 0, -0.8f), new Vector3(4.95f, 4.95f, 0.9f));
        c.Ball(Gravel, new(0, 0, -0.5f), new Vector3(4.5f, 4.5f, 0.9f));
        Vector3[] way = [.. Enumerable.Range(0, 9).Select(i => isBend ? new Vector3(Half - Half * MathF.Cos(i * MathF.PI / 16), -Half + Half * MathF.Sin(i * MathF.PI / 16), 0) : new Vector3(-Half + i * Half / 4, 0, 0))];
        Rails(c, way, isBend ? new Vector3(Half, -Half, 0) : null);
    }

    private static void Siding(Clay c, Vector3 at, float from, float to) => Rails(c, [.. Enumerable.Range(0, 8).Select(i => at + new Vector3(from + i * (to - from) / 7, 0, -0.4f))], null);

    /// <param name="corner">About which they turn.</param>
    private static void Rails(Clay c, Vector3[] way, Vector3? corner)
    {
        Vector3 Side(Vector3 at) => corner is { } middle ? Vector3.Normalize(at - middle) : new(0, 1, 0);
        foreach (var at in way[1..^1])
            c.Rod(Walnut.Lit(-0.06f), 0.42f, 0.42f, 0, at - Side(at) * 1.9f + new Vector3(0, 0, 0.5f), at + Side(at) * 1.9f + new Vector3(0, 0, 0.5f));
        foreach (var rail in AnimalParts.Sides)
            c.Bend(Brass.Lit(0.2f), 0.34f, 0.34f, 0, [.. way.Select(at => at + Side(at) * rail * 1.1f + new Vector3(0, 0, 1.1f))]);
    }

    /// <summary>Somebody has waited here for forty years. It has his colour.</summary>
    private static void Platform(Clay c, int engine)
    {
        c.Block(PlatformClay.Chalk, new(-1, 3.9f, 0), new(11.6f, 1.2f, 3), 0.5f);
        c.Block(Glaze(Engines.All[engine].Colour), new(-1, 3.2f, -0.2f), new(11.6f, 0.7f, 2.6f), 0.3f);
        c.Block(PlatformClay.Coral, new(-5.4f, 0, 0.8f), new(0.9f, 4, 2), 0.4f);
    }

    /// <summary>A long roof, a clock, and nobody behind the windows.</summary>
    private static void Station(Clay c)
    {
        using var there = c.At(-42.4f, -9, 0);
        c.Block(PlatformClay.Chalk.Lit(-0.1f), new(0, 2, -0.6f), new(9.6f, 33, 4), 1);
        c.Cut(PlatformClay.Coral, "M-6 -14L0 -20L6 -14Z", 5, 0.8f);
        c.Dial(new(0, -9.4f, 1.6f), 3, Brass, 0, 0);
        for (var i = 0; i < 3; i++)
        {
            c.Block(PlatformClay.Black, new(0, -1.4f + i * 8, 1.2f), new(5, 5.4f, 1), 0.8f);
            c.Block(PlatformClay.Chalk, new(0, -1.4f + i * 8, 1.8f), new(0.5f, 5.4f, 0.5f), 0.2f);
        }
    }

    /// <summary>A house in the colour of who lives there: an arch for him, a window, and his face beside them.</summary>
    private static void House(Clay c, int engine)
    {
        var paint = Glaze(Engines.All[engine].Colour);
        c.Block(paint, new(5.2f, 0.2f, -1), new(18.6f, 8.6f, 3), 0.8f);
        c.Cut(paint.Lit(-0.24f), "M-5 -3.6L-3.4 -5.4L13.8 -5.4L15.4 -3.6Z", 3.6f, 0.5f);
        using (c.At(0, 0, 0.6f))
        {
            c.Cut(PlatformClay.Black, Arch, 0.8f, 0.2f);
            c.Block(PlatformClay.Black, WindowAt, new(3, 4.4f, 0.8f), 0.5f);
        }
        c.Ball(PlatformClay.Chalk, new(11, 0.6f, 0.5f), new Vector3(3.2f, 3.5f, 0.5f));
        using (c.At(11, 3, 1.2f, scale: 0.23f))
            c.Put(Engines.Front(engine));
    }

    private const string Arch = "M-3.6 4.4L-3.6 -0.6C-3.6 -4 3.6 -4 3.6 -0.6L3.6 4.4Z";

    private static readonly Vector3 WindowAt = new(5.8f, 0.6f, 0);

    /// <summary>What shines in such a house when he has come.</summary>
    public static void Windows(Clay c)
    {
        using var front = c.At(0, 0, 1);
        c.Cut(Warm.Lit(-0.1f), Arch, 0.6f, 0.2f);
        c.Block(Warm, WindowAt, new(3, 4.4f, 0.8f), 0.5f);
        c.Rod(Walnut, 0.16f, 0.16f, 0, WindowAt + new Vector3(0, -2, 0.6f), WindowAt + new Vector3(0, 2, 0.6f));
    }

    public static void Tree(Clay c, float size)
    {
        c.Rod(Walnut, 0.7f * size, 0.6f * size, 0, new(0, 0, 0), new(0, -4 * size, 0));
        foreach (var (i, (x, y)) in new[] { (0f, -6.6f), (-1.8f, -4.8f), (1.8f, -4.8f) }.Index())
            c.Ball(Cloth(new(74, 146, 104)).Lit(i * 0.07f - 0.04f), new(x * size, y * size, 0.4f), new Vector3(2.4f, 2.4f, 1.8f) * size);
    }
}
