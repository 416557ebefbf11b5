using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_18;

/// <summary>The zoo after closing: she makes it tomorrow, cooks breakfast at night, and leaves a light on.</summary>
public sealed class LevelManager_18 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string LanternKeypadSolved = "afterColorsolvingcompleted", FridgePlatesSolved = "aftercompletedFridgesolving",
        SignInKeypadSolved = "ComputersolvingCompleted", BreakfastKeypadSolved = "afterCompletedThreedigitsolving",
        AnimalKeysSolved = "aftercompletedAtmSolving", SearchDone = "HiddengameCompleted";

    private const int Antenna = 31;
    private const int KitchenDoor = 15;
    private const int FirstTalk = 0, LastTalk = 1;
    private const int TinBank = 5, Sunrise = 8, DoorSteps = 10, FridgeOpens = 14, MastSteps = 17, BlanketOnTheNest = 31, ShutterGoesUp = 33, ThirdLock = 38;
    private const int OpenBankLock = 25, LightTheSun = 34, SearchLostProperty = 42, OrderBirds = 45, OrderFridgePlates = 62, SignIn = 73, OrderLanterns = 123,
        LeaveALightOn = 125, OrderBreakfast = 131;

    public BaseLevelManager baseLevelManager = null!;
    public BaseDialogueManager Dialogues = null!;

    /// <summary>The first words, and the films. Only the player sees the last one.</summary>
    public SceneObject StartingBlackCanvas = null!, FirstCutScene = null!, BeforeTheGate = null!, LastCutscene = null!, NightLight = null!;

    public SceneObject hiddengameopenbtn = null!;
    public HiddenGameManager HiddenGameManager = null!;

    /// <summary>The kitchen's computer knows who works here.</summary>
    public InteractionState SignedIn = new();

    /// <summary>They can be tried at once, also by whoever hasn't looked at their clues from near.</summary>
    public List<BaseNumberSolving> Locks = [];

    /// <summary>Two eyes that wait for a light.</summary>
    public SceneObject MinigameButton = null!;

    /// <summary>The same, once they are shut.</summary>
    public SceneObject Asleep = null!;

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.Always(() => Locks.ForEach(wheels => wheels.IsAllCluesViewed = true));
        rows.On("StartCanvas", StartCanvas);
        rows.On("CutSceneoff", unless: "StartGame", CutSceneoff);
        rows.On("BG1EnableATM", BG1EnableATM);
        rows.On(AnimalKeysSolved, aftercompletedAtmSolving);
        rows.On("Puzzle1Skip", Puzzle1Skip);
        rows.On("Puzzle2Skip", Puzzle2Skip);
        rows.Finds(HiddenGameManager);
        rows.On(SearchDone, HiddengameCompleted);
        rows.On(FridgePlatesSolved, aftercompletedFridgesolving);
        rows.On(SignInKeypadSolved, ComputersolvingCompleted);
        rows.On("FullAntennaSet", FullAntennaSet);
        rows.On(BreakfastKeypadSolved, afterCompletedThreedigitsolving);
        rows.On(LanternKeypadSolved, AfterColorsolvingcompleted);
        rows.On("TaskCompleted2", TaskCompleted2);
        rows.On("MinigameCompleted", unless: "LastCutsceneOn", MinigameCompleted);
        rows.On("LastCutsceneOn", unless: "CutSceneEND", LastCutsceneOn);
        rows.On("CutSceneEND", unless: "EndScene", CutSceneEND);
        rows.On("EndScene", OnLevelCompleted);
    }

    // ---- the opening

    public void StartCanvas()
    {
        Mark("StartCanvas");
        Hide(StartingBlackCanvas);
        if (!Has("CutSceneoff"))
            Show(FirstCutScene);
    }

    public void CutSceneoff()
    {
        Mark("CutSceneoff");
        Hide(FirstCutScene);
        Show(BeforeTheGate);
        Dialogues.PlayDialogue(FirstTalk);
    }

    public void StartGame()
    {
        Mark("StartGame");
        Hide(BeforeTheGate);
        Hub.TaskManager!.JustShowTask();
    }

    // ---- the ticket office

    /// <summary>The tin elephant opens its eyes.</summary>
    public void BG1EnableATM()
    {
        Mark("BG1EnableATM");
        AllowDrop(TinBank, 0);
    }

    public void aftercompletedAtmSolving()
    {
        Mark(AnimalKeysSolved);
        Solved(OpenBankLock);
        Play(TinBank, 1);
    }

    /// <summary>All lamps burn, and the turnstile takes it for tomorrow.</summary>
    public void Puzzle1Skip()
    {
        Mark("Puzzle1Skip");
        HintDone(LightTheSun);
        CloseZoom();
        Play(Sunrise, 0);
        After(11, () => TaskDone(0, 1));
    }

    // ---- the square

    public void Puzzle2Skip()
    {
        Mark("Puzzle2Skip");
        HintDone(OrderBirds);
        Reveal(DoorSteps, 1);
        OpenZoom(KitchenDoor, 0.1f);
    }

    public void HiddengameCompleted()
    {
        Mark(SearchDone);
        HintDone(SearchLostProperty);
        Hide(hiddengameopenbtn);
        Collect(Antenna);
    }

    /// <summary>The small elephant has had her porridge.</summary>
    public void TaskCompleted2()
    {
        Mark("TaskCompleted2");
        Finish(1, 2);
    }

    /// <summary>An antenna and a ring, in any order.</summary>
    public void AfterdragAntena_in_disk()
    {
        if (IsDone(MastSteps, 0) && IsDone(MastSteps, 1))
            Play(MastSteps, 2);
    }

    public void FullAntennaSet()
    {
        Mark("FullAntennaSet");
        Finish(2, 3);
    }

    // ---- the feed kitchen

    public void aftercompletedFridgesolving()
    {
        Mark(FridgePlatesSolved);
        Solved(OrderFridgePlates);
        Play(FridgeOpens, 0);
    }

    public void ComputersolvingCompleted()
    {
        Mark(SignInKeypadSolved);
        Solved(SignIn);
        Apply(SignedIn);
        if (!Has("FullAntennaSet"))
            Caption("Pell_L18_Inter_65");
    }

    public void afterCompletedThreedigitsolving()
    {
        Mark(BreakfastKeypadSolved);
        Solved(OrderBreakfast);
        Play(ShutterGoesUp, 0);
    }

    // ---- the gorilla's house

    /// <summary>Father's third lock is open.</summary>
    public void AfterColorsolvingcompleted()
    {
        Mark(LanternKeypadSolved);
        Solved(OrderLanterns);
        Play(ThirdLock, 1);
        AllowDrop(BlanketOnTheNest, 0);
        Finish(3, 4);
    }

    // ---- tasks and the end

    private void Finish(int task, params int[] next) => After(1.5f, () => TaskDone(task, next));

    public void MinigameCompleted()
    {
        Mark("MinigameCompleted");
        HintDone(LeaveALightOn);
        Hide(MinigameButton);
        Show(Asleep);
        Caption("Pell_L18_Inter_56");
        Finish(4);
    }

    public void LastCutsceneOn()
    {
        Mark("LastCutsceneOn");
        Show(LastCutscene);
    }

    public void MumIsCalled() => Dialogues.PlayDialogue(LastTalk);

    /// <summary>She has gone. Somebody else comes.</summary>
    public void CutSceneEND()
    {
        Mark("CutSceneEND");
        Hide(LastCutscene);
        Show(NightLight);
    }

    public void OnLevelCompleted()
    {
        Mark("EndScene");
        EndLevel();
    }
}
