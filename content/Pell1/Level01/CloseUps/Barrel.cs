/*
 * Paints brick and the barrel as the ground, then three named parts. The lid shares the barrel's
 * centre, 630, 430, and is declared after the bolt it has to cover; "barrel-lid-aside" is the same
 * lid laid off at the lower right.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The barrel from above: straw.</summary>
internal sealed class Barrel() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Ball(630, 430, 380, Material.Oak);
        });
        s.Apart("barrel-bolt", p => p.Put(Items.MoonBolt with { Turn = -20 }, 640, 520, 160, Footing.Lying));
        s.Apart("barrel-lid", p => p.Ball(630, 430, 340, Material.Walnut));
        s.Apart("barrel-lid-aside", p => p.Ball(1130, 700, 140, Material.Walnut));
    }
}
