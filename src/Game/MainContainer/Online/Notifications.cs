namespace Orvel_Kestrin;

/// <summary>Kinds of push messages. Their names travel with them.</summary>
public enum NotificationRequestType
{
    Borrow, Donate, Claim,
    ChallengeFriends, AcceptChallengeFriends, DeclineChallengeFriends, RetryChallengeFriends,
    ChallengeFriendsVictory, ChallengeFriendsDefeat, ChallengeFriendsQuit,
    FriendAdded, FriendRequest, Chat,
}

/// <summary>A push message from one player to another.</summary>
public sealed class NotificationData
{
    public string ReceiverPlayerID = "", SenderPlayerName = "";
    public NotificationRequestType RequestType;
    public string RequestCoinKey = "";          // coins or keys, for a gift or a request
    public int Amount;
}

public interface IPushMessages
{
    /// <summary>Begins to send; a failure is logged.</summary>
    void Send(NotificationData message);
}

/// <summary>A push message as it reaches a device.</summary>
public sealed class PushMessage
{
    public string Type = "", Body = "";
}
