using System.Net;
using System.Security.Cryptography;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Tests.Game.MainContainer;

public enum Mood { Works, Refuses, IsGone, IsSilent, StopsHalfway, SendsRubbish, SendsAnother, NeverEnds, Drips }

/// <summary>The two content servers, which offer small levels and can be in any mood.</summary>
public sealed class ContentServers : HttpMessageHandler
{
    private readonly Dictionary<string, byte[]> files = [];
    private readonly List<CatalogEntry> catalog = [];
    private readonly List<TaskCompletionSource> held = [];
    private int versions;

    public Dictionary<string, Mood> Moods { get; } = new() { ["alternate"] = Mood.Works, ["orvel"] = Mood.Works };

    /// <summary>The bundles that were asked for, each behind the name of its server.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>Bundles arrive up to their middle and wait there.</summary>
    public bool IsHolding { get; set; }

    public ContentServers Offer(params string[] scenes)
    {
        Array.ForEach(scenes, Change);
        return this;
    }

    /// <summary>A new version comes out.</summary>
    public void Change(string scene)
    {
        var bundle = new BundleWriter();
        bundle.Add(BundleFolder.SceneEntry, new byte[1000 + ++versions]);
        Offer(scene, bundle);
    }

    public void Offer(string scene, BundleWriter bundle)
    {
        var content = files[Catalog.FileOf(scene)] = bundle.ToBytes();
        catalog.RemoveAll(entry => entry.Name == scene);
        catalog.Add(new(scene, content.Length, Convert.ToHexStringLower(SHA256.HashData(content))));
        files[Catalog.FileName] = new Catalog([.. catalog]).ToBytes();
    }

    /// <summary>The rest of all bundles arrives with the next frame.</summary>
    public void LetGo()
    {
        IsHolding = false;
        held.ForEach(bundle => bundle.SetResult());
        held.Clear();
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (request.RequestUri!.AbsolutePath.Split("/hollowmere/androidassets/") is not [['/', .. var server], var file])
            throw new HttpRequestException("No such host is known.");
        var isBundle = file != Catalog.FileName;
        if (isBundle)
            Requests.Add($"{server} {file}");
        return (isBundle ? Moods[server] : Mood.Works) switch
        {
            Mood.IsGone => throw new HttpRequestException("No such host is known."),
            Mood.IsSilent => new TaskCompletionSource<HttpResponseMessage>().Task,
            Mood.Refuses => Task.FromResult(new HttpResponseMessage(HttpStatusCode.InternalServerError)),
            var mood => Task.FromResult(files.TryGetValue(file, out var content)
                ? new HttpResponseMessage { Content = Send(Spoil(content, mood), mood, isBundle) }
                : new HttpResponseMessage(HttpStatusCode.NotFound)),
        };
    }

    private static byte[] Spoil(byte[] content, Mood mood) => mood switch
    {
        Mood.SendsRubbish => new byte[content.Length],
        Mood.SendsAnother => new BundleWriter().ToBytes(),      // whole, but not what the catalog says
        Mood.NeverEnds => [.. content, .. new byte[1 << 20]],
        _ => content,
    };

    private StreamContent Send(byte[] content, Mood mood, bool isBundle)
    {
        var gate = isBundle && IsHolding ? new TaskCompletionSource() : null;
        if (gate is not null)
            held.Add(gate);
        return new(new Line(content, mood, gate?.Task)) { Headers = { ContentLength = content.Length } };
    }

    /// <summary>Sends in two parts, or a byte every five seconds.</summary>
    private sealed class Line(byte[] content, Mood mood, Task? gate) : MemoryStream(content)
    {
        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            if (mood is Mood.Drips)
            {
                await Fall();
                return Read(buffer.Span[..1]);
            }
            if (Position > 0 && mood is Mood.StopsHalfway)
                throw new IOException("The line is dead.");
            if (Position > 0 && gate is not null)
                await gate;
            var part = Math.Min(buffer.Length, (int)(Position == 0 ? Length / 2 : Length - Position));
            return Read(buffer.Span[..part]);
        }

        private static Task Fall()
        {
            var drop = GameHost.Current.Scenes.Lasting.AddRoot("drop").Add<Drop>();
            return drop.Fallen.Task;
        }
    }

    private sealed class Drop : Component
    {
        public TaskCompletionSource Fallen { get; } = new();

        protected override void Started() => After(5, Fall);

        private void Fall()
        {
            Object.Destroy();
            Fallen.SetResult();
        }
    }
}

/// <summary>A network that can be unplugged.</summary>
public sealed class Cable : INetwork
{
    public bool IsReachable { get; set; } = true;
    public Task<int?> Ping() => Task.FromResult<int?>(1);
}
