using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>What can be collected in a level, and what was.</summary>
[RunOrder(RunOrder.Framework)]
public class InventoryObjectManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public void SetUpInventoryObjectManager() { }
    public void LoadInventoryObjectSaveData() { }
}
