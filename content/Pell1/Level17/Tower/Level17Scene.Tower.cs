using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The tower: he can't be caught. But he comes to see who lies there and whistles.
public sealed partial class Level17Scene
{
    private void Tower()
    {
        tower.Way("back to the store", store, 200, 420, 150, 430);
        tower.Area("bird far up", 980, 130, 120, 120).Talks().Says(Line(48)).Refuses("Pell_L17_Wrong_1", Net);
        tower.Area("waterfall", 1560, 200, 100, 600).Says(Line(47));

        var trunk = ZoomShot(30, tower.Area("ladder", 400, 780, 330, 130), Blank.View("ladder-view"));
        var mend = StepsIn(25, trunk, inOrder: true);
        var gaps = trunk.Spot("two gaps", 200, 250, 860, 300);
        var ladder = trunk.Collectable(Ladder, Blank.Part("mended-ladder", 200, 300, 800, 200)).Hidden();
        var pegs = trunk.Part(Blank.Part("rotten-pegs", 300, 300, 600, 150)).Hidden();
        var leaf = trunk.Part(Blank.Part("giant-leaf", 200, 200, 860, 400));
        mend.Click(leaf).Hides(leaf).Shows(pegs).Started.Says(Line(35));
        mend.Click(pegs).Hides(pegs).Started.Says(Line(36));
        mend.Drop(Bamboo, gaps).Says(Line(36));
        mend.Drop(Bamboo, gaps).Says(Line(36)).Shows(ladder);

        var ledge = ZoomShot(36, tower.Area("ledge", 860, 330, 330, 300).Hidden(), Blank.View("ledge-view"));
        var lianas = ZoomShot(31, tower.Area("lianas", 860, 330, 330, 420), Blank.View("lianas-view"));
        lianas.Hides(lianas).Shows(ledge);
        var cut = StepsIn(21, lianas);
        var rope = lianas.Collectable(Rope, Blank.Part("rope", 500, 600)).Hidden();
        cut.Drop(GardenKnife, Blank.Part("liana", 200, 50, 860, 500)).Says(Line(37)).Shows(rope);

        var bath = ZoomShot(33, tower.Area("bird bath", 600, 600, 190, 140), Blank.View("bath-view")).Collectable(Feather, Blank.Part("feather"));
        bath.Taken.Says(Line(58));

        var stone = ZoomShot(35, tower.Area("flat stone", 900, 800, 210, 110), Blank.View("stone-view"));
        var crack = StepsIn(30, stone, inOrder: true);
        var hollow = stone.Spot("hollow", 200, 150, 860, 560);
        var kernels = stone.Collectable(Kernels, Blank.Part("kernels")).Hidden();
        crack.Drop(Nuts, hollow).Says(Line(38));
        crack.Drop(Cloth, hollow).Says(Line(39));
        crack.Drop(Pestle, hollow).Says(Line(40)).Shows(kernels);

        LieDown(ledge);

        var face = ZoomShot(32, tower.Area("bearded face", 1260, 380, 260, 360), Blank.View("face-view"));
        var nose = StepsIn(29, face, inOrder: true);
        var beard = face.Part(Blank.Part("beard"));
        nose.Drop(GardenKnife, Blank.Part("chin", 300, 150, 660, 600)).Says(Line(52)).Hides(beard);
        nose.Drop(Ring, Blank.Part("nostrils", 300, 150, 660, 600)).Says(Line(53)).Refuses("Pell_L17_Wrong_4", Feather).Hides(face).ThenCloses().Started.Calls(script.OncutsceneTwoHasStarted);
    }

    /// <summary>A catcher's net between two rings, and breakfast for two.</summary>
    private void LieDown(ZoomShot ledge)
    {
        var foot = ZoomShot(34, tower.Area("bird", 860, 330, 330, 300).Hidden(), Blank.View("bird-view"));
        var open = StepsIn(27, foot);
        var (ring, ringLock) = (foot.Collectable(Ring, Blank.Part("ring")).Hidden(), foot.Part(Blank.Part("lock-of-the-ring")));
        open.Drop(Feather, Blank.Part("his-foot", 300, 150, 660, 600)).Says(Line(51)).Hides(ringLock).Shows(ring);
        ring.Taken.Says(Line(59));

        var climb = StepsIn(22, ledge);
        var top = ledge.Group("on the ledge");
        top.Hidden();
        var rungs = ledge.Part(Blank.Part("rungs", 100, 300, 250, 500)).Hidden();
        climb.Drop(Ladder, Blank.Part("foot-of-the-wall", 100, 200, 500, 600)).Says(Line(42)).Shows(rungs);
        climb.Click(rungs).Hides(rungs).Shows(top);

        var between = top.Group("between the rings");
        var hang = StepsIn(24, between, inOrder: true);
        var rings = between.Spot("two rings", 200, 100, 700, 450);
        var (hammock, gap) = (top.Part(Blank.Part("hammock", 300, 300, 600, 250)).Hidden(), top.Part(Blank.Part("place-of-the-fourth-note", 800, 100)).Hidden());
        var hungry = top.Group("no breakfast yet");
        var tooEarly = hungry.Area("too early", 300, 300, 600, 250).Says(Line(41)).Hidden();
        hang.Drop(Rope, rings).Says(Line(43));
        hang.Drop(Net, rings).Says(Line(49)).Shows(hammock, tooEarly);
        hang.Click(hammock).Hides(hammock).Shows(gap).Started.Calls(Dialogues.PlayDialogue, MumCalls);
        hang.Click(gap).Hides(ledge).Shows(foot).ThenOpens(foot, 0.5f);

        var dish = top.Group("dish");
        var serve = StepsIn(26, dish, inOrder: true);
        var bowl = dish.Spot("his bowl", 950, 500, 250, 250);
        var rain = top.Part(Blank.Part("rainwater", 950, 500, 250, 250));
        serve.Click(rain).Hides(rain).Started.Says(Line(50));
        serve.Drop(Kernels, bowl).Says(Line(63)).SaysFirst(Line(50)).Refuses("Pell_L17_Wrong_3", Nuts).Hides(hungry);
    }
}
