using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The clearing: somebody in a net, his kitchen, and a rope-walk.
public sealed partial class Level23Scene
{
    private Thing ilo = null!;
    private Puzzle net = null!;

    private void Clearing()
    {
        clearing.Way("to the cliff", cliff, 200, 420, 100, 400);
        TapDecoration(clearing.Part(Blank.Part("fireflies", 600, 240, 180, 120)), ShakeEffect.ShakeScale, InterfaceSounds.SmallClick);
        TapDecoration(clearing.Part(Blank.Part("hen", 1200, 890, 90, 70)), ShakeEffect.Shakeposition, InterfaceSounds.SmallClick);
        ilo = clearing.Area("Ilo in the net", 870, 150, 230, 360).Talks().Refuses("Pell_L23_Wrong_3", Knife).Refuses(Line(21));
        ilo.Clicked.Calls(story.StartedTrimbleHumanDialogue);

        var box = ZoomShot(8, clearing.Area("winch box", 1180, 520, 150, 170), Blank.View("winch-view"));
        var open = StepsIn(11, box);
        var knots = box.Part(Blank.Part("small-net")).Hidden();
        var lid = box.Part(Blank.Part("lid"));
        open.Click(lid).Hides(lid).Shows(knots);
        net = Puzzle(1, knots, Blank.View("net-ground"), new NetBoard()).Tips("Pell_L23_Hint_Net", "Pell_L23_Hint_Net_2").AgainstTheClock(180, script.OnpuzzleTaskShow);
        net.Says(net.Manager.OnPuzzleOpened, "Pell_L23_Hint_Net");
        net.Solved.Calls(script.BG2PuzzleCompleted);
        script.PuzzleChallengeScript = net.Limits;

        var (strange, kitchen) = (clearing.Group("somebody's kitchen"), clearing.Group("Ilo's kitchen"));
        kitchen.Hidden();
        IlosKitchen(kitchen, strange);
        var sinking = ZoomShot(10, clearing.Area("sinking net", 870, 150, 230, 360).Hidden(), Blank.View("net-view"));
        StepsIn(8, sinking).Automatic().Hides(ilo, box).Shows(kitchen, nettles, mushrooms).ThenCloses(1).Started.Calls(script.BG2TripleHasout).Calls(story.AfterRealesedHim);
        RopeWalk();
    }

    /// <summary>All of it may be taken once he has been asked.</summary>
    private void IlosKitchen(Place kitchen, Place strange)
    {
        kitchen.Part(Blank.Part("ilo-at-the-fire", 680, 520, 130, 180)).Talks().Says(Line(69)).Refuses(Line(69));
        ZoomShot(9, Spot("bowls", 620, 700, 130, 110), Blank.View("bowls-view")).Collectable(Bowl, Blank.Part("bowl"));
        ZoomShot(12, Spot("sack", 1090, 760, 110, 130), Blank.View("sack-view")).Collectable(Flour, Blank.Part("flour"));
        ZoomShot(13, Spot("herbs", 1220, 330, 130, 150), Blank.View("herbs-view")).Collectable(Herbs, Blank.Part("bunch"));

        var chest = ZoomShot(14, Spot("chest", 1340, 790, 170, 120), Blank.View("chest-view"));
        var lift = StepsIn(12, chest);
        var (wheel, ladle) = (chest.Collectable(Wheel, Blank.Part("wheel", 300)).Hidden(), chest.Collectable(Ladle, Blank.Part("ladle", 600)).Hidden());
        var lid = chest.Part(Blank.Part("oak-leaf-lid", 900));
        lift.Click(lid).Hides(lid).Shows(wheel, ladle);

        var brook = ZoomShot(15, Spot("brook", 420, 820, 190, 120), Blank.View("brook-view"));
        var roll = StepsIn(13, brook);
        var (milk, stone) = (brook.Collectable(Milk, Blank.Part("milk")).Hidden(), brook.Part(Blank.Part("stone")));
        roll.Click(stone).Hides(stone).Shows(milk);

        var (bowl, dumplings) = Workpiece(2, Bowl, Dumplings);
        var knead = StepsIn(14, bowl, inOrder: true);
        knead.Drop(Flour, Blank.Part("empty-bowl")).Says(Line(18));
        knead.Drop(Milk, Blank.Part("heap-of-flour")).Says(Line(19)).Shows(dumplings);

        var pot = ZoomShot(16, Spot("pot", 800, 640, 230, 200), Blank.View("pot-view"));
        var cook = StepsIn(2, pot, inOrder: true);
        foreach (var (item, line) in new[] { (Mushrooms, 20), (Dumplings, 22), (Nettles, 23), (Herbs, 24), (Ladle, 25) })
            cook.Drop(item, Blank.Part($"pot-for-{item}")).Says(Line(line));
        cook.Steps[^1].Shows(pot.Collectable(Staff, Blank.Part("staff", 1000)).Hidden()).Started.Says(Line(26));

        Thing Spot(string name, int x, int y, int width, int height)
        {
            strange.Area($"strange {name}", x, y, width, height).Says(Line(11)).Refuses(Line(11));
            return kitchen.Area(name, x, y, width, height);
        }
    }

    /// <summary>Bast from post to post, smoothed with wax and twisted by a crank.</summary>
    private void RopeWalk()
    {
        var lantern = ZoomShot(11, clearing.Area("lantern", 470, 400, 110, 170), Blank.View("lantern-view"));
        var cut = StepsIn(9, lantern, inOrder: true);
        var flame = lantern.Part(Blank.Part("flame")).Hidden();
        var glass = lantern.Part(Blank.Part("glass"));
        cut.Click(glass).Hides(glass).Shows(flame);
        cut.Click(flame).Hides(flame);
        cut.Drop(Knife, Blank.Part("candle", 700)).Says(Line(17)).SaysFirst(Line(70)).Hides(lantern).ThenCloses().Started.Calls(script.BG2WaxCutted);

        var threaded = Later(clearing, "rope machine", 1500, 540, 190, 230, line: 14);
        var post = StepsOn(15, clearing.Spot("post", 310, 330, 100, 330), inOrder: true);
        post.Drop(Hook).Says(Line(12));
        post.Drop(Bast).Says(Line(13)).Shows(threaded, clearing.Part(Blank.Part("strands", 420, 300, 1080, 40)).Hidden());

        var machine = ZoomShot(17, threaded, Blank.View("machine-view"));
        var twist = StepsIn(16, machine, inOrder: true);
        var rope = machine.Collectable(Rope, Blank.Part("rope", 1000)).Hidden();
        var turn = machine.Part(Blank.Part("crank-in-place", 800)).Hidden();
        twist.Drop(Crank, Blank.Part("peg", 200)).Says(Line(15));
        twist.Drop(Wax, Blank.Part("rough-strands", 500)).Says(Line(16)).Shows(turn);
        twist.Click(turn).Hides(turn).Shows(rope);
    }

    private void ClearingItems()
    {
        Item(Wax, Blank.Icon("Wax"));
        Item(Rope, Blank.Icon("Rope"));
        Item(Bowl, Blank.Icon("Bowl"));
        Item(Flour, Blank.Icon("Flour"));
        Item(Herbs, Blank.Icon("Herbs"));
        Item(Staff, Blank.Icon("Staff"));
        Item(Wheel, Blank.Icon("Wheel"));
        Item(Ladle, Blank.Icon("Ladle"));
        Item(Milk, Blank.Icon("Milk"));
        Item(Dumplings, Blank.Icon("Dumplings"));
    }
}
