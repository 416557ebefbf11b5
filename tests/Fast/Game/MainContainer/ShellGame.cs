using System.Net;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using BrindleCove.Services;
using Orvel_Kestrin;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The shell's memory without its pages: a running game that holds nothing but a DataManager.</summary>
public sealed class ShellGame : IDisposable
{
    private DateTime? deviceTime;

    /// <param name="prepare">Runs before the DataManager is created.</param>
    /// <param name="content">Scenes and fonts, for games that show pages.</param>
    public ShellGame(IDisk? disk = null, Action<ShellGame>? prepare = null, ISceneSource? scenes = null, HostOptions? content = null)
    {
        Disk = disk ?? new MemoryDisk();
        Host = new GameHost((content ?? new HostOptions { Scenes = scenes ?? new CodeScenes(), Fonts = TestFonts.Book }) with { IsTest = true, Disk = Disk, DeviceTime = () => DeviceTime });
        Hand = new Hand(Host);
        Do(() =>
        {
            prepare?.Invoke(this);
            Data = Host.Scenes.Open("first scene").AddRoot("data").Add<DataManager>();
        });
    }

    public IDisk Disk { get; }
    public GameHost Host { get; }
    public DataManager Data { get; private set; } = null!;
    public Hand Hand { get; }

    public DateTime DeviceTime
    {
        get => deviceTime ?? new DateTime(2030, 3, 1, 10, 0, 0);
        set => deviceTime = value;
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Host.Step(1 / 60.0);
    }

    /// <summary>Does something as the game's own code does: what it has to wait for goes on in the game's frames, not beside them.</summary>
    public void Do(Action deed)
    {
        var outer = SynchronizationContext.Current;
        Host.Enter();
        SynchronizationContext.SetSynchronizationContext(Host.MainThread);
        deed();
        SynchronizationContext.SetSynchronizationContext(outer);
    }

    public void Dispose() => Host.Dispose();

    /// <summary>The stand-ins of the real game.</summary>
    public static void WithServices(ShellGame game) => LocalServices.Install("", "no content", "Ada");
}

public static class Doors
{
    /// <summary>The button of the page on top that opens another page.</summary>
    public static SceneObject DoorTo<T>(this GameHost host) where T : Component, IPage =>
        host.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<PageDoor>()).First(door => door.Scene == T.Scene).Object;
}

/// <summary>The way to the services, which can fall silent, be cut by a gateway, or have other troubles.</summary>
public sealed class WebLine : DelegatingHandler
{
    public bool IsSilent { get; set; }

    /// <summary>Comes in place of every answer to a question. What is sent gets through.</summary>
    public string? Page { get; set; }

    /// <summary>Addresses at which nobody answers.</summary>
    public HashSet<string> Unheard { get; } = [];

    /// <summary>What comes of each request, given the way to send it.</summary>
    public Func<Func<Task<HttpResponseMessage>>, Task<HttpResponseMessage>> Trouble { get; set; } = static send => send();

    /// <summary>The stand-ins of the real game, behind this line.</summary>
    public void WithServices(ShellGame game)
    {
        ShellGame.WithServices(game);
        Enter();
    }

    /// <summary>All requests of the running game go through it from now on.</summary>
    public void Enter()
    {
        InnerHandler = OutsideServices.Current.Web;
        OutsideServices.Current.Web = this;
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        IsSilent || Unheard.Contains(request.RequestUri!.AbsoluteUri) ? Task.FromException<HttpResponseMessage>(new HttpRequestException("Nobody answers."))
        : Page is not null && request.Method == HttpMethod.Get ? Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(Page) })
        : Trouble(() => base.SendAsync(request, cancellationToken));
}

/// <summary>A network that answers as a test says: by the part of the address after its last "/", without the query.</summary>
public sealed class FakeWeb : HttpMessageHandler
{
    public Dictionary<string, Func<string, HttpResponseMessage>> Answers { get; } = [];

    /// <summary>Address and form of each request, in order.</summary>
    public List<(string Script, string Form)> Requests { get; } = [];

    private readonly List<TaskCompletionSource> held = [];
    private bool isHolding;

    /// <summary>No answer arrives from now on.</summary>
    public void Hold() => isHolding = true;

    /// <summary>All answers arrive inside this call.</summary>
    public void LetGo()
    {
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);     // or they would take the way over another thread
        isHolding = false;
        foreach (var request in held)
            request.SetResult();
        held.Clear();
        SynchronizationContext.SetSynchronizationContext(outer);
    }

    public FakeWeb Say(string script, string text)
    {
        Answers[script] = _ => new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(text) };
        return this;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var script = request.RequestUri!.AbsolutePath.Split('/')[^1];
        var form = request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
        Requests.Add((script, WebUtility.UrlDecode(form)));
        if (isHolding)
        {
            held.Add(new TaskCompletionSource());
            await held[^1].Task.ConfigureAwait(false);
        }
        return Answers.TryGetValue(script, out var answer) ? answer(form) : throw new HttpRequestException("No such host is known.");
    }
}
