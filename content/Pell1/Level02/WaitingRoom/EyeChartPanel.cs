/*
 * Paints the chart as a panel of its own: shadow and paper, a roller over either end, then five
 * rows of digits that shrink downwards. The fourth row, 6083, is the code that EyeTestKeypad
 * takes.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The eye chart, unrolled.</summary>
internal sealed class EyeChartPanel : ItemPanel
{
    /// <summary>
    /// Must stand above Ground, for static initialisers run in textual order and Ground calls View.
    /// </summary>
    private static readonly EyeChartPanel View = new();
    public static Painting Ground { get; } = View.Background("eye-chart-panel");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var chart = new SKRect(340, 60, 920, 800);
        p.Shadow(chart, 18);
        p.Shape(chart, new Material(new(250, 244, 228), Grain.Paper, 1, 0.5f), depth: 0.5f);
        foreach (var y in new[] { 46f, 790 })
        {
            p.Form(new SKRect(300, y, 960, y + 30), Material.Oak with { Gloss = 0.3f }, 14);
            foreach (var x in new[] { 300f, 960 })
                p.Ball(x, y + 15, 20, Material.Brass);
        }
        string[] rows = ["5", "29", "714", "6083", "94257"];
        var foot = 250f;
        for (var row = 0; row < rows.Length; row++)
        {
            // Sizes run 190, 157, 124, 91, 58 and the feet 250, 400, 536, 658, 766.
            var size = 190 - row * 33f;
            // Offsets are counted from the middle of the row: 29 at size 157 gets -0.5 and 0.5, so
            // about 562 and 698 around 630.
            for (var i = 0; i < rows[row].Length; i++)
                p.Text($"{rows[row][i]}", 630 + (i - (rows[row].Length - 1) / 2f) * size * 0.86f, foot, size, new(56, 46, 66));
            foot += 150 - row * 14;
        }
    });
}
