using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What the player sets in the main menu as well as in a level. It shows the record whenever it comes up, and writes through.</summary>
public sealed class SettingsControls : Component
{
    private bool isFilling;

    public Slider? MusicSlider, SFXSlider, brightnessSlider;
    public Toggle? VoiceOverButton, HintPopUpButton, FullScreenButton;

    private static DataManager Data => DataManager.Instance;

    protected override void Created()
    {
        MusicSlider!.Changed.Add(volume => Write(() => Data.SetMusicAudioVolume(volume)));
        SFXSlider!.Changed.Add(volume => Write(() => Data.SetSFXAudioVolume(volume)));
        brightnessSlider!.Changed.Add(brightness => Write(() => Data.SetBrightness(brightness)));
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
    /// <summary>The settings over a level. What else it has goes below the common rows.</summary>
    public static (Panel Panel, SceneObject Rows) LevelSettings(this SceneObject pages)
    {
        var panel = pages.PopUp(1060, 0, "Settings", closes: true);
        var rows = panel.FittedColumn(14, new(56, 64, 56, 40));
        rows.CommonSettings();
        return (panel, rows);
    }

    /// <summary>Adds the rows to a column.</summary>
    public static SettingsControls CommonSettings(this SceneObject rows)
    {
        var settings = rows.Add<SettingsControls>();
        settings.MusicSlider = rows.SliderRow(Signs.Music, "Settings_Music");
        settings.SFXSlider = rows.SliderRow(Signs.Sound, "Settings_Sounds");
        settings.brightnessSlider = rows.SliderRow(Signs.Candle, "Settings_Brightness", 1);
        settings.brightnessSlider.Min = ScreenBrightness.Least;
        rows.Rule();
        settings.VoiceOverButton = rows.SwitchRow(Signs.Chat, "Settings_Voices");
        settings.HintPopUpButton = rows.SwitchRow(Signs.Lantern, "Settings_AskBeforeHint");
        rows.SwitchRow(Signs.Feather, "Settings_LessMotion").Remembers(Pace.LessMotion);
        settings.FullScreenButton = rows.SwitchRow(Signs.Expand, "Settings_FullScreen");
        return settings;
    }
}
