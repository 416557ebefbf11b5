using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Things of the bar on the breakfast table.</summary>
internal abstract class BreakfastPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, Material.Oak.Lit(0.05f), 215, length: 4000);
        p.Runner(new(-20, 60, 1280, 800), new(176, 116, 112), new(240, 218, 178));
        p.Lay(Finds.Pretzel, 1150, 190, 130, 12);
        p.Lay(Finds.EggCup, 92, 834, 150, -70);
    }
}
