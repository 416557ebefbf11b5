/*
 * Models bookshelves and a parquet floor in clay, in the pixels of the surface they cover. Wall
 * and Case put up a dark back board, fill each shelf through Shelf, and then add the uprights and
 * mouldings that stand out in front of the books. Shelf walks from left to right and lets dice
 * choose between gaps, piles, leaning and upright books, and Book shapes each one from the same
 * dice. Parquet stands apart and shares only the wood.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Shelves full of books, laid out by the pixels of their wall.</summary>
internal static class BookWalls
{
    /// <summary>
    /// The depth at which the back board ends and shelves, uprights and books begin; greater
    /// numbers are nearer the viewer.
    /// </summary>
    private const float Back = -40;

    private static readonly Material Walnut = Material.Walnut, Gold = Makings.Glaze(new(196, 152, 82)) with { Gloss = 0.2f };

    private static readonly SKColor[] Bindings =
        [new(128, 48, 46), new(42, 84, 96), new(146, 106, 56), new(66, 92, 62), new(88, 62, 102), new(116, 76, 50), new(56, 60, 94), new(134, 116, 90)];

    /// <summary>A wall of shelves between uprights.</summary>
    /// <param name="uprights">The left edge of each.</param>
    public static Sculpture Wall(SKRect r, IEnumerable<float> uprights, IEnumerable<SKRect> shelves) => new(c =>
    {
        c.Reach = 50;
        c.Board(Walnut.Lit(-0.62f), r, Back - 10, Back, 1, lean: 0);
        foreach (var shelf in shelves)
            Shelf(c, shelf);
        foreach (var x in uprights)
        {
            c.Board(Walnut.Lit(0.02f), new(x, r.Top + 40, x + 20, r.Bottom + 4), Back, 6, 5, lean: 0);
            c.Board(Walnut.Lit(0.1f), new(x + 5, r.Top + 60, x + 15, r.Bottom - 20), 0, 11, 4, lean: 0);
        }
        c.Board(Walnut.Lit(0.06f), new(r.Left, r.Top + 18, r.Right, r.Top + 50), Back, 20, 9, lean: 0);
        c.Board(Walnut.Lit(0.14f), new(r.Left, r.Top + 6, r.Right, r.Top + 24), Back, 30, 8, lean: 0);
        c.Board(Walnut.Lit(-0.06f), new(r.Left, r.Bottom - 10, r.Right, r.Bottom + 4), Back, 14, 6, lean: 0);
    });

    /// <summary>A bookcase beside the viewer, as it is seen on its way to him.</summary>
    public static Sculpture Case(SKRect r, int rows) => new(c =>
    {
        c.Reach = 50;
        c.Board(Walnut.Lit(-0.62f), r, Back - 10, Back, 1, lean: 0);
        // The rows run the full width of the case, and the middle upright is set over them
        // afterwards. It reaches 6 forward while books end at -2 or further back, so it hides
        // whatever stands there. The gap of 14 between rows has room for the shelf board, which is
        // 12 thick.
        foreach (var i in Enumerable.Range(0, rows))
            Shelf(c, r.Shrink(10, 24).Cell(i, 1, rows, 14));
        foreach (var x in new[] { r.Left, r.MidX - 10, r.Right - 20 })
            c.Board(Walnut, new(x, r.Top, x + 20, r.Bottom), Back, 6, 6, lean: 0);
        c.Board(Walnut.Lit(0.1f), new(r.Left, r.Top, r.Right, r.Top + 24), Back, 14, 7, lean: 0);
    });

    /// <summary>A board and what stands on it: some lean, some lie, some have been lent.</summary>
    private static void Shelf(Clay c, SKRect r)
    {
        c.Board(Walnut.Lit(0.05f), new(r.Left - 4, r.Bottom, r.Right + 4, r.Bottom + 12), Back, 4, 5, lean: 0);
        // One set of dice serves the whole shelf, and Book draws from it too. One draw more or
        // less, here or there, changes every book after it.
        var dice = new Dice(r, 5);
        for (var x = r.Left + 4; x < r.Right - 14;)
        {
            var (wide, high, kind) = (r.Height * dice.Between(0.13f, 0.26f), r.Height * dice.Between(0.62f, 0.9f), dice.Below(22));
            // The last book is narrowed to end 2 before the edge. The loop stops 14 before the
            // edge, so more than 12 is still left here.
            wide = MathF.Min(wide, r.Right - 2 - x);
            if (kind == 0)
            {
                x += wide * 1.6f;
                continue;
            }
            // A pile needs the length of a book to the right. Without that room the roll falls
            // through, and an ordinary upright book is placed.
            if (kind == 1 && x + high < r.Right)
            {
                // Three books lie on each other. Each is 0.78 of wide thick and the next starts
                // 0.8 higher, so a thin gap stays between them.
                for (var (i, y) = (0, r.Bottom); i < 3; i++, y -= wide * 0.8f)
                    Book(c, dice, new(x + high * 0.44f + dice.Between(-3, 3), y, 0), high * 0.86f, wide * 0.78f, isLying: true);
                x += high * 0.92f;
                continue;
            }
            // A book leaning by 12 degrees reaches sideways by about a fifth of its height, 17 for
            // a height of 80. The step adds 0.2 of the height, here 16, to keep its neighbour
            // clear, and half of that shifts its foot.
            var leans = kind == 2;
            using (c.At(x + wide / 2 + (leans ? high * 0.1f : 0), r.Bottom, 0, roll: leans ? -12 : dice.Between(-0.7f, 0.7f)))
                Book(c, dice, default, wide, high, isLying: false);
            x += wide + (leans ? high * 0.2f : 0.6f);
        }
    }

    private static void Book(Clay c, Dice dice, Vector3 foot, float wide, float high, bool isLying)
    {
        var (front, binding) = (dice.Between(-9, -2), new Material(dice.Pick(Bindings).Lit(dice.Between(-0.2f, 0.08f)), Grain.Leather, 1, 0.4f));
        // Every book reaches back to the board, and only its front edge varies. With the front at
        // -4 it is 36 deep and centred on -22, so it runs from -40 to -4.
        var deep = front - Back;
        using var there = c.At(foot.X, foot.Y - high / 2, front - deep / 2);
        var thick = isLying ? high : wide;
        c.Block(binding, default, new(wide - 0.8f, high - 0.8f, deep), thick * 0.34f);
        if (dice.Below(3) == 0)
            return;
        // The two gold bands are as deep as the book but set 0.9 forward, so they stand out from
        // the back. At the other sides they are slightly smaller than the binding and stay inside
        // it.
        foreach (var part in new[] { -0.36f, 0.36f })
            c.Block(Gold.Lit(dice.Between(-0.2f, 0)), isLying ? new(wide * part, 0, 0.9f) : new(0, high * part, 0.9f),
                isLying ? new(3, high - 1, deep) : new(wide - 1, 3, deep), thick * 0.34f);
    }

    /// <summary>Small boards in squares, each square turned from the next.</summary>
    public static Sculpture Parquet(SKRect r) => new(c =>
    {
        const float side = 112;
        c.Reach = 16;
        c.Board(Walnut.Lit(-0.7f) with { IsMatt = true }, r, -20, -9, 1, lean: 0);
        // Squares start at the top left and are not trimmed: a floor 300 wide gets three columns,
        // 336 in all.
        for (var row = 0; row * side < r.Height; row++)
            for (var column = 0; column * side < r.Width; column++)
            {
                var square = SKRect.Create(r.Left + column * side, r.Top + row * side, side, side);
                for (var i = 0; i < 3; i++)
                {
                    // Squares alternate like a chessboard between three upright boards and three
                    // lying ones, and the odd squares are a little lighter. The dark board below
                    // shows through the gaps.
                    var board = (row + column) % 2 == 0 ? square.Cell(i, 3, 1, 1.6f) : square.Cell(i, 1, 3, 1.6f);
                    c.Board((Walnut with { IsMatt = true }).Lit(new Dice(board).Between(-0.14f, 0.06f) + (row + column) % 2 * 0.06f), board, -12, 0, 3, lean: 0.1f);
                }
            }
    });
}
