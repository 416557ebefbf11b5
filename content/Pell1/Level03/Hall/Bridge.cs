using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Post and telegraph, and behind them the chart on the wall.</summary>
internal sealed class Bridge() : CloseUp(QuayLight.Hall)
{
    private static readonly SKRect Chart = new(130, 40, 1130, 520);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(46, 60, 98)), 210, upright: true, length: 3000);
            HallRoom.Sea(p, Chart);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Mahogany, 8);
            p.Moulding(new SKRect(-20, 680, 1280, 712), Material.Brass);
            p.Form(new SKRect(420, 560, 520, 860), Material.Mahogany.Lit(0.1f), 12, upright: true);
            p.Ball(470, 560, 34, Material.Brass);
            p.Form(new SKRect(866, 660, 914, 860), Material.Brass.Lit(-0.1f), 10, upright: true);
            HallRoom.TelegraphDial(p, 890, 590, 120);
        });
        s.Apart("bridge-view-marks", p =>
        {
            foreach (var (x, y) in new[] { (0.14f, 0.4f), (0.26f, 0.66f), (0.4f, 0.22f), (0.52f, 0.62f), (0.62f, 0.36f), (0.72f, 0.74f), (0.78f, 0.2f) })
            {
                var (left, top) = (Chart.Left + Chart.Width * x, Chart.Top + Chart.Height * y);
                p.Ball(left, top, 8, new Material(new(255, 236, 190), Grain.None));
                p.Later(q => q.Glow(left, top, 70, new(255, 214, 130), 0.8f));
            }
        });
        s.Apart("bridge-view-steamer", p => p.Put(QuayProps.Steamer, 240, 250, 100, Footing.Free));
        s.Apart("bridge-view-wheel", p => p.Put(QuayProps.ShipsWheel, 470, 740, 360, Footing.Hanging));
        s.Apart("bridge-view-handle", p => HallRoom.TelegraphLever(p, 890, 590, 120));
    }
}
