using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Feathers, wool, slippers, pillows: each crate goes to its sign.</summary>
public sealed class CargoBoard : PuzzleDesign
{
    private const float Cell = 140;

    private static readonly WayMap Floor = WayMap.Cells(new(280, 150), Cell, "....##", "#4##.c", ".3##d#", "#.##b.", "12...a");

    protected override void Arrange()
    {
        Put(Blank.View("hold-from-above"));
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.FindsItsWay) = ("OnPuzzle2BG3Completed", Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens), true);
        Nodes(Floor, Cell, Blank.Part("free-place", width: 60, height: 60));
        foreach (var (i, sign) in "abcd".Index())
            Put($"sign {sign}", Blank.Part($"sign-{i + 1}", width: 120, height: 120), Floor.PlaceOf(sign));
        foreach (var (i, sign) in "abcd".Index())
        {
            var crate = Put($"crate {i + 1}", Blank.Part($"crate-{i + 1}", width: 100, height: 100), Floor.PlaceOf((char)('1' + i)), takesHits: true).Object.Add<Walker>();
            (crate.Home, crate.Answer) = (Floor.Find((char)('1' + i)), Floor.Find(sign));
        }
    }
}
