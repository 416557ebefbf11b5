using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Father's four notes, with fewer gaps from room to room. The cove says the rest of the tune, and at the end it is heard to its last bar.</summary>
internal static class LastMusic
{
    private const string Chords = "Dm Dm/C Bbmaj7 F/A Gm Gm/F Dm/A A";

    /// <summary>Nobody has played on it since it fell down the attic stairs.</summary>
    private static readonly Instrument DentedTrumpet = new("dented trumpet", 0, 56, 54, 84, 3600, Ahead: 0.02);

    /// <summary>Truck bay, shutter hall, store, control room and cliff.</summary>
    public static readonly Piece[] Rooms =
    [
        Room("five-in-the-morning", 66, "a4:3 | .:3 | .:3 | .:3 | d5:3 | .:3 | .:3 | .:3"),
        Room("four-who-wait", 72, "a4 d5:2 | .:3 | .:3 | .:3 | d5 g:2 | .:3 | .:3 | .:3"),
        Room("tower-of-trunks", 78, "a4 d5 e | .:3 | .:3 | .:3 | d5 g a | .:3 | .:3 | .:3"),
        Room("forty-eight-lamps", 84, "a4 d5 e | .:2 e | d:2 . | .:3 | d5 g a | .:2 a | f:2 . | .:3"),
        Room("before-nothing-at-all", 88, "a4 d5 e | .:2 e | d:2 f | c:2 . | d5 g a | .:2 a | g f e | .:3"),
    ];

    /// <summary>How long each light waits for the next one.</summary>
    public static readonly float[] Beats = [3, 1, 1, 2, 1, 2, 1, 3, 1, 1, 1, 2];

    /// <summary>What each light says, with the voice of its owner: the beginning of the game's tune.</summary>
    public static readonly Piece[] Answers =
    [
        .. new (string Name, Instrument Voice, string Note, string Chord)[]
        {
            ("mum", Voice(Cast.Mum), "a4", "Dm"), ("grandfather", Voice(Cast.Aldous), "d4", "Dm"), ("driver", Voice(Cast.Driver), "e4", "A"), ("quorl", Voice(Cast.Quorl), "f5", "F"),
            ("museum", Glockenspiel, "e6", "C"), ("miss-quill", Kalimba, "d5", "Dm"), ("piano", Piano, "f5", "Bb"), ("ilo", Voice(Cast.Ilo), "c5", "F"),
            ("zoo", Marimba, "d5", "Gm"), ("silence", Celli, "g3", "Gm"), ("father", Voice(Cast.Tavrin), "a4", "F"), ("oriska", Voice(Cast.Oriska), "b4", "Gm"),
        }.Select(light => new Piece($"light-of-{light.Name}-sounds", 3.4, loops: false, hall: 3, loudness: -21, () => new Score(60, 3, -1, light.Chord).Melody(light.Voice, $"{light.Note}:3", level: -20, room: 0.6))),
    ];

    /// <summary>The four notes at once.</summary>
    public static readonly Effect AllAtOnce = new("whole-cove-answers", 4.08, -18, new(2600, 5000, 100, 5000), () =>
    {
        var all = new Wave(0.1);
        foreach (var (i, (voice, pitch)) in new[] { (Celli, 50), (Harp, 57), (Celesta, 69), (Harp, 74), (MusicBox, 76), (Celesta, 77), (Vibraphone, 81) }.Index())
            all.Add(Orchestra.Strike(voice, pitch, 2.6, 0.6, ring: 2.4), i * 0.03);
        return all.With(Reverb.Study, 0.4).Cut(0, 5.4).Fade(0, 2);
    });

    /// <summary>Four notes without a gap.</summary>
    public static readonly Piece AllFour = new("four-notes-without-a-gap", 6, loops: false, hall: 3.4, loudness: -20, () => new Score(80, 3, -1, "Dm Dm")
        .Melody(Celesta, "a4 d5 e | f:3", level: -22, room: 0.6).Melody(Clarinet, "a4 d5 e | f:3", level: -26, pan: 0.2, room: 0.6).Bass(Celli, lowest: 36, level: -29));

