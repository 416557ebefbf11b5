using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Locks without a keyhole, a tiny swallow on each, and a paper between them.</summary>
internal sealed class LocksmithsShelf() : CloseUp(MuseumLight.Workshop)
{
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
