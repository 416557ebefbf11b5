/*
 * Builds the museum's noises from layered waves. An effect pairs a name and a few figures with a
 * recipe that lays saw tones, noise and struck resonators over each other at given seconds, then
 * shapes, cuts and fades the result. The two ambiences receive their length as an argument and
 * build looping waves instead. Longer or shared recipes are methods: Hum serves both the wings
 * alone and the opening of the first flight.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>What is heard in the museum at night: a hundred clocks, an offended bonnet, and wings that have waited for a long
/// time.</summary>
internal static class MuseumSounds
{
    /// <summary>
    /// The second argument of Add is a start in seconds: the horn's third tone begins at 1.2 and
    /// lasts 0.7, so it ends at 1.9. In the plop the phase is (220 + 900t)t, so its pitch climbs by
    /// 1800 a second, from 220 to 580 within 0.2 seconds.
    /// </summary>
    public static readonly Effect
        Horn = new("van-horn", 1.9, -17, new(1800, 1900, 200, 2500), () => Tone(0.45).Add(Tone(0.45), 0.6)
            .Add(Tone(0.7), 1.2).Cut(0, 2).Fade(0, 0.05)),
        Whirr = new("toy-car-whirrs", 2, -21, new(1500, 2000, 400, 5000), () => Wave.Saw(2, t => 300 + 160 * t)
            .Add(Hiss.White(2, 111), gain: 0.25).Sweep(t => 1200 + 500 * t, 1.2)
            .Shape(t => Math.Min(1, t * 5) * (1 - 0.4 * t)).Fade(0, 0.3)),
        Stuck = new("offended-bonnet", 0.93, -19, new(800, 1000, 150, 3000),
            () => Wave.Saw(1, t => 130 + 90 * Math.Sin(t * 5) + 40 * Math.Sin(t * 31))
            .Sweep(t => 700 + 500 * Math.Sin(t * 4), 2).Shape(t => Curve.Hump(t, 0.45, 0.3)).Fade(0.02, 0.1)),
        Fountain = new("fountain-starts", 2.6, -20, new(2000, 2600, 300, 7000), () => Hiss.White(2.6, 112)
            .Sweep(t => 700 + 700 * Math.Min(1, t), 0.7)
            .Shape(t => Math.Min(1, t * 0.8) * (0.8 + 0.2 * Math.Sin(t * 37))).Fade(0.05, 0.5)),
        Shutter = new("shutter-rattles-up", 1.8, -19, new(1500, 1800, 300, 6000), Rattle),
        Plop = new("suction-cup", 0.42, -18, new(100, 500, 150, 2500), () => Hiss.Burst(420, 0.1, 113, 2)
            .Add(Wave.From(0.2, t => Math.Sin(Math.Tau * (220 + 900 * t) * t) * Curve.Decay(t, 0.2)), 0.02, 0.8)
            .With(Reverb.Study, 0.15).Cut(0, 0.5).Fade(0, 0.1)),
        Cough = new("safe-coughs", 0.66, -18, new(700, 900, 80, 1800), () => Resonator.Iron.Strike(210, 0.5, 0.3)
            .Add(Resonator.Iron.Strike(170, 0.5, 0.3), 0.22).Add(Hiss.Burst(500, 0.2, 114, 1), 0.02, 0.5)
            .With(Reverb.Study, 0.2).Cut(0, 0.9).Fade(0, 0.15)),
        Alarm = new("alarm-of-light", 1.4, -20, new(1100, 1400, 150, 3000), () => Wave.Saw(1.4, t => 196 + 3 * Math.Sin(t * 40))
            .Sweep(t => 500 + 1400 * Math.Exp(-3 * t), 1.5).Shape(t => Math.Exp(-1.6 * t)).With(Reverb.Hall, 0.3)
            .Cut(0, 1.4).Fade(0.01, 0.3)),
        Wings = new("brass-wings", 1.5, -21, new(1200, 1500, 100, 4000), () => Hum(1.5).Fade(0.1, 0.3)),
        Flight = new("first-flight", 9.36, -18, new(8000, 9000, 200, 5000), TheTuneWithGlass);

    /// <summary>None of them in step.</summary>
    public static readonly Ambience Clocks = new("hundred-clocks", 10, -31, 600, 7000, length => new Wave(length, loops: true)
        .Scatter(110, 115,
            (random, _) => Resonator.Brass.Strike(random.Between(1400, 3600), 0.05, 0.1, random.Next())
                .Gain(-random.Between(8, 22))));

    /// <summary>As tall as a house.</summary>
    public static readonly Ambience Pendulum = new("great-pendulum", 8, -30, 120, 3000, length => new Wave(length, loops: true)
        .Add(Hiss.White(length, 116, wide: true, loops: true).LowPass(400), gain: 0.03)
        .Add(Resonator.Wood.Strike(190, 1.5, 0.8), 0.5).Add(Resonator.Wood.Strike(160, 1.5, 0.8), 4.5));

    private static Wave Tone(double seconds) => Wave.Saw(seconds, _ => 311).Add(Wave.Saw(seconds, _ => 392))
        .LowPass(1700).Fade(0.02, 0.05);

    private static Wave Rattle()
    {
        var wave = new Wave(1.8);
        // Strikes come 0.064 seconds apart, the last at 25 * 0.064 = 1.6, which leaves it 0.2 to
        // ring before the wave ends. The pitch climbs from 620 to 845 on the way.
        for (var i = 0; i < 26; i++)
            wave.Add(Resonator.Iron.Strike(620 + i * 9, 0.1, 0.15, i), i * 0.064, 0.5);
        return wave.With(Reverb.Study, 0.25).Cut(0, 1.8).Fade(0, 0.1);
    }

    /// <summary>
    /// The shape beats 29 times a second between 0.4 and 1 of full strength, which turns a steady
    /// saw into a flutter.
    /// </summary>
    private static Wave Hum(double seconds) => Wave.Saw(seconds, t => 116 + 6 * Math.Sin(t * 9))
        .Sweep(t => 900 + 300 * Math.Sin(t * 7), 1.2).Shape(t => 0.7 + 0.3 * Math.Sin(Math.Tau * 29 * t));

    /// <summary>Wings first. The tune comes with the light.</summary>
    private static Wave TheTuneWithGlass()
    {
        // The hum swells for a third of a second and sinks from 2.95 to 4.2, so it is still dying
        // away when the first note falls at 3.9.
        var wave = new Wave(9.5).Add(Hum(4.2).Shape(t => Math.Min(1, t * 3) * Math.Min(1, (4.2 - t) * 0.8)), 0, 0.35);
        // Each note is doubled by quiet glass, whose frequency doubles with every 12 steps of
        // pitch: 69 gives 440 * 2 = 880.
        foreach (var (pitch, at) in new[] { (69, 3.9), (74, 4.5), (76, 5.1), (77, 5.7), (81, 6.3), (86, 6.9),
            (88, 7.5), (89, 8.1) })
            wave.Add(Orchestra.Strike(Instrument.Celesta, pitch, 1.4, 0.8, ring: 2), at)
                .Add(Resonator.Glass.Strike(440 * Math.Pow(2, (pitch - 57) / 12.0), 0.1), at, 0.12);
        return wave.With(Reverb.Hall, 0.35).Cut(0, 9.5).Fade(0.05, 0.8);
    }
}
