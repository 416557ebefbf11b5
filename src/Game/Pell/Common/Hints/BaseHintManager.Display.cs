using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

// How a clue is shown.
public partial class BaseHintManager
{
    /// <summary>Where the hand begins: at the slot of what is needed.</summary>
    [Runtime] public Vector2 InitialPosition { get; set; }

    protected override void Show(HintClueObjects clue)
    {
        clue.IsShown = true;
        if (!Hub.IsInZoomShot && !Hub.IsInInnerPanel && !CanBeSeen(clue))
            Hub.RevertPellScrollRectScale();
        if (guide is not null)
        {
            ShowGuide(guide, clue);
            guide = null;
        }
        else if (clue.HasNewSolvingHint && IsAlternateHint)
        {
            CountSolvingHint(clue);
            OnShowHintTypeSolving(clue);
        }
        else
        {
            ChangeBGIfNeeded(clue);
            AddShownHints(clue.UniqueID);
            ByType(clue,
            [
                OnShowHintTypeBG, OnShowHintTypeZoomShot, OnShowHintTypeInventory, OnShowHintTypeInnerPanel,
                OnShowHintTypeDirectCollect, OnShowHintTypeSolving, OnShowHintTypeCustom,
            ]);
        }
    }

    protected virtual void OnShowHintTypeBG(HintClueObjects clue) => DisplayHintAt(clue.Button);
    protected virtual void OnShowHintTypeZoomShot(HintClueObjects clue) => DisplayHintAt(clue.Button);

    protected virtual void OnShowHintTypeInventory(HintClueObjects clue)
    {
        if (clue.Button is { } goal && DoorTo(goal) is { } door && door != goal)
            DisplayHintAt(door);
        else if (TryPointAtSlot(clue))
            DisplayHandHint(clue);
    }

    protected virtual void OnShowHintTypeInnerPanel(HintClueObjects clue) => TryPointAtSlot(clue);
    protected virtual void OnShowHintTypeDirectCollect(HintClueObjects clue) => DisplayHintAt(clue.Button);

    /// <summary>The lock's page of help.</summary>
    protected virtual void OnShowHintTypeSolving(HintClueObjects clue) =>
        Hub.MainContainerLevelManager!.FindSolvingManager(clue.SolvingHintID)?.ShowSolvingPaidHint();


    /// <summary>A thing in the bag; otherwise the level decides.</summary>
    protected virtual void OnShowHintTypeCustom(HintClueObjects clue)
    {
        if (Hub.BaseHiddenObjectManager is not { HiddenObjectBagManager: { } bag } things || things.HiddenObjects.Find(thing => thing.UniqueID == clue.InventoryObjectUniqueID) is not { } needed)
        {
            DisplayHintAt(clue.Button);
        }
        else if (!bag.IsOpen)
        {
            DisplayHintAt(bag.OpenCloseBagButton);
        }
        else
        {
            InitialPosition = things.SlotOf(needed).Position;
            DisplayHintAt(InitialPosition);
            DisplayHandHint(clue);
        }
    }

    /// <summary>Leads the hand from <see cref="InitialPosition"/> to where the clue lies.</summary>
    public void DisplayHandHint(HintClueObjects clue) => Glide(InitialPosition, clue.Button?.Object.Position ?? Vector2.Zero);

    public void ShowZoomShotCloseButton() => DisplayHintAt(Hub.ZoomShotManager!.ZoomShotFramePanel.closeButton);
    public void ShowInnerPanelCloseButton() => DisplayHintAt(Hub.InnerPanelManager!.InnerPanelFrame.closeButton);

    /// <summary>What lies in a close-up that is shut can't be seen. Then whatever opens that is shown.</summary>
    protected override PushButton DoorTo(PushButton button)
    {
        while (Hub.CloseUps.FirstOrDefault(view => view != Hub.OpenCloseUp && view.Content is { } content && button.Object.IsInside(content)) is { } shut
            && shut.TriggerButton.Exists())
            button = shut.TriggerButton;
        return button;
    }

    /// <summary>A thing that isn't in the bar can't be pointed at.</summary>
    private bool TryPointAtSlot(HintClueObjects clue)
    {
        var slot = Hub.InventoryObjectManager!.FindInventoryObject(clue.InventoryObjectUniqueID)?.InventorySlot;
        if (slot is null or { CurrentSlotIndex: -1 })
            return false;
        Hub.InventoryManager!.ScrollTo(slot.CurrentSlotIndex);
        InitialPosition = slot.Object.Parent!.Position;     // the slot itself may still glide there
        DisplayHintAt(InitialPosition);
        return true;
    }

    // ---- the view

    /// <summary>Brings the player to the background of a clue, out of any close-up, if the way to this clue allows it.</summary>
    public void ChangeBGIfNeeded(HintClueObjects clue)
    {
        if (!IsRedirect)
            return;
        IsRedirect = false;
        var place = HintClueObjects.IndexOf(clue);
        var background = HintBGStartIndex.FindLastIndex(start => start <= place);
        if (background != Hub.CurrentBGIndex)
            Hub.ChangeToBG(background, useEffect: false);
        else if (Hub.IsInZoomShot)
            CloseView(() => Hub.ZoomShotManager!.CloseAllZoomShots(false));
        else if (Hub.IsInInnerPanel)
            CloseView(() => Hub.InnerPanelManager!.CloseCurrentInnerPanel(false));
    }

    private void CloseView(Action close)
    {
        Hub.RevertPellScrollRectScale();
        close();
    }

    /// <summary>In a background that can be zoomed into, what is hinted at may lie outside, or below the bar and the buttons.</summary>
    private static bool CanBeSeen(HintClueObjects clue) =>
        clue is { Button: { } button, HintType: not HintType.Inventory } && PlaceOnScreen(button) switch
        {
            { Y: > 0.2f and < 0.8f, X: > 0.15f and < 0.95f } => true,
            { Y: >= 0.05f and <= 0.2f, X: > 0.25f and < 0.8f } => true,
            { Y: >= 0.8f and <= 0.95f, X: >= 0.3f and <= 0.8f } => true,
            _ => false,
        };
}
