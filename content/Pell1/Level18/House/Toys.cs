using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtToys()
    {
        house.Collectable(Bowl, PalmHouse.Bowl);
        house.Collectable(Bamboo, PalmHouse.Bamboo);
        house.Collectable(Knife, PalmHouse.Knife);
        var whisk = house.Part(PalmHouse.Whisk);
        ZoomShot(23, house.Area(PalmHouse.Rattle), RattleView.Ground).Collectable(Whisk, RattleView.Whisk).Hides(whisk);
        ZoomShot(25, house.Area(PalmHouse.Drum), DrumView.Ground).Collectable(Drumstick, DrumView.Drumstick);
    }
}

/// <summary>A place under the dome, seen from near.</summary>
/// <param name="x">With <paramref name="y"/>: which place of the room lies behind its middle.</param>
internal abstract class HouseView(float x, float y, float centimetre, float above, float far) : SmallSet(ZooLight.House, centimetre, above, far)
{
    protected override void Behind(Painter p) => PalmHouse.Behind(p, x, y);

    /// <summary>Earth, and what has fallen on it.</summary>
    protected static void Ground(Set set, float y, float leaf = 1) => set.Shape(c =>
    {
        c.Block(HouseClay.Soil, new(0, y + 10, 0), new(500, 20, 300), 1);
        for (var i = 0; i < 16; i++)
            using (c.At((i * 0.7549f % 1 - 0.5f) * 150 * leaf, y, (i * 0.5698f % 1 - 0.5f) * 110 * leaf, i * 67, 86, 0, leaf))
                c.Ball(new(new SkiaSharp.SKColor(86, 120, 82).Mix(new(176, 126, 80), i % 5 * 0.2f), Grain.Leather), default, new System.Numerics.Vector3(3, 6, 0.6f));
    });
}

internal sealed class RattleView() : HouseView(576, 640, centimetre: 12.4f, above: 4, far: 190)
{
    private static readonly RattleView View = new();
    public static new Painting Ground { get; } = View.Background("rattle-view");
    public static Painting Whisk { get; } = View.Part("whisk-on-a-rope");

    protected override void Build(Set set)
    {
        set.Put(HouseClay.Rattle, 0, -19, 0, scale: 1.1f);
        set.Apart("whisk-on-a-rope", HouseClay.WhiskOnRope, 0, -19, 3, scale: 1.1f);
    }
}

internal sealed class DrumView() : HouseView(547, 790, centimetre: 13, above: 36, far: 150)
{
    private static readonly DrumView View = new();
    public static new Painting Ground { get; } = View.Background("drum-view");
    public static Painting Drumstick { get; } = View.Part("stick-on-the-drum");

    protected override void Build(Set set)
    {
        Ground(set, 46);
        set.Put(HouseClay.Drum, 0, 46, 0, scale: 1.08f);
        set.Put(Finds.Banana, -42, 46, 12, 40);
        set.Put(Finds.Colander, 44, 46, -6, 20);
        set.Put(Finds.Peanut, 36, 46, 24, 70, scale: 0.6f);
        set.Put(Finds.Peanut, -33, 46, 30, 10, scale: 0.6f);
        set.Apart("stick-on-the-drum", Set.Lying(HouseFinds.Drumstick, 58), 1, -12.4f, 2);
    }
}
