using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

// The boiler hut: it shares a chimney with the house, and a closet with a fitter who talked to doors.
public sealed partial class Level16Scene
{
    private Puzzle tiles = null!;
    private Solving tracks = null!, border = null!;

    private void BoilerHut()
    {
        hut.Way("back to the ice", front, 200, 480, 170, 400);
        var window = ZoomShot(8, hut.Area("frosted window", 220, 240, 180, 180), Blank.View("frost-view"));
        var scrape = StepsIn(10, window);
        var frost = window.Part(Blank.Part("frost"));
        scrape.Drop(Scraper, frost).Says(Line(9)).Refuses(Line(58), IcePick).Hides(frost).Started.Calls(script.Bg2NumClueViewed);

        var locker = ZoomShot(12, hut.Area("locker", 410, 480, 130, 330), Blank.View("locker-view"));
        var animals = new TracksKeypad();
        tracks = Lock(0, locker, animals, StepsIn(9, locker).Automatic().Shows(locker.Collectable(IcePick, Blank.Part("ice-pick")).Hidden())).Lacks("Pell_L16_NoCode_Tracks");
        script.bg2NumSol = animals.Board;

        Holds(17, hut.Area("soup pot", 880, 560, 130, 110), OvenGlove);
        var grate = ZoomShot(16, hut.Area("grate", 900, 850, 200, 110), Blank.View("grate-view"));
        StepsIn(20, grate).Drop(Magnet, Blank.Part("bars")).Says(Line(13)).Shows(grate.Collectable(Pedal, Blank.Part("pedal", 300)).Hidden());

        var boiler = ZoomShot(9, hut.Area("boiler", 570, 230, 290, 560), Blank.View("boiler-view"));
        var flap = StepsIn(5, boiler, inOrder: true);
        var chain = boiler.Part(Blank.Part("flap-chain", 300));
        boiler.Greets(Line(59), of: chain);
        flap.Click(chain).Hides(chain);
        flap.Drop(OvenGlove, Blank.Part("flap-handle")).Says(Line(10)).SaysFirst(Line(62));
        var wedge = flap.Drop(LongJohns, Blank.Part("flap-gap", 700)).Says(Line(11)).SaysFirst(Line(62)).ThenCloses(1);
        wedge.TellsOf(front, Line(12)).Started.Calls(script.Bg1AccessBg3Smoke);
        Closet();
    }

    private void Closet()
    {
        var closet = hut.Group("open closet");
        closet.Hidden();
        var doors = hut.Area("closet doors", 1120, 210, 560, 600);
        StepsOn(8, hut.Group("closet folds open")).Automatic().Hides(doors).Shows(closet);
        tiles = Puzzle(1, doors, Blank.View("tiles-puzzle"), new TilesBoard()).Tips("Pell_L16_Tip_Tiles", "Pell_L16_Tip_Tiles_2").AgainstTheClock(150, script.PuzzleTimerAsked);
        tiles.Solved.Calls(script.Solve, "L16Puzzle1Save");
        script.PuzzleChallengeScript = tiles.Limits;

        ZoomShot(5, closet.Area("parka", 1140, 240, 130, 250), Blank.View("parka-view")).Greets(Line(14)).Collectable(GuestCard, Blank.Part("guest-card"), uses: 2);
        var toolbox = ZoomShot(11, closet.Area("tool box", 1130, 640, 180, 140), Blank.View("toolbox-view"));
        var triangles = new BorderKeypad();
        border = Lock(1, toolbox, triangles, StepsIn(6, toolbox).Automatic().Shows(toolbox.Collectable(Regulator, Blank.Part("regulator")).Hidden()));
        script.bg2TriSol = triangles.Board;

        var bicycle = ZoomShot(14, closet.Area("bicycle", 1360, 380, 270, 400), Blank.View("bicycle-view")).Greets(Line(60));
        var charge = StepsIn(11, bicycle);
        var box = bicycle.Collectable(Box, Blank.Part("fitters-box", 900), uses: 2).Hidden();
        var pedals = Once(bicycle,
            charge.Drop(Battery, Blank.Part("battery-place", 100)).Says(Line(15)),
            charge.Drop(Regulator, Blank.Part("regulator-place", 300)).Says(Line(16)),
            charge.Drop(Pedal, Blank.Part("axle")).Says(Line(17))).Part(Blank.Part("two-pedals"));
        var ride = charge.Click(pedals).Hides(pedals).Shows(box);
        ride.Started.Says(Line(18));
        box.Taken.Says(Line(63));
    }
}
