using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

// BG4: the notebook and its clocks, the torn cable, the steel door, and the key of the car.
public sealed partial class LevelManager_1
{
    private const int Notebook = 13;
    private const int StarChart = 8, KeyCabinet = 30, TornCable = 31, SteelDoor = 32;
    private const int OpenNotebook = 4;
    private const int NotebookCover = 7, CabinetDoor = 27, SteelDoorOpens = 28;
    private const int Garage = 4;
    private const int ReadStarChart = 127, DrawStarLine = 130, FindHousePath = 133;

    /// <summary>In the bag.</summary>
    private const int Tape = 5;

    /// <summary>Says that the way through the dots is unknown.</summary>
    public OnClickShowText textChanger = null!;

    public SolvingManager BG4PatternOneSolving = null!, BG4PatternTwoSolving = null!;

    /// <summary>The lock of the steel door.</summary>
    public BaseNumberSolving SolvingBG4 = null!;

    public HiddenObjectBagManager BagManager = null!;

    /// <summary>The torn cable. Its first step is the right thing from the bag.</summary>
    public HiddenObjectItemPlayAnimation hiddenObjectItemPlayAnimation = null!;

    /// <summary>How Grandfather came down to the car, without his tonic and with it.</summary>
    public SceneObject Warmed = null!, WarmedByTonic = null!;

    private void RestoreWorkshop(RestoreRows rows)
    {
        rows.On("BG4Battern1SolvingCluehasVied", BG4pattern1SolvingCluehasVied);
        rows.On(StarLineNoted, () => BG4PatternOneSolving.ShowSolvingSideHint());
        rows.On("BG4InnerSolvingHaCompleted", BG4InnerSolvingHaCompleted);
        rows.On("BG4SafteyGlovesgasDragged", BG4SafteyGlovesgasDragged);
        rows.On("HTapeDragged", HTapeDragged);
        rows.On(DoorKeypadNoted, () => SolvingBG4.ShowSideHintClue());
        rows.On(DoorKeypadSolved, Bg4SolvingHasCompleted);
        rows.On(HousePathNoted, () => BG4PatternTwoSolving.ShowSolvingSideHint());
        rows.On("BG4SolvingCarkeyHasCompleted", BG4SolvingCarkeyHasCompleted);
    }

    // ---- the star chart opens the notebook, the notebook knows the number of the steel door

    public void BG4pattern1SolvingCluehasVied()
    {
        Mark("BG4Battern1SolvingCluehasVied");
        HintDone(ReadStarChart);
        textChanger.CanShowText = false;
        // The notebook may be open by now.
        if (!Has("BG4SolvingClueHaSVied"))
            Apply(Hub.ZoomShotManager!.FindZoomShot(StarChart)!.InteractionState);
    }

    public void BG4InnerSolvingHaCompleted()
    {
        Mark("BG4InnerSolvingHaCompleted");
        Solved(DrawStarLine);
        Reveal(NotebookCover, 0);
        OpenPanel(OpenNotebook, 0.1f);
    }

    public void Bg4SolvingHasCompleted()
    {
        Mark(DoorKeypadSolved);
        Take(Notebook);
        Reveal(SteelDoorOpens, 0);
        OpenZoom(SteelDoor, animate: false);
    }

    // ---- the torn cable: gloves on, then something from the bag

    public void BG4SafteyGlovesgasDragged()
    {
        Mark("BG4SafteyGlovesgasDragged");
        hiddenObjectItemPlayAnimation.IsOn = true;
        hiddenObjectItemPlayAnimation.Get<OnClickShowText>()?.CanShowText = true;
        if (!IsRestoring)
            BagManager.OnHiddenPageProcessStarted();
    }

    /// <summary>The player comes to the cable, or leaves it. Outside, the bar is needed.</summary>
    public void BG4IsWireZoomBagAccse(bool value)
    {
        if (!hiddenObjectItemPlayAnimation.IsOn)
            return;
        if (value)
            BagManager.OnHiddenPageProcessStarted();
        else
            BagManager.OnHiddenBagProcessCompleted();
    }

    public void HTapeDragged()
    {
        Mark("HTapeDragged");
        if (IsRestoring)
            BashidenMangaerAll.RemoveHiddenObjectFromUI(Tape);
        BagManager.OnHiddenBagProcessCompleted();
        Untappable(TornCable);
        OpenZoom(SteelDoor, 0.2f);
        if (IsRestoring)
            hiddenObjectItemPlayAnimation.Animations.AnimationTypes[0].SetCompletedState();
    }

    // ---- the key cabinet

    public void BG4SolvingCarkeyHasCompleted()
    {
        Mark("BG4SolvingCarkeyHasCompleted");
        Solved(FindHousePath);
        Reveal(CabinetDoor, 0);
        OpenZoom(KeyCabinet);
    }

    /// <summary>The player sees the key come into his bar, and goes straight to the car.</summary>
    public void IsCarKeyHasCollected() => After(2.6f, DelayCallr);

    public void DelayCallr()
    {
        Background(Garage);
        Show(HasTonic ? WarmedByTonic : Warmed);
    }

    public void CloseWarmed() => Hide(Warmed, WarmedByTonic);
}
