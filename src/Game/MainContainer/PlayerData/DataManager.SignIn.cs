using System.Diagnostics.CodeAnalysis;
using UTF;

namespace Orvel_Kestrin;

// Accounts and leaderboards. A code of the platform's game service signs the player in to the online leaderboards.
public sealed partial class DataManager
{
    /// <summary>The player is signed in to both services.</summary>
    public Action? SignInCompleted;

    /// <summary>The rows of a leaderboard have arrived.</summary>
    public Action<bool>? LeaderBoardDataFetched;

    /// <summary>Lets the player sign in. A refusal ends it without a message.</summary>
    /// <param name="answer">Hears how it went.</param>
    public async void StartSignIn(Action<bool>? answer = null)
    {
        var isSignedIn = await Attempt("Signing in", OutsideServices.Current.GameService.SignIn);
        if (isSignedIn)
        {
            GooglePlaySaveManager.SaveGame();       // a new device has everything from here on
            await SignInWithServerCode();
        }
        answer?.Invoke(isSignedIn);
    }

    /// <summary>Signs in to the online leaderboards and tells whether that worked.</summary>
    public async void ServerCodeCallBack(Action<bool> answer) => answer(await SignInWithServerCode());

    /// <summary>Submits a time in milliseconds. The callback runs only once the board has it.</summary>
    public async void AddScore(int score, string board, Action added)
    {
        if (score > UtilityData.LEADERBOARD_REPORT_RESTRICT_VALUE && await Attempt("Adding the score", () => Submit(score, board)))
            added();
    }

    /// <summary>First page of a board; null when it can't be had.</summary>
    public async Task<IReadOnlyList<LeaderboardEntry>?> GetScoresPlayers(string board)
    {
        IReadOnlyList<LeaderboardEntry>? scores = null;
        await Attempt("Getting scores", async () =>
        {
            scores = await OutsideServices.Current.Leaderboards.GetScores(board);
            return true;
        });
        return scores;
    }

    /// <summary>The same for a player who never signed in.</summary>
    public async Task<IReadOnlyList<LeaderboardEntry>?> AnonymousSignInGetScore(string board)
    {
        var boards = OutsideServices.Current.Leaderboards;
        var isSignedIn = boards.IsSignedIn || await Attempt("Signing in anonymously", async () =>
        {
            await boards.SignInAnonymously();
            return true;
        });
        return isSignedIn ? await GetScoresPlayers(board) : null;
    }

    /// <summary>The player's own entry. It fails when there is none.</summary>
    public static Task<LeaderboardEntry> GetPlayerScore(string board) =>
        OutsideServices.Current.Leaderboards.GetPlayerScore(board);

    /// <summary>Start of the names of the current chapter's boards; a global level number follows.</summary>
    public string GetLeaderboardID() => GetLeaderboardID(gameData.CurrentLevelCategory);

    public static string GetLeaderboardID(EnumLevelCategory category) =>
        ChapterTable.Find(category) is { } chapter ? chapter.Key + "_Level_" : "";

    private async Task<bool> SignInWithServerCode()
    {
        var isSignedIn = await Attempt("Signing in to the leaderboards", async () =>
        {
            var code = await OutsideServices.Current.GameService.RequestServerCode();
            if (code is "")
                return false;
            UtilityData.Token = code;
            await OutsideServices.Current.Leaderboards.SignIn(code);
            return true;
        });
        if (isSignedIn)
            SignInCompleted?.Invoke();
        return isSignedIn;
    }

    private static async Task<bool> Submit(int score, string board)
    {
        var services = OutsideServices.Current;
        await services.Leaderboards.AddScore(board, score);
        if (services.GameService.IsSignedIn)
            await services.Leaderboards.SetPlayerName(services.GameService.UserName);
        return true;
    }

    [SuppressMessage("Design", "CA1031", Justification = "Each service has failures of its own, and none may end the game.")]
    internal async Task<bool> Attempt(string what, Func<Task<bool>> step)
    {
        var log = Host.Log;         // the object can be gone when the answer comes
        try
        {
            return await step();
        }
        catch (Exception error)
        {
            log.Warning($"{what} failed: {error.Message}");
            return false;
        }
    }
}
