using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Spares of everything, in their true size.</summary>
internal static class CupboardThings
{
    private static readonly Material
        Brass = new(new(206, 154, 70), Grain.Leather, 1, 0.3f, 0.4f), Dark = new(new(50, 34, 50), Grain.Leather, 1, 0.4f),
        Red = new(new(196, 62, 50), Grain.None, 1, 0, 0.4f), Cream = new(new(238, 222, 196), Grain.Leather, 1, 0.4f),
        Clay = new(new(214, 122, 84), Grain.Plaster, 1, 0.6f);

    private static Sculpture Cactus { get; } = new(c =>
    {
        var green = new Material(new(96, 150, 92), Grain.Cloth, 1);
        c.Rod(green, 3, 2.8f, 0, new(0, 0, 0), new(0, -9, 0));
        c.Bend(green, 1.6f, 1.4f, 0.8f, new(2, -4, 0), new(5.6f, -5, 0), new(5.8f, -9, 0));
        for (var i = 0; i < 16; i++)
            c.Ball(Cream, c.Skin(new(0, -2 - i * 0.6f, 0), new(MathF.Sin(i * 2.4f), 0, 0.5f + MathF.Cos(i * 2.4f))), 0.34f);
        for (var i = 0; i < 5; i++)
            c.Ball(new(new(236, 120, 150), Grain.None), new(MathF.Sin(i * 1.256f) * 1.5f, -12.4f, MathF.Cos(i * 1.256f) * 1.5f),
                new Vector3(1.2f, 0.8f, 1.2f));
        c.Ball(Brass, new(0, -12.8f, 0), 0.9f);
    });

    public static Sculpture Trumpet { get; } = new(c =>
    {
        using (c.At(0, -25.4f, 0, 30, 0, 90))
            c.Put(Finds.Trumpet, 0, 7, 0);
    });

    public static Sculpture Umbrella { get; } = new(c =>
    {
        using (c.At(0, 0, 0, -40))
        using (c.At(0, 0, 0, roll: 8))
            c.Put(Finds.Umbrella);
    });

    /// <summary>Nobody has watered this boot for years, and it likes that.</summary>
    public static Sculpture Boot { get; } = new(c =>
    {
        c.Put(Finds.Boot, 0, 0, 0, 24, scale: 0.86f);
        c.Put(Cactus, -4, -26, -0.6f);
    });

