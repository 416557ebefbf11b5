/*
 * Sketches the help pictures for the locks, each a small painting of where to look and where to
 * put what was found. The paintings are static fields collected once in All, and an arrow in most
 * of them leads from the clue to the lock. Faces and signs come from the same helpers as the real
 * clues, while orders and places are typed in here, so they need care when a puzzle changes.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What the level's pages of help show: two for each lock.</summary>
internal static class TipPages
{
    private const float Middle = TipPage.Width / 2f;

    private static readonly Painting Sheep = TipPage.Of("sheep", p =>
    {
        for (var i = 0; i < 3; i++)
        {
            ClinicFittings.Sheep(p, 180 + i * 210, 200, 130, i);
            Wheel(p, 190 + i * 210);
            p.Arrow(190 + i * 210, 216, 190 + i * 210, 256);
        }
    });

    private static readonly Painting Curve = TipPage.Of("sleep-curve", p =>
    {
        for (var i = 1; i <= 5; i++)
        {
            p.Line(150, 40 + i * 62, 700, 40 + i * 62, TipPage.Ink.Fade(0.3f), 3);
            p.Text($"{i}", 110, 54 + i * 62, 40, TipPage.Ink);
        }
        MoonPad.Moon(p, 1, 420, 60, 26);
        p.Ball(420, 164, 14, new(TipPage.Red, Grain.None));
        p.Arrow(400, 164, 150, 164);
    });

    private static readonly Painting Clips = TipPage.Of("clips", p =>
    {
        for (var i = 0; i < 8; i++)
        {
            // A for loop has one variable for all its rounds. The copy gives each bird its own
            // number even if the sculpting runs later.
            var note = i;
            p.Sculpt(100 + i * 94, 190, (c, _) => c.Bird(note, -90, isOpen: false));
        }
        p.Arrow(110, 330, 750, 330);
    });

    private static readonly Painting Faces = TipPage.Of("soup-faces", p =>
    {
        // The left column repeats the order of ThingPanel.Soup by hand; the row on the right goes
        // by face number.
        for (var i = 0; i < 4; i++)
            FaceKeypad.Face(p, new[] { 1, 3, 2, 0 }[i], 190, 90 + i * 92, 36);
        for (var i = 0; i < 4; i++)
            FaceKeypad.Face(p, i, 430 + i * 96, 150, 38);
        p.Arrow(240, 360, 420, 206);
    });

    private static readonly Painting Song = TipPage.Of("song", p =>
    {
        for (var i = 0; i < 4; i++)
        {
            for (var dot = 0; dot <= i; dot++)
                p.Ball(170 + i * 160 + (dot - i / 2f) * 22, 110, 8, new(TipPage.Ink, Grain.None));
            Wheel(p, 170 + i * 160);
            p.Arrow(170 + i * 160, 140, 170 + i * 160, 250);
        }
    });

    private static readonly Painting Queue = TipPage.Of("queue", p =>
    {
        // The first of the queue stands apart without a wheel. The next four get one each, so
        // Crayon.Queue needs at least five entries.
        Crayon.Draw(p, Crayon.Queue[0], 104, 130, 0.9f, TipPage.Ink, 7);
        for (var i = 0; i < 4; i++)
        {
            Crayon.Draw(p, Crayon.Queue[i + 1], 240 + i * 140, 130, 1.05f, TipPage.Ink, 7);
            Wheel(p, 240 + i * 140);
        }
    });

    private static readonly Painting Teeth =
        TipPage.Of("teeth", p => p.Put(ClinicItems.GateKey, Middle, 360, 290, Footing.Lying));

    private static readonly Painting Crossing = TipPage.Of("crossing", p =>
    {
        for (var i = 0; i < 9; i++)
            using (var cell = Paths.Box(Paths.Rect(Middle - 170 + i % 3 * 116, 52 + i / 3 * 116, 108, 108), 10))
                p.Line(cell, TipPage.Ink, 5);
        // Drawn in the third cell of the first row, where key lies in ThingPanel's Rows and
        // Columns; the arrows come in along that row and up that column.
        p.PrintedSign("key", Middle + 116, 106, 84, TipPage.Ink, new(238, 226, 196));
        p.Arrow(Middle - 280, 106, Middle + 50, 106);
        p.Arrow(Middle + 116, 430, Middle + 116, 170);
    });

    /// <summary>
    /// Places count: the first page of each pair has no picture and is null. The list must stay
    /// below the paintings, or it would be filled with nulls before they exist.
    /// </summary>
    public static IReadOnlyList<Painting?> All { get; } =
        [null, Sheep, null, Curve, null, Clips, null, Faces, null, Song, null, Queue, null, Teeth, null, Crossing];

    private static void Wheel(Painter p, float x)
    {
        using var wheel = Paths.Box(Paths.Rect(x - 40, 270, 80, 120), 10);
        p.Line(wheel, TipPage.Ink, 6);
    }
}
