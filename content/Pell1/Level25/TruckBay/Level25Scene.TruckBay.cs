using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

// The truck bay: an empty battery, a gorilla who is afraid of the dark, and a bicycle.
public sealed partial class Level25Scene
{
    private Thing search = null!, gorilla = null!;
    private Solving footprints = null!;

    private void TruckBay()
    {
        bay.Area("bathtub", 1280, 350, 270, 160).Talks().Says(Line(17));
        bay.Area("truck's cabin", 1120, 360, 130, 120).Says(Line(55));
        bay.Area("ramp door", 1600, 580, 150, 330).Says(Line(60));
        var lamp = bay.Part(Blank.Part("green-lamp", 1010, 200, 90, 70));
        StepsOn(9, bay.Group("lamp on the roof")).Click(lamp).Hides(lamp).Started.Says(Line(0));

        ZoomShot(0, bay.Area("lunch shelf", 210, 420, 150, 130), Blank.View("lunch-view")).Collectable(Oil, Blank.Part("oil"));
        ZoomShot(5, bay.Area("umbrella stand", 880, 700, 100, 180), Blank.View("umbrellas-view")).Collectable(Spanner, Blank.Part("spanner"));
        ZoomShot(6, bay.Area("biscuit tin", 440, 380, 170, 140), Blank.View("tin-view")).Collectable(Chain, Blank.Part("chain"));
        ZoomShot(10, bay.Area("washing line", 640, 150, 300, 120), Blank.View("line-view")).Collectable(RedCable, Blank.Part("red-cable"));
        ZoomShot(11, bay.Area("coat", 1600, 260, 120, 270), Blank.View("coat-view")).Collectable(BlackCable, Blank.Part("belt"));
        var drawer = ZoomShot(1, bay.Area("drawer", 210, 640, 150, 160), Blank.View("drawer-view"));
        drawer.Collectable(Pump, Blank.Part("pump", 300));
        drawer.Collectable(Brush, Blank.Part("brush", 700));
        var cabinet = ZoomShot(8, bay.Area("first-aid cabinet", 640, 330, 120, 170), Blank.View("cabinet-view"));
        cabinet.Collectable(SmallKey, Blank.Part("small-key", 300));
        cabinet.Collectable(Fuse, Blank.Part("fuse", 700));

        var scooter = ZoomShot(9, bay.Area("scooter", 1000, 720, 200, 170), Blank.View("scooter-view"));
        var take = StepsIn(4, scooter, inOrder: true);
        take.Drop(Spanner, Blank.Part("nut", 300)).Says(Line(5));
        take.Drop(Pliers, Blank.Part("wire", 500)).Says(Line(6)).Shows(scooter.Collectable(Dynamo, Blank.Part("dynamo", 800)).Hidden());
        ToolCage();
        Boxes();
        Battery();
    }

    /// <summary>Somebody didn't wipe his feet. Whoever can tell whose they are opens the cage.</summary>
    private void ToolCage()
    {
        ZoomShot(4, bay.Area("tailgate", 1440, 700, 150, 170), Blank.View("tracks-view")).Greets(Line(62)).Opened.Calls(script.TracksSeen);

        var pump = Container(0, Pump, Blank.View("pump-panel"));
        StepsIn(0, pump).Drop(Oil, Blank.Part("beak", 300)).Says(Line(1)).Shows(Empties(Pump, pump.Collectable(FullPump, Blank.Part("full-pump", 700)).Hidden()));

        var window = ZoomShot(3, bay.Area("ventilation window", 210, 200, 200, 150), Blank.View("window-view"));
        var open = StepsIn(2, window, inOrder: true);
        search = window.Area("tool cage", 300, 300, 600, 400).Hidden();
        footprints = Riddle(1, window, new FootprintsBoard(), tips: 0);
        footprints.Manager.CanShowSolvingCanvas = true;
        footprints.Hidden();
        footprints.Solved.Calls(script.SolvingBg_1Completed);
        open.Drop(Brush, Blank.Part("dust", 300)).Says(Line(2));
        open.Drop(FullPump, Blank.Part("rusty-columns", 600)).Says(Line(3)).Refuses(Line(63), Oil).Shows(footprints);
        open.Automatic().Hides(footprints).Shows(search);

        var cage = Search(1, "HiddenGameCompleted", search, Blank.Room("cage-picture"));
        foreach (var (row, group) in new[] { new[] { "Saw", "Bottle", "Pin" }, ["ScrewDriver", "Measurement", "Thread"] }.Index())
            cage.Group([.. group.Index().Select(find => (Blank.Part($"find-{find.Item}", 300 + 200 * find.Index, 300 + 200 * row, 90, 90), Blank.Icon($"find-{find.Item}"), find.Item))]);
        cage.Named("Pell_L25_Find_");
        cage.Completed.Calls(script.CollectitemHiddenGame);
        cage.Completed.Says(Line(19));
        Gift(Pedal);
        (script.hiddenGameManager, script.VantelWindowButton) = (cage.Manager, window.Trigger.Object);
    }

