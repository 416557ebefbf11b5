using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>
/// Gives a control its life: how far it has come to hover, press and focus, which its skins show, and the small steps of its face.
/// </summary>
public sealed class Feel : Component
{
    private const float Rise = 2;
    private const float Sink = 3;

    private Control? control;
    private float hover;
    private float press;
    private float ring;
    private bool isBusy;

    /// <summary>The child that rises and sinks with all that is on it.</summary>
    public SceneObject? Face { get; set; }

    /// <summary>Looks as in a state whatever the player does: "Hover", "Pressed" or "Focus". For pictures of controls.</summary>
    public string Held { get; set; } = "";

    /// <summary>0 to 1.</summary>
    [Runtime] public float Hover => Eased(hover);

    /// <summary>0 to 1.</summary>
    [Runtime] public float Press => Eased(press);

    /// <summary>Strength of the ring that shows the focus, 0 to 1.</summary>
    [Runtime] public float Ring => Eased(ring);

    [Runtime] public bool IsOff { get; private set; }

    protected override void Enabled() => Advance(seconds: 1);

    protected override void Frame() => Advance(Clock.RealDelta);

    private void Advance(float seconds)
    {
        control ??= Get<Control>();
        if (control is null)
            return;
        var state = control.State;
        var isStill = Step(ref hover, state is ControlState.Hover or ControlState.Pressed || Held is "Hover" or "Pressed", seconds / Pace.Hover)
            & Step(ref press, state == ControlState.Pressed || Held == "Pressed", seconds / Pace.Press)
            & Step(ref ring, control.ShowsFocus || Held == "Focus", seconds / Pace.Hover);
        if (!isStill || IsOff != (state == ControlState.Disabled))
            Show(state);
        if (control is PushButton button && button.IsBusy != isBusy)
            BusyCog.Show(Face ?? Object, isBusy = button.IsBusy);
    }

    private void Show(ControlState state)
    {
        IsOff = state == ControlState.Disabled;
        if (Face is not null && !Pace.IsCalm(Host))
            Face.AddBox().Offset = new Vector2(0, Rise * Hover - (Rise + Sink) * Press);
        Host.PictureChanged();
    }

    /// <summary>True when nothing had to change.</summary>
    private static bool Step(ref float value, bool isOn, float step)
    {
        var target = isOn ? 1 : 0;
        if (value == target)
            return true;
        value = Motion.Towards(value, target, step);
        return false;
    }

    private static float Eased(float share) => 1 - MathF.Pow(1 - share, 3);
}
