using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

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
