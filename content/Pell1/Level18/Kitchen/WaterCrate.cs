using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtCrate()
    {
        var crate = ZoomShot(20, kitchen.Area("crate of bottles", FeedKitchen.Crate), WaterCrate.Ground);
        foreach (var flower in WaterCrate.Flowers)
            crate.Area(flower).Says("Pell_L18_Flowers");
        crate.Area(WaterCrate.Candle).Says("Pell_L18_Candle");
        crate.Collectable(WaterBottle, WaterCrate.Full);

        var table = Container(4, WaterBottle, BottleOnTable.Ground);
        var uncap = StepsIn(21, table);
        var water = Empties(WaterBottle, table.Collectable(Water, BottleOnTable.Open).Hidden());
        var (bottle, cap, duck) = (table.Part(BottleOnTable.Shut), table.Part(BottleOnTable.Cap).Hidden(), table.Part(BottleOnTable.Duck).Hidden());
        uncap.Drop(BottleOpener, BottleOnTable.Shut).Says(Line(30)).Sounds(KitchenSounds.CapOff).Plays(2, clip => clip
            .Show(duck).Shift(duck, 300, 120, 0, 0).Shift(duck, 0, 0, 0, 0.3f).Turn(duck, 14, 0.3f, 0.5f).Turn(duck, -22, 0.5f, 0.6f)
            .Show(water, 0.55f).Hide(bottle, 0.55f).Show(cap, 0.55f).Shift(cap, -120, 170, 0.55f, 0.85f).Shift(cap, -300, -380, 0.85f, 1.25f, Ease.InQuad).Shift(cap, -330, -350, 1.25f, 1.35f).Shift(cap, -350, -382, 1.35f, 1.45f)
            .Shift(duck, 420, 40, 0.9f, 1.4f, Ease.InQuad).Hide(duck, 1.4f));
    }
}

/// <summary>Eleven of twelve are empty, and have found other work.</summary>
internal sealed class WaterCrate() : SmallSet(ZooLight.Kitchen, centimetre: 13, above: 40, far: 150)
{
    private static readonly WaterCrate View = new();
    public static Painting Ground { get; } = View.Background("crate-of-bottles");
    public static Painting Full { get; } = View.Part("full-bottle");
    public static Painting[] Flowers { get; } = [View.Detail("flower-in-bottle-0"), View.Detail("flower-in-bottle-3"), View.Detail("flower-in-bottle-9")];
    public static Painting Candle { get; } = View.Detail("candle-in-a-bottle");

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1000, 900, 3);

    protected override void Build(Set set)
    {
        const float floor = 24;
        set.Stones(KitchenClay.FloorTile, 0, floor, -6, 160, 130, 30);
        set.Box(KitchenFinds.Tomato with { Grain = Grain.Wood, Strength = 0.4f, Gloss = 0.1f }, 0, floor - 2, 0, 58, 42, 20, 2.4f);
        for (var i = 0; i < 12; i++)
        {
            var (x, z) = (i % 4 * 14 - 21, i / 4 * 13.4f - 13.4f);
            if (i == 6)
            {
                set.Apart("full-bottle", KitchenFinds.WaterBottle, x, floor - 3, z, scale: 1.05f);
                continue;
            }
            set.Put(KitchenFinds.Water, x, floor - 3, z, i * 40, scale: i == 5 ? 0.98f : 1);
            if (i is 0 or 3 or 9)
                set.Named($"flower-in-bottle-{i}", new(c =>
                {
                    var top = new Vector3(x + i - 4, floor - 52 + i % 2 * 5, z + 3);
                    c.Bend(Makings.Green, 0.8f, 0.6f, 0, new(x, floor - 22, z), new(x + i * 0.3f, floor - 40, z + 1), top);
                    c.Leaf(Makings.Green, new(x, floor - 36, z + 1), 8, 0, 0, i * 20 - 60);
                    c.Blossom(Makings.Glaze(i == 0 ? new(250, 226, 120) : i == 3 ? new(236, 120, 132) : new(240, 236, 226)), Makings.Glaze(new(232, 140, 52)), top, 7.4f, 8, 0, 24);
                }), 0, 0, 0);
            else if (i == 11)
                set.Named("candle-in-a-bottle", Finds.Candlestick, x, floor - 31, z, scale: 0.6f);
        }
    }
}

internal sealed class BottleOnTable : ZooTable
{
    private static readonly BottleOnTable View = new();
    public static Painting Ground { get; } = View.Background("bottle-on-the-table");
    public static Painting Shut { get; } = View.Part("bottle-with-its-crown");
    public static Painting Open { get; } = View.Part("bottle-without-its-crown");
    public static Painting Cap { get; } = View.Part("crown-flies");
    public static Painting Duck { get; } = View.Part("duck-bites");

    protected override void Lay(Set set)
    {
        set.Apart("bottle-with-its-crown", KitchenFinds.WaterBottle, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("bottle-without-its-crown", KitchenFinds.Water, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("crown-flies", KitchenFinds.CrownCap, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("duck-bites", KitchenFinds.BottleOpener, 17, Top - 24, 8, scale: 1.3f);
    }
}
