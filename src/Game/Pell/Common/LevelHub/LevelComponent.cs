using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A part of a level that reaches the rest of it through the hub.</summary>
[RunOrder(RunOrder.Framework)]
public abstract class LevelComponent : Component
{
    /// <summary>A scene may leave it out: a level has one hub.</summary>
    public BaseLevelManager? BaseLevelManager;

    protected BaseLevelManager Hub => BaseLevelManager ??= Find<BaseLevelManager>(includeHidden: true)
        ?? throw new InvalidOperationException($"{this} finds no level hub. Add a BaseLevelManager to the scene.");
}
