using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtStormMachine()
    {
        var machine = ZoomShot(35, radio.Area("storm machine", 1180, 540, 260, 330), Blank.View("storm-view")).Greets(Line(50));
        var load = StepsIn(25, machine);
        var crown = machine.Spot("crown", 500, 100, 150, 150);
        var storm = machine.Collectable(Storm, Blank.Part("small-storm", 800, 100)).Hidden();
        var lever = machine.Part(Blank.Part("storm-lever", 900, 400)).Hidden();
        load.Drop(GlassGlobe, crown).Says(Line(51)).Started.Calls(script.LoadStorm);
        load.Drop(Valve, Blank.Part("left-socket", 300, 500)).Says(Line(52)).Started.Calls(script.LoadStorm);
        load.Drop(Valve, Blank.Part("right-socket", 700, 500)).Says(Line(52)).Started.Calls(script.LoadStorm);
        load.Automatic().Shows(lever);
        load.Click(lever).Hides(lever).ThenNext().Started.Says(Line(53));
        load.Drop(Glove, crown).Later().Says(Line(53)).SaysFirst(Line(51)).Shows(storm).Completed.Says(Line(54));
    }
}
