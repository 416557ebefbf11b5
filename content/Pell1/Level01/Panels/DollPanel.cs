/*
 * Paints the doll on velvet, with the key and the top as parts.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The lower half of the nesting doll.</summary>
internal sealed class DollPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.NestingDoll, 630, 710, 560, Footing.Lying);
        });
        s.Apart("doll-panel-key", p => p.Put(Items.IronKey, 630, 500, 110, Footing.Lying));
        // The top has two parts, one in place and one aside. Both use size 280, so it keeps its
        // size when moved.
        s.Apart("doll-panel-top", p => p.Put(Items.NestingDoll, 630, 430, 280, Footing.Lying));
        s.Apart("doll-panel-top-aside", p => p.Put(Items.NestingDoll, 1000, 700, 280, Footing.Lying));
    }
}
