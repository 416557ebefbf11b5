/*
 * Sets up the pattern lock of the telephone and the book that holds its clue, and paints the
 * grounds for both. PhoneLock keeps the lock's panel and its riddle in fields of the scene, then
 * builds the book panel under Bandages. A click on the book's cover does two things: it plays the
 * clip that opens the book, and it counts for the riddle as the clue "BookOpened". The two classes
 * below draw the pictures, and PhoneLock takes them from their static properties.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void PhoneLock(Thing window)
    {
        phoneScreen = InnerPanel(4, window, PhoneScreen.Ground);
        var bandage = new BandageLine();
        pattern = Riddle(3, phoneScreen, bandage, tips: 2);
        // Undoing on the board shows a line of text, while solving goes to the script, which
        // carries the story on.
        bandage.Board.Undone.Calls(Hub.ShowAlphaText, Line(78));
        pattern.Solved.Calls(script.MoblieSolving_1);
        pattern.CoveredBy(phoneScreen.Area("unknown pattern", 230, 26, 800, 808).Says(Line(13)));

        var book = InnerPanel(5, Bandages, BandageBookPanel.Ground);
        var page = book.Part(BandageBookPanel.Page).Says(Line(105)).Hidden();
        bookPage = book.Part(BandageBookPanel.Cover).Sounds(InterfaceSounds.PageTurn);
        var opens = book.Object.Add<Engine.Animator>();
        // The page fades in as the cover fades out, and its text comes at 0.4, just before the
        // clip ends at 0.5. The cover is hidden at that end.
        opens.Clip("opens", 0.5f).Vanish(bookPage).Appear(page).Hide(bookPage, at: 0.5f).At(0.4f, Hub.ShowAlphaText, Line(105));
        bookPage.Clicked.Calls(opens.Play, "opens");
        // The clue hangs on the click and not on the end of the clip. The riddle must exist by
        // now, so the book comes after it.
        pattern.Clue(bookPage.Clicked).KnownAs("BookOpened");
    }
}

/// <summary>The dark behind the window of the night bell. The lock of the telephone lies on it.</summary>
internal sealed class PhoneScreen() : CloseUp(SurgeryLight.Dawn)
{
    public static Painting Ground { get; } = new PhoneScreen().Background("phone-screen");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, new Material(new(58, 60, 98), Grain.Plaster, 1, 0.2f), depth: 0.7f);
        p.Strand("M1010 700C1120 760 1180 600 1130 460C1100 360 1180 300 1290 330", Items.Violet, 30);
        p.Hollow(Whole, 110);
    });
}

/// <summary>The Little Book of Bandages, open at the knee.</summary>
internal sealed class BandageBookPanel : ItemPanel
{
    /// <summary>
    /// Static members are set in the order of the text, so View must stand above the paintings that
    /// call it.
    /// </summary>
    private static readonly BandageBookPanel View = new();
    public static Painting Ground { get; } = View.Background("bandage-book");
    public static Painting Page { get; } = View.Part("bandage-book-page");
    public static Painting Cover { get; } = View.Part("bandage-book-cover");

    protected override void Table(Painter p) => Tables.Workbench(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("bandage-book-cover", p => p.Put(Items.Bandages, 630, 790, 700, Footing.Lying));
        s.Apart("bandage-book-page", p =>
        {
            p.Form(new SKRect(70, 80, 1190, 780), Material.Leather.Of(new(206, 88, 104)), 18);
            foreach (var page in new[] { new SKRect(100, 96, 630, 762), new SKRect(630, 96, 1160, 762) })
                p.Form(page, new Material(new(248, 240, 220), Grain.Paper, 1, 0.5f), 8);
            // The pages meet at x 630. The shade runs from nothing at 570 to its darkest there and
            // back to nothing at 690.
            using (var fold = Paths.Box(new SKRect(570, 96, 690, 762)))
                p.Blend(fold, new SKPoint(570, 0), new SKPoint(690, 0), Tone.Shade.Fade(0),
                    Tone.Shade.Fade(0.45f), Tone.Shade.Fade(0));
            p.Text("9", 365, 220, 96, new(150, 58, 74), by: Writing.OldHand);
            p.Scrawl(new SKRect(170, 270, 560, 700), Writing.OldHand, 44, DoctorsPapers.Ink);
            using (p.Inside(new SKRect(640, 108, 1148, 750)))       // the leg goes on beyond the page
                BandageLinePaintings.Drawing(p, new SKPoint(900, 420), 150);
        });
    }
}
