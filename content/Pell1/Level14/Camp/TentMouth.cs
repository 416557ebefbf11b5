/*
 * Builds the inside of a tent with three beds, a low table and an empty plate. The melon is a part
 * of its own, so the plate can be seen with or without it, while all else belongs to the
 * background.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Three beds, and a plate on which nothing lies.</summary>
internal sealed class TentMouth() : SmallSet(CatcherLight.StoreTent, centimetre: 4.6f, above: 15, far: 330)
{
    private const float Floor = 62;

    /// <summary>
    /// Must stay the first static here, for Ground and Served call it as they are initialised.
    /// </summary>
    private static readonly TentMouth View = new();
    public static Painting Ground { get; } = View.Background("their-tent");
    public static Painting Served { get; } = View.Part("melon-on-the-plate");

    protected override void Behind(Painter p) => p.Fill(Whole, new(74, 76, 52));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(CampFurniture.Dust.Lit(-0.14f), new(0, Floor + 10, 10), new(420, 20, 330), 2);
            // The remainder keeps its sign: odd strips get -0.1 left of the middle and 0.1 right
            // of it, even ones 0. At the floor, i * i brings the outer strips forward, from depth
            // -120 in the middle to -4.8 at the sides.
            for (var i = -8; i <= 8; i++)
                c.Bend(Tents.Olive.Lit(i % 2 * 0.1f), 10, 15, i == -8 ? 0 : 2, new(i * 6, -150, -70), new(i * 15, -60, -110 + MathF.Abs(i) * 5), new(i * 23, Floor, -120 + i * i * 1.8f));
            c.Rod(Material.Oak, 4, 4, 0, new(0, -150, -40), new(0, Floor, -30));
        });
        foreach (var (x, z, turn) in new[] { (-92f, -14f, 74f), (92, -14, -74), (0, -74, 0) })
            set.Put(Furniture.CampBed, x, Floor, z, turn);
        set.Put(Finds.Teddy, 88, Floor - 44, -40, -20, scale: 1.2f);
        set.Put(Finds.Sock, -40, Floor - 90, -32, 0, 0, 20);
        set.Put(Finds.Lantern, 30, Floor, -22, scale: 1.2f);
        set.Put(CampFurniture.LowTable, 0, Floor, 40);
        set.Put(Finds.Cutlery, 30, Floor - 26, 44, 30, -80);
        set.Put(new(c => c.Turned(Makings.White, "M0 0L10 0L18 -2.4L19 -4L16 -3.4L9 -1.4L0 -1.4Z", 0.4f)), -4, Floor - 26, 42);
        // Same x and depth as the plate, and 2 higher, so that it lies on it.
        set.Apart("melon-on-the-plate", CatcherFinds.Slices, -4, Floor - 28, 42);
    }
}
