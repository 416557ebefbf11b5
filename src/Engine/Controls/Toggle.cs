namespace BrindleCove.Engine;

/// <summary>A switch or a box with a tick.</summary>
public sealed class Toggle : Control, IClickHandler
{
    /// <summary>Every real change, by hand or by code.</summary>
    public SceneEvent<bool> Changed { get; } = new();

    public bool IsSet
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            LookChanged();
            Changed.Raise(value);
        }
    }

    public void Clicked(PointerEvent pointer) => Press();

    public override void Press()
    {
        if (!Answers)
            return;
        IsSet = !IsSet;
        TellUsed();
    }
}
