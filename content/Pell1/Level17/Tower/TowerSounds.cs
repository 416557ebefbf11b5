/*
 * Synthesises the tower's sounds: four melody notes, bird calls, wings, leaves, wood and stone,
 * and two looping backgrounds. Each effect pairs a name and settings with a lambda that builds a
 * Wave: tones, noise or strikes are mixed first, echo follows where there is any, and Cut and Fade
 * come last so that the fade falls on the trimmed end. The melody and the bird background read one
 * pitch table, so a change there is heard in both. Noise and scatter calls take separate numbers
 * from 171 to 194, the last nine through Beats, so a new sound can start at 195.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Water, wings, and four notes: three are his, the last one is hers.</summary>
internal static class TowerSounds
{
    /// <summary>
    /// Semitone numbers, which is why adding 12 elsewhere gives the octave above. The tune climbs
    /// by 5, 2 and 1; One is called with indexes 0 to 2, and HerNote takes index 3.
    /// </summary>
    private static readonly int[] Pitches = [69, 74, 76, 77];

    private static readonly Instrument Whistle = new("whistle", 0, 78, 60, 96, 6000, Ahead: 0.03), Ocarina = new("ocarina", 0, 79, 60, 96, 7000, Ahead: 0.02);

    public static readonly Effect
        FirstNote = new("his-first-note", 1.58, -18, new(900, 1800, 300, 3200), () => One(0)), SecondNote = new("his-second-note", 1.57, -18, new(900, 1800, 300, 3200), () => One(1)),
        ThirdNote = new("his-third-note", 1.60, -18, new(900, 1800, 300, 3200), () => One(2));

    /// <summary>
    /// The tunes start from an empty wave and lay note i at i * 0.5 seconds. In AllFour the last
    /// note starts at 1.5 and is held for 1.4, which leaves half a second for its tail before the
    /// cut at 3.4. HerNote uses the whistle alone, while AllFour plays that same pitch in his
    /// voice.
    /// </summary>
    public static readonly Effect
        HerNote = new("her-note", 2.14, -18, new(1500, 2600, 400, 3200), () => Orchestra.Strike(Whistle, Pitches[3], 1.1, 0.7, ring: 0.8).With(Reverb.Hall, 0.3).Cut(0, 2.2).Fade(0, 0.5)),
        AllFour = new("all-four-notes", 3.40, -17, new(2600, 3600, 300, 3200), () => Enumerable.Range(0, 4).Aggregate(new Wave(3.4), (song, i) => song.Add(His(i, i == 3 ? 1.4 : 0.42), i * 0.5)).Cut(0, 3.4).Fade(0, 0.6)),
        OnlyThree = new("only-three-notes", 2.38, -19, new(2000, 2600, 300, 3200), () => Enumerable.Range(0, 3).Aggregate(new Wave(2.6), (song, i) => song.Add(His(i, 0.42), i * 0.5)).Cut(0, 2.4).Fade(0, 0.4)),
        Chirp = new("he-chirps", 0.56, -20, new(500, 700, 900, 5000), () => Tweet(1900, 0.12, 5).Add(Tweet(2300, 0.16, 9), 0.15).With(Reverb.Study, 0.2).Cut(0, 0.6).Fade(0, 0.15)),
        Wings = new("he-flies", 1.82, -19, new(1900, 2200, 150, 3000), () => new Wave(2).Add(Beats(), 0).Cut(0, 2).Fade(0.02, 0.2)),
        Lands = new("he-lands", 0.11, -19, new(120, 500, 80, 1500), () => Resonator.Wood.Strike(150, 0.9, 0.8).Add(Hiss.Burst(600, 0.12, 171, 0.8), 0.02, 0.6).Cut(0, 0.5).Fade(0, 0.15)),
        Leaves = new("leaves-fall", 1.06, -20, new(800, 1000, 900, 9000), () => Hiss.White(1.1, 172).BandPass(3600, 0.6).Shape(t => Curve.Hump(t, 0.4, 0.3)).Gain(-8)
            .Scatter(60, 173, (random, _) => Hiss.Burst(random.Between(1800, 5600), random.Between(0.006, 0.02), random.Next(), 1).Gain(-random.Between(6, 18))).Cut(0, 1.1).Fade(0.03, 0.3)),
        Cut = new("knife-through-green", 0.30, -19, new(300, 500, 500, 7000), () => Hiss.White(0.3, 174).Sweep(t => 1400 + 5200 * t, 1.1).Shape(t => Curve.Hump(t, 0.16, 0.09)).Add(Resonator.Wood.Strike(420, 0.3, 0.3), 0.2, 0.9).Cut(0, 0.45).Fade(0.02, 0.1)),
        NutsRoll = new("nuts-roll", 0.67, -19, new(700, 900, 300, 4000), () => new Wave(0.7)
            .Scatter(16, 175, (random, _) => Resonator.Wood.Strike(random.Between(620, 1300), 0.25, 0.3, random.Next()).Gain(-random.Between(3, 14))).Cut(0, 0.8).Fade(0, 0.15)),
        NutCracks = new("nut-cracks", 0.09, -17, new(120, 400, 200, 5000), () => Resonator.Wood.Strike(210, 0.7, 0.7).Add(Hiss.Burst(2600, 0.03, 176, 0.7), 0.01, 1).Add(Hiss.Burst(1500, 0.02, 177, 0.7), 0.06, 0.6).Cut(0, 0.4).Fade(0, 0.12)),
        Climb = new("up-a-ladder", 0.89, -20, new(1000, 1300, 80, 1600), () => Enumerable.Range(0, 4).Aggregate(new Wave(1.2), (steps, i) => steps.Add(Resonator.Wood.Strike(170 + i * 16, 0.8, 0.7, i), i * 0.26)).Cut(0, 1.2).Fade(0, 0.15)),
        Hammock = new("into-the-hammock", 1.6, -20, new(1500, 1900, 80, 3000), () => Hiss.White(0.8, 178).BandPass(700, 0.6).Shape(t => Curve.Hump(t, 0.3, 0.2)).Gain(-4)
            .Add(Creaks(179), 0.5, 0.9).Cut(0, 1.7).Fade(0.03, 0.3)),
        StoneBreath = new("stone-breathes-out", 3.13, -18, new(2600, 3200, 80, 2600), () => Hiss.White(3.2, 180).Sweep(t => 320 + 700 * Curve.Hump(t, 1.1, 0.7), 0.8).Shape(t => Curve.Hump(t, 1.1, 0.8))
            .Add(Hiss.White(3.2, 181).LowPass(190).Shape(t => Curve.Hump(t, 1.2, 0.9)), 0, 1.4).With(Reverb.Hall, 0.3).Cut(0, 3.2).Fade(0.1, 0.6)),
        Petal = new("petal-opens", 1.47, -18, new(900, 1600, 120, 2600), () => Resonator.Brass.Strike(196, 0.6, 1.1).Add(Resonator.Iron.Strike(294, 0.5, 0.8), 0.05, 0.6).Add(Creaks(182), 0, 0.5).With(Reverb.Hall, 0.3).Cut(0, 1.5).Fade(0, 0.4));

    /// <summary>A thin waterfall, and far above a drop now and then.</summary>
    public static readonly Ambience Waterfall = new("tower-waterfall", 12, -30, 300, 6000, length => Hiss.White(length, 183, wide: true, loops: true).BandPass(1500, 0.35)
        .Shape(t => 0.7 + 0.1 * Math.Sin(Math.Tau * t / length * 5) + 0.06 * Math.Sin(Math.Tau * t / length * 13)).Gain(-14)
        .Scatter(30, 184, (random, _) => Resonator.Glass.Strike(random.Between(700, 1500), 0.3, 0.12, random.Next()).Gain(-random.Between(24, 34))));

    /// <summary>All of them, as soon as one has begun. Somewhere among them are always the four notes.</summary>
    public static readonly Ambience Birdsong = new("tower-full-of-birds", 16, -27, 700, 6000, length => new Wave(length, loops: true)
        .Scatter(46, 185, (random, _) => Song(random).Gain(-random.Between(4, 18)), 0.7)
        .Add(Enumerable.Range(0, 4).Aggregate(new Wave(3), (song, i) => song.Add(His(i, i == 3 ? 1 : 0.4).Gain(-5), i * 0.5)), 3)
        .Add(Enumerable.Range(0, 4).Aggregate(new Wave(3), (song, i) => song.Add(Orchestra.Strike(Ocarina, Pitches[i] + 12, 0.4, 0.5, ring: 0.4).With(Reverb.Hall, 0.4).Gain(-13), i * 0.5)), 10.5, 0.7));

    /// <summary>
    /// The third note is held for 0.9 seconds against 0.42 for the others, so the phrase rests on
    /// it. The shared cut at 1.6 leaves room for the echo of either.
    /// </summary>
    private static Wave One(int note) => His(note, note == 2 ? 0.9 : 0.42).Cut(0, 1.6).Fade(0, 0.3);

    /// <summary>Round, with a little of the octave: a bird who has learned it from a man.</summary>
    private static Wave His(int note, double seconds) => Orchestra.Strike(Ocarina, Pitches[note], seconds, 0.75, ring: 0.5)
        .Add(Orchestra.Strike(Whistle, Pitches[note] + 12, seconds * 0.7, 0.4, ring: 0.3), 0.01, 0.25).With(Reverb.Hall, 0.32);

    /// <summary>
    /// One chirp whose pitch swings up to a quarter above and below hertz. The swing's angle runs
    /// from 0 to bends radians: with 1900 and 5 it climbs to 2375 about a third of the way through,
    /// then sinks to 1425 near the end.
    /// </summary>
    private static Wave Tweet(double hertz, double seconds, double bends)
    {
        // Running phase, kept between samples. Each sample adds only its own small step, so the
        // tone stays continuous while the frequency moves; this relies on the samples being
        // computed once each and in time order.
        var turn = 0.0;
        return Wave.From(seconds, t => Math.Sin(turn += Math.Tau * hertz * (1 + 0.25 * Math.Sin(bends * t / seconds)) / Wave.Rate) * Curve.Hump(t, seconds * 0.4, seconds * 0.3)).Fade(0.006, 0.02);
    }

    /// <summary>
    /// Makes one random bird phrase for the background. All choices come from the random passed in,
    /// so adding, removing or reordering a draw changes each later one.
    /// </summary>
    private static Wave Song(Random random)
    {
        var song = new Wave(1.2);
        // The upper bound of Next is exclusive, so there are two to six chirps. At the longest,
        // the sixth starts at 0.95 and lasts 0.152 seconds, ending near 1.1, inside the 1.2 second
        // wave.
        var (hertz, count, step) = (random.Between(1500, 4200), random.Next(2, 7), random.Between(0.08, 0.19));
        // The result of Add is dropped here, so the loop depends on Add changing the wave in
        // place. A chirp fills 0.8 of its step, which leaves a short gap before the next.
        for (var i = 0; i < count; i++)
            song.Add(Tweet(hertz * random.Between(0.86, 1.16), step * 0.8, random.Between(1, 7)), i * step, 0.7);
        return song.With(Reverb.Hall, 0.3);
    }

    private static Wave Beats()
    {
        var wings = new Wave(2);
        // Nine beats start 0.2 seconds apart and last 0.22, so each slightly overlaps the next.
        // The last runs from 1.6 to 1.82, inside the two seconds, and the level grows from 0.4 to
        // 0.96 as he gets going. Each beat has its own noise number, 186 to 194.
        for (var i = 0; i < 9; i++)
            wings.Add(Hiss.White(0.22, 186 + i).Sweep(t => 420 + 900 * t, 0.8).Shape(t => Curve.Hump(t, 0.08, 0.06)), i * 0.2, 0.4 + i * 0.07);
        return wings;
    }

    /// <summary>
    /// Many small wooden knocks heard together as a creak. The sine term follows the time of each
    /// knock, so the pitch drifts up and then down between 150 and 420 over the 1.1 seconds instead
    /// of jumping about evenly. Hammock and Petal pass different seeds to get different creaks.
    /// </summary>
    private static Wave Creaks(int seed) => new Wave(1.1).Scatter(26, seed, (random, at) => Resonator.Wood.Strike(random.Between(240, 330) + 90 * Math.Sin(at * 5), 0.3, 0.2, random.Next()).Gain(-random.Between(6, 14)));
}
