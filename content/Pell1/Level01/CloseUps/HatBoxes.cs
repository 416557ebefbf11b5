/*
 * Paints planks and two hat boxes as the ground; the tin box is a named part placed between them
 * and 80 lower, so it lies in front.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>Three hat boxes; the nearest is open.</summary>
internal sealed class HatBoxes() : CloseUp(HouseLight.Attic)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood, 170, upright: true, length: 2000);
            p.HatBox(350, 700, 380, new(150, 96, 108));
            p.HatBox(900, 700, 380, new(104, 130, 126));
        });
        s.Apart("hat-boxes-tin-box", p => p.Put(Items.TinBox, 630, 780, 180, Footing.Lying));
    }
}
