/*
 * Connects the level's story to what the player sees and hears: task pictures, music for each
 * room, the opening, the cutscenes and the dialogues. Story only sets things up; later steps run
 * when a finished text or the shown tasks call back into the story object.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level23;

// What is told: two conversations on the way up, each with an answer later, and two rides.
public sealed partial class Level23Scene
{
    private void Story()
    {
        // In each pair the first picture is for the open task and the second for the finished one.
        AllTasks(
            (ItemIcon.Of("cliff-task", StoryThings.Hoist(hasBasket: false)), ItemIcon.Of("cliff-done", StoryThings.Hoist(hasBasket: true))),
            (ItemIcon.Of("mask-task", StoryThings.NoNoses), ItemIcon.Of("mask-done", BallDress.SwallowMask)),
            (ItemIcon.Of("pass-task", PlatformFinds.RedCup(isFull: false)), ItemIcon.Of("pass-done", PlatformFinds.Pass)),
            (ItemIcon.Of("wheel-task", StoryThings.Wheel(turns: false)), ItemIcon.Of("wheel-done", StoryThings.Wheel(turns: true))));
        // Rooms and pieces are matched by position alone. Zip stops at the shorter list, so a
        // missing piece would leave the last room silent without an error.
        foreach (var (room, piece) in new[] { cliff, clearing, cage, gate, inn, waggon, platform }.Zip(MidsummerMusic.FromRoomToRoom))
            Music(piece, fadeSeconds: 2).SetParent(room.Object, keepPlace: false);
        Hub.TaskManager!.OnAllTaskShown.Calls(story.BG5CutscneHasStarted);
        script.BG1Blackcanvas = Opening("Pell_L23_Start_0", FootOfTheMountain.Ground, script.BlackCanavasHaEnded);
        story.Cutscenes = [HeWalksSheIsTheLuggage(), ElevenCandlesInTheNight()];

        var (velmira, ilo, quorl) = (Person("Pell_Common_Velmira", Cast.Velmira), Person("Pell_L23_Tribal_1", Cast.Ilo), Person("Pell_L23_Quorl_1", Cast.Quorl));
        Dialogue((velmira, Said(0)), (ilo.Worried, Said(1))).onTextCompleted.Calls(story.IloHasGreeted);
        Dialogue((ilo.Glad, Said(2))).onTextCompleted.Calls(story.IloHasOrdered);
        Dialogue((velmira.Surprised, Said(3)), (quorl, Said(4)), (velmira.Glad, Said(5))).onTextCompleted.Calls(story.QuorlHasOrdered);
        Dialogue((velmira, Said(6))).onTextCompleted.Calls(story.CoffeeIsServed);
    }
}
