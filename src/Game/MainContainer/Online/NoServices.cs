/*
 * Lets the game run without outside services: OutsideServices starts out with these objects, so
 * callers need no null checks, until whoever starts the game assigns others. They answer at once
 * and send nothing. Some members return a value that means "no", some tasks complete without
 * effect, and others come back already failed, so that the exception appears on awaiting and not
 * at the call.
 */
namespace Orvel_Kestrin;

// What the game has when nobody gave it a service: everything answers "not available".

internal sealed class NoNetwork : INetwork
{
    public bool IsReachable => false;
    /// <summary>
    /// Null means that no answer came; 0 would read as a very fast network.
    /// </summary>
    public Task<int?> Ping() => Task.FromResult<int?>(null);
}

/// <summary>
/// Fails with the exception that HttpClient also uses for a failed connection, so one handler
/// covers both cases.
/// </summary>
internal sealed class NoWeb : HttpMessageHandler
{
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        Task.FromException<HttpResponseMessage>(new HttpRequestException("There is no network."));
}

/// <summary>
/// UserId and ReportAchievement are absent because the interface's own defaults, empty and false,
/// already fit.
/// </summary>
internal sealed class NoGameService : IGameService
{
    public bool IsSignedIn => false;
    public string UserName => "";
    public Task<bool> SignIn() => Task.FromResult(false);
    public Task<string> RequestServerCode() => Task.FromResult("");
}

internal sealed class NoLeaderboards : IOnlineLeaderboards
{
    private static readonly Exception Missing = new InvalidOperationException("There are no online leaderboards.");

    public bool IsSignedIn => false;
    public Task SignIn(string gameServiceCode) => Task.FromException(Missing);
    public Task SignInAnonymously() => Task.FromException(Missing);
    public Task SetPlayerName(string name) => Task.FromException(Missing);
    /// <summary>
    /// Fails instead of returning false, which would mean that the board had refused the score.
    /// </summary>
    public Task<bool> AddScore(string board, double score, string metadata = "") => Task.FromException<bool>(Missing);
    public Task<IReadOnlyList<LeaderboardEntry>> GetScores(string board, int count = 10, bool onlyFriends = false) =>
        Task.FromException<IReadOnlyList<LeaderboardEntry>>(Missing);
    /// <summary>
    /// Null would say that the player has no entry yet, so this fails too.
    /// </summary>
    public Task<LeaderboardEntry?> GetPlayerScore(string board) => Task.FromException<LeaderboardEntry?>(Missing);
}

internal sealed class NoDeviceNotices : IDeviceNotices
{
    public bool Post(string text) => false;
}

internal sealed class NoSavedGames : ISavedGames
{
    private static readonly Exception Missing = new InvalidOperationException("Nothing is kept outside this device.");

    /// <summary>
    /// An empty text could pass for a saved game; the failure can't.
    /// </summary>
    public Task<string> Read(string name) => Task.FromException<string>(Missing);
    public Task Write(string name, string text) => Task.FromException(Missing);
}

internal sealed class NoConsent : IConsentPlatform
{
    public ConsentStatus Status => ConsentStatus.NotRequired;
    public bool IsFormAvailable => false;
    public Task Update() => Task.CompletedTask;
    public Task<IConsentForm> LoadForm() => Task.FromException<IConsentForm>(new InvalidOperationException("There is no form."));
}

internal sealed class NoReview : IStoreReview
{
    public Task Request() => Task.CompletedTask;
}

internal sealed class NoAdverts : IAdverts
{
    public void Initialize() { }
    /// <summary>
    /// Completes without calling watched, so whatever the caller does there, such as paying a
    /// reward, doesn't happen.
    /// </summary>
    public Task Watch(Action watched) => Task.CompletedTask;
}

internal sealed class NoShareSheet : IShareSheet
{
    /// <summary>
    /// Nowhere is 0, so a test for either of the other flags fails.
    /// </summary>
    public ShareResult Share(string subject, string text, SharedPicture? picture = null) => ShareResult.Nowhere;
}

internal sealed class NoAnalytics : IAnalytics
{
    public void Send(string name, IReadOnlyList<(string Name, object Value)> parameters) { }
}
