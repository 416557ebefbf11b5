using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Steps from one colour to another. All parts of a picture use these, so that they fade to the same lights and darks.</summary>
public static class Tone
{
    /// <summary>The darkest dark: a deep violet blue, never plain black.</summary>
    public static readonly SKColor Shade = new(10, 6, 24);

    private static readonly SKColor WarmWhite = new(255, 240, 214);

    public static SKColor Mix(this SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));

    /// <summary>Lighter towards warm white (up to 1), darker towards deep blue (down to -1).</summary>
    public static SKColor Lit(this SKColor c, float amount) =>
        (amount > 0 ? c.Mix(WarmWhite, amount) : c.Mix(Shade, -amount)).WithAlpha(c.Alpha);

    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));

    public static Vector3 ToVector(this SKColor c) => new Vector3(c.Red, c.Green, c.Blue) / 255;
}
