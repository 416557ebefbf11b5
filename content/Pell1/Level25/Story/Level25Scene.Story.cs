using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

// What is told: a road that takes two hours, the first question of a life, a sky full of lights, and a lock that was never locked.
public sealed partial class Level25Scene
{
    private void Story()
    {
        AllTasks([.. Enumerable.Range(0, 4).Select(task => (Blank.Icon($"task-{task}"), Blank.Icon($"task-{task}-done")))]);
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OnEndScene);
        var (velmira, mum, father, grandfather) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_Common_Mom", Cast.Mum), Person("Pell_Common_Tavrin", Cast.Tavrin), Person("Pell_Common_Aldous", Cast.Aldous));
        var (maltrave, dorric, oriska) = (Person("Pell_L24_Char_2", Cast.Maltrave), Person("Pell_L24_Char_1", Cast.Dorric), Person("Pell_Common_Oriska", Cast.Oriska));
        var (sela, quorl, driver) = (Person("Pell_L25_Sela", Cast.Sela), Person("Pell_L23_Quorl_1", Cast.Quorl), Person("Pell_L6_Char_Driver", Cast.Driver));

        script.startingCanvas = Opening("Pell_L25_Start", Blank.Room("truck-bay-before-dawn"), script.StartGame);
        script.StartingScene = Talk("Open", "truck-that-coughs", script.GameStart, dorric, velmira, dorric, velmira, father);
        script.Farewell = Talk("Bye", "seven-cards-by-hand", script.ShowTask2Completed, father, velmira, father, velmira, father);
        script.SCBmiddleScene = Talk("Mid", "two-yellow-lights-far-below", script.SBCmiddelSceneCompleted, velmira);
        script.AtTheGate = Talk("Gate", "a-man-in-a-gate", script.EndMeeting, maltrave, velmira, maltrave, velmira);
        script.Question = Talk("Ask", "two-sticks-down", script.OnEndReached, maltrave, velmira, maltrave, velmira, maltrave, velmira, maltrave, velmira, maltrave, velmira, maltrave, velmira);

        var (sky, clip) = CutScene(Blank.Room("a-flare-and-then-one-light"), 22);
        clip.At(22, script.EndFlare);
        script.Flare = sky.Object;

        script.Ending =
        [
            Talk("Sky", "one-parachute-for-two", script.NextPicture, maltrave, velmira, maltrave, velmira),
            Talk("Bed", "a-round-room", script.NextPicture, oriska, maltrave, sela, maltrave, sela, velmira, quorl),
            Talk("Table", "a-table-as-long-as-the-quay", script.NextPicture, maltrave, driver, mum, father, mum, grandfather, maltrave, grandfather),
            Talk("Lock", "crumbs-and-a-small-brass-lock", script.NextPicture, velmira, mum),
            Card(Talk("Click", "the-lock-is-open", script.NextPicture, velmira)),
        ];
    }

    /// <summary>A picture, and what is said in it.</summary>
    private SceneObject Talk(string key, string picture, Action then, params Speaker[] who)
    {
        Dialogue([.. who.Select((speaker, line) => (speaker, $"Pell_L25_{key}_{line}"))]).onTextCompleted.Calls(then);
        var (stage, clip) = CutScene(Blank.Room(picture), 2);
        clip.At(1.8f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        return stage.Object;
    }

    /// <summary>It lies in the lid, as large as a stamp.</summary>
    private SceneObject Card(SceneObject stage)
    {
        Letter(new Place(this, stage).Part(Blank.Part("birthday-card", 660, 240, 600, 400)), "Pell_L25_Card", isHand: true);
        return stage;
    }
}
