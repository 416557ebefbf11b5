namespace Pell_Common.Pell_Level_5;

// Before sunrise, and the end.
public sealed partial class LevelManager_5
{
    // ---- before sunrise

    public void StartingSceans()
    {
        Mark("starting completed");
        Mark("CutscneoneHasStarted");
        Hide(starting);
        Show(Cutsceneobject);
    }

    public void OncutSceanSave()
    {
        Mark("CutscneoneHasEnded");
        Hide(starting, Cutsceneobject);
        if (!IsRestoring)
            Hub.TaskManager!.JustShowTask();
    }

    // ---- she only wanted to read it

    public void lastcutscean() => Play(Mast, 0);

    /// <summary>The mast glides past the windows. Then nothing can be touched any more.</summary>
    public void showtaskThreehascompleted()
    {
        Mark("showtaskThreehascompleted");
        After(6, () => TaskDone(2));
        Watch(IsRestoring ? 0 : 9, CutsceneEnableFinal);
    }

    public void CutsceneEnableFinal()
    {
        Mark("CutscneLasthasStarted");
        Show(cutsceancanva);
    }

    /// <summary>Who was right at once has missed what a wrong answer opens.</summary>
    public void ThinkOfTheOtherWay()
    {
        if (Has("Dynamic Solvig Has Completed"))
            Caption("Pell_L5_End_3");
    }

    public void FinalOnend()
    {
        Mark("OnlevelEnded");
        EndLevel();
    }
}
