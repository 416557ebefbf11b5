using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Iron that is polite, and a door that has waited for somebody.</summary>
internal static class VaultSounds
{
    public static readonly Effect
        CurtainRises = new("iron-curtain-rises", 3.77, -18, new(3800, 3800, 80, 5000), () => Rattles().Add(Resonator.Iron.Strike(190, 0.8, 0.6), 3.3, 0.9).Cut(0, 3.8).Fade(0.05, 0.2)),
        TagHangs = new("tag-on-its-hook", 0.13, -20, new(500, 600, 500, 5000), () => Resonator.Brass.Strike(1250, 0.16, 0.3).Cut(0, 0.5).Fade(0, 0.1)),
        Bell = new("luggage-bell", 1.48, -18, new(500, 1600, 500, 4000), () => new Wave(0.1).Add(Ring(83), 0).Add(Ring(79), 0.32).Cut(0, 1.5).Fade(0, 0.3)),
        Punches = new("ticket-is-punched", 0.70, -17, new(900, 900, 100, 5000), () => Hiss.White(0.3, 2061).BandPass(1500, 0.8).Shape(t => Math.Sin(Math.PI * t / 0.3) * 0.5).Add(Resonator.Iron.Strike(420, 0.2, 0.3), 0.42, 1).Add(Resonator.Wood.Strike(200, 1, 0.6), 0.43, 0.9).Cut(0, 0.9).Fade(0, 0.1)),
        // Lids of steel, as if they weighed nothing.
        EyeOpens = new("door-opens-its-eye", 1.51, -18, new(1600, 1700, 100, 4000), () => Hiss.White(0.7, 2062).Sweep(t => 500 + 1400 * t, 0.9).Shape(t => Math.Sin(Math.PI * t / 0.7)).Add(Ring(69), 0.4, 0.9).Add(Ring(76), 0.52, 0.8).Cut(0, 1.6).Fade(0.02, 0.3)),
        LightGoesIn = new("light-goes-in", 1.52, -18, new(1600, 1700, 200, 5000), () => Wave.From(1.2, t => Math.Sin(Math.Tau * (220 + 330 * t) * t) * Math.Sin(Math.PI * t / 1.2)).Add(Ring(81), 0.7, 0.8).Add(Ring(88), 0.82, 0.6).Cut(0, 1.6).Fade(0.02, 0.3)),
        RingTurns = new("ring-of-the-door-turns", 1.9, -20, new(1900, 1900, 60, 3000), () => Wave.Saw(1.9, t => 62 + 20 * Math.Sin(Math.PI * t / 1.9)).LowPass(500).Shape(t => Math.Sin(Math.PI * t / 1.9)).Add(Hiss.White(1.9, 2063).BandPass(800, 0.7).Shape(t => 0.3 * Math.Sin(Math.PI * t / 1.9)))
            .Scatter(16, 2064, (random, _) => Resonator.Iron.Strike(random.Between(500, 700), 0.1, 0.12, random.Next()).Gain(-random.Between(10, 16))).Cut(0, 1.9).Fade(0.05, 0.1)),
        RingStops = new("ring-of-the-door-stops", 0.53, -17, new(300, 900, 80, 2500), () => Resonator.Gong.Strike(130, 1, 0.4).Add(Resonator.Iron.Strike(260, 0.5, 0.4), 0, 0.8).Cut(0, 0.8).Fade(0, 0.2));

    /// <summary>Steel, and somewhere below it a breath.</summary>
    public static readonly Ambience Air = new("vault-air", 12, -34, 40, 4000, length => Hiss.White(length, 2066, wide: true, loops: true).LowPass(260).Gain(-10)
        .Scatter(5, 2067, (random, _) => Resonator.Iron.Strike(random.Between(180, 420), 1, 0.8, random.Next()).Gain(-random.Between(24, 34))));

    private static Wave Ring(int pitch) => Orchestra.Strike(Instrument.Celesta, pitch, 0.5, 0.7, ring: 1);

    private static Wave Rattles()
    {
        var wave = new Wave(3.8);
        for (var (at, i) = (0.1, 0); at < 3.4; at += 0.13 - 0.05 * Math.Sin(Math.PI * at / 3.4), i++)
            wave.Add(Resonator.Iron.Strike(i % 2 == 0 ? 330 : 290, 0.3, 0.2, i), at, 0.5 + i % 3 * 0.1);
        return wave.Add(Wave.Saw(3.5, t => 70 + 20 * t).LowPass(360).Shape(t => Math.Sin(Math.PI * t / 3.5)), 0, 0.4);
    }
}
