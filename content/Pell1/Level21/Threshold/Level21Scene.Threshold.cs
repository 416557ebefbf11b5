using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

// Behind the gate lies a soapy threshold. She goes on as one of the guards, or as herself, with a bandaged ankle.
public sealed partial class Level21Scene
{
    private Thing threshold = null!, wicket = null!;

    private void OverTheThreshold()
    {
        var choice = script.dynamicGameplayManager = Choice("Pell_L21_Choice_0", "Pell_L21_Choice_A", "Pell_L21_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.SelectOptionA);
        choice.OnOptionB.Calls(script.SelectOptionB);
        script.Threshold = threshold.Object;

        var notYet = OnlyOn(script.AsAGuard, gateHall, "in this scarf").Area("steel wicket", GateHallRoom.Way).Says(Line(32)).Refuses(Line(32));
        wicket = gateHall.Area("rack of spring guns", GateHallRoom.Way).Hidden();
        var yard = MiniGame(3, wicket, YardView.Ground, new Yard()).Tips("Pell_L21_Hint_Yard", "Pell_L21_Hint_Yard_2").Manager;
        yard.OnMiniGameCompleted.Calls(script.MinigameCompleted);
        script.Yard = wicket.Object;
        script.ToShore = gateHall.Way("to the shore", shore, GateHallRoom.Way.Left, GateHallRoom.Way.Top, GateHallRoom.Way.Width, GateHallRoom.Way.Height).Hidden().Object;
        AtDummy(notYet);
        AtFirstAidBox();
        AtAnkle();
        AtSewingBasket();        // before her, and before the dummy
    }

    /// <summary>Before the choice, and for who chooses the other way, it only looks good.</summary>
    /// <param name="afterwards">Said when it has given what there was.</param>
    private (Thing Before, ZoomShot View) Later(int id, Background room, string name, SKRectI place, int line, string afterwards, List<SceneObject> way, Painting view)
    {
        var before = room.Area($"{name}, for later", place).Says(Line(line));
        var now = OnlyOn(way, room, $"{name}, now");
        now.Area($"{name}, done", place).Says(afterwards);
        return (before, ZoomShot(id, now.Area(name, place), view));
    }

    /// <summary>What is there on one way only. The script shows the group; steps may hide what lies in it.</summary>
    private static Place OnlyOn(List<SceneObject> way, Background room, string name)
    {
        var group = room.Group(name);
        group.Hidden();
        way.Add(group.Object);
        return group;
    }
}
