using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using static Pell_Common.BasePellCommonClass;

namespace Pell_Common;

// Help inside a level. A request names who asks for it; it is granted by raising the answer with that id, and then the shell
// hears what the help is worth. Questions and adverts answer later, with the id that has asked last.
public sealed partial class PellGameManager
{
    private const int PuzzleAdvert = 10, MiniGameAdvert = 11;

    /// <summary>Gold coins for a puzzle that was solved against the clock.</summary>
    public const int ChallengeReward = 5;

    private int playingPuzzleID, playingMiniGameID;
    private Picture? playingMiniGameBuyObjectSprite;
    private Action? askedFor;

    public Action? OnLevelHint;
    public Action<int>? OnPuzzleSkip, OnPuzzlePaidHint, OnPuzzleVideo, OnPuzzleEasy, OnPuzzleMedium;
    public Action<int>? OnPuzzleOutOfMovesUseHint, OnPuzzleOutOfMovesWatchAds, OnPuzzleChallengeAccept;
    public Action<int>? OnSolvingSkip;
    public Action<int>? OnMiniGamePaidHint, OnMiniGameSkip, OnMiniGameBuy, OnMiniGameOutOfMovesUseHint, OnMiniGameOutOfMovesWatchAds;
    public Action<int>? OnHiddenGameHint, OnHiddenGameSkip;

    /// <summary>Helps at once, or after a question if the player wants to be asked before.</summary>
    public void AskBefore(Action hint)
    {
        if (BaseGameManager.Exists() && shell!.GetNeedHintConfirmation())
        {
            askedFor = hint;
            ShowPopUp(PopUpPageID.LEVEL_HINT);
        }
        else
        {
            hint();
        }
    }

    private void GiveWhatWasAskedFor()
    {
        askedFor?.Invoke();
        askedFor = null;
    }

    // ---- the level

    public void OnClickHintButton()
    {
        OnLevelHint?.Invoke();
        OnCoinUsed(LEVEL_HINT_GOLD_COIN_COUNT);
        UtilityClass.AnalyticsHintCash();
    }

    public void OnClickLevelWalkthroughButton() => ShowPopUp(PopUpPageID.LEVEL_VIDEO_PAID);
    public void OnClickLevelSkip() => OnLevelSkip?.Invoke();

    /// <summary>The player wants to see the level solved: opens its video.</summary>
    public void ShowLevelWalkthrough()
    {
        var game = DataManager.Instance.gameData;
        var level = UtilityClass.GetCurrentLevelNumberForWalkThrough(game.CurrentLevelCategory, game.CurrentLevel);
        if (WalkthroughLink.GetLink(level, game.CurrentLevelCategory) is { } link)
            Links.Show(link);
    }

    // ---- puzzles

    public void OnClickPuzzleSkip(int puzzleID)
    {
        Grant(OnPuzzleSkip, playingPuzzleID = puzzleID, LEVEL_PUZZLE_SKIP_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelPuzzleSkipEvent);
        UtilityClass.AnalyticsPuzzleSkip(DataManager.Instance.gameData.CurrentLevel, puzzleID);
    }

    public void OnClickPuzzlePaidHint(int puzzleID) =>
        Grant(OnPuzzlePaidHint, playingPuzzleID = puzzleID, LEVEL_PUZZLE_HINT_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelPuzzlePaidHintEvent);

    public void OnClickPuzzleOutOfMovesUseHint(int puzzleID) =>
        Grant(OnPuzzleOutOfMovesUseHint, playingPuzzleID = puzzleID, LEVEL_PUZZLE_OUT_OF_MOVES_USE_GOLD_COIN_COUNT);

    public void OnClickPuzzleChallengeAccept(int puzzleID)
    {
        playingPuzzleID = puzzleID;
        ShowPuzzleChallengeAccept();
    }

    public void ShowPuzzleChallengeAccept() => OnPuzzleChallengeAccept?.Invoke(playingPuzzleID);

    public void OnClickPuzzleVideo(int puzzleID)
    {
        playingPuzzleID = puzzleID;
        ShowPopUp(PopUpPageID.PUZZLE_VIDEO_PAID);
    }

    public void ShowPuzzleVideo()
    {
        Grant(OnPuzzleVideo, playingPuzzleID, LEVEL_PUZZLE_VIDEO_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelPuzzleVideoEvent);
        UtilityClass.AnalyticsPuzzleVideo(DataManager.Instance.gameData.CurrentLevel, playingPuzzleID);
    }

