/*
 * Puts a notebook on an inner panel and lets one click turn its loose page. InNotebook asks
 * NotebookPanel for two paintings, the open book and the page lying on its right half, and makes
 * the click fade the page away so that the drawing beneath comes to light. Arrange paints both:
 * Drops and ForTheBear go on the book itself, Skaters on the loose page. The drawing methods share
 * only the static colours and place everything by fixed picture coordinates, so moving one item
 * means moving its neighbours by hand.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>The page about breakfast. Nothing is cooked before it was read.</summary>
    private Step InNotebook()
    {
        var notebook = InnerPanel(2, Notebook, NotebookPanel.Ground);
        var read = StepsIn(34, notebook);
        var page = notebook.Part(NotebookPanel.PageToTurn);
        // The page is gone at 0.6, a little before the clip ends at 0.7, so the step does not
        // finish with a half-faded page.
        var turn = read.Click(page).Sounds(InterfaceSounds.PageTurn).Plays(0.7f, clip => clip.Vanish(page, 0.1f, 0.6f));
        // Tied to the start of the turn, so the words come while the page is still moving. The
        // step itself is returned, which lets the caller make other steps wait for it.
        turn.Started.Says(Line(44));
        return turn;
    }
}

/// <summary>Father draws more than he writes. On the left, what he needs one day; on the right, what the neighbour eats.</summary>
internal sealed class NotebookPanel : ItemPanel
{
    private static readonly SKColor Ink = new(58, 62, 96), Red = new(196, 58, 52);
    private static readonly Material Page = Material.Parchment.Of(new(236, 226, 200));

    /// <summary>
    /// Must stay above the two paintings: static initialisers run from top to bottom, and View
    /// would still be null if Ground or PageToTurn came first.
    /// </summary>
    private static readonly NotebookPanel View = new();
    public static Painting Ground { get; } = View.Background("fathers-notebook");
    public static Painting PageToTurn { get; } = View.Part("page-of-skaters");

    protected override void Table(Painter p) => p.Planks(Whole, Material.Oak.Lit(0.1f), 215, length: 4000);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenNotebook(new(new(40, 92, 92), Grain.Leather), Page, q =>
            {
                Drops(q);
                ForTheBear(q);
            });
            // Painted after the book, so it lies across the fold instead of under the pages.
            p.Line(Paths.Parse("M640 40C648 300 636 560 652 790C656 830 640 846 664 858"), new(236, 184, 62), 9);
        });
        // The name has to match the one PageToTurn asks for. As a part of its own the page can
        // vanish and leave ForTheBear behind, which was painted on the back at the same place.
        s.Apart("page-of-skaters", p => p.PageToTurn(Page, Skaters));
    }

    /// <summary>Three drops into one flask, and then an hour. He has underlined it twice.</summary>
    private static void Drops(Painter p)
    {
        foreach (var (i, colour) in new SKColor[] { new(226, 120, 60), new(86, 156, 206), new(126, 96, 176) }.Index())
        {
            // Gives centres at x 236, 360 and 484, with the middle drop 26 lower than its
            // neighbours.
            var (x, y) = (236f + i * 124, 150 + i % 2 * 26);
            // Invariant formatting keeps the decimal point in path data. Under a culture with
            // decimal commas, 262.5 would be written as 262,5 and read as two numbers.
            using var drop = Paths.Parse(FormattableString.Invariant($"M{x} {y - 44}C{x + 10} {y - 16} {x + 28} {y} {x + 26} {y + 20}A27 27 0 0 1 {x - 26} {y + 20}C{x - 28} {y} {x - 10} {y - 16} {x} {y - 44}Z"));
            p.Fill(drop, colour.Fade(0.55f));
            p.Line(drop, Ink, 5);
            // Each stream covers 62 percent of the way to x 360. The left one runs from 236 to
            // about 313, the right one from 484 to about 407, and the middle one falls straight,
            // so that all three lead towards the flask's neck.
            p.Line(Paths.Parse(FormattableString.Invariant($"M{x} {y + 66}C{x + (360 - x) * 0.2f} {y + 96} {x + (360 - x) * 0.5f} 268 {x + (360 - x) * 0.62f} 292")), Ink, 4);
        }
        p.PutAt(LabFurniture.Necked(new(176, 130, 150), 1, 9).Seen(0, 8), 356, 470, 6.6f, Footing.Free);
        p.PutAt(Finds.Hourglass.Seen(0, 6), 240, 668, 6, Footing.Free);
        p.Text("1 h", 414, 654, 104, Ink, by: Writing.OldHand);
        p.Line(Paths.Parse("M340 680C390 672 450 684 506 674"), Red, 7);
        p.Line(Paths.Parse("M346 700C400 694 452 704 500 696"), Red, 7);
        p.Scrawl(new SKRect(150, 726, 560, 784), Writing.OldHand, 26, Ink);
    }

    private static void ForTheBear(Painter p)
    {
        foreach (var (i, flask) in new[] { LabFinds.Milk, LabFinds.Dill, LabFinds.Berries }.Index())
        {
            p.PutAt(flask.Seen(0, 6), 736 + i * 164, 232, 6.4f, Footing.Free);
            // No plus before the first flask. The others stand halfway between two flasks: for i =
            // 1 that is 818, between 736 and 900.
            if (i > 0)
                Plus(p, 654 + i * 164, 176);
        }
        Arrow(p, 900, 262, 900, 306);
        p.PutAt(LabFinds.Pan(new(new(232, 226, 206), Grain.None)).Seen(0, 24), 800, 392, 5.4f, Footing.Free);
        Plus(p, 984, 362);
        p.PutAt(HouseFinds.Cocoa.Seen(0, 10), 1066, 412, 4.6f, Footing.Free);
        Arrow(p, 900, 424, 900, 462);
        p.Put(HouseFinds.Breakfast.Seen(0, 30), 860, 560, 84, Footing.Free);
        Arrow(p, 960, 560, 996, 584);
        // The bear is placed at y 850, below the frame's lower edge at 786, so the frame cuts him
        // off there. The using covers him alone, which leaves the word and the heart uncut.
        using (p.Inside(new SKRect(700, 560, 1150, 786)))
            p.PutAt(Animals.PolarBearEats.Seen(-8, 4), 1040, 850, 1.9f, Footing.Free);
        p.Text("mmm", 800, 700, 70, Ink, by: Writing.OldHand);
        using var heart = Paths.Parse("M800 764C770 742 756 728 760 714C766 700 790 702 800 720C810 702 834 700 840 714C844 728 830 742 800 764Z");
        p.Line(heart, Red, 6);
    }

    /// <summary>How two people skate on two ponds. What one does, the other does.</summary>
    private static void Skaters(Painter p)
    {
        // Only the upper body is multiplied by tall; hips and legs keep their size. With y = 330
        // the neck is at 239 for the small skater and at 200 for the big one, while both hips are
        // at 284.
        foreach (var (x, y, tall) in new[] { (780f, 330f, 0.7f), (1010, 330, 1) })
        {
            using var pond = Paths.Oval(Paths.Rect(x - 100, y - 10, 200, 76));
            p.Fill(pond, new SKColor(140, 190, 214).Fade(0.4f));
            p.Line(pond, Ink, 5);
            p.Ball(x, y - 150 * tall, 20, new(new(238, 196, 160), Grain.None));
            p.Line(Paths.Parse(FormattableString.Invariant($"M{x} {y - 130 * tall}L{x} {y - 46}L{x - 26} {y + 20}M{x} {y - 46}L{x + 30} {y + 6}M{x - 50} {y - 80 * tall}L{x} {y - 110 * tall}L{x + 50} {y - 124 * tall}")), Ink, 6);
            p.Line(Paths.Parse(FormattableString.Invariant($"M{x} {y - 122 * tall}L{x - 44} {y - 108 * tall}")), Red, 9);
            using var track = Paths.Oval(Paths.Rect(x - 62, y + 12, 124, 36));
            p.Line(track, new SKColor(255, 255, 255).Fade(0.8f), 3);
        }
        p.Scrawl(new SKRect(690, 470, 1110, 590), Writing.OldHand, 28, Ink);
        p.PutAt(Finds.MusicBox.Seen(-10, 14), 830, 756, 6, Footing.Free);
    }

    private static void Plus(Painter p, float x, float y)
    {
        p.Line(x - 14, y, x + 14, y, Ink, 6);
        p.Line(x, y - 14, x, y + 14, Ink, 6);
    }

    /// <summary>
    /// The two ends must differ, because a direction of length zero cannot be normalised and would
    /// turn the arrowhead into NaN.
    /// </summary>
    private static void Arrow(Painter p, float x0, float y0, float x1, float y1)
    {
        p.Line(x0, y0, x1, y1, Ink, 5);
        // Fifteen back along the shaft and fifteen to either side gives barbs at 45 degrees. An
        // arrow from (900, 262) to (900, 306) has way = (0, 15) and barbs ending at (885, 291) and
        // (915, 291).
        var way = Vector2.Normalize(new(x1 - x0, y1 - y0)) * 15;
        p.Line(Paths.Parse(FormattableString.Invariant($"M{x1 - way.X - way.Y} {y1 - way.Y + way.X}L{x1} {y1}L{x1 - way.X + way.Y} {y1 - way.Y - way.X}")), Ink, 5);
    }
}
