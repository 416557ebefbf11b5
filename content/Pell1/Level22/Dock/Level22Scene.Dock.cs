using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

// The dock: two ways over a dry basin, and a boat that wants water.
public sealed partial class Level22Scene
{
    private Thing basin = null!;
    private (Thing Out, Thing Folded) platform;

    /// <summary>How she looks in the room, one after the other.</summary>
    private (Place Water, Thing IsDown, Thing Floats, Thing Plank, Thing Hangs, Thing Slings, Thing Rope) boat;

    private void Dock()
    {
        Music(HarbourMusic.Barcarole, fadeSeconds: 2).SetParent(dock.Object, keepPlace: false);
        Air(dock, AirSounds.Sea, 0.7f);
        dock.Way("back to the hose yard", yard, 180, 300, 170, 390);
        dock.Area(DockRoom.Crane).Says(Line(71));
        dock.Area("drain", DockRoom.Grate.Area).Says(Line(65), "Pell_L22_Drain_1");
        dock.Area("far quay", 1230, 400, 620, 600).Says(Line(63)).Refuses(Line(63));
        var far = dock.Group("on the far quay").Hidden();
        far.Area("heron, seen from there", DockRoom.Crane.Area).Says("Pell_L22_Heron_Later");
        far.Area("quay around her", 1230, 400, 620, 600).Says("Pell_L22_OnTheQuay");
        basin = dock.Area("basin", 740, 290, 480, 560).Refuses("Pell_L22_StaysInThere");
        basin.Clicked.Calls(script.ShowDynPopUP);
        script.dynText = [basin.Object];
        TheBoat();
        Crane(far);
        Drain(far);
        script.dynManager = Choice("Pell_L22_Choice_0", "Pell_L22_Choice_A", "Pell_L22_Choice_B", canWait: true);
        script.dynManager.OnOptionA.Calls(script.DynOptA);
        script.dynManager.OnOptionB.Calls(script.DynOptB);
        FarQuay(far);
    }

    private void Crane(Place far)
    {
        var hangs = yard.Part(YardRoom.CraneWheel).Says(Line(55));
        var wheel = yard.Group("crane wheel").Hidden();
        wheel.Collectable(CraneWheel, YardRoom.CraneWheel).Hides(hangs);
        var way = dock.Group("by crane").Hidden();
        AtHeronCrane(way, far);
        script.dynOptAs = [wheel.Object, way.Object];
    }

    private void Drain(Place far)
    {
        yard.Area("boots, for later", YardRoom.Boots).Says(Line(56), "Pell_L22_Boots_1");
        var rack = yard.Group("boot rack").Hidden();
        AtBootRack(rack);
        var way = dock.Group("by drain").Hidden();
        AtDrain(way, far);
        script.dynOptBs = [rack.Object, way.Object];
    }

    private void TheBoat()
    {
        platform = (dock.Part(DockRoom.Platform), dock.Part(DockRoom.PlatformFolded).Hidden());
        var water = dock.Group("water in the basin");
        var ropes = dock.Framed("below the beak", SKRectI.Create(0, (int)DockRoom.Beak.Y, 1920, 1080 - (int)DockRoom.Beak.Y));
        boat = (water, dock.Part(DockRoom.BoatIsDown).Hidden(), dock.Part(DockRoom.BoatFloats).Hidden(), dock.Part(DockRoom.Plank).Hidden(), dock.Part(DockRoom.BoatHangs), ropes.Part(DockRoom.Slings),
            ropes.Part(DockRoom.Rope, DockRoom.Rope.Place.X, DockRoom.Rope.Place.Y - (int)DockRoom.Falls));
    }

    /// <summary>Boat down, water up. Three lamps show what is still missing.</summary>
    private void FarQuay(Place far)
    {
        Thing[] lamps = [.. DockRoom.Lamps.Select(lamp => far.Part(lamp).Hidden())];
        far.Area("three lamps", DockRoom.Stand.Area).Says(Line(54)).Refuses(Line(54));
        var allBurn = far.Area("three lamps that burn", DockRoom.Stand.Area).Says("Pell_L22_AllBurn").Refuses("Pell_L22_AllBurn").Hidden();
        var boatIsDown = far.Group("boat is down").Hidden();
        var stand = ZoomShot(57, boatIsDown.Area("sluice stand", DockRoom.Stand.Area).Hidden(), SluiceView.Ground);
        var lever = dock.Part(DockRoom.Lever).Hidden();
        dock.Part(DockRoom.Winch);
        var covered = dock.Part(DockRoom.WinchCovered);
        var handle = dock.Part(DockRoom.WinchHandle).Hidden();
        var turns = dock.Area("handle on the winch", DockRoom.Winch.Area).Hidden();
        var tooEarly = far.Area("boat above a platform", DockRoom.Winch.Area).Says(Line(39)).Refuses(Line(39));
        var winch = ZoomShot(51, far.Area("winch", DockRoom.Winch.Area).Hidden(), DockWinch.Ground);
        AtPlatform(far, tooEarly, winch, lamps[0]);
        AtWinch(winch, covered, handle, turns);
        BoatComesDown(handle, turns, boatIsDown, lamps[1]);
        AtSluiceMeter(far);
        AtWaterClock(far, lamps[2], stand);
        AtSluiceStand(stand, lever, allBurn);
        var plank = dock.Area("plank to the boat", DockRoom.BoatFloats.Area).Hidden();
        WaterRises(lever, plank);
        OnBoard(plank);
    }
}
