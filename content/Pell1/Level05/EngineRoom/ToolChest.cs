using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtToolChest()
    {
        var chest = ZoomShot(4, engineRoom.Area("tool chest", 430, 814, 214, 124), ToolChest.Ground);
        chest.Area("half a sandwich", 170, 610, 140, 120).Says(Line(74));
        chest.Collectable(Brush, ToolChest.Brush);
        chest.Collectable(CoinTin, ToolChest.Tin);
        chest.Collectable(BoltCutter, ToolChest.Cutter);

        var tin = Container(1, CoinTin, ThingPanel.Ground);
        var pay = StepsIn(4, tin);
        var open = tin.Part(ThingPanel.TinOpen).Hidden();
        var crank = Empties(CoinTin, tin.Collectable(Crank, ThingPanel.TinCrank).Hidden());
        var shut = tin.Part(ThingPanel.TinShut);
        pay.Drop(Chip, ThingPanel.TinShut).Says(Line(4)).Sounds(InterfaceSounds.Coins)
            .Plays(0.8f, clip => clip.Appear(open, 0.3f).Appear(crank, 0.4f).Vanish(shut, 0.3f));
    }
}

/// <summary>Trays of a tidy mechanic: brush, coin tin, bolt cutter, and half a sandwich.</summary>
internal sealed class ToolChest() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly ToolChest View = new();
    public static Painting Ground { get; } = View.Background("tool-chest");
    public static Painting Brush { get; } = View.Part("tool-chest-brush");
    public static Painting Tin { get; } = View.Part("tool-chest-tin");
    public static Painting Cutter { get; } = View.Part("tool-chest-cutter");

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
            p.Put(Finds.Sandwich, 234, 740, 130, Footing.Lying);
        });
        s.Apart("tool-chest-brush", p => p.Put(ShipThings.Brush with { Turn = -62 }, 234, 470, 130, Footing.Lying));
        s.Apart("tool-chest-tin", p => p.Put(ShipThings.CoinTin, 630, 560, 250, Footing.Lying));
        s.Apart("tool-chest-cutter", p => p.Put(ShipThings.BoltCutter with { Turn = 6 }, 1026, 760, 620, Footing.Lying));
    }
}
