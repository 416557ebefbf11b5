/*
 * Shows how many gifts and requests wait, chooses the part to open on, and leads from a chosen
 * friend to a ValuePanel. Both counters follow WaitingPost through its Changed event, from Created
 * until Destroyed, and show 0 when it has no instance.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The leaf about what friends give each other: gifts, wishes, and the friends who can be given something or asked.</summary>
public sealed class GiftsPage : Component, IPage
{
    private const int RequestPart = 1, FriendPart = 2;

    public static string Scene => "Shell/Gifts";

    public Tabs? Parts;
    public Counter? Gifts, Requests;
    public FriendList? FriendsListForSharing;

    private static WaitingPost? Waiting => WaitingPost.Instance;

    protected override void Created()
    {
        FriendsListForSharing!.Friends!.Chosen = selectFriend;
        Waiting?.Changed += Count;
        // Must come before the choice below, which reads both counters. With 0 gifts and 2
        // requests the page opens on part 1, with neither on part 2.
        Count();
        if (Waiting?.Wanted is Post.Requests || Gifts!.Value == 0)
            Parts!.Selected = Requests!.Value > 0 ? RequestPart : FriendPart;
        Waiting?.Wanted = null;
    }

    protected override void Destroyed() => Waiting?.Changed -= Count;

    private void selectFriend(int place, int button)
    {
        var friend = FriendsListForSharing!.Friends!.Players[place];
        Page.Open<ValuePanel>(Host, panel =>
        {
            if (button == 0)
                panel.OpenForShareItems(friend);
            else
                panel.OpenForRequestItems(friend);
        });
    }

    private void Count()
    {
        Gifts!.Value = Waiting?[Post.Gifts] ?? 0;
        Requests!.Value = Waiting?[Post.Requests] ?? 0;
    }
}
