using System.Runtime.CompilerServices;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

// What steps are made of. Close-ups, captions and progress belong to the moment and are left out while restoring.
public abstract partial class LevelScript
{
    private BaseHintManager Hints => Hub.BaseHintManager!;
    private InventoryObjectManager Things => Hub.InventoryObjectManager!;

    // ---- what is seen

    protected static void Show(params IEnumerable<SceneObject> objects) => SetShown(objects, true);
    protected static void Hide(params IEnumerable<SceneObject> objects) => SetShown(objects, false);
    protected static void Apply(InteractionState state) => state.SetInteractionState();

    private static void SetShown(IEnumerable<SceneObject> objects, bool value)
    {
        foreach (var item in objects)
            item.SelfShown = value;
    }

    protected void OpenZoom(int zoom, float delay = 0, bool animate = true)
    {
        if (!IsRestoring)
            Hub.ZoomShotManager!.OpenNewZoomShot(Zoom(zoom).UniqueID, delay, animate);
    }

    protected void CloseZoom(float delay = 0)
    {
        if (!IsRestoring)
            Hub.ZoomShotManager!.CloseCurrentZoomShot(delay);
    }

    protected void OpenPanel(int panel, float delay = 0)
    {
        if (!IsRestoring)
            Hub.InnerPanelManager!.OpenNewInnerPanel(Panel(panel).UniqueID, delay);
    }

    protected void ClosePanel(float delay = 0)
    {
        if (!IsRestoring)
            Hub.InnerPanelManager!.CloseCurrentInnerPanel(delay);
    }

    protected void Background(int index)
    {
        if (!IsRestoring)
            Hub.ChangeToBG(index);
    }

    /// <summary>A scene on a stage ends in another room. That is there when the stage goes: the old one isn't seen again.</summary>
    protected void LeaveStage(SceneObject stage, int background)
    {
        if (!IsRestoring)
            Hub.ChangeToBG(background, useEffect: false);
        Hide(stage);
    }

    protected void Caption(string key)
    {
        if (!IsRestoring)
            Hub.ShowAlphaText(key);
    }

    /// <summary>For steps that a close-up calls when it opens: said when the player comes near, and not when he returns to it.</summary>
    protected void GreetWith(string key)
    {
        if (Hub.ZoomShotManager!.IsGreeting)
            Caption(key);
    }

    /// <summary>Something has changed in another room: the way there glimmers until the player has come.</summary>
    protected void TellOf(int background)
    {
        if (!IsRestoring)
            Hub.RoomNews!.Tell(background);
    }

    protected void Tappable(int zoom) => Zoom(zoom).CanClick = true;

    /// <summary>Closes a zoom shot for good.</summary>
    protected void Untappable(int zoom) => Hub.ZoomShotManager!.RemoveClickToZoomShot(Zoom(zoom).UniqueID);

    private ZoomShots Zoom(int id) => Hub.ZoomShotManager!.FindZoomShot(id) ?? throw Lacks($"zoom shot {id}");
    private InnerPanels Panel(int id) => Hub.InnerPanelManager!.FindInnerPanel(id) ?? throw Lacks($"panel {id}");

    // ---- steps of sequences

    protected Animations Sequence(int id) => Hub.AnimationManager!.FindAnimations(id) ?? throw Lacks($"sequence {id}");

    private AnimationType Step(int sequence, int step) =>
        Sequence(sequence).AnimationTypes.Find(known => known.UniqueID == step) ?? throw Lacks($"step {step} of sequence {sequence}");

    protected bool IsDone(int sequence, int step) => Step(sequence, step).IsDone;

    /// <summary>Lets a step play when its thing is looked at next.</summary>
    protected void Arm(int sequence, int step) => Due(sequence, step)?.CanPlay = true;

    protected void AllowTap(int sequence, int step) => Due(sequence, step)?.CanClick = true;

    /// <summary>From now on the step also says what it lacks.</summary>
    protected void AllowDrop(int sequence, int step)
    {
        if (Due(sequence, step) is { } due)
            (due.CanDragDrop, due.CanShowText) = (true, due.LocalizationText.Length > 0);
    }

    /// <summary>Plays a step now; if the level was left before it could play, as soon as all else is back.</summary>
    protected void Play(int sequence, int step)
    {
        if (IsRestoring)
            base.After(0, () => Play(sequence, step));
        else if (Due(sequence, step) is not null)
            Hub.AnimationManager!.PlayAnimation(sequence, step, PlayNow: true);
    }

