using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

/// <summary>
/// The Pension Aurora on a wet night: a coffee, a toast, a missing file, and a waiter whom nobody employs. Names of steps and markers
/// count the rooms from 1: the bedroom is BG1, the back door BG6.
/// </summary>
public sealed partial class LevelManager_10 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string GloveBoardSolved = "BG 6 Solving 1 Custom Complete", MachinePadSolved = "BG 6 Solving 2 Custom Complete",
        TelephonePadSolved = "BG 1 Solving Custom Complete", HatKeypadSolved = "BG 2 Solving Custom Complete",
        CoffeeKeypadSolved = "BG 5 Solving 1 Custom Complete", OddShoesSolved = "BG 5 Puzzle Custom Complete",
        ValveBoardSolved = "BG 5 Solving 2 Custom Complete", CameraTaken = "CCTV Auto Collect",
        SolvedAtComputer = "Puzzle One Complete via Computer", SolvedAtLaptop = "Puzzle One Complete via Laptop",
        LeverBoardSolved = "BG 3 Solving Custom Complete", SearchDone = "Hidded Gameplay Custom Complete",
        ShoeKeypadSolved = "BG 4 Solving Custom Complete";

    private const int Office = 2, Cellar = 4;

    public BaseLevelManager BaseLevelManager = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreOpening(rows);
        RestoreEvening(rows);
        RestoreWays(rows);
        RestoreCellar(rows);
        RestoreBackDoor(rows);
        RestoreTasks(rows);
    }

    /// <summary>A lock is open: the player is back in the view around it, and sees what follows.</summary>
    private void OpenIn(int view, int sequence, int step = 0)
    {
        OpenZoom(view, animate: false);
        Reveal(sequence, step);
    }
}
