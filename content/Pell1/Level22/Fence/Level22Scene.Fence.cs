using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The fence: a bicycle whose owner was very careful, a hole that was sewn up, and a fuel pump for boats.
public sealed partial class Level22Scene
{
    private Solving votes = null!;

    private void Fence()
    {
        ZoomShot(0, fence.Area("notice board", 390, 250, 190, 240), Blank.View("notice-view")).Greets(Line(50)).Opened.Calls(script.BG1SolvingClueViewed);
        ZoomShot(3, fence.Area("fishing stool", 390, 760, 180, 150), Blank.View("stool-view")).Collectable(Pliers, Blank.Part("pliers"));
        ZoomShot(4, fence.Area("rowing boat", 880, 800, 300, 150), Blank.View("rowing-boat-view")).Collectable(Oar, Blank.Part("oar"));
        fence.Collectable(Canister, Blank.Part("canister", 1210, 770, 100, 130));

        var bicycle = ZoomShot(2, fence.Area("bicycle", 620, 560, 250, 270), Blank.View("bicycle-view"));
        var wheel = bicycle.Collectable(Wheel, Blank.Part("wheel", 500, 200, 300, 300)).Hidden();
        (votes, script.BG1Solving) = Lock(0, bicycle, new VotesKeypad(), script.OnBoxSolvingOnCompleted);
        bicycle.Greets(Line(41), of: votes);
        StepsIn(1, bicycle).Automatic().Hides(votes).Shows(wheel);

        var hole = LeadsOn(fence.Area("hole", 930, 430, 220, 330).Hidden(), 0, to: gate);
        hole.Clicked.Calls(script.EnterDocks);
        var mesh = ZoomShot(5, fence.Area("loose mesh", 930, 430, 220, 330), Blank.View("mesh-view"));
        var open = StepsIn(5, mesh, inOrder: true);
        open.Drop(Pliers, Blank.Part("wire", 300)).Says(Line(0));
        open.Drop(Spoke, Blank.Part("spring", 600)).Says(Line(1)).Refuses(Line(59), Wheel);
        open.Drop(Oar, Blank.Part("lower-edge", 900)).Says(Line(2)).Hides(mesh).Shows(hole).ThenCloses();
        FuelPump();
    }

    /// <summary>Whatever is there can be put on at once. The lever moves when all is there.</summary>
    private void FuelPump()
    {
        var pump = ZoomShot(6, fence.Area("fuel pump", 1340, 450, 190, 420), Blank.View("pump-view"));
        var fill = StepsIn(7, pump);
        var full = pump.Collectable(FullCanister, Blank.Part("full-canister", 1000, 500)).Hidden();
        var oiled = HiddenGroup(pump, "oiled");
        var withHose = HiddenGroup(oiled, "with a hose");
        var withCanister = HiddenGroup(withHose, "with a canister");
        var lever = withCanister.Part(Blank.Part("lever", 600, 100)).Hidden();
        fill.Drop(PumpHandle, Blank.Part("square-axle", 600, 100)).Says(Line(3)).Refuses(Line(67), Crank, WinchHandle).Shows(lever);
        fill.Drop(OilCan, Blank.Part("rusty-joint", 500, 300)).Says(Line(4)).Shows(oiled);
        fill.Drop(FuelHose, Blank.Part("outlet", 300, 500)).Says(Line(5)).Shows(withHose);
        fill.Drop(Canister, Blank.Part("step", 1000, 500)).Says(Line(6)).Shows(withCanister);
        fill.Click(lever).Hides(lever).Shows(full);
    }

    private void FenceItems()
    {
        Item(Wheel, Blank.Icon("Wheel"));
        Item(Pliers, Blank.Icon("Pliers"));
        Item(Oar, Blank.Icon("Oar"));
        Item(Canister, Blank.Icon("Canister"));
        Item(FullCanister, Blank.Icon("FullCanister"));
    }
}
