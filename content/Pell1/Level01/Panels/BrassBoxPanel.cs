/*
 * Paints the box on velvet as the ground and keeps the key, plate and bolts as parts, so each can
 * come and go alone.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>The brass box, open.</summary>
internal sealed class BrassBoxPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
            p.Put(Items.BrassBox, 630, 710, 560, Footing.Lying);
        });
        s.Apart("brass-box-panel-key", p => p.Put(Items.PadlockKey, 630, 520, 160, Footing.Lying));
        // Spans x 400 to 860 and y 200 to 660, so it reaches over the points where the key and
        // bolts are put.
        s.Apart("brass-box-panel-plate", p => p.Plate(Paths.Rect(400, 200, 460, 460), Material.Brass));
        s.Apart("brass-box-panel-bolt-1", p => p.Put(Items.SunBolt, 500, 460, 120, Footing.Lying));
        s.Apart("brass-box-panel-bolt-2", p => p.Put(Items.MoonBolt, 630, 460, 120, Footing.Lying));
        s.Apart("brass-box-panel-bolt-3", p => p.Put(Items.StarBolt, 760, 460, 120, Footing.Lying));
    }
}
