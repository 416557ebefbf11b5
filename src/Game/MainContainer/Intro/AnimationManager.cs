using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Leads a player from the title to the main menu: a new one by way of the terms and the languages.</summary>
public sealed class AnimationManager : Component
{
    /// <summary>Asks to accept the terms.</summary>
    public Panel? PrivacyPolicyPanel;

    public PushButton? AcceptBtn, PolicyBtn, TermsAndConditionBtn;

    /// <summary>What he accepts.</summary>
    public PrivacyPolicy? Policy, Terms;

    /// <summary>The languages, for the first start.</summary>
    public Panel? languagePanel;

    private static GameData Data => DataManager.Instance.gameData;

    /// <summary>The title has been shown. Nobody comes further who hasn't accepted the terms.</summary>
    public void CheckForLanguageOrMain()
    {
        if (!Data.PrivacyPolicyAccepted)
            PrivacyPolicyPanel!.Whole!.Show();
        else if (Data.startLanguage != 0)
            Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        else
            ChooseLanguage();
    }

    public void OpenUrl() => Policy!.Open(UtilityData.privacyPolicy);

    public void TermsAndConditions() => Terms!.Open(UtilityData.termsAndConditions);

    public void AcceptFunc()
    {
        Data.PrivacyPolicyAccepted = true;
        DataManager.Instance.SaveGameData();
        GDPRScript.Instance?.InitializeConsentForm();
        PrivacyPolicyPanel!.Close();
    }

    protected override void Created()
    {
        AcceptBtn!.Clicked.Add(AcceptFunc);
        PolicyBtn!.Clicked.Add(OpenUrl);
        TermsAndConditionBtn!.Clicked.Add(TermsAndConditions);
        PrivacyPolicyPanel!.Closed.Add(CheckForLanguageOrMain);
    }

    private void ChooseLanguage()
    {
        (Data.currentLanguage, Data.startLanguage) = ((int)Languages.ENGLISH + 1, 1);
        DataManager.Instance.SaveGameData();
        languagePanel!.Whole!.Show();
    }
}
