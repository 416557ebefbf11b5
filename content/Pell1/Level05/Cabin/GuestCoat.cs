using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtGuestCoat()
    {
        var coat = ZoomShot(31, Private(cabin, "coat", 24, 98, 968, 262, 136, 300), GuestCoat.Ground);
        coat.Greets(Line(35));
        coat.Collectable(SmallKey, GuestCoat.Key).Taken.Calls(script.OnKeyCollect);
    }
}

/// <summary>A grey coat. One pocket stands open.</summary>
internal sealed class GuestCoat() : CloseUp(ShipLight.Cabin)
{
    private static readonly GuestCoat View = new();
    public static Painting Ground { get; } = View.Background("guest-coat");
    public static Painting Key { get; } = View.Part("guest-coat-key");

    protected override void Arrange(Scenery s)
    {
        var wool = new Material(new(136, 134, 148), Grain.Cloth, 1.6f);
        s.OnBack(p =>
        {
            p.Drape("M-40 -40L1300 -40L1300 900L-40 900Z", wool, 70, "M200 -20C240 300 150 600 230 880",
                "M980 -20C940 300 1040 560 960 880", "M1160 -20C1190 260 1120 600 1180 880");
            p.Shape(new SKRect(360, 330, 900, 380), wool.Lit(-0.6f), 16);
            p.Form("M340 370C500 400 760 400 920 370L900 780C760 810 500 810 360 780Z", wool.Lit(0.04f), 6, 16);
            p.Button(630, 150, 54, new(new(92, 74, 78), Grain.Wood, 1, 0.7f, 0.4f));
        });
        s.Apart("guest-coat-key", p => p.Put(ShipThings.SmallKey with { Turn = -76 }, 640, 420, 76, Footing.Lying));
    }
}
