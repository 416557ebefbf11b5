/*
 * Paints a stormy sky, a flash of lightning and four separate rows of waves, which the deck stacks
 * and sways. Furnish makes the sky from back to front and keeps the lightning apart, so that it
 * can be shown for a moment. Rows cuts out each wave through Row and Wave, and Crests gives the
 * edge that cloth, foam and stitches share. Scatter comes from remainders and not from chance, so
 * each painting comes out the same.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A night of storm, made for a puppet stage: rows of felt that rise and fall against each other.</summary>
internal sealed class StormSea : OpenAir
{
    /// <summary>A row is wider than the picture, for it moves.</summary>
    private const int Wide = 2160, High = 420;

    private static readonly StormSea View = new();
    public static Painting Ground { get; } = View.Background("storm");
    public static Painting Lightning { get; } = View.Part("lightning");

    /// <summary>
    /// From the farthest to the nearest. The deck sets them at x -120 and sways the last by 88, so
    /// its left edge gets no further in than -32.
    /// </summary>
    public static IReadOnlyList<Painting> Rows { get; } = [.. Enumerable.Range(0, 4).Select(Row)];

    /// <summary>
    /// An initializer of the derived class, so it is set before the base constructor runs.
    /// </summary>
    protected override Finish Finish { get; } = new(new SKColor(14, 18, 62), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(220, 224, 240), new(210, 214, 236));
        s.OnBack(p =>
        {
            p.Blend(Whole, new(18, 22, 50), new(34, 42, 82), new(74, 88, 132), new(40, 54, 92));
            Lit(p, Whole);
            for (var row = 0; row < 4; row++)
            {
                // The moon comes after three rows of cloud and before the highest one, and so lies
                // over the former and under the latter.
                if (row == 3)          // a hole in the clouds, and the moon has found it
                {
                    p.Glow(1570, 176, 420, new(120, 196, 226), 0.55f);
                    p.Moon(1570, 176, 46, new(110, 170, 200));
                    Cloud(p, 1650, 222, 300, new(52, 72, 112));
                    p.Later(q => q.Glow(1570, 190, 620, new(90, 160, 200), 0.16f));
                }
                // The remainder is taken before the multiplication: rows are shifted by 0, 0.37,
                // 0.74 and 0.11 of 480, so clouds don't stand in columns. Each row is 100 higher
                // and darker than the last.
                for (var i = 0; i < 5; i++)
                    Cloud(p, (i + row * 0.37f % 1) * 480 - 120, 330 - row * 100 + i * 37 % 40, 620 + i * 53 % 160, new SKColor(60, 80, 120).Lit(-0.16f * row));
            }
        });
        s.Apart("lightning", p => p.Later(q =>
        {
            q.Fill(Whole, new SKColor(150, 176, 240).Fade(0.22f), 0);
            q.Glow(1560, 330, 520, new(206, 220, 255), 0.85f);
            q.Glow(1500, 380, 210, new(240, 246, 255), 0.9f);
            // Made inside the action itself, so that the path isn't disposed of before the action
            // draws it.
            using var bolt = Paths.Parse("M1560 210L1512 300L1546 304L1494 386L1532 390L1470 500L1506 418L1466 414L1512 330L1478 326L1528 212Z");
            q.Fill(bolt, new SKColor(250, 252, 255));
        }));
    }

    /// <summary>Of wadding: its balls are round by their light alone.</summary>
    private static void Cloud(Painter p, float x, float y, float wide, SKColor colour)
    {
        // Seven balls, with i from -3 to 3. Adding 3 keeps the remainder from going negative, and
        // makes -2, 0 and 2 larger. The middle one gets 0.19 of wide, the outer ones 0.088, so the
        // cloud reaches 0.42 + 0.088 = 0.508 of wide to each side.
        SKRect[] balls = [.. Enumerable.Range(-3, 7).Select(i =>
        {
            var (at, size) = (x + i * wide * 0.14f, wide * (0.16f - MathF.Abs(i) * 0.024f + (i + 3) % 2 * 0.03f));
            return new SKRect(at - size, y - size * 0.8f, at + size, y + size * 0.6f);
        })];
        using var cloud = Paths.Make(b =>
        {
            foreach (var ball in balls)
                b.AddOval(ball);
        });
        // Melts the balls into one outline, which the shadow, the colours and the clip below all
        // use.
        using var whole = cloud.Simplify();
        p.SoftFill(whole, new SKColor(8, 12, 38).Fade(0.55f), wide * 0.035f);
        p.Blend(whole, new(0, y - wide * 0.14f), new(0, y + wide * 0.11f), colour.Lit(0.1f), colour, colour.Lit(-0.3f));
        // The clip keeps the soft light and shade of each ball from spilling over the cloud's
        // edge.
        using (p.Inside(whole))
            foreach (var ball in balls)
            {
                p.SoftFill(Paths.Oval(SKRect.Create(ball.Left + ball.Width * 0.7f, ball.Top + ball.Height * 0.3f, ball.Width * 0.34f, ball.Height * 0.7f)), colour.Lit(-0.4f).Fade(0.4f), ball.Width * 0.1f);
                p.SoftFill(Paths.Oval(SKRect.Create(ball.Left + ball.Width * 0.16f, ball.Top + ball.Height * 0.04f, ball.Width * 0.56f, ball.Height * 0.4f)), colour.Lit(0.34f).Fade(0.5f), ball.Width * 0.1f);
            }
    }

    /// <summary>
    /// Nearer rows are darker: the light goes 0.16, 0.07, -0.02, -0.11.
    /// </summary>
    private static Painting Row(int row) => Cutout.Of($"storm-row-{row}", Wide, High, p => Wave(p, row, new SKColor(54, 126, 156).Lit(0.16f - row * 0.09f)), brightness: 1);

    /// <param name="row">The higher, the nearer and larger.</param>
    public static void Wave(Painter p, int row, SKColor felt)
    {
        // An open line for foam and stitches. The cloth needs a closed shape, but both come from
        // Crests with the same row, so the foam lies on the cloth's edge.
        using var crest = Paths.Make(b => Crests(b, row));
        using var cloth = Swell(row);
        p.Form(cloth, new Material(felt, Grain.Cloth, 1.4f), 5 + row, 8);
        using var foam = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 9 + row * 2, Color = new(196, 212, 228), StrokeCap = SKStrokeCap.Round };
        p.Canvas.DrawPath(crest, foam);
        using var thread = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3, Color = felt.Lit(0.5f).Fade(0.7f), StrokeCap = SKStrokeCap.Round, PathEffect = SKPathEffect.CreateDash([16, 13], 0) };
        // The same crest three times, moved by (-14, 42), (-28, 68) and (-42, 94). It runs far
        // past the right edge, so the shift leaves no gap there.
        for (var line = 1; line < 4; line++)
            using (p.At(line * -14, 16 + line * 26))
                p.Canvas.DrawPath(crest, thread);
    }

    /// <summary>
    /// The crest closed far below and beside the picture, where its straight edges aren't seen. The
    /// caller must dispose of the path.
    /// </summary>
    public static SKPath Swell(int row) => Paths.Make(b =>
    {
        Crests(b, row);
        b.LineTo(Wide + 500, 900);
        b.LineTo(-600, 900);
        b.Close();
    });

    /// <summary>Each leans over a little, as if it would break.</summary>
    private static void Crests(SKPathBuilder b, int row)
    {
        // From row 0 to row 3 a wave grows from 250 to 430 long and from 44 to 92 high.
        var (wave, high) = (250 + row * 60, 44 + row * 16);
        // Row 1 starts at -600 + 0.37 * 310 = -485.3, so the crests of neighbouring rows don't
        // line up.
        var x = -600 + row * 0.37f % 1 * wave;
        b.MoveTo(x, 30 + high);
        for (; x < Wide + 400; x += wave)
        {
            // Up from the trough at 30 + high to the top at 30 within 0.66 of a wave. The next
            // curve falls within the other 0.34, and this makes the wave lean.
            b.CubicTo(x + wave * 0.34f, 30 + high * 1.06f, x + wave * 0.5f, 30 + high * 0.1f, x + wave * 0.66f, 30);
            b.CubicTo(x + wave * 0.7f, 30 + high * 0.44f, x + wave * 0.8f, 30 + high, x + wave, 30 + high);
        }
    }
}
