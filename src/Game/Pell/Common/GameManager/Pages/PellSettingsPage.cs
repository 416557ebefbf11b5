/*
 * Wires the buttons and the closing of the settings panel to PellGameManager, which raises the
 * level's events; leaving or replaying then loads a scene from here. GameManager, Panel and the
 * buttons must be set before Created runs.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The settings, and the ways out of a level without the shell's pages.</summary>
public sealed class PellSettingsPage : Component
{
    private const float ResetSeconds = 0.5f;

    public PellGameManager? GameManager;
    public Panel? Panel;
    public PushButton? HomeButton, ResetButton, StoreButton, SkipLevelButton;

    public void OpenSettingsPage() => Panel!.Whole!.Show();

    protected override void Created()
    {
        Panel!.Closed.Add(GameManager!.CloseSettingsPage);
        Panel.Closed.Add(DataManager.Instance.InvokeUIUpdate);      // the level has a copy of the settings
        HomeButton!.Clicked.Add(GoHome);
        ResetButton!.Clicked.Add(ResetLevel);
        StoreButton!.Clicked.Add(OpenStore);
        SkipLevelButton!.Clicked.Add(GameManager.OnClickLevelSkip);
    }

    private void GoHome()
    {
        GameManager!.GoHome();
        Host.Scenes.Load(BasePellCommonClass.PellMainMenuSceneName);
    }

    /// <summary>
    /// Listeners of OnLevelReset run at once; the scene is loaded again half a second later.
    /// </summary>
    private void ResetLevel()
    {
        GameManager!.ResetCurrentLevel();
        After(ResetSeconds, LoadLevel);
    }

    private void LoadLevel() => Host.Scenes.Load(Object.Scene!.Name);

    /// <summary>
    /// The order matters: closing the settings lets solvings continue, and opening the store stops
    /// them again. The other way round they would run under the store.
    /// </summary>
    private void OpenStore()
    {
        Panel!.Whole!.Hide();
        GameManager!.CloseSettingsPage();
        GameManager.OpenStorePage();
    }
}
