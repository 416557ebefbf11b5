using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A shaped text broken into lines at one size.</summary>
internal sealed class TextLines
{
    private readonly record struct Line(int Start, int End);

    private readonly ShapedText text;
    private readonly TextStyle style;
    private readonly List<Line> lines = [];

    // Some word was wider than a line and had to be broken inside.
    private bool breaksWords;

    private TextLines(ShapedText text, TextStyle style, float size, float width)
    {
        (this.text, this.style, FontSize) = (text, style, size);
        // A text shrunk to fit exactly must not miss by a rounding error.
        Break(width / size + 0.001f);
        Extent = new SKSize(lines.Count == 0 ? 0 : lines.Max(Width), lines.Count * LineHeight);
    }

    public float FontSize { get; }
    public float LineHeight => FontSize * style.LineSpacing;
    public int Count => lines.Count;
    public SKSize Extent { get; }
    public int LetterCount => Enumerable.Range(0, text.Text.Length).Count(text.IsLetterStart);

    /// <summary>Baseline of the first line, with the capitals in the middle of the line.</summary>
    public float FirstBaseline => (LineHeight + text.CapHeight * FontSize) / 2;

    /// <summary>
    /// Breaks a text to a width. A style that may shrink keeps a text on one line if it can; otherwise the text wraps, and shrinks
    /// only until it fits the box.
    /// </summary>
    public static TextLines Fit(ShapedText text, TextStyle style, float width, float height)
    {
        var smallest = style.SmallestSize > 0 ? Math.Min(style.SmallestSize, style.Size) : style.Size;
        var unbroken = new TextLines(text, style, style.Size, float.PositiveInfinity);
        var oneLine = Math.Min(style.Size, style.Size * width / Math.Max(unbroken.Extent.Width, 1));
        if (oneLine >= smallest)
            return new TextLines(text, style, oneLine, width);

        var size = style.Size;
        var lines = new TextLines(text, style, size, width);
        while (size > smallest && !lines.Fits(height))
        {
            size = Math.Max(smallest, size - 0.5f);
            lines = new TextLines(text, style, size, width);
        }
        return lines;
    }

    private bool Fits(float height) =>
        !breaksWords && Extent.Height <= height && (style.MaxLines == 0 || Count <= style.MaxLines);

    private float Width(Line line) => text.Width(line.Start, line.End) * FontSize;

    private void Break(float width)
    {
        var content = text.Text;
        for (var start = 0; start < content.Length;)
        {
            var end = content.IndexOf('\n', start);
            if (end < 0)
                end = content.Length;
            BreakParagraph(start, end, width);
            start = end + 1;
        }
    }

    private void BreakParagraph(int start, int end, float width)
    {
        var lastBreak = start;
        for (var i = start + 1; i <= end; i++)
        {
            if (i < end && !LineBreaks.Before(text.Text, i))
                continue;
            if (!Holds(start, i, width) && lastBreak > start)
            {
                lines.Add(Trimmed(start, lastBreak));
                start = lastBreak;
            }
            while (!Holds(start, i, width))
            {
                breaksWords = true;
                var cut = start + 1;
                for (var next = cut + 1; next < i && Holds(start, next, width); next++)
                    if (text.IsLetterStart(next))
                        cut = next;
                lines.Add(new Line(start, cut));
                start = cut;
            }
            lastBreak = i;
        }
        lines.Add(Trimmed(start, end));
    }

    private bool Holds(int start, int end, float width)
    {
        var line = Trimmed(start, end);
        return text.Width(line.Start, line.End) <= width;
    }

    private Line Trimmed(int start, int end)
    {
        while (end > start && LineBreaks.IsBlank(text.Text[end - 1]))
            end--;
        return new Line(start, end);
    }

    /// <summary>Puts the glyphs of all lines into one drawing, or gives null when nothing is to be seen.</summary>
    public SKTextBlob? Place(float width, bool rightToLeft, int shownLetters)
    {
        using var builder = new SKTextBlobBuilder();
        var shownEnd = 0;
        for (var letters = 0; shownEnd < text.Text.Length; shownEnd++)
            if (text.IsLetterStart(shownEnd) && ++letters > shownLetters)
                break;

        var box = float.IsFinite(width) ? width : Extent.Width;
        var baseline = FirstBaseline;
        foreach (var line in lines)
        {
            var room = box - Width(line);
            var left = style.Align switch
            {
                TextAlign.Center => room / 2,
                TextAlign.Start => rightToLeft ? room : 0,
                _ => rightToLeft ? 0 : room,
            };
            PlaceLine(builder, line, shownEnd, left, baseline);
            baseline += LineHeight;
        }
        return builder.Build();
    }

    private void PlaceLine(SKTextBlobBuilder builder, Line line, int shownEnd, float x, float baseline)
    {
        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        foreach (var run in text.Runs.Where(run => run.Start < line.End && run.End > line.Start))
        {
            ids.Clear();
            places.Clear();
            foreach (var glyph in run.Glyphs)
            {
                if (glyph.Character < line.Start || glyph.Character >= line.End)
                    continue;
                if (glyph.Id != 0 && glyph.Character < shownEnd)
                {
                    ids.Add(glyph.Id);
                    places.Add(new SKPoint(x + glyph.X * FontSize, baseline + glyph.Y * FontSize));
                }
                x += glyph.Advance * FontSize;
            }
            if (ids.Count == 0)
                continue;
            using var font = new SKFont(run.Font.Typeface, FontSize)
            {
                Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None,
            };
            builder.AddPositionedRun(ids.ToArray(), font, places.ToArray());
        }
    }
}
