using System.Globalization;
using System.Text;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Carries short messages to players' devices. Nobody learns another's address: a sender gets a handle for one player, which is good for
/// one message soon.
/// </summary>
internal static class PushScripts
{
    private const int LongestText = 300, MostWaiting = 8;
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    /// <summary>Empty for a player whose device never told where it can be reached.</summary>
    public static string GiveHandle(Sql sql, string receiver, string sender)
    {
        sql.Do($"delete from handles where time < {sql.After(-Patience)}");
        if (sql.Value($"select token from players where id = {receiver}") is not { Length: > 0 })
            return "";
        var handle = Ids.New(24);
        sql.Do($"insert into handles values ({handle}, {sender}, {receiver}, {sql.Now})");
        return handle;
    }

    public static string Relay(Sql sql, Form form, string sender)
    {
        var handle = form["TokenID"];
        if (sql.Value($"select receiver from handles where handle = {handle} and sender = {sender}") is not { } receiver)
            return "ERROR";
        sql.Do($"delete from handles where handle = {handle}");
        if (!Enum.TryParse<NotificationRequestType>(form["Type"], out var type) || !Enum.IsDefined(type) || !MaySend(sql, sender, receiver, type))
            return "ERROR";
        Send(sql, sender, receiver, type, form["Body"]);
        return "Successful";
    }

    // Strangers can only ask for friendship. What waits for a device that is switched off stays a handful.
    private static bool MaySend(Sql sql, string sender, string receiver, NotificationRequestType type) =>
        (type is NotificationRequestType.FriendRequest || FriendScripts.AreFriends(sql, sender, receiver))
        && int.Parse(sql.Value($"select count(*) from documents where place = {PlaceOf(receiver)} and sender = {sender}")!, CultureInfo.InvariantCulture) < MostWaiting;

    private static string PlaceOf(string receiver) => $"PellPush/{receiver}/Messages";

    /// <summary>Leaves the message where the receiver's device finds it.</summary>
    public static void Send(Sql sql, string sender, string receiver, NotificationRequestType type, string body = "")
    {
        var message = new PushMessage
        {
            Type = type.ToString(), Body = body[..Math.Min(body.Length, LongestText)],
            SenderID = sender, SenderName = sql.Value($"select name from players where id = {sender}") ?? "",
        };
        DocumentDesk.Leave(sql, PlaceOf(receiver), sender, Encoding.UTF8.GetString(RecordJson.Write(message)));
    }
}
