using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Puzzle cargo = null!;

    /// <summary>A plan that lacks a crate. Behind it hang the rockets.</summary>
    private void AtStowagePlan()
    {
        var plan = ZoomShot(26, hold.Area("stowage plan", 780, 320, 260, 250), Blank.View("plan-view"));
        var crates = plan.Part(Blank.Part("four-crates", 300)).Hidden();
        StepsIn(11, plan).Drop(ToyCrate, Blank.Part("empty-corner", 700)).Says(Line(30)).Shows(crates);
        cargo = Puzzle(2, crates, Blank.View("cargo-puzzle"), new CargoBoard()).Tips("Pell_L15_Hint_Crates", "Pell_L15_Hint_Crates_2");
        cargo.Says(cargo.Manager.OnPuzzleOpened, Line(33));
        cargo.Solved.Calls(script.OnPuzzle2BG3Completed);

        var rack = ZoomShot(22, hold.Area("rocket rack", 780, 320, 260, 250).Hidden(), Blank.View("rack-view"));
        var free = StepsIn(12, rack);
        free.Automatic().Hides(plan).Shows(rack);
        free.Drop(SquareKey, Blank.Part("square-pin")).Says(Line(31)).Shows(rack.Collectable(Rocket, Blank.Part("rocket", 900)).Hidden());
    }
}
