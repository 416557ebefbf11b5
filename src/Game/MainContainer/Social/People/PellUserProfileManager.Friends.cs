namespace Orvel_Kestrin;

// Two players become friends when one asks and the other agrees. The request lies in the mail of the one who is asked, and the player database
// notes it for the one who asks. The letter goes last, so whoever is interrupted finds it again, and every step can be done twice.
public sealed partial class PellUserProfileManager
{
    /// <summary>The service's answer to a question for somebody whom it doesn't know.</summary>
    public const string NoPlayer = "Player does not exist";

    private static PellUserProfileData Known => PellUserProfileData.Current;

    /// <summary>Asks a player to be friends. Who has asked the same of this player gets a yes.</summary>
    public async Task<RequestResult> SendFriendRequest(string playerId)
    {
        if (!PlayerId.IsValid(playerId) || playerId == User.PlayerID)
            return RequestResult.Nobody;
        // He may have thought better of it since.
        if (Known.BondWith(playerId) is not Bond.Stranger && !await Known.FetchBonds())
            return RequestResult.NoAnswer;
        if (Known.BondWith(playerId) is var bond and not Bond.Stranger)
            return bond is Bond.Friend ? RequestResult.Friends : RequestResult.Sent;
        if (await FriendRequest.Mail.Load(User.PlayerID) is not { } received)
            return RequestResult.NoAnswer;
        if (received.FirstOrDefault(request => request.Content.SenderPlayerID == playerId) is { } wish)
            return await AcceptFriendRequest(playerId, wish.Id) ? RequestResult.Friends : RequestResult.NoAnswer;
        if (await FriendRequest.Mail.Add(playerId, new() { SenderPlayerID = User.PlayerID }) is not { } id)
            return await Backend.Ask(DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", playerId)) == NoPlayer ? RequestResult.Nobody : RequestResult.NoAnswer;
        Known.NoteRequest(playerId);
        _ = Backend.Ask(DatabaseLink.URLAddFriendRequestInDBLink,
            ("FriendRequestID", id), ("PlayerID", User.PlayerID), ("FriendPlayerID", playerId), ("RequestStatus", "Pending"));
        Data.SendNotification(playerId, NotificationRequestType.FriendRequest);
        return RequestResult.Sent;
    }

    /// <summary>Makes friends with whoever has asked. False when that can't be said now: the request is still there.</summary>
    public async Task<bool> AcceptFriendRequest(string playerId, string request) =>
        await Data.AddFriendInDB(playerId) is true && await EndFriendRequest(playerId, request, "Accepted");

    /// <summary>The same for a no.</summary>
    public Task<bool> DeclineFriendRequest(string playerId, string request) => EndFriendRequest(playerId, request, "Rejected");

    /// <summary>Ends a friendship, for both. False when the service didn't hear it.</summary>
    public async Task<bool> RemoveFriend(string playerId)
    {
        var reply = await Backend.Ask(DatabaseLink.URLRemoveFriendsInDBLink, ("PlayerID", User.PlayerID), ("FriendPlayerID", playerId));
        return reply is not "" && await Known.FetchFriends() && !Known.IsFriend(playerId);
    }

    // "ERROR" comes for a request that the database never heard of.
    private static async Task<bool> EndFriendRequest(string playerId, string request, string status) =>
        await Backend.Ask(DatabaseLink.URLUpdateFriendRequestInDBLink,
            ("FriendRequestID", request), ("PlayerID", playerId), ("FriendPlayerID", User.PlayerID), ("RequestStatus", status)) is "Successful" or "ERROR"
        && await FriendRequest.Mail.Remove(User.PlayerID, request);
}
