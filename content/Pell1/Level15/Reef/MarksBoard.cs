using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Marks on a kitchen door: below each knob a cake, and the more candles, the higher the knob.</summary>
public sealed class MarksBoard : PuzzleDesign
{
    private const int Step = 100;

    private static readonly int[] Candles = [3, 5, 1, 4, 2];

    protected override void Arrange()
    {
        Put(Blank.View("five-cakes"));
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.AudioManager, board.WinSound, board.Step, board.StepSeconds) = ("OnPuzzle3Completed", Audio(InterfaceSounds.BrassLatch), Use(HouseSounds.LockOpens), new(0, Step), 0.25f);
        foreach (var (i, candles) in Candles.Index())
        {
            Put($"cake {i}", Blank.Part($"{candles}-candles", width: 130, height: 90), new(230 + i * 200, 740));
            var rod = Spot($"rod {i}", new(230 + i * 200, 600));
            var knob = Put("knob", Blank.Part($"knob-{i}", width: 110, height: 90), new(50, 50), takesHits: true, on: rod).Object.Add<StepPiece>();
            (knob.Highest, knob.Answer) = (Candles.Length - 1, candles - 1);
        }
    }
}
