using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_7;

/// <summary>
/// The sleep clinic, whose doors have one sense left each: one hears, one looks, one bites, and the last one wants to be touched. Names
/// count the rooms from 1.
/// </summary>
public sealed partial class LevelManager_7 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string DormiceBoardSolved = "PuzzleCompletedBG2", FaceKeypadSolved = "Solving1CompletedBG2",
        SongKeypadSolved = "BG2BoxSolvingCompleted", MoonPadSolved = "ComputerSystemCompletedBG2",
        EarKeypadSolved = "SolvingCompletedBG1", TeethBoardSolved = "BG4DoorOpen", SearchDone = "HiddenGameCompleted",
        PantryKeypadSolved = "Solving1COmpletedBG3";

    private const int MusicCase = 6, SongSheet = 7, SleepRecorder = 8, FoldingChair = 9, SoupList = 10, SecondCard = 11, Mash = 14, Syringe = 15, RowCard = 16, ColumnCard = 17, GateKey = 20;
    private const int CardReader = 2, Locker = 9, Plan = 12, Drawings = 17, Pantry = 20, SteelBox = 24, RoundGlass = 27, AirShaft = 31;
    private const int Case = 2;

    public BaseLevelManager BaseLevelManager = null!;

    /// <summary>The keys of the computer, and the bars of the gate.</summary>
    public SolvingManager moons = null!, gateTeeth = null!;

    /// <summary>What says that their clues weren't seen yet.</summary>
    public SceneObject unknownMoons = null!, unknownTeeth = null!;

    public HiddenGameManager HiddenGameManager = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreGatehouse(rows);
        RestoreControlRoom(rows);
        RestoreWard(rows);
        RestoreRecords(rows);
    }
}
