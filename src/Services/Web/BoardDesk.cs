/*
 * Answers requests about leaderboards, each inside one run of the database. Anyone may read a
 * board, while signing in, renaming and adding a score need an account that AccountDesk recognises
 * from the request. Scores are kept by account; reading joins them to the player linked to it,
 * which gives the shown name and the friends. Ranks aren't stored but worked out anew at each
 * reading.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Leaderboards. The lowest time is the best, on the boards of toys the highest score. Each account stands once on a board, under the name
/// that its player has for others.
/// </summary>
internal sealed class BoardDesk(ServiceDatabase database)
{
    private const int LongestText = 300, LongestPage = 250;

    public Reply Answer(Request request) => database.Run(sql =>
    {
        if (request is { Method: "GET", Path: [var read] })
            return Read(sql, read, request);
        // Recognising also links the account to the asking player, so even a refused request can
        // change the players table.
        if (AccountDesk.Recognise(sql, request) is not { } account)
            return Reply.Forbidden;
        return (request.Method, request.Path) switch
        {
            ("POST", []) => SignIn(sql, account, request.Query["code"] ?? ""),
            ("PUT", []) when request.Query["name"] is { Length: > 0 and <= LongestText } name => Rename(sql, account, name),
            ("POST", [var board]) => Add(sql, board, account, request.Body),
            _ => Reply.Forbidden,
        };
    });

    // A code proves its account once.
    private static Reply SignIn(Sql sql, string account, string code) =>
        code is not "" && sql.Do($"update accounts set code = '' where id = {account} and code = {code}") > 0 ? Reply.Done : Reply.Forbidden;

    /// <summary>
    /// Changes only the account's name, which boards show while no player with a name of his own is
    /// linked to it.
    /// </summary>
    private static Reply Rename(Sql sql, string account, string name)
    {
        sql.Do($"update accounts set name = {name} where id = {account}");
        return Reply.Done;
    }

    private static Reply Add(Sql sql, string board, string account, string body)
    {
        // The score must be a JSON number above zero: "12" in quotes is refused, as is a body that
        // Parse can't take.
        if (Parse(body) is not { } entry || entry["score"] is not JsonValue value || !value.TryGetValue<double>(out var score) || score <= 0)
            return Reply.Forbidden;
        var metadata = entry["metadata"]?.ToString() ?? "";
        if (metadata.Length > LongestText)
            return Reply.Forbidden;
        // With 40 stored and 45 sent, a board of times keeps 40 and a toy's board takes 45.
        sql.Do($"""
            insert into scores values ({board}, {account}, {score}, {metadata})
            on conflict do update set score = iif({MinigameLeaderboard.IsBoard(board)}, max(score, excluded.score), min(score, excluded.score)), metadata = excluded.metadata
            """);
        return Reply.Done;
    }

    private static Reply Read(Sql sql, string board, Request request)
    {
        var (account, player) = (AccountDesk.Recognise(sql, request) ?? "", request.Player(sql) ?? "");
        var onlyFriends = request.Query["friends"] == "1";
        // Without a readable count ten entries come; 0 becomes 1, and 1000 becomes 250.
        var count = request.Query["own"] == "1" ? LongestPage : int.TryParse(request.Query["count"], out var wanted) ? Math.Clamp(wanted, 1, LongestPage) : 10;
        // Places count from 0 among the rows that the filter leaves, so with friends=1 they are
        // ranks among friends. Equal scores are ordered by account, and negating toy scores puts
        // the highest first.
        var rows = sql.Rows($"""
            select s.account, coalesce(p.id, ''), coalesce(nullif(p.name, ''), a.name), row_number() over (order by iif({MinigameLeaderboard.IsBoard(board)}, -s.score, s.score), s.account) - 1 as place, s.score, s.metadata
            from scores s join accounts a on a.id = s.account left join players p on p.account = s.account
            where s.board = {board} and (not {onlyFriends} or s.account = {account} or p.id in (select friend from friends where player = {player}))
            order by place
            """);
        // The own entry is picked after ranking, so it keeps its place on the whole list.
        var chosen = request.Query["own"] == "1" ? rows.Where(row => row[0] == account) : rows.Take(count);
        return new(new JsonObject { ["entries"] = new JsonArray([.. chosen.Select(Entry)]) }.ToJsonString());
    }

    private static JsonObject Entry(string[] row) => new()
    {
        ["id"] = row[1],
        ["name"] = row[2],
        ["rank"] = int.Parse(row[3], CultureInfo.InvariantCulture),
        ["score"] = double.Parse(row[4], CultureInfo.InvariantCulture),
        ["metadata"] = row[5],
    };

    /// <summary>
    /// Null for malformed text, for a field named twice, and for JSON that isn't an object.
    /// </summary>
    private static JsonObject? Parse(string body)
    {
        try
        {
            return JsonNode.Parse(body, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
