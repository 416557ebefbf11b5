using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>An item from the bag, seen large on dark velvet. What it holds lies in its middle.</summary>
public abstract class ItemPanel : CloseUp
{
    public static readonly SKColor DarkVelvet = new(62, 34, 72);

    protected sealed override void Furnish(Scenery s)
    {
        s.OnBack(static p => p.VelvetGround(Whole, DarkVelvet));
        base.Furnish(s);
    }
}
