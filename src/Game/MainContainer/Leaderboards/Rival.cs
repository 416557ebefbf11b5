namespace Orvel_Kestrin;

/// <summary>Names whom a player could pass next on the board of a toy, or whom he has just passed.</summary>
public static class Rival
{
    /// <summary>Empty when the board can't be had.</summary>
    /// <param name="stars">Those of the run that is over, in a toy without levels.</param>
    public static async Task<string> Find(EarnCoinGame toy, int stars = 0)
    {
        var unsent = UnsentScores.BestOf(toy.Board);        // it may arrive while the board is read
        if (await BoardView.Read(toy.Board, MinigameLeaderboard.Most) is not { } board)
            return "";
        var levels = toy.LevelsOf(DataManager.Instance)?.Done;
        var before = levels ?? Math.Max((int)(board.Own?.Score ?? 0), unsent);
        var best = Math.Max(before, stars);
        var others = board.Best.Where(entry => !board.IsOwn(entry)).ToList();
        if (others.Where(entry => entry.Score >= before && entry.Score < best).MaxBy(entry => entry.Score) is { } passed)
            return LocalizationManager.Localize("Rival_Passed", Name(passed));
        return others.Where(entry => entry.Score > best).MinBy(entry => entry.Score) is { } next
            ? LocalizationManager.Localize(levels is null ? "Rival_Stars" : "Rival_Levels", best, Name(next), next.Score)
            : LocalizationManager.Localize("Rival_None", best);
    }

    /// <summary>Neighbours go by their first names.</summary>
    private static string Name(LeaderboardEntry entry) => PlayerId.IsTownsfolk(entry.PlayerId) ? entry.PlayerName.Split(' ')[0] : entry.PlayerName;
}
