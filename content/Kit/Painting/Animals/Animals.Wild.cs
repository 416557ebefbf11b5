using System.Numerics;
using static BrindleCove.Content.Kit.AnimalParts;

namespace BrindleCove.Content.Kit;

// Those who carry their own coat, in wool, spines or horn.
public static partial class Animals
{
    private static readonly Material Wool = new(new(238, 224, 196), Grain.Cloth, 1, 1.6f), Spines = new(new(112, 82, 62), Grain.Wood, 1, 1), Shell = new(new(126, 134, 70), Grain.Leather, 1.2f, 0.5f, 0.3f),
        Skin = new(new(176, 168, 108), Grain.Leather, 1, 0.5f);

    /// <summary>He rolls up when he is embarrassed. He is often embarrassed.</summary>
    public static Sculpture Hedgehog { get; } = new(c =>
    {
        c.Ball(Spines, new(0, -7.4f, -2), new Vector3(8.6f, 7.6f, 10));
        var back = c.Last;
        c.Ball(Wool.Lit(-0.1f), new(0, -5.6f, 7.4f), new Vector3(5, 4.8f, 5.4f), join: 1);
        c.Ball(Wool.Lit(-0.1f), new(0, -4.8f, 12.4f), new Vector3(2.4f, 2.2f, 3.4f), join: 2);
        for (var i = 0; i < 130; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = 0.02f + i * 0.98f / 130;
            var way = new Vector3(sin * MathF.Sqrt(1 - up * up), -up, cos * MathF.Sqrt(1 - up * up));
            if (way.Z > 0.72f)
                continue;
            var at = c.Skin(new(0, -6.4f, -2), way, back);
            c.Rod(Spines.Lit(i % 3 * 0.2f - 0.1f), 0.55f, 0.12f, 0, at - way * 0.4f, at + Vector3.Normalize(way + new Vector3(0, -0.3f, -0.6f)) * 3.4f);
        }
        foreach (var side in Sides)
        {
            c.Ball(Wool.Lit(-0.2f), new(side * 4.4f, -9.6f, 7), new Vector3(1.8f, 2, 0.9f));
            foreach (var z in new[] { -6f, 5 })
                c.Ball(Pink, new(side * 4.4f, -0.8f, z), new Vector3(1.7f, 1.1f, 2.4f));
        }
        c.Ball(Black, new(0, -5.2f, 15.6f), 1.3f);
        using (c.At(0, -6.4f, 8))
            c.Eyes(0.52f, 0, 0.95f);
    });

    /// <summary>She was there before the road.</summary>
    public static Sculpture Tortoise { get; } = new(c => TortoiseWith(c, isAwake: true));

    public static Sculpture TortoiseAsleep { get; } = new(c => TortoiseWith(c, isAwake: false));

