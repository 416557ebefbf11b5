using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace BrindleCove.Engine;

/// <summary>A glyph with its place, in ems; <see cref="Character"/> is the index of the first character that it draws.</summary>
internal readonly record struct Glyph(ushort Id, int Character, float Advance, float X, float Y);

/// <summary>Characters that share font, script and direction. An odd level reads from right to left.</summary>
internal sealed record GlyphRun(int Start, int End, byte Level, Font Font, Glyph[] Glyphs);

/// <summary>A text as glyphs, before it is broken into lines. Measures are ems, so that it serves every size.</summary>
internal sealed class ShapedText
{
    // Where the text begins in ems at each character, in reading order; equal within a letter that several characters make up.
    private readonly float[] edges;
    private readonly bool[] letterStarts;

    public ShapedText(string text, FontBook fonts, TextStyle style, string language, bool rightToLeft)
    {
        Text = text;
        edges = new float[text.Length + 1];
        letterStarts = new bool[text.Length + 1];
        letterStarts[text.Length] = true;
        var choice = new FontChoice(fonts, style, text, language);
        CapHeight = choice.Main.CapHeight;
        Runs = Shape(choice, language, rightToLeft);
        Measure();
    }

    public string Text { get; }
    public IReadOnlyList<GlyphRun> Runs { get; }
    public float CapHeight { get; }

    /// <summary>Width of the characters from one index up to another.</summary>
    public float Width(int start, int end) => edges[end] - edges[start];

    /// <summary>True when a letter with its marks begins at an index.</summary>
    public bool IsLetterStart(int index) => letterStarts[index];

    private List<GlyphRun> Shape(FontChoice choice, string language, bool rightToLeft)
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
            var changes = nextFont != font || (nextScript != script && script != Script.Common);
            if (changes && i > start)
            {
                runs.Add(Shape(buffer, start, i, 0, font, script, language));
                start = i;
            }
            (font, script) = (nextFont, nextScript);
            i += length;
        }
        if (start < Text.Length)
            runs.Add(Shape(buffer, start, Text.Length, 0, font, script, language));
        return runs;
    }

    private GlyphRun Shape(Buffer buffer, int start, int end, byte level, Font font, Script script, string language)
    {
        buffer.ClearContents();
        buffer.AddUtf16(Text.AsSpan(), start, end - start);
        buffer.Direction = level % 2 == 0 ? Direction.LeftToRight : Direction.RightToLeft;
        buffer.Script = script;
        if (language != "")
            buffer.Language = new Language(language);
        font.Shape(buffer);

        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new Glyph[infos.Length];
        for (var i = 0; i < glyphs.Length; i++)
            glyphs[i] = new Glyph((ushort)infos[i].Codepoint, (int)infos[i].Cluster, (float)places[i].XAdvance / Font.Scale,
                (float)places[i].XOffset / Font.Scale, (float)-places[i].YOffset / Font.Scale);
        return new GlyphRun(start, end, level, font, glyphs);
    }

    private void Measure()
    {
        foreach (var glyph in Runs.SelectMany(run => run.Glyphs))
        {
            letterStarts[glyph.Character] = true;
            edges[glyph.Character + 1] += glyph.Advance;
        }
        for (var i = 1; i < edges.Length; i++)
            edges[i] += edges[i - 1];
    }
}
