/*
 * Wires up the shelf riddle of the reading room and paints the close-up it is played on.
 * AtEightBooks joins the close-up, the place for the card, the riddle board and the swinging
 * shelf, and hands the script the objects it works with. The EightBooks class draws the bare bay
 * and, as a separate picture, the card beside it. The fields books and pictureOfWhat are set here
 * and used by LemonCard, so AtEightBooks has to run first.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>Nobody may try without the card: the way to that is the best of this room.</summary>
    private Thing pictureOfWhat = null!;

    private void AtEightBooks()
    {
        var (muddled, ordered, open) = (readingRoom.Part(ReadingRoom.MuddledBacks),
            readingRoom.Part(ReadingRoom.OrderedBacks).Hidden(), readingRoom.Part(ReadingRoom.OpenShelf).Hidden());
        // Hidden until the automatic step below shows it together with the open shelf; the script
        // gets the same object as wayBehindBooks.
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
        books.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_12.EightBooksNoted);
        // A second copy of the card's picture. The one called plan belongs to the drop, this one
        // to the side hint, so either can show without the other.
        books.Manager.SolvingSideHint = wall.Part(EightBooks.CardBesideTheBooks).Hidden();
        // Behind the close-up it waits until somebody can see it.
        open.Object.Box!.MovePivot(new(0, 0.5f));
        script.shelfSwings = readingRoom.Group("hinge").Object.Add<Animator>();
        var wheel = readingRoom.Part(ReadingRoom.WheelBehindTheBooks).Hidden();
        script.wheelBehindBooks = wheel;
        // The first Scale ends at 0, so the shelf starts as a sliver of 0.02 of its width. It
        // widens from 2 to 4, and the wheel fades in from 3.4, while the shelf still moves.
        script.shelfSwings.Clip(LevelManager_12.ShelfOpens, 5).Scale(open, new Vector2(0.02f, 1), until: 0)
            .Scale(open, new Vector2(1, 1), 2, 4, Ease.InOutSine).Appear(wheel, 3.4f, 4);
        script.Booksolving = books.Manager;
        // Covers the bay that Build draws: 92 + 866 = 958 and 110 + 614 = 724. Whoever moves one
        // must move the other. LemonCard hides this area when the warm card is taken.
        pictureOfWhat = wall.Area("picture of what", 92, 110, 866, 614).Says(Line(4));
        script.wayBehindBooks = toStacks;
        (script.normalbook, script.glowbookanswer) = (muddled.Object, ordered.Object);
    }
}

/// <summary>An empty board of a shelf. Eight tall books stand on it.</summary>
internal sealed class EightBooks() : SmallSet(LibraryLight.ReadingRoom, centimetre: 10, above: 3, far: 260)
{
    private static readonly Elevation Plan = new(10);
    private static readonly Material Green = new(new(48, 104, 80), Grain.Wood, 1, 0.5f, 0.1f);

    /// <summary>
    /// Static members are set from top to bottom, so View must stand above the paintings that call
    /// on it, and Plan and Green above View.
    /// </summary>
    private static readonly EightBooks View = new();
    public static Painting Ground { get; } = View.Background("eight-books");
    public static Painting CardBesideTheBooks { get; } = View.Part("card-beside-the-books");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var (wood, bay) = (Material.Walnut.Lit(0.06f), new SKRect(92, 110, 958, 724));
        Plan.Slab(c, wood.Lit(-0.5f), new(-60, -60, 1320, 920), -24, -22, 0.2f);
        Plan.Slab(c, wood.Lit(-0.1f), new(-60, -60, 1320, 40), -20, -1, 0.8f);
        Plan.Slab(c, wood.Lit(-0.1f), new(-60, 790, 1320, 920), -20, -1, 0.8f);
        foreach (var x in new[] { -10f, 44, 958 })
            Plan.Slab(c, wood, Paths.Rect(x, -40, 50, 940), -22, 0.4f, 0.9f);
        // The boards close the bay without a gap: the upper runs from 56 to 110, where the bay
        // begins, the lower from 724, where it ends.
        foreach (var (y, high) in new[] { (56f, 54f), (bay.Bottom, 58) })
        {
            Plan.Slab(c, wood.Lit(0.08f), new(60, y, 990, y + high), -22, 1.6f, 1);
            Plan.Slab(c, wood.Lit(0.16f), new(60, y + 6, 990, y + 20), 0, 2.4f, 0.6f);
        }
        Plan.Slab(c, wood.Lit(-0.06f), new(1004, -40, 1260, 900), -20, -1.4f, 0.6f);
        Plan.Slab(c, Green.Lit(-0.2f), new(1030, 60, 1232, 800), -2, -0.2f, 1);
        Plan.Slab(c, Green, new(1052, 84, 1210, 776), -1, 0.6f, 0.8f);
        foreach (var (x, y) in new[] { (1131f, 104f), (1131, 756) })
            c.Ball(Material.Brass, Plan.At(x, y, 0.8f), new Vector3(0.8f, 0.8f, 0.5f));
    });

    /// <summary>
    /// Painted apart from the ground so that it can be hidden and shown. 1131 is the middle of the
    /// green board, (1030 + 1232) / 2.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("card-beside-the-books",
        p => p.Put(LibraryThings.WarmCard with { Turn = 4 }, 1131, 330, 134, Footing.Hanging));
}
