using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What the pages of help show about the first two locks: where their answers hang, and then themselves.</summary>
internal static class DorricsTips
{
    private const float Size = 0.8f;

    public static Painting Hours { get; } = Page("tip-hours-on-the-mast", p => p.Copy(TimetableView.Ground, 0, 0, Size));

    public static Painting Stars { get; } = Page("tip-swallow-of-stars", p => p.Copy(StarChartView.Ground, 0, 0, Size));

    private static Painting Page(string name, Action<Painter> draw) => Cutout.Of(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), draw, brightness: 0.8f);
}
