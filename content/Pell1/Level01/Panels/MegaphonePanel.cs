/*
 * Paints the megaphone on velvet, with the magnet and the whole megaphone as parts. The whole one
 * sits almost exactly over the ground's, at 700 instead of 710.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The megaphone, taken apart.</summary>
internal sealed class MegaphonePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.Megaphone, 630, 710, 560, Footing.Lying);
        });
        s.Apart("megaphone-panel-magnet", p => p.Put(Items.Magnet, 630, 540, 200, Footing.Lying));
        s.Apart("megaphone-panel-whole", p => p.Put(Items.Megaphone, 630, 700, 540, Footing.Lying));
    }
}
