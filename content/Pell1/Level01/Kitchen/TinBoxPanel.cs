using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The tin box, open: paper on its bottom.</summary>
internal sealed class TinBoxPanel : ItemPanel
{
    private static readonly SKRect Box = new(210, 150, 1050, 710);

    /// <summary>Where the four screws of the lid sit.</summary>
    public static readonly (int X, int Y)[] Screws = [(258, 197), (1002, 197), (1002, 662), (258, 662)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shadow(Box, 26, 0.8f, 50);
            p.Form(Box, Material.Steel.Lit(0.04f), 50);
            var inside = Box.Shrink(30);
            p.Shape(inside, Material.Steel.Lit(-0.4f), 34);
            p.Form(inside.Shrink(14), Material.Parchment.Lit(-0.06f), 22);
            p.Hollow(inside, 60, 34);
            p.Sink(inside, 7, 34);
        });
        s.Apart("tin-box-panel-hawthorn", p => p.Put(Items.Hawthorn with { Turn = 62 }, 616, 590, 330, Footing.Hanging));
        s.Apart("tin-box-panel-fuse", p => p.Put(Items.Fuse with { Turn = -16 }, 650, 476, 76, Footing.Hanging));
        s.Apart("tin-box-panel-lid", p => p.Put(Items.TinBox, 630, Box.Bottom + 6, Box.Height + 14, Footing.Lying));
    }
}
