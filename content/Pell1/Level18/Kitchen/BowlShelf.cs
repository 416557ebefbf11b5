using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level18.KitchenFinds;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Four bowls, each with what its owner likes. They stand in no order; the fridge wants one.</summary>
internal sealed class BowlShelf() : SmallSet(ZooLight.Kitchen, centimetre: 10.6f, above: 9, far: 230)
{
    /// <summary>From small to large.</summary>
    public static readonly float[] Radius = [8, 10.6f, 13.2f, 16];

    /// <summary>From the left: the size of each bowl, and what lies in it.</summary>
    private static readonly (int Size, int Food)[] Bowls = [(2, 0), (0, 3), (3, 2), (1, 1)];

    private static readonly BowlShelf View = new();
    public static Painting Ground { get; } = View.Background("bowls-on-the-shelf");

    /// <summary>The shelf with all, its board at 0.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        c.Block(KitchenClay.Wood, new(0, 1.6f, 0), new(110, 3.2f, 28), 1);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Material.Brass, 1.2f, 1, 0, new(side * 44, 3, 9), new(side * 44, 9, 6), new(side * 44, 15, -12));
        var x = -51f;
        foreach (var (size, food) in Bowls)
        {
            x += Radius[size];
            using (c.At(x, 0, 0))
                Bowl(c, size, food);
            x += Radius[size] + 2.4f;
        }
    });

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 566, 300, 3.4f);

    protected override void Build(Set set) => set.Put(InTheRoom, 0, 14, 0);

    private static void Bowl(Clay c, int size, int food)
    {
        using (c.At(0, 0, 0, scale: Radius[size] / 10))
        {
            c.Turned(Enamel, "M0 0L5 0L5 -1C8.4 -2.6 9.8 -5.6 10 -9L9.2 -9C8.8 -6 7.6 -3.6 4.6 -2.4L0 -2.4Z", 0.3f);
            c.Hoop(Tomato, -8.6f, 9.8f, 0.6f);
            for (var i = 0; i < 9; i++)
                c.Ball(Tomato, c.Skin(new(0, -5, 0), new(MathF.Sin(i * 0.4f - 1.6f), 0.02f, MathF.Cos(i * 0.4f - 1.6f))), 0.5f);
        }
        using (c.At(0, -Radius[size] * 0.62f, 0, scale: 0.72f + size * 0.24f))
            c.Put(Feed.Of(food));
    }
}
