namespace Orvel_Kestrin;

// Links that open the game.
public sealed partial class DataManager
{
    protected override void Enabled() => OutsideServices.Current.LinkActivated += FollowLink;
    protected override void Disabled() => OutsideServices.Current.LinkActivated -= FollowLink;

    // A link from a friend makes both friends.
    private void FollowLink(string link)
    {
        var token = ShareToken.Find(link, ShareToken.AddFriendsKey);
        if (token is not "" && ShareToken.Read<AddFriendsShareData>(token) is { } friend)
            AddFriendInDB(friend.playerId);
    }
}
