using HarfBuzzSharp;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>One font file, ready to shape and to draw. Any thread may use it.</summary>
internal sealed class Font : IDisposable
{
    /// <summary>Shaping counts in this many steps per em.</summary>
    public const int Scale = 1 << 14;

    private readonly Blob data;
    private readonly Face face;
    private readonly HarfBuzzSharp.Font shaper;

    private Font(SKTypeface typeface, string file)
    {
        Typeface = typeface;
        Family = typeface.FamilyName;
        Weight = typeface.FontWeight;
        CapHeight = MeasureCapital(typeface);

        data = Blob.FromFile(file);
        face = new Face(data, 0);
        shaper = new HarfBuzzSharp.Font(face);
        shaper.SetScale(Scale, Scale);
        shaper.SetFunctionsOpenType();
    }

    public SKTypeface Typeface { get; }
    public string Family { get; }
    public int Weight { get; }

    /// <summary>Height of a capital letter, as a share of the size.</summary>
    public float CapHeight { get; }

    /// <summary>Opens a font file, or gives null when it isn't one.</summary>
    public static Font? Open(string file) => SKTypeface.FromFile(file) is { } typeface ? new Font(typeface, file) : null;

    public bool Has(int character) => shaper.TryGetNominalGlyph(character, out _);

    /// <summary>The font for drawing at a size. Letters keep their exact places, so that a text that moves or grows doesn't tremble.</summary>
    public SKFont At(float size) =>
        new(Typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    public void Shape(HarfBuzzSharp.Buffer text) => shaper.Shape(text);

    // The height that fonts state of themselves isn't always true.
    private static float MeasureCapital(SKTypeface typeface)
    {
        const float usual = 0.714f;
        using var font = new SKFont(typeface, 1000);
        if (!font.ContainsGlyph('H'))
            return usual;
        font.MeasureText("H", out var bounds);
        return -bounds.Top / 1000;
    }

    public void Dispose()
    {
        shaper.Dispose();
        face.Dispose();
        data.Dispose();
        Typeface.Dispose();
    }
}
