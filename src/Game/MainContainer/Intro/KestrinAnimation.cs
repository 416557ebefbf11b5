using System.Globalization;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Does the work of each start that needs no word from the player, while the title comes up.</summary>
public sealed class KestrinAnimation : Component
{
    /// <summary>Shows the program's version, if there is a place for it.</summary>
    public Label? versionText;

    public void UpdateUi() => versionText?.Text = UtilityClass.GetBundleVersionCode().ToString(CultureInfo.InvariantCulture);

    protected override void Started()
    {
        var data = DataManager.Instance;
        if (Deployment.Current.IsSecondStoreBuild)
            _ = data.SendScores();
        else
            data.StartSignIn();
        UpdateUi();
        if (data.gameData.newPromotionScenarioCompleted != UtilityData.NewlastPromotionIndex)
            data.gameData.afterfirstdayScenarioAppOpenClose++;
        BrightnessPopUp.BrightnessCheck();
        data.gameData.PlayerSessionCount++;
        data.SaveGameData();
    }
}
