using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

// What is told: how she comes by mail, a call from Mum, and a whistle that breaks off.
public sealed partial class Level17Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 2).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OncutsceneThreeHasStarted);
        script.BlockCanvas = Opening("Pell_L17_Start_0", Blank.Room("seventh-card"), script.BlockCanVasOff);
        script.Cutscenes =
        [
            Film("by-mail", 14, script.OneCutscneOneEnded, (1, 0), (5, 1), (11, 2)),
            RoofOpens(),
            GreenLamps(),
        ];
        script.Dialogues = Dialogues;
        foreach (var room in new SceneObject[] { gate, hall, court, store })
            Music(RuinMusic.ThreeNotes, fadeSeconds: 2).SetParent(room, keepPlace: false);
        foreach (var room in new Place[] { gate, court })
            Air(room, TowerSounds.FromAfar);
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
