/*
 * Paints dominoes and what goes with them: Card and Glow return pictures of their own, while Well
 * and EqualHalves draw onto a painter that is handed in. Card, Glow, Well and the drawing in
 * Domino take their measures from the side of one half through Size, so they fit each other if
 * they get the same half and direction.
 */
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Dominoes of bone, and the wells that they are laid into.</summary>
internal static class Dominoes
{
    /// <summary>
    /// Card and Glow both add it on each side, so their pictures are equally large and line up
    /// about one middle.
    /// </summary>
    private const int Margin = 6;

    private static readonly SKColor Light = new(255, 214, 120);

    private static readonly Material Bone = Makings.Glaze(new(226, 212, 180));

    /// <summary>
    /// The index is the number of pips, so a half can show 0 to 6 and a higher count throws in
    /// Dots. Places are steps from the middle of a half.
    /// </summary>
    private static readonly SKPoint[][] Pips =
    [
        [], [new(0, 0)], [new(-1, -1), new(1, 1)], [new(-1, -1), new(0, 0), new(1, 1)], [new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)],
        [new(-1, -1), new(1, -1), new(0, 0), new(-1, 1), new(1, 1)], [new(-1, -1), new(1, -1), new(-1, 0), new(1, 0), new(-1, 1), new(1, 1)],
    ];

    /// <param name="half">Side of one half.</param>
    public static Painting Card(string name, int half, bool isUpright, int first, int second)
    {
        var (width, height) = Size(half, isUpright);
        return Cutout.Piece(name, width + 2 * Margin, height + 2 * Margin, p =>
            p.Domino(new(width / 2f + Margin, height / 2f + Margin), half, isUpright, first, second), brightness: 0.92f);
    }

    /// <summary>Around one that is picked.</summary>
    public static Painting Glow(string name, int half, bool isUpright)
    {
        var (width, height) = Size(half, isUpright);
        return Cutout.Piece($"{name}-{(isUpright ? "up" : "flat")}", width + 2 * Margin, height + 2 * Margin, p =>
        {
            var card = Paths.Rect(Margin, Margin, width, height);
            using var edge = Paths.Box(card.Shrink(2), 12);
            p.Line(edge, Light, 8);
            p.Shining(Paths.Box(card.Shrink(-Margin), 12));
        }, brightness: 1);
    }

    /// <summary>Where one can be laid.</summary>
    public static void Well(this Painter p, SKPoint middle, bool isUpright, int half)
    {
        var (width, height) = Size(half, isUpright);
        var well = Paths.Rect(middle.X - width / 2f, middle.Y - height / 2f, width, height).Shrink(3);
        p.Fill(well, Tone.Shade.Fade(0.6f), 12);
        p.Sink(well, 4, 12);
    }

    /// <summary>What is wanted: two small cards, the halves that touch alike.</summary>
    public static void EqualHalves(this Painter p, SKPoint middle, int half = 52)
    {
        // Each card is two halves wide, so they meet at the middle with their fours. With a half
        // of 52 the ring is about 116 wide and encloses just those two.
        p.Domino(new(middle.X - half, middle.Y), half, false, 6, 4);
        p.Domino(new(middle.X + half, middle.Y), half, false, 4, 2);
        using var ring = Paths.Oval(Paths.Rect(middle.X - half * 1.12f, middle.Y - half * 0.72f, half * 2.24f, half * 1.44f));
        p.Line(ring, Light, 5);
    }

    private static void Domino(this Painter p, SKPoint middle, int half, bool isUpright, int first, int second)
    {
        var (width, height) = Size(half, isUpright);
        var card = Paths.Rect(middle.X - width / 2f, middle.Y - height / 2f, width, height).Shrink(2, 1);
        var round = half * 0.1f;
        p.Shadow(card, half * 0.06f, 0.7f, round);
        p.Sculpt(card, Bone);
        // Leads from the card's middle to that of its second half, below or to the right; the
        // first lies opposite. With X and Y swapped it gives the dividing line across the card.
        var way = isUpright ? new SKPoint(0, half / 2f) : new SKPoint(half / 2f, 0);
        p.Line(middle.X - way.Y * 0.7f, middle.Y - way.X * 0.7f, middle.X + way.Y * 0.7f, middle.Y + way.X * 0.7f, new SKColor(96, 66, 56).Fade(0.6f), half * 0.03f);
        Dots(p, middle - way, half, first);
        Dots(p, middle + way, half, second);
    }

    private static (int Width, int Height) Size(int half, bool isUpright) => isUpright ? (half, 2 * half) : (2 * half, half);

    private static void Dots(Painter p, SKPoint middle, int half, int count)
    {
        foreach (var pip in Pips[count])
        {
            using var dot = Paths.Circle(middle.X + pip.X * half * 0.27f, middle.Y + pip.Y * half * 0.27f, half * 0.085f);
            p.Fill(dot, new(56, 34, 40));
            p.Sink(dot, half * 0.013f);
        }
    }
}
