using UTF;

namespace Orvel_Kestrin;

/// <summary>Gives and asks among friends. Nothing that is given is lost, or there twice.</summary>
public static class SharingManager
{
    private static DataManager Data => DataManager.Instance;

    /// <summary>Takes it from the player and leaves it for a friend. False when it didn't arrive: then he has it back.</summary>
    public static async Task<bool> CreateShare(string friend, SharingData gift)
    {
        Take(gift, gift.value);
        if (await SharingData.Shares.Add(friend, gift) is null)
        {
            Take(gift, -gift.value);
            return false;
        }
        UtilityClass.AnalyticsDonate();
        Tell(friend, NotificationRequestType.Donate, gift);
        return true;
    }

    /// <summary>False when it didn't arrive.</summary>
    public static async Task<bool> CreateRequest(string friend, SharingData wish)
    {
        if (await SharingData.Requests.Add(friend, wish) is null)
            return false;
        UtilityClass.AnalyticsBorrow();
        Tell(friend, NotificationRequestType.Borrow, wish);
        return true;
    }

    /// <summary>Puts a gift into the player's purse.</summary>
    public static void Claim(Document<SharingData> gift)
    {
        var given = gift.Content;
        SharingData.Shares.Take(Data.userData.PlayerID, gift.Id, () => Data.Earn(given.Kind!.Value, given.value));
        Tell(given.senderId, NotificationRequestType.Claim, given);
    }

    private static void Take(SharingData gift, int amount)
    {
        switch (gift.Kind)
        {
            case StorePageID.Key: Data.AddKeyCount(-amount, 0); break;
            case StorePageID.SilverCoin: Data.RemoveSilverCoinCount(amount, 0); break;
            default: Data.RemoveGoldCoinCount(amount, 0); break;
        }
    }

    private static void Tell(string friend, NotificationRequestType what, SharingData about) => PellFirebaseManager.Instance!.SendNotification(new()
    {
        ReceiverPlayerID = friend,
        SenderPlayerName = Data.userData.PlayerUserName,
        RequestType = what,
        RequestCoinKey = about.type,
        Amount = about.value,
    });
}
