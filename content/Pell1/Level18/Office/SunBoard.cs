using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A sun of dark sockets, and six boxes full of bulbs. A swipe from a box lights the line before it.</summary>
public sealed class SunBoard : PuzzleDesign
{
    private const string Names = "ABCDEM";
    private const float Between = 122;

    /// <summary>Capitals are boxes, small letters the sockets that their bulbs belong to. Each second line is set off by half a place.</summary>
    private static readonly string[] Sun =
    [
        "      c           E",
        "        c   c   e",
        "      a   C   e   b",
        "a   a   A   M   B   b   b",
        "      a   m   D   d",
        "        m   d   d",
        "      m           d",
    ];

    /// <summary>The bulbs of each box have a colour of their own: all colours of a sunrise.</summary>
    private static readonly SKColor[] Colours = [new(255, 138, 84), new(255, 214, 84), new(255, 122, 140), new(255, 176, 62), new(236, 146, 220), new(255, 240, 176)];

    private static readonly SKPoint Middle = new(630, 430);

    private static readonly Painting Plate = BoardPlate.Of("unlit-sun", ZooLight.Office, p =>
    {
        // The evening behind it, and a wire for each line.
        var board = Paths.Rect(14, 8, 1232, 844);
        p.Plate(board, new Material(new(62, 92, 138), Grain.Metal, 1.4f, 0.4f), 46, 9);
        p.Rivets(board, 30, 12, Material.Brass);
        foreach (var (x, y, size) in new[] { (120f, 130f, 13f), (214, 250, 8), (96, 640, 9), (204, 742, 14), (1140, 150, 10), (1060, 262, 14), (1152, 610, 13), (1030, 748, 8), (150, 380, 7), (1120, 420, 7) })
            p.Cut("round-star", x, y, size * 3, new(120, 152, 196));
        for (var ray = 0; ray < 6; ray++)
            using (p.At(Middle.X, Middle.Y, ray * 60))
            {
                using var pale = Paths.Parse("M-62 -270L62 -270L0 -404Z");
                p.Form(pale, new(new(220, 170, 98), Grain.Metal, 1, 0.3f), 5);
            }
        for (var ray = 0; ray < 6; ray++)
            using (p.At(Middle.X, Middle.Y, ray * 60 + 30))
            {
                using var gold = Paths.Parse("M-136 -236L136 -236L0 -474Z");
                p.Form(gold, new(new(196, 128, 62), Grain.Metal, 1, 0.3f), 7);
            }
        using var rim = Paths.Circle(Middle.X, Middle.Y, 320);
        p.Form(rim, new(new(188, 84, 78), Grain.Metal, 1, 0.3f), 8);
        using var disc = Paths.Circle(Middle.X, Middle.Y, 302);
        p.Form(disc, new(new(204, 140, 66), Grain.Metal, 1, 0.4f), 6);
        foreach (var (from, to) in Lines())
        {
            p.Line(from.X, from.Y + 2, to.X, to.Y + 2, new(108, 66, 50), 13);
            p.Line(from.X, from.Y, to.X, to.Y, new(226, 176, 104), 7);
        }
        foreach (var (_, place) in Places())
        {
            p.Ball(place.X, place.Y, 47, Material.Brass);
            p.Fill(Paths.Circle(place.X, place.Y, 39), new(66, 46, 62));
        }
    });

    /// <summary>Its bulbs, dark.</summary>
    private static readonly Painting Dark = Cutout.Piece("sun-bulb-dark", 90, 90, p =>
    {
        p.Ball(45, 45, 35, new(new(96, 84, 116), Grain.None, Gloss: 0.8f));
        using var wire = Paths.Parse("M34 58L38 42L45 52L52 42L56 58");
        p.Line(wire, new(58, 46, 72), 3);
    }, brightness: 1);

