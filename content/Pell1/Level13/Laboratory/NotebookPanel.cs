/*
 * Shows the notebook from near: a left page that stays, and a right page that turns once to
 * uncover five pictures. InNotebook makes the panel, lays the pancake letter on the loose page and
 * lets a click swap that page for the drawings beneath. NotebookPanel paints the parts:
 * WhatWakesWhat for the left page, Morning for the pictures, Explosion for the loose page. The
 * left page takes its rows from Senses.All, so the order of the senses decides what stands beside
 * what.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InNotebook()
    {
        var notes = InnerPanel(0, Notebook, NotebookPanel.Ground);
        var turn = StepsIn(17, notes);
        var drawings = notes.Part(NotebookPanel.HowInspectorWakesUp).Hidden();
        var page = notes.Part(NotebookPanel.PageToTurn);
        Letter(page, "Pell_L13_Pancakes", by: TextStyles.YoungHand.At(38), width: 440, y: 196);
        // The drawings come up by 0.4 while the page fades from 0.1 to 0.5, so the right side is
        // not bare in between.
        turn.Click(page).Sounds(InterfaceSounds.PageTurn).Plays(0.6f, clip => clip.Appear(drawings, until: 0.4f).Vanish(page, 0.1f, 0.5f));
    }
}

/// <summary>Dorric's notes: what wakes which sense, and how Inspector does it every morning, at noon.</summary>
internal sealed class NotebookPanel : BenchPanel
{
    private static readonly SKColor Ink = new(52, 62, 92), Red = new(206, 40, 52);
    private static readonly Material Page = Material.Parchment.Of(new(238, 228, 200));

    private static readonly NotebookPanel View = new();
    public static Painting Ground { get; } = View.Background("notebook-panel");
    public static Painting HowInspectorWakesUp { get; } = View.Part("how-inspector-wakes-up");
    public static Painting PageToTurn { get; } = View.Part("page-to-turn");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.OpenNotebook(new(LabThings.Petrol, Grain.Leather), Page, WhatWakesWhat));
        s.Apart("how-inspector-wakes-up", p => p.RightPage(Page.Lit(0.02f), Morning));
        s.Apart("page-to-turn", p => p.PageToTurn(Page, Explosion));
    }

    /// <summary>Five signs, beside each what wakes it, and a rod. What tickles must not be stirred.</summary>
    private static void WhatWakesWhat(Painter p)
    {
        // Matched to Senses.All by index, so the order must be that of the enum: salts for Nose,
        // soda and vinegar for Hand, powder for Eye, chillies for Tongue, the cock for Ear. A
        // sixth sense would need a sixth entry, or the loop runs past the end.
        Sculpture[] wakes = [LabThings.WarmSalts, SodaAndVinegar, LabThings.GlowPowder, LabThings.Chillies, WeatherCock];
        foreach (var (i, sense) in Senses.All.Index())
        {
            // Rows stand 146 apart, at y 138, 284, 430, 576 and 722.
            var y = 138 + i * 146f;
            p.PutAt(new Sculpture(c => c.Badge(sense, default, 10)).Seen(), 166, y, 5.2f, Footing.Lying);
            Arrow(p, 236, 290, y);
            p.Put(wakes[i].Seen(0, 6), 356, y + 54, 108, Footing.Free);
            p.Line(476, y + 44, 528, y - 36, new(96, 150, 164), 9);
            p.Ball(530, y - 40, 11, Makings.Glaze(LabThings.Raspberry));
            p.Line(430, y, 454, y, Ink, 5);
            p.Line(442, y - 12, 442, y + 12, Ink, 5);
            // Only the row of the hand goes on, to have its rod crossed out in red. Its y is 284,
            // so the strokes start at 234 and 238.
            if (sense != Sense.Hand)
                continue;
            p.Line(Paths.Parse($"M448 {y - 50}C480 {y - 14} 520 {y + 20} 560 {y + 48}"), Red, 9);
            p.Line(Paths.Parse($"M562 {y - 46}C520 {y - 8} 490 {y + 16} 450 {y + 52}"), Red, 9);
        }
    }

    /// <summary>
    /// Set after View and the paintings, as static initialisers run from top to bottom; the drawing
    /// that reads it has to come later than that.
    /// </summary>
    private static Sculpture SodaAndVinegar { get; } = new(c =>
    {
        using (c.At(-5, 0, 0))
            c.Put(LabThings.Soda);
        using (c.At(6, 0, 2))
            c.Put(LabThings.Vinegar);
    });

    private static Sculpture WeatherCock { get; } = new(c => c.Cockerel(default, 8));

    /// <summary>Five pictures, stuck in, and a red pencil that was very sure.</summary>
    private static void Morning(Painter p)
    {
        (float X, float Y, float Turn, SKRect[] Look)[] pictures =
        [
            (768, 180, -4, [new(-50, -18, 24, 48)]), (1032, 190, 3, [new(-106, -42, -34, 46), new(-16, -68, 62, 14)]), (766, 430, 3, [new(54, -104, 120, -34)]),
            (1034, 442, -3, [new(-38, 12, 38, 84)]), (900, 684, 2, [new(-50, -34, 42, 24)]),
        ];
        // Four strokes lead from picture to picture in the order of the numbers. They are drawn
        // first, so that the papers cover any end that reaches under them.
        foreach (var way in new[] { "M888 178L916 180", "M1000 304C960 330 880 322 820 332", "M886 434L916 436", "M1016 560C1010 586 1006 600 996 618" })
            p.Line(Paths.Parse(way), Ink, 5);
        foreach (var (i, (x, y, turn, look)) in pictures.Index())
            using (p.At(x, y, turn))
            {
                p.Form(new SKRect(-122, -114, 122, 112), Material.Parchment.Of(new(230, 226, 216)), 4);
                using (p.Inside(new SKRect(-110, -102, 110, 80)))
                {
                    p.Blend(new SKRect(-110, -102, 110, 80), new(124, 172, 170), new(196, 200, 172));
                    p.PutAt(Animals.InspectorInHisSock(i + 1).Seen(16, 8), 46, 70, 4.8f, Footing.Free);
                    if (i == 0)
                        p.PutAt(LabThings.Popcorn.Seen(0, 8), -52, 108, 4.4f, Footing.Free);
                }
                p.Text($"{i + 1}", 92, 106, 34, Ink, by: Writing.OldHand);
                // The ovals are measured from the middle of their own picture and turn with it.
                // They are drawn after the clipped part has closed, so they may cross the frame:
                // that of the third picture reaches 120 to the right, where the frame ends at 110.
                foreach (var place in look)
                    using (var round = Paths.Oval(place))
                        p.Line(round, Red, 5);
                // The strip of tape comes last and lies half on the paper, whose upper edge is at
                // -114: 12 above it and 12 below.
                p.Form(new SKRect(-34, -126, 34, -102), new(new(226, 200, 120, 200), Grain.Paper), 2);
            }
    }

    private static void Arrow(Painter p, float from, float to, float y)
    {
        // Invariant formatting keeps a decimal comma out of the path text. The head is set 16 to
        // the left of the tip, so an arrow must run from left to right.
        p.Line(Paths.Parse(FormattableString.Invariant($"M{from} {y}C{from + 16} {y - 6} {to - 16} {y + 5} {to} {y}")), Ink, 5);
        p.Line(Paths.Parse(FormattableString.Invariant($"M{to - 16} {y - 12}L{to} {y}L{to - 16} {y + 12}")), Ink, 5);
    }

    /// <summary>A recipe for pancakes, as far as it went.</summary>
    private static void Explosion(Painter p)
    {
        // The blurred soot goes down first, with its middle at 890, 495, so that it spreads out
        // from behind the two jagged shapes set at 890, 496.
        p.SoftFill(Paths.Oval(new SKRect(740, 350, 1040, 640)), LabThings.Soot.Color.Fade(0.5f), 30);
        using (p.At(890, 496, 8))
        {
            p.Form(Makings.Cog(13, 96, 150, 0.12f), LabThings.Soot, 3);
            p.Form(Makings.Cog(13, 70, 112, 0.12f), new(new(62, 34, 72), Grain.Cloth), 2);
        }
    }
}
