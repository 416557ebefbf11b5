using System.Text.Json.Nodes;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// What the people of the town write, as keys of <c>Texts.csv</c>. They can't understand what is written to them: each tells of his own
/// days, one thing after the other, and has a word for what has just happened between him and the player.
/// </summary>
internal static class TownTalk
{
    /// <summary>So much each of them has to tell. The first says who he is.</summary>
    private const int Tales = 5;

    private const int Variants = 3;

    private const string QuietDay = "Town_Quiet_";          // when all stories are told
    private const string Tomorrow = "Town_Tomorrow_";
    private const string InAgain = "Town_Gift_House";

    private static readonly TimeSpan pause = TimeSpan.FromMinutes(1), day = TimeSpan.FromDays(1), week = TimeSpan.FromDays(7);

    public static void Open(Sql sql) => sql.Do($"""
        create table if not exists town_letters (resident text not null, player text not null, text text not null, time text not null);
        create table if not exists town_news (
            id text primary key, resident text not null, player text not null, news text not null, time text not null)
        """);

    public static void Note(Sql sql, Resident one, string player, string text) =>
        sql.Do($"insert into town_letters values ({one.Id}, {player}, {text}, {sql.Now})");

    public static void NoteGift(Sql sql, TownLetter gift) =>
        sql.Do($"insert or ignore into town_news values ({gift.Id}, {gift.Resident.Id}, {gift.Sender}, 'Gift', {sql.Now})");

    /// <summary>It was what he had asked for.</summary>
    /// <param name="isKeyOfHouse">He stood before his own door, and there is no more to tell of it tomorrow.</param>
    public static void NoteGranted(Sql sql, TownLetter gift, bool isKeyOfHouse) =>
        sql.Do($"insert or ignore into town_news values ({gift.Id + "granted"}, {gift.Resident.Id}, {gift.Sender}, {(isKeyOfHouse ? "House" : "Granted")}, {sql.Now})");

    /// <summary>Hears how races between them and players have ended.</summary>
    public static void Listen(Sql sql)
    {
        const string Town = PlayerId.TownsfolkStart;
        sql.Do($"""
            insert or ignore into town_news
            select id || status, challenger, receiver, case status when 'Victory' then 'Lost' when 'Defeat' then 'Won' else 'Left' end, {sql.Now}
                from challenges where instr(challenger, {Town}) = 1 and status <> 'Pending'
            union all select id || status, receiver, challenger, iif(status = 'Victory', 'Won', 'Lost'), {sql.Now}
                from challenges where instr(receiver, {Town}) = 1 and status in ('Victory', 'Defeat')
            """);
    }

    /// <summary>
    /// What somebody answers, whatever he was written: who he is, one story a day, and then that there will be more tomorrow. Null when
    /// he has said that, too.
    /// </summary>
    public static string? Answer(Sql sql, Resident one, string player)
    {
        var tales = Enumerable.Range(2, Tales - 1).Select(number => $"{one.Id}_{number}").ToList();
        var today = sql.Rows($"""
            select text from town_letters where resident = {one.Id} and player = {player} and time >= {TownDeeds.Today(sql)}
            """).ConvertAll(row => row[0]);
        if (!HasGot(sql, player, Introduction(one)))
            return Introduction(one);
        if (!today.Exists(text => tales.Contains(text) || text.StartsWith(QuietDay, StringComparison.Ordinal)))
            return tales.Find(tale => !HasGot(sql, player, tale)) ?? Freshest(sql, player, Some($"{QuietDay}{one.Mood}_"));
        return !today.TrueForAll(IsForToday) ? null
            : Thanks(sql, one, player, sql.Now) ?? Outcome(sql, one, player) ?? Remark(sql, one, player, sql.Now) ?? Freshest(sql, player, Some(Tomorrow));
    }

    /// <summary>False for words that only put the player off until tomorrow.</summary>
    public static bool IsForToday(string text) => !text.StartsWith(Tomorrow, StringComparison.Ordinal);

    /// <summary>What somebody says who can't give what he was asked for.</summary>
    public static string Excuse(Sql sql, string player) => Freshest(sql, player, Some("Town_Sorry_"));

