/*
 * Draws the two help pictures for the steam run, each through TipPage.Of with a ground line,
 * figures, arrows and red marks. Both set their paintings down through Stands, and Hands also
 * marks finger spots through Touch. Heights count downwards, so Ground minus something lies above
 * the ground line.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>The two tips for the run, as she would draw them.</summary>
internal static class RunTips
{
    private const float Ground = 372;

    public static Painting Hands { get; } = TipPage.Of("run-hands", p =>
    {
        p.Line(70, Ground, 750, Ground, TipPage.Ink, 5);
        Stands(p, RunFigures.Steps[0], 170, Ground);
        p.Arrow(250, 300, 420, 300);
        Touch(p, 480, 300);
        Stands(p, RunFigures.Jumps, 610, Ground - 76);
        p.Arrow(610, 116, 610, 84);
        Touch(p, 690, 84);
    });

    public static Painting StoneIsAStep { get; } = TipPage.Of("run-stone", p =>
    {
        p.Line(70, Ground, 620, Ground, TipPage.Ink, 5);
        p.Line(620, Ground, 620, 210, TipPage.Ink, 5);
        p.Line(620, 210, 750, 210, TipPage.Ink, 5);
        Stands(p, RunThings.Stone, 300, 140);
        p.Line(300, 30, 300, 72, TipPage.Ink, 3);
        // Two red strokes on either side of the falling stone, at x 228, 242, 358 and 372; the
        // outer pair is shorter, 90 to 126 instead of 84 to 132.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                p.Line(300 + side * (58 + i * 14), 84 + i * 6, 300 + side * (58 + i * 14), 132 - i * 6, TipPage.Red, 4);
        p.Arrow(250, 290, 200, 290);
        Stands(p, RunFigures.Stands, 150, Ground);
        Stands(p, RunThings.Stone, 520, Ground);
        Stands(p, RunFigures.Jumps, 510, Ground - 84);
        p.Arrow(560, 150, 650, 150);
    });

    /// <summary>
    /// Centres the painting on x and puts its bottom edge on foot. A painting exactly as high as
    /// RunFigures.High sinks by RunFigures.Foot more.
    /// </summary>
    private static void Stands(Painter p, Painting thing, float x, float foot) =>
        p.Copy(thing, x - thing.Width / 2f, foot - thing.Height + (thing.Height == RunFigures.High ? RunFigures.Foot : 0), 1);

    /// <summary>Where a finger lies.</summary>
    private static void Touch(Painter p, float x, float y)
    {
        foreach (var radius in new[] { 10f, 24 })
        {
            using var ring = Paths.Circle(x, y, radius);
            p.Line(ring, TipPage.Red, 5);
        }
    }
}
