using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Gloves, and the outline of the hand that belongs in them.</summary>
public static class Gloves
{
    /// <summary>A right hand, fingers up, 100 wide and 200 high; its wrist is at the origin.</summary>
    public const string Hand =
        "M-30 0L-33 -62C-44 -80 -62 -96 -66 -112C-66 -124 -52 -124 -44 -112L-32 -98L-35 -162C-35 -176 -19 -178 -18 -164L-14 -118L-13 -182C-12 -196 4 -196 5 -182L6 -118" +
        "L14 -172C17 -186 32 -183 31 -169L25 -112L37 -146C42 -158 56 -153 53 -140L38 -84C36 -70 34 -62 32 -54L32 0Z";

    /// <summary>A pair of thick rubber gloves.</summary>
    public static Figure Rubber(SKColor color) => new(new SKRect(-104, -206, 100, 8), p =>
    {
        foreach (var (x, side, turn, shade) in new[] { (-40f, -1, -10f, -0.12f), (38, 1, 8, 0.02f) })
            using (p.At(x, 0, turn))
                p.Glove(new Material(color.Lit(shade), Grain.Leather, 0.5f, 0.5f, 0.2f), side);
    });

    private static void Glove(this Painter p, Material rubber, int side)
    {
        using (var hand = Paths.Parse(Hand, scaleX: side, scaleY: 1))
        {
            p.Form(hand, rubber, 3.4f, 4, upright: true);
            using (p.Inside(hand))
                foreach (var crease in new[] { "M-22 -60C-6 -72 16 -70 28 -60", "M-14 -118L-13 -92", "M6 -116L7 -92", "M26 -110L24 -88" })
                    using (var line = Paths.Parse(crease, scaleX: side, scaleY: 1))
                        p.SoftLine(line, Tone.Shade.Fade(0.5f), 3, 1.2f);
        }
        p.Form(new SKRect(-36, -22, 36, 6), rubber.Lit(0.08f), 9);
        for (var x = -26; x <= 26; x += 13)
            p.Line(x, -16, x, 1, Tone.Shade.Fade(0.3f), 2.4f);
    }
}
