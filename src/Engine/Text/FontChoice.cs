using System.Globalization;
using System.Text;

namespace BrindleCove.Engine;

/// <summary>
/// Chooses the fonts of one text: the first font that has all its letters, so that a line doesn't mix faces. Where no font has them
/// all, the common one, with others for what it lacks.
/// </summary>
internal sealed class FontChoice
{
    private readonly FontBook book;
    private readonly Font[] fonts;

    public FontChoice(FontBook book, TextStyle style, string text, string language)
    {
        this.book = book;
        fonts = book.InOrder(style.Family, style.Weight, language);
        Main = fonts.FirstOrDefault(font => HasLetters(font, text))
            ?? fonts.FirstOrDefault(font => font.Family == FontBook.CommonFamily) ?? fonts[0];
    }

    public Font Main { get; }

    /// <summary>The font for a character that follows one drawn with another font.</summary>
    public Font For(Rune character, Font last)
    {
        if (JoinsTheLast(character))
            return last;
        return Main.Has(character.Value) ? Main : fonts.FirstOrDefault(font => font.Has(character.Value)) ?? book.SystemFont(character.Value) ?? last;
    }

    private static bool HasLetters(Font font, string text)
    {
        foreach (var rune in text.EnumerateRunes())
            if (Rune.IsLetter(rune) && !font.Has(rune.Value))
                return false;
        return true;
    }

    /// <summary>Marks sit on the letter before them, and a blank or an invisible sign needs no font of its own.</summary>
    public static bool JoinsTheLast(Rune character) => Rune.IsWhiteSpace(character) || Rune.GetUnicodeCategory(character)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark
        or UnicodeCategory.Format or UnicodeCategory.Control;
}
