using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The shore: the map against the sun, a shovel in two pieces, and a torch without a battery.
public sealed partial class Level21Scene
{
    private void Shore()
    {
        shore.Area("mountain from behind", 900, 260, 480, 230).Says(Line(59));
        var flotsam = ZoomShot(30, shore.Area("flotsam", 330, 760, 230, 130), Blank.View("flotsam-view"));
        var lift = StepsIn(21, flotsam);
        Uncovers(lift, flotsam, Blank.Part("weed"), flotsam.Collectable(Pole, Blank.Part("pole")).Hidden());
        ZoomShot(33, shore.Area("boat", 420, 560, 260, 150), Blank.View("boat-view")).Collectable(Blade, Blank.Part("blade"));

        var pole = Container(6, Pole, Blank.View("pole-panel"));
        var join = StepsIn(32, pole);
        var shovel = Empties(Pole, pole.Collectable(Shovel, Blank.Part("shovel")).Hidden());
        var nut = pole.Part(Blank.Part("wing-nut", 800)).Hidden();
        join.Drop(Blade, Blank.Part("end-of-the-pole", 800, 500)).Says(Line(66)).Shows(nut);
        join.Click(nut).Hides(nut).Shows(shovel);

        ZoomShot(31, shore.Area("sand castle", 760, 760, 260, 150), Blank.View("sand-castle-view")).Greets(Line(58)).Refuses("Pell_L21_Wrong_4", Shovel).Collectable(ToyCar, Blank.Part("toy-car"));
        var car = Container(7, ToyCar, Blank.View("toy-car-panel"));
        var open = StepsIn(33, car);
        var battery = Empties(ToyCar, car.Collectable(Battery, Blank.Part("battery")).Hidden());
        battery.Taken.Says(Line(45));
        Uncovers(open, car, Blank.Part("bonnet"), battery);

        ZoomShot(38, shore.Area("deckchair", 1080, 640, 170, 180), Blank.View("deckchair-view")).Collectable(TorchBody, Blank.Part("torch-body"));
        var body = Container(8, TorchBody, Blank.View("torch-panel"));
        var load = StepsIn(35, body);
        var torch = Empties(TorchBody, body.Collectable(Torch, Blank.Part("torch")).Hidden());
        var cap = body.Part(Blank.Part("screw-cap", 800)).Hidden();
        load.Drop(Battery, Blank.Part("tube", 200)).Says(Line(46)).Shows(cap);
        load.Click(cap).Hides(cap).Shows(torch);

        var crowbar = shore.Collectable(Crowbar, Blank.Part("crowbar", 1160, 830, 140, 100)).Hidden();
        crowbar.Taken.Says(Line(68));
        var stones = ZoomShot(34, shore.Area("three stones", 1130, 810, 200, 130), Blank.View("three-stones-view")).Greets(Line(47));
        StepsIn(24, stones).Drop(Shovel, Blank.Part("sand")).Later().Says(Line(47)).SaysFirst(Line(47)).Hides(stones).Shows(crowbar).ThenCloses(1);

        var hatch = ZoomShot(35, shore.Area("iron hatch", 1450, 480, 200, 260), Blank.View("hatch-view"));
        var way = StepsIn(36, hatch, inOrder: true);
        var gap = hatch.Part(Blank.Part("black-gap", 400, 250, 450, 400)).Hidden();
        way.Drop(Crowbar, Blank.Part("rust")).Says(Line(51)).Shows(gap);
        way.Drop(Torch, gap).Says(Line(52)).SaysFirst(Line(51)).Hides(hatch).ThenCloses(1).Started.Calls(script.ShowTaskThreeCompleted);
    }

    private void ShoreItems()
    {
        Item(Pole, Blank.Icon("Pole"));
        Item(ToyCar, Blank.Icon("ToyCar"));
        Item(Blade, Blank.Icon("Blade"));
        Item(Shovel, Blank.Icon("Shovel"));
        Item(TorchBody, Blank.Icon("TorchBody"));
        Item(Battery, Blank.Icon("Battery"));
        Item(Torch, Blank.Icon("Torch"));
        Item(Crowbar, Blank.Icon("Crowbar"));
    }
}
