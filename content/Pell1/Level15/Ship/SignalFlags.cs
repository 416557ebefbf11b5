/*
 * Builds six flags from blocks in twelve upright columns. Sewn lays the ground, then chooses a
 * pattern by the flag's number and mostly lays it on with Band. Ground and bands both take their
 * depth from Fold, so the pattern follows the cloth.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The ship's signal flags. They differ in pattern, not only in colour. In the order of the wheels on the sea chest.</summary>
internal static class SignalFlags
{
    /// <summary>
    /// These are places in All, and TipPages looks flags up by them, so they must run from 0
    /// without gaps.
    /// </summary>
    public const int Ball = 0, Cross = 1, Stripes = 2, Checks = 3, Half = 4, Star = 5;

    /// <summary>Each 46 wide and 34 high, its upper left corner at the line.</summary>
    public static IReadOnlyList<Sculpture> All { get; } = [.. Enumerable.Range(0, 6).Select(flag => new Sculpture(c => Sewn(c, flag)))];

    private static void Sewn(Clay c, int flag)
    {
        var (white, blue, gold) = (Cloth(new(226, 226, 216)), Cloth(new(52, 84, 158)), Cloth(new(232, 180, 62)));
        var ground = flag switch { Ball => white, Cross => blue, Stripes => white, Checks => white, Half => gold, _ => blue };
        // It hangs in two soft folds.
        for (var i = 0; i < 12; i++)
            c.Block(ground, new(2 + i * 3.83f, 17, Fold(i)), new(4.4f, 34, 1.8f), 0.7f, join: i == 0 ? 0 : 1.2f);
        switch (flag)
        {
            case Ball:
                // Columns 3 and 8 get a height of 13.7, columns 5 and 6 get 21.7, which rounds the
                // ball. A column further out than 3.2 from 5.5 would take the root of a negative
                // number.
                for (var i = 3; i < 9; i++)
                    Band(c, blue, i, 17, 22 * MathF.Sqrt(1 - MathF.Pow((i - 5.5f) / 3.2f, 2)));
                break;
            case Cross:
                for (var i = 0; i < 12; i++)
                    Band(c, gold, i, 17, i is 5 or 6 ? 34.4f : 7);
                break;
            case Stripes:
                for (var i = 0; i < 12; i++)
                    foreach (var y in new[] { 5.4f, 17, 28.6f })
                        Band(c, blue, i, y, 5.8f);
                break;
            case Checks:
                // Dividing by 3 without remainder gathers the columns into four squares about 11.5
                // wide, near the row height of 11.3. Row 0 fills columns 0 to 2 and 6 to 8.
                for (var i = 0; i < 12; i++)
                    foreach (var row in new[] { 0, 1, 2 })
                        if ((row + i / 3) % 2 == 0)
                            Band(c, Cloth(new(60, 62, 84)), i, 5.7f + row * 11.3f, 11.4f);
                break;
            case Half:
                for (var i = 6; i < 12; i++)
                    Band(c, blue, i, 17, 34.4f);
                break;
            default:
                // The star is one stiff piece, not made of columns. Its depth of 4 keeps it
                // visible across folds of 1.5 either way.
                using (c.At(23, 17, 1.4f))
                    c.Cut(gold, "M0 -14L4 -4.6L14 -4L6.4 2.6L9 12.4L0 7L-9 12.4L-6.4 2.6L-14 -4L-4 -4.6Z", 4, 0.4f);
                break;
        }
        c.Rod(white, 1.1f, 1.1f, 0, new(0, -1, 0), new(0, 35, 0));
    }

    /// <summary>
    /// At 5.4 wide and 3.83 apart the bands overlap, so no ground shows between them. The extra 0.5
    /// lifts them off the cloth.
    /// </summary>
    private static void Band(Clay c, Material m, int column, float y, float high) =>
        c.Block(m, new(2 + column * 3.83f, y, Fold(column) + 0.5f), new(5.4f, high, 1.8f), 0.4f);

    private static float Fold(int column) => MathF.Sin(column * 0.9f) * 1.5f;
}
