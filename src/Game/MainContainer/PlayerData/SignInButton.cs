using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Buttons that sign the player in. They are there until he is.</summary>
public static class SignInButton
{
    /// <param name="then">Follows when the answer has come, whatever it is.</param>
    public static void SignIn(this PushButton button, Action then)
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
    }
}
