using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// The scene that comes on top when the player presses the back key, with the question that the data hub names. It goes with the answer.
/// </summary>
public sealed class NewPopup : Component
{
    public void LoadGameExit() => Ask(POPUPID.EXITCONFORMATIONPANEL);
    public void LoadLevelExit() => Ask(POPUPID.QUIT_LEVEL_POP_UP);
    public void LoadRateUsPopUp() => Ask(POPUPID.RATEUSPOP_1);

    protected override void Enabled()
    {
        DataManager.Instance.popUpAddtiveGameQuit += LoadGameExit;
        DataManager.Instance.popUpAddtiveLevelQuit += LoadLevelExit;
        DataManager.Instance.popUpAdditiveRateUs += LoadRateUsPopUp;
    }

    protected override void Disabled()
    {
        DataManager.Instance.popUpAddtiveGameQuit -= LoadGameExit;
        DataManager.Instance.popUpAddtiveLevelQuit -= LoadLevelExit;
        DataManager.Instance.popUpAdditiveRateUs -= LoadRateUsPopUp;
    }

    private void Ask(POPUPID panel) => PopUpPage.ShowPopup(panel)!.Gone.Add(() => Host.Scenes.Unload(UtilityData.popSceneName));
}
