using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_18;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Five rows of brass birds. The first and the last of a row want nobody above or below them.</summary>
public sealed class WiresBoard : PuzzleDesign
{
    private const int Column = 70, Size = 64;

    /// <summary>Where the birds of a row sit beside its first one, where that one begins and ends, and how far it can go.</summary>
    private static readonly (int[] Birds, int Home, int Answer, int Highest)[] Rows =
        [([0, 3, 5], 7, 4, 7), ([0, 2, 3], 4, 0, 9), ([0, 1, 4, 5], 7, 6, 7), ([0, 1, 4], 4, 1, 8), ([0, 2, 4], 7, 8, 8)];

    protected override void Arrange()
    {
        Put(Blank.View("five-wires"));
        var board = Field.Add<ChainMoveManager>();
        (board.Step, board.StepSeconds, board.AudioManager, board.WinSound) = (new(Column, 0), 0.25f, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        foreach (var (number, (birds, home, answer, highest)) in Rows.Index())
        {
            var y = 170 + number * 130;
            var wire = Spot($"wire {number}", new(210 + birds[^1] * Column / 2f, y));
            var row = Put("birds", Flock(number, birds), new(50, 50), takesHits: true, on: wire).Object;
            row.Box!.Anchor(0.5f, 0.5f).Offset = default;
            var piece = row.Add<BirdRow>();
            (piece.Birds, piece.Home, piece.Answer, piece.Highest) = ([.. birds], home, answer, highest);
            piece.Ruffled = [.. new[] { 0, birds[^1] }.Select(bird => Unlit($"ruffled {bird}", Blank.Part("ruffled", width: 40, height: 20), new(bird * Column + Size / 2f, Size / 2f), row))];
            Button(Knobs.Arrow($"wire-left-{number}", 60, 270), new(100, y)).Clicked.Calls(piece.Down);
            Button(Knobs.Arrow($"wire-right-{number}", 60, 90), new(1170, y)).Clicked.Calls(piece.Up);
        }
    }

    private static Painting Flock(int number, int[] birds) => Cutout.Of($"birds-{number}", birds[^1] * Column + Size, Size, p =>
    {
        foreach (var bird in birds)
            p.Ball(bird * Column + Size / 2f, Size / 2f, Size * 0.4f, Material.Brass);
    });
}
