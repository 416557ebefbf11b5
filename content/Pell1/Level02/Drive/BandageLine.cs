/*
 * Sets up a puzzle in which a line is drawn through nine buttons, and paints it. Answer rules both
 * halves: Arrange takes from it the right segments and the two ends, and the paintings take the
 * red button, the pin and the line in the book. Buttons are numbered 0 to 8, row by row from the
 * top left. Arrange makes the nodes first, then the segments between neighbours, and last the hand
 * that starts at the first button of the answer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The lock of Oriska's telephone: nine buttons, joined as the bandage goes round the knee.</summary>
public sealed class BandageLine : SolvingDesign
{
    private const int Columns = 3;
    private const float Between = 196;

    /// <summary>
    /// Visits each button once, and each step goes to a neighbour, sideways, upright or slanting.
    /// Both must hold after a change: segments exist only between neighbours, and the search by
    /// IndexOf finds only one place for each number. It stands above Plate, whose painting reads
    /// it.
    /// </summary>
    internal static readonly int[] Answer = [7, 6, 3, 1, 2, 5, 8, 4, 0];

    internal static readonly Painting Plate = BoardPlate.Of("bandage-line-plate", Mood.Board,
        BandageLinePaintings.Plate([.. Enumerable.Range(0, Columns * Columns).Select(Dot)]));

    public DragButton Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<DragButton>();
        (Board.Reach, Board.AudioManager, Board.WinSound) = (62, Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        // A list, because the segments refer to buttons by their index in it; index and button
        // number must stay the same.
        var dots = Enumerable.Range(0, Columns * Columns).Select(i => Node($"dot {i}", Dot(i))).ToList();
        // Starting at from + 1 takes each pair once and never a button with itself. In a grid of
        // three by three this makes 20 segments, of which 8 belong to the answer.
        for (var from = 0; from < dots.Count; from++)
            for (var to = from + 1; to < dots.Count; to++)
                if (AreNeighbours(from, to))
                    Strokes.Segment(Field, dots, from, to,
                        Math.Abs(Array.IndexOf(Answer, from) - Array.IndexOf(Answer, to)) == 1);
        Board.Shine = Halo(new(630, 430), 900);
        Strokes.Hand(Board, Put("cursor", BandageLinePaintings.Cursor, Dot(Answer[0]), takesHits: true), Answer[0], Answer[^1]);
    }

    /// <summary>
    /// Compares columns and rows apart, so that the end of one row isn't joined to the start of the
    /// next: 2 and 3 differ by one, but their columns are 2 and 0.
    /// </summary>
    private static bool AreNeighbours(int one, int other) =>
        Math.Abs(one % Columns - other % Columns) <= 1 && Math.Abs(one / Columns - other / Columns) <= 1;

    /// <summary>
    /// Measures from the middle button, 4, at 630, 430. Button 7 is in column 1 and row 2, which
    /// gives 630, 626.
    /// </summary>
    private static SKPoint Dot(int number) => new(630 + (number % Columns - 1) * Between, 430 + (number / Columns - 1) * Between);
}

/// <summary>The knee of a teddy bear, with nine buttons. A bandage goes round it, from the red one to the safety pin.</summary>
internal static class BandageLinePaintings
{
    private static readonly SKColor Red = new(222, 48, 54), Bandage = new(252, 250, 240);

    private static readonly Material Plush = new(new(222, 158, 92), Grain.Cloth, 1, 1.2f), Patch = new(new(236, 120, 112), Grain.Cloth, 2);

    /// <summary>As the book shows it.</summary>
    public static void Drawing(Painter p, SKPoint middle, float between)
    {
        SKPoint Dot(int i) => new(middle.X + (i % 3 - 1) * between, middle.Y + (i / 3 - 1) * between);
        Knee(p, middle, between / 190, new(164, 108, 64));
        // The path stays open, since the bandage has two ends. It is stroked three times, from
        // wide to narrow: 40 under 33 leaves an edge of 3.5 on both sides, and the thin one marks
        // the middle.
        using (var line = Paths.Make(b => b.AddPoly([.. BandageLine.Answer.Select(Dot)], false)))
        {
            p.Line(line, new SKColor(150, 90, 96), 40);
            p.Line(line, Bandage, 33);
            p.Line(line, new SKColor(200, 180, 186).Fade(0.7f), 3);
        }
        for (var i = 0; i < 9; i++)
            using (var dot = Paths.Circle(Dot(i).X, Dot(i).Y, 17))
            {
                p.Fill(dot, i == BandageLine.Answer[0] ? Red : new(92, 66, 100));
                p.Line(dot, SKColors.White, 4);
            }
        var pin = Dot(BandageLine.Answer[^1]);
        p.Engrave("game-icons:safety-pin", pin.X - 36, pin.Y - 40, 66, new(92, 66, 100), depth: 0);
    }

    /// <summary>The screen of the telephone, as large as a close-up. The knee on it is stuffed.</summary>
    public static Action<Painter> Plate(IReadOnlyList<SKPoint> dots) => p =>
    {
        var body = Paths.Rect(230, 26, 800, 808);
        p.Shadow(body.Shrink(8), 18, 0.7f, 70);
        p.Sculpt((c, plan) =>
        {
            var screen = body.Shrink(44);
            plan.Slab(c, Makings.Glaze(new(156, 104, 176)), body, -6, 4, 4.6f);
            plan.Slab(c, Makings.Glaze(new(132, 208, 190)), screen, 0.4f, 9, 0.8f, cut: true);
            c.Ball(Plush, new(0, -25, 0), new Vector3(27, 22, 3));
            c.Ball(Plush, new(0, 26, 0), new Vector3(26.4f, 21, 3), 3);
            c.Ball(Plush, default, new Vector3(27.4f, 15, 3.4f), 3);
            // The balls reach 47 up and down, beyond the screen. Each block is 40.6 high and
            // centred 56 out, so its inner edge is at 35.7, and the plush is cut off there.
            foreach (var side in AnimalParts.Sides)
                c.Block(Plush, new(0, side * 56, 0), new(70, 40.6f, 30), 0.3f, cut: true);
            // Skin gives the points on the plush, so the crease follows its curve. The factor
            // bends it: it lies 11.3 from the middle at x = 0 and 8.1 at x = 17.
            foreach (var y in new[] { -9.4f, 9.4f })        // where it bends
                c.Bend(Plush.Lit(-0.3f), 0.34f, 0.34f, 0, [.. new[] { -17f, -8, 0, 8, 17 }.Select(x => c.Skin(new(x, y * (1.2f - MathF.Abs(x) * 0.02f), 0), Vector3.UnitZ))]);
            for (var y = -32f; y < 34; y += 4.4f)        // a teddy bear has a seam there
                c.Rod(Plush.Lit(-0.4f), 0.3f, 0.3f, 0, c.Skin(new(13, y, 0), Vector3.UnitZ), c.Skin(new(15.6f, y + 1.2f, 0), Vector3.UnitZ));
            var (shorts, sock) = (Makings.Cloth(new(70, 112, 176)), new[] { Makings.Cloth(new(244, 234, 212)), Makings.Cloth(new(214, 78, 80)) });
            c.Block(shorts, new(0, -32, 0.6f), new(64, 8, 9), 2.6f);
            c.Bend(shorts.Lit(0.14f), 1.7f, 1.7f, 0, new(-31, -28, 1), new(-16, -27, 4), new(0, -26.6f, 4.8f), new(16, -27, 4), new(31, -28, 1));
            for (var i = 0; i < 4; i++)
                c.Bend(sock[i % 2], 1.7f, 1.7f, 0, new(-27, 26.4f + i * 2.6f, 0), new(0, 27.4f + i * 2.6f, 3.8f), new(27, 26.4f + i * 2.6f, 0));
            using (c.At(0, 0, 3.2f, roll: -5))        // it has been fallen on before
            {
                c.Block(Patch, default, new(18, 15, 1.6f), 0.6f);
                foreach (var side in AnimalParts.Sides)
                {
                    c.Stitches(Makings.Glaze(Makings.Cream), 7, new(-8, side * 6.6f, 0.8f), new(8, side * 6.6f, 0.8f), 0.26f);
                    c.Stitches(Makings.Glaze(Makings.Cream), 6, new(side * 8, -6.4f, 0.8f), new(side * 8, 6.4f, 0.8f), 0.26f);
                }
            }
            for (var i = 0; i < dots.Count; i++)
                using (plan.From(c, dots[i].X, dots[i].Y, i == dots.Count / 2 ? 4 : 3))
                {
                    var enamel = Makings.Glaze(i == BandageLine.Answer[0] ? Red : new(112, 72, 156));
                    using (c.At(0, 0, 0, nod: 90))
                        c.Turned(enamel, "M0 0L3.2 0L3.2 -1.4L2.4 -0.9L0 -0.9Z", 0.3f);
                    foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                        c.Ball(enamel.Lit(-0.6f), new(x * 0.72f, y * 0.72f, 1.15f), new Vector3(0.36f, 0.36f, 0.2f));
                }
        });
    };

    public static Painting Cursor { get; } = Cutout.Piece("bandage-cursor", 180, 180, p =>
    {
        using (var ring = Paths.Circle(90, 94, 47))
            p.Line(ring, Tone.Shade.Fade(0.5f), 18);
        p.Sculpt(90, 90, (c, _) =>
        {
            // Ten short rods form the ring, starting at the top. Each covers 0.86 of its 36
            // degrees, about 31, and the gaps with the alternating shade show the windings.
            for (var i = 0; i < 10; i++)        // wound round and round
            {
                var (from, to) = (MathF.SinCos(i * MathF.Tau / 10), MathF.SinCos((i + 0.86f) * MathF.Tau / 10));
                c.Rod(new(Bandage.Lit(i % 2 * -0.06f), Grain.Cloth, 0.5f), 1, 1, 0, new(from.Sin * 4.7f, -from.Cos * 4.7f, 0), new(to.Sin * 4.7f, -to.Cos * 4.7f, 0));
            }
        });
        p.Shining(Paths.Circle(90, 90, 60), 0.6f);
        p.Later(q => q.Glow(90, 90, 88, new(255, 226, 190), 0.4f));
    });

    /// <summary>
    /// Outline, kneecap and stitches share one origin and scale, so the leg fits any spacing; at a
    /// spacing of 190 the scale is 1.
    /// </summary>
    private static void Knee(Painter p, SKPoint at, float scale, SKColor skin)
    {
        using var leg = Paths.Parse("M-150 -420C-170 -260 -176 -120 -150 0C-130 120 -130 260 -110 420L120 420"
            + "C130 280 150 130 150 0C170 -130 160 -270 150 -420Z",
            at.X, at.Y, scale);
        p.Fill(leg, skin.Fade(0.85f));
        using var cap = Paths.Parse("M-70 -40C-40 -80 40 -80 70 -40M-60 60C-30 90 30 90 60 60", at.X, at.Y, scale);
        p.Line(cap, skin.Lit(-0.3f).Fade(0.5f), 7 * scale);
        for (var y = -390; y < 400; y += 44)        // a teddy bear has a seam there
            p.Line(at.X + 104 * scale, at.Y + y * scale, at.X + 124 * scale, at.Y + (y + 14) * scale, skin.Lit(-0.4f).Fade(0.7f), 6 * scale);
    }
}
