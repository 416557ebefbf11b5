/*
 * Draws one picture of 800 by 560 in two ways: whole, in brown, on a card, or cut into eight
 * upright strips of 100, in gold, on the backs of books. Both ways set up the canvas first and
 * then call the same Draw with a colour for lines and one for areas. A change in Draw therefore
 * shows on the card and on the books alike, and has to keep to the same 800 by 560.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A swallow over a lighthouse. It runs across the backs of eight books, and somebody has drawn it on a card with lemon
/// juice.</summary>
internal static class BookPicture
{
    public const int Books = 8;

    private const float Width = 800, Height = 560;

    private static readonly SKColor Gold = new(246, 206, 116), Juice = new(128, 74, 36);

    private static readonly Material Leather = new(new(178, 56, 54), Grain.Leather, 1, 0.3f);

    /// <summary>
    /// Only the width of the card sets the scale, so the picture keeps its proportions: a card 400
    /// wide gives 0.5, and the picture takes 280 of its height.
    /// </summary>
    public static void OnCard(Painter p, SKRect card)
    {
        using var place = p.At(card.Left, card.Top, 0, card.Width / Width);
        Draw(p, Juice, Juice.Fade(0.45f));
    }

    /// <summary>One back, from (0, 0) on. The picture goes on over its neighbours.</summary>
    public static void Back(Painter p, int number, float width, float height, bool isRight = false)
    {
        var r = new SKRect(0, 0, width, height);
        using var outline = Paths.Box(r, width * 0.08f);
        p.Sculpt(width / 2, height / 2, (c, _) => c.Block(Leather, default, new(width / ClayPlates.Centimetre, height / ClayPlates.Centimetre, 5), width * 0.016f));
        using (p.Inside(outline))
        {
            // The whole picture is drawn for each book and moved left by the strips before it; the
            // clip to the outline hides the rest. For book 3 the stretch from 300 to 400 lands on
            // the back. Width and height are scaled apart: a back of 106 by 604 gives 1.06 and
            // about 1.08. Restore must come before the shading, which is measured in the pixels of
            // the back.
            p.Canvas.Save();
            p.Canvas.Scale(width / (Width / Books), height / Height);
            p.Canvas.Translate(-number * Width / Books, 0);
            Draw(p, isRight ? Gold.Lit(0.35f) : Gold.Lit(-0.08f), (isRight ? Gold : Gold.Lit(-0.2f)).Fade(0.34f));
            p.Canvas.Restore();
            // Dark at both edges and lightest at 0.36 of the width, this makes the flat back look
            // round. It goes over the picture, so the gold is shaded with the leather. Colours and
            // stops are paired by position: five of each.
            using var round = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(width, 0),
                [Tone.Shade.Fade(0.55f), Tone.Shade.Fade(0), SKColors.White.Fade(0.12f),
                    Tone.Shade.Fade(0), Tone.Shade.Fade(0.6f)],
                [0, 0.16f, 0.36f, 0.7f, 1], SKShaderTileMode.Clamp) };
            p.Canvas.DrawRect(r, round);
        }
        foreach (var y in new[] { 0.03f, 0.965f })
            p.Fill(Paths.Rect(width * 0.05f, height * y, width * 0.9f, height * 0.008f), Gold.Fade(0.9f));
        if (isRight)
            p.Line(outline, Gold.Lit(0.3f).Fade(0.9f), width * 0.05f);
    }

    private static void Draw(Painter p, SKColor line, SKColor fill)
    {
        p.Fill(Paths.Circle(116, 130, 52), fill);
        p.Line(Paths.Circle(116, 130, 52), line, 9);
        for (var i = 0; i < 12; i++)
        {
            // Twelve rays, one every 30 degrees, from 68 to 88 about the centre of the sun. The
            // first runs from (184, 130) to (204, 130).
            var (sin, cos) = MathF.SinCos(i / 12f * MathF.Tau);
            p.Line(116 + cos * 68, 130 + sin * 68, 116 + cos * 88, 130 + sin * 88, line, 8);
        }
        p.Fill(Paths.Parse("M520 452L546 250L634 250L660 452Z"), fill);
        p.Line(Paths.Parse("M520 452L546 250L634 250L660 452"), line, 10);
        // Each band is 34 high and 4 wider on either side at its foot, which follows the slope of
        // the tower: at 310 the tower is about 52 to each side of 590, at 344 about 56.
        foreach (var (y, half) in new[] { (310f, 52f), (372, 60) })
            p.Fill(Paths.Polygon(new(590 - half, y), new(590 + half, y),
                new(590 + half + 4, y + 34), new(590 - half - 4, y + 34)),
                line);
        p.Fill(Paths.Rect(536, 240, 108, 12), line);
        p.Line(Paths.Parse("M560 240L560 196L620 196L620 240"), line, 10);
        p.Fill(Paths.Parse("M546 196L590 158L634 196Z"), line);
        p.Line(Paths.Parse("M640 212L800 176M640 226L800 250"), line.Fade(0.7f), 8);
        p.Line(Paths.Parse("M0 458C50 436 90 480 140 458C190 436 240 480 290 458C340 436 390 480 440 458"
            + "C490 436 540 480 590 458C640 436 690 480 740 458C770 446 790 450 800 456"),
            line, 11);
        p.Line(Paths.Parse("M0 502C50 484 90 520 140 502C190 484 240 520 290 502C340 484 390 520 440 502"
            + "C490 484 540 520 590 502C640 484 690 520 740 502C770 492 790 496 800 500"),
            line.Fade(0.7f), 8);
        p.Fill(Paths.Parse("M186 250C250 178 330 178 376 216C402 150 470 84 560 74C506 116 476 170 458 226"
            + "C474 250 476 262 470 272C450 274 434 268 420 258C392 300 350 330 306 360C316 340 318 330 320 318"
            + "C300 332 270 344 236 350C290 318 330 284 348 252C300 232 244 232 186 250Z"),
            line);
        p.Fill(Paths.Parse("M720 420L700 390L760 390L748 420Z"), line);
        p.Fill(Paths.Parse("M728 384L728 330L764 384Z"), line);
    }
}
