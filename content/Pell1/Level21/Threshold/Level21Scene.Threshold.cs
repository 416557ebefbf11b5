using BrindleCove.Content.Kit;
using BrindleCove.Engine;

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

        var notYet = OnlyOn(script.AsAGuard, gateHall, "in this scarf").Area("steel wicket", 1420, 240, 190, 600).Says(Line(32)).Refuses(Line(32));
        wicket = gateHall.Area("rack of spring guns", 1420, 240, 190, 600).Hidden();
        var yard = MiniGame(3, wicket, Blank.View("yard-ground"), new Yard()).Tips("Pell_L21_Hint_Yard", "Pell_L21_Hint_Yard_2").Manager;
        yard.OnMiniGameCompleted.Calls(script.MinigameCompleted);
        script.Yard = wicket.Object;
        script.ToShore = gateHall.Way("to the shore", shore, 1420, 240, 190, 600).Hidden().Object;

        var (headless, dummy) = Later(25, gateHall, "dummy", 1620, 420, 110, 350, line: 30, script.AsAGuard);
        headless.Refuses("Pell_L21_Wrong_3", Scissors);
        var suit = dummy.Part(Blank.Part("buttons"));
        var dressed = StepsIn(19, dummy).Click(suit).Hides(suit, dummy, notYet).Shows(wicket).ThenCloses(1);
        dressed.Started.Says(Line(55));
        dressed.Completed.Says(Line(54));
        Ankle();
    }

    /// <summary>Before the choice, and for who chooses the other way, it only looks good.</summary>
    private (Thing Before, ZoomShot View) Later(int id, Background room, string name, int x, int y, int width, int height, int line, List<SceneObject> way)
    {
        var before = room.Area($"{name}, for later", x, y, width, height).Says(Line(line));
        return (before, ZoomShot(id, OnlyOn(way, room, $"{name}, now").Area(name, x, y, width, height), Blank.View($"{name.Replace(' ', '-')}-view")));
    }

    /// <summary>What is there on one way only. The script shows the group; steps may hide what lies in it.</summary>
    private static Place OnlyOn(List<SceneObject> way, Background room, string name)
    {
        var group = room.Group(name);
        group.Hidden();
        way.Add(group.Object);
        return group;
    }

    private void Ankle()
    {
        AtFirstAidBox();
        Later(26, gateHall, "sewing basket", 1640, 790, 130, 110, line: 61, script.AsHerself).View.Collectable(Scissors, Blank.Part("scissors"));

        var sitting = OnlyOn(script.AsHerself, gateHall, "on the step").Part(Blank.Part("velmira-on-the-step", 1430, 500, 180, 340));
        var ankle = ZoomShot(27, sitting, Blank.View("ankle-view")).Greets(Line(33));
        var treat = StepsIn(31, ankle, inOrder: true);
        var (lace, sore) = (ankle.Spot("lace", 300, 300, 200, 200), ankle.Spot("ankle", 600, 400, 200, 200));
        var boot = ankle.Part(Blank.Part("boot")).Hidden();
        treat.Drop(Scissors, lace).Says(Line(63)).Shows(boot);
        treat.Click(boot).Hides(boot);
        treat.Drop(ArnicaWool, sore).Says(Line(64)).SaysFirst(Line(63)).Refuses(Line(67), ArnicaBottle, CottonWool);
        var done = treat.Drop(Bandage, sore).Says(Line(65)).SaysFirst(Line(64)).Hides(sitting).Shows(wicket).ThenCloses(1);
        done.Started.Says(Line(34));
        done.Completed.Says(Line(54));
    }
}
