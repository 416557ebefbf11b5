using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The settings of the main menu: what the player hears and sees, and the ways to everything else that he can arrange.</summary>
public sealed class SettingsManager : Component
{
    public Panel? settingsPanel, languagePanel;
    public PrivacyPolicy? Policy;
    public PushButton? LanguageButton, CreditsButton, pribvacyPolicyBtn, gdprBtn;

    public void LoadLanguagePage() => languagePanel!.Whole!.Show();

    public void LoadPrivacayPanel() => Policy!.Open(UtilityData.privacyPolicy);

    /// <summary>Lets the player change what he once answered about adverts.</summary>
    public void GdprFunc() => GDPRScript.Instance?.ShowForm();

    protected override void Created()
    {
        LanguageButton!.Clicked.Add(LoadLanguagePage);
        CreditsButton!.Clicked.Add(CreditsManager.LoadCreditPage);
        pribvacyPolicyBtn!.Clicked.Add(LoadPrivacayPanel);
        gdprBtn!.Clicked.Add(GdprFunc);
    }

    protected override void Enabled() => gdprBtn!.Object.SelfShown = GDPRScript.Instance is { CanShowForm: true };
}
