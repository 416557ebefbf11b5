using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The steps by which a level changes: taps, drops, and what follows by itself.</summary>
[RunOrder(RunOrder.Framework)]
public class AnimationManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public void SetUpAnimationManager() { }
    public void LoadAnimationSaveData() { }
}
