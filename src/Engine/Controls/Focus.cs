using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// Which control the keys go to. Tab and arrows move the focus among the controls that a click would reach, so an open pop-up
/// keeps it. It is shown only after a key was used.
/// </summary>
public sealed class Focus
{
    private readonly GameHost host;

    internal Focus(GameHost host) => this.host = host;

    private Control? last;

    public Control? Control { get; private set; }

    public bool IsVisible { get; private set; }

    /// <summary>Typed text is wanted: the window may show an input method.</summary>
    public bool TakesText => Control is { TakesText: true };

    public void MoveTo(Control? control)
    {
        if (Control == control)
            return;
        var before = Control;
        Control = control;
        before?.FocusLost();
        control?.FocusGained();
        control?.Object.GetAbove<ScrollView>()?.Reveal(control.Object);
        host.PictureChanged();
    }

    internal void Lose(Control control)
    {
        if (Control == control)
            MoveTo(null);
    }

    /// <summary>The mouse was used: nothing has the focus, but Tab will go on from where it was.</summary>
    internal void PointerPressed()
    {
        IsVisible = false;
        if (Control is null)
            return;
        last = Control;
        MoveTo(null);
    }

    /// <summary>True when a control took the key for itself.</summary>
    internal bool Take(KeyPress key)
    {
        for (var control = Control; control is { Answers: true }; control = control.Object.Parent?.GetAbove<Control>())
        {
            if (control.TakeKey(key))
                return Shown(true);
        }
        switch (key.Key)
        {
            case Key.Tab:
                Step(key.Modifiers.HasFlag(Modifiers.Shift) ? -1 : 1);
                return Shown(true);
            case Key.Left or Key.Right or Key.Up or Key.Down when key.Modifiers == Modifiers.None:
                Move(key.Key);
                return false;
            case Key.Enter or Key.Space when !key.IsRepeat && Reachable(Control):
                Control!.Press();
                return Shown(true);
            case Key.Enter when !key.IsRepeat && MainButton() is { } main:
                main.Press();
                return true;
            default:
                return false;
        }
    }

    internal void Type(string text)
    {
        if (Control is { Answers: true } control)
            control.TakeText(text);
    }

    private bool Shown(bool taken)
    {
        IsVisible = true;
        host.PictureChanged();
        return taken;
    }

    private void Step(int by)
    {
        var controls = Reachable();
        if (controls.Count == 0)
            return;
        var at = controls.FindIndex(control => control == (Control ?? last));
        MoveTo(controls[at < 0 ? by > 0 ? 0 : controls.Count - 1 : (at + by + controls.Count) % controls.Count]);
    }

    /// <summary>To the nearest control in a direction; those straight ahead count as nearer.</summary>
    private void Move(Key arrow)
    {
        if (!Reachable(Control))
        {
            // Boards use the arrows too. Only a page with a main action lets them begin to move the focus.
            if (MainButton() is not { } main)
                return;
            MoveTo(main);
            Shown(true);
            return;
        }
        var from = PlaceOf(Control!);
        var direction = arrow switch
        {
            Key.Left => -Vector2.UnitX,
            Key.Right => Vector2.UnitX,
            Key.Up => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        Control? best = null;
        var nearest = float.PositiveInfinity;
        foreach (var control in Reachable())
        {
            var way = PlaceOf(control) - from;
            var ahead = Vector2.Dot(way, direction);
            var aside = (way - direction * ahead).Length();
            if (control == Control || ahead < 1 || aside > 2 * ahead + 1 && aside > 400)
                continue;
            if (ahead + 2 * aside >= nearest)
                continue;
            nearest = ahead + 2 * aside;
            best = control;
        }
        if (best is not null)
            MoveTo(best);
        Shown(true);
    }

    private PushButton? MainButton() => Reachable().OfType<PushButton>().LastOrDefault(button => button.IsMain);

    private List<Control> Reachable()
    {
        var found = new List<Control>();
        foreach (var scene in host.Scenes.InDrawingOrder)
        {
            foreach (var root in scene.Roots)
                found.AddRange(root.AllBelow<Control>().Where(control => Reachable(control)));
        }
        return found;
    }

    /// <summary>A click would reach it, at least after scrolling.</summary>
    private bool Reachable(Control? control)
    {
        if (control is not { IsOnAndShown: true, Answers: true })
            return false;
        var target = control.Object;
        if (target.GetAbove<ScrollView>() is { } view && view.Object != target && !view.Object.AddBox().Contains(target.Middle))
            target = view.Object;
        return host.Pointer.Reaches(target);
    }

    private static Vector2 PlaceOf(Control control) => Camera.Showing(control.Object)!.WorldToScreen(control.Object.Middle);
}
