using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What stands about in the clock hall.</summary>
internal static class HallPieces
{
    private static readonly Material Marble = MuseumLight.Marble.Lit(0.04f) with { Strength = 0.4f }, Brass = Material.Brass.Lit(-0.08f);

    /// <summary>It leads up to the gallery.</summary>
    public static Sculpture Stair { get; } = new(c =>
    {
        const int steps = 15;
        const float run = 7.3f, rise = 10.7f, left = -54.7f;
        var flight = string.Concat(Enumerable.Range(1, steps).Select(i =>
            string.Create(CultureInfo.InvariantCulture, $"L{left + (i - 1) * run} {-i * rise}L{left + i * run} {-i * rise}")));
        c.Cut(Marble, $"M{left.ToString(CultureInfo.InvariantCulture)} 0{flight}L54.8 -142C34 -112 6 -52 -20 0Z", 30, 0.6f);
        Vector3 On(int step, float z, float up) => new(left + (step - 0.5f) * run, -step * rise - up, z);
        for (var i = 1; i <= steps; i++)
        {
            c.Block(Marble.Of(new(214, 222, 240)), On(i, 0, 0) - new Vector3(0.6f, 0, 0), new(8.6f, 2, 34), 0.6f);
            foreach (var z in new[] { -14f, 14 })
                c.Rod(Brass, 0.7f, 0.7f, 0, On(i, z, 0), On(i, z, 28));
        }
        foreach (var z in new[] { -14f, 14 })
        {
            c.Rod(Brass.Lit(0.1f), 1.6f, 1.6f, 0, On(1, z, 28), On(steps, z, 28));
            c.Rod(Brass, 1.8f, 1.8f, 0, On(1, z, 0), On(1, z, 30));
            c.Ball(Brass.Lit(0.14f), On(1, z, 32), 3.2f);
        }
    });

    /// <summary>Something that once told the time, on its plinth.</summary>
    public static Sculpture Exhibit(Sculpture thing, float size, SKColor cloth) => new(c =>
    {
        c.Block(Marble, new(0, -3, 0), new(44, 6, 26), 1);
        c.Block(Marble.Lit(-0.08f), new(0, -30, 0), new(36, 52, 20), 1);
        c.Block(Marble.Lit(0.06f), new(0, -57, 0), new(42, 5, 25), 1);
        c.Block(Brass, new(0, -42, 10.4f), new(16, 7, 1), 0.4f);
        c.Block(Makings.Cloth(cloth), new(0, -60.4f, 0), new(34, 2.4f, 21), 1);
        using (c.At(0, -61.4f, 0, scale: size))
            c.Put(thing);
    });
}
