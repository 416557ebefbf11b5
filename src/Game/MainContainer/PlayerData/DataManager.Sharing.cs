namespace Orvel_Kestrin;

// Links that open the game.
public sealed partial class DataManager
{
    /// <summary>A link from a friend makes both friends. Any other link does nothing.</summary>
    public void FollowLink(string link)
    {
        var token = ShareToken.Find(link, ShareToken.AddFriendsKey);
        if (token is not "" && ShareToken.Read<AddFriendsShareData>(token) is { } friend)
            _ = AddFriendInDB(friend.playerId, friend.invitation);
    }
}
