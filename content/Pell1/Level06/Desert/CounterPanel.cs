using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Things of the bar on the counter of the petrol station, bleached by the sun.</summary>
internal abstract class CounterPanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, new(new(196, 142, 96), Grain.Wood, 1, 0.9f), 143, length: 4000);
        p.Lay(Finds.Sunglasses, 1130, 170, 96, 16);
        p.Lay(Finds.NutAndBolt, 96, 806, 128, -20);
    }
}
