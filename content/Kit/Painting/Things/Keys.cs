using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Keys, drawn by hand because players look at them closely.</summary>
public static class Keys
{
    /// <summary>An old key with a clover bow, lying with its bit to the lower right; two and a half times as wide as high.</summary>
    public static Figure Old(Material metal) => new(new SKRect(-78, -30, 72, 30), p =>
    {
        var m = metal with { Gloss = 0.9f };
        p.Part("M34 2L58 2L58 28L50 28L50 20L45 20L45 28L34 28L34 17L39 17L39 12L34 12Z", m);
        p.Part("M-22 -5L66 -5L71 0L66 5L-22 5Z", m);
        foreach (var (x, half) in new[] { (-24f, 10f), (-16, 7.5f), (24, 7.5f), (62, 7) })
            p.Part($"M{x - 3} -{half}L{x + 3} -{half}L{x + 3} {half}L{x - 3} {half}Z", m);
        foreach (var (x, y) in new[] { (-40f, -15f), (-40, 15), (-61, 0) })
            p.MetalRing(x, y, 16, 8.5f, m);
        p.Ball(-46, 0, 6, m);
    });

    private static void Part(this Painter p, string outline, Material m)
    {
        using var path = Paths.Parse(outline);
        p.Shape(path, m);
        p.Raise(path, 1.5f);
    }
}
