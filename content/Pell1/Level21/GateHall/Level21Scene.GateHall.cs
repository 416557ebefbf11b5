using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The gate hall: soap on a wall of soot, and three gears that serve elsewhere.
public sealed partial class Level21Scene
{
    private Puzzle tiles = null!;
    private Solving gears = null!;

    private void GateHall()
    {
        gateHall.Way("back to the guardroom from the gate", guardroom, 200, 320, 150, 520);
        gateHall.Area("socks on a line", 1010, 200, 90, 120).Says(Line(31));

        var soup = ZoomShot(20, gateHall.Area("soup table", 380, 650, 230, 200), Blank.View("soup-view")).Refuses("Pell_L21_Wrong_2", SoapBalls);
        var lift = StepsIn(15, soup);
        Uncovers(lift, soup, Blank.Part("soup-pot"), soup.Collectable(SmallGear, Blank.Part("small-gear")).Hidden()).Started.Says(Line(36));
        gateHall.Collectable(SunGear, Blank.Part("sun-on-the-wall", 640, 230, 110, 110)).Taken.Says(Line(37));

        var barometer = ZoomShot(21, gateHall.Area("barometer", 470, 330, 120, 200), Blank.View("barometer-view")).Greets(Line(38));
        var open = StepsIn(16, barometer);
        Uncovers(open, barometer, Blank.Part("barometer-glass"), barometer.Collectable(TapWheel, Blank.Part("wheel-of-a-tap")).Hidden());

        ZoomShot(22, gateHall.Area("washing line", 780, 200, 220, 130), Blank.View("washing-view")).Collectable(SoapTin, Blank.Part("soap-tin"));
        var tin = Container(3, SoapTin, Blank.View("soap-tin-panel"));
        var unlid = StepsIn(29, tin);
        Uncovers(unlid, tin, Blank.Part("lid"), Empties(SoapTin, tin.Collectable(SoapBalls, Blank.Part("soap-balls")).Hidden()));
        SootyWall();
        Windlass();
    }

    private void SootyWall()
    {
        var wall = ZoomShot(24, gateHall.Area("tile wall", 830, 380, 250, 270), Blank.View("tile-wall-view"));
        var hatch = StepsIn(14, wall);
        var gear = wall.Collectable(LargeGear, Blank.Part("large-gear")).Hidden();
        var wet = wall.Part(Blank.Part("wet-tiles", 300, 100, 650, 650)).Hidden();
        var dry = wall.Part(Blank.Part("sooty-tiles", 300, 100, 650, 650)).Says(Line(26));
        hatch.Automatic().Hides(wet).Shows(gear).Started.Says(Line(42));
        tiles = Puzzle(2, wet, Blank.View("tiles-ground"), new SoapBoard()).Tips("Pell_L21_Hint_Tiles", "Pell_L21_Hint_Tiles_2");
        tiles.Says(tiles.Manager.OnPuzzleOpened, "Pell_L21_Hint_Tiles");
        tiles.Solved.Calls(script.Puzzle2_Skip);

        var trough = ZoomShot(23, gateHall.Area("trough", 820, 690, 270, 150), Blank.View("trough-view"));
        var wash = StepsIn(17, trough, inOrder: true);
        var tap = trough.Part(Blank.Part("tap", 800, 200)).Hidden();
        wash.Drop(SoapBalls, Blank.Part("sieve", 300, 400)).Says(Line(26));
        wash.Drop(TapWheel, Blank.Part("stem", 800, 200)).Says(Line(39)).SaysFirst(Line(26)).Shows(tap);
        wash.Click(tap).Hides(tap, trough, dry).Shows(wet).ThenCloses(1).Started.Says(Line(60));
    }

    private void Windlass()
    {
        var windlass = ZoomShot(29, gateHall.Area("windlass", 1140, 520, 210, 330), Blank.View("windlass-view"));
        var (pegs, turn) = (StepsIn(18, windlass), StepsIn(20, windlass));
        var crank = windlass.Part(Blank.Part("crank", 900)).Hidden();
        pegs.Drop(SmallGear, Blank.Part("small-peg", 150, 650)).Says(Line(41)).Started.Calls(script.Solvingpiece_one_drag);
        pegs.Drop(SunGear, Blank.Part("middle-peg", 500, 650)).Says(Line(41)).Started.Calls(script.Solvingpiece_two_drag);
        pegs.Drop(LargeGear, Blank.Part("large-peg", 850, 650)).Says(Line(41)).Started.Calls(script.Solvingpiece_three_drag);
        gears = Riddle(4, windlass, new GearsBoard(), tips: 4);
        gears.Hidden();
        gears.Manager.CanShowSolvingCanvas = true;
        gears.Solved.Calls(script.afterCompletedMechanismSolving);
        script.GearCase = gears.Object;

        turn.Automatic().Shows(crank);
        threshold = gateHall.Area("threshold", 1400, 240, 210, 620).Hidden();
        threshold.Clicked.Calls(script.ShowDynamicPopUp);
        turn.Click(crank).Hides(crank, windlass).Shows(threshold).ThenCloses(1).Started.Says(Line(35));
    }

    private void GateHallItems()
    {
        Item(TapWheel, Blank.Icon("TapWheel"));
        Item(SoapTin, Blank.Icon("SoapTin"));
        Item(SoapBalls, Blank.Icon("SoapBalls"));
        Item(SmallGear, Blank.Icon("SmallGear"));
        Item(SunGear, Blank.Icon("SunGear"));
        Item(LargeGear, Blank.Icon("LargeGear"));
        Item(Scissors, Blank.Icon("Scissors"));
    }
}
