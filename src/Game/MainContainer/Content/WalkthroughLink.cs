using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Where the videos are that show how a level is solved.</summary>
public static class WalkthroughLink
{
    private const int LastRegionalList = 38;

    /// <summary>How many videos each chapter's list has. Chapters 3 and 5 go on in the list of the chapter before them.</summary>
    private static readonly int[] videos =
    [
        25, 50, 0, 35, 0, 25, 20, 25, 20, 25, 25, 10, 20, 10, 20, 20, 15, 20, 10, 20, 20, 20,
        20, 20, 20, 20, 4, 20, 20, 10, 20, 20, 20, 0, 20, 20, 20, 20, 0, 13, 9, 15, 0, 4,
    ];

    /// <summary>Lists that the regional video service lacks.</summary>
    private static readonly int[] missingRegionalLists = [15, 27, 33];

    /// <param name="level">Number in the chapter's list of videos, from 1.</param>
    /// <returns>Null, with a line in the log, for a level without a video.</returns>
    public static string? GetLink(int level, EnumLevelCategory category)
    {
        var isRegional = DataManager.Instance.gameData.isInRussia;
        var list = (int)category + (category is EnumLevelCategory.Pell3 or EnumLevelCategory.Pell5 ? 0 : 1);
        var isKept = !isRegional || list <= LastRegionalList && !missingRegionalLists.Contains(list);
        if (level >= 1 && isKept && level <= videos.ElementAtOrDefault(list - 1))
            return $"{(isRegional ? Deployment.Current.RegionalWalkthroughs : Deployment.Current.Walkthroughs)}/{list}/{level}";
        GameHost.Current.Log.Warning($"Level {level} of {category} has no video.");
        return null;
    }
}
