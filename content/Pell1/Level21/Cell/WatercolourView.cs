/*
 * Shows a watercolour from behind, lit through the paper, as a close-up in the cell. AtWatercolour
 * opens it and answers a click on the sheet or an attempt to use the pencil there. WatercolourView
 * paints everything into one background, since nothing in it moves.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtWatercolour()
    {
        var picture = ZoomShot(6, cell.Area("watercolour", CellRoom.Picture), WatercolourView.Ground).Greets(Line(1));
        // The same rectangle as sheet in Arrange, here as width and height: 200 + 860 is 1060 and
        // 70 + 620 is 690. Move both together.
        picture.Area("sheet", 200, 70, 860, 620).Says(Line(2)).Refuses("Pell_L21_Wrong_0", Pencil);
    }
}

/// <summary>It hangs with its face to the wall, and the noon shines through.</summary>
internal sealed class WatercolourView() : CloseUp(CellView.Light)
{
    private static readonly WatercolourView View = new();
    public static Painting Ground { get; } = View.Background("watercolour-from-behind");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(new SKRect(-80, -40, 1340, 900), new(new(150, 168, 190), Grain.Plaster, 1, 0.8f), 430, 230, 9, 0.5f, 0.08f, 12);
        var sheet = new SKRect(200, 70, 1060, 690);
        Watercolours.FromBehind(p, sheet);
        using (var paper = Paths.Box(sheet))
            p.Shining(paper, 0.12f);
        for (var i = 0; i < 5; i++)        // where he tried his colours
        {
            var (x, y) = (292 + i * 30f, 726f);
            using var stroke = Paths.Parse("M-10 -2C-11 -7 9 -8 11 -3C10 14 11 30 9 50C6 56 5 47 2 57C0 60 -2 50 -5 54C-9 56 -9 44 -10 36C-9 24 -11 10 -10 -2Z", x, y + i * 7 % 4 * 2, 1 - i % 3 * 0.07f);
            // The fifth stroke takes pane 5 and skips pane 4, so Panes needs at least six entries.
            p.Fill(stroke, Watercolours.Panes[i == 4 ? 5 : i].Colour.Fade(0.8f));
        }
        p.Later(q =>
        {
            foreach (var (x, wide) in new[] { (60f, 150f), (300, 150), (540, 150), (780, 150) })
            {
                // Each stripe leans 330 to the left on its way down, and the 90 between stripes
                // stays unlit.
                using var stripe = Paths.Polygon(new(x + 330, -20), new(x + 330 + wide, -20), new(x + wide, 880), new(x, 880));
                using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(255, 206, 112).Fade(0.08f), BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
                q.Canvas.DrawPath(stripe, paint);
            }
        });
    });
}
