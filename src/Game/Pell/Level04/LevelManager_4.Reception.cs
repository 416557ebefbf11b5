using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

// The reception: a bell, keys, a covered picture, and a card that says who is a guest. Then the lift.
public sealed partial class LevelManager_4
{
    private const int Computer = 1, Cabinet = 3, KeyRack = 5, Lift = 9;
    private const int RackSwings = 2, ComputerAnswers = 4, DrawerOpens = 5, GatesFold = 7;
    private const int OrderKeys = 6, SeeAnniversaryPhoto = 13, AnswerComputer = 15, OpenCardLock = 18, OpenGates = 25;

    /// <summary>All that lies behind the counter.</summary>
    public SceneObject bg1InteractButtons = null!;

    /// <summary>Opens the puzzle of the keys.</summary>
    public SceneObject puzzleTriggerBtn = null!;

    public PuzzleChallengeScript challenge = null!;

    /// <summary>Says that the computer wants a code, until the player knows one.</summary>
    public SceneObject computerText = null!;

    public SolvingManager computerSolving = null!;

    private void RestoreReception(RestoreRows rows)
    {
        rows.On("Bell Clicked", BG1_BellClicked);
        rows.On("challenge", AskedAboutKeys);
        rows.On(KeyRackBoardSolved, BG1_PuzzleCompleted);
        rows.On("Now We Can Use PC", BG1_NowWeCanUsePc);
        rows.On(ComputerPadSolved, BG1_ComputerSolvingSolved);
        rows.On(CardKeypadSolved, BG1_SolvingCompleted);
        rows.On(GateBoardSolved, BG2_SolvingSolved);
    }

    public void BG1_BellClicked()
    {
        Mark("Bell Clicked");
        Show(bg1InteractButtons);
    }

    public void AskedAboutKeys() => Asked("challenge", challenge);

    public void BG1_PuzzleCompleted()
    {
        Mark(KeyRackBoardSolved);
        HintDone(OrderKeys);
        Hide(puzzleTriggerBtn);
        Caption(Line(44));
        Reveal(RackSwings, 0);
        OpenZoom(KeyRack, 0.5f, animate: false);
    }

    /// <summary>Whoever has seen the photo knows the code of the drawn safe.</summary>
    public void BG1_NowWeCanUsePc()
    {
        SeeClue("Now We Can Use PC", computerSolving, computerText, SeeAnniversaryPhoto);
        if (!IsRestoring)
            CallOriska();
    }

    public void BG1_ComputerSolvingSolved()
    {
        Mark("BG 1 Computer Solving Solved");
        HintDone(AnswerComputer);
        Hide(computerSolving.Object, computerText);
        Reveal(ComputerAnswers, 0);
        OpenZoom(Computer, animate: false);
    }

    public void BG1_SolvingCompleted()
    {
        HintDone(OpenCardLock);
        Reveal(DrawerOpens, 0);
        OpenZoom(Cabinet, animate: false);
    }

    public void BG2_SolvingSolved()
    {
        Mark(GateBoardSolved);
        HintDone(OpenGates);
        Reveal(GatesFold, 0);
        OpenZoom(Lift, animate: false);
    }
}
