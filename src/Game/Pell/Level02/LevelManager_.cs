using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

/// <summary>The story of level 2: into the garage, past the tyres, through the wall, and what Oriska has left there.</summary>
public sealed partial class LevelManager_ : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string DrawerKeypadSolved = "DrawyerSolvingCompleted", SearchDone = "HiddenGameCompleted",
        GlassesFound = "Glass", CupFound = "Cup", BottleFound = "WaterBottle", LotionFound = "Sanitizer",
        HeadphonesFound = "HeadPhone", UmbrellaFound = "Umberlla", KeyRingFound = "KeyChain", PencilFound = "Pencil",
        PenFound = "Pen", ToolboxKeypadSolved = "ToolBoxSolvingCompleted", RevolvingDoorsSolved = "Puzzle2CompletedSave",
        EyeTestKeypadSolved = "MoblieSolving_2Completed";

    public BaseLevelManager BaseLevelManager = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    // What later steps take away again comes last.
    protected override void Restore(RestoreRows rows)
    {
        RestoreDrive(rows);
        RestoreGarage(rows);
        RestoreWaitingRoom(rows);
        RestoreSurgery(rows);
        RestoreStory(rows);
    }
}
