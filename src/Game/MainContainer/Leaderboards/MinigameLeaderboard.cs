using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Who has come furthest in a toy: by the levels that he has won, or by the stars of his best run where there are no levels.</summary>
public sealed class MinigameLeaderboard : BoardPage, IPage
{
    /// <summary>Entries on a page: here all can be seen.</summary>
    internal const int Most = 250;

    private EarnCoinGame game = EarnCoinGame.All[0];

    public static string Scene => "Shell/ToyBoard";

    /// <summary>Whether a board is that of a toy. There the highest score is the best.</summary>
    public static bool IsBoard(string name) => name.EndsWith("_MiniGame", StringComparison.Ordinal);

    /// <summary>Tells the board of a toy how far the player is, as soon as he is signed in.</summary>
    /// <param name="stars">Those of his latest run.</param>
    public static async Task Report(EarnCoinGame? game, int stars = 0)
    {
        var score = game is { IsEndless: true } ? stars : game?.LevelsOf(Data)?.Done;
        if (score > 0)
            await Data.Deliver(score.Value, game!.Board);
    }

    public void ShowToy(EarnCoinGame toy)
    {
        game = toy;
        What!.Text = LocalizationManager.Localize(toy.Title);
    }

    protected override async Task<BoardView?> Read(bool onlyFriends)
    {
        await Report(game);
        return await BoardView.Read(game.Board, Most, onlyFriends);
    }

    protected override void ShowScore(PlayerRow row, double score)
    {
        if (game.LevelsOf(Data) is var (_, all))
            row.Mark!.Text = $"{score:0}/{all}";
        else
            row.ShowWorth(Things.Star, (int)score);
    }
}
