using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Jars, bowls, cups and vases.</summary>
public static class Crockery
{
    private static readonly Material Cork = new(new(186, 138, 92), Grain.Stone, 0.5f, 0.7f);

    /// <summary>A glass jar with a cork, filled up to a part of its height.</summary>
    public static Figure Jar(SKColor content, float fullness = 0.7f, string? sign = null) => new(new SKRect(-52, -166, 52, 0), p =>
    {
        using var glass = Paths.Mirrored("M0 -142L34 -142L36 -130C48 -122 52 -112 52 -100L52 -10C52 -2 46 0 38 0L0 0Z");
        p.Blend(glass, new SKPoint(-52, 0), new SKPoint(52, 0), new(150, 174, 178, 150), new(206, 222, 220, 100), new(96, 118, 128, 170));
        using (p.Inside(glass))
        {
            var level = -8 - 118 * fullness;
            var fill = new SKRect(-46, level, 46, -5);
            p.Shape(fill, new Material(content, Grain.Stone, 0.35f, 0.9f), 8);
            p.Roundness(fill);
            using var top = Paths.Oval(new SKRect(-46, level - 7, 46, level + 7));
            p.Fill(top, content.Lit(0.22f));
        }
        using (var edge = Paths.Mirrored("M0 -142L34 -142L36 -130C48 -122 52 -112 52 -100L52 -10C52 -2 46 0 38 0L0 0Z"))
            p.Line(edge, new SKColor(224, 236, 234, 130), 2);
        foreach (var (x, strength) in new[] { (-40f, 0.65f), (38, 0.3f) })
            using (var shine = Paths.Parse($"M{x} -104L{x} -22"))
                p.SoftLine(shine, SKColors.White.Fade(strength), 5, 1.6f);
        using (var cork = Paths.Mirrored("M0 -166L32 -166L29 -138L0 -138Z"))
            p.Form(cork, Cork, 2, 2, upright: true);
        if (sign == null)
            return;
        p.Form(new SKRect(-28, -74, 28, -30), Material.Parchment, 4);
        p.Engrave(sign, 0, -52, 34, new(84, 58, 52), depth: 0);
    });

    /// <summary>A bowl of glazed clay with a lid.</summary>
    public static Figure LiddedBowl(SKColor glaze) => new(new SKRect(-70, -126, 70, 0), p =>
    {
        var clay = new Material(glaze, Grain.Plaster, 0.6f, 0.3f, 0.35f);
        foreach (var side in new[] { -1, 1 })
            using (var ear = Paths.Parse("M56 -70C78 -74 78 -40 54 -42", scaleX: side, scaleY: 1))
            {
                p.Line(ear, glaze.Lit(-0.7f), 10);
                p.Line(ear, glaze.Lit(0.05f), 6.5f);
            }
        using (var body = Paths.Mirrored("M0 -82L60 -82C64 -46 44 -8 28 -6L30 0L0 0Z"))
            p.Form(body, clay, 2.4f, upright: true);
        using (var lid = Paths.Mirrored("M0 -110C34 -108 58 -96 64 -82L64 -76L0 -76Z"))
            p.Form(lid, clay.Lit(0.06f), 2.4f, 3, upright: true);
        p.Ball(0, -116, 10, clay);
        p.Line(-58, -68, 58, -68, new SKColor(240, 226, 190).Fade(0.8f), 4);
    });

    /// <summary>A slender vase; what is put in it stands behind its rim.</summary>
    public static Figure Vase(SKColor glaze) => new(new SKRect(-44, -150, 44, 0), p =>
    {
        using (var body = Paths.Mirrored("M0 -150L24 -150C16 -134 14 -120 16 -108C34 -92 44 -70 44 -48C44 -22 30 -8 24 0L0 0Z"))
            p.Form(body, new Material(glaze, Grain.Plaster, 0.6f, 0.3f, 0.4f), 2.4f, upright: true);
        using (var mouth = Paths.Oval(new SKRect(-22, -154, 22, -145)))
            p.Fill(mouth, Tone.Shade.Lit(0.08f));
        using var band = Paths.Parse("M-42 -62C-20 -52 20 -52 42 -62");
        p.Line(band, new SKColor(240, 226, 190).Fade(0.8f), 5);
    });

    /// <summary>Plates in a pile, seen from the side.</summary>
    public static Figure Plates(SKColor glaze, int count = 6) => new(new SKRect(-80, -14 * count - 8, 80, 0), p =>
    {
        for (var i = 0; i < count; i++)
            using (var plate = Paths.Mirrored("M0 -18C40 -18 70 -20 80 -22L78 -16C60 -6 40 0 26 0L0 0Z", 0, -13 * i))
            {
                p.Form(plate, new Material(glaze.Lit(i % 2 * 0.06f), Grain.Plaster, 0.5f, 0.2f, 0.3f), 1.8f, 2);
                p.Line(-72, -17 - 13 * i, 72, -17 - 13 * i, new SKColor(78, 110, 146).Fade(0.7f), 2);
            }
    });
}
