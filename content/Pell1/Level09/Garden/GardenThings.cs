using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>A dial that has birds for hours, of enamel on iron. Its middle is the middle of the sculpture.</summary>
internal static class BirdClock
{
    /// <summary>In centimetres, with and without its iron.</summary>
    public const float Whole = 20.6f;
    private const float Radius = 18;

    /// <summary>The hours on the dial, and those on the piece that has broken off.</summary>
    public static readonly (string Bird, int Hour)[] OnDial =
        [("owl", 1), ("swan", 3), ("rooster", 4), ("dove", 6), ("parrot", 10), ("goose", 12)],
        OnPiece = [("duck", 7), ("peacock", 8), ("eagle", 9)];

    /// <summary>From rim to rim, in degrees from the top and parts of the radius.</summary>
    private static readonly (float Angle, float Part)[] Crack = [(195, 0.98f), (199, 0.74f), (190, 0.56f), (202, 0.36f), (222, 0.17f), (262, 0.15f),
        (277, 0.36f), (291, 0.53f), (281, 0.75f), (285, 0.98f)];

    private static readonly Material Enamel = VillaThings.Glazed(new(186, 180, 166)), Blue = VillaThings.Glazed(new(54, 82, 150)),
        Iron = new(new(84, 70, 88), Grain.Stone, 0.5f, 0.5f, 0.3f);

    public static Sculpture Dial { get; } = new(c =>
    {
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Iron, $"M0 2L{Whole} 2L{Whole} 0L0 0Z", 0.4f);
        c.Ring(Iron.Lit(0.12f), new(0, 0, 0.6f), Radius + 1.2f, 1.4f);
        for (var i = 0; i < 8; i++)
            c.Ball(Material.Brass, Hour(i * 1.5f + 0.75f, Radius + 1.3f, 1.8f), new Vector3(0.6f, 0.6f, 0.4f));
        Part(c, 285, 555, OnDial);
        c.Rod(Iron.Lit(-0.3f), 0.9f, 0.3f, 0, Hour(8.5f, -2, 3), Hour(2.5f, 9, 3));        // between the numbers
        c.Rod(Iron.Lit(-0.3f), 0.7f, 0.25f, 0, Hour(11.5f, -2, 3.6f), Hour(5.5f, 13.4f, 3.6f));
        c.Ball(Material.Brass, new(0, 0, 3.4f), 1.5f);
    });

    /// <summary>The hours 7, 8 and 9, as they lie in a hand.</summary>
    public static Sculpture BrokenPiece { get; } = new(c => Part(c, 285, 195, OnPiece));

    /// <param name="radius">Of the whole, with its iron.</param>
    public static void Draw(Painter p, float x, float y, float radius, Sculpture? part = null) =>
        p.PutAt((part ?? Dial).Seen(0, 0), x, y, radius / Whole, Footing.Free);

    private static void Part(Clay c, float from, float until, (string Bird, int Hour)[] birds)
    {
        var rim = Enumerable.Range(0, 31).Select(i => (from + (until - from) * i / 30, 0.98f));
        var edge = string.Join('L', rim.Concat(Crack).Select(at => Hour(at.Item1 / 30, at.Item2 * Radius, 0))
            .Select(at => string.Create(CultureInfo.InvariantCulture, $"{at.X:0.00} {at.Y:0.00}")));
        c.Cut(Enamel, $"M{edge}Z", 1.4f, 0.35f);
        var (first, last) = (MathF.Min(from, until) / 30, MathF.Max(from, until) / 30);
        c.Bend(Blue, 0.24f, 0.24f, 0, [.. Enumerable.Range(0, 25).Select(i => Hour(first + 0.12f + (last - first - 0.24f) * i / 24, Radius * 0.93f, 0.8f))]);
        for (var hour = 1; hour <= 12; hour++)
            if (hour > first && hour < last || hour + 12 > first && hour + 12 < last)
            {
                var at = Hour(hour, Radius * 0.42f, 0);
                c.Write(Blue, $"{hour}", at.X, at.Y + 1.3f, 0.8f, 3.9f, thick: 0.4f);
            }
        foreach (var (bird, hour) in birds)
        {
            var at = Hour(hour, Radius * 0.73f, 0);
            using (c.At(at.X, at.Y + 2.8f, 1.5f, scale: 0.5f))
                c.Put(ClockBirds.Of(bird));
        }
    }

    private static Vector3 Hour(float hour, float radius, float z)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.PI / 6);
        return new(sin * radius, -cos * radius, z);
    }
}

