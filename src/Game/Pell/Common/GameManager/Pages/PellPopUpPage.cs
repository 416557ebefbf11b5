using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Asks before a video opens, in a level without the shell's pages.</summary>
public sealed class PellPopUpPage : Component
{
    private Action? answer;

    public PellGameManager? GameManager;
    public Question? WalkThroughVideo, PuzzleVideo;

    public void ShowPopUpPage(PopUpPageID popUpPageID) =>
        (popUpPageID == PopUpPageID.PUZZLE_VIDEO_PAID ? PuzzleVideo : WalkThroughVideo)!.Ask();

    protected override void Created()
    {
        Wire(WalkThroughVideo!, GameManager!.ShowLevelWalkthrough);
        Wire(PuzzleVideo!, GameManager.ShowPuzzleVideo);
    }

    private void Wire(Question question, Action yes)
    {
        question.Go!.Clicked.Add(() => answer = yes);
        question.Go.Clicked.Add(question.Panel!.Close);
        question.Stay!.Clicked.Add(question.Panel.Close);
        question.Panel.Closed.Add(Answer);
    }

    // The level goes on before it hears the answer.
    private void Answer()
    {
        var given = answer;
        answer = null;
        GameManager!.ClosePopUpPage();
        given?.Invoke();
    }
}
