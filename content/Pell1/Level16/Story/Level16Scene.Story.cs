using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

// What is told: a ship leaves, eight people find the sun, Mum rings, and somebody has breakfast.
public sealed partial class Level16Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 3).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.EndCut);
        script.Dialogues = Dialogues;
        script.opening = Opening("Pell_L16_Start", Blank.Room("north"), script.Arrive);
        script.startCutScene = Film("arrival", 8, script.CloseStartCut);
        script.smokeCut = Film("smoke", 12, script.RemoveWoodInv, ("Pell_L16_Smoke_0", 2), ("Pell_L16_Smoke_1", 5), ("Pell_L16_Smoke_2", 7.5f));
        script.endCut = BreakfastOutside();
        script.EndText = Paper("Pell_L16_End", script.LevelOnEnd);

        var (velmira, mum) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_Common_Mom", Cast.Mum));
        var pilot = Person("Pell_L16_Pilot", new(new(224, 74, 58), Silhouette.Woman));
        Talk(0, mum, velmira, mum, velmira, mum, velmira, mum, velmira, mum, velmira).Calls(script.HangUp);
        Talk(10, pilot, velmira, pilot, velmira, pilot, velmira).Calls(script.ShowEndText);
    }

    /// <param name="lines">Said by outlines, each at its second.</param>
    private SceneObject Film(string name, float seconds, Action then, params (string Text, float At)[] lines)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        foreach (var (text, at) in lines)
            clip.At(at, Hub.ShowAlphaText, text);
        clip.At(seconds, then);
        return stage.Object;
    }

}
