using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

// BG2: the rings, the junk cupboard and its hidden things, and the wires in the radio.
public sealed partial class LevelManager_1
{
    private const int Radio = 8, ValveWheel = 37;
    private const int JunkCupboard = 10;
    private const int RingCabinet = 9, HandWheel = 8;
    private const int OpenJunkCupboard = 47, SearchJunk = 63, TurnRings = 148;

    private static readonly string[] Wires = ["WireOneHasCollected", "WireTwoHasCollected", "WireThreeHasCollected", "WireFourHasCollected"];

    /// <summary>The button of the rings.</summary>
    public InteractionState Puzzle2Button = new();

    public InteractionState HiddenGameCompleted = new();
    public HiddenGameManager HiddenMangerA = null!;

    /// <summary>The things in the bag.</summary>
    public BaseHiddenObjectManager ManagerHiden = null!, BashidenMangaerAll = null!;

    public int WireCollectingCount => Count(Wires);

    private void RestoreAttic(RestoreRows rows)
    {
        rows.On("BG2CompletedPuzzle", BG2CompletedPuzzle);
        rows.Always(WireCollectCountAdd);
        rows.Always(TightenNut);
        rows.Finds(HiddenMangerA);
        rows.OnAny([SearchDone, "BG2HiddengamePlayCompleted"], BG2HiddengamePlayCompleted);
    }

    public void BG2CompletedPuzzle()
    {
        Mark("BG2CompletedPuzzle");
        Apply(Puzzle2Button);
        HintDone(TurnRings);
        Play(RingCabinet, 0);
    }

    /// <summary>The rod sits in the hand wheel.</summary>
    public void TightenNut()
    {
        if (IsDone(HandWheel, 0) && !IsDone(HandWheel, 1))
            Play(HandWheel, 1);
    }

    /// <summary>The radio has four wires; then it is empty.</summary>
    public void WireCollectCountAdd()
    {
        if (Nth(Wires) == 4)
            Take(Radio);
    }

    public void BG2HiddengamePlayCompleted()
    {
        Mark("BG2HiddengamePlayCompleted");
        Apply(HiddenGameCompleted);
        ManagerHiden.AddAllHiddenObjectToUI();
        BG2ValvuAddtoInventory();
        HintDone(OpenJunkCupboard, SearchJunk);
        Untappable(JunkCupboard);
    }

    public void BG2ValvuAddtoInventory() => Collect(ValveWheel);
}
