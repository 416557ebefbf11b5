using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtEightBooks()
    {
        var (muddled, ordered, open) = (readingRoom.Part(ReadingRoom.MuddledBacks),
            readingRoom.Part(ReadingRoom.OrderedBacks).Hidden(), readingRoom.Part(ReadingRoom.OpenShelf).Hidden());
        toStacks = LeadsOn(readingRoom.Way("into the stacks", stacks, 1384, 236, 240, 540), 0).Hidden();
        var wall = ZoomShot(5, readingRoom.Area("eight tall books", 1384, 300, 316, 346), EightBooks.Ground);
        wall.Area("board beside the books", 1026, 60, 210, 740).Says("Pell_L12_Board");
        var plan = wall.Part(EightBooks.CardBesideTheBooks).Says("Pell_L12_Pinned").Hidden();
        StepsIn(36, wall).Drop(WarmCard, EightBooks.CardBesideTheBooks).Sounds(HouseSounds.Paper)
            .Plays(0.6f, clip => clip.Appear(plan, until: 0.3f)).Started.Says("Pell_L12_Pinned");
        StepsIn(8, wall).Automatic().Sounds(HouseSounds.DoorOpen).Hides(wall).Shows(toStacks, open).ThenCloses(1)
            .Started.Calls(script.ShowTaskOneCompleted);
        books = Riddle(1, wall, new BookBoard(), tips: 0);
        books.Opened.Says("Pell_L12_How_Books");
        books.Solved.Calls(script.Onbooksolvingcompleted);
        books.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "Bg1SidehintHasViewd");
        books.Manager.SolvingSideHint = wall.Part(EightBooks.CardBesideTheBooks).Hidden();
        // Behind the close-up it waits until somebody can see it.
        open.Object.Box!.MovePivot(new(0, 0.5f));
        script.shelfSwings = readingRoom.Group("hinge").Object.Add<Animator>();
        var wheel = readingRoom.Part(ReadingRoom.WheelBehindTheBooks).Hidden();
        script.wheelBehindBooks = wheel;
        script.shelfSwings.Clip("opens", 5).Scale(open, new Vector2(0.02f, 1), until: 0)
            .Scale(open, new Vector2(1, 1), 2, 4, Ease.InOutSine).Appear(wheel, 3.4f, 4);
        script.Booksolving = books.Manager;
        script.bookbtn = books.CoveredBy(wall.Area("picture of what", 92, 110, 866, 614).Says(Line(4)));
        (script.normalbook, script.glowbookanswer) = (muddled.Object, ordered.Object);
    }
}

/// <summary>An empty board of a shelf. Eight tall books stand on it.</summary>
internal sealed class EightBooks() : CloseUp(LibraryLight.ReadingRoom)
{
    private static readonly EightBooks View = new();
    public static Painting Ground { get; } = View.Background("eight-books");
    public static Painting CardBesideTheBooks { get; } = View.Part("card-beside-the-books");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(Shelf);
        s.Apart("card-beside-the-books", p => p.Put(LibraryThings.WarmCard with { Turn = 4 }, 1131, 330, 134, Footing.Hanging));
    }

    private static void Shelf(Painter p)
    {
        p.Shape(Whole, Material.Walnut.Lit(-0.1f), upright: true);
        var bay = new SKRect(92, 110, 958, 724);
        p.Blend(bay, new(24, 16, 30), new(70, 44, 40));
        p.Hollow(bay, 40);
        p.Moulding(new SKRect(70, 60, 980, 112), Material.Walnut.Lit(0.16f));
        p.Moulding(new SKRect(70, 722, 980, 780), Material.Walnut.Lit(0.16f));
        foreach (var x in new[] { 44f, 958 })
            p.Form(Paths.Rect(x, 40, 48, 800), Material.Walnut.Lit(0.08f), 6, upright: true);
        p.Panel(new SKRect(1026, 60, 1236, 800), LibraryLight.Green.Lit(-0.1f), 12, upright: true);
    }
}
