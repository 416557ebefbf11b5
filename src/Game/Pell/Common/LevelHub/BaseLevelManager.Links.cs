using BrindleCove.Engine;

namespace Pell_Common;

public sealed partial class BaseLevelManager
{
    /// <summary>Looks up each manager that the scene left out, and tells it whose it is.</summary>
    private void LinkManagers()
    {
        Link(ref ZoomShotManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref InventoryObjectManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref AnimationManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref InnerPanelManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref TaskManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref TimerManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref ProgressManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref AlphaTextManager);
        Link(ref MainContainerLevelManager, found => found.BaseLevelManager = this, isNeeded: true);
        Link(ref BaseHintManager, found => found.BaseLevelManager = this);
        Link(ref InventoryManager);
        Link(ref BaseHiddenObjectManager, found => found.BaseLevelManager = this);
        Link(ref SolvingHintPanelManager);
        Link(ref DropRules, found => found.BaseLevelManager = this);
        Link(ref Remarks, found => found.BaseLevelManager = this);
        Link(ref RoomNews, found => found.BaseLevelManager = this);
    }

    private void Link<T>(ref T? manager, Action<T>? found = null, bool isNeeded = false) where T : Component
    {
        if (manager.Exists())
            return;
        manager = Find<T>(includeHidden: true);
        if (manager is not null)
            found?.Invoke(manager);
        else if (isNeeded)
            throw new InvalidOperationException($"The level '{CurrentLevelName}' has no {typeof(T).Name}. Add one to its scene.");
    }
}
