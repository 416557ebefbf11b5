using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Three animals, clipped from box. Somebody has given them eyes: saucers, and a button in each.</summary>
internal static class Hedges
{
    private static readonly Material Box = VillaThings.Glazed(new(62, 112, 76)) with { Gloss = 0.15f };

    /// <summary>Its longest arm has caught something: 116 high, 160 wide.</summary>
    public static Sculpture Octopus { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Arm(8, 5, new(side * 12, -20, -6), new(side * 36, -12, -14), new(side * 58, -10, -10), new(side * 68, -24, -6));
            c.Arm(8.4f, 5, new(side * 12, -22, 14), new(side * 26, -9, 32), new(side * 46, -8, 36), new(side * 56, -18, 30));
        }
        c.Arm(9, 5.4f, new(-16, -52, 6), new(-42, -38, 10), new(-62, -50, 8), new(-62, -74, 6), new(-48, -78, 8));
        c.Arm(9.4f, 5, new(16, -48, 8), new(40, -38, 14), new(64, -46, 14), new(76, -68, 8), new(66, -88, 4), new(50, -82, 8), new(52, -68, 14));
        c.Bush(new(0, -34, 0), new(26, 30, 22), 150);
        c.Bush(new(0, -82, 0), new(32, 34, 28), 230);
        c.HedgeEyes(new(0, -78, 0), new(32, 34, 28), 0.42f, 7);
    });

    public static Sculpture Gorilla { get; } = new(c =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Arm(13, 11, new(side * 15, -34, 0), new(side * 19, -12, 6));
            c.Arm(13, 10, new(side * 33, -86, 2), new(side * 48, -58, 8), new(side * 46, -28, 14), new(side * 44, -12, 18));
        }
        c.Bush(new(0, -58, 0), new(36, 36, 26), 230);
        c.Bush(new(0, -98, 8), new(21, 21, 20), 130);
        c.Bush(new(0, -92, 20), new(14, 10, 11), 60);
        c.HedgeEyes(new(0, -101, 8), new(21, 21, 20), 0.42f, 4.4f);
    });

    /// <summary>With open wings, on a post.</summary>
    public static Sculpture Bird { get; } = new(c =>
    {
        c.Rod(new(new(96, 74, 72), Grain.Wood), 5, 5, 0, new(0, 0, 0), new(0, -40, 0));
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.Arm(9 - i, 4.4f, new(side * 14, -60 + i * 6, 0), new(side * 38, -70 + i * 11, 2), new(side * (58 - i * 6), -94 + i * 17, 0));
        c.Bush(new(0, -56, 0), new(21, 26, 18), 130);
        c.Bush(new(3, -88, 6), new(14, 14, 13), 80);
        c.Rod(new(new(176, 116, 60), Grain.Wood), 4, 1, 0, new(8, -87, 17), new(17, -82, 26));
        c.HedgeEyes(new(3, -90, 6), new(14, 14, 13), 0.5f, 3.4f);
    });

    /// <summary>Small leaves all over a round body; what nobody sees has none.</summary>
    private static void Bush(this Clay c, Vector3 at, Vector3 radii, int leaves)
    {
        c.Ball(Box.Lit(-0.4f), at, radii * 0.95f);
        for (var i = 0; i < leaves; i++)
        {
            var y = 1 - 2 * (i + 0.5f) / leaves;
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var way = new Vector3(sin * MathF.Sqrt(1 - y * y), -y, cos * MathF.Sqrt(1 - y * y));
            if (way.Z > -0.35f)
                c.Leaves(i, at + way * radii * 0.98f, radii.X * 2.5f / MathF.Sqrt(leaves));
        }
    }

    private static void Arm(this Clay c, float first, float last, params Vector3[] way)
    {
        c.Bend(Box.Lit(-0.4f), first * 0.9f, last * 0.9f, 0, way);
        var path = AnimalParts.Flow(way);
        var (from, number) = (new Vector3(1e5f), 0);
        foreach (var (i, at) in path.Index())
        {
            if ((at - from).Length() < 3.4f)
                continue;
            from = at;
            var thick = first + (last - first) * i / path.Length;
            var along = Vector3.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
            var across = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ));
            for (var k = 0; k < 5; k++)
            {
                var (sin, cos) = MathF.SinCos((k - 2 + number % 2 * 0.5f) * 0.72f);
                c.Leaves(number * 5 + k, at + (across * sin + new Vector3(0, 0, cos)) * thick, 3.1f);
            }
            number++;
        }
    }

    private static void Leaves(this Clay c, int number, Vector3 at, float size) =>
        c.Ball(Box.Lit(number * 7 % 5 * 0.07f - 0.12f), at, new Vector3(size * (0.8f + number % 3 * 0.16f), size * 0.8f, size * 0.7f));

    private static void HedgeEyes(this Clay c, Vector3 at, Vector3 radii, float apart, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var way = Vector3.Normalize(new Vector3(side * apart, -0.06f, 1));
            var eye = at + way * radii * 1.04f;
            using var place = c.At(eye.X, eye.Y, eye.Z, side * apart * 44);
            c.Ball(new(new(190, 104, 72), Grain.Stone), default, new Vector3(size * 1.24f, size * 1.24f, size * 0.5f));
            c.Ball(VillaThings.Glazed(new(226, 218, 200)), new(0, 0, size * 0.2f), new Vector3(size, size, size * 0.44f));
            c.Ball(VillaThings.Glazed(new(44, 36, 50)), new(side * -size * 0.16f, size * 0.14f, size * 0.5f), new Vector3(size * 0.5f, size * 0.5f, size * 0.26f));
            c.Ball(VillaThings.Glazed(new(240, 236, 226)), new(side * -size * 0.16f - size * 0.18f, -size * 0.06f, size * 0.74f), size * 0.13f);
        }
    }
}
