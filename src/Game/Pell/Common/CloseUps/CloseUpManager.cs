using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// Opens and closes views of one kind, one at a time. A view grows out of a place into the middle of the screen and shrinks back;
/// until it stands still, and while one is awaited, the level is covered.
/// </summary>
public abstract class CloseUpManager<T> : LevelComponent where T : CloseUp
{
    private const float Seconds = 0.4f, Smallest = 0.1f;

    private readonly List<Tween> tweens = [];
    private Action? atRest;
    private bool isClosing, isShutByPlayer;
    private int awaited;

    /// <summary>False makes all views of this kind come and go at once.</summary>
    public bool CanPlayOpenCloseAnimation = true;

    protected T? OpenView { get; private set; }

    protected abstract List<T> Views { get; }
    protected abstract CloseUpFrame SharedFrame { get; }

    /// <summary>Each clue that was seen, with the zoom shots that it has turned on.</summary>
    protected abstract List<JSONIntKeyListValue> SeenClues { get; }

    protected T? FindView(int id) => Views.Find(view => view.UniqueID == id);

    protected void SetUp()
    {
        foreach (var view in Views)
        {
            view.TriggerButton?.Clicked.Add(() =>
            {
                Hub.AlphaTextManager?.LeaveBehind();
                Hub.HideHintMarker();       // it may have led only to here
                TriggerClicked(view);
            });
        }
        SharedFrame.closeButton?.Clicked.Add(CloseButtonClicked);
    }

    protected abstract void TriggerClicked(T view);

    /// <summary>Does something later and keeps the level covered until then, also when it comes to nothing.</summary>
    protected void Await(float seconds, Action action)
    {
        awaited++;
        CoverLevel();
        After(seconds, () =>
        {
            awaited--;
            try
            {
                action();
            }
            finally
            {
                CoverLevel();
            }
        });
    }

    /// <summary>Covers the level while something moves or is awaited, and frees it otherwise.</summary>
    protected void CoverLevel()
    {
        SharedFrame.canClick = awaited == 0 && atRest is null;
        if (SharedFrame.canClick)
            Hub.Free(this, LevelCover.FullScreen);
        else
            Hub.Block(this, LevelCover.FullScreen);
    }

    // ---- opening

    protected void Open(T view, bool animate) =>
        OpenWhen(view.Content.Exists() ? Host.Pictures.Prepare(view.Content) : Task.CompletedTask, view, animate);

    // Pictures that come late would pop up in a view that already grows.
    private void OpenWhen(Task pictures, T view, bool animate)
    {
        if (pictures.IsCompleted)
            OpenNow(view, animate);
        else
            Await(0, () => OpenWhen(pictures, view, animate));
    }

    private void OpenNow(T view, bool animate)
    {
        if (isClosing)
            Leave();
        if (OpenView is not null)
            PutAway();
        PutUp(view);
        SetIsOpen(true);
        if (animate && CanPlayOpenCloseAnimation && StartOf(view) is { } start)
        {
            foreach (var part in PartsOf(view))
                (part.LocalScale, part.Position) = (new(Smallest), start);
            Move(Vector2.Zero, 1, () => Arrive(hasGrown: true));
            Opening(isAnimated: true);
        }
        else
        {
            Opening(isAnimated: false);
            Arrive(hasGrown: false);
        }
    }

    /// <summary>Where a view grows from; one without a place comes at once.</summary>
    protected abstract Vector2? StartOf(T view);

    /// <summary>What grows and shrinks with a view.</summary>
    protected virtual IEnumerable<SceneObject> PartsOf(T view) => view.Content.Exists() ? [view.Content] : [];

    protected abstract void SetIsOpen(bool value);

    protected virtual void Opening(bool isAnimated) { }

    private void Arrive(bool hasGrown)
    {
        CoverLevel();
        HasOpened(OpenView!, hasGrown);
    }

    /// <summary>The view stands in the middle, and the player can go on.</summary>
    protected abstract void HasOpened(T view, bool hasGrown);

    protected void PutUp(T view)
    {
        OpenView = view;
        Hub.Answer();
        view.Content?.Show();
        SharedFrame.SetShown(true);
    }

    // ---- closing

    private void CloseButtonClicked()
    {
        if (OpenView is null || !SharedFrame.canClick)
            return;
        if (LastTouch(OpenView) is { } last)
        {
            last.Press();
            return;
        }
        PlayCloseSound();
        Hub.AlphaTextManager?.LeaveBehind();
        Hub.SpendClick();
        isShutByPlayer = true;
        Close(animate: true);
    }

