using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>
/// The photo out of Father's file, in four strips as dark as tea: three people on one rope, and a cart. Somebody has rubbed out
/// their faces. What light brings out of it later is <see cref="DarkPhoto"/>.
/// </summary>
internal static class ClayPhoto
{
    public const int Strips = DarkPhoto.Strips - 1;
    private const float Width = 100, Height = 320;

    /// <summary>Brown and dark, as old prints are.</summary>
    private static readonly float[] Tea = [0.36f, 0.56f, 0.18f, 0, -0.06f, 0.28f, 0.45f, 0.15f, 0, -0.06f, 0.19f, 0.31f, 0.11f, 0, -0.04f, 0, 0, 0, 1, 0];

    private static readonly Lazy<SKImage> Print = new(() => Cutout.Of("clay-photo", (int)Width * Strips * 2, (int)Height * 2, p =>
    {
        using (p.In(SKMatrix.CreateScale(2, 2)))
            Scene(p);
    }, brightness: 1).Render(1));

    /// <param name="number">From the left, from 0.</param>
    public static Figure Strip(int number) => new(new SKRect(-6, 0, Width + 6, Height), p =>
    {
        using var paper = Paths.Parse($"M{Edge(number, 0)}L{Edge(number, 0, down: true)}L{Edge(number + 1, Width, down: false, back: true)}Z");
        p.Form(paper, new Material(new(150, 118, 82), Grain.Paper, 1, 0.6f), 1.4f, 3);
        using (p.Inside(paper))
        {
            using var tea = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(Tea), IsAntialias = true };
            p.Canvas.DrawImage(Print.Value, SKRect.Create(-number * Width, 7, Width * Strips, Height - 14), new SKSamplingOptions(SKCubicResampler.Mitchell), tea);
            foreach (var (x, y, size) in new[] { (22f, 60f, 40f), (84, 290, 50), (60, 170, 24) })        // damp has been at it
                p.SoftFill(Paths.Circle(x + number * 7 % 20, y, size), new SKColor(26, 14, 10).Fade(0.28f), 14);
        }
        p.Raise(paper, 1.2f);
    });

    /// <summary>Torn, and the next strip fits.</summary>
    private static string Edge(int number, float x, bool down = false, bool back = false)
    {
        var isTorn = number is > 0 and < Strips;
        var points = Enumerable.Range(0, 27).Select(i => (X: x + (isTorn ? MathF.Sin(i * 1.9f + number) * 2.4f + MathF.Sin(i * 0.7f + number * 2) * 3 : 0), Y: Height * i / 26));
        if (!down && !back)
            points = points.Take(1);
        if (back)
            points = points.Reverse();
        return string.Join('L', points.Select(at => string.Create(CultureInfo.InvariantCulture, $"{at.X:0.0} {at.Y:0.0}")));
    }

    private static void Scene(Painter p)
    {
        p.Blend(new SKRect(0, 0, Width * Strips, 236), new(150, 150, 150), new(222, 222, 222));
        using (var mountain = Paths.Parse("M-10 150L40 112L78 124L136 70L176 96L226 30L262 62L296 48L352 108L410 92L410 250L-10 250Z"))
            p.Form(mountain, new(new(132, 132, 132), Grain.Stone), 3, 0);
        p.Blend(new SKRect(0, 230, Width * Strips, Height), new(196, 196, 196), new(120, 120, 120));
        p.Strand("M-10 186C10 204 50 206 84 182C106 206 150 208 180 182C206 206 250 206 276 178C296 200 316 214 346 216", new(220, 216, 206), 5);
        // One hand for the rope; the other waves, rests, or carries a bag.
        foreach (var (who, x, foot, high, head, free) in new[]
        {
            (Puppets.Father, 54f, 296f, 222f, 0.235f, new Vector3(-40, -166, 10)), (Puppets.Maltrave, 152, 298, 226, 0.215f, new(-21, -96, 8)), (Puppets.Oriska, 250, 296, 214, 0.165f, new(-26, -80, 7)),
        })
        {
            p.Put(who.In(Pose.Standing with { RightHand = new(26, -98, 22), LeftHand = free, RightGrip = 0.9f }).Seen(10), x, foot, high);
            // Somebody has rubbed here for a long time.
            var y = foot - high * (1 - head);
            for (var i = 0; i < 9; i++)
                p.SoftLine(Paths.Parse(string.Create(CultureInfo.InvariantCulture, $"M{x - 13} {y - 10 + i * 3}C{x - 4} {y - 14 + i * 3} {x + 6} {y - 6 + i * 3} {x + 14} {y - 11 + i * 3}")),
                    new SKColor(236, 236, 236).Fade(0.8f), 4, 1.4f);
        }
        foreach (var (thing, x, y, high) in new[] { (Finds.Suitcase, 356f, 250f, 62f), (Finds.TreasureChest, 352, 204, 46), (Finds.Basket, 356, 166, 40) })
            p.Put(thing, x, y, high);
        p.Form(Paths.Rect(306, 246, 110, 10), new(new(90, 90, 90), Grain.Wood), 2);
        p.Put(Finds.Wheel, 340, 296, 52);
    }
}
