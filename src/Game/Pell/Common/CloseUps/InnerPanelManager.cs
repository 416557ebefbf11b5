using System.Numerics;

namespace Pell_Common;

/// <summary>The panels that pop up over the scene, here at once and without a sound.</summary>
public partial class InnerPanelManager : CloseUpManager<InnerPanels>
{
    /// <summary>Leads back to the close-up from which the player has opened the panel.</summary>
    private Action? bringBack;

    public List<InnerPanels> InnerPanels = [];
    public InnerPanelFrame InnerPanelFrame = new();

    /// <summary>Played without the level's sound manager: closing, opening.</summary>
    public AudioManager? InnerPanelAudioManager;

    public InnerPanels? OpenedInnerPanel => OpenView;

    protected override List<InnerPanels> Views => InnerPanels;
    protected override CloseUpFrame SharedFrame => InnerPanelFrame;
    protected override List<JSONIntKeyListValue> SeenClues => SaveManager.LevelData.JSONInnerClickEnable;

    public InnerPanels? FindInnerPanel(int uniqueID) => FindView(uniqueID);
    public InnerPanels? FindInnerPanel(string name) => InnerPanels.Find(panel => panel.Name == name);

    // ---- set-up and restore, by the hub

    public void SetUpInnerPanelManager() => SetUp();
    public void LoadInnerShotSaveData() => RestoreClues();

    // ---- opening and closing

    public void OpenNewInnerPanel(int innerPanelUniqueID) => OpenSoon(innerPanelUniqueID, null, true);
    public void OpenNewInnerPanel(int innerPanelUniqueID, float delayTime) => OpenSoon(innerPanelUniqueID, delayTime, true);
    public void OpenNewInnerPanel(int innerPanelUniqueID, bool CanUseAnim) => OpenSoon(innerPanelUniqueID, 0, CanUseAnim);

    public void OpenNewInnerPanel(int innerPanelUniqueID, float delayTime, bool CanUseAnim) =>
        OpenSoon(innerPanelUniqueID, delayTime, CanUseAnim);

    /// <summary>The player looks at a thing from the bar. When he shuts the panel, he is where he was.</summary>
    public void LookInto(int innerPanelUniqueID)
    {
        if (FindView(innerPanelUniqueID) is { } panel)
            TriggerClicked(panel);
    }

    public void CloseCurrentInnerPanel() => Close(animate: true);

    /// <summary>Another one that is open by then stays.</summary>
    public void CloseCurrentInnerPanel(float delayTime)
    {
        var panel = OpenView;
        CloseLater(delayTime, () =>
        {
            if (OpenView == panel)
                Close(animate: true);
        });
    }

    public void CloseCurrentInnerPanel(bool CanUseAnim) => Close(CanUseAnim);

    // ---- what they hold

    public void OnInnerPanelProcessed(int innerPanelUniqueID, bool CallOnNext) => TakePiece(FindView(innerPanelUniqueID), CallOnNext);

    /// <summary>Finishes a panel that has a trigger, whatever is left in it.</summary>
    public void OnInnerPanelCompleted(int innerPanelUniqueID)
    {
        if (FindView(innerPanelUniqueID) is { TriggerButton: not null } panel)
            Finish(panel, goesOn: true);
    }

    // ---- views of this kind

    protected override void TriggerClicked(InnerPanels panel)
    {
        if (!panel.CanClick || panel == OpenView)
            return;
        var back = Hub.IsInZoomShot ? Hub.ZoomShotManager!.PutAside()
            : OpenView is { InventoryObjectUniqueID: -1 } open ? ReturnTo(open, bringBack)
            : bringBack;
        OpenOver(panel, animate: true);
        bringBack = back;
    }

    private Action ReturnTo(InnerPanels panel, Action? further) => () =>
    {
        OpenOver(panel, animate: false);
        bringBack = further;
    };

    protected override Vector2? StartOf(InnerPanels panel) => null;
    protected override Vector2? EndOf(InnerPanels panel) => null;
    protected override void SetIsOpen(bool value) => Hub.SetIsInInnerPanel(value);

    protected override void Opening(bool isAnimated)
    {
        if (isAnimated)
            PellAudioManager.Play(static sounds => sounds.PlayInnerPanelOpenSound(), InnerPanelAudioManager, 1);
    }

    protected override void HasClosed(bool byPlayer)
    {
        var back = (byPlayer || isWorkDone) && OpenView is null && !Hub.IsInZoomShot ? bringBack : null;
        (bringBack, isWorkDone) = (null, false);
        back?.Invoke();
    }

    protected override void PlayCloseSound() =>
        PellAudioManager.Play(static sounds => sounds.PlayInnerPanelCloseSound(), InnerPanelAudioManager, 0);

    protected override void HasOpened(InnerPanels panel, bool hasGrown)
    {
        panel.OnInnerPanelOpened.Raise();
        Hub.ZoomShotFullyOpened();
    }

    private void OpenOver(InnerPanels panel, bool animate)
    {
        if (!panel.CanClick || panel == OpenView)
            return;
        if (Hub.IsInZoomShot)
            Hub.ZoomShotManager!.CloseAllZoomShots(false);
        if (OpenView is not null)
            Close(animate: false);
        if (panel.InnerPanelHintID != -1)
            Hub.BaseHintManager?.OnHintObjectInnerPanel(panel.InnerPanelHintID);
        Open(panel, animate);
    }

    private void OpenSoon(int id, float? delay, bool animate)
    {
        if (FindView(id) is not { } panel)
            return;
        if (delay is { } seconds)
            Await(seconds, () => OpenOver(panel, animate));
        else
            OpenOver(panel, animate);
    }
}
