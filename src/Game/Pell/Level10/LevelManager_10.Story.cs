using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

// The cut-scenes and the three tasks.
public sealed partial class LevelManager_10
{
    private const float BiteSeconds = 6;
    private const string FirstLook = "BG2 Dialogue Panel Started";

    /// <summary>The page before the level, and the arrival in the rain.</summary>
    public SceneObject startBlockTextObject = null!, startCutSceneGameObject = null!;

    /// <summary>Mum's call, the film of the corridor, the fall into the laundry, and two people at an open door.</summary>
    public SceneObject bg2_Cutscene = null!, bg3_Cutscene = null!, thiefAttackSceneGameObject = null!, bg6_endCutscene = null!;

    private void RestoreOpening(RestoreRows rows)
    {
        rows.On("isStartBlockTextShowed", () => Hide(startBlockTextObject));
        rows.On("Start Cutsene Started", unless: "Start Cutscene Ended", StartCutsceneStarted);
    }

    private void RestoreTasks(RestoreRows rows)
    {
        rows.On("Task One Completed", ShowTaskOneCompleted);
        rows.On("Task Two Completed", ShowTaskTwoCompleted);
        rows.On("BG 3 Cutscene Started", unless: "BG 3 Cutscene Ended", BG3_CutsceneStarted);
        rows.On("Task Three Completed", ShowTaskThreeCompleted);
        rows.On("Task Three Completed", unless: "BG 6 Cutscene Ended", BG6_EndCutscenePlay);
        rows.On("BG 6 Cutscene Ended", LevelComplete);
    }

    // ---- the arrival

    public void StartTextBlock()
    {
        Mark("isStartBlockTextShowed");
        Hide(startBlockTextObject);
        StartCutsceneStarted();
    }

    private void StartCutsceneStarted()
    {
        Mark("Start Cutsene Started");
        Show(startCutSceneGameObject);
    }

    public void StartCutSceneEnded()
    {
        Mark("Start Cutscene Ended");
        Hide(startCutSceneGameObject);
        Hub.TaskManager!.JustShowTask();
    }

    /// <summary>The first look into the breakfast room.</summary>
    public void BG2_DialoguePanelOn()
    {
        if (Has(FirstLook))
            return;
        Mark(FirstLook);
        After(1, () => Caption("Pell_L10_Panel_0"));
    }

    // ---- Mum's call

    public void ShowTaskOneCompleted()
    {
        Mark("Task One Completed");
        Mark("BG 2 Cutscene Started");
        if (Has("BG 2 Cutscene Ended"))
            TaskDone(0, 1);
        else
            Watch(IsRestoring ? 0 : BiteSeconds, BG3_CutscenePlay);
    }

    private void BG3_CutscenePlay() => Show(bg2_Cutscene);

    /// <summary>The task is told after the call: then the player knows why.</summary>
    public void BG2_CutsceneEnded()
    {
        Mark("BG 2 Cutscene Ended");
        LeaveStage(bg2_Cutscene, Office);
        After(0.6f, () => TaskDone(0, 1));
    }

    // ---- the film

    public void ShowTaskTwoCompleted()
    {
        Mark("Task Two Completed");
        if (Has("BG 3 Cutscene Ended"))
            TaskDone(1, 2);
    }

    public void BG3_StartCutsceneSaveData() => Mark("BG 3 Cutscene Started");

    public void BG3_CutsceneStarted() => Show(bg3_Cutscene);

    public void BG3_CutSceneFinished()
    {
        Mark("BG 3 Cutscene Ended");
        LeaveStage(bg3_Cutscene, Cellar);
        After(0.8f, WaiterGreets);
        After(3.6f, () => TaskDone(1, 2));
    }

    // ---- at the open door

    public void ShowTaskThreeCompleted()
    {
        Mark("Task Three Completed");
        Progress(1);
        After(1, () => TaskDone(2));
    }

    public void BG6_EndCutscenePlay()
    {
        Mark("BG 6 Cutscene Started");
        Show(bg6_endCutscene);
    }

    public void BG6_CutsceneEnded()
    {
        Mark("BG 6 Cutscene Ended");
        LevelComplete();
    }

    private void LevelComplete() => EndLevel();
}
