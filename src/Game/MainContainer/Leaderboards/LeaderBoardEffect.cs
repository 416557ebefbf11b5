using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Who was fastest in a level.</summary>
public sealed class LeaderBoardEffect : BoardPage, IPage
{
    private int level;

    public static string Scene => "Shell/BestTimes";

    protected override string WhyNot => UnsentScores.Has(LevelBoards.NameOf(level)) ? "Board_Underway" : "Board_None";

    /// <param name="globalLevel">Global number.</param>
    public void ShowLeaderBoard(int globalLevel)
    {
        level = globalLevel;
        What!.Text = ChallengeFriends.NameOf(level);
    }

    protected override async Task<BoardView?> Read(bool onlyFriends)
    {
        await LevelBoards.Report(level, isSkipped: false);      // whoever signs in only now has a time, too
        return await BoardView.Read(LevelBoards.NameOf(level), onlyFriends: onlyFriends) is { } board
            ? board with { Best = [.. board.Best.Where(entry => LevelBoards.IsBelievable(entry.Score))] }
            : null;
    }

    protected override void ShowScore(PlayerRow row, double score) => row.Mark!.Text = UtilityClass.MillisecondsToHoursFormat((float)score);
}
