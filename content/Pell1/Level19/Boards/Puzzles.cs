using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>A dog's bone of seven cards. Prints that touch are the same: cat, dog, goose or horse.</summary>
public sealed class BoneBoard : PuzzleDesign
{
    private const int Half = 96;

    private static readonly SKPoint Middle = new(640, 430);

    /// <summary>Where each place lies, in halves from the middle, the card that belongs there, and where that lies at first.</summary>
    private static readonly (float X, float Y, bool IsUpright, int First, int Second, SKPoint Tray)[] Bone =
    [
        (-2, 0, false, 2, 4, new(1110, 320)), (0, 0, false, 4, 2, new(1110, 190)), (2, 0, false, 2, 3, new(1110, 450)),
        (-2.5f, -1.5f, true, 1, 2, new(90, 530)), (-2.5f, 1.5f, true, 2, 1, new(90, 260)), (2.5f, -1.5f, true, 2, 3, new(210, 530)), (2.5f, 1.5f, true, 3, 2, new(210, 260)),
    ];

    /// <summary>Place and half, and those that they touch.</summary>
    private static readonly (int Place, int Half, int Other, int OtherHalf)[] Joints = [(0, 1, 1, 0), (1, 1, 2, 0), (3, 1, 0, 0), (4, 0, 0, 0), (3, 1, 4, 0), (5, 1, 2, 1), (6, 0, 2, 1), (5, 1, 6, 0)];

    protected override void Arrange()
    {
        var board = Field.Add<DominoBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG1 Puzzle Completed", Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        var places = Bone.Select((place, i) => Slot($"place {i}", new(Middle.X + place.X * Half, Middle.Y + place.Y * Half), place.IsUpright)).ToList();
        foreach (var (place, half, other, otherHalf) in Joints)
            places[place].Joints.Add(new() { Half = half, Other = places[other], OtherHalf = otherHalf });
        for (var i = 0; i < Bone.Length; i++)
            Slot($"tray {i}", Bone[i].Tray, Bone[i].IsUpright);
        foreach (var (i, (_, _, isUpright, first, second, tray)) in Bone.Index())
        {
            var card = Put($"card {i}", Dominoes.Card($"bone-card-{i}", Half, isUpright, first, second), tray, takesHits: true).Object.Add<Domino>();
            (card.IsUpright, card.Values, card.Home, card.Answer) = (isUpright, [first, second], Bone.Length + i, i);
            Glows(card, Dominoes.Glow("bone-card-picked", Half, isUpright));
        }
    }

    private DominoSlot Slot(string name, SKPoint middle, bool isUpright)
    {
        var (width, height) = isUpright ? (Half, 2 * Half) : (2 * Half, Half);
        Put($"well of {name}", Blank.Part(isUpright ? "upright-place" : "flat-place", width: width, height: height), middle);
        var place = Touchable(name, middle, width, height).Add<DominoSlot>();
        place.IsUpright = isUpright;
        return place;
    }
}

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
