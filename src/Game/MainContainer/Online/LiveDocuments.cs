using System.Text;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// The line to the documents of all players. However many places the game listens to, it asks for them in one request, which the
/// service answers as soon as one of them has changed. Pages use a <see cref="Mailbox{T}"/>.
/// </summary>
public sealed class LiveDocuments : Persistent<LiveDocuments>
{
    private const float Breath = 0.1f, LongestPause = 30;       // seconds
    private const int LongestId = 64, MostTaken = 200;

    /// <summary>No page is made for more. Whatever else lies in a place is heard when some of it has gone.</summary>
    private const int MostDocuments = 1000;

    private sealed class Listener(string place, Action<List<StoredDocument>> changed, Action<Listener> end) : IDisposable
    {
        public string Place => place;
        public long Version = -1;               // none heard yet

        public void Hear(List<StoredDocument> documents) => changed(documents);

        public void Dispose() => end(this);
    }

    private readonly List<Listener> listeners = [];
    private CancellationTokenSource? asking;
    private bool isDue;

    private static List<string> Taken => DataManager.Instance.gameData.takenPost;

    public IDisposable Listen<T>(string place, Action<IReadOnlyList<Document<T>>> changed) where T : class, new() =>
        Listen(place, documents => changed(Read<T>(documents)));

    /// <summary>Hears how many documents lie in a place, whatever they are.</summary>
    public IDisposable Count(string place, Action<int> changed) => Listen(place, documents => changed(documents.Count));

    /// <summary>Nobody hears anything more: the player is another one.</summary>
    public void Forget()
    {
        listeners.Clear();
        asking?.Cancel();
    }

    internal static async Task<string?> Add(string place, object content)
    {
        var reply = await Backend.Send(HttpMethod.Post, $"/documents/{place}", Encoding.UTF8.GetString(RecordJson.Write(content)));
        if (!HasArrived(reply))
            return null;
        Instance?.Echo(place);
        return reply.Text;
    }

    internal static async Task<bool?> AddOnce(string place, string mark, object content)
    {
        await Instance!.Saved();
        var reply = await Backend.Send(HttpMethod.Post, $"/documents/{place}?once={mark}", Encoding.UTF8.GetString(RecordJson.Write(content)));
        return HasArrived(reply) ? true : reply.IsRefused ? false : null;
    }

    // The answer is the document's id, which becomes a part of addresses. A page that tells of an error may not pass for one.
    private static bool HasArrived(WebReply reply) =>
        reply is { IsSuccess: true, Text: { Length: > 0 and <= LongestId } id } && id.All(char.IsAsciiLetterOrDigit);

    internal static async Task<IReadOnlyList<Document<T>>?> Load<T>(string place) where T : class, new()
    {
        var reply = await Backend.Send(HttpMethod.Get, $"/documents/{place}");
        return reply.IsSuccess && Parse<StoredPlace>(reply.Text) is { } found ? Read<T>(Open(found)) : null;
    }

    internal static async Task<bool> Remove(string place, string id) =>
        (await Backend.Send(HttpMethod.Delete, $"/documents/{place}/{id}")).IsSuccess;

    internal static void Take(string place, string id, Action pay)
    {
        if (Taken.Contains(id))
            return;
        if (Taken.Count == MostTaken)
            Taken.RemoveAt(0);
        Taken.Add(id);
        pay();
        DataManager.Instance.SaveGameData();        // both or nothing
        RemoveSaved(place, id);
    }

    // First it must be on the disk that the document has paid.
    private static async void RemoveSaved(string place, string id)
    {
        await Instance!.Saved();
        _ = Remove(place, id);
    }

    /// <summary>All that has changed until now is on the disk, which it is with the next frame.</summary>
    internal Task Saved()
    {
        var saved = new TaskCompletionSource();
        Run(Tell());
        return saved.Task;

        IEnumerator<Wait> Tell()
        {
            yield return Wait.Frame;
            saved.SetResult();
        }
    }

    internal static async Task<bool> MarkSeen(string place, string id) =>
        (await Backend.Send(HttpMethod.Post, $"/documents/{place}/{id}/seen")).IsSuccess;

