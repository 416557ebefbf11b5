using System.Diagnostics;

namespace BrindleCove.Desktop;

/// <summary>Where all that belongs to one player on this machine lies.</summary>
internal static class PlayerFolder
{
    /// <summary>So long may another game of the same player take to end.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    public static string Of(string player)
    {
        if (player.Length is 0 or > 40 || !player.All(c => char.IsLetterOrDigit(c) || c is '-' or '_'))
            throw new StartProblem($"\"{player}\" can't be a player's name: use up to 40 letters, digits, - and _.");

        var programs = Environment.SpecialFolder.LocalApplicationData;
        return Path.Combine(Environment.GetFolderPath(programs, Environment.SpecialFolderOption.DoNotVerify), "BrindleCove", player);
    }

    /// <summary>
    /// Opens it for this game. One that is just closing has it for a moment longer, and one that was too busy for a friend's link may take
    /// that yet.
    /// </summary>
    /// <param name="pause">Passes the time until the next try.</param>
    /// <param name="limit">The other game can't hold this one up for longer.</param>
    /// <returns>None if another game has taken the link.</returns>
    /// <exception cref="SaveFolderException">Another game goes on, or nobody can write there.</exception>
    public static FolderDisk? Open(string folder, string link, Action pause, TimeSpan? limit = null)
    {
        for (var since = Stopwatch.GetTimestamp(); ; pause())
        {
            try
            {
                return new FolderDisk(folder);
            }
            catch (SaveFolderException problem) when (problem.Trouble is DiskTrouble.InUse && Stopwatch.GetElapsedTime(since) < (limit ?? patience))
            {
                if (link is not "" && LinkDoor.HandOver(folder, link, limit))
                    return null;
            }
        }
    }
}
