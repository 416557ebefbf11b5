using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>
/// How somebody speaks: a few notes of an instrument, of which the game says one for each syllable.
/// </summary>
/// <param name="Lowest">The first of five notes out of D, E, G and A, which lie in the keys of all the music.</param>
/// <param name="Syllable">Seconds.</param>
/// <param name="Liveliness">How far the voice wanders about, from 0 to 1.</param>
public sealed record PersonsVoice(string Name, Instrument Instrument, int Lowest, double Syllable = 0.17, double Liveliness = 0.5)
{
    private const int Count = 5;
    private const double Seconds = 0.3, Loudness = -25;     // so quiet that one can read

    private static readonly int[] Scale = [2, 4, 7, 9];

    public IReadOnlyList<SoundRecipe> Notes { get; } =
        [.. Enumerable.Range(Lowest, 24).Where(pitch => Scale.Contains(pitch % 12)).Take(Count).Select((pitch, i) => Note($"voice-{Name}-{i}", Instrument, pitch))];

    private static Effect Note(string name, Instrument instrument, int pitch)
    {
        var hertz = 440 * Math.Pow(2, (pitch - 69) / 12.0);
        return new(name, Seconds, Loudness, new(120, 280, hertz * 0.7, hertz * 6), () =>
            Orchestra.Strike(instrument, pitch, Seconds + instrument.Ahead, 0.55).Cut(instrument.Ahead, Seconds)
                .LowPass(instrument.Soft).Shape(t => Math.Exp(-t * 4)).Fade(0.012, 0.14));
    }
}

/// <summary>The voices of the people in the story.</summary>
public static class Voices
{
    private static readonly Dictionary<Silhouette, PersonsVoice> known = new()
    {
        [Cast.Velmira] = new("velmira", Instrument.Clarinet, 62, 0.16),
        [Cast.Mum] = new("mum", new("flute", 0, 73, 60, 96, 6000, Ahead: 0.04), 67, 0.17, 0.7),
        [Cast.Aldous] = new("aldous", new("bassoon", 0, 70, 34, 72, 4000, Ahead: 0.03), 45, 0.24),
        [Cast.Tavrin] = new("tavrin", new("cello", 0, 42, 36, 76, 4000, Ahead: 0.2), 50, 0.21, 0.8),
        [Cast.Maltrave] = new("maltrave", new("reed organ", 0, 20, 36, 84, 2500, Ahead: 0.03), 45, 0.2, 0),
        [Cast.Oriska] = new("oriska", new("cor anglais", 0, 69, 52, 81, 5000, Ahead: 0.03), 57, 0.2, 0.2),
        [Cast.Dorric] = new("dorric", new("ocarina", 0, 79, 60, 96, 6000, Ahead: 0.03), 69, 0.12, 1),
        [Cast.Quorl] = new("quorl", new("muted trumpet", 0, 59, 54, 82, 5000, Ahead: 0.02), 57, 0.19, 0.8),
        [Cast.Driver] = new("driver", new("baritone saxophone", 0, 67, 37, 69, 900, Ahead: 0.02), 45, 0.17, 0.2),
        [Cast.Ilo] = new("ilo", new("pan flute", 0, 75, 55, 91, 5000, Ahead: 0.1), 55, 0.26, 0.3),
        [Cast.Sela] = new("sela", new("recorder", 0, 74, 67, 98, 7000, Ahead: 0.02), 74, 0.13, 1),
    };

    /// <summary>Who is met in one level only has one of these.</summary>
    private static readonly PersonsVoice[] strangers =
    [
        new("stranger-1", Instrument.Marimba, 55), new("stranger-2", Instrument.Plucked, 50, 0.19),
        new("stranger-3", Instrument.Kalimba, 62, 0.15, 0.8), new("stranger-4", new("trombone", 0, 57, 40, 72, 2500, Ahead: 0.03), 50, 0.2, 0.3),
    ];

    public static IEnumerable<PersonsVoice> All => [.. known.Values, .. strangers];

    /// <param name="name">Key of the name: the same stranger always speaks alike.</param>
    public static PersonsVoice Of(Silhouette person, string name) =>
        known.GetValueOrDefault(person, strangers[name.Length % strangers.Length]);
}
