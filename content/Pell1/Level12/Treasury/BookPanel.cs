using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void TheBook()
    {
        var panel = InnerPanel(6, Book, BookPanel.Ground);
        var book = script.bookAnimation = panel.Object.AddChild("pages").Add<BookAnimation>();
        (book.levelManager, book.levelManager_12) = (script, Hub);
        book.anim = book.Object.Add<Animator>();

        Place[] pages = [.. Enumerable.Range(0, 3).Select(page => panel.Group($"page {page}"))];
        Painting[] pictures = [BookPanel.PageOfTheBear, BookPanel.PageOfTheRecipe, BookPanel.PageOfTheMap];
        (string Text, SKRectI Place)[] words =
            [("Pell_L12_Book_0", BookPanel.Dedication), ("Pell_L12_Book_1", BookPanel.Recipe),
                ("Pell_L12_Book_2", BookPanel.Days)];
        for (var page = 0; page < pages.Length; page++)
            Words(pages[page].Part(pictures[page]), pictures[page], words[page].Text, words[page].Place);
        Bookmark(pages[1].Part(BookPanel.Bookmark));
        book.Pages = [.. pages.Select(page => page.Object)];
        book.Pages.ForEach(page => page.Hide());
        for (var clip = 1; clip <= 5; clip++)
            book.anim.Clip($"{clip}", 0.5f).At(0, Sound(InterfaceSounds.PageTurn).Play);
        firstCorner = Corner(pages[0], 970, book.Alpha);
        secondCorner = Corner(pages[1], 970, book.Alpha);
        Corner(pages[1], 90, book.Queen);
        Corner(pages[2], 90, book.Queen);
        bookCover = panel.Part(BookPanel.CoverOfTheBook).Touchable();
        bookCover.Clicked.Calls(book.EntryPlay);
        book.interactionState.Hides(bookCover).Shows(pages[0]);
    }

    /// <summary>Held up before the page, and then put into her coat, to the other four.</summary>
    private void Bookmark(Thing strip)
    {
        var (item, place) = (strip.Object, strip.Object.Box!.Offset);
        script.bookmark = item.Add<Animator>();
        script.bookmark.Clip("taken", LevelManager_12.BookmarkSeconds).At(1, Sound(HouseSounds.Paper).Play)
            .Move(item, place + new Vector2(0, 60), 0.9f, 1.4f)
            .Move(item, place + new Vector2(-450, -200), 1.4f, 2.3f, Ease.InOutSine)
            .Scale(item, new Vector2(1.9f, 1.9f), 1.4f, 2.3f, Ease.InOutSine)
            .Move(item, place + new Vector2(-450, -1000), 5.2f, 6, Ease.InOutSine);
    }

    private static Thing Corner(Place page, int x, Action turn)
    {
        var corner = page.Area($"corner at {x}", x, 610, 200, 200);
        corner.Clicked.Calls(turn);
        return corner;
    }
}

/// <summary>"The Waking Drops": a bear asleep, a recipe, a map, and a torn edge.</summary>
internal sealed class BookPanel : ItemPanel
{
    private static readonly SKRect Left = new(110, 70, 630, 790), Right = new(630, 70, 1150, 790);
    private static readonly SKColor Ink = new(84, 48, 46), Red = new(168, 52, 48);

    /// <summary>Places of the words on the three pages.</summary>
    public static readonly SKRectI Dedication = SKRectI.Create(170, 560, 400, 170), Recipe = SKRectI.Create(664, 160, 330, 480),
        Days = SKRectI.Create(280, 630, 310, 130);

    private static readonly BookPanel View = new();
    public static Painting Ground { get; } = View.Background("book-panel");
    public static Painting PageOfTheBear { get; } = View.Part("page-of-the-bear");
    public static Painting PageOfTheRecipe { get; } = View.Part("page-of-the-recipe");
    public static Painting Bookmark { get; } = View.Part("bookmark");
    public static Painting PageOfTheMap { get; } = View.Part("page-of-the-map");
    public static Painting CoverOfTheBook { get; } = View.Part("cover-of-the-book");

