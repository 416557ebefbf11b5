using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>A challenge that is played over the level, with a camera of its own, and that has pages of help.</summary>
public abstract class OverlayChallenge : ChallengeWrapper
{
    /// <summary>The hint that solving it answers; -1 is none.</summary>
    public int HintUniqueID = -1;

    public PushButton? CoinButton, CloseHintButton;
    public PushButton? OutOfMovesBuyWithHintButton, OutOfMovesBuyWithAdsButton;

    /// <summary>Holds the two pages of help.</summary>
    public SceneObject? HintCanvasGameObject;

    public SceneObject? FreeHintPanel, PaidHintPanel;

    protected abstract SceneEvent WasReset { get; }
    protected abstract SceneEvent Closed { get; }

    /// <summary>What the player can't do any more once it is over.</summary>
    protected abstract IEnumerable<PushButton?> ButtonsOfPlay { get; }

    protected void Open(SceneEvent opened)
    {
        opened.Raise();
        SetAnswering(true);
        SetShown(true);
        Hub.HideHintMarker();
    }

    /// <summary>Each end brings the pieces back to their start, also a happy one.</summary>
    protected void Close(bool isCompleted)
    {
        WasReset.Raise();
        Closed.Raise();
        SetShown(false);
        if (!isCompleted)
            return;
        ShowAsSolved();
        if (HintUniqueID != -1)
            Hub.BaseHintManager?.OnHintObjectSolved(HintUniqueID);
        SetAnswering(false);
    }

    /// <summary>From here on only the challenge itself moves, until it is solved.</summary>
    protected void Skip(SceneEvent skipped)
    {
        IsSkipped = true;
        SetAnswering(false);
        Block();
        skipped.Raise();
    }

    protected void ShowHelp(SceneEvent asked, SceneObject? page)
    {
        Stopped.Raise();
        asked.Raise();
        HintCanvasGameObject?.Show();
        page?.Show();
    }

    protected void CloseHelp()
    {
        Continued.Raise();
        HintCanvasGameObject?.Hide();
        PaidHintPanel?.Hide();
        FreeHintPanel?.Hide();
    }

    private void SetAnswering(bool value)
    {
        foreach (var button in ButtonsOfPlay)
            button?.IsInteractable = value;
    }
}
