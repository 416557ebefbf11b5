/*
 * Lays out the bedroom: places that only answer with a line come first, then the door down to
 * breakfast, then one At method for each station with its own close-up. The stations share state
 * through fields and the script. toBreakfast must be assigned before AtSmallTable runs, because
 * that method passes it on as the thing to show once the washed cup is taken.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level10;

// Coffee first: a number, a polite voice, a red cup.
public sealed partial class Level10Scene
{
    private Thing toBreakfast = null!;
    private Solving telephone = null!;

    private void Bedroom()
    {
        bedroom.Area("carpet", 290, 896, 1250, 122).Says("Pell_L10_Carpet");
        bedroom.Area("curtains", 1023, 84, 370, 516).Says("Pell_L10_Curtains");
        bedroom.Area("lower bedside drawer", 928, 718, 166, 72).Says("Pell_L10_LowerDrawer");
        bedroom.Area("bed", 500, 385, 430, 300).Says(Line(7));
        bedroom.Area("rose lamp", 1034, 440, 90, 172).Sounds(InterfaceSounds.SwitchUp).Says("Pell_L10_Lamp");
        bedroom.Area("suitcase", 558, 776, 250, 152).Says(Line(8));
        bedroom.Area("wet window", 1110, 150, 230, 290).Says(Line(9));
        bedroom.Area("Button on the wardrobe", 444, 165, 120, 130).Talks().Says(Line(10));
        bedroom.Area("wardrobe", 440, 300, 154, 380).Says("Pell_L10_Wardrobe");
        bedroom.Area("chest of drawers", 1377, 592, 222, 195).Says("Pell_L10_Chest");
        bedroom.Area("armchair", 1102, 615, 203, 225).Says("Pell_L10_Armchair");
        bedroom.Area("round table", 1305, 728, 130, 120).Says("Pell_L10_RoundTable").Refuses("Pell_L10_CupIsEmpty", RedCup);
        bedroom.Area("mirror", 195, 262, 66, 190).Says("Pell_L10_Mirror");
        bedroom.Area("shut door", 1684, 200, 148, 660).Says(Line(2));
        // Hidden at first, on the same rectangle as "shut door" and as the area in AtSmallTable
        // that waits for the cup. A change to the door's place has to be made in all three.
        toBreakfast = LeadsOn(bedroom.Way("down to breakfast", breakfast, 1684, 200, 148, 660), -90).Hidden();
        toBreakfast.Sounds(HouseSounds.DoorOpen).Clicked.Calls(script.BG2_DialoguePanelOn);
        Dust(bedroom, 600, 300, 800, 600);

        AtWashstand();
        AtTelephone();
        AtReceiver();
        AtTrolley();
        AtCoffeeMachine();
        AtSmallTable();
    }
}
