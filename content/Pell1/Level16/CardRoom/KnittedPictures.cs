/*
 * Holds four small pictures as rows of characters and paints them as knitting. Patch lays one
 * picture in the middle of a square of wool and has Knit draw it stitch by stitch; Band answers
 * the same question, which colour a stitch has, for a strip that repeats a picture. Both look the
 * stitch up with Is.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Father can't draw in wool. He can count, though. The same pictures are in his sock and on the lock.</summary>
internal static class KnittedPictures
{
    public static readonly SKColor Ground = new(226, 216, 194);

    /// <summary>
    /// A # is a stitch in the picture's wool, a dot is Ground. The rows of one picture must be
    /// equally long, because the width is read from the first.
    /// </summary>
    public static readonly (string Name, SKColor Wool, string[] Rows)[] All =
    [
        ("bird", new(62, 106, 158), ["..##.......", ".####......", "##.###....#", ".#######.##", "..########.", "...######..", "....####...", "....#.#...."]),
        ("fish", new(206, 78, 62), ["..####...#.", ".######.##.", "##.#######.", "#########..", "##########.", ".######.##.", "..####...#."]),
        ("hat", new(62, 134, 98), ["..######..", "..######..", "..######..", "..######..", "..######..", "..........", "..######..", "##.####.##", ".########."]),
        ("flake", new(124, 90, 160), ["....#....", ".#..#..#.", "..#.#.#..", "...###...", "#########", "...###...", "..#.#.#..", ".#..#..#.", "....#...."]),
    ];

    /// <summary>Stitches side by side.</summary>
    /// <param name="colour">Of each, by column and row.</param>
    public static void Knit(this Painter p, SKRect r, float stitch, Func<int, int, SKColor> colour)
    {
        // Stitches are less high than wide. Patch and its 0.43, half of this, count on the same
        // 0.86.
        var high = stitch * 0.86f;
        p.Fill(r, Ground.Lit(-0.4f));
        // The last row and column may stick out over r, so the caller clips. A stitch must be
        // larger than zero, or the loops can't reach the edge.
        for (var row = 0; row * high < r.Height; row++)
            for (var column = 0; column * stitch < r.Width; column++)
            {
                var (x, y, wool) = (r.Left + (column + 0.5f) * stitch, r.Top + (row + 0.5f) * high, colour(column, row));
                // Two slanting strokes make the V of a stitch, the left a little darker than the
                // right; a thin light line on each gives the yarn its roundness. The dark fill
                // shows in between.
                foreach (var side in new[] { -1, 1 })
                {
                    p.Line(x + side * stitch * 0.34f, y - high * 0.46f, x + side * stitch * 0.08f, y + high * 0.5f, wool.Lit(side * 0.05f), stitch * 0.42f);
                    p.Line(x + side * stitch * 0.36f, y - high * 0.4f, x + side * stitch * 0.16f, y + high * 0.2f, wool.Lit(0.24f).Fade(0.5f), stitch * 0.12f);
                }
            }
    }

    /// <summary>A patch with one of them.</summary>
    public static void Patch(this Painter p, int picture, float x, float y, float stitch)
    {
        var (_, wool, rows) = All[picture];
        const int columns = 15, high = 13;
        var r = Paths.Rect(x - columns * stitch / 2, y - high * stitch * 0.43f, columns * stitch, high * stitch * 0.86f);
        p.Shadow(r, 4, 0.6f, 10);
        // Whole numbers centre the picture: the hat, 10 by 9, gets 2 stitches free on the left and
        // 3 on the right, and 2 above and below.
        using (p.Inside(Paths.Box(r, 10)))
            p.Knit(r, stitch, (column, row) => Is(rows, column - (columns - rows[0].Length) / 2, row - (high - rows.Length) / 2) ? wool : Ground);
        p.Raise(r, 2, 10);
    }

    /// <summary>
    /// Places outside the picture, negative ones too, count as empty, so callers needn't check the
    /// margins. The bounds are tested before the character is read.
    /// </summary>
    private static bool Is(string[] rows, int column, int row) => row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length && rows[row][column] == '#';

    /// <summary>The colour in a band that shows a picture so often.</summary>
    public static SKColor Band(int picture, int count, int columns, int column, int row)
    {
        var (_, wool, rows) = All[picture];
        // Needs a count above zero and at least as many columns as pictures, or it divides by
        // zero. With 3 flakes, 9 wide, on 40 columns, each gets 13 with a margin of 2: column 15
        // is the first of the second flake, and column 39 is left over and stays plain.
        var (each, wide) = (columns / count, rows[0].Length);
        return column / each < count && Is(rows, column % each - (each - wide) / 2, row) ? wool : Ground;
    }
}
