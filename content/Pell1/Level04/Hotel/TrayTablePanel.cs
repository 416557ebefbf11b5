using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Things of the bar on a tea table of the hotel.</summary>
internal abstract class TrayTablePanel : ItemPanel
{
    protected sealed override void Table(Painter p)
    {
        p.Planks(Whole, HotelMaterials.Cherry.Lit(0.1f) with { Strength = 0.3f }, 430, length: 4000);
        p.Runner(new(-20, 70, 1280, 790), new(122, 184, 160), new(250, 214, 140));
        p.Lay(Finds.Tag, 1170, 180, 150, 24);
        p.Lay(Finds.Chocolate, 86, 822, 120, -18);
    }
}
