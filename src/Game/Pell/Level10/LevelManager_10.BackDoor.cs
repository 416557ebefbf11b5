using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

// An old key with four loose teeth, and a machine that cuts a new one.
public sealed partial class LevelManager_10
{
    private const int GloveCabinet = 41, MachineKeys = 46, IronDoor = 47;
    private const int GloveCabinetOpens = 26, IronDoorOpens = 27;
    private const int PairGloves = 117, SetHeights = 127;

    /// <summary>The old key and its teeth. Who knows their heights needs neither.</summary>
    private static readonly int[] WayToHeights = [112, 113, 117, 118, 119, 120, 121, 122, 124, 128, 129, 130, 153, 154];

    /// <summary>Surrounds the gloves.</summary>
    public SolvingManager bg6Solving1Manager = null!;

    /// <summary>It says that the machine has to be told how high the teeth are.</summary>
    public BrindleCove.Engine.SceneObject heightsUnknown = null!;

    private void RestoreBackDoor(RestoreRows rows)
    {
        rows.On(GloveBoardSolved, BG6_SolvingOneCompleted);
        rows.On(MachinePadSolved, BG6_SolvingTwoComplete);
    }

    public void BG6_SolvingOneCompleted()
    {
        Solved(PairGloves);
        bg6Solving1Manager.CanShowSolvingCanvas = false;
        OpenIn(GloveCabinet, GloveCabinetOpens);
    }

    public void BG6_SolvingTwoComplete()
    {
        HintDone(WayToHeights);
        Hide(heightsUnknown);
        Solved(SetHeights);
        Untappable(MachineKeys);
        OpenIn(IronDoor, IronDoorOpens);
    }
}
