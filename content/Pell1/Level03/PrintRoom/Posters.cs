/*
 * Draws one poster, chosen by number, for the cords in the print room. Hang scales the painter so
 * that the rest can work in a sheet 100 wide, then lays down shadow, paper, picture, caption and
 * pegs in that order. The picture itself it leaves to Draw, where the number picks the motif and
 * its parity the order of the two background colours.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Travel posters in three colours, fresh from the press.</summary>
internal static class Posters
{
    private static readonly SKColor Paper = new(236, 224, 196), Madder = new(178, 58, 50), Umber = new(84, 52, 44),
        Sand = new(222, 160, 92), Sea = new(74, 110, 122);

    /// <summary>Paints one into a sheet of 100 × 140, hung up by its upper edge at (0, 0).</summary>
    public static void Hang(Painter p, int kind, float width)
    {
        // A width of 106 gives a scale of 1.06, and so a sheet of 106 by 148.4.
        using var place = p.At(0, 0, 0, width / 100);
        var sheet = new SKRect(-50, 6, 50, 146);
        p.Shadow(sheet, 9, 0.6f);
        p.Shape(sheet, new Material(Paper, Grain.Paper, 1, 0.6f), depth: 0.5f);
        var picture = new SKRect(-43, 13, 43, 118);
        // The motifs run past the picture, the sea to 50 on either side where the picture ends at
        // 43. Without the clip they would spill on to the margin.
        using (p.Inside(picture))
            Draw(p, kind, picture);
        foreach (var (y, half) in new[] { (128f, 34f), (136, 22) })
            p.Line(-half, y, half, y, (kind % 2 == 0 ? Madder : Umber).Fade(0.85f), 4);
        // The pegs reach from 5 above the cord to 15 below it, over the sheet that begins at 6, so
        // they have to come last.
        foreach (var x in new[] { -38f, 38 })
            p.Form(Paths.Rect(x - 3, -5, 6, 20), Material.Oak.Lit(0.1f), 1.4f, upright: true);
    }

    private static void Draw(Painter p, int kind, SKRect r)
    {
        p.Blend(r, kind % 2 == 0 ? Sand : Paper, kind % 2 == 0 ? Paper : Sand);
        switch (kind)
        {
            case 0:     // the sun over the sea
                p.Fill(Paths.Circle(0, 66, 30), Madder);
                p.Fill(new SKRect(-50, 72, 50, 120), Sea);
                for (var i = 0; i < 4; i++)
                    p.Line(-30 + i * 6, 80 + i * 10, 30 - i * 6, 80 + i * 10, Paper.Fade(0.7f), 2.5f);
                break;
            case 1:     // a mountain with snow
                p.Fill(Paths.Parse("M-60 120L-6 30L18 66L30 54L60 120Z"), Umber);
                p.Fill(Paths.Parse("M-6 30L8 54L0 62L-8 54L-18 64L-20 54Z"), Paper);
                p.Fill(Paths.Circle(28, 30, 9), Madder);
                break;
            case 2:     // an airship
                p.Fill(Paths.Oval(new SKRect(-36, 38, 34, 66)), Madder);
                p.Fill(Paths.Parse("M24 46L42 34L40 52L42 70L24 58Z"), Umber);
                p.Fill(Paths.Rect(-12, 66, 24, 7), Umber, 2);
                p.Fill(Paths.Parse("M-50 120C-30 94 -10 104 8 96C26 88 40 100 50 92L50 120Z"), Sea);
                break;
            case 3:     // a lighthouse
                p.Fill(new SKRect(-50, 92, 50, 120), Sea);
                p.Fill(Paths.Parse("M-13 100L13 100L8 42L-8 42Z"), Paper.Lit(0.3f));
                p.Fill(Paths.Parse("M-11 84L11 84L9.6 68L-9.6 68Z"), Madder);
                p.Fill(Paths.Parse("M-10 42L10 42L0 28Z"), Umber);
                p.Fill(Paths.Parse("M10 36L50 18L50 50Z"), Paper.Fade(0.75f));
                // Painted after the tower, so that the rock hides its foot.
                p.Fill(Paths.Parse("M-36 104C-26 90 22 90 34 104Z"), Umber);
                break;
            // Takes any other number too, not just 4, so a new motif needs its own case above this
            // one.
            default:    // a house with many windows by the water
                p.Fill(Paths.Parse("M-34 100L-34 50L0 32L34 50L34 100Z"), Umber);
                // Three rows of four: i = 5 is column 1 in row 1, a window at (-12, 70).
                for (var i = 0; i < 12; i++)
                    p.Fill(Paths.Rect(-26 + i % 4 * 14, 56 + i / 4 * 14, 8, 9), Sand.Lit(0.2f));
                p.Fill(new SKRect(-50, 100, 50, 120), Madder);
                break;
        }
        // The grain goes on after the motif, so that the colours show it as well.
        using var whole = Paths.Box(r);
        p.Texture(whole, Material.Parchment);
    }
}
