/*
 * Runs three tutorials side by side, each with its own root object, list of steps and save marker.
 * The level script checks the matching completed property, then calls the Enable method, which
 * checks nothing itself. A click on a step's close button raises that step's event, and the
 * tutorial moves on when its close method is called with the index of the step just read. GoOn
 * then shows the following step or reports the end, upon which the marker is stored and the root
 * hidden.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell_Common.Pell_Level_1;

/// <summary>Teaches the game in three tutorials, each step by step and until its end was seen once: play itself, puzzles, and locks.</summary>
[RunOrder(RunOrder.LevelScript)]
public sealed class MainTutorialManager : Component
{
    private const int StepClip = 1;

    public BaseLevelManager levelManager = null!;

    /// <summary>The puzzle whose buttons are explained.</summary>
    public PuzzleManager puzzleManager = null!;

    public SceneObject mainTutorialObject = null!, puzzleTutorialObject = null!, solvingTutorialObject = null!;
    public List<TutorialObjects> tutorialObjects = [], puzzleTutorialObjects = [], solvingTutorialObjects = [];

    /// <summary>Markers of finished tutorials.</summary>
    public string mainTutorialSaveString = "", puzzleTutorialSaveString = "", solvingTutorialSaveString = "";

    /// <summary>They surround the buttons of the puzzle.</summary>
    public SceneObject? resetOverlayTUT, freeHintOverlayTUT, paidHintOverlayTUT, skipOverlayTUT, walkthroughOverlayTUT;

    public SceneEvent onMainTutorialComplete = new();

    /// <summary>
    /// Done in either of two ways: the marker was saved at the last step, or the guide notes of all
    /// steps are already known, in which case no marker is needed.
    /// </summary>
    public bool isMainTutorialCompleted => levelManager.HasCustomString(mainTutorialSaveString) || AreKnown(tutorialObjects);
    public bool isPuzzleTutorialCompleted => levelManager.HasCustomString(puzzleTutorialSaveString) || AreKnown(puzzleTutorialObjects);
    public bool isSolvingTutorialCompleted => levelManager.HasCustomString(solvingTutorialSaveString) || AreKnown(solvingTutorialObjects);

    protected override void Started()
    {
        // Only passes the click on to the step's event; the index reaches the close methods from
        // whoever listens there. Steps without a button are skipped.
        foreach (var step in tutorialObjects.Concat(puzzleTutorialObjects).Concat(solvingTutorialObjects))
            step.closeButton?.Clicked.Add(step.OnCloseButtonClicked.Raise);
    }

    public void EnableTutorialObject() => mainTutorialObject.Show();
    public void DisableTutorialObject() => mainTutorialObject.Hide();

    public void EnablePuzzleTutorialObject()
    {
        puzzleTutorialObject.Show();
        SetPuzzleTutObjectsPosition();
    }

    public void DisablePuzzleTutorialObject() => puzzleTutorialObject.Hide();

    public void EnableSolvingTutorialObject() => solvingTutorialObject.Show();
    public void DisableSolvingTutorialObject() => solvingTutorialObject.Hide();

    // ---- the player has read a step

    public void OnCloseButtonClicked(int index)
    {
        if (GoOn(tutorialObjects, index))
            return;
        levelManager.AddCustomStringToSaveData(mainTutorialSaveString);
        DisableTutorialObject();
        // Raised last, when the marker is stored and the tutorial hidden.
        onMainTutorialComplete.Raise();
    }

    public void OnPuzzleTutorialCloseButtonClicked(int index)
    {
        if (GoOn(puzzleTutorialObjects, index))
            return;
        levelManager.AddCustomStringToSaveData(puzzleTutorialSaveString);
        DisablePuzzleTutorialObject();
    }

    public void OnSolvingTutorialCloseButtonClicked(int index)
    {
        if (GoOn(solvingTutorialObjects, index))
            return;
        levelManager.AddCustomStringToSaveData(solvingTutorialSaveString);
        DisableSolvingTutorialObject();
    }

    /// <summary>Shows the next step; false if this was the last one.</summary>
    private bool GoOn(List<TutorialObjects> steps, int index)
    {
        // An index outside the list counts as "not finished", so the caller neither saves nor
        // hides anything. With an empty list this holds for every index.
        if (index < 0 || index >= steps.Count)
            return true;
        levelManager.ZoomShotManager!.ZoomShotAudioManager?.StartPlayingAudio(StepClip);
        if (index == steps.Count - 1)
            return false;
        // Goes by each step's own number, not its place in the list, so the numbers must run from
        // 0 without gaps. Of three steps, closing 0 shows 1 and hides 0 and 2; closing 2 has
        // already returned false above.
        foreach (var step in steps)
            step.tutorialObject?.SelfShown = step.index == index + 1;
        return true;
    }

    public void SetPuzzleTutObjectsPosition()
    {
        Surround(puzzleManager.ResetPuzzleButton, resetOverlayTUT);
        Surround(puzzleManager.FreeHintButton, freeHintOverlayTUT);
        Surround(puzzleManager.PaidHintButton, paidHintOverlayTUT);
        Surround(puzzleManager.SkipButton, skipOverlayTUT);
        Surround(puzzleManager.WalkthroughButton, walkthroughOverlayTUT);
    }

    /// <summary>
    /// The count is checked because All is true for an empty list, which would pass as known. A
    /// step without an object or a GuideNote keeps its tutorial unknown.
    /// </summary>
    private static bool AreKnown(List<TutorialObjects> steps) =>
        steps.Count > 0 && steps.All(step => step.tutorialObject?.Get<GuideNote>() is { IsKnown: true });

    private static void Surround(PushButton? button, SceneObject? overlay)
    {
        // Copies the position once, so an overlay does not follow a button that moves later.
        // Without a button the overlay stays where it is.
        if (button is not null)
            overlay?.Position = button.Object.Position;
    }
}

/// <summary>A step of a tutorial.</summary>
public sealed class TutorialObjects
{
    /// <summary>Its number, from 0.</summary>
    public int index;

    public SceneObject? tutorialObject;
    public PushButton? closeButton;

    /// <summary>Tells the tutorial that this step was read.</summary>
    public SceneEvent OnCloseButtonClicked = new();
}
