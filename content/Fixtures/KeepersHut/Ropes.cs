using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

internal static class Ropes
{
    /// <summary>A coil of rope on a nail.</summary>
    public static void Coil(this Painter p, float x, float y, float radius)
    {
        for (var i = 0; i < 5; i++)
        {
            using var ring = Paths.Oval(new SKRect(x - radius + i * 3, y - radius * 1.5f + i * 7,
                x + radius - i * 2, y + radius * 1.1f + i * 5));
            p.Line(ring, Tone.Shade.Fade(0.35f), 12);
            p.Line(ring, new SKColor(176, 142, 96).Lit(i * 0.05f - 0.1f), 8);
        }
        p.Knob(x, y - radius * 1.36f, 7, Material.Iron);
    }
}
