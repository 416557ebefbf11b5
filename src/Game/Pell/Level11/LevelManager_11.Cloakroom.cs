using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11;

public sealed partial class LevelManager_11
{
    private const int TipBoxPanel = 4;
    private const int BagOpens = 30, TipBoxOpens = 31, CloakroomDoorOpens = 32;
    private const int PressKnobs = 88, OrderPictures = 96, OrderCoats = 101;

    /// <summary>The violet bag's knobs, once they can be pressed.</summary>
    public SceneObject BG3SolvingManager = null!;

    /// <summary>Asks for their order.</summary>
    public SceneObject BG3PinSolvingClue = null!;

    public InteractionState BG3PuzzleinteractionState = new(), ScrollSolvingState = new();

    /// <summary>What the knobs of the violet bag say as long as their order isn't known.</summary>
    public List<OnClickShowText> WordsOfTheKnobs = [];

    /// <summary>The offer to send the coats home in time.</summary>
    public PuzzleChallengeScript PuzzleChallengeScript = null!;

    private void RestoreCloakroom(RestoreRows rows)
    {
        rows.On("OnPuzzleChallangeShown", OnPuzzleChallangeShown);
        rows.On("BG3PinSolvingForGetBagAllDonetocanSolving", BG3PinSolvingForGetBagAllDonetocanSolving);
        rows.On(ClaspBoardSolved, BG3PinSolvingHasCompleted);
        rows.On(PicturesBoardSolved, BG3ScrollSolvingHasComplted);
        rows.On(CoatsBoardSolved, BG3PuzzleHasCompleted);
        rows.On("BG3AccesCardDropped", BG3AccesCardDropped);
    }

    // ---- the violet bag

    public void BG3PinSolvingForGetBag1() => Mark("BG3PinSolvingForGetBag1");
    public void BG3PinSolvingForGetBag2() => Mark("BG3PinSolvingForGetBag2");
    public void BG3PinSolvingForGetBag3() => Mark("BG3PinSolvingForGetBag3");

    /// <summary>Two knobs and the umbrellas: all that it takes.</summary>
    public void BG3PinSolvingForGetBagAllDonetocanSolving()
    {
        if (Count("BG3PinSolvingForGetBag1", "BG3PinSolvingForGetBag2", "BG3PinSolvingForGetBag3") < 3)
            return;
        Mark("BG3PinSolvingForGetBagAllDonetocanSolving");
        Hide(BG3PinSolvingClue);
        WordsOfTheKnobs.ForEach(static words => words.Change("Pell_L11_Knobs"));
        Show(BG3SolvingManager);
    }

    public void BG3PinSolvingHasCompleted()
    {
        Hide(BG3SolvingManager);
        Solved(PressKnobs);
        Play(BagOpens, 2);
    }

    // ---- the tip box

    public void BG3ScrollSolvingHasComplted()
    {
        Mark(PicturesBoardSolved);
        Apply(ScrollSolvingState);
        Solved(OrderPictures);
        OpenPanel(TipBoxPanel);
        Reveal(TipBoxOpens, 0);
    }

    // ---- the double door

    public void OnPuzzleChallangeShown() => Asked("OnPuzzleChallangeShown", PuzzleChallengeScript);

    public void BG3PuzzleHasCompleted()
    {
        Mark(CoatsBoardSolved);
        Apply(BG3PuzzleinteractionState);
        CloseZoom();
        HintDone(OrderCoats);
        OpenDoor();
    }

    public void BG3AccesCardDropped()
    {
        Mark("BG3AccesCardDropped");
        OpenDoor();
    }

    private void OpenDoor()
    {
        if (Count(CoatsBoardSolved, "BG3AccesCardDropped") < 2)
            return;
        Mark("BG3DoorOpened");
        Play(CloakroomDoorOpens, 0);
    }
}
