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

    /// <summary>For texts. Any number of games can share them.</summary>
    public FontBook? Fonts { get; init; }

    /// <summary>Where saves live. Tests keep them in memory.</summary>
    public IDisk Disk { get; init; } = new MemoryDisk();

    /// <summary>The date and time of the device. Without it, a test begins on 1 March 2030 and goes by the clock's real time.</summary>
    public Func<DateTime>? DeviceTime { get; init; }

    public int Seed { get; init; } = Environment.TickCount;
}

/// <summary>
/// One running game: its clock, scenes, input and drawing. A window or a test drives it with
/// <see cref="Step"/> and <see cref="Draw"/>. Killing a game is dropping its host; the next one knows only the files.
/// </summary>
public sealed class GameHost : IDisposable
{
    private static readonly AsyncLocal<GameHost?> current = new();

    /// <summary>Calls of scenes in one frame, and how many of them may be inside each other.</summary>
    private const int MostCalls = 100_000, DeepestCall = 100;

    /// <summary>Without a drawing, until a view counts as one that rests. What breathes is drawn twice in that time.</summary>
    private const float SecondsToRest = 0.1f;

    private readonly Dictionary<Type, object> state = [];
    private readonly List<Component> ended = [];
    private readonly Renderer renderer;
    private int calls, depth;
    private float secondsAtRest;

    public GameHost(HostOptions? options = null)
    {
        Options = options ?? new();
        Log = new(Options.IsTest);
        Clock = new(Options.DeviceTime ?? (Options.IsTest ? null : static () => DateTime.Now));
        MainThread = new(this);
        TimeLine = new(this);
        Tweens = new(this);
        Scenes = new(this);
        Pictures = new(Options.Pictures, () => MainThread.Post(PictureChanged), Log.Error);
        Action<Action>? beside = Options.IsTest ? null : static work => ThreadPool.QueueUserWorkItem(_ => work());
        Audio = new(Log.Warning, beside);
        Files = new(Options.Disk, Log.Warning, beside);
        Settings = new(Files);
        Random = new(Options.Seed);
        DrawOrder = new(this);
        Input = new(this);
        Pointer = new(this);
        Keyboard = new(this);
        Focus = new(this);
        Exits = new(this);
        renderer = new(this);
        Enter();
    }

    /// <summary>The game that runs the current code. Doors such as a static <c>Instance</c> lead here.</summary>
    public static GameHost Current =>
        current.Value ?? throw new InvalidOperationException("No game is running here. Make a GameHost first.");

    public static bool HasCurrent => current.Value is not null;

    public HostOptions Options { get; }
    public Clock Clock { get; }
    public GameLog Log { get; }
    public SceneList Scenes { get; }
    public PictureStore Pictures { get; }

    /// <summary>All that sounds. A sound device, if there is one, takes its samples from here.</summary>
    public AudioMixer Audio { get; }

    /// <summary>The save folder. What changes in a frame is on disk when the frame ends.</summary>
    public DataFolder Files { get; }

    public SettingsStore Settings { get; }
    public MainThread MainThread { get; }
    public Random Random { get; }
    public Screen Screen { get; } = new();

