/*
 * Paints the box on velvet, with its contents and lid as parts.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The tin box, open.</summary>
internal sealed class TinBoxPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.TinBox, 630, 710, 560, Footing.Lying);
        });
        s.Apart("tin-box-panel-hawthorn", p => p.Put(Items.Hawthorn, 600, 560, 200, Footing.Lying));
        s.Apart("tin-box-panel-fuse", p => p.Put(Items.Fuse with { Turn = 80 }, 660, 520, 160, Footing.Lying));
        // Covers x 330 to 930 and y 250 to 590, which takes in the points of both hawthorn and
        // fuse, so move them together.
        s.Apart("tin-box-panel-lid", p => p.Plate(Paths.Rect(330, 250, 600, 340), Material.Steel));
    }
}
