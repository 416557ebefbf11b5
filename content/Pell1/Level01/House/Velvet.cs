using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The bare table: under all items that can be taken away as a whole, and under locks of the bar.</summary>
internal sealed class Velvet : OnTheTable
{
    public static Painting Ground { get; } = new Velvet().Background("velvet");

    protected override void Arrange(Scenery s) { }
}
