using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common;

/// <summary>Sound, and the ways out of a level without the shell's pages.</summary>
public sealed class PellSettingsPage : Component
{
    private const float ResetSeconds = 0.5f;

    public PellGameManager? GameManager;
    public Panel? Panel;
    public PushButton? HomeButton, ResetButton, StoreButton, SkipLevelButton;
    public Slider? MusicSlider, SFXSlider;

    public void OpenSettingsPage()
    {
        var settings = GameManager!.PellDataManager!.PellGameData;
        MusicSlider!.Value = settings.MusicVolume;
        SFXSlider!.Value = settings.SFXVolume;
        Panel!.Whole!.Show();
    }

    protected override void Created()
    {
        Panel!.Closed.Add(GameManager!.CloseSettingsPage);
        HomeButton!.Clicked.Add(GoHome);
        ResetButton!.Clicked.Add(ResetLevel);
        StoreButton!.Clicked.Add(OpenStore);
        SkipLevelButton!.Clicked.Add(GameManager.OnClickLevelSkip);
        MusicSlider!.Changed.Add(GameManager.PellDataManager!.SetMusicAudioVolume);
        SFXSlider!.Changed.Add(GameManager.PellDataManager.SetSFXAudioVolume);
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
        Panel!.Whole!.Hide();
        GameManager!.CloseSettingsPage();
        GameManager.OpenStorePage();
    }
}
