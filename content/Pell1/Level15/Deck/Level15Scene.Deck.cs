using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

// The deck: everything is wrapped in wool, and a rescue rocket lies behind two locks.
public sealed partial class Level15Scene
{
    private void DeckBar()
    {
        Item(Leaf, Blank.Icon("leaf"));
        Item(Rocket, Blank.Icon("rocket"));
        Item(Suit, DivingThings.Suit);
        Item(Helmet, DivingThings.Helmet.Seen(-24, 8));
        Item(AirBottles, DivingThings.Air);
        Item(Boots, DivingThings.Boots.Seen(-28, 16));
    }

    private void Deck()
    {
        deck.Way("into the dry", library, 210, 330, 190, 480);
        deck.Area("crate 41", 430, 780, 240, 180).Says(Line(50));
        deck.Area("lifeboat", 1240, 300, 240, 150).Says(Line(51));
        deck.Area("bowl of soup", 700, 830, 120, 90).Says(Line(52));
        AtBell();
        AtFlags();
        AtBrassCaptain();
        AtCompassBox();
        AtBinoculars();
        AtSafetyBox();
        AtLauncher();
        AtRail();
    }
}
