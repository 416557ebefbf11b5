using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

/// <summary>
/// Harrow House: a dark home full of locks. Velmira carries one lamp from room to room until the power is back, finds her grandfather,
/// and drives off with him. Names of steps and markers count the rooms from 1: the kitchen is BG1, the garage has no number.
/// </summary>
public sealed partial class LevelManager_1 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string SearchDone = "HiddenGameHasCompleted", SignStripsNoted = "BG3InnerSolvingSideHintHasViewd",
        WiresNoted = "Bg3WireSolvingSideHintHasViewd", LineLockNoted = "BG1Solving2SideHintHasViewd",
        LiftKeypadNoted = "BG1NumSolvingSideHintViewd", LiftKeypadSolved = "BG1Solving1HasCopmpleted",
        HousePathNoted = "BGInnerSolvingCarSideHintHasViewd", StarLineNoted = "BG4SolvingInnerSideHintHasViewd",
        DoorKeypadNoted = "BG4NumSolvingHasSideHintViewd", DoorKeypadSolved = "Bg4SolvingHasCompleted";

    public BaseLevelManager baseLevelManager = null!;
    public HintManager_1? hintmanager;

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreOpening(rows);
        RestoreLamp(rows);
        // The power shows all that needs it, also what was done since.
        RestoreCellar(rows);
        RestoreKitchen(rows);
        RestoreAttic(rows);
        RestoreWorkshop(rows);
        RestoreTasks(rows);
    }
}
