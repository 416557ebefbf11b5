namespace Orvel_Kestrin;

/// <summary>Asks a player to be friends. It lies in his mail until he answers.</summary>
public sealed class FriendRequest
{
    public static readonly Mailbox<FriendRequest> Mail = new("PellFriendRequest", "Requests");

    public string SenderPlayerID = "", RequestStatus = "Pending";
}

/// <summary>What came of asking somebody to be friends.</summary>
public enum RequestResult
{
    Sent,

    /// <summary>They are friends: the other had asked, too.</summary>
    Friends,

    /// <summary>There is no such player, or no longer.</summary>
    Nobody,

    NoAnswer,
}
