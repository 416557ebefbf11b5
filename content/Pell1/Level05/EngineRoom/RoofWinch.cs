using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A drum with a chain, and an empty square axle. Blue sky shows in a crack.</summary>
internal sealed class RoofWinch() : CloseUp(ShipLight.EngineRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Canvas);
            p.Blend(new SKRect(0, -10, 1260, 26), new(150, 196, 240), new(190, 216, 240));
            p.Form(new SKRect(-20, 26, 1280, 90), ShipLight.Copper, 10);
            p.Put(ShipFittings.Winch, 600, 1130, 1050, Footing.Hanging);
        });
        s.Apart("winch-crank", p => p.Put(ShipThings.Crank, 700, 690, 330, Footing.Free));
    }
}
