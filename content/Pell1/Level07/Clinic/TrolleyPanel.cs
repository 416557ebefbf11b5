using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Things of the bar on a trolley of the clinic.</summary>
internal abstract class TrolleyPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Blocks(Whole, new(new(126, 166, 158), Grain.Plaster, 1, 0.4f), 210, 215, 5, 0, 0.05f, 8);
        p.Lay(Finds.Thermometer, 1180, 330, 250, 18);
        p.Lay(Finds.Capsules, 84, 812, 104, -10);
    }
}
