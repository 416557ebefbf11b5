using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

// Two ways to talk to the last door: a bare winch, and a bed warmer.
public sealed partial class Level16Scene
{
    private void Winch(List<SceneObject> way, ZoomShot door, Thing leaf, Thing free, Thing ajar)
    {
        AtStrawCrate(way);
        AtGearBox(way);
        AtWinch(way, door, leaf, free, ajar);
    }

    private void BedWarmer(List<SceneObject> way)
    {
        AtTwoBlankets(way);
        AtTiledStove(way);
    }
}