    private static void TortoiseWith(Clay c, bool isAwake)
    {
        foreach (var side in Sides)
            foreach (var (z, front) in new[] { (11f, 2f), (-11, -2) })
                c.Rod(Skin, 3.6f, 3.2f, 0, new(side * 9, -6, z), new(side * 13, -2.8f, z + front));
        c.Rod(Skin, 1.8f, 0.6f, 0, new(0, -4, -16), new(1, -2, -22));
        c.Ball(Shell.Lit(0.24f), new(0, -6, 0), new Vector3(16, 4, 18.6f));
        c.Ball(Shell.Lit(-0.34f), new(0, -8, 0), new Vector3(14.6f, 12, 17));
        foreach (var (ring, count, up) in new[] { (0, 1, 1f), (1, 6, 0.74f), (2, 11, 0.24f) })
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos((i + ring * 0.5f) * MathF.Tau / count);
                var way = new Vector3(sin * MathF.Sqrt(1 - up * up), -up, cos * MathF.Sqrt(1 - up * up));
                c.Ball(Shell.Lit((i + ring) % 2 * 0.16f + 0.06f), new Vector3(0, -8, 0) + way * new Vector3(9, 6.4f, 11.4f), 6.6f - ring * 0.3f);
            }
        c.Bend(Skin, 3.8f, 3.4f, 0, new(0, -7, 14), new(0, isAwake ? -10 : -5, 20), new(0, isAwake ? -15 : -4.4f, 24));
        using var head = c.At(0, isAwake ? -17 : -4.6f, 27, 0, isAwake ? 4 : 0, isAwake ? 0 : 6);
        c.Ball(Skin, default, new Vector3(4.6f, 4.2f, 5.4f));
        c.Ball(Skin.Lit(0.1f), new(0, 1, 3.6f), new Vector3(3.2f, 2.4f, 3), join: 1);
        c.Bend(Skin.Lit(-0.4f), 0.25f, 0.25f, 0, new(-2.6f, 1.4f, 5.4f), new(0, 2.2f, 6.7f), new(2.6f, 1.4f, 5.4f));
        if (isAwake)
            c.Eyes(0.7f, -1, 1);
        else
            c.ClosedEyes(0.6f, -1, 1.3f);
    }

    /// <summary>Nobody asked her whether she fits.</summary>
    public static Sculpture Llama { get; } = new(c => LlamaWith(c, null));

    /// <param name="wears">Something on her head, whose middle is there.</param>
    public static Sculpture LlamaWearing(Action<Clay> wears) => new(c => LlamaWith(c, wears));

    private static void LlamaWith(Clay c, Action<Clay>? wears)
    {
        c.Ball(Wool, new(0, -58, -8), new Vector3(21, 20, 31));
        var body = c.Last;
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = 1 - i * 1.6f / 26;
            c.Ball(Wool.Lit(i % 3 * 0.05f - 0.05f), c.Skin(new(0, -58, -8), new(sin * MathF.Sqrt(1 - up * up), -up, cos * MathF.Sqrt(1 - up * up) * 1.4f), body) + new Vector3(0, 1, 0), 7, join: 2.4f);
        }
        foreach (var side in Sides)
            foreach (var z in new[] { 12f, -27 })
            {
                c.Bend(Wool, 6, 4.4f, 2, new(side * 11, -50, z), new(side * 11, -26, z + 1), new(side * 11, -6, z));
                c.Ball(Spines.Lit(-0.2f), new(side * 11, -2.6f, z + 2), new Vector3(5, 3, 6.4f));
            }
        c.Bend(Wool, 10, 7, 4, new(0, -64, 16), new(0, -84, 24), new(0, -108, 25));
        c.Ball(Wool, new(0, -60, -40), new Vector3(6, 8, 7), join: 3);
        using var head = c.At(0, -118, 28, 0, 4);
        c.Ball(Wool, new(0, -2, 0), new Vector3(9.4f, 9.6f, 9.6f));
        c.Ball(Wool.Lit(0.14f), new(0, 3, 10), new Vector3(6, 5, 7.4f), join: 3);
        for (var i = 0; i < 7; i++)
            c.Ball(Wool.Lit(i % 2 * 0.08f), new(i * 2.4f - 7, -10.6f - i % 2, 1 + i % 3), 3.6f, join: 1.4f);
        foreach (var side in Sides)
            c.Bend(Wool.Lit(-0.1f), 2.6f, 1.2f, 0, new(side * 6.4f, -9, -2), new(side * 9, -16, -2), new(side * 7, -22, -1));
        c.Ball(Black, new(0, 1, 17), new Vector3(2.4f, 1.5f, 1.4f));
        c.Bend(Spines.Lit(-0.4f), 0.4f, 0.4f, 0, new(-3, 5, 15.4f), new(0, 6.6f, 16.4f), new(4, 4.4f, 15));
        c.Eyes(0.62f, -2, 2);
        wears?.Invoke(c);
    }

    /// <summary>Just back from the hairdresser's.</summary>
    public static Sculpture Poodle { get; } = new(c => PoodleWith(c, null));

    /// <inheritdoc cref="LlamaWearing"/>
    public static Sculpture PoodleWearing(Action<Clay> wears) => new(c => PoodleWith(c, wears));

    private static void PoodleWith(Clay c, Action<Clay>? wears)
    {
        Material curl = new(new(242, 186, 196), Grain.Cloth, 1, 1.6f), bare = new(new(232, 168, 178), Grain.Cloth);
        c.Rod(bare, 6, 6.6f, 0, new(0, -28, -14), new(0, -29, 4));
        Pompon(new(0, -30, 7), 10.4f);
        Pompon(new(0, -28, -15), 7.6f);
        foreach (var side in Sides)
            foreach (var z in new[] { 9f, -17 })
            {
                c.Rod(bare, 2.4f, 2.2f, 0, new(side * 5.4f, -24, z), new(side * 5.4f, -2, z));
                Pompon(new(side * 5.4f, -6, z), 4.6f);
                c.Ball(bare.Lit(0.2f), new(side * 5.4f, -1.4f, z + 2), new Vector3(2.6f, 1.6f, 3.6f));
            }
        c.Bend(bare, 1.4f, 1.2f, 0, new(0, -32, -20), new(0, -40, -24), new(0, -46, -24));
        Pompon(new(0, -49, -24), 5);
        c.Rod(bare, 4, 3.6f, 0, new(0, -36, 9), new(0, -48, 13));
        using var head = c.At(0, -53, 15, 0, 4);
        c.Ball(bare, default, new Vector3(7, 6.6f, 7.4f));
        c.Ball(bare.Lit(0.16f), new(0, 2.4f, 9), new Vector3(3, 2.7f, 6), join: 2);
        Pompon(new(0, -8.4f, -1), 7.4f);
        foreach (var side in Sides)
            Pompon(new(side * 9, 2, -1), 5);
        c.Ball(Black, new(0, 1, 15), 1.7f);
        c.Eyes(0.5f, -1, 1.5f);
        wears?.Invoke(c);

        void Pompon(Vector3 at, float size)
        {
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var up = 1 - i * 2f / 13;
                var wide = MathF.Sqrt(MathF.Max(0, 1 - up * up));
                c.Ball(curl.Lit(i % 3 * 0.05f - 0.04f), at + new Vector3(sin * wide, -up, cos * wide) * size * 0.56f, size * 0.52f, i == 0 ? 0 : size * 0.1f);
            }
        }
    }
}
