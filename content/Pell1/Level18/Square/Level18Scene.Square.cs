using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

// The square: a mast without a voice, a giraffe, and a small elephant who would swap.
public sealed partial class Level18Scene
{
    private Thing search = null!;
    private Puzzle birds = null!;

    private void Square()
    {
        square.Way("to the gorilla's house", house, 1510, 300, 220, 540);
        KitchenDoor();
        Shelf();

        square.Area("giraffe", 470, 170, 200, 360).Talks().Says(Line(19)).Refuses(Line(68), Pulp, Oats, Water, Porridge);
        var high = square.Part(Blank.Part("wool-on-the-lamp", 700, 190, 90, 90)).Says(Line(20));
        var wool = square.Collectable(Wool, Blank.Part("wool", 560, 560, 90, 90)).Hidden();
        var tall = square.Area("somebody tall", 470, 170, 200, 360).Talks();
        StepsOn(24, square.Group("the giraffe reaches up")).Click(tall).Hides(tall, high).Shows(wool).Started.Says(Line(18));

        var pool = ZoomShot(13, square.Area("elephant", 1180, 560, 290, 300), Blank.View("elephant-view"));
        var (feed, fish) = (StepsIn(12, pool), StepsIn(13, pool));
        var (ring, key) = (pool.Collectable(MetalRing, Blank.Part("metal-ring", 800, 200)).Hidden(), pool.Collectable(SmallKey, Blank.Part("small-key", 200, 600)).Hidden());
        var swap = feed.Drop(Porridge, Blank.Part("trunk", 640, 50, 560, 450)).Says(Line(21)).Refuses(Line(67), Pulp, Oats, Water).Shows(ring);
        swap.Started.Calls(script.TaskCompleted2);
        swap.Completed.Says(Line(22));
        fish.Drop(Magnet, Blank.Part("floor-of-the-pool", 50, 500, 600, 320)).Says(Line(23)).Shows(key);

        var locker = ZoomShot(14, square.Area("locker", 980, 500, 130, 300), Blank.View("locker-view"));
        var unlock = StepsIn(15, locker);
        var (needle, torn) = (locker.Collectable(Needle, Blank.Part("needle", 300)).Hidden(), locker.Collectable(TornBlanket, Blank.Part("torn-blanket", 700)).Hidden());
        unlock.Drop(SmallKey, Blank.Part("locker-door", 100, 50, 1060, 700)).Says(Line(24)).Shows(needle, torn);
        var mend = Container(2, TornBlanket, Blank.View("blanket-panel"));
        var sew = StepsIn(16, mend, inOrder: true);
        var tear = mend.Spot("tear", 200, 100, 860, 600);
        sew.Drop(Needle, tear).Says(Line(25));
        sew.Drop(Wool, tear).Says(Line(26)).SaysFirst(Line(70)).Shows(Empties(TornBlanket, mend.Collectable(Blanket, Blank.Part("blanket")).Hidden()));

        var (red, green) = (square.Part(Blank.Part("red-lamp", 1090, 350, 60, 60)).Says(Line(39)), square.Part(Blank.Part("green-lamp", 1090, 350, 60, 60)).Hidden());
        var mast = ZoomShot(16, square.Area("mast", 1080, 130, 170, 210), Blank.View("mast-view"));
        var mount = StepsIn(17, mast);
        var dish = mast.Spot("dish", 100, 50, 1060, 700);
        mount.Drop(Antenna, dish).Says(Line(27));
        mount.Drop(MetalRing, dish).Says(Line(28));
        foreach (var step in mount.Steps)
            step.Started.Calls(script.AfterdragAntena_in_disk);
        mount.Automatic().Hides(mast, red).Shows(green).ThenCloses().TellsOf(kitchen, "Pell_L18_Signal").Started.Calls(script.FullAntennaSet);
    }

    /// <summary>Brass birds on five wires, and one gap.</summary>
    private void KitchenDoor()
    {
        var toKitchen = square.Way("kitchen door", kitchen, 230, 400, 190, 420).Hidden();
        square.Area("bath of sparrows", 640, 740, 160, 140).Says(Line(60));
        ZoomShot(10, square.Area("bird bath", 640, 740, 160, 140), Blank.View("bath-view")).Collectable(BrassBird, Blank.Part("brass-bird"));
        var door = ZoomShot(15, square.Area("shut kitchen door", 230, 400, 190, 420), Blank.View("door-view"));
        var fit = StepsIn(10, door);
        var wires = door.Part(Blank.Part("birds-on-wires", 200, 100, 860, 500)).Hidden();
        fit.Drop(BrassBird, Blank.Part("gap", 200, 100, 860, 500)).Says(Line(16)).Shows(wires);
        fit.Automatic().Hides(wires, door).Shows(toKitchen).ThenCloses().Completed.Says(Line(17));
        birds = Puzzle(2, wires, Blank.View("wires-ground"), new WiresBoard()).Tips("Pell_L18_Hint_Birds", "Pell_L18_Hint_Birds_2");
        birds.Says(birds.Manager.OnPuzzleOpened, "Pell_L18_Hint_Birds");
        birds.Solved.Calls(script.Puzzle2Skip);
    }

    private void Shelf()
    {
        square.Area("what nobody misses", 820, 500, 130, 160).Says(Line(61));
        search = square.Area("tool shelf", 820, 500, 130, 160);
        var find = Search(1, "HiddengameCompleted", search, Blank.Room("lost-property"));
        foreach (var group in Enumerable.Range(0, 6).Chunk(3))
            find.Group([.. group.Select(thing => (Blank.Part($"find-{thing}", 300 + thing * 200, 300, 90, 90), Blank.Icon($"find-{thing}"), $"{thing}"))]);
        find.Named("Pell_L18_Find_");
        find.Completed.Calls(script.HiddengameCompleted);
        (script.HiddenGameManager, script.hiddengameopenbtn) = (find.Manager, search.Object);
        Gift(Antenna);
    }
}
