using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

/// <summary>
/// The Grand Hotel from noon to six: past an empty reception, up by a lift that only knows the kitchen, to a director who is a fish, and into
/// the room whose key he lies on.
/// </summary>
public sealed partial class LevelManager_4 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string HatchBoardSolved = "BG3_PuzzleCompleted", GateBoardSolved = "BG2_SolvingSolved",
        AnglerKeypadSolved = "BG 4 Manually Solving Complete", SuitcaseBoardSolved = "BG4_PuzzleCompleted",
        CardKeypadSolved = "BG 1 Solving 2 Completed", ComputerPadSolved = "BG 1 Manually Computer Solving Complete",
        KeyRackBoardSolved = "BG 1 Puzzle Completed", MobilePadSolved = "Mobile Unlocked",
        MobileCallSolved = "BG 5 Mobile Solving Solved", SearchDone = "BG 5 Hidden Gameplay Compleeted",
        WardrobeKeypadSolved = "BG 5 Manually Solving Complete";

    private const int Kitchen = 2, Lounge = 3;

    public BaseLevelManager BaseLevelManager = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreReception(rows);
        RestoreKitchen(rows);
        RestoreLounge(rows);
        RestoreRoom(rows);
        RestoreStory(rows);
    }

    private static string Line(int number) => $"Pell_L4_Inter_{number}";
}
