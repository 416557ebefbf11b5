using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// The laboratory: one drop of tea, and a flask that lacks three more.
public sealed partial class Level24Scene
{
    private Thing shelves = null!;

    /// <summary>The computer's second page switches it on.</summary>
    private Step collarsOn = null!;

    private void Laboratory()
    {
        laboratory.Way("back to the corridor", corridor, 200, 340, 140, 520);
        laboratory.Area("soup flap", 1490, 280, 210, 560).Says(Line(17));
        laboratory.Area("Inspector", 1290, 400, 100, 80).Talks().Says(Line(56));
        ZoomShot(25, laboratory.Area("tea shelf", 370, 210, 200, 190), Blank.View("tea-shelf-view")).Collectable(Strainer, Blank.Part("strainer"));

        shelves = laboratory.Area("tall cupboard", 370, 480, 220, 390);
        var search = Search(1, "HiddenGameCompletedBG4", shelves, Blank.Room("three-glass-shelves"));
        search.Group(Finds(300, "ScissorCollectHG", "BreakerDCHG", "GlassJarHG", "FlaskHG", "TesttuoeHG"));
        search.Group(Finds(600, "InjectionHG", "ThermometerHG", "SpoonHG", "ScalapleHg", "magnumHG"));
        search.Named("Pell_L24_Find_");
        search.Completed.Calls(script.HiddenGameplayComplete);
        (script.BG4HiddenGameManager, script.HiddenGameBTN) = (search.Manager, shelves.Object);

        var computer = ZoomShot(27, laboratory.Area("computer", 1240, 480, 190, 190), Blank.View("computer-view"));
        var read = StepsIn(18, computer);
        computer.Part(Blank.Part("recipe", 300, 150, 660, 500)).Says(Line(5));
        var screen = computer.Part(Blank.Part("dark-screen", 300, 150, 660, 500));
        var plan = Late(computer);
        read.Click(screen).Hides(screen).Started.Says(Line(5));
        var off = plan.Part(Blank.Part("collars-off", 700, 600));
        collarsOn = read.Click(off).Hides(off);
        collarsOn.Started.Says(Line(26));

        Kettle();
        Ring();
        var toFather = laboratory.Way("into Father's room", fathersRoom, 1490, 280, 210, 560).Hidden();
        toFather.Clicked.Calls(script.VelmiraInBg5);
        var door = ZoomShot(28, Late(laboratory).Area("grey door", 1490, 280, 210, 560), Blank.View("grey-door-view"));
        StepsIn(16, door).Drop(Handle, Blank.Part("square-hole")).Says(Line(24)).Hides(door).Shows(toFather).ThenCloses();
    }

    private static (Painting, Painting, string)[] Finds(int y, params string[] markers) =>
        [.. markers.Select((marker, i) => (Blank.Part(marker, 400 + i * 200, y, 90, 90), Blank.Icon(marker), marker))];

    /// <summary>Dorric brews tea from a used plaster. Velmira finds the kettle lukewarm.</summary>
    private void Kettle()
    {
        var bench = ZoomShot(23, laboratory.Area("kettle", 650, 500, 300, 250), Blank.View("kettle-view"));
        var things = bench.Group("tea for nobody");
        var brew = StepsIn(19, things, inOrder: true);
        var (kettle, burner, cup) = (things.Spot("kettle", 300, 300, 200, 200), things.Spot("burner", 300, 520, 200, 150), things.Spot("cup", 800, 400, 200, 200));
        var whistling = things.Part(Blank.Part("whistling-kettle", 300, 250, 200, 200)).Says(Line(8)).Hidden();
        var pour = things.Area("pour", 300, 250, 200, 200).Hidden();
        var glass = things.Part(Blank.Part("sand-glass", 1050, 300, 120, 250)).Hidden();
        brew.Drop(Water, kettle).Says(Line(6));
        brew.Drop(Matches, burner).Says(Line(7)).Shows(whistling);
        brew.Drop(Strainer, cup).Says(Line(8));
        brew.Drop(Plaster, cup).Says(Line(9)).Shows(pour);
        brew.Click(pour).Hides(pour, whistling).Shows(glass);
        brew.Click(glass).Hides(glass).Shows(bench.Collectable(TeaDrop, Blank.Part("tea-drop", 800, 600)).Hidden());

        var late = Late(bench);
        StepsIn(7, late).Drop(Salt, late.Spot("lukewarm water", 300, 300, 200, 200)).Says(Line(20)).Shows(late.Collectable(Jug, Blank.Part("jug-of-sea", 800)).Hidden());
        script.AfterMaltraveBloodGet.Hides(things);
    }

    private void Ring()
    {
        var ring = ZoomShot(24, laboratory.Area("ring", 1000, 430, 190, 310), Blank.View("ring-view"));
        var stand = ring.Group("stirring");
        var mix = StepsIn(20, stand, inOrder: true);
        var rod = stand.Part(Blank.Part("glass-rod", 750, 300, 100, 300)).Hidden();
        mix.Drop(Base, stand.Spot("empty ring", 400, 200, 300, 300)).Says(Line(10));
        mix.Drop(TeaDrop, stand.Spot("neck of the flask", 400, 100, 300, 100)).Says(Line(11)).SaysFirst(Line(10)).Shows(rod);
        mix.Click(rod).Hides(rod).Started.Calls(script.BG4_OnCompleteSolutionMaking);
        script.AfterMaltraveBloodGet.Hides(stand);

        // Three drops, whichever comes first: each shows a part of the way to the light.
        var late = Late(ring);
        var fill = StepsIn(8, late);
        var neck = late.Spot("neck of the cloudy flask", 400, 100, 300, 100);
        var one = late.Group("one drop");
        var two = one.Group("and another");
        var light = two.Part(Blank.Part("flask-to-hold-up", 400, 200, 300, 400));
        foreach (var (drop, part) in new (int, Thing)[] { (GorillaDrop, one), (OctopusDrop, two), (BirdDrop, light) })
            fill.Drop(drop, neck).Says(Line(21)).Refuses("Pell_L24_Wrong_1", Plasters).Shows(part.Hidden());
        var held = fill.Click(light).Hides(light).Started;
        held.Calls(script.ShowTaskThreeCompleted);
        held.Says(Line(22));
    }

    private void LaboratoryItems()
    {
        Item(Strainer, Blank.Icon("Strainer"));
        Item(TeaDrop, Blank.Icon("TeaDrop"));
        Item(Jug, Blank.Icon("Jug"));
        Item(Base, Blank.Icon("Base"));
    }
}