    public void OnClickPuzzleOutOfMovesWatchAds(int puzzleID)
    {
        playingPuzzleID = puzzleID;
        PlayAdvert(PuzzleAdvert, ShowPuzzleOutOfMovesWatchAds);
    }

    // Levels answer these two themselves.
    public void OnClickPuzzleEasy(int puzzleID) => playingPuzzleID = puzzleID;
    public void OnClickPuzzleMedium(int puzzleID) => playingPuzzleID = puzzleID;
    public void ShowPuzzleEasy() => OnPuzzleEasy?.Invoke(playingPuzzleID);
    public void ShowPuzzleMedium() => OnPuzzleMedium?.Invoke(playingPuzzleID);

    /// <summary>Pays for a puzzle that was solved within the time of its challenge.</summary>
    public void OnPuzzleChallengeCompleted()
    {
        if (BaseGameManager.Exists())
            BaseGameManager.OnGoldCoinCollectEffect(ChallengeReward, showEffect: true);
        else
            shell!.AddGoldCoinCount(ChallengeReward, 1);
    }

    // ---- solvings

    public void OnClickSolvingSkip(int solvingID) =>
        Grant(OnSolvingSkip, solvingID, LEVEL_SOLVING_SKIP_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelSolvingSkipEvent);

    // ---- mini-games

    public void OnClickMiniGamePaidHint(int miniGameID) =>
        Grant(OnMiniGamePaidHint, playingMiniGameID = miniGameID, LEVEL_MINI_GAME_HINT_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelMiniGamePaidHintEvent);

    public void OnClickMiniGameSkip(int miniGameID) =>
        Grant(OnMiniGameSkip, playingMiniGameID = miniGameID, LEVEL_MINI_GAME_SKIP_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelMiniGameSkipEvent);

    public void OnClickMiniGameOutOfMovesUseHint(int miniGameID) =>
        Grant(OnMiniGameOutOfMovesUseHint, playingMiniGameID = miniGameID, LEVEL_MINI_GAME_OUT_OF_MOVES_USE_GOLD_COIN_COUNT);

    public void OnClickMiniGameOutOfMovesWatchAds(int miniGameID)
    {
        playingMiniGameID = miniGameID;
        PlayAdvert(MiniGameAdvert, ShowMiniGameOutOfMovesWatchAds);
    }

    // Levels answer this one themselves.
    public void OnClickMiniGameBuy(int miniGameID, Picture? buySprite) =>
        (playingMiniGameID, playingMiniGameBuyObjectSprite) = (miniGameID, buySprite);

    public Picture? ShowMiniGameBuyObjectSprite() => playingMiniGameBuyObjectSprite;
    public void ShowMiniGameBuy() => OnMiniGameBuy?.Invoke(playingMiniGameID);

    // ---- hidden-object scenes

    public void OnClickHiddenGameHintButton(int hiddenGameID) =>
        Grant(OnHiddenGameHint, hiddenGameID, LEVEL_HIDDEN_GAME_HINT_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelHiddenGamePaidHintEvent);

    public void OnClickHiddenGameSkip(int hiddenGameID) =>
        Grant(OnHiddenGameSkip, hiddenGameID, LEVEL_HIDDEN_GAME_SKIP_GOLD_COIN_COUNT, UtilityClass.AnalyticsLevelHiddenGameSkipEvent);

    /// <param name="report">Tells the statistics: the chapter, the level in it, and who was helped.</param>
    private void Grant(Action<int>? answer, int id, int worth, Action<EnumLevelCategory, int, int>? report = null)
    {
        answer?.Invoke(id);
        OnCoinUsed(worth);
        var game = DataManager.Instance.gameData;
        report?.Invoke(game.CurrentLevelCategory, UtilityClass.GetCurrentLevelNumberFromCategory(game.CurrentLevelCategory, game.CurrentLevel), id);
    }

    /// <summary>An advert that has paid brings the answer. Without the shell there are none, and the answer comes at once.</summary>
    private void PlayAdvert(int reward, Action answer)
    {
        if (BaseGameManager.Exists())
            BaseGameManager.ShowRewardedAds(reward);
        else
            answer();
    }

    private void ShowPuzzleOutOfMovesWatchAds() => OnPuzzleOutOfMovesWatchAds?.Invoke(playingPuzzleID);
    private void ShowMiniGameOutOfMovesWatchAds() => OnMiniGameOutOfMovesWatchAds?.Invoke(playingMiniGameID);
}
