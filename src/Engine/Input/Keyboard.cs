namespace BrindleCove.Engine;

/// <summary>One press of a key; a held key repeats.</summary>
public readonly record struct KeyPress(Key Key, Modifiers Modifiers = Modifiers.None, bool IsRepeat = false);

/// <summary>The keys as boards and pages ask for them. A key that a control has taken, as a text field does, is not seen here.</summary>
public sealed class Keyboard
{
    private readonly GameHost host;
    private readonly HashSet<Key> held = [];
    private readonly HashSet<Key> wentDown = [];

    internal Keyboard(GameHost host) => this.host = host;

    public bool IsHeld(Key key) => held.Contains(key);

    /// <summary>Pressed in this frame.</summary>
    public bool WentDown(Key key) => wentDown.Contains(key);

    /// <summary>Any key was pressed in this frame.</summary>
    public bool AnyWentDown => wentDown.Count > 0;

    /// <summary>The back key, in this frame, where it had nothing to close.</summary>
    public bool BackPressed => WentDown(Key.Escape);

    /// <summary>-1, 0 or 1 from the arrows, A and D.</summary>
    public int Horizontal => Axis(Key.Right, Key.D) - Axis(Key.Left, Key.A);

    /// <summary>-1, 0 or 1 from the arrows, S and W.</summary>
    public int Vertical => Axis(Key.Up, Key.W) - Axis(Key.Down, Key.S);

    internal void BeginFrame() => wentDown.Clear();

    internal void Press(KeyPress press)
    {
        if (press.Key == Key.Escape ? press.IsRepeat || GoBack() : host.Focus.Take(press))
            return;
        held.Add(press.Key);
        if (!press.IsRepeat)
            wentDown.Add(press.Key);
    }

    /// <summary>An open list closes first, then whatever lies on top.</summary>
    internal bool GoBack()
    {
        host.Pointer.WentBack();
        return host.Focus.Take(new(Key.Escape)) || host.Exits.GoBack();
    }

    internal void Release(Key key) => held.Remove(key);

    internal void Type(string text) => host.Focus.Type(text);

    /// <summary>Without the window's focus nobody reports what is released.</summary>
    internal void ReleaseAll() => held.Clear();

    private int Axis(Key arrow, Key letter) => IsHeld(arrow) || IsHeld(letter) ? 1 : 0;
}
