using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtTray()
    {
        var tray = ZoomShot(25, cockpit.Area("tray", 1180, 676, 130, 84), Tray.Ground);
        tray.Collectable(HoneySlide, Tray.Slide);
        tray.Collectable(Eyepiece, Tray.Eyepiece);
    }
}

/// <summary>Cotton wool, an eyepiece, and a golden drop between two glasses.</summary>
internal sealed class Tray() : CloseUp(ShipLight.Cockpit)
{
    private static readonly Tray View = new();
    public static Painting Ground { get; } = View.Background("tray");
    public static Painting Slide { get; } = View.Part("tray-slide");
    public static Painting Eyepiece { get; } = View.Part("tray-eyepiece");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Painted.Of(new(226, 228, 232)));
            p.Plate(new SKRect(90, 80, 1170, 780), Material.Steel.Lit(0.2f), 60, 12);
            p.Drape("M180 170C400 130 860 190 1080 160C1130 320 1070 560 1100 690C860 740 420 680 170 710"
                + "C130 540 190 340 180 170Z",
                Material.Linen.Of(new(240, 238, 232)), 40,
                "M420 170C380 360 460 520 410 700", "M760 180C800 380 720 540 780 700", "M980 180C940 340 1010 540 970 690");
        });
        s.Apart("tray-slide", p => p.Put(ShipThings.HoneySlide with { Turn = -12 }, 430, 560, 170, Footing.Lying));
        s.Apart("tray-eyepiece", p => p.Put(ShipThings.Eyepiece with { Turn = 64 }, 850, 540, 220, Footing.Lying));
    }
}
