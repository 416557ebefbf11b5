using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Offers more light to a player who starts with a dark picture: it may be day by now.</summary>
public sealed class BrightnessPopUp : Component, IPage
{
    private const float Dark = 0.5f;

    public static string Scene => "Shell/Dark";

    public Slider? brightnessSlider;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Notes at a start what the main menu shall ask.</summary>
    public static void BrightnessCheck() => UtilityData.brightnessCheck |= Data.GetBrightness() <= Dark;

    public static void CheckBrightnessPopUp(GameHost host)
    {
        if (!UtilityData.brightnessCheck)
            return;
        UtilityData.brightnessCheck = false;
        Page.Open<BrightnessPopUp>(host);
    }

    protected override void Created()
    {
        brightnessSlider!.Changed.Add(Data.SetBrightness);
        brightnessSlider.Value = Dark;
    }
}
