/*
 * Draws the help pages, mostly in pairs: the first shows where to look, the second gives the
 * answer. All keeps them in the order of the locks, so an entry may not be moved alone. The small
 * methods below it share out the space on a page, and the entries only say what goes there.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What the level's pages of help show: for each lock where its clue is, then the answer.</summary>
internal static class TipPages
{
    /// <summary>
    /// The flags from the mast outwards, as places in SignalFlags.All.
    /// </summary>
    private static readonly int[] Line = [SignalFlags.Stripes, SignalFlags.Half, SignalFlags.Cross, SignalFlags.Checks];

    /// <summary>In the order of the help for locks. Where there is none, the board itself is shown.</summary>
    public static Painting?[] All { get; } =
    [
        TipPage.Of("leaf-from-the-bell", p => Middle(p, DeckThings.Leaf, 410, 300)),
        TipPage.Of("four-digits", p => Row(p, 4, (x, i) => p.Text("2506"[i..(i + 1)], x, 270, 150, TipPage.Red))),
        TipPage.Of("three-buoys", p => Buoys(p, "???")),
        TipPage.Of("gulls-on-buoys", p => Buoys(p, "326")),
        TipPage.Of("line-of-flags", p => Flags(p, isSeen: false)),
        TipPage.Of("four-flags", p => Flags(p, isSeen: true)),
        TipPage.Of("song-in-two-books", p =>
        {
            Middle(p, LibraryThings.Songbook, 260, 250);
            p.Text("+", 410, 262, 110, TipPage.Red);
            Middle(p, LibraryFurniture.LogBook.Seen(0, 70), 570, 190);
        }),
        null,
        TipPage.Of("brass-captain-nods", p => Middle(p, DeckThings.CaptainsHead, 410, 300)),
        TipPage.Of("four-caps", p => Row(p, 4, (x, i) =>
        {
            p.PutAt(HoldThings.Cap, x, 170, 6, Footing.Lying);
            p.Text("1221"[i..(i + 1)], x, 330, 110, TipPage.Red);
        })),
    ];

    /// <summary>
    /// Puts the foot half the height below 230, so a thing 300 high stands at 380 and reaches up to
    /// 80.
    /// </summary>
    private static void Middle(Painter p, Sculpture thing, float x, float high) => p.Put(thing, x, 230 + high / 2, high, Footing.Free);

    private static void Row(Painter p, int count, Action<float, int> draw)
    {
        // Keeps the row centred on 410: four things stand at 185, 335, 485 and 635. The f in 2f
        // matters, since whole numbers would lose the half step.
        for (var i = 0; i < count; i++)
            draw(410 + (i - (count - 1) / 2f) * 150, i);
    }

    /// <summary>
    /// Needs one character for each of the three buoys, as a shorter text would throw. The index
    /// also chooses the top mark.
    /// </summary>
    private static void Buoys(Painter p, string gulls) => Row(p, 3, (x, i) =>
    {
        p.PutAt(new Sculpture(c => DeckThings.TopMark(c, i, Makings.Glaze(Makings.Red))).Seen(0, 0), x, 150, 6, Footing.Lying);
        p.Text(gulls[i..(i + 1)], x, 350, 110, TipPage.Ink);
    });

    /// <summary>The mast is at the left.</summary>
    private static void Flags(Painter p, bool isSeen)
    {
        p.Line(90, 70, 90, 390, TipPage.Ink, 12);
        p.Line(90, 110, 760, 160, TipPage.Ink, 5);
        for (var i = 0; i < Line.Length; i++)
        {
            // Each place is 155 further and 12 lower, about the slope of the line. A flag is 46 *
            // 2.9 = 133 wide and starts at its left edge, so 62 to the left brings it over the
            // digit's place.
            var (x, y) = (190 + i * 155f, 172 + i * 12f);
            if (isSeen)
                p.PutAt(SignalFlags.All[Line[i]].Seen(0, 0), x - 62, y, 2.9f, Footing.Lying);
            else
                p.Text($"{i + 1}", x, y + 40, 90, TipPage.Red);
        }
    }
}
