/*
 * Paints a close-up of two shelf boards with things standing on them, and keeps the oil can out of
 * that common background, as a part of its own under the OilCan name.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The shelf by the stove: jars, and the oil can.</summary>
internal sealed class ShelfView : CloseUp
{
    public const string OilCan = "oil-can";

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Painted.Of(new(104, 122, 122)), 2);
            foreach (var (thing, x, height) in new[] { ("jar", 200f, 190f), ("honey-pot", 440f, 180f),
                ("hourglass-done", 690f, 200f), ("sailboat", 1010f, 260f) })
                p.Put(thing, x, boards[0], height);
            p.Put("books", 260, boards[1], 190);
            p.Put("candle", 500, boards[1], 190);
            p.Put("compass", 1060, boards[1], 150);
        });
        // The can stands on the second board at x 790, in the gap left between the candle at 500
        // and the compass at 1060.
        s.Apart(OilCan, () => s.OnBack(p => OilCans.Put(p, 790, boards[1], 210)));
    }
}
