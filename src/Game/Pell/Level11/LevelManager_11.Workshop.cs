using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11;

public sealed partial class LevelManager_11
{
    private const int NightCard = 11;
    private const int DragonflySteps = 15, LightComes = 16;
    private const int TakeNightCard = 40, LightWindows = 50, TurnNightCard = 74;

    private static readonly string[] MountedWings = ["Wing1HasCollected", "Wing2HasCollected", "Wing3HasCollected", "Wing4HasCollected"];

    /// <summary>The dragonfly's back, which opens once it has wings.</summary>
    public SceneObject BTNopenpanel = null!;

    /// <summary>Goes up before the eyes of who comes in.</summary>
    public SceneObject RisingShutter = null!;

    private void RestoreWorkshop(RestoreRows rows)
    {
        rows.On("ShutterIsUp", ShutterIsUp);
        rows.On("GlueGunHasDropped", GlueGunHasDropped);
        rows.On(WindowsBoardSolved, BG2ColorSolvingHasCompleted);
        rows.On("DroneCanOpenBatryPanel0", OpenBack);
    }

    public void ShutterIsUp()
    {
        Mark("ShutterIsUp");
        Hide(RisingShutter);
    }

    /// <summary>There is light in the cloakroom.</summary>
    public void BG2ColorSolvingHasCompleted()
    {
        Take(NightCard);
        HintDone(TakeNightCard, TurnNightCard);
        Solved(LightWindows);
        Play(LightComes, 0);
    }

    public void ShowWingsCountDetectotherObjects(string savestring)
    {
        Mark(savestring);
        if (Count(MountedWings) == MountedWings.Length)
            OpenBack();
    }

    private void OpenBack()
    {
        Mark("DroneCanOpenBatryPanel0");
        AllowTap(DragonflySteps, 4);
        Show(BTNopenpanel);
    }

    /// <summary>Soft wax is in the empty eye.</summary>
    public void GlueGunHasDropped()
    {
        Mark("GlueGunHasDropped");
        AllowDrop(DragonflySteps, 7);
    }
}
