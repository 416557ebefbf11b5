using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What shuts an opening without swinging out: slats that roll up, and louvres.</summary>
public static class Shutters
{
    /// <summary>The slats alone, let down. They are wound up, so there is no handle.</summary>
    public static void Slats(this Painter p, SKRect r, Material m, float slat = 20)
    {
        p.Fill(r, Tone.Shade);
        var count = (int)MathF.Ceiling(r.Height / slat);
        for (var i = 0; i < count; i++)
        {
            var bar = r.Cell(i, 1, count);
            p.Shape(bar, m.Lit(p.Dice(bar).Between(-0.06f, 0.04f)), depth: 1.4f);
            p.Fill(new SKRect(bar.Left, bar.Bottom - 2, bar.Right, bar.Bottom), Tone.Shade.Fade(0.7f));
            p.Fill(new SKRect(bar.Left, bar.Top, bar.Right, bar.Top + 1.5f), p.Main.Color.Fade(0.3f));
        }
    }

    /// <summary>The rails at both sides and the box that takes the slats in; r is the opening.</summary>
    public static void RollerBox(this Painter p, SKRect r, Material m)
    {
        foreach (var x in new[] { r.Left - 7, r.Right - 7 })
            p.Plate(Paths.Rect(x, r.Top, 14, r.Height), m.Lit(-0.2f), 2, 2);
        p.Plate(new SKRect(r.Left - 16, r.Top - 22, r.Right + 16, r.Top + 12), m.Lit(0.06f), 6);
    }
}
