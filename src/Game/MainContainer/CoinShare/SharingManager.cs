using UTF;

namespace Orvel_Kestrin;

/// <summary>Gives and asks among friends. Nothing that is given is lost, or there twice.</summary>
public static class SharingManager
{
    private static DataManager Data => DataManager.Instance;

    /// <summary>
    /// Takes it from the player and leaves it for a friend. False when the service refuses it: then he has it back. Null without an answer: it
    /// may have arrived, so it is sent again until there is one.
    /// </summary>
    /// <param name="wish">Id of the friend's request that it answers, if any.</param>
    public static async Task<bool?> CreateShare(string friend, SharingData gift, string wish = "")
    {
        var unsent = new UnsentGift { mark = Guid.NewGuid().ToString("N"), friend = friend, gift = gift, wish = wish };
        Data.gameData.unsentGifts.Add(unsent);
        Take(gift, gift.value);
        var answer = await Send(unsent);
        if (answer is null)
        {
            EndWish(unsent);        // or he would grant it twice
            Data.SendAgain(unsent);
        }
        return answer;
    }

    /// <summary>Sends a gift, perhaps again, and forgets it once the service has taken or refused it. Null without an answer.</summary>
    public static async Task<bool?> Send(UnsentGift unsent)
    {
        var answer = await SharingData.Shares.AddOnce(unsent.friend, unsent.mark, unsent.gift);
        if (answer is false)
            GiveBack(unsent);
        if (answer is not true)
            return answer;
        Data.gameData.unsentGifts.Remove(unsent);
        if (unsent.wish is not "")
            Data.gameData.achievementData.WishCount++;
        Data.SaveGameData();
        EndWish(unsent);
        AchievementManager.Instance!.Check(AchievementKind.Wishes);
        GooglePlaySaveManager.SaveGame();       // or the copy would bring back what was given
        UtilityClass.AnalyticsDonate();
        Tell(unsent.friend, NotificationRequestType.Donate, unsent.gift);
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
        GooglePlaySaveManager.SaveGame();
        Tell(given.senderId, NotificationRequestType.Claim, given);
    }

    private static void EndWish(UnsentGift unsent)
    {
        if (unsent.wish is not "")
            SharingData.Requests.Take(Data.userData.PlayerID, unsent.wish, static () => { });
    }

    private static void GiveBack(UnsentGift unsent)
    {
        Data.gameData.unsentGifts.Remove(unsent);
        Take(unsent.gift, -unsent.gift.value);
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
