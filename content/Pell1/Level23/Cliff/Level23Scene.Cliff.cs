using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The cliff: a hoist without a floor, a wheel, a rope, and somebody to pull.
public sealed partial class Level23Scene
{
    private static readonly Painting NoFloor = Blank.Part("no-floor", 100);

    private Thing nettles = null!, mushrooms = null!, bearWaits = null!;

    private void Cliff()
    {
        cliff.Way("to the clearing", clearing, 1560, 430, 190, 410);
        cliff.Way("to the cage", cage, 1000, 370, 90, 270);
        ZoomShot(0, cliff.Area("stump", 330, 760, 150, 140), Blank.View("stump-view")).Collectable(Knife, Blank.Part("knife"), uses: 4);
        ZoomShot(1, cliff.Area("boat", 210, 570, 190, 160), Blank.View("boat-view")).Collectable(Hook, Blank.Part("hook"));
        ZoomShot(2, cliff.Area("grindstone", 560, 690, 170, 170), Blank.View("grindstone-view")).Collectable(Crank, Blank.Part("crank"));

        var willow = ZoomShot(3, cliff.Area("willow", 760, 380, 190, 310), Blank.View("willow-view"));
        StepsIn(7, willow).Drop(Knife, Blank.Part("rods")).Says(Line(4)).Hides(willow).ThenCloses().Started.Calls(script.BG1TreeBranchesAutoInventory);

        var lime = ZoomShot(4, cliff.Area("lime tree", 400, 560, 150, 120), Blank.View("lime-view"));
        var peel = StepsIn(0, lime);
        var (bark, loose) = (lime.Collectable(Bark, Blank.Part("bark")).Hidden(), lime.Part(Blank.Part("loose-bark")));
        peel.Click(loose).OrWith(Knife).Hides(loose).Shows(bark).Started.Says(Line(0));
        var (strips, bast) = Workpiece(0, Bark, Bast);
        StepsIn(1, strips).Drop(Knife, Blank.Part("whole-bark")).Says(Line(1)).Shows(bast);

        cliff.Collectable(Parcel, Blank.Part("parcel", 980, 800, 130, 90));
        var (parcel, twine) = Workpiece(1, Parcel, Twine);
        StepsIn(10, parcel).Drop(Knife, Blank.Part("knots")).Says(Line(2)).Shows(twine).Started.Says(Line(3));

        nettles = Later(cliff, "nettles", 1130, 730, 110, 160, line: 9);
        mushrooms = Later(cliff, "mushrooms", 780, 770, 170, 110, line: 10);
        ZoomShot(5, nettles, Blank.View("nettles-view")).Collectable(Nettles, Blank.Part("picked-nettles"));
        ZoomShot(7, mushrooms, Blank.View("mushrooms-view")).Collectable(Mushrooms, Blank.Part("chanterelles"));
        Hoist();
    }

    private void Hoist()
    {
        bearWaits = cliff.Part(Blank.Part("bear-at-the-hoist", 1100, 500, 140, 220)).Says(Line(67)).Hidden();
        TapDecoration(bearWaits, ShakeEffect.ShakeScale, InterfaceSounds.WoodKnock);
        var hoist = ZoomShot(6, cliff.Area("hoist", 1250, 250, 250, 540), Blank.View("hoist-view"));
        var (climb, throwRope, mend) = (StepsIn(5, hoist).AlsoOn(bearWaits), StepsIn(3, hoist), StepsIn(4, hoist));
        var (floor, wheel, rope) = (hoist.Part(Blank.Part("floor", 100)).Hidden(), hoist.Part(Blank.Part("wheel-on-the-hook", 320)).Hidden(), hoist.Part(Blank.Part("rope-over-the-wheel", 760)).Hidden());
        var hole = hoist.Part(NoFloor);
        hoist.Greets(Line(66), of: hole);
        var pull = climb.Drop(Scratcher, Blank.Part("end-of-the-rope", 980)).Later().Says(Line(8)).SaysFirst(Line(66)).Hides(hoist).ThenCloses();
        pull.Started.Calls(story.VelmiraClimpedAway);
        pull.Completed.Calls(story.BG1CutscneHasStarted);
        throwRope.Drop(Rope, Blank.Part("over-the-wheel", 540)).Later().Says(Line(7)).SaysFirst(Line(68)).Shows(rope).Started.Calls(script.BG1RopeHasDroppedFinal);
        mend.Drop(Rods, NoFloor).Says(Line(5)).Hides(hole).Shows(floor).Started.Calls(script.BG1RopeDropThetree);
        mend.Drop(Wheel, Blank.Part("empty-hook", 320)).Says(Line(6)).Shows(wheel).Started.Calls(script.BG1RopeDropThetree);
    }

    private void CliffItems()
    {
        Item(Knife, Blank.Icon("Knife"));
        Item(Hook, Blank.Icon("Hook"));
        Item(Crank, Blank.Icon("Crank"));
        Item(Parcel, Blank.Icon("Parcel"));
        Item(Bark, Blank.Icon("Bark"));
        Item(Bast, Blank.Icon("Bast"));
        Item(Rods, Blank.Icon("Rods"));
        Item(Nettles, Blank.Icon("Nettles"));
        Item(Mushrooms, Blank.Icon("Mushrooms"));
    }
}
