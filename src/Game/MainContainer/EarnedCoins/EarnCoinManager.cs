using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The shell over an earn-coin game: what is won and lost, the help that can be had, and the way home.</summary>
public sealed partial class EarnCoinManager : BaseEarnCoinManager
{
    /// <summary>Collecting brings so many times the amount that the tray shows.</summary>
    private const int Multiplier = 4;

    /// <summary>No toy pays more at once, whatever it says.</summary>
    private const int MostStars = 1000;

    private const float NextSeconds = 4;

    private bool isLeaving;

    public Canvas? canvas;

    /// <summary>Tag of the camera that shows the game.</summary>
    public string cameraTag = "EarnCoinCameraTag";

    /// <summary>A way home on each tray: it covers the game's own.</summary>
    public List<PushButton> Home = [];

    public Tray? winPanel;
    public PushButton? collect;

    /// <summary>What was won, and what that makes when it is collected.</summary>
    public Label? oldCoinText, newCoinText;

    // What is shown after a loss
    public Tray? ResetPanelObj, OutOfMovesObj, RestartPanelObj;
    public PushButton? ResetBtn, OutOfMovesBtn, RestartBtn;

    /// <summary>What a game without levels has brought, on <see cref="RestartPanelObj"/>.</summary>
    public Label? RunText;

    /// <summary>Who has done better there.</summary>
    public Label? RivalText;

    /// <summary>How the level went by the clock, on <see cref="winPanel"/>. Only in games that have one.</summary>
    public SceneObject? Result;
    public Label? TimeText, ScoreText;

    /// <summary>Explains the sum, where <see cref="Result"/> doesn't stand.</summary>
    public SceneObject? TimesText;

    /// <summary>What stars are good for, on the trays that bring some.</summary>
    public Label? WonPigText, RunPigText;

    /// <summary>More turns, on <see cref="OutOfMovesObj"/>.</summary>
    public HelpWays? MoreMoves;

    public EarnedCoinStore? EarnedCoins10Objs;

    /// <summary>The stars of the tray fly to their counter.</summary>
    public CollectEffect? CoinCollectEffect;

    /// <summary>The same for one that was won in the middle of a game.</summary>
    public CollectEffect? giveCoinsEffectRuntime;

    /// <summary>The star of that effect.</summary>
    public SceneObject? silverPosition;

    [Runtime] public override int collectValue { get; protected set; }

    private static DataManager Data => DataManager.Instance;

    private static EarnCoinGame? Game => EarnCoinGame.All.FirstOrDefault(game => game.State == UtilityData.dailyPuzzleState);

    public override void InitialzeManager()
    {
        Home.ForEach(button => button.Clicked.Add(OpenHomePage));
        collect!.Clicked.Add(CollectValue);
        foreach (var button in new[] { ResetBtn, OutOfMovesBtn, RestartBtn })
            button!.Clicked.Add(PuzzleReset);
        if (Host.Scenes.FindTagged(cameraTag, Object.Scene)?.Get<Camera>() is { } camera)
            canvas!.Camera = camera;
    }

    // ---- what is won

    public override void AddCoinAndAnimate(int PuzzleID, float delayTime) => Offer(Game?.Pay?.Invoke(Data.gameData, PuzzleID) ?? collectValue, PuzzleID);

    public override void AddCoinAndAnimate(int coinValue, int PuzzleID, float delayTime) => Offer(coinValue, PuzzleID);

    /// <summary>
    /// Takes what the tray holds. The game goes on in the same breath, so that stars and progress reach the disk together: whoever is
    /// killed right now has both, or finds the tray again.
    /// </summary>
    public void CollectValue()
    {
        if (!winPanel!.Close())
            return;
        Data.AddStarEarnedCoinCount(collectValue * Multiplier, -1);
        DailyPuzzle.Note(Game);
        CoinCollectEffect!.ScaleAndMove(Data.InvokeUIUpdate);
        OnPuzzleContinue?.Invoke();
        if (Game is { IsEndless: true })
            OnPuzzleReset?.Invoke();
        if (Game is { LeadsOn: true })
            After(NextSeconds, () => OnPuzzleNext?.Invoke());
    }

    public override void AddCoinAndAnimateRuntime(int coinValue) => AddCoinAndAnimateRuntime(coinValue, Object);

