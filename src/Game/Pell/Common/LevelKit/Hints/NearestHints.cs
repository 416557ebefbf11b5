using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>
/// Hints for a level that can be played in any order. The button looks for the nearest deed that can be done now, and shows the next
/// touch on the road to it. Whether something can be done the scene tells by itself: a thing is needed, a step isn't due, a clue of a lock
/// wasn't seen. What else comes first, a hint names.
/// </summary>
public class NearestHints : LevelHints
{
    private Roads Roads => field ??= new(Hub);

    protected override void Rules() { }

    // Tables may still decide otherwise.
    protected override void ShowBGHint() => Decide(Background, Hub.CurrentBGIndex, ShowNextDeed);
    protected override void ShowZoomShotHint() => Decide(ZoomShot, Selected, ShowNextDeed);
    protected override void ShowInnerPanelHint() => Decide(InnerPanel, Selected, ShowNextDeed);

    /// <summary>A touch before its turn leaves the deed to be done.</summary>
    public override void OnHintObjectClicked(HintClueObjects clue)
    {
        if (StepOf(clue) is not { AnimationTriggerType: AnimationTriggerType.Clicking, IsDone: false })
            base.OnHintObjectClicked(clue);
    }

    protected void ShowNextDeed()
    {
        Roads.LookAgain();
        var deeds = Deeds;
        if (deeds.Count == 0 && HintClueObjects.Exists(IsDeed))
        {
            HintClueObjects.Where(WasForgotten).ToList().ForEach(static clue => clue.IsCompleted = false);
            deeds = Deeds;
        }
        // Nobody is sent to what lies in the dark, or to begin what has to be left half done, unless there is nothing else.
        foreach (var isBetter in new[] { IsFree, CanBeFinished })
        {
            if (deeds.Where(isBetter).ToList() is { Count: > 0 } better)
                deeds = better;
        }
        if (Hub.OpenCloseUp is { } view)
            ShowInView(view, deeds);
        else if (deeds.MinBy(Distance) is { } next)
            ShowFromRoom(next);
    }

    private void ShowInView(CloseUp view, List<HintClueObjects> deeds)
    {
        foreach (var deed in deeds)
        {
            var views = ViewsTo(deed);
            if (views.IndexOf(view) is var at and not -1)
            {
                if (at == views.Count - 1)
                    ShowDeed(deed);
                else
                    ShowOpening(views[at + 1]);
                return;
            }
        }
        if (view is ZoomShots)
            ShowZoomShotCloseButton();
        else
            ShowInnerPanelCloseButton();
    }

    private void ShowFromRoom(HintClueObjects deed)
    {
        if (RoomOf(deed) is var room and not -1 && room != Hub.CurrentBGIndex)
        {
            var way = Roads.WaysTo(room)![0].Get<PushButton>()!;
            if (Roads.ViewsTo(way.Object) is [{ } around, ..])
                ShowOpening(around);
            else
                Show(HintClueObjects.Find(clue => clue.Button == way), way);
        }
        else if (ViewsTo(deed) is [var first, ..])
        {
            ShowOpening(first);
        }
        else
        {
            ShowDeed(deed);
        }
    }

    private void ShowDeed(HintClueObjects deed)
    {
        if (deed.HintType == HintType.Solving)
            ZoomShotHintTypeSolving(deed);
        else
            ShowPopUpHint(deed);
    }

    private void ShowOpening(CloseUp view)
    {
        var clue = HintClueObjects.Find(clue => Opens(clue, view) && !clue.IsCompleted);
        if (view.TriggerButton.Exists())
            Show(clue, view.TriggerButton);
        else if (clue is not null)
            ShowPopUpHint(clue);
        else if (view is InnerPanels panel)
            OnShowHintTypeInnerPanel(new() { InventoryObjectUniqueID = panel.InventoryObjectUniqueID });
    }

    /// <summary>Authors needn't write a hint for each way and each close-up.</summary>
    private void Show(HintClueObjects? clue, PushButton button)
    {
        if (clue is { IsCompleted: false })
            ShowPopUpHint(clue);
        else
            DisplayHintAt(button);
    }

    // ---- what there is to do

    /// <summary>All that can be done now.</summary>
    private List<HintClueObjects> Deeds => [.. HintClueObjects.Where(IsDeed).Where(CanBeDone).Where(CanBeReached)];

