/*
 * Sets up what can be touched in the kitchen passage: first the way back and the things that
 * merely speak or sound, then one method for each larger task.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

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
        kitchen.Area("milk", 226, 798, 84, 150).Says("Pell_L4_Milk");
        kitchen.Area("eggs", 672, 914, 116, 86).Says("Pell_L4_Eggs");
        kitchen.Area("onion", 890, 912, 90, 100).Says("Pell_L4_Onion");
        kitchen.Area("coffee mill", 1082, 806, 140, 172).Sounds(HouseSounds.GearTurns).Says("Pell_L4_Mill");
        kitchen.Area("jars on the shelf", 945, 545, 75, 85).Says("Pell_L4_SpiceJars");
        // AtLadder must come before AtPipe, because it creates zoom shot 17, which AtPipe then
        // takes up and fills with its steps.
        AtCooksMother();
        AtLadder();
        AtSink();
        AtPipe();
        AtDumbWaiter();
    }
}
