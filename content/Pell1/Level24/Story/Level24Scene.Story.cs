using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level24;

// What is told: an answer that was no question, a cabin with candles, and two outlines.
public sealed partial class Level24Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 3).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.EndCutsceneStarted);
        script.Dialogues = Dialogues;
        script.startWritting = Opening("Pell_L24_Start_0", Blank.Room("station-48"), script.StartWriteComplete);
        script.StartingScene = Film("i-do-not-ask", 3, talk: 0);
        script.MidCutScene = Film("one-drop-sinks", 4, talk: 1);
        script.dorricoLockedScene = Film("brooms", 6, script.PerspectiveChange);
        script.perspectiveChange = Paper("Pell_L24_Pers_0", script.ChangePerspectiveWriteOff);
        script.velmirEnteredScene = Film("eleven-candles-arrive", 8, script.VelmiraEntered);
        script.bg5_VelmiraEnter = TheyMeet();
        script.endCutscene = Film("cloudy", 5, talk: 4);

        var (velmira, dorric) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_L24_Char_1", Cast.Dorric));
        var (maltrave, father) = (Person("Pell_L24_Char_2", Cast.Maltrave), Person("Pell_Common_Tavrin", Cast.Tavrin));
        Talk("Dia", 1, dorric, maltrave).Calls(script.OnStartingCutsceneEnded);
        Talk("Dia", 3, dorric, maltrave, dorric, maltrave).Calls(script.SkipMidCutscene);
        Talk("Meet", 0, father, velmira, father, velmira).Calls(script.VelmiraInBg5Off);
        Talk("Rel", 0, dorric, father, dorric, velmira, father).Calls(script.VelmiraDadReleaseCutsceneEnded);
        Talk("End", 0, dorric, velmira, dorric, velmira).Calls(script.EndCutsceneEnded);
    }

    private SceneObject Film(string name, float seconds, Action then)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        clip.At(seconds, then);
        return stage.Object;
    }

    /// <summary>People begin to speak in it.</summary>
    private SceneObject Film(string name, float seconds, int talk)
    {
        var (stage, clip) = CutScene(Blank.Room(name), seconds);
        clip.At(seconds, Dialogues.PlayDialogue, talk);
        return stage.Object;
    }

    private SceneEvent Talk(string key, int first, params Speaker[] who) => Dialogue([.. who.Select((speaker, line) => (speaker, $"Pell_L24_{key}_{first + line}"))]).onTextCompleted;
}
