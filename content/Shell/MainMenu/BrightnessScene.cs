/*
 * Builds the window with a text and a candle slider, and hands the slider to BrightnessPopUp,
 * which has to act on it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Offers more light to whoever starts with a dark picture.</summary>
public sealed class BrightnessScene : PageScene<BrightnessPopUp>
{
    protected override void Build(SceneObject page, BrightnessPopUp light)
    {
        var rows = Window(page, 964, 420, "Dark").Field!.Column(24, new(56, 64, 56, 48));
        rows.Write("Dark_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        light.brightnessSlider = rows.SliderRow(Signs.Candle, "Settings_Brightness", 1);
        // Half is the lowest value, so the slider cannot take the picture down to black.
        light.brightnessSlider.Min = 0.5f;
    }
}
