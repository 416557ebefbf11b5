using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Offers more light to a player who starts with a dark picture: it may be day by now.</summary>
public sealed class BrightnessPopUp : Component
{
    private const float Dark = 0.5f;

    public Panel? Panel;
    public Slider? brightnessSlider;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Notes at a start what the main menu shall ask.</summary>
    public static void BrightnessCheck() => UtilityData.brightnessCheck |= Data.GetBrightness() <= Dark;

    public void CheckBrightnessPopUp()
    {
        if (!UtilityData.brightnessCheck)
            return;
        UtilityData.brightnessCheck = false;
        Data.SetBrightness(Dark);
        brightnessSlider!.Value = Dark;
        Panel!.Whole!.Show();
    }

    protected override void Created() => brightnessSlider!.Changed.Add(Data.SetBrightness);

    protected override void Started() => CheckBrightnessPopUp();
}
