using UTF;

namespace Orvel_Kestrin;

// What a watched advert pays, and the free rewards of the piggy bank.
public sealed partial class DataManager
{
    private const int AdvertsForVideos = 4, AdvertsAMilestone = 100, CoinsForMissingSkips = 5;

    /// <summary>Number of the advert that doubles the keys of a finished level.</summary>
    public const int DoubleKeysAdvert = 19;

    /// <summary>The one that brings help in an earn-coin game.</summary>
    public const int ToyHelpAdvert = 16;

    /// <summary>Pays a reward for watching an advert. Where the game has none, the reward is free.</summary>
    /// <param name="id">What it pays.</param>
    public async void WatchAdvert(int id)
    {
        if (Deployment.Current.HasAdverts)
        {
            gameData.RewardedAdID = id;
            if (!await Attempt("Showing an advert", OutsideServices.Current.Adverts.Watch))
                return;
            AddWatchCount();
        }
        GiveReward(id);
    }

    private void GiveReward(int id)
    {
        switch (id)
        {
            case 1: OnHintAdWatched(); break;
            case 2: OnSkipAdWatched(); break;
            case 3: OnVideoAdWatched(); break;
            case 4: OnKeyAdWatched(); break;
            case 5: OnGoldCoinAdWatched(); break;
            case 6: OnSilverCoinAdWatched(); break;
            case 10: OnPuzzleOutOfMovesWatchAds?.Invoke(); break;
            case 11: OnMiniGameOutOfMovesWatchAds?.Invoke(); break;
            case >= 12 and <= 15: OnWatchAdNeedSkipCount(id - 12); break;
            case ToyHelpAdvert: GiveEarnedCoinsRewardWatchAds?.Invoke(); break;
            case DoubleKeysAdvert: RewardedIntertitialAdsDoubleEvent?.Invoke(); break;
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

    /// <summary>Pays one of the six free rewards and marks it as collected. The page offers only those that are left.</summary>
    public void PiggyBankFreeRewardCollect(int id)
    {
        var (hints, skips, videos) = id switch
        {
            1 => (1, 0, 0),
            2 => (2, 0, 0),
            3 => (0, 2, 0),
            4 => (0, 0, 1),
            5 => (1, 1, 0),
            6 => (2, 0, 0),
            _ => (0, 0, 0),
        };
        gameData.HintCount += hints;
        gameData.SkipCount += skips;
        gameData.VideoCount += videos;
        gameData.PiggyBankFreeReward1 = UtilityClass.ChangeCharacterOfString(gameData.PiggyBankFreeReward1, id - 1, '1');
        SaveGameData();
        InvokeUIUpdate();
    }
}
