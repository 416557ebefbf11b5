using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// What the people of the town ask their friends for: one thing at a time, a new one each day, and each of them rarely. A wish waits as long
/// as the player likes, and a no costs nothing.
/// </summary>
internal static class TownWishes
{
    /// <summary>A friend has had enough to part with silver.</summary>
    private const int StarsForSilver = 150;

    /// <summary>The first of all wishes comes to a new friend on the same day, and is small: somebody has locked himself out.</summary>
    private const int KeyOfHouse = 0;

    /// <summary>From the first wish for something on they grow, until the fourth.</summary>
    private const int Largest = 4;

    private static readonly TimeSpan rest = TimeSpan.FromDays(3);

    private static readonly (string Type, int Amount)[] things = [("Gold Coin", 200), ("Key", 2), ("Silver Coin", 30)];

    public static void Ask(Sql sql)
    {
        foreach (var row in sql.Rows($"""
            select distinct player from friends where instr(friend, {PlayerId.TownsfolkStart}) = 1 and instr(player, {PlayerId.TownsfolkStart}) <> 1
            """))
            Ask(sql, row[0]);
    }

    /// <summary>A gift has come. If it is what its friend had asked for, he tells the next day what became of it.</summary>
    public static void Hear(Sql sql, TownLetter gift)
    {
        var wish = TownDeeds.Wishes(sql, gift.Sender).FindLast(wish => wish.One == gift.Resident);
        if (wish.One is not null && Of(wish.Turn) is var (type, amount) && gift["type"] == type && gift.Number("value") >= amount)
            TownTalk.NoteGranted(sql, gift, wish.Turn is KeyOfHouse);
    }

    private static void Ask(Sql sql, string player)
    {
        var (wishes, place) = (TownDeeds.Wishes(sql, player), TownLife.Place("PellPlayers", player, "Requests"));
        var isOpen = sql.Value($"select id from documents where place = {place} and instr(sender, {PlayerId.TownsfolkStart}) = 1") is not null;
        var isForToday = wishes.Count > 0 && string.CompareOrdinal(wishes[^1].Time, TownDeeds.Today(sql)) >= 0;
        if (isOpen && wishes.Count > 0 && !isForToday)
            TownDeeds.WishOn(sql, player, wishes[^1].Turn);         // whoever answers it today is asked again tomorrow
        if (isOpen || isForToday || Next(sql, player, wishes) is not { } one)
            return;
        var turn = wishes.Count > 0 ? wishes[^1].Turn + 1 : KeyOfHouse;
        if (Of(turn).Type is "Silver Coin" && TownDeeds.Number(sql.Value($"select stars from players where id = {player}") ?? "0") < StarsForSilver)
            turn++;
        var (type, amount) = Of(turn);
        DocumentDesk.Leave(sql, place, one.Id, new JsonObject
        {
            ["value"] = amount, ["senderId"] = one.Id, ["senderName"] = one.Name, ["type"] = type,
        }.ToJsonString());
        TownDeeds.Note(sql, one, player, Deed.Wished, turn);
    }

    /// <summary>One who has rested, and was a friend yesterday already if he isn't the first: he who hasn't asked for longest.</summary>
    private static Resident? Next(Sql sql, string player, List<(Resident One, string Time, int Turn)> wishes) =>
        sql.Rows($"select friend from friends where player = {player} and instr(friend, {PlayerId.TownsfolkStart}) = 1")
            .Select(row => Resident.Find(row[0])!)
            .Where(one => string.CompareOrdinal(TownDeeds.FriendsSince(sql, one, player), wishes.Count > 0 ? TownDeeds.Today(sql) : sql.After(-one.Delay(30, 50, player))) < 0)
            .Select(one => (One: one, Asked: wishes.FindLast(wish => wish.One == one).Time ?? ""))
            .Where(friend => string.CompareOrdinal(friend.Asked, sql.After(-rest)) < 0)
            .OrderBy(friend => friend.Asked, StringComparer.Ordinal).ThenBy(friend => friend.One.Between(0, 1, player))
            .Select(friend => friend.One).FirstOrDefault();

    /// <param name="turn">One thing after the other, counted from 0.</param>
    private static (string Type, int Amount) Of(int turn)
    {
        if (turn is KeyOfHouse)
            return ("Key", 1);
        var (round, thing) = Math.DivRem(turn - 1, things.Length);
        return (things[thing].Type, things[thing].Amount * Math.Min(Largest, round + 1));
    }
}
