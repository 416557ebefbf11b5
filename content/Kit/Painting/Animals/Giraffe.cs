using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Taller than all others, and polite about it.</summary>
public static class Giraffe
{
    private static readonly Material
        Coat = new(new(242, 196, 118), Grain.Cloth, 1, 0.8f), Spot = new(new(176, 96, 54), Grain.Cloth, 1, 0.8f), Cream = new(new(250, 228, 188), Grain.Cloth),
        Mane = new(new(142, 74, 50), Grain.Cloth, 1, 1.4f), Hoof = new(new(84, 62, 66), Grain.None, 1, 0, 0.3f), Inside = new(new(236, 166, 150), Grain.Cloth);

    /// <summary>Where she stands and looks.</summary>
    public static Sculpture Standing { get; } = Reaching(new(6, -296, 52), 16, 10);

    /// <summary>Her head is where somebody wants it.</summary>
    /// <param name="head">Its middle; she is three metres tall, and her shoulders are at half of that.</param>
    /// <param name="holds">What she has between her lips, seen from the middle of her head.</param>
    public static Sculpture Reaching(Vector3 head, float turn = 0, float nod = 0, float roll = 0, bool isContent = false, Action<Clay>? holds = null) => new(c =>
    {
        c.Ball(Coat, new(0, -138, -26), new Vector3(29, 29, 46));
        c.Ball(Coat, new(0, -150, 10), new Vector3(25, 30, 24), join: 14);
        var neck = new Vector3[] { new(0, -156, 14), Vector3.Lerp(new(0, -168, 26), head, 0.3f) + new Vector3(0, -4, 9), Vector3.Lerp(new(0, -168, 20), head, 0.7f) + new Vector3(0, 0, 2), head + new Vector3(0, 4, -6) };
        c.Bend(Coat, 19, 9.4f, 10, neck);
        var body = c.Last;
        foreach (var side in AnimalParts.Sides)
            foreach (var (x, z) in new[] { (14f, 16f), (15, -52) })
            {
                c.Rod(Coat, 10, 6, 6, new(side * x, -124, z), new(side * x, -62, z + 2), new(side * x, -12, z));
                c.Ball(Coat, new(side * x, -62, z + 3), 7, join: 3);
            }
        foreach (var side in AnimalParts.Sides)
            foreach (var (x, z) in new[] { (14f, 16f), (15, -52) })
                c.Turned(Hoof, side * x, z);
        // Larger ones on the body, smaller ones up the neck.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            Dot(c, body, new(0, -140, -46 + i * 2.6f), new(sin, cos * 0.9f - 0.1f, 0.05f), 8.4f - i % 3);
        }
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (at, way) = Elephant.On(neck, 0.35f + i * 0.073f);
            Dot(c, body, at, Vector3.Normalize(Vector3.Cross(way, new(cos, 0.01f, sin))), 7.4f - i * 0.11f - i % 2);
        }
        for (var i = 0; i < 24; i++)
        {
            var (at, way) = Elephant.On(neck, 0.5f + i * 0.1f);
            var back = Vector3.Normalize(Vector3.Cross(Vector3.UnitX, way));
            c.Tuft(Mane, at, back.Z > 0 ? -back : back, way * 4, 3.4f, i == 0 ? 0 : 1);
        }
        c.Bend(Coat, 2.6f, 1.6f, 0, new(0, -146, -70), new(4, -124, -80), new(7, -100, -78));
        c.Ball(Mane, new(7, -94, -78), new Vector3(3.4f, 9, 3.4f));
        using var place = c.At(head.X, head.Y, head.Z, turn, nod, roll, 1.24f);
        Head(c, isContent);
        holds?.Invoke(c);
    });

    private static void Turned(this Clay c, Material m, float x, float z)
    {
        using var foot = c.At(x, 0, z);
        c.Turned(m, "M0 0L8.6 0L6.6 -12L0 -12Z", 1.4f);
    }

    private static void Dot(Clay c, int on, Vector3 inside, Vector3 way, float size)
    {
        var at = c.Skin(inside, way, on);
        using var place = c.Along(at, MathF.Abs(way.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, way);
        c.Ball(Spot, default, new Vector3(size * 0.86f, size, 0.8f));
    }

    private static void Head(Clay c, bool isContent)
    {
        c.Ball(Coat, new(0, -2, 0), new Vector3(12.4f, 12, 13));
        c.Ball(Coat, new(0, 6, 14), new Vector3(9, 8, 12), join: 7);
        c.Ball(Cream, new(0, 9, 22), new Vector3(9.4f, 7.4f, 8), join: 4);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Hoof, new(side * 3.6f, 5.4f, 28.4f), new Vector3(1.1f, 1.7f, 0.9f));
        c.Bend(Hoof, 0.6f, 0.6f, 0, [.. new[] { -1f, -0.4f, 0.4f, 1 }.Select(x => c.Skin(new(0, 12.4f - x * x * 1.6f, 18), new(x * 0.9f, 0, 1)))]);
        if (isContent)
            c.ClosedEyes(1.1f, -3, 3.6f);
        else
            c.Eyes(1.1f, -3, 3.3f, Cream, 1.3f);
        foreach (var side in AnimalParts.Sides)
        {
            for (var lash = 0; lash < 3; lash++)
            {
                var root = c.Skin(new(0, -6.4f, 0), new(side * (1.4f + lash * 0.6f), 0, 1));
                c.Rod(AnimalParts.Black, 0.7f, 0.3f, 0, root, root + new Vector3(side * (1.8f + lash * 0.8f), -2.6f + lash * 0.5f, 1));
            }
            c.Rod(Coat, 2.6f, 2.2f, 0, new(side * 4.6f, -11, -2), new(side * 6, -22, -4));
            c.Ball(Mane, new(side * 6, -23.4f, -4), new Vector3(3.6f, 3.4f, 3.6f));
            c.Feather(Coat, new(side * 9, -8, -4), new(side * 25, -13, -6), new(0, 0.2f, 1), 5.4f);
            c.Feather(Inside, new(side * 12, -8.6f, -3), new(side * 22, -11.8f, -4.6f), new(0, 0.2f, 1), 3.2f);
        }
        for (var i = -1; i <= 1; i++)
            c.Tuft(Mane, new(0, -4, -2), new(i * 0.2f, -1, 0.2f), new(i * 2, -3, 3), 2.4f, 0);
    }
}
