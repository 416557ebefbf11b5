/*
 * Holds the player's balances in gameData and changes them along a few paths. Gifts go through
 * Add, which bounds the sum, saves and may schedule a refresh. Prices looked up by id go through
 * Deduct, which compares and then calls the matching Remove method, while store kinds and locked
 * levels are paid through the private Pay, which checks and subtracts on the field itself. Purse
 * turns a store tab into a reference to its counter, so one piece of code serves different kinds.
 * Showing is separate from storing: OnUIUpdate refreshes counters, and the collect effects play
 * the flying icons.
 */
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

// The wallet. Adding takes the seconds until counters refresh, so that they change when the flying icons land; -1 leaves
// the refresh to the effect. Removing doesn't look at the balance: whoever takes something pays through a deduct
// operation, which does.
public sealed partial class DataManager
{
    /// <summary>
    /// These are plain delegate fields, so a listener has to join with += and leave with -=; a bare
    /// assignment would drop the others. The number passed on is the amount gained, not the new
    /// balance.
    /// </summary>
    public Action<int>? OnGoldCoinCollectEffect, OnSilverCoinCollectEffect, OnKeyCollectEffect;
    public Action<int>? OnTimerCollectEffect, OnLifeCollectEffect;
    public Action? OnHintCollectEffect, OnSkipCollectEffect, OnVideoCollectEffect;

    public override void AddGoldCoinCount(int addGoldCoin, int delayTime) =>
        Add(ref gameData.GoldCoinCount, addGoldCoin, delayTime);
    public void AddStarEarnedCoinCount(int AddStarCount, int delayTime)
    {
        // The total is stored before the achievements are checked, so the check can count the
        // stars just added. Purse hands out this same field for StorePageID.EarnedCoins.
        Add(ref gameData.TotalStarCount, AddStarCount, delayTime);
        AchievementManager.Instance?.Check(AchievementKind.Stars);
    }
    public override void AddSilverCoinCount(int addSilverCoin, int delayTime) =>
        Add(ref gameData.SilverCoinCount, addSilverCoin, delayTime);
    public override void AddSilverKeyCount(int addSilverKey, int delayTime) =>
        Add(ref gameData.SilverKeyCount, addSilverKey, delayTime);
    public override void AddHintCount(int addHint, int delayTime) => Add(ref gameData.HintCount, addHint, delayTime);
    public override void AddSkipCount(int addSkip, int delayTime) => Add(ref gameData.SkipCount, addSkip, delayTime);
    public override void AddVideoCount(int addVideo, int delayTime) => Add(ref gameData.VideoCount, addVideo, delayTime);
    public void AddKeyCount(int addKey, int delayTime) => Add(ref gameData.KeyCount, addKey, delayTime);
    public void AddLifeCount(int addLife, int delayTime) =>
        Add(ref gameData.lifeLeftBallShooterGame.lifeleft, addLife, delayTime);

    /// <summary>Seconds of play for the earn-coin games that run on time.</summary>
    public void AddTimerCount(int addTimer, int delayTime)
    {
        gameData.easyMemoryGameTimeData.timeDuration += addTimer;
        SaveAndRefresh(delayTime);
    }

    /// <summary>
    /// The delay has no effect here or in the other Remove methods, because Remove refreshes the
    /// counters at once.
    /// </summary>
    public override void RemoveGoldCoinCount(int removeGoldCoin, int delayTime)
    {
        // Levels count from 1 and the array from 0, so level 1 is noted at index 0. Outside the
        // table nothing is noted, but the coins are still taken. The private Pay takes gold
        // without touching this table.
        if (gameData.CurrentLevel >= 1 && gameData.CurrentLevel <= levelData.GoldCoinsSpent.Length)
            levelData.GoldCoinsSpent[gameData.CurrentLevel - 1] += removeGoldCoin;
        Remove(ref gameData.GoldCoinCount, removeGoldCoin);
    }

