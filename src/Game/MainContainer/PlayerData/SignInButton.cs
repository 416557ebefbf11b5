using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Buttons that let the player sign in, once he has read what that means. They are there until he is.</summary>
public static class SignInButton
{
    /// <summary>What signing in does, under which name, and where that is kept.</summary>
    public static string Meaning => LocalizationManager.Localize("SignIn_Text", PellUserProfileManager.ProposedName()) + " "
        + (Deployment.Keeper is { } host ? LocalizationManager.Localize("SignIn_There", host) : LocalizationManager.Localize("SignIn_Here"));

    /// <param name="then">Follows when the answer has come, whatever it is.</param>
    public static void SignIn(this PushButton button, Action then) => PopUpPage.ShowPopup(POPUPID.LEADERBOARD_PANEL, () =>
    {
        button.IsBusy = true;
        DataManager.Instance.StartSignIn(isSignedIn =>
        {
            if (!isSignedIn)
                PopUpPage.ShowPopup(ConnectionTrouble.NoAccount);
            if (!button.Exists())
                return;
            (button.IsBusy, button.Object.SelfShown) = (false, !isSignedIn);
            then();
        });
    });
}
