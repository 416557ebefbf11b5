/*
 * Models stacks of soup tins for the pantry and larder shelves. Each stack places its tins through
 * Tin, which builds one from a steel body, a coloured paper sleeve, a pale band and a small cut
 * bowl.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Somebody has bought soup for a regiment.</summary>
internal static class SoupTins
{
    private static readonly SKColor Tomato = new(196, 70, 56), Pea = new(112, 150, 82), Pumpkin = new(220, 140, 62);

    /// <summary>Built with care.</summary>
    public static Sculpture Pyramid { get; } = new(c =>
    {
        // The lower row holds three tins at -8.8, 0 and 8.8. The upper holds two, moved by half a
        // step to -4.4 and 4.4, so each rests over a gap.
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 3 - row; i++)
                Tin(c, i * 8.8f - 8.8f + row * 4.4f, -row * 10.6f, 0, row == 1 ? Pumpkin : Tomato, i * 24 - 20);
    });

    /// <summary>Built in a hurry.</summary>
    public static Sculpture Tower { get; } = new(c =>
    {
        Tin(c, 0, 0, 0, Pea, 14);
        Tin(c, 1.2f, -10.6f, 0.4f, Tomato, -30);
        Tin(c, 10, 0, 1, Pea, -20);
    });

    /// <summary>It fell, and was put back.</summary>
    public static Sculpture Dented { get; } = new(c =>
    {
        // The last 90 lays the tin on its side. Its foot is set at 5, so the length of 10.4 lies
        // almost evenly about the turning point.
        using (c.At(0, -4.2f, 0, 24, 0, 90))
        {
            Tin(c, 0, 5, 0, Pumpkin);
            c.Ball(Material.Steel, new(-4.6f, -1, 2.4f), 2.4f, cut: true);
        }
    });

    private static void Tin(Clay c, float x, float y, float z, SKColor soup, float turn = 0)
    {
        using var place = c.At(x, y, z, turn);
        c.Turned(Material.Steel.Lit(0.1f), "M0 0L3.9 0L3.9 -10.4L0 -10.4Z", 0.3f);
        c.Turned(new(soup, Grain.Paper, 1, 0.2f, 0.3f), "M0 -1.3L4.3 -1.3L4.3 -9.1L0 -9.1Z", 0.2f);
        c.Turned(new(new(236, 224, 196), Grain.Paper, 1, 0.2f, 0.3f), "M0 -3.2L4.5 -3.2L4.5 -6.8L0 -6.8Z", 0.2f);
        // Set at 4.7, just outside the band's radius of 4.5, or the little bowl would be buried in
        // the paper.
        using (c.At(0, -5, 4.7f))
        {
            c.Cut(new(soup.Lit(-0.3f), Grain.None),
                "M-1.7 -0.3L1.7 -0.3C1.5 1.2 0.8 1.5 0 1.5C-0.8 1.5 -1.5 1.2 -1.7 -0.3Z", 0.5f, 0.1f);
            c.Rod(new(soup.Lit(-0.3f), Grain.None), 0.18f, 0.18f, 0, new(-0.5f, -0.7f, 0.1f), new(-0.2f, -1.5f, 0.1f));
        }
    }
}
