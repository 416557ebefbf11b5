namespace Orvel_Kestrin;

/// <summary>Where the videos are that show how a level is solved.</summary>
public static class WalkthroughLink
{
    /// <param name="level">Number in the chapter's list of videos, from 1.</param>
    /// <returns>Null for a number that is no level.</returns>
    public static string? GetLink(int level, EnumLevelCategory category) =>
        level < 1 ? null : $"{Deployment.Current.Walkthroughs}/{category}/{level}";
}
