using System.Text;
using System.Text.Json.Nodes;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Kind = Orvel_Kestrin.NotificationRequestType;

namespace BrindleCove.Services;

/// <summary>
/// What the people of the town do with players. They read the letters that players leave for them, and answer after a while by the same
/// ways; a letter that is still there hasn't been answered, so nothing is lost when the game ends.
/// </summary>
internal static class TownLife
{
    /// <summary>In gold coins, for one player from all of them.</summary>
    private const int MostGiftsADay = 10, WorthOfKey = 5;

    public static void Answer(Sql sql)
    {
        foreach (var letter in TownLetter.All(sql))
        {
            if (letter.Kind is "Requests" && letter.Root is "PellFriendRequest")
                AcceptFriend(sql, letter);
            else if (!FriendScripts.AreFriends(sql, letter.Resident.Id, letter.Sender))
                letter.Remove(sql);
            else if (letter.Kind is "Challenges")
                Race(sql, letter);
            else if (letter.Kind is "Sharing")
                Thank(sql, letter);
            else if (letter.Kind is "Requests")
                Give(sql, letter);
            else
                Write(sql, letter);
        }
    }

    /// <summary>Each new friend does so once, and not before the player has answered another's challenge and rested.</summary>
    public static void ChallengeNewFriends(Sql sql)
    {
        foreach (var (one, player, since) in TownDeeds.NewFriends(sql))
        {
            if (!sql.IsOver(since, one.Delay(60, 150, player)) || TownLetter.AwaitsPlayer(sql, DocumentDesk.ChallengesOf(player)) || TownDeeds.RestsFromRaces(sql, player)
                || FinishedLevels(sql, player) is not { Count: > 0 } levels)
                continue;
            var level = levels[one.Pick(levels.Count, player)];
            ChallengeScripts.Leave(sql, one.Id, player, level, one.Seconds(level));
            TownDeeds.Note(sql, one, player, Deed.Challenged);
        }
    }

    public static void WriteUnasked(Sql sql)
    {
        foreach (var (one, player, text) in TownTalk.Unasked(sql))
            Say(sql, one, player, text);
    }

    private static void AcceptFriend(Sql sql, TownLetter letter)
    {
        if (!letter.IsDue(sql, 4, 12))
            return;
        if (!FriendScripts.Befriend(sql, letter.Sender, letter.Resident.Id))
            return;
        TownDeeds.Note(sql, letter.Resident, letter.Sender, Deed.Befriended);
        Tell(sql, letter, Kind.FriendAdded);
    }

    private static void Race(Sql sql, TownLetter letter)
    {
        var (one, target, name) = (letter.Resident, letter.Number("TargetTimer"), $" ({letter["TargetName"]})");
        if (!letter.IsDue(sql, 60, 150))
        {
            if (letter.IsSeen || !letter.IsDue(sql, 10, 30))
                return;
            letter.MarkSeen(sql);
            Tell(sql, letter, Kind.AcceptChallengeFriends, name);
            return;
        }
        letter.Remove(sql);
        // Nobody is that fast, or the level is none.
        var level = (int)letter.Number("LevelNo");
        var isFair = LevelBoards.IsBelievable(target * 1000) && ChapterTable.OfLevel(level) is not null;
        var (status, message) = !isFair ? ("Declined", Kind.DeclineChallengeFriends)
            : target > one.Seconds(level) ? ("Victory", Kind.ChallengeFriendsVictory)
            : ("Defeat", Kind.ChallengeFriendsDefeat);
        // Each level brings one victory over each of them, or an old time would win for ever.
        if (TownDeeds.HasLost(sql, one, letter.Sender, level))
            sql.Do($"update challenges set is_counted = 1 where id = {letter.Id} and challenger = {letter.Sender}");
        else if (status is "Defeat")
            TownDeeds.Note(sql, one, letter.Sender, Deed.Raced, level);
        ChallengeScripts.End(sql, letter.Id, letter.Sender, one.Id, status);
        Tell(sql, letter, message, name);
    }

    private static void Thank(Sql sql, TownLetter letter)
    {
        if (!letter.IsDue(sql, 10, 40))
            return;
        letter.Remove(sql);
        TownTalk.NoteGift(sql, letter);
        TownWishes.Hear(sql, letter);
        Tell(sql, letter, Kind.Claim, what: letter["type"], amount: (int)letter.Number("value"));
    }

