using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The hose yard: water that is measured, a heap to be searched, and a back door that makes a ring of the rooms.
public sealed partial class Level22Scene
{
    private Thing search = null!;
    private Puzzle couplings = null!, bolt = null!;

    private void HoseYard()
    {
        yard.Way("back to the loading bay", bay, 390, 330, 150, 330);
        yard.Way("to the dock", dock, 1520, 320, 200, 560).Clicked.Calls(script.FoundBoat);
        yard.Collectable(Mallet, Blank.Part("mallet", 1150, 250, 90, 170));
        yard.Collectable(WinchHandle, Blank.Part("winch-handle", 1250, 250, 90, 170));

        var pipe = ZoomShot(42, yard.Area("standpipe", 690, 400, 150, 390), Blank.View("standpipe-view")).Stays();
        var fill = StepsIn(32, pipe, inOrder: true);
        pipe.Collectable(Slate, Blank.Part("slate", 1000, 200)).Taken.Says(Line(49));
        fill.Drop(Washer, Blank.Part("thread", 500, 300)).Says(Line(25));
        fill.Drop(Tap, Blank.Part("ring-on-the-thread", 500, 300)).Says(Line(26));
        fill.Drop(RoundKey, Blank.Part("flap-of-the-gauge", 500, 600)).Says(Line(27)).SaysFirst(Line(70)).Started.Calls(script.waterprocesesKey1Drag);

        var cabinet = ZoomShot(45, yard.Area("hose cabinet", 880, 260, 230, 300), Blank.View("hose-cabinet-view"));
        var hose = cabinet.Collectable(CoiledHose, Blank.Part("coiled-hose", 700, 500)).Hidden();
        var board = cabinet.Part(Blank.Part("couplings", 200, 100, 700, 500));
        couplings = Puzzle(3, board, Blank.View("couplings-puzzle"), new CouplingsBoard()).Tips("Pell_L22_Hint_Puzzle_3", "Pell_L22_Hint_Puzzle_3_2");
        couplings.Solved.Calls(script.OnPuzzle3Completed);
        StepsIn(35, cabinet).Automatic().Hides(board).Shows(hose);
        Heap();
        BackDoor();
    }

    private void Heap()
    {
        search = yard.Area("heap of tools", 880, 720, 330, 190);
        var heap = Search(1, "OnHiddenGameCompleted", search, Blank.Room("heap-picture"));
        foreach (var (first, count) in new[] { (1, 4), (5, 3), (8, 3) })
            heap.Group([.. Enumerable.Range(first, count).Select(i => (Blank.Part($"find-{i}", 300 + i * 120, 300, 90, 90), Blank.Icon($"find-{i}"), $"L22HO{i}"))]);
        heap.Named("Pell_L22_Find_");
        heap.Completed.Calls(script.HiddenGamePlayCompleted);
        Gift(PumpHandle);
        (script.hiddengame, script.HiddenGameBTN) = (heap.Manager, search.Object);
    }

    /// <summary>It is bolted on this side. Behind it lies the fence.</summary>
    private void BackDoor()
    {
        var (outside, inside) = (yard.Way("out to the fence", fence, 200, 340, 150, 520).Hidden(), fence.Way("in by the back door", yard, 1570, 340, 150, 520).Hidden());
        var noHandle = fence.Area("iron door", 1570, 340, 150, 520).Says(Line(28));
        var rings = yard.Area("round bolt", 200, 340, 150, 520);
        bolt = Puzzle(4, rings, Blank.View("bolt-puzzle"), new RoundBolt()).Tips("Pell_L22_Hint_Puzzle_4", "Pell_L22_Hint_Puzzle_4_2");
        bolt.Says(bolt.Manager.OnPuzzleOpened, Line(60));
        bolt.Solved.Calls(script.BackDoorIsOpen);
        StepsOn(33, yard.Group("back door")).Automatic().Hides(rings, noHandle).Shows(outside, inside);
    }

    private void HoseYardItems()
    {
        Item(WinchHandle, Blank.Icon("WinchHandle"));
        Item(Mallet, Blank.Icon("Mallet"));
        Item(PumpHandle, Blank.Icon("PumpHandle"));
        Item(CoiledHose, Blank.Icon("CoiledHose"));
        Item(Slate, Blank.Icon("Slate"));
    }
}
