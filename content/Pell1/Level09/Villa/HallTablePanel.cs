using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Things of the bar on the hall table of the villa. Somebody small sat here with his marbles.</summary>
internal abstract class HallTablePanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, Material.Oak.Of(new(146, 92, 66)), 215, length: 4000);
        p.Runner(new(-20, 90, 1280, 770), new(48, 96, 106), new(222, 158, 88));
        p.Lay(Finds.Plume, 1180, 240, 220, 34);
        p.Lay(Finds.Marbles, 100, 836, 130, 0);
    }
}
