namespace BrindleCove.Engine;

/// <summary>
/// A component of which a running game has one. The first instance wins and survives scene changes with
/// its children; a later copy destroys its own object and does nothing else.
/// </summary>
public abstract class Persistent<T> : Component where T : Persistent<T>
{
    private sealed class Slot
    {
        public T? Instance;
    }

    /// <summary>The instance of the current game; none before it was created and after it was destroyed.</summary>
    public static T? Instance => GameHost.HasCurrent ? GameHost.Current.State<Slot>().Instance : null;

    protected sealed override void Created()
    {
        var slot = Host.State<Slot>();
        if (slot.Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        slot.Instance = (T)this;
        Host.Scenes.Keep(Object);
        InstanceCreated();
    }

    /// <summary>The creation step of the one instance.</summary>
    protected virtual void InstanceCreated() { }

    /// <summary>The last step of the one instance.</summary>
    protected virtual void InstanceDestroyed() { }

    protected sealed override void Destroyed()
    {
        var slot = Host.State<Slot>();
        if (slot.Instance != this)
            return;
        InstanceDestroyed();
        slot.Instance = null;
    }
}
