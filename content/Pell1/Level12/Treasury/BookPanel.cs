/*
 * Builds the panel in which the thin book is read, and paints its cover, three double pages and
 * bookmark. TheBook wires the painted pieces to a BookAnimation: a click on the cover starts it,
 * and page corners turn the leaves through its Alpha and Queen methods. BookPanel draws a folded
 * corner just where TheBook lays a clickable one, so the two have to change together. TheBook also
 * hands two clues to chestLock, which AtChest assigns, so AtChest must run first.
 */
using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void TheBook()
    {
        var panel = InnerPanel(6, Book, BookPanel.Ground).Refuses("Pell_L12_NotOnThePages");
        var book = script.bookAnimation = panel.Object.AddChild("pages").Add<BookAnimation>();
        (book.levelManager, book.levelManager_12) = (script, Hub);
        book.anim = book.Object.Add<Animator>();

        // One index ties a page to its picture and its words, so the three arrays must keep the
        // same order and length.
        Place[] pages = [.. Enumerable.Range(0, 3).Select(page => panel.Group($"page {page}"))];
        Painting[] pictures = [BookPanel.PageOfTheBear, BookPanel.PageOfTheRecipe, BookPanel.PageOfTheMap];
        (string Text, SKRectI Place)[] words =
            [("Pell_L12_Book_0", BookPanel.Dedication), ("Pell_L12_Book_1", BookPanel.Recipe),
                ("Pell_L12_Book_2", BookPanel.Days)];
        for (var page = 0; page < pages.Length; page++)
            Words(pages[page].Part(pictures[page]), pictures[page], words[page].Text, words[page].Place, isHand: true);
        Bookmark(pages[1].Part(BookPanel.Bookmark));
        book.Pages = [.. pages.Select(page => page.Object)];
        // All pages start hidden and only the cover shows; interactionState later swaps the cover
        // for page 0.
        book.Pages.ForEach(page => page.Hide());
        for (var clip = 1; clip <= 5; clip++)
            book.anim.Clip($"{clip}", 0.5f).At(0, Sound(InterfaceSounds.PageTurn).Play);
        // Corners at 970 are on the right-hand leaf, those at 90 on the left. The middle page has
        // both, the first and last only one, since there is nothing beyond them.
        firstCorner = Corner(pages[0], 970, book.Alpha);
        secondCorner = Corner(pages[1], 970, book.Alpha);
        chestLock.Clue(firstCorner.Clicked).KnownAs("TressureSolving2Clueviewed");
        chestLock.Clue(Piece(BrassPlate).Taken).KnownAs("DotsSeen");       // whoever holds it can read it, wherever it lies
        Corner(pages[1], 90, book.Queen);
        Corner(pages[2], 90, book.Queen);
        bookCover = panel.Part(BookPanel.CoverOfTheBook).Touchable();
        bookCover.Clicked.Calls(book.EntryPlay);
        book.interactionState.Hides(bookCover).Shows(pages[0]);
    }

    /// <summary>Held up before the page, and then put into her coat, to the other four.</summary>
    private void Bookmark(Thing strip)
    {
        // The resting offset is read once, before anything moves, so that every move below is
        // measured from the same place.
        var (item, place) = (strip.Object, strip.Object.Box!.Offset);
        script.bookmark = item.Add<Animator>();
        // The strip shifts by 60, then swings to the middle and grows to 1.9 by 2.3 s: painted at
        // x 1080, it goes 450 left to 630, the fold. It stays there for 2.9 s to be read and
        // leaves between 5.2 and 6 s. Whoever changes these times must check BookmarkSeconds too.
        script.bookmark.Clip(LevelManager_12.BookmarkTaken, LevelManager_12.BookmarkSeconds).At(1, Sound(HouseSounds.Paper).Play)
            .Move(item, place + new Vector2(0, 60), 0.9f, 1.4f)
            .Move(item, place + new Vector2(-450, -200), 1.4f, 2.3f, Ease.InOutSine)
            .Scale(item, new Vector2(1.9f, 1.9f), 1.4f, 2.3f, Ease.InOutSine)
            .Move(item, place + new Vector2(-450, -1000), 5.2f, 6, Ease.InOutSine);
    }

    private static Thing Corner(Place page, int x, Action turn)
    {
        // The square runs from 970 to 1170 or from 90 to 290, and from 610 to 810 down, so it
        // covers the painted fold with a little to spare.
        var corner = page.Area($"corner at {x}", x, 610, 200, 200);
        corner.Clicked.Calls(turn);
        return corner;
    }
}

