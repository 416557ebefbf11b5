using System.Net;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Services;

/// <summary>Answers requests to the game's own host inside the program and sends all others to the network.</summary>
/// <param name="prepare">Is called with the name of each scene before its bundle is sent.</param>
internal sealed class LocalWeb(ServiceDatabase database, string contentFolder, Action<string>? prepare, Func<DateTime> clock, bool isBeside)
    : HttpMessageHandler
{
    private const string Scripts = "/hollowmere/new/", Content = "/hollowmere/androidassets/";

    // Everybody who plays without a real server lives here.
    private const string Place = """{"country":"Kestrin Isles","regionName":"Hollowmere","city":"Brindle Cove"}""";

    private readonly PlayerScripts players = new(database);
    private readonly HttpMessageInvoker network = new(new SocketsHttpHandler());

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (request.RequestUri?.Host != Deployment.InsideHost)
            return network.SendAsync(request, cancellationToken);
        return isBeside ? Task.Run(() => Answer(request), cancellationToken) : Task.FromResult(Answer(request));
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
            network.Dispose();
        base.Dispose(disposing);
    }

    private HttpResponseMessage Answer(HttpRequestMessage request)
    {
        var path = request.RequestUri!.AbsolutePath;
        if (path.StartsWith(Scripts, StringComparison.Ordinal))
            return AnswerScript(request, path[Scripts.Length..].Replace(".php", "", StringComparison.Ordinal));
        if (path.IndexOf(Content, StringComparison.Ordinal) is > 0 and var start)
            return AnswerFile(Uri.UnescapeDataString(path[(start + Content.Length)..]));
        return path switch
        {
            "/kestrinworks/Timer.php" => Text(ServerClock.Write(clock())),
            "/json" => Text(Place),
            "/updates" => Text($"<updates><version>{UtilityClass.GetBundleVersionCode()}</version></updates>"),
            "/news/apps.xml" => Text(TownNews.Number),
            "/news/game_lists.xml" => Text(TownNews.Lists),
            "/adverts" => Text(""),
            _ => new(HttpStatusCode.NotFound),
        };
    }

    private HttpResponseMessage AnswerScript(HttpRequestMessage request, string script)
    {
        using var body = new StreamReader(request.Content?.ReadAsStream() ?? Stream.Null);
        var session = request.Headers.TryGetValues(Backend.SessionHeader, out var sessions) ? sessions.First() : "";
        if (players.Run(script, new Form(body.ReadToEnd()), session) is not { } reply)
            return new(HttpStatusCode.Forbidden);
        var response = Text(reply.Text);
        if (reply.Session is not null)
            response.Headers.Add(Backend.SessionHeader, reply.Session);
        return response;
    }

    private HttpResponseMessage AnswerFile(string file)
    {
        if (!BundleName.IsSafe(file))
            return new(HttpStatusCode.NotFound);
        if (Catalog.SceneIn(file) is { } scene)
            prepare?.Invoke(scene);
        var path = Path.Combine(contentFolder, file);
        return File.Exists(path) ? new(HttpStatusCode.OK) { Content = new ByteArrayContent(File.ReadAllBytes(path)) } : new(HttpStatusCode.NotFound);
    }

    private static HttpResponseMessage Text(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };
}
