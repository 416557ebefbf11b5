using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Trays of a tidy mechanic: brush, coin tin, bolt cutter, and half a sandwich.</summary>
internal sealed class ToolChest() : CloseUp(ShipLight.EngineRoom)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var red = new Material(new(150, 66, 48), Grain.Metal, 1, 0.4f, 0.3f);
            p.Shape(Whole, red);
            for (var i = 0; i < 3; i++)
            {
                var tray = Paths.Rect(50 + i * 396, 60, 368, 740);
                p.Shape(tray, new(new(58, 66, 80), Grain.Cloth), 14);
                p.Hollow(tray, 44, 14);
                p.Raise(tray.Shrink(-8), 7, 18);
            }
            p.Put("sandwich", 234, 740, 130, Footing.Lying);
        });
        s.Apart("tool-chest-brush", p => p.Put(ShipThings.Brush with { Turn = -62 }, 234, 470, 130, Footing.Lying));
        s.Apart("tool-chest-tin", p => p.Put(ShipThings.CoinTin, 630, 560, 250, Footing.Lying));
        s.Apart("tool-chest-cutter", p => p.Put(ShipThings.BoltCutter with { Turn = 6 }, 1026, 760, 620, Footing.Lying));
    }
}
