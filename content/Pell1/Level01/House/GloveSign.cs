using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>An enamel sign with two hands: only with gloves. Grandfather has put one wherever there is current.</summary>
internal static class GloveSign
{
    public static void Paint(Painter p, SKRect r)
    {
        var yellow = new SKColor(224, 182, 78);
        p.Plate(r, new Material(yellow, Grain.Plaster, 1, 0.4f, 0.15f), 14, 4);
        p.Worn(r, 14, Material.Iron.Color);
        using (var frame = Paths.Box(r.Shrink(12), 8))
            p.Line(frame, Tone.Shade.Fade(0.85f), 5);
        var scale = r.Width / 300;
        foreach (var (x, side, turn) in new[] { (-0.19f, -1, -6f), (0.19f, 1, 6) })
            using (p.At(r.MidX + r.Width * x, r.Top + r.Height * 0.76f, turn, scale))
            using (var hand = Paths.Parse(Gloves.Hand, scaleX: side, scaleY: 1))
                p.Fill(hand, Tone.Shade.Lit(0.08f));
        p.Engrave("game-icons:power-lightning", r.MidX, r.Bottom - r.Height * 0.12f, r.Width * 0.17f, new(176, 44, 36), depth: 0);
    }
}
