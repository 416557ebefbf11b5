/*
 * Paints the close-ups of things found in the surgery: a note, a tablet, a medicine chest, a tray,
 * a photograph, an album and a book. A panel is built once as View, and its Arrange paints what
 * stays on the back and sets what can change apart, under a name. The static properties ask View
 * for the pictures by the same names, so both places must change together. Where Part is given a
 * rectangle, the picture has to fit into it with its shadow.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Oriska's note: three things.</summary>
internal sealed class NotePanel : ItemPanel
{
    private static readonly NotePanel View = new();

    public static Painting Ground { get; } = View.Background("note-panel");
    /// <summary>
    /// SKRectI.Create takes x, y, width and height, while new SKRect takes the four edges. This one
    /// ends at 965 and 827 and so leaves room for the shadow of a sheet that ends at 934 and 790.
    /// </summary>
    public static Painting Sheet { get; } = View.Part("note-panel-sheet", SKRectI.Create(313, 56, 652, 771));

    protected override void Arrange(Scenery s)
    {
        s.Apart("note-panel-sheet", p =>
        {
            p.Form("M330 90L930 90L934 660L800 790L326 786Z", new Material(new(252, 230, 150), Grain.Paper, 1, 0.4f), 6, 18);
            // The outline of the sheet leaves out its lower right corner, and this triangle is
            // that corner folded in. Both shapes share the points 934 660 and 800 790; move them
            // in both, or the fold comes loose.
            p.Form("M934 660L800 790L796 650Z", new Material(new(226, 196, 110), Grain.Paper), 4, 6);
            p.Form(new SKRect(590, 60, 670, 130), SurgeryMaterials.PinkEnamel, 30);
            foreach (var (sign, x) in new[] { ("rocking-chair", 460f), ("wind-slap", 630), ("coffee-cup", 800) })
                p.Engrave($"game-icons:{sign}", x, 200, 84, DoctorsPapers.Ink, depth: 0);
        });
    }
}

/// <summary>Oriska's tablet: asleep, awake, and with the recipe.</summary>
internal sealed class TabletPanel : ItemPanel
{
    /// <summary>
    /// The screen, used by the sleeping tablet and by both lit pages. The rectangles of Awake and
    /// Recipe reach 4 beyond it on each side, 126 to 974 and 126 to 734, and have to follow if it
    /// moves.
    /// </summary>
    private static readonly SKRect Glass = new(130, 130, 970, 730);
    private static readonly TabletPanel View = new();

    public static Painting Ground { get; } = View.Background("tablet-panel");
    public static Painting Port { get; } = View.Part("tablet-panel-port", SKRectI.Create(974, 371, 86, 124));
    public static Painting PenDrive { get; } = View.Part("tablet-panel-pen-drive", SKRectI.Create(1014, 387, 203, 92));
    public static Painting Awake { get; } = View.Part("tablet-panel-awake", SKRectI.Create(126, 126, 848, 608));
    public static Painting Recipe { get; } = View.Part("tablet-panel-recipe", SKRectI.Create(126, 126, 848, 608));
    public static Painting Power { get; } = View.Part("tablet-panel-power", SKRectI.Create(519, 731, 65, 65));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // The back shows the tablet asleep. The lit pictures need not wipe it away, since Page
            // fills the whole glass with opaque colours before anything else.
            p.Plate(new SKRect(60, 70, 1040, 790), SurgeryMaterials.MintEnamel, 60, 10);
            p.Blend(Glass, new(52, 62, 92), new(28, 32, 56));
            p.Hollow(Glass, 24);
            using var shine = Paths.Polygon(new(Glass.Left, Glass.Top), new(540, Glass.Top), new(240, Glass.Bottom), new(Glass.Left, Glass.Bottom));
            p.Fill(shine, SKColors.White.Fade(0.07f));
        });
        s.Apart("tablet-panel-port", p =>
        {
            p.Plate(new SKRect(980, 380, 1042, 480), SurgeryMaterials.Chrome, 10, 4);
            p.Fill(new SKRect(1018, 398, 1042, 462), Tone.Shade, 4);
        });
        s.Apart("tablet-panel-pen-drive", p =>
        {
            // The clip begins at x = 1018, the left edge of the slot painted in the port. What the
            // pen drive has to the left of that is left out, so a new place for the slot needs a
            // new edge here.
            using var beside = p.Inside(Paths.Rect(1018, 360, 240, 140));       // its plug is in the tablet
            p.Put(Items.PenDrive with { Turn = 180 }, 1092, 466, 72, Footing.Hanging);
        });
        s.Apart("tablet-panel-awake", p =>
        {
            Page(p, new(70, 130, 150), new(40, 80, 110));
            p.Engrave("game-icons:hospital-cross", Glass.MidX, 330, 190, new(226, 250, 240), depth: 0);
            p.Engrave("game-icons:usb-key", Glass.MidX, 580, 110, new(255, 216, 120), depth: 0);
        });
        s.Apart("tablet-panel-recipe", p =>
        {
            Page(p, new(250, 250, 244), new(226, 238, 232));
            p.Fill(new SKRect(Glass.Left, Glass.Top, Glass.Right, Glass.Top + 90), SurgeryMaterials.MintEnamel.Color);
            p.Engrave("game-icons:hospital-cross", Glass.Left + 70, Glass.Top + 45, 60, new(250, 250, 244), depth: 0);
            p.Engrave("game-icons:heart-organ", Glass.Right - 70, Glass.Top + 45, 60, new(206, 66, 84), depth: 0);
        });
        s.Apart("tablet-panel-power", p =>
        {
            using (var ring = Paths.Circle(550, 760, 24))
                p.Form(ring, SurgeryMaterials.PinkEnamel, 4, 4);
            p.Engrave("game-icons:power-button", 550, 760, 28, new(255, 244, 230), depth: 0);
        });
    }

    /// <summary>
    /// Lays the lit screen under both pages. It covers all of Glass, so signs and bars must be
    /// painted after it.
    /// </summary>
    private static void Page(Painter p, SKColor top, SKColor foot)
    {
        p.Blend(Glass, top, foot);
        using var page = Paths.Box(Glass);
        p.Shining(page, 0.9f);
    }
}

/// <summary>The medicine chest, open.</summary>
internal sealed class ChestPanel : ItemPanel
{
    private static readonly ChestPanel View = new();

    public static Painting Ground { get; } = View.Background("chest-panel");
    public static Painting Drops { get; } = View.Part("chest-panel-drops", SKRectI.Create(493, 284, 221, 426));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // The lid goes down to 330 and the box starts at 320; painted second, the box hides
            // the lid's lower edge.
            p.Form("M210 330L250 80C254 60 270 50 290 50L970 50C990 50 1006 60 1010 80L1050 330Z", SurgeryMaterials.MintEnamel.Lit(-0.2f), 8, 20);
            p.Engrave("game-icons:hospital-cross", 630, 190, 150, new(226, 240, 230), depth: 0);
            p.Form(new SKRect(180, 320, 1080, 780), SurgeryMaterials.MintEnamel, 30);
            var inside = new SKRect(230, 360, 1030, 720);
            p.Shape(inside, new Material(new(206, 120, 132), Grain.Cloth), 16);
            // The hollow comes before the things in the chest, so its shade falls on the lining
            // and not on them.
            p.Hollow(inside, 50, 16);
            p.Put("adhesive-bandage", 340, 660, 170, Footing.Lying);
            p.Put("pill", 930, 650, 130, Footing.Lying);
            p.Put("thermometer", 840, 680, 230, Footing.Lying);
        });
        // The drops are kept off the back, so they can go from the chest while the plaster, the
        // pill and the thermometer stay.
        s.Apart("chest-panel-drops", p => p.Put(Items.Drops, 600, 690, 400, Footing.Lying));
    }
}

/// <summary>The tray with the empty syringe. Drops, needle, cotton wool, in this order.</summary>
internal sealed class TrayPanel : ItemPanel
{
    /// <summary>
    /// Within this class Steel means this lighter, glossier metal; Material.Steel is still the
    /// plain one it is made from.
    /// </summary>
    private static readonly Material Steel = Material.Steel.Lit(0.3f) with { Gloss = 0.9f };
    private static readonly TrayPanel View = new();

    public static Painting Ground { get; } = View.Background("tray-panel");
    public static Painting Empty { get; } = View.Part("tray-panel-empty", SKRectI.Create(433, 280, 661, 200));
    /// <summary>
    /// Full has the rectangle of Empty because both are painted by Barrel in one place and differ
    /// in the filling alone, 0 against 0.66. One can take the place of the other without a jump.
    /// </summary>
    public static Painting Full { get; } = View.Part("tray-panel-full", SKRectI.Create(433, 280, 661, 200));
    public static Painting Tip { get; } = View.Part("tray-panel-tip", SKRectI.Create(179, 349, 273, 62));
    public static Painting Cotton { get; } = View.Part("tray-panel-cotton", SKRectI.Create(856, 485, 202, 159));
    public static Painting Jab { get; } = View.Part("tray-panel-jab", SKRectI.Create(186, 276, 919, 215));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(110, 150, 1150, 720), Steel, 100, 10);
            var bed = new SKRect(160, 200, 1100, 670);
            p.Shape(bed, Steel.Lit(-0.12f) with { Gloss = 0.2f }, 70);
            p.Sink(bed, 8, 70);
            using var pad = Paths.Oval(new SKRect(860, 470, 1050, 620));
            p.Sink(pad, 5);
        });
        s.Apart("tray-panel-empty", p => Barrel(p, 0));
        s.Apart("tray-panel-full", p => Barrel(p, 0.66f));
        s.Apart("tray-panel-tip", p =>
        {
            // This must be the frame used in Barrel, or needle and syringe come apart. At scale 3
            // the point at -152 lands on 640 - 456 = 184 and the end of the hub at -64 on 448,
            // both inside the rectangle of Tip, which runs from 179 to 452.
            using var place = p.At(640, 380, 0, 3);
            p.Form("M-152 0L-138 -2.6L-84 -2.6L-84 2.6L-138 2.6Z", Steel, 0.8f, 2);
            p.Form(new SKRect(-92, -9, -64, 9), SurgeryMaterials.PinkEnamel, 3);
        });
        s.Apart("tray-panel-cotton", p => p.Put(Items.Cotton, 956, 624, 140, Footing.Lying));
        s.Apart("tray-panel-jab", p => p.Put(Items.Jab, 640, 482, 204, Footing.Lying));
    }

    private static void Barrel(Painter p, float fill)
    {
        using var place = p.At(640, 380, 0, 3);
        Instruments.Barrel(p, fill);
    }
}

/// <summary>What was in the envelope: Father, with grey hair. On the back stands where to go.</summary>
internal sealed class PhotoPanel : ItemPanel
{
    /// <summary>
    /// The paper of the photograph. Father and Back both begin with Card on this rectangle, so the
    /// outline stays put when the picture is turned over.
    /// </summary>
    private static readonly SKRect Print = new(300, 70, 960, 790);
    private static readonly PhotoPanel View = new();

    public static Painting Ground { get; } = View.Background("photo-panel");
    public static Painting Father { get; } = View.Part("photo-panel-father", SKRectI.Create(286, 61, 706, 766));
    public static Painting Back { get; } = View.Part("photo-panel-back", SKRectI.Create(286, 61, 706, 766));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Items.Envelope with { Turn = -14 }, 250, 760, 240, Footing.Lying);
        });
        s.Apart("photo-panel-father", p =>
        {
            Card(p);
            var field = Print.Shrink(40);
            // Shrinking by 40 leaves 340 to 920 and 110 to 750. Another 70 off the bottom gives
            // the broad margin there, so the image ends at 680.
            using var image = Paths.Box(new SKRect(field.Left, field.Top, field.Right, field.Bottom - 70));
            p.Blend(image, new SKPoint(900, 120), new SKPoint(340, 700), new(255, 236, 190), new(236, 180, 120), new(120, 96, 130), new(60, 52, 92));
            // The clip is set before the frame is moved and enlarged, because image is given in
            // the panel's own coordinates. The hair follows the bust in the same frame and so lies
            // on top of it.
            using (p.Inside(image))
            using (p.At(392, 142, 0, 2.4f))
            {
                p.Bust(Cast.Tavrin);
                GreyHair(p);
            }
            p.Hollow(image, 30, 0.5f);
        });
        s.Apart("photo-panel-back", p =>
        {
            Card(p);
            using var stain = Paths.Circle(820, 200, 62);
            p.Line(stain, new SKColor(170, 120, 80).Fade(0.25f), 10);
        });
    }

    /// <summary>From below the hat down to the collar, strand by strand; those at the temple are shorter.</summary>
    private static void GreyHair(Painter p)
    {
        var dice = p.Dice(Print);
        for (var i = 0; i < 46; i++)
        {
            var way = i % 23 / 22f;      // from the nape to the temple, twice: dark strands first
            // At the nape way is 0, with x = 52 and a length of 66. Halfway, at i = 11, x is 73
            // and the length 66 - 12.5 = 53.5; at the temple x is 94 and 16 is left. The dice add
            // or take up to 5. Because way is squared, the hair stays long at first and shortens
            // quickly towards the front.
            var (x, length) = (52 + way * 42, 66 - way * way * 50 + dice.Between(-5, 5));
            var top = 79 - way * 3;
            // Invariant writes a decimal point whatever the machine's language. With a decimal
            // comma the path would be read as other numbers.
            using var strand = Paths.Parse(FormattableString.Invariant($"M{x} {top}C{x - 7} {top + length * 0.4f} {x - 6 + way * 4} {top + length * 0.7f} {x + 2 - way * 6} {top + length}"));
            // Strands 0 to 22 are dark and thick, the others light and thin. As the light ones
            // come second, the dark ones show between them and give the hair depth.
            var light = i < 23 ? dice.Between(0.2f, 0.4f) : dice.Between(0.55f, 0.95f);
            p.Line(strand, new SKColor(70, 66, 92).Mix(new(226, 224, 230), light), i < 23 ? 3.6f : 1.5f);
        }
    }

    private static void Card(Painter p)
    {
        // The shadow has to come first, since the paper is painted over it; the raised edge comes
        // last, on the paper itself.
        p.Shadow(Print, 18);
        p.Shape(Print, new Material(new(246, 236, 214), Grain.Paper, 1, 0.5f), 6, depth: 0.4f);
        p.Raise(Print, 4, 6);
    }
}

/// <summary>The small album, open: two girls before the lighthouse.</summary>
internal sealed class AlbumPanel : ItemPanel
{
    /// <summary>
    /// The image without its margin. The gilt corners further down use plain numbers, the corners
    /// of this rectangle widened by 22: 308 and 952, 128 and 642. They do not follow by themselves
    /// when it changes.
    /// </summary>
    private static readonly SKRect Photo = new(330, 150, 930, 620);
    private static readonly AlbumPanel View = new();

    public static Painting Ground { get; } = View.Background("album-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Form(new SKRect(170, 60, 1090, 800), Material.Linen.Of(new(120, 172, 160)), 20);
        p.Form(new SKRect(200, 80, 1070, 780), new Material(new(64, 60, 84), Grain.Paper, 1, 0.6f), 8);
        p.Shadow(Photo.Shrink(-22), 10);
        p.Shape(Photo.Shrink(-22), new Material(new(250, 242, 224), Grain.Paper, 1, 0.4f), 3, depth: 0.3f);
        using (var image = Paths.Box(Photo))
        {
            p.Blend(Photo, new(150, 200, 236), new(226, 230, 220), new(250, 224, 180));
            // The hill runs on to 940 and 640, past the image's 930 and 620; the clip trims what
            // goes over the edge.
            using (p.Inside(image))
            {
                p.Blend(new SKRect(Photo.Left, 420, Photo.Right, 520), new(96, 150, 184), new(130, 180, 196));
                p.Form("M330 640L330 500C450 470 640 470 760 500C840 520 900 520 940 510L940 640Z", new Material(new(150, 176, 104), Grain.Stone, 1, 0.5f), 3);
                p.Lighthouse(new SKPoint(790, 500), 5.2f);
                Girl(p, 500, 604, 1.05f, new(196, 52, 50), hasPlaits: false);
                Girl(p, 640, 604, 0.98f, new(246, 206, 90), hasPlaits: true);
            }
            p.Hollow(image, 20, 0.4f);
        }
        p.Text("25 June", 630, 716, 64, new(236, 216, 170));
        foreach (var (x, y, turn) in new[] { (308f, 128f, 0f), (952, 128, 90), (952, 642, 180), (308, 642, 270) })
            using (p.At(x, y, turn))
                p.Form("M-14 -14L40 -14L-14 40Z", Material.Gilt, 2, 2);
    });

    /// <summary>A child from afar, dark against the light; her dress and ribbon keep their colour.</summary>
    private static void Girl(Painter p, float x, float foot, float scale, SKColor dress, bool hasPlaits)
    {
        // The point between her feet becomes the origin and up is minus, so her legs run from -50
        // to -4 and the middle of her face is at -158. The scale then sets how tall she is without
        // moving her feet.
        using var place = p.At(x, foot, 0, scale);
        SKColor night = new(62, 48, 70);
        foreach (var leg in new[] { -14f, 14 })
            p.Line(leg, -50, leg, -4, new SKColor(226, 176, 146), 11);
        p.Form("M-20 -130L20 -130L42 -44L-42 -44Z", new Material(dress, Grain.Cloth, 0.5f, 0.5f), 2);
        // With plaits both arms reach 44 to the side. Without them the arm on the right of the
        // picture goes out to 56 and the other to 38, so she reaches towards the girl beside her.
        p.Line(-20, -122, hasPlaits ? -44 : -38, -70, new SKColor(226, 176, 146), 10);
        p.Line(20, -122, hasPlaits ? 44 : 56, hasPlaits ? -74 : -80, new SKColor(226, 176, 146), 10);
        using (var face = Paths.Circle(0, -158, 27))
            p.Fill(face, new(232, 184, 152));
        using (var hair = Paths.Parse("M-30 -150C-36 -200 36 -200 30 -150C20 -172 -16 -176 -30 -150Z"))
            p.Fill(hair, hasPlaits ? new SKColor(214, 168, 96) : night);
        // Hair without plaits ends in a bun. With them, four circles on each side shrink from a
        // radius of 8 to 5, and the last takes the ribbon's colour.
        if (!hasPlaits)
        {
            using var bun = Paths.Circle(0, -196, 14);
            p.Fill(bun, night);
        }
        else
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 4; i++)
                    using (var plait = Paths.Circle(side * 32, -146 + i * 13, 8 - i))
                        p.Fill(plait, i == 3 ? new SKColor(250, 214, 90) : new(214, 168, 96));
        foreach (var eye in new[] { -9f, 9 })
            using (var dot = Paths.Circle(eye, -156, 2.6f))
                p.Fill(dot, night);
        using var smile = Paths.Parse("M-8 -146C-4 -140 4 -140 8 -146");
        p.Line(smile, new SKColor(170, 80, 80), 2.4f);
    }
}

/// <summary>The Little Book of Bandages, open at the knee.</summary>
internal sealed class BandageBookPanel : ItemPanel
{
    private static readonly BandageBookPanel View = new();

    public static Painting Ground { get; } = View.Background("bandage-book");
    public static Painting Page { get; } = View.Part("bandage-book-page", SKRectI.Create(66, 76, 1128, 708));
    public static Painting Cover { get; } = View.Part("bandage-book-cover", SKRectI.Create(349, 81, 578, 738));

    protected override void Arrange(Scenery s)
    {
        s.Apart("bandage-book-cover", p => p.Put(Items.Bandages, 630, 790, 700, Footing.Lying));
        s.Apart("bandage-book-page", p =>
        {
            p.Form(new SKRect(70, 80, 1190, 780), Material.Leather.Of(new(206, 88, 104)), 18);
            foreach (var page in new[] { new SKRect(100, 96, 630, 762), new SKRect(630, 96, 1160, 762) })
                p.Form(page, new Material(new(248, 240, 220), Grain.Paper, 1, 0.5f), 8);
            // The pages meet at x = 630, the middle of this strip, where the shade is deepest; it
            // fades to nothing at 570 and 690.
            using (var fold = Paths.Box(new SKRect(570, 96, 690, 762)))
                p.Blend(fold, new SKPoint(570, 0), new SKPoint(690, 0), Tone.Shade.Fade(0), Tone.Shade.Fade(0.45f), Tone.Shade.Fade(0));
            p.Engrave("game-icons:knee-bandage", 350, 400, 380, new(150, 58, 74), depth: 0);
            p.Wave(200, 500, 680, 30, 6);
            // The leg comes from Boards.BandageLinePaintings, so a change there shows here too.
            // The clip keeps it 10 away from the fold and 12 from the other edges of the page.
            using (p.Inside(new SKRect(640, 108, 1148, 750)))       // the leg goes on beyond the page
                Boards.BandageLinePaintings.Drawing(p, new SKPoint(900, 420), 150);
        });
    }
}
