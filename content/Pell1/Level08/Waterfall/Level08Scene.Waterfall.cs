using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

// The waterfall: a hungry rat, a cabinet of colours, water that steps aside, and a weaver's bench.
public sealed partial class Level08Scene
{
    private Puzzle plates = null!;
    private Solving colours = null!, channels = null!, weaving = null!;

    private void Waterfall()
    {
        Air(waterfall, GardenSounds.Fall, 0.7f);
        IsThereFirst(waterfall, WaterfallRoom.MonkeyOnRock);
        waterfall.Area("deck chair", 450, 800, 220, 250).Says("Pell_L8_DeckChair");
        AtColdSpring();
        AtRedHammock();
        Sluice();          // the chest stands before its foam
        Chest();
        Rat();
        Cabinet();
        Bamboo();
        AtWeaversBench();
    }
}
