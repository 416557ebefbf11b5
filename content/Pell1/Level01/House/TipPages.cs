/*
 * Holds the level's help pages as an ordered list of paintings. Each entry names a page and gives
 * the method that draws it; Page hands both to TipPage.Of, and PuzzleTips uses the same way in.
 * Answers, cards, signs and corners are read from the puzzle classes, so these pages show what the
 * puzzles accept. Row, Arrow and the scaled places share out the layout.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What the level's pages of help show, as Velmira would draw it: ink on old paper. A page's number is its place
/// here.</summary>
public static class TipPages
{
    private const float MiddleX = TipPage.Width / 2f, MiddleY = TipPage.Height / 2f;

    /// <summary>
    /// Static members are set in the order written, so these two must stay above All, whose pages
    /// draw with them.
    /// </summary>
    internal static readonly SKColor Ink = TipPage.Ink, Red = TipPage.Red;

    public static IReadOnlyList<Painting> All { get; } =
    [
        Page("count", Count),
        Page("empty-grid", p => Grid(p)),
        Page("three-cards", Cards),
        Page("three-bolts", p => Row(3, 220, (i, x) => Bolt(p, i, x))),
        Page("three-signs", Signs),
        Page("one-wire", p => Wires(p, 1)),
        Page("all-wires", p => Wires(p, WireBoard.Sources.Length)),
        Page("star-line", p => Stars(p, hasArrows: false)),
        Page("star-arrows", p => Stars(p, hasArrows: true)),
        Page("house", p => House(p, isNumbered: false)),
        Page("house-numbers", p => House(p, isNumbered: true)),
        Page("four-clocks", p => Row(4, 180, (i, x) => p.ClockFace(x, MiddleY, 74, new[] { 6, 2, 9, 4 }[i]))),
    ];

    internal static Painting Page(string name, Action<Painter> draw) => TipPage.Of(name, draw);

    /// <summary>
    /// Spreads the places evenly about the middle: three at 220 give -220, 0 and 220, four at 180
    /// give -270, -90, 90 and 270.
    /// </summary>
    private static void Row(int count, float between, Action<int, float> draw)
    {
        for (var i = 0; i < count; i++)
            draw(i, MiddleX + (i - (count - 1) / 2f) * between);
    }

    /// <summary>The harbour, with one of each kind to be counted in a ring.</summary>
    private static void Count(Painter p)
    {
        var picture = Paths.Rect(MiddleX - 190, MiddleY - 194, 380, 380);
        p.Shadow(picture, 5);
        p.PaintHarbour(picture);
        // Places are shares of the picture's width and height, so they move with it, but they fit
        // only this harbour: 0.17 and 0.65 lie 64.6 and 247 from its upper left corner.
        foreach (var (x, y, size) in new[] { (0.17f, 0.65f, 36f), (0.55f, 0.49f, 24), (0.82f, 0.45f, 74), (0.5f, 0.09f, 38) })
            using (var ring = Paths.Circle(picture.Left + picture.Width * x, picture.Top + picture.Height * y, size))
                p.Line(ring, Red, 5);
    }

    private static void Grid(Painter p)
    {
        // The scale makes one field the unit: two fields span 280, from -140 to 140, and a line of
        // 0.05 comes out 7 wide.
        using var place = p.At(MiddleX - 140, MiddleY - 144, scale: 140);
        for (var line = 0; line < 12; line++)
            LineLockPaintings.Draw(p, line, Ink, 0.05f);
    }

    private static void Cards(Painter p) => Row(3, 230, (i, x) =>
    {
        using var place = p.At(x - 112, MiddleY - 112, scale: 1.5f);
        LineLockPaintings.DrawCard(p, LineLock.Cards[i]);
    });

    private static void Bolt(Painter p, int number, float x)
    {
        using var place = p.At(x, MiddleY, scale: 1.7f);
        SignStripsPaintings.Bolt(p, 0, 0, number);
    }

    private static void Signs(Painter p)
    {
        Row(3, 200, (i, x) =>
        {
            p.Plate(Paths.Rect(x - 80, MiddleY - 80, 160, 152), Material.Linen, 10, 4);
            p.Cut(SignStrips.Wanted[i], x, MiddleY - 4, 96, Ink);
        });
        using var frame = Paths.Box(Paths.Rect(MiddleX - 308, MiddleY - 100, 616, 192), 16);
        p.Line(frame, Red, 5);
    }

    private static void Wires(Painter p, int count)
    {
        // Knobs are drawn for all sources, but wires only for the first ones up to count, so the
        // page with one wire still shows the whole board. A wire goes in before the knob at its
        // left end, which covers its start.
        for (var i = 0; i < WireBoard.Sources.Length; i++)
        {
            var (_, colour, answer) = WireBoard.Sources[i];
            var (from, to) = (Height(i), Height(answer));
            if (i < count)
                using (var wire = Paths.Parse($"M210 {from}C400 {from + 40} 420 {to + 40} 610 {to}"))
                {
                    p.Line(wire, Ink, 15);
                    p.Line(wire, colour, 9);
                }
            p.Knob(210, from, 20, new Material(colour, Grain.None, Gloss: 0.3f));
            p.Knob(610, from, 16);
        }

        // Centres four rows: row 0 lies 145 above the middle and row 3 lies 137 below it. Another
        // number of sources would sit off centre.
        static float Height(int row) => MiddleY - 4 + (row - 1.5f) * 94;
    }

    private static void Stars(Painter p, bool hasArrows)
    {
        using var place = p.At(MiddleX - 630 * 0.62f, MiddleY - 434 * 0.62f, scale: 0.62f);
        var way = StarLine.Answer.Select(StarLine.Star).ToArray();
        for (var i = 1; i < way.Length; i++)
        {
            p.Line(way[i - 1].X, way[i - 1].Y, way[i].X, way[i].Y, Red, 9);
            if (hasArrows)
                Arrow(p, way[i - 1], way[i]);
        }
        // The stars come after the way, so that they cover the ends of its strokes.
        foreach (var (x, y, radius) in StarLinePaintings.Stars([.. Enumerable.Range(0, 9).Select(StarLine.Star)]))
            using (var star = StarLinePaintings.Outline(x, y, radius))
                p.Fill(star, Ink);
    }

    private static void Arrow(Painter p, SKPoint from, SKPoint to)
    {
        // Stands halfway between both points. Atan2 gives radians and At takes degrees; as y grows
        // downwards, a stroke straight down gives 90.
        using var place =
            p.At((from.X + to.X) / 2, (from.Y + to.Y) / 2, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        using var head = Paths.Polygon(new(26, 0), new(-20, -24), new(-20, 24));
        p.Fill(head, Red);
    }

    private static void House(Painter p, bool isNumbered)
    {
        using var place = p.At(MiddleX - 630 * 0.68f, MiddleY - 452 * 0.68f, scale: 0.68f);
        var way = HousePath.Solution.Select(corner => HousePath.Corners[corner]).ToArray();
        for (var i = 1; i < way.Length; i++)
            p.Line(way[i - 1].X, way[i - 1].Y, way[i].X, way[i].Y, Ink, 12);
        // Without numbers the condition fails at once and the loop is skipped. Otherwise stroke i,
        // from corner i - 1 to corner i of the way, gets its number at its middle.
        for (var i = 1; isNumbered && i < way.Length; i++)
        {
            var (x, y) = ((way[i - 1].X + way[i].X) / 2, (way[i - 1].Y + way[i].Y) / 2);
            using var disc = Paths.Circle(x, y, 34);
            p.Fill(disc, Material.Parchment.Color);
            p.Line(disc, Red, 5);
            p.Text($"{i}", x, y + 18, 52, Red);
        }
    }
}
