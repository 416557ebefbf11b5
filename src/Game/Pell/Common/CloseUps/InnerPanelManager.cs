using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Opens and closes the panels that belong to things in the bar.</summary>
[RunOrder(RunOrder.Framework)]
public class InnerPanelManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public void SetUpInnerPanelManager() { }
    public void LoadInnerShotSaveData() { }
    public virtual void OpenNewInnerPanel(int id, float delay = 0, bool showAnimation = true) { }
    public virtual void CloseCurrentInnerPanel(float delay = 0, bool showAnimation = true) { }
}
