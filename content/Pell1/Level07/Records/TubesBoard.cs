using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>From the hatch to the round glass. Each brass ring turns all flaps over, and the drum blows the capsule on.</summary>
public sealed class TubesBoard : PuzzleDesign
{
    private const float Wide = 74;

    /// <summary>H is the hatch, G the glass, d the drum, b where it blows.</summary>
    private static readonly WayMap Tubes = new(new(170, 190), across: 226, down: 236, """
        o   d   o - r - o
        |   |   |       |
        H - w - s - e   G
            |       |
            b - o - o
        """);

    /// <summary>White ones stand open at first, black ones shut.</summary>
    private static readonly (int From, int To, bool IsShut)[] Flaps = [(1, 6, false), (7, 8, false), (4, 9, true), (6, 7, true)];

    private static readonly (int From, int To)[] Rings = [(2, 3), (6, 10)];

    private static readonly Painting Plate = BoardPlate.Of("tubes-board-plate", ClinicLight.Records, p =>
    {
        p.Plate(new SKRect(30, 30, 1230, 830), ClinicLight.Enamelled(new(96, 118, 114)), 36, 12);
        foreach (var (from, to) in Tubes.Ways.Where(way => way.From < way.To)
            .Select(way => (Tubes.Places[way.From], Tubes.Places[way.To])))
        {
            p.Line(from.X + 5, from.Y + 10, to.X + 5, to.Y + 10, Tone.Shade.Fade(0.5f), Wide);
            p.Line(from.X, from.Y, to.X, to.Y, Material.Brass.Color.Lit(-0.5f), Wide);
        }
        foreach (var (from, to) in Tubes.Ways.Where(way => way.From < way.To)
            .Select(way => (Tubes.Places[way.From], Tubes.Places[way.To])))
        {
            p.Line(from.X, from.Y, to.X, to.Y, new(156, 190, 196), Wide - 14);
            p.Line(from.X, from.Y, to.X, to.Y, new(108, 146, 158), Wide - 26);
        }
        for (var i = 0; i < Tubes.Places.Count; i++)
        {
            var (x, y) = (Tubes.Places[i].X, Tubes.Places[i].Y);
            p.Ball(x, y, 46, Material.Brass);
            p.Ball(x, y, 35, new(new(72, 96, 108), Grain.None));
        }
        var goal = Tubes.PlaceOf('G');
        p.Ball(goal.X, goal.Y, 66, Material.Brass.Lit(0.1f));
        p.Ball(goal.X, goal.Y, 52, new(new(190, 226, 224), Grain.None, Gloss: 0.4f));
        p.Later(q => q.Glow(goal.X, goal.Y, 130, new(206, 250, 240), 0.5f));
        foreach (var (from, to) in Rings)
        {
            var (one, other) = (Tubes.Places[from], Tubes.Places[to]);
            var (x, y, isLevel) = ((one.X + other.X) / 2, (one.Y + other.Y) / 2, one.Y == other.Y);
            p.Form(isLevel ? Paths.Rect(x - 15, y - 50, 30, 100) : Paths.Rect(x - 50, y - 15, 100, 30),
                Material.Brass.Lit(0.24f), 10, upright: isLevel);
            p.Engrave("game-icons:cycle", x, y, 25, new(92, 56, 38), 0, 1);
        }
        Blown(p, Tubes.PlaceOf('d'), Tubes.PlaceOf('b'));
        Legend(p, new SKRect(980, 560, 1206, 806));
    });

    /// <summary>Whatever reaches the drum flies on to where its arrows lead.</summary>
    private static void Blown(Painter p, SKPoint drum, SKPoint goal)
    {
        using var draught = Paths.Parse($"M{drum.X - 64} {drum.Y + 20}"
            + $"C{drum.X - 116} {drum.Y + 140} {goal.X - 116} {goal.Y - 140} {goal.X - 62} {goal.Y - 20}");
        p.Line(draught, new SKColor(226, 148, 92), 8);
        using var tip = Paths.Parse("M-30 -2L2 2L-4 -30", goal.X - 58, goal.Y - 14);
        p.Line(tip, new SKColor(226, 148, 92), 8);
    }

