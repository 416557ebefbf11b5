/*
 * Sets up the notebook as an inner panel with a star lock, and paints its cover and its open page.
 * Two areas share one place on the cover: lockPlate, which only speaks, and plate, which stays
 * hidden until the star chart shows it and then leads to the StarLine board. An automatic step
 * brings up the page and hides both. The small lock on the cover is a copy of StarLine.Plate, so
 * it follows that board.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Behind its dots is the number of the steel door.</summary>
    private void OpenNotebook()
    {
        var book = InnerPanel(4, Notebook, NotebookPanel.Ground);
        var steps = StepsIn(7, book);
        var lockPlate = book.Area("unknown way", 300, 150, 660, 560).Says("Pell_L1_Inter_22");
        var plate = book.Area("dots", 300, 150, 660, 560).Hidden();
        var page = book.Part(NotebookPanel.Page).Hidden();
        // Both areas are hidden along with the page's arrival, or they would still lie over it.
        steps.Automatic().Sounds(InterfaceSounds.PageTurn)
            .Plays(0.7f, clip => clip.Appear(page))
            .Hides(plate, lockPlate);

        // The parameter is named dots there, but it receives this hidden area and not the field
        // dots, which is set only below.
        AtStarChart(plate);
        script.textChanger = lockPlate.Words;

        dots = InnerPanel(5, plate, BenchTop.Ground);
        starLine = Lock(5, dots, new StarLine(), script.BG4InnerSolvingHaCompleted, tips: 7);
        starLine.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.StarLineNoted);
        starLine.Says(starLine.Manager.OnSolvingOpened, "Pell_L1_OneStroke");
        // Script and rules share the manager of this one lock, so it must be made before they are
        // given it.
        script.BG4PatternOneSolving = rules.BG4patternSolving1 = starLine.Manager;
    }
}

/// <summary>The notebook, shut by the star lock on its cover.</summary>
internal sealed class NotebookPanel : OnTheBench
{
    private static readonly SKColor Ink = new(66, 44, 52);

    private static readonly NotebookPanel View = new();
    public static Painting Ground { get; } = View.Background("notebook-panel");
    /// <summary>The open page: four clocks at six, two, nine and four.</summary>
    public static Painting Page { get; } = View.Part("notebook-panel-page");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // At 0.32 the lock becomes a square of 700 * 0.32 = 224 around (630, 586).
            const float centimetre = 29, small = 0.32f, lockY = 586;
            p.PutAt(HouseFinds.Notebook.Seen(0, 0), 630, 780, centimetre, Footing.Lying);
            var sky = new SKRect(630 - 350 * small, lockY - 350 * small, 630 + 350 * small, lockY + 350 * small);
            p.Shadow(sky, 8, radius: 12);
            // The copy is shifted so that the plate's middle star, at (630, 430), falls on the
            // centre of the square. Whatever lies more than 350 from it on the plate, across or
            // down, is clipped.
            using (p.Inside(sky))
                p.Copy(StarLine.Plate, sky.MidX - 630 * small, sky.MidY - 430 * small, small);
        });
        s.Apart("notebook-panel-page", p =>
        {
            var book = new SKRect(90, 90, 1170, 770);
            p.Shadow(book, 26, 0.8f, 14);
            p.Form(book, Material.Leather, 14);
            // The second value is 1 for the left page and -1 for the right; it turns sheet edges
            // and fold shadow the right way round.
            foreach (var (page, way) in new[] { (new SKRect(114, 108, 630, 750), 1), (new SKRect(630, 108, 1146, 750), -1) })
            {
                // Counts down so that the top sheet is painted last. Lower sheets are darker and
                // stick out at the outer edge by 4 each: on the left, sheet 3 begins at 114 - 12 =
                // 102.
                for (var i = 3; i >= 0; i--)
                    p.Form(new SKRect(page.Left - (way > 0 ? i * 4 : 0), page.Top + i,
                        page.Right + (way < 0 ? i * 4 : 0), page.Bottom + i * 2),
                        Material.Parchment.Lit(i * -0.05f), 5);
                using var fold =
                    Paths.Make(b => b.AddRect(new SKRect(way > 0 ? 560 : 630, page.Top, way > 0 ? 630 : 700, page.Bottom)));
                // The shadow deepens towards the spine at x 630 from both sides, over a strip 70
                // wide.
                using (p.Inside(fold))
                    p.Blend(fold, new SKPoint(way > 0 ? 560 : 700, 0), new SKPoint(630, 0),
                        Tone.Shade.Fade(0), Tone.Shade.Fade(0.5f));
            }
            // Read from left to right. The centres fall on 248, 502, 756 and 1010, which puts two
            // clocks on each page.
            float[] hours = [6, 2, 9, 4];
            for (var i = 0; i < hours.Length; i++)
                Sketch(p, 248 + i * 254, 390, hours[i]);
            p.Swallow(1070, 690, 70, Ink.Fade(0.8f), depth: 0);
        });
    }

    /// <summary>A clock, drawn with a pen.</summary>
    private static void Sketch(Painter p, float x, float y, float hour)
    {
        foreach (var (radius, width) in new[] { (100f, 5f), (92, 2) })
            using (var rim = Paths.Circle(x + radius * 0.01f, y, radius))
                p.Line(rim, Ink, width);
        // Twelve marks, 30 degrees apart; those at 12, 3, 6 and 9 are 20 long and thicker, the
        // others 10.
        for (var i = 0; i < 12; i++)
            using (p.At(x, y, i * 30))
                p.Line(0, -82, 0, i % 3 == 0 ? -62 : -72, Ink, i % 3 == 0 ? 5 : 3);
        // The hand is drawn pointing up and then turned by 30 degrees an hour, so 9 gives 270.
        using (p.At(x, y, hour * 30))
            p.Form("M-4 8L-5 -30L-10 -30L0 -52L10 -30L5 -30L4 8Z", new Material(Ink, Grain.None), 0);
        // The long hand stays on twelve, so only full hours can be shown.
        p.Line(x, y + 10, x, y - 70, Ink, 4);
        using (var pin = Paths.Circle(x, y, 7))
            p.Fill(pin, Ink);
        using var shelf = Paths.Parse("M-70 0C-30 6 30 -4 74 2", x, y + 136);
        p.Line(shelf, Ink.Fade(0.6f), 3);
    }
}
