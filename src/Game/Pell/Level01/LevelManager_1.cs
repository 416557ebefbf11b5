using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

/// <summary>
/// Harrow House: a dark home full of locks. Velmira carries one lamp from room to room until the power is back, finds her grandfather,
/// and drives off with him. Names of steps and markers count the rooms from 1: the kitchen is BG1, the garage has no number.
/// </summary>
public sealed partial class LevelManager_1 : LevelScript
{
    public BaseLevelManager baseLevelManager = null!;
    public HintManager_1? hintmanager;

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        RestoreOpening(rows);
        RestoreLamp(rows, Kitchen);
        RestoreLamp(rows, Attic);
        RestoreLamp(rows, Cellar);
        // The power shows all that needs it, also what was done since.
        RestoreCellar(rows);
        RestoreKitchen(rows);
        RestoreAttic(rows);
        RestoreWorkshop(rows);
        RestoreTasks(rows);
    }
}
