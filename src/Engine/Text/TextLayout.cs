using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// A text in a box: shaped, broken into lines and ready to draw. It is laid out when something first asks for it after a change;
/// drawing it again costs one call and no memory.
/// </summary>
public sealed class TextLayout(FontBook fonts) : IDisposable
{
    /// <summary>No page has room for more characters. Others may send any number, and the rest is left out.</summary>
    private const int Longest = 20_000;

    private readonly TextPaint paint = new();
    private ShapedText? shaped;
    private TextLines? lines;
    private bool isCut;
    private SKTextBlob?[]? drawings;

    public string Text { get; set => Change(ref field, value.Length > Longest ? value[..Longest] : value, reshapes: true); } = "";

    public TextStyle Style { get; set => Change(ref field, value, reshapes: true); } = new();

    /// <summary>Room for a line. Without it lines end only where the text says so.</summary>
    public float Width { get; set => Change(ref field, value); } = float.PositiveInfinity;

    /// <summary>Room for all lines; only a style that may shrink heeds it.</summary>
    public float Height { get; set => Change(ref field, value); } = float.PositiveInfinity;

    /// <summary>Language tag as "ja" or "tr": some letters look different from language to language.</summary>
    public string Language { get; set => Change(ref field, value, reshapes: true); } = "";

    /// <summary>The interface reads from right to left: lines start there, and so do texts without letters.</summary>
    public bool RightToLeft { get; set => Change(ref field, value, reshapes: true); }

    /// <summary>How many letters are shown, in reading order. The lines stay as they are while a text is written letter by letter.</summary>
    public int ShownLetters
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            ForgetDrawings();
        }
    } = int.MaxValue;

    public int LetterCount => Shaped.LetterCount;

    public int LineCount => Lines.Count;

    /// <summary>Width of the longest line, and height of all.</summary>
    public SKSize Size => Lines.Extent;

    /// <summary>The size after shrinking.</summary>
    public float FontSize => Lines.FontSize;

    /// <summary>How far a character stands from where a single line begins.</summary>
    public float PlaceOf(int character) => Shaped.Width(0, Math.Clamp(character, 0, Text.Length)) * FontSize;

    /// <summary>The box is too small: the text is cut, some word is broken inside, or lines stand over the edge.</summary>
    public bool IsCramped => Lines.BreaksWords || isCut || Lines.Extent.Width > Width + 1 || (Lines.Count > 1 && Lines.Extent.Height > Height + 1);

    /// <summary>No font has some of the characters; they are left out.</summary>
    public bool LacksGlyphs => Shaped.LacksGlyphs;

    private ShapedText Shaped => shaped ??= Shape(Text);

    private TextLines Lines => lines ??= Fit();

    private ShapedText Shape(string text) => new(text, fonts, Style, Language, RightToLeft);

    private TextLines Fit()
    {
        var all = TextLines.Fit(Shaped, Style, Width, Height);
        isCut = Style.MaxLines > 0 && all.Count > Style.MaxLines;
        if (!isCut)
            return all;

        // Cut letter by letter until there is room for the dots.
        var end = all.EndOfLine(Style.MaxLines);
        TextLines cut;
        do
            cut = TextLines.Fit(Shape(string.Concat(Text.AsSpan(0, end).TrimEnd(" .,;:"), "…")), Style, Width, Height);
        while (cut.Count > Style.MaxLines && --end > 0);
        return cut;
    }

    /// <summary>Draws the text with the upper left corner of its box at a place.</summary>
    public void Draw(SKCanvas canvas, float x, float y, Colour colour)
    {
        drawings ??= [.. Lines.Draw(Width, RightToLeft, ShownLetters)];
        paint.Draw(canvas, drawings, x, y, Style, Lines, colour);
    }

    private void Change<T>(ref T field, T value, bool reshapes = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        lines = null;
        if (reshapes)
            shaped = null;
        ForgetDrawings();
    }

    private void ForgetDrawings()
    {
        foreach (var drawing in drawings ?? [])
            drawing?.Dispose();
        drawings = null;
    }

    public void Dispose()
    {
        ForgetDrawings();
        paint.Dispose();
    }
}
