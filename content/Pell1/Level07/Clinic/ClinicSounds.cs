/*
 * Makes the clinic's noises and its lullaby out of shaped hiss, struck resonators and a short
 * score. Each sound is handed over as a function that yields its wave or score, beside a name and
 * a few numbers; the three longer recipes are the private methods at the end. The clips are named
 * by their place in the pitch list, from clip-sings-0 for 72 to clip-sings-7 for 84, so reordering
 * that list changes which name sings which note.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What is heard in a house that is half asleep.</summary>
internal static class ClinicSounds
{
    public static readonly Effect
        Snore = new("porter-snores", 2.4, -24, new(700, 1750, 60, 1800), Breathe),
        Slam = new("window-slams", 0.42, -19, new(40, 500, 100, 2500), () => Resonator.Wood.Strike(210, 0.5)
            .Add(Resonator.Glass.Strike(1400, 0.08, 0.2), 0.01, 0.3).With(Reverb.Study, 0.2).Cut(0, 0.8).Fade(0, 0.15)),
        Puff = new("tube-puffs", 0.47, -21, new(200, 500, 300, 4000), () => Hiss.White(0.6, 171).Sweep(t => 600 + 2400 * t, 0.8)
            .Shape(t => Curve.Hump(t, 0.16, 0.12))),
        Thump = new("capsule-thumps", 0.46, -17, new(60, 500, 80, 1800), () => Resonator.Wood.Strike(170, 1.2)
            .Add(Resonator.Brass.Strike(520, 0.3, 0.6), 0.02, 0.6).With(Reverb.Study, 0.25).Cut(0, 1).Fade(0, 0.2)),
        ShelvesRoll = new("shelves-roll", 2.2, -18, new(1900, 1500, 60, 1200), () => Hiss.White(2, 172, wide: true).LowPass(300)
            .Shape(t => Curve.Hump(t, 0.9, 0.55)).Add(Resonator.Iron.Strike(180, 0.3, 0.7), 1.85, 0.7).Cut(0, 2.2).Fade(0, 0.25)),
        BarsSlide = new("bars-slide", 1.54, -18, new(1200, 1250, 150, 2500), Bars),
        Gulp = new("chick-gulps", 0.48, -19, new(300, 400, 200, 1800), Swallow);

    /// <summary>Clips of an air shaft, from the deepest to the highest.</summary>
    public static readonly Effect[] Clips = [.. new[] { 72, 74, 76, 77, 79, 81, 83, 84 }.Select((pitch, i) =>
        new Effect($"clip-sings-{i}", 1, -19, new(60, 900, 500, 4000),
            () => Orchestra.Strike(Instrument.Celesta, pitch, 0.3, 0.7, ring: 0.9)
            .With(Reverb.Study, 0.2).Cut(0, 1).Fade(0, 0.15)))];

    /// <summary>A lullaby for a door. Father's tune is another one.</summary>
    public static readonly Piece Lullaby = new("lullaby", 18 / 132.0 * 60, loops: false, hall: 1.6, loudness: -19,
        () => new Score(tempo: 132, beatsPerBar: 3, sharps: -1, "F C7/E Dm Bb C7 F")
        .Melody(Instrument.MusicBox, "c6 a5 f | g:2 c | f5 g a | b:2 g | a g e | f:3", level: -20, room: 0.4)
        .Broken(Instrument.Harp, "0 1 2", lowest: 41, level: -28));

    /// <summary>
    /// The first breath sweeps up from 420 to 732 at 1.2, the second starts at 900 and sinks to 540
    /// at 2.4. Only the first rattles: the sine moves its strength between 0.2 and 1, about 27
    /// times a second.
    /// </summary>
    private static Wave Breathe() => Hiss.White(2.4, 173).Sweep(t => t < 1.2 ? 420 + 260 * t : 900 - 300 * (t - 1.2), 0.8)
        .Shape(t => (t < 1.15 ? Curve.Hump(t, 0.6, 0.3) * (0.6 + 0.4 * Math.Sin(t * 170)) : 0.5 * Curve.Hump(t, 1.75, 0.3)));

    private static Wave Bars()
    {
        // The loop drops what Add returns, so it relies on Add changing this wave itself and on
        // its growing past the first 0.1.
        var bars = new Wave(0.1);
        // Four strikes at 0.1, 0.42, 0.74 and 1.06 climb from 330 to 450; each scrape of hiss
        // follows its strike by 0.02.
        for (var i = 0; i < 4; i++)
            bars.Add(Resonator.Iron.Strike(330 + i * 40, 0.2, 0.4, 174 + i), 0.1 + i * 0.32, 0.8)
                .Add(Hiss.White(0.26, 180 + i).Sweep(_ => 1300, 0.8).Shape(t => 0.3 * Curve.Hump(t, 0.12, 0.07)),
                    0.12 + i * 0.32);
        return bars.With(Reverb.Study, 0.25).Cut(0, 1.7).Fade(0, 0.25);
    }

    private static Wave Swallow()
    {
        // The angle is summed from sample to sample, so the sine doesn't jump while its pitch
        // wobbles. That needs Wave.From to ask for the samples once each and in order.
        var turn = 0.0;
        return Wave.From(0.5,
            t => Math.Sin(turn += Math.Tau * (300 + 500 * t + 220 * Math.Sin(t * 26)) / Wave.Rate) * Curve.Hump(t, 0.2, 0.11))
            .Fade(0.01, 0.05);
    }
}
