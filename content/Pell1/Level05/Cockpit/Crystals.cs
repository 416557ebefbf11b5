using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Honey from very near: four crystals, each with its number of corners.</summary>
internal sealed class Crystals() : CloseUp(ShipLight.Cockpit)
{
    /// <summary>Colour and corners: yellow 4, red 3, pink 6, green 5.</summary>
    private static readonly (int Corners, SKPoint Place, float Turn)[] All =
        [(4, new(440, 270), 18), (3, new(820, 260), -12), (6, new(420, 580), 8), (5, new(840, 590), 20)];

    private static readonly Crystals View = new();
    public static Painting Ground { get; } = View.Background("crystals");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Fill(Whole, new(16, 14, 24));
        using var field = Paths.Circle(630, 430, 410);
        p.Blend(field, new SKPoint(0, 20), new SKPoint(0, 840), new(120, 84, 52), new(70, 44, 40));
        for (var i = 0; i < All.Length; i++)
            Crystal(p, All[i].Corners, All[i].Place, 132, All[i].Turn, ShipThings.Honeys[i]);
        p.Shining(field, 0.85f);
        p.Hollow(field, 90);
    });

    internal static void Crystal(Painter p, int corners, SKPoint at, float radius, float turn, SKColor colour)
    {
        var points = Enumerable.Range(0, corners).Select(i => MathF.SinCos((i + turn / 360 * corners) * MathF.Tau / corners))
            .Select(way => new SKPoint(at.X + way.Sin * radius, at.Y - way.Cos * radius)).ToArray();
        using var crystal = Paths.Polygon(points);
        p.Form(crystal, new(colour, Grain.None, Gloss: 0.5f), radius * 0.08f, radius * 0.1f);
        foreach (var point in points)
            p.Line(at.X, at.Y, point.X, point.Y, SKColors.White.Fade(0.4f), radius * 0.04f);
    }
}
