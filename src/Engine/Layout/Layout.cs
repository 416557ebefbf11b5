using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// Gives places and sizes to the children of its object, or a size to the object itself. It works when something has changed and
/// somebody wants to know a place, so a list can be filled and scrolled in one frame.
/// </summary>
[RunOrder(RunOrder.Engine)]
public abstract class Layout : Component
{
    private Vector2 lastSize = new(float.NaN);
    private bool isStale = true;
    private bool isArranging;

    internal bool IsPending { get; set; }

    protected Box Box => Object.AddBox();

    /// <summary>Called when the object's size or its content has changed.</summary>
    protected abstract void Arrange();

    protected override void Enabled() => ContentChanged();

    /// <summary>Arranges everything anew before the next place is read.</summary>
    public void ContentChanged()
    {
        if (isArranging)
            return;
        isStale = true;
        Pend();
    }

    /// <summary>For setters: stores a value and arranges anew.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        ContentChanged();
    }

    internal void Pend()
    {
        if (HasObject && !IsPending && !isArranging)
            Object.Scene?.Host.Scenes.Layouts.Add(this);
    }

    internal void Apply()
    {
        if (IsDestroyed || !isStale && lastSize == Box.Size)
            return;
        isArranging = true;
        try
        {
            isStale = false;
            Arrange();
        }
        finally
        {
            lastSize = Box.Size;
            isArranging = false;
        }
    }
}
