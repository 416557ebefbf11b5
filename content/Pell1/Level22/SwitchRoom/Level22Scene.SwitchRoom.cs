using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The switch room: a soupy hand, six fuses, five kitchen timers, and a roller door without current.
public sealed partial class Level22Scene
{
    private Solving fingers = null!, cables = null!, timers = null!;
    private Puzzle fuses = null!;

    private void SwitchRoom()
    {
        switches.Way("back to the laser gate", gate, 200, 320, 150, 540);

        var apron = ZoomShot(18, switches.Area("apron", 390, 270, 170, 340), Blank.View("apron-view"));
        StepsIn(16, apron).Drop(Knife, Blank.Part("seam", 800)).Says(Line(13)).Shows(apron.Collectable(Napkin, Blank.Part("napkin")).Hidden());

        var safe = ZoomShot(17, switches.Area("finger safe", 400, 690, 210, 210), Blank.View("finger-safe-view"));
        var plan = safe.Collectable(Plan, Blank.Part("plan", 800)).Hidden();
        (fingers, script.BG3figerprintsolving) = Lock(3, safe, new FingersKeypad(), script.FigerprintsolvingOnCompleted);
        StepsIn(15, safe).Automatic().Hides(fingers).Shows(plan);

        var open = switches.Way("to the store", store, 1560, 300, 170, 560).Hidden();
        var shut = switches.Area("roller door", 1560, 300, 170, 560).Says(Line(64));
        var box = ZoomShot(20, switches.Area("junction box", 880, 430, 220, 330), Blank.View("junction-view"));
        var current = StepsIn(19, box);
        var main = box.Part(Blank.Part("main-switch", 800, 300)).Hidden();
        (cables, script.junctionsolving) = Lock(4, box, new CablesKeypad(), script.JunctionboxOnCompleted);
        cables.Hidden();
        current.Automatic().Hides(cables).Shows(main);
        current.Drop(Knife, Blank.Part("seal", 300)).Says(Line(14)).Shows(cables);
        current.Click(main).Hides(main, box, shut).Shows(open).ThenCloses();
        FuseChain();
    }

    /// <summary>A fuse charges a torch, which lights a duct, in which a lead lies. And the timers guard a key.</summary>
    private void FuseChain()
    {
        var cabinet = ZoomShot(21, switches.Area("fuse cabinet", 620, 210, 220, 290), Blank.View("fuse-cabinet-view"));
        var fuse = cabinet.Collectable(Fuse, Blank.Part("spare-fuse", 900, 600)).Hidden();
        var row = cabinet.Part(Blank.Part("row-of-fuses", 200, 200, 700, 300));
        fuses = Puzzle(1, row, Blank.View("fuses-puzzle"), new FuseBoard()).Tips("Pell_L22_Hint_Puzzle_1", "Pell_L22_Hint_Puzzle_1_2");
        fuses.Solved.Calls(script.FusesAreRight);
        StepsIn(20, cabinet).Automatic().Hides(row).Shows(fuse);

        var shelf = ZoomShot(23, switches.Area("charging shelf", 880, 210, 150, 180), Blank.View("charger-view"));
        StepsIn(21, shelf).Drop(Fuse, Blank.Part("fuse-holder", 300)).Says(Line(15)).Shows(shelf.Collectable(Torch, Blank.Part("torch", 700)).Hidden());

        var duct = ZoomShot(24, switches.Area("cable duct", 660, 770, 230, 130), Blank.View("duct-view"));
        StepsIn(22, duct).Drop(Torch, Blank.Part("darkness", 300, 200, 500, 400)).Says(Line(16)).Shows(duct.Collectable(JumpLead, Blank.Part("jump-lead", 700)).Hidden());

        var glass = ZoomShot(22, switches.Area("kitchen timers", 1130, 210, 200, 200), Blank.View("timers-view"));
        var key = glass.Collectable(BoatKey, Blank.Part("boat-key", 900, 600)).Hidden();
        timers = Riddle(9, glass, new TimersBoard(), tips: 18);
        timers.Manager.CanShowSolvingCanvas = true;
        timers.Solved.Calls(script.TimersHaveRung);
        StepsIn(23, glass).Automatic().Hides(timers).Shows(key);
    }

    private void SwitchRoomItems()
    {
        Item(Napkin, Blank.Icon("Napkin"));
        Item(Fuse, Blank.Icon("Fuse"));
        Item(Torch, Blank.Icon("Torch"));
        Item(Plan, Blank.Icon("Plan"));
        Item(BoatKey, Blank.Icon("BoatKey"));
        Item(JumpLead, Blank.Icon("JumpLead"));
    }
}
