/*
 * Wires the platform by the cable car: its wind, the ways to gate and inn, what simple places
 * answer, and then one method for each larger place. PlatformItems runs earlier in Build, before
 * the backgrounds exist, so it registers items only.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

// The cable car: seven delivery notes, and a burglar without his coffee.
public sealed partial class Level23Scene
{
    private void Platform()
    {
        Air(platform, AirSounds.Wind, 0.6f);
        platform.Area(PlatformRoom.Queue).Says("Pell_L23_Queue");
        platform.Way("to the forest gate", gate, 165, 560, 130, 420);
        platform.Way("to the inn", inn, 1590, 380, 180, 500);
        platform.Area("lit window", PlatformRoom.Window).Says(Line(61));
        // Two areas on the same spot. Once the wheel turns, the cabin that answers and refuses
        // gives way to the swaying one, hidden until then.
        wheelTurns.Hides(platform.Area(PlatformRoom.Cabin).Says("Pell_L23_Cabin").Refuses("Pell_L23_Cabin")).Shows(platform.Area("swaying cabin", PlatformRoom.Cabin.Area).Says("Pell_L23_CabinSways").Hidden());
        platform.Area(PlatformRoom.Suitcase).Says("Pell_L23_Suitcase");
        AtDeliveryNotes();
        AtGreaseShelf();
        AtGoodsChest();
        AtQuorlsBench();
        InTheCoffeePot();
    }

    private void PlatformItems()
    {
        Item(Coffee, PlatformFinds.Coffee);
        Item(Grease, PlatformFinds.Grease);
        Item(Elderflower, PlatformFinds.Elderflower, turn: 12);
        Item(Pass, PlatformFinds.Pass, turn: -8);
    }
}
