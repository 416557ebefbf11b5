using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace BrindleCove.Engine;

/// <summary>A glyph with its place, in ems; <see cref="Character"/> is the index of the first character that it draws.</summary>
internal readonly record struct Glyph(ushort Id, int Character, float Advance, float X, float Y);

/// <summary>Characters that share font, script and direction. An odd level reads from right to left.</summary>
internal sealed record GlyphRun(int Start, int End, byte Level, Font Font, Glyph[] Glyphs)
{
    /// <summary>The glyphs of the characters from one index up to another, from left to right.</summary>
    public ReadOnlySpan<Glyph> Between(int start, int end) =>
        Level % 2 == 0 ? Glyphs.AsSpan(Place(start)..Place(end)) : Glyphs.AsSpan(Place(end)..Place(start));

    // How many glyphs stand left of a character's first one. Glyphs follow the characters, or run against them.
    private int Place(int character)
    {
        var (low, high) = (0, Glyphs.Length);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Level % 2 == 0 ? Glyphs[middle].Character < character : Glyphs[middle].Character >= character)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}

/// <summary>A text as glyphs, before it is broken into lines. Measures are ems, so that it serves every size.</summary>
internal sealed class ShapedText
{
    // Where the text begins in ems at each character, in reading order; equal within a letter that several characters make up.
    private readonly float[] edges;
    private readonly bool[] letterStarts;

    public ShapedText(string text, FontBook fonts, TextStyle style, string language, bool rightToLeft)
    {
        (Text, var levels) = style.Raw ? Bidi.FromDisplayOrder(text) : (text, Bidi.Levels(text, rightToLeft));
        IsRightToLeft = levels is [not 0, ..];
        HasPhrases = LineBreaks.HavePhrases(text);
        edges = new float[text.Length + 1];
        letterStarts = new bool[text.Length];
        var choice = new FontChoice(fonts, style, text, language);
        CapHeight = choice.Main.CapHeight;
        Runs = Shape(levels, choice, language);
        Measure();
    }

    /// <summary>The text in reading order.</summary>
    public string Text { get; }
    public IReadOnlyList<GlyphRun> Runs { get; }
    public float CapHeight { get; }

    /// <summary>Its first line reads from right to left.</summary>
    public bool IsRightToLeft { get; }

    /// <summary>Its lines should end between phrases, not only between letters.</summary>
    public bool HasPhrases { get; }

    public bool LacksGlyphs { get; private set; }
    public int LetterCount { get; private set; }

    /// <summary>Width of the characters from one index up to another.</summary>
    public float Width(int start, int end) => edges[end] - edges[start];

    /// <summary>True when a letter with its marks begins at an index.</summary>
    public bool IsLetterStart(int index) => letterStarts[index];

    private List<GlyphRun> Shape(byte[] levels, FontChoice choice, string language)
    {
        var runs = new List<GlyphRun>();
        using var buffer = new Buffer();
        var start = 0;
        var (font, script) = (choice.Main, Script.Common);
        for (var i = 0; i < Text.Length;)
        {
            Rune.DecodeFromUtf16(Text.AsSpan(i), out var rune, out var length);
            var nextFont = choice.For(rune, font);
            var nextScript = UnicodeFunctions.Default.GetScript(rune.Value);
            if (nextScript == Script.Common || nextScript == Script.Inherited)
                nextScript = script;
            var continues = nextFont == font && levels[i] == levels[start] && (nextScript == script || script == Script.Common);
            if (!continues && i > start)
            {
                runs.Add(Shape(buffer, start, i, levels[start], font, script, language));
                start = i;
            }
            (font, script) = (nextFont, nextScript);
            i += length;
        }
        if (start < Text.Length)
            runs.Add(Shape(buffer, start, Text.Length, levels[start], font, script, language));
        return runs;
    }

    private GlyphRun Shape(Buffer buffer, int start, int end, byte level, Font font, Script script, string language)
    {
        buffer.ClearContents();
        buffer.AddUtf16(Text.AsSpan(), start, end - start);
        buffer.Direction = level % 2 == 0 ? Direction.LeftToRight : Direction.RightToLeft;
        buffer.Script = script;
        if (language != "")
            buffer.Language = new HarfBuzzSharp.Language(language);
        font.Shape(buffer);

        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new List<Glyph>(infos.Length);
        for (var i = 0; i < infos.Length; i++)
        {
            var (glyph, character) = ((ushort)infos[i].Codepoint, (int)infos[i].Cluster);
            if (glyph != 0)
                glyphs.Add(new(glyph, character, InEms(places[i].XAdvance), InEms(places[i].XOffset), -InEms(places[i].YOffset)));
            else if (!char.IsControl(Text[character]))
                LacksGlyphs = true;     // it is left out: nobody may see a box
        }
        return new GlyphRun(start, end, level, font, [.. glyphs]);
    }

    private static float InEms(int steps) => (float)steps / Font.Scale;

    private void Measure()
    {
        foreach (var run in Runs)
            foreach (var glyph in run.Glyphs)
            {
                letterStarts[glyph.Character] = true;
                edges[glyph.Character + 1] += glyph.Advance;
            }
        for (var i = 1; i < edges.Length; i++)
            edges[i] += edges[i - 1];
        LetterCount = letterStarts.Count(isStart => isStart);
    }
}
