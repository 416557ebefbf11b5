/*
 * Shows the friends that PellUserProfileData holds, filtered by place and name. GetFriendsList
 * fetches them anew, while SetFriendsList only draws what is known, so tabs and typing cost no
 * request. FriendsChanged draws the list again when friends change elsewhere.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The player's friends.</summary>
public sealed class FriendList : Component
{
    public PlayerList? Friends;
    public PlaceTabs? Places;
    public TextField? SearchOurFriendsSearchInputField;
    public PushButton? Refresh;

    /// <summary>For who has no friends yet: shows who could be some.</summary>
    public PushButton? Meet;

    private static PellUserProfileData Known => PellUserProfileData.Current;

    /// <summary>Asks the service again. What is known stays in sight meanwhile.</summary>
    public async void GetFriendsList()
    {
        Friends!.Wait();
        var isTold = await Known.FetchFriends();
        if (!this.Exists())
            return;
        if (isTold)
            SetFriendsList();
        else
            Friends.Fail();
    }

    public void SetFriendsList()
    {
        // Null means that friends aren't known yet, which is not the same as having none: the list
        // is left as it is.
        if (Known.PlayerFriends is not { } friends)
            return;
        // Goes by all friends, before place and name narrow them, so a search without a match
        // doesn't bring up the button.
        Meet!.Object.SelfShown = friends.Count == 0;
        Friends!.Show(Places!.Choose(friends), SearchOurFriendsSearchInputField!.Text, "Friends_None");
    }

    protected override void Created()
    {
        Friends!.Dress = (row, place) => Places!.TellPlace(row, Friends.Players[place]);
        Places!.Tabs!.Changed.Add(_ =>
        {
            SearchOurFriendsSearchInputField!.Clear();
            SetFriendsList();
        });
        SearchOurFriendsSearchInputField!.Changed.Add(_ => SetFriendsList());
        Friends.Again!.Clicked.Add(GetFriendsList);
        Refresh!.Clicked.Add(GetFriendsList);
        Meet!.Clicked.Add(() => Section.Open(Host, FriendsPage.Scene));
        Known.FriendsChanged += SetFriendsList;
    }

    protected override void Enabled()
    {
        // Draws what is known first, so the player needn't wait for the reply.
        SetFriendsList();
        GetFriendsList();
    }

    /// <summary>
    /// Without this, Known would go on calling a list that is gone.
    /// </summary>
    protected override void Destroyed() => Known.FriendsChanged -= SetFriendsList;
}
