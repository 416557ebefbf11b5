using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// What pages tell each other through the shell's memory, the pause, and the back key.
public sealed partial class DataManager
{
    // The panels of the pop-up scene
    private const int QuitGame = 0, QuitLevel = 1, RateUs = 2;
    public Action? popUpAddtiveGameQuit, popUpAddtiveLevelQuit, popUpAdditiveRateUs;

    public Action? popUpExit, OpenPromotionGames, OpenConvertPage;
    public Action? showConfirmationLoadingCloud, showConfirmationLoadingDevice;
    public Action? InternetSlowPopUp, NoInternetPopUp;

    /// <summary>With the achievement's number.</summary>
    public Action<int>? AchievementUnlocked;

    // An advert has paid
    public Action? OnDailyGiftAdWatched, DailyRewardAdAction, TaskRewardAdAction, GiveEarnedCoinsRewardWatchAds;
    public Action? RewardedAdsLevelEndEvent, RewardedIntertitialAdsDoubleEvent, RewardedIntertitialAdsClosed, GiveRewardedIntertitialAds;
    public Action? OnFreeGoldCoinWatchedAd, OnFreeSilverCoinWatchedAd, OnFreeKeyDoubleWatchedAd;

    /// <summary>Buttons that wait for an advert may be pressed again.</summary>
    public Action? enableAdsBtn, enableAdsKeysBtn;

    /// <summary>Leads to the store. An open level rests meanwhile, so it opens the page itself.</summary>
    public void GoToStore(StorePageID view)
    {
        UtilityData.StorePageID = view;
        if (Host.Scenes.Find<StorePage>() is { } store)
            store.OpenStorePage(view);
        else if (OpenStorePage is not null)
            OpenStorePage();
        else
            Page.Open<StorePage>(Host);
    }

    /// <summary>Opens a scene on top and tells its panel of that number to show.</summary>
    public void LoadSceneAsync(string scene, int panel) => Host.Scenes.LoadOnTop(scene, _ =>
    {
        switch (panel)
        {
            case QuitGame: popUpAddtiveGameQuit?.Invoke(); break;
            case QuitLevel: popUpAddtiveLevelQuit?.Invoke(); break;
            case RateUs: popUpAdditiveRateUs?.Invoke(); break;
        }
    });

    protected override void Frame()
    {
        if (Host.Keyboard.WentDown(Key.F3))
            DisplayFPS.Toggle(Host);
        if (Host.Keyboard.BackPressed && !Host.Scenes.IsLoaded(UtilityData.KestrinAnimationPage)
            && !Host.Scenes.IsLoaded(UtilityData.popSceneName))
        {
            LoadSceneAsync(UtilityData.popSceneName, gameData.isPlayerInLevel == 1 && !UtilityData.isLoading ? QuitLevel : QuitGame);
        }
    }

    /// <summary>Time and sound stand still.</summary>
    public void PauseGame() => (Clock.Scale, Host.Audio.IsPaused) = (0, true);

    public void ResumeGame() => (Clock.Scale, Host.Audio.IsPaused) = (1, false);
}
