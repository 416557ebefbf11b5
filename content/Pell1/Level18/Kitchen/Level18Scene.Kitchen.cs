using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level18;

// The feed kitchen: breakfast at night.
public sealed partial class Level18Scene
{
    private void Kitchen()
    {
        Air(kitchen, ZooSounds.Kitchen);
        kitchen.Way("out of the kitchen", square, 170, 200, 120, 600);
        AtEgg();
        AtAquarium();
        AtApron();
        AtCupboard();
        AtCrate();
        ZoomShot(33, kitchen.Area(FeedKitchen.Bowls), BowlShelf.Ground);
        AtFridge();
        AtMixer();
        AtFlour();
        AtComputer();
    }

    private void AtEgg()
    {
        var egg = kitchen.Part(FeedKitchen.Egg).Says(Line(38));
        TapDecoration(egg, ShakeEffect.Shakeposition, KitchenSounds.Knock);
    }

    /// <summary>Seven fish on their shift. Whoever knocks makes them hurry.</summary>
    private void AtAquarium() => kitchen.Area(FeedKitchen.Aquarium).Says(Line(37));
}