    /// <summary>
    /// It was called done, perhaps by an earlier version, and its piece still lies there, or its step is still due. Such a hint is looked
    /// for only when the others lead nowhere.
    /// </summary>
    private bool WasForgotten(HintClueObjects clue) => clue.IsCompleted && CanBeReached(clue) && (StepOf(clue) is { } step ? !step.IsDone && IsDue(step)
        : clue.Button.Exists() && Hub.InventoryObjectManager!.InventoryObject.Exists(thing => thing.Collectables.Exists(piece => !piece.IsCollected && piece.TriggerButton == clue.Button)));

    /// <summary>Ways, and views with more in them, are only the road to something.</summary>
    private bool IsDeed(HintClueObjects clue) => !clue.IsCompleted && clue.HintType != HintType.Nothing && clue.Button?.Object.Get<Passage>() is not { To: not -1 }
        && DeedsBehind(clue).Count == 0;

    /// <summary>What there is to do in the view that a clue opens, unless it is opened to be looked at.</summary>
    private List<HintClueObjects> DeedsBehind(HintClueObjects clue) =>
        clue.IsClose || OpenedBy(clue) is not { } view ? [] : HintClueObjects.FindAll(other => LiesIn(other, view));

    /// <summary>Nobody needs to say that a view is done with: it is when all in it is.</summary>
    private bool IsLeft(HintClueObjects? clue) => clue is { IsCompleted: false } && (DeedsBehind(clue) is not { Count: > 0 } deeds || deeds.Exists(IsLeft));

    private CloseUp? OpenedBy(HintClueObjects clue) => Roads.FindView(view => Opens(clue, view));

    private bool CanBeDone(HintClueObjects clue) => !clue.RedirectHints.Exists(other => IsLeft(GetHintClueObject(other.HintID))) && clue.HintType switch
    {
        HintType.Inventory => Roads.IsInBar(clue.InventoryObjectUniqueID) && (StepOf(clue) is not { } step || IsDue(step)),
        HintType.InnerPanel => Roads.IsInBar(clue.InventoryObjectUniqueID),
        HintType.Solving => Hub.MainContainerLevelManager!.FindSolvingManager(clue.SolvingHintID) is { } solving
            && (solving.Rules<BaseNumberSolving>()?.IsAllCluesViewed ?? solving.CanShowSolvingCanvas),
        _ => StepOf(clue) is not { } step || IsDue(step),
    };

    private bool CanBeReached(HintClueObjects clue) => clue.HintType == HintType.InnerPanel && !clue.Button.Exists()
        || PlaceOf(clue) is { } place && Roads.IsThere(place) && Roads.ViewsTo(place) is not null && Roads.WaysTo(Roads.RoomOf(place)) is not null;

    private bool IsFree(HintClueObjects clue) => (clue.HintType is HintType.Inventory or HintType.Solving || PlaceOf(clue) is not { } place || !Roads.IsCovered(place))
        && ViewsTo(clue).TrueForAll(view => !view.TriggerButton.Exists() || !Roads.IsCovered(view.TriggerButton.Object));

    private bool CanBeFinished(HintClueObjects clue) => StepOf(clue) is not { } next || SequenceOf(next) is not { FollowOrder: true } sequence
        || sequence.AnimationTypes.TrueForAll(step => step.IsDone || step.InventoryUniqueID == -1 || Roads.IsInBar(step.InventoryUniqueID));

    private bool IsDue(AnimationType step) =>
        step is { CanClick: true } or { CanDragDrop: true } && SequenceOf(step)?.FindStep(due => due == step) is not null;

    private AnimationType? StepOf(HintClueObjects clue) => Hub.AnimationManager!.Animations.SelectMany(sequence => sequence.AnimationTypes)
        .FirstOrDefault(step => step.HintUniqueID == clue.UniqueID || clue.Button.Exists() && step.TriggerButton == clue.Button);

    private Animations? SequenceOf(AnimationType step) => Hub.AnimationManager!.Animations.Find(sequence => sequence.AnimationTypes.Contains(step));

    // ---- where it is

    private List<CloseUp> ViewsTo(HintClueObjects clue) => PlaceOf(clue) is { } place ? Roads.ViewsTo(place) ?? [] : [];

    /// <summary>-1 is the bar.</summary>
    private int RoomOf(HintClueObjects clue) => PlaceOf(clue) is { } place ? Roads.RoomOf(place) : -1;

    private int Distance(HintClueObjects clue) => RoomOf(clue) is var room and not -1 ? Roads.WaysTo(room)!.Count : -1;
}
