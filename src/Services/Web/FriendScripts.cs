/*
 * Answers the scripts about friendships, friend requests, player search and ranking from the
 * service database. Answer picks the script by name and gives null for a name it doesn't know, on
 * which PlayerScripts turns to ChallengeScripts. A friendship is two rows in friends, one in each
 * direction, so Befriend writes both and RemoveFriend and Forget delete both. A request is a
 * document in the receiver's place and can also be a row in requests; EndRequests settles both
 * between two players.
 */
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>Who knows whom, who looks for whom, and who stands where among them.</summary>
internal static class FriendScripts
{
    /// <summary>
    /// Limits the search within its query, but the ranking only after Rank has numbered all its
    /// rows.
    /// </summary>
    private const int LongestList = 100;

    /// <summary>Null for a script of others.</summary>
    public static string? Answer(Sql sql, string script, Form form, string player)
    {
        var other = form["FriendPlayerID"];
        // The friends list and both rankings go by the form's PlayerID, which may be somebody
        // else's. A single rank is index 6 of a row from Rank, after id, name, avatar, user_id,
        // stars and levels, so moving a column there breaks it. It searches the uncut ranking: a
        // player in place 250 still finds his rank, though the list ends at 100.
        return script switch
        {
            "addfriend" => AddFriend(sql, player, other, form),
            "removefriend" => PlayerScripts.Done(RemoveFriend(sql, player, other)),
            "getfriends" => PlayerScripts.Records("You Have No Friends", sql.Rows($"""
                select id, name, avatar, user_id, stars, levels, country, state, city from shown_players
                where id in (select friend from friends where player = {form["PlayerID"]}) order by name
                """)),
            "addfriendrequest" => AddRequest(sql, form, player, other),
            "getfriendrequest" => PlayerScripts.Records("ERROR", sql.Rows($"select receiver, status from requests where sender = {player}")),
            "updatefriendrequest" => PlayerScripts.Done(EndRequest(sql, form, player)),
            "findplayer" => Find(sql, form, player, "Player does not exist"),
            "findfriends" => Find(sql, form, player, "ERROR"),
            "getallplayersfriendsrank" => PlayerScripts.Records("ERROR", [.. Rank(sql, form).Take(LongestList)]),
            "getplayerfriendrank" => Rank(sql, form).Find(row => row[0] == form["PlayerID"])?[6] ?? "ERROR",
            _ => null,
        };
    }

    // It takes two: the other has asked for it, or has given away his invitation.
    private static string AddFriend(Sql sql, string player, string other, Form form)
    {
        var invitation = form["Invitation"];
        if (AreFriends(sql, player, other))
        {
            // Nothing is left to join, but the form still goes to ChallengeScripts.Take, as it
            // does after a new friendship.
            ChallengeScripts.Take(sql, player, other, form);
            return "Already Friends";
        }
        // Gives a row only if the other exists, isn't the player himself, and either owns the
        // invitation or has a request lying in the player's place.
        var isWanted = sql.Value($"""
            select id from players where id = {other} and id <> {player} and (invitation = {invitation}
                or id in (select sender from documents where place = {DocumentDesk.FriendRequestsOf(player)}))
            """) is not null;
        if (!isWanted)
            return "Enter valid Friend Player ID";
        // Must follow the check above, since it takes back the very document that the check looks
        // for.
        Befriend(sql, player, other);
        ChallengeScripts.Take(sql, player, other, form);
        if (form["IsReferred"] == "1")
            Reward(sql, player, other, invitation);
        return "Added Friend";
    }

    // Whoever brings a new player to the game earns coins, once for each. His friends have come already.
    private static void Reward(Sql sql, string player, string inviter, string invitation)
    {
        // The invitation is compared again because the friendship may rest on a request instead.
        // Only when it matches is the referral inserted, and a count of 0, for a pair that is
        // already there, leaves no coins.
        if (sql.Value($"select id from players where id = {inviter} and invitation = {invitation}") is not null
            && sql.Do($"insert or ignore into referrals values ({player}, {inviter})") > 0)
            DocumentDesk.Leave(sql, DocumentDesk.ReferralsOf(invitation), "", $$"""{"Coins":{{ReferralManager.GetCoinValue}}}""");
    }

    /// <summary>
    /// One direction is enough to ask for, since the two rows are written and deleted together.
    /// </summary>
    public static bool AreFriends(Sql sql, string player, string other) =>
        sql.Value($"select player from friends where player = {player} and friend = {other}") is not null;

