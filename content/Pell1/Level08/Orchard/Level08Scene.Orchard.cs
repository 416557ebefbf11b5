using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

// The orchard: a tree with one ripe peach, a ladder with gaps, and a green door that knows six flowers.
public sealed partial class Level08Scene
{
    private Solving flowers = null!;

    private void Orchard()
    {
        Air(orchard, GardenSounds.Bees, 0.7f);
        Dust(orchard, 960, 480, 1400, 700);
        IsThereFirst(orchard, OrchardRoom.MonkeyInTree);
        AtLadderInNettles();
        AtBeeVilla();
        AtLogPile();
        AtGardenDoor();
        Sign();
        LadderPanel();
        PeachTree();
    }
}
