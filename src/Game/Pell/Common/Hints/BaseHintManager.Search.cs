using BrindleCove.Engine;

namespace Pell_Common;

// Which clue comes next.
public partial class BaseHintManager
{
    /// <summary>Guides, by their places in this list.</summary>
    public List<HintOrderConfiguration> dynamicOrderList = [];

    /// <summary>Guides come, and the help for locks changes.</summary>
    public bool IsAlternateHint;

    private HintOrderConfiguration? guide;

    /// <summary>The first open clue from the shown background on. What lies before it has its time when the player is there.</summary>
    public HintClueObjects? GetCurrentHintInOrder() => GetCurrentHintInOrder(Hub.CurrentBGIndex);

    public HintClueObjects? GetCurrentHintInOrder(int BGIndex) =>
        HintClueObjects.Skip(HintBGStartIndex[BGIndex]).FirstOrDefault(clue => !clue.IsCompleted);

    public void ShowPopUpHint(HintClueObjects? clue, bool isRedirect)
    {
        IsRedirect = isRedirect;
        ShowPopUpHint(clue);
    }

    protected override void Passed(HintClueObjects clue) => SelectedHint = clue;

    protected override void ShowHint()
    {
        guide = null;
        // A search that is under way may have come by clues of other views.
        if (!IsUnderWay && Hub.OpenCloseUp is { } view && (SelectedHint is null || !IsAbout(SelectedHint, view)))
            SelectedHint = ClueOf(view);
        if (Hub.IsInZoomShot)
            ShowZoomShotHint();
        else if (Hub.IsInInnerPanel)
            ShowInnerPanelHint();
        else
            ShowBGHint();
    }

    /// <summary>
    /// Who has come to a view in another way than by a touch on its clue is busy with it all the same: back from an inner view, or by a
    /// step that has opened it.
    /// </summary>
    private HintClueObjects? ClueOf(CloseUp view) => HintClueObjects.FindLast(clue => clue.CanClick && Opens(clue, view));

    protected static bool Opens(HintClueObjects clue, CloseUp view) =>
        clue.Button is { } button ? button == view.TriggerButton : view is InnerPanels panel && panel.InnerPanelHintID == clue.UniqueID;

    /// <summary>The clue opens the view, lies in it, or leads on to something in it.</summary>
    private bool IsAbout(HintClueObjects clue, CloseUp view) =>
        Opens(clue, view) || LiesIn(clue, view) || GetHintClueObject(clue.NextHintID) is { } next && LiesIn(next, view);

    protected bool LiesIn(HintClueObjects clue, CloseUp view) => view.Content is { } content && PlaceOf(clue)?.IsInside(content) == true;

    /// <summary>Where a clue is answered; nowhere, if it stands for a thing in the bar.</summary>
    protected SceneObject? PlaceOf(HintClueObjects clue) => clue.Button.Exists() ? clue.Button.Object : clue.HintType == HintType.Solving
        ? Hub.MainContainerLevelManager!.FindSolvingManager(clue.SolvingHintID)?.Object
        : null;

    protected virtual void ShowBGHint()
    {
        if (GetCurrentHintInOrder() is not { } clue)
            return;
        HintIndex = clue.UniqueID;
        if (!TryDetour(clue))
            ShowUseOrSearch(clue);
    }

    protected virtual void ShowZoomShotHint() => ShowWhatFollows(ShowZoomShotCloseButton,
    [
        ZoomShotHintTypeBG, ZoomShotHintTypeZoomShot, ZoomShotHintTypeInventory, ZoomShotHintTypeInnerPanel,
        ZoomShotHintTypeDirectCollect, ZoomShotHintTypeSolving, ZoomShotHintTypeCustom,
    ]);

    protected virtual void ShowInnerPanelHint() => ShowWhatFollows(ShowInnerPanelCloseButton,
    [
        InnerPanelHintTypeBG, InnerPanelHintTypeZoomShot, InnerPanelHintTypeInventory, InnerPanelHintTypeInnerPanel,
        InnerPanelHintTypeDirectCollect, InnerPanelHintTypeSolving, InnerPanelHintTypeCustom,
    ]);

