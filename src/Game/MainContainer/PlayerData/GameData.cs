namespace Orvel_Kestrin;

/// <summary>
/// The shell's main record: the player's wallet, settings, timers and everything else that lasts but the level table.
/// </summary>
/// <remarks>
/// Names and order of the fields are the file format, shared with the copies in the cloud. So fields that nothing reads
/// any more stay, and new ones come last. What only one page or switch remembers is a key of <see cref="BrindleCove.Engine.SettingsStore"/>.
/// </remarks>
public sealed class GameData
{
    public int CurrentLevel = 1;    // global number of the level being played or chosen last
    public int GoldCoinCount;
    public int SilverCoinCount;
    public int SilverKeyCount;
    public int HintCount = 10;
    public int SkipCount = 1;
    public int VideoCount = 1;
    public int KeyCount;    // gold keys: they unlock levels
    public float MusicVolume = 1;
    public float SFXVolume = 1;
    public bool IsVoiceOverOn = true;
    public bool NeedHintConfirmation;
    public int TotalStarCount;
    public int RewardedAdID;    // what the advert being shown will pay
    public EnumLevelCategory CurrentLevelCategory;
    public int VideoCountAdsWatchCount = 4;    // adverts to watch before the next walkthrough videos
    public string PiggyBankFreeReward1 = "000000";    // one digit for each reward: 1 once collected
    public bool EarnCoinsP3OnceCompleted;
    public bool EarnCoinsP4OnceCompleted;
    public int FreeSpinCount = 5;
    public int FreeSpinIndex;
    public PellTimeSpan FreeSpinTimeSpan = new();    // server time at which the free spins ran out
    public int random;
    public int watchAds;
    public int effectSound = 1;
    public int currentLanguage;    // a value of Languages plus one; 0 before the first start has chosen English
    public int startLanguage;    // 1 once the language page was shown
    public string currentLang = "ENGLISH";    // name of the value of Languages
    public int isPlayerInLevel;    // 1 while a level is open
    public int noNeedHintConfirmation;    // 1: the box "don't ask again" is ticked
    public int percentageOfPlayingLevel;
    public int rateUs;    // 1 once the player went to rate the game
    public int popUpId;
    public string ReferralLink = "";
    public int _numTotalLevels = 75;
    public int _numTotalLanguage = 25;
    public int lastLevelCompletedTime;    // whole seconds
    public int[] playerBestLevelCompletionTime = new int[75];    // nothing reads it: see bestTimeCompletions
    public int currentlyPlayingLevel;
    public int[] levelState = new int[75];    // by global level; the level table holds the progress that counts
    public int[] levelCompleted = new int[75];    // likewise
    public string uniqueRedeemId = "";
    public int referred;
    public List<string> usedRedeemCode = [];
    public float musicMover = 1;    // where the switches of the settings page stand
    public float soundMover = 1;
    public int isXmlDownloaded;
    public string promotionCondition = "000";    // three digits from the promotion list
    public string promotionLevelCompletion = "000";
    public int[] promotionLvlCompletion = new int[2];
    public int numOfTimeAppClose = 3;
    public int promotionappClose;
    public int promotionNormallyGoToLevel;
    public string linkText = "";
    public DateTime[] TimerStart = new DateTime[2];    // by DAILYPUZZLE and DAILYREWARD, as the next two
    public DateTime[] TimerEnd = new DateTime[2];
    public bool[] inprogress = new bool[2];
    public int DAILYPUZZLE;
    public int DAILYREWARD = 1;
    public int[] stars = new int[75];    // likewise
    public bool ischeckUpdate;
    public int LevelId;
    public int loadingPageId;    // how the loading page was opened last
    public int congratulationPageId;    // how the level ended: a value of LevelEnd
    public int currentLevelForPurchase;    // global number of the level that a question is about
    public int ONE_LEVEL_KEYS_ID = 1;
    public int ONE_LEVEL_KEYS = 1;
    public int DAILY_REWARD_KEYS = 5;
    public bool isFirstDailyReward;
    public bool isVoiceOver = true;
    public bool isGamePaused;
    public int newsVersionXml = 1;
    public int comingSoon = 15;
    public int[] coinsSpent = new int[75];
    public int DailyPuzzleVersion = 1;
    public bool DailyPuzzleVersionBool;
    public int dailyPuzzleState;
    public int[] dailyPuzzlePaidHint = new int[7];
    public bool firstTimeLogin;
    public bool updateChecker_1;
    public bool referralCreated;
    public List<string> savepromocode = [];
    public string newPromoCode = "";
    public int firstTimeNoAds;
    public int newPromotionIndex;
    public string referralGiveCoinsID = "";
    public bool isReferred;
    public bool isConsentFormShown;
    public int newPromotionScenario;
    public int newPromotionScenarioCompleted;
    public int afterfirstdayScenarioAppOpenClose;
    public int appOpenClose;
    public int appExit;
    public string firstDayTime = "";
    public string secondDayTime = "";
    public int currentScenarioGameID;
    public int isIdAddedInDatabase;
    public int isShared;
    public int[] currentint = new int[ChapterTable.TotalLevels];    // by global level: content version seen last
    public bool IsOldUsers;    // the first start has chosen a language
    public int dailyPuzzleStage;
    public int dailyPuzzleStage1;
    public int dailyPuzzleStage2;
    public int dailyPuzzleStage3;
    public bool AlreadyPlayed;    // from the first start on: the player may be asked for a difficulty
    public bool IsDifficultSelected;
    public bool DifficultBeginner;
    public bool DifficultyExpert;
    public bool[] LevelGlitterSave = new bool[2000];    // by global level: glitter bought
    public bool IsglitterFreeOpenedOnFirstFile;
    public bool EarnCoinsP2OnceCompleted;
    public MemoryGameTimeData easyMemoryGameTimeData = new();
    public LifeLeft lifeLeftBallShooterGame = new();
    public PellCommonTimeSpan FreeSpinWheelTimeSpan = new();
    public EarnedCoinsLevelCompleteCheck earnedCoinsLevelCompleteCheck = new();
    public BestTimeCompletion?[] bestTimeCompletions = new BestTimeCompletion?[ChapterTable.TotalLevels];    // by global level
    public PellTimeSpanOneDayOffer DailyGiftOffer = new();
    public bool IsNeedToLoadAds;    // an advert was asked for while none was ready
    public bool OneTimeRefferalCheck;
    public bool FirstTimeInstallRefferal;
    public bool DownloadedThroughReferral;
    public bool IsUserShareThroughLink;
    public int InstallThroughLink;    // 0 no referral, 1 installed by a link, 2 the friend who sent it is rewarded
    public string referredPerson = "";    // invitation in a link that an older version followed: see followedLinks
    public int[] FirstTimeTaskShown = new int[2000];    // by global level number itself: 1 once the first task was shown
    public AchievementData achievementData = new();
    public bool cheated;    // the device clock was turned back
    public bool[] ChaperFirstTimeEntry = new bool[2000];
    public bool chapterNewPlayer;
    public List<int> LevelsCompleted = [];    // global levels whose first completion was reported
    public bool OneTimeRecommendedPopUp;
    public bool FreeSpinBought;    // an advert has paid a spin
    public List<int> LevelsUnlocked = [];
    public int adsWatchedCount;
    public int adsWatchedState;    // hundreds of adverts already reported
    public bool LoginDontShowAgainValue;
    public bool IsUserAddedToDB;
    public List<int> CategoryRateUsShown = [];
    public List<RatingData> ratingsData = [];
    public EnumLevelCategory TempCurrentLevelCategory;
    public int previousCompletedLevel;
    public EnumLevelCategory previousLevelCategory;
    public List<LevelFolder> levelAndFolders = [];    // where the content cache keeps each level
    public List<int> CompletedLevels = [];    // global levels whose files may go; repeats are kept
    public int referredCount;
    public int dailyrewardCount;
    public bool isInRussia;
    public bool PrivacyPolicyAccepted;
    public RatingValues ratingValues = new();
    public int PlayerSessionCount;
    public int sortState;    // chapters: 0 new to old, 1 expert first, 2 beginner first, 3 old to new
    public string referredPlayerId = "";    // who sent that link
    public bool submited;    // the player database has heard of it
    public List<MiniGamesData> miniGames = [];
    public List<LevelCompletionData> AllCompletedLevels = [];    // in the order of their best times, the latest last
    public MiniGamesData? LastCompletedMinigame;
    public MiniGameLevelData miniLevelData = new();
    public int MiniGameIndex = -1;    // chosen last in the hub; -1 none
    public GamePromotion gamePromotion = new();
    public bool OneTimeReferralCheck;
    public List<int> DownloadingPellChapters = [];
    public List<int> DownloadedPellChapters = [];
    public List<int> DownloadingPellLevels = [];
    public List<int> DownloadedPellLevels = [];
    public bool DontShowDownloadChapterPanel;
    public bool DontShowDeleteChapterPanel;
    public bool DontShowDownloadLevelPanel;
    public bool DontShowDeleteLevelPanel;
    public bool CanShowRateUs;
    public bool DontShowMiniGame;
    public bool StartingWelcomeBonusClaimed;
    public bool FirstCallForAnalytics;
    public GamePromotion gamePromotionWithOutNewReleaseGift = new();
    public int currentNewReleaseIndexGift;
    public GamePromotion newAdvancedGamePromotion = new();
    public int newAdvancedGamePromotionID;
    public GamePromotion newAdvancedGamePromotionDailyGift = new();
    public GamePromotion newAdvancedGamePromotionOnlyNewReleaseDailyGift = new();
    public bool glitterConfirmation = true;    // show the glitter where it was bought
    public bool FirstInstallRecord;
    public bool IsDifficultOfferUsed;
    public int levelEndKeys;    // earned by finished levels, not taken yet
    public int levelEndCoins;    // likewise
    public DailyGiftProgress dailyGift = new();
    public int SpinCount;    // turns of the shop's wheel
    public int owedReward;    // an advert was watched to its end and has not paid yet: as RewardedAdID
    public List<string> takenPost = [];    // ids of documents of other players that have paid, the latest last
    public List<UnsentGift> unsentGifts = [];    // taken from the purse, and perhaps not at the service yet
    public int referralCoins;    // friends who came by the player's link have earned them; paid, but he hasn't heard of it yet
    public ChallengeData referredRace = new();    // what that link asks the player to beat; level 0 for none
    public List<RaceClaim> raceClaims = [];    // the service may have settled them, but they haven't paid yet
    public PigPurse pigPurse = new();
    public int countersMet;    // a bit for each StorePageID whose counter the player has seen, and been told what it is for
    public List<DeviceStars> wonStars = [];    // the part of TotalStarCount that no level shows, as it was when device and copy last met
    public string saveId = "";    // tells this record from all others that its account meets: see SaveId, as for the next one
    public string saveHome = "";
    public List<string> metAccounts = [];    // accounts elsewhere whose copies this record has met
    public List<FollowedLink> followedLinks = [];    // friends' links that the service hasn't heard of yet
    public List<DevicePurse> purses = [];    // what each device had when it last met the copy, the latest last
}
