using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Sound, and the ways out of a level without the shell's pages.</summary>
public sealed class PellSettingsPage : Component
{
    private const float ResetSeconds = 0.5f;

    public PellGameManager? GameManager;
    public PushButton? CloseButton, HomeButton, ResetButton, StoreButton, SkipLevelButton;
    public Slider? MusicSlider, SFXSlider;

    public void OpenSettingsPage() => Object.Show();

    public void CloseSettingsPage()
    {
        Object.Hide();
        GameManager!.CloseSettingsPage();
    }

    protected override void Created()
    {
        CloseButton?.Clicked.Add(CloseSettingsPage);
        HomeButton?.Clicked.Add(GoHome);
        ResetButton?.Clicked.Add(ResetLevel);
        StoreButton?.Clicked.Add(OpenStore);
        SkipLevelButton?.Clicked.Add(GameManager!.OnClickLevelSkip);
        MusicSlider?.Changed.Add(GameManager!.PellDataManager!.SetMusicAudioVolume);
        SFXSlider?.Changed.Add(GameManager!.PellDataManager!.SetSFXAudioVolume);
    }

    protected override void Enabled()
    {
        var settings = GameManager!.PellDataManager!.PellGameData;
        MusicSlider?.Value = settings.MusicVolume;
        SFXSlider?.Value = settings.SFXVolume;
    }

    private void GoHome()
    {
        GameManager!.GoHome();
        Host.Scenes.Load(BasePellCommonClass.PellMainMenuSceneName);
    }

    private void ResetLevel()
    {
        GameManager!.ResetCurrentLevel();
        After(ResetSeconds, LoadLevel);
    }

    private void LoadLevel() => Host.Scenes.Load(Object.Scene!.Name);

    private void OpenStore()
    {
        CloseSettingsPage();
        GameManager!.OpenStorePage();
    }
}
