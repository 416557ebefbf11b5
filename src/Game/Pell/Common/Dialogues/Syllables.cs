namespace Pell_Common;

/// <summary>A part of a spoken line: when it comes, in syllables since the start, and how high it is, from 0 to 1.</summary>
public readonly record struct Syllable(float At, float Height, bool IsStressed);

/// <summary>How a written line sounds when it is said: its rhythm, its pauses, and its melody. Questions rise at their end.</summary>
public static class Syllables
{
    private const float BetweenWords = 0.2f, AtComma = 1.3f, AtEnd = 2.6f;
    private const string Vowels = "aeiouyäöüáàâéèêíóôúœæøå";
    private const string Closing = "\"')”’»";

    /// <param name="liveliness">How far the voice wanders about, from 0 to 1.</param>
    public static List<Syllable> Of(string line, float liveliness)
    {
        var said = new List<Syllable>();
        var (time, sentence) = (0f, 0);
        foreach (var word in line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            var count = CountIn(word);
            for (var i = 0; i < count; i++, time++)
                said.Add(new(time, Wander(said.Count, word) * liveliness, IsStressed: i == 0 && word.Length > 3));
            switch (word.TrimEnd([.. Closing]).LastOrDefault())
            {
                case '.' or '!' or '?' or '…':
                    Intone(said, sentence, word);
                    sentence = said.Count;
                    time += AtEnd;
                    break;
                case ',' or ';' or ':' or '–' or '—':
                    time += AtComma;
                    break;
                default:
                    time += BetweenWords;
                    break;
            }
        }
        Intone(said, sentence, "");
        return said;
    }

    /// <summary>Groups of vowels, without an e that ends a word and isn't heard. Digits are words of their own.</summary>
    public static int CountIn(string word)
    {
        var (count, wasVowel) = (0, false);
        var letters = word.ToLowerInvariant().TrimEnd([.. Closing, .. ".,;:!?…"]);
        foreach (var letter in letters)
        {
            var isVowel = Vowels.Contains(letter);
            if (isVowel && !wasVowel || char.IsDigit(letter))
                count++;
            wasVowel = isVowel;
        }
        if (count > 1 && letters is [.., var before, 'e'] && before != 'l' && !Vowels.Contains(before))
            count--;
        return count > 0 || !letters.Any(char.IsLetter) ? count : 1;
    }

    private static void Intone(List<Syllable> said, int from, string lastWord)
    {
        var count = said.Count - from;
        for (var i = 0; i < count; i++)
        {
            var share = count == 1 ? 0 : i / (count - 1f);
            var left = count - 1 - i;
            var height = lastWord.Contains('?') ? left == 0 ? 1 : left == 1 ? 0.6f : 0.45f - 0.2f * share
                : lastWord.Contains('!') ? 0.95f - 0.6f * share
                : left == 0 ? 0 : 0.65f - 0.35f * share;
            said[from + i] = said[from + i] with { Height = Math.Clamp(height + (left == 0 ? 0 : said[from + i].Height), 0, 1) };
        }
    }

    // The same line is always said in the same way.
    private static float Wander(int index, string word) => 0.3f * MathF.Sin(index * 2.4f + word[0]);
}
