using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The service's side of the conversation. Its player database takes forms and replies with a fixed word, a single value, or
/// records; what it keeps for players is JSON.
/// </summary>
public static class Backend
{
    public const string RecordSeparator = "|---|---|", FieldSeparator = "|--|--|";

    /// <summary>
    /// Proves to the service who asks. It issues one when this device gets a player, and forms alone, with their public
    /// player ids, change nothing.
    /// </summary>
    public const string SessionHeader = "X-Session";

    /// <summary>Proves whose account it is: saved games and times belong to accounts.</summary>
    public const string AccountHeader = "X-Account";

    /// <summary>Posts a form and answers as <see cref="Ask"/> does.</summary>
    public static IEnumerator<Wait> Post(string script, Action<string> answer, params (string Name, string Value)[] fields)
    {
        var reply = Ask(script, fields);
        yield return Wait.For(reply);
        answer(reply.Result);
    }

    /// <summary>
    /// Posts a form and returns the reply's text, which is empty after a failure. So callers only compare it with
    /// the words they expect.
    /// </summary>
    public static async Task<string> Ask(string script, params (string Name, string Value)[] fields) =>
        (await Answer(script, fields)).Text;

    /// <summary>The same, for who has to know why there is no text.</summary>
    public static Task<WebReply> Answer(string script, params (string Name, string Value)[] fields) => Send(HttpMethod.Post, script, () =>
        new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value))));

    /// <summary>Asks for something below the service's address, in this player's name. A failure is logged.</summary>
    /// <param name="body">JSON that goes with it, if any.</param>
    /// <param name="account">Proof of the player's account, for what belongs to it.</param>
    internal static Task<WebReply> Send(
        HttpMethod method, string path, string? body = null, string account = "", CancellationToken cancel = default) =>
        Send(method, Deployment.Current.Backend + path,
            () => body is null ? null : new StringContent(body, Encoding.UTF8, "application/json"), account, cancel);

    /// <summary>The records of a list. A reply may end with a separator.</summary>
    public static IEnumerable<string> Records(string reply) =>
        reply.Split(RecordSeparator, StringSplitOptions.RemoveEmptyEntries);

    public static string[] Fields(string record) => record.Split(FieldSeparator);

    private static async Task<WebReply> Send(
        HttpMethod method, string address, Func<HttpContent?> content, string account = "", CancellationToken cancel = default)
    {
        var (log, data) = (GameHost.Current.Log, DataManager.Instance);
        var reply = await WebClient.Current.Ask(MakeRequest, KeepSession, cancel);
        if (!reply.IsSuccess && !cancel.IsCancellationRequested)
            log.Warning($"{address} failed: {reply.Error}");
        return reply;

        HttpRequestMessage MakeRequest()
        {
            var request = new HttpRequestMessage(method, address) { Content = content() };
            request.Headers.TryAddWithoutValidation(SessionHeader, data.userData.PlayerSession);
            if (account is not "")
                request.Headers.TryAddWithoutValidation(AccountHeader, Uri.EscapeDataString(account));
            return request;
        }

        void KeepSession(HttpResponseMessage response)
        {
            if (!response.Headers.TryGetValues(SessionHeader, out var sessions))
                return;
            data.userData.PlayerSession = sessions.First();
            data.SaveUserData();
        }
    }
}
