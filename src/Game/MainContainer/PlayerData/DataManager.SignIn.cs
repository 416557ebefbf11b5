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
        var isSignedIn = await SignIn();
        answer?.Invoke(isSignedIn);
        if (isSignedIn)
            await SendScores();
    }

    /// <summary>Whoever has a name among the neighbours of this computer is known here: nobody asks him to sign in, too.</summary>
    /// <returns>Whether he is known only now.</returns>
    public async Task<bool> SignInNeighbour()
    {
        if (Deployment.Keeper is not null || PellUserProfileManager.ChosenName is "" || OutsideServices.Current.GameService.IsSignedIn || !await SignIn())
            return false;
        await SendScores();
        return true;
    }

    private async Task<bool> SignIn()
    {
        var isSignedIn = await Attempt("Signing in", OutsideServices.Current.GameService.SignIn);
        if (isSignedIn)
        {
            GooglePlaySaveManager.SaveGame();       // a new device has everything from here on
            await SignInWithServerCode();
        }
        return isSignedIn;
    }

    /// <summary>Signs in to the online leaderboards and tells whether that worked.</summary>
    public async void ServerCodeCallBack(Action<bool> answer) => answer(await SignInWithServerCode());

    /// <summary>Submits a time in milliseconds. One that doesn't get there goes out later.</summary>
    public Task AddScore(int score, string board) => LevelBoards.IsBelievable(score) ? Deliver(score, board) : Task.CompletedTask;

    /// <summary>The same for a score of any kind.</summary>
    internal Task Deliver(int score, string board)
    {
        UnsentScores.Add(board, score);
        return OutsideServices.Current.GameService.IsSignedIn ? SendScores() : Task.CompletedTask;
    }

    /// <summary>The best on a board, the first one first; null when they can't be had.</summary>
    public Task<IReadOnlyList<LeaderboardEntry>?> GetScoresPlayers(string board, int count = 10, bool onlyFriends = false) =>
        Get<IReadOnlyList<LeaderboardEntry>>(async boards => [.. (await boards.GetScores(board, count, onlyFriends)).OrderBy(entry => entry.Rank)]);

    /// <summary>The same for a player who never signed in.</summary>
    public async Task<IReadOnlyList<LeaderboardEntry>?> AnonymousSignInGetScore(string board, int count = 10, bool onlyFriends = false)
    {
        var boards = OutsideServices.Current.Leaderboards;
        var isSignedIn = boards.IsSignedIn || await Attempt("Signing in anonymously", async () =>
        {
            await boards.SignInAnonymously();
            return true;
        });
        return isSignedIn ? await GetScoresPlayers(board, count, onlyFriends) : null;
    }

    /// <summary>The player's own entry; null when there is none, or when it can't be had.</summary>
    public Task<LeaderboardEntry?> GetPlayerScore(string board) => Get(boards => boards.GetPlayerScore(board));

    /// <summary>Start of the names of the current chapter's boards; the level's number within the chapter follows.</summary>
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

    private async Task<T?> Get<T>(Func<IOnlineLeaderboards, Task<T?>> question) where T : class
    {
        T? answer = null;
        await Attempt("Asking the leaderboards", async () =>
        {
            answer = await question(OutsideServices.Current.Leaderboards);
            return true;
        });
        return answer;
    }

    /// <summary>Sends what didn't get to the boards before.</summary>
    internal async Task SendScores()
    {
        foreach (var (board, score) in UnsentScores.All)
        {
            if (!await Submit(score, board))
                return;
        }
    }

    /// <returns>Whether others may get there.</returns>
    private Task<bool> Submit(int score, string board) => Attempt("Adding the score", async () =>
    {
        var services = OutsideServices.Current;
        if (!services.Leaderboards.IsSignedIn && !await SignInWithServerCode())
            return false;
        if (!await services.Leaderboards.AddScore(board, score, ScoreMetadata.Write(userData)))
            return await SignInWithServerCode();        // shows whether the score was refused or the player
        if (services.GameService.IsSignedIn && PellUserProfileManager.ChosenName is "")      // a chosen name the service knows, and forgets with the player
            await services.Leaderboards.SetPlayerName(PellUserProfileManager.ProposedName());
        UnsentScores.Remove(board, score);
        return true;
    });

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
