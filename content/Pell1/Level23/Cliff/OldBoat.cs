/*
 * Shows the old boat from near, with a hook on one rib to be taken, and models that view.
 * AtOldBoat makes the zoom and links the hook to its small picture on the cliff, so that it can be
 * seen from both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void AtOldBoat()
    {
        var boat = ZoomShot(1, cliff.Area("boat", 126, 596, 324, 126), OldBoatNear.Ground);
        cliff.FromAfar(187, 575, width: 224, boat.Collectable(Hook, OldBoatNear.Hook));
    }
}

/// <summary>Ribs of a boat. She has become a fence against the sea, and a very good one.</summary>
internal sealed class OldBoatNear() : CliffView(340, 400, centimetre: 7.6f, above: 10, far: 300)
{
    private const float Floor = 36;

    private static readonly OldBoatNear View = new();
    public static Painting Ground { get; } = View.Background("old-boat-near");
    public static Painting Hook { get; } = View.Part("hook-on-a-rib");

    protected override void Build(Set set)
    {
        set.Reach = 22;
        Moss(set, Floor, 330, 160, 10, 12);
        set.Put(CliffClay.Boat, 14, Floor, -6, 16, scale: 1.1f);
        set.Put(Machines.Gull, 52, Floor - 52, -18, -30, scale: 1.1f);
        set.Put(Finds.Crab, 44, Floor, 44, -20, scale: 1.3f);
        set.Put(Finds.Shell, 20, Floor, 52, 30, scale: 1.1f);
        set.Put(Finds.Lifebelt, -60, Floor, 34, 24, -64, scale: 1.3f);
        // The height is a plain 11, which is 25 above the moss at 36. Unlike its neighbours it
        // does not follow Floor, and has to be moved by hand with the boat.
        set.Apart("hook-on-a-rib", CliffFinds.Hook, 12, 11, 56, 8, scale: 1.05f);
    }
}
