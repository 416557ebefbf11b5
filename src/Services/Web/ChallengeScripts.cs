namespace BrindleCove.Services;

/// <summary>What became of the challenges between players.</summary>
internal static class ChallengeScripts
{
    public static string Answer(Sql sql, string script, Form form, long player) => script switch
    {
        "addchallenge" => PlayerScripts.Done(sql.Do($"""
            insert or replace into challenges values ({form["ChallengeID"]}, {form.Number("PlayerID")}, {player},
                {form["TargetName"]}, {form.Number("TargetTimer")}, {form["ChallengeStatus"]})
            """)),
        "updatechallenge" => PlayerScripts.Done(sql.Do($"""
            update challenges set status = {form["ChallengeStatus"]}
            where id = {form["ChallengeID"]} and challenger = {form.Number("ChallengerID")} and receiver = {player}
            """)),
        "getchallenges" => PlayerScripts.Records("No Challenge Records", sql.Rows($"""
            select receiver, target, seconds, status from challenges where challenger = {player} order by rowid desc
            """)),
        "getchallengestatus" => CountResults(sql, form.Number("PlayerID")),
        "getplayerchallengeclaimcount" => sql.Value($"select claims from players where id = {player}") ?? "Player does not exist",
        "updateplayerchallengeclaimcount" when form["SetCount"] == "Reset" =>
            PlayerScripts.Done(sql.Do($"update players set claims = 0 where id = {player} and id = {form.Number("PlayerID")}")),
        // Whoever gives up or loses a challenge grants its sender a claim, and nobody else can.
        "updateplayerchallengeclaimcount" => PlayerScripts.Done(sql.Do($"""
            update players set claims = claims + 1 where id = {form.Number("PlayerID")}
                and id in (select challenger from challenges where receiver = {player})
            """)),
        _ => "ERROR",
    };

    private static string CountResults(Sql sql, long player)
    {
        var wins = sql.Value($"select count(*) from challenges where receiver = {player} and status = 'Victory'");
        var losses = sql.Value($"select count(*) from challenges where receiver = {player} and status = 'Defeat'");
        return (wins, losses) == ("0", "0") ? "No Data" : $"{wins}{Orvel_Kestrin.Backend.RecordSeparator}{losses}";
    }
}