    /// <summary>One star flies at a time; others that are won meanwhile count all the same.</summary>
    public override void AddCoinAndAnimateRuntime(int coinValue, SceneObject from)
    {
        if (!UtilityClass.IsInGiveCoinsRuntime(UtilityData.dailyPuzzleState))
            return;
        coinValue = Math.Clamp(coinValue, 0, MostStars);
        Data.AddStarEarnedCoinCount(coinValue, -1);
        RunStars += coinValue;
        if (giveCoinsEffectRuntime!.IsProcessing)
            return;
        giveCoinsEffectRuntime.ScaleAndMove(Data.InvokeUIUpdate);
        silverPosition!.Position = from.Position;
    }

    public override int GetStarCount() => Data.gameData.TotalStarCount;
    public override void AddStar(int star) => Data.AddStarEarnedCoinCount(star, 0);

    public override void MiniGameLevelCompleted(int level, int puzzleID)
    {
        if (level != Data.gameData.miniLevelData.carCount.Length || puzzleID != UtilityData.dailyPuzzleState)
            return;
        Data.gameData.earnedCoinsLevelCompleteCheck.earnedCoinsPuzzle11 = true;
        Data.SaveGameData();
    }

    public override void SaveMiniGameCompletedNew(int levelIndex) => Game?.WinTold?.Invoke(Data, levelIndex);

    // ---- what is lost, and help

    public override void ShowPuzzleResetPanel() => ResetPanelObj!.Open();

    public override void ShowPuzzleOutOfMovesPanel()
    {
        OutOfMovesObj!.Open();
        MoreMoves!.Offer(Prices.Turns, () =>
        {
            OutOfMovesObj.Close();
            GiveHintsWatchAds?.Invoke();
        });
    }

    public override void ShowPuzzleRestartPanel()
    {
        RunText!.Text = LocalizationManager.Localize("Mini_Run", RunStars);
        (RunPigText!.Text, RivalText!.Text) = (Data.PigSays(), "");
        RestartPanelObj!.Open();
        EndRun();
    }

    private async void EndRun()
    {
        if (RunStars > 0)
            DailyPuzzle.Note(Game);
        var text = Game is { } game ? await Rival.Find(game, RunStars) : "";      // as the board was before this run
        Report();
        if (this.Exists())
            RivalText!.Text = text;
    }

    /// <summary>The player tries once more.</summary>
    public void PuzzleReset()
    {
        foreach (var tray in new[] { ResetPanelObj, OutOfMovesObj, RestartPanelObj })
            tray!.Close();
        RunStars = 0;
        OnPuzzleReset?.Invoke();
        TakeLife();
    }

    public override bool reduceCoinCount(int coinValue, int PuzzleID) => Data.Spend(StorePageID.Coin, coinValue);

    public override void OpenStorePanel(int id) => OfferHelp(Prices.Hint, () => GiveHintsWatchAds?.Invoke());

    public override void OfferHelp(ToyHelp help, Action given) => EarnedCoins10Objs!.Offer(help, given);

    public override void LoadCommonRewardedAd() => RewardedAdRequest.Begin(AdvertReward.ToyHelp);

    public override void LoadLink(string link) => Links.Show(link);

    // ---- ways home

    public override void OpenHomePage()
    {
        CollectValue();         // whoever goes home over the tray takes along what lies on it
        if (!Leave())
            return;
        UtilityClass.AnalyticsEarnedCoinPuzzleEntry(UtilityData.currentPuzzleName);
        LoadingPage.ReleaseloadedScene(Host);
    }

    public override void GoHome()
    {
        if (Leave())
            PageChange.Through(Host, () => Host.Scenes.Load(UtilityData.newMainMenuSceneName));
    }

    public override void UpdateUi()
    {
        oldCoinText!.Text = $"{collectValue}";
        newCoinText!.Text = $"{collectValue * Multiplier}";
        WonPigText!.Text = Data.PigSays(collectValue * Multiplier);
    }

    /// <param name="level">Counted from 0.</param>
    private void Offer(int coins, int level)
    {
        Game?.NoteWin(Data, level);
        collectValue = Math.Clamp(coins, 0, MostStars);
        UpdateUi();
        var result = Data.gameData.LastCompletedMinigame;
        Result!.SelfShown = Game?.Records is { } name && result?.minigameName == name && result.LevelNumber == level + 1;
        TimesText!.SelfShown = !Result.SelfShown;
        (TimeText!.Text, ScoreText!.Text) = (UtilityClass.SecondsToMinutesFormat(result?.Timing ?? 0), $"{result?.score}");
        winPanel!.Open();
    }

    private void Report() => _ = MinigameLeaderboard.Report(Game, RunStars);

    private bool Leave()
    {
        if (isLeaving)
            return false;
        isLeaving = true;
        Report();
        Data.SaveGameData();
        Data.InvokeUIUpdate();
        return true;
    }
}
