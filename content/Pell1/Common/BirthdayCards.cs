/*
 * Builds seven small picture cards as sculptures, singly in All and as a tied pile in InRibbon.
 * The table of sky colours sets how many there are, and a card's index picks both its background
 * and, in the switch of Card, its picture. InRibbon stacks the sculptures from All instead of
 * modelling the cards again. Negative y is up, and a larger z is nearer the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Seven cards from Father, one for each birthday that he missed. Where a stamp would be, they are a shade paler. Nobody turns them round.</summary>
internal static class BirthdayCards
{
    /// <summary>
    /// Static initialisers run from top to bottom, so this must stay above All, which reads its
    /// length. A colour added here needs a case in Card too, or its card shows only sky and the
    /// pale patch.
    /// </summary>
    private static readonly SKColor[] Skies = [new(96, 160, 206), new(206, 92, 84), new(46, 118, 128), new(70, 66, 124), new(206, 220, 232), new(140, 190, 214), new(240, 186, 104)];

    public static int Count => Skies.Length;

    /// <summary>Each stands on its long side, 18 centimetres wide.</summary>
    public static Sculpture[] All { get; } = [.. Enumerable.Range(0, Skies.Length).Select(i => new Sculpture(c => c.Card(i)))];

    /// <summary>All of them, tied up: the ruin is the uppermost. They lie on their backs.</summary>
    public static Sculpture InRibbon { get; } = new(c =>
    {
        // Card 0 lies lowest and each next one 0.95 higher. The shifts look careless but are the
        // same each time: i * 37 % 7 - 3 turns the cards by -3, -1, 1, 3, -2, 0 and 2. The 6.4
        // makes up for the card's middle being 6.5 above its foot, so the pile lies centred.
        for (var i = 0; i < All.Length; i++)
            using (c.At(i % 3 * 0.5f - 0.5f, -0.6f - i * 0.95f, 6.4f + i % 2 * 0.4f, 0, -90, i * 37 % 7 - 3))
                c.Put(All[i]);
        Material ribbon = new(new(206, 44, 56), Grain.Cloth, 1, 0.5f, 0.2f);
        // Spans y 0.5 to -8.1, a fixed size that does not follow the number of cards.
        c.Block(ribbon, new(-7.2f, -3.8f, 0), new(1.5f, 8.6f, 14.4f), 0.5f);
        using (c.At(-7.2f, -8.2f, 3.4f, 0, -76))
            c.Bow(ribbon, default, 3.4f, 8);
    });

    private static void Card(this Clay c, int number)
    {
        // Half the height of 13: the lower edge rests on y 0, while the parts are placed from the
        // middle.
        using var middle = c.At(0, -6.5f, 0);
        c.Block(new(new(232, 222, 198), Grain.Paper, 1, 0.5f), default, new(18, 13, 0.7f), 0.4f);
        c.Block(new(Skies[number], Grain.Paper, 1, 0.4f), new(0, 0, 0.3f), new(16, 11, 0.5f), 0.3f);
        // Its front is at z 0.7 and that of the sky at 0.55, so it stands out a little.
        c.Block(new(new(244, 240, 226), Grain.Paper, 1, 0.3f), new(6.1f, -3.4f, 0.5f), new(2.8f, 3.3f, 0.4f), 0.1f);
        // Moved left to leave room for the pale patch, which starts at x 5.7 as counted from here.
        using var picture = c.At(-1, 0, 0.6f);
        switch (number)
        {
            case 0:
                c.Block(Glaze(new(44, 92, 140)), new(1, 4.2f, 0), new(15.6f, 2.4f, 0.6f), 0.2f);
                // Bands 1.5 high at steps of 1.4 overlap, so the tower has no gaps as it narrows
                // from 3.4 to 2.44.
                for (var i = 0; i < 5; i++)
                    c.Block(Glaze(i % 2 == 0 ? new(206, 50, 46) : new(236, 230, 216)), new(-1, 3 - i * 1.4f, 0.2f), new(3.4f - i * 0.24f, 1.5f, 0.9f), 0.2f);
                c.Ball(new(new(255, 222, 120), Grain.None) { Glow = 0.4f }, new(-1, -4, 0.4f), new Vector3(1.2f, 0.9f, 0.6f));
                c.Cut(Glaze(new(255, 226, 140)), "M0 -4L5 -5.2L5 -2.8Z", 0.5f, 0.1f);
                break;
            case 1:
                c.Bend(Steel.Lit(0.2f), 0.6f, 0.6f, 0, new(-2, 0, 0), new(-2, -3, 0), new(0, -4.4f, 0), new(2, -3, 0), new(2, 0, 0));
                c.Block(Brass, new(0, 1.9f, 0.2f), new(7, 5.6f, 1), 1);
                using (c.At(0, 1.4f, 0.8f, roll: 30, scale: 0.055f))
                    c.Cut(Dark, Engraving.SwallowOutline, 7, 1);
                break;
            case 2:
                c.Ball(Glaze(new(238, 128, 62)), new(0, -1.8f, 0), new Vector3(3, 3, 0.9f));
                for (var i = 0; i < 8; i++)
                {
                    var x = (i - 3.5f) * 1.9f;
                    c.Bend(Glaze(new(238, 128, 62)), 0.6f, 0.4f, 0.3f, new(x * 0.34f, 0, 0), new(x * 0.8f, 2, 0.2f), new(x, 2.6f - MathF.Abs(x) * 0.3f, 0));
                    // Steps of 3 through 7 colours give 1, 4, 0, 3, 6, 2, 5 and then 1 again, so
                    // only the two outermost share one.
                    c.Ball(Cloth(Skies[(i * 3 + 1) % 7].Lit(0.1f)), new(x, 2.8f - MathF.Abs(x) * 0.34f, 0.3f), new Vector3(0.9f, 1, 0.6f));
                }
                foreach (var x in new[] { -1f, 1 })
                    c.Ball(Dark, new(x, -1.8f, 0.9f), 0.4f);
                break;
            case 3:
                c.Cut(Glaze(new(112, 104, 150)), "M-7 5L-1 -4.4L7 5Z", 0.9f, 0.3f);
                // Shares the mountain's peak but is thicker, 1.3 against 0.9, so the snow shows in
                // front.
                c.Cut(White, "M-2.7 -1.6L-1 -4.4L1.3 -1.6L0 -2.2L-1.2 -1Z", 1.3f, 0.2f);
                c.Block(new(new(255, 214, 96), Grain.None) { Glow = 0.8f }, new(0.8f, 1.4f, 0.7f), new(1.5f, 1.7f, 0.5f), 0.1f);
                break;
            case 4:
                c.Block(Glaze(new(200, 60, 46)), new(-3, 0.6f, 0), new(4.6f, 8.4f, 0.8f), 0.4f);
                c.Ball(Brass, new(-1.4f, 1, 0.6f), 0.4f);
                c.Ball(White, new(3.4f, 2.6f, 0), new Vector3(3, 2.8f, 0.9f));
                c.Ball(White, new(2.6f, -1, 0.3f), new Vector3(1.9f, 1.7f, 0.9f));
                foreach (var x in new[] { 1.2f, 4 })
                    c.Ball(White, new(x, -2.4f, 0.2f), 0.6f);
                c.Ball(Dark, new(1.8f, -0.6f, 1.2f), 0.45f);
                break;
            case 5:
                c.Ball(Glaze(new(226, 238, 244)), new(0, 2.8f, 0), new Vector3(7, 2.2f, 0.4f));
                foreach (var (x, high, coat) in new[] { (-2.8f, 4f, new SKColor(206, 50, 46)), (2.6f, 5.6f, new(60, 84, 132)) })
                {
                    // The path needs decimal points; a culture that writes commas would split its
                    // numbers. Feet stay at 2.6 and high moves only the shoulders, to -1.4 and -3.
                    c.Cut(Glaze(coat), FormattableString.Invariant($"M{x - 1.3f} 2.6L{x - 0.6f} {2.6f - high}L{x + 0.6f} {2.6f - high}L{x + 1.3f} 2.6Z"), 0.9f, 0.2f);
                    c.Ball(Glaze(new(238, 190, 156)), new(x, 1.8f - high, 0.3f), 0.9f);
                    c.Rod(Glaze(coat), 0.4f, 0.4f, 0, new(x, 4 - high, 0.4f), new(0, 3.4f - high * 0.6f, 0.5f));
                }
                break;
            case 6:
                c.Cut(Glaze(new(186, 128, 86)), "M-4 5L-4 -2L-2.2 -2.4L-2.2 5ZM3 5L3 -3.6L4.8 -3L4.8 5Z", 1, 0.2f);
                c.Block(Glaze(new(186, 128, 86)), new(0.3f, -3, 0), new(9.6f, 1.7f, 1), 0.4f);
                // Each step is 1.7 further right and 0.7 higher, which keeps the stairs between
                // the pillars.
                for (var i = 0; i < 3; i++)
                    c.Block(Glaze(new(166, 110, 76)), new(-1.6f + i * 1.7f, 4.2f - i * 0.7f, 0.2f), new(1.9f, 1.3f, 0.9f), 0.3f);
                c.Ball(Glaze(new(214, 44, 60)), new(-1, -4.6f, 0.3f), new Vector3(1.3f, 1, 0.8f));
                c.Ball(Glaze(new(214, 44, 60)), new(-1.9f, -5.4f, 0.3f), 0.7f);
                c.Rod(Glaze(new(250, 190, 60)), 0.3f, 0.1f, 0, new(-2.4f, -5.4f, 0.4f), new(-3.3f, -5.2f, 0.4f));
                c.Rod(Glaze(new(44, 110, 180)), 0.5f, 0.2f, 0, new(0, -4.6f, 0.4f), new(1.9f, -3.8f, 0.4f));
                break;
        }
    }
}
