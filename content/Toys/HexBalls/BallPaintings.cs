using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.HexBalls;

/// <summary>What both games need that shoot balls at balls.</summary>
internal static class BallPaintings
{
    /// <summary>Room around a ball, and its radius.</summary>
    public const int Size = 72;
    public const float Radius = 30;

    public static Painting Dot { get; } = Cutout.Of("way-dot", 16, 16, p =>
    {
        using var dot = Paths.Circle(8, 8, 4.5f);
        p.SoftFill(dot, new(255, 248, 220), 1);
    }, brightness: 1);

    /// <summary>Turns about its middle, where the ball lies.</summary>
    public static Painting Barrel(string name, Material arms, Material handle) => Cutout.Of(name, 150, 190, p =>
    {
        using (var stock = Paths.Mirrored("M0 24C16 24 18 40 14 62L12 92L0 92Z", 75, 95))
            p.Form(stock, handle, 3, 5);
        using (var fork = Paths.Mirrored("M0 48C34 48 52 24 48 -8C47 -22 44 -36 46 -52C46 -62 34 -64 33 -53C32 -38 35 -24 35 -8C35 14 20 32 0 32Z", 75, 95))
            p.Form(fork, arms, 3, 6);
        foreach (var side in new[] { -1, 1 })
            p.Ball(75 + side * 40, 95 - 56, 9, arms.Lit(0.1f));
        p.Rivet(75, 95 + 40, 5, arms.Lit(-0.3f));
    }, brightness: 0.95f);

    /// <summary>Between the two balls that can be exchanged.</summary>
    public static Painting Swap { get; } = Cutout.Of("swap-arrows", 64, 64, p =>
    {
        foreach (var (path, y) in new[] { ("M-24 -3H6V-13L25 0L6 13V3H-24Z", 19f), ("M24 -3H-6V-13L-25 0L-6 13V3H24Z", 45f) })
        {
            using var arrow = Paths.Parse(path, 32, y);
            p.Shadow(arrow, 3, 0.7f);
            p.Fill(arrow, new(255, 232, 196));
        }
    }, brightness: 1);

    /// <summary>A chute down which the next ball rolls into the cannon.</summary>
    public static Painting Chute(string name, Material wood) => Cutout.Of(name, 170, 84, p =>
    {
        using (var floor = Paths.Polygon(new(8, 62), new(160, 28), new(163, 42), new(11, 76)))
            p.Form(floor, wood.Lit(-0.2f), 3, 5);
        using var end = Paths.Polygon(new(150, 8), new(163, 6), new(166, 44), new(154, 46));
        p.Form(end, wood, 3, 4);
    }, brightness: 0.95f);

    /// <summary>A bowl for the other ball.</summary>
    public static Painting Bowl(string name, Material wood) => Cutout.Of(name, 110, 110, p =>
    {
        using var rim = Paths.Oval(new SKRect(9, 14, 101, 96));
        p.Form(rim, wood, 4, 7);
        using var hollow = Paths.Oval(new SKRect(20, 23, 90, 86));
        p.Shape(hollow, wood.Lit(-0.3f));
        p.Hollow(hollow, 12);
    }, brightness: 0.95f);
}
