using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Finds what the player can do next, and points at it.</summary>
[RunOrder(RunOrder.Framework)]
public class BaseHintManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public virtual void LoadFromSaveData() { }
    public virtual void HideHintMarker() { }
    public void OnHint() { }
    public virtual void OnHintObjectAnimation(int id) { }
    public virtual void OnHintObjectInnerPanel(int id) { }
}
