/*
 * Paints only velvet as the ground, because the lantern itself changes.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>Dark velvet: the lantern lies on it.</summary>
internal sealed class LanternPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
        });
        // The dead lantern and the lamp share position and size, so swapping them does not shift
        // the picture.
        s.Apart("lantern-panel-dead", p => p.Put(Items.DeadLantern, 630, 720, 580, Footing.Lying));
        s.Apart("lantern-panel-battery", p => p.Put(Items.Battery, 630, 700, 140, Footing.Lying));
        s.Apart("lantern-panel-lamp", p => p.Put(Items.Lamp, 630, 720, 580, Footing.Lying));
    }
}
