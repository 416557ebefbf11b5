using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The shell as an earn-coin game sees it.</summary>
public abstract class BaseEarnCoinManager : Component
{
    public Action? OnPuzzleReset, OnPuzzleContinue, OnPuzzlePlay, OnPuzzlePause, OnPuzzleNext, GiveHintsWatchAds;

    /// <summary>What the last won level pays.</summary>
    public abstract int collectValue { get; protected set; }

    /// <summary>Stars that were won since the game began anew.</summary>
    [Runtime] public int RunStars { get; set; }

    /// <summary>Binds the shell's panels to the game that is starting.</summary>
    public abstract void InitialzeManager();

    /// <summary>Leaves for the hub of the earn-coin games.</summary>
    public abstract void OpenHomePage();

    /// <summary>The level was won: shows its payout.</summary>
    public abstract void AddCoinAndAnimate(int PuzzleID, float delayTime);

    /// <summary>The level was won: records it and shows a payout of so many coins.</summary>
    public abstract void AddCoinAndAnimate(int coinValue, int PuzzleID, float delayTime);

    /// <summary>Pays for a move; false and no change when the coins don't reach.</summary>
    public abstract bool reduceCoinCount(int coinValue, int PuzzleID);
    public abstract void MiniGameLevelCompleted(int level, int puzzleID);

    /// <summary>Pays during play, in games that do so.</summary>
    public abstract void AddCoinAndAnimateRuntime(int coinValue);
    public abstract void OpenStorePanel(int id);

    /// <summary>The same, with coins that fly from an object.</summary>
    public abstract void AddCoinAndAnimateRuntime(int coinValue, SceneObject from);
    public abstract void ShowPuzzleResetPanel();
    public abstract void ShowPuzzleOutOfMovesPanel();
    public abstract void ShowPuzzleRestartPanel();
    public abstract void UpdateUi();
    public abstract void SaveMiniGameCompletedNew(int levelIndex);

    /// <summary>Leaves for the main menu.</summary>
    public abstract void GoHome();
    public abstract void LoadLink(string link);
    public abstract int GetStarCount();
    public abstract void AddStar(int star);
    public abstract void LoadCommonRewardedAd();

    /// <summary>Tells the player what help costs.</summary>
    /// <param name="given">Runs once he has paid.</param>
    public abstract void OfferHelp(ToyHelp help, Action given);
}
