using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

// Two ways to talk to the last door: a bare winch, and a bed warmer.
public sealed partial class Level16Scene
{
    private Solving gears = null!;

    private void Winch(List<SceneObject> way, ZoomShot door, Thing free)
    {
        Covered(38, OnWay(way, laboratory, "crate", 690, 820, 170, 120, line: 70), Chain, sequence: 37, "straw");

        var box = ZoomShot(40, OnWay(way, laboratory, "gear box", 900, 820, 170, 120, line: 71), Blank.View("gear-box-view"));
        var weather = new WeatherKeypad();
        gears = Lock(5, box, weather, StepsIn(22, box).Automatic().Shows(box.Collectable(Gear, Blank.Part("gear")).Hidden())).Lacks("Pell_L16_NoCode_Weather");
        script.bg6NumSol = weather.Board;

        var winch = ZoomShot(39, OnWay(way, laboratory, "winch", 1110, 650, 120, 220, line: 49), Blank.View("winch-view"));
        var build = StepsIn(27, winch, inOrder: true);
        build.Drop(Chain, Blank.Part("drum", 100)).Says(Line(49));
        build.Drop(Gear, Blank.Part("shaft", 300)).Says(Line(50));
        build.Drop(Bolt, Blank.Part("hole")).Says(Line(51));
        build.Drop(Crank, Blank.Part("square", 700)).Says(Line(72)).Hides(winch, door).Shows(free).ThenCloses(1).TellsOf(store, Line(53));
    }

    private void BedWarmer(List<SceneObject> way)
    {
        Holds(45, OnWay(way, laboratory, "two blankets", 1480, 420, 240, 130, line: 43), ColdGlove).Taken.Says(Line(73));
        var stove = ZoomShot(41, OnWay(way, laboratory, "tiled stove", 1110, 260, 110, 180, line: 74), Blank.View("stove-view"));
        StepsIn(38, stove).Drop(ColdGlove, Blank.Part("warm-tiles")).Says(Line(74)).Shows(stove.Collectable(WarmGlove, Blank.Part("warm-glove", 700)).Hidden());
    }
}
