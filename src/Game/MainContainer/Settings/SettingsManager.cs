/*
 * Runs the settings page of the main menu, whose buttons lead to other pages, pop-ups and links.
 * Created connects them and hides those that have nothing to offer. Which of LoginButton and
 * restoreProcess is shown depends on the sign-in, so loginBtnUIUpdate runs at the start and again
 * after a sign-in.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The settings of the main menu: what the player hears and sees, and the ways to everything else that he can arrange.</summary>
public sealed class SettingsManager : Component, IPage
{
    public static string Scene => "Shell/Settings";

    public PushButton? pribvacyPolicyBtn, termsBtn, gdprBtn, rateUs, LoginButton, restoreProcess, InviteButton, QuitButton;

    private static OutsideServices Services => OutsideServices.Current;

    public void LoadPrivacayPanel() => PrivacyPolicy.Open<PrivacyPolicy>(Host, UtilityData.privacyPolicy);

    public void LoadTerms() => PrivacyPolicy.Open<TermsOfUse>(Host, UtilityData.termsAndConditions);

    /// <summary>Lets the player change what he once answered about adverts.</summary>
    public void GdprFunc() => GDPRScript.Instance?.ShowForm();

    public void RateUs()
    {
        Links.Show(UtilityData.rateUsUrl);
        UtilityClass.AnalyticsRateUs();
    }

    public void SignInButtonPressed() => LoginButton!.SignIn(loginBtnUIUpdate);

    /// <summary>
    /// Shows exactly one of the two: restoring takes an account, and who has one signed in needn't
    /// do it again.
    /// </summary>
    public void loginBtnUIUpdate()
    {
        var isSignedIn = Services.GameService.IsSignedIn;
        LoginButton!.Object.SelfShown = !isSignedIn;
        restoreProcess!.Object.SelfShown = isSignedIn;
    }

    protected override void Created()
    {
        pribvacyPolicyBtn!.Clicked.Add(LoadPrivacayPanel);
        termsBtn!.Clicked.Add(LoadTerms);
        gdprBtn!.Clicked.Add(GdprFunc);
        InviteButton!.Clicked.Add(ReferralUIManager.Open);
        QuitButton!.Clicked.Add(() => PopUpPage.ShowPopup(POPUPID.EXITCONFORMATIONPANEL));
        rateUs!.Clicked.Add(RateUs);
        LoginButton!.Clicked.Add(SignInButtonPressed);
        // Opening the page fetches nothing by itself; the callback starts that.
        restoreProcess!.Clicked.Add(() => Page.Open<RestoreProgressPage>(Host, page => page.RestoreProgress()));
        // Also false when there is no instance, in which case GdprFunc would do nothing.
        gdprBtn!.Object.SelfShown = GDPRScript.Instance is { CanShowForm: true };
        rateUs!.Object.SelfShown = !Deployment.Current.IsThirdStoreBuild && UtilityData.rateUsUrl != "";
        loginBtnUIUpdate();
        KnowNeighbour();
    }

    private async void KnowNeighbour()
    {
        // Waiting comes first, since the page may be gone by the time the answer arrives and its
        // buttons must not be touched then.
        if (await DataManager.Instance.SignInNeighbour() && this.Exists())
            loginBtnUIUpdate();
    }
}
