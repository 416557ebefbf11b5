using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>An item from the bag, seen large on dark velvet or a table. What it holds lies in its middle.</summary>
public abstract class ItemPanel : CloseUp
{
    public static readonly SKColor DarkVelvet = new(62, 34, 72);

    /// <summary>What it lies on.</summary>
    protected virtual void Table(Painter p) => p.VelvetGround(Whole, DarkVelvet);

    protected sealed override void Furnish(Scenery s)
    {
        s.OnBack(Table);
        base.Furnish(s);
    }
}
