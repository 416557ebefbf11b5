using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The settings of the main menu: what the player hears and sees, and the ways to everything else that he can arrange.</summary>
public sealed class SettingsManager : Component
{
    public Panel? settingsPanel, languagePanel;
    public PushButton? LanguageButton, CreditsButton;

    public void LoadLanguagePage() => languagePanel!.Whole!.Show();

    protected override void Created()
    {
        LanguageButton!.Clicked.Add(LoadLanguagePage);
    }
}
