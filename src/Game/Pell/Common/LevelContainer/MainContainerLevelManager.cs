using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>
/// Connects a level with its game manager: the buttons for help with the requests, the answers with whom they concern. It knows
/// the four ways out of a level.
/// </summary>
public sealed partial class MainContainerLevelManager : LevelComponent
{
    private const int Completed = 0, Skipped = 1;

    private PellGameManager? gameManager;
    private bool hasEnded;

    /// <summary>Number of the level within its chapter, from 1.</summary>
    public int LevelID = -1;

    public PushButton? WalkthroughButton, SettingsButton;

    /// <summary>The counter of the coins, which leads to the store.</summary>
    public PushButton? CoinButton;

    /// <summary>Clip 0 is the click of these.</summary>
    public AudioManager? MainContainerAudioManager;

    public List<PuzzleManager> PuzzleManagers = [];
    public List<SolvingManager> SolvingManagers = [];
    public List<MiniGameManager> MiniGameManagers = [];
    public List<HiddenGameManager> HiddenGameManagers = [];
    public ValueCountButton HintCountButton = new(), VideoCountButton = new();
    public SceneEvent OpenedSettingsPage = new(), ClosedSettingsPage = new(), OpenedStorePage = new(), ClosedStorePage = new();

    /// <summary>Made when it is first asked for: some wrappers of a level have their turn before this one.</summary>
    public PellGameManager GameManager => gameManager ??= MakeGameManager();

    protected override void Created()
    {
        WireLevel();
        PuzzleManagers.ForEach(Wire);
        MiniGameManagers.ForEach(Wire);
        SolvingManagers.ForEach(Wire);
        HiddenGameManagers.ForEach(Wire);
        GameManager.SetCurrentLevel(LevelID);
        DataManager.Instance?.Begin(Hub.FolderName, LevelID);
        Hub.OnLevelCompleted += OnLevelCompleted;
        OnUIUpdate();
    }

    private PellGameManager MakeGameManager()
    {
        var item = Host.Scenes.Make(PellGameManager.Template)
            ?? throw new InvalidOperationException($"There is no template '{PellGameManager.Template}': no help, and no way out of the level. Bake it.");
        item.Name = BasePellCommonClass.GetPellGameManagerName(Hub.FolderName);
        Object.Scene!.AddRoot(item);
        return item.Require<PellGameManager>();
    }

    public PuzzleManager? FindPuzzleManager(int id) => PuzzleManagers.Find(puzzle => puzzle.PuzzleUniqueID == id);
    public SolvingManager? FindSolvingManager(int id) => SolvingManagers.Find(solving => solving.SolvingUniqueID == id);
    public MiniGameManager? FindMiniGameManager(int id) => MiniGameManagers.Find(game => game.MiniGameUniqueID == id);
    public HiddenGameManager? FindHiddenGameManager(int id) => HiddenGameManagers.Find(game => game.HiddenGameUniqueID == id);

    // ---- the four ways out. A level takes one of them, once.

    public void OnLevelCompleted() => Leave(() =>
    {
        Reset();
        SaveManager.ResetLevelSilverManagerData(Hub.GetFolderName(), Hub.CurrentLevelName);
        GameManager.LoadCongratulationsPage(Completed, PlaySeconds);
    });

    public void OnLevelSkip() => Leave(() =>
    {
        Reset();
        GameManager.LoadCongratulationsPage(Skipped, PlaySeconds);
    });

    /// <summary>The level goes on later from here.</summary>
    public void OnHome() => Leave(Hub.Save);

    /// <summary>The level begins anew.</summary>
    public void OnLevelReset() => Leave(Reset);

    private int PlaySeconds => (int)Hub.TimerManager!.Timer;

    private void Leave(Action way)
    {
        if (hasEnded)
            return;
        hasEnded = true;
        way();
    }

    private void Reset()
    {
        Hub.TimerManager!.StopTimer(true);
        SaveManager.ResetLevelData(Hub.GetFolderName(), Hub.CurrentLevelName);
        SaveManager.ResetSpotDifference(Hub.GetFolderName(), Hub.CurrentLevelName);
    }
}
