using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_5;

/// <summary>Six keys on the laptop, one for each place where the ship has been.</summary>
public sealed class ButtonSolving : OrderBoard
{
    public ButtonSolving() => Marker = "ProcesHasCompleted";
}
