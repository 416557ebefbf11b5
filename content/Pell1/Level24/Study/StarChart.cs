using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>He never types without a look at the stars.</summary>
    private void AtStarChart()
    {
        var wall = ZoomShot(8, study.Area("star chart", StudyRoom.ChartAt), StarChartView.Ground).Greets("Pell_L24_Study_Chart");
        TapDecoration(wall.Framed("chart swings", SKRectI.Create(0, 0, CloseUp.Width, CloseUp.Height)).Part(StarChartView.Chart, 0, 0).Says("Pell_L24_Study_Nail"), ShakeEffect.ShakeRotation, HouseSounds.Cloth);
    }
}

/// <summary>Eight stars, on blue cloth. It hangs by one nail, so nobody can say which way is up.</summary>
internal sealed class StarChartView() : StudyView(490, 450, Centimetre, above: 0, far: 330)
{
    private const float Centimetre = 7.2f, Scale = 0.9f, Down = 4, Nail = -56;

    private static readonly StarChartView View = new();
    public static Painting Ground { get; } = View.Background("star-chart-near");
    public static Painting Chart { get; } = Cutout.Of("star-chart-on-its-nail", CloseUp.Width, CloseUp.Height, p => p.PutAt(new Sculpture(c =>
    {
        using (c.At(0, Down, 0, scale: Scale))
            c.Put(StudyClay.Chart);
        foreach (var side in AnimalParts.Sides)
            c.Rod(Makings.Brass, 0.5f, 0.5f, 0, new(0, Nail, 2), new(side * 70, Down - 58 * Scale, 2));
        c.Ball(Makings.Brass, new(0, Nail, 2), 2.2f);
    }).Seen(0, 0), CloseUp.Width / 2f, CloseUp.Height / 2f, Centimetre, Footing.Free), brightness: 0.86f);

    /// <summary>Where a star is in the picture.</summary>
    public static SKPoint PixelOf(int star) => new(CloseUp.Width / 2f + StudyClay.Stars[star].X * Scale * Centimetre, CloseUp.Height / 2f + (StudyClay.Stars[star].Y * Scale + Down) * Centimetre);

    protected override void Build(Set set)
    {
        set.Wall(StudyClay.Panel, 0, 70, -6, 200, 140, 5);
    }
}