    protected override void InstanceCreated() => Run(Ask());

    protected override void InstanceDestroyed() => asking?.Cancel();

    private Listener Listen(string place, Action<List<StoredDocument>> changed)
    {
        var listener = new Listener(place, changed, End);
        listeners.Add(listener);
        AskNow();                               // the request under way doesn't know this place
        return listener;
    }

    /// <summary>Whoever writes where he listens sees it at once.</summary>
    private void Echo(string place)
    {
        if (listeners.Any(listener => listener.Place == place))
            AskNow();
    }

    private void AskNow()
    {
        isDue = true;
        asking?.Cancel();
    }

    private void End(Listener listener) => listeners.Remove(listener);

    private IEnumerator<Wait> Ask()
    {
        var pause = Breath;
        while (true)
        {
            yield return Wait.Until(() => listeners.Count > 0 && UtilityClass.IsConnectedToInternet());
            isDue = false;
            using var request = asking = new CancellationTokenSource();
            var reply = Backend.Send(HttpMethod.Post, "/watch", Encoding.UTF8.GetString(RecordJson.Write(Question())), cancel: request.Token);
            yield return Wait.For(reply);
            asking = null;
            if (request.IsCancellationRequested)
                continue;
            if (reply.Result.IsRefused)
                PellUserProfileManager.Instance!.Recognise();
            var reading = Host.Beside(() => reply.Result.IsSuccess ? Parse<StoredPlaces>(reply.Result.Text) : null);      // it can be long
            if (!reading.IsCompleted)
                yield return Wait.For(reading);
            var answer = reading.Result;
            foreach (var place in answer?.places ?? [])
                Tell(place);
            pause = answer is null ? Math.Min(pause * 2, LongestPause) : Breath;
            var end = Clock.RealSeconds + pause;
            yield return Wait.Until(() => isDue || Clock.RealSeconds >= end);
        }
    }

    private StoredPlaces Question() => new()
    {
        places = [.. listeners.Select(listener => new StoredPlace { path = listener.Place, version = listener.Version })],
    };

    // Listeners come and go while they hear something.
    private void Tell(StoredPlace place)
    {
        var documents = Open(place);
        foreach (var listener in listeners.Where(listener => listener.Place == place.path && listener.Version != place.version).ToList())
        {
            listener.Version = place.version;
            if (listeners.Contains(listener))
                Run(Hear(listener, documents));
        }
    }

    // A routine of its own: one listener that fails takes the news from nobody else.
    private static IEnumerator<Wait> Hear(Listener listener, List<StoredDocument> documents)
    {
        listener.Hear(documents);
        yield break;
    }

    // What has paid can still lie there: the game ended too early, or the service didn't answer.
    private static List<StoredDocument> Open(StoredPlace place)
    {
        var taken = place.documents.Where(document => Taken.Contains(document.id)).ToList();
        foreach (var document in taken)
            _ = Remove(place.path, document.id);
        return [.. place.documents.Except(taken).Take(MostDocuments)];
    }

    private static List<Document<T>> Read<T>(List<StoredDocument> documents) where T : class, new()
    {
        var read = new List<Document<T>>();
        foreach (var document in documents)
        {
            if (Parse<T>(document.content) is { } content)
                read.Add(new(document.id, document.time, content));
        }
        return read;
    }

    /// <summary>Null, with a line in the log, for a text that is no such record: others wrote it.</summary>
    private static T? Parse<T>(string text) where T : class, new()
    {
        try
        {
            return RecordJson.Read<T>(Encoding.UTF8.GetBytes(text));
        }
        catch (FormatException error)
        {
            GameHost.Current.Log.Warning(error.Message);
            return null;
        }
    }
}

/// <summary>A document as it travels.</summary>
public sealed class StoredDocument
{
    public string id = "";
    public DateTime time;
    public string content = "";                 // JSON; only those who write and read the document know more
}

/// <summary>A place and all that lies there. Its version changes with everything that happens there.</summary>
public sealed class StoredPlace
{
    public string path = "";
    public long version;
    public List<StoredDocument> documents = [];
}

public sealed class StoredPlaces
{
    public List<StoredPlace> places = [];
}
