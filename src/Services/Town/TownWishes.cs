using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// What the people of the town ask their friends for: one thing at a time, a new one each day, and each of them rarely. A wish waits as long
/// as the player likes, and a no costs nothing. They ask for more where they were helped at once, and are content with less each morning.
/// </summary>
internal static class TownWishes
{
    /// <summary>A friend has had enough to part with silver.</summary>
    private const int StarsForSilver = 150;

    /// <summary>The first of all wishes comes to a new friend on the same day, and is small: somebody has locked himself out.</summary>
    private const int KeyOfHouse = 0;

    private static readonly TimeSpan rest = TimeSpan.FromDays(3);

    /// <summary>In turn, each from little to much.</summary>
    private static readonly (string Type, int[] Amounts)[] things =
    [
        ("Gold Coin", [100, 200, 400, 600, 800, 1200, 1600, 2400, 3200]),
        ("Key", [4, 8, 12, 16, 20, 30, 40, 60, 80]),
        ("Silver Coin", [30, 60, 90, 120]),
    ];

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
        var wish = TownDeeds.Of(sql, gift.Sender, Deed.Wished).FindLast(wish => wish.One == gift.Resident);
        if (wish.One is null || TownDeeds.Of(sql, gift.Sender, Deed.Granted).Exists(granted => granted.Worth == wish.Worth))
            return;
        var (type, amount) = Of(sql, gift.Sender, wish.Worth);
        if (gift["type"] != type || gift.Number("value") < amount)
            return;
        TownDeeds.Note(sql, gift.Resident, gift.Sender, Deed.Granted, wish.Worth);
        TownTalk.NoteGranted(sql, gift, wish.Worth is KeyOfHouse);
    }

    private static void Ask(Sql sql, string player)
    {
        var (wishes, place) = (TownDeeds.Of(sql, player, Deed.Wished), TownLife.Place("PellPlayers", player, "Requests"));
        var isOpen = TownLetter.AwaitsPlayer(sql, place);
        var isForToday = wishes.Count > 0 && string.CompareOrdinal(wishes[^1].Time, TownDeeds.Today(sql)) >= 0;
        if (isOpen && wishes.Count > 0 && !isForToday)
        {
            var (asker, _, wish) = wishes[^1];
            TownDeeds.WishOn(sql, asker, player, wish);         // whoever answers it today is asked again tomorrow
            DocumentDesk.TakeBack(sql, place, asker.Id);
            Leave(sql, place, asker, Of(sql, player, wish));
        }
        if (isOpen || isForToday || Next(sql, player, wishes) is not { } one)
            return;
        var turn = wishes.Count > 0 ? wishes[^1].Worth + 1 : KeyOfHouse;
        if (turn is not KeyOfHouse && Thing(turn).Type is "Silver Coin" && TownDeeds.Number(sql.Value($"select stars from players where id = {player}") ?? "0") < StarsForSilver)
            turn++;
        Leave(sql, place, one, Of(sql, player, turn));
        TownDeeds.Note(sql, one, player, Deed.Wished, turn);
    }

    private static void Leave(Sql sql, string place, Resident one, (string Type, int Amount) wish) => DocumentDesk.Leave(sql, place, one.Id, new JsonObject
    {
        ["value"] = wish.Amount, ["senderId"] = one.Id, ["senderName"] = one.Name, ["type"] = wish.Type,
    }.ToJsonString());

    /// <summary>One who has rested, and was a friend yesterday already if he isn't the first: he who hasn't asked for longest.</summary>
    private static Resident? Next(Sql sql, string player, List<(Resident One, string Time, int Worth)> wishes) =>
        TownDeeds.FriendsOf(sql, player)
            .Where(one => string.CompareOrdinal(TownDeeds.FriendsSince(sql, one, player), wishes.Count > 0 ? TownDeeds.Today(sql) : sql.After(-one.Delay(30, 50, player))) < 0)
            .Select(one => (One: one, Asked: wishes.FindLast(wish => wish.One == one).Time ?? ""))
            .Where(friend => string.CompareOrdinal(friend.Asked, sql.After(-rest)) < 0)
            .OrderBy(friend => friend.Asked, StringComparer.Ordinal).ThenBy(friend => friend.One.Between(0, 1, player))
            .Select(friend => friend.One).FirstOrDefault();

    /// <param name="turn">One thing after the other, counted from 0.</param>
    private static (string Type, int Amount) Of(Sql sql, string player, int turn)
    {
        if (turn is KeyOfHouse)
            return ("Key", 1);
        var (thing, step) = (Thing(turn), 0);
        var (asked, granted, nights) = (Turns(Deed.Wished), Turns(Deed.Granted), Turns(Deed.Waited));
        foreach (var earlier in asked.Where(earlier => earlier is not KeyOfHouse && earlier < turn && Thing(earlier) == thing).Order())
            Take(granted.Contains(earlier) && !nights.Contains(earlier) ? 1 : -Math.Max(1, Nights(earlier)));
        Take(-Nights(turn));
        return (thing.Type, thing.Amounts[step]);

        List<int> Turns(Deed deed) => TownDeeds.Of(sql, player, deed).ConvertAll(wish => wish.Worth);

        int Nights(int wish) => nights.Count(other => other == wish);

        void Take(int steps) => step = Math.Clamp(step + steps, 0, thing.Amounts.Length - 1);
    }

    private static (string Type, int[] Amounts) Thing(int turn) => things[(turn - 1) % things.Length];
}
