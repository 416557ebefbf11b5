using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Asks for consent where it is required, and lets adverts begin where it is not. Nothing waits for it: without an answer the game goes on.
/// </summary>
public sealed class GDPRScript : Persistent<GDPRScript>
{
    private IConsentForm? form;
    private bool isBusy;

    private static IConsentPlatform Platform => OutsideServices.Current.Consent;

    /// <summary>The player may want to change his answer.</summary>
    [Runtime] public bool CanShowForm => form is not null && Platform.IsFormAvailable;

    /// <summary>Begins with what must be asked, unless that is under way. The terms come first.</summary>
    public void InitializeConsentForm()
    {
        if (!isBusy && DataManager.Instance.gameData.PrivacyPolicyAccepted)
            Run(Ask(isWanted: false));
    }

    /// <summary>Shows the form again.</summary>
    public void ShowForm()
    {
        if (!isBusy && CanShowForm)
            Run(Ask(isWanted: true));
    }

    protected override void InstanceCreated() => InitializeConsentForm();

    private IEnumerator<Wait> Ask(bool isWanted)
    {
        isBusy = true;
        var update = Platform.Update();
        yield return Wait.For(update);
        while (update.IsCompletedSuccessfully && Platform.IsFormAvailable)
        {
            var load = Platform.LoadForm();
            yield return Wait.For(load);
            if (!load.IsCompletedSuccessfully)
                break;
            form = load.Result;
            if (!isWanted && Platform.Status is not ConsentStatus.Required)
            {
                Settle();
                break;
            }
            isWanted = false;
            Remember();
            var shown = form.Show();
            yield return Wait.For(shown);
            if (!shown.IsCompletedSuccessfully)
                break;
        }
        isBusy = false;
    }

    private static void Settle()
    {
        if (Platform.Status is ConsentStatus.Obtained)
            Remember();
        else if (UtilityData.CanShowAds)
            OutsideServices.Current.Adverts.Initialize();
    }

    // Before the form is shown: a player who leaves over it was asked all the same.
    private static void Remember()
    {
        DataManager.Instance.gameData.isConsentFormShown = true;
        DataManager.Instance.SaveGameData();
    }
}
