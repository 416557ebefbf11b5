using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

// What is told: how she comes by mail, a call from Mum, and a whistle that breaks off.
public sealed partial class Level17Scene
{
    private void Story()
    {
        AllTasks((ItemIcon.Of("gate-task", ChestTools.Saw), ItemIcon.Of("gate-done", RuinClay.Turtle(12).Seen(20, 40))), (ItemIcon.Of("whistle-task", Finds.Recorder), ItemIcon.Of("whistle-done", CoralBird.Whistling)));
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OncutsceneThreeHasStarted);
        script.BlockCanvas = Opening("Pell_L17_Start_0", SeventhCard.Ground, script.BlockCanVasOff);
        script.Cutscenes =
        [
            ByMail(),
            Film("the-roof-opens", 10, script.TwoCutscneOneEnded, (2, 3), (7, 4)),
            Film("green-lamps", 9, script.ThreeCutscneOneEnded),
        ];
        script.Dialogues = Dialogues;
    }

    private SceneObject Film(string name, float seconds, Action then, params (float Time, int Text)[] words)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        foreach (var (time, text) in words)
            clip.At(time, Hub.ShowAlphaText, $"Pell_L17_Cut_{text}");
        clip.At(seconds, then);
        return stage.Object;
    }
}