    private void ShowWhatFollows(Action showCloseButton, Action<HintClueObjects>[] byType)
    {
        if (SelectedHint is { CanClick: false })
            return;
        if (SelectedHint is not { IsClose: false } origin)
            showCloseButton();
        else if (GetHintClueObject(origin.NextHintID) is { } next && !TryDetour(next))
            ByType(next, byType);
    }

    private static void ByType(HintClueObjects clue, Action<HintClueObjects>[] actions)
    {
        if (clue.HintType != HintType.Nothing)
            actions[clue.HintType - HintType.BG](clue);
    }

    // ---- what follows in a close-up, by its type

    protected virtual void ZoomShotHintTypeBG(HintClueObjects clue) => ShowPopUpHint(clue, true);
    protected virtual void ZoomShotHintTypeZoomShot(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void ZoomShotHintTypeInventory(HintClueObjects clue) => ShowUseOrSearch(clue);
    protected virtual void ZoomShotHintTypeInnerPanel(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void ZoomShotHintTypeDirectCollect(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void ZoomShotHintTypeSolving(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void ZoomShotHintTypeCustom(HintClueObjects clue) => ShowPopUpHint(clue);

    protected virtual void InnerPanelHintTypeBG(HintClueObjects clue) => ShowPopUpHint(clue, true);
    protected virtual void InnerPanelHintTypeZoomShot(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void InnerPanelHintTypeInventory(HintClueObjects clue) => ShowUseOrSearch(clue);
    protected virtual void InnerPanelHintTypeInnerPanel(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void InnerPanelHintTypeDirectCollect(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void InnerPanelHintTypeSolving(HintClueObjects clue) => ShowPopUpHint(clue);
    protected virtual void InnerPanelHintTypeCustom(HintClueObjects clue) => ShowPopUpHint(clue);

    /// <summary>Who hasn't found what is needed for a clue is sent to look for it.</summary>
    private void ShowUseOrSearch(HintClueObjects clue)
    {
        if (clue.IsCompleted || clue.HintType != HintType.Inventory ||
            Hub.InventoryObjectManager!.FindInventoryObject(clue.InventoryObjectUniqueID) is not { CurrentCount: 0 })
            ShowPopUpHint(clue);
        else
            ShowPopUpHint(clue.RedirectHintID == -1 ? GetCurrentHintInOrder() : GetHintClueObject(clue.RedirectHintID), true);
    }

    // ---- clues that come before another

    private bool TryDetour(HintClueObjects clue)
    {
        if (clue is { UseRedirectHints: true, RedirectHints.Count: > 0 })
            ShowAutoRedirectHint(clue);
        else if (clue is { UseCustomRedirectHints: true, CustomRedirectHints.Count: > 0 })
            ShowAutoCustomRedirectHint(clue);
        else if (IsAlternateHint && clue is { HasNewHint: true, HintOrderConfigShowingID.Count: > 0 })
            ShowNewHint(clue);
        else
            return false;
        return true;
    }

    protected virtual void ShowAutoRedirectHint(HintClueObjects clue)
    {
        if (clue.RedirectHints.Find(other => IsOpen(other.HintID)) is { } first)
            ShowPopUpHint(GetHintClueObject(first.HintID), first.IsRedirect);
        else
            ShowPopUpHint(clue);
    }

    protected virtual void ShowAutoCustomRedirectHint(HintClueObjects clue)
    {
        if (clue.CustomRedirectHints.Find(other => IsOpen(other.CheckHintID)) is { } first)
            ShowPopUpHint(GetHintClueObject(first.RedirectHintID), first.IsRedirect);
        else
            ShowPopUpHint(clue);
    }

    protected virtual void ShowNewHint(HintClueObjects clue)
    {
        guide = clue.HintOrderConfigShowingID.Select(dynamicOrderList.ElementAtOrDefault).FirstOrDefault(
            guide => guide is not null && IsOpen(guide.CheckHintID) && GetHintClueObject(guide.RedirectID) is { IsOpenedZS: false });
        ShowPopUpHint(guide is null ? clue : GetHintClueObject(guide.RedirectID));
    }

    protected internal bool IsOpen(int id) => GetHintClueObject(id) is { IsCompleted: false };
}