/// <summary>A wooden house for a small bird, with a door that it never asked for: 30 wide, 46 high, its back at z = -12.</summary>
internal static class NestingBoxes
{
    public static readonly Material Wood = new(new(190, 136, 92), Grain.Wood), Roof = VillaThings.Glazed(new(168, 66, 64));

    public static Sculpture Box { get; } = new(c =>
    {
        Shell(c);
        Door(c);
    });

    public static Sculpture OpenBox { get; } = new(Shell);

    public static void Door(Clay c)
    {
        c.Block(Wood.Lit(0.16f), new(0, -9.6f, 12.4f), new(17, 14, 1.8f), 0.5f);
        foreach (var y in new[] { -13f, -6 })
            c.Block(Material.Brass, new(-8, y, 13.2f), new(3.4f, 2.4f, 0.9f), 0.3f);
    }

    private static void Shell(Clay c)
    {
        c.Cut(Wood, "M-14 0L14 0L14 -30L0 -42L-14 -30Z", 23, 0.8f);
        c.Block(Wood.Lit(-0.6f), new(0, -9.6f, 8), new(16, 13, 14), 0.6f, cut: true);
        using (c.At(0, -24, 11, 0, 90))
            c.Turned(Wood.Lit(-0.7f), "M0 4L4 4L4 -4L0 -4Z", 0.2f, cut: true);
        c.Ring(Wood.Lit(0.1f), new(0, -24, 11.6f), 4.6f, 0.9f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, -44, 0, roll: side * 41))
                for (var row = 0; row < 4; row++)
                    c.Block(Roof.Lit(row % 2 * 0.08f), new(side * (3.4f + row * 6), 0.4f - row * 0.1f, 1), new(7.4f, 1.8f, 31), 0.7f);
        c.Rod(Wood.Lit(-0.2f), 0.9f, 0.9f, 0, new(0, -18.2f, 11), new(0, -18.2f, 17));
        c.Rod(Roof.Lit(-0.1f), 1.5f, 1.5f, 0, new(0, -45, -14), new(0, -45, 16));
    }
}

/// <summary>A pot of clay, and what blooms in it: about 34 high.</summary>
internal static class PottedFlowers
{
    private static readonly Material Pot = new(new(190, 104, 72), Grain.Stone, 1, 0.5f), Soil = new(new(72, 48, 46), Grain.Stone),
        Green = VillaThings.Glazed(new(84, 128, 80));

    private static readonly Dictionary<SKColor, Sculpture> All = [];

    public static Sculpture Of(SKColor flower)
    {
        lock (All)
            return All.TryGetValue(flower, out var pot) ? pot : All[flower] = Grown(flower);
    }

    private static Sculpture Grown(SKColor flower) => new(c =>
    {
        c.Turned(Pot, "M0 0L6.4 0L8.6 -13L0 -13Z", 0.5f);
        c.Turned(Pot.Lit(0.08f), "M0 -12.4L9.8 -12.4L10 -16L0 -16Z", 0.6f);
        c.Ball(Soil, new(0, -15.8f, 0), new Vector3(8.4f, 1.4f, 8.4f));
        c.Chips(Pot.Lit(0.3f), 1, new(0, -6, 0), new(0.4f, 0.1f, 1), new(-0.6f, -0.4f, 1));
        var kind = flower.Red % 3;
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.7f);
            c.Leaf(Green.Lit(i % 3 * 0.1f - 0.1f), new(sin * 3, -16, cos * 3), 9, i * 40, 26 + i % 2 * 16, sin * 34);
        }
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var top = new Vector3(sin * (2.5f + i * 0.9f), -24 - i % 3 * 3.6f, cos * (2 + i * 0.6f));
            c.Bend(Green.Lit(-0.1f), 0.45f, 0.35f, 0, new(sin, -16, cos), new(sin * 2, -20, cos * 2), top);
            if (kind == 0)
                c.Blossom(VillaThings.Glazed(flower), VillaThings.Glazed(new(238, 190, 84)), top, 4.2f, 5 + i % 2, sin * 24, 10);
            else if (kind == 1)
                for (var k = 0; k < 5; k++)
                    c.Ball(VillaThings.Glazed(flower.Lit(k % 2 * 0.12f)), top + new Vector3(MathF.Sin(k * 2.2f) * 1.6f, -k * 0.9f, MathF.Cos(k * 2.2f) * 1.4f), 1.5f);
            else
                for (var k = 0; k < 3; k++)
                    c.Feather(VillaThings.Glazed(flower.Lit(k * 0.07f)), top, top + new Vector3((k - 1) * 2.6f, -5.4f, 0.8f), Vector3.UnitZ, 1.9f);
        }
    });
}
