using System.Globalization;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Times that their boards haven't got yet. They outlast the run.</summary>
internal static class UnsentScores
{
    private const string Setting = "unsent scores";

    private static SettingsStore Settings => GameHost.Current.Settings;

    /// <summary>The latest first.</summary>
    public static IReadOnlyList<(string Board, int Score)> All =>
    [
        .. Settings.GetText(Setting).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(entry => entry.Split('='))
            .Where(entry => entry.Length == 2 && int.TryParse(entry[1], out _)).Select(entry => (Uri.UnescapeDataString(entry[0]), int.Parse(entry[1], CultureInfo.InvariantCulture))),
    ];

    public static bool Has(string board) => All.Any(entry => entry.Board == board);

    /// <summary>0 for a board that misses none.</summary>
    public static int BestOf(string board) => All.FirstOrDefault(entry => entry.Board == board).Score;

    /// <summary>Of several for one board the best one stays.</summary>
    public static void Add(string board, int score)
    {
        var scores = All.Where(entry => entry.Board == board).Select(entry => entry.Score).Append(score);
        Keep([(board, MinigameLeaderboard.IsBoard(board) ? scores.Max() : scores.Min()), .. All.Where(entry => entry.Board != board)]);
    }

    public static void Remove(string board, int score) => Keep(All.Where(entry => entry != (board, score)));

    private static void Keep(IEnumerable<(string Board, int Score)> entries)
    {
        Settings.Set(Setting, string.Join(' ', entries.Select(entry => string.Create(CultureInfo.InvariantCulture, $"{Uri.EscapeDataString(entry.Board)}={entry.Score}"))));
        Settings.Save();
    }
}
