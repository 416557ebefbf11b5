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

    /// <summary>What a device shows that knows no more than these words.</summary>
    public string Body => RequestType switch
    {
        NotificationRequestType.Borrow => $"Your friend {SenderPlayerName} requests {Amount} {RequestCoinKey}. Please check it now!.",
        NotificationRequestType.Donate => $"Your friend {SenderPlayerName} sent {Amount} {RequestCoinKey}. Please claim it now!.",
        NotificationRequestType.Claim =>
            $"Your friend {SenderPlayerName} has claimed your gift!! Thank you for sending {Amount} {RequestCoinKey}, You are Great!!!",
        NotificationRequestType.ChallengeFriends => $"Your friend {SenderPlayerName} sent a challenge. Lets beat them!.",
        NotificationRequestType.AcceptChallengeFriends => $"Your friend {SenderPlayerName} has accepted your challenge!.",
        NotificationRequestType.DeclineChallengeFriends => $"Your friend {SenderPlayerName} has declined your challenge!.",
        NotificationRequestType.RetryChallengeFriends => $"Your friend {SenderPlayerName} is trying the challenge again!.",
        NotificationRequestType.ChallengeFriendsVictory => $"Your friend {SenderPlayerName} has won the challenge!.",
        NotificationRequestType.ChallengeFriendsDefeat or NotificationRequestType.ChallengeFriendsQuit =>
            $"Your friend {SenderPlayerName} has lost the challenge!.",
        NotificationRequestType.FriendAdded => $"{SenderPlayerName} has added you as a friend!.",
        NotificationRequestType.FriendRequest => $"{SenderPlayerName} has sent you a friend request!.",
        NotificationRequestType.Chat => $"{SenderPlayerName} Sent a message",
        _ => "",
    };
}

/// <summary>A push message as it reaches a device. The service puts in who sent it.</summary>
public sealed class PushMessage
{
    public string Type = "", Body = "", SenderID = "", SenderName = "";
}