    private static readonly Painting Chosen = Knobs.Halo("sun-box-chosen", 76, new(255, 246, 200));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<GemFillManager>();
        (board.Between, board.AudioManager, board.WinSound) = (Between, Audio(ZooSounds.BulbOn), Use(HouseSounds.LampOn));
        board.Boxes = [.. Names.Select(_ => (GemContainer)null!)];
        foreach (var (name, place) in Places())
            if (Names.IndexOf(name[^1]) is var box and not -1)
                board.Boxes[box] = Box(name[^1], place);
            else
                Socket(name[..^2], place, Names.IndexOf(char.ToUpperInvariant(name[^1])) + 1);
    }

    /// <summary>Each with its line and column, and with its letter.</summary>
    private static IEnumerable<(string Name, SKPoint Place)> Places() =>
        from line in Sun.Index()
        from place in line.Item.Index()
        where place.Item != ' '
        select ($"socket {line.Index} {place.Index} {place.Item}", new SKPoint(Middle.X + (place.Index - 12) * Between / 4, Middle.Y + (line.Index - 3) * Between * 0.866f));

    private static IEnumerable<(SKPoint From, SKPoint To)> Lines() =>
        from one in Places()
        from other in Places()
        where one.Place.X + one.Place.Y * 0.01f < other.Place.X + other.Place.Y * 0.01f && SKPoint.Distance(one.Place, other.Place) < Between * 1.1f
        select (one.Place, other.Place);

    /// <param name="answer">0 is dark, then comes a look for the bulbs of each box.</param>
    private void Socket(string name, SKPoint middle, int answer)
    {
        var socket = Touchable(name, middle, 90, 90).Add<CycleCell>();
        socket.Looks = [Put("dark", Dark, new(45, 45), on: socket.Object), .. Names.Select((box, i) => Put($"bulb {box}", Lit(i), new(45, 45), on: socket.Object))];
        socket.Answer = answer;
        socket.Object.Add<GemPoint>();
    }

    /// <summary>It lights its part of the sun, too.</summary>
    private static Painting Lit(int box) => Cutout.Piece($"sun-bulb-{Names[box]}", 230, 230, p =>
    {
        var colour = Colours[box];
        p.Later(q => q.Glow(115, 115, 114, colour, 0.5f));
        p.Ball(115, 115, 38, new(colour, Grain.None, Gloss: 0.3f));
        p.Fill(Paths.Circle(110, 107, 15), SKColors.White.Fade(0.55f));
        p.Shining(Paths.Circle(115, 115, 39), 0.8f);
    }, brightness: 1);

    private GemContainer Box(char name, SKPoint middle)
    {
        var i = Names.IndexOf(name);
        var box = Put($"box {name}", Case(i), middle, takesHits: true).Object.Add<GemContainer>();
        box.Glow = Unlit("chosen", Chosen, new(58, 58), box.Object);
        var count = string.Concat(Sun).Count(sign => sign == char.ToLowerInvariant(name));
        box.Bulbs = [.. Enumerable.Range(0, count).Select(bulb =>
        {
            var (sin, cos) = MathF.SinCos((bulb + (count == 4 ? 0.5f : 0)) * MathF.Tau / count);
            return (Engine.Drawable)Put($"bulb {bulb}", Spare(i), new(58 + sin * 22, 58 - cos * 22), on: box.Object);
        })];
        return box;
    }

    /// <summary>Six corners, six ways.</summary>
    private static Painting Case(int box) => Cutout.Piece($"sun-box-{Names[box]}", 116, 116, p =>
    {
        using var outer = Paths.Parse("M58 2L107 30L107 86L58 114L9 86L9 30Z");
        p.Form(outer, new(Colours[box].Lit(-0.12f), Grain.Metal, 1, 0.3f, 0.5f), 6);
        using var inner = Paths.Parse("M58 13L97 36L97 80L58 103L19 80L19 36Z");
        p.Form(inner, new(new(84, 50, 62), Grain.None), 3);
        p.Sink(inner, 5);
    }, brightness: 1);

    private static Painting Spare(int box) => Cutout.Piece($"sun-spare-{Names[box]}", 52, 52, p =>
    {
        p.Later(q => q.Glow(26, 26, 25, Colours[box], 0.5f));
        p.Ball(26, 26, 14, new(Colours[box].Lit(0.25f), Grain.None, Gloss: 0.4f));
        p.Fill(Paths.Circle(26, 26, 7), SKColors.White.Fade(0.75f));
        p.Shining(Paths.Circle(26, 26, 15), 1);
    }, brightness: 1);
}
