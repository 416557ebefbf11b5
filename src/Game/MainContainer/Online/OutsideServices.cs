using System.Collections.Concurrent;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// The services outside the game. Whoever starts the game puts them in; without one, the game goes on as if that service
/// could not be reached.
/// </summary>
public sealed class OutsideServices
{
    public INetwork Network { get; set; } = new NoNetwork();

    /// <summary>Where the device's clock is at home, as its system calls it.</summary>
    public string TimeZone { get; set; } = TimeZoneInfo.Local.Id;

    /// <summary>What this computer is called.</summary>
    public string Machine { get; set; } = Environment.MachineName;

    /// <summary>Sends every web request of the game.</summary>
    public HttpMessageHandler Web { get; set; } = new NoWeb();

    /// <summary>Seconds after which a content server that sends nothing more is left for the next one.</summary>
    public float ContentPatience { get; set; } = 20;

    /// <summary>Makes scenes that neither came with the game nor are offered by a server; none in a published game.</summary>
    public IBundleMaker? BundleMaker { get; set; }

    public IGameService GameService { get; set; } = new NoGameService();
    public IOnlineLeaderboards Leaderboards { get; set; } = new NoLeaderboards();
    public IDeviceNotices DeviceNotices { get; set; } = new NoDeviceNotices();
    public ISavedGames SavedGames { get; set; } = new NoSavedGames();
    public IConsentPlatform Consent { get; set; } = new NoConsent();
    public IStoreReview Review { get; set; } = new NoReview();
    public IAdverts Adverts { get; set; } = new NoAdverts();
    public IAnalytics Analytics { get; set; } = new NoAnalytics();
    public IShareSheet ShareSheet { get; set; } = new NoShareSheet();

    /// <summary>
    /// Opens an address in the system's browser or mail program. Call <see cref="Links.Open"/>, which looks at the
    /// address first. False when the system has none.
    /// </summary>
    public Func<Uri, bool> OpenLink { get; set; } = static _ => false;

    /// <summary>Puts a text on the system's clipboard; false when there is none.</summary>
    public Func<string, bool> CopyText { get; set; } = static _ => false;

    /// <summary>Friends' links that the player has followed to the game, before it began or while it runs. They may be added on any thread.</summary>
    public ConcurrentQueue<string> OpenedLinks { get; } = [];

    /// <summary>Those of the running game.</summary>
    public static OutsideServices Current => GameHost.Current.State<OutsideServices>();
}

public interface INetwork
{
    /// <summary>Whether the services could be reached. Asks the device, sends nothing.</summary>
    bool IsReachable { get; }

    /// <summary>Milliseconds to the network and back; none when no answer came.</summary>
    Task<int?> Ping();
}

/// <summary>The account that the platform keeps for the player.</summary>
public interface IGameService
{
    bool IsSignedIn { get; }

    /// <summary>Both are empty while nobody is signed in.</summary>
    string UserId => "";
    string UserName { get; }

    /// <summary>Lets the player sign in; false when he was refused or thought better of it.</summary>
    Task<bool> SignIn();

    /// <summary>A code that proves the signed-in player to another service, once. Empty when there is none.</summary>
    Task<string> RequestServerCode();

    /// <summary>Adds an achievement to the player's list there; false where there is no such list.</summary>
    Task<bool> ReportAchievement(string id) => Task.FromResult(false);
}

/// <summary>Leaderboards with an account of their own. Every failure is an exception with a message.</summary>
public interface IOnlineLeaderboards
{
    bool IsSignedIn { get; }
    Task SignIn(string gameServiceCode);
    Task SignInAnonymously();
    Task SetPlayerName(string name);

    /// <param name="metadata">Travels with the score, and comes back with its entry.</param>
    /// <returns>False when the board refuses it.</returns>
    Task<bool> AddScore(string board, double score, string metadata = "");

    /// <summary>The best on a board, the first one first.</summary>
    Task<IReadOnlyList<LeaderboardEntry>> GetScores(string board, int count = 10, bool onlyFriends = false);

    /// <summary>The player's own entry; null when he has none.</summary>
    Task<LeaderboardEntry?> GetPlayerScore(string board);
}

/// <param name="PlayerId">Empty for somebody who never met other players.</param>
/// <param name="Rank">Counted from 0.</param>
public sealed record LeaderboardEntry(string PlayerId, string PlayerName, int Rank, double Score, string Metadata = "");

/// <summary>Reaches the player while he looks at another window.</summary>
public interface IDeviceNotices
{
    /// <summary>False where the device has no way to.</summary>
    bool Post(string text);
}

/// <summary>Hands something to people outside the game, as far as the device can.</summary>
public interface IShareSheet
{
    /// <param name="picture">Goes with it, if there is one.</param>
    ShareResult Share(string subject, string text, SharedPicture? picture = null);
}

/// <param name="File">The name under which it is kept.</param>
/// <param name="Content">A PNG.</param>
public sealed record SharedPicture(string File, byte[] Content);

/// <summary>Where it is now.</summary>
[Flags]
public enum ShareResult { Nowhere = 0, OnClipboard = 1, AmongPictures = 2 }

public interface IAnalytics
{
    /// <param name="parameters">Texts and whole numbers.</param>
    void Send(string name, IReadOnlyList<(string Name, object Value)> parameters);
}
