using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_5;

/// <summary>Six keys on the laptop, one for each place where the ship has been.</summary>
public sealed class ButtonSolving : OrderBoard
{
    public ButtonSolving() => Marker = "ProcesHasCompleted";

    /// <summary>The stops of the journey, as far as they were told.</summary>
    public List<Drawable> Stops = [];

    protected override void Changed()
    {
        for (var i = 0; i < Stops.Count; i++)
            Stops[i].Opacity = IsWon || i < Count ? 1 : 0;
    }
}
