using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Things of the bar on Grandfather's kitchen table, which has seen soup.</summary>
internal abstract class KitchenTablePanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, Material.Walnut.Lit(0.1f), 215, length: 4000);
        p.Runner(new(-20, 96, 1280, 764), new(58, 84, 104), new(206, 178, 128));
        p.Lay(Finds.Spoon, 1080, 850, 250, 78);
        p.Lay(Finds.Peanut, 92, 94, 84, -16);
    }
}
