using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private Puzzle hours = null!;

    /// <summary>The iron door keeps hours, and the clock has muddled them.</summary>
    private void AtClock()
    {
        var shut = mixing.Area("door that keeps hours", 1590, 300, 160, 540).Says(Line(42)).Refuses(Line(42));
        var toTest = mixing.Way("to the test room", test, 1590, 300, 160, 540).Hidden();
        var clock = ZoomShot(15, mixing.Area("clock", 380, 150, 170, 190), Blank.View("clock-view"));
        var strike = StepsIn(5, clock);
        var powder = clock.Collectable(GlowPowder, Blank.Part("glow-powder")).Hidden();
        var face = clock.Part(Blank.Part("muddled-hours", 700, 300)).Hidden();
        var hands = clock.Part(Blank.Part("hands", 900, 300)).Hidden();
        var cosy = clock.Part(Blank.Part("cosy", 200, 300));
        strike.Click(cosy).Hides(cosy).Shows(hands);
        strike.Click(hands).Hides(hands).Shows(face);
        strike.Automatic().Hides(face, shut).Shows(powder, toTest).Completed.Says(Line(58));

        hours = Puzzle(1, face, Blank.View("clock-puzzle"), new HoursBoard()).Tips("Pell_L13_Hint_Clock", "Pell_L13_Hint_Clock_2");
        hours.Says(hours.Manager.OnPuzzleOpened, "Pell_L13_Hint_Clock");
        hours.Solved.Calls(script.Puzzle1Completed);
    }
}
