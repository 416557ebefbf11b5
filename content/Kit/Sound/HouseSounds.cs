/*
 * Declares the sounds of the house and its surroundings, each with the length, loudness and
 * profile it has to meet. The recipes run when Effect.Play calls them, not when the fields are
 * set. Most start from a strike, noise or a computed tone, add further parts at offsets in
 * seconds, and put the room over the sum at the end. Latch and Drawer are shared, so a change
 * there reaches several effects.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Effects.Resonator;

namespace BrindleCove.Content.Kit.Sound;

/// <summary>Things that the player touches, and what happens around the house.</summary>
public static class HouseSounds
{
    private const double Near = 0.2; // the share of the room in most sounds

    /// <summary>
    /// The seconds are the audible length after the room is added, not the length a recipe works
    /// with: Drawer(0.5) becomes a 0.9 s effect. Changing a strike, its damping or the reverb can
    /// therefore make Effect throw until this number is measured anew.
    /// </summary>
    public static readonly Effect
        DrawerOpen = new("drawer-open", 0.9, -18, new(560, 500, 100, 1500), OpenDrawer),
        DrawerShut = new("drawer-shut", 0.73, -17, new(360, 300, 80, 1000), ShutDrawer),
        DoorOpen = new("door-open", 1.3, -18, new(900, 1000, 150, 2200), () => Latch(0.5).Add(Creak(0.9), 0.16, 1.8).With(Reverb.Study, 0.25)),
        DoorShut = new("door-shut", 2.34, -16, new(400, 900, 50, 900), () => Recording("perc_door").Fade(0, 0.4)),
        KeyInLock = new("key-in-lock", 0.96, -18, new(750, 300, 600, 5000), () => TurnKey().With(Reverb.Study, 0.12)),
        LockNotch = new("lock-notch", 0.39, -19, new(60, 150, 400, 5000), () => Latch(0.4).Cut(0, 0.12).Fade(0, 0.05).With(Reverb.Study, 0.1)),
        LockOpens = new("lock-opens", 0.56, -16, new(180, 350, 100, 2000), Bolt),
        GlassClink = new("glass-clink", 0.9, -19, new(10, 500, 1500, 7000), () => Glass.Strike(1850, 0.06).With(Reverb.Study, Near)),
        MetalClang = new("metal-clang", 1.07, -18, new(15, 900, 350, 2500), () => Iron.Strike(390, 0.12).With(Reverb.Study, Near)),
        GearTurns = new("gear-turns", 0.9, -19, new(700, 700, 250, 3500), () => Gear().With(Reverb.Study, Near)),
        WaterDrop = new("water-drop", 1.52, -20, new(30, 500, 700, 2600), () => Drop(950, 0.175).Add(Drop(1250, 0.125), 0.09, 0.35).With(Reverb.Hall, 0.25)),
        Paper = new("paper", 0.6, -20, new(500, 600, 2000, 8000), Rustle),
        Cloth = new("cloth", 0.5, -22, new(400, 450, 250, 2200), Fold),
        Footstep1 = new("footstep-1", 0.43, -20, new(40, 250, 120, 700), () => Step(138, 41)),
        Footstep2 = new("footstep-2", 0.44, -20, new(40, 250, 120, 700), () => Step(152, 42)),
        LampOn = new("lamp-on", 0.4, -19, new(50, 150, 350, 4500), Switch),
        Sparks = new("sparks", 0.7, -20, new(600, 700, 1500, 9000), Crackle),
        // Rubber, and glad to be seen.
        Squeak = new("rubber-animal", 0.3, -20, new(200, 500, 900, 6000), () => Wave.Saw(0.3, t => 900 + 900 * Math.Sin(Math.PI * t / 0.3)).BandPass(1900, 1.6).Shape(t => Math.Sin(Math.PI * t / 0.3)).Cut(0, 0.4).Fade(0, 0.05)),
        Thunder = new("thunder", 4.75, -16, new(1500, 4500, 40, 450), Roll),
        Owl = new("owl", 2.43, -22, new(900, 1300, 250, 700), () => Hoot(0.22).Add(Hoot(0.5), 0.42).With(Reverb.Hall, 0.35)),
        Telephone = new("telephone", 1.9, -18, new(1300, 1900, 700, 4500), () => Ring().With(Reverb.Study, 0.15)),
        ShipBell = new("ship-bell", 2.98, -19, new(500, 2000, 500, 2600), TwoStrokes);

    private static Wave Recording(string name) =>
        FlacReader.Read(Packages.PathOf("supersonic-scsynth-samples", $"samples/{name}.flac"));

    /// <summary>
    /// A light touch, then brass and wood 1 ms apart, close enough to land as one knock. Weight
    /// scales only the wood. The 0.02 s is just a start, as Add lengthens the wave.
    /// </summary>
    private static Wave Latch(double weight) => new Wave(0.02)
        .Add(Brass.Strike(1500, 0.1, 0.2), gain: 0.5)
        .Add(Brass.Strike(1150, 0.15, 0.3), 0.034, 0.8)
        .Add(Wood.Strike(360, 0.5, 0.7), 0.035, weight);

    private static Wave OpenDrawer() => Drawer(0.5).Add(Wood.Strike(215, 1.2), 0.48, 0.7).With(Reverb.Study, Near);

    private static Wave ShutDrawer() => Drawer(0.3)
        .Add(Wood.Strike(165, 1), 0.29, 1.6)
        .Add(Wood.Strike(310, 0.5), 0.292, 1.2)
        .With(Reverb.Study, Near);

    /// <summary>
    /// Both humps and the number of knocks follow the length, so a short drawer moves like a long
    /// one: 0.5 s gets 45 knocks, 0.3 s gets 27.
    /// </summary>
    private static Wave Drawer(double seconds) => Hiss.White(seconds, 51)
        .Sweep(t => 260 + 500 * Curve.Hump(t, seconds * 0.6, seconds / 3), 0.9)
        .Shape(t => 0.5 * Curve.Hump(t, seconds * 0.55, seconds / 3))
        .Scatter((int)(90 * seconds), 52, (random, _) => Wood.Strike(random.Between(180, 420), 1, 0.4, random.Next())
            .Gain(-random.Between(16, 25)), 0.1)
        .Fade(0.04, 0.02);

    // A hinge sticks and slips; each slip rings in the door. The slips come slower and slower.
    private static Wave Creak(double seconds)
    {
        var creak = new Wave(seconds);
        var random = new Random(53);
        // The divisor is the slips per second: for 0.9 s it is 75 at the start, about 110 at 0.3 s
        // and about 14 at 0.8 s. It must stay above zero, or the loop would not move forward.
        for (var at = 0.0; at < seconds; at += random.Between(1, 1.15) / (75 + 45 * Math.Sin(at * 5) - 30 * at / seconds))
        {
            // As at stays below seconds, the sine is not negative; a negative one to the power 0.7
            // would give NaN.
            var push = Math.Pow(Math.Sin(Math.PI * at / seconds), 0.7);
            creak.Add(Wood.Strike(360 + 260 * Math.Sin(at * 3.2), 0.25, 0.4, 5), at, 0.25 * push * random.Between(0.7, 1));
        }
        return creak.BandPass(900, 0.4).Fade(0.02, 0.08);
    }

    // Five pins give way, then the key reaches the end and turns the lock.
    private static Wave TurnKey()
    {
        var key = new Wave(0.7);
        var pins = new[] { (0.0, 2600.0, 0.4), (0.05, 3100, 0.3), (0.083, 2900, 0.35), (0.112, 3300, 0.3), (0.15, 2400, 0.5), (0.42, 1900, 0.5) };
        foreach (var (at, pitch, gain) in pins)
            key.Add(Brass.Strike(pitch, 0.06, 0.12, (int)pitch), at, gain);
        // The iron falls on the wooden knock inside Latch, which comes 0.035 s after its start:
        // 0.56 + 0.035 = 0.595. Move one and the other must follow.
        return key.Add(Latch(0.9), 0.56).Add(Iron.Strike(820, 0.2, 0.12), 0.595, 0.7);
    }

    private static Wave Bolt() => Latch(0.6)
        .Add(Iron.Strike(310, 0.4, 0.25), 0.11, 1.2)
        .Add(Wood.Strike(140, 1), 0.115, 1.2)
        .With(Reverb.Study, Near);

    private static Wave Gear()
    {
        var gear = new Wave(0.6);
        for (var i = 0; i < 7; i++)
            gear.Add(Iron.Strike(640 + 25 * (i % 2), 0.15, 0.12, i), i * 0.085, 0.6).Add(Wood.Strike(270, 0.6, 0.5, i), i * 0.085, 0.7);
        return gear;
    }

    // The ring of a bubble that closes: its pitch climbs while it dies away.
    private static Wave Drop(double hertz, double seconds)
    {
        // The phase is summed because the pitch changes with each sample; samples must come in
        // order. A drop of 950 Hz passes 2375 Hz halfway, 30 dB down, and nears 3800 Hz at the
        // end.
        var turn = 0.0;
        return Wave.From(seconds, t => Math.Sin(turn += Math.Tau * hertz * (1 + 3 * t / seconds) / Wave.Rate) * Curve.Decay(t, seconds))
            .Fade(0.002, 0.01);
    }

    /// <summary>
    /// The grains take their level from at, their place in the whole sound, and not from their own
    /// time, so they swell with the same two humps as the noise beneath. Cut removes the tails of
    /// late grains.
    /// </summary>
    private static Wave Rustle() => Hiss.White(0.6, 57).Sweep(t => 3400 + 1200 * Math.Sin(17 * t), 0.8)
        .Shape(t => 0.12 * Curve.Hump(t, 0.16, 0.1) + 0.16 * Curve.Hump(t, 0.4, 0.09))
        .Scatter(110, 58, (random, at) => Hiss.Burst(random.Between(2200, 7200), random.Between(0.006, 0.02), random.Next(), 1.5)
            .Gain(-random.Between(4, 18)).Shape(_ => Curve.Hump(at, 0.16, 0.1) + Curve.Hump(at, 0.4, 0.09)), 0.3)
        .Cut(0, 0.6).Fade(0.01, 0.05);

    private static Wave Fold() => Hiss.White(0.5, 59).Sweep(t => 650 + 500 * Curve.Hump(t, 0.3, 0.1), 0.6).LowPass(2600)
        .Shape(t => (0.8 * Curve.Hump(t, 0.12, 0.06) + Curve.Hump(t, 0.31, 0.08)) * (0.8 + 0.2 * Math.Sin(190 * t)))
        .Fade(0.01, 0.05);

    // Heel, then the sole, on an old floor.
    private static Wave Step(double hertz, int seed) => Wood.Strike(hertz, 2.2, 1.1, seed)
        .Add(Wood.Strike(hertz * 2.3, 0.8, 0.7, seed), 0.003, 1)
        .Add(Wood.Strike(hertz * 1.25, 3, 0.8, seed), 0.085, 0.35)
        .Add(Hiss.Burst(900, 0.09, seed, 0.5), 0.07, 0.06)
        .With(Reverb.Study, Near);

    private static Wave Switch() => Wood.Strike(880, 0.15, 0.4)
        .Add(Brass.Strike(2300, 0.1, 0.15), 0.03, 0.7)
        .Add(Wood.Strike(500, 0.4, 0.5), 0.03)
        .With(Reverb.Study, Near);

    /// <summary>
    /// The cube keeps most sparks short: a draw of 0.5 gives 6.5 ms, and only draws near 1 approach
    /// 24 ms. The term with at makes later sparks fainter.
    /// </summary>
    private static Wave Crackle() => new Wave(0.7)
        .Scatter(48, 61, (random, at) => Hiss.Burst(random.Between(2500, 8000), 0.004 + 0.02 * Math.Pow(random.NextDouble(), 3), random.Next(), 0.6)
            .Gain(-22 * random.NextDouble() - 14 * at), 0.4)
        .Add(Wave.From(0.35, t => 0.08 * Math.Sign(Math.Sin(Math.Tau * 100 * t)) * Curve.Hump(t, 0.1, 0.1)).HighPass(900))
        .Fade(0, 0.05);

    // A crack, then one roll after the other, each farther away.
    private static Wave Roll()
    {
        var random = new Random(62);
        // ToList fixes the draws once. Without it the query would run again for each sample below
        // and give the rolls new times and strengths every time.
        var rolls = Enumerable.Range(0, 9)
            .Select(i => (At: 0.42 * i + random.Between(0.25, 0.45), Loud: random.Between(0.4, 1) * Math.Exp(-0.33 * i))).ToList();
        var crack = Hiss.White(1.2, 64, wide: true).LowPass(1500).Shape(t => 0.12 * Curve.Hump(t, 0.25, 0.03) + 0.06 * Math.Exp(-5 * t));
        // Each roll rises to full strength at its moment and sinks from there, halving about every
        // 0.22 s, so the two branches meet without a click.
        return Hiss.White(5, 63, wide: true).LowPass(420).LowPass(260)
            .Shape(t => rolls.Sum(roll => roll.Loud * (t < roll.At ? Curve.Hump(t, roll.At, 0.05) : Math.Exp(-3.2 * (t - roll.At)))))
            .Add(crack, 0.02).HighPass(35).Fade(0.05, 1.5);
    }

    private static Wave Hoot(double seconds)
    {
        var turn = 0.0;
        var breath = Hiss.White(seconds, 65).BandPass(420, 3);
        return Wave.From(seconds, t =>
        {
            // The pitch arches from 372 to about 398 Hz and back, with a waver of 3 Hz some five
            // times a second.
            turn += Math.Tau * (372 + 26 * Math.Sin(Math.PI * t / seconds) + 3 * Math.Sin(31 * t)) / Wave.Rate;
            return Math.Sin(turn) + 0.12 * Math.Sin(2 * turn) + 0.05 * Math.Sin(3 * turn);
        }).Add(breath, gain: 0.25).Shape(t => Math.Pow(Math.Sin(Math.PI * t / seconds), 0.8));
    }

    // Two small gongs and a hammer that swings between them 22 times a second.
    private static Wave Ring()
    {
        var bells = new Wave(1.2);
        // The 22.0 matters: with whole numbers i / 22 would be 0 for the first 22 strokes. The
        // last stroke falls at about 1.14 s.
        for (var i = 0; i < 26; i++)
            bells.Add(Gong.Strike(i % 2 == 0 ? 1080 : 1290, 0.08, 0.5, i % 2), i / 22.0, 0.5);
        return bells;
    }

    /// <summary>
    /// The second stroke has another seed, which detunes its partials slightly, so it is no plain
    /// copy of the first.
    /// </summary>
    private static Wave TwoStrokes() =>
        Gong.Strike(620, 0.15, 1.6).Add(Gong.Strike(620, 0.15, 1.6, 2), 0.42, 0.8).With(Reverb.Hall, 0.3);
}
