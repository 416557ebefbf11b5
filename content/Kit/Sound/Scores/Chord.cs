namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>A chord as pitch classes (0 is c): the three of the triad, a seventh or other colour if any, and the bass.</summary>
public sealed record Chord(string Name, int[] Triad, int[] Colour, int Bass)
{
    private static readonly Dictionary<string, (int[] Triad, int[] Colour)> Kinds = new()
    {
        [""] = ([0, 4, 7], []),
        ["m"] = ([0, 3, 7], []),
        ["7"] = ([0, 4, 7], [10]),
        ["maj7"] = ([0, 4, 7], [11]),
        ["m7"] = ([0, 3, 7], [10]),
        ["m6"] = ([0, 3, 7], [9]),
        ["m7b5"] = ([0, 3, 6], [10]),
        ["7sus4"] = ([0, 5, 7], [10]),
    };

    /// <summary>Reads names such as "Bbmaj7" and "F/A".</summary>
    public static Chord Parse(string name)
    {
        var halves = name.Split('/');
        var root = Root(halves[0], out var kind);
        if (!Kinds.TryGetValue(kind, out var steps))
            throw new FormatException($"The chord '{name}' is of an unknown kind; known are: {string.Join(", ", Kinds.Keys)}.");
        return new(name, Up(steps.Triad), Up(steps.Colour), halves.Length > 1 ? Root(halves[1], out _) : root);

        int[] Up(int[] from) => [.. from.Select(step => (root + step) % 12)];
    }

    public bool Has(int pitch) => HasTone(pitch) || pitch % 12 == Bass;

    /// <summary>Whether triad or colour hold the pitch; a foreign bass does not count.</summary>
    public bool HasTone(int pitch) => Triad.Contains(pitch % 12) || Colour.Contains(pitch % 12);

    /// <summary>A bass note, then the triad from a fourth above it: open at the bottom, as a harpist would play it.</summary>
    public int[] Open(int bass) => [bass, .. Enumerable.Range(bass + 5, 36).Where(pitch => Triad.Contains(pitch % 12))];

    private static int Root(string text, out string kind)
    {
        var sign = text.Length > 1 ? text[1] switch { '#' => 1, 'b' => -1, _ => 0 } : 0;
        kind = text[(sign == 0 ? 1 : 2)..];
        return ("C D EF G A B".IndexOf(text[0]) + sign + 12) % 12;
    }
}
