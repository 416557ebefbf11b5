using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The wood of the lift, nearer. Its code lock lies on it.</summary>
internal sealed class LiftKeypad() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, HouseMaterials.KitchenWood.Lit(-0.06f), 210, upright: true, length: 3000);
        p.Hollow(Whole, 60, strength: 0.6f);
    });
}
