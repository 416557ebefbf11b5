using BrindleCove.Engine;
using Orvel_Kestrin;

namespace UTF;

// What pages share while the game runs. Nothing of it is saved: each start begins with these values.
public static partial class UtilityData
{
    private sealed class RunState
    {
        public bool isStart, MainMenuAnimShown, brightnessCheck, storePageOpen, InMinigame, isEarnedPuzzleLoaded, SetPortrait;
        public bool onTimeShowInviteFriends, LoginShowPopUp, LeaderboardTesting, bIsStartOrderDone, isInRussia, inappUpdate;
        public bool isLoading;
        public int mainMenuId, newDownload, analyticsInstantiated, WatchAdTimesCount, dailyPuzzleState, LEVEL_SKIPED, bIsAdmin;
        public int bADBlockDetected = -1, FREE_SPIN_COUNT = 5, LEVEL_END_REWARD_VALUE = 1, REFERRAL_GIVE_COINS, promocodeCoins = 50;
        public int GameIDPromotionGift;
        public string currentPuzzleName = "", Token = "", NotificationType = "", jsonResponseIpApi = "", checkNewReleaseOrBetaRelease = "2";
        public string currentGameName = "hollowmere", defaultPromotionImgUrl = Deployment.Current.OtherGame;
        public string currentFullPromotionLink = Deployment.Current.OtherGame;
        public string currentFullPromotionLinkCongratualtionPage = Deployment.Current.OtherGame;
        public StorePageID StorePageID;
        public EnumLevelCategory CurrentCategory;
        public FullPromotionType defaultFullPromotionType = FullPromotionType.NewReleaseGame;
        public FullPromotionType currentFullPromotionType = FullPromotionType.RecommendedGame;
    }

    private static RunState Run => GameHost.Current.State<RunState>();

    /// <summary>The main menu was shown in this run.</summary>
    public static ref bool isStart => ref Run.isStart;
    public static ref bool MainMenuAnimShown => ref Run.MainMenuAnimShown;

    /// <summary>The main menu owes the player a hint about a dark screen.</summary>
    public static ref bool brightnessCheck => ref Run.brightnessCheck;

    /// <summary>1: the main menu opens the level selection at once.</summary>
    public static ref int mainMenuId => ref Run.mainMenuId;

    /// <summary>The loading page is opening a level or a game.</summary>
    public static ref bool isLoading => ref Run.isLoading;

    /// <summary>The tab that the next opening of the store shows.</summary>
    public static ref StorePageID StorePageID => ref Run.StorePageID;
    public static ref bool storePageOpen => ref Run.storePageOpen;

    /// <summary>The chapter that each start makes the current one.</summary>
    public static ref EnumLevelCategory CurrentCategory => ref Run.CurrentCategory;

    /// <summary>Free spins a day.</summary>
    public static ref int FREE_SPIN_COUNT => ref Run.FREE_SPIN_COUNT;

    /// <summary>Gold keys paid at the end of a level.</summary>
    public static ref int LEVEL_END_REWARD_VALUE => ref Run.LEVEL_END_REWARD_VALUE;

    /// <summary>1 after a level was skipped, for the leaderboard pages.</summary>
    public static ref int LEVEL_SKIPED => ref Run.LEVEL_SKIPED;

    /// <summary>Coins or skips that were missing when last asked for.</summary>
    public static ref int WatchAdTimesCount => ref Run.WatchAdTimesCount;

    /// <summary>1 once events can be sent; before that they are dropped.</summary>
    public static ref int analyticsInstantiated => ref Run.analyticsInstantiated;

    // The earn-coin game being played
    public static ref string currentPuzzleName => ref Run.currentPuzzleName;
    public static ref int dailyPuzzleState => ref Run.dailyPuzzleState;
    public static ref bool isEarnedPuzzleLoaded => ref Run.isEarnedPuzzleLoaded;
    public static ref bool InMinigame => ref Run.InMinigame;
    public static ref bool SetPortrait => ref Run.SetPortrait;

    // The player and his friends
    /// <summary>The game service's last access code.</summary>
    public static ref string Token => ref Run.Token;
    public static ref bool LoginShowPopUp => ref Run.LoginShowPopUp;
    public static ref bool LeaderboardTesting => ref Run.LeaderboardTesting;
    public static ref bool onTimeShowInviteFriends => ref Run.onTimeShowInviteFriends;
    public static ref int REFERRAL_GIVE_COINS => ref Run.REFERRAL_GIVE_COINS;

    /// <summary>Kind of the push message that opened the game.</summary>
    public static ref string NotificationType => ref Run.NotificationType;
    public static ref int bIsAdmin => ref Run.bIsAdmin;

    public static ref bool bIsStartOrderDone => ref Run.bIsStartOrderDone;
    public static ref bool inappUpdate => ref Run.inappUpdate;

    // What the checks at the start found
    /// <summary>-1 not known yet, 0 adverts get through, 1 blocked.</summary>
    public static ref int bADBlockDetected => ref Run.bADBlockDetected;
    public static ref bool isInRussia => ref Run.isInRussia;

    /// <summary>Answer of the location service.</summary>
    public static ref string jsonResponseIpApi => ref Run.jsonResponseIpApi;

    // Promotion of other games
    /// <summary>1: a new promotion list arrived, so kept pictures must be fetched again.</summary>
    public static ref int newDownload => ref Run.newDownload;
    public static ref string checkNewReleaseOrBetaRelease => ref Run.checkNewReleaseOrBetaRelease;
    public static ref int promocodeCoins => ref Run.promocodeCoins;
    public static ref string currentGameName => ref Run.currentGameName;
    public static ref string defaultPromotionImgUrl => ref Run.defaultPromotionImgUrl;
    public static ref string currentFullPromotionLink => ref Run.currentFullPromotionLink;
    public static ref string currentFullPromotionLinkCongratualtionPage => ref Run.currentFullPromotionLinkCongratualtionPage;
    public static ref FullPromotionType defaultFullPromotionType => ref Run.defaultFullPromotionType;
    public static ref FullPromotionType currentFullPromotionType => ref Run.currentFullPromotionType;
    public static ref int GameIDPromotionGift => ref Run.GameIDPromotionGift;
}
