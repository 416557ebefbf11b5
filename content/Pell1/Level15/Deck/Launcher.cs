using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Two locks, two lamps, and one polite rocket.</summary>
    private void AtLauncher()
    {
        var launcher = ZoomShot(5, deck.Area("launcher", 960, 420, 260, 330), Blank.View("launcher-view"));
        var launch = StepsIn(4, launcher);
        var barrel = launcher.Over(Blank.Part("barrel", 400)).Hidden();
        var lid = launcher.Part(Blank.Part("lid", 400));
        var cord = launcher.Part(Blank.Part("pull-cord", 900)).Hidden();
        launcher.Greets(Line(12), of: lid);
        launch.Automatic().Hides(lid).Shows(barrel).Completed.Says(Line(11));
        launch.Drop(Rocket, barrel).Says(Line(11)).SaysFirst(Line(12)).Shows(cord);
        launch.Click(cord).Hides(cord, launcher).ThenCloses().Started.Calls(script.OnMissileLaunched);
    }
}
