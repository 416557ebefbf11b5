using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Opens and closes the close-ups of a level.</summary>
[RunOrder(RunOrder.Framework)]
public class ZoomShotManager : Component
{
    public BaseLevelManager? BaseLevelManager;
    public Action? OnZoomShotOpening, OnZoomShotClosing, OnZoomShotOpenNow, OnZoomShotCloseNow;

    public void SetUpZoomShotManager() { }
    public void LoadZoomShotSaveData() { }
    public virtual void OpenNewZoomShot(int id, float delay = 0, bool showAnimation = true) { }
    public virtual void CloseCurrentZoomShot(float delay = 0, bool showAnimation = true) { }
    public virtual void CloseAllZoomShots(bool showAnimation = true) { }
}
