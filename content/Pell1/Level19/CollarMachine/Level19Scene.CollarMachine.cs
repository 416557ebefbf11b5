using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// Behind a shutter tags are cast. The machine makes a collar of one, if a bell goes with it.
public sealed partial class Level19Scene
{
    private Thing swallowed = null!;

    private void CastingCorner()
    {
        var corner = workshop.Group("behind the shutter");
        corner.Hidden();
        Step(48, 0).Shows(corner);
        Holds(12, corner.Area("biscuit tin", 590, 480, 110, 110), Cutter);
        Holds(23, corner.Area("tin of tags", 720, 480, 110, 110), OldTags);
        corner.Collectable(Punches, Blank.Part("punches", 840, 700, 80, 70));

        swallowed = corner.Area("what our patients swallowed", 835, 480, 95, 110);
        var jars = Search(1, "Hidden Gameplay Completed", swallowed, Blank.Room("shelf-of-jars"));
        string[] markers = ["Lens Button Clicked", "Pen Object Clicked", "Thermometer Object Clicked", "bulb object hidden", "DogKeyChain Clicked", "File Clicked", "Injection Clicked", "Spectacles Clicked"];
        foreach (var group in new[] { 0..4, 4..8 })
            jars.Group([.. markers.Select((marker, i) => (Blank.Part($"find-{i}", 300 + 160 * i, 300 + 50 * i, 100, 100), Blank.Icon($"find-{i}"), marker)).Take(group)]);
        jars.Named("Pell_L19_Find_");
        jars.Completed.Calls(script.OnHiddenGameComplete);
        Gift(Lens);
        (script.hiddenGameManager, script.HiddenGameBGTrigger) = (jars.Manager, swallowed.Object);

        var casting = Look(57, corner.Area("casting bench", 590, 620, 210, 210));
        var (melt, shape) = (StepsIn(33, casting, inOrder: true), StepsIn(36, casting, inOrder: true));
        melt.Drop(OldTags, Blank.Part("crucible", 300)).Says(Line(53));
        var tin = melt.Drop(Solder, Blank.Part("crucible", 300)).Says(Line(54));
        shape.Drop(Polish, Blank.Part("sand", 700)).Says(Line(55));
        var form = shape.Drop(Cutter, Blank.Part("sand", 700)).Says(Line(56)).SaysFirst(Line(55));
        var ready = Once(casting, tin, form);
        var tag = casting.Collectable(BlankTag, Blank.Part("blank-tag", 500, 500)).Hidden();
        tag.Taken.Says(Line(58));
        StepsIn(32, ready).Drop(Burner, ready.Over(Blank.Part("below-the-crucible", 300, 600))).Says(Line(57)).SaysFirst(Line(59)).Shows(tag);

        var blank = Container(8, BlankTag, Blank.View("blank-tag-panel"));
        var numbered = Empties(BlankTag, blank.Collectable(Tag49, Blank.Part("tag-49", 700)).Hidden());
        numbered.Taken.Says(Line(61));
        StepsIn(41, blank).Drop(Punches, Blank.Part("smooth-face")).Says(Line(60)).Shows(numbered);
    }

    private void CollarMachine()
    {
        Holds(50, workshop.Area("strap drawer", 940, 860, 290, 70), Strap);
        var machine = Look(52, workshop.Area("collar machine", 940, 560, 290, 290));
        var feed = StepsIn(37, machine);
        var (collarIn, solderIn) = (feed.Drop(GuestCollar, Blank.Part("open-mouth", 300)).Says(Line(62)), feed.Drop(SolderMachine, Blank.Part("hot-socket", 700)).Says(Line(63)));
        var clamp = Once(machine, collarIn, solderIn);
        var solder = StepsIn(44, clamp);
        var inside = Once(clamp, solder.Drop(Screwdriver, clamp.Over(Blank.Part("capsule"))).Says(Line(64)).SaysFirst(Line(67)));
        var lever = Once(inside,
            solder.Drop(Tag49, inside.Over(Blank.Part("place-for-a-tag", 300, 500))).Says(Line(76)).SaysFirst(Line(67)).Refuses(Line(60), BlankTag),
            solder.Drop(Bell, inside.Over(Blank.Part("place-for-a-bell", 500, 500))).Says(Line(77)).SaysFirst(Line(67)),
            solder.Drop(Lens, inside.Over(Blank.Part("arm-for-a-lens", 700, 500))).Says(Line(78)).SaysFirst(Line(67))).Part(Blank.Part("lever", 900));
        var needle = Once(machine, solder.Click(lever).Hides(lever, clamp));

        var (collar, slip) = (machine.Collectable(DoorCollar, Blank.Part("collar-for-doors", 300)).Hidden(), machine.Collectable(Slip, Blank.Part("delivery-slip", 400)).Hidden());
        collar.Below(slip);
        slip.Taken.Says(Line(81));
        collar.Taken.Calls(script.OnFinalCollarCollectTaskCompleted);
        var sew = StepsIn(38, needle);
        var treadle = Once(needle,
            sew.Drop(Strap, needle.Over(Blank.Part("place-for-a-strap", 300))).Says(Line(79)).SaysFirst(Line(82)),
            sew.Drop(Buckle, needle.Over(Blank.Part("place-for-a-buckle", 700))).Says(Line(80)).SaysFirst(Line(82))).Part(Blank.Part("treadle", 500, 600));
        sew.Click(treadle).Hides(treadle).Shows(collar, slip);
        Portrait(collarIn, solderIn);
    }

    /// <summary>Sela. A bell stands within her reach. Velmira doesn't borrow it before she can say what for.</summary>
    private void Portrait(params Step[] needs)
    {
        var portrait = Look(46, workshop.Area("portrait of a girl", 510, 170, 190, 240)).Stays().Greets(Line(40));
        var picture = Blank.Part("silver-bell");
        var tooEarly = portrait.Part(picture).Says(Line(41));
        var bell = Once(portrait, needs).Collectable(Bell, picture).Hides(tooEarly);
        bell.Taken.Says(Line(83));
    }
}
