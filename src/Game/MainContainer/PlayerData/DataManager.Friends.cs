using System.Globalization;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

// What the shell tells the player database, and other players, about friends and challenges.
public sealed partial class DataManager
{
    private readonly Dictionary<string, string> friends = [];       // a friend's whole record by player id

    /// <summary>Sends a new challenge to a player.</summary>
    public void AddChallengeToDB(string receiverId, ChallengeFriends challenge) => Post(DatabaseLink.URLAddChallengeLink,
        ("ChallengeID", challenge.ChallengeID), ("PlayerID", receiverId), ("ChallengerID", challenge.ChallengerID),
        ("LevelNo", Text(challenge.LevelNo)), ("TargetName", challenge.TargetName), ("TargetTimer", Text((int)challenge.TargetTimer)),
        ("TargetType", challenge.TargetType), ("ChallengeDescription", challenge.ChallengeDescription),
        ("ChallengeStatus", challenge.ChallengeStatus));

    /// <summary>Tells how a challenge that this player received went on.</summary>
    public void UpdateChallengeStatus(string receiverId, ChallengeFriends challenge) => Post(DatabaseLink.URLUpdateChallengeLink,
        ("ChallengeID", challenge.ChallengeID), ("PlayerID", receiverId), ("ChallengerID", challenge.ChallengerID),
        ("LevelNo", Text(challenge.LevelNo)), ("ChallengeStatus", challenge.ChallengeStatus));

    /// <summary>The challenger may claim a victory more, but only once for a challenge that is tried again.</summary>
    public void UpdatePlayerChallengeClaimCount(string challengerId)
    {
        if (!CurrentActiveChallenge.IsRetry)
            Post(DatabaseLink.URLUpdatePlayerChallengeClaimCountInDB, ("PlayerID", challengerId), ("SetCount", "Add"));
    }

    /// <summary>The player gives up the challenge that he is playing, if any.</summary>
    public async Task OnChallengeLeftAsync()
    {
        if (!CurrentActiveChallenge.IsInChallenge || CurrentActiveChallenge.CurrentChallenge is not { } challenge)
            return;
        challenge.ChallengeStatus = "Quit";
        UpdateChallengeStatus(userData.PlayerID, challenge);
        UpdatePlayerChallengeClaimCount(challenge.ChallengerID);
        SendNotification(challenge.ChallengerID, NotificationRequestType.ChallengeFriendsQuit, $" ({challenge.TargetName})");
        Run(EndWithItsLevel(challenge));
        await OutsideServices.Current.Challenges.Remove(userData.PlayerID, challenge.ChallengeID);
    }

    // Until its scene has closed, the level goes on saving, and must not reach the files of the level as it is played for
    // oneself.
    private IEnumerator<Wait> EndWithItsLevel(ChallengeFriends challenge)
    {
        var level = Host.Scenes.All.FirstOrDefault();
        yield return Wait.Until(() => level is not { IsOpen: true });
        if (CurrentActiveChallenge.CurrentChallenge == challenge)
            CurrentActiveChallenge.End();
    }

    /// <summary>Makes two players friends, once this one has a player id.</summary>
    /// <param name="invitation">Proves that the other wants it, if he didn't ask for it himself.</param>
    public void AddFriendInDB(string playerId, string invitation = "")
    {
        if (userData.PlayerID is "" || !PlayerId.IsValid(playerId))
            return;
        Run(Backend.Post(DatabaseLink.URLAddFriendsInDBLink, reply =>
        {
            if (reply == "Added Friend")
                SendNotification(playerId, NotificationRequestType.FriendAdded);
        }, ("PlayerID", userData.PlayerID), ("FriendPlayerID", playerId), ("Invitation", invitation)));
    }

    /// <summary>Sends a push message in this player's name, with a text behind it.</summary>
    public void SendNotification(string receiverId, NotificationRequestType type, string appended = "") =>
        PellFirebaseManager.Instance!.SendNotification(new()
        {
            ReceiverPlayerID = receiverId,
            SenderPlayerName = userData.PlayerUserName + appended,
            RequestType = type,
        });

    /// <summary>Fetches the list of friends anew.</summary>
    public void GetFriendsListFromDB() => Run(Backend.Post(DatabaseLink.URLGetFriendsListFromDBLink, reply =>
    {
        if (reply is "")
            return;         // nobody knows, so the last list stays
        friends.Clear();
        if (reply == "You Have No Friends")
            return;
        foreach (var record in Backend.Records(reply))
            friends[Backend.Fields(record)[0]] = record;
    }, ("PlayerID", userData.PlayerID)));

    /// <summary>Player id, name and avatar of each friend fetched last.</summary>
    public List<(string Id, string Name, int Avatar)> GetFriendsData()
    {
        var found = new List<(string, string, int)>();
        foreach (var fields in friends.Values.Select(Backend.Fields).Where(fields => fields.Length >= 3))
        {
            if (!int.TryParse(fields[2], out var avatar))
                Host.Log.Warning($"Player {fields[0]} has the avatar \"{fields[2]}\", which is no number.");
            found.Add((fields[0], fields[1], avatar));
        }
        return found;
    }

    private void Post(string script, params (string Name, string Value)[] fields) => Run(Backend.Post(script, _ => { }, fields));

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
