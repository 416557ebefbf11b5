using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Counts the play time of a level.</summary>
[RunOrder(RunOrder.Framework)]
public class TimerManager : Component
{
    public BaseLevelManager? BaseLevelManager;
}
