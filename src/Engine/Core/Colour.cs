/*
 * Colours stay four unclamped floats while they are read from hex text, copied and mixed, and turn
 * into Skia's types by implicit conversion.
 */
using System.Globalization;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A colour with its opacity, each part from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);
    public static readonly Colour Black = new(0, 0, 0);
    /// <summary>
    /// White at opacity 0, so a blend from here to White changes only the opacity and passes
    /// through no grey.
    /// </summary>
    public static readonly Colour Clear = new(1, 1, 1, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Colour Hex(string text)
    {
        // "#FF8000" gives R 1, G 128/255 (about 0.502), B 0 and A 1; a seventh digit without an
        // eighth makes Slice throw.
        var digits = text.AsSpan().TrimStart('#');
        return new(Part(digits, 0), Part(digits, 2), Part(digits, 4), digits.Length > 6 ? Part(digits, 6) : 1);
    }

    public Colour WithOpacity(float opacity) => this with { A = opacity };

    public static Colour Blend(Colour from, Colour to, float t) => new(
        from.R + (to.R - from.R) * t,
        from.G + (to.G - from.G) * t,
        from.B + (to.B - from.B) * t,
        from.A + (to.A - from.A) * t);

    public static implicit operator SKColorF(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
    public static implicit operator SKColor(Colour colour) => (SKColor)(SKColorF)colour;

    private static float Part(ReadOnlySpan<char> digits, int at) =>
        int.Parse(digits.Slice(at, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture) / 255f;
}
