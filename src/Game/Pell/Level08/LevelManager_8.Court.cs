using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

// The court: the bed rolls aside, and the round door loses a bolt, its bees and another bolt.
public sealed partial class LevelManager_8
{
    private const int KeyHooks = 8;
    private const int GearBox = 13, RoundDoor = 14, Bed = 15, OuterBolt = 37;
    private const int OrderKeyHooks = 137;

    /// <summary>The key case once its keyhole has turned.</summary>
    public SceneObject bg2SolvingPanalBtn = null!;

    public SolvingManager keySolvingManagerBg2 = null!;

    /// <summary>The gear box; its lever once nothing holds it, and what says that something does.</summary>
    public SceneObject bg2WheelZoomShortBtn = null!, Bg2LiverTurnOnBtn = null!, heldLever = null!;

    /// <summary>Bolts and bees have let go of the lever.</summary>
    public int Bg2TurnOnCount => Count(HookBoardSolved, "Bg2AfterBottleFireAnimToDragLiver");

    private void RestoreCourt(RestoreRows rows)
    {
        rows.On("Bg2AfterBottleFireAnimToDragLiver", Bg2AfterBottleFireAnimToDragLiver);
        rows.On("Bg2InnerPannelKepDropSave", Bg2InnerPannelKepDrop);
        rows.On("Bg2KeySolvingAfterKeyDrag", Bg2KeySolvingAfterKeyDrag);
        rows.On(HookBoardSolved, Bg2SolvingCompleted);
        rows.On("Bg2LiverTurnDoorOpenAnim", Bg2LiverTurnDoorOpenAnim);
    }

    /// <summary>Said once, on the first way through the tunnel.</summary>
    public void SeesTheGirl()
    {
        if (Has("SeesTheGirl"))
            return;
        Mark("SeesTheGirl");
        Caption("Pell_L8_Girl");
    }

    /// <summary>The keys can be moved.</summary>
    public void Bg2InnerPannelKepDrop()
    {
        Mark("Bg2InnerPannelKepDropSave");
        keySolvingManagerBg2.CanShowSolvingCanvas = true;
    }

    public void Bg2KeySolvingAfterKeyDrag()
    {
        Mark("Bg2KeySolvingAfterKeyDrag");
        Show(bg2SolvingPanalBtn);
        CloseZoom();
        OpenPanel(KeyHooks, 0.5f);
    }

    public void Bg2SolvingCompleted()
    {
        Mark(HookBoardSolved);
        HintDone(OrderKeyHooks);
        Hide(bg2SolvingPanalBtn);
        Bg2TurnOnLiverBtn();
        ClosePanel();
        Play(OuterBolt, 0);
        Reveal(GearBox, 0);
    }

    // ---- the lever

    public void Bg2AfterBottleFireAnimToDragLiver()
    {
        Mark("Bg2AfterBottleFireAnimToDragLiver");
        Bg2TurnOnLiverBtn();
    }

    public void Bg2TurnOnLiverBtn()
    {
        Mark("Bg2TurnOnLiverBtn");
        if (Bg2TurnOnCount < 2)
            return;
        Show(Bg2LiverTurnOnBtn);
        Hide(heldLever);
    }

    /// <summary>The wheels have turned.</summary>
    public void Bg2LiverTurnDoorOpenAnim()
    {
        Mark("Bg2LiverTurnDoorOpenAnim");
        Hide(bg2WheelZoomShortBtn);
        CloseZoom();
        Play(RoundDoor, 0);
    }
}
