using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;

namespace BrindleCove.Engine;

/// <summary>
/// The Unicode bidirectional algorithm without its marks for embeddings: finds which characters of a text run from right to left.
/// The letters and numbers in the rules' names (W1, N0) are those of Unicode's Annex 9.
/// </summary>
internal static partial class Bidi
{
    private enum Class : byte { L, R, AL, EN, ES, ET, AN, CS, NSM, BN, ON }

    private readonly record struct ClassRange(int First, int Last, Class Class);

    private const int MostOpen = 63;

    private static readonly ClassRange[] Ranges = ReadRanges();

    /// <summary>The level of each character. Odd ones run from right to left; a higher one is set into the lower ones around it.</summary>
    /// <param name="rightToLeft">The direction of paragraphs without letters.</param>
    public static byte[] Levels(string text, bool rightToLeft)
    {
        var levels = new byte[text.Length];
        if (!rightToLeft && !text.AsSpan().ContainsAnyInRange('\u0590', '\u08FF') && !text.AsSpan().ContainsAnyInRange('\uD800', '\uFEFF'))
            return levels;      // nothing from right to left: most texts of most languages

        for (var start = 0; start < text.Length;)
        {
            var end = text.IndexOf('\n', start) is var found and >= 0 ? found + 1 : text.Length;
            Resolve(text.AsSpan(start, end - start), levels.AsSpan(start, end - start), rightToLeft);
            start = end;
        }
        return levels;
    }

    /// <summary>
    /// Brings a text that is stored in display order into reading order. Shown by these levels, its characters stand from left to
    /// right as they were stored, and each mark is on its letter.
    /// </summary>
    public static (string Text, byte[] Levels) FromDisplayOrder(string text)
    {
        var letters = text.ToCharArray();
        var levels = new byte[text.Length];
        for (var start = 0; start < text.Length; start++)
        {
            var end = start;
            while (end < text.Length && ClassOf(text[end]) is Class.R or Class.AL or Class.NSM)
                end++;
            if (end == start)
                continue;
            Array.Reverse(letters, start, end - start);
            levels.AsSpan(start, end - start).Fill(1);
            start = end;
        }
        return (new string(letters), levels);
    }

    /// <summary>Orders the pieces of one line, given in reading order, from left to right (rule L2).</summary>
    public static void Reorder<T>(Span<T> pieces, Func<T, byte> levelOf)
    {
        byte highest = 0;
        foreach (var piece in pieces)
            highest = Math.Max(highest, levelOf(piece));
        for (var level = highest; level > 0; level--)
            for (var start = 0; start < pieces.Length; start++)
            {
                var end = start;
                while (end < pieces.Length && levelOf(pieces[end]) >= level)
                    end++;
                pieces[start..end].Reverse();
                start = end;
            }
    }

    private static void Resolve(ReadOnlySpan<char> text, Span<byte> levels, bool rightToLeft)
    {
        // Invisible characters and second halves of pairs take no part, and later follow the character before them.
        var places = new List<int>(text.Length);
        var found = new List<Class>(text.Length);
        for (var i = 0; i < text.Length;)
        {
            Rune.DecodeFromUtf16(text[i..], out var rune, out var length);
            if (ClassOf(rune.Value) is var own and not Class.BN)
            {
                places.Add(i);
                found.Add(own);
            }
            i += length;
        }

        var classes = CollectionsMarshal.AsSpan(found);
        var firstLetter = classes.IndexOfAny(Class.L, Class.R, Class.AL);
        var isOdd = firstLetter < 0 ? rightToLeft : classes[firstLetter] != Class.L;
        var paragraph = isOdd ? Class.R : Class.L;
        ResolveNumbers(classes, paragraph);
        ResolveBrackets(text, places, classes, paragraph);
        ResolveNeutrals(classes, paragraph);

        var level = (byte)(isOdd ? 1 : 0);
        for (int i = 0, next = 0; i < levels.Length; i++)
        {
            if (next < places.Count && places[next] == i)
                level = Level(classes[next++], isOdd);
            levels[i] = level;
        }
    }

    private static byte Level(Class resolved, bool isOdd) => resolved switch
    {
        Class.R => 1,
        Class.L when !isOdd => 0,
        _ => 2,     // numbers always, and what reads from left to right inside a paragraph that doesn't
    };

