/*
 * Composes the inn's polka and three of its noises from notes and waves. Each piece or effect gets
 * a name, its length in seconds and a function that builds the sound, so the stated length and the
 * built one have to agree. The two pieces share one row of chords.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Scores.Instrument;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>A polka that was loud when the ball began. At the cable car only its bass is left.</summary>
internal static class InnMusic
{
    /// <summary>
    /// One chord for each bar: 16 bars of 4 beats make the 64 beats in both lengths below.
    /// </summary>
    private const string Chords = "F F C C C C F F F F Bb Bb C C F F";

    private static readonly Instrument Accordion = new("accordion", 0, 21, 53, 89, 7000);

    /// <summary>
    /// The length follows from the tempo: 64 beats at 116 a minute last 33.1 seconds, at 84 a
    /// minute 45.7. Change a tempo in both places, or the loop no longer closes on the last bar.
    /// </summary>
    public static readonly Piece
        Polka = new("midsummer-polka", 64 / 116.0 * 60, loops: true, hall: 1.4, loudness: -23, () => new Score(tempo: 116, beatsPerBar: 4, sharps: -1, Chords)
            .Melody(Accordion, """
                a4 c5 a4 f | c5:2 a4:2 | g4 e g c5 | g4:3 . | e4 g c5 g4 | e4:2 g:2 | a4 f a c5 | f4:3 . |
                a4 c5 a4 f | c5:2 f:2 | d5 f d bb4 | d5:2 bb4:2 | c5 g4 e g | c5:2 e4:2 | f4 a c5 a4 | f4:3 .
                """, level: -23, pan: 0.1, room: 0.3)
            .Broken(Plucked, "0 2 1 2", lowest: 38, level: -27, pan: -0.2)),
        OnlyItsBass = new("polka-behind-the-hill", 64 / 84.0 * 60, loops: true, hall: 3, loudness: -29, () => new Score(tempo: 84, beatsPerBar: 4, sharps: -1, Chords)
            .Broken(Plucked, "0 . 1 .", lowest: 36, level: -26, pan: -0.2));

    /// <summary>
    /// The sigh stacks 349, 440 and 523 hertz: F, A and C, the polka's home chord.
    /// </summary>
    public static readonly Effect
        // It wants to be played so much that it begins by itself.
        Squeeze = new("accordion-sighs", 0.9, -21, new(900, 900, 200, 4000), () => Wave.Saw(0.9, _ => 349).Add(Wave.Saw(0.9, _ => 440), 0, 0.8).Add(Wave.Saw(0.9, _ => 523), 0, 0.7).LowPass(1800).Shape(t => Math.Sin(Math.PI * Math.Pow(t / 0.9, 0.7))).Fade(0.02, 0.1)),
        // Red, blue, yellow: each begins a little higher.
        Pours = new("syrup-pours", 0.5, -21, new(500, 500, 300, 6000), () => new Wave(0.5).Scatter(16, 2311, (random, _) => Wave.From(0.07, t => Math.Sin(Math.Tau * (500 + random.Between(0, 500) + 2600 * t) * t) * Math.Exp(-40 * t)).Gain(-random.Between(2, 9)))
            .Add(Hiss.White(0.5, 2312).BandPass(1700, 1).Shape(t => Math.Sin(Math.PI * t / 0.5)), 0, 0.16).Cut(0, 0.5).Fade(0.01, 0.08)),
        // Six metres of iron remember what they are for.
        WheelTurns = new("great-wheel-turns", 3.6, -19, new(3600, 3600, 60, 3000), () =>
        {
            // The pitch climbs from 44 to 76.4 hertz; the loudness is full from 1.25 seconds to
            // about 2.77.
            var wheel = Wave.Saw(3.6, t => 44 + 9 * t).LowPass(320).Shape(t => Math.Min(1, t * 0.8) * Math.Min(1, (3.6 - t) * 1.2));
            // The last of the twelve strikes falls at 0.3 + 11 * 0.26 = 3.16 seconds, still inside
            // the 3.6.
            for (var i = 0; i < 12; i++)
                wheel.Add(Resonator.Iron.Strike(300 + i % 3 * 40, 0.15, 0.3), 0.3 + i * 0.26, 0.5);
            return wheel.With(Reverb.Hall, 0.2).Cut(0, 3.6).Fade(0.02, 0.3);
        });
}
