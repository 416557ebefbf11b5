/*
 * Shows a locksmith's shelf close up, with a folded drawing to be taken from among the locks.
 * LocksmithsShelf models two boards full of things and leaves the drawing out as its own picture.
 * AtLocksmithsShelf adds the spots that talk, offers the drawing as a collectable and hides the
 * one its caller passes from the wide view.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtLocksmithsShelf(Thing drawing)
    {
        var shelf = ZoomShot(15, workshop.Area("locksmith's shelf", 1220, 300, 180, 152), LocksmithsShelf.Ground);
        shelf.Rest("keys and oil").Says("Pell_L11_KeysWithoutLocks");
        // The locks are split into two areas with one answer. Between them, from 590 to 950, the
        // drawing stays free to be touched.
        shelf.Area("locks", 10, 400, 580, 420).Says("Pell_L11_Locks");
        shelf.Area("one more lock", 950, 400, 300, 420).Says("Pell_L11_Locks");
        shelf.Collectable(Drawing, LocksmithsShelf.Drawing).Hides(drawing);
    }
}

/// <summary>Locks without a keyhole, a tiny swallow on each, and a paper between them.</summary>
internal sealed class LocksmithsShelf() : SmallSet(MuseumLight.Workshop, centimetre: 21, above: 8, far: 110)
{
    private static readonly LocksmithsShelf View = new();
    public static Painting Ground { get; } = View.Background("locksmiths-shelf");
    public static Painting Drawing { get; } = View.Part("shelf-drawing");

    protected override void Build(Set set)
    {
        var wood = Material.Walnut.Of(new(128, 88, 56));
        set.Wall(MuseumLight.Green.Lit(-0.1f), 0, 26, -11, 80, 56, 7);
        set.Boards(wood, 0, 15, -3, 80, 17, boards: 1);
        set.Boards(wood, 0, -12, -3, 80, 17, boards: 1);
        // The first number picks the kind of lock, the others are x, z and turn. The gap between
        // -6.4 and 22.5 is wanted: the drawing stands in it, at 8.4.
        foreach (var (kind, x, z, turn) in new[] { (0, -23f, 0f, 14f), (3, -13.6f, -4, -8), (1, -6.4f, 2, 6), (2, 22.5f, 0, -16) })
            set.Put(MuseumClay.SwallowLock(kind), x, 15, z, turn, scale: 1.12f);
        set.Put(Finds.KeyRing, -24, -11, 4.6f, scale: 0.7f);
        set.Put(MuseumClay.SwallowLock(1), -8, -12, -3, turn: 20, scale: 0.8f);
        set.Put(MuseumClay.SwallowLock(0), 9, -12, -2, turn: -14, scale: 0.8f);
        set.Put(Finds.OilCan, 23, -12, -4, scale: 0.6f);
        set.Apart("shelf-drawing", MuseumThings.FoldedDrawing, 8.4f, 15, -2, turn: -6, nod: -14, roll: -5, scale: 0.66f);
    }
}
