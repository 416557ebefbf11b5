using Pell_Common.LevelKit;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Cogs whose marks must all point up.</summary>
public sealed class TurningCogs : DialBoard
{
    public TurningCogs() => Marker = KeepersHutLevel.ClockworkRuns;
}
