using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Keys: one fits the boot, one the garage, one a toy, one a watch.</summary>
internal static class KeyRings
{
    /// <summary>Grandfather's keys. Twelve of them, and a tag for the car.</summary>
    public static Figure Twelve() => new(new SKRect(-100, -60, 100, 150), p =>
    {
        var metals = new[] { Material.Brass, Material.Steel.Lit(0.15f), Material.Copper, Material.Iron.Lit(0.4f) };
        for (var i = 0; i < 9; i++)
            using (p.At(0, 0, 152 - i * 15.5f, 0.62f))
            using (p.At(92, 0))
                Keys.Flat(metals[i * 3 % 4]).Draw(p);
        using (p.At(-4, 10, 128))
        {
            p.Form("M-4 -4L14 -24L76 -24C84 -24 84 24 76 24L14 24Z", Material.Leather, 2.4f, 3);
            p.Engrave("game-icons:city-car", 48, 0, 38, Material.Brass.Color, -90, 1);
        }
        using var ring = Paths.Circle(0, -8, 42);
        p.Line(ring, Tone.Shade.Fade(0.7f), 11);
        p.Line(ring, Material.Steel.Color.Lit(0.2f), 7);
        using (p.At(-1, -1.6f))
            p.Line(ring, SKColors.White.Fade(0.6f), 2);
    });

    /// <summary>A key with two wings, for a toy.</summary>
    public static Figure WindUp() => new(new SKRect(-92, -58, 92, 58), p =>
    {
        var metal = Material.Steel.Lit(0.2f) with { Gloss = 0.8f };
        foreach (var side in new[] { -1, 1 })
            using (var wing = Paths.Parse("M-14 0C-20 -50 -84 -58 -88 -24C-90 -6 -50 0 -14 0Z", scaleX: 1, scaleY: side))
                p.Form(wing, metal, 3, 2);
        foreach (var y in new[] { -28f, 28 })
            using (var hole = Paths.Circle(-58, y, 9))
            {
                p.Fill(hole, Tone.Shade);
                p.Sink(hole, 2);
            }
        p.Form(new SKRect(-24, -11, 84, 11), metal, 4);
        p.Form(new SKRect(62, -15, 92, 15), metal.Lit(-0.1f), 3);
        p.Fill(new SKRect(84, -7, 92, 7), Tone.Shade);
    });

    /// <summary>The same key in a toy, seen from its end: two wings that turn.</summary>
    public static void WindUpInPlace(Painter p, float x, float y)
    {
        var metal = Material.Steel.Lit(0.2f) with { Gloss = 0.8f };
        using var place = p.At(x, y, -24);
        foreach (var side in new[] { -1, 1 })
            using (var wing = Paths.Parse("M6 -9C30 -44 84 -40 86 0C84 40 30 44 6 9Z", scaleX: side, scaleY: 1))
            {
                p.Shadow(wing, 9, 0.7f);
                p.Form(wing, metal, 4, 2);
                using var hole = Paths.Circle(side * 54, 0, 13);
                p.Fill(hole, Tone.Shade);
                p.Sink(hole, 2);
            }
        p.Knob(0, 0, 17, metal);
    }

    /// <summary>The tiny key of a pocket watch, on a bit of chain.</summary>
    public static Figure WatchKey() => new(new SKRect(-100, -40, 90, 60), p =>
    {
        for (var i = 0; i < 6; i++)
            using (var link = Paths.Oval(SKRect.Create(-100 + i * 13, 30 - i * 6 - 9 + i % 2 * 4, 20, 13)))
            {
                p.Line(link, Material.Brass.Color.Lit(-0.5f), 6);
                p.Line(link, Material.Brass.Color.Lit(0.15f), 3.6f);
            }
        p.MetalRing(-4, 0, 36, 20, Material.Brass);
        p.Form(new SKRect(26, -9, 82, 9), Material.Brass, 4);
        p.Form(new SKRect(34, -14, 42, 14), Material.Brass.Lit(0.1f), 3);
        p.Fill(new SKRect(78, -5, 86, 5), Tone.Shade);
    });
}
