/*
 * Sets up the level's storytelling in one go: tasks, opening, cut scenes, dialogues, music and
 * distant sounds. It hands callbacks and finished scenes to the script, which calls on them later,
 * so the rooms, the script and the hub's task manager must exist before Story runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level17;

// What is told: how she comes by mail, a call from Mum, and a whistle that breaks off.
public sealed partial class Level17Scene
{
    private void Story()
    {
        AllTasks((ItemIcon.Of("gate-task", GateRoom.Gate), ItemIcon.Of("gate-done", RuinClay.Turtle(12).Seen(20, 40))), (ItemIcon.Of("whistle-task", Finds.Recorder), ItemIcon.Of("whistle-done", CoralBird.Whistling)),
            (ItemIcon.Of("door-task", CoralBird.In(BirdMood.Shy)), ItemIcon.Of("door-done", CoralBird.In(BirdMood.Glad))));
        Hub.TaskManager!.OnAllTaskShown.Calls(script.OncutsceneThreeHasStarted);
        script.BlockCanvas = Opening("Pell_L17_Start_0", GateRoom.Ground, script.BlockCanVasOff, GateRoom.Creepers, GateRoom.TinOpener, GateRoom.ChestLid, GateRoom.Wax, GateRoom.Compares);
        // The order counts: RoofOpens reports to TwoCutscneOneEnded and GreenLamps to
        // ThreeCutscneOneEnded, so they stand second and third.
        script.Cutscenes =
        [
            ByMail(),
            RoofOpens(),
            GreenLamps(),
        ];
        script.Dialogues = Dialogues;
        foreach (var room in new SceneObject[] { gate, hall, court, store })
            Music(RuinMusic.ThreeNotes, fadeSeconds: 2).SetParent(room, keepPlace: false);
        foreach (var room in new Place[] { gate, court })
            Air(room, TowerSounds.FromAfar);
    }
}
