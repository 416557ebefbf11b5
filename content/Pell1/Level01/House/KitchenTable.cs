using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What lies under all items that can be taken away as a whole, and under locks of the bar.</summary>
internal sealed class KitchenTable : OnTheTable
{
    public static Painting Ground { get; } = new KitchenTable().Background("kitchen-table");

    protected override void Arrange(Scenery s) { }
}
