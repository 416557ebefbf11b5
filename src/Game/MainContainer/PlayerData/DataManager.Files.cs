using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

// The five records and their files. Saving is cheap: a record is written once at the end of the frame, however often it changed,
// and all records that changed in one frame reach the disk together.
public sealed partial class DataManager
{
    private const string saveFileName = "GameData.json", saveLevelFileName = "PellLevelData.json", saveVersionFileName = "VersionData.json";
    private const string saveUserFileName = "UserData.json", saveChatFileName = "ChatData.json";

    [Runtime] public GameData gameData = new();
    [Runtime] public LevelData levelData = new();
    [Runtime] public VersionData versionData = new();
    [Runtime] public UserData userData = new();
    [Runtime] public ChatData chatData = new();

    public override void SaveGameData() => PlayerFiles.Current.SaveAtEndOfFrame(saveFileName, gameData);
    public void SaveLevelData() => PlayerFiles.Current.SaveAtEndOfFrame(saveLevelFileName, levelData);
    public void SaveVersionData() => PlayerFiles.Current.SaveAtEndOfFrame(saveVersionFileName, versionData);
    public void SaveUserData() => PlayerFiles.Current.SaveAtEndOfFrame(saveUserFileName, userData);
    public void SaveChatData() => PlayerFiles.Current.SaveAtEndOfFrame(saveChatFileName, chatData);

    public override void LoadGameData()
    {
        if (!Load(saveFileName, ref gameData))
            InitializeGameData();
    }

    public void LoadLevelData()
    {
        if (Load(saveLevelFileName, ref levelData))
            LevelTableFill.Fill(levelData);
        else
            InitializeLevelData();
    }

    public void LoadVersionData()
    {
        if (!Load(saveVersionFileName, ref versionData))
            SaveVersionData();
    }

    // The files of these two appear with the first profile and the first chat.
    public void LoadUserData() => Load(saveUserFileName, ref userData);
    public void LoadChatData() => Load(saveChatFileName, ref chatData);

    /// <summary>
    /// A new player's record. One that comes from a file, or stands in for a damaged one, lacks the marks of a fresh
    /// start.
    /// </summary>
    private void InitializeGameData()
    {
        gameData = new GameData
        {
            linkText = UtilityData.defaultPromotionImgUrl,
            AlreadyPlayed = true,
            chapterNewPlayer = true,
            FirstTimeInstallRefferal = true,
            OneTimeRecommendedPopUp = true,
        };
        SaveGameData();
    }

    private void InitializeLevelData()
    {
        levelData = new LevelData();
        SetNewLevelData();
    }

    /// <summary>Brings the level table into its present shape.</summary>
    public void SetNewLevelData()
    {
        LevelTableFill.Fill(levelData);
        SaveLevelData();
    }

    /// <summary>The player has left the player database.</summary>
    public void DeleteUserData()
    {
        PlayerFiles.Current.Folder.Delete(saveUserFileName);
        userData = new UserData();
    }

    /// <summary>False when there is no file. A damaged one without a good copy leaves the record as it was.</summary>
    private static bool Load<T>(string fileName, ref T record) where T : class, new()
    {
        var (state, loaded) = PlayerFiles.Current.Load<T>(fileName);
        record = loaded ?? record;
        return state != RecordState.Missing;
    }
}
