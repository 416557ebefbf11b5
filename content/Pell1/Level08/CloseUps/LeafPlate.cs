/*
 * Paints a plain ground of upright blue-green boards over the whole close-up, in ash recoloured
 * for this place, with nothing set apart.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>The leaves of the cabinet, very near.</summary>
internal sealed class LeafPlate() : CloseUp(GardenLight.Waterfall)
{
    protected override void Arrange(Scenery s) => s.OnBack(p => p.Planks(Whole, Ash.Of(new(88, 132, 130)), 160, upright: true, length: 1300));
}
