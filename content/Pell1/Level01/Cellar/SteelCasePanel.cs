using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The steel case, open: grey felt with a hollow for a saw.</summary>
internal sealed class SteelCasePanel : ItemPanel
{
    private const float Foot = 790, Scale = 4.2f;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Containers.SteelCase(q =>
            {
                var inside = new SKRect(-104, -138, 104, -12);
                q.Shape(inside, Material.Linen.Of(new(96, 104, 116)), 6);
                q.Hollow(inside, 12, 6);
                q.Sink(inside, 2.4f, 6);
            }), 630, Foot, 176 * Scale, Footing.Lying);
        });
        s.Apart("steel-case-panel-hacksaw", p => p.Put(Items.Hacksaw with { Turn = -5 }, 630, 560, 220, Footing.Hanging));
        s.Apart("steel-case-panel-lid", p => p.Put(Items.SteelCase, 630, Foot, 176 * Scale, Footing.Lying));
    }
}
