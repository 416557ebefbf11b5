/*
 * Furnishes the kitchen with its air, its way out and the things that only talk, then lets one At
 * method for each station add its own puzzle.
 */
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level18;

// The feed kitchen: breakfast at night.
public sealed partial class Level18Scene
{
    private void Kitchen()
    {
        Air(kitchen, ZooSounds.Kitchen);
        var guests = kitchen.Part(FeedKitchen.Guests).Hidden();
        kitchen.Way("out of the kitchen", square, 170, 200, 120, 600);
        // Egg and chick are made here because AtComputer swaps them; the guests likewise stay
        // hidden until AtMixer has run at full speed.
        var (egg, chick) = (kitchen.Part(FeedKitchen.Egg).Says(Line(38)), kitchen.Part(FeedKitchen.Chick).Says("Pell_L18_Chick").Hidden());
        TapDecoration(egg, ShakeEffect.Shakeposition, KitchenSounds.Knock);
        kitchen.Area("flour barrel", 1350, 610, 160, 170).Says("Pell_L18_Barrel");
        kitchen.Area("pots on the ceiling", 815, 70, 320, 290).Says("Pell_L18_Pots");
        kitchen.Area("spoons on the wall", 1500, 70, 330, 210).Says("Pell_L18_Spoons");
        AtAquarium();
        AtApron();
        AtCupboard();
        AtCrate();
        ZoomShot(33, kitchen.Area("bowls on the shelf", FeedKitchen.Bowls), BowlShelf.Ground).Refuses("Pell_L18_EachHasAnOwner");
        AtFridge();
        AtMixer(guests);
        AtFlour();
        AtComputer(egg, chick);
    }
}
