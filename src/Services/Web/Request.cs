using System.Collections.Specialized;
using System.Net;
using System.Web;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>What somebody asks of the service.</summary>
/// <param name="Path">Its parts, without the desk that answers it.</param>
/// <param name="Session">Proves a player, if any.</param>
/// <param name="Account">Proves an account, if any.</param>
internal sealed record Request(string Method, string[] Path, NameValueCollection Query, string Body, string Session, string Account)
{
    public static Request Read(HttpRequestMessage message)
    {
        using var body = new StreamReader(message.Content?.ReadAsStream() ?? Stream.Null);
        var path = message.RequestUri!.AbsolutePath.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(Uri.UnescapeDataString);
        return new(message.Method.Method, [.. path.Skip(1)], HttpUtility.ParseQueryString(message.RequestUri.Query), body.ReadToEnd(),
            Header(Backend.SessionHeader), Uri.UnescapeDataString(Header(Backend.AccountHeader)));

        string Header(string name) => message.Headers.TryGetValues(name, out var values) ? values.First() : "";
    }

    /// <summary>The player who asks; null for somebody who can't prove that he is one.</summary>
    public string? Player(Sql sql) => Session is "" ? null : sql.Value($"select player from sessions where session = {Session}");
}

/// <param name="Session">A player's new proof, for his device alone.</param>
internal sealed record Reply(string Text, HttpStatusCode Status = HttpStatusCode.OK, string? Session = null)
{
    public static readonly Reply Done = new(""), Forbidden = new("", HttpStatusCode.Forbidden), Missing = new("", HttpStatusCode.NotFound);

    public HttpResponseMessage ToMessage()
    {
        var message = new HttpResponseMessage(Status) { Content = new StringContent(Text) };
        if (Session is not null)
            message.Headers.Add(Backend.SessionHeader, Session);
        return message;
    }
}
