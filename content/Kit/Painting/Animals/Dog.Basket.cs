using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>A dog in a basket, and the basket.</summary>
public sealed partial record Dog
{
    private static readonly Material Willow = new(new(190, 138, 84), Grain.Wood, 1, 0.8f),
        Cushion = new(new(150, 54, 54), Grain.Cloth);

    public static Sculpture EmptyBasket { get; } = new(Basket);

    /// <summary>Curled up on the floor.</summary>
    public Sculpture Asleep => new(c => Curled(c, isAwake: false));

    /// <summary>Curled up, his nose on his paws.</summary>
    public Sculpture InBasket(bool isAwake = false) => new(c =>
    {
        Basket(c);
        using var place = c.At(0, -5, -1);
        Curled(c, isAwake);
    });

    private static void Basket(Clay c)
    {
        c.Turned(Willow.Lit(-0.3f), "M0 0L31 0L32 -4L0 -4Z", 0.6f);
        c.Turned(Cushion, "M0 -3L28 -3C33 -5 32 -9 27 -9C18 -7 9 -7 0 -7Z", 0.6f);
        for (var row = 0; row < 4; row++)
            for (var i = row % 2; i < 30; i += 2)
                using (c.At(0, -2.2f - row * 3.2f, 0, i * 12))
                    c.Bend(Willow.Lit((i * 7 + row * 5) % 5 * 0.03f - 0.06f), 1.7f, 1.7f, 0, new(-7.6f, 0, 30.6f + row * 1.5f),
                        new(0, 0, 34 + row * 1.5f), new(7.6f, 0, 30.6f + row * 1.5f));
        using var rim = c.At(0, -14.4f, 0, 0, 90);
        c.Ring(Willow.Lit(0.08f), default, 38, 2.3f);
    }

    private void Curled(Clay c, bool isAwake)
    {
        c.Bend(Coat, 10.4f, 9.4f, 0, new(17, -9, 6), new(16, -12, -8), new(0, -13, -15), new(-15, -12, -8), new(-17, -12.4f, 4));
        c.Ball(Coat, new(1, -8, -3), new Vector3(17, 10, 13), join: 6);
        c.Ball(Coat, new(15, -10, 8), new Vector3(10, 9.6f, 9), join: 3);
        c.Bend(Coat, 3.8f, 3.2f, 2, new(15, -5, 15), new(9, -4, 19), new(4, -3.4f, 19));
        c.Ball(Pale, new(3, -3.8f, 19.6f), new Vector3(4.4f, 3, 3.6f), join: 1);
        c.Bend(Coat.Lit(0.1f), 3.4f, 1.6f, 0, new(23, -8, 0), new(27, -7, 10), new(21, -6, 19), new(13, -9, 22));
        c.Bend(Coat, 9, 7, 0, new(-15, -13, -2), new(-14, -16, 10));
        using (c.At(-13.6f, -17, 9.6f, 6, 64))
            c.Ring(Collar, default, 8, 1.3f);
        using (c.At(-12, -18.4f, 18, 16, 4, -6))
            Head(c, isAwake);
    }
}
