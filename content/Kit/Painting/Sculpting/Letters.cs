using System.Globalization;
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Raised letters and signs on boxes, doors and machines: names and numbers, for words that players read are texts.</summary>
internal static class Letters
{
    private const float Drawn = 100;

    /// <param name="at">The middle of their baseline; they face the viewer.</param>
    /// <param name="size">Of the type, in centimetres.</param>
    public static void Raise(this Clay c, Material m, string text, Vector3 at, float size, float thick = 0.5f, Writing by = Writing.Sign)
    {
        using var font = new SKFont(Lettering.Of(by), Drawn) { Hinting = SKFontHinting.None };
        var (scale, x) = (size / Drawn, -font.MeasureText(text) / 2);
        foreach (var letter in text)
        {
            using (var outline = font.GetGlyphPath(font.GetGlyph(letter)))
                if (outline is { IsEmpty: false })
                    using (c.At(at.X + x * scale, at.Y, at.Z, scale: scale))
                        c.Cut(m, Outline(outline), thick / scale, MathF.Min(1.6f, thick / scale / 3));
            x += font.MeasureText($"{letter}");
        }
    }

    /// <summary>A sign of the icon package, or the cloud of the boards, that stands out from its ground, as in enamel. It faces the viewer.</summary>
    public static void Sign(this Clay c, Material m, string sign, Vector3 at, float size, float thick = 0.7f)
    {
        const float drawn = 512;
        if (sign == BoardSigns.Cloud)
        {
            BoardSigns.Puffs(c, m, at, size);
            return;
        }
        using var place = c.At(at.X - size / 2, at.Y - size / 2, at.Z, scale: size / drawn);
        using var outline = Paths.Parse(Icons.OutlineOf(sign));
        c.Cut(m, Outline(outline), thick * drawn / size, 5);
    }

    /// <summary>In lines and cubic curves, which is what clay is cut along.</summary>
    internal static string Outline(SKPath letter)
    {
        var (data, p) = (new StringBuilder(), new SKPoint[4]);
        using var parts = letter.CreateRawIterator();
        for (var verb = parts.Next(p); verb != SKPathVerb.Done; verb = parts.Next(p))
            data.Append(verb switch
            {
                SKPathVerb.Move => string.Create(CultureInfo.InvariantCulture, $"M{p[0].X} {p[0].Y}"),
                SKPathVerb.Line => string.Create(CultureInfo.InvariantCulture, $"L{p[1].X} {p[1].Y}"),
                SKPathVerb.Quad => Curve(Between(p[0], p[1], 2 / 3f), Between(p[2], p[1], 2 / 3f), p[2]),
                SKPathVerb.Conic when parts.ConicWeight() * 4 / (3 + 3 * parts.ConicWeight()) is var part => Curve(Between(p[0], p[1], part), Between(p[2], p[1], part), p[2]),
                SKPathVerb.Cubic => Curve(p[1], p[2], p[3]),
                _ => "Z",
            });
        return data.ToString();
    }

    private static string Curve(SKPoint a, SKPoint b, SKPoint to) =>
        string.Create(CultureInfo.InvariantCulture, $"C{a.X} {a.Y} {b.X} {b.Y} {to.X} {to.Y}");

    private static SKPoint Between(SKPoint end, SKPoint control, float part) => new(end.X + (control.X - end.X) * part, end.Y + (control.Y - end.Y) * part);
}
