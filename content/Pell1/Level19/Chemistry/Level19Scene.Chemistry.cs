using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// Chemistry: a clock that feeds twelve, four tubes in the light of a street lamp, and a goose who steers.
public sealed partial class Level19Scene
{
    private Puzzle feeding = null!;
    private Solving corks = null!;

    private void Chemistry()
    {
        chemistry.Way("back to the store", store, 200, 320, 130, 520);
        chemistry.Area("x-ray", 560, 430, 150, 130).Says(Line(71));
        chemistry.Area("tubes on the sill", 430, 570, 180, 60).Says(Line(74));
        Look(29, chemistry.Area("blackboard", 470, 180, 270, 200)).Greets(Line(13)).Opened.Calls(script.Seen, 80);
        Holds(30, chemistry.Area("window pole", 360, 190, 70, 400), Pole);
        chemistry.Collectable(Wrench, Blank.Part("wrench", 1300, 640, 60, 130));
        Covered(28, chemistry.Area("sink", 640, 640, 180, 130), Plug, sequence: 22, "sponge");

        var clock = Look(32, chemistry.Area("feeding clock", 780, 190, 220, 270));
        var clean = StepsIn(47, clock);
        var dial = clock.Part(Blank.Part("twelve-animals", 300, 200, 600, 500)).Hidden();
        StepsIn(20, clock).Automatic().Hides(dial).Shows(clock.Collectable(Buckle, Blank.Part("buckle")).Hidden());
        var dust = clock.Part(Blank.Part("felt-of-dust"));
        clean.Drop(Duster, dust).Says(Line(14)).Hides(dust).Shows(dial);
        feeding = Puzzle(3, dial, Blank.View("feeding-puzzle"), new FeedingBoard()).Tips("Pell_L19_Tip_Clock", "Pell_L19_Tip_Clock_2");
        feeding.Solved.Calls(script.Solve, "BG3 Puzzle Completed");

        var rack = Look(25, chemistry.Area("tube rack", 420, 640, 190, 130));
        foreach (var (i, cork) in new[] { "paw", "leaf", "feather", "fish" }.Index())
            rack.Part(Blank.Part($"{cork}-tube-filled-to-{TubeKeypad.Code[i]}", 200 + 220 * i, 300, 200, 400));
        var paper = rack.Part(Blank.Part("kitchen-paper", 180, 280, 900, 440));
        var lift = StepsIn(19, rack).Click(paper).Hides(paper);
        lift.Completed.Says(Line(15));
        lift.Started.Calls(script.See, "BG3 Chem solving clue Viewed");
        var hood = Look(27, chemistry.Area("fume hood", 1040, 190, 220, 380));
        corks = Lock(4, hood, new TubeKeypad(), StepsIn(18, hood).Automatic().Shows(hood.Collectable(Burner, Blank.Part("burner")).Hidden())).Lacks("Pell_L19_NoCode_Tubes");

        var goose = Look(31, chemistry.Area("goose at the wheel", 860, 600, 150, 220));
        StepsIn(25, goose).Drop(ToyWheel, Blank.Part("bony-wings")).Says(Line(16)).Shows(goose.Collectable(Handwheel, Blank.Part("handwheel", 700)).Hidden()).Completed.Says(Line(17));
        var toWashroom = chemistry.Way("to the washroom", washroom, 1480, 260, 230, 580).Hidden();
        var door = Look(24, chemistry.Area("pressure door", 1480, 260, 230, 580));
        var open = StepsIn(30, door, inOrder: true);
        open.Drop(OilCan, Blank.Part("dry-hinge", 300)).Says(Line(18));
        open.Drop(Handwheel, Blank.Part("bare-spindle", 700)).Says(Line(19)).SaysFirst(Line(18)).Refuses(Line(20), ToyWheel).Hides(door).Shows(toWashroom).ThenCloses();
    }
}
