/*
 * Synthesises the sounds of the radio room from sines, filtered noise and struck resonators. An
 * Effect or Ambience carries a name, some figures and a function that builds its Wave. Blip and
 * Turn supply notes and screw turns to be laid at offsets in seconds, and AsLoop turns the hum
 * into a loop before the relay clicks are scattered over it.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Relays, rubber, and a dot that says one word.</summary>
internal static class RadioSounds
{
    /// <summary>
    /// Envelopes hold times that must follow the length of their sound. Glue and Opens use half a
    /// sine over 0.6 and 0.3 seconds, so the hiss begins and ends at zero; Rasps makes 3.75 * 0.8 =
    /// 3 whole strokes. In Screws the turns start 0.36 apart and the iron strike at 1.42 follows
    /// the last hiss, which ends at 1.36.
    /// </summary>
    public static readonly Effect
        // It has found her, again.
        Ping = new("dot-pings", 1, -20, new(300, 1200, 500, 3500), () => Wave.From(0.9, t => Math.Sin(Math.Tau * 988 * t) * Math.Min(1, t * 200) * Math.Exp(-6 * t)).With(Reverb.Hall, 0.3).Cut(0, 1).Fade(0, 0.1)),
        Line = new("way-of-the-dot", 1.6, -19, new(1600, 1600, 300, 5000), () => new Wave(0.1).Add(Blip(69), 0).Add(Blip(74), 0.3).Add(Blip(76), 0.6).Add(Blip(72), 0.9).Cut(0, 1.6).Fade(0, 0.2)),
        Rasps = new("rasp-on-rubber", 0.8, -19, new(800, 800, 600, 7000), () => Hiss.White(0.8, 2041).BandPass(1900, 0.9).Shape(t => Math.Abs(Math.Sin(Math.PI * t * 3.75)) * (0.7 + 0.3 * Math.Sin(t * 220))).Fade(0.02, 0.05)),
        Glue = new("glue-is-brushed", 0.6, -22, new(600, 600, 300, 5000), () => Hiss.White(0.6, 2042).Sweep(t => 700 + 900 * t, 1.2).Shape(t => Math.Sin(Math.PI * t / 0.6)).Fade(0.02, 0.05)),
        Pats = new("patch-is-pressed", 0.29, -19, new(500, 500, 90, 3000), () => Resonator.Wood.Strike(170, 1.6, 0.5).Add(Resonator.Wood.Strike(200, 1.6, 0.5), 0.22).Cut(0, 0.5).Fade(0, 0.1)),
        Screws = new("star-screws", 1.7, -20, new(1700, 1700, 500, 8000), () => new Wave(0.1).Add(Turn(0), 0).Add(Turn(1), 0.36).Add(Turn(2), 0.72).Add(Turn(3), 1.08).Add(Resonator.Iron.Strike(620, 0.2, 0.4), 1.42, 0.7).Cut(0, 1.7).Fade(0, 0.1)),
        // An umbrella that has waited for years.
        Opens = new("umbrella-opens", 0.35, -17, new(500, 700, 90, 4500), () => Hiss.White(0.3, 2044).LowPass(1500).Shape(t => Math.Sin(Math.PI * t / 0.3)).Add(Resonator.Wood.Strike(180, 1.2, 0.7), 0.2, 1.2).Add(Resonator.Brass.Strike(1500, 0.1, 0.3), 0.24, 0.3).Cut(0, 0.7).Fade(0, 0.1)),
        Tunes = new("aerial-tunes-in", 1.8, -21, new(1800, 1800, 300, 6000), () => Hiss.White(1.8, 2045).BandPass(2400, 0.6).Shape(t => Math.Max(0, 1 - t / 1.3)).Add(Wave.From(1.8, t => Math.Sin(Math.Tau * (400 + 900 * Math.Exp(-2.2 * t) * (1 + 0.3 * Math.Sin(t * 23))) * t) * Math.Min(1, t) * Math.Min(1, (1.8 - t) * 4)), 0, 0.5).Fade(0.05, 0.1)),
        // Tubes as tall as a man take a breath.
        Wakes = new("big-screen-wakes", 2.6, -18, new(2600, 2600, 50, 3000), () => Wave.Saw(2.6, t => 50 + 50 * Math.Min(1, t)).LowPass(500).Shape(t => Math.Min(1, t * 1.6) * Math.Min(1, (2.6 - t) * 1.2))
            .Add(Resonator.Gong.Strike(110, 1.4, 0.8), 0.1, 0.7).Add(Blip(57), 1.2, 0.8).Add(Blip(69), 1.5, 0.8).Cut(0, 2.6).Fade(0.05, 0.3));

    /// <summary>Relays have a lot to tell each other, and agree at once.</summary>
    public static readonly Ambience Air = new("radio-room-air", 12, -32, 60, 6000, length => Wave.From(length, t => Math.Sin(Math.Tau * 100 * t) + 0.4 * Math.Sin(Math.Tau * 200 * t)).Gain(-24).AsLoop(length)
        .Scatter(30, 2047, (random, _) => Resonator.Wood.Strike(random.Between(1300, 2300), 0.1, 0.16, random.Next()).Gain(-random.Between(18, 30)))
        .Scatter(5, 2048, (random, _) => Resonator.Iron.Strike(random.Between(700, 900), 0.2, 0.3, random.Next()).Gain(-random.Between(22, 30))));

    private static Wave Blip(int pitch) => Orchestra.Strike(Instrument.Vibraphone, pitch, 0.3, 0.7, ring: 0.6);

    /// <summary>
    /// The fast sine rattles about 19 times a second, so some five clicks fit under the swell of
    /// 0.28 seconds. Each i raises the filter by 200, which makes successive turns sound tighter.
    /// </summary>
    private static Wave Turn(int i) => Hiss.White(0.28, 2050 + i).BandPass(2600 + i * 200, 2).Shape(t => Math.Abs(Math.Sin(t * 60)) * Math.Sin(Math.PI * t / 0.28)).Add(Resonator.Brass.Strike(1900, 0.08, 0.15, i), 0.22, 0.4);

    /// <summary>
    /// The hum must close on itself at the seam: in 12 seconds its 100 and 200 Hz tones make 1200
    /// and 2400 whole turns.
    /// </summary>
    private static Wave AsLoop(this Wave hum, double length) => new Wave(length, loops: true).Add(hum);
}
