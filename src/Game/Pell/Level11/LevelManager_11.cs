using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11;

/// <summary>
/// A lens is borrowed from the Museum of Time, and a note left for it. Names of steps and markers count the rooms from 1: the yard is BG1,
/// the clock hall BG4.
/// </summary>
public sealed partial class LevelManager_11 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string ClaspBoardSolved = "BG3SolvingHasCompleted", CoatsBoardSolved = "BG3PuzzleHasCompleted",
        PicturesBoardSolved = "BG3ScrollSolvingHasCompleted", StarKeypadSolved = "BG4NumberSolvingSolved",
        JarsBoardSolved = "BG4PotSolvingHasCompleted", WindowsBoardSolved = "Bg2NumSolvingHasCompleted",
        SearchDone = "HiddenGameCompleted", SoupKeypadSolved = "BG1SolvingHasCompleted";

    /// <summary>Until the player has seen what his deed did.</summary>
    private const float AlarmSeconds = 9, NoteSeconds = 3.5f;

    public BaseLevelManager baseLevelManager = null!;

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("TaskOnehasCompleted", TaskOneCompleted);
        RestoreYard(rows);
        RestoreWorkshop(rows);
        RestoreCloakroom(rows);
        RestoreClockHall(rows);
    }

    public void TaskOneCompleted()
    {
        Mark("TaskOnehasCompleted");
        After(AlarmSeconds, () => TaskDone(0, 1));
    }

    public void TaskTwoCompleted()
    {
        Mark("TaskTwohasCompleted");
        Progress(3);
        After(NoteSeconds, Callalter);
    }

    public void Callalter()
    {
        CloseZoom();
        TaskDone(1);
    }
}
