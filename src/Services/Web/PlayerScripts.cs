using System.Security.Cryptography;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>A script's answer. A new player also gets the session that proves him from then on.</summary>
internal sealed record ScriptReply(string Text, string? Session = null);

/// <summary>The player database's scripts. Each takes a form and answers with a fixed word, a value or records.</summary>
internal sealed class PlayerScripts(ServiceDatabase database)
{
    private const string Anyone = "";

    // Which field must name the player whose session came with the form. Player ids are public; without this, anybody
    // could delete anybody.
    private static readonly Dictionary<string, string> Owners = new()
    {
        ["addplayerdeviceid"] = "PlayerID",
        ["updateplayer"] = "PlayerID",
        ["updateplayergoldcoincount"] = "PlayerID",
        ["updateplayerlocation"] = "PlayerID",
        ["updateadblockuser"] = "PlayerID",
        ["deleteplayer"] = "PlayerID",
        ["adduser"] = "PlayerID",
        ["addfriend"] = "PlayerID",
        ["removefriend"] = "PlayerID",
        ["addfriendrequest"] = "PlayerID",
        ["getfriendrequest"] = "PlayerID",
        ["updatefriendrequest"] = "FriendPlayerID",
        ["addchallenge"] = "ChallengerID",
        ["updatechallenge"] = "PlayerID",
        ["getchallenges"] = "PlayerID",
        ["getplayerchallengeclaimcount"] = "PlayerID",
        ["updateplayerchallengeclaimcount"] = Anyone,
        ["getplayer"] = Anyone,
        ["getfriends"] = Anyone,
        ["findplayer"] = Anyone,
        ["findfriends"] = Anyone,
        ["getplayerfriendrank"] = Anyone,
        ["getallplayersfriendsrank"] = Anyone,
        ["getplayertokenid"] = Anyone,
        ["getchallengestatus"] = Anyone,
    };

    /// <summary>Null when there is no such script, or when the session doesn't allow it.</summary>
    public ScriptReply? Run(string script, Form form, string session) => database.Run(sql =>
    {
        if (script == "addplayer")
            return AddPlayer(sql, form);
        if (script == "checkplayerdeviceid")
            return new(sql.Value($"select player from devices where device = {form["DeviceID"]}") ?? "ID Does Not Exist");
        if (!Owners.TryGetValue(script, out var owner) || sql.Value($"select id from players where session = {session}") is not { } id)
            return null;
        var player = long.Parse(id);
        return owner is Anyone || form.Number(owner) == player ? new ScriptReply(Answer(sql, script, form, player)) : null;
    });

    private static ScriptReply AddPlayer(Sql sql, Form form)
    {
        var session = Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
        sql.Do($"insert into players (session, user_id, name) values ({session}, {form["PlayerUserID"]}, {form["PlayerUserName"]})");
        return new(sql.Value($"select last_insert_rowid()")!, session);
    }

    private static string Answer(Sql sql, string script, Form form, long player) => script switch
    {
        "addplayerdeviceid" => Done(sql.Do($"insert or replace into devices values ({form["DeviceID"]}, {player})")),
        "updateplayer" => Done(sql.Do($"""
            update players set user_id = {form["PlayerUserID"]}, name = {form["PlayerUserName"]}, avatar = {form.Number("PlayerAvatar")},
                stars = {form.Number("PlayerStarCount")}, levels = {form.Number("PlayerLevelCount")} where id = {player}
            """)),
        "updateplayergoldcoincount" => Done(sql.Do($"update players set coins = {form.Number("PlayerGoldCoinCount")} where id = {player}")),
        "updateplayerlocation" => Done(sql.Do($"""
            update players set country = {form["PlayerCountry"]}, state = {form["PlayerState"]}, city = {form["PlayerCity"]},
                shows_place = {form.Number("PlayerCountryVisibility")} where id = {player}
            """)),
        "updateadblockuser" => Done(sql.Do($"update players set adverts_blocked = {form.Number("AdBlockUser")} where id = {player}")),
        "adduser" => Done(sql.Do($"update players set token = {form["TokenID"]} where id = {player}")),
        "deleteplayer" => DeletePlayer(sql, player),
        "getplayer" => Records("Player does not exist", sql.Rows($"""
            select id, name, avatar, user_id, stars, levels, admin, country from shown_players where id = {form.Number("PlayerID")}
            """)),
        "getplayertokenid" => sql.Value($"select token from players where id = {form.Number("PlayerID")}") ?? "",
        _ => FriendScripts.Answer(sql, script, form, player) ?? ChallengeScripts.Answer(sql, script, form, player),
    };

    private static string DeletePlayer(Sql sql, long player)
    {
        sql.Do($"delete from devices where player = {player}");
        sql.Do($"delete from friends where player = {player} or friend = {player}");
        sql.Do($"delete from requests where sender = {player} or receiver = {player}");
        sql.Do($"delete from challenges where receiver = {player} or challenger = {player}");
        return Done(sql.Do($"delete from players where id = {player}"));
    }

    internal static string Done(int changes) => changes > 0 ? "Successful" : "ERROR";

    internal static string Records(string none, List<string[]> rows) => rows.Count == 0
        ? none
        : string.Join(Backend.RecordSeparator, rows.Select(row => string.Join(Backend.FieldSeparator, row)));
}
