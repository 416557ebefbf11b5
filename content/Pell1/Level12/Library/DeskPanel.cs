/*
 * Paints the desk that its derived panels share, each layer over the last: planks, leather, a gilt
 * line, then two finds. Table is sealed, so a derived panel can't replace the desk.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Things of the bar on a reader's desk: oak around green leather.</summary>
internal abstract class DeskPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, Material.Oak.Lit(-0.1f), 215, length: 4000);
        var leather = new SkiaSharp.SKRect(54, 54, 1206, 806);
        p.Shape(leather, Material.Leather.Of(new(58, 96, 80)), 14, depth: 0.5f);
        p.Sink(leather, 5, 14);
        p.Line(Paths.Box(leather.Shrink(20), 8), Material.Gilt.Color.Fade(0.8f), 4);
        p.Lay(Finds.Bookmark, 1176, 300, 200, 12);
        p.Lay(Finds.FountainPen, 100, 800, 190, -24);
    }
}
