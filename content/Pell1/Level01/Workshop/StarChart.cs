using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>It knows the way through the dots of the notebook.</summary>
    private void AtStarChart(Thing dots)
    {
        var chart = ZoomShot(8, workshop.Area("star chart", 420, 170, 230, 190), StarChart.Ground).Shows(dots);
        chart.Refuses("Pell_L1_DotsAndStars", Notebook).Opened.Calls(script.BG4pattern1SolvingCluehasVied);
    }
}

/// <summary>The star chart: nine stars in three rows, seven joined by a line that begins at the double star.</summary>
internal sealed class StarChart() : CloseUp(HouseLight.Workshop)
{
    private static readonly SKColor Gold = new(238, 206, 132);

    /// <summary>The stars of the line, counted row by row.</summary>
    private static readonly int[] Line = [0, 4, 6, 7, 8, 5, 1];

    private static readonly StarChart View = new();
    public static Painting Ground { get; } = View.Background("star-chart");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
        p.Hollow(Whole, 90, strength: 0.6f);
        var paper = new SKRect(200, 50, 1060, 800);
        using (p.At(0, 0))
            p.StarChart(paper, []);
        p.Worn(paper, 4, new SKColor(196, 176, 136));
        Sky(p);
        for (var i = 1; i < Line.Length; i++)
        {
            var (from, to) = (Star(Line[i - 1]), Star(Line[i]));
            var way = new SKPoint(to.X - from.X, to.Y - from.Y);
            var gap = 34 / way.Length;
            p.Line(from.X + way.X * gap, from.Y + way.Y * gap, to.X - way.X * gap, to.Y - way.Y * gap, Gold, 5);
        }
        for (var i = 0; i < 9; i++)
            if (i == 0)
            {
                p.Star(Star(0).X - 12, Star(0).Y - 10, 40, Gold.Lit(0.3f));
                p.Star(Star(0).X + 22, Star(0).Y + 20, 26, Gold.Lit(0.3f));
            }
            else
                p.Star(Star(i).X, Star(i).Y, 36, Gold.Lit(0.3f));
    });

    private static SKPoint Star(int number) => new(630 + (number % 3 - 1) * 226, 424 + (number / 3 - 1) * 206);

    /// <summary>What an old chart has: degrees around the rim, the moon, a wind rose, the maker's swallow.</summary>
    private static void Sky(Painter p)
    {
        for (var i = 0; i < 72; i++)
            using (p.At(630, 425, i * 5))
                p.Line(0, -345, 0, i % 6 == 0 ? -322 : -334, Gold.Fade(0.5f), 2.4f);
        using (var moon = Paths.Parse("M0 -34C-26 -30 -26 30 0 34C-14 16 -14 -16 0 -34Z", 270, 130, 1.1f))
            p.Fill(moon, Gold.Fade(0.8f));
        using (var rose =
            Paths.Parse("M0 -46L7 -7L46 0L7 7L0 46L-7 7L-46 0L-7 -7ZM0 -26L18 -18L26 0L18 18L0 26L-18 18L-26 0L-18 -18Z",
            984, 716, 1))
            p.Fill(rose, Gold.Fade(0.6f));
        p.Swallow(278, 714, 70, Gold.Fade(0.75f), depth: 0);
    }
}
