using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Velvet under heavy glass: a brass body, and four wings beside it like leaves.</summary>
internal sealed class DragonflyCase() : CloseUp(MuseumLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut.Of(new(140, 98, 62)), 172);
            using var velvet = Paths.Oval(new SKRect(60, 40, 1200, 800));
            p.Shadow(velvet, 20);
            p.Shape(velvet, Material.Velvet.Of(new(104, 38, 72)));
            p.Line(velvet, new(226, 180, 96), 12);
            p.Form(new SKRect(400, 730, 860, 842), Material.Parchment.Of(new(246, 236, 210)), 6);
        });
        foreach (var i in Enumerable.Range(0, Dragonfly.Wings))
        {
            var (x, y) = (i % 2 == 0 ? 350f : 910, i < 2 ? 330f : 560);
            s.Apart($"case-wing-{i + 1}", p => p.Put(new Prop(Dragonfly.Wing(i)) { Turn = i % 2 == 0 ? -6 : 6 }, x, y, i < 2 ? 150 : 110, Footing.Lying));
        }
        s.Apart("case-body", p => p.Put(Dragonfly.Whole(wings: 0, hasEye: false), 630, 690, 590, Footing.Lying));
        s.Apart("case-dome", p => WorkshopRoom.Dome(p, 630, 812, 980));
    }
}
