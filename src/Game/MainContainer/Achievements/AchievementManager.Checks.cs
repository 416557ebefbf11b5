using static Orvel_Kestrin.EnumLevelCategory;

namespace Orvel_Kestrin;

// Each check by the name that others know. The numbers in the names count from 1.
public sealed partial class AchievementManager
{
    // Each level of the chapter is done
    public void AchievementsPell6_7() => CheckChapter(Pell6);
    public void AchievementsPell7_13() => CheckChapter(Pell7);
    public void AchievementsPell4_18() => CheckChapter(Pell4);
    public void AchievementsPell5_23() => CheckChapter(Pell5);
    public void AchievementsPell1_31() => CheckChapter(Pell1);
    public void AchievementsPell2_38() => CheckChapter(Pell2);
    public void AchievementsPell3_43() => CheckChapter(Pell3);
    public void AchievementsPell10_87() => CheckChapter(Pell10);
    public void AchievementsPell11_92() => CheckChapter(Pell11);
    public void AchievementsPell12_96() => CheckChapter(Pell12);
    public void AchievementsPell13_101() => CheckChapter(Pell13);
    public void AchievementsPell17_105() => CheckChapter(Pell17);
    public void AchievementsPell15_110() => CheckChapter(Pell15);
    public void AchievementsPell16_115() => CheckChapter(Pell16);

    // The current level is a milestone of the chapter
    public void AchievementsPell6_2_3_4_5_6() => CheckLevel(Pell6);
    public void AchievementsPell7_8_12() => CheckLevel(Pell7);
    public void AchievementsPell4_14_15_16_17() => CheckLevel(Pell4);
    public void AchievementsPell5_19_20_21_22() => CheckLevel(Pell5);
    public void AchievementsPell1_27_28_30() => CheckLevel(Pell1);
    public void AchievementsPell2_33_34_35_36() => CheckLevel(Pell2);
    public void AchievementsPell3_39_40_41_42() => CheckLevel(Pell3);
    public void Achievements_Pell8_54_56_59_63_64() => CheckLevel(Pell8);
    public void Achievements_Pell9_65_67_70_73_76() => CheckLevel(Pell9);
    public void Achievements_Pell10_77_80_83_85_86() => CheckLevel(Pell10);
    public void Achievements_Pell11_88_89_90_91() => CheckLevel(Pell11);
    public void Achievements_Pell12_93_94_95() => CheckLevel(Pell12);
    public void Achievements_Pell13_97_98_99_100() => CheckLevel(Pell13);
    public void Achievements_Pell17_102_103_104() => CheckLevel(Pell17);
    public void AchievementsPell15_106_107_108_109() => CheckLevel(Pell15);
    public void AchievementsPell16_111_112_113_114() => CheckLevel(Pell16);

    // A level reports a deed
    public void Pell6_Achievements_1(int id) => ReportIn(Pell6, id, 0);
    public void Pell1_Achievement_9_10(int id) => ReportIn(null, id, 8, 9);
    public void Pell1_Achievement_24_25_29(int id) => ReportIn(null, id, 23, 24, 28);
    public void Pell1_Achievement_26(int id) => ReportIn(null, id, 25);
    public void Pell1_Achievement_29(int id) => ReportIn(null, id, 28);
    public void Pell1_Achievement_30(int id) => ReportIn(null, id, 29);
    public void Pell2_Achievement_32(int id) => ReportIn(null, id, 31);
    public void Pell2_Achievement_37(int id) => ReportIn(null, id, 36);
    public void Pell8_Achievement_55_57_58_60_61_62(int id) => ReportIn(null, id, 54, 56, 57, 59, 60, 61);
    public void Pell9_Achievement_66_68_69_71_72_74_75(int id) => ReportIn(Pell9, id, 65, 67, 68, 70, 71, 73, 74);
    public void Pell10_Achievement_78_79_81_82_84(int id) => ReportIn(Pell10, id, 77, 78, 80, 81, 83);

    /// <summary>Counts the levels of one day, each once. Those of any chapter count, but the one that completes them is one of Pell7.</summary>
    public void AchievementPell7_11()
    {
        var today = new PellTimeSpanInit { Time = Clock.DeviceTime, init = true };
        if (Record.SingleDayCheckPell6 is not { init: true } day || !IsSameDay(day, today))
            (Record.SingleDayCheckPell6, Record.SingleDayAddedLevels, Record.SingleDayCount) = (today, [], 0);
        if (Record.SingleDayAddedLevels.Contains(Game.CurrentLevel))
            return;
        Record.SingleDayAddedLevels.Add(Game.CurrentLevel);
        Record.SingleDayCount++;
        Data.SaveGameData();
        var achievement = AchievementTable.Of(Pell7).First(achievement => achievement.Kind is AchievementKind.Day);
        if (Record.SingleDayCount == achievement.Goal && Game.CurrentLevelCategory == Pell7)
            UnlockAcheivementById(achievement.Id);
    }

    // Whatever the chapter
    public void CommonAchievements_44() => Check(AchievementKind.Gifts);

    public void CommonAchievements_46(int silverCoin)
    {
        Record.SilverCoinCount += silverCoin;
        Check(AchievementKind.SilverCoins);
    }

    public void CommonAchievements_47() => Check(AchievementKind.Spins);

    public void CommonAchievements_51()
    {
        Record.InviteFriendsCount++;
        Check(AchievementKind.Friends);
    }

    private void ReportIn(EnumLevelCategory? chapter, int id, params ReadOnlySpan<int> own)
    {
        if (own.Contains(id) && (chapter is null || chapter == Game.CurrentLevelCategory))
            Report(id);
    }
}
