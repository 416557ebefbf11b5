using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Two who belong together. Six people whom she has met stand there as outlines, each in the light that is theirs; below them lie six things.</summary>
public sealed class HatsBoard : PuzzleDesign
{
    private static readonly string[] People = ["mum", "oriska", "driver", "quorl", "ilo", "dorric"], Things = ["telephone", "square-bag", "steering-wheel", "red-cup", "firefly", "green-flask"];

    /// <summary>Which thing lies below each of them.</summary>
    private static readonly int[] Start = [3, 5, 1, 4, 0, 2];

    protected override void Arrange()
    {
        Put(Blank.View("hats-plate"));
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Puzzle1Completed", Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var place = 0; place < People.Length; place++)
        {
            Put(People[place], Blank.Part(People[place], width: 160, height: 260), new(PlaceOf(place).X, 270));
            Node($"place {place}", PlaceOf(place));
        }
        foreach (var (place, number) in Start.Index())
        {
            var thing = Put(Things[number], Blank.Part(Things[number], width: 150, height: 150), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (thing.Home, thing.Answer) = (place, number);
        }
    }

    private static SKPoint PlaceOf(int place) => new(205 + 170 * place, 580);
}

/// <summary>Six round plates make a picture of the cove. In still water all of it stands there twice, so each looks nearly right on its head.</summary>
public sealed class PlatesBoard : SolvingDesign
{
    /// <summary>Quarter turns still to go, clockwise.</summary>
    private static readonly int[] Left = [2, 1, 2, 3, 2, 1];

    protected override void Arrange()
    {
        Put(Blank.View("painting-plate"));
        var board = Field.Add<DialBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingBg_2Completed", Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        foreach (var (i, turns) in Left.Index())
        {
            var picture = Put($"plate {i}", Blank.Part($"plate-{i}", width: 280, height: 280), new(300 + i % 3 * 330, 270 + i / 3 * 320), takesHits: true);
            picture.IsRound = true;
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Home) = (90, -turns);
        }
    }
}

/// <summary>A clock without hands, and in it a labyrinth. The ball is a swallow's, and wants to be at noon.</summary>
public sealed class NoonBoard : SolvingDesign
{
    private const int Size = 760, Cell = 110, Cells = 5;

    /// <summary>From S to N. Where no line leads stands a wall.</summary>
    private static readonly WayMap Labyrinth = new(new(Size / 2 - 2 * Cell, Size / 2 - 2 * Cell), Cell, Cell, """
        o - o - N - o - o
        |   |   |       |
        o - o   o - o - o
            |   |   |   |
        o   o - o - o - o
        |   |       |
        o - o - o - o - o
        |   |   |   |   |
        o - o - S   o - o
        """);

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingBg_5Completed", Audio(HouseSounds.GearTurns, InterfaceSounds.WoodKnock), Use(HouseSounds.ShipBell));
        var clock = Put("clock", Blank.Part("clock", width: Size, height: Size), new(630, 430), takesHits: true);
        clock.IsRound = true;
        board.Face = clock.Object.Add<Dial>();
        board.Face.StepDegrees = 90;
        for (var node = 0; node < Labyrinth.Places.Count; node++)
        {
            var place = Labyrinth.Places[node];
            clock.Object.Area($"node {node}", SKRectI.Create((int)place.X - 40, (int)place.Y - 40, 80, 80)).Add<Node>().Ways.AddRange(Labyrinth.Ways.Where(way => way.From == node).Select(way => way.To));
            if (node % Cells < Cells - 1 && !Labyrinth.Ways.Contains((node, node + 1)))
                Put($"wall beside {node}", Blank.Part("wall-upright", width: 10, height: Cell), new(place.X + Cell / 2, place.Y), on: clock.Object);
            if (node + Cells < Labyrinth.Places.Count && !Labyrinth.Ways.Contains((node, node + Cells)))
                Put($"wall below {node}", Blank.Part("wall-flat", width: Cell, height: 10), new(place.X, place.Y + Cell / 2), on: clock.Object);
        }
        Put("noon", Blank.Part("XII", width: 70, height: 70), Labyrinth.PlaceOf('N'), on: clock.Object);
        board.Ball = Put("ball", Blank.Part("swallow", width: 60, height: 60), Labyrinth.PlaceOf('S'), on: clock.Object).Object.Add<Token>();
        (board.Ball.Home, board.Ball.Answer) = (Labyrinth.Find('S'), Labyrinth.Find('N'));
    }
}