    public override void RemoveSilverCoinCount(int removeSilverCoin, int delayTime) =>
        Remove(ref gameData.SilverCoinCount, removeSilverCoin);
    public override void RemoveSilverKeyCount(int removeSilverKey, int delayTime) =>
        Remove(ref gameData.SilverKeyCount, removeSilverKey);
    public override void RemoveHintCount(int removeHint, int delayTime) => Remove(ref gameData.HintCount, removeHint);
    public override void RemoveSkipCount(int removeSkip, int delayTime) => Remove(ref gameData.SkipCount, removeSkip);
    public override void RemoveVideoCount(int removeVideo, int delayTime) => Remove(ref gameData.VideoCount, removeVideo);

    /// <summary>How much there is of a kind, by the tab of the store that sells it.</summary>
    public int Owned(StorePageID kind) => Purse(kind);

    /// <summary>Pays, and lets it fly to its counter.</summary>
    public void Earn(StorePageID kind, int amount)
    {
        // This overload of Pay adds to a purse; the private one with a ref balance takes from it.
        // The amount is stored and saved before the effect starts, so it counts even if nobody
        // listens to the effect.
        Pay(kind, amount);
        ShowPaid(kind, amount);
    }

    /// <summary>Pays. Whoever does so shows it, too, when the player has seen why.</summary>
    public void Pay(StorePageID kind, int amount) => Add(ref Purse(kind), amount, -1);

    /// <summary>Lets what was paid fly to its counter.</summary>
    public void ShowPaid(StorePageID kind, int amount)
    {
        switch (kind)
        {
            case StorePageID.Key: InvokeOnKeyCollect(amount); break;
            case StorePageID.Hint: InvokeOnHintCollect(); break;
            case StorePageID.Skip: InvokeOnSkipCollect(); break;
            case StorePageID.Video: InvokeOnVideoCollect(); break;
            case StorePageID.SilverCoin: InvokeOnSilverCoinCollect(amount); break;
            // StorePageID.Coin has no case of its own and lands here, as it does in Purse.
            default: InvokeOnGoldCoinCollect(amount); break;
        }
    }

    /// <summary>Changes one thing into another; false and no change when the player can't pay.</summary>
    public bool Change(Exchange deal)
    {
        // Check and payment are one step, and nothing is given before the price is gone. With 30
        // silver coins and a price of 50, both purses stay as they were.
        if (!Pay(ref Purse(deal.From), deal.Price))
            return false;
        // The achievement hears how much silver was spent, not how much gold came back.
        if (deal is { From: StorePageID.SilverCoin, To: StorePageID.Coin })
            AchievementManager.Instance!.CommonAchievements_46(deal.Price);
        Earn(deal.To, deal.Amount);
        return true;
    }

    public override int GetGoldCoinCount() => gameData.GoldCoinCount;
    public override int GetSilverCoinCount() => gameData.SilverCoinCount;
    public override int GetHintCount() => gameData.HintCount;
    public override int GetSkipCount() => gameData.SkipCount;
    public override int GetVideoCount() => gameData.VideoCount;

    // Deducting by a price's id: false and no change when the balance is short. An id without a price is free.

    public override bool DeductGoldCoinCount(DeductGoldCoinCountID goldCoinCountID)
    {
        // Going through RemoveGoldCoinCount, rather than Pay, also notes the price in the current
        // level's GoldCoinsSpent.
        var isPaid = Deduct(GetGoldCoinCount(), RemoveGoldCoinCount, goldCoinCountID switch
        {
            DeductGoldCoinCountID.LEVEL_HINT => BasePellCommonClass.LEVEL_HINT_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.PUZZLE_HINT => BasePellCommonClass.LEVEL_PUZZLE_HINT_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.HIDDEN_GAME_HINT or DeductGoldCoinCountID.MINI_GAME_HINT =>
                BasePellCommonClass.LEVEL_HIDDEN_GAME_HINT_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.LEVEL_VIDEO => BasePellCommonClass.LEVEL_VIDEO_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.PUZZLE_VIDEO => BasePellCommonClass.LEVEL_PUZZLE_VIDEO_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.PUZZLE_SKIP => BasePellCommonClass.LEVEL_PUZZLE_SKIP_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.MINI_GAME_SKIP => BasePellCommonClass.LEVEL_MINI_GAME_SKIP_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.SOLVING_SKIP => BasePellCommonClass.LEVEL_SOLVING_SKIP_GOLD_COIN_COUNT,
            DeductGoldCoinCountID.HIDDEN_GAME_SKIP => BasePellCommonClass.LEVEL_HIDDEN_GAME_SKIP_GOLD_COIN_COUNT,
            _ => 0,
        });
        // Of the four methods that deduct by id, this one alone also calls GooglePlaySaveManager;
        // the others rely on the save within Remove.
        if (isPaid)
            GooglePlaySaveManager.SaveGame();
        return isPaid;
    }

