using System.Text;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static System.FormattableString;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Numbers and names that stand out of what they are on, as on enamel signs and cast labels.</summary>
internal static class VillaLetters
{
    /// <param name="x">The middle of the word.</param>
    /// <param name="y">The line it stands on.</param>
    /// <param name="size">In centimetres.</param>
    public static void Write(this Clay c, Material m, string text, float x, float y, float z, float size,
        Writing by = Writing.Sign, float thick = 0.3f)
    {
        // Outlines are measured on a fixed grid: one for each letter, made large and put in small.
        const float large = 100;
        using var font = new SKFont(Lettering.Of(by), large);
        var left = -font.MeasureText(text) / 2;
        for (var i = 0; i < text.Length; i++)
            if (OutlineOf(font, text[i]) is { Length: > 0 } outline)
                using (c.At(x + (left + font.MeasureText(text[..i])) * size / large, y, z, scale: size / large))
                    c.Cut(m, outline, thick / size * large, thick / size * large * 0.2f);
    }

    /// <summary>Lines and cubic curves only, as clay wants it.</summary>
    private static string OutlineOf(SKFont font, char letter)
    {
        using var path = font.GetTextPath(letter.ToString(), default(SKPoint));
        var (data, at) = (new StringBuilder(), new SKPoint[4]);
        using var parts = path.CreateRawIterator();
        for (var verb = parts.Next(at); verb != SKPathVerb.Done; verb = parts.Next(at))
            data.Append(verb switch
            {
                SKPathVerb.Move => Invariant($"M{at[0].X:0.0} {at[0].Y:0.0}"),
                SKPathVerb.Line => Invariant($"L{at[1].X:0.0} {at[1].Y:0.0}"),
                SKPathVerb.Quad => Curve(Towards(at[0], at[1]), Towards(at[2], at[1]), at[2]),
                SKPathVerb.Cubic => Curve(at[1], at[2], at[3]),
                _ => "Z",
            });
        return data.ToString();
    }

    private static SKPoint Towards(SKPoint end, SKPoint corner) =>
        new(end.X + (corner.X - end.X) * 2 / 3, end.Y + (corner.Y - end.Y) * 2 / 3);

    private static string Curve(SKPoint first, SKPoint second, SKPoint end) =>
        Invariant($"C{first.X:0.0} {first.Y:0.0} {second.X:0.0} {second.Y:0.0} {end.X:0.0} {end.Y:0.0}");
}
