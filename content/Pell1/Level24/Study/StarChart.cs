using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>He never types without a look at the stars.</summary>
    private void AtStarChart() => ZoomShot(8, study.Area("star chart", StudyRoom.ChartAt), StarChartView.Ground).Greets("Pell_L24_Study_Chart").Opened.Calls(script.BG2_SolvingClueViewed);
}

/// <summary>Eight stars, on blue cloth.</summary>
internal sealed class StarChartView() : StudyView(490, 450, Centimetre, above: 0, far: 330)
{
    private const float Centimetre = 7.2f, Scale = 0.96f;

    private static readonly StarChartView View = new();
    public static Painting Ground { get; } = View.Background("star-chart-near");

    /// <summary>Where a star is in the picture.</summary>
    public static SKPoint PixelOf(int star) => new(CloseUp.Width / 2f + StudyClay.Stars[star].X * Scale * Centimetre, CloseUp.Height / 2f + StudyClay.Stars[star].Y * Scale * Centimetre);

    protected override void Build(Set set)
    {
        set.Wall(StudyClay.Panel, 0, 70, -6, 200, 140, 5);
        set.Put(StudyClay.Chart, 0, 0, 0, scale: Scale);
        set.Shape(c =>
        {
            c.Ball(Makings.Brass, new(0, -57, 2), 2.6f);
            c.Rod(Makings.Brass, 0.5f, 0.5f, 0, new(0, -57, 2), new(-60, -52, 2));
            c.Rod(Makings.Brass, 0.5f, 0.5f, 0, new(0, -57, 2), new(60, -52, 2));
        });
    }
}
