using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Shows a toggle as a switch whose knob glides to its side. On and off differ by place, colour and sign.</summary>
public sealed class SwitchLook : Component
{
    private const float Near = 0.25f;
    private const float Far = 0.75f;

    private float place = -1;

    public SceneObject? Knob { get; set; }
    public Skin? Track { get; set; }
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }

    protected override void Enabled() => Move(step: 10);

    protected override void LateFrame() => Move(Clock.RealDelta / Pace.Hover);

    private void Move(float step)
    {
        if (Get<Toggle>() is not { } toggle)
            return;
        var target = toggle.IsSet ? Far : Near;
        if (place == target)
            return;
        place = Motion.Towards(place, target, step * (Far - Near));
        Knob?.AddBox().Anchor(place, 0.5f);
        Track?.IsLit = toggle.IsSet;
        OnMark?.SelfShown = toggle.IsSet;
        OffMark?.SelfShown = !toggle.IsSet;
    }
}
