using UTF;

namespace Orvel_Kestrin;

// What a watched advert pays.
public sealed partial class DataManager
{
    /// <summary>So many bring some walkthrough videos.</summary>
    public const int AdvertsForVideos = 4;

    /// <summary>What lies in the store for an advert is paid so many times.</summary>
    public const int OfferTimes = 4;

    private const int AdvertsAMilestone = 100, CoinsForMissingSkips = 5;

    /// <summary>The advert was watched to its end: the player has a right to what he was promised, even if the game ends right now.</summary>
    internal void OweReward()
    {
        gameData.owedReward = gameData.RewardedAdID;
        SaveGameData();
    }

    /// <summary>
    /// Pays what is owed, once: debt and payment reach the disk together. Pages only show it, and need not be there any more.
    /// </summary>
    internal void GiveReward()
    {
        var reward = (AdvertReward)gameData.owedReward;
        if (reward is AdvertReward.None)
            return;
        gameData.owedReward = 0;
        AddWatchCount();
        UtilityClass.AnalyticsRewardedAdSuccess();
        switch (reward)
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
                OnWatchAdNeedSkipCount(reward - AdvertReward.SkipPuzzle);
                break;
            case AdvertReward.ToyHelp when GiveEarnedCoinsRewardWatchAds is { } help: help(); break;
            case AdvertReward.ToyHelp: Pay(StorePageID.Hint, Prices.Hint.Price); break;        // the toy is shut: it is worth as much
            case AdvertReward.DailyGift:
                WatchForGift(GiftTrack.All[Gift.Asked]);
                OnDailyGiftAdWatched?.Invoke();
                break;
            case AdvertReward.FreeSpin: GiveSpinWheelReward(); break;
            case AdvertReward.DoubleLevelEnd:
                gameData.levelEndKeys *= 2;
                RewardedIntertitialAdsDoubleEvent?.Invoke();
                break;
            case AdvertReward.LevelEnd: RewardedAdsLevelEndEvent?.Invoke(); break;
            case AdvertReward.TripleDailyGold:
                OpenGift(GiftTrack.All[0]);             // another day may have begun during the advert
                TripleGold();
                DailyRewardAdAction?.Invoke();
                break;
            case AdvertReward.Task: TaskRewardAdAction?.Invoke(); break;
        }
    }

    public void OnGoldCoinAdWatched() => PayOffer(StorePageID.Coin, UtilityData.GoldCoinAdValue, OnFreeGoldCoinWatchedAd);
    public void OnSilverCoinAdWatched() => PayOffer(StorePageID.SilverCoin, UtilityData.SilverCoinRewardAdValue, OnFreeSilverCoinWatchedAd);
    public void OnKeyDoubleAdWatched() => PayOffer(StorePageID.Key, UtilityData.KeyRewardAdValue, OnFreeKeyDoubleWatchedAd);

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

    private void PayOffer(StorePageID kind, int amount, Action? show)
    {
        Pay(kind, amount * OfferTimes);
        show?.Invoke();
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
