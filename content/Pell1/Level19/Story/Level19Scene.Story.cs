using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

// What is told: a goods lift that goes below zero, and a door that opens exactly as high as a bun and a red scarf.
public sealed partial class Level19Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 3).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.ActivateEndCutscene);
        script.opening = Opening("Pell_L19_Start_0", Blank.Room("zoo-gate-by-night"), script.ActivateStartCutscene);
        script.startCutscene = Film("goods-lift", 9, script.OnStartCutsceneEnd, "Pell_L19_Start_1", at: 5.5f);
        script.endCutscene = TheDoorOpens();
    }

    private SceneObject Film(string name, float seconds, Action then, string words, float at)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        clip.At(at, Hub.ShowAlphaText, words).At(seconds, then);
        return stage.Object;
    }
}
