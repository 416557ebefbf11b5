using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The dock: two ways over a dry basin, and a boat that wants water.
public sealed partial class Level22Scene
{
    private Thing basin = null!;
    private Solving waterClock = null!;

    private void Dock()
    {
        dock.Way("back to the hose yard", yard, 200, 420, 140, 460);
        dock.Area("crane", 380, 210, 380, 400).Says(Line(71));
        dock.Area("drain", 380, 850, 230, 100).Says(Line(65));
        dock.Area("far quay", 1000, 240, 700, 680).Says(Line(63)).Refuses(Line(63));
        var far = HiddenGroup(dock, "on the far quay");
        basin = dock.Area("basin", 640, 620, 330, 170);
        basin.Clicked.Calls(script.ShowDynPopUP);
        script.dynText = [basin.Object];
        Crane(far);
        Drain(far);
        script.dynManager = Choice("Pell_L22_Choice_0", "Pell_L22_Choice_A", "Pell_L22_Choice_B", canWait: true);
        script.dynManager.OnOptionA.Calls(script.DynOptA);
        script.dynManager.OnOptionB.Calls(script.DynOptB);
        FarQuay(far);
    }

    /// <summary>Over the basin, in a soup kettle.</summary>
    private void Crane(Place far)
    {
        yard.Area("crane wheel, for later", 1360, 250, 130, 150).Says(Line(55));
        var wheel = HiddenGroup(yard, "crane wheel");
        wheel.Collectable(CraneWheel, Blank.Part("crane-wheel", 1360, 250, 130, 150));
        var way = HiddenGroup(dock, "by crane");
        var crane = ZoomShot(43, way.Area("crane's cab", 380, 210, 380, 400), Blank.View("crane-view"));
        var swing = StepsIn(36, crane);
        var kettle = crane.Part(Blank.Part("soup-kettle", 800, 400, 200, 200)).Hidden();
        var brake = crane.Part(Blank.Part("brake", 300, 300)).Hidden();
        swing.Drop(CraneWheel, Blank.Part("column", 500, 300)).Says(Line(29)).Shows(brake);
        swing.Click(brake).Hides(brake).Shows(kettle);
        swing.Click(kettle).Hides(crane).Shows(far).ThenCloses().Started.Says(Line(53));
        script.dynOptAs = [wheel.Object, way.Object];
    }

    /// <summary>Under it, in wet socks.</summary>
    private void Drain(Place far)
    {
        yard.Area("boots, for later", 1360, 420, 130, 160).Says(Line(56));
        var rack = HiddenGroup(yard, "boot rack");
        ZoomShot(35, rack.Area("boots", 1360, 420, 130, 160), Blank.View("boot-rack-view")).Collectable(GrateHook, Blank.Part("grate-hook"));
        var way = HiddenGroup(dock, "by drain");
        var drain = ZoomShot(40, way.Area("grate", 380, 850, 230, 100), Blank.View("drain-view"));
        StepsIn(42, drain).Drop(GrateHook, Blank.Part("two-holes")).Says(Line(30)).Refuses(Line(66), Crowbar).Hides(drain).Shows(far).ThenCloses().Started.Says(Line(52));
        script.dynOptBs = [rack.Object, way.Object];
    }