    // Rules W1 to W7: signs and digits become part of a number, or take the side of the letters before them.
    private static void ResolveNumbers(Span<Class> classes, Class paragraph)
    {
        var letter = paragraph;
        for (var i = 0; i < classes.Length; i++)
        {
            if (classes[i] is Class.L or Class.R or Class.AL)
                letter = classes[i];
            classes[i] = classes[i] switch
            {
                Class.NSM => i > 0 ? classes[i - 1] : paragraph,
                Class.AL => Class.R,
                Class.EN when letter == Class.AL => Class.AN,
                var other => other,
            };
        }

        for (var i = 1; i < classes.Length - 1; i++)
            if (classes[i - 1] == classes[i + 1] && (classes[i - 1], classes[i]) is (Class.EN, Class.ES or Class.CS) or (Class.AN, Class.CS))
                classes[i] = classes[i - 1];
        for (var i = 1; i < classes.Length; i++)
            if (classes[i] == Class.ET && classes[i - 1] == Class.EN)
                classes[i] = Class.EN;
        for (var i = classes.Length - 2; i >= 0; i--)
            if (classes[i] == Class.ET && classes[i + 1] == Class.EN)
                classes[i] = Class.EN;

        letter = paragraph;
        foreach (ref var found in classes)
        {
            if (found is Class.L or Class.R)
                letter = found;
            else if (found is Class.ES or Class.ET or Class.CS)
                found = Class.ON;
            else if (found == Class.EN && letter == Class.L)
                found = Class.L;
        }
    }

    // Rule N0: both brackets of a pair take the same side. Whoever opens more than 63 at once gets no help with them (BD16).
    private static void ResolveBrackets(ReadOnlySpan<char> text, List<int> places, Span<Class> classes, Class paragraph)
    {
        var open = new Stack<(char Closing, int Index)>();
        var pairs = new List<(int Open, int Close)>();
        for (var i = 0; i < classes.Length; i++)
        {
            var letter = text[places[i]];
            if (classes[i] != Class.ON || ClosingOf(letter) is not { } closing)
                continue;
            if (closing != letter && open.Count == MostOpen)
                return;
            if (closing != letter)
                open.Push((closing, i));
            else if (open.Any(bracket => bracket.Closing == letter))
            {
                while (open.Peek().Closing != letter)
                    open.Pop();
                pairs.Add((open.Pop().Index, i));
            }
        }

        foreach (var (first, last) in pairs.OrderBy(pair => pair.Open))
        {
            var inside = classes[(first + 1)..last];
            var other = paragraph == Class.L ? Class.R : Class.L;
            if (HasSide(inside, paragraph))
                classes[first] = classes[last] = paragraph;
            else if (HasSide(inside, other))
                classes[first] = classes[last] = SideBefore(classes, first, paragraph);
        }
    }

    // The closing partner of an opening bracket, a closing bracket itself, or null.
    private static char? ClosingOf(char letter) => char.GetUnicodeCategory(letter) switch
    {
        UnicodeCategory.OpenPunctuation when UnicodeFunctions.Default.GetMirroring(letter) is var closing && closing != letter => (char)closing,
        UnicodeCategory.ClosePunctuation when UnicodeFunctions.Default.GetMirroring(letter) != letter => letter,
        _ => null,
    };

    private static bool HasSide(ReadOnlySpan<Class> classes, Class side)
    {
        foreach (var found in classes)
            if (SideOf(found) == side)
                return true;
        return false;
    }

    private static Class SideBefore(ReadOnlySpan<Class> classes, int index, Class paragraph)
    {
        while (--index >= 0)
            if (SideOf(classes[index]) is var side and not Class.ON)
                return side;
        return paragraph;
    }

    // Rules N1 and N2: what stands between two equal sides joins them, anything else follows the paragraph.
    private static void ResolveNeutrals(Span<Class> classes, Class paragraph)
    {
        for (var start = 0; start < classes.Length; start++)
        {
            if (classes[start] != Class.ON)
                continue;
            var end = start + 1;
            while (end < classes.Length && classes[end] == Class.ON)
                end++;
            var before = start == 0 ? paragraph : SideOf(classes[start - 1]);
            var after = end == classes.Length ? paragraph : SideOf(classes[end]);
            classes[start..end].Fill(before == after ? before : paragraph);
            start = end;
        }
    }

    // Numbers stand to their surroundings like letters from right to left.
    private static Class SideOf(Class found) => found is Class.EN or Class.AN ? Class.R : found;

    private static Class ClassOf(int character)
    {
        var (low, high) = (0, Ranges.Length - 1);
        while (low <= high)
        {
            var middle = (low + high) / 2;
            if (character < Ranges[middle].First)
                high = middle - 1;
            else if (character > Ranges[middle].Last)
                low = middle + 1;
            else
                return Ranges[middle].Class;
        }
        return Class.L;
    }

    private static ClassRange[] ReadRanges()
    {
        var ranges = new List<ClassRange>();
        foreach (var line in Classes.Split('\n'))
        {
            var words = line.Trim().Split(' ');
            foreach (var range in words.Skip(1).Select(word => word.Split('-')))
                ranges.Add(new ClassRange(ReadHex(range[0]), ReadHex(range[^1]), Enum.Parse<Class>(words[0])));
        }
        return [.. ranges.OrderBy(range => range.First)];
    }

    private static int ReadHex(string digits) => int.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