    public override bool DeductHintCount(DeductHintCountID hintCountID) =>
        Deduct(GetHintCount(), RemoveHintCount, hintCountID switch
    {
        DeductHintCountID.SHOW_HINT => BasePellCommonClass.LEVEL_HINT_COUNT,
        DeductHintCountID.SHOW_PUZZLE_HINT => BasePellCommonClass.LEVEL_PUZZLE_HINT_COUNT,
        DeductHintCountID.SHOW_SOLVING_HINT => BasePellCommonClass.LEVEL_SOLVING_HINT_COUNT,
        DeductHintCountID.SHOW_HIDDEN_GAME_HINT => BasePellCommonClass.LEVEL_HIDDEN_GAME_HINT_COUNT,
        _ => 0,
    });

    public override bool DeductSkipCount(DeductSkipCountID skipCountID) =>
        Deduct(GetSkipCount(), RemoveSkipCount, skipCountID switch
    {
        DeductSkipCountID.SHOW_SKIP => BasePellCommonClass.LEVEL_SKIP_COUNT,
        DeductSkipCountID.SHOW_PUZZLE_SKIP => BasePellCommonClass.LEVEL_PUZZLE_SKIP_COUNT,
        DeductSkipCountID.SHOW_MINI_GAME_SKIP => BasePellCommonClass.LEVEL_MINI_GAME_SKIP_COUNT,
        DeductSkipCountID.SHOW_SOLVING_SKIP => BasePellCommonClass.LEVEL_SOLVING_SKIP_COUNT,
        DeductSkipCountID.SHOW_HIDDEN_GAME_SKIP => BasePellCommonClass.LEVEL_HIDDEN_GAME_SKIP_COUNT,
        _ => 0,
    });

    public override bool DeductVideoCount(DeductVideoCountID videoCountID) =>
        Deduct(GetVideoCount(), RemoveVideoCount, videoCountID switch
    {
        DeductVideoCountID.SHOW_VIDEO => BasePellCommonClass.LEVEL_VIDEO_COUNT,
        DeductVideoCountID.SHOW_PUZZLE_VIDEO => BasePellCommonClass.LEVEL_PUZZLE_VIDEO_COUNT,
        _ => 0,
    });

    /// <summary>Price of the level that the pop-up offers.</summary>
    public int KeysForLockedLevel => UtilityClass.GetLevelUnlockKeyCountValue(
        UtilityClass.GetCurrentLevelNumberFromCategory(gameData.CurrentLevelCategory, gameData.currentLevelForPurchase));

    /// <summary>
    /// The price follows CurrentLevelCategory and currentLevelForPurchase at the moment of the
    /// call, so both must be set before. Neither this nor DeductCoin asks for a refresh of the
    /// counters, unlike Spend.
    /// </summary>
    public bool DeductKeys() => Pay(ref gameData.KeyCount, KeysForLockedLevel);

    /// <summary>Pays the same with gold coins.</summary>
    public bool DeductCoin() => Pay(ref gameData.GoldCoinCount, Prices.Level);

