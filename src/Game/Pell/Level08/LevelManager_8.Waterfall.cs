using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

// The waterfall: what the rat sits on, what the water hides, and a basket.
public sealed partial class LevelManager_8
{
    private const int Pattern = 31;
    private const int Chest = 28, Cabinet = 31, Sluice = 32, FinishedBasket = 36, WeavingFrame = 40;
    private const int ChestLid = 22, WaterAside = 23, CabinetDoor = 24;
    private const int OrderPlates = 108, SetColours = 119, LeadWater = 123, WeaveBasket = 132;

    public SceneObject puzzleBg4TriggerBtn = null!;

    /// <summary>What a solved lock looks like from outside.</summary>
    public SceneObject platesInOrder = null!, waterRuns = null!;

    /// <summary>The weaver's bench: with a hoop, with the weaving frame, with the basket.</summary>
    public SceneObject bambooSolvingZsCloseBtn = null!, bambooSolvingRopeDragAfterOpenBtn = null!, bambooSolvingCompletedBtnOpen = null!;

    /// <summary>The finished basket stands in the room.</summary>
    public InteractionState BasketIsDone = new();

    private void RestoreWaterfall(RestoreRows rows)
    {
        rows.On(PicnicPlatesSolved, Bg4PuzzleCompleted);
        rows.On(LeafBoardSolved, Bg4ColorSolvingDoorOpenAnim);
        rows.On(SlateChannelsSolved, Bg4WaterFallAnim);
        rows.On("Bg4BambooSolvingOpen", Bg4BambooSolvingOpen);
        rows.On(BasketBoardSolved, Bg4BambooSolvingCompleted);
    }

    public void Bg4PuzzleCompleted()
    {
        Mark(PicnicPlatesSolved);
        HintDone(OrderPlates);
        Hide(puzzleBg4TriggerBtn);
        Show(platesInOrder);
        OpenZoom(Chest, 0.5f, animate: false);
        Reveal(ChestLid, 0);
    }

    // ---- the cabinet

    public void Bg4ColorSolvingDoorOpenAnim()
    {
        Mark(LeafBoardSolved);
        HintDone(SetColours);
        OpenZoom(Cabinet, 0.5f, animate: false);
        Reveal(CabinetDoor, 0);
    }

    // ---- the sluice

    public void Bg4WaterFallAnim()
    {
        Mark(SlateChannelsSolved);
        HintDone(LeadWater);
        Show(waterRuns);
        OpenZoom(Sluice, animate: false);
        Reveal(WaterAside, 0);
    }

    // ---- the basket

    /// <summary>It can be read where it lies. Once the basket is woven, nobody needs it any more.</summary>
    public void PatternIsTaken()
    {
        if (Has(BasketBoardSolved))
            After(0.1f, () => Take(Pattern));
    }

    public void Bg4BambooSolvingOpen()
    {
        Mark("Bg4BambooSolvingOpen");
        Hide(bambooSolvingZsCloseBtn);
        Show(bambooSolvingRopeDragAfterOpenBtn);
        OpenZoom(WeavingFrame);
    }

    public void Bg4BambooSolvingCompleted()
    {
        Mark(BasketBoardSolved);
        HintDone(WeaveBasket);
        Hide(bambooSolvingRopeDragAfterOpenBtn);
        Show(bambooSolvingCompletedBtnOpen);
        Apply(BasketIsDone);
        Take(Pattern);
        OpenZoom(FinishedBasket, 1);
    }
}
