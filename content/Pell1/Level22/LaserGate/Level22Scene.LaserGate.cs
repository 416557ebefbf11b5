using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// The laser gate: a soup board with three lamps, and a beam that can be sent to the bell.
public sealed partial class Level22Scene
{
    private Solving recipe = null!, heads = null!;

    private void LaserGate()
    {
        gate.Way("back to the fence", fence, 200, 420, 150, 440);
        gate.Area("soup board", 640, 170, 220, 110).Says(Line(7));
        var (knifeLamp, tapLamp, bellLamp) = (Lamp("knife", 660), Lamp("tap", 730), Lamp("bell", 800));
        var beams = gate.Area("beams", 1080, 130, 640, 830).Says(Line(8)).Refuses(Line(76), Bowl);

        ZoomShot(7, gate.Area("recipe", 390, 200, 190, 220), Blank.View("recipe-view")).Opened.Calls(script.BG2fingersolving);
        ZoomShot(9, gate.Area("washing-up", 390, 700, 230, 170), Blank.View("washing-up-view")).Collectable(Bowl, Blank.Part("bowl"));
        ZoomShot(15, gate.Area("guard's coat", 890, 180, 170, 240), Blank.View("coat-view")).Collectable(DutySheet, Blank.Part("duty-sheet"));

        var cupboard = ZoomShot(13, gate.Area("soup cupboard", 620, 330, 230, 330), Blank.View("cupboard-view"));
        var knife = cupboard.Collectable(Knife, Blank.Part("knife", 300), uses: 4).Hidden().Shows(knifeLamp);
        var tap = cupboard.Collectable(Tap, Blank.Part("tap", 800)).Hidden().Shows(tapLamp);
        knife.Taken.Calls(script.KnifeCollect);
        tap.Taken.Calls(script.TapCollect);
        (recipe, script.figerprintsolving) = Lock(1, cupboard, new RecipeKeypad(), script.BG2FingerSolvingOncompleted);
        StepsIn(13, cupboard).Automatic().Hides(recipe).Shows(knife, tap);

        var post = ZoomShot(11, gate.Area("laser post", 890, 470, 150, 390), Blank.View("post-view"));
        var bend = StepsIn(11, post, inOrder: true);
        var tilt = post.Part(Blank.Part("bowl-in-the-beam", 700, 300)).Hidden();
        var kettle = post.Part(Blank.Part("kettle", 300, 600)).Hidden();
        var cosy = post.Part(Blank.Part("tea-cosy", 300, 100));
        bend.Click(cosy).Hides(cosy).Shows(kettle);
        bend.Click(kettle).Hides(kettle);
        bend.Drop(Bowl, Blank.Part("beam", 700, 300)).Says(Line(9)).Shows(tilt);
        bend.Click(tilt).Hides(post, tilt).Shows(bellLamp).ThenCloses().Started.Calls(script.LaserDrop);

        var van = HiddenGroup(gate, "behind the soup van");
        script.VanIsThere.Hides(beams).Shows(van);
        Gift(Soup);
        BehindTheVan(van);
    }

    private Thing Lamp(string name, int x) => gate.Part(Blank.Part($"lamp-{name}", x, 200, 50, 50)).Hidden();

    private void BehindTheVan(Place van)
    {
        van.Area("soup van", 1090, 700, 390, 250).Says(Line(10)).Refuses(Line(58), Soup);
        var guarded = van.Area("guard at the green lever", 1500, 230, 110, 180).Talks().Says(Line(61)).Refuses(Line(58), Soup);

        van.Area("guard who eats", 1500, 560, 220, 320).Talks().Says(Line(57));
        var guard = ZoomShot(12, van.Area("hungry guard", 1500, 560, 220, 320), Blank.View("guard-view")).Greets(Line(45));
        var chip = guard.Collectable(Chip, Blank.Part("chip", 800)).Hidden();
        chip.Taken.Says(Line(43));
        StepsIn(8, guard).Drop(Soup, Blank.Part("hands", 400, 400, 300, 200)).Says(Line(11)).Shows(chip);

        var open = van.Way("to the switch room", switches, 1250, 220, 230, 470).Hidden();
        var shut = van.Area("door without a lock", 1250, 220, 230, 470).Says(Line(62));
        var door = ZoomShot(10, van.Area("centre door", 1250, 220, 230, 470), Blank.View("centre-door-view"));
        var clock = StepsIn(10, door);
        var slot = door.Over(Blank.Part("slot")).Hidden();
        (heads, script.BG2CenterSolving) = Lock(2, door, new HeadsKeypad(), script.BG2CenterdoorSolvingOncompleted);
        clock.Automatic().Hides(heads).Shows(slot);
        clock.Drop(Chip, slot).Says(Line(12)).SaysFirst(Line(73)).Hides(door, guarded).ThenCloses().Started.Calls(script.afterchipdarginwall);

        var free = HiddenGroup(van, "nobody at the green lever");
        script.laserunlockbtn = free.Object;
        var lever = free.Area("green lever", 1500, 230, 110, 180);
        StepsIn(14, free).Click(lever).Hides(lever, shut).Shows(open);
    }

    private void LaserGateItems()
    {
        Item(Knife, Blank.Icon("Knife"));
        Item(Tap, Blank.Icon("Tap"));
        Item(DutySheet, Blank.Icon("DutySheet"));
        Item(Chip, Blank.Icon("Chip"));
        Item(Bowl, Blank.Icon("Bowl"));
        Item(Soup, Blank.Icon("Soup"));
    }
}
