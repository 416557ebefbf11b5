/*
 * Paints bare velvet, with the folded recipe and the open sheet as two parts, so one can take the
 * other's place without leaving traces on the ground.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The recipe, unfolded; the game writes its words on it.</summary>
internal sealed class RecipePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
        });
        s.Apart("recipe-panel-sheet", p => p.Plate(Paths.Rect(330, 60, 600, 740), Material.Parchment));
        s.Apart("recipe-panel-folded", p => p.Put(Items.Recipe, 630, 680, 500, Footing.Lying));
    }
}
