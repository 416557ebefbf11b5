using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A leaf of the book about other players: one window, whose tabs lead from page to page.</summary>
public abstract class SocialScene<T> : PageScene<T> where T : Component, IPage, new()
{
    private const float Width = 1640, Height = 888;

    public override IReadOnlyList<string> Companions => [PellWorldFlags.Template];

    protected sealed override void Build(SceneObject page, T script)
    {
        var window = Window(page, Width, Height, "Neighbours").At(Side.Middle, 0, -53, Width, Height);
        var box = window.Object.AddBox();           // where a screen is higher, so are the lists
        (box.AnchorMin, box.AnchorMax, box.SizeDelta) = (new(0.5f, 0), new(0.5f, 1), new(Width, Height - 1080));
        page.Wallet();
        var rows = window.Field!.Column(18, new(40, 60, 40, 28));
        rows.SectionTabs(T.Scene).Sized(600, 68);
        Fill(rows, script);
    }

    /// <summary>The player's friends, by place and name.</summary>
    /// <param name="buttons">What can be done with each.</param>
    protected static FriendList FriendList(SceneObject column, params string[] buttons)
    {
        var friends = column.Add<FriendList>();
        (friends.Places, friends.SearchOurFriendsSearchInputField, friends.Refresh) = Head(column);
        friends.Friends = column.PlayerList(buttons.Length == 0, buttons);
        friends.Meet = friends.Friends.Object.Button("Find", Signs.Friends, Plate.Main).At(Side.Middle, 0, -80, 380, 84);
        friends.Meet.Object.Hide();
        return friends;
    }

    /// <summary>The tabs for places, the line for names, and what asks the service again.</summary>
    protected static (PlaceTabs Places, TextField Search, PushButton Refresh) Head(SceneObject column)
    {
        var head = column.Row(20).Sized(600, 64);
        var places = head.PlaceTabs();
        places.Sized(600, 58).Sharing();
        return (places, head.SearchField().Sized(340, 58), head.RoundButton(Signs.Again).Sized(58, 58));
    }

    /// <summary>Puts into the column what lies below the tabs.</summary>
    protected abstract void Fill(SceneObject rows, T script);
}
