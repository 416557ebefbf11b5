using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24.Puzzle_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Four letters, as a swallow flies through the stars. Keys A to H.</summary>
public sealed class LettersBoard : SolvingDesign
{
    private const string Keys = "ABCDEFGH", Answer = "ADEF";

    protected override void Arrange()
    {
        Put(Blank.View("letters-plate"));
        var board = Field.Add<CodeBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingSBMACompleted", Audio(InterfaceSounds.SmallClick, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Answer.Length; i++)
        {
            var place = Spot($"place {i}", new(390 + i * 160, 220)).Add<CycleCell>();
            place.Looks = [.. $"-{Keys}".Select(letter => Put($"letter {letter}", Blank.Part($"{letter}", width: 90, height: 90), new(50, 50), on: place.Object))];
            place.Answer = Keys.IndexOf(Answer[i]) + 1;
        }
        foreach (var (i, letter) in Keys.Index())
            Put($"key {letter}", Blank.Part($"key-{letter}", width: 110, height: 110), new(390 + i % 4 * 160, 470 + i / 4 * 150), takesHits: true).Object.Add<CodeKey>().Sign = i;
    }
}

/// <summary>Seven six-sided mirrors with one swallow over all of them. Two change places.</summary>
public sealed class MirrorsBoard : PuzzleDesign
{
    private const int Between = 220;

    /// <summary>Which mirror lies in the middle at first, then from the top on clockwise.</summary>
    private static readonly int[] Start = [3, 4, 0, 1, 6, 2, 5];

    protected override void Arrange()
    {
        Put(Blank.View("mirrors-frame"));
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG2_PuzzleCompleted", Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        for (var place = 0; place < Start.Length; place++)
            Touchable($"place {place}", PlaceOf(place), 180, 180).Add<Slot>();
        foreach (var (place, number) in Start.Index())
        {
            var mirror = Put($"mirror {number}", Blank.Part($"mirror-{number}", width: 180, height: 180), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (mirror.Home, mirror.Answer) = (place, number);
            Glows(mirror, Blank.Part("picked", width: 196, height: 196));
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        var (x, y) = MathF.SinCos((number - 1) * MathF.Tau / 6);
        return number == 0 ? new(630, 430) : new(630 + Between * x, 430 - Between * y);
    }
}

/// <summary>A lid of frozen cough drops. Three alike melt the ice on them.</summary>
public sealed class DropsBoard : PuzzleDesign
{
    private const int Cell = 100;

    private static readonly string[] Kinds = ["cherry", "leaf", "lemon", "star", "berry"];

    /// <summary>Each by its kind, and the ice: a swallow.</summary>
    private const string Drops = """
        2040221124
        0044141021
        3211033143
        1441422431
        3223314244
        3040300430
        4224411211
        """, Ice = """
        ..........
        ..........
        ..........
        ..#....#..
        .#.#..#.#.
        ....##....
        ....#.....
        """;

    public ShapesManager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Blank.View("cough-drops"));
        Board = Field.Add<ShapesManager>();
        (Board.Marker, Board.Reach) = ("Puzzle One Skip", Cell * 0.6f);
        (Board.AudioManager, Board.WinSound) = (Audio(InterfaceSounds.SmallClick, InterfaceSounds.SmallClick, HouseSounds.GlassClink), Use(HouseSounds.GlassClink));
        var (drops, ice) = (Drops.Split('\n'), Ice.Split('\n'));
        Board.Columns = drops[0].Length;
        var cells = Enumerable.Range(0, drops.Length * Board.Columns).Select(cell => (Row: cell / Board.Columns, Column: cell % Board.Columns)).ToList();
        var frozen = cells.Where(cell => ice[cell.Row][cell.Column] == '#').ToList();
        var blocks = cells.Select((cell, i) => Touchable($"cell {i}", PlaceOf(cell), Cell, Cell)).Select((cell, i) => frozen.Contains(cells[i]) ? cell.Add<Block>() : cell.Add<Slot>()).ToList();
        foreach (var (i, cell) in cells.Index())
        {
            var drop = Touchable($"drop {i}", PlaceOf(cell), Cell, Cell).Add<Shape>();
            drop.Kind = Looks(drop.Object, [.. Kinds.Select(kind => Blank.Part(kind, width: 84, height: 84))]);
            (drop.Home, drop.Answer, drop.StandsAnywhere) = (i, i, true);
            (drop.Kind.Home, drop.Kind.StandsAnywhere) = (drops[cell.Row][cell.Column] - '0', true);
            drop.Kind.Answer = drop.Kind.Home;
            Glows(drop, Blank.Part("picked", width: 96, height: 96));
        }
        foreach (var cell in frozen)
        {
            var over = Looks(Spot($"ice {cells.IndexOf(cell)}", PlaceOf(cell)), Blank.Part("ice", width: 44, height: 36));
            over.Answer = 1;
            ((Block)blocks[cells.IndexOf(cell)]).Ice = over;
        }
    }

    private CycleCell Looks(SceneObject thing, params Painting[] looks)
    {
        var changes = thing.Add<CycleCell>();
        changes.Looks = [.. looks.Select(look => Put(look.Name, look, new(Cell / 2f, Cell / 2f), on: thing))];
        return changes;
    }

    private static SKPoint PlaceOf((int Row, int Column) cell) => new(180 + Cell * cell.Column, 130 + Cell * cell.Row);
}
