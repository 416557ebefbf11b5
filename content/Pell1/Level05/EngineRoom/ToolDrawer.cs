using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtToolChest()
    {
        var chest = ZoomShot(4, engineRoom.Area("tool chest", 430, 814, 214, 124), ToolDrawer.Ground);
        chest.Area(ToolDrawer.Sandwich).Says(Line(74));
        foreach (var tool in new[] { ToolDrawer.Spanner, ToolDrawer.Oil, ToolDrawer.Tape, ToolDrawer.Nut })
            chest.Area(tool).Says("Pell_L5_TidyTools");
        chest.Collectable(Brush, ToolDrawer.Brush);
        chest.Collectable(CoinTin, ToolDrawer.Tin);
        chest.Collectable(BoltCutter, ToolDrawer.Cutter);

        var tin = Container(1, CoinTin, ThingPanel.Ground);
        var pay = StepsIn(4, tin);
        var open = tin.Part(ThingPanel.TinOpen).Hidden();
        var crank = Empties(CoinTin, tin.Collectable(Crank, ThingPanel.TinCrank).Hidden());
        var shut = tin.Part(ThingPanel.TinShut);
        pay.Drop(Chip, ThingPanel.TinShut).Says(Line(4)).Sounds(InterfaceSounds.Coins)
            .Plays(0.8f, clip => clip.Appear(open, 0.3f).Appear(crank, 0.4f).Vanish(shut, 0.3f));
    }
}

/// <summary>The drawer of a tidy mechanic: brush, coin tin, bolt cutter, and half a sandwich.</summary>
internal sealed class ToolDrawer() : SmallSet(ShipLight.EngineRoom, centimetre: 17, above: 62, far: 110)
{
    private static readonly ToolDrawer View = new();
    public static Painting Ground { get; } = View.Background("tool-chest");
    public static Painting Sandwich { get; } = View.Detail("half-a-sandwich");
    public static Painting Spanner { get; } = View.Detail("tool-chest-spanner");
    public static Painting Oil { get; } = View.Detail("tool-chest-oil");
    public static Painting Tape { get; } = View.Detail("tool-chest-tape");
    public static Painting Nut { get; } = View.Detail("tool-chest-nut");
    public static Painting Brush { get; } = View.Part("tool-chest-brush");
    public static Painting Tin { get; } = View.Part("tool-chest-tin");
    public static Painting Cutter { get; } = View.Part("tool-chest-cutter");

    protected override void Behind(Painter p) => p.Blurred(EngineRoom.Ground, -1100, -1700, 2.4f);

    protected override void Build(Set set)
    {
        var red = new Material(new(150, 66, 48), Grain.Metal, 1, 0.4f, 0.3f);
        var felt = new Material(new(58, 66, 80), Grain.Cloth);
        set.Box(red, 0, 10, 0, 60, 38, 12, 1.6f, felt);
        set.Named("half-a-sandwich", Finds.Sandwich, -20, 10, 10, turn: -20);
        set.Named("tool-chest-tape", Finds.TapeMeasure, -24, 10, -12, turn: 24);
        set.Named("tool-chest-oil", Finds.OilCan, 22, 10, -10, turn: 60);
        set.Named("tool-chest-spanner", Set.Lying(Finds.Spanner, 76), 2, 10, 13);
        set.Named("tool-chest-nut", Finds.NutAndBolt, 25, 9, 12, turn: 30, scale: 0.6f);
        set.Apart("tool-chest-brush", Set.Lying(ShipThings.Brush, 40), -10, 10, -2);
        set.Apart("tool-chest-tin", ShipThings.CoinTin.Sculpture!, 8, 10, 4, turn: 12);
        set.Apart("tool-chest-cutter", Set.Lying(ShipThings.BoltCutter, -64), 8, 3, 0);
    }
}
