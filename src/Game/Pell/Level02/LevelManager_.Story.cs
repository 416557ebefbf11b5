using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The cut-scenes and the four tasks.
public sealed partial class LevelManager_
{
    private const int Garage = 0, Telephone = 1, HiddenSurgery = 2, Help = 3;
    private const int Tablet = 25, Biscuit = 26, Jab = 36, Surgery = 2, LastSteps = 4;
    private const int SeePhoto = 174, SeeAlbum = 175;

    /// <summary>So long does the jab take, seen from near.</summary>
    public const float JabSeconds = 3;

    private const int Goodbye = 4;

    private static readonly string[] Ends = ["TabWithPendrive", "CollectPhoto", "CollectAlbum", "OnCutSceneCompleted"];

    public SceneObject StartCanvas = null!, Scene_1gameObject = null!, middleScene = null!, MidDialog = null!, cutScene = null!;

    public BaseDialogueManager Dialogues = null!;

    /// <summary>Grandfather and the dog, until they sit in the surgery.</summary>
    public List<SceneObject> InTheCar = [];

    private void RestoreStory(RestoreRows rows)
    {
        rows.On("LevelStart", unless: "firstScene", LevelStart);
        rows.On("firstScene", () => Hide(StartCanvas, Scene_1gameObject));
        rows.On("ShowTask1Completed", ShowTask1Completed);
        rows.On("ShowTask2Completed", ShowTask2Completed);
        rows.On("middleSceneOffSave", MiddleSceneEnds);
        rows.Always(() =>
        {
            if (Hub.CurrentBGIndex == Surgery)
                EnterSurgery();
        });
        rows.On("CountForCutScene", unless: "OnCutSceneCompleted", CountForCutScene);
        rows.Always(CountForEndLevel);
        rows.On("OnAllTaskShown", OnAllTaskShown);
    }

    // ---- the arrival

    public void LevelStart()
    {
        Mark("LevelStart");
        Hide(StartCanvas);
        Show(Scene_1gameObject);
    }

    /// <summary>All is said in the car.</summary>
    public void Deactive()
    {
        Hide(Scene_1gameObject);
        Mark("firstScene");
        Hub.TaskManager!.JustShowTask();
    }

    // ---- the wall turns

    public void EnterSurgery()
    {
        if (!Has("middleSceneOffSave"))
            Show(middleScene);
    }

    public void ReadMiddleText() => Show(MidDialog);

    public void MiddleSceneEnds()
    {
        Hide([middleScene, MidDialog, .. InTheCar]);
        Mark("middleSceneOffSave");
        TaskDone(HiddenSurgery, Help);
    }

    // ---- the clocks

    public void CountForCutScene()
    {
        Mark("CountForCutScene");
        Take(Jab);
        Take(Biscuit);
        After(JabSeconds, () => Show(cutScene));
    }

    public void CutSceneEnds()
    {
        Hide(cutScene);
        Mark("OnCutSceneCompleted");
        CountForEndLevel();
    }

    // ---- four things at the end, in any order

    public void TabWithPendrive()
    {
        Mark("TabWithPendrive");
        CountForEndLevel();
    }

    public void CollectPhoto()
    {
        Mark("CollectPhoto");
        HintDone(SeePhoto);
    }

    /// <summary>Whoever hasn't found the album yet remembers the biscuit tin.</summary>
    public void ClosePhoto()
    {
        CountForEndLevel();
        if (!Has("CollectAlbum"))
            Caption("Pell_L2_Inter_61");
    }

    public void CollectAlbum()
    {
        Mark("CollectAlbum");
        HintDone(SeeAlbum);
        Caption("Pell_L2_Inter_49");
    }

    /// <summary>Whoever has found all four is back with Grandfather and the dog, and touches nothing more until the last words are there.</summary>
    public void CountForEndLevel()
    {
        if (Count(Ends) < Ends.Length || !IsRestoring && Has("ShowTask4Completed"))
            return;
        Mark("ShowTask4Completed");
        Take(Tablet);
        Progress(LastSteps);
        CloseZoom();
        if (Hub.CurrentBGIndex != Surgery)
            Background(Surgery);
        if (Has("OnAllTaskShown"))
            TaskDone(Help);
        else
            Watch(1.8f, () => Dialogues.PlayDialogue(Goodbye));
    }

    public void Goes()
    {
        Hub.Block(this, LevelCover.FullScreen);
        TaskDone(Help);
    }

    // ---- the tasks

    public void ShowTask1Completed()
    {
        Mark("ShowTask1Completed");
        After(1, () => TaskDone(Garage, Telephone));
    }

    public void ShowTask2Completed()
    {
        Mark("ShowTask2Completed");
        After(1, () => TaskDone(Telephone, HiddenSurgery));
    }

    public void OnAllTaskShown()
    {
        Mark("OnAllTaskShown");
        Hub.Free(this, LevelCover.FullScreen);
        Hub.TaskManager!.ShowEndingText();
    }

    public void OnLevelCompleted() => EndLevel();
}
