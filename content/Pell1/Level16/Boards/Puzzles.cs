using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Painted tiles in brass frames. Each frame has the colour that it asks for, and together they show the midnight sun.</summary>
public sealed class TilesBoard : PuzzleDesign
{
    private const int Columns = 4, Rows = 3, Cell = 170;

    /// <summary>Yellow, green, blue, pink and violet.</summary>
    private const string Frames = "bvvb gyyg bppb", Start = "yybg gppb bvvb";

    private static readonly Dictionary<char, string> Names = new() { ['y'] = "yellow", ['g'] = "green", ['b'] = "blue", ['p'] = "pink", ['v'] = "violet" };

    protected override void Arrange()
    {
        var board = Field.Add<PieceManager>();
        (board.Marker, board.AudioManager, board.WinSound) = ("L16Puzzle1Save", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        var (frames, start) = (Frames.Replace(" ", ""), Start.Replace(" ", ""));
        for (var place = 0; place < frames.Length; place++)
        {
            Put($"frame {place}", Blank.Part($"{Names[frames[place]]}-frame", width: 165, height: 165), PlaceOf(place));
            Node($"place {place}", PlaceOf(place));
        }
        var answers = frames.Index().ToList();
        foreach (var (place, colour) in start.Index())
        {
            var tile = Put($"tile {place}", Blank.Part(Names[colour], width: 120, height: 120), PlaceOf(place)).Object.Add<ColorPiece>();
            var answer = answers.Find(frame => frame.Item == colour);
            answers.Remove(answer);
            (tile.Home, tile.Answer, tile.Colour) = (place, answer.Index, Names[colour]);
        }
        for (var row = 0; row < Rows; row++)
            Line([.. Enumerable.Range(0, Columns).Select(column => row * Columns + column)], $"row {row}", 90);
        for (var column = 0; column < Columns; column++)
            Line([.. Enumerable.Range(0, Rows).Select(row => row * Columns + column)], $"column {column}", 180);
    }

    /// <summary>An arrow at each end.</summary>
    /// <param name="turn">Of the arrow that pushes towards the last place.</param>
    private void Line(List<int> places, string name, float turn)
    {
        var step = PlaceOf(places[1]) - PlaceOf(places[0]);
        Button(Knobs.Arrow($"{name} on", 70, turn), PlaceOf(places[^1]) + new SKPoint(step.X * 0.75f, step.Y * 0.75f)).Object.Add<MovePiece>().Points = places;
        Button(Knobs.Arrow($"{name} back", 70, turn + 180), PlaceOf(places[0]) - new SKPoint(step.X * 0.75f, step.Y * 0.75f)).Object.Add<MovePiece>().Points = [.. places.AsEnumerable().Reverse()];
    }

    private static SKPoint PlaceOf(int place) => new(375 + place % Columns * Cell, 260 + place / Columns * Cell);
}

/// <summary>Two skaters on two ponds. What one does, the other does.</summary>
public sealed class PondsBoard : PuzzleDesign
{
    private const float Cell = 130;

    /// <summary>S and T skate to the lanterns s and t. There is no ice at #.</summary>
    private static readonly WayMap Ponds = ToAllSides(WayMap.Cells(new(110, 230), Cell, "S##o#o#oT", "#oo##o#oo", "o#os#tooo", "oo#o#####"));

    protected override void Arrange()
    {
        var board = Field.Add<Kestrin>();
        (board.Marker, board.AudioManager, board.WinSound) = ("L16Puzzle2Save", Audio(InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        Put(Blank.View("ponds"));
        foreach (var (i, place) in Ponds.Places.Index())
            Put($"ice {i}", Blank.Part("ice-to-skate-on", width: 124, height: 124), place);
        Nodes(Ponds, 100, Blank.Part("open-ice", width: 110, height: 110));
        foreach (var (name, mark) in new[] { ("small skater", 'S'), ("tall skater", 'T') })
        {
            Put($"lantern of the {name}", Blank.Part("lantern", width: 60, height: 60), Ponds.PlaceOf(char.ToLowerInvariant(mark)));
            var skater = Put(name, Blank.Part(name.Replace(' ', '-'), width: 90, height: 110), Ponds.PlaceOf(mark), takesHits: true).Object.Add<Walker>();
            (skater.Home, skater.Answer) = (Ponds.Find(mark), Ponds.Find(char.ToLowerInvariant(mark)));
        }
    }

    private static WayMap ToAllSides(WayMap map)
    {
        map.Ways.Clear();
        map.Ways.AddRange(
            from one in Enumerable.Range(0, map.Places.Count)
            from other in Enumerable.Range(0, map.Places.Count)
            where one != other && SKPoint.Distance(map.Places[one], map.Places[other]) < 1.5f * Cell
            select (one, other));
        return map;
    }
}

/// <summary>Eight pairs of mittens on a cloth, and a fox cub who likes wool.</summary>
public sealed class MittensBoard : PuzzleDesign
{
    private const float Unit = 96;

    private static readonly (string Name, Vector2 One, Vector2 Other)[] Pairs =
    [
        ("red", new(-2.9f, 2.9f), new(-3.7f, -2.3f)), ("blue", new(4.5f, -1.3f), new(1.8f, 2.7f)), ("green", new(3.8f, -2.7f), new(-1.6f, 0.2f)), ("yellow", new(3, 0.7f), new(-1.2f, -2.6f)),
        ("striped", new(0, -1.7f), new(-2.3f, -1.6f)), ("dotted", new(-4.8f, 1.5f), new(4.4f, 0.4f)), ("white", new(3.7f, 3), new(-1.3f, 2.2f)), ("violet", new(-3.6f, 0.1f), new(0.8f, 0.8f)),
    ];

    private static readonly Vector2[] Walk = [new(-5.4f, 1.6f), new(5.4f, 1.6f), new(5.4f, -1.6f), new(-5.4f, -1.6f)];

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = ("L16Puzzle3Save", Audio(InterfaceSounds.SmallClick, HouseSounds.Paper, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        Put(Blank.View("cloth"));
        board.Thread = Field.Cable("thread", Engine.Colour.Hex("#D8493C"), 14);
        foreach (var (name, one, other) in Pairs)
            foreach (var (i, place) in new[] { one, other }.Index())
            {
                var mitten = Put($"{name} mitten {i}", Blank.Part($"{name}-mitten", width: 100, height: 100), PlaceOf(place), takesHits: true).Object.Add<Mitten>();
                mitten.Pair = name;
                Glows(mitten, Blank.Part("picked", width: 40, height: 40));
            }
        board.Cub = Put("fox cub", Blank.Part("fox-cub", width: 80, height: 80), PlaceOf(Walk[0])).Object.Add<FoxCub>();
        board.Cub.Walk = [.. Walk.Select(place => place * Unit)];
    }

    private static SKPoint PlaceOf(Vector2 place) => new(CloseUp.Width / 2f + place.X * Unit, CloseUp.Height / 2f - place.Y * Unit);
}