    /// <summary>Takes so much of a kind; false and no change when there is less.</summary>
    public bool Spend(StorePageID kind, int price)
    {
        var isPaid = Pay(ref Purse(kind), price);
        // Pay only saves, so the counters have to be told here.
        if (isPaid)
            InvokeUIUpdate();
        return isPaid;
    }

    public void InvokeUIUpdate() => OnUIUpdate?.Invoke();

    // These only play an effect: whoever pays has added the amount already.
    public void InvokeOnGoldCoinCollect(int amount) => OnGoldCoinCollectEffect?.Invoke(amount);
    public void InvokeOnSilverCoinCollect(int amount) => OnSilverCoinCollectEffect?.Invoke(amount);
    public void InvokeOnKeyCollect(int amount) => OnKeyCollectEffect?.Invoke(amount);
    public void InvokeOnTimerCollect(int amount) => OnTimerCollectEffect?.Invoke(amount);
    public void InvokeOnLifeCollect(int amount) => OnLifeCollectEffect?.Invoke(amount);
    public void InvokeOnHintCollect() => OnHintCollectEffect?.Invoke();
    public void InvokeOnSkipCollect() => OnSkipCollectEffect?.Invoke();
    public void InvokeOnVideoCollect() => OnVideoCollectEffect?.Invoke();

    /// <summary>
    /// The sum is made as a long, because an int would wrap round before Clamp saw it:
    /// 2,000,000,000 plus 500,000,000 is stored as 2,147,483,647. A negative amount stops at
    /// nothing, so 3 and -5 give 0.
    /// </summary>
    private void Add(ref int count, int amount, int delayTime)
    {
        // Gifts can be of any size, and no purse holds less than nothing.
        count = (int)Math.Clamp((long)count + amount, 0, int.MaxValue);
        SaveAndRefresh(delayTime);
    }

    private void SaveAndRefresh(int delayTime)
    {
        SaveGameData();
        // Saving never waits, only the refresh does. Until then the counters show less than the
        // record holds. A delay of 0 still goes through After; only -1 schedules nothing.
        if (delayTime != -1)
            After(delayTime, InvokeUIUpdate);
    }

    /// <summary>
    /// There is no lower bound here, unlike in Add: taking 5 from 2 leaves -3. The check belongs to
    /// Deduct, which runs first.
    /// </summary>
    private void Remove(ref int count, int amount)
    {
        count -= amount;
        SaveGameData();
        InvokeUIUpdate();
    }

    /// <summary>
    /// Returns the field itself, not its value: callers pass it on with ref, and a copy in a plain
    /// variable would leave the record unchanged. A new kind needs a case here and in ShowPaid, or
    /// it is handled as gold.
    /// </summary>
    private ref int Purse(StorePageID kind)
    {
        switch (kind)
        {
            case StorePageID.Key: return ref gameData.KeyCount;
            case StorePageID.Hint: return ref gameData.HintCount;
            case StorePageID.Skip: return ref gameData.SkipCount;
            case StorePageID.Video: return ref gameData.VideoCount;
            case StorePageID.SilverCoin: return ref gameData.SilverCoinCount;
            case StorePageID.SilverKey: return ref gameData.SilverKeyCount;
            case StorePageID.EarnedCoins: return ref gameData.TotalStarCount;
            default: return ref gameData.GoldCoinCount;
        }
    }

    /// <summary>
    /// The balance comes in as a value, so the remove method passed along must belong to the same
    /// counter. A balance equal to the price is enough: 3 pays 3 and leaves 0, while 2 is refused.
    /// A price of 0 succeeds even with an empty purse.
    /// </summary>
    private static bool Deduct(int balance, Action<int, int> remove, int price)
    {
        if (balance < price)
            return false;
        remove(price, 0);
        return true;
    }

    /// <summary>
    /// Compares and subtracts through the same reference, so what was checked is what is charged. A
    /// refusal returns before anything is written or saved.
    /// </summary>
    private bool Pay(ref int balance, int price)
    {
        if (balance < price)
            return false;
        balance -= price;
        SaveGameData();
        return true;
    }
}
