using System.Globalization;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

// What the shell tells the player database, and other players, about friends and challenges.
public sealed partial class DataManager
{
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

    /// <summary>Makes two players friends, once this one has a player id. False when they aren't afterwards.</summary>
    /// <param name="invitation">Proves that the other wants it, if he didn't ask for it himself.</param>
    public async Task<bool> AddFriendInDB(string playerId, string invitation = "")
    {
        if (userData.PlayerID is "" || !PlayerId.IsValid(playerId))
            return false;
        var reply = await Backend.Ask(DatabaseLink.URLAddFriendsInDBLink,
            ("PlayerID", userData.PlayerID), ("FriendPlayerID", playerId), ("Invitation", invitation));
        if (reply == "Added Friend")
        {
            SendNotification(playerId, NotificationRequestType.FriendAdded);
            _ = PellUserProfileData.Current.FetchFriends();
        }
        return reply is "Added Friend" or "Already Friends";
    }

    /// <summary>Sends a push message in this player's name, with a text behind it.</summary>
    public void SendNotification(string receiverId, NotificationRequestType type, string appended = "") =>
        PellFirebaseManager.Instance!.SendNotification(new()
        {
            ReceiverPlayerID = receiverId,
            SenderPlayerName = userData.PlayerUserName + appended,
            RequestType = type,
        });

    private void Post(string script, params (string Name, string Value)[] fields) => Run(Backend.Post(script, _ => { }, fields));

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
