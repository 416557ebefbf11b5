/*
 * Draws tickets, bills, slips and a wallet as figures, with later strokes covering earlier ones.
 * Flat papers go through Flat, which lowers their relief; Wallet and Rolled become props directly
 * and keep the default. Ticket and Bill are methods that make a new prop for every call, while the
 * others are made once and shared. A ticket is put together from View for the picture, NameOf for
 * the title and Sign for the signature.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Everything on paper that can be carried from Quay 9.</summary>
internal static class QuayPapers
{
    /// <summary>
    /// These stand above the papers because static initializers run in order, so the colours are
    /// set before a drawing can ask for them.
    /// </summary>
    private static readonly Material White = Material.Parchment.Of(new(242, 236, 220)), Brass = Material.Brass;
    private static readonly SKColor Claret = new(150, 48, 52), Ink = new(66, 54, 78), Blue = new(56, 72, 140);

    /// <summary>
    /// The order counts: Ticket works the member's number into the printed ticket number.
    /// </summary>
    public enum House { GrandHotel, PalmHouse, LakeInn }

    /// <summary>Five strips of what was one page.</summary>
    public static Prop Strips { get; } = Flat(new Figure(new SKRect(0, 0, 170, 190), p =>
    {
        // One still sees what went across: a red head, lines, a stamp.
        const int strips = 9, wide = 17;
        // Strips are 17 wide at a step of 18. The remainder i * 7 % 4 runs 0, 3, 2, 1 and shifts
        // them by -7, 8, 3 and -2; the turn grows from left to right and wobbles by one degree
        // between even and odd.
        for (var i = 0; i < strips; i++)
            using (p.At(13 + i * 18, 95 + i * 7 % 4 * 5 - 7, (i - 4) * 0.9f + i % 2 * 2 - 1))
            {
                var strip = Paths.Rect(-wide / 2f, -84, wide, 168);
                p.Form(strip, White.Lit(i % 2 * -0.04f), 1.5f);
                // Clips to the strip, so the marks below may be 18 wide and still end at its
                // edges.
                using var within = p.Inside(strip);
                // The first and last strips stay without head and lines, as the margins of the
                // page.
                if (i is > 0 and < strips - 1)
                    p.Fill(Paths.Rect(-9, -72, 18, 12), new(186, 54, 48));
                for (var line = 0; line < 9; line++)
                    if (i > 0 && i < (line % 4 == 3 ? 5 : strips - 1))
                        p.Fill(Paths.Rect(-9, -46 + line * 9, 18, 2.2f), Ink);
                // One stamp for the whole page, with its centre at 117 from the first strip's
                // middle. Taking off 18 per strip gives each its own slice, so the ring shows on
                // strips 5 to 8 and would close if they were pushed together.
                p.Line(Paths.Circle(117 - i * 18, 54, 22), new(64, 104, 176), 5);
            }
    }));

    public static Prop Slip { get; } = Flat(new Figure(new SKRect(0, 0, 110, 200), p =>
    {
        Sheet(p, new SKRect(4, 4, 106, 196));
        // The rule parts the two blocks of typing; Order shows what is below it.
        p.Line(10, 112, 100, 112, Claret.Fade(0.7f), 2.4f);
        p.Scrawl(new SKRect(16, 20, 94, 100), Writing.Typewriter, 11, Ink);
        p.Scrawl(new SKRect(16, 124, 94, 180), Writing.Typewriter, 11, Ink);
    }));

    /// <summary>The lower half of the slip.</summary>
    public static Prop Order { get; } = Flat(new Figure(new SKRect(0, 0, 130, 110), p =>
    {
        // The zigzag on top is the tear. Its notches reach down to y 18, so the typing starts at
        // 30.
        p.Form("M4 18L20 8L38 18L56 6L74 18L92 8L110 18L126 10L126 106L4 106Z", White, 2, 4);
        p.Scrawl(new SKRect(18, 30, 112, 94), Writing.Typewriter, 11, Ink);
    }));

    public static Prop Wallet { get; } = new Figure(new SKRect(0, 0, 230, 150), p =>
    {
        var leather = Material.Leather.Of(new(134, 48, 52));
        p.Form(Paths.Rect(4, 10, 222, 136), leather, 14);
        p.Form("M4 22C4 14 10 10 18 10L212 10C220 10 226 14 226 22L226 60C180 84 150 92 115 92C80 92 50 84 4 60Z",
            leather.Lit(0.1f), 4, 5);
        // Drawn after the flap, whose lowest point at y 92 it covers as a clasp.
        p.Ball(115, 84, 13, Brass);
        p.Engrave("game-icons:crown", 115, 44, 40, Brass.Color, 0, 1);
    });

    /// <summary>A ticket for a house far away, with a picture of it.</summary>
    /// <param name="signature">0 is none, 1 a firm hand, 2 a wavy scrawl.</param>
    public static Prop Ticket(House house, int signature) => Flat(new Figure(new SKRect(0, 0, 190, 300), p =>
    {
        // The arcs bite a half circle out of either side between y 150 and 172, and the dashes at
        // 161.5 run from one bite to the other.
        p.Form("M6 6L184 6L184 150A10 10 0 0 0 184 172L184 294L6 294L6 172A10 10 0 0 0 6 150Z", White, 3, 5);
        using (var edge = Paths.Box(new SKRect(13, 13, 177, 287), 4))
            p.Line(edge, Claret.Fade(0.7f), 1.6f);
        View(p, new SKRect(20, 20, 170, 134), house);
        p.Text(NameOf(house), 95, 158, house == House.GrandHotel ? 21 : 19, Claret, by: Writing.Sign);
        for (var x = 18; x < 172; x += 9)
            p.Line(x, 161.5f, x + 4.5f, 161.5f, Ink.Fade(0.4f), 1.4f);
        // The same house and signature give the same number: the Grand Hotel unsigned is 4810, the
        // Lake Inn with signature 2 is 4810 + 2 + 74 = 4886. Signatures 0 to 2 can't collide
        // between houses, as these are 37 apart.
        p.Text($"No. {4810 + signature + (int)house * 37}", 24, 186, 15, Ink, 0, Writing.Typewriter);
        p.Text("1.6.", 166, 186, 15, Ink, 1, Writing.Typewriter);
        p.Text("Quay 9", 24, 206, 15, Ink, 0, Writing.Typewriter);
        p.Text("12.00", 166, 206, 15, Ink, 1, Writing.Typewriter);
        if (house == House.GrandHotel)
            using (var crown = Paths.Parse(QuayThings.Crown, 95, 252, 3))
                p.Fill(crown, Claret.Fade(0.3f));
        p.Line(30, 270, 160, 270, Ink.Fade(0.5f), 1.6f);
        // With signature 0 nothing is written and the rule above stays empty.
        Sign(p, 42, 262, signature);
    }));

    /// <summary>Three of them as one holds them, each punched by another guard.</summary>
    public static Figure Fan { get; } = new(new SKRect(-60, -150, 250, 110), p =>
    {
        // The cards turn about a point near their left end, so they spread to the right. The last
        // in the list lies on top.
        foreach (var (turn, paper) in new[] { (26f, new SKColor(92, 150, 168)), (0, new(226, 182, 92)), (-26, new(204, 84, 74)) })
            using (p.At(0, 0, turn))
            {
                using var card = Paths.Parse("M-30 -46L200 -46L200 -18A18 18 0 0 0 200 18L200 46L-30 46L-30 18A18 18 0 0 0 -30 -18Z");
                p.Form(card, new Material(paper, Grain.Paper, 1, 0.5f), 4, 6);
                // Six dashes mark off the stub, and the dark punch mark below sits in it.
                for (var y = -38; y < 40; y += 14)
                    p.Line(146, y, 146, y + 7, Ink.Fade(0.5f), 3);
                using (var crown = Paths.Parse(QuayThings.Crown, 76, 8, 3.4f))
                    p.Fill(crown, White.Color.Fade(0.85f));
                p.Ball(174, 0, 9, new(new(40, 30, 46), Grain.None));
            }
    });

    /// <summary>A bill of the hotel for room 48, or one for soup.</summary>
    public static Prop Bill(bool isHotel) => Flat(new Figure(new SKRect(0, 0, 200, 280), p =>
    {
        Sheet(p, new SKRect(6, 6, 194, 274));
        if (isHotel)
        {
            using (var crown = Paths.Parse(QuayThings.Crown, 100, 50, 3.4f))
                p.Fill(crown, Claret);
            p.Text(NameOf(House.GrandHotel), 100, 62, 21, Claret, by: Writing.Sign);
            using (var round = Paths.Oval(new SKRect(60, 72, 140, 128)))
                p.Line(round, Blue, 3.4f);
            p.Text("48", 100, 117, 44, Blue, by: Writing.OldHand);
        }
        else
        {
            p.Put(Finds.Soup, 100, 112, 78, Footing.Lying);
            p.Text("x 24", 156, 124, 26, Blue, by: Writing.OldHand);
        }
        // Four rows, at y 156 to 222. The hotel's are a month apart, 1.3. to 1.6., and the soup's
        // a week, 2.6. to 23.6.
        for (var i = 0; i < 4; i++)
        {
            var y = 156 + i * 22;
            p.Text(isHotel ? $"1.{i + 3}." : $"{i * 7 + 2}.6.", 26, y, 16, Ink, 0, Writing.Typewriter);
            p.Text(isHotel ? "48" : "x 6", 96, y, 16, Ink, 0, Writing.Typewriter);
            p.Text(isHotel ? "36.00" : "1.20", 174, y, 16, Ink, 1, Writing.Typewriter);
        }
        p.Line(110, 231, 176, 231, Ink, 1.6f);
        // The sums are typed in, not added up: 4 * 36.00 = 144.00 and 4 * 1.20 = 4.80. The soup's
        // four rows of 6 also make the 24 above. Change them along with the rows.
        p.Text(isHotel ? "144.00" : "4.80", 174, 252, 19, Claret, 1, Writing.Typewriter);
    }));

    /// <summary>
    /// Any value but the first two is named as the Lake Inn, and View falls through in the same
    /// way, so a new house needs a case in both.
    /// </summary>
    private static string NameOf(House house) =>
        house switch { House.GrandHotel => "GRAND HOTEL", House.PalmHouse => "PALM HOUSE", _ => "LAKE INN" };

    /// <summary>A coloured engraving of the house, by night.</summary>
    private static void View(Painter p, SKRect r, House house)
    {
        // Hills and walls run past the picture and are cut off here. The shapes are moved to the
        // corner of r but not scaled; they are measured for the 150 by 114 that Ticket passes.
        using (p.Inside(r))
        {
            p.Blend(r, new(58, 84, 132), new(146, 128, 156), new(232, 172, 122));
            p.Fill(Paths.Circle(r.Right - 26, r.Top + 24, 9), new SKColor(250, 238, 204));
            p.Fill(Paths.Parse("M-10 114L-10 62C20 40 40 60 62 48C90 34 110 58 160 46L160 114Z", r.Left, r.Top),
                new SKColor(86, 82, 122));
            var (wall, roof, light) = (new SKColor(238, 214, 176), new SKColor(140, 54, 58), new SKColor(255, 222, 130));
            if (house == House.GrandHotel)
            {
                // The broad wing comes first, then the narrower and taller middle in front of it.
                foreach (var (x, y, w) in new[] { (18f, 48f, 114f), (54, 30, 42) })
                {
                    p.Fill(Paths.Rect(r.Left + x, r.Top + y, w, 90), wall);
                    p.Fill(Paths.Parse($"M{x - 4} {y}L{x + 8} {y - 13}L{x + w - 8} {y - 13}L{x + w + 4} {y}Z", r.Left, r.Top),
                        roof);
                }
                // Three rows of eight: the remainder by 8 is the column, the quotient the row.
                // Windows 2, 7, 12, 17 and 22 are dark.
                for (var i = 0; i < 24; i++)
                    p.Fill(Paths.Rect(r.Left + 24 + i % 8 * 13.4f, r.Top + 54 + i / 8 * 15, 6.4f, 9),
                        i % 5 == 2 ? new SKColor(92, 92, 132) : light);
                p.Fill(Paths.Parse("M68 114L68 100C68 92 82 92 82 100L82 114Z", r.Left, r.Top), roof);
            }
            else if (house == House.PalmHouse)
            {
                p.Fill(Paths.Parse("M22 114L22 72C22 20 128 20 128 72L128 114Z", r.Left, r.Top), new SKColor(170, 212, 200));
                foreach (var turn in new[] { -70f, -30, 10, 50, 86 })
                    using (p.At(r.Left + 75, r.Top + 62, turn))
                        p.Fill(Paths.Parse("M0 0C-8 -12 -6 -30 4 -36C8 -24 8 -10 0 0Z"), new SKColor(66, 120, 88));
                p.Line(r.Left + 75, r.Top + 62, r.Left + 72, r.Top + 114, new SKColor(122, 84, 62), 5);
                // Seven bars, drawn after the palm so that it stands behind the glass.
                for (var x = 22f; x <= 128; x += 17.6f)
                    p.Line(r.Left + x, r.Top + 50, r.Left + x, r.Top + 114, wall, 1.6f);
                p.Line(r.Left + 22, r.Top + 74, r.Left + 128, r.Top + 74, wall, 2);
            }
            else
            {
                p.Fill(Paths.Rect(r.Left, r.Top + 88, r.Width, 30), new SKColor(92, 136, 170));
                p.Fill(Paths.Rect(r.Left + 40, r.Top + 56, 66, 36), wall);
                p.Fill(Paths.Parse("M32 58L73 30L114 58Z", r.Left, r.Top), roof);
                foreach (var x in new[] { 48f, 68, 88 })
                    p.Fill(Paths.Rect(r.Left + x, r.Top + 66, 10, 12), light);
                foreach (var y in new[] { 98f, 106 })
                    p.Line(r.Left + 50 - y * 0.2f, r.Top + y, r.Left + 100, r.Top + y, light.Fade(0.7f), 2);
            }
        }
        // Drawn once the clip is gone, or the outer half of the line would be lost.
        using var frame = Paths.Box(r);
        p.Line(frame, Claret, 2);
    }

    /// <summary>A ticket that is still rolled up from its foot: only the sky over its house is seen.</summary>
    public static Prop Rolled { get; } = new Figure(new SKRect(0, 0, 190, 130), p =>
    {
        p.Form(Paths.Rect(6, 6, 178, 96), White, 3);
        // Sky and moon repeat the ticket's own: View puts the moon at 170 - 26 = 144 and 20 + 24 =
        // 44 for this corner. Change both together.
        var sky = new SKRect(20, 20, 170, 96);
        p.Blend(sky, new(58, 84, 132), new(146, 128, 156));
        p.Fill(Paths.Circle(144, 44, 9), new SKColor(250, 238, 204));
        using (var frame = Paths.Box(sky))
            p.Line(frame, Claret, 2);
        // The roll goes on last and hides the foot of the sky with the frame's lower edge.
        p.Form(Paths.Rect(2, 78, 186, 46), White, 20);
        p.Line(Paths.Parse("M188 100C188 86 172 86 172 100C172 112 182 112 182 102"), Tone.Shade.Fade(0.5f), 3);
    });

    public static Prop Folded { get; } = Flat(new Figure(new SKRect(0, 0, 170, 130), p =>
    {
        p.Form("M6 20L164 8L166 118L4 124Z", White, 3, 5);
        // The flap shares its upper edge with the sheet, and the seal covers its blunt tip at y
        // 82.
        p.Form("M6 20L164 8L92 82L78 82Z", White.Lit(-0.06f), 2, 3);
        p.Ball(86, 80, 15, new(Claret, Grain.None, Gloss: 0.4f));
    }));

    /// <summary>
    /// Starts at x, y and runs 110 to the right, which on a ticket is 42 to 152, within its rule
    /// from 30 to 160. Any hand but 1 or 2 draws nothing.
    /// </summary>
    private static void Sign(Painter p, float x, float y, int hand)
    {
        if (hand == 1)
            p.Line(Paths.Parse("M0 0L8 -26L18 -4L28 -26L34 0C40 -14 52 -14 48 0C60 -30 64 -20 58 0C66 -16 78 -16 74 0"
                + "C84 -10 96 -12 110 -4",
                x, y),
                new(46, 54, 104), 3.4f);
        else if (hand == 2)
            p.Line(Paths.Parse("M0 -4C8 -22 14 10 22 -8C30 -24 36 8 44 -8C52 -24 58 8 66 -8C74 -24 80 6 88 -8"
                + "C96 -20 102 2 110 -10",
                x, y),
                new(46, 54, 104), 3.4f);
    }

    private static void Sheet(Painter p, SKRect r) => p.Form(r, White, 3);

    private static Prop Flat(Figure paper) => new(paper) { Relief = 0.25f };
}
