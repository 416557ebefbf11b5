/*
 * Holds the three parts about friends and picks the one to open with. Count keeps the numbers of
 * friends and requests up to date from two events, and the two TurnTo methods select a part by
 * them, on creation and at each reopening. Requests come first, then the search for people if
 * there are no friends.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The leaf about friends: who they are, who could be one, and who wants to be one.</summary>
public sealed class FriendsPage : Component, IPage
{
    private const int FindPart = 1, RequestPart = 2;

    public static string Scene => "Shell/Friends";

    public Tabs? Parts;
    public Counter? Requests;

    /// <summary>How many friends there are.</summary>
    public Label? UserFriendsCountText;

    public PushButton? OpenAddFriend, InviteButton;
    public AddFriendWindow? AddFriend;

    private static PellUserProfileData Known => PellUserProfileData.Current;
    private static WaitingPost? Waiting => WaitingPost.Instance;

    protected override void Created()
    {
        OpenAddFriend!.Clicked.Add(AddFriend!.Open);
        InviteButton!.Clicked.Add(ReferralUIManager.Open);
        Known.FriendsChanged += Count;
        Waiting?.Changed += Count;
        // Must precede TurnToRequests, which reads the counter that is filled here.
        Count();
        TurnToRequests();
        if (Known.PlayerFriends is null)
            Run(TurnToPeopleLater());
        else
            TurnToPeople();
    }

    protected override void Started()
    {
        Page.Of(this).Reopened.Add(TurnToRequests);
        Page.Of(this).Reopened.Add(TurnToPeople);
    }

    protected override void Destroyed()
    {
        Known.FriendsChanged -= Count;
        Waiting?.Changed -= Count;
    }

    private void TurnToRequests()
    {
        if (Requests!.Value > 0)
            Parts!.Selected = RequestPart;
    }

    // Who has no friends yet is led to people whom he can ask.
    private void TurnToPeople()
    {
        // Acts only while the first part is selected, so it overrides neither waiting requests nor
        // the player's choice. With no friends and two requests, the page stays at part 2; without
        // requests it turns to 1.
        if (Known.PlayerFriends is { Count: 0 } && Parts!.Selected == 0)
            Parts.Selected = FindPart;
    }

    private IEnumerator<Wait> TurnToPeopleLater()
    {
        // Null means not fetched yet; an empty list ends the wait, too.
        yield return Wait.Until(() => Known.PlayerFriends is not null);
        TurnToPeople();
    }

    private void Count()
    {
        // Blank both for no friends and for friends not known yet.
        UserFriendsCountText!.Text = Known.PlayerFriends is { Count: > 0 and var count } ? $"{count}" : "";
        Requests!.Value = Waiting?[Post.FriendRequests] ?? 0;
    }
}
