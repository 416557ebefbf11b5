using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level11.MuseumClay;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtFlowerTub()
    {
        var stuck = yard.Part(YardRoom.ShearsInTheTub);
        var tub = ZoomShot(0, yard.Area("flower tub", 1120, 456, 160, 160), FlowerTub.Ground);
        tub.Area("geraniums", 60, 60, 1140, 760).Says("Pell_L11_Geraniums");
        tub.Collectable(Shears, FlowerTub.Shears).Hides(stuck);
    }
}

/// <summary>Geraniums at midnight, and shears that somebody has stuck into the earth.</summary>
internal sealed class FlowerTub() : SmallSet(MuseumLight.Yard, centimetre: 14.5f, above: 13, far: 130)
{
    private static readonly FlowerTub View = new();
    public static Painting Ground { get; } = View.Background("flower-tub");
    public static Painting Shears { get; } = View.Part("tub-shears");

    protected override void Behind(Painter p)
    {
        p.BlurredAround(YardRoom.Ground, 1190, 500, 3);
    }

    protected override void Build(Set set)
    {
        var clay = Material.Brick.Of(new(176, 88, 62));
        set.Shape(c =>
        {
            c.Block(Material.Granite.Of(new(134, 140, 168)), new(0, 29, -2), new(104, 5, 32), 1);
            c.Block(clay, new(0, 17, 0), new(70, 18, 22), 2);
            c.Block(clay.Lit(0.1f), new(0, 8.6f, 0), new(74, 5, 26), 1.6f);
            c.Block(new(new(74, 52, 44), Grain.Leather), new(0, 5, 0), new(68, 6, 20), 1, cut: true);
            for (var i = 0; i < 5; i++)
                c.Ring(clay.Lit(0.08f), new(i * 14 - 28, 18, 11), 4.4f, 0.8f);
            c.Blush(clay, new(96, 116, 92, 190), new(-30, 26, 11), 12);
            c.Blush(clay, new(96, 116, 92, 150), new(24, 26, 11), 9);
            var earth = new Material(new(78, 54, 46), Grain.Leather, 0.6f);
            for (var i = 0; i < 46; i++)
                c.Ball(earth.Lit(i % 5 * 0.06f - 0.1f), new(i * 1.45f - 33, 8.4f + i % 3 * 0.3f, i * 7 % 17 - 8), 2.3f);
        });
        foreach (var (kind, x, z, turn) in new[] { (0, -26f, -2f, 10f), (1, -11, 1, 70), (2, 27, -2, 130) })
            set.Put(Geranium(kind), x, 7, z, turn);
        set.Apart("tub-shears", MuseumThings.Shears, 9, -18, 5, turn: -14, roll: 172);
    }
}
