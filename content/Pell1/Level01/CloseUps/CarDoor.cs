/*
 * Paints the red door and its keyhole as the ground; the key is a named part at the keyhole's x,
 * 640, so the two must move together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The door of the old car with its lock.</summary>
internal sealed class CarDoor() : CloseUp(HouseLight.Garage)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, new Material(new(150, 52, 44), Grain.None, Gloss: 0.3f));
            p.Keyhole(640, 560, 50, Material.Steel);
        });
        s.Apart("car-door-key", p => p.Put(Items.CarKey, 640, 620, 170, Footing.Lying));
    }
}
