using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_17;

/// <summary>A ruin in the jungle: a gate behind creepers, a dark hall, a painted court, a store, and a tower in which somebody whistles.</summary>
public sealed class LevelManager_17 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string SignKeypadSolved = "Bg3SolvingCompleteDoorOpen", MuralBoardSolved = "Bg3PuzzleCompleted",
        SearchDone = "HiddengameCompleted", BeetleBoardSolved = "Bg4PuzzleCompleted", StoresKeypadSolved = "Bg4SolvingCompleted";

    private const int Notepad = 15, BurningArrow = 21;
    private const int Saw = 3;
    private const int MuralView = 15, CabinetView = 25, LedgeView = 36;
    private const int MuralOpens = 12, CourtDoorOpens = 16, CabinetOpens = 17, TowerDoorOpens = 20, SlabMoves = 28, HallIsLit = 40, TinBirdsTurn = 41;
    private const int SearchChest = 14, RestoreMural = 43, OpenCourtLock = 56, LeadBeetles = 65, OpenTowerLock = 83, CrossPond = 101;

    private static readonly string[] Fires = ["Bg2TurchOnProcessInZS1", "Bg2TurchOnProcessInZS2", "Bg2TurchOnProcessInZS3", "Bg2TurchOnProcessInZS4"];

    public BaseLevelManager BaseLevelManager = null!;

    /// <summary>The first words, and three films: by mail, the roof opens, a green lamp.</summary>
    public SceneObject BlockCanvas = null!;
    public List<SceneObject> Cutscenes = [];

    public HiddenGameManager hiddenGameManager = null!;
    public BaseHiddenObjectManager Hiddengamemanager = null!;
    public HiddenObjectBagManager hiddenObjectBagManager = null!;

    /// <summary>The creepers. A step for each tool.</summary>
    public HiddenObjectItemPlayAnimation hiddenObjectItemPlayAnimation = null!;

    public SceneObject toolChest = null!, miniGameOpenBtn = null!, nextBg1to2Btn = null!;

    /// <summary>What the first three fires show of the archer: eyes, teeth, a bow.</summary>
    public List<SceneObject> glimpses = [];

    /// <summary>The offer to lead the beetles home in time.</summary>
    public PuzzleChallengeScript script = null!;

    /// <summary>The doors of the cabinet, before the board is solved and after.</summary>
    public SceneObject beetlesLost = null!, beetlesHome = null!;

    /// <summary>Mum calls, and after that there is nothing but three notes.</summary>
    public BaseDialogueManager Dialogues = null!;
    public SceneObject quiet = null!, birdOnTheNet = null!, openRoof = null!;

    protected override BaseLevelManager Hub => BaseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("ShowStartCutscne", BlockCanVasOff);
        rows.Finds(hiddenGameManager);
        rows.On(SearchDone, HiddengameCompleted);
        rows.On("HiddenGameSwordAnimCompleteProcess", HiddenGameSwordAnimCompleteProcess);
        rows.On("HiddenGameMaceAnimCompleteProcess", HiddenGameMaceAnimCompleteProcess);
        rows.On("HiddenGameSickleAnimCompleteProcess", HiddenGameSickleAnimCompleteProcess);
        rows.On("HiddenGameAxeAnimCompleteProcess", HiddenGameAxeAnimCompleteProcess);
        rows.On("HiddenGameCutterAnimCompleteProcess", HiddenGameCutterAnimCompleteProcess);
        rows.On("SawDropProcess", SawDropProcess);
        rows.On("MiniGameCeompleted", MiniGameCeompleted);
        rows.OnAny(Fires, Bg2FireAfterBgBtnsShow);
        rows.On("AddInventoryFireArrow", AddInventoryFireArrow);
        rows.On("ArrowFlies", ArrowFlies);
        rows.On(MuralBoardSolved, Bg3PuzzleCompleted);
        rows.On("HeadDropAfterBoxClickAnim", HeadDropAfterBoxClickAnim);
        rows.On(SignKeypadSolved, Bg3SolvingCompleteDoorOpen);
        rows.On("script", AskedForChallenge);
        rows.On(BeetleBoardSolved, Bg4PuzzleCompleted);
        rows.On(StoresKeypadSolved, Bg4SolvingCompleted);
        rows.On("WhistlerFound", FindTheWhistler);
        rows.On("LieDown", unless: "MumHangsUp", LieDown);
        rows.On("MumHangsUp", unless: "SheAnswers", MumHangsUp);
        rows.On("OncutsceneTwoHasStarted", unless: "ShowTaskTwoCompleted", OncutsceneTwoHasStarted);
        rows.On("ShowTaskTwoCompleted", unless: "OncutsceneThreeHasStarted", TwoCutscneOneEnded);
        rows.On("OncutsceneThreeHasStarted", unless: "OncutsceneThreeHasEnded", OncutsceneThreeHasStarted);
        rows.On("OncutsceneThreeHasEnded", ThreeCutscneOneEnded);
    }

    // ---- the opening

    public void BlockCanVasOff()
    {
        Mark("ShowStartCutscne");
        Hide(BlockCanvas);
        if (!Has("OneCutscneOneEnded"))
            Show(Cutscenes[0]);
    }

    public void OneCutscneOneEnded()
    {
        Mark("OneCutscneOneEnded");
        Hide(Cutscenes[0]);
        Hub.TaskManager!.JustShowTask();
    }

    // ---- the gate

    public void HiddengameCompleted()
    {
        Mark(SearchDone);
        Show(hiddenObjectItemPlayAnimation.Object);
        HintDone(SearchChest);
        Hide(toolChest);
        Hiddengamemanager.AddAllHiddenObjectToUI();
        Caption("Pell_L17_Packed");
        CloseZoom();
    }

    /// <summary>The player comes to the creepers.</summary>
    public void IsBagProsesHere()
    {
        if (Has(SearchDone) && !Has("SawDropProcess"))
            hiddenObjectBagManager.OnHiddenPageProcessStarted();
    }

    public void BagIsClosed() => hiddenObjectBagManager.OnHiddenBagProcessCompleted();

    public void HiddenGameSwordAnimCompleteProcess() => UseUp(0, "HiddenGameSwordAnimCompleteProcess");
    public void HiddenGameMaceAnimCompleteProcess() => UseUp(1, "HiddenGameMaceAnimCompleteProcess");
    public void HiddenGameSickleAnimCompleteProcess() => UseUp(2, "HiddenGameSickleAnimCompleteProcess");
    public void HiddenGameAxeAnimCompleteProcess() => UseUp(4, "HiddenGameAxeAnimCompleteProcess");
    public void HiddenGameCutterAnimCompleteProcess() => UseUp(5, "HiddenGameCutterAnimCompleteProcess");

    public void SawDropProcess()
    {
        UseUp(Saw, "SawDropProcess");
        BagIsClosed();
    }

    private void UseUp(int tool, string marker)
    {
        Mark(marker);
        if (!IsRestoring)
            return;
        Hiddengamemanager.RemoveHiddenObjectFromUI(tool);
        hiddenObjectItemPlayAnimation.Animations.AnimationTypes[tool].SetCompletedState();
    }

    /// <summary>The twelfth turtle has carried her to the arch.</summary>
    public void MiniGameCeompleted()
    {
        Mark("MiniGameCeompleted");
        HintDone(CrossPond);
        Hide(miniGameOpenBtn);
        Show(nextBg1to2Btn);
        Background(1);
        After(1.5f, () => TaskDone(0, 1));
    }

    // ---- the hall

    public void Bg2TurchOnProcessInZS1() => Light(0);
    public void Bg2TurchOnProcessInZS2() => Light(1);
    public void Bg2TurchOnProcessInZS3() => Light(2);
    public void Bg2TurchOnProcessInZS4() => Light(3);

    /// <summary>With each fire more of somebody large is seen.</summary>
    private void Light(int bowl)
    {
        Mark(Fires[bowl]);
        Caption($"Pell_L17_Inter_{53 + Count(Fires)}");
        Bg2FireAfterBgBtnsShow();
    }

    public void Bg2FireAfterBgBtnsShow()
    {
        foreach (var glimpse in glimpses.Take(Count(Fires)))
            Show(glimpse);
        if (Count(Fires) == Fires.Length)
            Play(HallIsLit, 0);
    }

    /// <summary>The high bowl burns, and a wheel of tin birds turns above it.</summary>
    public void ArrowFlies()
    {
        Mark("ArrowFlies");
        After(1.3f, () => Play(TinBirdsTurn, 0));
    }

    public void AddInventoryFireArrow()
    {
        Mark("AddInventoryFireArrow");
        Collect(BurningArrow);
    }

    // ---- the court

    public void Bg3PuzzleCompleted()
    {
        Mark(MuralBoardSolved);
        HintDone(RestoreMural);
        Reveal(MuralOpens, 0);
        OpenZoom(MuralView);
    }

    /// <summary>He whistles, and a slab slides aside at his feet.</summary>
    public void HeadDropAfterBoxClickAnim()
    {
        Mark("HeadDropAfterBoxClickAnim");
        Caption("Pell_L17_Inter_26");
        Play(SlabMoves, 0);
    }

    public void Bg3SolvingCompleteDoorOpen()
    {
        Mark(SignKeypadSolved);
        Solved(OpenCourtLock);
        Play(CourtDoorOpens, 0);
    }

    // ---- the store

    public void AskedForChallenge() => Asked("script", script);

    public void Bg4PuzzleCompleted()
    {
        Mark(BeetleBoardSolved);
        HintDone(LeadBeetles);
        Hide(beetlesLost);
        Show(beetlesHome);
        Reveal(CabinetOpens, 0);
        OpenZoom(CabinetView);
    }

    public void Bg4SolvingCompleted()
    {
        Mark(StoresKeypadSolved);
        Solved(OpenTowerLock);
        Take(Notepad);
        Play(TowerDoorOpens, 0);
    }

    // ---- the tower

    /// <summary>He sits high up, and asks a question with three notes.</summary>
    public void FindTheWhistler()
    {
        Mark("WhistlerFound");
        After(1.5f, () => TaskDone(1, 2));
    }

    /// <summary>She has hardly lain down when the telephone rings. Who comes back later finds her in the hammock.</summary>
    public void LieDown()
    {
        Mark("LieDown");
        var wasAway = IsRestoring;
        Watch(2.8f, () =>
        {
            if (wasAway)
                OpenZoom(LedgeView, animate: false);
            Dialogues.PlayDialogue(0);
        });
    }

    public void MumHangsUp()
    {
        Mark("MumHangsUp");
        Show(quiet);
    }

    /// <summary>The fourth note. Nobody has to wait for it any more.</summary>
    public void SheAnswers()
    {
        Mark("SheAnswers");
        Hide(quiet);
    }

    // ---- the end

    /// <summary>The stone gentleman has his ring back. He breathes out, and the roof opens.</summary>
    public void OncutsceneTwoHasStarted()
    {
        Mark("OncutsceneTwoHasStarted");
        Show(Cutscenes[1]);
    }

    public void TwoCutscneOneEnded()
    {
        Mark("ShowTaskTwoCompleted");
        Hide(Cutscenes[1], birdOnTheNet);
        Show(openRoof);
        After(0.5f, () =>
        {
            TaskDone(1, 2);        // he may have been found before anybody asked for him
            TaskDone(2);
        });
    }

    public void OncutsceneThreeHasStarted()
    {
        Mark("OncutsceneThreeHasStarted");
        Show(Cutscenes[2]);
    }

    public void ThreeCutscneOneEnded()
    {
        Mark("OncutsceneThreeHasEnded");
        EndLevel();
    }
}
