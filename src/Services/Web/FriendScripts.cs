namespace BrindleCove.Services;

/// <summary>Who knows whom, who looks for whom, and who stands where among them.</summary>
internal static class FriendScripts
{
    private const int LongestList = 100;

    /// <summary>Null for a script of others.</summary>
    public static string? Answer(Sql sql, string script, Form form, long player)
    {
        var other = form.Number("FriendPlayerID");
        return script switch
        {
            "addfriend" => AddFriend(sql, player, other),
            "removefriend" => PlayerScripts.Done(sql.Do($"""
                delete from friends where (player = {player} and friend = {other}) or (player = {other} and friend = {player})
                """)),
            "getfriends" => PlayerScripts.Records("You Have No Friends", sql.Rows($"""
                select id, name, avatar, user_id, stars, levels, country, state, city from shown_players
                where id in (select friend from friends where player = {form.Number("PlayerID")}) order by name
                """)),
            "addfriendrequest" => AddRequest(sql, form, player, other),
            "getfriendrequest" => PlayerScripts.Records("ERROR", sql.Rows($"select receiver, status from requests where sender = {player}")),
            "updatefriendrequest" => PlayerScripts.Done(sql.Do($"""
                update requests set status = {form["RequestStatus"]}
                where id = {form["FriendRequestID"]} and sender = {form.Number("PlayerID")} and receiver = {player}
                """)),
            "findplayer" => Find(sql, form, player, "Player does not exist"),
            "findfriends" => Find(sql, form, player, "ERROR"),
            "getallplayersfriendsrank" => PlayerScripts.Records("ERROR", [.. Rank(sql, form).Take(LongestList)]),
            "getplayerfriendrank" => Rank(sql, form).Find(row => row[0] == form["PlayerID"])?[6] ?? "ERROR",
            _ => null,
        };
    }

    private static string AddFriend(Sql sql, long player, long other)
    {
        if (player == other || sql.Value($"select id from players where id = {other}") is null)
            return "Enter valid Friend Player ID";
        return sql.Do($"insert or ignore into friends values ({player}, {other}), ({other}, {player})") > 0
            ? "Added Friend"
            : "Already Friends";
    }

    private static string AddRequest(Sql sql, Form form, long player, long other) =>
        sql.Value($"select id from players where id = {other}") is null
            ? "ERROR"
            : sql.Do($"""
                insert or replace into requests values ({form["FriendRequestID"]}, {player}, {other}, {form["RequestStatus"]})
                """) > 0 ? "Added Friend Request" : "ERROR";

    // The form names only those places that the search is limited to.
    private static string Find(Sql sql, Form form, long player, string none) => PlayerScripts.Records(none, sql.Rows($"""
        select id, name, avatar, user_id, stars, levels, country, state, city from shown_players
        where id <> {player} and instr(lower(name), lower({form["PlayerUserName"]})) > 0
            and {form["PlayerCountry"]} in ('', country) and {form["PlayerState"]} in ('', state) and {form["PlayerCity"]} in ('', city)
        order by stars desc, id limit {LongestList}
        """));

    private static List<string[]> Rank(Sql sql, Form form)
    {
        var onlyFriends = form["SearchBy"].EndsWith('1');
        return sql.Rows($"""
            select id, name, avatar, user_id, stars, levels, row_number() over (order by stars desc, levels desc, id), country, state, city
            from shown_players
            where {form["PlayerCountry"]} in ('', country) and {form["PlayerState"]} in ('', state) and {form["PlayerCity"]} in ('', city)
                and (not {onlyFriends} or id = {form.Number("PlayerID")}
                    or id in (select friend from friends where player = {form.Number("PlayerID")}))
            """);
    }
}