    /// <summary>A ring turns what is open, and what is shut.</summary>
    private static void Legend(Painter p, SKRect r)
    {
        p.Plate(r, ClinicLight.Enamelled(new(50, 72, 78)), 18, 6);
        p.Form(Paths.Rect(r.MidX - 56, r.Top + 24, 112, 34), Material.Brass.Lit(0.24f), 10);
        p.Engrave("game-icons:cycle", r.MidX, r.Top + 41, 28, new(92, 56, 38), 0, 1);
        for (var i = 0; i < 2; i++)
        {
            var y = r.Top + 112 + i * 84;
            foreach (var (x, turn) in new[] { (r.Left + 56, i * 90), (r.Right - 56, 90 - i * 90) })
                using (p.At(x, y, turn, 0.9f))
                    FlapShape(p, isWhite: i == 0);
            using var arrows = Paths.Parse("M-20 0L20 0M8 -9L20 0L8 9M-8 -9L-20 0L-8 9", r.MidX, y);
            p.Line(arrows, new(230, 214, 160), 5);
        }
    }

    private static void FlapShape(Painter p, bool isWhite)
    {
        p.Form(Paths.Rect(-37, -9, 74, 18), ClinicLight.Enamelled(isWhite ? new(246, 246, 238) : new(40, 42, 58)), 8);
        p.Ball(0, 0, 13, Material.Brass);
    }

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<MainManager>();
        (board.AudioManager, board.WinSound, board.MoveSeconds) =
            (Audio(ClinicSounds.Puff, HouseSounds.GearTurns), Use(ClinicSounds.Thump), 0.42f);
        (board.Drum, board.BehindDrum) = (Tubes.Find('d'), Tubes.Find('b'));
        Nodes(Tubes, 100, Knobs.Halo("tubes-board-open", 70, new(190, 255, 226)));
        board.DrumLook = Put("drum", Drum, Tubes.PlaceOf('d')).Object;
        foreach (var (from, to) in Rings)
        {
            var ring = Spot($"ring {from} {to}", Middle(from, to)).Add<TubeRing>();
            (ring.From, ring.To) = (from, to);
        }
        foreach (var (from, to, isShut) in Flaps)
        {
            var isLevel = Tubes.Places[from].Y == Tubes.Places[to].Y;
            var item = Put($"flap {from} {to}",
                Cutout.Piece($"tubes-board-flap-{(isShut ? "black" : "white")}-{(isLevel ? "level" : "upright")}", 90, 90, p =>
            {
                using var place = p.At(45, 43, isLevel != isShut ? 0 : 90);
                FlapShape(p, !isShut);
            }, brightness: 0.95f), Middle(from, to)).Object;
            var tube = item.Add<Tube>();
            (tube.From, tube.To) = (from, to);
            item.Add<TubeFlap>().IsShutAtFirst = isShut;
        }
        var capsule = Put("capsule",
            Cutout.Piece("tubes-board-capsule", 120, 90, p => Hatch.Capsule(p, 60, 44, 0.94f), brightness: 1),
            Tubes.PlaceOf('H'), takesHits: true)
            .Object.Add<Walker>();
        (capsule.Home, capsule.Answer) = (Tubes.Find('H'), Tubes.Find('G'));
    }

    private static readonly Painting Drum = Cutout.Piece("tubes-board-drum", 130, 130, p =>
    {
        p.Ball(65, 63, 58, Material.Copper);
        p.Cog(65, 63, 40, 9, Material.Brass);
        p.Engrave("game-icons:wind-slap", 65, 63, 44, new(74, 44, 40), 0, 1);
    }, brightness: 0.95f);

    private static SKPoint Middle(int from, int to) =>
        new((Tubes.Places[from].X + Tubes.Places[to].X) / 2, (Tubes.Places[from].Y + Tubes.Places[to].Y) / 2);
}
