/*
 * Paints the case on velvet, with the hacksaw and lid as parts.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The steel case, open.</summary>
internal sealed class SteelCasePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.SteelCase, 630, 710, 560, Footing.Lying);
        });
        s.Apart("steel-case-panel-hacksaw", p => p.Put(Items.Hacksaw, 630, 520, 180, Footing.Lying));
        // Reaches from 330 to 930 across and 200 to 660 down, over the hacksaw's point at 630,
        // 520.
        s.Apart("steel-case-panel-lid", p => p.Plate(Paths.Rect(330, 200, 600, 460), Material.Steel));
    }
}
