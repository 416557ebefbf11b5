using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.CloseUps;

/// <summary>Cotton wool, an eyepiece, and a golden drop between two glasses.</summary>
internal sealed class Tray() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Painted.Of(new(226, 228, 232)));
            p.Plate(new SKRect(90, 80, 1170, 780), Material.Steel.Lit(0.2f), 60, 12);
            using var wool = Paths.Box(new SKRect(150, 140, 1110, 720), 50);
            p.Foam(wool, 60);
        });
        s.Apart("tray-slide", p => p.Put(ShipThings.HoneySlide with { Turn = -12 }, 430, 560, 170, Footing.Lying));
        s.Apart("tray-eyepiece", p => p.Put(ShipThings.Eyepiece with { Turn = 64 }, 850, 540, 220, Footing.Lying));
    }
}
