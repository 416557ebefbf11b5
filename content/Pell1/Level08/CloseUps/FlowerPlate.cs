using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>The flowers on the door, very near.</summary>
internal sealed class FlowerPlate() : CloseUp(GardenLight.Orchard)
{
    protected override void Arrange(Scenery s) => s.OnBack(p => p.Planks(Whole, new(new(62, 128, 88), Grain.Wood, 1, 0.7f), 158, upright: true, length: 1300));
}
