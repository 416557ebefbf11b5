using UTF;

namespace Orvel_Kestrin;

/// <summary>The one door to all pages about other players: it takes a network and a profile.</summary>
public static class SocialRouter
{
    public static void Open(SocialPage page)
    {
        var data = DataManager.Instance;
        if (!UtilityClass.IsConnectedToInternet())
            data.NoInternetPopUp?.Invoke();
        else if (data.userData.IsPlayerUserCreated)
            page.Show();
        else
            page.Host.Scenes.Find<IProfileMaker>(page.Object.Scene, includeHidden: true)?.CheckOnPlayerNotCreated(page.Show);
    }
}