    /// <summary>The language that the interface is written in.</summary>
    public Language Language
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Scenes.LanguageChanged();
        }
    } = Language.English;

    /// <summary>The fonts of all texts.</summary>
    public FontBook Fonts => Options.Fonts ?? throw new InvalidOperationException("This game was made without fonts.");

    /// <summary>Where the window reports mouse and keys.</summary>
    public InputQueue Input { get; }

    public Pointer Pointer { get; }
    public Keyboard Keyboard { get; }

    /// <summary>Which control the keys go to.</summary>
    public Focus Focus { get; }

    /// <summary>The ways back out of what is open.</summary>
    public Exits Exits { get; }

    /// <summary>Set by the game to end the program; the window then closes the host.</summary>
    public bool QuitRequested { get; set; }

    /// <summary>Something visible changed since the last <see cref="Draw"/>.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    internal DrawOrder DrawOrder { get; }
    internal StepList Steps { get; } = new();
    internal TimeLine TimeLine { get; }
    internal TweenList Tweens { get; }
    internal AnimatorList Animators { get; } = new();
    internal List<Component> Ending { get; } = [];

    /// <summary>State that lives as long as this run, one of each type: what would else be a static field.</summary>
    public T State<T>() where T : class, new()
    {
        if (!state.TryGetValue(typeof(T), out var found))
            state.Add(typeof(T), found = new T());
        return (T)found;
    }

    /// <summary>Runs work that takes long on another thread; a test has it done inside the call.</summary>
    public Task<T> Beside<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        if (Options.IsTest)
            task.RunSynchronously();
        else
            task.Start(TaskScheduler.Default);
        return task;
    }

    /// <summary>The same for work that waits in between.</summary>
    public Task<T> Beside<T>(Func<Task<T>> work) => Options.IsTest ? work() : Task.Run(work);

    /// <summary>Makes this game the current one of the calling flow. Tests with two games switch by it.</summary>
    public void Enter() => current.Value = this;

    /// <summary>Runs one frame without drawing.</summary>
    public void Step(double seconds)
    {
        using var turn = new Turn(this);
        calls = 0;
        Clock.Step(seconds);
        if (Screen.Settle(Clock.RealDelta))
            PictureChanged();
        Audio.Advance(Clock.RealDelta);
        MainThread.RunAll();
        Scenes.ApplyLoads();
        Input.Handle();
        Steps.RunStarts();
        Steps.RunFrames();
        TimeLine.RunDue();
        Tweens.Step();
        Animators.Step(Clock);
        Steps.RunLateFrames();
        Scenes.ApplyLayout();
        TimeLine.RunEndOfFrame();
        RunEndings();
        Files.EndFrame();
        if (!NeedsDrawing && (secondsAtRest += Clock.RealDelta) > SecondsToRest)
            Pictures.FitNext();
    }

    /// <summary>The drawing surface in pixels.</summary>
    public void Resize(int width, int height)
    {
        Screen.Resize(width, height, isRunning: Clock.Frame > 0);
        Scenes.ScreenChanged();
        PictureChanged();
    }

    public void Draw(SKCanvas canvas)
    {
        Enter();
        NeedsDrawing = false;
        secondsAtRest = 0;
        Pointer.SceneWasDrawn();
        Pictures.BeginDrawing(Screen);
        renderer.Draw(canvas);
    }

    /// <summary>What the screen shows now.</summary>
    public SKImage TakePicture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.PixelWidth, Screen.PixelHeight));
        Pictures.BeginDrawing(Screen);
        renderer.Draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Draws what lies below something, at a part of the screen's size.</summary>
    internal void DrawBelow(SKCanvas canvas, Drawable drawable, float scale) => renderer.Draw(canvas, drawable, scale);

    /// <summary>The part of the screen's size at which things are being drawn.</summary>
    internal float DrawnPart => renderer.Scale;

    /// <summary>Tells the window that it must draw again.</summary>
    public void PictureChanged() => NeedsDrawing = true;

    public void FocusGained()
    {
        using var turn = new Turn(this);
        Scenes.ForEachComponent(static c => c.TellFocus(true));
    }

    public void FocusLost()
    {
        using var turn = new Turn(this);
        Pointer.Cancel();
        Keyboard.ReleaseAll();
        Scenes.ForEachComponent(static c => c.TellFocus(false));
        Settings.Save();
        Files.EndFrame();
    }

    /// <summary>Ends the game in good order: quit notices, then every scene closes.</summary>
    public void Close()
    {
        using var turn = new Turn(this);
        Scenes.ForEachComponent(static c => c.TellQuitting());
        Scenes.CloseAll();
        RunEndings();
        Settings.Save();
        Files.Dispose();
    }

    /// <summary>Frees what the game holds. Without <see cref="Close"/> before it, this is how a killed game ends.</summary>
    public void Dispose()
    {
        foreach (var kept in state.Values.OfType<IDisposable>())
            kept.Dispose();
        Pictures.Dispose();
        if (current.Value == this)
            current.Value = null;
    }

    /// <summary>Runs what a scene has bound. Two buttons that press each other would else end the program.</summary>
    internal void Call(Action operation)
    {
        if (++calls > MostCalls || depth == DeepestCall)
            throw new InvalidOperationException("Events of a scene call each other without end.");
        depth++;
        try
        {
            operation();
        }
        finally
        {
            depth--;
        }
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
