using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
