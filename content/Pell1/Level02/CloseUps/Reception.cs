/*
 * Paints a counter with its separate pieces, and the bare wallpaper as a second close-up. In the
 * first, View draws everything in one coordinate system: Arrange puts the steady scene on the back
 * and registers each piece through Apart, under the name that a Part property asks for. The
 * rectangle given to Part frames its piece, so it has to follow when the drawing moves. The
 * display is drawn dark in the background and again by LitBoard, with Digits shared between them,
 * and Cloth paints the sheet.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level02.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.CloseUps;

/// <summary>Under the sheet: the counter of a reception, with a cradle for a telephone, a bell that says please, and a board that calls numbers.</summary>
internal sealed class Reception() : CloseUp(SurgeryLight.Neon)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and each of
    /// these calls View.
    /// </summary>
    private static readonly Reception View = new();

    public static Painting Ground { get; } = View.Background("reception");
    public static Painting Cradle { get; } = View.Part("reception-cradle", SKRectI.Create(180, 415, 370, 226));
    public static Painting Phone { get; } = View.Part("reception-phone", SKRectI.Create(180, 258, 370, 382));
    public static Painting Question { get; } = View.Part("reception-question", SKRectI.Create(240, 240, 290, 350));
    public static Painting Bell { get; } = View.Part("reception-bell", SKRectI.Create(648, 428, 252, 238));
    public static Painting Board { get; } = View.Part("reception-board", SKRectI.Create(496, -8, 588, 416));
    /// <summary>
    /// The same rectangle as Board, since both are drawn by LitBoard and differ only in the digits.
    /// One can take the place of the other without a jump.
    /// </summary>
    public static Painting Called { get; } = View.Part("reception-called", SKRectI.Create(496, -8, 588, 416));
    public static Painting Lamp { get; } = View.Part("reception-lamp", SKRectI.Create(713, 313, 154, 154));
    public static Painting Sheet { get; } = View.Part("reception-sheet", SKRectI.Create(34, 2, 1202, 862));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
            using (var seam = Paths.Box(new SKRect(60, -20, 1200, 900)))
                p.Line(seam, Tone.Shade.Fade(0.7f), 7);
            p.Hollow(Whole, 90, strength: 0.7f);
            p.Plate(new SKRect(470, 40, 1110, 330), SurgeryMaterials.Chrome, 34, 8);
            p.Fill(new SKRect(500, 70, 1080, 300), new(34, 34, 62), 18);
            p.Hollow(new SKRect(500, 70, 1080, 300), 30, 18);
            // No number is passed, so the dull digits read "00". LitBoard later covers the same
            // rectangle, 500, 70 to 1080, 300, and must keep to it.
            Digits(p, new SKColor(96, 88, 120));
            p.Plate(new SKRect(120, 90, 390, 250), SurgeryMaterials.Cream, 14, 5);
            p.Put(Items.Ticket, 255, 226, 112, Footing.Hanging);
            // The stem overlaps the board above it, which ends at 330, and the ring below, which
            // begins at about 352. The ring is drawn afterwards and hides the lower end.
            p.Form(new SKRect(778, 326, 802, 366), SurgeryMaterials.Chrome, 3, upright: true);
            p.MetalRing(790, 390, 38, 26, SurgeryMaterials.Chrome);
            using (var bulb = Paths.Circle(790, 390, 27))
                p.Form(bulb, new Material(new(58, 112, 84), Grain.None, Gloss: 0.7f), 4);
            p.Form(new SKRect(-20, 600, 1280, 900), SurgeryMaterials.MintEnamel.Lit(-0.14f), 10);
            for (var x = 20; x < 1260; x += 120)
                p.Line(x, 690, x, 870, Tone.Shade.Fade(0.3f), 6);
            // Drawn after the front of the counter, which starts at 600, so that the top covers
            // its upper edge. The grooves begin at 690, just below this slab.
            p.Form(new SKRect(-20, 590, 1280, 680), SurgeryMaterials.CreamEnamel, 20);
            p.Form("M940 616L962 496L1128 496L1150 616Z", SurgeryMaterials.Cream, 5, 8);
            p.Text("Please", 1045, 570, 50, new(150, 50, 84));
        });
        s.Apart("reception-cradle", p =>
        {
            p.Form("M220 600L250 420L480 420L510 600Z", SurgeryMaterials.Chrome, 6, 14);
            p.Fill(new SKRect(270, 436, 460, 580), Tone.Shade.Lit(0.14f), 10);
            p.Hollow(new SKRect(270, 436, 460, 580), 20, 10);
            p.Form("M206 560L524 560L540 620L190 620Z", SurgeryMaterials.Chrome.Lit(0.05f), 6, 8);
        });
        s.Apart("reception-phone", p =>
        {
            p.Put(Items.Phone, 380, 580, 320, Footing.Hanging);
            // The front lip of the cradle again, with the same outline and material as in the
            // cradle part. Painted after the telephone, it makes the telephone stand behind the
            // lip; a change to one copy belongs in the other too.
            p.Form("M206 560L524 560L540 620L190 620Z", SurgeryMaterials.Chrome.Lit(0.05f), 6, 8);
        });
        s.Apart("reception-question", p =>
        {
            // The glass of the telephone as it stands in its cradle.
            const float Scale = 320 / 220f;
            // Carries the screen rectangle from the telephone's own drawing into this close-up.
            // Scale is about 1.45, so a length of 100 there becomes 145 here. The 320 and the 580
            // repeat the size and height at which the telephone is put down above, and the glass
            // slips off it if only one of them changes.
            var glass = SKRect.Create(351 + OriskasTelephone.Screen.Left * Scale, 580 + (OriskasTelephone.Screen.Top - 108) * Scale, OriskasTelephone.Screen.Width * Scale, OriskasTelephone.Screen.Height * Scale);
            p.Fill(glass, new(24, 60, 74), 4);
            p.Eye(glass.MidX, glass.Top + 62, 84, new(180, 255, 232));
            // Four lines that widen downwards: half the width is 18 for the first and 48 for the
            // last, each 30 below the one before. The last one is yellow.
            for (var line = 0; line < 4; line++)
                p.Line(glass.MidX - 18 - line * 10, glass.Top + 122 + line * 30, glass.MidX + 18 + line * 10, glass.Top + 122 + line * 30, line == 3 ? new SKColor(255, 216, 120) : new(120, 190, 190), 10);
            p.Later(q => q.Glow(glass.MidX, glass.MidY, 170, new(120, 240, 220), 0.35f));
        });
        s.Apart("reception-bell", p => p.Put("bellhop-bell", 760, 622, 190));
        s.Apart("reception-board", p => LitBoard(p, "00"));
        s.Apart("reception-called", p => LitBoard(p, "48"));
        s.Apart("reception-lamp", p =>
        {
            // Same centre as the unlit bulb but radius 24 instead of 27, so it lies within the
            // bulb and the ring of the background.
            using var bulb = Paths.Circle(790, 390, 24);
            p.Form(bulb, new Material(new(130, 250, 150), Grain.None, Gloss: 0.4f), 4);
            p.Shining(bulb);
            p.Later(q => q.Glow(790, 390, 90, new(120, 255, 150), 0.7f));
        });
        s.Apart("reception-sheet", Cloth);
    }

    /// <summary>One cloth over the board, the cradle, the bell and the counter: what lies under it can be guessed.</summary>
    private static void Cloth(Painter p)
    {
        using var cloth = Paths.Parse("M40 900C70 760 64 640 84 560C92 420 84 220 112 96C200 66 330 90 430 66C450 40 470 22 520 20C700 8 900 10 1070 20C1120 24 1130 60 1136 120C1150 300 1150 460 1168 590C1190 700 1180 800 1220 900Z");
        p.Shadow(cloth, 18, 0.8f);
        p.Shape(cloth, SurgeryMaterials.Cream with { Grain = Grain.Cloth });
        var (dark, light) = (new SKColor(84, 50, 104), new SKColor(255, 222, 204));
        // Clips to the cloth, so that blurred folds and bands, some of which run past its outline,
        // leave no colour beside it.
        using (p.Inside(cloth))
        {
            // One fold is a dark soft stroke and a narrower light one, moved up and to the left.
            // With width 20 the light stroke is 12 wide and lies 16 to the left and 6 higher,
            // which makes the fold look lit from that side.
            void Fold(string way, float width, float strength = 0.5f)
            {
                using var fold = Paths.Parse(way);
                p.SoftLine(fold, dark.Fade(strength), width, width * 0.5f);
                using (p.At(-width * 0.8f, -width * 0.3f))
                    p.SoftLine(fold, light.Fade(strength * 0.8f), width * 0.6f, width * 0.35f);
            }
            void Soft(float top, float bottom, SKColor color, float blur)
            {
                using var band = Paths.Box(new SKRect(0, top, 1260, bottom));
                p.SoftFill(band, color, blur);
            }
            void Bulge(string shape, SKColor color, float blur)
            {
                using var area = Paths.Parse(shape);
                p.SoftFill(area, color, blur);
            }
            // The hollow below the board, and in it the cradle and the bell.
            Bulge("M450 320C640 350 940 350 1120 320L1150 600L150 600C180 480 330 400 450 320Z", dark.Fade(0.42f), 26);
            Bulge("M232 600C240 500 250 440 280 430C340 414 410 414 466 432C496 450 506 520 530 600Z", dark.Fade(0.4f), 16);
            // Cradle and bell are each a dark shape followed by a lighter one, set 10 to 14
            // further left. What stays uncovered of the dark one becomes the shaded right side, so
            // the order matters.
            Bulge("M222 600C230 500 240 440 268 424C330 408 400 408 452 426C482 444 492 520 506 600Z", light.Fade(0.6f), 12);
            Bulge("M682 600C690 520 710 470 750 446C774 426 790 426 812 446C854 470 872 520 884 600Z", dark.Fade(0.45f), 16);
            Bulge("M668 600C676 520 696 470 734 444C756 424 772 424 792 444C832 470 846 520 854 600Z", light.Fade(0.65f), 11);
            Fold("M486 330C470 420 500 500 560 590", 11, 0.3f);
            Fold("M1092 330C1060 420 1030 500 950 590", 13, 0.3f);
            Fold("M1100 330C1106 430 1090 510 1110 590", 10, 0.3f);
            Fold("M440 90C420 180 400 260 300 400", 14, 0.22f);
            Fold("M130 120C170 230 160 380 190 560", 12, 0.22f);
            // The edge of the counter, and what hangs from it.
            Soft(592, 612, light.Fade(0.55f), 8);
            Soft(626, 670, dark.Fade(0.4f), 20);
            // Each fold starts at x on the counter's edge and drifts by 1.4 times lean on its way
            // down. The first goes from 130 to about 94, the last from 1110 to about 1146, so the
            // cloth spreads at both ends.
            foreach (var (x, lean, width) in new[] { (130f, -26f, 22f), (236, -14, 14), (322, -18, 26), (450, 4, 18), (560, -8, 28), (690, 10, 16), (786, 2, 24), (900, 16, 18), (1010, 10, 28), (1110, 26, 18) })
                Fold($"M{x} 622C{x + lean * 0.2f} 700 {x + lean} 780 {x + lean * 1.4f} 900", width);
        }
        // Comes after the clip has ended, and over the finished folds.
        p.Raise(cloth, 4);
    }

    /// <summary>
    /// Covers the dull board of the background with a lighter fill of the same size before it
    /// writes, otherwise the old digits would show around the new ones.
    /// </summary>
    private static void LitBoard(Painter p, string number)
    {
        p.Fill(new SKRect(500, 70, 1080, 300), new(44, 38, 72), 18);
        Digits(p, new SKColor(255, 214, 120), number);
        p.Later(q => q.Glow(790, 186, 330, new(255, 196, 110), 0.4f));
    }

    /// <summary>
    /// Splits the number into its first character and the rest: "48" puts 4 at 680 and 8 at 900. It
    /// expects two characters; an empty string would throw at the first slice, and a longer one
    /// would crowd the right-hand tile.
    /// </summary>
    private static void Digits(Painter p, SKColor color, string number = "00")
    {
        foreach (var (x, digit) in new[] { (680f, number[..1]), (900, number[1..]) })
        {
            p.Fill(Paths.Rect(x - 96, 90, 192, 190), new SKColor(24, 22, 44), 12);
            p.Text(digit, x, 250, 180, color);
            // Runs across the middle of the tile, which reaches from 90 to 280, and is drawn after
            // the digit so that it cuts through it.
            p.Line(x - 96, 185, x + 96, 185, Tone.Shade, 5);
        }
    }
}

/// <summary>The wallpaper around the telephone in its cradle, and around the board that calls numbers.</summary>
internal sealed class ReceptionWall() : CloseUp(SurgeryLight.Neon)
{
    /// <summary>
    /// Needs no shared instance, as only one painting is made from it. Paper and pattern size, 170,
    /// are those of the counter's background, so the two match.
    /// </summary>
    public static Painting Ground { get; } = new ReceptionWall().Background("reception-wall");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Papered(Whole, SurgeryMaterials.WaitingRoomPaper, 170);
        p.Hollow(Whole, 100);
    });
}
