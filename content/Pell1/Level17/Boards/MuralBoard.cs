using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Twelve feathers, and no two that touch have the same colour. Five have kept theirs, and only one way fits.</summary>
public sealed class MuralBoard : PuzzleDesign
{
    private const int Columns = 4, Size = 170;

    /// <summary>Blue, pink and yellow, row by row. Capitals have kept their colour.</summary>
    private const string Feathers = "PbpYbybpYPYb";

    private static readonly string[] Looks = ["bleached", "blue", "pink", "yellow"];

    protected override void Arrange()
    {
        Put(Blank.View("bird-without-colours"));
        var board = Field.Add<CycleCells>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Bg3PuzzleCompleted", Audio(InterfaceSounds.SmallClick, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        foreach (var (i, colour) in Feathers.Index())
        {
            var feather = Touchable($"feather {i}", new(340 + i % Columns * 190, 220 + i / Columns * 190), Size, Size).Add<CycleCell>();
            feather.Looks = [.. Looks.Select(look => Put(look, Blank.Part($"feather-{look}", width: Size, height: Size), new(Size / 2f, Size / 2f), on: feather.Object))];
            feather.Answer = Array.FindIndex(Looks, look => look[0] == char.ToLowerInvariant(colour) && look != Looks[0]);
            if (char.IsUpper(colour))
                feather.Home = feather.Answer;
            else
                feather.Object.Add<CellSwitch>().Cells = [feather];
        }
    }
}
