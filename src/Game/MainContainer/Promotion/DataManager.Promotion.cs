using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// The makers' other games, as far as the whole shell knows of them. Lists and pictures belong to the promotion manager.
public sealed partial class DataManager
{
    /// <summary>Text keys of the captions, by <see cref="FullPromotionType"/>.</summary>
    public static IReadOnlyList<string> locaticationGameText { get; } = ["Pell_C_B400", "Pell_C_B401", "Pell_C_B402", "Pell_C_B403"];

    /// <summary>Picture of the promoted game; without one, nothing is promoted.</summary>
    [Runtime] public Picture? promoImg { get; set; }

    /// <summary>Opens the promoted game's page.</summary>
    public void RedirectLink()
    {
        Links.Show(UtilityData.currentFullPromotionLink);
        UtilityClass.FullPromotionName(UtilityData.currentGameName);
        ResumeGame();
    }

    /// <summary>The same from the page at a level's end.</summary>
    public void RedirectLinkCongratulations()
    {
        Links.Show(UtilityData.currentFullPromotionLinkCongratualtionPage);
        ResumeGame();
    }
}
