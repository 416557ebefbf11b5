using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Connects a level to the game manager of its chapter.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class MainContainerLevelManager : Component
{
    public BaseLevelManager? BaseLevelManager;
}
