/*
 * Paints the close-up pictures of one group of scenes, each as a class that hands its light to
 * CloseUp and overrides Arrange. Arrange passes the fixed scenery to OnBack as one painting
 * callback, then passes each changeable piece to Apart with a name and a callback of its own.
 * Private helpers draw what several states have in common, so a state differs by an argument, such
 * as the turn of a knob. The static points and rectangles are shared by background and pieces,
 * which keeps a piece on its place when both are painted separately. Coordinates are absolute,
 * except inside At, where they count from the given point.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A porcelain knob in a brass ring.</summary>
internal sealed class CornerSwitch() : CloseUp(VillaLight.Archive)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            ArchiveThings.Honeycomb(p, Whole, 190);
            p.Ball(630, 430, 250, Material.Brass);
            // The sunk ring has radius 196 and the porcelain 190, so a rim of 6 stays visible
            // between brass and knob plate. The porcelain must come last, or the sinking would
            // mark it too.
            using var ring = Paths.Circle(630, 430, 196);
            p.Sink(ring, 9);
            p.Ball(630, 430, 190, VillaThings.Enamel(new(240, 238, 232)));
        });
        s.Apart("porcelain-knob", p => Knob(p, -48));
        s.Apart("porcelain-knob-on", p => Knob(p, 42));
    }

    /// <summary>
    /// The outline is drawn around 0, 0 and At carries it to the middle of the plate, so the knob
    /// turns about its own centre. The two states, -48 and 42, lie 90 apart: a quarter turn.
    /// </summary>
    private static void Knob(Painter p, float turn)
    {
        using (p.At(630, 430, turn))
            p.Form("M-34 -130C-20 -156 20 -156 34 -130L34 130C20 156 -20 156 -34 130Z", VillaThings.Enamel(new(206, 70, 64)), 9, 14);
    }
}

/// <summary>A green shade from below, and a socket that waits.</summary>
internal sealed class LampFromBelow() : CloseUp(VillaLight.Archive)
{
    public static readonly SKPoint Socket = new(630, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ArchiveThings.Ink.Lit(-0.1f), 130);
            using (var shade = Paths.Circle(630, 420, 392))
                p.Form(shade, VillaThings.Enamel(new(48, 142, 100)), 14, 24);
            // The inner circle is 36 smaller than the shade, which leaves the green enamel as a
            // rim around the pale inside.
            using (var inside = Paths.Circle(630, 420, 356))
            {
                p.Blend(inside, new SKPoint(300, 100), new SKPoint(960, 760), new(232, 236, 226), new(176, 190, 190));
                p.Hollow(inside, 70);
            }
            p.Ball(Socket.X, Socket.Y, 92, Material.Brass);
            using var thread = Paths.Circle(Socket.X, Socket.Y, 64);
            p.Fill(thread, new(46, 40, 56));
            p.Hollow(thread, 20);
            // The thread is three circles of radius 58, 44 and 30, all within the dark disc of 64.
            // A fourth would have 16 and still fit; a sixth would go below zero.
            for (var i = 0; i < 3; i++)
                p.Line(Paths.Circle(Socket.X, Socket.Y, 58 - i * 14), Material.Brass.Color.Lit(-0.4f), 4);
        });
        // The glass has radius 128 and the brass socket 92, so the bulb covers the socket and its
        // thread completely when it is painted over them.
        s.Apart("bulb-in-the-lamp", p =>
        {
            p.Ball(Socket.X, Socket.Y, 128, new(new(226, 232, 236), Grain.None, Gloss: 0.7f));
            p.Line(Paths.Parse("M596 420L612 400L630 430L648 400L664 420"), new(110, 96, 106), 5);
        });
    }
}

/// <summary>Rows of tags, and below them a drawer with twelve rolls of film.</summary>
internal sealed class Tags() : CloseUp(VillaLight.Archive)
{
    public static readonly SKRect Drawer = new(250, 596, 1010, 850);
    /// <summary>
    /// The halves hang at 503 and 622, close to the two bare columns at 494 and 630 but drawn
    /// slightly towards each other. Each is put 122 below its point, at 522, so a change to the tag
    /// grid must be carried over here by hand.
    /// </summary>
    private static readonly SKPoint First = new(503, 400), Second = new(622, 400);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            ArchiveThings.Honeycomb(p, Whole, 150);
            p.Plate(new SKRect(110, 20, 1150, 580), Material.Oak.Of(new(128, 102, 108)), 20, 10);
            // Row 0 carries 39 to 45. In row 1 the number is 39 + 5 + i + 2, which gives 46 to 52
            // without a break after row 0. The two places passed over below are 48 and 49.
            for (var row = 0; row < 2; row++)
                for (var i = 0; i < 7; i++)
                {
                    var (x, y) = (222 + i * 136, 96 + row * 248);
                    p.Ball(x, y + 6, 13, Material.Brass);
                    // The pattern "2 or 3" belongs to i alone, so the test reads as row 1 and
                    // either column. Columns 2 and 3 of the upper row keep their tags, 41 and 42.
                    // The pin is already painted by then, so a bare place still shows its pin
                    // above a soft shadow.
                    if (row == 1 && i is 2 or 3)
                    {
                        p.SoftFill(Paths.Box(Paths.Rect(x - 52, y + 20, 104, 150), 12), Tone.Shade.Fade(0.28f), 5);
                        continue;
                    }
                    p.Form(Paths.Rect(x - 54, y + 16, 108, 160), Material.Oak.Of(new(200, 154, 112)), 18);
                    p.Ball(x, y + 40, 9, new(Tone.Shade, Grain.None));
                    p.Text($"{39 + row * 5 + i + (row == 1 ? 2 : 0)}", x, y + 128, 62, new(110, 62, 58));
                }
            p.Form(Drawer, ArchiveThings.Ink.Lit(0.06f), 12);
            p.Handle(630, 740, 130);
            p.Form(Paths.Rect(560, 640, 140, 46), Material.Brass, 8);
        });
        s.Apart("first-half", p => p.Put(new Prop(VillaThings.Half(isFirst: true)), First.X, First.Y + 122, 164, Footing.Hanging));
        s.Apart("second-half", p => p.Put(new Prop(VillaThings.Half(isFirst: false)), Second.X, Second.Y + 122, 164, Footing.Hanging));
        s.Apart("film-drawer", p =>
        {
            // Negative amounts make the rectangle grow, here by 30 at each side and 10 above and
            // below, so the open drawer hides the closed front with its handle and brass label.
            // The dark inside follows, then the rolls, and the hollow shading comes last so that
            // it falls on the rolls as well.
            p.Form(Drawer.Shrink(-30, -10), ArchiveThings.Ink.Lit(0.1f), 12);
            p.Fill(Drawer.Shrink(10), new(36, 40, 72), 8);
            for (var i = 0; i < 12; i++)
                Roll(p, i);
            p.Hollow(Drawer.Shrink(10), 26, 8);
        });
        s.Apart("film-41", p => p.Put(new Prop(VillaThings.Film), 640, 800, 176, Footing.Lying));
        s.Apart("lens-on-the-labels", p => p.Put(new Prop(VillaThings.Lens) { Turn = 8 }, 870, 836, 240, Footing.Lying));
        // The first tuple's 80f and 0f make the whole array use floats; the whole numbers after it
        // are converted. Two things lie left of the drawer and two right of it, all at height 820.
        // The piece names are built from the first entry, as in "pen-filler-laid-down", and only
        // the coins get the smaller size.
        foreach (var (name, thing, x, turn) in new[] { ("coins", VillaThings.Coins, 80f, 0f), ("pen-filler", VillaThings.PenFiller, 150, 18), ("letter-knife", VillaThings.LetterKnife, 1110, -16), ("pen", VillaThings.Pen, 1190, 14) })
            s.Apart($"{name}-laid-down", p => p.Put(new Prop(thing) { Turn = turn }, x, 820, name == "coins" ? 96 : 190, Footing.Lying));
    }

    /// <summary>Its label is for fleas.</summary>
    private static void Roll(Painter p, int number)
    {
        // Two rows of six: the remainder picks the column and the whole division the row. Roll 8
        // has column 2 and row 1, so it lies at 566, 786.
        var (x, y) = (316 + number % 6 * 125, 660 + number / 6 * 126);
        p.Ball(x, y, 56, Material.Steel.Lit(0.1f));
        p.Fill(Paths.Circle(x, y, 42), new(70, 56, 74));
        p.Ball(x, y, 18, Material.Steel);
        p.Fill(Paths.Rect(x - 22, y - 46, 44, 15), new(240, 232, 210), 2);
        // Five slanted strokes stand in for writing. They run from x - 17 to x + 19, inside the
        // paper strip that reaches 22 to either side.
        for (var i = 0; i < 5; i++)
            p.Line(x - 17 + i * 8, y - 41, x - 13 + i * 8, y - 36, new(80, 64, 84), 1.6f);
    }
}

/// <summary>A table for games. Somebody has covered it.</summary>
internal sealed class GameTable() : CloseUp(VillaLight.Archive)
{
    /// <summary>
    /// One factor serves both the copied board and the marbles on it. If they differed, the marbles
    /// would drift off their pockets, more so the further they lie from the corner.
    /// </summary>
    private const float Scale = 0.66f;

    /// <summary>Where the board lies, in small.</summary>
    public static readonly SKRect Board = new(333, 14, 927, 570);
    /// <summary>
    /// The copied plate starts here, not at the corner of Board, which begins at 333, 14. Places on
    /// the board must be reckoned from this point.
    /// </summary>
    private static readonly SKPoint Corner = new(214, 8);
    private static readonly SKRect Drawer = new(440, 640, 820, 800);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(118, 126, 154)), 300, 300, 8, shift: 0);
            using (var top = Paths.Oval(new SKRect(30, -60, 1230, 880)))
                p.Form(top, Material.Mahogany.Lit(0.1f), 16, 26);
            p.Copy(Boards.MarbleBoard.SmallPlate, Corner.X, Corner.Y, Scale);
            p.Form(Drawer, Material.Mahogany.Lit(0.2f), 10);
            p.Ball(630, 720, 24, Material.Brass);
        });
        s.Apart("marbles-at-the-start", p => Marbles(p, [0, 1, 2, 3], MarbleTable.Starts));
        s.Apart("marbles-in-their-pockets", p => Marbles(p, [0, 1, 2, 3], MarbleTable.Pockets));
        s.Apart("table-drawer-open", p =>
        {
            // The front grows to 414 to 846 across and 630 to 810 down, enough to cover the closed
            // drawer and its knob. The dark inside spans 648 to 792, so the key put at 776 lies in
            // it.
            p.Form(Drawer.Shrink(-26, -10), Material.Mahogany.Lit(0.26f), 10);
            p.Fill(Drawer.Shrink(-4, 8), new(52, 26, 36), 6);
            p.Hollow(Drawer.Shrink(-4, 8), 18, 6);
        });
        s.Apart("key-in-the-table", p => p.Put(new Prop(VillaThings.CabinetKey), 630, 776, 118, Footing.Lying));
        s.Apart("green-cloth", p =>
        {
            // The four soft rounds that follow have fixed positions and are not reckoned from the
            // marbles. Moving the board or its scale leaves them where they are. They must be
            // painted after the cloth to show as bulges in it.
            p.Drape("M10 20C200 -60 1060 -60 1250 20C1290 300 1280 600 1230 800C1000 880 300 880 40 800C-20 600 -30 260 10 20Z", ArchiveThings.Cloth, 34,
                "M200 -20C160 200 240 500 180 820", "M470 -40C520 200 420 500 480 850", "M780 -40C720 260 840 500 780 850", "M1060 -20C1100 260 1020 500 1080 820");
            // Something below it is round, four times.
            foreach (var (x, y) in new[] { (400f, 210f), (850, 210), (400, 560), (850, 560) })
                p.SoftFill(Paths.Circle(x, y, 40), ArchiveThings.Cloth.Color.Lit(0.35f).Fade(0.7f), 16);
        });
    }

    /// <summary>
    /// Each marble number picks both a place and a colour, so places and MarbleTable.Colours need
    /// an entry for every number passed in. The board's own coordinates are scaled, then moved by
    /// Corner: a place at 300, 200 would land at 412, 140.
    /// </summary>
    private static void Marbles(Painter p, int[] marbles, (int Column, int Row)[] places)
    {
        foreach (var i in marbles)
        {
            var place = Boards.MarbleBoard.PlaceOf(places[i].Column, places[i].Row);
            p.Ball(Corner.X + place.X * Scale, Corner.Y + place.Y * Scale, 34, VillaThings.Enamel(MarbleTable.Colours[i]));
        }
    }
}

/// <summary>Two reels, a small lamp house, a ground glass and a knob.</summary>
internal sealed class FilmReader() : CloseUp(VillaLight.Archive)
{
    public static readonly SKRect Glass = new(600, 250, 1090, 680);
    private static readonly SKRect House = new(150, 480, 430, 700);
    private static readonly SKPoint Reel = new(290, 220), Other = new(960, 130), Knob = new(520, 740);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            ArchiveThings.Honeycomb(p, Whole, 150);
            p.Planks(new SKRect(0, 740, Width, Height), Material.Walnut.Of(new(124, 98, 112)), 60);
            p.Form(Paths.Rect(80, 690, 1100, 130), Material.Iron.Lit(0.3f), 26);
            // The stand starts at 500, below the top edge of the lamp house at 480, and the house
            // is painted later, so its lower end vanishes behind the metal.
            p.Line(Reel.X, 500, Reel.X, Reel.Y, Material.Steel.Color, 30);
            p.Form(Glass.Shrink(-50), Material.Steel.Of(new(112, 138, 148)), 36);
            p.Fill(Glass, new(128, 144, 156), 14);
            p.Hollow(Glass, 26, 14);
            p.Form(House, Material.Iron.Lit(0.36f), 22);
            for (var i = 0; i < 5; i++)
                p.Fill(Paths.Rect(186 + i * 44, 650, 24, 26), Tone.Shade.Fade(0.6f), 5);
            EmptyReel(p, Reel);
            EmptyReel(p, Other);
            p.Ball(Knob.X, Knob.Y, 54, Material.Brass);
        });
        s.Apart("film-on-the-reel", p =>
        {
            p.Put(new Prop(VillaThings.Film), Reel.X + 26, Reel.Y + 104, 208, Footing.Free);
            p.Line(Paths.Parse($"M{Reel.X + 90} {Reel.Y - 60}C500 150 760 60 {Other.X - 80} {Other.Y - 20}"), new(56, 46, 62), 20);
            // Fourteen light marks follow the strip from x 420 to 849, rising 3.2 each time from
            // 146 to about 104. The rise is fitted to the curve by hand: a new Reel.Y or Other
            // would bend the strip but not move the marks with it.
            for (var i = 0; i < 14; i++)
                p.Fill(Paths.Rect(Reel.X + 130 + i * 33, 146 - i * 3.2f, 12, 8), new(226, 216, 196));
        });
        s.Apart("lamp-house-shut", p =>
        {
            p.Form(Paths.Rect(House.Left + 22, House.Top + 20, House.Width - 44, 130), Material.Iron.Lit(0.5f), 12);
            p.Ball(House.Right - 56, House.Top + 86, 15, Material.Brass);
        });
        s.Apart("lamp-house-open", p =>
        {
            // The hole has the same rectangle as the flap of the shut state, so both states meet
            // the house alike. The raised flap hangs on the hole's upper edge and leans 80 up and
            // to the left.
            var hole = Paths.Rect(House.Left + 22, House.Top + 20, House.Width - 44, 130);
            p.Fill(hole, new(30, 28, 44), 12);
            p.Hollow(hole, 22, 12);
            p.Form(Paths.Rect(hole.MidX - 24, hole.Bottom - 40, 48, 36), Material.Brass, 6);
            p.Form($"M{House.Left + 22} {House.Top + 20}L{House.Left - 40} {House.Top - 60}L{House.Right - 84} {House.Top - 60}L{House.Right - 22} {House.Top + 20}Z", Material.Iron.Lit(0.45f), 5, 8);
        });
        s.Apart("reader-lit", p =>
        {
            using (p.At(House.MidX, House.Top + 146, 0, 0.9f))
                VillaThings.Bulb(p, isLit: true);
            using (var glass = Paths.Box(Glass, 14))
            {
                p.Blend(glass, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(255, 250, 226), new(246, 230, 186));
                p.Shining(glass);
            }
            // The glow is handed on through Later and painted with the painter given there, q. It
            // uses only House and plain numbers, so it does not depend on the glass path, which is
            // disposed by then.
            p.Later(q => q.Glow(House.MidX, House.Top + 80, 200, new(255, 214, 140), 0.4f));
        });
        s.Apart("reader-page", p =>
        {
            // The glass is painted anew in the same colours, so the page does not rely on the
            // glass of "reader-lit". Bulb and glow are not repeated here; they belong to that
            // other piece alone.
            using (var glass = Paths.Box(Glass, 14))
            {
                p.Blend(glass, new SKPoint(0, Glass.Top), new SKPoint(0, Glass.Bottom), new(255, 250, 226), new(246, 230, 186));
                p.Shining(glass);
            }
            var ink = new SKColor(74, 58, 84);
            for (var i = 0; i < 3; i++)
            {
                // The three lines stand at 342, 470 and 598 and carry 47, 48 and 49. The band
                // behind the middle one is painted before its number and sign, or it would tint
                // them.
                var y = Glass.Top + 92 + i * 128;
                if (i == 1)
                    p.Fill(Paths.Rect(Glass.Left + 30, y - 52, Glass.Width - 60, 104), new SKColor(240, 176, 84).Fade(0.5f), 12);
                p.Text($"{47 + i}", Glass.Left + 130, y + 30, 88, ink);
                p.Print(new[] { "game-icons:anchor", "game-icons:feather", "game-icons:ringing-bell" }[i], Glass.Left + 330, y, 94, ink);
            }
        });
    }

    private static void EmptyReel(Painter p, SKPoint place)
    {
        p.Ball(place.X, place.Y, 118, Material.Steel.Lit(0.1f));
        for (var i = 0; i < 3; i++)
        {
            // Taking sine across and minus cosine down starts at the top and goes clockwise: 0,
            // -60, then about 52, 30, then -52, 30. With radius 33 the holes stay clear of the
            // hub, 20, and of the edge, 118.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            using var hole = Paths.Circle(place.X + sin * 60, place.Y - cos * 60, 33);
            p.Fill(hole, new(34, 38, 62));
            p.Hollow(hole, 9);
        }
        p.Ball(place.X, place.Y, 20, Material.Brass);
    }
}

/// <summary>Drawers with brass frames, one lock for all of them.</summary>
internal sealed class CabinetOfNames() : CloseUp(VillaLight.Archive)
{
    public static readonly SKPoint Lock = new(630, 86);
    /// <summary>
    /// An index into Names, where entry 8 is "Noon", and also the number of the drawer. If the
    /// names are reordered, this must follow, or another drawer opens.
    /// </summary>
    private const int Noon = 8;
    private static readonly string[] Names = ["Abel", "Corvin", "Dray", "Fenn", "Gale", "Hart", "Holm", "Ibis", "Noon", "Oram", "Pike", "Voss"];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Whole.Shrink(-30), ArchiveThings.Ink, 10, 10);
            p.Plate(Paths.Rect(Lock.X - 150, Lock.Y - 62, 300, 124), Material.Brass, 26, 7);
            p.Keyhole(Lock.X, Lock.Y, 30);
            p.Swallow(Lock.X + 104, Lock.Y + 26, 36, Material.Brass.Color.Lit(0.25f), 2);
            for (var i = 0; i < 12; i++)
                Drawer(p, i, null);
        });
        s.Apart("key-in-the-names", p => p.Put(new Prop(VillaThings.CabinetKey) { Turn = 84 }, Lock.X + 16, Lock.Y + 160, 92, Footing.Free));
        s.Apart("names-unlocked", p =>
        {
            for (var i = 0; i < 12; i++)
                Drawer(p, i, Names[i]);
        });
        s.Apart("noon-drawer", p =>
        {
            // The dark opening reaches from 34 above the drawer's top edge to 30 below it. The
            // front is painted again as "noon-front" to cover the lower part, so the gap seems to
            // lie behind it.
            var r = Place(Noon);
            p.Fill(new SKRect(r.Left + 8, r.Top - 34, r.Right - 8, r.Top + 30), new(30, 34, 64), 8);
            p.Hollow(new SKRect(r.Left + 8, r.Top - 34, r.Right - 8, r.Top + 30), 14, 8);
        });
        s.Apart("file-of-mr-noon", p =>
        {
            var r = Place(Noon);
            // The clip cuts the file off 12 below the drawer's top edge. The front begins at that
            // edge and hides the cut, which makes the file appear to stand in the drawer.
            using (p.Inside(new SKRect(0, 0, Width, r.Top + 12)))
                p.Put(new Prop(VillaThings.NoonFile), r.MidX, r.Top + 60, 250, Footing.Free);
        });
        s.Apart("noon-front", p => Drawer(p, Noon, Names[Noon]));
    }

    /// <summary>
    /// The grid of 3 by 4 gives twelve cells, which matches the loops to 12 and the twelve names.
    /// All three must change together.
    /// </summary>
    private static SKRect Place(int number) => new SKRect(70, 180, 1190, 830).Cell(number, 3, 4, 22);

    /// <summary>
    /// Null means a locked drawer: a darker front and an empty label. Any other string, even an
    /// empty one, takes the lighter front and is written on the label.
    /// </summary>
    private static void Drawer(Painter p, int number, string? name)
    {
        var r = Place(number);
        p.Form(r, ArchiveThings.Ink.Lit(name is null ? 0.12f : 0.2f), 10);
        var frame = Paths.Rect(r.MidX - 124, r.Top + 20, 248, 64);
        p.Form(frame, Material.Brass, 8);
        p.Fill(frame.Shrink(9), new(242, 234, 212), 3);
        if (name is not null)
            p.Text(name, frame.MidX, frame.Bottom - 19, 42, new(74, 56, 84));
        p.Handle(r.MidX, r.Bottom - 34, 70);
    }
}

/// <summary>A shutter with three ponds, and sixty files behind it.</summary>
internal sealed class CabinetOfNumbers() : CloseUp(VillaLight.Archive)
{
    public static readonly SKRect Inside = new(90, 110, 1170, 790);

    /// <summary>Signs on the backs. The tenth has a feather.</summary>
    private static readonly string[] Signs = ["drop", "snail", "oak-leaf", "sun", "key", "clover", "horseshoe", "anchor", "top-hat", "feather", "ringing-bell", "umbrella", "candle-flame", "spoon", "goose"];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Whole.Shrink(-20), ArchiveThings.Grey.Lit(-0.1f), 12, 10);
            p.Plate(Paths.Rect(500, 24, 260, 64), Material.Brass, 10, 5);
            p.Text("1 – 60", 630, 74, 50, new(66, 52, 84));
            p.Fill(Inside, new(30, 34, 64), 6);
            // Files 9 and 14 are left out because they are pieces of their own. Each has its gap
            // in the row, since Back reckons the place from the number alone.
            for (var i = 0; i < Signs.Length; i++)
                if (i is not 9 and not 14)
                    Back(p, i);
            p.Hollow(Inside, 40, 6);
            p.Form(Paths.Rect(Inside.Left - 20, Inside.Bottom - 14, Inside.Width + 40, 40), ArchiveThings.Grey, 8);
        });
        s.Apart("file-48-in-the-row", p => Back(p, 9));
        s.Apart("fat-file", p => Back(p, 14));
        s.Apart("pond-shutter", p =>
        {
            p.Slats(Inside, ArchiveThings.Grey.Lit(0.04f), 52);
            var corner = new SKPoint(Inside.Left + 100, Inside.Top + 40);
            p.Copy(Boards.GeeseFlySouth.SmallPlate, corner.X, corner.Y, 0.7f);
            for (var i = 0; i < 4; i++)
            {
                // The places are those of the full-size board, so they take the same 0.7 as the
                // copied plate. The 33 is half the goose's size of 66. The turns are 90, 180, 270
                // and 360.
                var place = Boards.GeeseFlySouth.PlaceOf(i);
                p.Put(new Prop(Geese.Flying) { Turn = 90 * (i + 1) }, corner.X + place.X * 0.7f, corner.Y + place.Y * 0.7f + 33, 66, Footing.Free);
            }
        });
    }

    private static void Back(Painter p, int number)
    {
        var (width, isFat) = (62f, number == 14);
        // A step of 66 with a width of 62 leaves 4 between files. The fat one starts at 1026 and
        // ends at 1148, still inside the right edge at 1170, so there is no room for a sixteenth.
        var x = Inside.Left + 12 + number * 66;
        // Multiplying by 37 and keeping the remainder of 50 gives uneven tops that are the same at
        // each painting: files 0, 1 and 2 sit 0, 37 and 24 lower. The card is later cut or
        // stretched to one common bottom, 12 above that of Inside.
        var r = Paths.Rect(x, Inside.Top + 60 + number * 37 % 50, isFat ? 122 : width, 600);
        var card = number == 9 ? new SKColor(186, 190, 198) : ArchiveThings.FileColours[number % ArchiveThings.FileColours.Length];
        p.Form(r with { Bottom = Inside.Bottom - 12 }, new(card, Grain.Paper), 10, upright: true);
        // The label is as high as the file is wide, and the sign is centred on half that height.
        // The fat file therefore gets a larger label and sign without a case of its own.
        p.Fill(Paths.Rect(r.Left + 7, r.Top + 60, r.Width - 14, r.Width), new(244, 238, 222), 6);
        p.Print($"game-icons:{Signs[number]}", r.MidX, r.Top + 60 + r.Width / 2, r.Width * 0.74f, new(80, 62, 88));
        foreach (var y in new[] { 30f, 560 })
            p.Line(r.Left + 5, r.Top + y, r.Right - 5, r.Top + y, card.Lit(-0.4f), 4);
    }
}
