namespace BrindleCove.Engine;

/// <summary>
/// What the window, or a test in its place, reports of mouse and keyboard. It is handled at the next step, in its order.
/// </summary>
public sealed class InputQueue
{
    private enum Kinds { Moved, Pressed, Released, Left, Wheel, KeyPressed, KeyReleased, Text, Back }

    private readonly record struct Happening(Kinds Kind)
    {
        public float X { get; init; }
        public float Y { get; init; }
        public KeyPress Key { get; init; }
        public string? Text { get; init; }
    }

    private readonly GameHost host;
    private readonly List<Happening> waiting = [];

    internal InputQueue(GameHost host) => this.host = host;

    /// <summary>A place on the drawing surface, in pixels with y down.</summary>
    public void PointerMoved(float x, float y)
    {
        var moved = new Happening(Kinds.Moved) { X = x, Y = y };
        // Of many places between two frames only the last one counts.
        if (waiting.Count > 0 && waiting[^1].Kind == Kinds.Moved)
            waiting[^1] = moved;
        else
            waiting.Add(moved);
    }

    public void PointerPressed() => waiting.Add(new(Kinds.Pressed));
    public void PointerReleased() => waiting.Add(new(Kinds.Released));

    /// <summary>A right click, which closes what lies on top as Escape does.</summary>
    public void WentBack() => waiting.Add(new(Kinds.Back));

    /// <summary>The pointer left the window.</summary>
    public void PointerLeft() => waiting.Add(new(Kinds.Left));

    /// <summary>Up, away from the player, is positive.</summary>
    public void Wheel(float notches) => waiting.Add(new(Kinds.Wheel) { Y = notches });

    public void KeyPressed(Key key, Modifiers modifiers = Modifiers.None, bool repeat = false) =>
        waiting.Add(new(Kinds.KeyPressed) { Key = new(key, modifiers, repeat) });

    public void KeyReleased(Key key) => waiting.Add(new(Kinds.KeyReleased) { Key = new(key) });

    public void TextTyped(string text) => waiting.Add(new(Kinds.Text) { Text = text });

    internal void Handle()
    {
        host.Pointer.BeginFrame();
        host.Keyboard.BeginFrame();
        var handled = 0;
        // A tap may be quicker than a frame. Whoever asks in each frame must find it pressed first.
        while (handled < waiting.Count && !(waiting[handled].Kind == Kinds.Released && host.Pointer.WentDown))
            host.Log.Guard(host.Focus.Control, waiting[handled++], happening => Handle(happening));
        waiting.RemoveRange(0, handled);
        host.Pointer.EndFrame();
    }

    private void Handle(in Happening happening)
    {
        switch (happening.Kind)
        {
            case Kinds.Moved: host.Pointer.Move(happening.X, happening.Y); break;
            case Kinds.Pressed: host.Pointer.Press(); break;
            case Kinds.Released: host.Pointer.Release(); break;
            case Kinds.Left: host.Pointer.Leave(); break;
            case Kinds.Wheel: host.Pointer.Turn(happening.Y); break;
            case Kinds.KeyPressed: host.Keyboard.Press(happening.Key); break;
            case Kinds.KeyReleased: host.Keyboard.Release(happening.Key.Key); break;
            case Kinds.Back: host.Keyboard.GoBack(); break;
            case Kinds.Text: host.Keyboard.Type(happening.Text!); break;
        }
    }
}
