using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.KeepersHut;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The works that turn the lamp: three cogs out of place.</summary>
public sealed class Clockwork : PuzzleDesign
{
    /// <summary>Quarter turns to the right that each cog stands at in the beginning.</summary>
    private static readonly int[] AtFirst = [2, 1, 1];

    protected override void Arrange()
    {
        var board = Field.Add<TurningCogs>();
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.SmallClick), Use(HouseSounds.GearTurns));
        for (var i = 0; i < AtFirst.Length; i++)
        {
            var cog = Put($"cog {i}", HutPaintings.Cog, new(300 + i * 330, 430), takesHits: true).Object.Add<Cog>();
            (cog.StepDegrees, cog.Home) = (90, AtFirst[i]);
        }
        board.Shine = Halo(new(630, 430), 1100);
    }
}
