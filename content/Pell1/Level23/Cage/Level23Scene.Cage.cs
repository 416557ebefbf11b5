/*
 * Sets up the cage scene: Cage places its way out, its remarks and its air and calls the method
 * for each puzzle in it, while CageItems gives the items of those puzzles their sculptures.
 */
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level23;

// The bear's cage, and a hand on a stick.
public sealed partial class Level23Scene
{
    private void Cage()
    {
        LeadsOn(cage.Way("back to the cliff", cliff, 170, 470, 130, 400), 90);
        TapDecoration(cage.Area("catchers' lamp", 372, 282, 116, 90).Refuses("Pell_L23_LampStays"), ShakeEffect.ShakeRotation, HouseSounds.LampOn);
        // The same rectangle as the area SearchTheHeap makes further down, so a change of place
        // has to be made in both.
        cage.Area("what is left of the winter", 1272, 640, 380, 265).Says("Pell_L23_OldWinter");
        cage.Area("empty cage", 640, 216, 616, 594).Says("Pell_L23_EmptyCage");
        TheBear();
        AtCatchersTable();
        SearchTheHeap();
        InTheStaff();
        Air(cage, AirSounds.Wind, 0.35f);
    }

    private void CageItems()
    {
        Item(Twine, CliffFinds.Twine);
        Item(Scratcher, CageFinds.Scratcher, turn: 40);
        Item(LooseHand, CageFinds.LooseHand, turn: 40);
        Item(WoodenHand, CageFinds.WoodenHand, turn: 14);
        Item(BoatHook, CageFinds.BoatHook, turn: 42);
    }
}
