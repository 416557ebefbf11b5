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

    /// <summary>A key that sits in its lock. The keyhole lies at (0, 0), and the bow stands out to the left; what hangs on it hangs at <see cref="Bow"/>.</summary>
    public static Figure InLock(Material metal) => new(new SKRect(-112, -60, 30, 80), p =>
    {
        var m = metal with { Gloss = 0.9f };
        p.SoftLine(Paths.Parse("M4 8L34 34"), Tone.Shade.Fade(0.6f), 18, 7);
        p.Form("M2 -8L-38 -13L-38 13L2 8C6 4 6 -4 2 -8Z", m, 2, 4);
        p.Form("M-34 -21C-27 -14 -27 14 -34 21L-42 21C-36 14 -36 -14 -42 -21Z", m, 2, 3);
        using var bow = Paths.Make(b =>
        {
            b.AddOval(new SKRect(-104, -50, -38, 50));
            b.AddOval(new SKRect(-86, -30, -54, 30));
        }, SKPathFillType.EvenOdd);
        p.Form(bow, m, 4, 6);
    });

    /// <summary>The lower end of the bow of a key <see cref="InLock"/>.</summary>
    public static SKPoint Bow { get; } = new(-71, 34);
}
