namespace BrindleCove.Engine;

/// <summary>How a control looks at the moment. Focus comes on top of it.</summary>
public enum ControlState { Normal, Hover, Pressed, Disabled }

/// <summary>
/// Something that the player works with the mouse or, once it has the focus, with keys. Its look is drawn by other components,
/// which ask for its state.
/// </summary>
[RunOrder(RunOrder.Engine)]
public abstract class Control : Component, IHoverHandler, IPressHandler
{
    private bool isUnderPointer;
    private bool isPressed;

    /// <summary>The player has worked it: for sounds, which stay whoever else listens.</summary>
    public event Action? Used;

    /// <summary>A control that answers nothing still covers what lies below it.</summary>
    public bool IsInteractable
    {
        get;
        set
        {
            field = value;
            LookChanged();
        }
    } = true;

    /// <summary>It and all groups around it answer.</summary>
    public bool Answers
    {
        get
        {
            if (!IsInteractable)
                return false;
            for (var item = Object; item is not null; item = item.Parent)
            {
                if (item.Get<Group>() is { IsOn: true, IsInteractable: false })
                    return false;
            }
            return true;
        }
    }

    public ControlState State =>
        !Answers ? ControlState.Disabled
        : isPressed ? isUnderPointer || KeepsPress ? ControlState.Pressed : ControlState.Normal
        : isUnderPointer && !Host.Pointer.IsHeld ? ControlState.Hover
        : ControlState.Normal;

    /// <summary>Keys go to this control, and it shows so.</summary>
    public bool ShowsFocus => Host.Focus.Control == this && Host.Focus.IsVisible;

    /// <summary>Stays pressed while the pointer is elsewhere, as a slider does.</summary>
    protected virtual bool KeepsPress => false;

    public void TakeFocus() => Host.Focus.MoveTo(this);

    /// <summary>What Enter and Space do while it has the focus.</summary>
    public virtual void Press() { }

    /// <summary>A key that the control has a use of its own for; true when it took it.</summary>
    protected internal virtual bool TakeKey(KeyPress key) => false;

    /// <summary>Typed text, while it has the focus.</summary>
    protected internal virtual void TakeText(string text) { }

    protected internal virtual bool TakesText => false;

    protected internal virtual void FocusGained() { }
    protected internal virtual void FocusLost() { }

    public void PointerEntered(PointerEvent pointer)
    {
        isUnderPointer = true;
        LookChanged();
    }

    public void PointerLeft(PointerEvent pointer)
    {
        isUnderPointer = false;
        LookChanged();
    }

    public virtual void Pressed(PointerEvent pointer)
    {
        isPressed = true;
        LookChanged();
    }

    public virtual void Released(PointerEvent pointer)
    {
        isPressed = false;
        LookChanged();
    }

    protected override void Disabled() => Host.Focus.Lose(this);

    protected void TellUsed() => Used?.Invoke();

    protected void LookChanged()
    {
        if (HasObject)
            Object.Scene?.Host.PictureChanged();
    }
}