    /// <summary>One is private, and says sorry. The other one charges batteries, once it is whole.</summary>
    private void Boxes()
    {
        bay.Collectable(PrivateBox, Blank.Part("private-box", 1230, 760, 130, 110));
        var box = Container(1, PrivateBox, Blank.View("private-panel"));
        var unlock = StepsIn(3, box);
        var pliers = Empties(PrivateBox, box.Collectable(Pliers, Blank.Part("pliers", 500)).Hidden());
        unlock.Drop(SmallKey, Blank.Part("box-lock", 200)).Says(Line(4)).Shows(box.Collectable(Lamp, Blank.Part("bicycle-lamp", 800)).Hidden().Shows(pliers));

        bay.Collectable(ChargerBox, Blank.Part("charger-box", 1280, 560, 130, 100));
        var charger = Container(2, ChargerBox, Blank.View("charger-panel"));
        var whole = Once(StepsIn(6, charger), charger, (Dynamo, "large-gap", 10), (Fuse, "small-gap", 11), (RedCable, "red-clip", 12), (BlackCable, "black-clip", 13));
        Empties(ChargerBox, whole.Collectable(Charger, Blank.Part("charger", 1000)));
    }

    /// <summary>A bicycle, a charger, and somebody who likes to sit where a lamp is.</summary>
    private void Battery()
    {
        var toHall = bay.Way("down to the shutters", hall, 1600, 580, 150, 330).Hidden();
        var beside = bay.Area("gorilla beside the lamp", 690, 560, 170, 330).Talks().Says(Line(16));
        var bicycle = ZoomShot(7, bay.Area("bicycle", 400, 600, 270, 290), Blank.View("bicycle-view")).Greets(Line(20));
        gorilla = Once(StepsIn(7, bicycle), bay, (Pedal, "crank", 7), (Chain, "cog", 8), (Lamp, "lamp-holder", 9)).Area("gorilla", 690, 560, 170, 330).Talks().Hidden();
        gorilla.Clicked.Calls(script.BatterDroppedInTruck);

        var bonnet = ZoomShot(12, bay.Area("bonnet", 900, 480, 200, 180), Blank.View("bonnet-view"));
        StepsIn(36, bonnet).Drop(Charger, Blank.Part("battery")).Says(Line(14)).Hides(bonnet).Shows(gorilla).ThenCloses();
        var pedals = bay.Area("gorilla on the bicycle", 400, 560, 460, 330).Talks().Says(Line(18)).Hidden();
        var wakes = StepsOn(35, bay.Group("the truck wakes")).Automatic().Hides(beside, gorilla, bicycle).Shows(pedals, toHall);
        wakes.Completed.Says(Line(18));
        wakes.Completed.Calls(script.ShowTask1Completed);
    }

    private void TruckBayItems()
    {
        Item(Oil, Blank.Icon("Oil"));
        Item(Brush, Blank.Icon("Brush"));
        Item(FullPump, Blank.Icon("FullPump"));
        Item(Spanner, Blank.Icon("Spanner"));
        Item(Chain, Blank.Icon("Chain"));
        Item(SmallKey, Blank.Icon("SmallKey"));
        Item(Fuse, Blank.Icon("Fuse"));
        Item(Pliers, Blank.Icon("Pliers"));
        Item(Lamp, Blank.Icon("Lamp"));
        Item(Dynamo, Blank.Icon("Dynamo"));
        Item(RedCable, Blank.Icon("RedCable"));
        Item(BlackCable, Blank.Icon("BlackCable"));
        Item(Pump, Blank.Icon("Pump"));
        Item(Charger, Blank.Icon("Charger"));
        Item(PrivateBox, Blank.Icon("PrivateBox"));
        Item(Pedal, Blank.Icon("Pedal"));
        Item(ChargerBox, Blank.Icon("ChargerBox"));
    }
}
