using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Biscuit, the brown terrier of Harrow House, as a body in space.</summary>
public static class Biscuit
{
    private static readonly Material
        Coat = new(new(206, 142, 84), Grain.Cloth, 1, 1.4f), Pale = new(new(240, 212, 166), Grain.Cloth, 1, 1.4f), Ear = new(new(142, 84, 52), Grain.Cloth, 1, 1.2f),
        Collar = new(new(166, 44, 42), Grain.Leather, 1, 0.5f, 0.3f), Nose = new(new(40, 30, 38), Grain.None, 1, 0, 0.8f),
        Willow = new(new(190, 138, 84), Grain.Wood, 1, 0.8f), Cushion = new(new(150, 54, 54), Grain.Cloth);

    /// <summary>Curled up in his basket, his nose on his paws.</summary>
    public static Sculpture InHisBasket(bool isAwake = false) => new(c =>
    {
        Basket(c);
        using var place = c.At(0, -5, -1);
        Curled(c, isAwake);
    });

    public static Sculpture EmptyBasket { get; } = new(Basket);

    private static void Basket(Clay c)
    {
        c.Turned(Willow.Lit(-0.3f), "M0 0L31 0L32 -4L0 -4Z", 0.6f);
        c.Turned(Cushion, "M0 -3L28 -3C33 -5 32 -9 27 -9C18 -7 9 -7 0 -7Z", 0.6f);
        for (var row = 0; row < 4; row++)
            for (var i = row % 2; i < 30; i += 2)
                using (c.At(0, -2.2f - row * 3.2f, 0, i * 12))
                    c.Bend(Willow.Lit((i * 7 + row * 5) % 5 * 0.03f - 0.06f), 1.7f, 1.7f, 0, new(-7.6f, 0, 30.6f + row * 1.5f), new(0, 0, 34 + row * 1.5f), new(7.6f, 0, 30.6f + row * 1.5f));
        using var rim = c.At(0, -14.4f, 0, 0, 90);
        c.Ring(Willow.Lit(0.08f), default, 38, 2.3f);
    }

    private static void Curled(Clay c, bool isAwake)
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

    private static void Head(Clay c, bool isAwake)
    {
        c.Ball(Coat, new(0, -1.6f, 0), new Vector3(10, 9, 9));
        c.Ball(Pale, new(0, 2.4f, 9), new Vector3(6, 4.8f, 6.4f), join: 3);
        c.Ball(Pale, new(0, -5, 7), new Vector3(1.8f, 5, 2.6f), join: 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Pale, new(side * 3, 4, 12), new Vector3(3.4f, 3, 3.4f), join: 1.4f);
            c.Bend(Ear, 2.6f, 3.8f, 0, new(side * 6.4f, -9, 0), new(side * 10.8f, -8, 2), new(side * 12, 0, 3.4f));
        }
        c.Ball(Nose, new(0, 0, 15.4f), new Vector3(2.7f, 2, 1.7f));
        foreach (var side in new[] { -1, 1 })
            if (isAwake)
            {
                var eye = c.Skin(new(side * 3.4f, -3.2f, 2), new(side * 0.2f, 0, 1));
                c.Ball(Nose, eye, new Vector3(1.6f, 1.8f, 0.9f));
                c.Ball(new(new(255, 255, 255), Grain.None), eye + new Vector3(-0.4f, -0.7f, 0.7f), 0.45f);
            }
            else
                c.Bend(Nose, 0.45f, 0.45f, 0, c.Skin(new(side * 2.6f, -3.2f, 2), Vector3.UnitZ), c.Skin(new(side * 4.2f, -2.2f, 2), Vector3.UnitZ), c.Skin(new(side * 6, -3, 2), Vector3.UnitZ));
    }
}
