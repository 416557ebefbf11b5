using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>What the whole office shares: dark brick, orange neon, and a removal tag on everything.</summary>
internal static class QuayMaterials
{
    public static readonly SKColor Neon = new(255, 138, 58);
    public static readonly Material Brick = Material.Brick.Of(new(118, 78, 82));

    /// <summary>A small white label on a string: the removal men take this along, too.</summary>
    public static void Tag(Painter p, float x, float y, float turn = 0, float scale = 1)
    {
        using var place = p.At(x, y, turn, scale);
        p.Line(0, -16, 0, 0, Material.Linen.Color.Lit(-0.2f), 1.6f);
        using var label = Paths.Parse("M-9 2L-4 -3L4 -3L9 2L9 24L-9 24Z");
        p.Shadow(label, 3, 0.6f);
        p.Shape(label, Material.Parchment.Of(new(236, 230, 214)), depth: 0.3f);
        p.Line(-5, 10, 5, 10, Tone.Shade.Fade(0.5f), 1.4f);
        p.Line(-5, 15, 4, 15, Tone.Shade.Fade(0.5f), 1.4f);
    }

    /// <summary>Letters of glass tube that burn by themselves.</summary>
    public static void NeonText(Painter p, string text, float x, float baseline, float size)
    {
        p.Text(text, x + 4, baseline + 5, size, Tone.Shade.Fade(0.6f), by: Writing.Sign);
        p.Later(q =>
        {
            var width = size * text.Length * 0.62f;
            for (var i = 0; i < text.Length; i++)
                q.Glow(x - width / 2 + (i + 0.5f) * width / text.Length, baseline - size * 0.34f, size * 1.1f, Neon, 0.3f);
            q.Text(text, x, baseline, size, new SKColor(255, 106, 36), by: Writing.Sign);
            q.Text(text, x, baseline, size, new SKColor(255, 190, 120).Fade(0.3f), by: Writing.Sign);
        });
    }
}
