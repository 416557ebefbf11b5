using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The telephone that shows the tasks of a level.</summary>
[RunOrder(RunOrder.Framework)]
public class TaskManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public void LoadTaskSaveData() { }
}
