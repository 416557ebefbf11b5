using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>Asks before a video opens, in a level without the shell's pages.</summary>
public sealed class PellPopUpPage : Component
{
    public PellGameManager? GameManager;
    public SceneObject? WalkThroughVideo, PuzzleVideo;
    public PushButton? WalkthroughVideoYesButton, WalkthroughVideoNoButton, PuzzleVideoYesButton, PuzzleVideoNoButton;

    public void ShowPopUpPage(PopUpPageID popUpPageID)
    {
        WalkThroughVideo!.SelfShown = popUpPageID == PopUpPageID.LEVEL_VIDEO_PAID;
        PuzzleVideo!.SelfShown = popUpPageID == PopUpPageID.PUZZLE_VIDEO_PAID;
        Object.Show();
    }

    protected override void Created()
    {
        WalkthroughVideoYesButton?.Clicked.Add(() => Close(GameManager!.ShowLevelWalkthrough));
        PuzzleVideoYesButton?.Clicked.Add(() => Close(GameManager!.ShowPuzzleVideo));
        WalkthroughVideoNoButton?.Clicked.Add(() => Close());
        PuzzleVideoNoButton?.Clicked.Add(() => Close());
    }

    // The level goes on before it hears the answer.
    private void Close(Action? answer = null)
    {
        Object.Hide();
        GameManager!.ClosePopUpPage();
        answer?.Invoke();
    }
}
