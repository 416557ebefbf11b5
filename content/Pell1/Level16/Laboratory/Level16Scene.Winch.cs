using BrindleCove.Content.Kit;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

// Two ways to talk to the last door: a bare winch, and a bed warmer.
public sealed partial class Level16Scene
{
    private void Winch(InteractionState way, ZoomShot door, Thing leaf, Thing free, Thing ajar)
    {
        AtStrawCrate(way);
        AtGearBox(way);
        AtWinch(way, door, leaf, free, ajar);
    }

    private void BedWarmer(InteractionState way)
    {
        AtTwoBlankets(way);
        AtTiledStove(way);
    }
}
