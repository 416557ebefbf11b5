using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_23;

/// <summary>Midsummer Eve: up the cliff with a bear, to the ball with a mask, and up the mountain with a cake.</summary>
public sealed class LevelManager_23 : LevelScript
{
    /// <summary>Markers that scene and script share. Saves hold their values, so these never change.</summary>
    public const string SearchDone = "BG3HiddenGameCompleted", NetBoardSolved = "BG2PuzzleHasCompleted",
        FlowerDialSolved = "BG4DragSolvingCompleted", DrinksGameWon = "BG5MinigameHasCompleted",
        CabinBoardSolved = "BG5PuzzleHasComPeleted", CandleLockSolved = "BG7SolvingHasCompleted",
        DressUpGameWon = "MinigameOneHasCompleted", BasketHung = "BG6BasketDropped", CapeHung = "BG6CapeDropped";

    private const int Rods = 6, Wax = 9, WoodenHand = 22, Cloth = 27, Cape = 30, Tablet = 31, FirstForBall = 32, LastForBall = 39, Basket = 40;
    private const int NetView = 10, Cliff = 0, ForestGate = 3;
    private const int RopeSteps = 3, HoistSteps = 5, NetComesUp = 8, GateOpens = 24, InnWheelTurns = 29, GuestListIsLit = 36, ChestOpens = 38;
    private const int HelpIlo = 28, DisentangleNet = 31, SearchHeap = 64, SetGateDial = 86, SeeWreath = 91, ServeDrinks = 94, OrderCabins = 106, DressGuests = 134,
        DrawMountain = 136, SeeDeliveryNotes = 145, OpenGoodsChest = 147;

    /// <summary>Markers of what a guest needs for the ball.</summary>
    public static readonly string[] ForBall = [.. Enumerable.Range(1, 8).Select(number => $"CollectItems{number}")];

    public BaseLevelManager baseLevelManager = null!;
    public HiddenGameManager HiddenGameManager_23 = null!;

    /// <summary>Offers for the net and for the cabins.</summary>
    public PuzzleChallengeScript PuzzleChallengeScript = null!, puzzleChallengeScript2 = null!;

    /// <summary>The dial with the flowers, and what lies over it as long as she knows none.</summary>
    public SolvingManager BG4Solvingmanger = null!;
    public SceneObject IsclueviewedBg4 = null!;

    /// <summary>The lock of the goods chest.</summary>
    public BaseNumberSolving BG7NumberSolving = null!;

    public SceneObject BG1Blackcanvas = null!, heap = null!, cabinet = null!, DressUpButton = null!;
    public InteractionState BG5MiniGameEndState = new(), BG6MinigameState = new();

    protected override BaseLevelManager Hub => baseLevelManager;

    protected override void Restore(RestoreRows rows)
    {
        rows.On("OnpuzzleTaskShow", OnpuzzleTaskShow);
        rows.On("Puzzletaskshown", Puzzletaskshown);
        rows.On("IsDoneBlackCanavs", BlackCanavasHaEnded);
        rows.On("TaskOneHasCompleted", TaskOneHasCompleted);
        rows.On("TaskTwoHasCompleted", TaskTwoHasCompleted);
        rows.On("TaskThreeHasCompleted", TaskThreeHasCompleted);
        rows.On("BG1TreeBranchesAutoInventory", BG1TreeBranchesAutoInventory);
        rows.OnAny(["IncreasetounlocktheRope1", "IncreasetounlocktheRope2"], BG1RopeDropThetree);
        rows.OnAny(["BG1DropTheRopeDropped", "BearoutFromtherecage"], FreeClimb);
        rows.On("BG2WaxCutted", BG2WaxCutted);
        rows.On(NetBoardSolved, BG2PuzzleCompleted);
        rows.On("BG2TripleOut", BG2TripleHasout);
        rows.Finds(HiddenGameManager_23);
        rows.On(SearchDone, BG3HiddenGameCompleted);
        rows.On("BG4SolvingClueHasViewd", IsclueViewd);
        rows.On(FlowerDialSolved, BG4SolvingHasCompleted);
        rows.On(DrinksGameWon, BG5MinigameHasCompleted);
        rows.On("BG5ClothHasDropped", BG5ClothHasDropped);
        rows.OnAny([CabinBoardSolved, "BG5FinalDropCount1"], BG5IstwoHasDone);
        rows.On(CabinBoardSolved, BG5PuzzleHasComPeleted);
        rows.On("AllVelmiraObejctsHaveCollected", Callater);
        rows.OnAny([BasketHung, CapeHung], BG6DressandalldroppedCompletyed);
        rows.On("BG6SolvingHasCompleted", BG6tabSolvingHasCompleted);
        rows.On(DressUpGameWon, BG6MinigameHasCompleted);
        rows.On("BG7NumberClueViewed", BG7NumberClueViewed);
        rows.On(CandleLockSolved, BG7NumberSolvingHasCompleted);
        rows.On("TaskFourHasCompleted", unless: "BG5CutscneHasStarted", TaskFourHasCompleted);
    }

    // ---- the opening and the tasks

    public void BlackCanavasHaEnded()
    {
        Mark("IsDoneBlackCanavs");
        Hide(BG1Blackcanvas);
        if (!IsRestoring)
            Hub.TaskManager!.JustShowTask();
    }

