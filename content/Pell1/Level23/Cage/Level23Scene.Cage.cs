using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The bear's cage, and a hand on a stick.
public sealed partial class Level23Scene
{
    private Thing heap = null!;

    private void Cage()
    {
        cage.Way("back to the cliff", cliff, 200, 420, 150, 430);
        TapDecoration(cage.Part(Blank.Part("catchers-lamp", 360, 160, 90, 110)), ShakeEffect.ShakeRotation, InterfaceSounds.SmallClick);
        heap = cage.Area("catchers' heap", 1310, 590, 330, 290);
        var search = Search(1, "BG3HiddenGameCompleted", heap, Blank.Room("heap"));
        search.Group(Finds(300, "WoodCollectedHG", "AxeCollecttedHidden", "ArrowCollectedHG"));
        search.Group(Finds(600, "ChairCollectedHG", "PotCollectedHG", "KniefCollectedHG", "InjecttionCollectedHG"));
        search.Named("Pell_L23_Find_");
        search.Completed.Calls(script.BG3HiddenGameCompleted);
        (script.HiddenGameManager_23, script.heap) = (search.Manager, heap.Object);

        var (staff, loose) = Workpiece(3, Staff, LooseHand);
        StepsIn(21, staff).Drop(WoodenHand, Blank.Part("end-of-staff")).Says(Line(32)).Shows(loose);
        var (wobbly, scratcher) = Workpiece(4, LooseHand, Scratcher, uses: 2);
        StepsIn(22, wobbly).Drop(Twine, Blank.Part("joint")).Says(Line(33)).Shows(scratcher);

        ZoomShot(18, cage.Area("table", 380, 600, 240, 190), Blank.View("table-view")).Collectable(BoatHook, Blank.Part("boat-hook"));
        TheBear();
    }

    /// <summary>He thinks that it is winter, and that the door is locked.</summary>
    private void TheBear()
    {
        var door = cage.Area("cage door", 900, 400, 210, 350).Hidden();
        var pull = StepsOn(18, cage.Group("door")).Click(door).Hides(door).Shows(bearWaits).TellsOf(cliff, Line(29));
        pull.Started.Calls(script.BG3BearOutTherefromCage);

        var bear = ZoomShot(20, cage.Area("bear's back", 760, 310, 440, 460).Hidden(), Blank.View("bear-view")).Greets(Line(28)).Refuses("Pell_L23_Wrong_6", WoodenHand).Refuses("Pell_L23_Wrong_1");
        var scratch = StepsIn(20, bear, inOrder: true);
        var lower = bear.Part(Blank.Part("lower")).Hidden();
        scratch.Drop(Scratcher, Blank.Part("between-the-shoulders", 300, 100, 600, 300)).Says(Line(28)).Shows(lower).Started.Says(Line(30));
        scratch.Click(lower).OrWith(Scratcher).Hides(lower, bear).Shows(door).ThenCloses(1).Started.Says(Line(31));

        var winter = ZoomShot(19, cage.Area("tarpaulin", 760, 310, 440, 460), Blank.View("tarpaulin-view"));
        StepsIn(19, winter).Drop(BoatHook, Blank.Part("ring")).Says(Line(27)).Refuses("Pell_L23_Wrong_0", Scratcher).Hides(winter).Shows(bear).ThenCloses();
    }

    private static (Painting, Painting, string)[] Finds(int y, params string[] markers) =>
        [.. markers.Select((marker, i) => (Blank.Part(marker, 400 + i * 250, y, 90, 90), Blank.Icon(marker), marker))];

    private void CageItems()
    {
        Item(Twine, Blank.Icon("Twine"));
        Item(Scratcher, Blank.Icon("Scratcher"));
        Item(LooseHand, Blank.Icon("LooseHand"));
        Item(WoodenHand, Blank.Icon("WoodenHand"));
        Item(BoatHook, Blank.Icon("BoatHook"));
    }
}
