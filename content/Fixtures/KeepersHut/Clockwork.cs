using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.KeepersHut;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The works that turn the lamp: three cogs out of place, each of which takes its right neighbour along.</summary>
public sealed class Clockwork : PuzzleDesign
{
    /// <summary>Quarter turns to the right that each cog stands at in the beginning.</summary>
    private static readonly int[] AtFirst = [2, 1, 1];

    protected override void Arrange()
    {
        var board = Field.Add<TurningCogs>();
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.SmallClick), Use(HouseSounds.GearTurns));
        var cogs = AtFirst.Select((_, i) => Put($"cog {i}", HutPaintings.Cog, new(300 + i * 330, 430), takesHits: true)
            .Object.Add<Dial>())
            .ToList();
        for (var i = 0; i < cogs.Count; i++)
            (cogs[i].StepDegrees, cogs[i].Home, cogs[i].Takes) = (90, AtFirst[i], [.. cogs.Skip(i + 1).Take(1)]);
        board.Shine = Halo(new(630, 430), 1100);
    }
}