    /// <summary>What is left to do in a view, if it closes the view anyway: then that is what closing it does.</summary>
    protected virtual PushButton? LastTouch(T view) => null;

    protected abstract void PlayCloseSound();

    protected void CloseLater(float seconds, Action close)
    {
        if (OpenView is null)
            CoverLevel();
        else
            Await(seconds, close);
    }

    /// <summary>Closes the open view. Without one it makes sure that nothing covers the level.</summary>
    protected virtual void Close(bool animate)
    {
        if (OpenView is not { } view)
        {
            CoverLevel();
        }
        else if (!animate || !CanPlayOpenCloseAnimation || EndOf(view) is not { } end)
        {
            Closing(isAnimated: false);
            Leave();
        }
        else if (!isClosing)
        {
            Settle();
            isClosing = true;
            Move(end, Smallest, Leave);
            Closing(isAnimated: true);
        }
    }

    /// <summary>Where a view shrinks to; one without a place goes at once.</summary>
    protected abstract Vector2? EndOf(T view);

    protected virtual void Closing(bool isAnimated) { }

    // The event comes last, since its listeners may open the next view.
    private void Leave()
    {
        var view = OpenView!;
        PutAway();
        SetIsOpen(false);
        CoverLevel();
        view.Closed.Raise();
        HasClosed(isShutByPlayer);
        isShutByPlayer = false;
    }

    protected virtual void HasClosed(bool byPlayer) { }

    protected void PutAway()
    {
        Settle();
        Hub.Answer();
        OpenView!.Content?.Hide();
        SharedFrame.SetShown(false);
        OpenView = null;
    }

    // ---- motion

    private void Move(Vector2 place, float scale, Action end)
    {
        foreach (var part in PartsOf(OpenView!))
        {
            tweens.Add(part.ScaleTo(scale, Seconds).With(Ease.InOutSine));
            tweens.Add(part.MoveTo(place, Seconds).With(Ease.InOutSine));
        }
        atRest = end;
        After(Seconds, EndMotion);
        CoverLevel();
    }

    private void EndMotion()
    {
        var end = atRest;
        Settle();
        end?.Invoke();
    }

    /// <summary>Ends all motion, with the open view in its place.</summary>
    private void Settle()
    {
        Cancel(EndMotion);
        (atRest, isClosing) = (null, false);
        tweens.ForEach(static tween => tween.Kill());
        tweens.Clear();
        foreach (var part in PartsOf(OpenView!))
            (part.LocalScale, part.LocalPosition) = (Vector2.One, Vector2.Zero);
    }

    // ---- what a view holds

    /// <summary>One piece of a view was taken; the last one finishes the view.</summary>
    protected void TakePiece(T? view, bool goesOn)
    {
        if (view is not null && --view.NumberOfCollectableObjects == 0)
            Finish(view, goesOn);
    }

    protected void Finish(T view, bool goesOn)
    {
        view.NumberOfCollectableObjects = 0;
        view.SetTriggerButtonState(false);
        view.InteractionState.SetInteractionState();
        if (goesOn)
            Hub.DoNextOnComplete(view.DoNextOnComplete, view.NextID, view.DelayTime);
    }

    /// <summary>The player sees a view's clue for the first time, and can open more zoom shots from now on.</summary>
    protected void SeeClue(T view)
    {
        if (!view.IsHaveClue)
            return;
        var turnedOn = SeenClues.Of(view.UniqueID).values;
        foreach (var id in view.TurnOnNewZooms)
        {
            if (Hub.ZoomShotManager!.TurnOn(id))
                turnedOn.AddOnce(id);
        }
        MarkSeen(view);
        Hub.Save();
    }

    protected void RestoreClues()
    {
        foreach (var clue in SeenClues)
        {
            if (FindView(clue.key) is not { } view)
                continue;
            // One that a script has made untappable since stays so.
            foreach (var id in clue.values.Except(SaveManager.LevelData.removeZoomShotClick))
                Hub.ZoomShotManager!.FindZoomShot(id)?.CanClick = true;
            MarkSeen(view);
        }
    }

    private static void MarkSeen(T view)
    {
        view.IsHaveClue = false;
        view.ClueViewedZS.SetInteractionState();
    }
}
