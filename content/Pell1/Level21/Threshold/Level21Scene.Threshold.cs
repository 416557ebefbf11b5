using BrindleCove.Content.Kit;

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

        var inThisScarf = gateHall.Group("in this scarf").Hidden();
        script.AsAGuard.Shows(inThisScarf);
        var notYet = inThisScarf.Area("steel wicket", GateHallRoom.Way).Says(Line(32)).Refuses(Line(32));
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
}
