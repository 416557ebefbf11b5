using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Keeps what players leave for each other. A place is called after its owner, or after both players of a chat; whoever writes
/// there signs, with nobody's name but his own.
/// </summary>
internal sealed class DocumentDesk(ServiceDatabase database)
{
    private const int LongestContent = 4000, MostFromOne = 200;
    private const string Seen = "seenBy";
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20), Breath = TimeSpan.FromMilliseconds(160);

    // The kinds of documents, and the field that names their writer. Without one, only the service writes them.
    private static readonly Dictionary<string, string?> Signatures = new()
    {
        ["PellFriendRequest/Requests"] = "SenderPlayerID",
        ["PellPlayerChallenges/Challenges"] = "ChallengerID",
        ["PellPlayers/Sharing"] = "senderId",
        ["PellPlayers/Requests"] = "senderId",
        ["PellPlayers/Friends"] = null,
        ["PellChat/messages"] = "senderId",
        ["PellPush/Messages"] = null,
        ["referrals/Coins"] = null,
    };

    // Where only friends may leave something.
    private static readonly string[] amongFriends = ["PellPlayers", "PellPlayerChallenges", "PellChat"];

    public Reply Answer(Request request) => database.Run(sql =>
    {
        if (request.Path is not [var root, var owner, var kind, .. var rest] || !Signatures.TryGetValue($"{root}/{kind}", out var signature))
            return Reply.Missing;
        if (request.Player(sql) is not { } player)
            return Reply.Forbidden;
        var place = $"{root}/{owner}/{kind}";
        player = NameAt(sql, root, player);
        return (request.Method, rest) switch
        {
            ("POST", []) => AddOnce(sql, player, request.Query["once"] ?? "", () => Add(sql, place, owner, player, signature, request.Body)),
            ("GET", []) => new(Write(Read(sql, place, owner, player))),
            ("DELETE", [var id]) => Remove(sql, place, owner, player, id),
            ("POST", [var id, "seen"]) => IsOwner(owner, player) && MarkSeen(sql, place, id, player) ? Reply.Done : Reply.Forbidden,
            _ => Reply.Missing,
        };
    });

    /// <summary>Where those lie who want to be a player's friends.</summary>
    public static string FriendRequestsOf(string player) => $"PellFriendRequest/{player}/Requests";

    /// <summary>Where the times lie that a player is to beat.</summary>
    public static string ChallengesOf(string player) => $"PellPlayerChallenges/{player}/Challenges";

    /// <summary>Where those coins lie that an invitation has earned.</summary>
    public static string ReferralsOf(string invitation) => $"referrals/{invitation}/Coins";

    /// <summary>Whoever watches these players hears that their friends are others than before, or those whom they have asked.</summary>
    public static void TellFriends(Sql sql, params IEnumerable<string> players)
    {
        foreach (var player in players)
            Touch(sql, $"PellPlayers/{player}/Friends");
    }

    /// <summary>Answers as soon as one of the places is not as the asker knows it, or after a while with none.</summary>
    /// <param name="waits">Otherwise it answers at once.</param>
    public async Task<Reply> Watch(Request request, bool waits, CancellationToken cancel)
    {
        var asked = RecordJson.Read<StoredPlaces>(Encoding.UTF8.GetBytes(request.Body)) ?? new();
        var (end, changes) = (DateTime.UtcNow + Patience, -1L);
        while (true)
        {
            if (changes != (changes = database.Changes()) && Compare(request, asked) is var reply && (reply is null || reply.places.Count > 0))
                return reply is null ? Reply.Forbidden : new(Write(reply));
            if (!waits || DateTime.UtcNow > end)
                return new(Write(new StoredPlaces()));
            await Task.Delay(Breath, cancel);
        }
    }

    /// <summary>Leaves something in the service's own name, or in that of somebody who lives there.</summary>
    public static string Leave(Sql sql, string place, string sender, string content)
    {
        var id = Ids.New(20);
        sql.Do($"insert into documents values ({id}, {place}, {sender}, {sql.Now}, {content})");
        Touch(sql, place);
        return id;
    }

    /// <summary>Removes what a player has left in a place.</summary>
    public static void TakeBack(Sql sql, string place, string sender)
    {
        if (sql.Do($"delete from documents where place = {place} and sender = {sender}") > 0)
            Touch(sql, place);
    }

    /// <summary>Removes all that a player has left or was left.</summary>
    public static void Clear(Sql sql, string player)
    {
        foreach (var row in sql.Rows($"select distinct place from documents where sender = {player} or instr(place, {player}) > 0"))
            Touch(sql, row[0]);
        sql.Do($"delete from documents where sender = {player} or instr(place, {player}) > 0");
        sql.Do($"delete from marks where player = {player}");
    }

    public static void Remove(Sql sql, string place, string id)
    {
        if (sql.Do($"delete from documents where place = {place} and id = {id}") > 0)
            Touch(sql, place);
    }

    /// <summary>False for a document that isn't there.</summary>
    public static bool MarkSeen(Sql sql, string place, string id, string player)
    {
        if (sql.Value($"select content from documents where place = {place} and id = {id}") is not { } content)
            return false;
        var fields = JsonNode.Parse(content)!.AsObject();
        fields[Seen] = new JsonArray([.. SeenBy(fields).Append(player).Distinct().Select(name => JsonValue.Create(name))]);
        sql.Do($"update documents set content = {fields.ToJsonString()} where id = {id}");
        Touch(sql, place);
        return true;
    }

    public static IEnumerable<string> SeenBy(JsonObject fields) =>
        fields[Seen] is JsonArray seen ? seen.Select(name => name?.ToString() ?? "") : [];

    // Null for somebody who is no player.
    private StoredPlaces? Compare(Request request, StoredPlaces asked) => database.Run(sql =>
    {
        if (request.Player(sql) is not { } player)
            return null;
        var changed = new StoredPlaces();
        foreach (var place in asked.places.Take(MostFromOne * 2))
        {
            if (place.path.Split('/') is [var root, var owner, _] && Version(sql, place.path) != place.version)
                changed.places.Add(Read(sql, place.path, owner, NameAt(sql, root, player)));
        }
        return changed;
    });

    /// <summary>Who didn't hear the answer sends the same again, with the same mark.</summary>
    private static Reply AddOnce(Sql sql, string player, string mark, Func<Reply> add)
    {
        if (mark is "")
            return add();
        if (sql.Value($"select document from marks where player = {player} and mark = {mark}") is { } known)
            return new(known);
        var reply = add();
        if (reply != Reply.Forbidden)
            sql.Do($"insert into marks values ({player}, {mark}, {reply.Text})");
        return reply;
    }

    private static Reply Add(Sql sql, string place, string owner, string player, string? signature, string content)
    {
        var isAllowed = signature is not null && content.Length <= LongestContent && Signer(content, signature) == player
            && owner.Split('_') is var owners && owners.Length <= 2 && owners.All(id => Exists(sql, id))
            && (owners.Length == 1 || IsOwner(owner, player))
            && (!amongFriends.Contains(place.Split('/')[0]) || owners.Where(id => id != player).ToArray() is [var other] && FriendScripts.AreFriends(sql, player, other))
            && long.Parse(sql.Value($"select count(*) from documents where place = {place} and sender = {player}")!, CultureInfo.InvariantCulture) < MostFromOne;
        if (!isAllowed)
            return Reply.Forbidden;
        // Nobody has to ask twice to be friends.
        var first = place == FriendRequestsOf(owner) ? sql.Value($"select id from documents where place = {place} and sender = {player}") : null;
        var id = first ?? Leave(sql, place, player, content);
        if (place == ChallengesOf(owner))
            ChallengeScripts.Note(sql, id, player, owner, content);
        return new(id);
    }

    private static Reply Remove(Sql sql, string place, string owner, string player, string id)
    {
        if (!IsOwner(owner, player))
            return Reply.Forbidden;
        Remove(sql, place, id);
        return Reply.Done;
    }

    // Others than the owner see what they wrote themselves.
    private static StoredPlace Read(Sql sql, string place, string owner, string player) => new()
    {
        path = place,
        version = Version(sql, place),
        documents =
        [
            .. sql.Rows($"""
                select id, time, content from documents where place = {place} and ({IsOwner(owner, player)} or sender = {player}) order by time, rowid
                """).Select(row => new StoredDocument
            {
                id = row[0],
                time = DateTime.Parse(row[1], CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
                content = row[2],
            }),
        ],
    };

    // Two fields of one name: nobody could tell which one counts.
    private static string? Signer(string content, string signature)
    {
        try
        {
            return JsonNode.Parse(content, documentOptions: new() { AllowDuplicateProperties = false }) is JsonObject fields ? fields[signature]?.ToString() : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    // What invitations earn lies under these: links must not tell who is behind them.
    private static string NameAt(Sql sql, string root, string player) =>
        root is "referrals" ? sql.Value($"select invitation from players where id = {player}")! : player;

    private static bool IsOwner(string owner, string player) => owner.Split('_').Contains(player);

    private static bool Exists(Sql sql, string player) => sql.Value($"select id from players where id = {player}") is not null;

    private static long Version(Sql sql, string place) =>
        long.Parse(sql.Value($"select version from places where place = {place}") ?? "0", CultureInfo.InvariantCulture);

    private static void Touch(Sql sql, string place) =>
        sql.Do($"insert into places values ({place}, 1) on conflict do update set version = version + 1");

    private static string Write(object record) => Encoding.UTF8.GetString(RecordJson.Write(record));
}
