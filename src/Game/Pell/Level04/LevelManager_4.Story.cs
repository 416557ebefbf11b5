using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

// The cut-scenes and the three tasks.
public sealed partial class LevelManager_4
{
    private const int Reception = 0, Key = 1, Room = 2;

    /// <summary>The opening text, the arrival, and the talk among the glass of the revolving door.</summary>
    public SceneObject startTextTypeObject = null!, cutSceneOne = null!, scene2 = null!;

    /// <summary>The photo and Oriska's voice; the file on the kitchen table; the wake-up call.</summary>
    public SceneObject cutSceneTwo = null!, scene3 = null!, scene4 = null!;

    private void RestoreStory(RestoreRows rows)
    {
        rows.On("Start Text Printed", unless: "CutScene One Completed", OffStartText);
        rows.On("CutScene One Completed", unless: "Cutscene Two Completed", CutSceneCompleted);
        rows.On("Cutscene Two Completed", () => Hide(startTextTypeObject));
        rows.On("CutScene Two Started", unless: "CutScene Two Completed", CallOriska);
        rows.On("Task One Completed", ShowTaskOneCompleted);
        rows.On("BG 3 Manually Villain File Open", unless: "Cutscene Three Completed", AfterSeenVillainFile);
        rows.On("Cutscene Three Completed", () => Take(File));
        rows.On("Task Two Completed", ShowTaskTwoCompleted);
        rows.On(MobileCallSolved, ShowTaskThreeCompleted);
    }

    // ---- the arrival

    public void OffStartText()
    {
        Mark("Start Text Printed");
        Hide(startTextTypeObject);
        Show(cutSceneOne);
    }

    /// <summary>She is in, at the third try.</summary>
    public void CutSceneCompleted()
    {
        Mark("CutScene One Completed");
        Hide(startTextTypeObject, cutSceneOne);
        Show(scene2);
    }

    public void CutSceneTwoFinished()
    {
        Mark("Cutscene Two Completed");
        Hide(scene2);
        Hub.TaskManager!.JustShowTask();
    }

    // ---- three men in a photo

    private void CallOriska()
    {
        if (Has("CutScene Two Completed"))
            return;
        Mark("CutScene Two Started");
        Show(cutSceneTwo);
    }

    public void CutSceneTwoCompletd()
    {
        Mark("CutScene Two Completed");
        Hide(cutSceneTwo);
    }

    // ---- forty pages

    public void AfterSeenVillainFile()
    {
        Mark("BG 3 Manually Villain File Open");
        Show(scene3);
    }

    /// <summary>She folds herself into the dumb waiter.</summary>
    public void CutSceneThreeFinished()
    {
        Mark("Cutscene Three Completed");
        Take(File);
        Hide(scene3);
        if (Hub.CurrentBGIndex == Kitchen)
            GoUpWithTheSoup();
    }

    // ---- a wake-up call for somebody else

    public void ShowTaskThreeCompleted()
    {
        Mark("Task Three Completed");
        Show(scene4);
        TaskDone(Room);
    }

    public void Cutscene4Ended()
    {
        Mark("Cutscene Four Completed");
        EndLevel();
    }

    // ---- the tasks

    public void ShowTaskOneCompleted()
    {
        Mark("Task One Completed");
        After(1, () => TaskDone(Reception, Key, Room));
    }

    public void ShowTaskTwoCompleted()
    {
        Mark("Task Two Completed");
        After(1, () => TaskDone(Key, Room));
    }
}