    /// <summary>Joins two players. What they have asked each other is answered by that. False for players who are friends.</summary>
    public static bool Befriend(Sql sql, string player, string other)
    {
        EndRequests(sql, player, other, "Accepted");
        // For A and B this writes (A, B) and (B, A). The count is 0 when both rows were there.
        return sql.Do($"insert or ignore into friends values ({player}, {other}), ({other}, {player})") > 0;
    }

    /// <summary>Takes somebody out of all that joined him to others.</summary>
    public static void Forget(Sql sql, string player)
    {
        // Has to run before the deletes, because the people to tell are read from the rows that
        // they remove.
        DocumentDesk.TellFriends(sql, [player, .. sql.Rows($"""
            select friend from friends where player = {player} union select sender from requests where receiver = {player}
            """).Select(row => row[0])]);
        sql.Do($"delete from friends where player = {player} or friend = {player}");
        sql.Do($"delete from requests where sender = {player} or receiver = {player}");
    }

    private static int RemoveFriend(Sql sql, string player, string other)
    {
        EndRequests(sql, player, other, "Rejected");
        // A whole friendship counts 2. With 0 the script answers ERROR, though pending requests
        // between the two have been ended by then.
        return sql.Do($"delete from friends where (player = {player} and friend = {other}) or (player = {other} and friend = {player})");
    }

    // With one that is left over, its receiver could make friends again alone.
    private static void EndRequests(Sql sql, string player, string other, string status)
    {
        // Each may have asked the other, so both places are cleared.
        DocumentDesk.TakeBack(sql, DocumentDesk.FriendRequestsOf(other), player);
        DocumentDesk.TakeBack(sql, DocumentDesk.FriendRequestsOf(player), other);
        // Only pending rows change: a request that was accepted keeps that status when
        // RemoveFriend comes here later with Rejected.
        sql.Do($"""
            update requests set status = {status}
            where status = 'Pending' and ((sender = {player} and receiver = {other}) or (sender = {other} and receiver = {player}))
            """);
        DocumentDesk.TellFriends(sql, player, other);
    }

    private static int EndRequest(Sql sql, Form form, string player)
    {
        // Here the form's PlayerID is the one who asked, and player is the one who answers. The
        // row must fit the id and both of them.
        var changes = sql.Do($"""
            update requests set status = {form["RequestStatus"]}
            where id = {form["FriendRequestID"]} and sender = {form["PlayerID"]} and receiver = {player}
            """);
        if (changes > 0)
            DocumentDesk.TellFriends(sql, form["PlayerID"]);
        return changes;
    }

    // The letter comes first: it may be answered by now.
    private static string AddRequest(Sql sql, Form form, string player, string other) =>
        sql.Value($"select id from documents where id = {form["FriendRequestID"]} and sender = {player} and place = {DocumentDesk.FriendRequestsOf(other)}") is null
            ? "ERROR"
            : sql.Do($"""
                insert or replace into requests values ({form["FriendRequestID"]}, {player}, {other}, {form["RequestStatus"]})
                """) > 0 ? "Added Friend Request" : "ERROR";

    // The form names only those places that the search is limited to. Real players come before the people of the town.
    private static string Find(Sql sql, Form form, string player, string none) => PlayerScripts.Records(none, sql.Rows($"""
        select id, name, avatar, user_id, stars, levels, country, state, city from shown_players
        where id <> {player} and instr(folded(name), folded({form["PlayerUserName"]})) > 0
            and {form["PlayerCountry"]} in ('', country) and {form["PlayerState"]} in ('', state) and {form["PlayerCity"]} in ('', city)
        order by instr(id, {PlayerId.TownsfolkStart}) = 1, stars desc, id limit {LongestList}
        """));

    private static List<string[]> Rank(Sql sql, Form form)
    {
        // A SearchBy that doesn't end in 1 ranks everybody, and an OrderBy other than "levels"
        // ranks by stars.
        var (onlyFriends, byLevels) = (form["SearchBy"].EndsWith('1'), form["OrderBy"] == "levels");
        // The filters work before the numbering, so a place counts only among the players who pass
        // them; an empty field filters nothing. Ties go to the other number, then to the id: by
        // stars, 30 stars with 9 levels stand before 30 stars with 5.
        return sql.Rows($"""
            select id, name, avatar, user_id, stars, levels, row_number() over (order by iif({byLevels}, levels, stars) desc, iif({byLevels}, stars, levels) desc, id) as place, country, state, city
            from shown_players
            where {form["PlayerCountry"]} in ('', country) and {form["PlayerState"]} in ('', state) and {form["PlayerCity"]} in ('', city)
                and (not {onlyFriends} or id = {form["PlayerID"]}
                    or id in (select friend from friends where player = {form["PlayerID"]}))
            order by place
            """);
    }
}