    /// <summary>Boat down, water up. Three lamps show what is still missing.</summary>
    private void FarQuay(Place far)
    {
        var (platformLamp, boatLamp, clockLamp) = (QuayLamp(far, "platform", 1540), QuayLamp(far, "boat", 1590), QuayLamp(far, "clock", 1640));
        far.Area("three lamps", 1530, 430, 160, 430).Says(Line(54)).Refuses(Line(54));
        var boatIsDown = HiddenGroup(far, "boat is down");
        var stand = ZoomShot(57, boatIsDown.Area("sluice stand", 1530, 430, 160, 430).Hidden(), Blank.View("sluice-view"));

        var tooEarly = far.Area("boat above a platform", 1170, 250, 130, 200).Says(Line(39)).Refuses(Line(39));
        var winch = ZoomShot(51, far.Area("winch", 1170, 250, 130, 200).Hidden(), Blank.View("winch-view"));
        var platform = ZoomShot(52, far.Area("platform", 1030, 800, 170, 120), Blank.View("platform-view"));
        var fold = StepsIn(46, platform, inOrder: true);
        var chain = platform.Part(Blank.Part("chain"));
        fold.Click(chain).Hides(chain);
        fold.Drop(Mallet, Blank.Part("bolt")).Says(Line(32)).Refuses(Line(69), Crowbar).Hides(platform, tooEarly).Shows(winch, platformLamp).ThenCloses();

        var down = StepsIn(47, winch, inOrder: true);
        var turn = winch.Part(Blank.Part("handle-on-the-winch", 500)).Hidden();
        var tarpaulin = winch.Part(Blank.Part("tarpaulin", 300, 100, 600, 600));
        down.Click(tarpaulin).Hides(tarpaulin);
        down.Drop(WinchHandle, Blank.Part("winch-axle", 500)).Says(Line(31)).Refuses(Line(67), Crank, PumpHandle).Shows(turn);
        down.Click(turn).Hides(turn, winch).Shows(boatIsDown, boatLamp).ThenCloses();

        var meter = ZoomShot(53, far.Area("sluice meter", 1330, 250, 140, 200), Blank.View("meter-view"));
        var read = StepsIn(45, meter, inOrder: true);
        var steam = meter.Part(Blank.Part("steam-on-the-dial", 300, 200, 500, 400)).Hidden();
        read.Drop(ForkKey, Blank.Part("four-holes", 300, 300)).Says(Line(33)).Refuses(Line(68), RoundKey, BoatKey).Shows(steam);
        read.Click(steam).Hides(steam).Started.Calls(script.waterprocesseskey2Drag);

        var clock = ZoomShot(47, far.Area("water clock", 1330, 510, 140, 200), Blank.View("water-clock-view")).Greets(Line(47));
        (waterClock, script.waterNumSolving) = Lock(8, clock, new WaterKeypad(), script.OnCompletedBGSolving);
        waterClock.Lacks("Pell_L22_NoCode_8", "Pell_L22_NoCode_8_2", "Pell_L22_NoCode_8_3");
        script.ClockRuns.Hides(clock).Shows(clockLamp, stand);
        Boat(stand);
    }

    private static Thing QuayLamp(Place far, string name, int x) => far.Part(Blank.Part($"quay-lamp-{name}", x, 380, 40, 40)).Hidden();

    /// <summary>Black water runs in, and the boat rises.</summary>
    private void Boat(ZoomShot stand)
    {
        var plank = dock.Area("plank to the boat", 760, 400, 450, 340).Hidden();
        var open = StepsIn(50, stand);
        var lever = stand.Part(Blank.Part("crowbar-as-a-lever", 500, 100, 200, 500)).Hidden();
        open.Drop(Crowbar, Blank.Part("socket", 500, 500)).Says(Line(34)).Refuses(Line(67), WinchHandle, PumpHandle, Crank).Shows(lever);
        open.Click(lever).Hides(lever, stand).Shows(plank).ThenCloses();

        var boat = ZoomShot(56, plank, Blank.View("boat-view"));
        var go = StepsIn(48, boat, inOrder: true);
        go.Drop(FullCanister, Blank.Part("filler", 200)).Says(Line(35)).Refuses(Line(72), Canister);
        go.Drop(Knife, Blank.Part("last-rope", 500)).Says(Line(36)).SaysFirst(Line(74));
        go.Drop(BoatKey, Blank.Part("keyhole", 800)).Says(Line(37)).SaysFirst(Line(75)).Hides(boat).ThenCloses().Started.Calls(script.ShowFinalTask);
    }

    private void DockItems()
    {
        Item(GrateHook, Blank.Icon("GrateHook"));
        Item(CraneWheel, Blank.Icon("CraneWheel"));
    }
}
