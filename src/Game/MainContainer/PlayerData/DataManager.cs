using UTF;

namespace Orvel_Kestrin;

/// <summary>The shell's memory: owns the player's records, his wallet among them, from the first scene to the end of the program.</summary>
public sealed partial class DataManager : BaseDataManager
{
    /// <summary>The one of the running game. It must have been created, which the first scene does.</summary>
    public static new DataManager Instance => (DataManager?)BaseDataManager.Instance
        ?? throw new InvalidOperationException("There is no DataManager yet. Open a scene that has one first.");

    // The records are there before any other component asks for them.
    protected override void InstanceCreated()
    {
        LoadGameData();
        LoadLevelData();
        LoadVersionData();
        LoadUserData();
        LoadChatData();
        ShowStoredLanguage();
        Object.Add<AddressableDownloadManager>();
        Object.Add<AchievementManager>();
        Object.Add<LiveDocuments>();
        Object.Add<PellFirebaseManager>();
        Object.Add<PellUserProfileManager>();
        Object.Add<ReferralManager>();
        Object.Add<WaitingPost>();
        Object.Add<ChatManager>();
    }

    protected override void InstanceDestroyed()
    {
        UtilityData.isStart = false;
        SaveGameData();
    }
}
