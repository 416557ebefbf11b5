/*
 * Paints a long knitted sock on oak planks, once with its pictures showing and once, as a separate
 * layer, from outside. Both go through Sock, which takes an outline and a function that gives the
 * colour of a stitch by column and row. The counts in Bands are the answer to SockKeypad: pictures
 * 0 to 3 occur 1, 6, 4 and 3 times, so the two must change together.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>From outside a sock, and very long. The pictures are on the inside, where they keep warm; at the cuff some look out.</summary>
internal sealed class SockPanel : ItemPanel
{
    private const string Outline = "M120 -40L940 -40L940 520C1010 540 1090 548 1140 580C1226 640 1216 830 1080 834L330 836C180 836 120 740 120 620Z";

    private const float Stitch = 10;

    /// <summary>From the top: three flakes, six fish, a bird, four hats.</summary>
    private static readonly (int Picture, int Count)[] Bands = [(3, 3), (1, 6), (0, 1), (2, 4)];

    private static readonly SockPanel View = new();
    public static Painting Ground { get; } = View.Background("sock-panel");
    public static Painting Outside { get; } = View.Part("sock-outside");

    protected override void Table(Painter p) => p.Planks(Whole, Material.Oak.Lit(0.1f), 215, length: 4000);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Sock(p, Outline, Inside));
        // Both -40s in the outline become 66, which lowers the edge of the cuff. Red are the cuff,
        // two stripes, the columns past 86 and a slanting corner: in row 70, the columns below 8.
        s.Apart("sock-outside", p => Sock(p, Outline.Replace("-40", "66"), (column, row) => (row < 13 || row is 20 or 21 or 26 or 27 || column > 86 || column < row - 62 ? new SKColor(196, 66, 62) : new SKColor(134, 142, 158)).Lit(row % 2 * 0.04f)));
    }

    private static void Sock(Painter p, string outline, Func<int, int, SKColor> colour)
    {
        using var sock = Paths.Parse(outline);
        p.Shadow(sock, 16, 0.7f);
        using (p.Inside(sock))
        {
            p.Knit(new SKRect(120, -10, 1230, 850), Stitch, colour);
            for (var i = 0; i < 7; i++)
                using (var fold = Paths.Parse(FormattableString.Invariant($"M{230 + i * 100} 560C{260 + i * 116} 640 {280 + i * 120} 700 {300 + i * 124} 830")))
                    p.SoftLine(fold, new SKColor(60, 40, 60).Fade(0.12f), 22, 12);
        }
        p.Raise(sock, 9, 0.8f);
    }

    private static SKColor Inside(int column, int row)
    {
        const int first = 4, each = 15, columns = 82;
        var (band, line) = ((row - first) / each, (row - first) % each);
        if (row < first || band >= Bands.Length)
            return row / 2 % 2 == 0 ? new(214, 176, 96) : KnittedPictures.Ground;
        return line >= 12 ? line == 13 ? new(70, 84, 112) : KnittedPictures.Ground.Lit(-0.05f)
            : column >= columns ? KnittedPictures.Ground : KnittedPictures.Band(Bands[band].Picture, Bands[band].Count, columns, column, line - 2);
    }
}
