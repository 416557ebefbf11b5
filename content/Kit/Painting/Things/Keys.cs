using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Keys, drawn by hand because players look at them closely.</summary>
public static class Keys
{
    /// <summary>An old key with a clover bow, lying with its bit to the lower right; two and a half times as wide as high.</summary>
    public static Figure Old(Material metal) => new(new SKRect(-78, -30, 72, 30), p =>
    {
        var m = metal with { Gloss = 0.9f };
        p.Form("M34 2L58 2L58 28L50 28L50 20L45 20L45 28L34 28L34 17L39 17L39 12L34 12Z", m, 1.5f);
        p.Form("M-22 -5L66 -5L71 0L66 5L-22 5Z", m, 1.5f);
        foreach (var (x, half) in new[] { (-24f, 10f), (-16, 7.5f), (24, 7.5f), (62, 7) })
            p.Form($"M{x - 3} -{half}L{x + 3} -{half}L{x + 3} {half}L{x - 3} {half}Z", m, 1.5f);
        foreach (var (x, y) in new[] { (-40f, -15f), (-40, 15), (-61, 0) })
            p.MetalRing(x, y, 16, 8.5f, m);
        p.Ball(-46, 0, 6, m);
    });

    /// <summary>A small flat key with a round bow, as padlocks and cars have it; lying with its teeth down.</summary>
    public static Figure Flat(Material metal) => new(new SKRect(-84, -34, 84, 34), p =>
    {
        var m = metal with { Gloss = 0.8f };
        p.Form("M-26 -10L76 -10L84 -3L76 8L66 8L62 15L54 7L48 7L44 14L36 7L28 7L23 13L16 6L-26 10Z", m, 1.6f);
        p.Line(-20, -3, 74, -3, Tone.Shade.Fade(0.5f), 3);
        using var bow = Paths.Make(b =>
        {
            b.AddCircle(-50, 0, 34);
            b.AddCircle(-62, 0, 9);
        }, SKPathFillType.EvenOdd);
        p.Form(bow, m, 2.4f);
        using var ring = Paths.Circle(-48, 0, 24);
        p.Line(ring, Tone.Shade.Fade(0.3f), 2);
    });
}
