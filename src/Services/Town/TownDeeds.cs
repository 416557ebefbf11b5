using System.Globalization;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>What somebody of the town has done with a player, as far as it counts later.</summary>
internal enum Deed
{
    Settled, Befriended, Challenged, Answered, Gave,

    /// <summary>Lost a race, at the level that is its worth.</summary>
    Raced,

    /// <summary>Asked for something. The number of the wish is the worth of this and of the next two.</summary>
    Wished,

    /// <summary>Had to wait for it until another day.</summary>
    Waited,

    /// <summary>Got it.</summary>
    Granted,

    /// <summary>Came by himself to be friends.</summary>
    Visited,
}

/// <summary>The town's memory.</summary>
internal static class TownDeeds
{
    private static readonly TimeSpan restBetweenRaces = TimeSpan.FromMinutes(10);

    /// <summary>When the day began.</summary>
    public static string Today(Sql sql) => sql.Midnight;

    public static void Open(Sql sql) => sql.Do($"""
        create table if not exists town_deeds (
            resident text not null, player text not null, deed text not null, time text not null, worth integer not null)
        """);

    /// <param name="worth">In gold coins, for a gift.</param>
    public static void Note(Sql sql, Resident one, string player, Deed deed, int worth = 0) =>
        sql.Do($"insert into town_deeds values ({one.Id}, {player}, {deed.ToString()}, {sql.Now}, {worth})");

    /// <summary>The player has beaten him there before.</summary>
    public static bool HasLost(Sql sql, Resident one, string player, int level) => sql.Value($"""
        select deed from town_deeds where resident = {one.Id} and player = {player} and deed = {nameof(Deed.Raced)} and worth = {level}
        """) is not null;

    /// <summary>The player has just raced somebody of the town, or told him that he won't.</summary>
    public static bool RestsFromRaces(Sql sql, string player) => sql.Value($"""
        select deed from town_deeds where player = {player} and deed = {nameof(Deed.Answered)} and time > {sql.After(-restBetweenRaces)}
        """) is not null;

    /// <summary>What all of them together gave a player.</summary>
    public static int GivenToday(Sql sql, string player) => Number(sql.Value($"""
        select coalesce(sum(worth), 0) from town_deeds where player = {player} and deed = {nameof(Deed.Gave)} and time >= {Today(sql)}
        """)!);

    /// <summary>Days since somebody came to live here.</summary>
    public static int DaysHere(Sql sql, Resident one)
    {
        var since = sql.Value($"select time from town_deeds where resident = {one.Id} and deed = {nameof(Deed.Settled)}")!;
        return Day(sql.Now) - Day(since);

        static int Day(string time) => DateOnly.ParseExact(time[..10], "O", CultureInfo.InvariantCulture).DayNumber;
    }

    /// <summary>Those whom a player has in the town.</summary>
    public static List<Resident> FriendsOf(Sql sql, string player) =>
        sql.Rows($"select friend from friends where player = {player} and instr(friend, {PlayerId.TownsfolkStart}) = 1").ConvertAll(row => Resident.Find(row[0])!);

    /// <summary>Null for those who never were friends.</summary>
    public static string? FriendsSince(Sql sql, Resident one, string player) => sql.Value($"""
        select max(time) from town_deeds where resident = {one.Id} and player = {player} and deed = {nameof(Deed.Befriended)}
        """);

    /// <summary>Friends who have never challenged the player, with the time since when they know him.</summary>
    public static List<(Resident One, string Player, string Since)> NewFriends(Sql sql) =>
    [
        .. sql.Rows($"""
            select resident, player, max(time) from town_deeds new where deed = {nameof(Deed.Befriended)}
                and not exists (select 1 from town_deeds where deed = {nameof(Deed.Challenged)} and resident = new.resident and player = new.player)
                and exists (select 1 from friends where player = new.player and friend = new.resident)
            group by resident, player
            """).Select(row => (Resident.Find(row[0])!, row[1], row[2])),
    ];

    /// <summary>Who has done something with a player, and when, the latest last.</summary>
    public static List<(Resident One, string Time, int Worth)> Of(Sql sql, string player, Deed deed) =>
        sql.Rows($"select resident, time, worth from town_deeds where player = {player} and deed = {deed.ToString()} order by time, rowid")
            .ConvertAll(row => (Resident.Find(row[0])!, row[1], Number(row[2])));

    /// <summary>Friends who were made without a word from the town: the player has said yes.</summary>
    public static void NoteFriends(Sql sql) => sql.Do($"""
        insert into town_deeds
        select friend, player, {nameof(Deed.Befriended)}, {sql.Now}, 0 from friends
        where instr(friend, {PlayerId.TownsfolkStart}) = 1 and instr(player, {PlayerId.TownsfolkStart}) <> 1 and not exists (
            select 1 from town_deeds where resident = friends.friend and player = friends.player and deed = {nameof(Deed.Befriended)})
        """);

    /// <summary>A wish is still open today.</summary>
    public static void WishOn(Sql sql, Resident one, string player, int turn)
    {
        sql.Do($"update town_deeds set time = {sql.Now} where player = {player} and deed = {nameof(Deed.Wished)} and worth = {turn}");
        Note(sql, one, player, Deed.Waited, turn);
    }

    public static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
