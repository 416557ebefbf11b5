using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The dragonfly that Father built of brass and window glass when he was twelve, seen from above, its head up. It has one
/// eye, and that is empty.</summary>
internal static class Dragonfly
{
    public const int Wings = 4;

    private const string
        Long = "M0 -0.4C6 -3.6 14.8 -10 24.4 -10.6C28 -10.6 28.8 -7.6 26.4 -4.6C21.4 0.4 9.4 0.4 0.6 1Z",
        Short = "M0 0C5 -0.8 11.6 -3.8 18.4 -1.8C21.6 -0.4 21.6 3.4 18.8 5C12.6 7.4 6 3.2 0.4 1.4Z";

    private static readonly Material Brass = Material.Brass, Copper = Material.Copper, Silver = Material.Steel.Of(new(214, 222, 232)),
        Pane = new(new(176, 236, 232), Grain.None, 1, 0, 1) { Clear = 0.34f }, Wax = new(new(206, 44, 46), Grain.None, 1, 0, 0.4f);

    /// <summary>Where each wing joins, in centimetres from the middle of the body: two above, two below.</summary>
    public static readonly SKPoint[] Shoulders = [new(-3, -6.6f), new(3, -6.6f), new(-2.8f, -2.2f), new(2.8f, -2.2f)];

    public static readonly SKPoint Eye = new(0, -13.2f), Back = new(0, -4.4f);

    private static readonly Sculpture[] single = [.. Enumerable.Range(0, Wings).Select(i => FromAbove(c => Wing(c, i)))];

    private static readonly Sculpture[] mounted = [.. Enumerable.Range(0, Wings).Select(i => FromAbove(c => Mounted(c, i)))];

    /// <summary>The body without wings and eye.</summary>
    public static Sculpture Body { get; } = FromAbove(Trunk);

    /// <summary>It can fly, but doesn't see.</summary>
    public static Sculpture Blind { get; } = FromAbove(All);

    public static Sculpture Whole { get; } = FromAbove(c =>
    {
        All(c);
        c.Ring(Silver, new(Eye.X, Eye.Y, 1.3f), 2.9f, 0.5f);
        c.Ball(Makings.Glass(new(196, 226, 246)), new(Eye.X, Eye.Y, 0.8f), new Vector3(2.7f, 2.7f, 1.5f));
    });

    /// <summary>A wing by itself. Two are long and two are short; two join at the left and two at the right.</summary>
    public static Sculpture Wing(int number) => single[number];

    /// <summary>A wing in its shoulder.</summary>
    public static Sculpture MountedWing(int number) => mounted[number];

    private static Sculpture FromAbove(Action<Clay> shape) => new Sculpture(shape).Seen(above: 0);

    private static void All(Clay c)
    {
        for (var i = 0; i < Wings; i++)
            Mounted(c, i);
        Trunk(c);
    }

    private static void Mounted(Clay c, int number)
    {
        using var place = c.At(Shoulders[number].X, Shoulders[number].Y, 0);
        Wing(c, number);
    }

    /// <summary>Window glass between a few veins of brass, narrow at its root, rosy towards the tip.</summary>
    private static void Wing(Clay c, int number)
    {
        var (side, outline) = (number % 2 == 0 ? -1 : 1, number < 2 ? Long : Short);
        using var leaf = Paths.Parse(outline);
        using var edge = new SKPathMeasure(leaf);
        Vector3 Across(float along, float down)
        {
            var (upper, lower) = (edge.GetPosition(edge.Length * along * 0.5f), edge.GetPosition(edge.Length * (1 - along * 0.5f)));
            return new((upper.X + (lower.X - upper.X) * down) * side, upper.Y + (lower.Y - upper.Y) * down, 0.24f);
        }
        Vector3[] Vein(float down) => [.. Enumerable.Range(0, 25).Select(i => Across(i / 24f, down))];
        using var turned = new SKPath(leaf);
        turned.Transform(SKMatrix.CreateScale(side, 1));
        c.Cut(Pane, turned.ToSvgPathData(), 0.4f, 0.15f);
        c.Blush(Pane, new(244, 176, 216), Across(0.95f, 0.5f), 9);
        c.Rod(Brass, 0.4f, 0.2f, 0, Vein(0));
        c.Rod(Brass, 0.14f, 0.12f, 0, Vein(1));
        c.Rod(Brass, 0.2f, 0.1f, 0, Vein(0.36f));
        foreach (var (from, to) in new[] { (0.3f, 0.44f), (0.48f, 0.64f), (0.66f, 0.82f) })
            c.Rod(Brass, 0.12f, 0.1f, 0, Across(from, 0.36f), Across(to, 1));
        c.Ball(Wax, Across(0.86f, 0.12f), new Vector3(1.1f, 0.45f, 0.4f));
        c.Ball(Copper, new(0.5f * side, 0.8f, 0.2f), 1.05f);
    }

    private static void Trunk(Clay c)
    {
        for (var i = 7; i >= 0; i--)       // the tail, ring by ring
        {
            var (y, wide) = (0.6f + i * 2.2f, 1.5f - i * 0.1f);
            c.Ball(i % 2 == 0 ? Brass : Copper, new(0, y + 1.2f, 0), new Vector3(wide, 1.5f, wide));
        }
        c.Ball(Copper, new(0, 18.6f, 0), new Vector3(1.1f, 0.7f, 0.9f));
        foreach (var at in Shoulders)
        {
            var side = MathF.Sign(at.X);
            c.Rod(Copper, 1.3f, 0.9f, 0, new(at.X * 0.8f, at.Y + 0.4f, 0), new(at.X + side * 1.8f, at.Y + 0.1f, 0));
        }
        foreach (var side in AnimalParts.Sides)
            foreach (var (y, foot) in new[] { (-8f, -12.4f), (-4.6f, -4), (-0.6f, 3.6f) })
                c.Rod(Brass.Lit(-0.14f), 0.4f, 0.24f, 0, new(side * 2, y, -1), new(side * 6, (y + foot) / 2 - 1, -0.4f), new(side * 7.4f, foot, -1), new(side * 8.4f, foot + 0.4f, -1));
        c.Ball(Brass, new(0, -4.2f, 0), new Vector3(3.5f, 5.8f, 2.6f));
        c.Ball(Brass, new(0, -9.8f, 0), new Vector3(1.7f, 1.6f, 1.5f));
        foreach (var side in new[] { -1, 1 })
            c.Bend(Copper, 0.3f, 0.18f, 0, new(side * 1.4f, -16.4f, 0), new(side * 2.2f, -17.8f, 0.4f), new(side * 3.8f, -18.2f, 0.6f));
        c.Ball(Makings.Dark, new(Eye.X, Eye.Y, -0.6f), new Vector3(3.4f, 3.4f, 0.8f));        // nothing is in it
        c.Ring(Brass, new(Eye.X, Eye.Y, 0), 3.5f, 0.8f);
        foreach (var (x, y, size) in new[] { (-2f, 1.2f, 0.55f), (-1.1f, 1.9f, 0.4f), (2.1f, 0.9f, 0.38f) })      // what held its eye, long ago
            c.Ball(Wax, new(Eye.X + x, Eye.Y + y, 0.5f), size);
    }
}
