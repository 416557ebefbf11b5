using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Father's game for children who wait: a hospital with revolving doors. The patient with the red ring wants to the bed.</summary>
public sealed class RevolvingDoors : PuzzleDesign
{
    private const int Patient = 0, Bed = 2, Up = 0, Right = 1, Down = 2, Left = 3;

    internal static readonly Painting Plate = BoardPlate.Of("revolving-doors-plate", SurgeryLight.Surgery, RevolvingDoorsPaintings.Plate);

    private static readonly WayMap Rooms = WayMap.Cells(RevolvingDoorsPaintings.Room(0), RevolvingDoorsPaintings.Size, "...", "...", "...");

    /// <summary>Where each figure stands at first, and in the solution.</summary>
    private static readonly (int Home, int Answer)[] Figures = [(6, Bed), (7, 7), (8, 0)];

    /// <summary>The rooms in which they stand then.</summary>
    internal static IEnumerable<int> Won => Figures.Select(figure => figure.Answer);

    /// <summary>On the corners between the rooms: where their leaves point at first, and how far they have turned in the solution.</summary>
    private static readonly (int X, int Y, int[] Leaves, int Answer)[] Doors = [(1, 1, [Up, Right], -1), (2, 1, [Down], 3), (1, 2, [Down, Left], 2), (2, 2, [Left], -1)];

    public DoorBoard Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        var board = Board = Field.Add<DoorBoard>();
        (board.Marker, board.Delay, board.SkipDelay) = ("Puzzle2CompletedSave", 1, 1);
        (board.AudioManager, board.WinSound, board.Shine) = (Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), Halo(RevolvingDoorsPaintings.Room(Bed), 420));
        Nodes(Rooms, RevolvingDoorsPaintings.Size - 20, RevolvingDoorsPaintings.Free);
        foreach (var (x, y, leaves, answer) in Doors)
        {
            var door = Put($"door {x} {y}", RevolvingDoorsPaintings.Door(leaves), RevolvingDoorsPaintings.Corner(x, y)).Object.Add<TurningDoor>();
            (door.Leaves, door.Room, door.Answer, door.StandsAnywhere) = ([.. leaves], new(RevolvingDoorsPaintings.Size), answer, true);
        }
        for (var i = 0; i < Figures.Length; i++)
        {
            var figure = Put($"figure {i + 1}", RevolvingDoorsPaintings.Figure(i), RevolvingDoorsPaintings.Room(Figures[i].Home), takesHits: true).Object.Add<Walker>();
            (figure.Home, figure.Answer, figure.StandsAnywhere) = (Figures[i].Home, Figures[i].Answer, i != Patient);
            Glows(figure, RevolvingDoorsPaintings.Picked);
        }
    }
}
