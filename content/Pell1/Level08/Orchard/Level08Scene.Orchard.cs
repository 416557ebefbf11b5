using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

// The orchard: a tree with one ripe peach, a ladder with gaps, and a green door that knows six flowers.
public sealed partial class Level08Scene
{
    private Solving flowers = null!;

    /// <summary>Lies over the flowers until the wet sheet was read.</summary>

    private void Orchard()
    {
        Air(orchard, GardenSounds.Bees, 0.7f);
        Dust(orchard, 960, 480, 1400, 700);
        IsThereFirst(orchard, OrchardRoom.MonkeyInTree);
        orchard.Area("barrow", 420, 930, 290, 150).Says("Pell_L8_Barrow");
        orchard.Area("villas on the hill", 640, 610, 170, 108).Says("Pell_L8_Villas");
        orchard.Area("villa at the wall", 1160, 640, 110, 124).Says("Pell_L8_Villas");
        AtLadderInNettles();
        AtBeeVilla();
        AtLogPile();
        AtGardenDoor();
        Sign();
        LadderPanel();
        PeachTree();
    }
}
