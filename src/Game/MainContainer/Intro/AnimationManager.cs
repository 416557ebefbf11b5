using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Leads a player from the title to the main menu: a new one by way of the languages and the terms.</summary>
public sealed class AnimationManager : Component
{
    /// <summary>Asks to accept the terms.</summary>
    public Panel? PrivacyPolicyPanel;

    /// <summary>Which version of the game this is.</summary>
    public Label? VersionText;

    public PushButton? AcceptBtn, PolicyBtn, TermsAndConditionBtn;

    private static GameData Data => DataManager.Instance.gameData;

    /// <summary>The title has been shown. Nobody comes further who hasn't accepted the terms.</summary>
    public void CheckForLanguageOrMain()
    {
        if (Data.startLanguage == 0)
            ChooseLanguage();
        else if (!Data.PrivacyPolicyAccepted)
            PrivacyPolicyPanel!.Whole!.Show();
        else
            OpenMainMenu();
    }

    public void OpenUrl() => PrivacyPolicy.Open<PrivacyPolicy>(Host, UtilityData.privacyPolicy);

    public void TermsAndConditions() => PrivacyPolicy.Open<TermsOfUse>(Host, UtilityData.termsAndConditions);

    public void AcceptFunc()
    {
        Data.PrivacyPolicyAccepted = true;
        DataManager.Instance.SaveGameData();
        GDPRScript.Instance?.InitializeConsentForm();
        PrivacyPolicyPanel!.Close();
    }

    protected override void Created()
    {
        VersionText!.Text = $"{typeof(AnimationManager).Assembly.GetName().Version!.ToString(3)}";
        AcceptBtn!.Clicked.Add(AcceptFunc);
        PolicyBtn!.Clicked.Add(OpenUrl);
        TermsAndConditionBtn!.Clicked.Add(TermsAndConditions);
        PrivacyPolicyPanel!.Closed.Add(CheckForLanguageOrMain);
    }

    private void ChooseLanguage()
    {
        Data.currentLanguage = (int)Languages.ENGLISH + 1;
        Page.Open<LanguagePage>(Host, languages =>
        {
            var page = Page.Of(languages);
            page.Window!.CloseButton!.Object.Hide();        // there is no way around it
            page.Closed.Add(() =>
            {
                Data.startLanguage = 1;
                DataManager.Instance.SaveGameData();
                CheckForLanguageOrMain();
            });
        });
    }

    private void OpenMainMenu() => Host.Scenes.Load(UtilityData.newMainMenuSceneName);
}
