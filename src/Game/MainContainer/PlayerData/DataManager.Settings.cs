using BrindleCove.Engine;

namespace Orvel_Kestrin;

// Settings that levels share, and small marks on single levels.
public sealed partial class DataManager
{
    private const int TaskMarks = 2000;

    public override float GetMusicVolume() => gameData.MusicVolume;
    public override float GetSFXVolume() => gameData.SFXVolume;

    public override void SetMusicAudioVolume(float newMusicVolume)
    {
        gameData.MusicVolume = newMusicVolume;
        LoadMusicGroupVolume();
        SaveGameData();
    }

    public override void SetSFXAudioVolume(float newSFXVolume)
    {
        gameData.SFXVolume = newSFXVolume;
        LoadMusicGroupVolume();
        SaveGameData();
    }

    /// <summary>Makes the game as loud as its record says.</summary>
    public void LoadMusicGroupVolume()
    {
        Host.Audio.SetVolume(AudioMixer.Music, gameData.MusicVolume);
        Host.Audio.SetVolume(AudioMixer.Effects, gameData.SFXVolume);
    }

    public float GetBrightness() => ScreenBrightness.Get(Host);

    public void SetBrightness(float brightness) => ScreenBrightness.Set(Host, brightness);

    public override bool GetIsVoiceOverOn() => gameData.IsVoiceOverOn;

    public override void SetIsVoiceOverOn(bool Value)
    {
        gameData.IsVoiceOverOn = Value;
        SaveGameData();
    }

    public override bool GetNeedHintConfirmation() => gameData.NeedHintConfirmation;

    public override void SetNeedHintConfirmation(bool Value)
    {
        gameData.NeedHintConfirmation = Value;
        SaveGameData();
    }

    public override int GetCurrentLevel() => gameData.CurrentLevel;

    public override void SetCurrentLevel(int currentLevel)
    {
        gameData.CurrentLevel = currentLevel;
        SaveGameData();
    }

    public void SetGlitter(bool isOn)
    {
        gameData.glitterConfirmation = isOn;
        ChangeGlitter(isOn);
        SaveGameData();
    }

    /// <summary>Shows or hides the glitter of the open level, if it has any.</summary>
    public void ChangeGlitter(bool isOn) => Find<IGlitter>()?.ChangeGlitter(isOn);

    public int GetCurrentLanguageIndex() => gameData.currentLanguage;

    /// <summary>True while the level's first task was NOT shown yet.</summary>
    public bool GetIsFirstTaskAlreadyShownTask(int level) => TaskMark(level) == 0;

    public void SetFirstTaskShown(int level)
    {
        TaskMark(level) = 1;
        SaveGameData();
    }

    /// <summary>The level starts anew, and its first task will show again.</summary>
    public void ResetFirstTaskShown(int level)
    {
        TaskMark(level) = 0;
        SaveGameData();
    }

    private ref int TaskMark(int level)
    {
        if (gameData.FirstTimeTaskShown.Length < TaskMarks)
            Array.Resize(ref gameData.FirstTimeTaskShown, TaskMarks);
        return ref gameData.FirstTimeTaskShown[level];
    }
}
