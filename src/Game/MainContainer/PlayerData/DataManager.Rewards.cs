using UTF;

namespace Orvel_Kestrin;

// What a watched advert pays.
public sealed partial class DataManager
{
    /// <summary>So many bring some walkthrough videos.</summary>
    public const int AdvertsForVideos = 4;

    private const int AdvertsAMilestone = 100, CoinsForMissingSkips = 5;

    /// <summary>Pays for an advert that was watched, as it was noted when the player asked for it.</summary>
    internal void GiveReward()
    {
        switch ((AdvertReward)gameData.RewardedAdID)
        {
            case AdvertReward.Hints: OnHintAdWatched(); break;
            case AdvertReward.Skips: OnSkipAdWatched(); break;
            case AdvertReward.Video: OnVideoAdWatched(); break;
            case AdvertReward.Key: OnKeyAdWatched(); break;
            case AdvertReward.GoldCoins: OnGoldCoinAdWatched(); break;
            case AdvertReward.SilverCoins: OnSilverCoinAdWatched(); break;
            case AdvertReward.DoubleKeys: OnKeyDoubleAdWatched(); break;
            case AdvertReward.PuzzleMoves: OnPuzzleOutOfMovesWatchAds?.Invoke(); break;
            case AdvertReward.MiniGameMoves: OnMiniGameOutOfMovesWatchAds?.Invoke(); break;
            case >= AdvertReward.SkipPuzzle and <= AdvertReward.SkipHiddenGame:
                OnWatchAdNeedSkipCount(gameData.RewardedAdID - (int)AdvertReward.SkipPuzzle);
                break;
            case AdvertReward.ToyHelp: GiveEarnedCoinsRewardWatchAds?.Invoke(); break;
            case AdvertReward.DailyGift: OnDailyGiftAdWatched?.Invoke(); break;
            case AdvertReward.FreeSpin: GiveSpinWheelReward(); break;
            case AdvertReward.DoubleLevelEnd: RewardedIntertitialAdsDoubleEvent?.Invoke(); break;
            case AdvertReward.LevelEnd: RewardedAdsLevelEndEvent?.Invoke(); break;
            case AdvertReward.TripleDailyGold: DailyRewardAdAction?.Invoke(); break;
            case AdvertReward.Task: TaskRewardAdAction?.Invoke(); break;
        }
    }

    // The store pays these three itself.
    public void OnGoldCoinAdWatched() => OnFreeGoldCoinWatchedAd?.Invoke();
    public void OnSilverCoinAdWatched() => OnFreeSilverCoinWatchedAd?.Invoke();
    public void OnKeyDoubleAdWatched() => OnFreeKeyDoubleWatchedAd?.Invoke();

    public void OnHintAdWatched()
    {
        AddHintCount(2, -1);
        InvokeOnHintCollect();
    }

    public void OnSkipAdWatched()
    {
        AddSkipCount(2, -1);
        InvokeOnSkipCollect();
    }

    public void OnKeyAdWatched()
    {
        AddKeyCount(1, -1);
        InvokeOnKeyCollect(1);
    }

    /// <summary>Every fourth advert pays two walkthrough videos.</summary>
    public void OnVideoAdWatched()
    {
        if (--gameData.VideoCountAdsWatchCount > 0)
        {
            SaveGameData();
            InvokeUIUpdate();
            return;
        }
        gameData.VideoCountAdsWatchCount = AdvertsForVideos;
        AddVideoCount(2, -1);
        InvokeOnVideoCollect();
    }

    /// <param name="index">The help that lacked skips.</param>
    public void OnWatchAdNeedSkipCount(int index)
    {
        AddGoldCoinCount(CoinsForMissingSkips, -1);
        InvokeUIUpdate();
        UtilityData.WatchAdTimesCount--;
        OnNeedSkipAdWatched?.Invoke(index);
    }

    /// <summary>Counts every advert that was watched to its end.</summary>
    public void AddWatchCount()
    {
        gameData.adsWatchedCount++;
        var milestone = (gameData.adsWatchedState + 1) * AdvertsAMilestone;
        if (gameData.adsWatchedCount >= milestone)
        {
            gameData.adsWatchedState++;
            UtilityClass.AnalyticsAdsCount(milestone);
        }
        SaveGameData();
    }
}
