using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lantern on velvet. Its battery is missing.</summary>
internal sealed class LanternPanel : ItemPanel
{
    private const float Middle = 630, Foot = 756, Tall = 640, Scale = Tall / 262;

    protected override void Arrange(Scenery s)
    {
        s.Apart("lantern-panel-dead", p => p.Put(Items.DeadLantern, Middle, Foot, Tall, Footing.Lying));
        s.Apart("lantern-panel-battery", p =>
        {
            var hatch = Lanterns.Hatch;
            p.Put(Items.Battery with { Turn = 90 }, Middle, Foot + (hatch.MidY + 22) * Scale, 44 * Scale, Footing.Free);
        });
        s.Apart("lantern-panel-lamp", p =>
        {
            p.Put(Items.Lamp, Middle, Foot, Tall, Footing.Lying);
            using (var globe = Paths.Oval(SKRect.Create(Middle - 44 * Scale, Foot - 192 * Scale, 88 * Scale, 102 * Scale)))
                p.Shining(globe, 0.8f);
            p.Later(q => q.Glow(Middle, Foot - 142 * Scale, 420, new(255, 190, 96), 0.7f));
        });
    }
}
