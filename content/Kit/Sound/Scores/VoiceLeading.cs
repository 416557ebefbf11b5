namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>How a voice steps from one chord into the next.</summary>
public readonly record struct Move(int From, int To);

/// <summary>Finds the smoothest way through a row of chords: short steps, no parallel fifths or octaves, no bare chords.</summary>
public static class VoiceLeading
{
    private const double ParallelCost = 40;

    /// <summary>Others tells how the voices that stand already move into each chord; those found here keep clear of them.</summary>
    public static List<int[]> Lead(IReadOnlyList<Chord> chords, IReadOnlyList<IReadOnlyList<Move>> others, int voices, int lowest, int highest) =>
        Cheapest(chords.Count,
            i => Voicings(chords[i], voices, lowest, highest),
            (i, pitches) => Roughness(chords[i], pitches),
            (i, from, to) => Effort(from, to, others[i]));

    /// <summary>The bass notes with the least leaps between them.</summary>
    public static List<int> Bass(IReadOnlyList<Chord> chords, int lowest, int highest) =>
        Cheapest(chords.Count,
            i => Enumerable.Range(lowest, highest - lowest + 1).Where(pitch => pitch % 12 == chords[i].Bass),
            (_, _) => 0,
            (_, from, to) => (from - to) * (from - to));

    /// <summary>Two voices move and keep the distance of a fifth or an octave.</summary>
    public static bool AreParallel(Move a, Move b)
    {
        var before = Math.Abs(a.From - b.From) % 12;
        return a.From != a.To && b.From != b.To && before is 0 or 7 && before == Math.Abs(a.To - b.To) % 12;
    }

    // For each choice the cheapest road to it is kept; from the cheapest end it leads back to the start.
    private static List<T> Cheapest<T>(int count, Func<int, IEnumerable<T>> choices, Func<int, T, double> cost, Func<int, T, T, double> step)
    {
        var roads = new List<List<(T Choice, double Cost, int From)>>();
        for (var i = 0; i < count; i++)
        {
            var before = roads.LastOrDefault() ?? [];
            roads.Add([.. choices(i).Select(choice =>
            {
                var (sum, from) = before.Select((road, k) => (road.Cost + step(i, road.Choice, choice), k)).DefaultIfEmpty().Min();
                return (choice, sum + cost(i, choice), from);
            })]);
            if (roads[i].Count == 0)
                throw new InvalidOperationException($"The chord of bar {i + 1} does not fit into the range of its instruments.");
        }

        var at = roads[^1].IndexOf(roads[^1].MinBy(road => road.Cost));
        var result = new List<T>();
        for (var i = count - 1; i >= 0; i--)
        {
            result.Insert(0, roads[i][at].Choice);
            at = roads[i][at].From;
        }
        return result;
    }

    // From low to high, neighbours a whole tone to an octave apart.
    private static IEnumerable<int[]> Voicings(Chord chord, int voices, int lowest, int highest)
    {
        IEnumerable<int[]> rows = [[]];
        for (var i = 0; i < voices; i++)
            rows = rows.SelectMany(row => Enumerable.Range(lowest, highest - lowest + 1)
                .Where(pitch => chord.HasTone(pitch) && (row.Length == 0 || pitch - row[^1] is >= 2 and <= 12))
                .Select(pitch => (int[])[.. row, pitch]));
        return rows;
    }

    // The third and the colour make the chord; the fifth may be missing, the third should not sound twice.
    private static double Roughness(Chord chord, int[] pitches)
    {
        var classes = pitches.Select(pitch => pitch % 12).ToList();
        var (third, fifth) = (chord.Triad[1], chord.Triad[2]);
        var cost = classes.Contains(third) || chord.Bass == third ? 0.0 : 30;
        cost += chord.Colour.Any(tone => !classes.Contains(tone) && tone != chord.Bass) ? 12 : 0;
        cost += classes.Contains(fifth) || chord.Bass == fifth ? 0 : 3;
        cost += classes.Count(tone => tone == third) > 1 ? 4 : 0;
        return cost + pitches.Zip(pitches.Skip(1)).Count(pair => pair.Second - pair.First == 2);
    }

    private static double Effort(int[] from, int[] to, IReadOnlyList<Move> others)
    {
        var moves = from.Zip(to, (before, after) => new Move(before, after)).ToList();
        var cost = moves.Sum(move => Math.Pow(Math.Abs(move.From - move.To), 1.3));
        for (var i = 0; i < moves.Count; i++)
            cost += ParallelCost * others.Concat(moves.Take(i)).Count(other => AreParallel(other, moves[i]));
        return cost;
    }
}
