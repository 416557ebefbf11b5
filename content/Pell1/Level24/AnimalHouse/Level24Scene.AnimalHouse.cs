using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// The animal house: a lever that opens every collar, and three apologies.
public sealed partial class Level24Scene
{
    private Solving collars = null!, stripes = null!;

    private void AnimalHouse()
    {
        animalHouse.Way("back to Father's room", fathersRoom, 200, 340, 140, 520);
        script.afterVelmiraDadReleased.Shows(animalHouse.Part(Blank.Part("father-and-dorric", 1240, 380, 330, 480)).Talks().Says(Line(65), Line(67)).Refuses(Line(65)).Hidden());

        var machine = ZoomShot(55, animalHouse.Area("collar machine", 360, 400, 230, 440), Blank.View("collar-machine-view"));
        var pull = StepsIn(33, machine);
        var lever = machine.Part(Blank.Part("lever", 900, 200, 120, 400)).Hidden();
        var signs = new CollarsKeypad();
        collars = Riddle(9, machine, signs).Tips(17, 9).Lacks("Pell_L24_NoSigns");
        signs.Board.OnCompleted.Calls(script.BG6_SolvingOneCompleted);
        script.bg6_SolvingOneManager = signs.Board;
        pull.Automatic().Hides(collars).Shows(lever);
        var click = pull.Click(lever).Hides(machine).ThenCloses().Started;
        click.Calls(script.AfterDorricRelease);
        click.Says(Line(64));
        collars.Hidden();
        var dark = machine.Area("dark bells", 100, 50, 1060, 760).Says(Line(38)).Refuses(Line(38));
        collarsOn.Hides(dark).Shows(collars);

        RoundGate();
    }

    private void RoundGate()
    {
        var gate = ZoomShot(56, animalHouse.Area("round gate", 680, 210, 500, 630), Blank.View("round-gate-view"));
        var (flap, fill, roll) = (StepsIn(34, gate), StepsIn(28, gate), StepsIn(39, gate));
        var colours = new StripesKeypad();
        stripes = Riddle(8, gate, colours).Tips(16, 10).Lacks("Pell_L24_NoStripes");
        colours.Board.OnCompleted.Calls(script.BG6_SolvingTwoCompleted);
        script.bg6_SolvingTwoManager = colours.Board;
        flap.Automatic().Hides(stripes);
        fill.Drop(Battery, Blank.Part("battery-socket", 300)).Later().Says(Line(30)).SaysFirst(Line(39)).Started.Calls(script.BG6_OnBatterSet);
        fill.Drop(Board, Blank.Part("board-socket", 700)).Later().Says(Line(31)).SaysFirst(Line(39)).Started.Calls(script.BG6_OnProccessorSet);

        var animals = ZoomShot(46, animalHouse.Area("behind the gate", 680, 210, 500, 630).Hidden(), Blank.View("animals-view"));
        roll.Automatic().Hides(gate).Shows(animals).ThenCloses();
        var faces = animals.Group("three faces");
        faces.Hidden();
        var sit = StepsIn(29, animals);
        var floor = animals.Part(Blank.Part("straw", 200, 600, 860, 200));
        sit.Click(floor).Hides(floor).Shows(faces).Started.Says(Line(32));
        Gorilla(faces);
        Octopus(faces);
        Bird(faces);
        foreach (var (drop, marker) in new[] { (GorillaDrop, "Gorilla Blood Sample"), (OctopusDrop, "Octopus Blood Sample"), (BirdDrop, "Bird Blood Sample") })
            Piece(drop).Taken.Calls(script.BG6AnimalBloodCounts, marker);
        script.AfterAnimalBloodCollected.Hides(animals).Shows(animalHouse.Part(Blank.Part("three-animals-asleep", 680, 210, 500, 630)).Hidden());
    }

    private void Gorilla(Place faces)
    {
        var view = ZoomShot(47, faces.Area("gorilla", 160, 260, 330, 460), Blank.View("gorilla-view")).Greets(Line(33)).Refuses("Pell_L24_Wrong_4", Salt);
        var ask = StepsIn(30, view, inOrder: true);
        ask.Drop(NightLight, Blank.Part("dark-wall", 200, 200)).Says(Line(33));
        ask.Drop(Vial, Blank.Part("finger")).Says(Line(34), Line(68)).SaysFirst(Line(33));
        ask.Drop(Plasters, Blank.Part("finger-again")).Says(Line(35)).Shows(view.Collectable(GorillaDrop, Blank.Part("gorillas-drop", 800, 600)).Hidden());
    }

    private void Octopus(Place faces)
    {
        var view = ZoomShot(48, faces.Area("octopus", 500, 380, 330, 380), Blank.View("octopus-view")).Greets(Line(36));
        var ask = StepsIn(31, view, inOrder: true);
        var curtain = view.Part(Blank.Part("shower-curtain", 900, 100, 200, 400)).Hidden();
        ask.Drop(Jug, Blank.Part("tub", 300, 500)).Says(Line(36)).Shows(curtain);
        ask.Click(curtain).Hides(curtain);
        ask.Drop(Vial, Blank.Part("one-arm")).Says(Line(34), Line(68)).SaysFirst("Pell_L24_Wrong_2");
        ask.Drop(Plasters, Blank.Part("eight-arms")).Says(Line(37)).Shows(view.Collectable(OctopusDrop, Blank.Part("octopuss-drop", 800, 600)).Hidden());
    }

    /// <summary>He knows three notes, and waits for somebody who hums the fourth.</summary>
    private void Bird(Place faces)
    {
        var view = ZoomShot(49, faces.Area("bird", 890, 180, 260, 420), Blank.View("bird-view")).Refuses("Pell_L24_Wrong_0", NightLight);
        var ask = StepsIn(32, view, inOrder: true);
        view.Area("nobody hums", 100, 100, 250, 700).Says(Line(40));
        var father = view.Part(Blank.Part("father", 100, 100, 250, 700)).Hidden();
        script.afterVelmiraDadReleased.Shows(father);
        ask.Click(father);
        ask.Drop(Vial, Blank.Part("foot")).Says(Line(34), Line(68)).SaysFirst(Line(40)).Shows(view.Collectable(BirdDrop, Blank.Part("birds-drop", 800, 600)).Hidden());
    }

    private void AnimalHouseItems()
    {
        Item(GorillaDrop, Blank.Icon("GorillaDrop"));
        Item(OctopusDrop, Blank.Icon("OctopusDrop"));
        Item(BirdDrop, Blank.Icon("BirdDrop"));
    }
}
