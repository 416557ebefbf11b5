/*
 * Declares the sounds of the interface and builds them from struck bodies, shaped noise and
 * instrument notes. Each recipe runs when its Effect is played, and its audible length must match
 * the declared seconds. Parts are laid over a first wave at offsets in seconds. Random parts have
 * fixed seeds, so a recipe draws the same values each time.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Effects.Resonator;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>Buttons, panels and rewards: short, soft and of wood, brass and paper, as they look.</summary>
public static class InterfaceSounds
{
    public static readonly Effect
        BrassLatch = new("brass-latch", 0.42, -17, new(80, 260, 500, 4500), Latch),
        WoodKnock = new("wood-knock", 0.14, -17, new(10, 200, 100, 1000), () => Wood.Strike(235, softness: 0.7, damping: 0.9)),
        SmallClick = new("small-click", 0.06, -20, new(5, 60, 900, 5000), Click),
        SwitchUp = new("switch-up", 0.76, -19, new(150, 600, 300, 2500), () => TwoNotes(69, 74)),
        SwitchDown = new("switch-down", 0.76, -19, new(150, 600, 300, 2500), () => TwoNotes(74, 69)),
        SliderTick = new("slider-tick", 0.04, -23, new(5, 40, 1500, 7000), () => Wood.Strike(1900, softness: 0.1, damping: 0.2)),
        PageTurn = new("page-turn", 0.36, -19, new(300, 400, 1200, 7000), Page),
        PanelOpen = new("panel-open", 0.6, -18, new(260, 350, 120, 1500), OpenPanel),
        PanelShut = new("panel-shut", 0.52, -18, new(200, 300, 100, 1200), ShutPanel),
        Refused = new("refused", 0.18, -17, new(30, 200, 120, 400), Thud),
        ItemTaken = new("item-taken", 2.05, -18, new(450, 1500, 700, 4000), () => Run(Instrument.Celesta, 81, 86, 88, 90).With(Reverb.Hall, 0.3)),
        ItemFlight = new("item-flight", 0.5, -24, new(350, 300, 600, 4000), Whoosh),
        Coins = new("coins", 0.82, -18, new(500, 700, 2500, 9000), () => Pour().With(Reverb.Study, 0.15)),
        Star1 = new("star-1", 1.95, -17, new(60, 1500, 900, 4500), () => Star(86)),
        Star2 = new("star-2", 2, -17, new(60, 1500, 1000, 5000), () => Star(90)),
        Star3 = new("star-3", 1.9, -16, new(400, 1500, 1200, 6000), () => Star(93).Add(Run(Instrument.Glockenspiel, 98, 102, 105), 0.1, 0.25)),
        Hint = new("hint", 2.18, -19, new(600, 1800, 400, 3000), () => Run(Instrument.Harp, 74, 78, 81, 86, 90, 93).With(Reverb.Hall, 0.4));

    /// <summary>
    /// Wood and brass both land at 0.032 s, so they are heard as one body closing after the light
    /// first touch.
    /// </summary>
    private static Wave Latch() => new Wave(0.05)
        .Add(Brass.Strike(1650, softness: 0.1, damping: 0.2), gain: 0.5)
        .Add(Wood.Strike(420, softness: 0.5), 0.032, 0.6)
        .Add(Brass.Strike(1250, softness: 0.12, damping: 0.5), 0.032, 0.9)
        .With(Reverb.Study, 0.1);

    private static Wave Click() =>
        Wood.Strike(1150, softness: 0.2, damping: 0.35).Add(Brass.Strike(3100, damping: 0.1), gain: 0.3);

    /// <summary>
    /// The order of the two numbers alone makes the switch go up or down; the second note is
    /// stronger and rings longer.
    /// </summary>
    private static Wave TwoNotes(int first, int second) => new Wave(0.1)
        .Add(Orchestra.Strike(Instrument.Kalimba, first, 0.1, 0.6, ring: 0.3))
        .Add(Orchestra.Strike(Instrument.Kalimba, second, 0.2, 0.7, ring: 0.5), 0.095, 1.1)
        .Fade(0, 0.2);

    // The air under the sheet, its crackle, and the soft landing.
    private static Wave Page() => Hiss.White(0.36, 11).Sweep(t => 1500 + 3200 * Curve.Hump(t, 0.17, 0.09), 0.9)
        .Shape(t => 0.7 * Curve.Hump(t, 0.17, 0.075) + 0.25 * Curve.Hump(t, 0.04, 0.03))
        .Scatter(45, 12, (random, at) => Hiss.Burst(random.Between(2500, 6500), 0.012, random.Next(), 2)
            .Gain(-random.Between(8, 18) - (at > 0.26 ? 12 : 0)), 0.2)
        .Add(Hiss.Burst(260, 0.06, 13), 0.27, 0.8)
        .Cut(0, 0.36).Fade(0.005, 0.05);

    /// <summary>
    /// The knock comes 5 ms before the slide ends, so no gap opens between moving and stopping.
    /// Change the 0.22 and the 0.215 together.
    /// </summary>
    private static Wave OpenPanel() => Slide(0.22, rising: true).Add(Wood.Strike(225, softness: 1), 0.215, 0.5).With(Reverb.Study, 0.1);

    /// <summary>
    /// The same rule holds here: the knocks at 0.14 and 0.142 s fall inside the 0.15 s slide.
    /// </summary>
    private static Wave ShutPanel() => Slide(0.15, rising: false)
        .Add(Wood.Strike(178, softness: 1), 0.14, 0.9)
        .Add(Wood.Strike(320, softness: 1), 0.142, 0.5)
        .With(Reverb.Study, 0.1);

    // Wood on wood does not glide: it catches and lets go many times, faster as it speeds up.
    private static Wave Slide(double seconds, bool rising) => Hiss.White(seconds, 21)
        .Sweep(t => 420 + 500 * (rising ? t : seconds - t) / seconds, 1.1)
        .Shape(t => 0.35 * Math.Sin(Math.PI * Math.Min(1, t / seconds + 0.1)))
        .Scatter(26, 22, (random, _) => Wood.Strike(random.Between(300, 560), 0.8, 0.3, random.Next()).Gain(-random.Between(17, 25)), 0)
        .Fade(0.02, 0.01);

    // The upper two are what small speakers have of it.
    private static Wave Thud() => Wood.Strike(142, softness: 2, damping: 1.1)
        .Add(Wood.Strike(205, softness: 2), 0.004, 0.6)
        .Add(Wood.Strike(290, softness: 1.5), 0.004, 0.8)
        .LowPass(900);

    private static Wave Run(Instrument instrument, params int[] pitches)
    {
        var run = new Wave(0.1);
        // Each note starts 75 ms after the last, over its ring, and gets 0.06 more strength: the
        // six of Hint go from 0.5 to 0.8, the last one at 0.375 s.
        for (var i = 0; i < pitches.Length; i++)
            run.Add(Orchestra.Strike(instrument, pitches[i], 0.3, 0.5 + 0.06 * i, ring: 0.9), i * 0.075);
        return run.Fade(0, 0.3);
    }

    /// <summary>
    /// Pitch peaks at 0.3 s near 2200 Hz, just after the loudness at 0.28 s. The fade takes away
    /// the few percent that the hump still has at 0.5 s.
    /// </summary>
    private static Wave Whoosh() => Hiss.White(0.5, 3)
        .Sweep(t => 500 + 1700 * Curve.Hump(t, 0.3, 0.16), 1.4)
        .Shape(t => Curve.Hump(t, 0.28, 0.12))
        .Fade(0.02, 0.05);

    private static Wave Pour()
    {
        var (coins, at) = (new Wave(0.1), 0.0);
        var random = new Random(31);
        // Pitch, strength, side and the gap to the next coin come from one random source in this
        // order, so one more draw changes every later coin. Seven gaps of 35 to 85 ms put the
        // eighth coin between 0.245 and 0.595 s.
        for (var i = 0; i < 8; i++, at += random.Between(0.035, 0.085))
            coins.Add(Glass.Strike(random.Between(2900, 4400), 0.04, 0.45, i), at, random.Between(0.5, 1), 0.4 * random.NextDouble() - 0.2);
        return coins.Add(Wood.Strike(330, 0.4, 0.6), 0.02, 0.25);
    }

    /// <summary>
    /// Fade comes before the room, so it shortens the notes but leaves the reverb its full tail.
    /// Star3 adds its run to the finished star, and that run therefore stays without reverb.
    /// </summary>
    private static Wave Star(int pitch) => new Wave(0.1)
        .Add(Orchestra.Strike(Instrument.Glockenspiel, pitch, 0.5, 0.75, ring: 1))
        .Add(Orchestra.Strike(Instrument.Celesta, pitch - 12, 0.5, 0.7, ring: 1), gain: 0.8)
        .Fade(0, 0.4)
        .With(Reverb.Hall, 0.3);
}
