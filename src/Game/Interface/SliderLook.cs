using System.Numerics;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Keeps the knob and the bar of a slider where its value is.</summary>
public sealed class SliderLook : Component
{
    public SceneObject? Knob { get; set; }
    public ProgressBar? Bar { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame()
    {
        if (Get<Slider>() is not { } slider)
            return;
        Knob?.AddBox().Anchor(slider.Share, 0.5f);
        Bar?.Value = slider.Share;
    }
}
