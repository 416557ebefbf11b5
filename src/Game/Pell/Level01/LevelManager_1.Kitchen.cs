using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1.Solving_1;

namespace Pell_Common.Pell_Level_1;

// BG1: the mask, the tonic, the painting, and the doors to the lift and the cellar.
public sealed partial class LevelManager_1
{
    private const int KitchenRoom = 0;
    private const int Recipe = 6;
    private const int CellarDoor = 25, Lift = 26;
    private const int Stove = 31, CellarLock = 22;
    private const int OpenLineLock = 27, LookAtPainting = 28, OrderTiles = 29;

    /// <summary>They shine on what is worth a first look: umbrella stand, coat niche, shelf.</summary>
    public List<SceneObject> ShowGlowIndication = [];

    /// <summary>Dust that dances before the painting until it is in order.</summary>
    public List<SceneObject> FXinFirstBG = [];

    public InteractionState PuzzleHasCompleted = new(), SolvingNumberSolved = new(), BgTransferTimeBTN = new();

    /// <summary>The lift's lock; the painting is its clue.</summary>
    public BaseNumberSolving numberSolving1 = null!;

    /// <summary>What opens it.</summary>
    public SceneObject puzzleBg1TriggerOff = null!;

    /// <summary>The line lock of the cellar door, and what surrounds it.</summary>
    public L1S2_Manager L1S2_Manager = null!;

    public SolvingManager SolvingManager1 = null!;

    /// <summary>The way to the attic, and the one to the workshop.</summary>
    public List<LiftOn_1> liftOn_s = [];

    public bool PuzzleOneCompleted => Has("Bg1PuzzleHasCompleted");

    private void RestoreKitchen(RestoreRows rows)
    {
        rows.On("BG1MaskhasOpend", BG1MaskhasOpend);
        rows.On("BG1MaskHasDroped", BG1MaskHasDroped);
        rows.On("BG1RackHasOpened", BG1RackHasOpened);
        rows.On("BG1ShelfHasopened", BG1ShelfHasopened);
        rows.On("BG1InnerFileHasViewd", BG1InnerFileHasViewd);
        rows.On("Bg1PuzzleHasCompleted", BG1PuzzleHasCompleted);
        rows.On(LiftKeypadNoted, () => numberSolving1.ShowSideHintClue());
        rows.On(LiftKeypadSolved, BG1Solving1HasCopmpleted);
        rows.On(LineLockNoted, () => SolvingManager1.ShowSolvingSideHint());
        rows.On("BG2Solving2IssidehintHasviewd", BG2Solving2IssidehintHasviewd);
        rows.On("BG1Solving2HasCopmpleted", BG1Solving2HasCompleted);
    }

    // ---- the first look around

    public void BG1MaskhasOpend()
    {
        Mark("BG1MaskhasOpend");
        Hide(ShowGlowIndication[0]);
    }

    public void BG1MaskHasDroped()
    {
        Mark("BG1MaskHasDroped");
        Show(ShowGlowIndication[1], ShowGlowIndication[2]);
    }

    public void BG1RackHasOpened()
    {
        Mark("BG1RackHasOpened");
        Hide(ShowGlowIndication[1]);
    }

    public void BG1ShelfHasopened()
    {
        Mark("BG1ShelfHasopened");
        Hide(ShowGlowIndication[2]);
    }

    /// <summary>The recipe was read: the stove can be used.</summary>
    public void BG1InnerFileHasViewd()
    {
        Mark("BG1InnerFileHasViewd");
        AllowDrop(Stove, 0);
        Sequence(Stove).AnimationTypes[0].LocalizationText = "Pell_L1_Inter_3";     // only the wheel is missing now
    }

    // ---- the painting, which knows the number of the lift

    public void BG1PuzzleHasCompleted()
    {
        Mark("Bg1PuzzleHasCompleted");
        Apply(PuzzleHasCompleted);
        Hide(FXinFirstBG);
        HintDone(LookAtPainting, OrderTiles);
    }

    public void BG1AfterPuzzleFXHide()
    {
        if (!PuzzleOneCompleted)
            Show(FXinFirstBG);
    }

    public void BG1Solving1HasCopmpleted()
    {
        Mark(LiftKeypadSolved);
        Hide(puzzleBg1TriggerOff);
        Apply(SolvingNumberSolved);
        OpenZoom(Lift, animate: false);
    }

    // ---- the cellar door

    public void BG2Solving2IssidehintHasviewd()
    {
        Mark("BG2Solving2IssidehintHasviewd");
        L1S2_Manager.IsisdeHintViewed = true;
    }

    public void BG1Solving2HasCompleted()
    {
        Mark("BG1Solving2HasCopmpleted");
        Reveal(CellarLock, 1);
        OpenZoom(CellarDoor, animate: false);
        Solved(OpenLineLock);
    }

    /// <summary>The player goes on to another floor.</summary>
    public void FloorChangeBTN()
    {
        CloseZoom();
        Apply(BgTransferTimeBTN);
    }
}
