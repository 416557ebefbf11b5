using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

// The orchard: a sign, a ladder, the peach, and the door that knows six flowers.
public sealed partial class LevelManager_8
{
    private const int Sheet = 27;
    private const int GardenDoor = 20;
    private const int DoorOpens = 16, SignFalls = 18, Stalk = 20, Cord = 21;
    private const int OrderFlowers = 97;

    /// <summary>The flowers on the door.</summary>
    public SceneObject bg3SolvingPanalBtn = null!;

    private void RestoreOrchard(RestoreRows rows)
    {
        rows.On("Bg3PaperSingbelow", Bg3PaperSingbelow);
        rows.On("Bg3LadderDragAfterFruitAnimPlay", Bg3LadderDragAfterFruitAnimPlay);
        rows.On(FlowerBoardSolved, Bg3SolvingDoorOpenAnim);
    }

    public void Bg3PaperSingbelow()
    {
        Mark("Bg3PaperSingbelow");
        CloseZoom();
        Play(SignFalls, 0);
    }

    public void Bg3LadderDragAfterFruitAnimPlay()
    {
        Mark("Bg3LadderDragAfterFruitAnimPlay");
        AllowDrop(Cord, 0);
        AllowDrop(Stalk, 0);
    }

    /// <summary>It can be read where it lies. Once the door is open, nobody needs it any more.</summary>
    public void SheetIsTaken()
    {
        if (Has(FlowerBoardSolved))
            After(0.1f, () => Take(Sheet));
    }

    public void Bg3SolvingDoorOpenAnim()
    {
        Mark(FlowerBoardSolved);
        HintDone(OrderFlowers);
        Hide(bg3SolvingPanalBtn);
        Show(NextBgBtn);
        OpenZoom(GardenDoor, animate: false);
        Reveal(DoorOpens, 1);
        Take(Sheet);
    }
}
