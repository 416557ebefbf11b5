/*
 * Covers a crate of twelve bottles, of which only number 6 is full, and the table view where that
 * bottle is opened. AtCrate wires both: the bottle is collected from the crate, then the
 * duck-shaped opener is dropped on it at the table and the open bottle can be taken. WaterCrate
 * models the crate twice, as whole sculptures and as a close set, and both use Place and FlowerIn
 * so that they agree. BottleOnTable supplies the pieces for the opening.
 */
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
        // The same bottle as it stands in the kitchen picture; it has to go when the one in the
        // close view is taken.
        var far = kitchen.Part(FeedKitchen.FullBottle);
        crate.Collectable(WaterBottle, WaterCrate.Full).Hides(far);

        var table = Container(4, WaterBottle, BottleOnTable.Ground);
        var uncap = StepsIn(21, table);
        var water = Empties(WaterBottle, table.Collectable(Water, BottleOnTable.Open).Hidden());
        var (bottle, cap, duck) = (table.Part(BottleOnTable.Shut), table.Part(BottleOnTable.Cap).Hidden(), table.Part(BottleOnTable.Duck).Hidden());
        // Shifts are measured from where a piece was painted. The duck is set aside at time 0,
        // arrives at 0.3, leans to 14 and jerks back to -22. In the middle of that jerk, at 0.55,
        // the shut bottle gives way to the open one and the loose cap, so the change is hidden by
        // the movement. The cap rises until 0.85, falls until 1.25 and bounces once; the duck is
        // gone at 1.4.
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

    /// <summary>
    /// Four to a row, three rows. The division is in whole numbers and picks the row before it is
    /// scaled: bottle 6 is column 2 of row 1, so (7, 0), and bottle 11 is (21, 13.4).
    /// </summary>
    private static (float X, float Z) Place(int bottle) => (bottle % 4 * 14 - 21, bottle / 4 * 13.4f - 13.4f);

    /// <summary>
    /// The number varies the flower: bottle 0 gets its top at (-4, -52) and its leaf at -60, bottle
    /// 9 at (5, -47) and 120. Any number but 0 and 3 has the pale petals.
    /// </summary>
    private static Sculpture FlowerIn(int bottle) => new(c =>
    {
        var top = new Vector3(bottle - 4, -52 + bottle % 2 * 5, 3);
        c.Bend(Makings.Green, 0.8f, 0.6f, 0, new(0, -22, 0), new(bottle * 0.3f, -40, 1), top);
        c.Leaf(Makings.Green, new(0, -36, 1), 8, 0, 0, bottle * 20 - 60);
        c.Blossom(Makings.Glaze(bottle == 0 ? new(250, 226, 120) : bottle == 3 ? new(236, 120, 132) : new(240, 236, 226)), Makings.Glaze(new(232, 140, 52)), top, 7.4f, 8, 0, 24);
    });

    /// <summary>The eleven with their flowers and the candle.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        var paint = KitchenFinds.Tomato with { Grain = Grain.Wood, Strength = 0.4f, Gloss = 0.1f };
        c.Block(paint, new(0, -10, 0), new(63, 20, 47), 1.4f);
        // The hollow reaches from -25 down to -3 and the box from -20 to 0, which leaves it open
        // above with a floor 3 thick. That is why the bottles stand at -3.
        c.Block(paint.Lit(-0.3f), new(0, -14, 0), new(58, 22, 42), 0.6f, cut: true);
        for (var i = 0; i < 12; i++)
        {
            var (x, z) = Place(i);
            using var bottle = c.At(x, -3, z);
            // Number 6 is a sculpture of its own, FullOneInTheRoom, so that it can be removed
            // without the crate.
            if (i != 6)
                c.Put(KitchenFinds.Water);
            if (i is 0 or 3 or 9)
                c.Put(FlowerIn(i));
            else if (i == 11)
                using (c.At(0, -28, 0, scale: 0.6f))
                    c.Put(Finds.Candlestick);
        }
    });

    public static Sculpture FullOneInTheRoom { get; } = new(c =>
    {
        using (c.At(Place(6).X, -3, Place(6).Z, scale: 1.05f))
            c.Put(KitchenFinds.WaterBottle);
    });

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1000, 900, 3);

    protected override void Build(Set set)
    {
        const float floor = 24;
        set.Stones(KitchenClay.FloorTile, 0, floor, -6, 160, 130, 30);
        set.Box(KitchenFinds.Tomato with { Grain = Grain.Wood, Strength = 0.4f, Gloss = 0.1f }, 0, floor - 2, 0, 58, 42, 20, 2.4f);
        for (var i = 0; i < 12; i++)
        {
            var (x, z) = Place(i);
            if (i == 6)
            {
                // Set apart under the name that Full asks for, since this bottle can be taken
                // away; the rest of the round is for empty ones.
                set.Apart("full-bottle", KitchenFinds.WaterBottle, x, floor - 3, z, scale: 1.05f);
                continue;
            }
            set.Put(KitchenFinds.Water, x, floor - 3, z, i * 40, scale: i == 5 ? 0.98f : 1);
            // Pieces given to Named are fetched with View.Detail, those given to Apart with
            // View.Part. A new flower needs its number here, in InTheRoom and in Flowers.
            if (i is 0 or 3 or 9)
                set.Named($"flower-in-bottle-{i}", FlowerIn(i), x, floor, z);
            else if (i == 11)
                set.Named("candle-in-a-bottle", Finds.Candlestick, x, floor - 31, z, scale: 0.6f);
        }
    }
}

/// <summary>
/// The table on which the bottle is opened. Shut bottle, open bottle and cap share one place and
/// one scale, so that swapping them in the clip shows no jump; move one and the others must follow.
/// </summary>
internal sealed class BottleOnTable : ZooTable
{
    private static readonly BottleOnTable View = new();
    public static Painting Ground { get; } = View.Background("bottle-on-the-table");
    public static Painting Shut { get; } = View.Part("bottle-with-its-crown");
    public static Painting Open { get; } = View.Part("bottle-without-its-crown");
    public static Painting Cap { get; } = View.Part("crown-flies");
    public static Painting Duck { get; } = View.Part("duck-bites");

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1000, 640, 3);

    protected override void Lay(Set set)
    {
        set.Apart("bottle-with-its-crown", KitchenFinds.WaterBottle, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("bottle-without-its-crown", KitchenFinds.Water, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("crown-flies", KitchenFinds.CrownCap, 0, Top + 1, 8, scale: 1.4f);
        set.Apart("duck-bites", KitchenFinds.Duck, 25, Top - 26, 8, scale: 1.15f);
    }
}
