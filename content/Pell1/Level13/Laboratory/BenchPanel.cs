using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>Things of the bar on the bench of the laboratory: slate, with what was spilt.</summary>
internal abstract class BenchPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Blocks(Whole, new(new(84, 102, 116), Grain.Stone, 1, 0.7f), 640, 440, 6, 0, 0.06f, 10);
        foreach (var (x, y, size, colour) in new (float, float, float, SkiaSharp.SKColor)[] { (1120, 770, 34, new(222, 120, 84)), (1170, 742, 14, new(222, 120, 84)), (190, 70, 22, new(120, 190, 130)) })
            p.Ball(x, y, size, new(colour, Grain.None, Gloss: 0.5f));
        p.Lay(Finds.Flask, 1166, 210, 170, 62);
        p.Lay(Finds.Spoon, 92, 830, 220, -16);
    }
}
