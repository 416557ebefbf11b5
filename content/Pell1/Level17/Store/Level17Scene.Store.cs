using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The store: all that one needs to catch a bird, and a bowl of honey that nobody should taste.
public sealed partial class Level17Scene
{
    private Puzzle beetles = null!;
    private Solving towerLock = null!;

    private void Store()
    {
        store.Way("back to the court", court, 200, 320, 150, 520);
        store.Area("jar with the highest hat", 560, 330, 110, 300).Says(Line(46));
        ZoomShot(23, store.Area("tool wall", 390, 300, 150, 200), Blank.View("tool-wall-view")).Collectable(GardenKnife, Blank.Part("garden-knife"), uses: 2);
        var mortar = ZoomShot(24, store.Area("mortar", 420, 700, 210, 170), Blank.View("mortar-view"));
        mortar.Collectable(Pestle, Blank.Part("pestle", 300));
        mortar.Collectable(Bamboo, Blank.Part("bamboo", 700), uses: 2);

        var cabinet = ZoomShot(25, store.Area("beetle cabinet", 680, 240, 240, 400), Blank.View("cabinet-view"));
        var doors = StepsIn(17, cabinet);
        var (net, nuts, cloth) = (cabinet.Collectable(Net, Blank.Part("net", 200)).Hidden(), cabinet.Collectable(Nuts, Blank.Part("nuts")).Hidden(), cabinet.Collectable(Cloth, Blank.Part("cloth", 800)).Hidden());
        var leaf = cabinet.Part(Blank.Part("carved-leaf", 200, 100, 860, 600));
        doors.Automatic().Hides(leaf).Shows(net, nuts, cloth).Completed.Says(Line(29));
        beetles = Puzzle(2, leaf, Blank.View("leaf-ground"), new BeetleBoard()).Tips("Pell_L17_Hint_Beetles", "Pell_L17_Hint_Beetles_2").AgainstTheClock(seconds: 180, script.AskedForChallenge);
        beetles.Says(beetles.Manager.OnPuzzleOpened, "Pell_L17_Hint_Beetles");
        beetles.Solved.Calls(script.Bg4PuzzleCompleted);
        script.script = beetles.Limits;

        Stores();
    }

    /// <summary>What Father counted, on the last page of his pad, opens the tower.</summary>
    private void Stores()
    {
        ZoomShot(26, store.Area("desk", 970, 560, 220, 200), Blank.View("desk-view")).Collectable(Notepad, Blank.Part("notepad"));
        var pad = InnerPanel(1, Notepad, Blank.View("notepad-panel"));
        var list = pad.Part(Blank.Part("list", 300, 100, 660, 600)).Hidden();
        var rub = StepsIn(19, pad).Drop(Charcoal, Blank.Part("page", 300, 100, 660, 600)).Says(Line(32)).Shows(list);
        rub.Started.Calls(script.IsClueViwedBg4);
        rub.Completed.Says(Line(33));

        var honey = ZoomShot(27, store.Area("honey bowl", 1010, 770, 180, 130), Blank.View("honey-view")).Stays().Refuses("Pell_L17_Wrong_2");
        honey.Area("honey", 300, 400, 300, 300).Says("Pell_L17_Wrong_2");
        var (charcoal, back) = (honey.Collectable(Charcoal, Blank.Part("charcoal", 800, 600)).Hidden(), honey.Part(Blank.Part("back-of-a-sign", 700, 200, 300, 350)));
        honey.Greets(Line(30), of: back);
        StepsIn(15, honey).Click(back).Hides(back).Shows(charcoal).Completed.Says(Line(31));

        var intoTower = store.Way("into the tower", tower, 1330, 260, 270, 570).Hidden();
        var gateway = ZoomShot(28, store.Area("tower door", 1330, 260, 270, 570), Blank.View("tower-door-view"));
        var opens = StepsIn(20, gateway).Automatic();
        var numbers = new StoresKeypad();
        towerLock = Riddle(1, gateway, numbers, tips: 2).Lacks("Pell_L17_NoCode");
        numbers.Board.OnCompleted.Calls(script.Bg4SolvingCompleted);
        opens.Hides(towerLock, gateway).Shows(intoTower).ThenCloses(1).Completed.Says(Line(34));
        script.baseNumberSolvingBg4 = numbers.Board;
    }
}