    /// <summary>It has been broken once, and cared for.</summary>
    public static Sculpture Amphora { get; } = new(c =>
    {
        c.Turned(Clay, "M0 0L5.4 0L4.6 -3C9 -8 13.4 -16 12.6 -23C12 -28 6 -30 4.8 -32L4.6 -37L6.4 -39L0 -39Z", 0.5f);
        c.Ball(Dark, new(0, -39.4f, 0), new Vector3(4.6f, 3, 4.6f), join: 0.4f, cut: true);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Clay.Lit(-0.08f), 1.1f, 1.2f, 0.8f, new(side * 4.8f, -36, 0), new(side * 10, -36.6f, 0),
                new(side * 12.6f, -31, 0), new(side * 11, -26, 0));
        foreach (var (y, radius) in new[] { (-24.6f, 12.4f), (-15.4f, 12) })
            using (c.At(0, y, 0, 0, 90))
                c.Ring(Dark, default, radius, 0.55f);
        for (var i = -4; i < 5; i++)
            c.Rod(Dark, 0.5f, 0.5f, 0, OnSide(c, i * 0.32f, i % 2 == 0 ? -22.4f : -17.6f),
                OnSide(c, i * 0.32f + 0.32f, i % 2 == 0 ? -17.6f : -22.4f));
        var plaster = new Material(new(240, 196, 160), Grain.Cloth);
        foreach (var turn in new[] { -40, 50 })
            using (c.At(4, -10, 8.6f, 24, 24, turn))
                c.Block(plaster, default, new(7, 2, 0.9f), 0.4f);
    });

    private static Vector3 OnSide(Clay c, float turn, float y) => c.Skin(new(0, y, 0), new(MathF.Sin(turn), 0, MathF.Cos(turn)));

    public static Sculpture Drum { get; } = new(c =>
    {
        c.Turned(Red, "M0 -1L14 -1L14 -19L0 -19Z", 0.3f);
        c.Turned(Cream, "M0 -19L13.6 -19L13.6 -20L0 -20Z", 0.3f);
        foreach (var y in new[] { -1.6f, -18.6f })
            using (c.At(0, y, 0, 0, 90))
                c.Ring(Brass, default, 14.2f, 1.1f);
        for (var i = 0; i < 12; i++)
        {
            var (one, two) = (new Vector3(MathF.Sin(i * MathF.Tau / 12), 0, MathF.Cos(i * MathF.Tau / 12)) * 14.6f,
                new Vector3(MathF.Sin((i + 0.5f) * MathF.Tau / 12), 0, MathF.Cos((i + 0.5f) * MathF.Tau / 12)) * 14.6f);
            c.Rod(Cream, 0.4f, 0.4f, 0, one + new Vector3(0, -17, 0), two + new Vector3(0, -3, 0));
            c.Rod(Cream, 0.4f, 0.4f, 0, two + new Vector3(0, -3, 0),
                new Vector3(MathF.Sin((i + 1) * MathF.Tau / 12) * 14.6f, -17, MathF.Cos((i + 1) * MathF.Tau / 12) * 14.6f));
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Material.Oak.Lit(0.2f), 0.7f, 0.9f, 0, new(side * -4, -21.4f, 9), new(side * 9, -22.4f, -12));
            c.Ball(Material.Oak.Lit(0.2f), new(side * -4.4f, -21.8f, 10), 1.5f);
        }
    });

    public static Sculpture RingBuoy { get; } = new(c =>
    {
        c.Bend(Brass, 0.9f, 0.8f, 0, new(0, -16.4f, -4), new(0, -15, 0), new(0, -10, 5), new(0, -13, 6));
        c.Ring(new(new(214, 84, 50), Grain.Leather, 1, 0.4f), default, 12.4f, 4);
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, 0, 0, 45 + i * 90))
            {
                using (c.At(0, -12.4f, 0, 90))
                    c.Ring(Cream, default, 2.4f, 2.2f);
                c.Bend(Material.Linen, 0.5f, 0.5f, 0, new(-2, -16.6f, 1), new(-8, -16.4f, 2),
                    new(-14, -12, 2), new(-16.6f, -2, 1));
            }
    });

    /// <summary>A pair on one string, as for a child. The ground is the hook.</summary>
    public static Sculpture Gloves { get; } = new(c =>
    {
        c.Bend(Brass, 0.9f, 0.8f, 0, new(0, -3, -3), new(0, -1, 0), new(0, 0.6f, 2), new(0, -1.6f, 3.4f));
        foreach (var (side, long_) in new[] { (-1, 8f), (1, 14f) })
        {
            var wool = new Material(new(104, 130, 156), Grain.Cloth, 1.6f);
            c.Bend(Cream, 0.4f, 0.4f, 0, new(0, -0.6f, 1), new(side * 1.6f, long_ * 0.5f, 1), new(side * 4, long_, 1));
            using (c.At(side * 4.4f, long_, 1.4f, 0, 0, side * -6))
            {
                c.Ball(wool, new(0, 8, 0), new Vector3(4, 5, 1.9f));
                for (var i = 0; i < 4; i++)
                    c.Rod(wool, 1.1f, 1, 0.7f, new(i * 1.9f - 2.85f, 11, 0),
                        new(i * 2.3f - 3.45f, i is 0 or 3 ? 16 : 17.6f, 0.4f));
                c.Rod(wool, 1.2f, 1.1f, 0.9f, new(side * -3, 8, 0), new(side * -6.4f, 11.6f, 0.6f));
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 1 + i * 1.3f, 0, 0, 90))
                        c.Ring(i == 1 ? Cream : Red, default, 2.7f, 0.8f);
            }
        }
    });
}
