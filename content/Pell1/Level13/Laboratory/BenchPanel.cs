using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Things of the bar on the bench of the laboratory, with what has stood there.</summary>
internal abstract class BenchPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Boarded(Whole.Shrink(-20), Material.Walnut.Lit(0.12f), 150, 3000, upright: false);
        foreach (var (x, y, size) in new[] { (1096f, 742f, 62f), (184, 150, 74) })        // where glasses have stood
            using (var ring = Paths.Oval(Paths.Rect(x - size, y - size, size * 2, size * 2)))
                p.SoftLine(ring, new SkiaSharp.SKColor(52, 28, 30).Fade(0.4f), 7, 2.4f);
        p.Lay(LabGlass.RedFlask, 1150, 190, 210, 70);
        p.Lay(Finds.Spoon, 92, 830, 220, -16);
    }
}
