/*
 * Sets up three lessons for newcomers: the main one, one for the first puzzle and one for the
 * first lock. For each, Lesson turns pairs of text and object into notes, fills the manager's list
 * and returns the first note as the object that starts it. The hub, rings, lock and hint buttons
 * must exist before Tutorials runs.
 */
using BrindleCove.Engine;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// What a newcomer is told: how to play, and at the first puzzle or lock, where a tip is.
public sealed partial class Level01Scene
{
    private const string Tip = "Pell_L1_Tut_Tip";

    private void Tutorials()
    {
        var lessons = script.tutorialManager = script.Object.AddChild("tutorials").Add<MainTutorialManager>();
        (lessons.levelManager, lessons.puzzleManager) = (Hub, rings.Manager);
        (lessons.mainTutorialSaveString, lessons.puzzleTutorialSaveString, lessons.solvingTutorialSaveString) =
            ("Main Tutorial Completed", "Puzzle Tutorial Completed", "Solving Tutorial Completed");

        lessons.mainTutorialObject = Lesson(lessons.tutorialObjects, lessons.OnCloseButtonClicked,
            ("Pell_L1_Tut_Look", Zoom(0).Trigger.Object), ("Pell_L1_Tut_Bar", Hub.InventoryManager!.InventoryUI[0]),
            ("Pell_L1_Tut_Lantern", rules.HintButton!.Object));
        lessons.puzzleTutorialObject = Lesson(lessons.puzzleTutorialObjects, lessons.OnPuzzleTutorialCloseButtonClicked,
            (Tip, rings.Manager.FreeHintButton!.Object));
        lessons.solvingTutorialObject = Lesson(lessons.solvingTutorialObjects, lessons.OnSolvingTutorialCloseButtonClicked,
            (Tip, lineLock.Manager.PaidHintButton!.Object));
    }

    /// <summary>One note after the other. Showing the first one begins the lesson.</summary>
    private SceneObject Lesson(List<TutorialObjects> steps, Action<int> read, params (string Text, SceneObject About)[] notes)
    {
        foreach (var (text, about) in notes)
        {
            var note = Note(text, about);
            // The count is read before the note is added, so it is the note's own position: 0 for
            // the first, 1 for the second. The step below stores the same number as its index.
            note.Read.Calls(read, steps.Count);
            steps.Add(new() { index = steps.Count, tutorialObject = note.Object });
        }
        // Needs at least one note; with none, and an empty list, this would throw.
        return steps[0].tutorialObject!;
    }
}
