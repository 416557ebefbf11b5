namespace BrindleCove.Engine;

/// <summary>Does one thing when it is clicked.</summary>
public sealed class PushButton : Control, IClickHandler
{
    public SceneEvent Clicked { get; } = new();

    /// <summary>Enter presses it while nothing has the focus: the one main action of a page.</summary>
    public bool IsMain { get; set; }

    /// <summary>It is touched in a rhythm, perhaps one of several in the same place: no touch is the second half of a double click.</summary>
    public bool TakesQuickTouches { get; set; }

    /// <summary>Its work is under way: further clicks are ignored.</summary>
    [Runtime]
    public bool IsBusy
    {
        get;
        set
        {
            field = value;
            LookChanged();
        }
    }

    void IClickHandler.Clicked(PointerEvent pointer) => Press();

    public override void Press()
    {
        if (!Answers || IsBusy)
            return;
        TellUsed();
        Clicked.Raise();
    }
}
