using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The log under glass, on a little scale.</summary>
internal sealed class LogCase() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            HoodedStand.Ground(p);
            p.Form(new SKRect(330, 600, 930, 660), Material.Brass, 14);
            p.Gauge(630, 740, 66, 0.4f, Material.Brass);
        });
        s.Apart("log-case-page", p =>
        {
            foreach (var page in new[] { new SKRect(220, 170, 630, 610), new SKRect(630, 170, 1040, 610) })
            {
                p.Shadow(page, 14);
                p.Shape(page, Material.Parchment.Of(new(242, 234, 212)), 8, depth: 0.4f);
                p.Hollow(page, 30, 8, 0.22f);
            }
            p.Engrave("game-icons:ship-wheel", 425, 390, 200, new(62, 92, 146), 0, 0);
        });
        s.Apart("log-case-glass", p =>
        {
            using var dome = Paths.Box(new SKRect(170, 110, 1090, 660), 70);
            p.Fill(dome, new SKColor(206, 230, 244).Fade(0.3f));
            p.Hollow(dome, 30, 0.4f);
            p.Line(dome, SKColors.White.Fade(0.8f), 7);
            p.SoftLine(Paths.Parse("M230 560L520 150"), SKColors.White.Fade(0.4f), 60, 18);
        });
    }
}
