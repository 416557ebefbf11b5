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

    internal static readonly int[] Answer = [7, 6, 3, 1, 2, 5, 8, 4, 0];

    internal static readonly Painting Plate = BoardPlate.Of("bandage-line-plate", SurgeryLight.Dawn,
        BandageLinePaintings.Plate([.. Enumerable.Range(0, Columns * Columns).Select(Dot)]));

    public DragButton Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<DragButton>();
        (Board.Reach, Board.AudioManager, Board.WinSound) = (62, Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var dots = Enumerable.Range(0, Columns * Columns).Select(i => Node($"dot {i}", Dot(i))).ToList();
        for (var from = 0; from < dots.Count; from++)
            for (var to = from + 1; to < dots.Count; to++)
                if (AreNeighbours(from, to))
                    Strokes.Segment(Field, dots, from, to,
                        Math.Abs(Array.IndexOf(Answer, from) - Array.IndexOf(Answer, to)) == 1);
        Board.Shine = Halo(new(630, 430), 900);
        Strokes.Hand(Board, Put("cursor", BandageLinePaintings.Cursor, Dot(Answer[0]), takesHits: true), Answer[0], Answer[^1]);
    }

    private static bool AreNeighbours(int one, int other) =>
        Math.Abs(one % Columns - other % Columns) <= 1 && Math.Abs(one / Columns - other / Columns) <= 1;

    private static SKPoint Dot(int number) => new(630 + (number % Columns - 1) * Between, 430 + (number / Columns - 1) * Between);
}

/// <summary>The knee of a teddy bear, with nine buttons. A bandage goes round it, from the red one to the safety pin.</summary>
internal static class BandageLinePaintings
{
    private static readonly SKColor Red = new(208, 52, 56), Bandage = new(252, 250, 240);

    /// <summary>As the book shows it.</summary>
    public static void Drawing(Painter p, SKPoint middle, float between)
    {
        SKPoint Dot(int i) => new(middle.X + (i % 3 - 1) * between, middle.Y + (i / 3 - 1) * between);
        Knee(p, middle, between / 190, new(164, 108, 64));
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

    /// <summary>The screen of the telephone, as large as a close-up.</summary>
    public static Action<Painter> Plate(IReadOnlyList<SKPoint> dots) => p =>
    {
        var r = Paths.Rect(230, 26, 800, 808);
        p.Plate(r, new Material(new(58, 52, 78), Grain.None, Gloss: 0.3f), 80, 9);
        var screen = r.Shrink(46);
        p.Blend(screen, new(120, 196, 186), new(66, 126, 140));
        using (var glass = Paths.Box(screen))
            p.Shining(glass, 0.7f);
        using (p.Inside(screen))
            Knee(p, new(630, 430), 1.3f, new(200, 232, 214));
        p.Hollow(screen, 18, strength: 0.5f);
        for (var i = 0; i < dots.Count; i++)
            using (var dot = Paths.Circle(dots[i].X, dots[i].Y, 32))
                p.Form(dot, new Material(i == BandageLine.Answer[0] ? Red : new(92, 66, 120), Grain.None, Gloss: 0.35f), 4, 6);
    };

    public static Painting Cursor { get; } = Cutout.Piece("bandage-cursor", 180, 180, p =>
    {
        p.MetalRing(90, 90, 54, 40, new Material(Bandage, Grain.Cloth, 0.5f, 0.3f, 0.2f));
        p.Shining(Paths.Circle(90, 90, 56), 0.6f);
        p.Later(q => q.Glow(90, 90, 88, new(255, 226, 190), 0.4f));
    });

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