    /// <summary>Lets a step play in the view that is opened for it. While restoring no view opens, and it plays unseen.</summary>
    protected void Reveal(int sequence, int step)
    {
        if (IsRestoring)
            Play(sequence, step);
        else if (Due(sequence, step) is { } due)
        {
            due.CanPlay = true;
            due.InteractionState.objectsToHide.ForEach(static gone => gone.GetOrAdd<OnItsWayOut>());
        }
    }

    private AnimationType? Due(int sequence, int step) => Step(sequence, step) is { IsDone: false } due ? due : null;

    // ---- things in the bar

    /// <summary>Gives the player a piece that wasn't taken yet; the first one, if none is named.</summary>
    protected void Collect(int item, int? piece = null)
    {
        if (Things.FindPiece(item, piece) is not { IsCollected: false } found)
            return;
        if (IsRestoring)
            Things.AddInventoryObjectToSlot(found);
        else
            Things.MoveInventoryObjectToSlot(found);
    }

    /// <summary>Lets a piece that was used come back, for one more use. The bar remembers it.</summary>
    protected void GiveBack(int item, int? piece = null)
    {
        if (IsRestoring || Things.FindPiece(item, piece) is not { ObjectLifeTime: < 1 } used)
            return;
        used.ObjectLifeTime = 1;
        Things.MoveInventoryObjectToSlot(used);
    }

    protected void Take(int item) => Things.RemoveInventoryObject(item);

    /// <summary>Something was done with a thing of the bar, and is seen there.</summary>
    protected void ChangeLook(int item, Picture look) => Things.ChangeLook(item, look);

    /// <summary>Nobody needs a thing any more: it goes out of the bar, or from where it still lies, and no hint asks for it.</summary>
    protected void LeaveBehind(int item, params IEnumerable<int> hints)
    {
        if (Things.FindPiece(item) is { IsCollected: false } piece)
        {
            piece.TriggerButton?.Object.Hide();
            if (!IsRestoring)
                Hub.ProgressManager!.SetProgressPercent();
        }
        Take(item);
        HintDone(hints);
    }

    // ---- hints

    private HintClueObjects Hint(int id) => Hints.GetHintClueObject(id) ?? throw Lacks($"hint {id}");

    /// <summary>For hints that can open again: no record keeps them. What is recorded as done stays so when a level is opened again.</summary>
    protected void SetHintDone(int hint, bool value)
    {
        if (value || !IsRestoring || !Hints.IsRecordedAsDone(hint))
            Hint(hint).IsCompleted = value;
    }

    /// <summary>Finishes hints for good, each with all that it ends.</summary>
    protected void HintDone(params IEnumerable<int> hints)
    {
        foreach (var hint in hints)
            Hints.CompleteGivenHints(Hint(hint).UniqueID);
    }

    /// <summary>The same for a lock: the next hint in its close-up follows from it.</summary>
    protected void Solved(int hint)
    {
        if (IsRestoring)
            HintDone(hint);
        else
            Hints.OnHintObjectSolved(Hint(hint).UniqueID);
    }

    /// <summary>A lock or a puzzle is solved, and what it has held opens before the player's eyes.</summary>
    /// <param name="view">The close-up in which that is seen, if it isn't the open one.</param>
    protected void Unlock(string marker, int hint, int sequence, int step = 0, int? view = null)
    {
        Mark(marker);
        Solved(hint);
        if (view is { } zoom)
        {
            Reveal(sequence, step);
            OpenZoom(zoom, animate: false);
        }
        else
        {
            Play(sequence, step);
        }
    }

    /// <summary>The same for a lock that has its own record.</summary>
    protected void Release(int hint, int sequence, int step = 0)
    {
        Solved(hint);
        Play(sequence, step);
    }

    /// <summary>
    /// Locks and puzzles that only need <see cref="Unlock"/>: the marker of each, its hint, the sequence in which it opens, and the close-up
    /// in which that is seen, if it isn't the open one.
    /// </summary>
    protected virtual IReadOnlyList<(string Marker, int Hint, int Sequence, int? View)> Solutions => [];

    /// <summary>One of the <see cref="Solutions"/> is found.</summary>
    public virtual void Solve(string marker)
    {
        var (_, hint, sequence, view) = Solutions.First(solution => solution.Marker == marker);
        Unlock(marker, hint, sequence, view: view);
    }

