using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// What the shell tells the player database, and other players, about friends.
public sealed partial class DataManager
{
    private const float TriesAgain = 60;        // seconds

    /// <summary>Makes two players friends, once this one has a player id. False when they aren't afterwards, null without an answer.</summary>
    /// <param name="invitation">Proves that the other wants it, if he didn't ask for it himself.</param>
    /// <param name="isReferred">It has brought this player to the game, which the other is rewarded for.</param>
    /// <param name="race">The other's time on a level, which comes as his challenge.</param>
    public async Task<bool?> AddFriendInDB(string playerId, string invitation = "", bool isReferred = false, ChallengeData? race = null)
    {
        if (userData.PlayerID is "" || !PlayerId.IsValid(playerId))
            return false;
        var reply = await Backend.Ask(DatabaseLink.URLAddFriendsInDBLink,
            ("PlayerID", userData.PlayerID), ("FriendPlayerID", playerId), ("Invitation", invitation), ("IsReferred", isReferred ? "1" : "0"),
            ("LevelNo", Text(race?.LevelNumber ?? 0)), ("TargetTimer", Text(race?.Timer ?? 0)));
        if (reply == "Added Friend")
        {
            SendNotification(playerId, NotificationRequestType.FriendAdded);
            _ = PellUserProfileData.Current.FetchFriends();
        }
        return reply is "" ? null : reply is "Added Friend" or "Already Friends";
    }

    /// <summary>Sends a gift until the service has taken or refused it.</summary>
    public void SendAgain(UnsentGift gift)
    {
        Run(Send());

        IEnumerator<Wait> Send()
        {
            while (gameData.unsentGifts.Contains(gift))
            {
                yield return Wait.Until(UtilityClass.IsConnectedToInternet);
                var answer = SharingManager.Send(gift);
                yield return Wait.For(answer);
                if (answer.Result is null)
                    yield return Wait.RealSeconds(TriesAgain);
            }
        }
    }

    /// <summary>Sends a push message in this player's name, with a text behind it.</summary>
    public void SendNotification(string receiverId, NotificationRequestType type, string appended = "") =>
        PellFirebaseManager.Instance!.SendNotification(new()
        {
            ReceiverPlayerID = receiverId,
            SenderPlayerName = userData.PlayerUserName + appended,
            RequestType = type,
        });
}