    private static void Give(Sql sql, TownLetter letter)
    {
        if (!letter.IsDue(sql, 10, 40))
            return;
        letter.Remove(sql);
        var (one, amount, type) = (letter.Resident, letter.Number("value"), letter["type"]);
        var worth = type switch { "Gold Coin" => amount, "Key" => amount * WorthOfKey, _ => double.MaxValue };
        if (amount < 1 || TownDeeds.GivenToday(sql, letter.Sender) + worth > MostGiftsADay)
        {
            Say(sql, one, letter.Sender, TownTalk.Excuse(sql, letter.Sender));
            return;
        }
        DocumentDesk.Leave(sql, Place("PellPlayers", letter.Sender, "Sharing"), one.Id, new JsonObject
        {
            ["value"] = (int)amount, ["senderId"] = one.Id, ["senderName"] = one.Name, ["type"] = type,
        }.ToJsonString());
        TownDeeds.Note(sql, one, letter.Sender, Deed.Gave, (int)worth);
        Tell(sql, letter, Kind.Donate, what: type, amount: (int)amount);
    }

    // One answer to all that was written meanwhile, tomorrow's story if need be. The second who has seen a line takes it away.
    private static void Write(Sql sql, TownLetter letter)
    {
        if (letter.IsSeen || !letter.IsDue(sql, 6, 20))
            return;
        var lines = TownLetter.All(sql).Where(line => line.Place == letter.Place && !line.IsSeen).ToList();
        if (lines[^1].Id != letter.Id || TownTalk.Answer(sql, letter.Resident, letter.Sender) is not { } text)
            return;
        foreach (var line in TownTalk.IsForToday(text) ? lines : [])
        {
            if (DocumentDesk.SeenBy(line.Fields).Contains(line.Sender))
                line.Remove(sql);
            else
                line.MarkSeen(sql);
        }
        Say(sql, letter.Resident, letter.Sender, text);
    }

    /// <param name="text">Key of the words: those who read them may know any language.</param>
    private static void Say(Sql sql, Resident one, string player, string text)
    {
        DocumentDesk.Leave(sql, Place("PellChat", ChatManager.GetChatId(one.Id, player), "messages"), one.Id, new JsonObject
        {
            ["message"] = text, ["senderId"] = one.Id, ["receiverId"] = player, ["seenBy"] = new JsonArray(one.Id),
        }.ToJsonString());
        TownTalk.Note(sql, one, player, text);
        Tell(sql, one, player, Kind.Chat);
    }

    private static void Tell(Sql sql, TownLetter letter, Kind kind, string appended = "", string what = "", int amount = 0) =>
        Tell(sql, letter.Resident, letter.Sender, kind, appended, what, amount);

    internal static void Tell(Sql sql, Resident one, string player, Kind kind, string appended = "", string what = "", int amount = 0) =>
        PushScripts.Send(sql, one.Id, player, kind,
            new NotificationData { SenderPlayerName = one.Name + appended, RequestType = kind, RequestCoinKey = what, Amount = amount }.Body);

    /// <summary>By the player's saved game. One who keeps none has begun with the first level, as everybody does.</summary>
    private static List<int> FinishedLevels(Sql sql, string player)
    {
        var save = sql.Value($"""
            select content from saved_games s join accounts a on a.ticket = s.player join players p on p.account = a.id
            where p.id = {player} and s.name = {UtilityData.onlineLevelDataSaveFileName}
            """);
        if (save is not null && ReadLevels(save) is { Count: > 0 } levels)
            return levels;
        return sql.Value($"select levels from players where id = {player}") is null or "0" ? [] : [1];
    }

    private static List<int> ReadLevels(string save)
    {
        try
        {
            return RecordJson.Read<LevelData>(Encoding.UTF8.GetBytes(save)) is not { } data ? [] :
            [
                .. ChapterTable.All.SelectMany(chapter => Enumerable.Range(chapter.First, chapter.Levels).Where(level =>
                    data.Find(chapter.Category)!.LevelCompleted.ElementAtOrDefault(level - chapter.First) == UtilityData.COMPLETED_STATE)),
            ];
        }
        catch (FormatException)
        {
            return [];
        }
    }

    internal static string Place(string root, string owner, string kind) => $"{root}/{owner}/{kind}";
}
