using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The reception behind the tyres: an eye test, and a number that must be called.
public sealed partial class LevelManager_
{
    private const int EyeChart = 17, Phone = 24, WallSteps = 15, Reception = 25;
    private const int UnlockPhone = 109, CallNumber = 112;

    public List<SceneObject> M_2SolvingobjectsToDeactivate = [], M_2SolvingobjectsToEnable = [], SceretDoorToDeactivate = [], SceretDoorobjectsToEnable = [];

    private void RestoreWaitingRoom(RestoreRows rows)
    {
        rows.On(EyeTestKeypadSolved, MoblieSolving_2Completed);
        rows.On("SceretDoorSolving", SceretDoorSolving);
    }

    public void MoblieSolving_2Completed()
    {
        Mark(EyeTestKeypadSolved);
        Hide(M_2SolvingobjectsToDeactivate);
        Show(M_2SolvingobjectsToEnable);
        HintDone(UnlockPhone);
        Take(EyeChart);
        OpenZoom(Reception);
    }

    public void SceretDoorSolving()
    {
        Mark("SceretDoorSolving");
        Hide(SceretDoorToDeactivate);
        Show(SceretDoorobjectsToEnable);
        HintDone(CallNumber);
        Reveal(WallSteps, 4);
        OpenZoom(Reception, 1);
    }

    /// <summary>The counter has turned away with the wall. What lay in its cradle, Velmira keeps.</summary>
    public void WallTurned() => GiveBack(Phone);
}
