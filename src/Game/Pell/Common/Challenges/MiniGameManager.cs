using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>What surrounds a small game of a level, which can be lost.</summary>
public sealed class MiniGameManager : OverlayChallenge
{
    private const float PurchaseSeconds = 1;

    /// <summary>Requests for help carry it.</summary>
    public int MiniGameUniqueID = -1;

    public ValueCountButton MiniGamePaidHintText = new(), MiniGameSkipText = new(), MiniGameLoseSkipText = new();

    /// <summary>What the player can get more of.</summary>
    public Picture? BuyObjectSprite;

    public PushButton? BuyObjectButton, CloseMiniGameButton, PauseButton;

    /// <summary>Lies over the game while the player takes a rest.</summary>
    public Panel? PausePanel;

    /// <summary>Windows over the game. It stops while one of them is open.</summary>
    public List<SceneObject> Windows = [];

    private bool isCovered;

    /// <summary>Those of the game and of its lose panel.</summary>
    public List<PushButton> SkipButtons = [], ResetButtons = [];

    public SceneObject? MiniGameCamera, MiniGameGameObject, MiniGameCanvas;

    /// <summary>The lose panel.</summary>
    public SceneObject? MiniGameLoseCanvas;

    // What the level raises
    public SceneEvent OnMiniGameCompleted = new(), OnMiniGameLost = new();

    // What it hears
    public SceneEvent OnMiniGameOpened = new(), OnMiniGameClosed = new(), OnMiniGameReset = new(), OnMiniGameSkipped = new();
    public SceneEvent OnMiniGameStop = new(), OnMiniGameContinue = new(), OnMiniGameLosePanelOpened = new();
    public SceneEvent OnMiniGameFreeHint = new(), OnMiniGamePaidHint = new();
    public SceneEvent OnMiniGameBuyObjects = new(), OnMiniGameOutOfMovesUseHint = new(), OnMiniGameOutOfMovesWatchAd = new();

    protected override IEnumerable<SceneObject?> Parts => [MiniGameGameObject, MiniGameCamera, MiniGameCanvas];
    protected override SceneEvent Stopped => OnMiniGameStop;
    protected override SceneEvent Continued => OnMiniGameContinue;
    protected override SceneEvent Solved => OnMiniGameCompleted;
    protected override SceneEvent WasReset => OnMiniGameReset;
    protected override SceneEvent Closed => OnMiniGameClosed;
    protected override ref Action? PageOpened => ref GameManager.OnMiniGameStop;
    protected override ref Action? PageClosed => ref GameManager.OnMiniGameContinue;

    protected override IEnumerable<PushButton?> ButtonsOfPlay =>
        [CloseHintButton, FreeHintButton, CloseMiniGameButton, BuyObjectButton, PauseButton, .. ResetButtons, .. SkipButtons];

    protected override void Started()
    {
        CloseHintButton?.Clicked.Add(MiniGameCloseHintPanel);
        FreeHintButton?.Clicked.Add(MiniGameFreeHint);
        CloseMiniGameButton?.Clicked.Add(() =>
        {
            MiniGameClose(false);
            Hub.BackToRoom();
        });
        PauseButton?.Clicked.Add(Pause);
        ResetButtons.ForEach(button => button.Clicked.Add(MiniGameReset));
        Clicks([.. ButtonsOfPlay, PaidHintButton, OutOfMovesBuyWithHintButton, OutOfMovesBuyWithAdsButton]);
        OnMiniGameCompleted.Add(() => MiniGameClose(true));
        OnMiniGameLost.Add(Lose);
    }

    protected override void Frame()
    {
        if (isCovered == Windows.Exists(window => window.IsShown))
            return;
        isCovered = !isCovered;
        (isCovered ? Stopped : Continued).Raise();
    }

    /// <summary>Whoever turns to another program takes a rest.</summary>
    protected override void FocusChanged(bool hasFocus)
    {
        if (!hasFocus && IsPlayed && !isCovered && !new[] { MiniGameLoseCanvas, HintCanvasGameObject }.Any(page => page is { IsShown: true }))
            Pause();
    }

    public void MiniGameOpen()
    {
        Open(OnMiniGameOpened);
        MiniGameLoseCanvas?.Hide();
    }

    public void MiniGameClose(bool IsCompleted)
    {
        Close(IsCompleted);
        MiniGameLoseCanvas?.Hide();
    }

    /// <summary>Its own rules say that it is lost.</summary>
    public void MiniGameLost() => OnMiniGameLost.Raise();

    private void Pause() => PausePanel?.Whole?.Show();

    public void MiniGameStop() => OnMiniGameStop.Raise();
    public void MiniGameContinue() => OnMiniGameContinue.Raise();

    public void MiniGameReset()
    {
        OnMiniGameReset.Raise();
        BlockForAWhile();
        PlayOn();
    }

    // ---- help

    public void MiniGameSkip()
    {
        MiniGameLoseCanvas?.Hide();
        Skip(OnMiniGameSkipped);
    }

    public void MiniGameFreeHint() => ShowHelp(OnMiniGameFreeHint, FreeHintPanel);
    public void MiniGamePaidHint() => ShowHelp(OnMiniGamePaidHint, PaidHintPanel);
    public void MiniGameCloseHintPanel() => CloseHelp();

    // ---- lost: pages have nothing to stop until the player goes on

    private void Lose()
    {
        OnMiniGameLosePanelOpened.Raise();
        MiniGameLoseCanvas?.Show();
        HearPages(false);
    }

    private void PlayOn()
    {
        MiniGameLoseCanvas?.Hide();
        HearPages(IsPlayed);
    }

    public void MiniGameBuyObject()
    {
        PlayOn();
        After(PurchaseSeconds, OnMiniGameBuyObjects.Raise);
    }

    public void MiniGameOutOfMovesUseHint()
    {
        OnMiniGameOutOfMovesUseHint.Raise();
        PlayOn();
    }

    public void MiniGameOutOfMovesWatchAd()
    {
        OnMiniGameOutOfMovesWatchAd.Raise();
        PlayOn();
    }
}
