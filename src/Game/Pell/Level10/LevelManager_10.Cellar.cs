using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_10;

// The trap on the back stairs, and a second coffee in the cellar.
public sealed partial class LevelManager_10
{
    private const int LinenCupboard = 26, LinenLock = 28, LaundryBag = 31, CoffeeCabinet = 33, CoffeeLock = 34, Valve = 37,
        OpenCabinet = 38, ShoeRack = 42;
    private const int Broomstick = 20, WashingLine = 21, ValveWheel = 23;
    private const int LinenCupboardOpens = 13, CoffeeCabinetOpens = 16, TapRuns = 18, ShoeRackOpens = 19;
    private const int OpenLinenLock = 91, SearchLaundry = 96,
        OpenCoffeeLock = 104, SeeDuckTiles = 106, TurnValve = 109, PairShoes = 146;

    /// <summary>Clips of the waiter: he bows, and runs from arch to arch.</summary>
    public const string Greets = "greets", Goes = "goes", Returns = "returns";

    /// <summary>The waiter has fallen into the laundry.</summary>
    public InteractionState afterHitThief = new();

    /// <summary>All that can be touched in the cellar once he sits still.</summary>
    public SceneObject bg5_interactButtons = null!;

    /// <summary>Where the waiter stands when nobody runs after him.</summary>
    public SceneObject waiterHere = null!;

    public Animator waiterWalks = null!;

    public HiddenGameManager hiddenGameManager = null!;

    /// <summary>They stand on the rack until they have gone home.</summary>
    public SceneObject oddShoes = null!;

    /// <summary>Surrounds the valve.</summary>
    public SolvingManager bg5_SolvingManager = null!;

    private void RestoreCellar(RestoreRows rows)
    {
        rows.On(ShoeKeypadSolved, BG4_SolvingComplete);
        rows.On("Thief Attack Cutscene Started", BG5_ThiefAttackCutsceneStarted);
        rows.On("Thief Attack Cutscene Ended", BG5_ThiefAttackCutsceneEnded);
        rows.Finds(hiddenGameManager);
        rows.On(SearchDone, AfterCompleteHiddenGameplay);
        rows.On(CoffeeKeypadSolved, BG5_SolvingCompleted);
        rows.On("BG 5 Solving Clue Viewed", BG5_SolvingTwoClueViewed);
        rows.On("IncreaseCountByDropPiece", IncreaseCountByDropPiece);
        rows.On(ValveBoardSolved, BG5_Solving2Completed);
        rows.On(OddShoesSolved, BG5_PuzzleComplete);
    }

    // ---- the trap

    /// <summary>He has manners, also when he is caught.</summary>
    private void WaiterGreets()
    {
        if (IsRestoring || waiterWalks.IsPlaying || !waiterHere.SelfShown)
            return;
        Caption("Pell_L10_Greets");
        waiterWalks.Play(Greets);
    }

    /// <summary>He bows, and is one arch farther on before anybody has run there.</summary>
    public void WaiterWalksOn()
    {
        if (!waiterWalks.IsPlaying)
            waiterWalks.Play(waiterHere.SelfShown ? Goes : Returns);
    }

    public void BG4_SolvingComplete()
    {
        HintDone(OpenLinenLock);
        Untappable(LinenLock);
        OpenIn(LinenCupboard, LinenCupboardOpens);
    }

    public void BG4_Check_StrickRopeCollected()
    {
        if (Has("isThiefGotAttack") || !IsAllCollected(Broomstick) || !IsAllCollected(WashingLine))
            return;
        Mark("isThiefGotAttack");
        BG5_ThiefAttackCutsceneStarted();
    }

    private bool IsAllCollected(int item) => Hub.InventoryObjectManager!.FindInventoryObject(item) is { IsAllCollected: true };

    private void BG5_ThiefAttackCutsceneStarted()
    {
        Mark("Thief Attack Cutscene Started");
        Apply(afterHitThief);
        if (!Has("Thief Attack Cutscene Ended"))
            Show(thiefAttackSceneGameObject);
    }

    public void BG5_ThiefAttackCutsceneEnded()
    {
        Mark("Thief Attack Cutscene Ended");
        Show(bg5_interactButtons);
        LeaveStage(thiefAttackSceneGameObject, Cellar);
    }

    // ---- the good coffee

    public void BG5_SolvingCompleted()
    {
        HintDone(OpenCoffeeLock);
        Untappable(CoffeeCabinet);
        Untappable(CoffeeLock);
        OpenIn(OpenCabinet, CoffeeCabinetOpens);
    }

    // ---- hot water

    public void AfterCompleteHiddenGameplay()
    {
        HintDone(SearchLaundry);
        Progress(1);
        Collect(ValveWheel);
        Untappable(LaundryBag);
        CloseZoom();
    }

    public void BG5_SolvingTwoClueViewed()
    {
        Mark("BG 5 Solving Clue Viewed");
        HintDone(SeeDuckTiles);
    }

    public void IncreaseCountByDropPiece()
    {
        Mark("IncreaseCountByDropPiece");
        bg5_SolvingManager.CanShowSolvingCanvas = true;
        OpenZoom(Valve, 0.7f);
    }

    public void BG5_Solving2Completed()
    {
        HintDone(SeeDuckTiles);
        Solved(TurnValve);
        if (!IsRestoring)
            Hub.ZoomShotManager!.CloseAllZoomShots();
        Play(TapRuns, 0);
    }

    // ---- the way out

    public void BG5_PuzzleComplete()
    {
        HintDone(PairShoes);
        Hide(oddShoes);
        OpenIn(ShoeRack, ShoeRackOpens);
    }
}
