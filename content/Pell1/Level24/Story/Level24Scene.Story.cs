/*
 * Ties the level's story together: tasks, music, films and conversations are made here and handed
 * to the script's fields and callbacks. Films and talks take turns. A film ends by calling a
 * conversation by number, and the conversation's end calls the script or plays the next clip of a
 * film that is waiting.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level24;

// What is told: an answer that was no question, a cabin with candles, one hat and one bun, and a flask that stays grey.
public sealed partial class Level24Scene
{
    /// <summary>Conversations, in their order.</summary>
    private const int AskedAtTheDoor = 0, Caught = 1, Together = 2, Released = 3, OneHour = 4;

    /// <summary>
    /// The films bind Dialogues.PlayDialogue and methods of script while they are being built, so
    /// both objects must exist before this is called.
    /// </summary>
    private void Story()
    {
        AllTasks(
            (ItemIcon.Of("laboratory-task", StoryClay.IronDoor(isOpen: false)), ItemIcon.Of("laboratory-done", StoryClay.IronDoor(isOpen: true))),
            (ItemIcon.Of("fourth-drop-task", WakingDrops.Raspberry), ItemIcon.Of("fourth-drop-done", WakingDrops.Cloudy)),
            (ItemIcon.Of("collars-task", StoryClay.Collars(areOpen: false)), ItemIcon.Of("collars-done", StoryClay.Collars(areOpen: true))));
        // The music hangs under its room, so it comes and goes with that room.
        foreach (var room in new SceneObject[] { landing, study, corridor, laboratory })        // in Father's room one hears him hum
            Music(NightMusic.OnTiptoe, fadeSeconds: 2).SetParent(room, keepPlace: false);
        Music(NightMusic.ThreeApologies, fadeSeconds: 2).SetParent(animalHouse, keepPlace: false);
        var answered = Music(NightMusic.TheKitchenAnswers, fadeSeconds: 4);
        answered.SetParent(fathersRoom, keepPlace: false);
        // The father's room and its tune are one Thing, hidden until this step shows them
        // together.
        Step(26, 4).Shows(new Thing(fathersRoom, answered).Hidden());
        Hub.TaskManager!.OnAllTaskShown.Calls(script.EndCutsceneStarted);
        script.Dialogues = Dialogues;

        script.startWritting = Opening("Pell_L24_Start_0", LandingRoom.Ground, script.StartWriteComplete, LandingRoom.BoxShut, LandingRoom.DarkCabin, LandingRoom.CrateShut, LandingRoom.Reads);
        (script.StartingScene, var atTheDoor) = IDoNotAsk();
        script.MidCutScene = OneDropSinks();
        script.dorricoLockedScene = WithTheBrooms();
        script.perspectiveChange = Paper("Pell_L24_Pers_0", script.ChangePerspectiveWriteOff);
        script.velmirEnteredScene = ElevenCandlesArrive();
        script.bg5_VelmiraEnter = TheyMeet();
        script.ReleaseScene = EveryCollarOpens();
        (script.endCutscene, var lastFilm) = StillCloudy();

        // The people are made once and shared by the talks below; Worried, Stern and the like
        // choose a face for a line.
        var (velmira, dorric) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_L24_Char_1", Cast.Dorric));
        var (maltrave, father) = (Person("Pell_L24_Char_2", Cast.Maltrave), Person("Pell_Common_Tavrin", Cast.Tavrin));
        // The first five talks stand in the order of the constants, 0 to 4, that the films pass
        // on. One put in between shifts the numbers after it. This one needs atTheDoor, so the
        // film has to be built first.
        Talk("Dia", 1, dorric.Worried, maltrave.Stern).Calls(atTheDoor.Play, "polite");
        Talk("Dia", 3, dorric.Worried, maltrave, dorric.Worried, maltrave.Stern).Calls(script.SkipMidCutscene);
        Talk("Meet", 0, father.Glad, velmira.Glad, father, velmira).Calls(script.VelmiraInBg5Off);
        Talk("Rel", 0, dorric.Worried, father.Surprised, dorric.Worried, velmira.Stern, father.Worried).Calls(script.VelmiraDadReleaseCutsceneEnded);
        Talk("End", 0, dorric.Worried, velmira.Worried, dorric.Worried, velmira.Stern).Calls(lastFilm.Play, "green");
        // The last talk brings its own ground, so its object goes to the script as a picture.
        script.lastPicture = Talk("Last", UnderOneScarf.Ground, script.EndCutsceneEnded, father.Glad, velmira.Glad).Object;
    }
}
