using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

// The tunnel: suitcase, shed, gate and motor; later the tea lift.
public sealed partial class LevelManager_8
{
    private const int Spanner = 6, GreaseGun = 7, FrontWheel = 35, ExhaustPipe = 36;
    private const int Suitcase = 2, WinchBox = 4;
    private const int CaseLid = 2, Motor = 3, WinchLid = 6, Tray = 8, RopeRuns = 28, TrayComesDown = 31, TrayGoesUp = 33;
    private const int GreaseChain = 3, TurnKey = 7;
    private const int SolveSuitcase = 7, SearchShed = 12, OpenWinchLock = 136, PullLiftLever = 141;

    /// <summary>The markers of what is found in the shed, in two groups.</summary>
    public static readonly string[]
        FirstFinds = ["Pell_L8_HG_ENGINE", "Pell_L8_HG_GUN", "Pell_L8_HG_ROD", "Pell_L8_HG_BERRING", "Pell_L8_HG_ROTOR", "Pell_L8_HG_BATTERY"],
        SecondFinds = ["Pell_L8_HG_GEAR", "Pell_L8_HG_WHEEL", "Pell_L8_HG_SILENCER", "Pell_L8_HG_SPANNER", "Pell_L8_HG_SIDEPANEL", "Pell_L8_HG_DRILLBOTTOM"];

    /// <summary>What is seen of the gate while it is shut, and while it is open: near and far, with whatever hangs on it or leads through it.</summary>
    public InteractionState GateShuts = new(), GateOpens = new();

    public HiddenGameManager hiddenGameManager = null!;
    public SceneObject hiddenObjectBtn = null!, hiddenObjectBgTriggerBtn = null!, puzzle1Trigger = null!;
    public SceneObject Bg1SolvingPanaelBtn = null!;

    /// <summary>The lid of the winch box once its lock has opened.</summary>
    public SceneObject numbersInOrder = null!;

    private void RestoreTunnel(RestoreRows rows)
    {
        rows.Finds(hiddenGameManager);
        rows.OnAny([SearchDone, "AddAllobejctintheinventory"], AddAllobejctintheinventory);
        rows.On("PellL8Bg1CloseTunnel", unless: "PellL8Bg1OpenTunnel", CloseTunnel);
        rows.On("PellL8Bg1OpenTunnel", OpenTunnel);
        rows.On(GearBoardSolved, Bg1SuitCase1stPuzzleCompleted);
        rows.On("BikeSlincerAnimCompleteAfter", BikeSlincerAnimCompleteAfter);
        rows.On("BikeAndStatueMove", BikeAndStatueMove);
        rows.On("BikeKeyDragToStatueMoving", BikeKeyDragToStatueMoving);
    }

    private void RestoreLift(RestoreRows rows)
    {
        rows.On(WinchKeypadSolved, Bg1SolvingCompleted);
        rows.On("LiftDownInBg", LiftDownInBg);
        rows.On("Bg1AnimWithCageToBlinkAnimal", Bg1AnimWithCageToBlinkAnimal);
        rows.On("Bg4LiftUpInBGProcess", Bg1LiftUpInBGProcess);
        rows.On("Bg1AnimalComming", Bg1AnimalComming);
    }

    public void Bg1SuitCase1stPuzzleCompleted()
    {
        Mark(GearBoardSolved);
        HintDone(SolveSuitcase);
        Hide(puzzle1Trigger);
        OpenZoom(Suitcase, 0.5f, animate: false);
        Reveal(CaseLid, 0);
    }

    public void AddAllobejctintheinventory()
    {
        Mark("AddAllobejctintheinventory");
        foreach (var spare in new[] { Spanner, GreaseGun, FrontWheel, ExhaustPipe })
            Collect(spare);
        CloseZoom();
        Hide(hiddenObjectBtn, hiddenObjectBgTriggerBtn);
        HintDone(SearchShed);
        Achieve(25);
    }

    // ---- the gate

    public void CloseTunnel()
    {
        Mark("PellL8Bg1CloseTunnel");
        Apply(GateShuts);
    }

    /// <summary>Without the rope the gate swings open again.</summary>
    public void OpenTunnel()
    {
        Mark("PellL8Bg1OpenTunnel");
        Apply(GateOpens);
    }

    // ---- the motor

    public void BikeSlincerAnimCompleteAfter()
    {
        Mark("BikeSlincerAnimCompleteAfter");
        AllowDrop(Motor, GreaseChain);
    }

    /// <summary>The rope has its hook, and then the bed. Without it the motor would pull at nothing.</summary>
    public void BikeAndStatueMove()
    {
        Mark("BikeAndStatueMove");
        AllowDrop(Bed, 0);
        if (IsDone(Bed, 0))
            AllowDrop(Motor, TurnKey);
    }

    /// <summary>The bed rolls as soon as the view has followed the rope to it.</summary>
    public void BikeKeyDragToStatueMoving()
    {
        Mark("BikeKeyDragToStatueMoving");
        Play(RopeRuns, 0);
        Reveal(Bed, 1);
    }

    // ---- the tea lift

    public void Bg1SolvingCompleted()
    {
        Mark(WinchKeypadSolved);
        HintDone(OpenWinchLock);
        Hide(Bg1SolvingPanaelBtn);
        Show(numbersInOrder);
        OpenZoom(WinchBox);
        Reveal(WinchLid, 0);
    }

    public void LiftDownInBg()
    {
        Mark("LiftDownInBg");
        Play(TrayComesDown, 0);
    }

    /// <summary>Peach and basket lie on the tray, whichever came first.</summary>
    public void Bg1AnimWithCageToBlinkAnimal()
    {
        var (hasPeach, hasBasket) = (IsDone(Tray, 0), IsDone(Tray, 1));
        if (!hasPeach || !hasBasket)
        {
            Caption(hasPeach ? "Pell_L8_Inter_24" : "Pell_L8_EmptyBasket");
            return;
        }
        Mark("Bg1AnimWithCageToBlinkAnimal");
        Progress(5);
        Play(Tray, 2);
    }

    public void Bg1LiftUpInBGProcess()
    {
        Mark("Bg4LiftUpInBGProcess");
        HintDone(PullLiftLever);
        Play(TrayGoesUp, 0);
    }

    public void Bg1AnimalComming()
    {
        Mark("Bg1AnimalComming");
        Play(Monkey, 3);
    }
}
