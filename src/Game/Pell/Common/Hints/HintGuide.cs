using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>
/// Knows what can be done, in the order in which it is told, and points at it: with a marker, and with a hand that carries what
/// is needed to where it belongs.
/// </summary>
public abstract class HintGuide : LevelComponent
{
    private const int Glides = 2;

    private readonly HashSet<HintClueObjects> passed = [];
    private Tween? glide;

    /// <summary>The first one that isn't completed comes next.</summary>
    public List<HintClueObjects> HintClueObjects = [];

    public PushButton? HintButton;

    /// <summary>The marker.</summary>
    public SceneObject? HintGameObject;

    public SceneObject? HandGameObject;

    /// <summary>Seconds of one way of the hand.</summary>
    public float HandGlideDuration = 1;

    /// <summary>Clip 0 is the hint button's.</summary>
    public AudioManager? AudioManager;

    /// <summary>A hint was shown since the last press of the button; its marker may be gone by now.</summary>
    [Runtime] public bool IsShowingHint { get; set; }

    /// <summary>The clue that is shown, or about to be.</summary>
    [Runtime] public int HintIndex { get; set; }

    /// <summary>The search has come by clues that are done and goes on from there.</summary>
    protected bool IsUnderWay => passed.Count > 0;

    /// <summary>What a hint counts as, in gold coins.</summary>
    protected abstract int Worth { get; }

    protected override void Started()
    {
        foreach (var clue in HintClueObjects)
            clue.Button?.Clicked.Add(() => OnHintObjectClicked(clue));
        HintButton?.Clicked.Add(() =>
        {
            AudioManager?.StartPlayingAudio(0);
            AskForHint();
        });
    }

    /// <summary>The player wants a hint.</summary>
    public void AskForHint() => Hub.MainContainerLevelManager!.GameManager.AskBefore(OnClickHintButton);

    public HintClueObjects? GetHintClueObject(int id) => HintClueObjects.Find(clue => clue.UniqueID == id);

    // ---- from the button to a clue

    /// <summary>Shows what comes next, instead of what is shown now.</summary>
    public virtual void OnClickHintButton()
    {
        if (IsShowingHint)
            HideHintGameObject();
        IsShowingHint = false;
        ShowHint();
    }

    protected abstract void ShowHint();

    /// <summary>A hint that costs gold is shown for the first time.</summary>
    protected virtual void Pay() => Hub.MainContainerLevelManager!.GameManager.OnCoinUsed(Worth);

    /// <summary>Shows a clue. From one that is completed the search goes on, as if the player had just done it.</summary>
    public void ShowPopUpHint(HintClueObjects? clue)
    {
        if (clue is null)
            return;
        if (clue.IsCompleted)
        {
            GoOnFrom(clue);
            return;
        }
        HintIndex = clue.UniqueID;
        if (clue is { IsFreeHint: false, IsShown: false })
            Pay();
        OnHint();
    }

    // Clues may lead in a circle; then there is nothing to show.
    private void GoOnFrom(HintClueObjects clue)
    {
        if (!passed.Add(clue))
            return;
        try
        {
            Passed(clue);
            OnClickHintButton();
        }
        finally
        {
            passed.Remove(clue);
        }
    }

    protected virtual void Passed(HintClueObjects clue) { }

    /// <summary>Points at the clue <see cref="HintIndex"/>.</summary>
    public void OnHint()
    {
        if (GetHintClueObject(HintIndex) is not { } clue)
            return;
        IsShowingHint = true;
        Show(clue);
    }

    protected abstract void Show(HintClueObjects clue);

    // ---- the player does it

    public abstract void OnHintObjectClicked(HintClueObjects clue);

    protected void CompleteStep(HintClueObjects clue)
    {
        foreach (var id in clue.OrderIDs)
            GetHintClueObject(id)?.IsCompleted = true;
    }

    // ---- marker and hand

    public void DisplayHintAt(Vector2 position)
    {
        ShowHintGameObject();
        HintGameObject?.Position = position;
    }

    protected void DisplayHintAt(PushButton? button)
    {
        if (button is not null)
            DisplayHintAt(DoorTo(button).Object.Position);
    }

    /// <summary>What the player has to touch first to get at something; the same, if it can be seen.</summary>
    protected virtual PushButton DoorTo(PushButton button) => button;

    public void ShowHintGameObject() => HintGameObject?.Show();
    public void ShowHandGameObject() => HandGameObject?.Show();
    public void HideHandGameObject() => HandGameObject?.Hide();

    /// <summary>Takes marker and hand away. The hint itself still counts as shown.</summary>
    public void HideHintGameObject()
    {
        Cancel(HideHintGameObject);
        glide?.Kill();
        HintGameObject?.Hide();
        HideHandGameObject();
        Hub.SetInventoryCanvasState(false);
    }

    /// <summary>Leads the hand twice. Until it is done, the level waits.</summary>
    protected void Glide(Vector2 from, Vector2 to)
    {
        if (HandGameObject is null)
            return;
        Hub.SetInventoryCanvasState(true);
        ShowHandGameObject();
        glide?.Kill();
        HandGameObject.Position = from;
        glide = HandGameObject.MoveTo(to, HandGlideDuration).With(Ease.Linear).Repeat(Glides);
        Cancel(HideHintGameObject);
        After(Glides * HandGlideDuration, HideHintGameObject);
    }

    protected static Vector2 PlaceOnScreen(PushButton button) =>
        Camera.Showing(button.Object) is { } camera ? camera.WorldToViewport(button.Object.Position) : default;
}
