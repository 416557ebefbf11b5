using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Keeps the knob of a scroll bar where its view stands; without anything to scroll the bar is hidden.</summary>
public sealed class ScrollBarLook : Component
{
    public SceneObject? Knob { get; set; }
    public SceneObject? Track { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame()
    {
        if (Get<ScrollBar>() is not { } bar || Knob is null)
            return;
        Track?.SelfShown = bar.KnobShare < 1;
        var (from, to) = (bar.KnobStart, bar.KnobStart + bar.KnobShare);
        var box = Knob.AddBox();
        box.AnchorMin = bar.IsVertical ? new(0, 1 - to) : new(from, 0);
        box.AnchorMax = bar.IsVertical ? new(1, 1 - from) : new(to, 1);
    }
}
