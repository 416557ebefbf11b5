using System.Runtime.InteropServices;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A shaped text broken into lines at one size.</summary>
internal sealed class TextLines
{
    /// <summary>No screen has room for larger letters.</summary>
    private const float LargestSize = 1000;

    /// <summary>A text so many times as high as its box isn't tried at every size.</summary>
    private const int FarTooHigh = 16;

    /// <summary>A Japanese line may end sooner to keep a word whole, if so much of it is filled.</summary>
    private const float LeastFilled = 0.6f;

    private readonly record struct Line(int Start, int End);

    private readonly ShapedText text;
    private readonly TextStyle style;
    private readonly List<Line> lines = [];

    /// <summary>Some word was wider than a line and had to be broken inside.</summary>
    public bool BreaksWords { get; private set; }

    private TextLines(ShapedText text, TextStyle style, float size, float width)
    {
        (this.text, this.style, FontSize) = (text, style, size);
        // A text shrunk to fit exactly must not miss by a rounding error.
        Break(Math.Max(0, width) / size + 0.001f);
        Extent = new SKSize(lines.Count == 0 ? 0 : lines.Max(Width), lines.Count * LineHeight);
    }

    public float FontSize { get; }
    public float LineHeight => FontSize * style.LineSpacing;
    public int Count => lines.Count;
    public SKSize Extent { get; }

    /// <summary>Baseline of the first line, with the capitals in the middle of the line.</summary>
    public float FirstBaseline => (LineHeight + text.CapHeight * FontSize) / 2;

    /// <summary>
    /// Breaks a text to a width. A style that may shrink keeps a text on one line if it can; otherwise the text wraps, and shrinks
    /// only until it fits the box.
    /// </summary>
    public static TextLines Fit(ShapedText text, TextStyle style, float width, float height)
    {
        var size = Math.Min(style.Size, LargestSize);
        var smallest = style.SmallestSize > 0 ? Math.Min(style.SmallestSize, size) : size;
        var unbroken = new TextLines(text, style, size, float.PositiveInfinity);
        var oneLine = unbroken.Extent.Width > width ? size * width / unbroken.Extent.Width : size;

        var lines = new TextLines(text, style, oneLine >= smallest && !style.WrapsFirst ? oneLine : size, width);
        while (lines.FontSize > smallest && !lines.Fits(height))
            lines = new TextLines(text, style, Math.Max(smallest, lines.Extent.Height > FarTooHigh * height ? lines.FontSize / 2 : lines.FontSize - 0.5f), width);
        return style.Align == TextAlign.Center ? lines.Balanced() : lines;
    }

    // Centred lines look best when none is much shorter than the others.
    private TextLines Balanced()
    {
        var best = this;
        var (low, high) = (Extent.Width / 2, Extent.Width);
        while (Count > 1 && high - low > FontSize / 8)
        {
            var middle = (low + high) / 2;
            var tighter = new TextLines(text, style, FontSize, middle);
            if (tighter.Count > Count || tighter.BreaksWords != BreaksWords)
                low = middle;
            else
                (best, high) = (tighter, middle);
        }
        return best;
    }

    private bool Fits(float height) =>
        !BreaksWords && Extent.Height <= height && (style.MaxLines == 0 || Count <= style.MaxLines);

    /// <summary>Index of the character after a number of lines.</summary>
    public int EndOfLine(int count) => lines[count - 1].End;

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
        var (lastBreak, lastPhrase) = (start, start);
        for (var i = start + 1; i <= end; i++)
        {
            if (i < end && !LineBreaks.Before(text.Text, i))
                continue;
            if (lastBreak > start && !Holds(start, i, width))
            {
                if (lastPhrase > start && text.Width(start, lastPhrase) >= width * LeastFilled)
                    lastBreak = lastPhrase;
                lines.Add(Trimmed(start, lastBreak));
                start = lastBreak;
            }
            while (!Holds(start, i, width) && LongestPart(start, i, width) is var cut && cut < i)
            {
                BreaksWords = true;
                lines.Add(new Line(start, cut));
                start = cut;
            }
            lastBreak = i;
            if (text.HasPhrases && i < end && LineBreaks.BeforePhrase(text.Text, i))
                lastPhrase = i;
        }
        lines.Add(Trimmed(start, end));
    }

    // Where to break a word that is wider than a line: as late as possible, but after one letter at least.
    private int LongestPart(int start, int end, float width)
    {
        var cut = end;
        for (var i = start + 1; i < end; i++)
        {
            if (!text.IsLetterStart(i))
                continue;
            if (cut < end && text.Width(start, i) > width)
                break;
            cut = i;
        }
        return cut;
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

    /// <summary>Puts the glyphs of each line into a drawing whose zero is the baseline.</summary>
    public IEnumerable<SKTextBlob?> Draw(float width, bool rightToLeft, int shownLetters)
    {
        var shownEnd = EndOf(shownLetters);
        var box = float.IsFinite(width) ? width : Extent.Width;
        foreach (var line in lines)
        {
            var room = box - Width(line);
            yield return Draw(line, shownEnd, style.Align switch
            {
                TextAlign.Center => room / 2,
                TextAlign.Start => rightToLeft ? room : 0,
                TextAlign.Own => text.IsRightToLeft ? room : 0,
                _ => rightToLeft ? 0 : room,
            });
        }
    }

    private int EndOf(int letters)
    {
        var end = 0;
        while (end < text.Text.Length && (!text.IsLetterStart(end) || letters-- > 0))
            end++;
        return end;
    }

    private SKTextBlob? Draw(Line line, int shownEnd, float x)
    {
        using var builder = new SKTextBlobBuilder();
        var runs = text.Runs.Where(run => run.Start < line.End && run.End > line.Start).ToArray();
        Bidi.Reorder(runs.AsSpan(), run => run.Level);

        var ids = new List<ushort>();
        var places = new List<SKPoint>();
        foreach (var run in runs)
        {
            ids.Clear();
            places.Clear();
            foreach (var glyph in run.Between(line.Start, line.End))
            {
                if (glyph.Character < shownEnd)
                {
                    ids.Add(glyph.Id);
                    places.Add(new SKPoint(x + glyph.X * FontSize, glyph.Y * FontSize));
                }
                x += glyph.Advance * FontSize;
            }
            if (ids.Count == 0)
                continue;
            using var font = run.Font.At(FontSize);
            builder.AddPositionedRun(CollectionsMarshal.AsSpan(ids), font, CollectionsMarshal.AsSpan(places));
        }
        return builder.Build();
    }
}
