using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Sees what players do and gives them the achievements of <see cref="AchievementTable"/>, each of them once.</summary>
public sealed partial class AchievementManager : Persistent<AchievementManager>
{
    public const int FastMinutes = 45;

    /// <summary>The names under which a game service lists them.</summary>
    public static IReadOnlyList<string> acheivementIds { get; } =
    [
        .. AchievementTable.All.GroupBy(achievement => achievement.Chapter).SelectMany(group =>
            group.Select((_, i) => $"{(group.Key is { } chapter ? ChapterTable.All[(int)chapter].Key : "COMMON")}_Achiv_{i + 1}")),
    ];

    private static DataManager Data => DataManager.Instance;
    private static GameData Game => Data.gameData;
    private static AchievementData Record => Game.achievementData;

    public static bool Has(Achievement achievement) => Record.allAchievements[achievement.Id];

    public void UnlockAcheivementById(int id)
    {
        if (Record.allAchievements[id])
            return;
        Record.allAchievements[id] = true;
        Data.SaveGameData();
        UnlockAchievement(acheivementIds[id]);
        Data.AchievementUnlocked?.Invoke(id);
    }

    /// <summary>Tells the game service, if the player has an account there.</summary>
    public void UnlockAchievement(string acheivementId)
    {
        if (OutsideServices.Current.GameService is { IsSignedIn: true } service)
            _ = Data.Attempt("Reporting an achievement", () => service.ReportAchievement(acheivementId));
    }

    /// <summary>A level was finished and has been recorded.</summary>
    public void LevelFinished()
    {
        CheckLevel(Game.CurrentLevelCategory);
        CheckChapter(Game.CurrentLevelCategory);
        AchievementPell7_11();
        Check(AchievementKind.Stars);
    }

    /// <summary>A level opens.</summary>
    public void LevelOpened() => CheckChapter(Game.CurrentLevelCategory);

    /// <summary>A level reports a deed. Some must be done in several levels.</summary>
    public void Report(int id)
    {
        var times = id switch
        {
            25 => ++Record.SpecialConditionForAchievement_26,
            36 => ++Record.SpecialConditionForAchievement_37,
            _ => 1,
        };
        if (AchievementTable.All[id] is not { Kind: AchievementKind.Deed } deed || times >= deed.Goal)
            UnlockAcheivementById(id);
    }

    public static bool IsWithin45Minutes(int seconds) => seconds <= FastMinutes * 60;

    public static bool IsSameDay(PellTimeSpan one, PellTimeSpan other) => (one.Year, one.Month, one.Date) == (other.Year, other.Month, other.Date);

    public static bool isAllUnlockedLevels(int[] levelStates, int totalLevels) => levelStates.Count(state => state != UtilityData.LOCK_STATE) == totalLevels;

    protected override void InstanceCreated() => Data.AchievementUnlocked += ShowAchievementPopUp;

    protected override void InstanceDestroyed()
    {
        if (BaseDataManager.Instance is DataManager data)
            data.AchievementUnlocked -= ShowAchievementPopUp;
    }

    private void CheckLevel(EnumLevelCategory chapter)
    {
        if (Game.CurrentLevelCategory != chapter)
            return;
        var level = UtilityClass.GetCurrentLevelNumberFromCategory(chapter, Game.CurrentLevel);
        foreach (var achievement in AchievementTable.Of(chapter).Where(achievement => achievement.Goal == level))
            if (achievement.Kind is AchievementKind.Level || achievement.Kind is AchievementKind.FastLevel && IsWithin45Minutes(Game.lastLevelCompletedTime))
                UnlockAcheivementById(achievement.Id);
    }

    // No level stays locked in any chapter, so that alone is no merit.
    private void CheckChapter(EnumLevelCategory chapter)
    {
        if (Game.CurrentLevelCategory == chapter && Data.levelData.Find(chapter) is { } progress
            && ChapterTable.All[(int)chapter].Levels is var levels && isAllUnlockedLevels(progress.LevelState, levels) && progress.CompletedLevels == levels)
        {
            foreach (var achievement in AchievementTable.Of(chapter).Where(achievement => achievement.Kind is AchievementKind.Chapter))
                UnlockAcheivementById(achievement.Id);
        }
    }

    /// <summary>Something that is counted all over town has become more.</summary>
    public void Check(AchievementKind kind)
    {
        foreach (var achievement in AchievementTable.All.Where(achievement => achievement.Kind == kind && Reached(achievement) >= achievement.Goal))
            UnlockAcheivementById(achievement.Id);
    }

    /// <summary>Nobody can bring new players to a game that keeps its players on one computer.</summary>
    public static bool IsWithinReach(Achievement achievement) =>
        achievement.Kind is not AchievementKind.Friends || Deployment.Keeper is not null || Has(achievement);

    /// <summary>How far the player is on the way to a goal; null where there is nothing to count.</summary>
    public static int? Reached(Achievement achievement) => achievement.Kind switch
    {
        AchievementKind.Chapter => Data.levelData.Find(achievement.Chapter!.Value)!.CompletedLevels,
        AchievementKind.Day => Record.SingleDayCheckPell6 is { } day && IsSameDay(day, new PellTimeSpan { Time = Data.Clock.DeviceTime }) ? Record.SingleDayCount : 0,
        AchievementKind.Gifts => Record.DayCountDailyReward,
        AchievementKind.SilverCoins => Record.SilverCoinCount,
        AchievementKind.Spins => Record.FreeSpinWheelCount,
        AchievementKind.Friends => Record.InviteFriendsCount,
        AchievementKind.Wishes => Record.WishCount,
        AchievementKind.Purses => Record.PurseCount,
        AchievementKind.ToyLevels => Data.GetTotalLevelsCompleted() - Data.GetTotalLevelsCompletedOnyEscapeGame(),
        AchievementKind.Stars => Game.TotalStarCount,
        _ => null,
    };
}
