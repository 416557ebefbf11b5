using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// What differs between one installation of the game and another: addresses, keys and the switches of a store. A settings
/// file can replace any of it; the defaults need no server, since the game itself answers for <see cref="InsideHost"/>.
/// </summary>
public sealed class Deployment
{
    /// <summary>Requests to this host never leave the program.</summary>
    public const string InsideHost = "brindle-cove.internal";

    private const string Inside = $"http://{InsideHost}";
    private const string Website = "https://brindle-cove.example";

    // Saves: chosen once. Another key or vector makes every earlier save unreadable.
    public string SaveKey = "6a81d6d26f51e69238efe32081533826";
    public string SaveVector = "9913dcb54071d75a8a39b856c9002b25";

    // Share links: the key is the vector too, since links made by older versions must stay readable.
    public string ShareKey = "8316402759318264";

    // Services
    public string Backend = Inside;             // docs/services.md says what it must answer
    public string Account = "";                 // the player's ticket there; inside the game his name does
    public string PushRelay = Inside + "/hollowmere/push.php";
    public string Analytics = Inside;
    public string ServerClock = Inside + "/kestrinworks/Timer.php?";
    public string Location = Inside + "/json";
    public string Updates = Inside + "/updates";
    public string Promotion = Inside + "/news";
    public string AlternatePromotion = "";
    public string AdvertProbe = Inside + "/adverts";
    public string PingTarget = "";              // none: the speed of the line is not tested
    public string ContentServer = Inside + "/orvel";
    public string AlternateContentServer = Inside + "/alternate";
    public string RegionalContentServer = Inside + "/orvel-regional";
    public string RegionalAlternateContentServer = Inside + "/alternate-regional";
    public ChapterServers[] ChapterServers = [];        // for chapters that lie elsewhere

    // For those who make levels: fetches the first chapter and logs how it went, or opens a scene out of a bundle that no server lists
    public bool ProbesDownloads;
    public string SingleBundle = "", SingleBundleScene = "";

    // Toys by their numbers that come as single files, whether a catalog lists them or not
    public int[] SingleToys = [];

    // Pages that open in the browser; without an address, the game shows one of its own
    public string PrivacyPolicy = "";
    public string TermsAndConditions = "";

    // Mails from players; without an address, the game doesn't offer them
    public string Support = "";
    public string[] SupportCopies = [];

    // Other pages that open in the browser; without an address, no button leads there
    public string MoreGames = "";
    public string RateUs = "";
    public string Facebook = "";
    public string Instagram = "";
    public string Twitter = "";
    public string WhatsApp = "";
    public string WhatsAppChannel = "";

    // The same for those that friends send each other, and for videos
    public string OtherGame = Website + "/games/hollowmere";
    public string Referral = Website + "/commonrefferal?gameid=brindlecove&referrer=";
    public string AddFriends = Website + "/friends?addfriends=";
    public string Walkthroughs = Website + "/walkthroughs";
    public string RegionalWalkthroughs = Website + "/regional-walkthroughs";

    // The page of the game, and that which friends send each other, in the second store
    public string SecondStorePage = "";
    public string SecondStoreReferral = Website + "/second-store?referrerId=";

    // Switches of a store
    public bool IsSecondStoreBuild = true;      // no sign-in at the start, no review or update inside the game
    public bool IsThirdStoreBuild = true;       // no rate-us button among the settings
    public bool HasCustomAnalytics;
    public bool HasAdverts;                     // players are asked for their consent first

    // Toys by their numbers. Without any, players never hear of lives and play time
    public int[] LifeToys = [];                 // a lost try takes a life; each day there are five
    public int[] TimedToys = [];                // together they can be played for 45 minutes a day

    /// <summary>
    /// Takes over what a settings file names, and keeps the defaults for the rest. A missing file changes nothing.
    /// </summary>
    /// <exception cref="IncompleteGameException">The file is damaged. Going on would use the wrong server, or the wrong key for
    /// saves.</exception>
    public static void Load(string file)
    {
        if (!File.Exists(file))
            return;
        try
        {
            Current = RecordJson.Read<Deployment>(File.ReadAllBytes(file)) ?? throw new FormatException("It is empty.");
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            throw new IncompleteGameException($"{file} can't be read.", error);
        }
    }

    /// <summary>Whether the program answers for an address itself.</summary>
    public static bool IsInside(string address) => address.Contains(InsideHost, StringComparison.Ordinal);

    /// <summary>The host that keeps what players share; none when all of it stays on this computer.</summary>
    public static string? Keeper => IsInside(Current.Backend) ? null : new Uri(Current.Backend).Host;

    /// <summary>That of the running game.</summary>
    public static Deployment Current
    {
        get => GameHost.Current.State<Holder>().Value;
        set => GameHost.Current.State<Holder>().Value = value;
    }

    private sealed class Holder
    {
        public Deployment Value = new();
    }
}

/// <summary>The content servers of one chapter. Where one isn't named, that of all chapters counts.</summary>
public sealed class ChapterServers
{
    public string Chapter = "";                 // such as "Pell2"
    public string ContentServer = "", AlternateContentServer = "", RegionalContentServer = "", RegionalAlternateContentServer = "";
}
