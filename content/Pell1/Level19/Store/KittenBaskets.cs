using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Four baskets, told apart by their pattern: stripes, dots, checks, and one of plain wicker.</summary>
internal static class KittenBaskets
{
    private static readonly Material Wicker = new(new(214, 166, 100), Grain.Wood, 0.6f, 1), Red = Cloth(new(206, 74, 68)), Blue = Cloth(new(66, 112, 176)), Green = Cloth(new(62, 138, 96)), Cream = Cloth(new(238, 226, 200));

    /// <summary>Forty wide, and as high as twenty. The place is the middle of its foot.</summary>
    public static void Basket(Clay c, Vector3 at, float size, int pattern)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        var cloth = pattern switch { 0 => Red, 1 => Blue, 2 => Green, _ => Wicker };
        c.Block(cloth, new(0, -9, 0), new(40, 18, 8), 4);
        for (var i = 0; i < 6; i++)
            if (pattern == 0)
                c.Block(Cream, new(i * 6.4f - 16, -9, 3.2f), new(3, 16.6f, 2.4f), 0.7f);
            else if (pattern == 3)
                c.Bend(Wicker.Lit(i % 2 * 0.2f - 0.14f), 1.2f, 1.2f, 0, new(-18, -2.4f - i * 2.7f, 3.4f), new(-9, -3.4f - i * 2.7f, 4.6f), new(0, -2.4f - i * 2.7f, 3.6f), new(9, -3.4f - i * 2.7f, 4.6f), new(18, -2.4f - i * 2.7f, 3.4f));
        for (var i = 0; i < 15 && pattern is 1 or 2; i++)
            if (pattern == 1)
                c.Ball(Cream, new(i % 5 * 7.6f - 15.2f + (i / 5 == 1 ? 3 : 0) * (i % 5 == 4 ? 0 : 1), -3.8f - i / 5 * 5.2f, 3.8f), new Vector3(1.8f, 1.8f, 0.9f));
            else if (i % 2 == 0)
                c.Block(Cream, new(i % 5 * 7.4f - 14.8f, -3.8f - i / 5 * 5.4f, 3.6f), new(7.2f, 5.2f, 1.4f), 0.3f);
        c.Rod(cloth.Lit(-0.14f), 1.9f, 1.9f, 0, new(-19, -18, 2), new(19, -18, 2));
    }
    /// <summary>And somebody in each. Their heads can be counted.</summary>
    public static void Full(Clay c, Vector3 at, float size, int pattern, int kittens)
    {
        Vector3[] heads = kittens switch
        {
            2 => [new(-9, -21.4f, 0), new(8, -22, 0)],
            3 => [new(-13, -21.4f, 0), new(0, -22.4f, -1), new(13, -21.4f, 0)],
            4 => [new(-15.6f, -21.4f, 0), new(-5.2f, -22.6f, -1), new(5.4f, -21.4f, 0), new(15.8f, -22.6f, -1)],
            _ => [new(-9, -26.4f, -2), new(9, -26.8f, -2), new(-17, -21.4f, 0), new(0, -21, 0.6f), new(17, -21.4f, 0)],
        };
        using (c.At(at.X, at.Y, at.Z, scale: size))
            foreach (var (i, head) in heads.Index())
                Kitten(c, head, pattern * 5 + i);
        Basket(c, at + new Vector3(0, 0, 1), size, pattern);
    }

    /// <summary>Comfortable, and still on duty: one eye is open.</summary>
    public static void Winks(Clay c, Vector3 at, float size)
    {
        using var place = c.At(at.X, at.Y, at.Z, 0, 0, -8, size);
        Face(c, 0, isAwake: false);
        c.Ball(Glaze(new(244, 206, 92)), new(2.1f, -0.8f, 3.8f), new Vector3(1.5f, 1.5f, 0.8f));
        c.Ball(AnimalParts.Black, new(2.1f, -0.8f, 4.5f), new Vector3(0.6f, 1.2f, 0.3f));
    }

    /// <summary>The face of one of hers. None of them kept still.</summary>
    private static void Kitten(Clay c, Vector3 at, int number)
    {
        using var place = c.At(at.X, at.Y, at.Z, (number * 13 + 5) % 31 - 15, 0, (number * 17 + 3) % 37 - 18);
        Face(c, number, isAwake: number % 5 != 2);
    }

    private static void Face(Clay c, int number, bool isAwake)
    {
        var coat = Cloth((number % 4) switch { 0 => new(146, 146, 166), 1 => new(232, 154, 82), 2 => new(86, 78, 96), _ => new(230, 220, 204) });
        c.Ball(coat, default, new Vector3(5.4f, 4.7f, 4));
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(coat, 2, 0.5f, 0.8f, new(side * 3.2f, -2.8f, 0), new(side * 4.5f, -7.2f, 0));
            c.Ball(AnimalParts.Black, new(side * 2.1f, -0.6f, 3.7f), new Vector3(0.95f, isAwake ? 1.15f : 0.3f, 0.6f));
            c.Ball(Cream, new(side * 1.1f, 1.7f, 3.6f), new Vector3(1.5f, 1.1f, 0.9f));
        }
        c.Ball(Red.Lit(0.4f), new(0, 0.9f, 4.4f), new Vector3(0.8f, 0.5f, 0.5f));
    }
}