    /// <summary>The tune, for the first time until nothing is left of it. On the last bars somebody joins in who has waited in attics and boxes for 24 levels.</summary>
    public static readonly Piece ToItsLastBar = new("to-its-last-bar", 38, loops: false, hall: 2.8, loudness: -19, () => new Score(tempo: 86, beatsPerBar: 3, sharps: 2, """
            D     F#m/C# Bm7   A     G     D/F#  Em7   A
            D     F#m/C# Bm7   A     G     A7/G  D/F#  D   D
            """)
        .Melody(Clarinet, Music.Question, level: -22, pan: -0.1, room: 0.4)
        .Melody(Violins, Music.Farewell, level: -22, pan: 0.1, room: 0.4, fromBar: 9)
        .Melody(DentedTrumpet, ". b4 d5 | e:2 c# | d:3 | _:3 | _:3", level: -23, pan: -0.3, room: 0.5, fromBar: 13)
        .Broken(Harp, "0 1 2 3 2 1", lowest: 38, level: -26, pan: -0.25)
        .Pad([Violas, Violins2], lowest: 55, highest: 70, level: -33)
        .Bass(Celli, lowest: 36, level: -29)
        .Bass(Basses, lowest: 29, level: -32, fromBar: 9));

    /// <summary>It goes up, and it isn't large.</summary>
    public static readonly Effect Flare = new("flare-goes-up", 2.23, -18, new(900, 2400, 200, 6000), () => new Wave(2.4)
        .Add(Hiss.White(0.3, 2501).BandPass(420, 0.8).Shape(t => Math.Exp(-t * 18)), 0, 1.6)
        .Add(Hiss.White(2.2, 2502).Sweep(t => 700 + 900 * t, 2).Shape(t => 0.5 * Math.Exp(-t * 1.3) * Math.Min(1, t * 20)), 0.03).Cut(0, 2.4).Fade(0, 0.5));

    /// <summary>A truck that would rather sleep.</summary>
    public static readonly Effect Cough = new("truck-coughs", 0.76, -18, new(300, 900, 60, 1200), () => new Wave(0.9)
        .Add(Hiss.White(0.24, 2511).BandPass(240, 1).Shape(t => Math.Exp(-t * 14) * Math.Min(1, t * 60)), 0.02, 1.4).Add(Hiss.White(0.24, 2512).BandPass(200, 1).Shape(t => Math.Exp(-t * 14) * Math.Min(1, t * 60)), 0.2)
        .Add(Hiss.White(0.4, 2513).BandPass(420, 1.4).Shape(t => 0.7 * Math.Exp(-t * 8)), 0.36).Cut(0, 0.9).Fade(0, 0.2));

    /// <summary>The same truck, glad.</summary>
    public static readonly Effect Engine = new("truck-goes-home", 5.96, -23, new(6000, 6000, 50, 900), () => Hiss.White(6, 2514).BandPass(170, 0.9)
        .Shape(t => (0.55 + 0.45 * Math.Sin(Math.Tau * t * (9 + t * 1.4))) * Math.Min(1, t * 3) * Math.Min(1, (6 - t) * 0.4)).Fade(0, 0.4));

    /// <summary>Its horn knows four notes.</summary>
    public static readonly Effect Horn = new("horn-knows-four-notes", 2.35, -19, new(1800, 2400, 200, 3000), () =>
    {
        var notes = new Wave(0.1);
        foreach (var (i, pitch) in new[] { 69, 74, 76, 77 }.Index())
            notes.Add(Orchestra.Strike(DentedTrumpet, pitch, i == 3 ? 0.8 : 0.3, 0.7, ring: 0.3), i * 0.4);
        return notes.With(Reverb.Study, 0.3).Cut(0, 2.6).Fade(0, 0.4);
    });

    /// <summary>Before it is awake.</summary>
    public static readonly Effect OneNote = new("horn-is-half-asleep", 0.66, -22, new(400, 1200, 120, 3000), () =>
        new Wave(0.1).Add(Orchestra.Strike(DentedTrumpet, 69, 0.3, 0.5, ring: 0.2)).With(Reverb.Study, 0.2).Cut(0, 0.8).Fade(0, 0.2));

    private static Instrument Voice(Silhouette person) => Voices.Of(person, "").Instrument;

    private static Piece Room(string name, double tempo, string tune) => new(name, 24 / tempo * 60, loops: true, hall: 3, loudness: -25, () => new Score(tempo, beatsPerBar: 3, sharps: -1, Chords)
        .Melody(Celesta, tune, level: -24, pan: 0.1, room: 0.6)
        .Broken(Harp, "0 . 1 . 2 .", lowest: 38, level: -30, pan: -0.2)
        .Bass(Celli, lowest: 36, level: -33));
}
