/*
 * Routes HTTP requests by host and path, answering those to Deployment.InsideHost in the program.
 * SendAsync parts the /watch request from the rest, for which Find tries the scripts, ratings,
 * content files, desks and a few fixed texts in that order. The desks share one ServiceDatabase
 * and return a Reply, which becomes an HTTP message here. With isBeside the work runs on the
 * thread pool, otherwise on the caller's thread.
 */
using System.Net;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Services;

/// <summary>Answers requests to the game's own host inside the program and sends all others to the network.</summary>
/// <param name="prepare">Is called with the name of each scene before its bundle is sent.</param>
/// <param name="log">Hears, on any thread, what went wrong with an answer.</param>
internal sealed class LocalWeb(
    ServiceDatabase database, string contentFolder, Action<string>? prepare, Func<DateTime> clock, bool isBeside, Action<string> log)
    : HttpMessageHandler
{
    /// <summary>
    /// Scripts is matched as the start of a path and Relay as the whole of it, while Content may
    /// stand anywhere behind a leading part.
    /// </summary>
    private const string Scripts = "/hollowmere/new/", Relay = "/hollowmere/push.php", Content = "/hollowmere/androidassets/";

    // Everybody who plays without a real server lives here.
    private const string Place = $$"""{"country":"{{Resident.Country}}","regionName":"{{Resident.Region}}","city":"{{Resident.Cove}}"}""";

    private readonly PlayerScripts players = new(database);
    private readonly DocumentDesk documents = new(database);
    private readonly AccountDesk accounts = new(database);
    private readonly BoardDesk boards = new(database);
    private readonly RatingDesk ratings = new(database);
    private readonly HttpMessageInvoker network = new(new SocketsHttpHandler());

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // A request without an address goes to the network too, so the code below can count on
        // RequestUri.
        if (request.RequestUri?.Host != Deployment.InsideHost)
            return network.SendAsync(request, cancellationToken);
        if (request.RequestUri.AbsolutePath == "/watch")
            return isBeside ? Task.Run(() => Watch(request, cancellationToken), cancellationToken) : Watch(request, cancellationToken);
        // Without isBeside the answer is finished before this returns. The token can only stop a
        // task that hasn't started, not an answer under way.
        return isBeside ? Task.Run(() => Answer(request), cancellationToken) : Task.FromResult(Answer(request));
    }

    protected override void Dispose(bool disposing)
    {
        // The invoker disposes its SocketsHttpHandler as well. The database came from outside and
        // stays open.
        if (disposing)
            network.Dispose();
        base.Dispose(disposing);
    }

    /// <summary>Whether a request is for levels and lists, which need neither the database nor anybody in town.</summary>
    public static bool IsContent(Uri address) => address.AbsolutePath.IndexOf(Content, StringComparison.Ordinal) > 0;

    // A test steps its clock, so nothing may wait there.
    private async Task<HttpResponseMessage> Watch(HttpRequestMessage request, CancellationToken cancel)
    {
        try
        {
            // Awaited inside the try, so that a failure during the wait is caught too. A
            // cancellation passes through to the caller and is not logged.
            return (await documents.Watch(Request.Read(request), waits: isBeside, cancel)).ToMessage();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            return Fail(request, error);
        }
    }

    // A full disk, a locked database, nonsense from a player: a service answers all the same.
    private HttpResponseMessage Answer(HttpRequestMessage request)
    {
        try
        {
            return Find(request);
        }
        catch (Exception error)
        {
            return Fail(request, error);
        }
    }

    private HttpResponseMessage Fail(HttpRequestMessage request, Exception error)
    {
        log($"The service has failed at {request.RequestUri!.AbsolutePath}: {error.Message}");
        return new(HttpStatusCode.InternalServerError);
    }

    private HttpResponseMessage Find(HttpRequestMessage request)
    {
        var path = request.RequestUri!.AbsolutePath;
        // The file name is the script: "/hollowmere/new/getplayer.php" runs "getplayer", and Relay
        // runs "push".
        if (path.StartsWith(Scripts, StringComparison.Ordinal) || path == Relay)
            return players.Run(Path.GetFileNameWithoutExtension(path), Request.Read(request)).ToMessage();
        if (path.StartsWith(RatingDesk.Scripts, StringComparison.Ordinal))
            return ratings.Answer(Path.GetFileNameWithoutExtension(path), Request.Read(request)).ToMessage();
        // Whatever follows Content is the file, unescaped: "a%20b" becomes "a b".
        if (IsContent(request.RequestUri))
            return AnswerFile(Uri.UnescapeDataString(path[(path.IndexOf(Content, StringComparison.Ordinal) + Content.Length)..]));
        // An absolute path starts with a slash, so part 0 is empty and part 1 is there even for
        // "/".
        Func<Request, Reply>? desk = path.Split('/')[1] switch
        {
            "documents" => documents.Answer,
            "account" => accounts.Account,
            "saves" => accounts.Save,
            "boards" => boards.Answer,
            _ => null,
        };
        if (desk is not null)
            return desk(Request.Read(request)).ToMessage();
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

    private HttpResponseMessage AnswerFile(string file)
    {
        // Comes before the name reaches Path.Combine, which would drop contentFolder for a rooted
        // path.
        if (!BundleName.IsSafe(file))
            return new(HttpStatusCode.NotFound);
        // Runs before the file is looked for, so that a bundle made by this call is found at once.
        if (Catalog.SceneIn(file) is { } scene)
            prepare?.Invoke(scene);
        var path = Path.Combine(contentFolder, file);
        return File.Exists(path) ? new(HttpStatusCode.OK) { Content = new ByteArrayContent(File.ReadAllBytes(path)) } : new(HttpStatusCode.NotFound);
    }

    private static HttpResponseMessage Text(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };
}
