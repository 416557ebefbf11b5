/*
 * Paints the clamp on velvet, with the rod as two separate parts.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The clamp without its rod.</summary>
internal sealed class ClampPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.Clamp, 630, 710, 560, Footing.Lying);
        });
        // Both parts draw the same turned copy at the same spot; moving only one would make the
        // rod jump.
        s.Apart("clamp-panel-stuck", p => p.Put(Items.SteelRod with { Turn = 90 }, 630, 760, 300, Footing.Lying));
        s.Apart("clamp-panel-rod", p => p.Put(Items.SteelRod with { Turn = 90 }, 630, 760, 300, Footing.Lying));
    }
}