    /// <summary>For <see cref="Restore"/>: a row for each of the <see cref="Solutions"/>.</summary>
    protected void RestoreSolutions(RestoreRows rows)
    {
        foreach (var (marker, _, _, _) in Solutions)
            rows.On(marker, () => Solve(marker));
    }

    /// <summary>The player has seen a clue of a lock, and with it what these hints point at.</summary>
    protected void SeeClue(string marker, BaseNumberSolving padlock, int clue = 0, params IEnumerable<int> hints)
    {
        Mark(marker);
        padlock.ClueViewed(clue);
        HintDone(hints);
    }

    /// <summary>The same for a riddle with a cover that says what he doesn't know yet. He may be looking at it.</summary>
    protected void SeeClue(string marker, SolvingManager riddle, SceneObject cover, params IEnumerable<int> hints)
    {
        Mark(marker);
        HintDone(hints);
        Hide(cover);
        riddle.Free();
    }

    /// <summary>He has seen the clue beside it, and may let it open.</summary>
    protected void SeeSideHint(string marker, BaseNumberSolving padlock)
    {
        Mark(marker);
        padlock.IsSideHintViewed = true;
    }

    /// <summary>The player was offered to solve a puzzle against time. He isn't asked again.</summary>
    protected void Asked(string marker, PuzzleChallengeScript offer)
    {
        Mark(marker);
        offer.ShowTimerChallengePage = false;
    }

    /// <summary>From now on a touch on its thing counts, or counts no longer.</summary>
    protected void AllowHint(int hint, bool value = true) => Hint(hint).CanClick = value;

    /// <summary>What follows from a hint in its close-up from now on.</summary>
    protected void Lead(int hint, int next) => Hint(hint).NextHintID = next;

    /// <summary>What the player is busy with from now on. A close-up that opens says so by itself.</summary>
    protected void Select(int hint)
    {
        if (!IsRestoring)
            Hints.SelectedHint = Hint(hint);
    }

    // ---- the course of the level

    /// <summary>Ticks a task off. The first of the others that is still open comes next.</summary>
    protected void TaskDone(int task, params int[] others)
    {
        var tasks = Hub.TaskManager!;
        tasks.ShowTaskCompleted(task, others.FirstOrDefault(tasks.IsOpen, -1));
    }

    /// <summary>Ticks it off once the player has seen what did it.</summary>
    /// <inheritdoc cref="TaskDone"/>
    protected void FinishTask(string marker, float delay, int task, params int[] others)
    {
        Mark(marker);
        After(delay, () => TaskDone(task, others));
    }

    /// <summary>Counts further steps, once in each method. Who was thrown out just before has them counted when he comes back.</summary>
    protected void Progress(int steps, [CallerMemberName] string deed = "")
    {
        if (Has($"{deed} counted"))
            return;
        Mark($"{deed} counted");
        for (var i = 0; i < steps; i++)
            Hub.ProgressManager!.SetProgressPercent();
    }

    protected void Achieve(int achievement)
    {
        if (!IsRestoring)
            Hub.UnlockAchievementById(achievement);
    }

    /// <summary>
    /// The player watches for a while and can touch nothing; then it goes on. Who left meanwhile watches it again when he comes back, so
    /// this is for scenes that nobody should miss, and for the end of a level.
    /// </summary>
    protected void Watch(float seconds, Action then)
    {
        var watched = new object();
        Hub.Block(watched, LevelCover.FullScreen);
        base.After(seconds, () =>
        {
            Hub.Free(watched, LevelCover.FullScreen);
            then();
        });
    }

    /// <summary>Does something later; while restoring, that time is over.</summary>
    protected new void After(float seconds, Action then)
    {
        if (IsRestoring)
            then();
        else
            base.After(seconds, then);
    }

    protected void Choose(Way way)
    {
        Mark(way.Marker);
        Hide(way.Hidden);
        HintDone(way.HintsDone);
        foreach (var hint in way.HintsOpened)
            AllowHint(hint);
        Hub.ProgressManager!.totalObjectCount = way.Total;
        if (way.Changes is not null)
            Apply(way.Changes);
        if (way.Words is not null)
            Caption(way.Words);
    }

    /// <summary>Nothing that was still to come happens any more.</summary>
    protected void EndLevel()
    {
        CancelAll();
        Hub.CompleteLevel();
    }

    private InvalidOperationException Lacks(string what) =>
        new($"The script of '{Hub.CurrentLevelName}' names {what}, which its scene lacks. Mend the number, or leave the call out.");
}
