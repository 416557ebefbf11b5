/*
 * Paints a plain ground of upright reddish-brown boards over the whole close-up, with no part that
 * could be moved or hidden.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>The lock of the winch, very near.</summary>
internal sealed class NumberPlate() : CloseUp(GardenLight.Tunnel)
{
    protected override void Arrange(Scenery s) => s.OnBack(p => p.Planks(Whole, Ash.Of(new(172, 114, 80)), 142, upright: true, length: 1200));
}
