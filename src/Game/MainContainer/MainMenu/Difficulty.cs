using UTF;

namespace Orvel_Kestrin;

public enum DifficultyQuestion { Which }

/// <summary>How hard the player wants it: the free wheel gives experts fewer turns a day. He is asked once, when he has seen a level to its end.</summary>
public static class Difficulty
{
    private static DataManager Data => DataManager.Instance;

    /// <summary>False for a player who has answered, or can't know yet.</summary>
    public static bool CheckIfDifficultPanelShown()
    {
        if (Data.gameData is not { AlreadyPlayed: true, IsDifficultSelected: false } || Data.GetTotalLevelsCompletedOnyEscapeGame() == 0)
            return false;
        PopUpPage.ShowPopup(DifficultyQuestion.Which);
        return true;
    }

    public static void OnDifficultyBeginner()
    {
        (Data.gameData.IsDifficultSelected, Data.gameData.DifficultBeginner) = (true, true);
        Data.SaveGameData();
        UtilityClass.AnalyticsDifficultyBeginner();
    }

    public static void OnDifficultyExpert()
    {
        (Data.gameData.IsDifficultSelected, Data.gameData.DifficultyExpert, Data.gameData.IsDifficultOfferUsed) = (true, true, true);
        Data.SaveGameData();
        UtilityClass.AnalyticsDifficultyExpert();
    }
}
