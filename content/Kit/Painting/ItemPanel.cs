namespace BrindleCove.Content.Kit;

/// <summary>An item from the bag, seen large on a table of its level. What it holds lies in its middle.</summary>
public abstract class ItemPanel : CloseUp
{
    /// <summary>What it lies on, with a small thing or two at the edge.</summary>
    protected abstract void Table(Painter p);

    protected sealed override void Furnish(Scenery s)
    {
        s.OnBack(Table);
        base.Furnish(s);
    }
}
