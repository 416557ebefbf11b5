using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// The records of the level being played and of its chapter. Whoever changes one calls the matching save, and it is on disk
/// when the frame ends, however many changes the frame had. While a friend's challenge is played no file is touched.
/// </summary>
public static class SaveManager
{
    private const string EarnedCoinsFolder = "Earned Coins";

    /// <summary>The records of one running game, and where the level record came from.</summary>
    private sealed class Run
    {
        public LevelData LevelData = new();
        public string LevelFile = "";
        public LevelTimerData LevelTimerData = new();
        public LevelHintData LevelHintData = new();
        public LevelSpotDifference LevelSpotDifference = new();
        public LevelHiddenGameHintData LevelHiddenGameHintData = new();
        public LevelSilverManagerData LevelSilverManagerData = new();
        public EarnedCoinsPuzzleManagerData EarnedCoinsPuzzleManagerData = new();
    }

    private static Run Now => GameHost.Current.State<Run>();

    public static ref LevelData LevelData => ref Now.LevelData;
    public static ref LevelTimerData LevelTimerData => ref Now.LevelTimerData;
    public static ref LevelHintData LevelHintData => ref Now.LevelHintData;
    public static ref LevelSpotDifference LevelSpotDifference => ref Now.LevelSpotDifference;
    public static ref LevelHiddenGameHintData LevelHiddenGameHintData => ref Now.LevelHiddenGameHintData;
    public static ref LevelSilverManagerData LevelSilverManagerData => ref Now.LevelSilverManagerData;
    public static ref EarnedCoinsPuzzleManagerData EarnedCoinsPuzzleManagerData => ref Now.EarnedCoinsPuzzleManagerData;

    // ---- one level

    /// <summary>A level that has ended left an empty record without a name: what still comes from it then is not kept.</summary>
    public static void SaveLevelData(string folderName, string levelName)
    {
        if (LevelData.currentLevelName == levelName)
            Save(LevelFile(folderName, levelName), LevelData);
    }

    public static void LoadLevelData(string folderName, string levelName)
    {
        Load(LevelFile(folderName, levelName), ref LevelData);
        if (!CurrentActiveChallenge.IsInChallenge)
            Now.LevelFile = LevelFile(folderName, levelName);
    }

    /// <summary>Whether the record in memory is this level's. Two chapters may hold levels of one name.</summary>
    public static bool HoldsLevel(string folderName, string levelName) =>
        LevelData.currentLevelName == levelName && Now.LevelFile == LevelFile(folderName, levelName);

    /// <summary>Empties a level's record and its entries in the chapter's timer and hint records.</summary>
    public static void ResetLevelData(string folderName, string levelName)
    {
        if (CurrentActiveChallenge.IsInChallenge)
            return;
        // Not the same record: the level may change its own until the frame ends.
        LevelData = new();
        Save(LevelFile(folderName, levelName), new LevelData());
        ResetLevelTimer(folderName, levelName);
        ResetLevelHintData(folderName, levelName);
        ResetHiddenGameHintData(folderName, levelName);
    }

    // ---- one chapter

    public static void SaveTimerData(string folderName) => Save(ChapterFile(folderName, "LevelTimerData"), LevelTimerData);
    public static void SaveHintData(string folderName) => Save(ChapterFile(folderName, "LevelHintData"), LevelHintData);
    public static void SaveSpotDifferenceData(string folderName) => Save(ChapterFile(folderName, "LevelSpotDiffData"), LevelSpotDifference);
    public static void SaveHiddenGameHintData(string folderName) => Save(ChapterFile(folderName, "LevelHiddenGameData"), LevelHiddenGameHintData);
    public static void SaveSilverManagerData(string folderName) => Save(ChapterFile(folderName, "LevelSilverManagerData"), LevelSilverManagerData);

    public static void LoadTimerData(string folderName) => Load(ChapterFile(folderName, "LevelTimerData"), ref LevelTimerData);
    public static void LoadHintData(string folderName) => Load(ChapterFile(folderName, "LevelHintData"), ref LevelHintData);
    public static void LoadSpotDifferenceData(string folderName) => Load(ChapterFile(folderName, "LevelSpotDiffData"), ref LevelSpotDifference);
    public static void LoadHiddenGameHintData(string folderName) => Load(ChapterFile(folderName, "LevelHiddenGameData"), ref LevelHiddenGameHintData);
    public static void LoadSilverManagerData(string folderName) => Load(ChapterFile(folderName, "LevelSilverManagerData"), ref LevelSilverManagerData);

