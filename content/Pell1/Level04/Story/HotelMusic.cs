using BrindleCove.Content.Kit.Sound.Scores;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>A palm-court waltz. It gets thinner from room to room; in the last one only its left hand is left.</summary>
internal static class HotelMusic
{
    private const double Seconds = 48 / 108.0 * 60;

    public static readonly Piece
        PalmCourt = new("palm-court", Seconds, loops: true, hall: 1.6, loudness: -21, () => Tune(Instrument.Clarinet, 0.4)
            .Broken(Instrument.Piano, "0 2 3", lowest: 38, level: -26, pan: -0.2)
            .Pad([Instrument.Violas, Instrument.Violins2, Instrument.Violins], lowest: 55, highest: 70, level: -35)),
        BehindTheWall = new("palm-court-behind-the-wall", Seconds, loops: true, hall: 1.2, loudness: -23,
            () => Tune(Instrument.Vibraphone, 0.5).Broken(Instrument.Plucked, "0 2 3", lowest: 38, level: -27)),
        UnderWater = new("palm-court-under-water", Seconds, loops: true, hall: 4, loudness: -22,
            () => Tune(Instrument.Vibraphone, 0.8).Broken(Instrument.Harp, "0 2 3", lowest: 38, level: -29, pan: -0.3)),
        LeftHand = new("palm-court-left-hand", Seconds, loops: true, hall: 2.4, loudness: -23,
            () => Waltz().Broken(Instrument.Piano, "0 2 3", lowest: 38, level: -26));

    private static Score Waltz() => new(tempo: 108, beatsPerBar: 3, sharps: 2, """
        D     D/F#  G     A7    Bm    Em    A7    D
        D     D/F#  G     A7    Bm    Em    A7    D
        """);

    private static Score Tune(Instrument voice, double room) => Waltz().Melody(voice, """
        a4 d5 f# | a:2 f | g b a | g:3 | f# d f | g:2 e | c#5 e g | f#:3 |
        a4 d5 f# | a:2 d6 | b5 g b | a:2 g | f# d b4 | e5:2 g | e c# e | d:3
        """, level: -23, pan: 0.1, room: room);
}
