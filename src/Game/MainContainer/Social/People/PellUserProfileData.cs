using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What somebody is for the player.</summary>
public enum Bond
{
    Stranger,

    /// <summary>The player wants to be his friend, and waits for the answer.</summary>
    Asked,

    Friend,

    /// <summary>He has left the service.</summary>
    Gone,
}

/// <summary>What the service told last, so that a page has something to show at once, also without a network.</summary>
public sealed class PellUserProfileData
{
    private readonly Dictionary<string, PlayerRecord> met = [];
    private readonly Dictionary<string, RankList> ranks = [];

    /// <summary>That of the running game.</summary>
    public static PellUserProfileData Current => GameHost.Current.State<PellUserProfileData>();

    /// <summary>The player's friends; null as long as nobody has asked.</summary>
    public IReadOnlyList<PlayerRecord>? PlayerFriends { get; private set; }

    /// <summary>Whom the player has asked to be friends, as long as they haven't answered.</summary>
    public IReadOnlySet<string> OurRequestIDs { get; private set; } = new HashSet<string>();

    /// <summary>The friends are others than before, or those whom the player has asked.</summary>
    public Action? FriendsChanged { get; set; }

    /// <summary>The service has told who somebody is.</summary>
    public Action? SomebodyMet { get; set; }

    /// <summary>What is known of somebody. Who was only heard of is asked for, once; <see cref="SomebodyMet"/> brings him.</summary>
    public PlayerRecord Meet(PlayerRecord player)
    {
        if (!player.IsHearsay || !PlayerId.IsValid(player.Id))
            return player;
        if (PlayerFriends?.FirstOrDefault(friend => friend.Id == player.Id) is { } friend)
            return friend;
        if (met.TryAdd(player.Id, player))
            Ask(player.Id);
        return met.GetValueOrDefault(player.Id, player);
    }

    /// <summary>Hears, soon and whenever they change, that a player's friends have to be asked for anew. It may also be that he has left.</summary>
    public static IDisposable Follow(string playerId, Action changed) =>
        LiveDocuments.Instance!.Count($"PellPlayers/{playerId}/Friends", _ => changed());

    /// <summary>Asks what everybody is for the player. False when the service can't be reached.</summary>
    public async Task<bool> FetchBonds()
    {
        var requests = FetchRequests();
        return await FetchFriends() & await requests;
    }

    /// <summary>Asks for the friends anew. False when the service can't be reached: then the last list stays.</summary>
    public async Task<bool> FetchFriends()
    {
        if (await FriendsOf(DataManager.Instance.userData.PlayerID) is not { } friends)
            return false;
        if (PlayerFriends is not null && PlayerFriends.SequenceEqual(friends))
            return true;
        PlayerFriends = friends;
        foreach (var list in ranks.Keys.Where(PlaceTabs.IsAmongFriends).ToList())
            ranks.Remove(list);
        FriendsChanged?.Invoke();
        return true;
    }

    /// <summary>Somebody's friends; null when the service can't be reached.</summary>
    public static async Task<IReadOnlyList<PlayerRecord>?> FriendsOf(string playerId)
    {
        var reply = await Backend.Ask(DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", playerId));
        var friends = PlayerRecord.ReadList(reply);
        return friends.Count > 0 || reply == "You Have No Friends" ? friends : null;
    }

    /// <summary>Asks which requests are still open. False when the service can't be reached.</summary>
    public async Task<bool> FetchRequests()
    {
        var reply = await Backend.Ask(DatabaseLink.URLGetFriendRequestFromDBLink, ("PlayerID", DataManager.Instance.userData.PlayerID));
        var requests = Backend.Records(reply).Select(Backend.Fields).Where(fields => fields.Length > 1).ToList();
        if (requests.Count == 0 && reply != "ERROR")
            return false;
        Ask([.. requests.Where(fields => fields[1] == "Pending").Select(fields => fields[0])]);
        return true;
    }

    /// <summary>Who stood where when the service was last asked; null before that.</summary>
    /// <param name="form">Says which list: see <see cref="PlaceTabs.ToForm"/>.</param>
    public RankList? RanksOf((string Name, string Value)[] form) => ranks.GetValueOrDefault(NameOf(form));

    /// <summary>Asks for such a list anew. Null when the service can't be reached: then the last one stays.</summary>
    public async Task<RankList?> FetchRanks((string Name, string Value)[] form)
    {
        var own = DataManager.Instance.userData.PlayerID;
        (string, string)[] fields = [("PlayerID", own), .. form];
        var reply = await Backend.Ask(DatabaseLink.URLGetAllPlayersRankFromDBLink, fields);
        var players = PlayerRecord.ReadRanks(reply);
        if (players.Count == 0 && reply != "ERROR")
            return null;
        // The list may end long before the player's own place.
        if (players.Find(player => player.Id == own)?.Rank is not { } rank)
            _ = int.TryParse(await Backend.Ask(DatabaseLink.URLGetPlayerRankFromDBLink, fields), out rank);
        return ranks[NameOf(form)] = new(players, rank);
    }

    /// <summary>By what counts, and who is asked for.</summary>
    private static string NameOf((string Name, string Value)[] form) => form[^1].Value + form[0].Value;

    /// <summary>Notes that a request has reached a player.</summary>
    public void NoteRequest(string playerId) => Ask([.. OurRequestIDs, playerId]);

    public bool IsFriend(string playerId) => PlayerFriends?.Any(friend => friend.Id == playerId) ?? false;

    public Bond BondWith(string playerId) =>
        IsFriend(playerId) ? Bond.Friend : OurRequestIDs.Contains(playerId) ? Bond.Asked : Bond.Stranger;

    /// <summary>The player is another one.</summary>
    public void Forget()
    {
        met.Clear();
        PlayerFriends = null;
        OurRequestIDs = new HashSet<string>();
        ranks.Clear();
        FriendsChanged?.Invoke();
    }

    private async void Ask(string playerId)
    {
        var reply = await Backend.Ask(DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", playerId));
        if (PlayerRecord.ReadOne(reply) is not { } player)
        {
            if (reply is "")
                met.Remove(playerId);       // the next look asks again
            return;
        }
        met[playerId] = player;
        SomebodyMet?.Invoke();
    }

    private void Ask(HashSet<string> players)
    {
        if (players.SetEquals(OurRequestIDs))
            return;
        OurRequestIDs = players;
        FriendsChanged?.Invoke();
    }
}
