using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_2;

// The car that must be charged and searched, and two locks with clues.
public sealed partial class LevelManager_
{
    private const int Roll = 7, Notepad = 8, PencilCase = 12, Pencil = 13, XRay = 14;
    private const int CarSteps = 7, ToolboxSteps = 8, DrawerSteps = 10, RubbingSteps = 17;
    private const int Car = 13, Toolbox = 14, Drawer = 18, KeyHint = 10;
    private const int LightLamps = 62, SearchCar = 63, OpenToolbox = 66, OpenDrawer = 79;

    private static readonly string[] Upper = [GlassesFound, CupFound, BottleFound, LotionFound, HeadphonesFound], Later = [UmbrellaFound, KeyRingFound, PencilFound, PenFound];

    public HiddenGameManager hiddenGameManager = null!;
    public HiddenObjectItemDropArea dropArea = null!;

    /// <summary>The seat, where the search begins, and the car in the garage.</summary>
    public SceneObject hiddenButton = null!, carZoomButton = null!;

    /// <summary>The key of the glove box, and the box: open, shut, and from near.</summary>
    public SceneObject keyForHiddenGame = null!, DrawEnbale = null!, DrawDisable = null!, hiddenDraw = null!;

    /// <summary>What lies in the glove box.</summary>
    public List<SceneObject> Inside = [];

    public List<SceneObject> puzzle1objectsToDeactivate = [], ToolBoxSolvingobjectsToDeactivate = [], DrawerSolvingobjectsToDeactivate = [];

    private void RestoreGarage(RestoreRows rows)
    {
        rows.Always(TakenFromPencilCase);
        rows.On("Puzzle1CompletedSave", Puzzle1Completed);
        rows.On(ToolboxKeypadSolved, ToolBoxSolvingCompleted);
        rows.On(DrawerKeypadSolved, DrawyerSolvingCompleted);
        rows.Finds(hiddenGameManager);
        rows.Always(EnableKeyForHiddengame);
        rows.On("CompleteKeyDragSave", CompleteKeyDrag);
        rows.On(SearchDone, CollectitemFromHiddenGame);
    }

    public void TakenFromPencilCase()
    {
        if (Nth("PencilCase1", "PencilCase2") == 2)
            Take(PencilCase);
        if (Has(ToolboxKeypadSolved))
            Take(Pencil);
    }

    // ---- the car

    public void Puzzle1Completed()
    {
        Mark("Puzzle1CompletedSave");
        HintDone(LightLamps);
        Hide(puzzle1objectsToDeactivate);
        Reveal(CarSteps, 3);
        OpenZoom(Car, animate: false);
    }

    /// <summary>The key lies behind the umbrella.</summary>
    public void EnableKeyForHiddengame()
    {
        if (Count([.. Upper, Later[0]]) == Upper.Length + 1)
            Show(keyForHiddenGame);
    }

    public void CompleteKeyDrag()
    {
        Mark("CompleteKeyDragSave");
        hiddenGameManager.BaseHiddenGameHintManager!.GetHintClueObject(KeyHint)!.IsCompleted = true;
        Hide(keyForHiddenGame, DrawDisable);
        Show(DrawEnbale, hiddenDraw);
        foreach (var (thing, marker) in Inside.Zip(Later[1..]))
            thing.SelfShown = !Has(marker);
    }

    public void CollectitemFromHiddenGame()
    {
        Mark("CollectitemFromHiddenGame");
        CloseZoom();
        Collect(Roll);
        Collect(Bandages);
        HintDone(SearchCar);
        Hide(hiddenButton, carZoomButton);
    }

    // ---- the locks

    public void ToolBoxSolvingCompleted()
    {
        Mark(ToolboxKeypadSolved);
        Hide(ToolBoxSolvingobjectsToDeactivate);
        HintDone(OpenToolbox);
        Take(Notepad);
        if (!IsDone(RubbingSteps, 1))       // good eyes need no pencil
        {
            Take(Pencil);
            Caption("Pell_L2_GoodEyes");
        }
        Reveal(ToolboxSteps, 1);
        OpenZoom(Toolbox, animate: false);
    }

    public void DrawyerSolvingCompleted()
    {
        Mark(DrawerKeypadSolved);
        Hide(DrawerSolvingobjectsToDeactivate);
        HintDone(OpenDrawer);
        Take(XRay);
        Reveal(DrawerSteps, 1);
        OpenZoom(Drawer, animate: false);
    }
}
