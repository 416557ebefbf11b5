using System.Globalization;
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Keeps the knob and the bar of a slider where its value is.</summary>
public sealed class SliderLook : Component
{
    private float shown = -1;

    public SceneObject? Knob { get; set; }
    public ProgressBar? Bar { get; set; }

    /// <summary>The value in per cent.</summary>
    public Label? Figure { get; set; }

    protected override void Enabled() => LateFrame();

    protected override void LateFrame()
    {
        if (Get<Slider>() is not { } slider)
            return;
        Knob?.AddBox().Anchor(slider.Share, 0.5f);
        Bar?.Value = slider.Share;
        if (Figure is not null && shown != slider.Share)
            Figure.Text = (shown = slider.Share).ToString("0%", CultureInfo.InvariantCulture);
    }
}
