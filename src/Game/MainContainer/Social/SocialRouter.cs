using UTF;

namespace Orvel_Kestrin;

/// <summary>The one door to all pages about other players: it takes a network and a profile.</summary>
public static class SocialRouter
{
    public static void Open(SocialPage page) => Enter(page.Show);

    /// <summary>Runs what can't be done alone.</summary>
    public static void Enter(Action then)
    {
        if (!UtilityClass.IsConnectedToInternet())
            DataManager.Instance.NoInternetPopUp?.Invoke();
        else
            PellUserProfileManager.Instance!.CheckOnPlayerNotCreated(then);
    }
}
