using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

// The feed kitchen: breakfast at night.
public sealed partial class Level18Scene
{
    private Solving signIn = null!, breakfast = null!;

    private void Kitchen()
    {
        kitchen.Way("out of the kitchen", square, 200, 330, 150, 520);
        kitchen.Area("egg", 1590, 400, 110, 190).Says(Line(38));
        kitchen.Area("aquarium", 1050, 420, 190, 170).Says(Line(37));

        var apron = ZoomShot(21, kitchen.Area("apron", 380, 300, 110, 200), Blank.View("apron-view"));
        var (magnet, bow) = (apron.Collectable(Magnet, Blank.Part("magnet")).Hidden(), apron.Part(Blank.Part("bow", 200, 200, 860, 400)));
        StepsIn(22, apron).Click(bow).Hides(bow).Shows(magnet).Started.Says(Line(62));

        var cupboard = ZoomShot(22, kitchen.Area("cupboard", 770, 220, 240, 130), Blank.View("cupboard-view"));
        var (opener, doors) = (cupboard.Collectable(BottleOpener, Blank.Part("bottle-opener")).Hidden(), cupboard.Part(Blank.Part("cupboard-doors", 200, 200, 860, 400)));
        StepsIn(18, cupboard).Click(doors).Hides(doors).Shows(opener);
        ZoomShot(20, kitchen.Area("bottle crate", 1050, 660, 150, 150), Blank.View("crate-view")).Collectable(WaterBottle, Blank.Part("water-bottle"));
        var bottle = Container(4, WaterBottle, Blank.View("bottle-panel"));
        var uncap = StepsIn(21, bottle);
        uncap.Drop(BottleOpener, Blank.Part("crown-cap", 300, 50, 660, 700)).Says(Line(30)).Shows(Empties(WaterBottle, bottle.Collectable(Water, Blank.Part("water")).Hidden()));

        ZoomShot(33, kitchen.Area("bowls on the shelf", 510, 260, 200, 130), Blank.View("bowls-view"));
        AtFridge();
        Mixer();
        Computer();
    }

    /// <summary>It sounds like a ship and smells like Sunday.</summary>
    private void Mixer()
    {
        var mixer = ZoomShot(19, kitchen.Area("mixer", 790, 480, 220, 230), Blank.View("mixer-view"));
        var cook = StepsIn(19, mixer, inOrder: true);
        var pot = mixer.Spot("pot", 100, 50, 860, 760);
        foreach (var (i, item) in new[] { Whisk, Bowl, Pulp, Oats, Water }.Index())
            cook.Drop(item, pot).Says(Line(31 + i)).Shows(mixer.Part(Blank.Part($"mixer-with-{item}", 100 + i * 160, 650, 120, 120)).Hidden());
        var start = mixer.Part(Blank.Part("start", 1000, 600)).Hidden();
        cook.Steps[^1].Shows(start);
        cook.Click(start).Hides(start).Shows(mixer.Collectable(Porridge, Blank.Part("porridge")).Hidden()).Started.Says(Line(36));
    }

    /// <summary>It wants to know who works here. Later it wakes the houses.</summary>
    private void Computer()
    {
        ZoomShot(17, kitchen.Area("flour on the floor", 760, 800, 280, 150), Blank.View("flour-view"));
        kitchen.Area("plan of the houses", 1290, 330, 260, 260).Says(Line(41));
        var screen = ZoomShot(30, kitchen.Area("computer", 1290, 330, 260, 260), Blank.View("computer-view"));
        var (red, green) = (screen.Group("no signal"), screen.Group("signal"));
        green.Hidden();
        Step(17, 2).Hides(red).Shows(green);
        var noSignal = red.Part(Blank.Part("no-signal", 300, 200, 660, 400)).Says(Line(65)).Hidden();
        var houses = green.Group("plan of the houses");
        houses.Hidden();
        var gorilla = houses.Part(Blank.Part("gorilla-on-the-plan", 300, 200, 660, 400));
        signIn = Lock(2, screen, new SignInKeypad(), tips: 4, script.ComputersolvingCompleted);
        breakfast = Lock(3, screen, new BreakfastKeypad(), tips: 6, script.afterCompletedThreedigitsolving);
        breakfast.Hidden();
        StepsIn(37, houses).Click(gorilla).Hides(gorilla).Shows(breakfast).Started.Says(Line(40));
        screen.Greets(Line(66), of: signIn).Greets(Line(65), of: red).Greets(Line(40), of: breakfast);
        script.SignedIn.Hides(signIn).Shows(noSignal, houses);
    }
}
