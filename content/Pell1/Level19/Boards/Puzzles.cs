using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A round maze that turns by quarters. Three pills roll, and each dimple that one of them touches lights up.</summary>
public sealed class PillsBoard : PuzzleDesign
{
    private const int Cell = 110;

    /// <summary># is a wall, o a pill, * a dimple.</summary>
    private static readonly string[] Maze = ["..#...", "...**.", "...#o.", "....##", "o.#...", "o#..*#"];

    protected override void Arrange()
    {
        var board = Field.Add<TiltBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG2 Puzzle Completed", Audio(HouseSounds.GearTurns, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        var size = Maze.Length * Cell;
        var plate = Put("maze", Blank.Part("maze-plate", width: size, height: size), new(CloseUp.Width / 2f, CloseUp.Height / 2f), takesHits: true);
        board.Plate = plate.Object.Add<MazePlate>();
        var cells = Maze.SelectMany((row, y) => row.Select((mark, x) => (Mark: mark, Place: new SKPoint((x + 0.5f) * Cell, (y + 0.5f) * Cell)))).ToList();
        foreach (var (i, (mark, place)) in cells.Index())
            Put($"cell {i}", Blank.Part(mark == '#' ? "wall" : "open-cell", width: mark == '#' ? 108 : 40, height: mark == '#' ? 108 : 40), place, on: plate.Object).Object.Add<MazeCell>().IsWall = mark == '#';
        foreach (var (i, (mark, place)) in cells.Index().Where(cell => cell.Item.Mark == '*'))
        {
            var dimple = Put($"dimple {i}", Blank.Part("dimple", width: 90, height: 90), place, on: plate.Object).Object.Add<Dimple>();
            (dimple.Cell, dimple.Light) = (i, Unlit("light", Blank.Part("lit-dimple", width: 90, height: 90), new(45, 45), dimple.Object));
        }
        foreach (var (i, (mark, place)) in cells.Index().Where(cell => cell.Item.Mark == 'o'))
            Put($"pill {i}", Blank.Part("pill", width: 70, height: 70), place, on: plate.Object).Object.Add<Pill>().Home = i;
        Button(Knobs.Turning("pills-left", 110, Knobs.Claret, isClockwise: false), new(170, 430)).Clicked.Calls(board.Plate.TurnBack);
        Button(Knobs.Turning("pills-right", 110, Knobs.Claret, isClockwise: true), new(1090, 430)).Clicked.Calls(board.Plate.Turn);
    }
}

/// <summary>Twelve animals round a dial, and four bowls. Three hands on the three animals of a bowl, and it fills.</summary>
public sealed class FeedingBoard : PuzzleDesign
{
    private const int Radius = 330;

    private static readonly string[] Animals = ["owl", "dog", "horse", "hare", "mouse", "goat", "hedgehog", "cat", "cow", "duck", "bat", "pig"];

    private static readonly int[][] Bowls = [[10, 1, 11], [6, 9, 8], [4, 7, 5], [0, 3, 2]];

    private static readonly SKPoint Middle = new(630, 430);

    protected override void Arrange()
    {
        var board = Field.Add<FeedingClock>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG3 Puzzle Completed", Audio(HouseSounds.GearTurns, InterfaceSounds.Hint), Use(HouseSounds.LockOpens));
        foreach (var (i, animal) in Animals.Index())
        {
            var (x, y) = MathF.SinCos(i * MathF.Tau / Animals.Length);
            Put(animal, Blank.Part(animal, width: 90, height: 90), new(Middle.X + Radius * x, Middle.Y - Radius * y));
        }
        foreach (var (i, (name, push, home)) in new[] { ("short", 1, 9), ("middle", 2, 1), ("long", 3, 11) }.Index())
        {
            var length = 140 + 50 * i;
            var hand = Spot($"{name} hand", Middle, 2 * length);
            Put("hand", Blank.Part($"{name}-hand", width: 50, height: length - 20), new(length, length / 2f - 10), takesHits: true, on: hand);
            var dial = hand.Add<Dial>();
            (dial.Push, dial.Home, dial.StandsAnywhere) = (push, home, true);
        }
        foreach (var (i, animals) in Bowls.Index())
        {
            var place = new SKPoint(i % 2 == 0 ? 130 : 1130, i < 2 ? 130 : 730);
            Put($"bowl {i}", Blank.Part($"bowl-{string.Join('-', animals.Select(animal => Animals[animal]))}", width: 200, height: 120), place);
            var bowl = Unlit($"full {i}", Blank.Part("full", width: 100, height: 60), place).Object.Add<Bowl>();
            bowl.Animals = [.. animals];
        }
    }
}
