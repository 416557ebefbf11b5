using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Cloth that hangs and lies in folds.</summary>
public static class Clothes
{
    /// <summary>Fills an outline with cloth and lays folds into it.</summary>
    /// <param name="width">Width of a fold.</param>
    /// <param name="folds">Their lines; each is dark on one side and light on the other.</param>
    public static void Drape(this Painter p, SKPath outline, Material cloth, float width, params IReadOnlyList<string> folds)
    {
        p.Shadow(outline, width * 0.5f, 0.75f);
        p.Shape(outline, cloth);
        using (p.Inside(outline))
            foreach (var fold in folds)
                using (var line = Paths.Parse(fold))
                {
                    p.SoftLine(line, cloth.Color.Lit(-0.72f).Fade(0.7f), width, width * 0.34f);
                    using (p.At(-width * 0.95f, -width * 0.1f))
                        p.SoftLine(line, cloth.Color.Lit(0.4f).Fade(0.42f), width * 0.6f, width * 0.3f);
                }
        p.Texture(outline, cloth);
        p.Raise(outline, width * 0.1f, 0.8f);
    }

    public static void Drape(this Painter p, string outline, Material cloth, float width, params IReadOnlyList<string> folds)
    {
        using var path = Paths.Parse(outline);
        p.Drape(path, cloth, width, folds);
    }

    /// <summary>A button with four holes.</summary>
    public static void Button(this Painter p, float x, float y, float radius, Material m)
    {
        using var disc = Paths.Circle(x, y, radius);
        p.Form(disc, m, radius * 0.16f, radius * 0.2f);
        using var hollow = Paths.Circle(x, y, radius * 0.66f);
        p.Sink(hollow, radius * 0.1f);
        foreach (var (right, down) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            using (var hole = Paths.Circle(x + right * radius * 0.2f, y + down * radius * 0.2f, radius * 0.1f))
                p.Fill(hole, Tone.Shade);
    }
}
