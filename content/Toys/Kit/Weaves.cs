/*
 * Fills an outline with cloth in a sign's colour and prints the pattern that belongs to that sign.
 * Weave lays the cloth, clips to the outline and then picks one pattern; its local Rows and
 * Columns step over the bounds of the outline and call back for each line or mark. Wave, Cross and
 * Diamond draw single motifs and rely on that clip, since their strokes may run past the edge.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>Printed cloth: each colour of the toys has a pattern of its own, so that it is known without its sign, too.</summary>
internal static class Weaves
{
    /// <summary>Fills an outline with the cloth of a sign.</summary>
    /// <param name="size">Of the pattern; 1 suits a patch of 100 units.</param>
    public static void Weave(this Painter p, SKPath area, ToySign sign, float size = 1)
    {
        p.Shape(area, new Material(sign.Colour, Grain.Cloth, 0.6f, 0.5f), depth: 0.5f);
        // Weights and limit are those of ToySign.Ink, with milder shifts: Sun comes to about 174
        // and gets a darker ink, Wave to about 76 and gets a lighter one.
        var ink = (sign.Colour.Red * 0.3f + sign.Colour.Green * 0.59f + sign.Colour.Blue * 0.11f > 120 ? sign.Colour.Lit(-0.42f) : sign.Colour.Lit(0.5f)).Fade(0.85f);
        using var clip = p.Inside(area);
        var r = area.Bounds;
        var step = 13 * size;
        // Sun has no branch here and stays plain cloth.
        if (sign == ToySign.Wave)
            Rows(y => Wave(p, r, y, step, ink));
        else if (sign == ToySign.Shell)
            Columns(x => p.Line(x, r.Top, x, r.Bottom, ink, step * 0.36f));
        else if (sign == ToySign.Leaf)
            for (var x = r.Left - r.Height; x < r.Right; x += step * 1.1f)
                p.Line(x, r.Bottom, x + r.Height, r.Top, ink, step * 0.34f);
        else if (sign == ToySign.Anchor)
        {
            // Both sets of lines are translucent, so their crossings come out stronger and make a
            // check.
            Rows(y => p.Line(r.Left, y, r.Right, y, ink.Fade(0.45f), step * 0.5f));
            Columns(x => p.Line(x, r.Top, x, r.Bottom, ink.Fade(0.45f), step * 0.5f));
        }
        else if (sign == ToySign.Moon)
            Rows(y => Columns(x => p.Fill(Paths.Circle(x + Odd(y), y, step * 0.24f), ink)));
        else if (sign == ToySign.Star)
            Rows(y => Columns(x => Cross(p, x + Odd(y), y, step * 0.26f, ink)));
        else if (sign == ToySign.Drop)
            Rows(y => Columns(x => Diamond(p, x + Odd(y), y, step * 0.36f, ink)));

        float Odd(float y) => (int)MathF.Round((y - r.Top) / step) % 2 * step / 2;

        void Rows(Action<float> draw)
        {
            // Goes on past the lower edge, so that marks cut by it are drawn too: with a step of
            // 13 and a height of 100, y runs from 6.5 to 110.5 in nine rows.
            for (var y = r.Top + step / 2; y < r.Bottom + step; y += step)
                draw(y);
        }

        void Columns(Action<float> draw)
        {
            for (var x = r.Left; x < r.Right + step; x += step)
                draw(x);
        }
    }

    private static void Wave(Painter p, SKRect r, float y, float step, SKColor ink)
    {
        using var wave = Paths.Make(b =>
        {
            // Each wave is two steps long and comes back to y, so the next one joins without a
            // kink.
            b.MoveTo(r.Left, y);
            for (var x = r.Left; x < r.Right; x += step * 2)
                b.CubicTo(x + step * 0.7f, y - step * 0.8f, x + step * 1.3f, y + step * 0.8f, x + step * 2, y);
        });
        p.Line(wave, ink, step * 0.26f);
    }

    private static void Cross(Painter p, float x, float y, float size, SKColor ink)
    {
        p.Line(x - size, y, x + size, y, ink, size * 0.7f);
        p.Line(x, y - size, x, y + size, ink, size * 0.7f);
    }

    private static void Diamond(Painter p, float x, float y, float size, SKColor ink)
    {
        using var diamond = Paths.Polygon(new(x, y - size), new(x + size * 0.7f, y), new(x, y + size), new(x - size * 0.7f, y));
        p.Fill(diamond, ink);
    }
}
