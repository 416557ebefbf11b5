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
