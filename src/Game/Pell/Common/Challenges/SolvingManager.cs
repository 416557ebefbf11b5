using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common;

/// <summary>What surrounds a lock or riddle inside a close-up: its buttons for help, which come and go with it.</summary>
// A number lock decides first whether it can be played.
[RunOrder(RunOrder.Framework + 1)]
public sealed class SolvingManager : ChallengeWrapper
{
    private bool isSolved, isTried;

    /// <summary>Requests for help carry it.</summary>
    public int SolvingUniqueID = -1;

    public ValueCountButton SolvingHintText = new(), SolvingSkipText = new();
    public PushButton? SkipButton, ResetSolvingButton;

    /// <summary>Tries what stands there, where a wrong first answer leads on by another way.</summary>
    public PushButton? DecidingButton;

    /// <summary>The buttons for help.</summary>
    public SceneObject? SolvingButtonPanel;

    /// <summary>A clue beside the lock, which stays once it was shown until the lock is open.</summary>
    public SceneObject? SolvingSideHint;

    /// <summary>Shown for a while when the player has solved it.</summary>
    public SceneObject? SolvingCompletionAnimation;

    /// <summary>They lie over it as long as a clue is missing, and say so.</summary>
    public List<SceneObject> Covers = [];

    /// <summary>Pages of the level's panel of help.</summary>
    public int FreeHintPanelIndex = -1, PaidHintPanelIndex = -1;

    // What the level raises when it is solved: at once, or with the animation before
    public SceneEvent OnSolvingCompleted = new(), OnSolvingCompletionAnimation = new();

    // What it hears
    public SceneEvent OnSolvingOpened = new(), OnSolvingReset = new(), OnSolvingSkipped = new();
    public SceneEvent OnSolvingStop = new(), OnSolvingContinue = new();
    public SceneEvent OnSolvingFreeHint = new(), OnSolvingPaidHint = new(), OnSolvingSideHint = new();

    /// <summary>It can be played: whoever looks at it gets the buttons.</summary>
    public bool CanShowSolvingCanvas;

    internal bool CanBePlayed => (CanShowSolvingCanvas || isTried) && !isSolved && Rules<Board>() is not { IsWon: true };

    private string SideHintMarker => $"Solving {SolvingUniqueID} side hint";

    protected override IEnumerable<SceneObject?> Parts => [SolvingButtonPanel];
    protected override SceneEvent Stopped => OnSolvingStop;
    protected override SceneEvent Continued => OnSolvingContinue;
    protected override SceneEvent Solved => OnSolvingCompleted;
    protected override ref Action? PageOpened => ref GameManager.OnSolvingStop;
    protected override ref Action? PageClosed => ref GameManager.OnSolvingContinue;

    /// <summary>What is played here. The board on a tip beside it is only a picture.</summary>
    public T? Rules<T>() where T : Component =>
        Object.AllBelow<T>(includeHidden: true).FirstOrDefault(static rules => rules.Object.GetAbove<BoardTip>() is null);

    protected override void Enabled()
    {
        var isPlayed = CanBePlayed;
        if (isPlayed)
            OnSolvingOpened.Raise();
        if (Hub.HasCustomString(SideHintMarker))
            SolvingSideHint?.SelfShown = isPlayed;
        SetShown(isPlayed);
    }

    protected override void Started()
    {
        FreeHintButton?.Clicked.Add(SolvingFreeHint);
        FreeHintButton?.Object.SelfShown = FreeHintPanelIndex != -1 || OnSolvingFreeHint.HasListeners;
        PaidHintButton?.Clicked.Add(SolvingPaidHint);
        ResetSolvingButton?.Clicked.Add(SolvingReset);
        Clicks(FreeHintButton, PaidHintButton, SkipButton, ResetSolvingButton);
        OnSolvingCompletionAnimation.Add(SolvingCompletionAnimationOn);
        OnSolvingCompleted.Add(() =>
        {
            isSolved = true;
            SolvingSideHint?.Hide();
            SolvingButtonPanel?.Hide();        // nobody needs help with what lies behind it
            Unblock();
            ShowAsSolved();
        });
    }

    protected override void Disabled()
    {
        SolvingButtonPanel?.Hide();
        Unblock();
        HearPages(false);
    }

    /// <summary>What held it is gone. Whoever looks at it gets the buttons at once.</summary>
    public void Free()
    {
        Covers.ForEach(static cover => cover.Hide());
        CanShowSolvingCanvas = true;
        Offer();
    }

    /// <summary>The player tries it without its clue.</summary>
    internal void Try()
    {
        isTried = true;
        Offer();
    }

    private void Offer()
    {
        if (Object.IsShown && !IsPlayed)
            Enabled();
    }

    public void SolvingStop() => OnSolvingStop.Raise();
    public void SolvingContinue() => OnSolvingContinue.Raise();

    public void SolvingReset()
    {
        OnSolvingReset.Raise();
        BlockForAWhile();
    }

    /// <summary>From here on only the lock itself moves, until it is open.</summary>
    public void SolvingSkip()
    {
        IsSkipped = true;
        Block();
        OnSolvingSkipped.Raise();
    }

    /// <summary>Congratulates a player who has solved it, then reports it.</summary>
    public void SolvingCompletionAnimationOn() => Celebrate(SolvingCompletionAnimation);

    // ---- help

    /// <summary>Asks for a hint as the level's button does. Its rules may lead back to <see cref="ShowSolvingPaidHint"/>.</summary>
    public void SolvingPaidHint() => Hub.BaseHintManager?.AskForHint();

    public void ShowSolvingPaidHint()
    {
        SolvingStop();
        OnSolvingPaidHint.Raise();
        ShowSolvingSideHint();
        OnSolvingSideHint.Raise();
        ShowPage(PaidHintPanelIndex);
    }

    public void SolvingFreeHint()
    {
        SolvingStop();
        OnSolvingFreeHint.Raise();
        ShowPage(FreeHintPanelIndex);
    }

    public void ShowSolvingSideHint()
    {
        if (SolvingSideHint is null)
            return;
        Hub.AddCustomStringToSaveData(SideHintMarker);
        SolvingSideHint.Show();
    }

    private void ShowPage(int index)
    {
        if (Hub.SolvingHintPanelManager is not { } panel)
            return;
        panel.OnCloseSolving -= SolvingCloseHintPanel;
        panel.OnCloseSolving += SolvingCloseHintPanel;
        panel.ShowSolvingHints(index);
    }

    public void SolvingCloseHintPanel()
    {
        SolvingContinue();
        Hub.SolvingHintPanelManager!.OnCloseSolving -= SolvingCloseHintPanel;
    }
}
