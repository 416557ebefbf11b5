using UTF;

namespace Orvel_Kestrin;

// The piggy bank. It fills with every star that the player earns, and stars stay in it. Once it has given everything, so many more stars bring
// a purse of silver coins, one a day. What is over counts for the next ones.
public sealed partial class DataManager
{
    /// <summary>What a purse takes.</summary>
    public const int PurseStars = 30;

    // One coin more for so many new stars.
    private const int LeastSilver = 25, MostSilver = 49, StarsForCoin = 10;

    public bool HasTaken(PiggyReward reward) => gameData.PiggyBankFreeReward1[reward.Id - 1] == '1';

    /// <summary>The pig is full enough, and the reward still there.</summary>
    public bool IsWaiting(PiggyReward reward) => gameData.TotalStarCount >= reward.Stars && !HasTaken(reward);

    public bool HasPigGivenAll => PiggyReward.All.All(HasTaken);

    /// <summary>Stars for which no purse has come yet. There may be enough for several.</summary>
    public int SavedForPurse => Math.Max(0, gameData.TotalStarCount - gameData.pigPurse.stars);

    public bool IsPurseWaiting => HasPigGivenAll && SavedForPurse >= PurseStars && !HasHadPurseToday;

    private bool HasHadPurseToday => gameData.pigPurse.Time?.Date == Clock.DeviceTime.Date;

    /// <summary>That the pig has a gift, or how far it is to the next one.</summary>
    /// <param name="coming">Stars that are about to be earned.</param>
    public string PigSays(int coming = 0)
    {
        var stars = gameData.TotalStarCount + coming;
        var next = HasPigGivenAll ? gameData.pigPurse.stars + PurseStars
            : PiggyReward.All.Any(reward => reward.Stars <= stars && !HasTaken(reward)) ? 0
            : PiggyReward.All.First(reward => reward.Stars > stars).Stars;
        return next > stars ? LocalizationManager.Localize("PiggyBank_Next", next - stars)
            : LocalizationManager.Localize(HasPigGivenAll && HasHadPurseToday ? "PiggyBank_Tomorrow" : "PiggyBank_Text");
    }

    /// <summary>Pays one of <see cref="PiggyReward.All"/> by its number; false when there is none to be had.</summary>
    public bool PiggyBankFreeRewardCollect(int id)
    {
        if (PiggyReward.All.FirstOrDefault(reward => reward.Id == id) is not { } reward || !IsWaiting(reward))
            return false;
        gameData.PiggyBankFreeReward1 = UtilityClass.ChangeCharacterOfString(gameData.PiggyBankFreeReward1, id - 1, '1');
        if (HasPigGivenAll)
            gameData.pigPurse.stars = gameData.pigPurse.before = PiggyReward.Most;
        foreach (var (kind, amount) in reward.Gifts)
            Pay(kind, amount);
        return true;
    }

    /// <summary>Pays the purse. The stars that it hasn't taken count for the next one.</summary>
    /// <returns>The silver coins in it; 0 when there is none to be had.</returns>
    public int TakePurse()
    {
        if (!IsPurseWaiting)
            return 0;
        gameData.pigPurse.stars += PurseStars;
        gameData.pigPurse.Time = Clock.DeviceTime;
        var silver = Math.Clamp(LeastSilver + (gameData.TotalStarCount - gameData.pigPurse.before) / StarsForCoin, LeastSilver, MostSilver);
        gameData.pigPurse.before = gameData.TotalStarCount;
        Pay(StorePageID.SilverCoin, silver);
        gameData.achievementData.PurseCount++;
        AchievementManager.Instance!.Check(AchievementKind.Purses);
        return silver;
    }
}
