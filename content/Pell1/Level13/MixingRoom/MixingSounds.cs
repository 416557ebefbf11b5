/*
 * Builds the sounds of the mixing room from struck resonators, filtered noise and sines. Short
 * effects are written in place, while StrikeSix, Pop, Boil and WakeUp lay many small sounds into
 * one longer wave, add reverb, cut it to length and fade it. Bubble and Squeak are the single
 * voices they borrow, and both carry their phase from one sample to the next.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What is heard in the mixing room: a clock that is right at last, a pot that has been woken, and a very small yawn.</summary>
internal static class MixingSounds
{
    public static readonly Effect
        Six = new("clock-strikes-six", 3.4, -18, new(2600, 3000, 300, 3000), StrikeSix),
        Match = new("match-is-lit", 0.78, -21, new(300, 700, 1500, 9000), () => Hiss.White(0.8, 131).Sweep(t => 3200 + 2600 * Math.Exp(-6 * t), 0.8)
            .Shape(t => Curve.Hump(t, 0.12, 0.07) + 0.35 * Math.Exp(-5 * t)).Fade(0.01, 0.2)),
        Corn = new("corn-runs-in", 0.94, -20, new(500, 800, 1000, 9000), () => new Wave(0.9)
            .Scatter(46, 132, (random, _) => Resonator.Glass.Strike(random.Between(2200, 4200), 0.03, 0.08, random.Next()).Gain(-random.Between(6, 18))).Fade(0.01, 0.2)),
        Popping = new("popcorn", 4.23, -18, new(3400, 4300, 300, 6000), Pop),
        Still = new("still-bubbles", 4.4, -20, new(3500, 4500, 250, 6000), Boil),
        WakingUp = new("inspector-wakes-up", 9.36, -19, new(7000, 9000, 400, 6000), WakeUp);

    /// <summary>A pot that thinks, in four pitches.</summary>
    public static readonly Ambience Bubbling = new("four-pitches-of-bubbles", 8, -31, 200, 4000, length => new Wave(length, loops: true)
        .Scatter(34, 137, (random, _) => Bubble(new[] { 330.0, 392, 494, 587 }[random.Next(4)]).Gain(-random.Between(4, 16))));

    private static Wave StrikeSix()
    {
        var wave = new Wave(3.4);
        // The strokes fall at 0.1, 0.56 and so on up to 2.4 s, which leaves the last one a full
        // second to ring.
        for (var i = 0; i < 6; i++)
            wave.Add(Resonator.Gong.Strike(740, 0.12, 0.8, i), 0.1 + i * 0.46, 0.7);
        return wave.With(Reverb.Hall, 0.2).Cut(0, 3.4).Fade(0, 0.3);
    }

    // Slowly at first, then all at once, and one that was late.
    private static Wave Pop()
    {
        // The seed is fixed, so the pot pops alike on every run. Time, pitch, loudness and hiss
        // are drawn in that order, and one draw more or less changes all later pops.
        var (wave, random) = (new Wave(4.4), new Random(133));
        for (var i = 0; i < 60; i++)
        {
            // A power below 1 pushes the pops towards the end: a draw of 0.5 gives about 2.3 s in
            // a span from 0.6 to 3.2, so half of them crowd into the last 0.9 s.
            var at = 0.6 + 2.6 * Math.Pow(random.NextDouble(), 0.6);
            wave.Add(Resonator.Wood.Strike(random.Between(500, 1100), 0.12, 0.3, i), at, random.Between(0.4, 1)).Add(Hiss.Burst(random.Between(1800, 4200), 0.02, i, 0.8), at, 0.5);
        }
        return wave.Add(Resonator.Wood.Strike(820, 0.12, 0.3, 77), 3.9).With(Reverb.Study, 0.12).Cut(0, 4.4).Fade(0, 0.1);
    }

    private static Wave Boil()
    {
        var wave = new Wave(4.6);
        var random = new Random(134);
        for (var i = 0; i < 70; i++)
        {
            // The square root thickens the boil in the same way: a draw of 0.25 lands at 2.2 s,
            // the middle of the span from 0.4 to 4.
            var at = 0.4 + 3.6 * Math.Sqrt(random.NextDouble());
            wave.Add(Bubble(random.Between(320, 900)), at, random.Between(0.3, 0.9));
        }
        return wave.Add(Hiss.White(2, 135).BandPass(4200, 0.8).Shape(t => 0.08 * Curve.Hump(t, 1, 0.5)), 2.4).With(Reverb.Study, 0.15).Cut(0, 4.6).Fade(0.02, 0.3);
    }

    private static Wave Bubble(double hertz)
    {
        // The pitch climbs from hertz to 1.8 times hertz in 0.1 s, so the phase is summed step by
        // step. This needs the samples to be asked for once each and in order.
        var turn = 0.0;
        return Wave.From(0.1, t => Math.Sin(turn += Math.Tau * hertz * (1 + 8 * t) / Wave.Rate) * Curve.Decay(t, 0.1)).Fade(0.004, 0.02);
    }

    /// <summary>Two sniffs, two ears, a stretch, a yawn, a surprise, and four hops.</summary>
    private static Wave WakeUp()
    {
        var wave = new Wave(9.4);
        foreach (var at in new[] { 1.1, 1.5 })
            wave.Add(Hiss.White(0.22, 136).BandPass(3400, 1.2).Shape(t => Curve.Hump(t, 0.12, 0.05)), at, 0.8);
        foreach (var at in new[] { 2.0, 2.15 })
            wave.Add(Resonator.Wood.Strike(1200, 0.05, 0.2, 1), at, 0.5);
        wave.Add(Squeak(0.9, t => 900 + 700 * Math.Sin(Math.PI * t / 0.9)), 4.2, 0.45)
            .Add(Squeak(0.16, t => 1700 + 2600 * t), 5.55, 0.5).Add(Squeak(0.2, t => 2000 + 1800 * t), 5.8, 0.5);
        // Hops land from 7.9 to 9.1 s, each 30 Hz above the one before.
        for (var hop = 0; hop < 4; hop++)
            wave.Add(Resonator.Wood.Strike(420 + hop * 30, 0.2, 0.4, hop), 7.9 + hop * 0.4, 0.5);
        return wave.With(Reverb.Study, 0.12).Cut(0, 9.4).Fade(0, 0.2);
    }

    /// <summary>Inspector's voice.</summary>
    internal static Wave Squeak(double seconds, Func<double, double> hertz)
    {
        var turn = 0.0;
        // The envelope is 0 at both ends and 1 in the middle. Past the given seconds the sine
        // would turn negative and the power 0.6 would give NaN, so t has to stay within them.
        return Wave.From(seconds, t =>
        {
            turn += Math.Tau * hertz(t) / Wave.Rate;
            return Math.Sin(turn) + 0.3 * Math.Sin(2 * turn);
        }).Shape(t => Math.Pow(Math.Sin(Math.PI * t / seconds), 0.6)).Fade(0.01, 0.02);
    }
}
