/*
 * Models the lounge's bookshelf as a small set and gives it out as two paintings, the shelf and
 * the catch book, so that the book can be handled apart from the row. Build stands the loose
 * spines on the lower board and leaves a gap among them. The catch book is placed in that gap, so
 * the widths of the row and the place of the book depend on each other.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Books for people who wait. One spine has a hook on it.</summary>
internal sealed class BookRow() : SmallSet(HotelLight.Lounge, centimetre: 13, above: 8, far: 130)
{
    /// <summary>
    /// Upper face of the lower board, whose block is 4 thick and centred at Board + 2; y grows
    /// downwards.
    /// </summary>
    private const float Board = 24;

    private static readonly Material Wood = HotelMaterials.Mahogany;
    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings that are
    /// asked of it.
    /// </summary>
    private static readonly BookRow View = new();
    public static Painting Ground { get; } = View.Background("book-row");
    public static Painting CatchBook { get; } = View.Part("book-row-catch-book");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Wood.Lit(-0.4f), new(0, 0, -18), new(120, 80, 3), 0.4f);
            c.Block(Wood.Lit(0.06f), new(0, Board + 2, -6), new(120, 4, 26), 1.2f);
            c.Block(Wood.Lit(0.06f), new(0, -31, -6), new(120, 4, 26), 1.2f);
        });
        set.Shape(c =>
        {
            (float Wide, float High, float Lean, SKColor Color)[] books =
            [
                (6.4f, 38, 0, new(92, 60, 110)), (5, 33, 0, new(60, 110, 120)), (8, 42, 0, new(150, 62, 62)), (5.4f, 35, 0, new(196, 150, 86)),
                (6.6f, 40, 0, new(56, 78, 130)), (5.6f, 36, 9, new(120, 84, 60)), (13, 0, 0, default), (7.4f, 40, 0, new(116, 70, 50)),
                (5, 34, 0, new(86, 130, 92)), (6.4f, 38, 0, new(170, 90, 60)), (5.4f, 36, -11, new(70, 60, 96)),
            ];
            // Left edge of the next book. The first six take it from -43 to -0.3, and the entry of
            // width 13 takes it on to 13.2; the catch book stands in between, at 2.6.
            var left = -43f;
            foreach (var (i, (wide, high, lean, color)) in books.Index())
            {
                // A height of 0 marks the gap: nothing is modelled, but its width still counts
                // below. The depth i * 5 % 4 steps four books back from -4 to -7, and the fifth
                // starts again at -4.
                if (high > 0)
                    using (c.At(left + wide / 2 + (lean > 0 ? 1 : lean < 0 ? 6 : 0), Board, -4 - i * 5 % 4, roll: -lean))
                    {
                        var leather = new Material(color, Grain.Leather, 1, 0.8f, 0.16f);
                        c.Block(Paper.Lit(-0.1f), new(0, -high / 2, -1.4f), new(wide - 1.4f, high - 1.4f, 15), 0.4f);
                        foreach (var side in new[] { -1, 1 })
                            c.Block(leather, new(side * (wide / 2 - 0.4f), -high / 2, -1), new(0.9f, high, 16), 0.3f);
                        c.Rod(leather, wide / 2 - 0.2f, wide / 2 - 0.2f, 0, new(0, -wide / 2, 6), new(0, wide / 2 - high, 6));
                        foreach (var y in new[] { 0.16f, 0.24f, 0.84f })
                            c.Block(HotelMaterials.Gold, new(0, -high * y, 6 + wide / 2 - 0.6f), new(wide * 0.7f, 0.8f, 1), 0.3f);
                        if (i % 2 == 0)
                            c.Ball(HotelMaterials.Gold, new(0, -high * 0.6f, 6 + wide / 2 - 0.4f), new Vector3(wide * 0.24f, wide * 0.3f, 0.5f));
                    }
                left += wide + 0.5f + MathF.Abs(lean) * 0.3f;
            }
        });
        set.Put(Finds.BottlePost, 39, Board, 1, turn: 20, scale: 0.8f);
        set.Apart("book-row-catch-book", new(c =>
        {
            using (c.At(0, 0, 0, 82, scale: 1.6f))
                c.Put(HotelItems.CatchBook.Sculpture!);
            c.Ring(HotelMaterials.Gold, new(-1, -27, 16.4f), 1.3f, 0.5f);
            c.Bend(HotelMaterials.Gold, 0.8f, 0.6f, 0, new(-1, -25.4f, 16.4f), new(-1, -16, 16.4f), new(-2.2f, -13, 16.2f), new(-3.8f, -15, 16),
                new(-3.6f, -18, 16));
        }), 2.6f, Board, -3, roll: -3);
    }
}
