
namespace BrindleCove.Engine;

/// <summary>
/// A behaviour of an object. Its steps run in this order: <see cref="Created"/> when the object is first shown,
/// <see cref="Enabled"/> each time the component becomes on and shown, <see cref="Started"/> before its first frame.
/// </summary>
public abstract class Component
{
    private SceneObject? owner;
    private bool isOn = true;

    internal ComponentKind Kind { get; }
    internal bool WasCreated { get; private set; }
    internal bool IsEnabled { get; private set; }
    internal bool HasStarted { get; private set; }
    internal List<Routine>? Routines { get; set; }

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} has no object yet.");

    internal bool HasObject => owner is not null;

    /// <summary>The component's own switch. Public operations work on components that are off, too.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            if (owner is not { IsLive: true })
                return;
            owner.Scene!.StructureChanged();
            if (value)
                Enable();
            else
                Disable();
        }
    }

    /// <summary>On, and its object shown.</summary>
    public bool IsOnAndShown => isOn && owner is { IsShown: true };

    public bool IsDestroyed { get; private set; }

    public GameHost Host => Object.Host;
    public Clock Clock => Host.Clock;

    /// <summary>Once, when the object is first shown, even if the component is off.</summary>
    protected virtual void Created() { }

    /// <summary>Each time the component becomes on and shown; the first time before <see cref="Started"/>.</summary>
    protected virtual void Enabled() { }

    /// <summary>Once, before the first frame, never inside the call that creates or shows the object.</summary>
    protected virtual void Started() { }

    protected virtual void Frame() { }

    /// <summary>After all motion of the frame.</summary>
    protected virtual void LateFrame() { }

    protected virtual void Disabled() { }

    /// <summary>Once, only if the component was created.</summary>
    protected virtual void Destroyed() { }

    /// <summary>The program is about to end; scenes close right after.</summary>
    protected virtual void Quitting() { }

    /// <summary>The window lost (false) or regained (true) the focus.</summary>
    protected virtual void FocusChanged(bool hasFocus) { }

    /// <summary>Starts a routine; its first step runs inside this call. It ends when the object is hidden.</summary>
    protected internal Routine Run(IEnumerator<Wait> steps) => Routine.Start(this, steps);

    protected internal void StopRoutines()
    {
        if (Routines is null)
            return;
        foreach (var routine in Routines.ToArray())
            routine.Stop();
    }

    /// <summary>Calls a method after game seconds, also if the object is hidden by then; destruction ends it.</summary>
    protected internal void After(float seconds, Action method) => Host.TimeLine.AddCall(this, method, seconds, 0);

    /// <summary>Calls a method after <paramref name="first"/> seconds and then at each interval.</summary>
    protected internal void Every(float first, float interval, Action method) =>
        Host.TimeLine.AddCall(this, method, first, interval);

    /// <summary>Drops all pending calls of a method of this component.</summary>
    protected internal void Cancel(Action method) => Host.TimeLine.Cancel(this, method);

    protected internal void CancelAll() => Host.TimeLine.Cancel(this, null);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>The first component of a class or interface in the game; see <see cref="SceneList.Find{T}"/>.</summary>
    protected internal T? Find<T>(bool includeHidden = false) where T : class =>
        Host.Scenes.Find<T>(Object.Scene, includeHidden);

    /// <summary>Removes this component from its object.</summary>
    public void Remove() => Object.Remove(this);

    public override string ToString() => owner is null ? GetType().Name : $"{owner.Path}:{GetType().Name}";

    internal void Attach(SceneObject to) => owner = to;

    /// <summary>Has its turn in the frame.</summary>
    internal bool TakesPart => IsEnabled && HasStarted && !IsDestroyed;

    internal void CreateAndEnable()
    {
        if (IsDestroyed || !Object.IsShown)
            return;
        if (!WasCreated)
        {
            WasCreated = true;
            Guarded(static c => c.Created());
        }
        Enable();
    }

    private void Enable()
    {
        if (IsEnabled || !isOn || !WasCreated || IsDestroyed || !Object.IsShown)
            return;
        IsEnabled = true;
        Host.Steps.Join(this);
        Guarded(static c => c.Enabled());
    }

    internal void Disable()
    {
        if (!IsEnabled)
            return;
        IsEnabled = false;
        Host.Steps.Leave(this);
        if (Kind.HearsPointer)
            Host.Pointer.Lose(this);
        Guarded(static c => c.Disabled());
    }

    internal void Start()
    {
        HasStarted = true;
        Guarded(static c => c.Started());
    }

    internal void StepFrame() => Guarded(static c => c.Frame());
    internal void StepLateFrame() => Guarded(static c => c.LateFrame());
    internal void TellQuitting() => Guarded(static c => c.Quitting());
    internal void TellFocus(bool hasFocus)
    {
        if (hasFocus)
            Guarded(static c => c.FocusChanged(true));
        else
            Guarded(static c => c.FocusChanged(false));
    }

    /// <summary>Absent from now on; the last steps follow in <see cref="FinishDestruction"/>.</summary>
    internal void MarkDestroyed()
    {
        IsDestroyed = true;
        StopRoutines();
        if (owner?.Scene is null)
            return;
        Host.TimeLine.Cancel(this, null);
        Host.Steps.Leave(this);
    }

    internal void FinishDestruction()
    {
        if (!WasCreated)
            return;
        WasCreated = false;
        Guarded(static c => c.Destroyed());
    }

    private void Guarded(Action<Component> step) => Host.Log.Guard(this, this, step);
}
