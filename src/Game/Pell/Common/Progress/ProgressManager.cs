using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>How much of a level is done.</summary>
[RunOrder(RunOrder.Framework)]
public class ProgressManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public void InitLevelProgress() { }
    public void SetProgressPercent() { }
}
