using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

// The pump house: four bath ducks with hats, and a stair full of water.
public sealed partial class Level20Scene
{
    private Solving ducks = null!;

    private void PumpHouse()
    {
        pumpHouse.Collectable(Glue, Blank.Part("glue", 1180, 860, 80, 70));
        var gauges = ZoomShot(4, pumpHouse.Area("gauges", 640, 200, 300, 230), Blank.View("gauges-view")).Greets(Line(10));
        gauges.Opened.Calls(script.SeeGauges);

        var locker = ZoomShot(7, pumpHouse.Area("locker", 380, 470, 190, 330), Blank.View("locker-view"));
        var opens = StepsIn(4, locker).Automatic()
            .Shows(locker.Collectable(PumpHandle, Blank.Part("pump-handle", 300, 400)).Hidden(), locker.Collectable(StationPlate, Blank.Part("plate-with-a-reed", 700, 400)).Hidden());
        var wheels = new DuckKeypad();
        ducks = Wheels(1, locker, view: 6, wheels, opens, script.BG2OnBoxSolvingCompleted).Lacks("Pell_L20_NoDucks");
        script.BG2Solving_1 = wheels.Board;

        var pump = ZoomShot(5, pumpHouse.Area("pump", 1250, 440, 330, 420), Blank.View("pump-view"));
        var work = StepsIn(5, pump, inOrder: true);
        var lever = pump.Part(Blank.Part("pump-lever")).Hidden();
        work.Drop(PumpHandle, Blank.Part("axle", 300)).Says(Line(11)).Shows(lever);
        work.Click(lever).Hides(lever, pump).ThenCloses().Started.Calls(script.BG2OnCenterDoorProcessesDone);

        var intoHall = pumpHouse.Way("into the hall", hall, 840, 470, 260, 400).Hidden();
        var water = pumpHouse.Area("water", 840, 470, 260, 400).Says(Line(12)).Refuses(Line(12));
        StepsOn(6, pumpHouse.Group("stair")).Automatic().Hides(water).Shows(intoHall).Completed.Says(Line(69));
    }

    private void PumpHouseItems()
    {
        Item(PumpHandle, Blank.Icon("PumpHandle"));
        Item(Glue, Blank.Icon("Glue"));
        Item(StationPlate, Blank.Icon("StationPlate"));
    }
}
