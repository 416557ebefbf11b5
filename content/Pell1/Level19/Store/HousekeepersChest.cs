using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtChest()
    {
        var chest = ZoomShot(22, store.Area("housekeeper's chest", StoreRoom.ChestAt), HousekeepersChest.Ground);
        chest.Collectable(Bulb, HousekeepersChest.Bulb);
        chest.Collectable(Duster, HousekeepersChest.Duster);
    }
}

/// <summary>She keeps what breaks among what is soft.</summary>
internal sealed class HousekeepersChest() : StoreView(1120, 760, centimetre: 13.6f, above: 58, far: 160)
{
    private static readonly Material Lilac = Carpentry.Paint(166, 138, 196);

    private static readonly HousekeepersChest View = new();
    public static Painting Ground { get; } = View.Background("housekeepers-chest-near");
    public static Painting Bulb { get; } = View.Part("small-bulb");
    public static Painting Duster { get; } = View.Part("feather-duster");

    protected override void Build(Set set)
    {
        const float bottom = 16;
        set.Stones(new Material(new(104, 106, 140), Grain.Stone, 1, 0.6f), 0, bottom + 6, 0, 170, 130, 36);
        set.Box(Lilac, 0, bottom, 2, 76, 46, 22, 3, lining: Cloth(new(232, 214, 180)));
        set.Shape(c =>
        {
            for (var i = 0; i < 16; i++)        // lace, all round
                c.Ball(StoreClay.Sheet, new(i * 4.8f - 36, bottom - 17.4f, 28.4f), new Vector3(2.6f, 3, 0.8f));
            foreach (var (x, z, turn, colour) in new[] { (-24f, -9f, 12f, 0), (-8, -12, -10, 1), (10, -11, 6, 2), (26, -8, -14, 0) })
                using (c.At(x, bottom - 4, z, turn))
                    for (var fold = 0; fold < 3; fold++)
                        c.Block(Cloth(colour switch { 0 => new(168, 142, 204), 1 => new(236, 196, 96), _ => new(120, 180, 170) }).Lit(fold * 0.06f), new(fold - 1, -fold * 2.4f, 0), new(15 - fold, 2.6f, 12), 1.2f);
            for (var i = 0; i < 26; i++)                  // a nest of down
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var wide = 6 + i % 4 * 1.7f;
                c.Ball(Cloth(i % 3 == 0 ? new(236, 170, 196) : i % 3 == 1 ? new(244, 226, 200) : new(218, 136, 170)), new(-19 + sin * wide, bottom - 3 - i % 3, 11 + cos * wide * 0.8f), new Vector3(3.4f, 2, 2.2f));
            }
        });
        set.Put(Finds.Thread, 31, bottom - 1, 16, 20, scale: 0.9f);
        set.Put(Finds.Soap, 31, bottom - 1, 4, 60, scale: 0.8f);
        set.Apart("small-bulb", Set.Lying(StoreFinds.Bulb, 38), -19, bottom - 5, 10, scale: 1.1f);
        set.Apart("feather-duster", Set.Lying(StoreFinds.Duster, 66), 10, bottom - 3, 8, scale: 0.84f);
    }
}
