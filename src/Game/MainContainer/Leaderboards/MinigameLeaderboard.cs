using System.Text;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Who has come furthest in a toy.</summary>
public sealed class MinigameLeaderboard : BoardPage, IPage
{
    /// <summary>Entries on a page: here all can be seen.</summary>
    private const int Most = 250;

    private EarnCoinGame game = EarnCoinGame.All[0];

    /// <summary>How a player looks, sent along with his score.</summary>
    public sealed class ScoreMetadata
    {
        public int playerAvatar;
        public string country = "";
    }

    public static string Scene => "Shell/ToyBoard";

    /// <summary>Tells the board of a toy how far the player is. Who couldn't do so now does it next time.</summary>
    public static async Task Report(EarnCoinGame? game)
    {
        if (game?.LevelsOf(Data) is var (done, _) && done > 0 && OutsideServices.Current.GameService.IsSignedIn)
            await AddScoreWithMetadata(game.Board, done);
    }

    public static Task AddScoreWithMetadata(string board, int score)
    {
        var user = Data.userData;
        return Data.Submit(score, board, Encoding.UTF8.GetString(RecordJson.Write(new ScoreMetadata
        {
            playerAvatar = user.PlayerUserImage,
            country = user.PlayerCountryVisibility == 1 ? user.PlayerCountry : "",
        })));
    }

    /// <summary>Null for a score that came without, or with something else.</summary>
    public static ScoreMetadata? GetScoreMetadata(string metadata)
    {
        try
        {
            return metadata is "" ? null : RecordJson.Read<ScoreMetadata>(Encoding.UTF8.GetBytes(metadata));
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>Who stands on a board. He looks as he did then, until the service tells how he looks now.</summary>
    public static PlayerRecord ToPlayer(LeaderboardEntry entry) =>
        PlayerRecord.Hearsay(entry.PlayerId, entry.PlayerName) with
        {
            Avatar = GetScoreMetadata(entry.Metadata)?.playerAvatar ?? 0,
            Country = GetScoreMetadata(entry.Metadata)?.country ?? "",
        };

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

    protected override string Write(double score) => $"{score:0}/{game.LevelsOf(Data)?.Of}";
}
