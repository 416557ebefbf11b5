using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level23;

// What is told: two conversations on the way up, each with an answer later, and two rides.
public sealed partial class Level23Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 4).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(story.BG5CutscneHasStarted);
        script.BG1Blackcanvas = Opening("Pell_L23_Start_0", Blank.Room("foot-of-the-cliff"), script.BlackCanavasHaEnded);
        story.Cutscenes = [Film("he-walks-she-is-luggage", 14, story.BG1CutscneHasEnded, (5, 0)), Film("eleven-candles-in-the-night", 18, story.BG5CutscneHasEnded, (3, 1), (7, 2))];

        var (velmira, ilo, quorl) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_L23_Tribal_1", Cast.Ilo), Person("Pell_L23_Quorl_1", Cast.Quorl));
        Dialogue((velmira, Said(0)), (ilo, Said(1))).onTextCompleted.Calls(story.IloHasGreeted);
        Dialogue((ilo, Said(2))).onTextCompleted.Calls(story.IloHasOrdered);
        Dialogue((velmira, Said(3)), (quorl, Said(4)), (velmira, Said(5))).onTextCompleted.Calls(story.QuorlHasOrdered);
        Dialogue((velmira, Said(6))).onTextCompleted.Calls(story.CoffeeIsServed);
    }

    private SceneObject Film(string name, float seconds, Action then, params (float Time, int Line)[] lines)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        foreach (var (time, line) in lines)
            clip.At(time, Hub.ShowAlphaText, $"Pell_L23_Cut_{line}");
        clip.At(seconds, then);
        return stage.Object;
    }
}