/// <summary>"The Waking Drops": a bear asleep, a recipe, a map, and a torn edge.</summary>
internal sealed class BookPanel : ItemPanel
{
    /// <summary>
    /// The two leaves meet at x 630, the fold. Corner mirrors about the same number.
    /// </summary>
    private static readonly SKRect Left = new(110, 70, 630, 790), Right = new(630, 70, 1150, 790);
    private static readonly SKColor Ink = new(84, 48, 46), Red = new(168, 52, 48);

    /// <summary>Places of the words on the three pages.</summary>
    public static readonly SKRectI Dedication = SKRectI.Create(170, 560, 400, 170), Recipe = SKRectI.Create(664, 160, 330, 480),
        Days = SKRectI.Create(280, 630, 310, 130);

    /// <summary>
    /// Must come before the paintings, whose initialisers call it. Each name given to View.Part has
    /// its partner in Arrange.
    /// </summary>
    private static readonly BookPanel View = new();
    public static Painting Ground { get; } = View.Background("book-panel");
    public static Painting PageOfTheBear { get; } = View.Part("page-of-the-bear");
    public static Painting PageOfTheRecipe { get; } = View.Part("page-of-the-recipe");
    public static Painting Bookmark { get; } = View.Part("bookmark");
    public static Painting PageOfTheMap { get; } = View.Part("page-of-the-map");
    public static Painting CoverOfTheBook { get; } = View.Part("cover-of-the-book");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("page-of-the-bear", p =>
        {
            Pages(p);
            Bear(p);
            // The spoon is drawn in its own coordinates and then moved and enlarged onto the right
            // leaf: its bowl at x 744 lands at 744 * 1.3 - 160 = 807.
            using (p.At(-160, -310, 0, 1.3f))
                Spoon(p);
            Corner(p, isRight: true);
        });
        s.Apart("page-of-the-recipe", p =>
        {
            Pages(p);
            (string Animal, int Number)[] drops =
                [("game-icons:octopus", 1), ("game-icons:egyptian-bird", 2), ("game-icons:gorilla", 3)];
            foreach (var (animal, number) in drops)
            {
                // Rows are 182 apart: 192, 374 and 556. The order of animals here is the clue for
                // the chest, so it must agree with ChestKeypad.
                var y = 10 + number * 182f;
                p.Text($"{number}", 180, y + 26, 96, Red, by: Writing.OldHand);
                ThreeFriends.Badge(p, animal, 330, y, 74);
                Honey(p, 500, y + 6, 30);
            }
            Corner(p, isRight: true);
            Corner(p, isRight: false);
        });
        s.Apart("bookmark", p => p.Put(new Prop(ThreeFriends.Strip(4)) { Relief = 0.1f, Turn = 3 }, 1080, 420, 380, Footing.Lying));
        s.Apart("page-of-the-map", p =>
        {
            // The right leaf is torn off here, so map, homes and words all have to fit on the left
            // one.
            Pages(p, isTorn: true);
            p.Fill(Paths.Parse("M150 250C190 150 330 120 440 160C560 190 600 300 580 420C560 540 420 590 300 560"
                + "C180 540 120 380 150 250Z"),
                new(206, 214, 170));
            p.Fill(Paths.Circle(366, 366, 13), Red);
            (string Animal, int Days, SKPoint At)[] homes = [("game-icons:octopus", 3, new(220, 470)),
                ("game-icons:gorilla", 5, new(240, 220)), ("game-icons:egyptian-bird", 7, new(500, 220)),
                ("game-icons:bee", 9, new(520, 480))];
            foreach (var (animal, days, at) in homes)
            {
                // One dot for each day on the way from the centre at 366, 366 to the home.
                // Dividing by days + 2 leaves the end of the way free for the badge: for the
                // octopus the dots lie at 1/5, 2/5 and 3/5, the first near 337, 387. The 2f also
                // keeps the division from being a whole-number one.
                for (var step = 1; step <= days; step++)
                    p.Fill(Paths.Circle(366 + (at.X - 366) * step / (days + 2f), 366 + (at.Y - 366) * step / (days + 2f), 5),
                        Ink);
                ThreeFriends.Badge(p, animal, at.X, at.Y, 46);
                // The number stands on the outer side of the badge, away from the dots: left of it
                // for homes left of the centre, otherwise right.
                p.Text($"{days}", at.X + (at.X < 366 ? -66 : 66), at.Y + 22, 62, Red);
            }
            Corner(p, isRight: false);
        });
        s.Apart("cover-of-the-book", p =>
        {
            // The block of pages lies 20 further right and 10 lower than the cover drawn over it,
            // so its edge looks out on those two sides.
            p.Form(new SKRect(330, 60, 960, 826), Material.Parchment, 6);
            p.Shadow(new SKRect(310, 50, 940, 816), 14);
            LibraryThings.DrawCover(p, new SKRect(310, 50, 940, 816));
        });
    }

    private static void Pages(Painter p, bool isTorn = false)
    {
        p.Form(new SKRect(90, 54, 1170, 810), new(new(176, 122, 44), Grain.Cloth), 10);
        p.Shape(Left, Material.Parchment.Of(new(244, 234, 208)), 6, depth: 0.3f);
        // Only a ragged strip, at most 82 wide, is left of a torn leaf; the board beneath shows
        // where the rest was.
        if (isTorn)
        {
            using var edge = Paths.Parse("M630 70L700 70L690 130L712 180L686 240L706 300L682 360L710 430L688 490L708 560"
                + "L684 620L704 690L690 740L700 790L630 790Z");
            p.Form(edge, Material.Parchment.Of(new(244, 234, 208)), 4, 8);
        }
        else
            p.Shape(Right, Material.Parchment.Of(new(246, 236, 212)), 6, depth: 0.3f);
        // The shade of the fold comes last, because it has to fall on both leaves.
        p.SoftLine(Paths.Parse("M630 70L630 790"), Tone.Shade.Fade(0.45f), 20, 12);
    }

    /// <summary>He tasted the honey. The bee on his nose doesn't mind.</summary>
    private static void Bear(Painter p)
    {
        var dice = p.Dice(new SKRect(1, 6, 2, 8));
        foreach (var (x, y, wide, high) in new[] { (370f, 366f, 196f, 112f), (262, 366, 92, 84) })
        {
            using var wash = Paths.Oval(new SKRect(x - wide, y - high, x + wide, y + high));
            p.SoftFill(wash, new SKColor(176, 120, 70).Fade(0.26f), 9);
            // Fur: short strokes that follow the body, close together where it is dark.
            for (var i = 0; i < 520; i++)
            {
                // The square root spreads the strokes evenly over the oval's area instead of
                // crowding them at its middle. With 0.1 as the lowest draw, far stays between
                // about 0.32 and 1.
                var (turn, far) = (dice.Between(0, MathF.Tau), MathF.Sqrt(dice.Between(0.1f, 1)));
                var (sin, cos) = MathF.SinCos(turn);
                // Two of three strokes are left out in the upper inner part, where sin is small or
                // negative because y runs downwards. The rim and the belly stay dense and dark.
                if (sin < 0.1f && far < 0.8f && i % 3 > 0)
                    continue;
                var (px, py) = (x + cos * wide * far, y + sin * high * far);
                // The invariant culture keeps the decimal point. With a decimal comma, 0.5 would
                // be written 0,5 and read as two numbers.
                p.Line(Paths.Parse(string.Create(CultureInfo.InvariantCulture, $"M{px:0.0} {py:0.0}Q{px + 8:0.0} {py + 1:0.0} {px + 11 + cos * 6:0.0} {py + 7 + sin * 5:0.0}")), Ink.Fade(0.34f + 0.4f * far), 1.8f);
            }
        }
        // The pale muzzle covers the fur beneath it, so it must follow the strokes and precede the
        // ink lines.
        p.Fill(Paths.Oval(new SKRect(214, 380, 304, 442)), new SKColor(244, 228, 196));
        foreach (var line in new[]
        {
            "M196 300C168 296 164 262 190 254C212 248 226 262 226 280", "M300 282C302 258 326 246 344 262C360 278 346 304 328 306",
            "M172 372C166 420 206 452 262 452C316 452 352 424 354 380", "M214 412C214 376 304 376 304 412C304 446 214 446 214 412",
            "M198 352C208 364 226 364 236 352", "M284 352C294 364 312 364 322 352", "M258 410L258 426C250 434 240 434 234 428M258 426C266 434 276 434 282 428",
            "M352 452C420 484 520 476 556 420C582 372 552 286 470 262C420 248 360 252 330 270", "M330 470C380 440 440 448 452 476C430 494 360 494 330 470",
        })
            p.Line(Paths.Parse(line), Ink, 4.4f);
        p.Fill(Paths.Oval(new SKRect(238, 384, 280, 408)), Ink);
        // Drawn after the nose, so that the bee sits on top of it.
        Bee(p, 262, 370);
        foreach (var (x, y, size) in new[] { (420f, 214f, 10f), (452, 176, 14), (496, 130, 19) })
            p.Line(Paths.Parse(string.Create(CultureInfo.InvariantCulture, $"M{x - size} {y}C{x - size} {y - size * 1.5f} {x + size} {y - size * 1.5f} {x + size} {y}C{x + size} {y + size} {x - size * 0.4f} {y + size} {x - size * 0.2f} {y}")), Ink.Fade(0.8f), 3);
    }

    private static void Bee(Painter p, float x, float y)
    {
        using var place = p.At(x, y, -20);
        // The factor -1 or 1 mirrors one wing into the other. It is an int, so these strings hold
        // no decimals and need no culture.
        foreach (var way in new[] { -1, 1 })
            p.Line(Paths.Parse($"M{way * 3} -6C{way * 10} -26 {way * 30} -24 {way * 24} -8C{way * 18} 0 {way * 8} -2 {way * 3} -6"), Ink, 2.4f);
        p.Fill(Paths.Oval(new SKRect(-9, -6, 9, 18)), new(222, 164, 62));
        p.Line(Paths.Oval(new SKRect(-9, -6, 9, 18)), Ink, 2.4f);
        foreach (var down in new[] { 1f, 7, 13 })
            p.Line(-8, down, 8, down, Ink, 2.6f);
    }

    /// <summary>Somebody has read it at breakfast.</summary>
    private static void Honey(Painter p, float x, float y, float size)
    {
        // Every measure is a share of size, so a stain can be made larger or smaller without
        // changing its look.
        using var stain = Paths.Oval(new SKRect(x - size, y - size * 0.8f, x + size, y + size * 0.8f));
        p.SoftFill(stain, new SKColor(220, 150, 50).Fade(0.6f), size * 0.08f);
        p.Line(stain, new SKColor(176, 104, 30).Fade(0.55f), size * 0.07f);
        p.SoftLine(Paths.Parse(string.Create(CultureInfo.InvariantCulture, $"M{x - size * 0.6f} {y - size * 0.1f}C{x - size * 0.5f} {y - size * 0.5f} {x - size * 0.1f} {y - size * 0.6f} {x + size * 0.2f} {y - size * 0.56f}")), SKColors.White.Fade(0.7f), size * 0.12f, size * 0.04f);
    }

    /// <summary>In ink, full of honey, which runs over its lip and lies in a puddle.</summary>
    private static void Spoon(Painter p)
    {
        // Colour first, ink afterwards: the outline repeats the curve of the bowl and would be
        // dulled under the honey.
        var honey = new SKColor(222, 152, 52).Fade(0.75f);
        using (var bowl = Paths.Parse("M744 470C716 500 716 560 752 574C792 586 822 540 808 502C796 470 766 452 744 470"))
            p.Fill(bowl, honey);
        using (var run = Paths.Parse("M738 566C752 576 766 580 784 576C772 588 768 600 768 640C768 690 770 712 782 726"
            + "C850 728 872 738 872 750C872 768 820 776 766 776C706 776 662 768 662 750C662 738 690 728 748 726"
            + "C758 712 760 690 760 640C760 600 752 584 738 566Z"))
            p.Fill(run, honey);
        foreach (var line in new[]
        {
            "M744 470C716 500 716 560 752 574C792 586 822 540 808 502C796 470 766 452 744 470", "M802 492C850 440 900 392 958 352", "M810 508C860 456 910 404 966 364",
            "M958 352C976 340 986 352 966 364", "M738 506C736 532 748 552 766 556",
        })
            p.Line(Paths.Parse(line), Ink, 4.2f);
        p.SoftLine(Paths.Parse("M690 746C716 738 738 738 752 738"), SKColors.White.Fade(0.7f), 5, 1.5f);
    }

    /// <summary>Bent up: here the leaf is turned.</summary>
    private static void Corner(Painter p, bool isRight)
    {
        // Scaling by -1 about x 630 turns x into 1260 - x, so the corner drawn at 1150 lands at
        // 110, the outer edge of the left leaf.
        using var way = p.In(SKMatrix.CreateScale(isRight ? 1 : -1, 1, 630, 0));
        // The triangle has the colour of the board in Pages and so seems to cut the corner off the
        // leaf. It needs the leaf drawn before it, and the bent flap after it.
        p.Fill(Paths.Polygon(new(1150, 640), new(1150, 790), new(1000, 790)), new(176, 122, 44));
        p.Form("M1150 640L1000 790C1010 730 1004 690 1016 660C1050 668 1100 656 1150 640Z", Material.Parchment.Lit(-0.1f), 4, 8);
    }
}
