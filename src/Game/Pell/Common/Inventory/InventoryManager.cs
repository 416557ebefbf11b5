using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The bar that holds collected things.</summary>
[RunOrder(RunOrder.Framework)]
public class InventoryManager : Component
{
    public BaseLevelManager? BaseLevelManager;
}
