using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

/// <summary>
/// The Pension Aurora on a wet night: a coffee, a toast, a missing file, and a waiter whom nobody employs. Names of steps and markers
/// count the rooms from 1: the bedroom is BG1, the back door BG6.
/// </summary>
public sealed partial class LevelManager_10 : LevelScript
{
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
    private void Unlock(int view, int sequence, int step = 0)
    {
        OpenZoom(view, animate: false);
        Reveal(sequence, step);
    }
}
