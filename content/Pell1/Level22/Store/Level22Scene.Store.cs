using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The store: four hundred tins before a doorway, and a fork-lift that only starts under somebody heavy.
public sealed partial class Level22Scene
{
    private Solving towers = null!, stools = null!, soupButtons = null!;
    private Puzzle spices = null!;

    private void Store()
    {
        store.Way("back to the switch room", switches, 200, 320, 150, 540);
        store.Collectable(Peas, Blank.Part("sack-of-peas", 390, 780, 170, 130));

        var cabinet = ZoomShot(27, store.Area("key cabinet", 390, 230, 160, 220), Blank.View("key-cabinet-view"));
        var key = cabinet.Collectable(ForkKey, Blank.Part("fork-key", 800)).Hidden();
        (towers, script.forkkeyclueviwed) = Lock(6, cabinet, new TowersKeypad(), script.KeyCabinetIsOpen);
        StepsIn(26, cabinet).Automatic().Hides(towers).Shows(key);

        var cage = ZoomShot(32, store.Area("oil cage", 1200, 210, 190, 220), Blank.View("oil-cage-view"));
        var oil = cage.Collectable(OilCan, Blank.Part("oil-can", 800)).Hidden();
        (stools, script.oilCanNumSolving) = Lock(7, cage, new StoolsKeypad(), script.OilCageIsOpen);
        StepsIn(27, cage).Automatic().Hides(stools).Shows(oil);

        var locker = ZoomShot(31, store.Area("tool locker", 1210, 520, 150, 330), Blank.View("tool-locker-view"));
        var bar = locker.Collectable(Crowbar, Blank.Part("crowbar", 800), uses: 2).Hidden();
        soupButtons = Riddle(5, locker, new SoupButtons(), tips: 10);
        soupButtons.Manager.CanShowSolvingCanvas = true;
        soupButtons.Solved.Calls(script.ToolsAreFree);
        StepsIn(25, locker).Automatic().Hides(soupButtons).Shows(bar);
        Hoist();
        ForkLift();
    }

    private void Hoist()
    {
        var barrel = ZoomShot(28, store.Area("spice barrel", 1000, 700, 200, 200), Blank.View("barrel-view"));
        var crank = barrel.Collectable(Crank, Blank.Part("crank")).Hidden();
        var lid = barrel.Part(Blank.Part("barrel-lid", 300, 100, 600, 600));
        spices = Puzzle(2, lid, Blank.View("spices-puzzle"), new SpiceLid()).Tips("Pell_L22_Hint_Puzzle_2", "Pell_L22_Hint_Puzzle_2_2").AgainstTheClock(240, script.AskedForChallenge);
        spices.Solved.Calls(script.BarrelIsOpen);
        script.PuzzleChallengeScript = spices.Limits;
        StepsIn(24, barrel).Automatic().Hides(lid).Shows(crank);

        var hoist = ZoomShot(29, store.Area("chain hoist", 980, 190, 170, 290), Blank.View("hoist-view"));
        var lower = StepsIn(28, hoist, inOrder: true);
        var handle = hoist.Part(Blank.Part("crank-on-the-axle", 200)).Hidden();
        lower.Drop(Crank, Blank.Part("axle", 200)).Says(Line(17)).Refuses(Line(67), PumpHandle, WinchHandle).Shows(handle);
        lower.Click(handle).Hides(handle).Shows(hoist.Collectable(RoundKey, Blank.Part("key-in-the-big-tin", 800, 600)).Hidden());
    }

    private void ForkLift()
    {
        ZoomShot(26, store.Area("load table", 590, 330, 190, 190), Blank.View("load-table-view")).Opened.Calls(script.Onfrokcarclueviwed);

        var open = store.Way("to the loading bay", bay, 1430, 280, 280, 600).Hidden();
        var pallet = store.Area("pallet of soup", 1430, 280, 280, 600).Says(Line(20));
        var lift = ZoomShot(30, store.Area("fork-lift", 590, 580, 330, 300), Blank.View("fork-lift-view"));
        var start = StepsIn(29, lift);
        var heavy = HiddenGroup(lift, "somebody heavy");
        var ignition = heavy.Part(Blank.Part("ignition", 700, 100)).Hidden();
        start.Drop(JumpLead, Blank.Part("battery", 200, 500)).Says(Line(18)).Shows(ignition);
        start.Drop(Peas, Blank.Part("seat", 500, 300)).Says(Line(19)).Shows(heavy);
        start.Click(ignition).Hides(ignition, lift, pallet).Shows(open).ThenCloses().Started.Says(Line(44));
    }

    private void StoreItems()
    {
        Item(Peas, Blank.Icon("Peas"));
        Item(ForkKey, Blank.Icon("ForkKey"));
        Item(Crank, Blank.Icon("Crank"));
        Item(OilCan, Blank.Icon("OilCan"));
        Item(RoundKey, Blank.Icon("RoundKey"));
        Item(Crowbar, Blank.Icon("Crowbar"));
    }
}
