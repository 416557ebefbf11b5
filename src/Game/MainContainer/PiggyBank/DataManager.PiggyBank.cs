using UTF;

namespace Orvel_Kestrin;

// The piggy bank. It fills with every star that the player earns, and stars stay in it.
public sealed partial class DataManager
{
    public bool HasTaken(PiggyReward reward) => gameData.PiggyBankFreeReward1[reward.Id - 1] == '1';

    /// <summary>The pig is full enough, and the reward still there.</summary>
    public bool IsWaiting(PiggyReward reward) => gameData.TotalStarCount >= reward.Stars && !HasTaken(reward);

    /// <summary>That the pig has a gift, or how far it is to the next one; nothing when it has given all.</summary>
    /// <param name="coming">Stars that are about to be earned.</param>
    public string PigSays(int coming = 0)
    {
        var stars = gameData.TotalStarCount + coming;
        return PiggyReward.All.Any(reward => reward.Stars <= stars && !HasTaken(reward)) ? LocalizationManager.Localize("PiggyBank_Text")
            : PiggyReward.All.FirstOrDefault(reward => reward.Stars > stars) is { } next ? LocalizationManager.Localize("PiggyBank_Next", next.Stars - stars)
            : "";
    }

    /// <summary>Pays one of <see cref="PiggyReward.All"/> by its number; false when there is none to be had.</summary>
    public bool PiggyBankFreeRewardCollect(int id)
    {
        if (PiggyReward.All.FirstOrDefault(reward => reward.Id == id) is not { } reward || !IsWaiting(reward))
            return false;
        gameData.PiggyBankFreeReward1 = UtilityClass.ChangeCharacterOfString(gameData.PiggyBankFreeReward1, id - 1, '1');
        foreach (var (kind, amount) in reward.Gifts)
            Pay(kind, amount);
        return true;
    }
}
