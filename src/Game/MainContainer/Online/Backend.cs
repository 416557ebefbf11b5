using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The player database's side of the conversation: posts forms and takes replies apart. A reply is a fixed word, a single
/// value, or records.
/// </summary>
public static class Backend
{
    public const string RecordSeparator = "|---|---|", FieldSeparator = "|--|--|";

    /// <summary>
    /// Proves to the server who posts. It issues one when this device gets a player, and forms alone, with their public
    /// player ids, change nothing.
    /// </summary>
    public const string SessionHeader = "X-Session";

    private const string SessionSetting = "backend session";

    /// <summary>
    /// Posts a form and answers with the reply's text, which is empty after a failure. So callers only compare it with
    /// the words they expect.
    /// </summary>
    public static IEnumerator<Wait> Post(string script, Action<string> answer, params (string Name, string Value)[] fields)
    {
        var host = GameHost.Current;
        return WebClient.Send(MakeForm, reply =>
        {
            if (!reply.IsSuccess)
                host.Log.Warning($"{script} failed: {reply.Error}");
            answer(reply.Text);
        }, KeepSession);

        HttpRequestMessage MakeForm()
        {
            var form = fields.Select(field => KeyValuePair.Create(field.Name, field.Value));
            var request = new HttpRequestMessage(HttpMethod.Post, script) { Content = new FormUrlEncodedContent(form) };
            request.Headers.TryAddWithoutValidation(SessionHeader, host.Settings.GetText(SessionSetting));
            return request;
        }

        void KeepSession(HttpResponseMessage response)
        {
            if (!response.Headers.TryGetValues(SessionHeader, out var sessions))
                return;
            host.Settings.Set(SessionSetting, sessions.First());
            host.Settings.Save();
        }
    }

    /// <summary>The records of a list. A reply may end with a separator.</summary>
    public static IEnumerable<string> Records(string reply) =>
        reply.Split(RecordSeparator, StringSplitOptions.RemoveEmptyEntries);

    public static string[] Fields(string record) => record.Split(FieldSeparator);
}
