using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Things of the bar on the counter of Quay 9: blue boards, worn by parcels.</summary>
internal abstract class CounterPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, new(new(104, 158, 182), Grain.Wood, 1, 0.35f), 172, length: 4000);
        p.Lay(Finds.RubberStamp, 1150, 196, 150, 14);
        p.Lay(Finds.Shell, 104, 806, 130, -20);
    }
}
