using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>How a game is run.</summary>
public sealed record HostOptions
{
    /// <summary>Failures are thrown on instead of logged, and scenes open without a thread: for tests.</summary>
    public bool IsTest { get; init; }

    /// <summary>Where scenes and templates come from.</summary>
    public ISceneSource Scenes { get; init; } = new NoScenes();

    /// <summary>Where pictures come from.</summary>
    public IPictureSource Pictures { get; init; } = new NoPictures();

    public int Seed { get; init; } = Environment.TickCount;
}

/// <summary>
/// One running game: its clock, scenes, input and drawing. A window or a test drives it with
/// <see cref="Step"/> and <see cref="Draw"/>. Killing a game is dropping its host; the next one knows only the files.
/// </summary>
public sealed class GameHost : IDisposable
{
    private static readonly AsyncLocal<GameHost?> current = new();

    private readonly Dictionary<Type, object> state = [];
    private readonly List<Component> ended = [];
    private readonly Renderer renderer;

    public GameHost(HostOptions? options = null)
    {
        Options = options ?? new();
        Log = new(Options.IsTest);
        MainThread = new(this);
        TimeLine = new(this);
        Scenes = new(this);
        Pictures = new(Options.Pictures);
        Random = new(Options.Seed);
        DrawOrder = new(this);
        renderer = new(this);
        Enter();
    }

    /// <summary>The game that runs the current code. Doors such as a static <c>Instance</c> lead here.</summary>
    public static GameHost Current =>
        current.Value ?? throw new InvalidOperationException("No game is running here. Make a GameHost first.");

    public static bool HasCurrent => current.Value is not null;

    public HostOptions Options { get; }
    public Clock Clock { get; } = new();
    public GameLog Log { get; }
    public SceneList Scenes { get; }
    public PictureStore Pictures { get; }
    public MainThread MainThread { get; }
    public Random Random { get; }
    public Screen Screen { get; } = new();

    /// <summary>Set by the game to end the program; the window then closes the host.</summary>
    public bool QuitRequested { get; set; }

    /// <summary>Something visible changed since the last <see cref="Draw"/>.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    internal DrawOrder DrawOrder { get; }
    internal StepList Steps { get; } = new();
    internal TimeLine TimeLine { get; }
    internal List<Component> Ending { get; } = [];

    /// <summary>State that lives as long as this run, one of each type: what would else be a static field.</summary>
    public T State<T>() where T : class, new()
    {
        if (!state.TryGetValue(typeof(T), out var found))
            state.Add(typeof(T), found = new T());
        return (T)found;
    }

    /// <summary>Makes this game the current one of the calling flow. Tests with two games switch by it.</summary>
    public void Enter() => current.Value = this;

    /// <summary>Runs one frame without drawing.</summary>
    public void Step(double seconds)
    {
        Enter();
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(MainThread);
        try
        {
            Clock.Step(seconds);
            MainThread.RunAll();
            Scenes.ApplyLoads();
            Steps.RunStarts();
            Steps.RunFrames();
            TimeLine.RunDue();
            Steps.RunLateFrames();
            Scenes.ApplyLayout();
            TimeLine.RunEndOfFrame();
            RunEndings();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(outer);
        }
    }

    /// <summary>The drawing surface in pixels.</summary>
    public void Resize(int width, int height)
    {
        Screen.Resize(width, height);
        Scenes.ScreenChanged();
        PictureChanged();
    }

    public void Draw(SKCanvas canvas)
    {
        Enter();
        NeedsDrawing = false;
        renderer.Draw(canvas);
    }

    /// <summary>Tells the window that it must draw again.</summary>
    public void PictureChanged() => NeedsDrawing = true;

    public void FocusGained() => Scenes.ForEachComponent(static c => c.TellFocus(true));
    public void FocusLost() => Scenes.ForEachComponent(static c => c.TellFocus(false));

    /// <summary>Ends the game in good order: quit notices, then every scene closes.</summary>
    public void Close()
    {
        Enter();
        Scenes.ForEachComponent(static c => c.TellQuitting());
        Scenes.CloseAll();
        RunEndings();
    }

    public void Dispose()
    {
        Pictures.Dispose();
        if (current.Value == this)
            current.Value = null;
    }

    internal void RunEndings()
    {
        while (Ending.Count > 0)
        {
            ended.AddRange(Ending);
            Ending.Clear();
            TurnOrder.Sort(ended);
            foreach (var component in ended)
                component.Disable();
            foreach (var component in ended)
                component.FinishDestruction();
            ended.Clear();
        }
    }
}
