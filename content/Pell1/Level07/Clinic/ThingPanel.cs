/*
 * Paints the close pictures of things the player carries, all on the same enamel tray. Arrange
 * gives each picture a name, and the static properties fetch it by that name through the one
 * shared View, so the strings in both places must agree. Several things come as layers or states:
 * a page and its cover, a syringe in three states, a recorder and a music case with what lies over
 * them. Some of the pictures carry answers, read from Soup, Verses, Rows, Columns and
 * MoonPad.Code, so changing one of these changes the clue that is drawn.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Things of the bar on a tray of the clinic.</summary>
internal sealed class ThingPanel : ItemPanel
{
    private static readonly SKColor Ink = new(60, 62, 88);
    private static readonly Material Paper = Material.Parchment.Of(new(240, 234, 214)),
        Leather = Material.Leather.Of(new(176, 122, 78));

    /// <summary>Who ate how many bowls, in the order of the list: hat, moustache, glasses, pipe.</summary>
    private static readonly (int Face, int Bowls)[] Soup = [(1, 4), (3, 7), (2, 2), (0, 9)];

    /// <summary>A picture for each verse.</summary>
    private static readonly string[] Verses = ["sailboat", "sheep", "moon", "round-star"];

    /// <summary>
    /// Rows and Columns hold the same nine signs, and a row and a column share exactly one. That
    /// sign's cell is where they cross: key is in the first row and the third column. Moving a sign
    /// in one table alone can leave a crossing with none or two.
    /// </summary>
    private static readonly string[][] Rows =
        [["key", "moon", "sheep"], ["sailboat", "owl", "candle-light"], ["round-star", "feather", "bed"]];
    private static readonly string[][] Columns =
        [["bed", "moon", "owl"], ["candle-light", "round-star", "sheep"], ["key", "feather", "sailboat"]];

    /// <summary>
    /// Must stay above the properties below: static fields are filled from top to bottom, and with
    /// View still null the first of them would throw.
    /// </summary>
    private static readonly ThingPanel View = new();
    public static Painting Ground { get; } = View.Background("trolley");
    public static Painting SoupStrokes { get; } = View.Part("soup-strokes");
    public static Painting SoupList { get; } = View.Part("soup-list");
    public static Painting SongOpen { get; } = View.Part("song-open");
    public static Painting SongFolded { get; } = View.Part("song-folded");
    public static Painting SyringeEmpty { get; } = View.Part("syringe-empty");
    public static Painting SyringePulled { get; } = View.Part("syringe-pulled");
    public static Painting SyringeFull { get; } = View.Part("syringe-full");
    public static Painting RowCardSigns { get; } = View.Part("row-card-signs");
    public static Painting RowCardSleeve { get; } = View.Part("row-card-sleeve");
    public static Painting ColumnCardSigns { get; } = View.Part("column-card-signs");
    public static Painting ColumnCardFront { get; } = View.Part("column-card-front");
    public static Painting GateKey { get; } = View.Part("gate-key");
    public static Painting RecorderOpen { get; } = View.Part("recorder-open");
    public static Painting RecorderBeds { get; } = View.Part("recorder-beds");
    public static Painting RecorderStrap { get; } = View.Part("recorder-strap");
    public static Painting CaseOpen { get; } = View.Part("case-open");
    public static Painting CaseRoll { get; } = View.Part("case-roll");
    public static Painting CaseLid { get; } = View.Part("case-lid");

    /// <summary>White enamel on blue tiles, with what a night nurse has left there.</summary>
    protected override void Table(Painter p)
    {
        p.Blocks(Whole, Material.Tile.Of(new(70, 104, 126)), 157.5f, 143.4f, 6, 0, 0.08f, 6);
        var tray = Whole.Shrink(58, 46);
        using (var rim = Paths.Box(tray, 54))
            p.Form(rim, Makings.Glaze(new(196, 206, 204)) with { Gloss = 0.2f }, 9, 12);
        // The clip for the towel ends with this block, so the stripes stop at its rounded edge
        // while the hollow and the forgotten things are painted without it.
        using (var inside = Paths.Box(tray.Shrink(22), 38))
        {
            p.Shape(inside, Makings.Cloth(new(116, 184, 196)));         // a towel, so that nothing clinks at night
            using var towel = p.Inside(inside);
            foreach (var x in new[] { tray.Left + 60, tray.Left + 92, tray.Right - 72, tray.Right - 104 })
                p.Fill(Paths.Rect(x, tray.Top, 14, tray.Height), new SKColor(250, 240, 216).Fade(0.8f));
        }
        p.Hollow(tray.Shrink(22), 34, 38, 0.5f);
        p.Lay(Finds.Thermometer, 70, 560, 250, 10);
        p.Lay(Finds.SafetyPin, 1166, 776, 86, 24);
        p.Lay(Finds.Plaster, 1160, 160, 96, 30);
    }

    protected override void Arrange(Scenery s)
    {
        s.Apart("soup-strokes", Strokes);
        s.Apart("soup-list", SoupCover);
        s.Apart("song-open", Song);
        s.Apart("song-folded", SongCover);
        Recorder(s);
        MusicCase(s);
        // Pulled out but empty is a state of its own: pulled and full share the same plunger
        // position and differ only in isFull.
        foreach (var (name, plunger, isFull) in new[] { ("empty", 0f, false), ("pulled", Pulled, false), ("full", Pulled, true) })
            s.Apart($"syringe-{name}", p =>
            {
                // The soft shadow goes down first so that the syringe lies on top of it.
                p.SoftLine(Paths.Parse("M130 640L1040 440"), Tone.Shade.Fade(0.5f), 70, 20);
                p.PutAt(ClinicItems.Feeder(plunger, isFull).Seen(22, 34), 640, 590, 30, Footing.Free);
            });
        s.Apart("row-card-signs", p => Signs(p, Rows, isRow: true));
        s.Apart("row-card-sleeve", p =>
        {
            p.Form(new SKRect(160, 34, 1010, 826), Material.Leather.Of(new(96, 66, 74)), 26);
            p.Form(new SKRect(970, 330, 1120, 540), new(new(222, 196, 132), Grain.Paper), 14);
            p.Swallow(590, 440, 190, Material.Brass.Color, 4);
        });
        s.Apart("column-card-signs", p => Signs(p, Columns, isRow: false));
        s.Apart("column-card-front", p =>
        {
            p.Form(new SKRect(190, 50, 1070, 810), new(new(154, 196, 206), Grain.Paper), 20);
            p.Engrave("game-icons:film-spool", 630, 420, 330, new(70, 116, 132), 0, 2);
        });
        s.Apart("gate-key", p => p.Put(ClinicItems.GateKey, 630, 700, 500, Footing.Lying));
    }

    /// <summary>How far the syringe is pulled out when it is full.</summary>
    internal const float Pulled = 6.4f;

    /// <summary>
    /// The open page and its cover are drawn on the same rectangle, so one hides the other
    /// completely. Resize them here and not in the drawing methods.
    /// </summary>
    private static readonly SKRect SoupPage = new(270, 40, 990, 820), SongPage = new(170, 30, 1090, 830);

    /// <summary>The front of the list: what there was to eat.</summary>
    private static void SoupCover(Painter p)
    {
        p.Form(SoupPage, Paper.Lit(-0.06f), 14);
        // Nine rings from x 340 to 920, which leaves 70 free at either edge of the page.
        for (var i = 0; i < 9; i++)
            p.Ball(SoupPage.Left + 70 + i * 72.5f, SoupPage.Top + 34, 13, ClinicLight.Steel);
        p.Put(Finds.Pot, 630, 610, 380, Footing.Lying);
        for (var i = 0; i < 2; i++)
            p.Line(390 + i * 60, 690 + i * 56, 870 - i * 60, 690 + i * 56, Ink.Fade(0.4f), 9);
    }

    /// <summary>Folded once: a sleeping moon, and the crease.</summary>
    private static void SongCover(Painter p)
    {
        p.Form(SongPage, Paper.Lit(-0.07f), 10);
        // The shading over the last 60 on the right is the fold.
        p.Blend(new SKRect(SongPage.Right - 60, SongPage.Top, SongPage.Right, SongPage.Bottom),
            Paper.Color.Lit(-0.12f), Paper.Color.Lit(-0.3f));
        p.Engrave("game-icons:night-sleep", 620, 350, 330, Ink, 0, 1);
        for (var line = 0; line < 5; line++)
            p.Line(300, 610 + line * 22, 940, 610 + line * 22, Ink.Fade(0.6f), 3);
        foreach (var (x, y) in new[] { (370f, 676f), (480, 632), (590, 654), (700, 620), (810, 654), (890, 676) })
        {
            p.Ball(x, y, 14, new(Ink, Grain.None));
            p.Line(x + 12, y, x + 12, y - 60, Ink, 5);
        }
    }

    private static void Strokes(Painter p)
    {
        p.Form(SoupPage, Paper, 14);
        for (var i = 0; i < 4; i++)
        {
            // The order of Soup is the order on the page, from top to bottom. Face is the number
            // FaceKeypad.Face draws by, not the line on the list.
            var (face, bowls) = Soup[i];
            var y = 150 + i * 182;
            FaceKeypad.Face(p, face, 390, y, 49);
            for (var bowl = 0; bowl < bowls; bowl++)
            {
                // Integer division opens a gap of 40 after every five strokes. For seven bowls the
                // uprights stand at 510, 550, 590 and 630, the fifth is drawn back across them
                // from 494 to 656, and the last two stand at 750 and 790.
                var x = 510 + bowl * 40 + bowl / 5 * 40;
                if (bowl % 5 == 4)
                    p.Line(x - 176, y + 34, x - 14, y - 34, Ink, 9);       // the fifth crosses the others
                else
                    p.Line(x, y - 40, x - 4, y + 40, Ink, 9);
            }
            // A rule halfway between two rows, as they are 182 apart; the last row needs none
            // below it.
            if (i < 3)
                p.Line(310, y + 91, 950, y + 91, Ink.Fade(0.25f), 4);
        }
    }

    private static void Song(Painter p)
    {
        p.Form(SongPage, Paper, 10);
        for (var verse = 0; verse < 4; verse++)
        {
            var y = 118 + verse * 192;
            // Verse 0 gets one dot and verse 3 four, centred on x 250. The dots say which verse it
            // is, and the sign at the end of the line says what belongs to it.
            for (var dot = 0; dot <= verse; dot++)
                p.Ball(250 + (dot - verse / 2f) * 26, y + 10, 9, new(Ink, Grain.None));
            for (var line = 0; line < 5; line++)
                p.Line(350, y - 32 + line * 20, 800, y - 32 + line * 20, Ink.Fade(0.6f), 3);
            // The rectangle differs for each verse, giving each its own dice. The notes are only
            // decoration: their heights are thrown, in six steps of 10 from y - 20 to y + 30.
            var dice = p.Dice(new SKRect(0, y, 9, y + 9));
            for (var note = 0; note < 6; note++)
            {
                var (x, height) = (390 + note * 72, y - 20 + dice.Below(6) * 10);
                p.Ball(x, height, 13, new(Ink, Grain.None));
                p.Line(x + 11, height, x + 11, height - 52, Ink, 5);
            }
            // Paper.Color is passed on so that the bright parts of the sign match the page.
            p.PrintedSign(Verses[verse], 930, y + 6, 150, Ink, Paper.Color);
        }
    }

    private static void Recorder(Scenery s)
    {
        s.Apart("recorder-open", p =>
        {
            p.Form(new SKRect(130, 60, 1130, 810), Material.Oak, 40);
            var inside = new SKRect(190, 120, 1070, 750);
            p.Shape(inside, Material.Velvet.Of(new(46, 92, 96)), 14);
            p.Hollow(inside, 40, 14);
            Curve(p);
        });
        s.Apart("recorder-beds", p =>
        {
            var box = new SKRect(110, 46, 1150, 820);
            p.Shadow(box.Shrink(8), 26, 0.8f, 40);
            // The box is sculpted in one go, wood and fittings together, and the board's picture
            // is copied on afterwards so that it lies on the wood.
            p.Sculpt((c, plan) =>
            {
                plan.Slab(c, Makings.Oak.Of(new(190, 124, 78)), box, -3, 1.6f, 2.4f);
                // Each gold corner is 68 wide and centred 26 inside the box, so it stands out 8
                // beyond both edges.
                foreach (var x in new[] { box.Left + 26, box.Right - 26 })
                    foreach (var y in new[] { box.Top + 26, box.Bottom - 26 })
                    {
                        plan.Slab(c, ClayPlates.Gold, Paths.Rect(x - 34, y - 34, 68, 68), -1, 2.4f, 1);
                        plan.Disc(c, ClayPlates.Gold.Lit(-0.2f), x, y, 9, 2, 3, 0.4f);
                    }
                foreach (var x in new[] { 380f, 880 })          // where its lid was
                    plan.Bend(c, ClayPlates.Gold, 13, (x - 56, box.Top + 4, 1.6f), (x + 56, box.Top + 4, 1.6f));
            });
            // This is the board's own picture made smaller, so a change to DormiceBoard shows up
            // here by itself.
            p.Copy(DormiceBoard.Picture, 176, 122, 0.72f);
        });
        s.Apart("recorder-strap", p => p.Put(ClinicItems.SleepRecorder.Sculpture!.Seen(-16, 26), 630, 760, 640, Footing.Lying));
    }

    /// <summary>A paper strip: how deep somebody slept, and four moons on the way.</summary>
    private static void Curve(Painter p)
    {
        // Read from the lock's own code, so the strip can't disagree with it. The code needs at
        // least four digits, as the loops below take four, and only digits from 1 to 5 fall on a
        // numbered line.
        int[] depths = [.. MoonPad.Code.Select(static digit => digit - '0')];
        p.Form(new SKRect(150, 200, 1110, 690), Paper, 6);
        // Deeper sleep lies lower on the paper: depth 1 is at 302, depth 3 at 454 and depth 5 at
        // 606.
        float At(int depth) => 226 + depth * 76;
        for (var depth = 1; depth <= 5; depth++)
        {
            p.Line(250, At(depth), 1080, At(depth), Ink.Fade(0.3f), 4);
            p.Text($"{depth}", 204, At(depth) + 17, 50, Ink);
        }
        using (var curve = Paths.Make(b =>
        {
            b.MoveTo(256, At(1));
            for (var i = 0; i < 4; i++)
            {
                // Each piece begins at the depth before it, the first at depth 1. Its handles lie
                // level with its two ends, so the curve runs flat into every marked point and the
                // depth is easy to read off.
                var (x, from) = (340 + i * 200, i == 0 ? 1 : depths[i - 1]);
                b.CubicTo(x - 90, At(from), x - 100, At(depths[i]), x, At(depths[i]));
            }
            // A tail after the last point, back up to depth 2, so that the strip doesn't end on a
            // digit.
            b.CubicTo(1000, At(1), 1010, At(2), 1080, At(2));
        }))
            p.Line(curve, new(42, 122, 112), 10);
        for (var i = 0; i < 4; i++)
        {
            p.Ball(340 + i * 200, At(depths[i]), 18, new(new(42, 122, 112), Grain.None));
            // Moon i hangs straight above point i. It ties the digit to its place in the code and
            // has to use the same x as the point.
            MoonPad.Moon(p, i, 340 + i * 200, 250, 30);
        }
    }

    private static void MusicCase(Scenery s)
    {
        s.Apart("case-open", p =>
        {
            p.Form(new SKRect(90, 90, 1170, 790), Leather, 240);
            using var inside = Paths.Box(new SKRect(160, 160, 1100, 720), 200);
            p.Shape(inside, Material.Velvet.Of(new(120, 96, 130)));
            p.Hollow(inside, 60);
        });
        s.Apart("case-roll", p => p.Put(ClinicItems.MusicRoll, 630, 590, 310, Footing.Lying));
        s.Apart("case-lid", p =>
        {
            // The same outline as the open case, so the lid covers the velvet and the roll.
            p.Form(new SKRect(90, 90, 1170, 790), Leather.Lit(0.08f), 240);
            using (var seam = Paths.Box(new SKRect(140, 140, 1120, 740), 200))
                p.Line(seam, Leather.Color.Lit(0.4f), 7);
            p.Copy(SongKeypad.Front, 312, 222, 0.5f);
        });
    }

    /// <summary>Three fields with three signs each. Which comes first, the card doesn't say.</summary>
    private static void Signs(Painter p, string[][] fields, bool isRow)
    {
        // These two colours return on the tab of the row sleeve and on the front of the column
        // card; they show which cover belongs to which card, so change them together.
        var colour = isRow ? new SKColor(222, 196, 132) : new SKColor(154, 196, 206);
        p.Form(new SKRect(190, 50, 1070, 810), new(colour, Grain.Paper), 20);
        for (var i = 0; i < 3; i++)
        {
            // Rows are 780 by 208 and 232 apart, columns 248 by 676 and 266 apart, so both cards
            // fill the same area from x 240 to 1020.
            var field = isRow ? Paths.Rect(240, 92 + i * 232, 780, 208) : Paths.Rect(240 + i * 266, 92, 248, 676);
            p.Form(field, new(colour.Lit(0.4f), Grain.Paper), 18);
            p.Sink(field, 3, 18);
            for (var sign = 0; sign < 3; sign++)
            {
                // Signs run along the field: in the first row they stand at x 370, 630 and 890, in
                // the first column at y 208, 430 and 652. The order is the one in the table and
                // gives no hint of the crossing.
                var (x, y) = isRow ? (field.Left + 130 + sign * 260, field.MidY) : (field.MidX, field.Top + 116 + sign * 222);
                p.PrintedSign(fields[i][sign], x, y, 158, Ink, colour.Lit(0.4f));
            }
        }
    }
}
