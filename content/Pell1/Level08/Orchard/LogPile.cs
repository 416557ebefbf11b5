/*
 * Lets the player find two smooth rungs in a pile of firewood: the close view opens from an area
 * of the orchard, and taking the rungs there also hides the pair in the far view. LogPile builds
 * the close view, with the rungs as a part of their own.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtLogPile()
    {
        var smooth = orchard.Part(OrchardRoom.RungsInWood);
        ZoomShot(24, orchard.Area("firewood", 630, 750, 210, 100), LogPile.Ground).Collectable(Rungs, LogPile.PileRungs)
            .Hides(smooth);
    }
}

/// <summary>Among rough logs two smooth rungs.</summary>
internal sealed class LogPile() : OrchardNear(centimetre: 16, above: 16)
{
    private static readonly LogPile View = new();
    public static Painting Ground { get; } = View.Background("log-pile-close-up");
    public static Painting PileRungs { get; } = View.Part("pile-rungs");

    protected override void Build(Set set)
    {
        set.Put(GardenClay.Turf(110, 70, 60, Grass, 4.4f), 0, 19, -8);
        set.Put(GardenClay.Bush, -36, 19, -26, scale: 1.3f);
        set.Put(GardenClay.Firewood, 0, 19.6f, 0, turn: -5, scale: 1.16f);
        set.Put(Finds.Toadstool, -26, 19, 14, scale: 0.5f);
        set.Put(Finds.Snail, 24, 19, 15, turn: -30, scale: 0.5f);
        set.Put(GardenClay.Daisy(new(230, 226, 212), 1), 30, 20, 10, scale: 0.8f);
        set.Put(GardenClay.Daisy(new(238, 190, 90), 2), -32, 20, 8, scale: 0.7f);
        // At z 12.6 the rungs lie in front of the logs, which are put at z 0.
        set.Apart("pile-rungs", OrchardThings.TwoRungs, 1, -0.6f, 12.6f, nod: 12, roll: -7, scale: 1.2f);
    }
}
