using System.Security.Cryptography;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Where the times of the levels stand, and what is reported there.</summary>
public static class LevelBoards
{
    /// <summary>Name of a level's board; empty for a level without one.</summary>
    /// <param name="level">Global number.</param>
    public static string NameOf(int level)
    {
        var chapter = UtilityClass.GetCategoryFromLevelNumber(level);
        var number = UtilityClass.GetCurrentLevelNumberFromCategory(chapter, level);
        return UtilityClass.IsOnlineLeaderboardChapter(chapter, number)
            ? $"{DataManager.GetLeaderboardID(chapter)}{number}"
            : UtilityData.allLeaderBoard.ElementAtOrDefault(level - 1) ?? "";
    }

    /// <summary>
    /// The time in milliseconds that the board of a finished level gets to know; null when it gets none. Nobody shall see who left a level
    /// out, so such a one has taken as long as others do.
    /// </summary>
    public static int? ScoreOf(int level, bool isSkipped)
    {
        var seconds = isSkipped ? RandomNumberGenerator.GetInt32(15 * 60, 20 * 60) : UtilityClass.GetBestTimeCompletion(level);
        return !CurrentActiveChallenge.IsInChallenge && IsBelievable(seconds * 1000) ? seconds * 1000 : null;
    }

    /// <summary>Tells the board of a level how fast the player was, if he is signed in.</summary>
    public static Task Report(int level, bool isSkipped) =>
        OutsideServices.Current.GameService.IsSignedIn && ScoreOf(level, isSkipped) is { } score
            ? DataManager.Instance.AddScore(score, NameOf(level))
            : Task.CompletedTask;

    /// <summary>Nobody finishes a level faster.</summary>
    public static bool IsBelievable(double milliseconds) => milliseconds > UtilityData.LEADERBOARD_REPORT_RESTRICT_VALUE;
}
