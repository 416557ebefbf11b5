using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What can be wrong with the player's connection.</summary>
public enum ConnectionTrouble { Offline, Slow, NoAccount, NoCopy }

/// <summary>Tells the player when something doesn't work because of his connection.</summary>
public sealed class ConnectionPopUps : Component
{
    public void OpenNoInternetPopUp() => PopUpPage.ShowPopup(ConnectionTrouble.Offline);
    public void OpenSlowInternetPopUp() => PopUpPage.ShowPopup(ConnectionTrouble.Slow);

    protected override void Enabled()
    {
        DataManager.Instance.NoInternetPopUp += OpenNoInternetPopUp;
        DataManager.Instance.InternetSlowPopUp += OpenSlowInternetPopUp;
    }

    protected override void Disabled()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.NoInternetPopUp -= OpenNoInternetPopUp;
        data.InternetSlowPopUp -= OpenSlowInternetPopUp;
    }
}
