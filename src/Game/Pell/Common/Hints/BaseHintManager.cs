using BrindleCove.Engine;
using UTF;

namespace Pell_Common;

/// <summary>
/// The hints of a level. On a background it shows the first clue that is open there or further on; in a close-up, what follows
/// from the clue that the player has touched last. Each level may bend these rules at any place.
/// </summary>
public partial class BaseHintManager : HintGuide
{
    /// <summary>Where the clues of each background begin in the list, and at the end its length.</summary>
    public List<int> HintBGStartIndex = [];

    /// <summary>Further buttons that close a view.</summary>
    public List<PushButton> ExtraButtons = [];

    /// <summary>Buttons that take the marker away.</summary>
    public List<PushButton> HideHintButtons = [];

    /// <summary>The clue that the player is busy with: in a close-up, hints follow from it.</summary>
    [Runtime] public HintClueObjects? SelectedHint { get; set; }

    /// <summary>The next clue may change the background for its sake, or close what is open.</summary>
    [Runtime] public bool IsRedirect { get; set; }

    protected override int Worth => BasePellCommonClass.LEVEL_HINT_GOLD_COIN_COUNT;

    protected override void Created()
    {
        SaveManager.LoadHintData(Hub.GetFolderName());
        foreach (var id in ShownHints?.values ?? [])
            GetHintClueObject(id)?.IsShown = true;
    }

    protected override void Started()
    {
        base.Started();
        Hub.ZoomShotManager?.ZoomShotFramePanel.closeButton?.Clicked.Add(OnCloseButtonClicked);
        Hub.InnerPanelManager?.InnerPanelFrame.closeButton?.Clicked.Add(OnCloseButtonClicked);
        ExtraButtons.ForEach(button => button.Clicked.Add(OnCloseButtonClicked));
        HideHintButtons.ForEach(button => button.Clicked.Add(HideHintGameObject));
        BtnClosePopup?.Clicked.Add(DeactivateHintDisplay);
        HintClueObjects.ForEach(clue => clue.IsFreeHint = false);
    }

    public override void OnClickHintButton()
    {
        if (!Hub.CanShowHint)
            return;
        // A search that found nothing may have left it.
        IsRedirect &= IsUnderWay;
        base.OnClickHintButton();
    }

    protected override void Pay()
    {
        base.Pay();
        UtilityClass.AnalyticsHintCash();
    }

    /// <summary>A view was closed, and what the player was busy with in it is over.</summary>
    protected virtual void OnCloseButtonClicked() => GoBackTo(null);

    protected void GoBackTo(HintClueObjects? clue)
    {
        HideHintGameObject();
        (SelectedHint, IsShowingHint, IsRedirect) = (clue, false, false);
    }

    // ---- the player does it

    public override void OnHintObjectClicked(HintClueObjects clue)
    {
        if (!clue.CanClick)
            return;
        HideHintGameObject();
        SelectedHint = clue;
        if (clue.IsLast)
            CompleteGivenHints(clue.UniqueID);
        OnObjectHintCompleted(clue);
    }

    /// <summary>A step with this clue plays.</summary>
    public virtual void OnHintObjectAnimation(int id) => Answer(id);

    /// <summary>A panel with this clue has opened.</summary>
    public virtual void OnHintObjectInnerPanel(int id) => Answer(id);

    /// <summary>A puzzle or a lock with this clue is solved.</summary>
    public virtual void OnHintObjectSolved(int id) => Answer(id);

    protected virtual void OnObjectHintCompleted(HintClueObjects clue) { }

    private void Answer(int id)
    {
        if (GetHintClueObject(id) is { } clue)
            OnHintObjectClicked(clue);
    }

    /// <summary>Finishes the step of a clue for good.</summary>
    public void CompleteGivenHints(int id)
    {
        if (GetHintClueObject(id) is not { } clue)
            return;
        CompleteStep(clue);
        AddCompletedHints(id);
    }
}
