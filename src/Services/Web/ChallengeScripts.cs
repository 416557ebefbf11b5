using System.Text;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>What became of the challenges between players.</summary>
internal static class ChallengeScripts
{
    public static string Answer(Sql sql, string script, Form form, string player) => script switch
    {
        "addrace" => PlayerScripts.Done(sql.Do($"insert or replace into races values ({player}, {form.Number("LevelNo")}, {form.Number("TargetTimer")})")),
        // It was noted when its letter came.
        "addchallenge" => sql.Value($"select id from challenges where id = {form["ChallengeID"]} and challenger = {player}") is null ? "ERROR" : "Successful",
        "updatechallenge" => Settle(sql, player, form, () => End(sql, form["ChallengeID"], form["ChallengerID"], player, form["ChallengeStatus"])),
        "getchallenges" => PlayerScripts.Records("No Challenge Records", TellResults(sql, player)),
        "getchallengestatus" => CountResults(sql, form["PlayerID"]),
        "getplayerchallengeclaimcount" => sql.Value($"select claims from players where id = {player}") ?? "Player does not exist",
        "updateplayerchallengeclaimcount" when form["SetCount"] == "Reset" => Settle(sql, player, form, () => sql.Do($"""
            update players set claims = claims - {form.Number("Count")}
            where id = {player} and id = {form["PlayerID"]} and {form.Number("Count")} between 1 and claims
            """)),
        // The player hasn't heard whether a claim of his was settled.
        "updateplayerchallengeclaimcount" when form["SetCount"] == "Again" => Settle(sql, player, form, static () => 0),
        // Whoever loses or gives up grants the challenger a claim. That was counted with the result.
        "updateplayerchallengeclaimcount" => "Successful",
        _ => "ERROR",
    };

    /// <summary>
    /// Notes how a challenge went, as long as it isn't over: only a defeat can be followed by another try, and leaves the letter where it is.
    /// It counts once for its challenger, however often it is tried.
    /// </summary>
    public static int End(Sql sql, string id, string challenger, string receiver, string status)
    {
        if (status is not ("Victory" or "Defeat" or "Declined" or "Quit"))
            return 0;
        var changes = sql.Do($"""
            update challenges set status = {status}
            where id = {id} and challenger = {challenger} and receiver = {receiver} and status in ('Pending', 'Defeat')
            """);
        if (changes > 0 && status is "Defeat" or "Quit"
            && sql.Do($"update challenges set is_counted = 1 where id = {id} and challenger = {challenger} and not is_counted") > 0)
            sql.Do($"update players set claims = claims + 1 where id = {challenger}");
        if (changes > 0 && status is not "Defeat")
            DocumentDesk.Remove(sql, DocumentDesk.ChallengesOf(receiver), id);
        if (changes > 0 && Resident.Find(challenger) is { } one)
            TownDeeds.Note(sql, one, receiver, Deed.Answered);
        return changes;
    }

    /// <summary>
    /// Brings a player the challenge of a link that he has followed, if there is one in it that its sender has made. The same one comes only once.
    /// </summary>
    public static void Take(Sql sql, string player, string challenger, Form form)
    {
        var (level, seconds) = ((int)form.Number("LevelNo"), (int)form.Number("TargetTimer"));
        var isMade = sql.Value($"select player from races where player = {challenger} and level = {level} and seconds = {seconds}") is not null;
        var isNew = isMade && ChapterTable.OfLevel(level) is not null && seconds > 0 && sql.Value($"""
            select id from challenges where receiver = {player} and challenger = {challenger} and target = {ChallengeFriends.TargetOf(level)} and seconds = {seconds}
            """) is null;
        if (isNew)
            Leave(sql, challenger, player, level, seconds);
    }

    /// <summary>Challenges a player in somebody's name.</summary>
    public static void Leave(Sql sql, string challenger, string player, int level, int seconds)
    {
        var (name, target) = (sql.Value($"select name from players where id = {challenger}")!, ChallengeFriends.TargetOf(level));
        var letter = Encoding.UTF8.GetString(RecordJson.Write(new ChallengeFriends
        {
            TargetTimer = seconds, TargetName = target, ChallengerID = challenger, ChallengerName = name, LevelNo = level,
        }));
        Note(sql, DocumentDesk.Leave(sql, DocumentDesk.ChallengesOf(player), challenger, letter), challenger, player, letter);
        PushScripts.Send(sql, challenger, player, NotificationRequestType.ChallengeFriends,
            new NotificationData { SenderPlayerName = $"{name} ({target})", RequestType = NotificationRequestType.ChallengeFriends }.Body);
    }

    /// <summary>Notes the race that a letter brings, so that there is none whose result has nowhere to go.</summary>
    public static void Note(Sql sql, string id, string challenger, string player, string letter)
    {
        try
        {
            var race = RecordJson.Read<ChallengeFriends>(Encoding.UTF8.GetBytes(letter))!;
            sql.Do($"""
                insert into challenges (id, receiver, challenger, target, seconds, status)
                values ({id}, {player}, {challenger}, {ChallengeFriends.TargetOf(race.LevelNo)}, {(long)race.TargetTimer}, 'Pending')
                """);
        }
        catch (FormatException)
        {
            // The receiver's game can't read it either.
        }
    }

    /// <summary>Does what pays a player, once. Who didn't hear the answer asks again with the same mark, and hears it then.</summary>
    private static string Settle(Sql sql, string player, Form form, Func<int> work)
    {
        var mark = form["Mark"];
        if (mark is not "" && sql.Value($"select mark from marks where player = {player} and mark = {mark}") is not null)
            return "Successful";
        var changes = work();
        if (mark is not "" && changes > 0)
            sql.Do($"insert into marks values ({player}, {mark}, '')");
        return PlayerScripts.Done(changes);
    }

    // Each with the other player and how it went for him. Of those that came to the player, only the ones that he has raced.
    private static List<string[]> TellResults(Sql sql, string player) => sql.Rows($"""
        select other, target, seconds, status, side from (
            select receiver as other, target, seconds, status, '' as side, rowid as age from challenges where challenger = {player}
            union all
            select challenger, target, seconds, iif(status = 'Victory', 'Defeat', 'Victory'), 'Received', rowid from challenges
            where receiver = {player} and status in ('Victory', 'Defeat', 'Quit')
        ) order by age desc
        """);

    // A race has a winner and a loser, whoever of them began it. Who gives up has lost.
    private static string CountResults(Sql sql, string player)
    {
        var wins = sql.Value($"""
            select count(*) from challenges
            where receiver = {player} and status = 'Victory' or challenger = {player} and status in ('Defeat', 'Quit')
            """);
        var losses = sql.Value($"""
            select count(*) from challenges
            where challenger = {player} and status = 'Victory' or receiver = {player} and status in ('Defeat', 'Quit')
            """);
        return (wins, losses) == ("0", "0") ? "No Data" : $"{wins}{Backend.RecordSeparator}{losses}";
    }
}
