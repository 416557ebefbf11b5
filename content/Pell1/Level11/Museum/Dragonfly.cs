using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The brass dragonfly that Father built when he was twelve, seen from above, its head up. It has one eye, and that is
/// empty.</summary>
internal static class Dragonfly
{
    public const int Wings = 4;

    private const string
        Long = "M0 0C30 -44 128 -96 244 -92C270 -90 276 -72 258 -56C198 -8 74 18 6 18Z",
        Short = "M0 0C44 -20 116 -34 190 -6C210 4 208 24 188 32C122 56 44 44 4 18Z";

    private static readonly Material Brass = Material.Brass, Leaf = Material.Brass.Of(new(226, 190, 118)) with { Gloss = 0.5f };

    /// <summary>Where the middle of each shoulder lies, from the middle of the body: two above, two below.</summary>
    public static readonly SKPoint[] Shoulders = [new(-30, -66), new(30, -66), new(-28, -22), new(28, -22)];

    public static readonly SKPoint Eye = new(0, -132), Back = new(0, -44);

    /// <summary>A wing by itself. Two are long and two are short; two join at the left and two at the right.</summary>
    public static Figure Wing(int number) =>
        new(IsLong(number) ? Sides(number, -6, -98, 274, 24) : Sides(number, -6, -34, 210, 52), p =>
    {
        using var side = p.In(SKMatrix.CreateScale(IsLeft(number) ? -1 : 1, 1));
        PaintWing(p, IsLong(number));
    });

    /// <summary>All of it, as it hangs together so far.</summary>
    public static Figure Whole(int wings = Wings, bool hasEye = true) =>
        new(wings > 0 ? new SKRect(-310, -176, 310, 196) : new SKRect(-52, -176, 52, 196), p => Paint(p, wings, hasEye));

    public static void Paint(Painter p, int wings, bool hasEye)
    {
        for (var i = wings - 1; i >= 0; i--)
            PaintMounted(p, i);
        Body(p);
        if (hasEye)
            p.Put(Lenses.Borrowed(hasLabel: false), Eye.X, Eye.Y + 34, 68, Footing.Free);
    }

    /// <summary>A wing in its shoulder.</summary>
    public static void PaintMounted(Painter p, int number)
    {
        using var place = p.At(Shoulders[number].X, Shoulders[number].Y);
        using var side = p.In(SKMatrix.CreateScale(IsLeft(number) ? -1 : 1, 1));
        PaintWing(p, IsLong(number));
    }

    private static bool IsLong(int number) => number < 2;

    private static bool IsLeft(int number) => number % 2 == 0;

    private static SKRect Sides(int number, float left, float top, float right, float bottom) => IsLeft(number)
        ? new(-right, top, -left, bottom) : new(left, top, right, bottom);

    private static void PaintWing(Painter p, bool isLong)
    {
        using var leaf = Paths.Parse(isLong ? Long : Short);
        p.Form(leaf, Leaf, 4, 5);
        using (p.Inside(leaf))
        {
            var vein = Brass.Color.Lit(-0.45f);
            foreach (var y in isLong ? new[] { -150f, -104, -70, -38, -10 } : new[] { -44f, -14, 12, 36, 62 })
                p.Line(Paths.Parse($"M0 6Q90 {y * 0.5f - 6} 280 {y}"), vein, 3);
            for (var x = 40; x < 270; x += 27)
                p.Line(x, -120, x - 12, 80, vein.Fade(0.55f), 2);
        }
        p.Ball(6, 8, 9, Brass);
    }

    private static void Body(Painter p)
    {
        foreach (var (x, y) in Shoulders.Select(at => (at.X, at.Y)))
            p.Ball(x * 0.72f, y + 4, 15, Brass.Lit(-0.25f));
        for (var i = 7; i >= 0; i--)       // the tail, ring by ring
            p.Form(Paths.Rect(-15 + i * 1.1f, 2 + i * 23, 30 - i * 2.2f, 26), i % 2 == 0 ? Brass : Brass.Lit(-0.2f),
                9, upright: true);
        using (var chest = Paths.Oval(new SKRect(-35, -100, 35, 16)))
            p.Form(chest, Brass, 5, 6, upright: true);
        foreach (var y in new[] { -76f, -12 })
            p.Line(Paths.Parse($"M-27 {y}Q0 {y + 14} 27 {y}"), Brass.Color.Lit(-0.5f), 4);
        p.Screw(0, -44, 9, Material.Steel);
        p.MetalRing(Eye.X, Eye.Y, 42, 28, Brass.Lit(0.05f));
        using var socket = Paths.Circle(Eye.X, Eye.Y, 29);
        p.Fill(socket, new(44, 32, 44));
        p.Hollow(socket, 8);
        foreach (var (x, y, radius) in new[] { (-21f, 12f, 6f), (-12, 20, 4.5f), (22, 9, 4) })      // what held its eye, long ago
            p.Ball(Eye.X + x, Eye.Y + y, radius, new(new(214, 48, 44), Grain.None, Gloss: 0.3f));
        foreach (var side in new[] { -1, 1 })
            p.Line(Paths.Parse($"M{side * 14} -168Q{side * 22} -176 {side * 34} -174"), Brass.Color.Lit(-0.2f), 4);
    }
}
