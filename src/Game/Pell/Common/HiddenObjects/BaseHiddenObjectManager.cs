using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The bag of loose things.</summary>
[RunOrder(RunOrder.Framework)]
public class BaseHiddenObjectManager : Component
{
    public BaseLevelManager? BaseLevelManager;
}
