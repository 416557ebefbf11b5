namespace BrindleCove.Engine;

/// <summary>Fades all below it as one, and can refuse hits for all of it.</summary>
[RunOrder(RunOrder.Engine)]
public sealed class Group : Component
{
    public float Opacity
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (HasObject)
                Object.Scene?.Host.PictureChanged();
        }
    } = 1;

    /// <summary>False lets the pointer pass through everything below this object.</summary>
    public bool TakesHits { get; set; } = true;

    /// <summary>False makes all controls below it answer nothing.</summary>
    public bool IsInteractable { get; set; } = true;
}

/// <summary>Cuts what lies below it to the box of its object.</summary>
[RunOrder(RunOrder.Engine)]
public sealed class ClipArea : Component
{
    /// <summary>Below this object everything is drawn whole, although an area above would cut it.</summary>
    public bool OptsOut
    {
        get;
        set
        {
            field = value;
            if (HasObject)
                Object.Scene?.StructureChanged();
        }
    }

    /// <summary>The area around this one, which cuts as well.</summary>
    internal ClipArea? Outer { get; set; }
}
