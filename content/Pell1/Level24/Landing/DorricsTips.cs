using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What the pages of help show about the first two locks: where their answers hang, and then themselves.</summary>
internal static class DorricsTips
{
    private const float Size = 0.8f;

    public static Painting Hours { get; } = Page("tip-hours-on-the-mast", p => p.Copy(TimetableView.Ground, 0, 0, Size));

    /// <summary>How the swallow sets out.</summary>
    public static Painting Stars { get; } = Page("tip-swallow-of-stars", p =>
    {
        p.Copy(StarChartView.Ground, 0, 0, Size);
        p.Copy(StarChartView.Chart, 0, 0, Size);
        var (from, to) = (StarChartView.PixelOf(0), StarChartView.PixelOf(1));
        for (var i = 1; i < 7; i++)
        {
            var (a, b) = (from + Times(to - from, (i + 0.2f) / 8), from + Times(to - from, (i + 0.8f) / 8));
            p.Line(a.X * Size, a.Y * Size, b.X * Size, b.Y * Size, new(250, 250, 255), 7);
        }
    });

    private static SKPoint Times(SKPoint way, float part) => new(way.X * part, way.Y * part);

    private static Painting Page(string name, Action<Painter> draw) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), draw, brightness: 0.8f);
}
