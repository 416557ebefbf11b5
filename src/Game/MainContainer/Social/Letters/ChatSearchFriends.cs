using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The friends beside the letters: those with whom the player wrote last, all, or those of a name.</summary>
public sealed class ChatSearchFriends : Component, IHoverHandler
{
    private const int RecentTab = 0, AllTab = 1;

    private bool isPointedAt;

    public PlayerList? Friends;
    public Tabs? Tabs;
    public TextField? inputField;

    private static ChatManager Chats => ChatManager.Instance!;
    private static IReadOnlyList<PlayerRecord> Known => PellUserProfileData.Current.PlayerFriends ?? [];

    /// <summary>Lists whom the player looks for.</summary>
    public void Show() => Show(Wanted());

    /// <summary>Somebody has written, or was read. Nobody moves away from under the pointer.</summary>
    public void Renew()
    {
        var places = isPointedAt ? Friends!.Players.Select(friend => friend.Id).ToList() : [];
        Show([.. Wanted().OrderBy(friend => places.IndexOf(friend.Id) is var place and >= 0 ? place : places.Count)]);
    }

    public void PointerEntered(PointerEvent pointer) => isPointedAt = true;

    public void PointerLeft(PointerEvent pointer)
    {
        isPointedAt = false;
        Show();
    }

    protected override void Created()
    {
        Friends!.Dress = Dress;
        Tabs!.Selected = RecentChatPerson().Count > 0 ? RecentTab : AllTab;
        Tabs.Changed.Add(_ => Show());
        inputField!.Changed.Add(_ =>
        {
            Tabs.Selected = AllTab;         // nobody is left out
            Show();
        });
    }

    private string Name => inputField!.Text.Trim();

    private void Show(List<PlayerRecord> friends) => Friends!.Show(friends, Name is "" ? "Letters_None" : "Letters_No_Friend");

    private List<PlayerRecord> Wanted() =>
        Name is not "" ? [.. Known.Where(friend => NameSearch.Finds(friend, Name))]
        : Tabs!.Selected == RecentTab ? RecentChatPerson()
        : AllFriends();

    private static List<PlayerRecord> RecentChatPerson() =>
        [.. DataManager.Instance.chatData.RecentFriends.Select(id => Known.FirstOrDefault(friend => friend.Id == id)).OfType<PlayerRecord>()];

    /// <summary>Whoever has written comes first, then the newest friend.</summary>
    private static List<PlayerRecord> AllFriends() => [.. Known.Reverse().OrderByDescending(friend => Chats.GetUnseenMessageCount(friend.Id) > 0)];

    private void Dress(PlayerRow row, int place)
    {
        var friend = Friends!.Players[place];
        row.Object.GetBelow<Counter>(includeHidden: true)!.Value = Chats.GetUnseenMessageCount(friend.Id);
        row.Whole!.Object.Require<Skin>().IsLit = Chats.selectedUserId == friend.Id;
        row.Townsfolk!.Hide();          // there is no room for it beside the name
        var time = Chats.LastMessageTime(friend.Id) is { } last ? Write(last) : "";
        row.Tell(!friend.IsTownsfolk ? time : string.Join(" · ", new[] { LocalizationManager.Localize("People_Town"), time }.Where(text => text is not "")));
    }

    private string Write(DateTime time) =>
        time.ToString(time.Date == Clock.DeviceTime.Date ? "hh:mm tt" : "yyyy-MM-dd", CultureInfo.InvariantCulture);
}
