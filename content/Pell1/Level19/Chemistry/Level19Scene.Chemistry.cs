using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

// Chemistry: a clock that feeds twelve, four tubes in the light of a street lamp, and a goose who steers.
public sealed partial class Level19Scene
{
    private Puzzle feeding = null!;
    private Solving corks = null!;

    private void Chemistry()
    {
        chemistry.Way("back to the store", store, 150, 190, 130, 610);
        chemistry.Area("x-ray", 694, 462, 124, 92).Says(Line(71), "Pell_L19_DoItAgain");
        chemistry.Area("tubes on the sill", 390, 312, 276, 112).Says(Line(74), "Pell_L19_FourthNote").Sounds(ChemistrySounds.ThreeNotes);
        Steam(chemistry, 1424, 610, 90, 90);        // somebody large breathes out
        AtBlackboard();
        chemistry.Collectable(Pole, ChemistryRoom.Pole);
        chemistry.Collectable(Wrench, ChemistryRoom.Wrench);
        AtSink();
        AtFeedingClock();
        AtTubeRack();
        AtFumeHood();
        AtGoose();
        AtPressureDoor();
    }
}
