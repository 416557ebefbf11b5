using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>Biscuit's blanket with his bowl in front.</summary>
internal sealed class DogBasket() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Shape(new SKRect(200, 360, 1060, 640), Material.Velvet);
        });
        s.Apart("dog-basket-bolt", p => p.Put(Items.StarBolt with { Turn = 15 }, 560, 520, 150, Footing.Lying));
        s.Apart("dog-basket-lying", p => p.Put(Dogs.Asleep(), 600, 560, 300));
        s.Apart("dog-basket-food", p => p.Put(Items.DogFood, 960, 760, 120, Footing.Lying));
        s.Apart("dog-basket-eating", p => p.Put("guide-dog", 1060, 700, 320));
    }
}
