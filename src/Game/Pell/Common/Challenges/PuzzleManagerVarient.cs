using BrindleCove.Engine;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The buttons of a puzzle that gives its help itself.</summary>
public sealed class PuzzleManagerVarient : LevelComponent
{
    public PushButton? PuzzleResetButton, PuzzleSkipButton, FreeHintButton, PaidHintButton, PuzzleHintCloseButton, WalkThroughButton;

    /// <summary>Address of a video.</summary>
    public string walkThrougLink = "";

    /// <summary>Holds the two pages of help.</summary>
    public SceneObject? PuzzleHintParent;

    public SceneObject? FreeHint, PaidHint;
    public SceneEvent OnPuzzleReset = new(), OnPuzzleSkip = new(), OnPuzzleStop = new(), OnPuzzleContinue = new();

    protected override void Started()
    {
        PuzzleResetButton?.Clicked.Add(OnPuzzleReset.Raise);
        PuzzleSkipButton?.Clicked.Add(OnPuzzleSkip.Raise);
        FreeHintButton?.Clicked.Add(openFreeHint);
        PaidHintButton?.Clicked.Add(openPaidHint);
        PuzzleHintCloseButton?.Clicked.Add(PuzzleHintClose);
        WalkThroughButton?.Clicked.Add(openWalkThrough);
    }

    public void openFreeHint() => Open(FreeHint);
    public void openPaidHint() => Open(PaidHint);
    public void openWalkThrough() => Links.Show(walkThrougLink);
    public void PuzzleContinue() => OnPuzzleContinue.Raise();

    public void PuzzleHintClose()
    {
        PaidHint?.Hide();
        FreeHint?.Hide();
        PuzzleHintParent?.Hide();
        PuzzleContinue();
    }

    private void Open(SceneObject? page)
    {
        PuzzleHintParent?.Show();
        page?.Show();
        OnPuzzleStop.Raise();
    }
}
