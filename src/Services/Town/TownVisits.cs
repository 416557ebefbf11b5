using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Neighbours who want to be friends without being asked: first the child who knows every newcomer before he has unpacked, then a friend of
/// each whose wish the player has granted. They come one after the other, and nobody comes twice.
/// </summary>
internal static class TownVisits
{
    public static void Call(Sql sql)
    {
        TownDeeds.NoteFriends(sql);
        foreach (var row in sql.Rows($"select id from players where instr(id, {PlayerId.TownsfolkStart}) <> 1"))
            if (Next(sql, row[0]) is { } one)
                Ask(sql, one, row[0]);
    }

    private static void Ask(Sql sql, Resident one, string player)
    {
        DocumentDesk.Leave(sql, DocumentDesk.FriendRequestsOf(player), one.Id, new JsonObject
        {
            ["SenderPlayerID"] = one.Id, ["RequestStatus"] = "Pending",
        }.ToJsonString());
        TownDeeds.Note(sql, one, player, Deed.Visited);
        TownLife.Tell(sql, one, player, NotificationRequestType.FriendRequest);
    }

    private static Resident? Next(Sql sql, string player)
    {
        var visitors = TownDeeds.Of(sql, player, Deed.Visited);
        var helped = TownDeeds.Of(sql, player, Deed.Granted);
        if (visitors.Count > helped.Count
            || helped.Count > 0 && !sql.IsOver(helped[^1].Time, helped[^1].One.Delay(60, 150, player))
            || TownLetter.AwaitsPlayer(sql, DocumentDesk.FriendRequestsOf(player)))
            return null;
        var known = TownDeeds.FriendsOf(sql, player);
        var strangers = Resident.All.Except(known).Except(visitors.Select(visit => visit.One)).ToList();
        return strangers.Find(one => one == Resident.Newsmonger)
            // The friends of the one who was helped last have heard of it first.
            ?? helped.Select(deed => deed.One).Reverse().Concat(known).SelectMany(one => strangers.Where(one.IsFriendOf)).FirstOrDefault();
    }
}