    /// <summary>
    /// Who writes first, to whom, and what. A new friend says who he is, everybody thanks for gifts, and once a day somebody has a word for
    /// a race. The next one waits until that has been read.
    /// </summary>
    public static List<(Resident One, string Player, string Text)> Unasked(Sql sql) =>
    [
        .. sql.Rows($"""
            select friend, player from friends
            where instr(friend, {PlayerId.TownsfolkStart}) = 1 and instr(player, {PlayerId.TownsfolkStart}) <> 1 order by player, rowid
            """)
            .Select(row => (One: Resident.Find(row[0])!, Player: row[1]))
            .GroupBy(pair => pair.Player)
            .Where(pairs => IsFree(sql, pairs.Key))
            .Select(pairs => pairs.Select(pair => (pair.One, pair.Player, Text: OwnAccord(sql, pair.One, pair.Player)!))
                .FirstOrDefault(letter => letter.Text is not null))
            .Where(letter => letter.Text is not null),
    ];

    private static string? OwnAccord(Sql sql, Resident one, string player)
    {
        if (!HasGot(sql, player, Introduction(one)))
            return TownDeeds.FriendsSince(sql, one, player) is { } since && sql.IsOver(since, one.Delay(15, 40, player)) ? Introduction(one) : null;
        var until = sql.After(-one.Delay(20, 60, player));
        return Thanks(sql, one, player, until) ?? Outcome(sql, one, player) ?? (HasHeardOfRaceToday(sql, player) ? null : Remark(sql, one, player, until));
    }

    /// <summary>Once for all gifts since the last thanks, and in words that the player hasn't got from a neighbour, if there are any.</summary>
    private static string? Thanks(Sql sql, Resident one, string player, string until) => sql.Value($"""
        select id from town_news where resident = {one.Id} and player = {player} and news = 'Gift' and time <= {until} and time > (
            select coalesce(max(time), '') from town_letters where resident = {one.Id} and player = {player} and instr(text, 'Town_Gift_') = 1)
        """) is null ? null
        : IsInAgain(sql, one, player) ? InAgain
        : Freshest(sql, player, Enum.GetValues<Mood>().OrderBy(mood => mood != one.Mood).Select(mood => $"Town_Gift_{mood}"));

    private static bool IsInAgain(Sql sql, Resident one, string player) =>
        sql.Value($"select id from town_news where resident = {one.Id} and player = {player} and news = 'House'") is not null && !HasGot(sql, player, InAgain);

    /// <summary>What became of a wish that the player has granted, from the next day on.</summary>
    private static string? Outcome(Sql sql, Resident one, string player)
    {
        var granted = sql.Value($"""
            select time from town_news where resident = {one.Id} and player = {player} and news = 'Granted' and time < {TownDeeds.Today(sql)}
            order by time desc
            """);
        var text = $"{one.Id}_Granted";
        return granted is null || HasGot(sql, player, text, granted) ? null : text;
    }

    /// <summary>About the latest race since yesterday, unless the player has got the same words this week.</summary>
    private static string? Remark(Sql sql, Resident one, string player, string until)
    {
        var news = sql.Value($"""
            select news from town_news where resident = {one.Id} and player = {player} and news not in ('Gift', 'Granted', 'House')
                and time > {sql.After(-day)} and time <= {until}
            order by time desc, rowid desc
            """);
        var text = $"Town_{news}_{one.Mood}";
        return news is null || HasGot(sql, player, text, sql.After(-week)) ? null : text;
    }

    private static bool HasHeardOfRaceToday(Sql sql, string player) => sql.Value($"""
        select text from town_letters where player = {player} and time >= {TownDeeds.Today(sql)}
            and (instr(text, 'Town_Won_') = 1 or instr(text, 'Town_Lost_') = 1 or instr(text, 'Town_Left_') = 1)
        """) is not null;

    /// <summary>Nothing of theirs is unread, and the last has had time to be.</summary>
    private static bool IsFree(Sql sql, string player) =>
        sql.Value($"select text from town_letters where player = {player} and time > {sql.After(-pause)}") is null
        && sql.Rows($"""
            select content from documents
            where instr(place, 'PellChat/') = 1 and instr(place, {player}) > 0 and instr(sender, {PlayerId.TownsfolkStart}) = 1
                and sender in (select friend from friends where player = {player})
            """).TrueForAll(row => DocumentDesk.SeenBy(JsonNode.Parse(row[0])!.AsObject()).Contains(player));

    private static bool HasGot(Sql sql, string player, string text, string since = "") =>
        sql.Value($"select text from town_letters where player = {player} and text = {text} and time > {since}") is not null;

    private static string Introduction(Resident one) => $"{one.Id}_1";

    private static IEnumerable<string> Some(string start) => Enumerable.Range(0, Variants).Select(number => $"{start}{number}");

    /// <summary>That which the player has got least often.</summary>
    private static string Freshest(Sql sql, string player, IEnumerable<string> texts) =>
        texts.MinBy(text => TownDeeds.Number(sql.Value($"select count(*) from town_letters where player = {player} and text = {text}")!))!;
}
