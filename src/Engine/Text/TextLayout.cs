using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// A text in a box: shaped, broken into lines and ready to draw. It is laid out when something first asks for it after a change;
/// drawing it again costs one call and no memory.
/// </summary>
public sealed class TextLayout(FontBook fonts) : IDisposable
{
    private readonly TextPaint paint = new();
    private ShapedText? shaped;
    private TextLines? lines;
    private SKTextBlob? blob;

    public string Text { get; set => Change(ref field, value, reshapes: true); } = "";

    public TextStyle Style
    {
        get;
        set
        {
            if (value.HasLayoutOf(field))
                field = value;
            else
                Change(ref field, value, reshapes: (value.Family, value.Weight, value.Raw) != (field.Family, field.Weight, field.Raw));
        }
    } = new();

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
            ForgetBlob();
        }
    } = int.MaxValue;

    public int LetterCount => Lines.LetterCount;

    public int LineCount => Lines.Count;

    /// <summary>Width of the longest line, and height of all.</summary>
    public SKSize Size => Lines.Extent;

    /// <summary>The size after shrinking.</summary>
    public float FontSize => Lines.FontSize;

    private TextLines Lines => lines ??= TextLines.Fit(
        shaped ??= new ShapedText(Text, fonts, Style, Language, RightToLeft), Style, Width, Height);

    /// <summary>Draws the text with the upper left corner of its box at a place.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float opacity = 1)
    {
        blob ??= Lines.Place(Width, RightToLeft, ShownLetters);
        if (blob is not null)
            paint.Draw(canvas, blob, x, y, Style, Lines, opacity);
    }

    private void Change<T>(ref T field, T value, bool reshapes = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        lines = null;
        if (reshapes)
            shaped = null;
        ForgetBlob();
    }

    private void ForgetBlob()
    {
        blob?.Dispose();
        blob = null;
    }

    public void Dispose()
    {
        ForgetBlob();
        paint.Dispose();
    }
}