    protected override void Arrange(Scenery s)
    {
        s.Apart("page-of-the-bear", p =>
        {
            Pages(p);
            Bear(p);
            for (var i = 0; i < 3; i++)
                p.Text("z", 520 + i * 30, 190 - i * 36, 44 + i * 12, Ink.Fade(0.6f));
            p.Engrave("game-icons:drop", Right.MidX, 400, 200, new(206, 150, 60), depth: 1);
            Corner(p, isRight: true);
        });
        s.Apart("page-of-the-recipe", p =>
        {
            Pages(p);
            (string Animal, int Number)[] drops =
                [("game-icons:octopus", 1), ("game-icons:egyptian-bird", 2), ("game-icons:gorilla", 3)];
            foreach (var (animal, number) in drops)
            {
                var y = 10 + number * 182f;
                p.Text($"{number}", 180, y + 26, 90, Red);
                ThreeFriends.Badge(p, animal, 330, y, 74);
                p.Engrave("game-icons:drop", 500, y, 90, new(206, 150, 60), depth: 1);
            }
            Corner(p, isRight: true);
            Corner(p, isRight: false);
        });
        s.Apart("bookmark", p => p.Put(new Prop(DarkPhoto.Strip(4)) { Relief = 0.1f, Turn = 3 }, 1080, 420, 380, Footing.Lying));
        s.Apart("page-of-the-map", p =>
        {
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
                for (var step = 1; step <= days; step++)
                    p.Fill(Paths.Circle(366 + (at.X - 366) * step / (days + 2f), 366 + (at.Y - 366) * step / (days + 2f), 5),
                        Ink);
                ThreeFriends.Badge(p, animal, at.X, at.Y, 46);
                p.Text($"{days}", at.X + (at.X < 366 ? -66 : 66), at.Y + 22, 62, Red);
            }
            Corner(p, isRight: false);
        });
        s.Apart("cover-of-the-book", p =>
        {
            p.Form(new SKRect(330, 60, 960, 826), Material.Parchment, 6);
            p.Shadow(new SKRect(310, 50, 940, 816), 14);
            LibraryThings.DrawCover(p, new SKRect(310, 50, 940, 816));
        });
    }

    private static void Pages(Painter p, bool isTorn = false)
    {
        p.Form(new SKRect(90, 54, 1170, 810), new(new(176, 122, 44), Grain.Cloth), 10);
        p.Shape(Left, Material.Parchment.Of(new(244, 234, 208)), 6, depth: 0.3f);
        if (isTorn)
        {
            using var edge = Paths.Parse("M630 70L700 70L690 130L712 180L686 240L706 300L682 360L710 430L688 490L708 560"
                + "L684 620L704 690L690 740L700 790L630 790Z");
            p.Form(edge, Material.Parchment.Of(new(244, 234, 208)), 4, 8);
        }
        else
            p.Shape(Right, Material.Parchment.Of(new(246, 236, 212)), 6, depth: 0.3f);
        p.SoftLine(Paths.Parse("M630 70L630 790"), Tone.Shade.Fade(0.45f), 20, 12);
    }

    /// <summary>He tasted the honey. The bee on his nose doesn't mind.</summary>
    private static void Bear(Painter p)
    {
        var fur = new SKColor(140, 92, 64);
        p.Fill(Paths.Oval(new SKRect(160, 250, 560, 480)), fur);
        p.Fill(Paths.Oval(new SKRect(330, 400, 520, 484)), fur.Lit(-0.16f));
        foreach (var x in new[] { 206f, 306 })
            p.Fill(Paths.Circle(x, 300, 30), fur.Lit(-0.2f));
        p.Fill(Paths.Oval(new SKRect(170, 284, 344, 446)), fur.Lit(0.12f));
        p.Fill(Paths.Oval(new SKRect(212, 368, 302, 440)), fur.Lit(0.5f));
        p.Fill(Paths.Oval(new SKRect(236, 372, 278, 398)), Ink);
        foreach (var x in new[] { 216f, 298 })
            p.Line(Paths.Parse($"M{x - 16} 350C{x - 8} 362 {x + 8} 362 {x + 16} 350"), Ink, 7);
        p.Put("honeybee", 258, 374, 56, Footing.Free);
    }

    /// <summary>Bent up: here the leaf is turned.</summary>
    private static void Corner(Painter p, bool isRight)
    {
        using var way = p.In(SKMatrix.CreateScale(isRight ? 1 : -1, 1, 630, 0));
        p.Fill(Paths.Polygon(new(1150, 640), new(1150, 790), new(1000, 790)), new(176, 122, 44));
        p.Form("M1150 640L1000 790C1010 730 1004 690 1016 660C1050 668 1100 656 1150 640Z", Material.Parchment.Lit(-0.1f), 4, 8);
    }
}
