using UTF;

namespace Orvel_Kestrin;

// The daily gift. What is paid and that it was taken reach the disk together, so nothing is had twice.
public sealed partial class DataManager
{
    /// <summary>Small parcels that come with each mystery box.</summary>
    public const int ParcelsOfBox = 2;

    private DailyGiftProgress Gift => gameData.dailyGift;

    /// <summary>Steps of a gift that were taken today, the free one first.</summary>
    public int TakenOf(GiftTrack track) => Gift.Collected[(int)track.Kind];

    /// <summary>What today's present has held; 0 while it is shut.</summary>
    public int OpenedOf(GiftTrack track) => Gift.Opened[(int)track.Kind];

    /// <summary>Takes what is free.</summary>
    /// <returns>How much it was; 0 when it had been taken before.</returns>
    public int OpenGift(GiftTrack track)
    {
        if (TakenOf(track) > 0)
            return 0;
        var amount = track.Free(gameData.KeyCount);
        if (track.Kind == GiftKind.Gold)
        {
            var (coins, turns, hasBox) = GiftTrack.ExtraOf(gameData.dailyrewardCount++);
            amount += coins;
            gameData.SpinCount += turns;
            Gift.HasMysteryBox |= hasBox;
            gameData.achievementData.DayCountDailyReward++;
            UtilityClass.AnalyticsDailyRewardCount(amount);
        }
        UtilityClass.AnalyticsDailyGift(track.Kind, "FREE");
        gameData.DailyGiftOffer.completed |= track.Kind is GiftKind.Gold or GiftKind.Key;
        Gift.Opened[(int)track.Kind] = amount;
        Give(track.Kind, amount);
        AchievementManager.Instance!.CommonAchievements_44();
        return amount;
    }

    /// <summary>An advert can still make today's free gold three times as much.</summary>
    public bool CanTripleGold => TakenOf(GiftTrack.All[0]) > 0 && !Gift.IsGoldTripled;

    /// <summary>Pays what the free gold lacks to three times as much.</summary>
    /// <returns>How much it was; 0 when it can't be had.</returns>
    public int TripleGold()
    {
        if (!CanTripleGold)
            return 0;
        Gift.IsGoldTripled = true;
        UtilityClass.AnalyticsDailyCoinFreeWith3XAd();
        var amount = GiftTrack.All[0].Free(gameData.KeyCount) * (GiftTrack.Tripled - 1);
        Gift.Opened[(int)GiftKind.Gold] += amount;
        Earn(StorePageID.Coin, amount);
        return amount;
    }

    /// <summary>An advert was watched for the next step of a gift; the last one that it takes brings it.</summary>
    public void WatchForGift(GiftTrack track)
    {
        if (track.Slots.ElementAtOrDefault(TakenOf(track) - 1) is not { } slot)
            return;
        if (++Gift.Watched[(int)track.Kind] >= slot.AdCount)
        {
            UtilityClass.AnalyticsDailyGift(track.Kind, $"{slot.AdCount}AD");
            Give(track.Kind, GiftTrack.PayOf(slot, Host.Random));
        }
        SaveGameData();
    }

    /// <summary>Pays what the player's box holds; false when none waits for him.</summary>
    public bool TakeMysteryBox(int coins, int keys)
    {
        if (!Gift.HasMysteryBox)
            return false;
        (Gift.HasMysteryBox, Gift.ParcelsOpened) = (false, 0);
        Pay(StorePageID.Coin, coins);
        Pay(StorePageID.Key, keys);
        return true;
    }

    /// <summary>Small parcels that the player may still open before his box.</summary>
    public int ParcelsLeft => Gift.HasMysteryBox ? Math.Max(0, ParcelsOfBox - Gift.ParcelsOpened) : 0;

    /// <summary>Pays what one of them holds; false when none is left.</summary>
    public bool TakeParcel(int coins, int keys)
    {
        if (ParcelsLeft == 0)
            return false;
        Gift.ParcelsOpened++;
        Pay(StorePageID.Coin, coins);
        Pay(StorePageID.Key, keys);
        return true;
    }

    /// <summary>The menu doesn't show the gift by itself any more today.</summary>
    public void CompleteDailyGift()
    {
        gameData.DailyGiftOffer.completed = true;
        UtilityClass.AnalyticsDailyReward(Gift.Collected);
        SaveGameData();
        InvokeUIUpdate();
    }

    /// <summary>Asks the server how long it is until the next gift, and brings that when its time has come.</summary>
    /// <param name="answer">Gets seconds; 0 when it is there, and null when the server is silent.</param>
    public void AwaitDailyGift(Action<int?> answer) => GetServerDateTime(server =>
    {
        if (server is not { } now)
        {
            answer(null);
            return;
        }
        CheckDailyGift(now);
        var isThere = TakenOf(GiftTrack.All[0]) == 0;
        answer(isThere ? 0 : UtilityClass.SecondsLeft(gameData.DailyGiftOffer.Time, now));
        if (isThere)
            InvokeUIUpdate();
    });

    private void Give(GiftKind kind, int amount)
    {
        Gift.Collected[(int)kind]++;
        Gift.Watched[(int)kind] = 0;
        switch (kind)
        {
            case GiftKind.Gold:
                Earn(StorePageID.Coin, amount);
                break;
            case GiftKind.Key:
                Earn(StorePageID.Key, amount);
                break;
            case GiftKind.Timer:
                AddTimerCount(amount * 60, 0);
                InvokeOnTimerCollect(amount);
                break;
            case GiftKind.Life:
                AddLifeCount(amount, 0);
                InvokeOnLifeCollect(amount);
                break;
        }
    }
}
