using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// What a newcomer is told: how to play, and at the first puzzle and the first lock, what help there is.
public sealed partial class Level01Scene
{
    private void Tutorials()
    {
        var lessons = script.tutorialManager = script.Object.AddChild("tutorials").Add<MainTutorialManager>();
        (lessons.levelManager, lessons.puzzleManager) = (Hub, rings.Manager);
        (lessons.mainTutorialSaveString, lessons.puzzleTutorialSaveString, lessons.solvingTutorialSaveString) =
            ("Main Tutorial Completed", "Puzzle Tutorial Completed", "Solving Tutorial Completed");

        lessons.mainTutorialObject = Lesson(lessons.tutorialObjects, lessons.OnCloseButtonClicked, first: 0,
            Zoom(0).Trigger.Object, Hub.InventoryManager!.InventoryUI[0], Hub.ZoomShotManager!.ZoomShotFramePanel.closeButton!.Object,
            rules.HintButton!.Object, Hub.TaskManager!.LevelPhone.PhoneUpButton!.Object);
        // No close-up is open yet, so the note brings its own cross.
        lessons.tutorialObjects[2].tutorialObject!.Get<GuideNote>()!.Ring!.RoundButton(Signs.Close, enamel: Palette.Claret.Lit(-0.15f)).Sized(84, 84);
        lessons.puzzleTutorialObject = Lesson(lessons.puzzleTutorialObjects, lessons.OnPuzzleTutorialCloseButtonClicked, first: 5,
            rings.Manager.ResetPuzzleButton!.Object, rings.Manager.FreeHintButton!.Object, rings.Manager.PaidHintButton!.Object, rings.Manager.SkipButton!.Object);
        lessons.solvingTutorialObject = Lesson(lessons.solvingTutorialObjects, lessons.OnSolvingTutorialCloseButtonClicked, first: 9,
            null, lineLock.Manager.PaidHintButton!.Object, lineLock.Manager.SkipButton!.Object);
    }

    /// <summary>One note after the other. Showing the first one begins the lesson.</summary>
    /// <param name="first">Number of the first text.</param>
    private SceneObject Lesson(List<TutorialObjects> steps, Action<int> read, int first, params SceneObject?[] abouts)
    {
        foreach (var about in abouts)
        {
            var note = Note($"Pell_L1_Tut_{first + steps.Count}", about);
            var step = new TutorialObjects { index = steps.Count, tutorialObject = note.Object, closeButton = note.Read };
            step.OnCloseButtonClicked.Calls(read, steps.Count);
            steps.Add(step);
        }
        return steps[0].tutorialObject!;
    }
}
