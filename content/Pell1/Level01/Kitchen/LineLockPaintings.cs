/*
 * Paints the pictures for a lock made of twelve lines on a grid of three by three points. The
 * still pictures go through Cutout.Of under a fixed name, while Plate hands back a painting action
 * that depends on where the caller lays tray and grid. Cards, note and plate ask LineLock.Line for
 * the two ends of a line in grid steps from 0 to 2, then scale them to their own size, so a line's
 * number means the same stroke on each of them.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Oak, brass and blue tiles, with lines of glass that glow like the lamp.</summary>
internal static class LineLockPaintings
{
    /// <summary>
    /// Glow is shared by the lamp, the picked frame and the lit lines on a card, so a change here
    /// keeps the three alike.
    /// </summary>
    private static readonly SKColor Glow = new(255, 204, 112), Enamel = new(40, 62, 128);
    private static readonly Material Wood = HouseMaterials.KitchenWood, Felt = new(new(120, 40, 48), Grain.Cloth), Glass = Makings.Glass(new(150, 178, 216));

    public static Painting Light { get; } = Cutout.Of("line-lock-light", 260, 120, p =>
    {
        // The tube runs from x 43 to 217 and y 54 to 66, so its middle is (130, 60), the middle of
        // the picture.
        using var tube = Paths.Box(Paths.Rect(43, 54, 174, 12), 6);
        p.Blend(tube, new(0, 54), new(0, 66), new(255, 226, 160), new(255, 190, 92));
        p.Shining(tube);
        p.Later(q =>
        {
            // Eleven weak glows, 15 apart from 55 to 205, overlap into one long shine; a single
            // round one would light the middle and leave the ends dark.
            for (var x = 55; x <= 205; x += 15)
                q.Glow(x, 60, 56, Glow, 0.16f);
        });
    });

    public static Painting Slot { get; } = Cutout.Of("line-lock-slot", 176, 176, p =>
    {
        var place = Paths.Rect(6, 6, 164, 164);
        p.Shadow(place.Shrink(4), 8, 0.7f, 14);
        p.Sculpt(88, 88, (c, plan) =>
        {
            // Brass first, then the felt cut into it: 82 less 70 leaves a brass rim 12 wide on
            // each side.
            plan.Slab(c, Material.Brass.Lit(0.1f), Paths.Rect(-82, -82, 164, 164), 0, 2.4f, 1);
            plan.Slab(c, Felt, Paths.Rect(-70, -70, 140, 140), 0.8f, 6, 0.5f, cut: true);
        });
    }, brightness: 0.95f);

    /// <summary>
    /// The name holds the number and not the lines, so keep one set of lines to a number; otherwise
    /// two different pictures would bear one name.
    /// </summary>
    public static Painting Card(int number, IReadOnlyList<int> lines) =>
        Cutout.Of($"line-lock-card-{number}", 150, 150, p => DrawCard(p, lines), brightness: 0.95f);

    /// <summary>Around a card that is picked.</summary>
    public static Painting Picked { get; } = Cutout.Of("line-lock-picked", 190, 190, p =>
    {
        // The picture is 190 wide against a card's 150, so with both centred a card starts 20 in.
        // The card's tile has its middle at (75, 73), which becomes (95, 93) here, and that is the
        // middle of this edge.
        using var edge = Paths.Box(Paths.Rect(26, 24, 138, 138), 16);
        p.Line(edge, new(255, 226, 150), 8);
        p.Shining(Paths.Box(Paths.Rect(16, 14, 158, 158), 20));
        p.Later(q => q.Glow(95, 95, 94, Glow, 0.3f));
    }, brightness: 1);

    /// <summary>An enamelled tile with gold lines.</summary>
    public static void DrawCard(Painter p, IReadOnlyList<int> lines)
    {
        p.Shadow(Paths.Rect(12, 10, 126, 126), 6, 0.7f, 12);
        // The tile's middle becomes the origin, which is why the grid below is shifted to run from
        // -4.2 to 4.2.
        p.Sculpt(75, 73, (c, _) =>
        {
            c.Block(Material.Brass.Lit(0.1f), default, new(13.4f, 13.4f, 1.6f), 0.7f);
            c.Block(Makings.Glaze(Enamel), new(0, 0, 0.5f), new(11.9f, 11.9f, 1.6f), 0.6f);
            // Goes through the twelve lines of the grid and not through the list, so unlit lines
            // are painted too, thin and dim. An empty list gives a card with nothing lit.
            for (var line = 0; line < 12; line++)
            {
                var (from, to) = LineLock.Line(line);
                var (isLit, thick) = (lines.Contains(line), lines.Contains(line) ? 0.42f : 0.14f);
                // A grid step is 4.2: points 0, 1 and 2 land on -4.2, 0 and 4.2. Lit lines lie at
                // 1.5 and dim ones at 1.3, so the gold stays on top where they meet.
                c.Rod(isLit ? Makings.Glaze(Glow) : Makings.Glaze(Enamel.Lit(0.3f)), thick, thick, 0,
                    new(from.X * 4.2f - 4.2f, from.Y * 4.2f - 4.2f, isLit ? 1.5f : 1.3f), new(to.X * 4.2f - 4.2f, to.Y * 4.2f - 4.2f, isLit ? 1.5f : 1.3f));
            }
        });
    }

    /// <summary>A slip of paper that shows in three colours which lines belong together.</summary>
    public static Painting Note(IReadOnlyList<int[]> cards) => Cutout.Of("line-lock-note", 170, 180, p =>
    {
        // One ink for each card, picked by its place in the list. There are three, so a fourth
        // card with lines in it would run past the end of the array.
        SKColor[] inks = [new(176, 48, 44), new(46, 96, 164), new(60, 132, 74)];
        using var slip = p.At(85, 86, 4);
        var r = Paths.Rect(-66, -70, 132, 140);
        p.Shadow(r, 6, 0.7f);
        p.Shape(r, Material.Parchment, 2, depth: 0.4f);
        // This stacks on the slip's own shift and tilt. One grid step becomes 40, so the lines
        // span -40 to 40 on the paper and a width of 0.13 comes out as 5.2.
        using var grid = p.At(-40, -40, scale: 40);
        for (var i = 0; i < cards.Count; i++)
            foreach (var line in cards[i])
                Draw(p, line, inks[i], 0.13f);
    }, brightness: 0.95f);

    /// <summary>
    /// Nothing is painted until the returned action is run. The corner is the upper left post and
    /// edge the distance between two posts, both in the coordinates of the picture.
    /// </summary>
    public static Action<Painter> Plate(SKRect tray, SKPoint corner, float edge) => p =>
    {
        var place = Paths.Rect(74, 24, 1112, 806);
        p.Shadow(place.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            // Two steps of the grid make its side; the negative shrink adds 36 all round, so posts
            // and tubes at the rim keep clear of the frame.
            var pane = Paths.Rect(corner.X, corner.Y, edge * 2, edge * 2).Shrink(-36);
            plan.Tray(c, Wood.Lit(0.1f), place, 30, Wood.Lit(0.3f));
            plan.Slab(c, Makings.Glaze(Enamel), pane, 0.5f, 9, 0.6f, cut: true);
            plan.Screws(c, place, 15, 9, 4.2f);
            // Tray and pane get the same frame: brass reaching 12 beyond the window, then the
            // window cut through it with its own lining. The order matters, as the cut must find
            // the brass already there.
            foreach (var (window, lining, floor) in new[] { (tray.Shrink(-8), Felt, 1.9f), (pane, Makings.Glaze(Enamel), 0) })
            {
                plan.Slab(c, Material.Brass.Lit(0.1f), window.Shrink(-12), 0.8f, 3.4f, 1);
                plan.Slab(c, lining, window, floor, 8, 0.6f, cut: true);
            }
            plan.Swallow(c, Wood.Lit(0.1f), 436, 300, 110);
            // Moves the origin to the middle of the pane, because Night draws around zero.
            using (plan.From(c, pane.MidX, pane.MidY, 0.5f))
                Night(c);
            // Nine brass posts with twelve tubes of dark glass between them.
            for (var line = 0; line < 12; line++)
            {
                var (from, to) = LineLock.Line(line);
                plan.Bend(c, Glass, 6.5f, (corner.X + from.X * edge, corner.Y + from.Y * edge, 2.5f), (corner.X + to.X * edge, corner.Y + to.Y * edge, 2.5f));
            }
            // The remainder gives the column and the whole division the row: post 5 stands in
            // column 2, row 1. The division must come before the multiplication by edge. Posts sit
            // at 2.7, a little above the tubes at 2.5.
            for (var i = 0; i < 9; i++)
                c.Ball(Material.Brass.Lit(0.1f), plan.At(corner.X + i % 3 * edge, corner.Y + i / 3 * edge, 2.7f), 1.7f);
        });
    };

    /// <summary>What is seen through the panes: the house, and nobody at home. 48 wide and high, around its middle.</summary>
    private static void Night(Clay c)
    {
        // Depth is built from flat layers: sky and far hills at 0.2, the near ground at 0.7, house
        // and trees at 0.8.
        var (far, near, wall) = (ClayPlates.Matt(new(62, 88, 152)), ClayPlates.Matt(new(42, 84, 110)), ClayPlates.Matt(new(98, 116, 168)));
        using (c.At(0, 0, 0.2f))
        {
            c.Cut(ClayPlates.Matt(new(192, 204, 232)), "M-9 -16C-14 -15.6 -16 -11 -14 -8C-12 -5 -8 -4.6 -6 -7C-10 -7 -12.4 -11 -9 -16Z", 1, 0.4f);
            c.Cut(wall.Lit(-0.1f), "M3 -7C2 -9.4 5 -10.6 6.6 -9.6C7.6 -13 12 -12.8 12.8 -10C16 -11.4 18.4 -9 17 -7Z", 1, 0.5f);
            c.Cut(far, "M-24 8C-17 2 -10 2.6 -3 6C5 2 14 1 24 6L24 24L-24 24Z", 1, 0.4f);
        }
        foreach (var (x, y, size) in new[] { (-17f, -5f, 0.5f), (-4, -14, 0.6f), (4.6f, -16, 0.5f), (11, -16.6f, 0.7f), (16.4f, -14, 0.4f), (-17, -17, 0.6f), (-4, -4, 0.4f), (3.4f, -3.6f, 0.4f) })
            c.Ball(ClayPlates.Matt(new(214, 222, 240)), new(x, y, 0.2f), size);
        using (c.At(11, 11.6f, 0.8f))
        {
            c.Block(wall, new(0, -3, 0), new(9, 7, 1.2f), 0.2f);
            c.Block(wall.Lit(-0.2f), new(2.6f, -10, 0), new(1.4f, 4, 1), 0.2f);
            c.Cut(ClayPlates.Matt(new(92, 66, 112)), "M-6 -6L-3 -10.4L3 -10.4L6 -6Z", 1.6f, 0.3f);
            foreach (var x in new[] { -2.4f, 2.4f })
                c.Block(Makings.Glaze(Enamel.Lit(-0.3f)), new(x, -3.2f, 0.5f), new(1.8f, 2.4f, 0.6f), 0.1f);
        }
        // The tree is drawn 10 high above its foot, so high / 10 scales it to the wanted height:
        // 7.6 gives 0.76. The feet reach below the upper edge of the near ground, so no gap shows
        // under them.
        foreach (var (x, high) in new[] { (-14f, 10f), (-9.6f, 7.6f), (-5.4f, 6) })
            using (c.At(x, 13, 0.8f, scale: high / 10))
                c.Cut(near.Lit(0.06f), "M0 -10L2.4 -6L1.6 -6L3.6 -2.6L2.4 -2.6L4.4 1L-4.4 1L-2.4 -2.6L-3.6 -2.6L-1.6 -6L-2.4 -6Z", 1, 0.3f);
        using (c.At(0, 0, 0.7f))
            c.Cut(near, "M-24 13C-16 10 -8 12 0 14C8 10.4 16 10 24 12L24 24L-24 24Z", 1.4f, 0.5f);
    }

    /// <summary>
    /// Works in grid units, so the caller must have set origin and scale on the painter first, as
    /// Note does. The width is scaled along with the rest.
    /// </summary>
    public static void Draw(Painter p, int line, SKColor color, float width)
    {
        var (from, to) = LineLock.Line(line);
        p.Line(from.X, from.Y, to.X, to.Y, color, width);
    }
}
