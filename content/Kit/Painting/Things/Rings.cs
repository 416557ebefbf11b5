using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Turning rings of puzzles and locks.</summary>
public static class Rings
{
    /// <summary>A stone ring with signs cut into its fields, the first at the top.</summary>
    /// <param name="signs">Names of signs such as <c>game-icons:sun</c>, clockwise.</param>
    public static void StoneRing(this Painter p, float x, float y, float outer, float inner, Material stone, params IReadOnlyList<string> signs)
    {
        using var band = Band(x, y, outer, inner);
        p.Shadow(band, 6, 0.8f);
        p.Shape(band, stone, depth: 0.4f);
        p.Raise(band, 5);
        var (groove, middle) = ((outer - inner) * 0.09f, (outer + inner) / 2);
        foreach (var radius in new[] { outer - groove, inner + groove })
            using (var line = Paths.Circle(x, y, radius))
            {
                using (p.At(1, 1.6f))
                    p.Line(line, p.Main.Color.Fade(0.26f), 2);
                p.Line(line, Tone.Shade.Fade(0.55f), 2.5f);
            }
        for (var i = 0; i < signs.Count; i++)
        {
            using var field = p.At(x, y, 360f * i / signs.Count);
            p.Engrave(signs[i], 0, -middle, (outer - inner) * 0.62f, stone.Color.Lit(-0.62f), depth: 4);
            using var border = p.At(0, 0, 180f / signs.Count);
            p.Line(0, groove - outer, 0, -inner - groove, Tone.Shade.Fade(0.5f), 3.5f);
        }
    }

    /// <summary>A ring of polished metal.</summary>
    public static void MetalRing(this Painter p, float x, float y, float outer, float inner, Material metal)
    {
        using var band = Band(x, y, outer, inner);
        p.Shadow(band, 5, 0.7f);
        p.Shape(band, metal);
        p.Raise(band, (outer - inner) * 0.14f);
    }

    private static SKPath Band(float x, float y, float outer, float inner) => Paths.Make(b =>
    {
        b.AddCircle(x, y, outer);
        b.AddCircle(x, y, inner);
    }, SKPathFillType.EvenOdd);
}
