using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What lies under all items that can be taken away as a whole, and under locks of the bar.</summary>
internal sealed class Velvet : ItemPanel
{
    public static Painting Ground { get; } = new Velvet().Background("velvet");

    protected override void Arrange(Scenery s) { }
}
