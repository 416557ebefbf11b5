using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11;

public sealed partial class LevelManager_11
{
    private const int Jars = 20, BreakfastClock = 30, LensCase = 31;
    private const int Drawing = 14, Lens = 22, MyNote = 30;
    private const int BreakfastIsServed = 22, SnailBedOpens = 24, LastNote = 26, GlassSteps = 34, DragonflyFlies = 35;
    private const int WeighJars = 105, OpenSwallowLock = 109, LeadSnails = 115,
        OpenStarLock = 119;

    /// <summary>The three jars.</summary>
    public SolvingManager BG4solvingmanager = null!;

    public InteractionState Bg4numSolved = new(), Bg4PuzzleHasCompleted = new();

    private void RestoreClockHall(RestoreRows rows)
    {
        rows.On(JarsBoardSolved, BG4PotSolvingHasCompleted);
        rows.On(StarKeypadSolved, BG4NumsolvingHasCompleted);
        rows.On("BG4MagnetSolvingHasCompleted", BG4MagnetSolvingCompleted);
        rows.On("DragonflyHasFlown", LetTheDragonflyFly);
        rows.On("BG4DroppedDummyobject", BG4DroppedDummyobject);
        rows.On("BG4PuzzleHasCompleted", BG4PuzzleHasCompleted);
        rows.On("Bg4BTNEnableFinal", BG4AlarmOffed);
    }

    // ---- the breakfast clock

    public void BG4PotSolvingHasCompleted()
    {
        Mark(JarsBoardSolved);
        BG4solvingmanager.CanShowSolvingCanvas = false;
        Untappable(Jars);
        Solved(WeighJars);
        OpenZoom(BreakfastClock, animate: false);
        Reveal(BreakfastIsServed, 0);
    }

    // ---- the lens

    public void BG4MagnetSolvingCompleted()
    {
        Take(Drawing);
        Solved(OpenSwallowLock);
        OpenZoom(LensCase, animate: false);
        Reveal(GlassSteps, 0);
    }

    /// <summary>First the note, then the lens: that would be the order.</summary>
    public void WriteTheNote() => Caption(Has("BG4DroppedDummyobject") ? "Pell_L11_NoteAfterwards" : "Pell_L11_Int_27");

    /// <summary>The jar bottom lies where the lens lay.</summary>
    public void BG4DroppedDummyobject()
    {
        Mark("BG4DroppedDummyobject");
        Collect(Lens);
    }

    // ---- the flight

    /// <summary>Out through the gap in the railing, and up. Never flew, until tonight.</summary>
    public void LetTheDragonflyFly()
    {
        Mark("DragonflyHasFlown");
        After(2.1f, () => Play(DragonflyFlies, 0));
    }

    // ---- the alarm

    public void SeeStarLock()
    {
        if (!Has("DragonflyHasFlown"))
            GreetWith("Pell_L11_Int_30");
    }

    public void BG4NumsolvingHasCompleted()
    {
        Mark(StarKeypadSolved);
        Apply(Bg4numSolved);
        Solved(OpenStarLock);
        CloseZoom();
        Caption("Pell_L11_Int_33");
    }

    public void BG4PuzzleHasCompleted()
    {
        Mark("BG4PuzzleHasCompleted");
        Apply(Bg4PuzzleHasCompleted);
        HintDone(LeadSnails);
        Play(SnailBedOpens, 0);
    }

    public void SeeSnails()
    {
        if (!Has("BG4PuzzleHasCompleted"))
            GreetWith("Pell_L11_Int_34");
    }

    public void SeePedestal()
    {
        if (!Has("Bg4BTNEnableFinal"))
            GreetWith(Hub.InventoryObjectManager!.FindPiece(MyNote) is { IsCollected: true } ? "Pell_L11_Int_35" : "Pell_L11_NoNoteYet");
    }

    /// <summary>The note can be left.</summary>
    public void BG4AlarmOffed()
    {
        Mark("Bg4BTNEnableFinal");
        AllowDrop(LastNote, 0);
    }
}
