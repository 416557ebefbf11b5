namespace Orvel_Kestrin;

// The small records inside GameData. Names and order of their fields are a part of its file format.

/// <summary>Times of one level, in seconds.</summary>
public sealed class BestTimeCompletion
{
    public bool initialCheck;           // a time was recorded
    public int bestTimeCompletion;
    public int lastTimeCompletion;
}

public sealed class LevelCompletionData
{
    public int LevelNo;
    public int LevelTime;
}

/// <summary>A digit for each chapter: the stars that the player gave it, or 0.</summary>
public sealed class RatingValues
{
    public const int BandSize = 50;

    public string rating_1_50 = "", rating_51_100 = "", rating_101_150 = "";

    /// <summary>The text in which a chapter has its digit.</summary>
    public ref string Band(int chapter)
    {
        switch (chapter / BandSize)
        {
            case 0: return ref rating_1_50;
            case 1: return ref rating_51_100;
            default: return ref rating_101_150;
        }
    }
}

public sealed class RatingData
{
    public int Chapter;
    public int StarCount;
}

/// <summary>Where the content cache keeps a level.</summary>
public sealed class LevelFolder
{
    public int Level;
    public string Folder = "";
}

public sealed class AchievementData
{
    public bool[] allAchievements = new bool[5000];
    public PellTimeSpanInit SingleDayCheckPell6 = new();
    public List<int> SingleDayAddedLevels = [];
    public int SingleDayCount;
    public int DayCountDailyReward;
    public int FreeSpinWheelCount;
    public int SilverCoinCount;
    public int InviteFriendsCount;
    public int SpecialConditionForAchievement_26;
    public int SpecialConditionForAchievement_37;
    public int WishCount;                       // wishes of friends that were granted
    public int PurseCount;                      // silver from the piggy bank
}

/// <summary>What was taken of the daily gift since it came.</summary>
public sealed class DailyGiftProgress
{
    public int[] Collected = new int[4];    // by kind of gift: steps that were taken
    public int[] Opened = new int[4];       // likewise: what the present held
    public int[] Watched = new int[4];      // likewise: adverts watched for the next step
    public bool IsGoldTripled;              // an advert has paid the rest of the free gold
    public bool HasMysteryBox;              // a week of gifts has brought it; it waits as long as it must
    public int ParcelsOpened;               // of those that lie beside the box
    public int Asked;                       // the kind for which the player watches an advert
}

public enum FullPromotionType { LatestGame, NewReleaseGame, RecommendedGame, TrendingGame }

/// <summary>How far one promotion list has turned.</summary>
public sealed class GamePromotion
{
    public FullPromotionType currentType;
    public int currentIndexLatestGame;
    public int currentIndexNewReleaseGame;
    public int currentIndexRecommendedGame;
    public int currentIndexTrendingGame;
}
