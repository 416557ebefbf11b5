using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

// The last door takes a cold hand for a fish. It can be wound open, or it gets a warmer hand.
public sealed partial class Level16Scene
{
    private Thing hand = null!;

    private void LastDoor()
    {
        var door = ZoomShot(26, store.Area("last door", 1180, 240, 320, 560), Blank.View("last-door-view")).Greets(Line(33));
        var brass = Blank.Part("brass-hand");
        var shake = StepsIn(21, door);
        door.Part(brass);
        var byHand = door.Area("hand that is out of reach", brass.Area).Says(Line(52)).Hidden();
        hand = door.Area("hand to shake", brass.Area).Refuses(Line(33));
        hand.Clicked.Calls(script.ShowChoice);
        (script.hand, script.dynOptA) = (hand.Object, [byHand.Object]);

        // It slides up for whoever asks it then.
        var free = store.Area("last door, free", 1180, 240, 320, 560).Hidden();
        shake.Drop(WarmGlove, brass).Says(Line(64)).Refuses(Line(30), ColdGlove).Hides(door).Shows(free).ThenCloses(1).Started.Says(Line(31));
        var doorstep = ZoomShot(29, store.Area("doorstep", 1180, 240, 320, 560).Hidden(), Blank.View("doorstep-view")).Greets(Line(34));
        StepsOn(18, store.Group("last door slides up")).Click(free).Hides(free).Shows(doorstep).Completed.Says(Line(34));
        StepsIn(28, doorstep).Drop(Breakfast, Blank.Part("bowl")).Says(Line(35)).Refuses(Line(36), Fish).Refuses(Line(67), Sauce).ThenCloses(1).Started.Calls(script.ShowFinalTaskCompleted);

        var choice = script.dynManager = Choice("Pell_L16_Choice", "Pell_L16_Choice_A", "Pell_L16_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.DynOptA);
        choice.OnOptionB.Calls(script.DynOptB);
        PartsInTheStore(script.dynOptA);
        Winch(script.dynOptA, door, free);
        BedWarmer(script.dynOptB);
    }

    /// <summary>Parts of the winch lie where somebody needed them more.</summary>
    private void PartsInTheStore(List<SceneObject> way)
    {
        Covered(30, OnWay(way, store, "nets", 1560, 620, 170, 230, line: 65), Crank, sequence: 36, "net");
        Holds(43, OnWay(way, store, "barrel", 1040, 620, 120, 200, line: 66), Bolt).Taken.Says(Line(68));
        ZoomShot(44, OnWay(way, store, "chalk marks", 1560, 260, 170, 230, line: 69), Blank.View("chalk-view")).Greets(Line(69)).Opened.Calls(script.Bg6NumClueViewed);
    }

    /// <summary>Before the player has chosen, and on the other way, it only looks good.</summary>
    private Thing OnWay(List<SceneObject> way, Background room, string name, int x, int y, int width, int height, int line)
    {
        room.Area($"{name}, for later", x, y, width, height).Says(Line(line));
        var place = room.Area(name, x, y, width, height).Hidden();
        way.Add(place.Object);
        return place;
    }
}