    public static void ResetLevelTimer(string folderName, string levelName)
    {
        LoadTimerData(folderName);
        LevelTimerData.JSONLevelTimer.RemoveFirst(entry => entry.key == levelName);
        SaveTimerData(folderName);
    }

    public static void ResetLevelHintData(string folderName, string levelName)
    {
        LoadHintData(folderName);
        LevelHintData.JSONShownHint.RemoveFirst(entry => entry.key == levelName);
        SaveHintData(folderName);
    }

    public static void ResetHiddenGameHintData(string folderName, string levelName)
    {
        LoadHiddenGameHintData(folderName);
        LevelHiddenGameHintData.JSONShownHint.RemoveFirst(entry => entry.key == levelName);
        SaveHiddenGameHintData(folderName);
    }

    public static void ResetLevelSilverManagerData(string folderName, string levelName)
    {
        LoadSilverManagerData(folderName);
        LevelSilverManagerData.JSONCoins.RemoveFirst(entry => entry.key == levelName);
        LevelSilverManagerData.JSONKeys.RemoveFirst(entry => entry.key == levelName);
        SaveSilverManagerData(folderName);
    }

    public static void ResetSpotDifference(string folderName, string levelName)
    {
        LoadSpotDifferenceData(folderName);
        LevelSpotDifference.JSONSpotDifference.RemoveAll(game => game == levelName || game.StartsWith($"{levelName} ", StringComparison.Ordinal));
        SaveSpotDifferenceData(folderName);
    }

    // ---- earn-coin games

    public static void SaveEarnedCoinsPuzzleData(string fileName) => Save(EarnedCoinsFile(fileName), EarnedCoinsPuzzleManagerData);
    public static void LoadEarnedCoinsPuzzleState(string fileName) => Load(EarnedCoinsFile(fileName), ref EarnedCoinsPuzzleManagerData);

    /// <summary>The record of a game; null for one that was never played.</summary>
    public static EarnedCoinsPuzzleManagerData? FindEarnedCoinsPuzzle(string game) =>
        PlayerFiles.Current.Load<EarnedCoinsPuzzleManagerData>(EarnedCoinsFile(game)).Record;

    /// <summary>Goes on with a record that comes from elsewhere.</summary>
    public static void TakeEarnedCoinsPuzzle(EarnedCoinsPuzzleManagerData record)
    {
        if (EarnedCoinsPuzzleManagerData.currentPuzzleName == record.currentPuzzleName)
            EarnedCoinsPuzzleManagerData = record;
        Save(EarnedCoinsFile(record.currentPuzzleName), record);
    }

    /// <summary>Empties all records in memory and leaves the files alone: before and after a challenge.</summary>
    public static void ResetAllStaticData()
    {
        var run = Now;
        (run.LevelData, run.LevelFile, run.LevelTimerData, run.LevelHintData) = (new(), "", new(), new());
        (run.LevelSpotDifference, run.LevelHiddenGameHintData) = (new(), new());
        (run.LevelSilverManagerData, run.EarnedCoinsPuzzleManagerData) = (new(), new());
    }

    private static string LevelFile(string folder, string level) => $"{Plain(folder)}/{folder}_{Plain(level)}_Data.json";
    private static string ChapterFile(string folder, string record) => $"{Plain(folder)}/{folder}_{record}.json";
    private static string EarnedCoinsFile(string game) => $"{EarnedCoinsFolder}/{Plain(game)}_Data.json";

    // Names come from level content and must not lead out of the save folder.
    private static string Plain(string name) => DataFolder.IsPlainName(name)
        ? name
        : throw new ArgumentException($"'{name}' can't name a save file. Use letters, digits and blanks.");

    private static void Save(string file, object record)
    {
        if (!CurrentActiveChallenge.IsInChallenge)
            PlayerFiles.Current.SaveAtEndOfFrame(file, record);
    }

    /// <summary>Replaces a record by its file's. A missing or unreadable file gives an empty one, never another level's.</summary>
    private static void Load<T>(string file, ref T record) where T : class, new()
    {
        if (CurrentActiveChallenge.IsInChallenge)
            return;
        var (state, loaded) = PlayerFiles.Current.Load<T>(file);
        record = loaded ?? new();
        if (state != RecordState.Whole)
            Save(file, record);
    }

    private static void RemoveFirst<T>(this List<T> list, Predicate<T> match)
    {
        var at = list.FindIndex(match);
        if (at >= 0)
            list.RemoveAt(at);
    }
}
