using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A swallow over red mountains, in twelve round pieces.</summary>
public sealed class SwallowBoard : PuzzleDesign
{
    /// <summary>Which piece lies at each place, by rows.</summary>
    private static readonly int[] Start = [0, 6, 2, 1, 4, 9, 3, 7, 8, 10, 5, 11];

    protected override void Arrange()
    {
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG3PuzzleCompleted", Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        Put(Blank.View("swallow-plate"));
        for (var place = 0; place < Start.Length; place++)
            Node($"place {place}", PlaceOf(place));
        foreach (var (place, number) in Start.Index())
        {
            var piece = Put($"piece {number}", Blank.Part($"swallow-{number}", width: 190, height: 190), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (piece.Home, piece.Answer) = (place, number);
        }
    }

    private static SKPoint PlaceOf(int place) => new(330 + place % 4 * 200, 230 + place / 4 * 200);
}
