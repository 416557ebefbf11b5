namespace UTF;

// Names of downloaded content, as the bake's catalog has them.
public static partial class UtilityClass
{
    /// <summary>Scene of a global level, such as "Pell2/Level01".</summary>
    public static string GetPellAddressableKeyForLevel(int level)
    {
        var category = GetCategoryFromLevelNumber(level);
        return Number($"{category}/Level{GetCurrentLevelNumberFromCategory(category, level):00}");
    }

    /// <summary>Scene of an earn-coin game, such as "EarnedCoins/P3".</summary>
    public static string GetTheAddressableKeyForMiniGame(int game) => Number($"EarnedCoins/P{game}");
}
