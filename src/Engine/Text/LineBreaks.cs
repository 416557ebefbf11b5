using System.Globalization;

namespace BrindleCove.Engine;

/// <summary>Where a line may end: after spaces and U+200B, after hyphens in words, and between Chinese and Japanese characters.</summary>
internal static class LineBreaks
{
    // Marks that no line begins with, besides closing brackets and quotes.
    private const string Closing = ".,:;!?%…‰°،؛؟٪।॥ๆฯ、。，．：；！？％・ー々〻ゝゞヽヾぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";

    private const char FirstHiragana = '\u3041', LastHiragana = '\u309F';

    /// <summary>True when a new line may begin with the character at an index.</summary>
    public static bool Before(string text, int index)
    {
        var next = text[index];
        if (index == 0 || IsBlank(next) || char.IsLowSurrogate(next) || IsClosing(next))
            return false;

        var last = text[index - 1];
        if (IsOpening(last) || (last == ' ' && index > 1 && IsOpening(text[index - 2])))
            return false;
        return IsBlank(last) || IsEastAsian(last) || IsEastAsian(next)
            || (last is '-' or '‐' or '–' or '—' && index > 1 && char.IsLetter(text[index - 2]) && char.IsLetter(next));
    }

    /// <summary>Only Japanese bends its words in letters of their own, which shows where one ends.</summary>
    public static bool HavePhrases(string text) => text.AsSpan().ContainsAnyInRange(FirstHiragana, LastHiragana);

    /// <summary>True when a Japanese phrase may begin with the character at an index. Lines end there if they can, so that no word is torn.</summary>
    public static bool BeforePhrase(string text, int index)
    {
        if (!Before(text, index) || IsPolite(text, index - 1))
            return false;
        var last = text[index - 1];
        if (IsBlank(last) || char.IsPunctuation(last))
            return true;
        return IsHiragana(last) && last != 'っ' && !(last == 'の' && index > 1 && text[index - 2] is 'こ' or 'そ' or 'あ' or 'ど')
            && (!IsHiragana(text[index]) || IsPolite(text, index));
    }

    // The small word of respect that belongs to the noun behind it.
    private static bool IsPolite(string text, int index) =>
        text[index] is 'お' or 'ご' && index + 1 < text.Length && char.IsLetter(text[index + 1]) && !IsHiragana(text[index + 1]);

    private static bool IsHiragana(char letter) => letter is >= FirstHiragana and <= LastHiragana;

    /// <summary>Blanks that end a word. Those at the end of a line take no room.</summary>
    public static bool IsBlank(char letter) => letter is ' ' or '\u200B' or '\u3000';

    private static bool IsClosing(char letter) => Closing.Contains(letter)
        || char.GetUnicodeCategory(letter) is UnicodeCategory.ClosePunctuation or UnicodeCategory.FinalQuotePunctuation;

    private static bool IsOpening(char letter) =>
        char.GetUnicodeCategory(letter) is UnicodeCategory.OpenPunctuation or UnicodeCategory.InitialQuotePunctuation;

    // Korean is left out: it breaks at its spaces. Surrogates of the supplementary ideographic planes begin at D840.
    private static bool IsEastAsian(char letter) =>
        letter is (>= '\u2E80' and <= '\u312F') or (>= '\u3190' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF')
            or (>= '\uFF01' and <= '\uFF9F') or (>= '\uD840' and <= '\uD8FF');
}
