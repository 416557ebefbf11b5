using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

// The opening, the three cut-scenes and the four tasks.
public sealed partial class LevelManager_1
{
    private const int Supper = 32, SupperBowl = 44;
    private const int Tonic = 0, Power = 1, Grandfather = 2, Car = 3;
    private const float TutorialAfter = 4.5f;

    /// <summary>The player sees the cellar light up before he reads about it.</summary>
    private const float SecondsOfLight = 2.8f;

    private const float SecondsOfBrewing = 8;

    public MainTutorialManager tutorialManager = null!;
    public SceneObject TextCutscene = null!, Cutscene1 = null!, Cutscene2 = null!, Cutscene3 = null!, MidDialog = null!;

    public BaseDialogueManager Dialogues = null!;

    /// <summary>What is said of the car once its key is in, and to Biscuit once he has eaten.</summary>
    public OnClickShowText WordsOfTheCar = null!, WordsToBiscuit = null!;

    /// <summary>Clip 0 is the rain at the front door.</summary>
    public AudioManager CutSceneaudioManager = null!;

    public bool isCutscneOneHasComepleted => Has("OnCutscene1Ended");

    /// <summary>Nothing is left to do: the last task is being ticked off, or the car leaves.</summary>
    public bool IsAllDone => Count("ShowTaskOneCompleted", "ShowTaskTwoCompleted", "ShowTaskThreeCompleted", "ShowTaskFourCompleted") == 4;

    private bool HasTonic => Has("ShowTaskOneCompleted");

    private void RestoreOpening(RestoreRows rows)
    {
        rows.On("StartTextCutsceneEnded", unless: "OnCutscene1Ended", OnStartCutsceneTextEnded);
        rows.On("OnCutscene1Ended", OnCutscene1Ended);
    }

    private void RestoreTasks(RestoreRows rows)
    {
        rows.On("ShowTaskOneCompleted", ShowTaskOneCompleted);
        rows.On("ShowTaskTwoCompleted", ShowTaskTwoCompleted);
        rows.On("OnCutscene2Started", unless: "OnCutscene2Ended", OnCutscene2Started);
        rows.On("OnCutscene2Ended", OnCutscene2Ended);
        rows.On("ShowTaskFourCompleted", ShowTaskFourCompleted);
        rows.On("OnCutscene3Started", OnCutscene3Started);
    }

    // ---- the front door

    public void OnStartCutsceneTextEnded()
    {
        Mark("StartTextCutsceneEnded");
        CutSceneaudioManager.IsOn = true;
        CutSceneaudioManager.StartPlayingAudio(0);
        Hide(TextCutscene);
        Show(Cutscene1);
    }

    public void OnCutscene1Ended()
    {
        Mark("OnCutscene1Ended");
        CutSceneaudioManager.StopPlayingAudio();
        Hide(TextCutscene, Cutscene1);
        if (!IsRestoring)
            Hub.TaskManager!.JustShowTask();
        After(TutorialAfter, OpenMainTutorialCanvas);
    }

    // ---- behind the steel door

    public void OnCutscene2Started()
    {
        Mark("OnCutscene2Started");
        Show(Cutscene2);
    }

    public void OnCutscene2Ended()
    {
        Mark("OnCutscene2Ended");
        Hide(Cutscene2);
        Untappable(SteelDoor);
        Tappable(KeyCabinet);
        WordsToBiscuit.Change("Pell_L1_GoodDog_4");
        ShowTaskThreeCompleted();
    }

    // ---- into the morning

    public void OnCutscene3Started()
    {
        Mark("OnCutscene3Started");
        Show(Cutscene3);
    }

    /// <summary>The harbour may be looked at for a moment more.</summary>
    public void OnCutscene3Ended() => Watch(2, EndLevel);

    // ---- the tasks, in any order

    /// <summary>The player sees the tonic boil first.</summary>
    public void ShowTaskOneCompleted()
    {
        Mark("ShowTaskOneCompleted");
        Take(Recipe);
        WordsOfTheCar.Change("Pell_L1_CarAndTonic");
        After(SecondsOfBrewing, () => TaskDone(Tonic, Power, Grandfather, Car));
    }

    public void ShowTextAfterElectricity()
    {
        Mark("ShowTextAfterElectricity");
        Mark("ShowTaskTwoCompleted");
        if (!IsRestoring)
            Watch(SecondsOfLight, Has("CutterSideGoingDynamic") ? FeedBiscuit : TellOfTheLight);
    }

    /// <summary>On the way of the saw nobody has fed him yet.</summary>
    private void FeedBiscuit()
    {
        Reveal(Supper, 0);
        OpenZoom(SupperBowl);
    }

    public void BiscuitHasEaten() => Watch(1, TellOfTheLight);

    private void TellOfTheLight() => Show(MidDialog);

    public void CloseText()
    {
        Hide(MidDialog);
        ShowTaskTwoCompleted();
    }

    public void ShowTaskTwoCompleted()
    {
        Mark("ShowTaskTwoCompleted");
        TaskDone(Power, Tonic, Grandfather, Car);
    }

    public void ShowTaskThreeCompleted()
    {
        Mark("ShowTaskThreeCompleted");
        TaskDone(Grandfather, Tonic, Car);
    }

    public void ShowTaskFourCompleted()
    {
        Mark("ShowTaskFourCompleted");
        IncreaseTheurrectnCount();
        TaskDone(Car, Tonic, Grandfather);
        if (!HasTonic)
            Caption("Pell_L1_NoTonic");
    }

    // ---- Grandfather, whenever he is asked

    public void AskInTheWorkshop() => Dialogues.PlayDialogue(0);

    public void AskInTheGarage() => Dialogues.PlayDialogue(HasTonic ? 1 : 2);

    public void IncreaseTheurrectnCount() => Progress(3);

    // ---- the tutorials

    public void OpenMainTutorialCanvas()
    {
        if (!tutorialManager.isMainTutorialCompleted)
            tutorialManager.EnableTutorialObject();
    }

    public void OpenPuzzleTutorialCanvasDelayed() => After(0.075f, OpenPuzzleTutorialCanvas);

    public void OpenPuzzleTutorialCanvas()
    {
        if (!tutorialManager.isPuzzleTutorialCompleted)
            tutorialManager.EnablePuzzleTutorialObject();
    }

    public void OpenSolvingTutorialCanvasDelayed() => After(0.3f, OpenSolvingTutorialCanvas);

    public void OpenSolvingTutorialCanvas()
    {
        if (!tutorialManager.isSolvingTutorialCompleted)
            tutorialManager.EnableSolvingTutorialObject();
    }
}
