using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What the player finds in the tower, and takes along for a few steps.</summary>
internal static class TowerFinds
{
    private static readonly Material Coral = new(new(232, 92, 80), Grain.Cloth, 1, 0.5f), Petrol = new(new(24, 112, 130), Grain.Cloth, 1, 0.5f), Quill = new(new(246, 226, 186), Grain.None, 1, 0, 0.4f);

    public static Sculpture Ladder { get; } = TowerThings.HensLadder(TowerThings.Bamboo);

    /// <summary>A coil of rope that still has leaves.</summary>
    public static Sculpture Liana { get; } = new(c =>
    {
        for (var turn = 0; turn < 5; turn++)
            c.Hoop(TowerClay.Liana.Lit(turn % 2 * 0.14f - 0.04f), -2.4f - turn * 2.8f, 16.4f - turn % 2 * 1.8f, 1.9f);
        c.Bend(TowerClay.Liana.Lit(0.1f), 1.9f, 1.5f, 0, new(12, -14, 10), new(20, -12, 16), new(27, -3, 16), new(33, -2, 10));
        foreach (var (i, at) in Makings.Circle(7, 18, -9).Index())
            c.Feather(TowerClay.Liana.Lit(0.24f), at, at * 1.7f + new Vector3(0, -3 - i % 3 * 2, 0), new(0, -1, 0.2f), 5);
    });

    /// <summary>Long and red. Its quill is cut by nature like the bit of a key. It stands on its quill.</summary>
    public static Sculpture Feather { get; } = new(c =>
    {
        Vector3[] shaft = [new(0, 0, 0), new(0.4f, -10, 0), new(2.4f, -22, 0), new(6.4f, -34, 0)];
        for (var i = 0; i < 15; i++)
        {
            var t = i / 14f;
            var at = new Vector3(6.4f * t * t, -11 - t * 23, 0);
            foreach (var side in AnimalParts.Sides)
                c.Feather((t > 0.72f ? Petrol : Coral).Lit(i % 2 * 0.08f + (side > 0 ? 0.06f : 0)), at, at + new Vector3(side * (4.4f - t * 1.6f) + t * 2, -5.4f, 0), Vector3.UnitZ, 1.3f);
        }
        c.Bend(Quill, 0.7f, 0.3f, 0, [.. shaft.Select(at => at + new Vector3(0, 0, 0.5f))]);
        foreach (var y in new[] { -1.2f, -3.4f, -4.8f })
            c.Block(Quill, new(1.2f, y, 0.4f), new(1.6f, 0.9f, 0.8f), 0.2f);
    });

    public static Sculpture Heap { get; } = new(c =>
    {
        Material nut = new(new(240, 206, 146), Grain.Wood, 0.3f, 0.5f);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using (c.At(sin * (2 + i * 0.8f), -6.4f - (11 - i) * 0.34f, cos * (2 + i * 0.6f), i * 50, 0, i * 37 % 50 - 25))
            {
                c.Ball(nut.Lit(i % 3 * 0.07f), default, new Vector3(3.2f, 2.4f, 2.5f));
                c.Bend(nut.Lit(-0.34f), 0.3f, 0.3f, 0, new(-2.6f, -1, 1.4f), new(0, -1.6f, 2.2f), new(2.6f, -1, 1.4f));
            }
        }
    });

    /// <summary>In the cloth in which they were cracked.</summary>
    public static Sculpture Kernels { get; } = new(c =>
    {
        Material cloth = new(new(50, 74, 138), Grain.Cloth);
        c.Ball(cloth, new(0, -3, 0), new Vector3(17, 5, 15));
        foreach (var (i, at) in Makings.Circle(4, 15, -4).Index())
            c.Feather(cloth, at * 0.6f, at * 1.7f + new Vector3(0, i % 2 * 3 - 1, 0), new(0, -1, 0.1f), 9, join: 5);
        c.Ball(cloth, new(0, -8, 0), new Vector3(14, 5, 12), join: 2, cut: true);
        c.Put(Heap);
    });

    /// <summary>A brass cuff for a slim foot, with a swallow on it. It stands on the origin, 5 wide.</summary>
    public static Sculpture Ring { get; } = new(c =>
    {
        var brass = Material.Brass.Lit(0.08f);
        c.Turned(brass, "M0 0L2.7 0L2.7 -3L0 -3Z", 0.3f);
        c.Turned(brass.Lit(-0.3f), "M0 1L2.1 1L2.1 -4L0 -4Z", 0.1f, cut: true);
        foreach (var y in new[] { -0.2f, -2.8f })
            c.Hoop(brass.Lit(0.14f), y, 2.7f, 0.3f);
        using (c.At(0, -1.5f, 2.7f, scale: 0.024f))
            c.Cut(Makings.Dark, Engraving.SwallowOutline, 12, 1);
    });

    /// <summary>A lock as thin as a quill, at the side of the ring.</summary>
    public static Sculpture RingLock { get; } = new(c =>
    {
        var brass = Material.Brass.Lit(-0.06f);
        c.Ball(brass, new(3.4f, -1.5f, 0.6f), new Vector3(1.3f, 1.5f, 1.2f));
        c.Ball(Makings.Dark, new(3.7f, -1.5f, 1.7f), new Vector3(0.42f, 0.42f, 0.3f));
        c.Ring(brass.Lit(0.2f), new(3.7f, -1.5f, 1.7f), 0.62f, 0.16f);
    });
}
