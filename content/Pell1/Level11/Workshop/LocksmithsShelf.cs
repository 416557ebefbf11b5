using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLocksmithsShelf(Thing drawing)
    {
        var shelf = ZoomShot(15, workshop.Area("locksmith's shelf", 1220, 300, 180, 152), LocksmithsShelf.Ground);
        shelf.Area("locks", 10, 400, 580, 420).Says("Pell_L11_Locks");
        shelf.Area("one more lock", 950, 400, 300, 420).Says("Pell_L11_Locks");
        shelf.Collectable(Drawing, LocksmithsShelf.Drawing).Hides(drawing);
    }
}

/// <summary>Locks without a keyhole, a tiny swallow on each, and a paper between them.</summary>
internal sealed class LocksmithsShelf() : CloseUp(MuseumLight.Workshop)
{
    private static readonly LocksmithsShelf View = new();
    public static Painting Ground { get; } = View.Background("locksmiths-shelf");
    public static Painting Drawing { get; } = View.Part("shelf-drawing");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Walnut.Of(new(140, 98, 62)), 1);
            foreach (var x in new[] { 150f, 440, 1100 })
                WorkshopRoom.Padlock(p, x, 810, 400);
        });
        s.Apart("shelf-drawing", p => p.Put(new Prop(MuseumThings.FoldedDrawing) { Turn = -6 }, 760, 790, 260, Footing.Hanging));
    }
}
