using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The friends beside the letters: those with whom the player wrote last, all, or those of a name.</summary>
public sealed class ChatSearchFriends : Component
{
    private const int RecentTab = 0, AllTab = 1;

    private readonly Dictionary<string, int> places = [];

    public PlayerList? Friends;
    public Tabs? Tabs;
    public TextField? inputField;

    private static ChatManager Chats => ChatManager.Instance!;
    private static IReadOnlyList<PlayerRecord> Known => PellUserProfileData.Current.PlayerFriends ?? [];

    /// <summary>Shows what is new. Everybody stays where the player's hand knows him, and who joins them stands at the end.</summary>
    public void Renew()
    {
        var friends = Name is "" && Tabs!.Selected == RecentTab ? RecentChatPerson() : AllFriends();
        foreach (var friend in friends)
            places.TryAdd(friend.Id, places.Count);
        Friends!.Show([.. friends.Where(friend => Name is "" || NameSearch.Finds(friend.Name, Name)).OrderBy(friend => places[friend.Id])],
            Name is "" ? "Letters_None" : "Letters_No_Friend");
    }

    protected override void Created()
    {
        Friends!.Dress = Dress;
        Tabs!.Selected = RecentChatPerson().Count > 0 ? RecentTab : AllTab;
        Tabs.Changed.Add(_ =>
        {
            places.Clear();
            Renew();
        });
        inputField!.Changed.Add(_ =>
        {
            Tabs.Selected = AllTab;         // nobody is left out
            Renew();
        });
    }

    private string Name => inputField!.Text.Trim();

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
        time.Date == Clock.DeviceTime.Date
        ? Host.Language.Write(TimeOnly.FromDateTime(time))
        : time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
