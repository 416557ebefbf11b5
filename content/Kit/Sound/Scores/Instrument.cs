namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>
/// An instrument of the set, with the range in which it sounds natural. Soft is the highest frequency it should keep.
/// Ring: seconds that a note lives on after its written end, as on an instrument without dampers.
/// Ahead: seconds that the player starts early, because the tone needs time to grow. Breathes: each long note swells.
/// </summary>
public sealed record Instrument(
    string Name, int Bank, int Program, int Lowest, int Highest, double Soft = 20000, double Ring = 0, double Ahead = 0, bool Breathes = false)
{
    private const double Bow = 0.24;

    public static readonly Instrument
        Piano = new("soft piano", 8, 0, 28, 96, 5000, Ring: 0.5),
        Celesta = new("celesta", 0, 8, 60, 108, 9000, Ring: 0.6),
        Glockenspiel = new("glockenspiel", 0, 9, 72, 108),
        MusicBox = new("music box", 0, 10, 60, 100, 9000, Ring: 1.2),
        Vibraphone = new("vibraphone", 0, 11, 53, 89, 7000, Ring: 0.5),
        Marimba = new("marimba", 0, 12, 45, 96, 6000),
        Kalimba = new("kalimba", 0, 108, 48, 96),
        Harp = new("harp", 0, 46, 24, 103, 8000, Ring: 0.8),
        Clarinet = new("clarinet", 0, 71, 50, 89, 7000, Ahead: 0.02, Breathes: true),
        Flute = new("flute", 0, 73, 60, 96, 8000, Ahead: 0.03, Breathes: true),
        MutedTrumpet = new("muted trumpet", 0, 59, 55, 84, 7000, Ahead: 0.02),
        Timpani = new("timpani", 0, 47, 36, 57),
        Violins = new("violins", 20, 49, 55, 96, 6000, Ahead: Bow),
        Violins2 = new("second violins", 25, 49, 55, 93, 6000, Ahead: Bow),
        Violas = new("violas", 30, 49, 48, 84, 5000, Ahead: Bow),
        Celli = new("celli", 40, 49, 36, 76, 4000, Ahead: Bow),
        Basses = new("basses", 50, 49, 28, 60, 2500, Ahead: Bow),
        Tremolo = new("tremolo strings", 0, 44, 40, 93, 5000, Ahead: 0.1),
        Plucked = new("plucked strings", 0, 45, 36, 93, 6000);
}
