using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Grandfather's bag. Its clasp only looks locked.</summary>
internal sealed class BagPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("bag-panel-open", p =>
        {
            var leather = Material.Leather.Of(new(146, 82, 48));
            p.Form("M210 300C300 210 960 210 1050 300L1090 760C900 830 360 830 170 760Z", leather, 12, 30);
            using (var mouth = Paths.Oval(new SKRect(230, 130, 1030, 470)))
            {
                p.Form(mouth, Material.Brass, 10, 12);
            }
            using var inside = Paths.Oval(new SKRect(256, 152, 1004, 446));
            p.Shape(inside, new(new(96, 62, 60), Grain.Cloth));
            using (p.Inside(inside))
                foreach (var (icon, x, y, height, turn) in new[] { ("alarm-clock", 400f, 330f, 170f, -14f), ("scarf", 560, 350, 200, 20), ("world-map", 730, 340, 190, -10), ("socks", 880, 330, 170, 14), ("closed-umbrella", 640, 250, 230, 68) })
                    p.Put(new Prop(icon) { Turn = turn }, x, y + height / 2, height, Footing.Lying);
            p.Hollow(inside, 50);
            QuayMaterials.Tag(p, 900, 560, 8, 4);
        });
        s.Apart("bag-panel-shut", p => p.Put(QuayProps.DoctorsBag, 630, 800, 700, Footing.Lying));
    }
}
