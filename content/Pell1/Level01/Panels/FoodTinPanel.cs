/*
 * Paints the tin on velvet and keeps the food and the lid as parts, so either can vanish while the
 * tin stays as it is.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The food tin, open.</summary>
internal sealed class FoodTinPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.FoodTin, 630, 710, 560, Footing.Lying);
        });
        s.Apart("food-tin-panel-food", p => p.Put(Items.DogFood, 630, 330, 200, Footing.Lying));
        s.Apart("food-tin-panel-lid", p => p.Ball(630, 200, 140, Material.Steel));
    }
}
