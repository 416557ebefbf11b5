/*
 * Builds a puzzle of six rooms in which a cat must reach the fishbone while a dog and two turning
 * doors stand in between. One letter map, Rooms, gives the painting its goal and the animals their
 * places, so picture and play agree. Arrange puts the plate first, then the board component, the
 * nodes, the animals and the doors.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Rooms with turning doors: the cat wants to the fishbone, and the dog is in the way.</summary>
public sealed class CatAndDog : PuzzleDesign
{
    private const float Room = 230;

    /// <summary>
    /// The first point is the middle of the upper left room: 630 - 230 = 400 and 430 - 115 = 315.
    /// In steps of 230, G comes to (860, 315), C to (400, 545) and D to (860, 545).
    /// </summary>
    private static readonly WayMap Rooms = WayMap.Cells(new(630 - Room, 430 - Room / 2), Room, "..G", "C.D");

    /// <summary>The leaves of each door in quarters from up, and its first turn.</summary>
    private static readonly (int[] Leaves, int Home)[] Doors = [([0, 2], 0), ([0, 1], 2)];

    private static readonly Painting Plate = BoardPlate.Of("cat-and-dog-plate", Mood.Lamplight, p =>
    {
        var house = Paths.Rect(630 - Room * 1.5f, 430 - Room, Room * 3, Room * 2).Shrink(-40);
        p.Plate(house, Material.Walnut, 26, 7);
        // Takes back the 40 by which the house was widened, leaving the 690 by 460 that the six
        // rooms fill.
        var floor = house.Shrink(40);
        p.Shape(floor, Material.Oak, 6);
        for (var i = 0; i < 6; i++)
            p.Shape(floor.Cell(i, 3, 2), i % 2 == 0 ? Material.Oak.Lit(0.12f) : Material.Oak.Lit(-0.14f));
        p.Hollow(floor, 14);
        var goal = Rooms.PlaceOf('G');
        using var mat = Paths.Circle(goal.X, goal.Y, 78);
        p.Shape(mat, Material.Velvet.Of(new(122, 36, 44)));
        p.Raise(mat, 3);
        p.Cut("fishbone", goal.X, goal.Y, 96, new(236, 214, 170));
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<DoorBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Cat fed", Audio(InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        Nodes(Rooms, Room);
        Animal("cat", Knobs.Claret, 'C', 'G');
        Animal("dog", new(52, 84, 122), 'D', 'D', isFree: true, sign: "sitting-dog");
        for (var i = 0; i < Doors.Length; i++)
        {
            // The factor i - 0.5 gives x 515 and 745, the two corners where four rooms meet.
            var door = Put($"door {i}", TurningDoors.Of($"cat-and-dog-door-{i}", Room, Doors[i].Leaves), new(630 + (i - 0.5f) * Room, 430)).Object.Add<TurningDoor>();
            (door.Leaves, door.Room, door.Home, door.Answer, door.StandsAnywhere) = ([.. Doors[i].Leaves], new(Room, Room), Doors[i].Home, Doors[i].Home, true);
        }
    }

    /// <summary>
    /// The sign falls back to the name, so the cat needs none. With isFree left false, the cat's
    /// place counts towards the answer.
    /// </summary>
    private void Animal(string name, SKColor enamel, char home, char answer, bool isFree = false, string? sign = null)
    {
        var animal = Put(name, Knobs.Sign($"cat-and-dog-{name}", 128, enamel, sign ?? name, 0.85f), Rooms.PlaceOf(home), takesHits: true).Object.Add<Walker>();
        (animal.Home, animal.Answer, animal.StandsAnywhere) = (Rooms.Find(home), Rooms.Find(answer), isFree);
        Glows(animal, Knobs.Halo("cat-and-dog-picked", 128, new(255, 204, 112)));
    }
}
