/*
 * Draws the tablet and the pen drive as flat figures centred on their origin. The painting goes
 * from back to front, so later shapes cover earlier ones.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Oriska's tablet and pen drive.</summary>
internal static class Handhelds
{
    /// <summary>A tablet in a cover of mint.</summary>
    public static Figure Tablet() => new(new SKRect(-112, -82, 112, 82), p =>
    {
        p.Form(new SKRect(-112, -82, 112, 82), SurgeryMaterials.MintEnamel, 14);
        var glass = new SKRect(-94, -66, 94, 66);
        p.Blend(glass, new(52, 62, 92), new(28, 32, 56));
        p.Hollow(glass, 6, 4);
        // A slanted strip of faint white on the left half of the glass; it comes after the hollow
        // so that it lies over the shading.
        using (var shine = Paths.Polygon(new(-94, -66), new(0, -66), new(-70, 66), new(-94, 66)))
            p.Fill(shine, SKColors.White.Fade(0.13f));
        p.Engrave("game-icons:hospital-cross", 0, 0, 46, new(130, 196, 190), depth: 0);
    });

    public static Figure PenDrive(SKColor body) => new(new SKRect(-104, -34, 104, 34), p =>
    {
        p.Form(new SKRect(38, -22, 100, 22), Material.Steel.Lit(0.3f) with { Gloss = 0.8f }, 3);
        foreach (var y in new[] { -13f, 5 })
            p.Fill(SKRect.Create(66, y, 14, 9), Tone.Shade.Lit(0.1f), 1);
        // Begins where the plug is already painted: the body reaches 44 and the plug starts at 38,
        // so its end is hidden.
        p.Form(new SKRect(-100, -32, 44, 32), new Material(body, Grain.None, Gloss: 0.3f), 12);
        p.Engrave("game-icons:hearts", -20, 0, 36, new(255, 236, 226), depth: 0);
        using var eye = Paths.Circle(-82, 0, 8);
        p.Fill(eye, Tone.Shade);
    });
}
