using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level04;

// The lift hall: a liftboy who has run down, and one lift with seven gates.
public sealed partial class Level04Scene
{
    private Solving gates = null!;

    private void Lifts()
    {
        LeadsOn(lifts.Way("back to the reception", reception, 200, 300, 200, 570), 90).Sounds(HouseSounds.DoorOpen);
        TapDecoration(lifts.Area("palm", 620, 230, 460, 270).Refuses("Pell_L4_Palm"), ShakeEffect.ShakeScale, HouseSounds.Cloth);
        lifts.Area("glass of the shaft", 1280, 0, 320, 236).Says("Pell_L4_Glass");
        Dust(lifts, 900, 120, 700, 760);
        AtSofa();
        AtClock();
        AtLiftboy();
        AtLift();
    }
}
