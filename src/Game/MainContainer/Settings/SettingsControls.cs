/*
 * Ties the sliders and switches of a settings window to the stored values. CommonSettings builds
 * the rows and hands the controls to a SettingsControls, which loads them when it is enabled and
 * passes later changes on through Write. The flag isFilling keeps the two directions apart, so
 * that loading a value doesn't count as the player's choice.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What the player sets in the main menu as well as in a level. It shows the record whenever it comes up, and writes through.</summary>
public sealed class SettingsControls : Component
{
    /// <summary>
    /// True while this component itself sets a control. It works only for Changed handlers that run
    /// within the assignment; one that came later would find it false again.
    /// </summary>
    private bool isFilling;

    public Slider? MusicSlider, SFXSlider, brightnessSlider;
    public Toggle? VoiceOverButton, HintPopUpButton, FullScreenButton;

    private static DataManager Data => DataManager.Instance;

    protected override void Created()
    {
        MusicSlider!.Changed.Add(volume => Write(() => Data.SetMusicAudioVolume(volume)));
        SFXSlider!.Changed.Add(volume => Write(() => Data.SetSFXAudioVolume(volume)));
        brightnessSlider!.Changed.Add(brightness => Write(() => Data.SetBrightness(brightness)));
        // The report stands inside Write together with the change, so filling the switch neither
        // stores nor reports anything.
        VoiceOverButton!.Changed.Add(isOn => Write(() =>
        {
            Data.SetIsVoiceOverOn(isOn);
            UtilityClass.AnalyticsVoiceOver(isOn);
        }));
        HintPopUpButton!.Changed.Add(asks => Write(() =>
        {
            Data.SetNeedHintConfirmation(asks);
            UtilityClass.AnalyticsHintDeductionPopUp(asks);
        }));
        FullScreenButton!.Changed.Add(isFull => Write(() => Host.Screen.IsFull = isFull));
    }

    protected override void Enabled()
    {
        isFilling = true;
        (MusicSlider!.Value, SFXSlider!.Value, brightnessSlider!.Value) = (Data.GetMusicVolume(), Data.GetSFXVolume(), Data.GetBrightness());
        (VoiceOverButton!.IsSet, HintPopUpButton!.IsSet) = (Data.GetIsVoiceOverOn(), Data.GetNeedHintConfirmation());
        isFilling = false;
    }

    // A key changes it, too.
    protected override void Frame()
    {
        // Full screen is read from the screen in each frame instead of once in Enabled. Unguarded,
        // a change made elsewhere would be sent back to the screen as if the switch had been
        // clicked.
        isFilling = true;
        FullScreenButton!.IsSet = Host.Screen.IsFull;
        isFilling = false;
    }

    private void Write(Action change)
    {
        if (!isFilling)
            change();
    }
}

public static class SettingsRows
{
    /// <summary>Of a window of settings.</summary>
    public const float Width = 1240;

    private const float RowHeight = 64, Spacing = 12, BetweenSwitches = 64;

    /// <summary>The settings over a level. What else it has goes among the switches, or below the common rows.</summary>
    public static (Panel Panel, SceneObject Rows, SceneObject Switches) LevelSettings(this SceneObject pages)
    {
        var panel = pages.PopUp(Width, 0, "Settings", closes: true);
        var (rows, switches) = panel.CommonSettings();
        return (panel, rows, switches);
    }

    /// <summary>Fills a window with what all of them have.</summary>
    public static (SceneObject Rows, SceneObject Switches) CommonSettings(this Panel window)
    {
        var rows = window.FittedColumn(Spacing, new(56, 64, 56, 40));
        // The controls are assigned only after this call, and Created needs all of them, so it
        // must not run before they are set.
        var settings = rows.Add<SettingsControls>();
        settings.MusicSlider = rows.SliderRow(Signs.Music, "Settings_Music");
        settings.SFXSlider = rows.SliderRow(Signs.Sound, "Settings_Sounds");
        settings.brightnessSlider = rows.SliderRow(Signs.Candle, "Settings_Brightness", 1);
        // The same floor as the clamp in ScreenBrightness.Get, at which the shade has its greatest
        // opacity, 1 - 0.3 = 0.7.
        settings.brightnessSlider.Min = ScreenBrightness.Least;
        rows.Rule();
        var switches = rows.Table(RowHeight, columns: 2);
        switches.Get<Grid>()!.Spacing = new(BetweenSwitches, Spacing);
        settings.VoiceOverButton = switches.SwitchRow(Signs.Chat, "Settings_Voices");
        settings.HintPopUpButton = switches.SwitchRow(Signs.Lantern, "Settings_AskBeforeHint");
        // SettingsControls doesn't know this switch: RememberedSwitch loads and saves it, and
        // skips a write when the stored value is already the same.
        switches.SwitchRow(Signs.Feather, "Settings_LessMotion").Remembers(Pace.LessMotion);
        settings.FullScreenButton = switches.SwitchRow(Signs.Expand, "Settings_FullScreen");
        return (rows, switches);
    }
}
