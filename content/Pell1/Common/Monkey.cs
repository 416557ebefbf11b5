using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Where the monkey looks.</summary>
internal enum Gaze { Ahead, Up, Down, Aside }

/// <summary>
/// Button, the small brown monkey with a pale face and a tail like a question mark. Once he has his name he wears a coat button
/// on a thread round his neck.
/// </summary>
internal static class Monkey
{
    /// <summary>His tail, as if he still waited for an answer.</summary>
    private const string Question =
        "M34 -14C66 0 96 -14 98 -48C99 -72 96 -86 106 -104C122 -126 140 -140 136 -168C130 -202 88 -206 78 -172";

    private static readonly SKColor Coat = new(150, 92, 56), Pale = new(246, 218, 182), Skin = new(206, 146, 116);
    /// <summary>What buttons are made of.</summary>
    private static readonly Material Horn = new(new(178, 48, 54), Grain.None, Gloss: 0.4f);

    /// <summary>Sits, about 250 high and 210 wide.</summary>
    /// <param name="inArms">What he hugs, painted about (0, 0) and some 70 wide.</param>
    public static Figure Sitting(bool hasButton = true, Gaze gaze = Gaze.Ahead, Action<Painter>? inArms = null) =>
        new(new SKRect(-74, -262, 148, 2), p =>
    {
        p.Behind();
        p.Arm("M-48 -126C-66 -104 -66 -74 -50 -58L-26 -50", 19);
        if (inArms is not null)
            using (p.At(0, -78))
                inArms(p);
        p.Arm("M48 -126C68 -104 66 -76 48 -62L16 -56", 19);
        p.Hand(-20, -50, 20);
        p.Hand(12, -56, 160);
        p.Head(0, -168, -4, gaze, hasButton);
    });

    /// <summary>An arm that reaches down for something, about 300 long. The fingers are at its foot.</summary>
    public static Figure ReachingDown { get; } = new(new SKRect(-40, -300, 40, 2), p =>
    {
        p.Arm("M8 -290C-8 -200 14 -120 0 -44", 34);
        using (p.At(0, -26, 0, 1.7f))
            p.Hand(0, -4, 90);
    });

    /// <summary>His coat button on its thread, which hangs from so high.</summary>
    private static void OnThread(this Painter p, float x, float y, float radius, float thread)
    {
        foreach (var side in new[] { -1, 1 })
            p.Line(x + side * radius * 2.2f, thread, x, y - radius * 0.5f, new(236, 226, 206), radius * 0.2f);
        p.Button(x, y, radius, Horn);
    }

    /// <summary>Tail, body and legs.</summary>
    private static void Behind(this Painter p)
    {
        p.Tail(Question);
        p.Fur("M0 -142C36 -142 58 -112 62 -70C66 -28 44 0 0 0C-44 0 -66 -28 -62 -70C-58 -112 -36 -142 0 -142Z", Coat, 86);
        p.Fur("M0 -128C22 -128 34 -102 36 -66C38 -30 22 -10 0 -10C-22 -10 -38 -30 -36 -66C-34 -102 -22 -128 0 -128Z",
            Pale.Mix(Coat, 0.3f), 90);
        foreach (var side in new[] { -1, 1 })
        {
            using (var thigh = Paths.Parse("M22 -2C20 -36 36 -58 56 -52C74 -44 74 -14 62 -2Z", 0, 0, side, 1))
                p.Fur(thigh, Coat.Lit(0.05f), 90 - side * 30);
            using var foot = Paths.Parse("M20 0C14 -10 22 -18 34 -17L62 -14C74 -12 76 0 66 0Z", 0, 0, side, 1);
            p.Limb(foot);
            for (var toe = 0; toe < 3; toe++)
                p.Line(side * (24 + toe * 9), -9, side * (21 + toe * 9), -2, Skin.Lit(-0.45f).Fade(0.7f), 1.6f);
        }
    }

