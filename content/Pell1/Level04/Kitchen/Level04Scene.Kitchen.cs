using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

// The kitchen passage: the cook's mother, six orders, a leak, and the way up for soup.
public sealed partial class Level04Scene
{
    private Thing apron = null!, orders = null!, mainSwitch = null!;
    private Puzzle shafts = null!;

    private void Kitchen()
    {
        LeadsOn(kitchen.Way("back to the lift", lifts, 160, 262, 164, 620), 90).Sounds(HotelSounds.Whirr);
        kitchen.Area("stove", 1756, 590, 164, 300).Says("Pell_L4_Stove");
        kitchen.Area("dough", 200, 880, 560, 150).Says("Pell_L4_Dough");
        AtCooksMother();
        AtLadder();
        AtSink();
        AtPipe();
        AtDumbWaiter();
    }
}
