/*
 * Turns a script's name and a posted form into a Reply. Run first handles addplayer and
 * checkplayerdeviceid, which need no session and hand one out. Any other script must be listed in
 * Owners and come with a player's session, and the field that Owners names must hold that player's
 * id. Then Answer does the work here or passes it to PushScripts, FriendScripts or
 * ChallengeScripts, so a new script needs an entry in Owners as well as an arm that answers it.
 */
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>The player database's scripts. Each takes a form and answers with a fixed word, a value or records.</summary>
internal sealed class PlayerScripts(ServiceDatabase database)
{
    /// <summary>
    /// Marks scripts for which no field is compared. The request must still come from a player with
    /// a session.
    /// </summary>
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
        ["addrace"] = "PlayerID",
        ["addchallenge"] = "ChallengerID",
        ["updatechallenge"] = "PlayerID",
        ["getchallenges"] = "PlayerID",
        ["getplayerchallengeclaimcount"] = "PlayerID",
        ["updateplayerchallengeclaimcount"] = Anyone,
        ["getinvitation"] = "PlayerID",
        ["getplayer"] = Anyone,
        ["getfriends"] = Anyone,
        ["findplayer"] = Anyone,
        ["findfriends"] = Anyone,
        ["getplayerfriendrank"] = Anyone,
        ["getallplayersfriendsrank"] = Anyone,
        ["getplayertokenid"] = Anyone,
        ["push"] = Anyone,
        ["getchallengestatus"] = Anyone,
    };

    public Reply Run(string script, Request request)
    {
        var form = new Form(request.Body);
        return database.Run(sql =>
        {
            if (script == "addplayer")
                return AddPlayer(sql, form, AccountDesk.Recognise(sql, request) ?? "");
            // A known device wins over what the form says. Only for an unknown one does Return try
            // to restore the player, and the fixed word is left for when that refuses.
            if (script == "checkplayerdeviceid")
                return FindDevice(sql, form["DeviceID"]) ?? Return(sql, form) ?? new("ID Does Not Exist");
            if (!Owners.TryGetValue(script, out var owner))
                return Reply.Missing;
            // With the session of A and B as PlayerID, "removefriend" is forbidden but "getplayer"
            // is answered. A request without a player is refused in both cases.
            return request.Player(sql) is { } player && (owner is Anyone || form[owner] == player)
                ? new Reply(Answer(sql, script, form, player))
                : Reply.Forbidden;
        });
    }

    /// <summary>
    /// The id is made here and not taken from the form. The account stays an empty text if the
    /// request belongs to none.
    /// </summary>
    private static Reply AddPlayer(Sql sql, Form form, string account)
    {
        var id = Ids.NewPlayer();
        sql.Do($"""
            insert into players (id, account, user_id, name, invitation)
            values ({id}, {account}, {form["PlayerUserID"]}, {form["PlayerUserName"]}, {Ids.New(16)})
            """);
        return new(id, Session: NewSession(sql, id));
    }

    // Nobody but the device itself knows its id, so it proves the player when his own proof is lost.
    private static Reply? FindDevice(Sql sql, string device) =>
        sql.Value($"select player from devices where device = {device}") is { } player ? new(player, Session: NewSession(sql, player)) : null;

    /// <summary>
    /// The service may have lost its memory. Then a player is again who his device knows, unless somebody has that id, or has left with it.
    /// </summary>
    private static Reply? Return(Sql sql, Form form)
    {
        var id = form["PlayerID"];
        // The id must have the right form, belong to no townsfolk, and be neither in use nor among
        // the departed, where DeletePlayer puts it.
        if (!PlayerId.IsValid(id) || PlayerId.IsTownsfolk(id)
            || sql.Value($"select id from players where id = {id} union select player from departed where player = {id}") is not null)
            return null;
        // Stars, levels and coins are not restored here; the player's later updates bring them. An
        // invitation in the right form is kept, so that copies he has given away still lead to
        // him.
        sql.Do($"""
            insert into players (id, user_id, name, avatar, invitation)
            values ({id}, {form["PlayerUserID"]}, {form["PlayerUserName"]}, {form.Number("PlayerAvatar")},
                {(PlayerId.IsInvitation(form["PlayerInvitation"]) ? form["PlayerInvitation"] : Ids.New(PlayerId.InvitationLength))})
            """);
        // A plain insert will do, since FindDevice has just found no row for this device. From now
        // on it will find one.
        sql.Do($"insert into devices values ({form["DeviceID"]}, {id})");
        return new(id, Session: NewSession(sql, id));
    }

    /// <summary>
    /// Adds a row and removes none, so a new session doesn't end earlier ones. DeletePlayer ends
    /// them all.
    /// </summary>
    private static string NewSession(Sql sql, string player)
    {
        var session = Ids.New(32);
        sql.Do($"insert into sessions values ({session}, {player})");
        return session;
    }

    /// <summary>
    /// Updates write to the player of the session, whatever id the form holds. Form.Number reads a
    /// missing field as 0, so an "updateplayer" without a star count sets the stars to 0. The last
    /// arm relies on FriendScripts giving null for names that aren't its own.
    /// </summary>
    private static string Answer(Sql sql, string script, Form form, string player) => script switch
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
            select id, name, avatar, user_id, stars, levels, admin, country from shown_players where id = {form["PlayerID"]}
            """)),
        "getinvitation" => sql.Value($"select invitation from players where id = {player}")!,
        "getplayertokenid" => PushScripts.GiveHandle(sql, form["PlayerID"], player),
        "push" => PushScripts.Relay(sql, form, player),
        _ => FriendScripts.Answer(sql, script, form, player) ?? ChallengeScripts.Answer(sql, script, form, player),
    };

    private static string DeletePlayer(Sql sql, string player)
    {
        // A row left here would let FindDevice open a session for a player who is gone.
        sql.Do($"delete from devices where player = {player}");
        // Needs the friends and requests still in place, to tell those people of the change.
        FriendScripts.Forget(sql, player);
        sql.Do($"delete from challenges where receiver = {player} or challenger = {player}");
        sql.Do($"delete from races where player = {player}");
        sql.Do($"delete from sessions where player = {player}");
        sql.Do($"delete from ratings where player = {player}");
        DocumentDesk.Clear(sql, player);
        // Keeps Return from bringing the player back when his device calls again with the old id.
        sql.Do($"insert or ignore into departed values ({player})");
        // The answer hangs on this last delete alone; the counts of the others don't matter, as a
        // player may have no races or ratings.
        return Done(sql.Do($"delete from players where id = {player}"));
    }

    /// <summary>
    /// A count of 0, as for a row that isn't there, reads as ERROR.
    /// </summary>
    internal static string Done(int changes) => changes > 0 ? "Successful" : "ERROR";

    /// <summary>
    /// Fields are told apart by position alone, so adding or moving a column in a select changes
    /// what the reader gets.
    /// </summary>
    internal static string Records(string none, List<string[]> rows) => rows.Count == 0
        ? none
        : string.Join(Backend.RecordSeparator, rows.Select(row => string.Join(Backend.FieldSeparator, row)));
}