    private static void Tail(this Painter p, string line)
    {
        using var path = Paths.Parse(line);
        p.Line(path, Coat.Lit(-0.5f), 18);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 15, StrokeCap = SKStrokeCap.Round };
        using var outline = pen.GetFillPath(path)!;
        p.Fur(outline, new(190, 112, 64), -70, length: 6);
    }

    private static void Arm(this Painter p, string line, float width)
    {
        using var path = Paths.Parse(line);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round };
        using var outline = pen.GetFillPath(path)!;
        p.Fur(outline, Coat.Lit(0.08f), 90, length: 6);
    }

    /// <param name="turn">Where the fingers point; 0 is right, 90 down.</param>
    private static void Hand(this Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        using (var palm = Paths.Parse("M-9 -9C-2 -12 6 -11 13 -9C19 -8 19 -3 15 -2C19 -1 18 4 14 4C17 6 15 10 10 9C2 11 -6 10 " +
            "-9 8Z"))
            p.Limb(palm);
        foreach (var finger in new[] { -3f, 3 })
            p.Line(4, finger, 14, finger, Skin.Lit(-0.45f).Fade(0.7f), 1.4f);
    }

    private static void Limb(this Painter p, SKPath outline)
    {
        p.Shadow(outline, 2, 0.4f);
        var b = outline.Bounds;
        p.Blend(outline, new SKPoint(b.MidX, b.Top), new SKPoint(b.MidX, b.Bottom), Skin.Lit(0.25f), Skin.Lit(-0.2f));
        p.Line(outline, Skin.Lit(-0.5f).Fade(0.5f), 1.2f);
    }

    private static void Head(this Painter p, float x, float y, float turn, Gaze gaze, bool hasButton)
    {
        if (hasButton)
            p.OnThread(x * 0.5f, y + 56, 12, y + 32);
        using var place = p.At(x, y, turn);
        foreach (var side in new[] { -1, 1 })
        {
            using (var ear = Paths.Circle(side * 56, -30, 19))
                p.Fur(ear, Coat.Lit(-0.05f), side > 0 ? -20 : 200, length: 5);
            using (var shell = Paths.Oval(Paths.Rect(side * 57 - 11, -43, 22, 26)))
                p.Limb(shell);
        }
        p.Fur("M0 -90C36 -90 58 -66 58 -34C58 0 34 30 0 30C-34 30 -58 0 -58 -34C-58 -66 -36 -90 0 -90Z", Coat.Lit(0.06f), 90);
        // A tuft that no comb has met.
        foreach (var (lean, high) in new[] { (-12f, 12f), (2, 18), (15, 11) })
            p.Line(Paths.Parse($"M{lean * 0.3f} -84Q{lean * 0.6f} {-90 - high * 0.5f} {lean} {-88 - high}"), Coat.Lit(-0.08f), 4);
        using (var face = Paths.Mirrored("M0 -58C8 -70 40 -72 44 -42C46 -22 36 -12 36 2C34 18 18 26 0 26Z"))
        {
            p.Fill(face, Coat.Lit(-0.35f).Fade(0.5f));
            p.Blend(face, new SKPoint(-20, -66), new SKPoint(20, 28), Pale.Lit(0.3f), Pale, Pale.Lit(-0.18f));
            using (p.Inside(face))
                foreach (var side in new[] { -1, 1 })
                    using (var cheek = Paths.Circle(side * 30, -2, 11))
                        p.SoftFill(cheek, new SKColor(232, 130, 112).Fade(0.45f), 5);
            p.SoftLine(face, Coat.Lit(-0.3f).Fade(0.55f), 3, 1.2f);
        }
        foreach (var side in new[] { -1, 1 })
            p.Eye(side * 20, -34, gaze);
        using (var muzzle = Paths.Oval(Paths.Rect(-23, -14, 46, 34)))
            p.SoftFill(muzzle, Pale.Lit(0.45f).Fade(0.7f), 3);
        p.Line(Paths.Parse("M-5 -13Q-3 -9 -1 -11M5 -13Q3 -9 1 -11"), new(92, 54, 48), 2.6f);
        p.Line(Paths.Parse(gaze == Gaze.Up ? "M-9 6Q0 14 9 6" : "M-14 4Q-2 15 15 2"), new(112, 58, 52), 2.6f);
    }

    private static void Eye(this Painter p, float x, float y, Gaze gaze)
    {
        var (right, down) = gaze switch { Gaze.Up => (0f, -4f), Gaze.Down => (0, 4), Gaze.Aside => (-4, 1), _ => (0, 0) };
        using (var white = Paths.Oval(Paths.Rect(x - 12.5f, y - 14.5f, 25, 29)))
        {
            p.Fill(white, new(255, 250, 240));
            using (p.Inside(white))
            {
                p.Ball(x + right, y + down, 11.6f, new(new(104, 58, 34), Grain.None));
                p.Fill(Paths.Circle(x + right, y + down, 7), new(30, 16, 24));
                p.Fill(Paths.Circle(x + right - 3.4f, y + down - 4, 3.2f), SKColors.White);
                p.Fill(Paths.Circle(x + right + 3.4f, y + down + 3.6f, 1.6f), SKColors.White.Fade(0.8f));
                p.SoftLine(Paths.Parse("M-14 -12Q0 -20 14 -12", x, y), new SKColor(90, 50, 50).Fade(0.45f), 6, 2);
            }
            p.Line(white, new(84, 48, 44), 2);
        }
        p.Line(Paths.Parse("M-11 -21Q0 -27 11 -21", x, y), Coat.Lit(-0.1f), 3.4f);
    }
}
