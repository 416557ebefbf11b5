using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Animals clipped from box. Somebody always gives them eyes.</summary>
internal static class Topiary
{
    private static readonly Material Box = new(new(62, 112, 76), Grain.None, 1, 0, 0.15f);

    /// <summary>Small leaves all over a round body; what nobody sees has none.</summary>
    public static void Bush(this Clay c, Vector3 at, Vector3 radii, int leaves)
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

    public static void HedgeArm(this Clay c, float first, float last, params Vector3[] way)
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

    private static Material Shining(SkiaSharp.SKColor colour) => new(colour, Grain.None, 1, 0, 0.5f);

    private static void Leaves(this Clay c, int number, Vector3 at, float size) =>
        c.Ball(Box.Lit(number * 7 % 5 * 0.07f - 0.12f), at, new Vector3(size * (0.8f + number % 3 * 0.16f), size * 0.8f, size * 0.7f));

    public static void HedgeEyes(this Clay c, Vector3 at, Vector3 radii, float apart, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var way = Vector3.Normalize(new Vector3(side * apart, -0.06f, 1));
            var eye = at + way * radii * 1.04f;
            using var place = c.At(eye.X, eye.Y, eye.Z, side * apart * 44);
            c.Ball(new(new(190, 104, 72), Grain.Stone), default, new Vector3(size * 1.24f, size * 1.24f, size * 0.5f));
            c.Ball(Shining(new(226, 218, 200)), new(0, 0, size * 0.2f), new Vector3(size, size, size * 0.44f));
            c.Ball(Shining(new(44, 36, 50)), new(side * -size * 0.16f, size * 0.14f, size * 0.5f), new Vector3(size * 0.5f, size * 0.5f, size * 0.26f));
            c.Ball(Shining(new(240, 236, 226)), new(side * -size * 0.16f - size * 0.18f, -size * 0.06f, size * 0.74f), size * 0.13f);
        }
    }
}
