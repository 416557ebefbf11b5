using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// The washroom: four rubber animals know their order, and a mirror remembers a finger.
public sealed partial class Level19Scene
{
    private Solving bathers = null!, steam = null!;

    private void Washroom()
    {
        washroom.Way("back to chemistry", chemistry, 200, 320, 130, 520);
        washroom.Area("bath mat", 560, 870, 170, 70).Says(Line(72));
        var bath = Look(34, washroom.Area("bath", 400, 580, 330, 260));
        var fill = StepsIn(23, bath, inOrder: true);
        var row = bath.Part(Blank.Part("whale-duck-crab-frog", 300, 300, 600, 150)).Hidden();
        fill.Drop(Wrench, Blank.Part("loose-nut", 700, 100)).Says(Line(21)).Refuses(Line(92), Pliers);
        var full = fill.Drop(Plug, Blank.Part("drain-hole", 300, 600)).Says(Line(22)).SaysFirst(Line(21)).Shows(row);
        full.Completed.Says(Line(26));
        full.Started.Calls(script.See, "Scroll Solving Clue Viewed");
        var towels = Look(41, washroom.Area("towel cabinet", 430, 180, 190, 310));
        bathers = Lock(5, towels, new BathKeypad(), StepsIn(27, towels).Automatic().Shows(towels.Collectable(SolderMachine, Blank.Part("soldering-machine")).Hidden())).Lacks("Pell_L19_NoCode_Bath");

        Holds(33, washroom.Area("jugs", 780, 800, 130, 110), Jug);
        var boiler = Look(35, washroom.Area("copper boiler", 660, 170, 180, 390));
        var heat = StepsIn(31, boiler, inOrder: true);
        heat.Drop(Pliers, Blank.Part("broken-valve")).Says(Line(28)).Refuses(Line(93), Wrench);
        heat.Drop(Jug, Blank.Part("under-the-tap", 500, 600)).Says(Line(29)).SaysFirst(Line(28)).Shows(boiler.Collectable(HotWater, Blank.Part("hot-water", 700, 600)).Hidden());

        var mirror = Look(38, washroom.Area("mirror", 890, 190, 250, 250));
        var digits = mirror.Part(Blank.Part("digits-in-the-steam", 300, 100, 600, 300)).Hidden();
        var pour = StepsIn(35, mirror).Drop(HotWater, Blank.Part("basin", 500, 600)).Says(Line(30)).Refuses(Line(31), Jug).Shows(digits);
        pour.Completed.Says(Line(32));
        pour.Started.Calls(script.See, "BG4 Digi solving clue Viewed");
        var locker = Look(39, washroom.Area("steel locker", 1180, 190, 180, 390));
        steam = Lock(6, locker, new MirrorKeypad(), StepsIn(26, locker).Automatic().Shows(locker.Collectable(CageKey, Blank.Part("cage-key")).Hidden())).Lacks("Pell_L19_NoCode_Mirror");

        var toWorkshop = washroom.Way("to the workshop", workshop, 1480, 260, 230, 580).Hidden();
        toWorkshop.Clicked.Calls(script.ComeToWorkshop);
        var trolley = Look(42, washroom.Area("laundry trolley", 1440, 520, 280, 330));
        var brake = trolley.Part(Blank.Part("brake-with-a-smile"));
        StepsIn(39, trolley).Click(brake).Hides(brake, trolley).Shows(toWorkshop).ThenCloses().Completed.Says(Line(33));
    }
}
