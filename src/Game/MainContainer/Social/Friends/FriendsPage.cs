using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The player's friends.</summary>
public sealed class FriendsPage : Component, IPage
{
    public static string Scene => "Shell/Friends";

    public PlayerList? Friends;
    public PlaceTabs? Places;
    public TextField? SearchOurFriendsSearchInputField;

    private static PellUserProfileData People => PellUserProfileData.Current;

    /// <summary>Asks the service again. What is known stays in sight meanwhile.</summary>
    public async void GetFriendsList()
    {
        Friends!.Wait();
        if (!await People.FetchFriends() && this.Exists())
            Friends.Fail();
    }

    public void SetFriendsList()
    {
        if (People.PlayerFriends is { } friends)
            Friends!.Show(NameSearch.Order(Places!.Choose(friends), SearchOurFriendsSearchInputField!.Text), "Friends_None");
    }

    protected override void Created()
    {
        Places!.Tabs!.Changed.Add(_ => SetFriendsList());
        SearchOurFriendsSearchInputField!.Changed.Add(_ => SetFriendsList());
        Friends!.Again!.Clicked.Add(GetFriendsList);
        People.FriendsChanged += SetFriendsList;
    }

    protected override void Started()
    {
        SetFriendsList();
        GetFriendsList();
    }

    protected override void Destroyed() => People.FriendsChanged -= SetFriendsList;
}