    public void TaskOneHasCompleted() => Tick("TaskOneHasCompleted", 0, 1, 2, 3);
    public void TaskTwoHasCompleted() => Tick("TaskTwoHasCompleted", 1, 2, 3);
    public void TaskThreeHasCompleted() => Tick("TaskThreeHasCompleted", 2, 1, 3);
    public void TaskFourHasCompleted() => Tick("TaskFourHasCompleted", 3);

    private void Tick(string marker, int task, params int[] others)
    {
        Mark(marker);
        After(0.5f, () => TaskDone(task, others));
    }

    public void OnpuzzleTaskShow() => Asked("OnpuzzleTaskShow", PuzzleChallengeScript);
    public void Puzzletaskshown() => Asked("Puzzletaskshown", puzzleChallengeScript2);

    // ---- the cliff

    public void BG1TreeBranchesAutoInventory() => Receive("BG1TreeBranchesAutoInventory", Rods);

    private void Receive(string marker, int item)
    {
        Mark(marker);
        Collect(item);
    }

    /// <summary>The hoist has a floor and a wheel.</summary>
    public void BG1RopeDropThetree()
    {
        if (Nth("IncreasetounlocktheRope1", "IncreasetounlocktheRope2") == 2)
            AllowDrop(RopeSteps, 0);
    }

    public void BG1RopeHasDroppedFinal()
    {
        Mark("BG1DropTheRopeDropped");
        FreeClimb();
    }

    public void BG3BearOutTherefromCage()
    {
        Mark("BearoutFromtherecage");
        FreeClimb();
    }

    /// <summary>The rope needs somebody who pulls, and he needs the rope.</summary>
    private void FreeClimb()
    {
        if (Count("BG1DropTheRopeDropped", "BearoutFromtherecage") == 2)
            AllowDrop(HoistSteps, 0);
    }

    // ---- the clearing and the catchers' heap

    public void BG2WaxCutted() => Receive("BG2WaxCutted", Wax);

    public void BG2PuzzleCompleted()
    {
        Mark(NetBoardSolved);
        HintDone(DisentangleNet);
        Reveal(NetComesUp, 0);
        OpenZoom(NetView, 0.1f);
    }

    public void BG2TripleHasout()
    {
        Mark("BG2TripleOut");
        HintDone(HelpIlo);
        TellOf(Cliff);
    }

    public void BG3HiddenGameCompleted()
    {
        HintDone(SearchHeap);
        Hide(heap);
        Collect(WoodenHand);
        Caption("Pell_L23_Inter_64");
    }

    // ---- the forest gate

    public void IsclueViewd() => SeeClue("BG4SolvingClueHasViewd", BG4Solvingmanger, IsclueviewedBg4, SeeWreath);

    public void BG4SolvingHasCompleted()
    {
        Mark(FlowerDialSolved);
        HintDone(SeeWreath);        // who knows more than Velmira needs no wreath
        Solved(SetGateDial);
        Play(GateOpens, 0);
    }

    // ---- the inn

    public void BG5ClothHasDropped() => Receive("BG5ClothHasDropped", Cloth);

    public void BG5MinigameHasCompleted()
    {
        HintDone(ServeDrinks);
        Apply(BG5MiniGameEndState);
        CloseZoom();
        Caption("Pell_L23_Inter_45");
    }

    public void BG5PuzzleHasComPeleted()
    {
        HintDone(OrderCabins);
        Hide(cabinet);
        CloseZoom();
        BG5IstwoHasDone();
    }

    public void BG5FinalObjectsDropCountandWin()
    {
        Mark("BG5FinalDropCount1");
        BG5IstwoHasDone();
    }

    /// <summary>The cabins hang in their places, and the lever has a handle.</summary>
    public void BG5IstwoHasDone()
    {
        if (Count(CabinBoardSolved, "BG5FinalDropCount1") == 2)
            Play(InnWheelTurns, 0);
    }

    // ---- the dressing waggon

    public void BG6CollectAllMackubItems(string marker)
    {
        Mark(marker);
        var found = Count(ForBall);
        Caption($"Pell_L23_Ball_{found}");
        if (found < ForBall.Length)
            return;
        Mark("AllVelmiraObejctsHaveCollected");
        After(2, Callater);
    }

    /// <summary>Eight things lie together in one basket.</summary>
    public void Callater()
    {
        for (var item = FirstForBall; item <= LastForBall; item++)
            Take(item);
        Collect(Basket);
    }

    public void BG6tabSolvingHasCompleted()
    {
        Mark("BG6SolvingHasCompleted");
        Solved(DrawMountain);
        Play(GuestListIsLit, 0);
    }

    public void BG6IsDroppedAllObjectsIntheMinigameZoom(string marker)
    {
        Mark(marker);
        BG6DressandalldroppedCompletyed();
    }

    public void BG6DressandalldroppedCompletyed()
    {
        if (Count(BasketHung, CapeHung) == 2)
            Show(DressUpButton);
    }

    public void BG6MinigameHasCompleted()
    {
        HintDone(DressGuests);
        Apply(BG6MinigameState);
        Take(Tablet);
        CloseZoom();
        Caption("Pell_L23_Inter_54");
        TellOf(ForestGate);
        TaskTwoHasCompleted();
    }

    // ---- the cable car

    public void BG7NumberClueViewed() => SeeClue("BG7NumberClueViewed", BG7NumberSolving, hints: SeeDeliveryNotes);

    public void BG7NumberSolvingHasCompleted()
    {
        Solved(OpenGoodsChest);
        Play(ChestOpens, 0);
    }
}
