/*
 * Lists players whom the player could befriend, narrowed by place and, if one is typed, by name.
 * Tabs, typing, the buttons and each enabling all call Search, which stops the running search and
 * starts GetPlayersListFromDB anew. That routine asks the service, drops whoever is no stranger,
 * and fills Players. FriendAsker takes over the button of each row, and FriendsChanged refreshes
 * the rows when bonds change.
 */
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Players who aren't friends yet: some of them all, or those of a name.</summary>
public sealed class FindPlayers : Component
{
    private const float TypingPause = 0.4f;     // seconds

    /// <summary>
    /// Replies that count as an empty result; any other reply without players is shown as a
    /// failure.
    /// </summary>
    private static readonly string[] nobody = ["ERROR", PellUserProfileManager.NoPlayer];

    private FriendAsker? asker;
    private Routine? search;

    public PlayerList? Players;
    public PlaceTabs? Places;
    public TextField? SearchFriendsSearchInputField;
    public PushButton? Refresh;
    public PassingNote? Note;

    private static PellUserProfileData Known => PellUserProfileData.Current;
    private string Name => SearchFriendsSearchInputField!.Text.Trim();

    protected override void Created()
    {
        asker = new(Players!, Note!);
        Players!.Dress = Dress;
        // The place is an index into the list as shown, already filtered and sorted, not into the
        // service's reply.
        Players.Chosen = (place, _) => asker.Ask(Players.Players[place].Id);
        Players.Again!.Clicked.Add(() => Search());
        Refresh!.Clicked.Add(() => Search());
        Places!.Tabs!.Changed.Add(_ =>
        {
            SearchFriendsSearchInputField!.Clear();
            Search();
        });
        SearchFriendsSearchInputField!.Changed.Add(_ => Search(TypingPause));
        Known.FriendsChanged += Players.Refresh;
    }

    protected override void Destroyed() => Known.FriendsChanged -= Players!.Refresh;

    protected override void Enabled() => Search();

    private void Search(float pause = 0)
    {
        // Only the latest search may fill the list. While typing, each letter starts the 0.4
        // seconds again, so three quick letters lead to one request.
        search?.Stop();
        search = Run(GetPlayersListFromDB(pause));
    }

    private IEnumerator<Wait> GetPlayersListFromDB(float pause)
    {
        yield return Wait.RealSeconds(pause);
        Players!.Wait();
        // Awaited before the list is filtered, because IsNew goes by the bonds that Known holds.
        var requests = Known.FetchRequests();
        yield return Wait.For(requests);
        // Read once, after the waits: the same name must choose the request, the filter and the
        // sentence for an empty list.
        var name = Name;
        var reply = name is ""
            ? Backend.Ask(DatabaseLink.URLGetAllPlayersListFromDBLink, [("PlayerID", PellUserProfileManager.Own.Id), .. Places!.ToSearch()])
            : Backend.Ask(DatabaseLink.URLSearchPlayerInDBLink, [("PlayerUserName", name), .. Places!.ToSearch()]);
        yield return Wait.For(reply);
        var found = PlayerRecord.ReadList(reply.Result);
        // Without a name, players with no country are left out; a search by name keeps them. In
        // Distance, -1 lies below any difference in stars: for a player with 20 stars, townsfolk
        // with 23 and 15 get 3 and 5.
        if (found.Count == 0 && !nobody.Contains(reply.Result))
            Players.Fail();
        else
            Players.Show([.. found.Where(player => IsNew(player) && (name is not "" || player.Country is not "")).OrderBy(Distance)], name is "" ? "Find_None" : "Find_Nobody");
    }

    /// <summary>Who plays himself comes before the townsfolk, and of those first whoever has about as many stars as the player.</summary>
    private static int Distance(PlayerRecord player) => player.IsTownsfolk ? Math.Abs(player.Stars - PellUserProfileManager.Own.Stars) : -1;

    private static bool IsNew(PlayerRecord player) =>
        player.Name is not "" && player.Id != PellUserProfileManager.Own.Id && Known.BondWith(player.Id) is Bond.Stranger;

    private void Dress(PlayerRow row, int place)
    {
        Places!.TellPlace(row, Players!.Players[place]);
        asker!.Dress(row, Players.Players[place].Id);
    }
}
